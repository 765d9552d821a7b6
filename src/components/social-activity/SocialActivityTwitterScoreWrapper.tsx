import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { SolidView } from '@/components/layout/SolidView';
import { formatCount } from '@/core/format';
import { useLocale } from '@/i18n';
import { Typography, TypographyTypes } from '@/theme';

import { SocialActivityTwitterScore } from './SocialActivityTwitterScore';

interface SocialActivityTwitterScoreWrapperProps {
  data: { followers_count?: number | null; twitter_score?: number | null };
  styleWrapper?: StyleProp<ViewStyle>;
}

/** The followers of a fund's X account beside its score. */
export function SocialActivityTwitterScoreWrapper({
  data,
  styleWrapper,
}: SocialActivityTwitterScoreWrapperProps) {
  const { t } = useLocale();

  return (
    <View style={[styles.row, styleWrapper]}>
      <SolidView style={styles.followers}>
        <Typography type={TypographyTypes.REGULAR12} tone="caption" numberOfLines={1} adjustsFontSizeToFit>
          {t('TWITTER_SCORE.followers')}
        </Typography>
        <Typography type={TypographyTypes.SEMIBOLD22} tone="main" numberOfLines={1} adjustsFontSizeToFit>
          {formatCount(data.followers_count ?? 0)}
        </Typography>
      </SolidView>
      <SocialActivityTwitterScore twitterScore={data.twitter_score ?? 0} />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'space-between', gap: 16 },
  followers: { flexGrow: 1, flexShrink: 1, gap: 8 },
});
