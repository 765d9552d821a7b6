import type { RefObject } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';

import { Currency } from '@/components/coins/Currency';
import { Touchable } from '@/components/controls/Touchable';
import { BottomSafeArea } from '@/components/layout/BottomSafeArea';
import { FlashList } from '@/components/lists/FlashList';
import { BottomSheetModalCustom, type SheetHandle } from '@/components/sheet/BottomSheetModalCustom';
import { formatPercent } from '@/core/format';
import { useLocaleGlobal, useWords } from '@/i18n';
import { type Colors, StyleGuide, Typography, TypographyTypes, useThemeStyles } from '@/theme';

import { AssetPicture } from './AssetPicture';
import type { AllocationPart } from './calcCoinsAllocation';

interface OtherAssetsSheetProps {
  forwardRef: RefObject<SheetHandle | null>;
  parts: readonly AllocationPart[];
  totalPercent: number;
  color: string;
  /** Undefined when the parts have no amounts. */
  isShowPrice?: boolean;
  onPressCoin?: (part: AllocationPart) => void;
}

/** The small parts that share one slice of the ring. */
export function OtherAssetsSheet({
  forwardRef,
  parts,
  totalPercent,
  color,
  isShowPrice,
  onPressCoin,
}: OtherAssetsSheetProps) {
  const styles = useThemeStyles(createStyles);
  const { height } = useWindowDimensions();
  // Not every screen with a ring has this text.
  const { t } = useLocaleGlobal({ screen: 'PORTFOLIO_TRACKER.TAB_ALLOCATION' });
  const { others } = useWords();
  const percent = formatPercent(totalPercent);

  const openCoin =
    onPressCoin &&
    ((part: AllocationPart) => {
      forwardRef.current?.dismiss();
      onPressCoin(part);
    });

  return (
    <BottomSheetModalCustom
      forwardRef={forwardRef}
      title=""
      renderTitle={() => (
        <View style={styles.title}>
          <View style={[styles.dot, { backgroundColor: color }]} />
          <Typography type={TypographyTypes.SEMIBOLD16} tone="main" accessibilityRole="header">
            {isShowPrice === undefined ? `${others} ${percent}%` : t('other_assets_$count', { percent })}
          </Typography>
        </View>
      )}
      contentWrapperStyle={styles.content}
      renderContent={() => (
        <View style={{ height: Math.min(parts.length * ROW_HEIGHT + FOOT_HEIGHT, height - 200) }}>
          <FlashList
            data={parts}
            keyExtractor={({ key }) => key}
            renderItem={({ item }) => <OtherAsset part={item} isShowPrice={isShowPrice} onPress={openCoin} />}
            ListFooterComponent={BottomSafeArea}
          />
        </View>
      )}
    />
  );
}

const ROW_HEIGHT = 57;
const FOOT_HEIGHT = 34;

interface OtherAssetProps {
  part: AllocationPart;
  isShowPrice?: boolean;
  onPress?: (part: AllocationPart) => void;
}

function OtherAsset({ part, isShowPrice, onPress }: OtherAssetProps) {
  const styles = useThemeStyles(createStyles);

  return (
    <View style={styles.rowMargins}>
      <Touchable style={styles.row} disabled={!onPress} onPress={() => onPress?.(part)}>
        <AssetPicture icon={part.icon} size={32} name={part.name ?? part.symbol} />
        <View style={styles.names}>
          {part.name ? (
            <Typography type={TypographyTypes.REGULAR14} style={styles.name} numberOfLines={1}>
              {part.name}
            </Typography>
          ) : null}
          {part.symbol ? (
            <Typography type={TypographyTypes.SEMIBOLD16} tone="main" numberOfLines={1}>
              {part.symbol}
            </Typography>
          ) : null}
        </View>
        {isShowPrice !== undefined && (
          <Currency
            value={part.quantityUSD}
            isShowCurrencySymbol
            isHidden={!isShowPrice}
            type={TypographyTypes.REGULAR14}
            tone="main"
            style={styles.amount}
            numberOfLines={1}
            adjustsFontSizeToFit
          />
        )}
        <Typography
          type={TypographyTypes.REGULAR14}
          tone="main"
          style={styles.percent}
          numberOfLines={1}
          adjustsFontSizeToFit
        >
          {`${formatPercent(part.percent)}%`}
        </Typography>
      </Touchable>
    </View>
  );
}

const createStyles = ({ fieldBorder }: Colors) => {
  const { palette } = StyleGuide;
  return StyleSheet.create({
    title: { flexDirection: 'row', alignItems: 'center', gap: 8 },
    dot: { width: 12, height: 12, borderRadius: 6 },
    content: { paddingHorizontal: 0 },
    rowMargins: { paddingHorizontal: 16 },
    row: {
      height: ROW_HEIGHT,
      flexDirection: 'row',
      alignItems: 'center',
      gap: 8,
      borderBottomWidth: 1,
      borderColor: fieldBorder,
    },
    // Half of the room beside the picture.
    names: { flex: 4, gap: 10 },
    name: { color: palette.Lightmood_Content_Secondary },
    amount: { flex: 3 },
    percent: { flex: 1.5, textAlign: 'right' },
  });
};
