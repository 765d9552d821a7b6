import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { Touchable } from '@/components/controls/Touchable';
import { Icon } from '@/components/pictures/Icon';
import { RoundPicture } from '@/components/pictures/RoundPicture';
import { daysFromToday, formatRecentUtcDay } from '@/core/format';
import type { TFundFollowing, TFundSocialActivity } from '@/core/records';
import { useNow } from '@/hooks/useNow';
import { useLocale } from '@/i18n';
import { type Colors, StyleGuide, Typography, TypographyTypes, useThemeStyles } from '@/theme';

import { findCoinKey } from './followings';

interface SocialActivityLatestFollowersProps {
  data: Pick<TFundSocialActivity, 'latest_followings'>;
  onNavigateToCoinDetail: (coinKey: string) => void;
  onOpenSite: (url: string) => void;
  styleWrapper?: StyleProp<ViewStyle>;
}

/** The accounts that a fund began to follow on X, each with the way to its coin or its page. */
export function SocialActivityLatestFollowers({
  data,
  onNavigateToCoinDetail,
  onOpenSite,
  styleWrapper,
}: SocialActivityLatestFollowersProps) {
  const { t } = useLocale();
  const styles = useThemeStyles(createStyles);

  const open = ({ coin_link, twitter_url }: TFundFollowing) => {
    if (coin_link) onNavigateToCoinDetail(findCoinKey(coin_link));
    else if (twitter_url) onOpenSite(twitter_url);
  };

  return (
    <View style={[styles.list, styleWrapper]}>
      <Typography type={TypographyTypes.SEMIBOLD14} tone="caption" accessibilityRole="header">
        {t('LATEST_FOLLOWERS.title')}
      </Typography>
      {data.latest_followings?.map((following, index) => (
        <Following key={index} following={following} onPress={() => open(following)} />
      ))}
    </View>
  );
}

function Following({ following, onPress }: { following: TFundFollowing; onPress: () => void }) {
  const { t } = useLocale();
  const styles = useThemeStyles(createStyles);
  const { following_date, username, profile_image_url, coin_link, twitter_url } = following;
  const now = useNow('day');
  const days = -daysFromToday(following_date, now);

  return (
    <Touchable
      onPress={onPress}
      disabled={!coin_link && !twitter_url}
      style={[styles.row, days < 8 ? styles.fresh : days < 31 ? styles.recent : styles.old]}
    >
      <View style={styles.facts}>
        <View style={styles.date}>
          <Typography type={TypographyTypes.SEMIBOLD14} tone="main">
            {days < 1 ? t('LATEST_FOLLOWERS.today') : t('LATEST_FOLLOWERS.days_ago', { days })}
          </Typography>
          <Typography type={TypographyTypes.REGULAR12} tone="quiet">
            {formatRecentUtcDay(following_date, now)}
          </Typography>
        </View>
        <View style={styles.account}>
          <RoundPicture uri={profile_image_url} size={32} name={username} />
          <Typography type={TypographyTypes.REGULAR14} tone="main" style={styles.name} numberOfLines={1}>
            {`@${username}`}
          </Typography>
        </View>
      </View>
      {coin_link ? (
        <Icon name="arrow" style={[styles.icon, styles.turned]} />
      ) : twitter_url ? (
        <Icon name="open_link" style={styles.icon} />
      ) : null}
    </Touchable>
  );
}

const createStyles = ({ isDark, captionText }: Colors) => {
  const { palette } = StyleGuide;
  return StyleSheet.create({
    list: { width: '100%' },
    row: {
      marginTop: 12,
      paddingHorizontal: 12,
      paddingVertical: 10,
      borderRadius: 10,
      flexDirection: 'row',
      alignItems: 'center',
      gap: 17,
    },
    fresh: {
      backgroundColor: isDark
        ? palette.DARKMOOD_FUND_LATEST_FOLLOWER_BG_1
        : palette.LIGHTMODD__FUND_LATEST_FOLLOWER_BG_1,
    },
    recent: {
      backgroundColor: isDark
        ? palette.DARKMOOD_FUND_LATEST_FOLLOWER_BG_2
        : palette.LIGHTMODD__FUND_LATEST_FOLLOWER_BG_2,
    },
    old: {
      backgroundColor: isDark
        ? palette.DARKMOOD_FUND_LATEST_FOLLOWER_BG_3
        : palette.LIGHTMODD__FUND_LATEST_FOLLOWER_BG_3,
    },
    facts: {
      flex: 1,
      flexDirection: 'row',
      flexWrap: 'wrap',
      alignItems: 'center',
      columnGap: 17,
      rowGap: 8,
    },
    date: { minWidth: 80, gap: 6 },
    // With large letters it goes to a line of its own.
    account: {
      flex: 1,
      minWidth: 120,
      flexDirection: 'row',
      alignItems: 'center',
      gap: 8,
    },
    name: { flexShrink: 1 },
    icon: { width: 16, height: 16, tintColor: captionText },
    turned: { transform: [{ rotate: '180deg' }] },
  });
};
