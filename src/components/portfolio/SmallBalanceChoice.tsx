import { StyleSheet, View } from 'react-native';

import { ChoiceChip } from '@/components/controls/ChoiceChip';

/** The least value of a holding that is listed, in US dollars, with the key of its text. */
const choices = [
  { text: 'show_all', dollars: 0 },
  { text: 'hide_less_1', dollars: 1 },
  { text: 'hide_less_10', dollars: 10 },
  { text: 'hide_less_100', dollars: 100 },
] as const;

interface SmallBalanceChoiceProps {
  /** In US dollars. */
  chosen: number;
  onChoose: (dollars: number) => void;
  textOf: (key: (typeof choices)[number]['text']) => string;
}

/** Which holdings are too small to be listed. */
export function SmallBalanceChoice({ chosen, onChoose, textOf }: SmallBalanceChoiceProps) {
  return (
    <View style={styles.row} accessibilityRole="radiogroup">
      {choices.map(({ text, dollars }) => (
        <ChoiceChip
          key={text}
          text={textOf(text)}
          isChosen={dollars === chosen}
          isAccented
          onPress={() => onChoose(dollars)}
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({ row: { flexDirection: 'row', flexWrap: 'wrap', gap: 12 } });
