import { StyleSheet } from 'react-native';

import { Touchable } from '@/components/controls/Touchable';
import { type Colors, StyleGuide, Typography, TypographyTypes, useThemeStyles } from '@/theme';

interface CurrencyButtonProps {
  currency: string;
  isSelected: boolean;
  onPress: () => void;
}

/** One of the currencies of `CurrencyTicker`. */
export function CurrencyButton({ currency, isSelected, onPress }: CurrencyButtonProps) {
  const styles = useThemeStyles(createStyles);
  return (
    <Touchable
      onPress={isSelected ? undefined : onPress}
      touchMargin={8}
      accessibilityRole="radio"
      aria-checked={isSelected}
      aria-label={currency}
      style={[styles.segment, isSelected && styles.selected]}
    >
      <Typography type={TypographyTypes.SEMIBOLD12} tone={isSelected ? 'main' : 'quiet'}>
        {currency}
      </Typography>
    </Touchable>
  );
}

const createStyles = ({ isDark }: Colors) => {
  const { palette } = StyleGuide;
  return StyleSheet.create({
    segment: {
      minWidth: 46,
      minHeight: 28,
      alignItems: 'center',
      justifyContent: 'center',
      paddingHorizontal: 10,
      borderRadius: 15,
    },
    selected: {
      backgroundColor: isDark
        ? palette['DM_Color/Controls/Sgmtd/Element']
        : palette['LM_Color/Controls/Sgmtd/Element'],
    },
  });
};
