import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

import { FilterSettingsSearch } from '@/components/filters/FilterSettingsSearch';
import { hasActiveFilter } from '@/components/filters/hasActiveFilter';
import { ActivityIndicatorComponent } from '@/components/layout/ActivityIndicatorComponent';
import { Header } from '@/components/layout/Header';
import { ScreenContainer } from '@/components/layout/ScreenContainer';
import { EndlessList } from '@/components/lists/EndlessList';
import { Faces } from '@/components/loaded/Faces';
import { NothingFound } from '@/components/loaded/NothingFound';
import { toDropHuntingQuery } from '@/controllers/filters/toDropHuntingQuery';
import { DropHuntingActivityStatus, DropHuntingActivityStatusIcon } from '@/core/enums';
import { RouteNames } from '@/core/routes';
import { useRDropHuntingTableFilters } from '@/core/store';
import { useSearchInput } from '@/hooks/useSearchInput';
import { useLocale } from '@/i18n';
import { StyleGuide } from '@/theme';

import type { OpenActivity } from '../OpenActivity';
import { DropHuntingListWidgets } from '../widgets/DropHuntingListWidgets';
import { useWidgets } from '../widgets/useWidgets';
import { ActivityPlaceholder } from './ActivityPlaceholder';
import { DropHuntingListItem } from './DropHuntingListItem';
import { QuickChoice } from './QuickChoice';
import { useActivities } from './useActivities';
import { useGetDropHuntingAvailableFilters } from './useGetDropHuntingAvailableFilters';
import { useQuickChoice } from './useQuickChoice';

/** All that projects give to their early users, with the next rewards and what most people look at above. */
export function DropHunting() {
  const { t } = useLocale();
  const navigation = useNavigation();
  const filters = useRDropHuntingTableFilters();
  const options = useGetDropHuntingAvailableFilters();
  const { query, input } = useSearchInput();
  const type = useQuickChoice(filters.activityTypesAny);
  const status = useQuickChoice(filters.statuses);
  const activities = useActivities({ text: query, type: type.chosen, status: status.chosen });

  const widgets = useWidgets();
  const refresh = async () => {
    await Promise.all([activities, ...Object.values(widgets)].map((one) => one.refresh()));
  };

  // When everything has failed, the message in the list is enough.
  const isAllMissing = [activities, ...Object.values(widgets)].every(
    ({ isFailed, data }) => isFailed && !data,
  );

  const openActivity: OpenActivity = (key, pressed) => {
    // The second tap of a double one finds the activity already in front.
    if (navigation.isFocused()) navigation.navigate(RouteNames.DROP_HUNTING__DETAIL, { key, pressed });
  };

  return (
    <ScreenContainer>
      <SafeAreaView edges={['top']} style={StyleGuide.commonStyles.fl1}>
        <Header left={{ goBack: true, title: t('header') }} />
        <EndlessList
          of={{ ...activities, refresh }}
          keyOf={({ key }) => key}
          renderItem={(activity) => <DropHuntingListItem item={activity} onPress={openActivity} />}
          placeholder={<ActivityPlaceholder />}
          nothing={<NothingFound text={t('not_found_change_filters')} />}
          header={
            <View style={styles.head}>
              {!isAllMissing && <DropHuntingListWidgets onNavigateToDetail={openActivity} />}
              <FilterSettingsSearch
                onChangeText={input.onChange}
                onNavigateToSetting={() => navigation.navigate(RouteNames.DROP_HUNTING__FILTERS)}
                isFilterIconFilled={hasActiveFilter(
                  toDropHuntingQuery({
                    ...filters,
                    totalRaiseMin: filters.totalRaiseMin || undefined,
                    totalRaiseMax: filters.totalRaiseMax || undefined,
                  }),
                )}
                containerStyle={styles.search}
              />
              <View style={styles.choices}>
                <QuickChoice
                  label={t('btn.task_type')}
                  title={t('BOTTOM_SHEET.TASK_TYPE.title')}
                  choices={(options.data?.activityTypes ?? [])
                    .filter(({ key }) => type.isOffered(key))
                    .map(({ key, name, count }) => ({ value: key, name, text: `${name} (${count})` }))}
                  chosen={type.chosen}
                  onChoose={type.choose}
                >
                  <Faces of={options} skeleton={<ActivityIndicatorComponent />} isPart>
                    {() => null}
                  </Faces>
                </QuickChoice>
                <QuickChoice
                  label={t('btn.status')}
                  title={t('BOTTOM_SHEET.STATUS.title')}
                  choices={Object.values(DropHuntingActivityStatus)
                    .filter(status.isOffered)
                    .map((value) => {
                      const name = t(`status.${value.toLowerCase()}`);
                      return { value, name, text: `${DropHuntingActivityStatusIcon[value]} ${name}` };
                    })}
                  chosen={status.chosen}
                  onChoose={status.choose}
                />
              </View>
            </View>
          }
        />
      </SafeAreaView>
    </ScreenContainer>
  );
}

const styles = StyleSheet.create({
  head: { gap: 12, paddingTop: 16, paddingBottom: 6 },
  search: { paddingHorizontal: 16 },
  choices: { flexDirection: 'row', flexWrap: 'wrap', gap: 8, paddingHorizontal: 16 },
});
