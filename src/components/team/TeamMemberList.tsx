import { StyleSheet } from 'react-native';

import { ScrolledRow } from '@/components/layout/ScrolledRow';
import type { TTeamMember } from '@/core/records';

import { TeamMemberCompactCard } from './TeamMemberCompactCard';

/** A few members of a team side by side; three skeletons while none is known. */
export function TeamMemberList({ data }: { data: TTeamMember[] }) {
  const members = data.length > 0 ? data : [undefined, undefined, undefined];

  return (
    <ScrolledRow tabIndex={0} contentContainerStyle={styles.list}>
      {members.map((member, index) => (
        <TeamMemberCompactCard key={index} data={member} isFull={data.length === 1} />
      ))}
    </ScrolledRow>
  );
}

const styles = StyleSheet.create({ list: { paddingHorizontal: 16, gap: 12 } });
