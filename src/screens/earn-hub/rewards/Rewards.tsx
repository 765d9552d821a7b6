import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { ChoiceChip } from '@/components/controls/ChoiceChip';
import { ScrolledRow } from '@/components/layout/ScrolledRow';
import { EndlessList } from '@/components/lists/EndlessList';
import { EnumFilterButton, RewardsSortBy } from '@/core/enums';
import { RouteNames } from '@/core/routes';
import { useRUserToken } from '@/core/store';
import { useLocale } from '@/i18n';

import { HubPage } from '../HubPage';
import { useHeaderInsets } from '../useHeaderInsets';
import { RewardItem } from './RewardItem';
import { RewardItemSkeleton } from './RewardItemSkeleton';
import { RewardsEmpty } from './RewardsEmpty';
import { useShop } from './useShop';

/** The whole shop, under a row of filters. */
export function Rewards() {
  const { t } = useLocale();
  const { tabsHeight } = useHeaderInsets();
  const isSignedIn = Boolean(useRUserToken());
  const [chosen, setFilterBy] = useState<EnumFilterButton>(EnumFilterButton.all);
  // Without an account nothing can be taken, and that filter has no pill.
  const filterBy = isSignedIn || chosen !== EnumFilterButton.available ? chosen : EnumFilterButton.all;
  const { rows } = useShop(filterBy, RewardsSortBy.NEWEST);

  return (
    <HubPage>
      <FilterButtons filterBy={filterBy} onSetFilterBy={setFilterBy} />
      <EndlessList
        of={rows}
        keyOf={({ id }) => String(id)}
        renderItem={(item) => <RewardItem item={item} screen={RouteNames.EARN_HUB__TAB_REWARDS} />}
        placeholder={<RewardItemSkeleton />}
        nothing={
          <RewardsEmpty
            top={tabsHeight}
            description={t(
              filterBy === EnumFilterButton.available
                ? 'empty_available_rewards_description'
                : 'empty_active_rewards_description',
            )}
          />
        }
      />
    </HubPage>
  );
}

interface FilterButtonsProps {
  filterBy: EnumFilterButton;
  onSetFilterBy: (filterBy: EnumFilterButton) => void;
}

function FilterButtons({ filterBy, onSetFilterBy }: FilterButtonsProps) {
  const { t } = useLocale();
  const isSignedIn = Boolean(useRUserToken());
  const buttons = Object.values(EnumFilterButton).filter(
    (button) => isSignedIn || button !== EnumFilterButton.available,
  );

  return (
    <View role="radiogroup">
      <ScrolledRow contentContainerStyle={styles.row}>
        {buttons.map((button) => (
          <ChoiceChip
            key={button}
            text={t(`FILTER.BTN.${button}`)}
            isChosen={button === filterBy}
            isAccented
            onPress={() => onSetFilterBy(button)}
          />
        ))}
      </ScrolledRow>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { gap: 12, paddingTop: 14, paddingBottom: 5, paddingHorizontal: 15 },
});
