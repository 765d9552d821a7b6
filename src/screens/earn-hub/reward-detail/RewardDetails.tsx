import type { ReactElement } from 'react';
import { StyleSheet, View } from 'react-native';

import { ImageButton } from '@/components/controls/ImageButton';
import { Touchable } from '@/components/controls/Touchable';
import { ActivityIndicatorComponent } from '@/components/layout/ActivityIndicatorComponent';
import { Icon } from '@/components/pictures/Icon';
import { RoundPicture } from '@/components/pictures/RoundPicture';
import { MainController } from '@/controllers/MainController';
import { useController } from '@/controllers/useController';
import { RewardFCFSType, RewardQuestStatus, RewardQuestType } from '@/core/enums';
import { getIsPastTime, sitePathOf } from '@/core/rewards';
import { RouteNames } from '@/core/routes';
import { useNow } from '@/hooks/useNow';
import { useLocale } from '@/i18n';
import { Typography, TypographyTypes, useColors, useThemeStyles, type Colors } from '@/theme';

import { formatTaskDate } from '../formatTaskDate';
import { isFirstCome, prizePoolOf, supplyCountOf, type RewardRecord } from './rewardFacts';

const screen = RouteNames.EARN_HUB__REWARD_DETAIL;

/** What a reward is, in words and figures. */
export function RewardDetails({ reward, isLoading }: { reward: RewardRecord; isLoading: boolean }) {
  const styles = useThemeStyles(createStyles);
  const { text } = useColors();
  const mainController = useController(MainController);

  return (
    <View style={styles.block}>
      <View style={styles.head}>
        <Typography
          type={TypographyTypes.SEMIBOLD20}
          tone="main"
          accessibilityRole="header"
          style={styles.title}
        >
          {reward.title}
        </Typography>
        <ImageButton
          image="share_2"
          tintColor={text}
          onPress={() => mainController.shareOvalixSite({ slug: sitePathOf(reward), screen })}
        />
      </View>
      {isLoading ? (
        <ActivityIndicatorComponent wrapper={{ style: styles.loading }} />
      ) : (
        <>
          <Labels reward={reward} />
          <Facts reward={reward} />
          <Links reward={reward} />
        </>
      )}
    </View>
  );
}

function Labels({ reward }: { reward: RewardRecord }) {
  const { questType, startTime, endTime, rewardType, rewardData } = reward;
  const now = useNow('minute');
  const styles = useThemeStyles(createStyles);
  const { t } = useLocale();
  const labels = [
    questType !== RewardQuestType.FCFS &&
      (getIsPastTime(endTime, now) ? RewardQuestStatus.ACTIVE : RewardQuestStatus.FINISHED),
    startTime && endTime && [startTime, endTime].map((time) => formatTaskDate(time)).join(' — '),
    rewardType === RewardFCFSType.CUSTOM && rewardData?.name,
    rewardType && t(`reward_quest_types.${rewardType}`),
  ];

  return (
    <View style={styles.labels}>
      {labels.map(
        (label) =>
          label && (
            <Typography key={label} type={TypographyTypes.SEMIBOLD12} tone="quiet" style={styles.label}>
              {label}
            </Typography>
          ),
      )}
    </View>
  );
}

function Facts({ reward }: { reward: RewardRecord }) {
  const { amount, blockchain, rewardData } = reward;
  const styles = useThemeStyles(createStyles);
  const { t } = useLocale();
  const prizePool = prizePoolOf(reward);
  const supplyCount = supplyCountOf(reward);
  // The prize pool of promo codes is their number, which the supply already tells.
  const hasPrizePool = prizePool && !(typeof supplyCount === 'number' && Number(prizePool) === supplyCount);

  return (
    <View style={styles.facts}>
      {hasPrizePool ? (
        <RewardDetailsItem icon={<Icon name="prize" />} name={t('prize_pool')} value={prizePool} />
      ) : null}
      {isFirstCome(reward) ? (
        <RewardDetailsItem icon={<Icon name="alms" />} name={t('supply')} value={supplyCount} />
      ) : (
        <RewardDetailsItem
          icon={<Icon name="alms" />}
          name={t('winners')}
          value={rewardData?.winnersAmount}
        />
      )}
      <RewardDetailsItem icon={<Icon name="spaceship" />} name={t('price')} value={amount} />
      {blockchain && (
        <RewardDetailsItem
          icon={<RoundPicture uri={blockchain.icon} size={24} name={blockchain.name} />}
          name={t('network')}
          value={blockchain.name}
        />
      )}
    </View>
  );
}

interface RewardDetailsItemProps {
  icon: ReactElement;
  name: string;
  /** The service may not tell it. */
  value: string | number | undefined;
}

function RewardDetailsItem({ icon, name, value = '—' }: RewardDetailsItemProps) {
  const styles = useThemeStyles(createStyles);
  return (
    <View style={styles.fact}>
      <View style={styles.factValue}>
        {icon}
        <Typography
          type={TypographyTypes.SEMIBOLD16}
          tone="main"
          numberOfLines={1}
          adjustsFontSizeToFit
          style={styles.value}
        >
          {value}
        </Typography>
      </View>
      <Typography type={TypographyTypes.REGULAR12} tone="quiet">
        {name}
      </Typography>
    </View>
  );
}

function Links({ reward }: { reward: RewardRecord }) {
  const { hyperlink, hyperlinkName } = reward.rewardData ?? {};
  const styles = useThemeStyles(createStyles);
  const { t } = useLocale();
  const mainController = useController(MainController);
  const hasPartner = reward.rewardType !== RewardFCFSType.TOKEN;

  return (
    <View style={styles.links}>
      {hasPartner && hyperlink && hyperlinkName ? (
        <LinkButton
          text={hyperlinkName}
          onPress={() => mainController.openSite({ url: hyperlink, screen })}
        />
      ) : null}
      <LinkButton
        text={t('about_reward')}
        onPress={() => mainController.openOvalixSite({ slug: sitePathOf(reward), screen })}
      />
    </View>
  );
}

function LinkButton({ text, onPress }: { text: string; onPress: () => void }) {
  const styles = useThemeStyles(createStyles);
  const { accent } = useColors();
  return (
    <Touchable accessibilityRole="link" onPress={onPress} style={styles.link}>
      <Typography type={TypographyTypes.SEMIBOLD14} tone="accent" numberOfLines={2} style={styles.linkText}>
        {text}
      </Typography>
      <Icon name="open_link" size={16} color={accent} />
    </Touchable>
  );
}

const createStyles = ({ border, field }: Colors) =>
  StyleSheet.create({
    block: { gap: 16, marginBottom: 20 },
    head: { flexDirection: 'row', alignItems: 'center', gap: 16 },
    title: { flex: 1 },
    loading: { height: 160 },
    labels: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
    label: {
      paddingVertical: 6,
      paddingHorizontal: 12,
      borderWidth: 1,
      borderRadius: 16,
      borderColor: border,
    },
    facts: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
    fact: {
      flexGrow: 1,
      flexBasis: '45%',
      gap: 4,
      padding: 12,
      borderRadius: 10,
      backgroundColor: field,
    },
    factValue: { flexDirection: 'row', alignItems: 'center', gap: 8 },
    value: { flexShrink: 1 },
    links: { flexDirection: 'row', gap: 8 },
    link: {
      flex: 1,
      minHeight: 44,
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'center',
      gap: 8,
      paddingHorizontal: 12,
      borderWidth: 1,
      borderRadius: 10,
      borderColor: border,
    },
    linkText: { flexShrink: 1, textAlign: 'center' },
  });
