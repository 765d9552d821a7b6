import { StyleSheet, View } from 'react-native';

import { Fading } from '@/components/layout/Fading';
import { type Colors, StyleGuide, Typography, TypographyTypes, useThemeStyles } from '@/theme';

import { VALUE_ROW, VALUES_BOTTOM, VALUES_TOP, type ChartSides } from './chartBox';
import type { ChartLabels } from './chartLabels';
import { EDGE, writeValues } from './edgeValues';

interface ChartValuesProps {
  isLoading: boolean;
  labels: ChartLabels;
  /** The room at the sides that the values take; their lines run between them. */
  sides: ChartSides;
  position?: 'left' | 'right';
  isHideLine?: boolean;
  /** Stands at the same edge on a tag of its own, which takes the place of the values around it. */
  tagged?: number;
}

/** The values at the edge of a chart, each on its line. */
export function ChartValues({
  isLoading,
  labels,
  sides: { left = 0, right = 0 },
  position = 'right',
  isHideLine = false,
  tagged,
}: ChartValuesProps) {
  const styles = useThemeStyles(createStyles);
  if (isLoading) return null;

  const [highest = 0, second = 0] = labels.value;
  const texts = writeValues(labels.value);
  const isTagged = (value: number) =>
    tagged !== undefined && Math.abs(value - tagged) <= (highest - second) * TAG_REACH;

  return (
    <Fading style={styles.overlay}>
      {labels.value.map((value, index) => (
        <View key={index} style={[styles.row, position === 'right' && styles.rightRow]}>
          {!isHideLine && <View style={[styles.line, { left, right }]} />}
          {!isTagged(value) && (
            <Typography type={TypographyTypes.REGULAR12} tone="caption">
              {texts[index]}
            </Typography>
          )}
        </View>
      ))}
    </Fading>
  );
}

/** How near to a tag a value gives way to it, as a share of the distance between two values. */
const TAG_REACH = 0.25;

const createStyles = ({ isDark }: Colors) => {
  const { palette } = StyleGuide;
  return StyleSheet.create({
    overlay: {
      position: 'absolute',
      left: 0,
      right: 0,
      top: VALUES_TOP,
      bottom: VALUES_BOTTOM,
      justifyContent: 'space-between',
      pointerEvents: 'none',
    },
    row: {
      height: VALUE_ROW,
      paddingHorizontal: EDGE,
      justifyContent: 'center',
      alignItems: 'flex-start',
    },
    rightRow: { alignItems: 'flex-end' },
    line: {
      position: 'absolute',
      top: VALUE_ROW / 2,
      height: 1,
      opacity: isDark ? 0.7 : 0.5,
      backgroundColor: isDark ? palette.Darkmood_Backgrounds_tretiary : palette.Lightmood_Border_Secondary,
    },
  });
};
