import type { SlicesProps } from '@/components/pie/Slices';

/** The browser draws the slices by itself. */
export function Slices({ outlines, colors, size, onSelect }: SlicesProps) {
  return (
    <svg width="100%" height="100%" viewBox={`${-size / 2} ${-size / 2} ${size} ${size}`} aria-hidden>
      {outlines.map((outline, index) => (
        <path key={index} d={outline} fill={colors[index]} stroke={colors[index]} />
      ))}
      {/* The ring is thin: unseen, wider slices take the presses. */}
      {outlines.map((outline, index) => (
        <path
          key={index}
          d={outline}
          fill="transparent"
          stroke="transparent"
          strokeWidth={30}
          onClick={() => onSelect(index)}
        />
      ))}
    </svg>
  );
}
