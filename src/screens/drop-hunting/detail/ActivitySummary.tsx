import { StyleSheet } from 'react-native';

import { useWriteAmount } from '@/components/coins/useWriteAmount';
import { Touchable } from '@/components/controls/Touchable';
import { Card } from '@/components/layout/Card';
import { Fact } from '@/components/layout/Fact';
import { DropHuntingActivityStatus, DropHuntingActivityStatusIcon } from '@/core/enums';
import { keepTogether } from '@/core/format';
import type { TDropHuntingActivityDetail } from '@/core/records';
import { RouteNames } from '@/core/routes';
import { useLocale } from '@/i18n';
import { Typography, TypographyTypes } from '@/theme';

import { DATE_FORMATS, useWriteDate } from '../dates';
import { useDropHuntingStatusLink } from '../statusLink';

/** What an activity takes, and what it gives and when. */
export function ActivitySummary({ activity }: { activity: TDropHuntingActivityDetail }) {
  const { t } = useLocale();
  const write = useWriteAmount();
  const { writeDay, writeMoment } = useWriteDate();
  const { cost, time, reward, status, checkLink, linkToClaim, distributeDate, distributeDateDisplay } =
    activity;
  const { link, openLink } = useDropHuntingStatusLink(
    status,
    checkLink,
    linkToClaim,
    RouteNames.DROP_HUNTING__LIST,
  );
  // A status that the app doesn't know yet has no text.
  const word = Object.hasOwn(DropHuntingActivityStatus, status) && t(`status_types.${status.toLowerCase()}`);
  const pattern = distributeDateDisplay && DATE_FORMATS[distributeDateDisplay];
  // A reward that is known to the day has a countdown to its moment, so its date is that of the reader's time zone.
  const isExact = distributeDateDisplay === 'DATE_TIME' || distributeDateDisplay === 'DATE';
  const writeDate = isExact ? writeMoment : writeDay;

  return (
    <Card style={styles.card}>
      {cost ? (
        <Fact place="end" label={t('cost')}>
          {write(cost)}
        </Fact>
      ) : null}
      {typeof time === 'number' && (
        <Fact place="end" label={t('time')}>
          {keepTogether(`${time} ${t('min')}`)}
        </Fact>
      )}
      <Fact place="end" label={t('rewardType')}>
        {reward}
      </Fact>
      {word && (
        <Fact place="end" label={t('status')}>
          <Typography
            type={TypographyTypes.SEMIBOLD14}
            tone="main"
            textAlign="right"
            aria-label={word}
            style={styles.status}
          >
            {`${DropHuntingActivityStatusIcon[status]} ${word}`}
          </Typography>
          {link && (
            <Touchable onPress={openLink} accessibilityRole="link" touchMargin={13}>
              <Typography type={TypographyTypes.SEMIBOLD14} tone="accent">
                {t(status === DropHuntingActivityStatus.VERIFICATION ? 'check' : 'claim')}
              </Typography>
            </Touchable>
          )}
        </Fact>
      )}
      {distributeDate && pattern ? (
        <Fact place="end" label={t('reward_date')}>
          {keepTogether(writeDate(distributeDate, pattern))}
        </Fact>
      ) : null}
    </Card>
  );
}

const styles = StyleSheet.create({
  card: { gap: 14 },
  status: { flexShrink: 1 },
});
