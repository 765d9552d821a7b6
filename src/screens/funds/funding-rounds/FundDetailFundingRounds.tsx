import { StyleSheet } from 'react-native';

import { FilterSettingsSearch } from '@/components/filters/FilterSettingsSearch';
import { ProjectCardPlaceholder } from '@/components/fundraising/ProjectCard';
import { EmptyResultComponent } from '@/components/layout/EmptyResultComponent';
import { ScrolledRow } from '@/components/layout/ScrolledRow';
import { EndlessList } from '@/components/lists/EndlessList';
import { RouteNames } from '@/core/routes';
import { useOpenCoin } from '@/hooks/useOpenCoin';

import { useFundDetail } from '../FundDetailContext';
import { AvgRoundsSize } from '../widgets/AvgRoundsSize';
import { FocusArea } from '../widgets/FocusArea';
import { InvestmentStage } from '../widgets/InvestmentStage';
import { FundDetailFundingRoundItem } from './FundDetailFundingRoundItem';
import { useFundRounds } from './useFundRounds';

/** When, where and with how much a fund took part, below what it likes best. */
export function FundDetailFundingRounds() {
  const openCoin = useOpenCoin();
  const rounds = useFundRounds(useFundDetail().data.slug);

  return (
    <EndlessList
      of={rounds}
      keyOf={({ key, stage }, index) => `${key} ${stage} ${index}`}
      renderItem={(round) => (
        <FundDetailFundingRoundItem
          data={round}
          onPress={(coin) => openCoin(coin, RouteNames.COIN_DETAIL__TAB_TOKEN_SALE)}
        />
      )}
      header={
        <>
          <ScrolledRow contentContainerStyle={styles.widgets}>
            <FocusArea type="card" />
            <InvestmentStage type="card" />
            <AvgRoundsSize type="card" />
          </ScrolledRow>
          <FilterSettingsSearch
            onChangeText={rounds.handleSearch}
            isHiddenFilterIcon
            containerStyle={styles.search}
          />
        </>
      }
      placeholder={<ProjectCardPlaceholder />}
      nothing={<EmptyResultComponent text={rounds.query} />}
    />
  );
}

const styles = StyleSheet.create({
  // The cards keep 6 points free around themselves.
  widgets: { paddingHorizontal: 10, paddingVertical: 12 },
  search: { paddingHorizontal: 16, paddingBottom: 10 },
});
