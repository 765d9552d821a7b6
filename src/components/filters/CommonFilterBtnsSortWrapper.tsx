import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

/** Sort buttons, two in a row. */
export const CommonFilterBtnsSortWrapper = ({ children }: { children: ReactNode }) => (
  <View style={styles.grid}>{children}</View>
);

const styles = StyleSheet.create({
  // Takes back the padding around the buttons, so that they are in line with the rows below.
  grid: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', marginHorizontal: -4 },
});
