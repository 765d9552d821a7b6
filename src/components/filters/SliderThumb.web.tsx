import { useState } from 'react';
import { View } from 'react-native';

import { useThemeStyles } from '@/theme';

import { createThumbStyles } from './sliderStyles';
import type { SliderThumbProps } from './SliderThumb';

/** An invisible slider of the browser lies on the knob, for the keyboard and screen readers. Touches go to the rail. */
export function SliderThumb({ label, stop, lastStop, text, onStep }: SliderThumbProps) {
  const styles = useThemeStyles(createThumbStyles);
  const [isFocused, setIsFocused] = useState(false);
  return (
    <View style={[styles.thumb, isFocused && styles.focused]}>
      <input
        type="range"
        min={0}
        max={lastStop}
        value={stop}
        onChange={(event) => onStep(Number(event.target.value))}
        onFocus={() => setIsFocused(true)}
        onBlur={() => setIsFocused(false)}
        aria-label={label}
        aria-valuetext={text}
        style={{
          position: 'absolute',
          inset: 0,
          width: '100%',
          margin: 0,
          opacity: 0,
          pointerEvents: 'none',
        }}
      />
    </View>
  );
}
