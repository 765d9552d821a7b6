import { StyleSheet, View } from 'react-native';

import { Touchable } from '@/components/controls/Touchable';
import { Icon } from '@/components/pictures/Icon';
import { useIconLabel } from '@/components/pictures/useIconLabel';
import { StyleGuide } from '@/theme';

interface FilterIconProps {
  hasFilters: boolean;
  onPress: () => void;
}

/** Opens a filter; a dot tells that one is set. */
export function FilterIcon({ hasFilters, onPress }: FilterIconProps) {
  const labelOf = useIconLabel();
  return (
    <Touchable onPress={onPress} touchMargin={10} aria-label={labelOf('filter')}>
      <Icon name="settings" style={styles.icon} />
      {hasFilters && <View style={styles.dot} testID="filter-dot" />}
    </Touchable>
  );
}

const styles = StyleSheet.create({
  icon: { width: 24, height: 24, transform: [{ rotate: '-90deg' }] },
  dot: {
    position: 'absolute',
    top: 0,
    right: 0,
    width: 8,
    height: 8,
    borderRadius: 8,
    backgroundColor: StyleGuide.palette.Darkmood_Basic_blue,
  },
});
