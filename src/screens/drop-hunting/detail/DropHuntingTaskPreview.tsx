import { StyleSheet, View } from 'react-native';

import { Card } from '@/components/layout/Card';
import { Tag } from '@/components/layout/Tag';
import { PictureRow } from '@/components/pictures/PictureRow';
import { DropHuntingTaskStatus } from '@/core/enums';
import type { TDropHuntingTask } from '@/core/records';
import { useLocale } from '@/i18n';
import { StyleGuide, Typography, TypographyTypes } from '@/theme';

import { DATE_FORMATS, useWriteDate } from '../dates';

/** What a task is, and whether and until when it can be done. */
export function DropHuntingTaskPreview({ task }: { task: TDropHuntingTask }) {
  const { title, type, blockchains = [] } = task;
  const period = useWritePeriod();

  return (
    <Card style={styles.card}>
      <View style={styles.line}>
        <Typography type={TypographyTypes.SEMIBOLD16} tone="main" style={styles.title}>
          {title}
        </Typography>
        <Status status={task.status} />
      </View>
      <Typography type={TypographyTypes.REGULAR14} tone="quiet">
        {period(task)}
      </Typography>
      <View style={styles.line}>
        <Tag>{type}</Tag>
        <PictureRow pictures={blockchains.map(({ icon }) => ({ uri: icon }))} size={20} />
      </View>
    </Card>
  );
}

function Status({ status }: Pick<TDropHuntingTask, 'status'>) {
  const { t } = useLocale();
  // A status that the app doesn't know yet has neither a colour nor a text.
  if (!Object.hasOwn(DropHuntingTaskStatus, status)) return null;
  return (
    <View style={styles.status}>
      <View style={[styles.dot, styles[status]]} />
      <Typography type={TypographyTypes.REGULAR12} tone="main">
        {t(`task_preview_status.${STATUS_TEXTS[status]}`)}
      </Typography>
    </View>
  );
}

const STATUS_TEXTS = { UPCOMING: 'upcoming', OPEN: 'open', CLOSED: 'closed' } as const;

function useWritePeriod() {
  const { t } = useLocale();
  const { writeDay } = useWriteDate();

  return ({ startDate, endDate }: TDropHuntingTask) => {
    const start = startDate && writeDay(startDate, DATE_FORMATS.DATE);
    const end = endDate && writeDay(endDate, DATE_FORMATS.DATE);
    if (start && end) return `${start} — ${end}`;
    if (start) return t('available_from', { date: start });
    return end ? t('ends_on', { date: end }) : t('no_deadline');
  };
}

const { palette } = StyleGuide;

const styles = StyleSheet.create({
  card: { gap: 8 },
  line: { flexDirection: 'row', justifyContent: 'space-between', gap: 12 },
  title: { flexShrink: 1 },
  status: { flexDirection: 'row', alignItems: 'center', alignSelf: 'flex-start', gap: 6, paddingTop: 3 },
  dot: { width: 8, height: 8, borderRadius: 4 },
  UPCOMING: { backgroundColor: palette['LM_Color/Content/Sunny Yellow'] },
  OPEN: { backgroundColor: palette['LM_Color/Line/Positive'] },
  CLOSED: { backgroundColor: palette['LM_Color/Line/Negative'] },
});
