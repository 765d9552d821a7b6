import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

interface NameFirstProps {
  /** What is seen above the name. */
  above: ReactNode;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** A part of a card whose name doesn't stand at the top. A screen reader reads the name first all the same. */
export const NameFirst = ({ above, style, children }: NameFirstProps) => (
  <View style={[styles.upwards, style]}>
    {children}
    {above}
  </View>
);

const styles = StyleSheet.create({ upwards: { flexDirection: 'column-reverse' } });
