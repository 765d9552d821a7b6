import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet, View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';

import { useLocale } from '@/i18n';
import { type Colors, Typography, TypographyTypes, useThemeStyles } from '@/theme';

import { fillSegments } from './scoreSegments';

interface SocialActivityTwitterScoreProps {
  twitterScore: number;
  isHiddenTitle?: boolean;
  isHiddenLabels?: boolean;
  labelTypography?: TypographyTypes;
  valueTypography?: TypographyTypes;
  styleContainer?: StyleProp<ViewStyle>;
  styleTitleView?: StyleProp<ViewStyle>;
  styleTwitterScoreLabel?: StyleProp<TextStyle>;
  styleTwitterScoreValue?: StyleProp<TextStyle>;
}

/** How much weight the X account of a project or a fund has. */
export function SocialActivityTwitterScore({
  twitterScore,
  isHiddenTitle = false,
  isHiddenLabels = false,
  labelTypography = TypographyTypes.REGULAR12,
  valueTypography = TypographyTypes.SEMIBOLD16,
  styleContainer,
  styleTitleView,
  styleTwitterScoreLabel,
  styleTwitterScoreValue,
}: SocialActivityTwitterScoreProps) {
  const { t } = useLocale();
  const styles = useThemeStyles(createStyles);

  return (
    <View style={[styles.column, styleContainer]}>
      {!isHiddenTitle && (
        <View style={[styles.row, styleTitleView]}>
          <Typography type={labelTypography} style={[styles.label, styleTwitterScoreLabel]}>
            {t('TWITTER_SCORE.x_score')}
          </Typography>
          <Typography type={valueTypography} tone="main" style={styleTwitterScoreValue}>
            {twitterScore}
          </Typography>
        </View>
      )}
      <View style={styles.bar}>
        {fillSegments(twitterScore).map(({ fill, colors, labels }, index) => {
          const track = (
            <View key={index} style={[styles.track, isHiddenLabels && styles.segment]}>
              {fill > 0 && (
                <LinearGradient
                  colors={colors}
                  start={LEFT}
                  end={RIGHT}
                  style={[styles.fill, { transform: [{ scaleX: fill / 100 }] }]}
                />
              )}
            </View>
          );
          if (isHiddenLabels) return track;
          return (
            <View key={index} style={styles.segment}>
              {track}
              <View style={[styles.row, styles.labels]}>
                {labels.map((label, side) => (
                  <Typography key={side} type={TypographyTypes.REGULAR12} style={styles.label}>
                    {label}
                  </Typography>
                ))}
              </View>
            </View>
          );
        })}
      </View>
    </View>
  );
}

const LEFT = { x: 0, y: 0 };
const RIGHT = { x: 1, y: 0 };

const createStyles = ({ captionText, strongBorder }: Colors) =>
  StyleSheet.create({
    column: { minWidth: 150, gap: 8 },
    row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', columnGap: 4 },
    label: { color: captionText, flexShrink: 1 },
    bar: { flexDirection: 'row', gap: 2 },
    segment: { flex: 1 },
    track: {
      height: 8,
      borderRadius: 8,
      overflow: 'hidden',
      backgroundColor: strongBorder,
    },
    // Stretched and not widened: the layout stays the same when a row of a list is used again for another record.
    fill: { height: '100%', borderRadius: 8, transformOrigin: 'left' },
    labels: { marginTop: 5 },
  });
