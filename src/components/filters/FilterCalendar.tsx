import { useState } from 'react';
import { FlatList } from 'react-native';

import { BottomSafeArea } from '@/components/layout/BottomSafeArea';
import { useLocale } from '@/i18n';
import { StyleGuide } from '@/theme';

import { createMonth, tapDay, toDayText } from './calendarDays';
import { CalendarMonth, monthHeight } from './CalendarMonth';
import type { CommonFilterScreens, FilterPeriod } from './commonFilterScreens';
import { FilterScreen } from './FilterScreen';

interface FilterCalendarProps {
  route: { params: CommonFilterScreens['COMMON_FILTER__CALENDAR'] };
}

const MONTHS_BACK = 50;
const MONTHS_AHEAD = 50;

/** A period, set by a tap on its first and its last day. */
export function FilterCalendar({ route: { params } }: FilterCalendarProps) {
  const { t } = useLocale();
  const [period, setPeriod] = useState<FilterPeriod>({
    from: toDayText(params.date.from),
    to: toDayText(params.date.to),
  });
  const [months] = useState(createMonths);

  const change = (next: FilterPeriod) => {
    setPeriod(next);
    params.onSubmit(next);
  };

  return (
    <FilterScreen title={t('header.title')} onReset={() => change({ from: undefined, to: undefined })}>
      <FlatList
        data={months}
        renderItem={({ item }) => (
          <CalendarMonth month={item} period={period} onPressDay={(day) => change(tapDay(period, day))} />
        )}
        keyExtractor={({ title }) => title}
        extraData={period}
        getItemLayout={(_, index) => ({
          index,
          length: monthHeight(months[index]),
          offset: months.slice(0, index).reduce((offset, month) => offset + monthHeight(month), 0),
        })}
        initialScrollIndex={MONTHS_BACK}
        ListFooterComponent={<BottomSafeArea />}
        style={StyleGuide.commonStyles.fl1}
      />
    </FilterScreen>
  );
}

function createMonths() {
  const today = new Date();
  return Array.from({ length: MONTHS_BACK + 1 + MONTHS_AHEAD }, (_, index) =>
    createMonth(today.getFullYear(), today.getMonth() + index - MONTHS_BACK),
  );
}
