import { ScrollView, StyleSheet } from 'react-native';

import type { TTeamMember } from '@/core/records';

import { TeamMemberCompactCard } from './TeamMemberCompactCard';

/** A few members of a team side by side; three skeletons while none is known. */
export function TeamMemberList({ data }: { data: TTeamMember[] }) {
  const members = data.length > 0 ? data : [undefined, undefined, undefined];

  return (
    <ScrollView
      tabIndex={0}
      horizontal
      showsHorizontalScrollIndicator={false}
      contentContainerStyle={styles.list}
    >
      {members.map((member, index) => (
        <TeamMemberCompactCard key={index} data={member} isFull={data.length === 1} />
      ))}
    </ScrollView>
  );
}

const styles = StyleSheet.create({ list: { paddingHorizontal: 16, gap: 12 } });
