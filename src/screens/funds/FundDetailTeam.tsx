import { StyleSheet, View } from 'react-native';

import { EndlessList } from '@/components/lists/EndlessList';
import { TeamMemberCard } from '@/components/team/TeamMemberCard';

import { useFundDetail } from './FundDetailContext';

/** The people of a fund. */
export const FundDetailTeam = () => (
  <EndlessList
    of={useFundDetail().team}
    keyOf={({ name }, index) => `${name} ${index}`}
    renderItem={(member) => (
      <View style={styles.place}>
        <TeamMemberCard data={member} />
      </View>
    )}
    placeholder={
      <View style={styles.place}>
        <TeamMemberCard />
      </View>
    }
    nothing={<></>}
  />
);

const styles = StyleSheet.create({ place: { marginHorizontal: 16, marginTop: 12 } });
