import { StyleSheet, View } from 'react-native';

import { standardActions } from '@/components/controls/standardActions';
import { useThemeStyles } from '@/theme';

import { createThumbStyles } from './sliderStyles';

export interface SliderThumbProps {
  label: string;
  stop: number;
  lastStop: number;
  /** What the stop stands for. */
  text?: string;
  onStep: (stop: number) => void;
}

/** The knob of a slider. A screen reader moves it stop by stop. */
export function SliderThumb({ label, stop, lastStop, text, onStep }: SliderThumbProps) {
  const styles = useThemeStyles(createThumbStyles);
  return (
    <View
      accessible
      accessibilityRole="adjustable"
      accessibilityLabel={label}
      accessibilityValue={{ min: 0, max: lastStop, now: stop, text }}
      accessibilityActions={standardActions('increment', 'decrement')}
      onAccessibilityAction={({ nativeEvent }) =>
        onStep(nativeEvent.actionName === 'increment' ? Math.min(stop + 1, lastStop) : Math.max(stop - 1, 0))
      }
      style={StyleSheet.absoluteFill}
    >
      <View style={styles.thumb} />
    </View>
  );
}
