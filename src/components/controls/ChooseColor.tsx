import { StyleSheet, View } from 'react-native';

import { ScrolledRow } from '@/components/layout/ScrolledRow';
import { DEFAULT_CHOOSE_COLORS } from '@/core/constants';
import { useLocale, useWords } from '@/i18n';
import { type Colors, StyleGuide, Typography, TypographyTypes, useThemeStyles } from '@/theme';

import { Touchable } from './Touchable';

interface ChooseColorProps {
  selectedColor: string;
  onPress: (color: string) => void;
}

/** The colour of a watchlist or portfolio: a row of circles, the chosen one ringed. */
export function ChooseColor({ selectedColor, onPress }: ChooseColorProps) {
  const styles = useThemeStyles(createStyles);
  const { t } = useLocale();
  const { colors } = useWords();
  const label = t('choose_color');

  return (
    <>
      <Typography type={TypographyTypes.REGULAR14} style={styles.label}>
        {label}
      </Typography>
      <ScrolledRow
        style={styles.row}
        contentContainerStyle={styles.circles}
        accessibilityRole="radiogroup"
        accessibilityLabel={label}
      >
        {DEFAULT_CHOOSE_COLORS.map((color, index) => (
          <Touchable
            key={color}
            onPress={() => onPress(color)}
            accessibilityRole="radio"
            aria-checked={color === selectedColor}
            aria-label={colors[index]}
          >
            <View style={[styles.ring, color === selectedColor && { borderColor: color }]}>
              <View style={[styles.circle, { backgroundColor: color }]} />
            </View>
          </Touchable>
        ))}
      </ScrolledRow>
    </>
  );
}

const createStyles = ({ isDark }: Colors) =>
  StyleSheet.create({
    label: {
      marginTop: 24,
      marginBottom: 12,
      color: isDark
        ? StyleGuide.palette.Darkmood_Content_secondary
        : StyleGuide.palette.Darkmood_Backgrounds_primary,
    },
    row: { marginHorizontal: -16, flexGrow: 0 },
    circles: { paddingHorizontal: 11 },
    ring: {
      marginHorizontal: 5,
      padding: 3,
      borderWidth: 3,
      borderRadius: 40,
      borderColor: StyleGuide.palette.transparent,
    },
    circle: { width: 36, height: 36, borderRadius: 40 },
  });
