import { subDays } from 'date-fns/subDays';
import { StyleSheet, View } from 'react-native';

import { RowActions } from '@/components/controls/RowActions';
import { Touchable } from '@/components/controls/Touchable';
import { RoundPicture } from '@/components/pictures/RoundPicture';
import { DropHuntingActivityStatus, DropHuntingActivityStatusIcon } from '@/core/enums';
import { formatDateToDDMMMMYYYY } from '@/core/format';
import type { TDropHuntingActivity } from '@/core/records';
import { RouteNames } from '@/core/routes';
import { useNow } from '@/hooks/useNow';
import { useLocale } from '@/i18n';
import { Typography, TypographyTypes, useThemeStyles, type Colors } from '@/theme';

import type { OpenActivity } from '../OpenActivity';
import { useDropHuntingStatusLink } from '../statusLink';
import { ActivityFacts } from './ActivityFacts';

interface DropHuntingListItemProps {
  item: TDropHuntingActivity;
  onPress: OpenActivity;
}

/** What a project gives, how far it has come with that, what it takes, and who stands behind it. */
export function DropHuntingListItem({ item, onPress }: DropHuntingListItemProps) {
  const styles = useThemeStyles(createStyles);
  const { t } = useLocale();
  const { key, rewardType, createdAt, coin, status, checkLink, linkToClaim } = item;
  const { link, openLink } = useDropHuntingStatusLink(
    status,
    checkLink,
    linkToClaim,
    RouteNames.DROP_HUNTING__LIST,
  );
  // A status that the app doesn't know yet has no text.
  const word = Object.hasOwn(DropHuntingActivityStatus, status) ? t(`status.${status.toLowerCase()}`) : '';

  return (
    <View style={styles.card}>
      <RowActions value={link ? [{ text: word, onPress: openLink }] : []}>
        <Touchable
          onPress={() => onPress(key, coin)}
          activeOpacity={0.8}
          accessibilityRole="link"
          style={styles.head}
        >
          <View style={styles.title}>
            <Typography type={TypographyTypes.SEMIBOLD16} tone="main" style={styles.shrinking}>
              {rewardType}
            </Typography>
            <NewBadge createdAt={createdAt} />
          </View>
          <View style={styles.coin}>
            <RoundPicture uri={coin?.icon} size={32} />
            <View style={styles.names}>
              <Typography type={TypographyTypes.SEMIBOLD14} numberOfLines={1} tone="main">
                {coin?.name}
              </Typography>
              <Typography type={TypographyTypes.REGULAR12} numberOfLines={1} tone="quiet">
                {coin?.symbol}
              </Typography>
            </View>
            <Status activity={item} word={word} openLink={link ? openLink : undefined} />
          </View>
        </Touchable>
      </RowActions>
      <ActivityFacts activity={item} />
    </View>
  );
}

/** An activity is new for eight days, to the minute. */
function NewBadge({ createdAt = '' }: Pick<TDropHuntingActivity, 'createdAt'>) {
  const styles = useThemeStyles(createStyles);
  const { t } = useLocale();
  const now = useNow('minute');
  if (!(new Date(createdAt) > subDays(now, 8))) return null;

  return (
    <Typography type={TypographyTypes.SEMIBOLD10} style={styles.badge}>
      {t('CARD.new')}
    </Typography>
  );
}

interface StatusProps {
  activity: TDropHuntingActivity;
  word: string;
  /** Where the reward can be checked or claimed. */
  openLink?: () => void;
}

function Status({ activity: { status, statusUpdatedAt }, word, openLink }: StatusProps) {
  const styles = useThemeStyles(createStyles);
  const words = word && (
    <Typography
      type={TypographyTypes.SEMIBOLD12}
      tone={openLink ? 'accent' : 'main'}
      aria-label={word}
      style={styles.right}
    >
      {`${DropHuntingActivityStatusIcon[status]} ${word}`}
    </Typography>
  );

  return (
    <View style={styles.status}>
      {openLink ? (
        <Touchable onPress={openLink} touchMargin={TOUCH_MARGIN} accessibilityRole="link">
          {words}
        </Touchable>
      ) : (
        words
      )}
      <Typography type={TypographyTypes.REGULAR12} tone="quiet" style={styles.right}>
        {formatDateToDDMMMMYYYY(statusUpdatedAt)}
      </Typography>
    </View>
  );
}

const TOUCH_MARGIN = { top: 14, bottom: 14, left: 8, right: 12 };

const createStyles = ({ card, border, accent, onAccent }: Colors) =>
  StyleSheet.create({
    card: {
      marginHorizontal: 16,
      marginVertical: 6,
      borderRadius: 10,
      borderWidth: 1,
      borderColor: border,
      backgroundColor: card,
    },
    head: { paddingHorizontal: 12, paddingTop: 12 },
    title: { flexDirection: 'row', gap: 4, paddingBottom: 8 },
    shrinking: { flexShrink: 1 },
    badge: {
      marginTop: -6,
      alignSelf: 'flex-start',
      paddingHorizontal: 6,
      paddingVertical: 2,
      borderRadius: 8,
      overflow: 'hidden',
      textTransform: 'uppercase',
      color: onAccent,
      backgroundColor: accent,
    },
    coin: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: 8,
      paddingVertical: 10,
      borderTopWidth: StyleSheet.hairlineWidth,
      borderColor: border,
    },
    names: { flex: 1, gap: 2 },
    status: { maxWidth: '50%', gap: 2, alignItems: 'flex-end' },
    right: { textAlign: 'right' },
  });
