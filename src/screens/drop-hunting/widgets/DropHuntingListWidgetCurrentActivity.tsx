import { StyleSheet, View } from 'react-native';
import { Rect } from 'react-native-svg';

import { ContentLoaderContainer } from '@/components/layout/ContentLoaderContainer';
import { Faces } from '@/components/loaded/Faces';
import { type DropHuntingActivityStatus, DropHuntingActivityStatusIcon } from '@/core/enums';
import { NOT_AVAILABLE } from '@/core/format';
import { useRDropHuntingTableFilters } from '@/core/store';
import { useLocale } from '@/i18n';

import { DropHuntingListWidgetCurrentActivityBtn } from './DropHuntingListWidgetCurrentActivityBtn';
import { isSameSet, statusSets } from './statusSets';
import { useWidgets } from './useWidgets';
import { useWidgetSize } from './useWidgetSize';

const { POTENTIAL, CONFIRMED, VERIFICATION, DISTRIBUTED } = DropHuntingActivityStatusIcon;

/** How many activities are new, promise a reward or can be checked. A press shows just these in the list. */
export function DropHuntingListWidgetCurrentActivity() {
  const { t } = useLocale();
  const { height } = useWidgetSize();
  const { statuses: stored } = useRDropHuntingTableFilters();
  const { overview } = useWidgets();

  const counter = (statuses: DropHuntingActivityStatus[], count?: number) => ({
    statuses,
    value: String(count ?? NOT_AVAILABLE),
    isActive: isSameSet(stored, statuses),
  });

  return (
    <View style={[styles.column, { height }]}>
      <Faces
        of={overview}
        skeleton={
          <ContentLoaderContainer containerStyle={styles.skeleton}>
            {[0, 1, 2, 3].map((row) => (
              <Rect key={row} y={`${row * 26}%`} width="100%" height="22%" rx={8} />
            ))}
          </ContentLoaderContainer>
        }
        isPart
      >
        {({
          newActivities,
          awardConfirmed,
          rewardsToCheck,
          recentlyDistributed: { avgRewardUSD: average },
        }) => (
          <>
            <DropHuntingListWidgetCurrentActivityBtn
              icon={POTENTIAL}
              label={t('widgets.new_activity')}
              {...counter(statusSets.newActivity, newActivities)}
              activityCreatedFrom="7"
            />
            <DropHuntingListWidgetCurrentActivityBtn
              icon={CONFIRMED}
              label={t('widgets.award_confirm')}
              {...counter(statusSets.awardConfirm, awardConfirmed)}
            />
            <DropHuntingListWidgetCurrentActivityBtn
              icon={VERIFICATION}
              label={t('widgets.rewards_to_check')}
              {...counter(statusSets.rewardsToCheck, rewardsToCheck)}
            />
            <DropHuntingListWidgetCurrentActivityBtn
              icon={DISTRIBUTED}
              label={t('widgets.recently_distributed')}
              value={average === undefined ? NOT_AVAILABLE : `$${average}`}
            />
          </>
        )}
      </Faces>
    </View>
  );
}

const WIDTH = 190;

const styles = StyleSheet.create({
  column: { minWidth: WIDTH, justifyContent: 'center', gap: 6 },
  skeleton: { flex: 1, width: WIDTH },
});
