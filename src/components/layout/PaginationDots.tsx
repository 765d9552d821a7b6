import { useState } from 'react';
import { StyleSheet, useWindowDimensions, View, type StyleProp, type ViewStyle } from 'react-native';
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
  const { width } = useWindowDimensions();
  // Where there are more than fit, they move along, so that the filled one stays in sight.
  const beyondEdge = Math.max(0, data.length * STEP + MARGIN - width) / 2;
  const toMiddle = ((data.length - 1) / 2 - nearest) * STEP;
  const translateX = Math.max(-beyondEdge, Math.min(beyondEdge, toMiddle));

  return (
    <View style={[styles.row, { transform: [{ translateX }] }, styleContainer]} aria-hidden>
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

/** From one dot to the next. */
const STEP = 14;
/** From the edges of the screen, both together. */
const MARGIN = 32;

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
});
