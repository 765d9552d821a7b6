import { StyleSheet, View } from 'react-native';

/** Lies over the left edge of tabs: a swipe from there goes back, and must not turn the tab too. */
export const BackEdge = () => <View style={styles.edge} />;

const styles = StyleSheet.create({
  edge: { position: 'absolute', top: 0, bottom: 0, left: 0, width: 16 },
});
