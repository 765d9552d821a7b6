import { StyleSheet, View } from 'react-native';

import { Icon } from '@/components/pictures/Icon';
import { formatPercent, formatPrice } from '@/core/format';
import { measured } from '@/hooks/measured';
import { useLocale } from '@/i18n';
import { Typography, TypographyTypes, useThemeStyles, type Colors } from '@/theme';

import type { TimelineNote, TimelinePiece } from '../timeline';
import { useVestingModel } from '../VestingContext';

interface ScheduleTimelineItemProps {
  piece: TimelinePiece;
  color: string;
  /** The width of a slot. */
  unit: number;
}

/** A cliff, a batch or a whole release in the row of its allocation. */
export function ScheduleTimelineItem({ piece, color, unit }: ScheduleTimelineItemProps) {
  const styles = useThemeStyles(createStyles);
  const { t } = useLocale();
  const place = { left: piece.from * unit, width: (piece.to - piece.from) * unit };

  if (piece.kind === 'cliff') {
    return (
      <View style={[styles.item, styles.cliff, place]}>
        <Line text={t('VESTING_SCHEDULE.VESTING_SCHEDULE_TIMELINE.cliff')} />
        <Typography type={TypographyTypes.REGULAR12} numberOfLines={1} tone="quiet">
          {piece.length}
        </Typography>
      </View>
    );
  }

  const nameOf = (number: number) =>
    number
      ? `${t('VESTING_SCHEDULE.VESTING_SCHEDULE_TIMELINE.batch')} ${number}`
      : t('VESTING_SCHEDULE.VESTING_SCHEDULE_TIMELINE.vested_at_tge');
  const [first, last] = piece.notes;
  return (
    <View style={[styles.item, styles.bar, place, { backgroundColor: color }]}>
      <View style={styles.texts}>
        <Line text={piece.kind === 'bar' ? piece.title : nameOf(piece.number)} />
        {first && <ScheduleTimelineMessage note={first} />}
      </View>
      {last && <ScheduleTimelineMessage note={last} />}
    </View>
  );
}

/** Finds out how wide a slot has to be for what an item says at most. */
export function WidestItem({ onMeasure }: { onMeasure: (width: number) => void }) {
  const styles = useThemeStyles(createStyles);
  // Some digits are a little wider than others.
  const measure = measured(({ width }) => onMeasure(Math.ceil(width) + 4));
  return (
    <View onLayout={measure} aria-hidden style={[styles.item, styles.bar, styles.unseen]}>
      <ScheduleTimelineMessage note={{ isUnlocked: true, percent: 88.88, tokens: 888_880_000 }} />
    </View>
  );
}

function Line({ text }: { text: string }) {
  return (
    <Typography type={TypographyTypes.REGULAR12} numberOfLines={1} tone="main">
      {text}
    </Typography>
  );
}

function ScheduleTimelineMessage({ note: { isUnlocked, percent, tokens } }: { note: TimelineNote }) {
  const styles = useThemeStyles(createStyles);
  const { symbol } = useVestingModel();
  const amount = tokens ? formatPrice(tokens, { withLetters: true, preSymbol: symbol }) : `${symbol} 0`;
  return (
    <View style={styles.note}>
      <Icon name={isUnlocked ? 'vesting_unlock' : 'vesting_lock'} size={14} />
      <Line text={`${formatPercent(percent)}%, ${amount}`} />
    </View>
  );
}

const createStyles = ({ field }: Colors) =>
  StyleSheet.create({
    item: {
      position: 'absolute',
      top: 2,
      bottom: 2,
      paddingHorizontal: 8,
      justifyContent: 'center',
      overflow: 'hidden',
    },
    cliff: { gap: 2 },
    bar: {
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'space-between',
      gap: 5,
      borderRadius: 10,
      // Neighbours would else run into each other.
      borderRightWidth: 1,
      borderColor: field,
    },
    unseen: { opacity: 0 },
    texts: { flexShrink: 1, gap: 2 },
    note: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  });
