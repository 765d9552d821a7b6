import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { Currency } from '@/components/coins/Currency';
import { Touchable } from '@/components/controls/Touchable';
import { Card } from '@/components/layout/Card';
import { DropHuntingActivityStatus, DropHuntingActivityStatusIcon } from '@/core/enums';
import type { TDropHuntingActivityDetail } from '@/core/records';
import { RouteNames } from '@/core/routes';
import { useLocale } from '@/i18n';
import { Typography, TypographyTypes } from '@/theme';

import { DATE_FORMATS, useWriteDate } from '../dates';
import { useDropHuntingStatusLink } from '../statusLink';

/** What an activity takes, and what it gives and when. */
export function ActivitySummary({ activity }: { activity: TDropHuntingActivityDetail }) {
  const { t } = useLocale();
  const { writeDay, writeMoment } = useWriteDate();
  const { cost, time, reward, status, checkLink, linkToClaim, distributeDate, distributeDateDisplay } =
    activity;
  const { link, openLink } = useDropHuntingStatusLink(
    status,
    checkLink,
    linkToClaim,
    RouteNames.DROP_HUNTING__LIST,
  );
  const pattern = distributeDateDisplay && DATE_FORMATS[distributeDateDisplay];
  // A reward that is known to the day counts down to its moment, whose day is that of the reader's clock.
  const isExact = distributeDateDisplay === 'DATE_TIME' || distributeDateDisplay === 'DATE';
  const writeDate = isExact ? writeMoment : writeDay;

  return (
    <Card style={styles.card}>
      {cost ? (
        <Row label={t('cost')}>
          <Currency value={cost} isShowCurrencySymbol type={TypographyTypes.SEMIBOLD14} tone="main" />
        </Row>
      ) : null}
      {typeof time === 'number' && (
        <Row label={t('time')}>
          <Words text={`${time} ${t('min')}`} />
        </Row>
      )}
      <Row label={t('rewardType')}>
        <Words text={reward} />
      </Row>
      {/* For one that the app doesn't know yet it has no word. */}
      {Object.hasOwn(DropHuntingActivityStatus, status) && (
        <Row label={t('status')}>
          <Words
            text={`${DropHuntingActivityStatusIcon[status]} ${t(`status_types.${status.toLowerCase()}`)}`}
          />
          {link && (
            <Touchable onPress={openLink} accessibilityRole="link" touchMargin={13}>
              <Typography type={TypographyTypes.SEMIBOLD14} tone="accent">
                {t(status === DropHuntingActivityStatus.VERIFICATION ? 'check' : 'claim')}
              </Typography>
            </Touchable>
          )}
        </Row>
      )}
      {distributeDate && pattern ? (
        <Row label={t('reward_date')}>
          <Words text={writeDate(distributeDate, pattern)} />
        </Row>
      ) : null}
    </Card>
  );
}

const Row = ({ label, children }: { label: string; children: ReactNode }) => (
  <View style={styles.row}>
    <Typography type={TypographyTypes.REGULAR14} tone="quiet">
      {label}
    </Typography>
    <View style={styles.value}>{children}</View>
  </View>
);

const Words = ({ text }: { text?: string }) => (
  <Typography type={TypographyTypes.SEMIBOLD14} tone="main" style={styles.words}>
    {text}
  </Typography>
);

const styles = StyleSheet.create({
  card: { gap: 14 },
  row: { flexDirection: 'row', justifyContent: 'space-between', gap: 16 },
  value: { flexShrink: 1, flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'flex-end', gap: 6 },
  words: { textAlign: 'right' },
});
