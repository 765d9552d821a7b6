import { useId, type PropsWithChildren } from 'react';
import Svg, { Defs, LinearGradient, Path, Stop } from 'react-native-svg';

import { drawLine, type ChartPlot } from './placePoints';

interface ChartLineProps {
  plot: ChartPlot;
  /** Without it only the area is drawn. */
  color?: string;
  width?: number;
  /** Colours of the area under the line, and how dense it begins; it fades out downwards. */
  fill?: { start: string; end: string; opacity?: number };
  /** The line begins at this point. */
  from?: number;
}

/** Its children are drawn above the line, with the plot's own measures. */
export function ChartLine({
  plot,
  color,
  width = 1.5,
  fill,
  from,
  children,
}: PropsWithChildren<ChartLineProps>) {
  const gradient = useId();
  const line = drawLine(plot, from);
  if (!line) return null;

  return (
    <Svg width={plot.width} height={plot.height}>
      {fill && (
        <>
          <Defs>
            <LinearGradient id={gradient} x1="0" y1="0" x2="0" y2="1">
              <Stop offset="0" stopColor={fill.start} stopOpacity={fill.opacity ?? 0.4} />
              <Stop offset="1" stopColor={fill.end} stopOpacity={0} />
            </LinearGradient>
          </Defs>
          <Path d={`${line}V${plot.height}H${plot.start}Z`} fill={`url(#${gradient})`} />
        </>
      )}
      {color && <Path d={line} stroke={color} strokeWidth={width} strokeLinejoin="round" fill="none" />}
      {children}
    </Svg>
  );
}
