import { StyleSheet } from 'react-native';

import { type Colors, Typography, TypographyTypes, useThemeStyles } from '@/theme';

import { Touchable } from './Touchable';

interface ChoiceChipProps {
  text: string;
  isChosen: boolean;
  onPress: () => void;
  /** The chosen one stands out in the colour of links. */
  isAccented?: boolean;
}

/** One of a few options that stand side by side, of which one is chosen. */
export function ChoiceChip({ text, isChosen, onPress, isAccented = false }: ChoiceChipProps) {
  const styles = useThemeStyles(createStyles);

  return (
    <Touchable
      onPress={onPress}
      accessibilityRole="radio"
      aria-checked={isChosen}
      touchMargin={5}
      style={[styles.chip, isChosen && (isAccented ? styles.accented : styles.chosen)]}
    >
      <Typography
        type={TypographyTypes.SEMIBOLD12}
        tone={!isChosen ? 'quiet' : isAccented ? 'onAccent' : 'accent'}
      >
        {text}
      </Typography>
    </Touchable>
  );
}

const createStyles = ({ strongBorder, accent, field }: Colors) =>
  StyleSheet.create({
    chip: {
      minHeight: 32,
      paddingHorizontal: 12,
      paddingVertical: 6,
      justifyContent: 'center',
      borderWidth: 1,
      borderRadius: 16,
      borderColor: strongBorder,
    },
    chosen: { borderColor: field, backgroundColor: field },
    accented: { borderColor: accent, backgroundColor: accent },
  });
