import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import type { SharedValue } from 'react-native-reanimated';

import { PaginationDotItem } from './PaginationDotItem';

interface PaginationDotsProps {
  /** One dot for each element. */
  data: readonly unknown[];
  /** The page that the carousel shows, with fractions while it moves. */
  animValue: SharedValue<number>;
  dotWidth?: number;
  styleContainer?: StyleProp<ViewStyle>;
  styleDot?: StyleProp<ViewStyle>;
}

export function PaginationDots({ data, animValue, dotWidth, styleContainer, styleDot }: PaginationDotsProps) {
  return (
    <View style={[styles.row, styleContainer]} aria-hidden>
      {data.map((_, index) => (
        <PaginationDotItem
          key={index}
          index={index}
          length={data.length}
          animValue={animValue}
          width={dotWidth}
          wrapperStyle={styleDot}
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
});
