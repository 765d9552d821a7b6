import { useEffect, useRef, useState } from 'react';
import { type ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';

import { useWriteAmount } from '@/components/coins/useWriteAmount';
import { Fact } from '@/components/layout/Fact';
import { ScrolledRow } from '@/components/layout/ScrolledRow';
import { Tag } from '@/components/layout/Tag';
import { SocialActivityTwitterScore } from '@/components/social-activity/SocialActivityTwitterScore';
import { formatCount } from '@/core/format';
import type { TDropHuntingActivity } from '@/core/records';
import { useLocale } from '@/i18n';
import { Typography, TypographyTypes, useThemeStyles, type Colors } from '@/theme';

import { InvestorLogos } from '../InvestorLogos';
import { calculateFitActivityTypes } from './calculateFitActivityTypes';

/** What an activity takes, who pays for the project and who follows it, side by side. */
export function ActivityFacts({ activity }: { activity: TDropHuntingActivity }) {
  const styles = useThemeStyles(createStyles);
  const { t } = useLocale();
  const write = useWriteAmount();
  const { totalRaise, funds = [], twitterScore: social } = activity.coin ?? {};

  // The list uses the strip again for other activities, and each of them begins at the left.
  const strip = useRef<ScrollView>(null);
  const [movedKey, setMovedKey] = useState<string>();
  const isMoved = movedKey === activity.key;
  useEffect(
    () => (isMoved ? () => strip.current?.scrollTo({ x: 0, animated: false }) : undefined),
    [isMoved],
  );
  const move = () => setMovedKey(activity.key);

  // The last block is beyond the edge of the card. It is drawn once somebody moves the strip: the list scrolls faster.
  const isWide = useWindowDimensions().width > WIDTH_OF_TWO_BLOCKS;
  const isLastInReach = isMoved || isWide || typeof activity.cost !== 'number';

  return (
    <ScrolledRow
      ref={strip}
      tabIndex={0}
      onTouchStart={move}
      onScroll={move}
      scrollEventThrottle={100}
      contentContainerStyle={styles.strip}
    >
      <Tasks activity={activity} />
      <View style={[styles.block, styles.columns]}>
        <Fact place="below" label={t('CARD.investors')}>
          <InvestorLogos logos={funds.map(({ logo }) => logo)} size={18} />
        </Fact>
        <Fact place="below" label={t('CARD.raise')}>
          {write(totalRaise || undefined, { withLetters: true })}
        </Fact>
      </View>
      {isLastInReach && social?.twitterScore ? (
        <View style={[styles.block, styles.columns]}>
          {typeof social.followersCount === 'number' && (
            <Fact place="below" label={t('CARD.followers')}>
              {formatCount(social.followersCount)}
            </Fact>
          )}
          <SocialActivityTwitterScore
            twitterScore={social.twitterScore}
            isHiddenLabels
            valueTypography={TypographyTypes.SEMIBOLD14}
          />
        </View>
      ) : null}
    </ScrolledRow>
  );
}

function Tasks({ activity: { cost, time, activityTypes = [] } }: { activity: TDropHuntingActivity }) {
  const styles = useThemeStyles(createStyles);
  const { t } = useLocale();

  if (typeof cost !== 'number') {
    return (
      <View style={[styles.block, styles.alone]}>
        <Typography type={TypographyTypes.REGULAR12} tone="quiet">
          {t('CARD.no_active_tasks')}
        </Typography>
      </View>
    );
  }
  const { fitCount, extraCount } = calculateFitActivityTypes(activityTypes);
  const figure = (label: string, value: string) => (
    <Typography type={TypographyTypes.REGULAR12} tone="quiet">
      {`${label}: `}
      <Typography type={TypographyTypes.SEMIBOLD12} tone="main">
        {value}
      </Typography>
    </Typography>
  );

  return (
    <View style={styles.block}>
      <View style={styles.columns}>
        {figure(t('CARD.cost'), `$${cost}`)}
        {typeof time === 'number' && figure(t('CARD.time'), `${time} ${t('CARD.min')}`)}
      </View>
      <View style={styles.types}>
        {activityTypes.slice(0, fitCount).map((type, index) => (
          <Tag key={index} style={styles.type}>
            {type}
          </Tag>
        ))}
        {extraCount > 0 && (
          <Typography type={TypographyTypes.SEMIBOLD12} tone="accent">
            {` +${extraCount}`}
          </Typography>
        )}
      </View>
    </View>
  );
}

/** The widest screen on which a card ends before its third block. */
const WIDTH_OF_TWO_BLOCKS = 470;

const createStyles = ({ field, card }: Colors) =>
  StyleSheet.create({
    strip: { gap: 12, paddingHorizontal: 12, paddingBottom: 12 },
    block: {
      minWidth: 210,
      minHeight: 70,
      justifyContent: 'space-between',
      gap: 8,
      padding: 10,
      borderRadius: 8,
      backgroundColor: field,
    },
    alone: { minWidth: 0, justifyContent: 'center' },
    columns: { flexDirection: 'row', gap: 16 },
    types: { flexDirection: 'row', alignItems: 'center', gap: 4 },
    type: { backgroundColor: card },
  });
