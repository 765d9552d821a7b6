import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

/** Sort buttons, two in a row. */
export const CommonFilterBtnsSortWrapper = ({ children }: { children: ReactNode }) => (
  <View style={styles.grid}>{children}</View>
);

const styles = StyleSheet.create({
  // The buttons stand in line with the rows below, in spite of the room around each.
  grid: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', marginHorizontal: -4 },
});
