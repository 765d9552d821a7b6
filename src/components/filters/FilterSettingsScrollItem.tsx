import { StyleSheet, View } from 'react-native';

import { Touchable } from '@/components/controls/Touchable';
import { Icon } from '@/components/pictures/Icon';
import { RoundPicture } from '@/components/pictures/RoundPicture';
import { useIconLabel } from '@/components/pictures/useIconLabel';
import { StyleGuide, Typography, TypographyTypes } from '@/theme';

export interface FilterChip {
  /** The address of a picture. */
  icon?: string;
  label?: string;
  /** Shown when there is no label. */
  name?: string;
}

interface FilterSettingsScrollItemProps<Chip extends FilterChip> {
  item: Chip;
  onPress: (item: Chip) => void;
}

/** One part of a filter, with a button that takes it away. */
export function FilterSettingsScrollItem<Chip extends FilterChip>({
  item,
  onPress,
}: FilterSettingsScrollItemProps<Chip>) {
  const labelOf = useIconLabel();
  const text = item.label || item.name || '';
  return (
    <View style={styles.chip}>
      {item.icon && <RoundPicture uri={item.icon} size={18} />}
      <Typography type={TypographyTypes.REGULAR14} tone="accent">
        {text}
      </Typography>
      <Touchable onPress={() => onPress(item)} touchMargin={12} aria-label={`${labelOf('bin')}: ${text}`}>
        <Icon name="close" style={styles.close} />
      </Touchable>
    </View>
  );
}

const styles = StyleSheet.create({
  chip: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    minHeight: 32,
    paddingHorizontal: 12,
    borderWidth: 1,
    borderRadius: 16,
    borderColor: StyleGuide.palette.Lightmood_Basic_blue,
  },
  close: { width: 12, height: 12, tintColor: StyleGuide.palette.Lightmood_Basic_blue },
});
