import { StyleSheet, View } from 'react-native';

import { BottomSafeArea } from '@/components/layout/BottomSafeArea';
import { ScreenContainer } from '@/components/layout/ScreenContainer';
import { FlashList } from '@/components/lists/FlashList';
import { RefreshControlComponent } from '@/components/lists/RefreshControlComponent';
import { Faces } from '@/components/loaded/Faces';
import { TeamMemberCard } from '@/components/team/TeamMemberCard';

import { useTeam } from './useTeam';

/** The people behind the coin. */
export default function CoinDetailTeam() {
  const team = useTeam();

  return (
    <ScreenContainer>
      <Faces of={team} skeleton={<Skeleton />} isEmpty={() => false}>
        {(members) => (
          <FlashList
            data={members}
            renderItem={({ item }) => <TeamMemberCard data={item} />}
            refreshControl={
              <RefreshControlComponent refreshing={team.isRefreshing} onRefresh={team.refresh} />
            }
            contentContainerStyle={styles.list}
            ListFooterComponent={BottomSafeArea}
          />
        )}
      </Faces>
    </ScreenContainer>
  );
}

const Skeleton = () => (
  <View style={styles.list}>
    {[1, 2, 3, 4, 5].map((place) => (
      <TeamMemberCard key={place} />
    ))}
  </View>
);

const styles = StyleSheet.create({ list: { padding: 16 } });
