import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { Button } from '@/components/controls/Button';
import { Touchable } from '@/components/controls/Touchable';
import { Card } from '@/components/layout/Card';
import { Icon } from '@/components/pictures/Icon';
import { Donut } from '@/components/pie/Donut';
import { formatPercent, formatPrice } from '@/core/format';
import { useLocale, useWords } from '@/i18n';
import { Typography, TypographyTypes, useThemeStyles, type Colors } from '@/theme';

import { getAbsoluteValue, getRelativeValue } from './unlockValues';
import { useVestingModel } from './VestingContext';
import type { VestingAllocation } from './vestingModel';

/** Who gets which part of the supply, as a ring and as a table. */
export function Allocation() {
  const styles = useThemeStyles(createStyles);
  const { t } = useLocale();
  const { others } = useWords();
  const { allocations, supply, symbol } = useVestingModel();
  const [chosen, setChosen] = useState(1);
  const [isExpanded, setIsExpanded] = useState(false);

  const slices = getSlices(allocations, others);
  const selected = slices[chosen] ? chosen : 0;
  const slice = slices[selected];

  return (
    <Card style={styles.card}>
      {slice && (
        <Donut slices={slices} selected={selected} onSelect={setChosen} style={styles.ring}>
          <Typography type={TypographyTypes.SEMIBOLD14} numberOfLines={2} style={styles.sliceName}>
            {slice.name}
          </Typography>
          <Typography type={TypographyTypes.SEMIBOLD16} style={styles.sliceName}>
            {formatPrice(getAbsoluteValue(supply, slice.percent), { withLetters: true, preSymbol: symbol })}
          </Typography>
          <Typography type={TypographyTypes.REGULAR12} textAlign="center" style={styles.quiet}>
            {formatPercent(slice.percent) + t('ALLOCATION.pie_center_for_supply')}
          </Typography>
        </Donut>
      )}

      <View style={styles.table}>
        <View style={styles.row}>
          <Cell text={t('ALLOCATION.table_name')} style={[styles.name, styles.quiet]} />
          <Cell text={t('ALLOCATION.table_total')} style={[styles.share, styles.quiet]} />
          <View style={[styles.share, styles.icon]}>
            <Icon
              name="vesting_unlock"
              size={16}
              accessibilityLabel={t('VESTING_SCHEDULE.table_header_unlocked')}
            />
          </View>
          <View style={[styles.share, styles.icon]}>
            <Icon
              name="vesting_lock"
              size={16}
              accessibilityLabel={t('VESTING_SCHEDULE.table_header_locked')}
            />
          </View>
        </View>
        {allocations.slice(0, isExpanded ? undefined : FIRST_ROWS).map((allocation, index) => {
          const { name, color, tokens_percent, unlockedTokens, lockedTokens } = allocation;
          const select = () => {
            const place = slices.findIndex(({ members }) => members.includes(allocation));
            if (place >= 0) setChosen(place);
          };
          return (
            <Touchable key={index} onPress={select} touchMargin={7} style={styles.row}>
              <View style={[styles.dot, { backgroundColor: color }]} />
              <Cell text={name} style={styles.name} />
              <Cell text={writeShare(tokens_percent)} style={styles.share} />
              <Cell text={writeShare(getRelativeValue(supply, unlockedTokens))} style={styles.share} />
              <Cell text={writeShare(getRelativeValue(supply, lockedTokens))} style={styles.share} />
            </Touchable>
          );
        })}
      </View>

      {allocations.length > FIRST_ROWS && (
        <Button
          type="grey"
          text={t(isExpanded ? 'ALLOCATION.btn.show_less' : 'ALLOCATION.btn.show_more')}
          onPress={() => setIsExpanded(!isExpanded)}
        />
      )}
    </Card>
  );
}

const FIRST_ROWS = 4;
const OWN_SLICES = 10;

interface Slice {
  name: string;
  percent: number;
  color: string;
  members: VestingAllocation[];
}

/** The largest allocations each have a slice, the others share one, and those of unknown size have none. */
function getSlices(allocations: VestingAllocation[], othersName: string): Slice[] {
  const sized = allocations.filter(({ tokens_percent }) => tokens_percent);
  const sliceOf = (members: VestingAllocation[], name = members[0]?.name ?? ''): Slice => ({
    name,
    members,
    percent: members.reduce((sum, { tokens_percent }) => sum + (tokens_percent ?? 0), 0),
    color: members[0]?.color ?? '',
  });
  const others = sized.slice(OWN_SLICES);
  return [
    ...sized.slice(0, OWN_SLICES).map((allocation) => sliceOf([allocation])),
    ...(others.length ? [sliceOf(others, othersName)] : []),
  ];
}

const writeShare = (percent?: number) => (percent ? `${formatPercent(percent)}%` : '-');

/** Enlarged, its texts would leave no room for each other. */
const Cell = ({ text, style }: { text: string; style: object }) => (
  <Typography type={TypographyTypes.REGULAR14} numberOfLines={1} allowFontScaling={false} style={style}>
    {text}
  </Typography>
);

const createStyles = ({ text, quietText }: Colors) =>
  StyleSheet.create({
    card: { gap: 16 },
    ring: { alignSelf: 'center' },
    sliceName: { textAlign: 'center', color: text, marginBottom: 4 },
    quiet: { color: quietText },
    table: { gap: 14 },
    row: { flexDirection: 'row', alignItems: 'center' },
    dot: { width: 8, height: 8, borderRadius: 4, marginRight: 8 },
    name: { flex: 1, color: text },
    share: { minWidth: 54, marginLeft: 4, textAlign: 'right', color: text },
    icon: { alignItems: 'flex-end' },
  });
