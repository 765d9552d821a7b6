import Svg, { Path } from 'react-native-svg';

interface SlicesProps {
  /** The outline of each slice, around the point 0, 0. */
  outlines: readonly string[];
  colors: readonly string[];
  /** The side of the square around them. */
  size: number;
  onSelect: (index: number) => void;
}

export function Slices({ outlines, colors, size, onSelect }: SlicesProps) {
  return (
    <Svg width="100%" height="100%" viewBox={`${-size / 2} ${-size / 2} ${size} ${size}`} aria-hidden>
      {outlines.map((outline, index) => (
        <Path key={index} d={outline} fill={colors[index]} stroke={colors[index]} />
      ))}
      {/* The ring is thin: unseen, wider slices take the presses. */}
      {outlines.map((outline, index) => (
        <Path
          key={index}
          d={outline}
          fill="transparent"
          stroke="transparent"
          strokeWidth={30}
          onPress={() => onSelect(index)}
        />
      ))}
    </Svg>
  );
}
