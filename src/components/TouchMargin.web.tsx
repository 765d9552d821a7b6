import { StyleSheet, View } from 'react-native';

/** A browser knows no `hitSlop`: an unseen child that reaches beyond the touchable takes its place. */
export function TouchMargin({ size }: { size: number }) {
  if (size <= 0) return null;
  return <View style={[styles.margin, { top: -size, right: -size, bottom: -size, left: -size }]} />;
}

const styles = StyleSheet.create({ margin: { position: 'absolute' } });
