import { StyleSheet } from 'react-native';

import type { Colors } from '@/theme';

/** The look of news cards and of what holds their place. */
export const createStyles = ({ text }: Colors) =>
  StyleSheet.create({
    card: { padding: 12, gap: 10 },
    placeholder: { height: 120 },
    body: { flexDirection: 'row', gap: 12 },
    // If it were as high as the picture, the top of one line too many would show.
    title: { flex: 1, minWidth: 0, alignSelf: 'flex-start', color: text },
    picture: { width: 96, height: 64, borderRadius: 8 },
    footer: { flexDirection: 'row', justifyContent: 'flex-end', gap: 8 },
    footerLines: { flexDirection: 'column', gap: 4 },
    half: { flex: 1 },
    origin: { flexDirection: 'row', justifyContent: 'flex-end', gap: 4 },
    originLine: { justifyContent: 'flex-start' },
    name: { flexShrink: 1 },
    date: { flexShrink: 0 },
  });
