import { StyleSheet, View } from 'react-native';

import { osName } from '@/platform/device';

/**
 * Lies over the left edge of tabs: a swipe from there goes back, and must not turn the tab too. To iPhones a view that
 * shows nothing has to be declared, or no touch finds it. Android leaves it out: there the system itself goes back.
 */
export const BackEdge = () => <View collapsable={osName !== 'ios'} style={styles.edge} />;

const styles = StyleSheet.create({
  edge: { position: 'absolute', top: 0, bottom: 0, left: 0, width: 16 },
});
