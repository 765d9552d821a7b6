/** @jest-environment node */
import * as parser from '@typescript-eslint/parser';
import { Linter, type ESLint } from 'eslint';

const phones = jest.requireActual<ESLint.Plugin>('./phoneFaults');

/** The last word of a line names the fault that is to be found there. */
const CODE = `
import type { ReactNode } from 'react';
import { Text, View } from 'react-native';
import { Gesture } from 'react-native-gesture-handler';
import { useAnimatedStyle, useDerivedValue } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';

interface Props {
  names: string[];
  price?: number;
  part: ReactNode;
  /** Follows the finger: a worklet. */
  onMove: (place: number) => void;
  onEnd: (place: number) => void;
}

const plain = (value: number) => value + 1;
const marked = (value: number) => {
  'worklet';
  return plain(value) + Math.max(value, 1); // call
};

export function Part({ names, price, part, onMove, onEnd }: Props) {
  const known = new Map<string, number>();
  const style = useAnimatedStyle(() => ({ opacity: marked(1) + plain(2) })); // call
  useDerivedValue(() => known); // value
  const drag = Gesture.Pan()
    .onUpdate(({ x }) => onMove(x))
    .onEnd(({ x }) => onEnd(x)) // call
    .onFinalize(() => scheduleOnRN(onEnd, 0));
  const late = Gesture.Tap().runOnJS(true).onEnd(() => onEnd(known.size));
  return (
    <View style={style} {...{ drag, late }}>
      {names.length && <View />} {/* number */}
      {price && <View />} {/* number */}
      {names.length > 0 && <View />}
      {names[0] && part}
      <Text>{price && plain(price)}</Text>
    </View>
  );
}
`;

const wanted = CODE.split('\n').flatMap((line, index) => {
  const [, fault] = line.match(/\/[/*] (call|value|number)\b/) ?? [];
  return fault ? [`${index + 1} ${fault}`] : [];
});

test('what would go wrong on a phone only is found before it', () => {
  const found = new Linter().verify(
    CODE,
    [
      {
        files: ['**/*.tsx'],
        languageOptions: {
          parser,
          parserOptions: { project: './tsconfig.json', disallowAutomaticSingleRunInference: true },
        },
        plugins: { phones },
        rules: { 'phones/no-number-outside-text': 'error', 'phones/rendering-thread': 'error' },
      },
    ],
    // The types of a file that exists are read with the text that is given for it.
    'src/app/App.tsx',
  );
  expect(found.map(({ line, messageId }) => `${line} ${messageId}`)).toEqual(wanted);
});
