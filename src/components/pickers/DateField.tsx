import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { InputLabel } from '@/components/controls/InputLabel';
import { Touchable } from '@/components/controls/Touchable';
import { Icon } from '@/components/pictures/Icon';
import { EnumPickerModes } from '@/core/enums';
import { type Colors, Typography, TypographyTypes, useThemeStyles } from '@/theme';

export interface DatePickerProps {
  label?: string;
  /** The date as the caller writes it. */
  displayValue: string;
  containerStyle?: StyleProp<ViewStyle>;
  pickerProps: { value: Date; mode?: EnumPickerModes; minimumDate?: Date; maximumDate?: Date };
  setSelected: (date: Date) => void;
}

type DateFieldProps = Pick<DatePickerProps, 'label' | 'displayValue' | 'containerStyle'> & {
  mode?: EnumPickerModes;
  onPress: () => void;
};

/** Looks like a text field, but takes its date from a dialog. */
export function DateField({ label, displayValue, containerStyle, mode, onPress }: DateFieldProps) {
  const styles = useThemeStyles(createStyles);

  return (
    <Touchable onPress={onPress} style={containerStyle}>
      <InputLabel text={label} type={TypographyTypes.REGULAR14} />
      <View style={styles.frame}>
        <Icon name={mode === EnumPickerModes.time ? 'clock' : 'calendar'} size={20} style={styles.icon} />
        <Typography type={TypographyTypes.REGULAR16} tone="main" numberOfLines={1} style={styles.value}>
          {displayValue}
        </Typography>
      </View>
    </Touchable>
  );
}

const createStyles = ({ quietText, fieldBorder }: Colors) =>
  StyleSheet.create({
    // As an `Input` has it.
    frame: {
      minHeight: 45,
      flexDirection: 'row',
      alignItems: 'center',
      gap: 8,
      paddingHorizontal: 16,
      borderWidth: 1,
      borderRadius: 10,
      borderColor: fieldBorder,
    },
    icon: { tintColor: quietText },
    value: { flexShrink: 1 },
  });
