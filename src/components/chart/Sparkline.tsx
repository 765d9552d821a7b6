import Svg, { Path } from 'react-native-svg';

import { drawCurve, placePoints } from './placePoints';

interface SparklineProps {
  values: readonly number[];
  width: number;
  height: number;
  color: string;
  /** Of the area under the line, which is tinted with it. */
  fill?: string;
}

/** The course of a price: a small smooth line without any marks. */
export function Sparkline({ values, width, height, color, fill }: SparklineProps) {
  const line = drawCurve(placePoints(values, { width, height, top: 2, bottom: 2 }));
  return (
    <Svg width={width} height={height}>
      {fill && <Path d={`${line}V${height}H0Z`} fill={fill} fillOpacity={0.2} />}
      <Path d={line} stroke={color} strokeWidth={1.5} fill="none" />
    </Svg>
  );
}
