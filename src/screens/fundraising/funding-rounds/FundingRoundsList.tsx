import { useNavigation } from '@react-navigation/native';
import { StyleSheet } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

import { FilterSettingsSearch } from '@/components/filters/FilterSettingsSearch';
import { ProjectCardPlaceholder } from '@/components/fundraising/ProjectCard';
import { Header } from '@/components/layout/Header';
import { ScreenContainer } from '@/components/layout/ScreenContainer';
import { EndlessList } from '@/components/lists/EndlessList';
import { NothingFound } from '@/components/loaded/NothingFound';
import { analyticsLogEvent, EnumAnalyticsEventType } from '@/core/analytics';
import type { Pressed } from '@/core/routeParams';
import { RouteNames } from '@/core/routes';
import { useOpenCoin } from '@/hooks/useOpenCoin';
import { useLocale } from '@/i18n';
import { StyleGuide } from '@/theme';

import { FundingRoundsListItem } from './FundingRoundsListItem';
import { useFundingRounds } from './useFundingRounds';

/** Who puts money into which project, the latest first. */
export function FundingRoundsList() {
  const { t } = useLocale();
  const navigation = useNavigation();
  const openCoin = useOpenCoin();
  const { rounds, hasFilters } = useFundingRounds();

  const openSettings = () => {
    analyticsLogEvent(EnumAnalyticsEventType.FUNDING_ROUNDS_LIST_FILTER_OPEN);
    navigation.navigate(RouteNames.FUNDING_ROUNDS__SETTINGS);
  };
  const openRound = (coin: Pressed) => {
    analyticsLogEvent(EnumAnalyticsEventType.FUNDING_ROUNDS_CLICK_OPEN_COIN, [coin.key]);
    openCoin(coin, RouteNames.COIN_DETAIL__TAB_TOKEN_SALE);
  };

  return (
    <ScreenContainer>
      <SafeAreaView edges={['top']} style={StyleGuide.commonStyles.fl1}>
        <Header left={{ goBack: true, title: t('header') }} />
        <FilterSettingsSearch
          onChangeText={rounds.handleSearch}
          onNavigateToSetting={openSettings}
          isFilterIconFilled={hasFilters}
          containerStyle={styles.search}
        />
        <EndlessList
          of={rounds}
          keyOf={({ key }, index) => `${key} ${index}`}
          renderItem={(round) => <FundingRoundsListItem item={round} onPress={openRound} />}
          placeholder={<ProjectCardPlaceholder />}
          nothing={<NothingFound text={t('not_found_change_filters')} />}
        />
      </SafeAreaView>
    </ScreenContainer>
  );
}

const styles = StyleSheet.create({ search: { paddingHorizontal: 16, paddingVertical: 10 } });
