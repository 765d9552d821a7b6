import { useNavigation, useRoute, type RouteProp } from '@react-navigation/native';
import { useRef, useState } from 'react';
import { StyleSheet } from 'react-native';

import { Chips } from '@/components/controls/Chips';
import { FilterButton } from '@/components/controls/FilterButton';
import { FilterSettingsSearch } from '@/components/filters/FilterSettingsSearch';
import { ScrolledRow } from '@/components/layout/ScrolledRow';
import { EndlessList } from '@/components/lists/EndlessList';
import { NothingFound } from '@/components/loaded/NothingFound';
import type { SheetHandle } from '@/components/sheet/BottomSheetModalCustom';
import { ChoiceSheet } from '@/components/sheet/ChoiceSheet';
import { PlatformsType } from '@/core/enums';
import type { RouteParams } from '@/core/routeParams';
import { RouteNames } from '@/core/routes';
import { useRLaunchpadsFilters, useRLaunchpadsSort } from '@/core/store';
import { arrange } from '@/hooks/loaded';
import { useOpenLaunchpad } from '@/hooks/useOpenLaunchpad';
import { useLocale } from '@/i18n';

import { CardPlaceholder } from '../CardPlaceholder';
import { LaunchpadListItem } from './LaunchpadListItem';
import { arrangeLaunchpads, hasFilter } from './launchpadRows';
import { useLaunchpadList } from './useLaunchpadList';
import { LaunchpadListWidgets } from './widgets/LaunchpadListWidgets';

/** The launchpads of a kind, by the service's ranking or by what their sales came to. */
export function LaunchpadListTab() {
  const { type } = useRoute<RouteProp<RouteParams, 'LAUNCHPAD__LIST_TAB_IDO'>>().params;
  const { t } = useLocale();
  const navigation = useNavigation();
  const openLaunchpad = useOpenLaunchpad();
  const sheet = useRef<SheetHandle>(null);
  const [text, setText] = useState('');
  const [period, setPeriod] = useState<(typeof periods)[number]['value']>('1Y');
  const [withActive, setWithActive] = useState(false);
  const [withUpcoming, setWithUpcoming] = useState(false);
  const sort = useRLaunchpadsSort(type);
  const filter = useRLaunchpadsFilters(type);
  const launchpads = useLaunchpadList(type, period);
  const choices = periods.map(({ value, text: name }) => ({ value, text: t(`filter.periods.${name}`) }));

  return (
    <>
      <EndlessList
        of={arrange(launchpads, (known) =>
          arrangeLaunchpads(known, { text, withActive, withUpcoming, sort }),
        )}
        keyOf={({ key }) => key}
        renderItem={(launchpad) => <LaunchpadListItem data={launchpad} type={type} onPress={openLaunchpad} />}
        header={
          <>
            {type !== PlatformsType.ICO && <LaunchpadListWidgets type={type} />}
            <FilterSettingsSearch
              onChangeText={setText}
              isFilterIconFilled={hasFilter(filter)}
              onNavigateToSetting={() => navigation.navigate(RouteNames.LAUNCHPAD__LIST_FILTERS, { type })}
              containerStyle={styles.search}
            />
            <ScrolledRow contentContainerStyle={styles.choices}>
              <FilterButton
                text={choices.find(({ value }) => value === period)?.text ?? ''}
                onPress={() => sheet.current?.present()}
                isHideIcon
              />
              <Chips
                text={t('filter.active.label')}
                isSelected={withActive}
                onPress={() => setWithActive(!withActive)}
              />
              <Chips
                text={t('filter.upcoming.label')}
                isSelected={withUpcoming}
                onPress={() => setWithUpcoming(!withUpcoming)}
              />
            </ScrolledRow>
          </>
        }
        placeholder={<CardPlaceholder />}
        nothing={<NothingFound text={t('not_found_change_filters')} isBelowHead />}
      />
      <ChoiceSheet
        forwardRef={sheet}
        title={t('filter.periods.period.label')}
        choices={choices}
        chosen={period}
        onChoose={setPeriod}
      />
    </>
  );
}

/** Only the sales of this time count. */
const periods = [
  { value: '1M', text: '1_month' },
  { value: '3M', text: '3_months' },
  { value: '6M', text: '6_months' },
  { value: '1Y', text: '1_year' },
  { value: '3Y', text: '3_years' },
  { value: undefined, text: 'all' },
] as const;

const styles = StyleSheet.create({
  search: { marginTop: 32, marginBottom: 16, paddingHorizontal: 16 },
  choices: { alignItems: 'center', gap: 8, paddingHorizontal: 16, paddingBottom: 24 },
});
