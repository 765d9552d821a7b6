import { StyleSheet, View } from 'react-native';

import { TrendingList } from '@/components/coins/TrendingList';
import { SectionTitle } from '@/components/layout/SectionTitle';
import { NotLoaded } from '@/components/loaded/NotLoaded';
import { IdoPlatformsShield, PlatformsType } from '@/core/enums';
import type { Pressed } from '@/core/routeParams';
import { useLocale } from '@/i18n';

import { LaunchpadListItemShield } from '../../LaunchpadListItemShield';
import { useTrendingLaunchpads } from '../../useTrendingLaunchpads';
import { takeTurns } from './highlights';

/** The launchpads that most people look at, of both kinds in turn. */
export function LaunchpadDetailTrending({ onPress }: { onPress: (launchpad: Pressed) => void }) {
  const { t } = useLocale();
  const kinds = [useTrendingLaunchpads(PlatformsType.IDO), useTrendingLaunchpads(PlatformsType.IEO)] as const;
  const [idos, ieos] = kinds;
  const launchpads = takeTurns(idos.data ?? [], ieos.data ?? []);
  const isLoading = kinds.some((kind) => kind.isLoading);
  const failed = kinds.filter((kind) => kind.isFailed);
  if (!launchpads.length && !isLoading && !failed.length) return null;

  return (
    <View>
      <SectionTitle text={t('TRENDING_LAUNCHPADS.title')} />
      {launchpads.length || isLoading ? (
        <TrendingList
          data={launchpads.map(({ key, name, image }) => ({ key, name, image }))}
          onPress={onPress}
          isHideIconFire
          renderRank={() => (
            <LaunchpadListItemShield shield={IdoPlatformsShield.HOT} containerStyle={styles.shield} />
          )}
          style={styles.row}
        />
      ) : (
        <NotLoaded isPart onRetry={() => Promise.all(failed.map((kind) => kind.refresh()))} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  // It reaches both edges of the screen.
  row: { marginHorizontal: -16 },
  shield: { position: 'relative', top: 0, left: 0 },
});
