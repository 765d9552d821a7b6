import { useNavigation, useRoute, type RouteProp } from '@react-navigation/native';
import { useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';

import { Chips } from '@/components/controls/Chips';
import { FilterSettingsSearch } from '@/components/filters/FilterSettingsSearch';
import { EndlessList } from '@/components/lists/EndlessList';
import { NothingFound } from '@/components/loaded/NothingFound';
import { PlatformsType } from '@/core/enums';
import type { RouteParams } from '@/core/routeParams';
import { RouteNames } from '@/core/routes';
import { useRLaunchpadsFilters, useRLaunchpadsSort } from '@/core/store';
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
  const [text, setText] = useState('');
  const [withActive, setWithActive] = useState(false);
  const [withUpcoming, setWithUpcoming] = useState(false);
  const sort = useRLaunchpadsSort(type);
  const filter = useRLaunchpadsFilters(type);
  const { data, ...launchpads } = useLaunchpadList(type, '1Y');

  const open = (key: string) =>
    navigation.navigate(RouteNames.LAUNCHPAD_DETAIL_STACK, {
      screen: RouteNames.LAUNCHPAD_DETAIL__MAIN,
      params: { key },
    });

  return (
    <>
      <EndlessList
        of={{
          ...launchpads,
          data: data && arrangeLaunchpads(data, { text, withActive, withUpcoming, sort }),
        }}
        keyOf={({ key }) => key}
        renderItem={(launchpad) => <LaunchpadListItem data={launchpad} type={type} onPress={open} />}
        header={
          <>
            {type !== PlatformsType.ICO && <LaunchpadListWidgets type={type} />}
            <FilterSettingsSearch
              onChangeText={setText}
              isFilterIconFilled={hasFilter(filter)}
              onNavigateToSetting={() => navigation.navigate(RouteNames.LAUNCHPAD__LIST_FILTERS, { type })}
              containerStyle={styles.search}
            />
            <ScrollView
              horizontal
              showsHorizontalScrollIndicator={false}
              contentContainerStyle={styles.choices}
            >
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
            </ScrollView>
          </>
        }
        placeholder={<CardPlaceholder />}
        nothing={<NothingFound text={t('not_found_change_filters')} />}
      />
    </>
  );
}

const styles = StyleSheet.create({
  search: { marginTop: 32, marginBottom: 16, paddingHorizontal: 16 },
  choices: { alignItems: 'center', gap: 8, paddingHorizontal: 16, paddingBottom: 24 },
});
