import { isSameDay } from 'date-fns/isSameDay';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { RowActions } from '@/components/controls/RowActions';
import { Touchable } from '@/components/controls/Touchable';
import { MainController } from '@/controllers/MainController';
import { useController } from '@/controllers/useController';
import type { TDropHuntingNextReward } from '@/core/records';
import { RouteNames } from '@/core/routes';
import { useNow } from '@/hooks/useNow';
import { useTimeLeft } from '@/hooks/useTimeLeft';
import { useLocale } from '@/i18n';
import { toSafeUrl } from '@/platform/webAddress';
import { Typography, TypographyTypes, useThemeStyles, type Colors } from '@/theme';

import { useWriteDate } from '../dates';
import type { OpenActivity } from '../OpenActivity';
import { DropHuntingListWidgetNextRewardTimer } from './DropHuntingListWidgetNextRewardTimer';
import { WidgetCoin } from './WidgetCoin';

interface DropHuntingListWidgetNextRewardProps {
  data: TDropHuntingNextReward;
  onPress: OpenActivity;
}

/** A reward that comes soon, with the time until then, or one that has just come. */
export function DropHuntingListWidgetNextReward({ data, onPress }: DropHuntingListWidgetNextRewardProps) {
  const { key, coin } = data;
  const styles = useThemeStyles(createStyles);
  const { t } = useLocale();
  const open = () => onPress(key, coin && { name: coin.name, icon: coin.logo });

  return (
    <ClaimOffer reward={data}>
      <Touchable onPress={open} activeOpacity={0.8} accessibilityRole="link" style={styles.card}>
        <Typography type={TypographyTypes.REGULAR12} tone="quiet">
          {t('widgets.next_reward')}
        </Typography>
        <WidgetCoin logo={coin?.logo} name={coin?.name} tone="main" />
        <When reward={data} />
      </Touchable>
    </ClaimOffer>
  );
}

/** The link to claim a reward stands within the card. */
function ClaimOffer({ reward, children }: { reward: TDropHuntingNextReward; children: ReactNode }) {
  const { t } = useLocale();
  const isGiven = useTimeLeft(reward.distributeDate) === 0;
  const claim = useClaim(reward.linkToClaim);
  const actions = isGiven && claim ? [{ text: t('widgets.claim'), onPress: claim }] : [];
  return <RowActions value={actions}>{children}</RowActions>;
}

/** Some rewards have no page yet. */
function useClaim(url: TDropHuntingNextReward['linkToClaim']) {
  const controller = useController(MainController);
  if (!url || !toSafeUrl(url)) return undefined;
  return () => controller.openSite({ url, screen: RouteNames.DROP_HUNTING__LIST, isInAppBrowser: false });
}

/** A component of its own, since it is drawn anew every second. */
function When({ reward }: { reward: TDropHuntingNextReward }) {
  const { distributeDate = '' } = reward;
  const { writeMoment } = useWriteDate();
  const timeLeft = useTimeLeft(distributeDate);
  if (timeLeft === 0) return <Given reward={reward} />;

  return (
    <DropHuntingListWidgetNextRewardTimer
      endDate={distributeDate}
      timeLeft={timeLeft}
      endDateMessage={writeMoment(distributeDate, DAY)}
    />
  );
}

function Given({
  reward: { distributeDate, distributeEndDate, linkToClaim },
}: {
  reward: TDropHuntingNextReward;
}) {
  const styles = useThemeStyles(createStyles);
  const { t } = useLocale();
  const { writeMoment } = useWriteDate();
  const now = useNow('day');

  return (
    <View style={styles.given}>
      <View style={styles.line}>
        <Typography type={TypographyTypes.SEMIBOLD20} tone="main">
          {t(distributeDate && isSameDay(distributeDate, now) ? 'widgets.today' : 'widgets.now')}
        </Typography>
        <ClaimStatus linkToClaim={linkToClaim} />
      </View>
      {distributeEndDate ? (
        <Typography type={TypographyTypes.REGULAR12} tone="quiet">
          {`${t('widgets.until')} ${writeMoment(distributeEndDate, DAY)}`}
        </Typography>
      ) : null}
    </View>
  );
}

/** A reward without a link is an airdrop, which needn't be claimed. */
function ClaimStatus({ linkToClaim: url }: Pick<TDropHuntingNextReward, 'linkToClaim'>) {
  const { t } = useLocale();
  const claim = useClaim(url);
  if (!claim) {
    return (
      <Typography type={TypographyTypes.SEMIBOLD12} tone={url ? 'quiet' : 'main'}>
        {t(url ? 'widgets.claim_tba' : 'widgets.airdrop')}
      </Typography>
    );
  }
  return (
    <Touchable onPress={claim} touchMargin={10} accessibilityRole="link">
      <Typography type={TypographyTypes.SEMIBOLD12} tone="accent">
        {t('widgets.claim')}
      </Typography>
    </Touchable>
  );
}

const DAY = 'dd MMM yyyy';

const createStyles = ({ border, card }: Colors) =>
  StyleSheet.create({
    card: {
      flex: 1,
      gap: 4,
      padding: 10,
      borderWidth: 1,
      borderRadius: 10,
      borderColor: border,
      backgroundColor: card,
    },
    given: { marginTop: 'auto', gap: 4 },
    line: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 6 },
  });
