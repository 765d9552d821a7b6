import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Rect } from 'react-native-svg';

import { useWords } from '@/i18n';
import { useThemeStyles, type Colors } from '@/theme';

import { ContentLoaderContainer } from './ContentLoaderContainer';

/** Stands for `TopTabs` until the tabs are known. The children stand for the content of the first one. */
export function TabsPlaceholder({ children }: { children: ReactNode }) {
  const styles = useThemeStyles(createStyles);
  return (
    <View style={styles.tabs} role="progressbar" aria-label={useWords().loading}>
      <ContentLoaderContainer height={BAR} containerStyle={styles.bar}>
        {WIDTHS.map((width, index) => (
          <Rect key={index} x={12 + index * 95} y={17} width={width} height={14} rx={4} />
        ))}
      </ContentLoaderContainer>
      <View style={styles.page}>{children}</View>
    </View>
  );
}

const BAR = 48;
/** The widths of the titles. */
const WIDTHS = [70, 78, 64, 70, 60];

const createStyles = ({ border }: Colors) =>
  StyleSheet.create({
    tabs: { flex: 1, overflow: 'hidden' },
    bar: { height: BAR, borderBottomWidth: 1, borderColor: border },
    page: { gap: 32, padding: 16 },
  });
