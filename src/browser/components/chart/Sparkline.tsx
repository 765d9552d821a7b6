import { drawCurve, placePoints } from '@/components/chart/placePoints';
import type { SparklineProps } from '@/components/chart/Sparkline';

/** The browser's own elements: lists draw these by the dozen, and the toolkit's would take most of a frame. */
export function Sparkline({ values, width, height, color, fill }: SparklineProps) {
  const line = drawCurve(placePoints(values, { width, height, top: 2, bottom: 2 }));
  return (
    <svg width={width} height={height} aria-hidden style={BLOCK}>
      {fill && <path d={`${line}V${height}H0Z`} fill={fill} fillOpacity={0.2} />}
      <path d={line} stroke={color} strokeWidth={1.5} fill="none" />
    </svg>
  );
}

const BLOCK = { display: 'block' } as const;
