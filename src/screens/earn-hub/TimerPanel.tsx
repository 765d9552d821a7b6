import { StyleSheet, View } from 'react-native';

import { ActivityIndicatorComponent } from '@/components/layout/ActivityIndicatorComponent';
import { BlurWrapper } from '@/components/layout/BlurWrapper';
import { StyleGuide, Typography, TypographyTypes, useThemeStyles, type Colors } from '@/theme';

interface TimerPanelProps {
  /** The numbers with their units, from the largest down. */
  units: { label: string; count: string | number }[];
  captionAbove?: string;
  captionBelow?: string;
  isLoading?: boolean;
}

/** A countdown on a frosted pane, for the place over a picture. */
export function TimerPanel({ units, captionAbove, captionBelow, isLoading = false }: TimerPanelProps) {
  const styles = useThemeStyles(createStyles);
  const caption = (text: string | undefined) =>
    text ? (
      <Typography type={TypographyTypes.SEMIBOLD14} style={styles.text}>
        {text}
      </Typography>
    ) : null;

  return (
    <BlurWrapper viewStyle={styles.panel}>
      {isLoading ? (
        <ActivityIndicatorComponent
          wrapper={{ style: styles.loading }}
          activityIndicator={{ color: styles.text.color }}
        />
      ) : (
        <>
          {caption(captionAbove)}
          <View
            style={styles.units}
            accessible
            role="timer"
            aria-label={units.map(({ label, count }) => `${count} ${label}`).join(' ')}
          >
            {units.map(({ label, count }) => (
              <View key={label} style={styles.unit}>
                <Typography type={TypographyTypes.SEMIBOLD20} style={[styles.text, styles.count]}>
                  {count}
                </Typography>
                <Typography type={TypographyTypes.REGULAR12} style={styles.text}>
                  {label}
                </Typography>
              </View>
            ))}
          </View>
        </>
      )}
      {caption(captionBelow)}
    </BlurWrapper>
  );
}

const createStyles = ({ isDark }: Colors) => {
  const { palette } = StyleGuide;
  return StyleSheet.create({
    panel: {
      gap: 8,
      paddingVertical: 12,
      paddingHorizontal: 16,
      borderRadius: 10,
      overflow: 'hidden',
      // Light words have to be read on pictures of every colour.
      backgroundColor: 'rgba(18, 32, 56, 0.55)',
    },
    text: { textAlign: 'center', color: palette.Darkmood_Content_primary },
    units: { flexDirection: 'row', justifyContent: 'center', gap: 8 },
    unit: { alignItems: 'center', gap: 2 },
    count: {
      minWidth: 48,
      paddingVertical: 6,
      paddingHorizontal: 8,
      borderWidth: 1,
      borderRadius: 8,
      borderColor: isDark
        ? palette.GAMIFICATION_TIMER_BORDER_COLOR_DARK
        : palette.GAMIFICATION_TIMER_BORDER_COLOR_LIGHT,
    },
    loading: { height: 60, minWidth: 120 },
  });
};
