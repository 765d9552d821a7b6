import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';

import { CustomRenderHtml } from '@/components/html/CustomRenderHtml';
import { Card } from '@/components/layout/Card';
import { Icon } from '@/components/pictures/Icon';
import { Photo } from '@/components/pictures/Photo';
import { MainController } from '@/controllers/MainController';
import { useController } from '@/controllers/useController';
import { RewardQuestTypeLimit } from '@/core/enums';
import type { TShopItem } from '@/core/records';
import {
  getIsPastTime,
  hasSupply,
  isRaffle,
  isRewardAvailable,
  isRewardGone,
  sitePathOf,
} from '@/core/rewards';
import { RouteNames, type RouteName } from '@/core/routes';
import { useRMyShopItemsData, useRRocketBalance } from '@/core/store';
import { useNow } from '@/hooks/useNow';
import { useLocale } from '@/i18n';
import { StyleGuide, Typography, TypographyTypes, useThemeStyles, type Colors } from '@/theme';

import { CARD_HEIGHT, CARD_PADDING, PICTURE_SIZE } from './cardSizes';
import { formatRewardDescription } from './formatRewardDescription';

interface RewardItemProps {
  item: TShopItem;
  /** Among the rewards of the user nothing is sold any more. */
  isMyReward?: boolean;
  /** The list in which it stands. */
  screen: RouteName;
}

/** A reward of the shop. Its owner finds the codes behind it, everybody else the page on which it is sold. */
export function RewardItem({ item, isMyReward = false, screen }: RewardItemProps) {
  const styles = useThemeStyles(createStyles);
  const navigation = useNavigation();
  const mainController = useController(MainController);
  const balance = useRRocketBalance();
  const now = useNow('minute');
  const isOwn = useRMyShopItemsData().data.some(({ slug }) => slug === item.slug);
  const isAvailable = isRewardAvailable(item, balance, now);
  const greyed = !isMyReward && isRewardGone(item, now) && styles.greyed;

  const open = () =>
    isOwn
      ? navigation.navigate(RouteNames.EARN_HUB_STACK, {
          screen: RouteNames.EARN_HUB__REWARD_DETAIL,
          params: { reward: item },
        })
      : mainController.openOvalixSite({ slug: sitePathOf(item), screen });

  return (
    <Card onPress={open} style={styles.card} accessibilityRole={isOwn ? 'button' : 'link'}>
      <Photo source={item.image} style={styles.picture} />
      <View style={styles.column}>
        <Typography
          type={TypographyTypes.SEMIBOLD14}
          numberOfLines={2}
          tone="main"
          style={[isAvailable && styles.besideDot, greyed]}
        >
          {item.title}
        </Typography>
        <View style={styles.description}>
          <CustomRenderHtml
            renderHtmlProps={{
              source: { html: formatRewardDescription(item.description) },
              tagsStyles: NO_STYLES,
              defaultTextProps: { numberOfLines: 2, style: [styles.descriptionText, greyed] },
            }}
          />
        </View>
        <View style={styles.price}>
          <Icon name="spaceship_2" size={20} color={greyed ? greyed.color : undefined} />
          <Typography type={TypographyTypes.SEMIBOLD14} tone="main" style={greyed}>
            {item.amount}
          </Typography>
          {!isMyReward && <Supply item={item} now={now} />}
        </View>
        {isAvailable && <View style={styles.dot} />}
      </View>
    </Card>
  );
}

/** How many are left, or how the raffle stands. */
function Supply({ item, now }: { item: TShopItem; now: Date }) {
  const styles = useThemeStyles(createStyles);
  const { t } = useLocale();
  const write = () => {
    if (isRaffle(item))
      return t(`REWARD_ITEM.raffle_${getIsPastTime(item.endTime, now) ? 'active' : 'finished'}`);
    if (!hasSupply(item)) return t('REWARD_ITEM.sold_out');
    const isUnlimited = item.questData?.type === RewardQuestTypeLimit.UNLIMITED;
    return t('REWARD_ITEM.supply_$value', { value: isUnlimited ? '∞' : item.availablePromoCodes });
  };

  return (
    <Typography type={TypographyTypes.REGULAR14} numberOfLines={1} adjustsFontSizeToFit style={styles.supply}>
      {write()}
    </Typography>
  );
}

/** The texts of a card are all of one size. */
const NO_STYLES = {};

const createStyles = ({ isDark, faintText, quietText, field }: Colors) =>
  StyleSheet.create({
    card: {
      minHeight: CARD_HEIGHT,
      flexDirection: 'row',
      gap: 12,
      marginTop: 16,
      marginHorizontal: 15,
      padding: CARD_PADDING - (isDark ? 0 : 1),
    },
    picture: { width: PICTURE_SIZE, height: PICTURE_SIZE, borderRadius: 5, backgroundColor: field },
    column: { flex: 1, gap: 4 },
    besideDot: { marginRight: 10 },
    greyed: { color: faintText },
    description: { flexShrink: 1, overflow: 'hidden' },
    descriptionText: { ...StyleGuide.typography.REGULAR14, lineHeight: 18, color: quietText },
    price: { flexDirection: 'row', alignItems: 'center', gap: 4, marginTop: 'auto' },
    supply: { flex: 1, textAlign: 'right', color: quietText },
    dot: {
      position: 'absolute',
      top: 0,
      right: 0,
      width: 6,
      height: 6,
      borderRadius: 3,
      backgroundColor: StyleGuide.palette.green,
    },
  });
