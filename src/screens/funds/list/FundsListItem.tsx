/*
 * Draws one fund of a list as a pressable card: picture, name and labels on top, figures below
 * them, and a strip with the latest deal at the bottom. The record comes in whole through `data`
 * and goes back whole to `onPress`. Parts without data drop out, so a fund of which little is
 * known gets a shorter card. The helpers of fundFacts turn dates and the current time into a count
 * or into a word, and that word picks the tint of the strip.
 */
import { StyleSheet, View } from 'react-native';

import { FundTierLabel } from '@/components/fundraising/FundTierLabel';
import { Card } from '@/components/layout/Card';
import { Icon } from '@/components/pictures/Icon';
import { PictureRow } from '@/components/pictures/PictureRow';
import { RoundPicture } from '@/components/pictures/RoundPicture';
import { writeDollars, writeMultiple } from '@/core/format';
import type { TFundListItem } from '@/core/records';
import { useNow } from '@/hooks/useNow';
import { useLocale } from '@/i18n';
import { StyleGuide, Typography, TypographyTypes, useThemeStyles, type Colors } from '@/theme';

import { FundKind } from '../FundKind';
import { ageOfDeal, countFollowings } from './fundFacts';

interface FundsListItemProps {
  data: TFundListItem;
  onPress: (fund: TFundListItem) => void;
}

/** A fund in brief: who it is, how its projects did, and its latest deal. */
export function FundsListItem({ data, onPress }: FundsListItemProps) {
  const styles = useThemeStyles(createStyles);
  const { t } = useLocale();
  // The defaults stand in for undefined only, so a null `portfolioData` would still break the
  // `slice` below.
  const { name = '', logo, type, tier, retailRoi, portfolio, portfolioData = [], latestDeal } = data;

  // The two figures are tested with typeof, not for truth, so a 0 is still written. A return of
  // exactly 1 counts as positive and 0.8 as negative. The number after the pictures is `portfolio`
  // itself, not the length of `portfolioData`: with 12 and a list of five, three pictures and "12"
  // are shown. The tier label depends on `type` too, so a fund without a type shows neither label.
  return (
    <Card onPress={() => onPress(data)} style={styles.card}>
      <View style={styles.body}>
        <View style={styles.line}>
          <RoundPicture uri={logo} size={36} name={name} />
          <View style={styles.names}>
            <Typography type={TypographyTypes.SEMIBOLD16} tone="main" numberOfLines={1}>
              {name}
            </Typography>
            {type ? (
              <View style={styles.labels}>
                <FundTierLabel tier={tier} />
                <FundKind name={type} />
              </View>
            ) : null}
          </View>
          <Followings of={data} />
        </View>
        <View style={[styles.line, styles.figures]}>
          {typeof retailRoi === 'number' && (
            <Typography type={TypographyTypes.REGULAR14} tone="quiet" style={styles.shrinking}>
              {`${t('CARD.retail_roi')} `}
              <Typography type={TypographyTypes.SEMIBOLD16} tone={retailRoi < 1 ? 'negative' : 'positive'}>
                {writeMultiple(retailRoi)}
              </Typography>
            </Typography>
          )}
          {typeof portfolio === 'number' && (
            <View style={styles.portfolio}>
              <Typography type={TypographyTypes.REGULAR14} tone="quiet">
                {t('CARD.portfolio')}
              </Typography>
              <PictureRow
                pictures={portfolioData.slice(0, 3).map(({ key, icon }) => ({ uri: icon, name: key }))}
                size={24}
              />
              <Typography type={TypographyTypes.SEMIBOLD16} tone="main">
                {portfolio}
              </Typography>
            </View>
          )}
        </View>
      </View>
      {latestDeal && <LatestDeal deal={latestDeal} />}
    </Card>
  );
}

/** How many accounts the fund began to follow lately, with a dot when that was this week. */
function Followings({ of: { twitterData } }: { of: TFundListItem }) {
  const styles = useThemeStyles(createStyles);
  // Followings of 3 and 20 days ago give "+1" with the dot, because the week hides the rest of the
  // month; those of 20 and 30 days ago give "+2" without it. Without `twitterData` the helper
  // falls back to an empty list and counts 0.
  const { isFresh, count } = countFollowings(twitterData?.latestFollowings, useNow('minute'));
  // Must stay below the hooks, which have to run in the same order at each render. It also keeps
  // "+0" off the card.
  if (!count) return null;

  return (
    <View style={styles.followings}>
      <View>
        <Icon name="followings" size={18} />
        {isFresh && <View style={styles.dot} />}
      </View>
      <Typography type={TypographyTypes.SEMIBOLD12} tone="main">
        {`+${count}`}
      </Typography>
    </View>
  );
}

function LatestDeal({
  deal: { date, name, icon, raise },
}: {
  /**
   * The card draws this strip only when there is a deal, so the fields can be taken apart without
   * a check.
   */
  deal: NonNullable<TFundListItem['latestDeal']>;
}) {
  const styles = useThemeStyles(createStyles);
  const { t } = useLocale();
  // Up to 10 days give 'fresh', 11 to 30 'recent', more than that 'old', and a deal without a date
  // gives undefined.
  const age = ageOfDeal(date, useNow('day'));

  // The word is used as the key of a style, so the names fresh, recent and old in `createStyles`
  // must match what `ageOfDeal` returns. Without a date the entry is undefined, which a style
  // array skips, and the strip has no tint.
  return (
    <View style={[styles.line, styles.deal, age && styles[age]]}>
      <Typography type={TypographyTypes.REGULAR14} tone="quiet">
        {t('CARD.last_deal')}
      </Typography>
      <View style={styles.project}>
        {typeof icon === 'string' && <RoundPicture uri={icon} size={24} name={name} />}
        <Typography type={TypographyTypes.SEMIBOLD14} tone="main" numberOfLines={1} style={styles.shrinking}>
          {name}
        </Typography>
      </View>
      {typeof raise === 'number' && (
        <Typography type={TypographyTypes.SEMIBOLD14} tone="main" style={styles.raise}>
          {writeDollars(raise)}
        </Typography>
      )}
    </View>
  );
}

const createStyles = ({ isDark, accent }: Colors) => {
  // The key of the palette is put together from the theme and the row: row 2 in the dark theme
  // reads DARKMODD_TIER_BG_2. The odd spelling belongs to the key.
  const tint = (row: 1 | 2 | 3) => ({
    backgroundColor: StyleGuide.palette[`${isDark ? 'DARKMODD' : 'LIGHTMODD'}_TIER_BG_${row}`],
  });
  // The card has no padding of its own, so that the strip of the deal can reach its edges; `body`
  // and `deal` bring their own. The opacity of `old` fades the whole strip, with its text and
  // picture, and not just the tint.
  return StyleSheet.create({
    card: { marginBottom: 16, padding: 0 },
    body: { gap: 20, padding: 12 },
    line: { flexDirection: 'row', alignItems: 'center', gap: 8 },
    names: { flex: 1, gap: 6 },
    labels: { flexDirection: 'row', gap: 6 },
    figures: { flexWrap: 'wrap', justifyContent: 'space-between' },
    shrinking: { flexShrink: 1 },
    portfolio: { flexDirection: 'row', alignItems: 'center', gap: 8 },
    followings: { flexDirection: 'row', alignItems: 'center', alignSelf: 'flex-start', gap: 2 },
    dot: {
      position: 'absolute',
      top: 0,
      right: 0,
      width: 4,
      height: 4,
      borderRadius: 2,
      backgroundColor: accent,
    },
    deal: {
      flexWrap: 'wrap',
      minHeight: 44,
      paddingHorizontal: 12,
      paddingVertical: 8,
      borderBottomLeftRadius: 9,
      borderBottomRightRadius: 9,
    },
    // With large letters it goes to a line of its own.
    project: {
      flex: 1,
      minWidth: 110,
      flexDirection: 'row',
      alignItems: 'center',
      gap: 8,
    },
    raise: { marginLeft: 'auto' },
    fresh: tint(1),
    recent: tint(2),
    old: { ...tint(3), opacity: 0.6 },
  });
};
