import { StyleSheet } from 'react-native';

import type { Colors } from '@/theme';

/** The look of team members, in a row of small cards and on the team's own page. */
export const createStyles = ({ quietText, border, field }: Colors) => {
  return StyleSheet.create({
    compactCard: { padding: 12, flexDirection: 'row', alignItems: 'center', gap: 12 },
    compactTexts: { flexShrink: 1, gap: 12 },
    card: { padding: 12, marginBottom: 12 },
    person: { flexDirection: 'row', gap: 12 },
    texts: { flex: 1, justifyContent: 'center', gap: 10 },
    jobs: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
    oneLine: { flexWrap: 'nowrap' },
    job: { paddingHorizontal: 10, paddingVertical: 4, borderRadius: 20, backgroundColor: field },
    line: { height: 1, marginVertical: 12, backgroundColor: border },
    links: { flexDirection: 'row', flexWrap: 'wrap', gap: 14 },
    link: { flexDirection: 'row', alignItems: 'center', gap: 4 },
    linkIcon: { width: 16, height: 16 },
    linkText: { textTransform: 'capitalize', color: quietText },
  });
};
