import { StyleSheet } from 'react-native';

import { type Colors, Typography, TypographyTypes, useThemeStyles } from '@/theme';

import { Touchable, type TouchableProps } from './Touchable';

interface ChoiceChipProps {
  text: string;
  isChosen: boolean;
  onPress: () => void;
  /** The chosen one stands out in the colour of links. */
  isAccented?: boolean;
  touchMargin?: TouchableProps['touchMargin'];
}

/** One of a few options that stand side by side, of which one is chosen. */
export function ChoiceChip({
  text,
  isChosen,
  onPress,
  isAccented = false,
  touchMargin = 5,
}: ChoiceChipProps) {
  const styles = useThemeStyles(createStyles);
  const chosenLook = isAccented ? 'accented' : 'chosen';

  return (
    <Touchable
      onPress={onPress}
      accessibilityRole="radio"
      aria-checked={isChosen}
      touchMargin={touchMargin}
      style={[styles.chip, isChosen && styles[`${chosenLook}Chip`]]}
    >
      <Typography
        type={TypographyTypes.SEMIBOLD12}
        style={isChosen ? styles[`${chosenLook}Text`] : styles.text}
      >
        {text}
      </Typography>
    </Touchable>
  );
}

const createStyles = ({ quietText, strongBorder, accent, onAccent, field }: Colors) =>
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
    chosenChip: { borderColor: field, backgroundColor: field },
    text: { color: quietText },
    chosenText: { color: accent },
    accentedChip: { borderColor: accent, backgroundColor: accent },
    accentedText: { color: onAccent },
  });
