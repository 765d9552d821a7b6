import { StyleSheet, View } from 'react-native';

import { Currency } from '@/components/coins/Currency';
import { formatPercent } from '@/core/format';
import { type Colors, Typography, TypographyTypes, useThemeStyles } from '@/theme';

import { AssetPicture } from './AssetPicture';
import type { AllocationPart } from './calcCoinsAllocation';

interface SelectedPartProps {
  part: AllocationPart;
  /** Undefined when the part has no amount. */
  isShowPrice?: boolean;
  typographyTypePercent?: TypographyTypes;
  typographyTypeSymbol?: TypographyTypes;
}

/** The middle of the ring: which part is selected, its share and its value. */
export function SelectedPart({
  part,
  isShowPrice,
  typographyTypePercent,
  typographyTypeSymbol,
}: SelectedPartProps) {
  const styles = useThemeStyles(createStyles);
  const small = typographyTypeSymbol ?? TypographyTypes.SEMIBOLD12;

  return (
    <View style={styles.column}>
      <View style={styles.name}>
        {part.icon ? (
          <AssetPicture
            icon={part.icon}
            size={typographyTypePercent && typographyTypeSymbol ? 24 : 17}
            name={part.symbol}
          />
        ) : null}
        <Typography type={small} tone="quiet">
          {part.symbol}
        </Typography>
      </View>
      <Typography type={typographyTypePercent ?? TypographyTypes.SEMIBOLD16} style={styles.percent}>
        {`${formatPercent(part.percent)}%`}
      </Typography>
      {isShowPrice !== undefined && (
        <Currency
          value={part.quantityUSD}
          isShowCurrencySymbol
          isHidden={!isShowPrice}
          type={small}
          tone="quiet"
          numberOfLines={1}
          adjustsFontSizeToFit
        />
      )}
    </View>
  );
}

const createStyles = ({ text }: Colors) =>
  StyleSheet.create({
    column: { alignItems: 'center', pointerEvents: 'none' },
    name: { flexDirection: 'row', alignItems: 'center', gap: 6 },
    percent: {
      marginVertical: 9,
      color: text,
    },
  });
