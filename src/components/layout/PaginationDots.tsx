import { useState } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { useAnimatedReaction, type SharedValue } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';

import { PaginationDotItem, RestingDot } from './PaginationDotItem';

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
  const [nearest, setNearest] = useState(() => Math.round(animValue.get()));
  useAnimatedReaction(
    () => Math.round(animValue.get()),
    (page) => scheduleOnRN(setNearest, page),
  );
  const isNear = (index: number) => {
    const distance = Math.abs(index - nearest);
    // After the last page comes the first one again.
    return distance <= 1 || distance >= data.length - 1;
  };

  return (
    <View style={[styles.row, styleContainer]} aria-hidden>
      {data.map((_, index) =>
        isNear(index) ? (
          <PaginationDotItem
            key={index}
            index={index}
            length={data.length}
            animValue={animValue}
            width={dotWidth}
            wrapperStyle={styleDot}
          />
        ) : (
          <RestingDot key={index} wrapperStyle={styleDot} />
        ),
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
});
