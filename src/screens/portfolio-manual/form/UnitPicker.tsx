import { StyleSheet, View } from 'react-native';

import { PickerModal, type PickerModalProps } from '@/components/pickers/PickerModal';
import { Icon } from '@/components/pictures/Icon';
import { type Colors, Typography, TypographyTypes, useThemeStyles } from '@/theme';

/** What the number before it counts; a press offers the others. */
export function UnitPicker<Value extends string>({
  data,
  selected,
  setSelected,
}: Omit<PickerModalProps<Value>, 'children'>) {
  const styles = useThemeStyles(createStyles);

  return (
    <PickerModal
      data={data}
      selected={selected}
      setSelected={(value) => value !== selected && setSelected(value)}
    >
      <View style={styles.row}>
        <Typography type={TypographyTypes.REGULAR16} tone="quiet">
          {data.find(({ value }) => value === selected)?.label}
        </Typography>
        <Icon name="arrow" style={styles.arrow} />
      </View>
    </PickerModal>
  );
}

const createStyles = ({ quietText }: Colors) =>
  StyleSheet.create({
    row: { minHeight: 43, flexDirection: 'row', alignItems: 'center', gap: 4 },
    // The picture of the arrow points back.
    arrow: { width: 16, height: 16, tintColor: quietText, transform: [{ rotate: '-90deg' }] },
  });
