import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { Input } from '@/components/controls/Input';
import { Touchable } from '@/components/controls/Touchable';
import { EnumPickerModes } from '@/core/enums';
import { type Colors, useThemeStyles } from '@/theme';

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
  const icon = mode === EnumPickerModes.time ? 'clock' : 'calendar';

  return (
    <Touchable onPress={onPress} style={containerStyle} aria-label={[label, displayValue].join(' ')}>
      <View style={styles.field} aria-hidden>
        <Input
          editable={false}
          focusable={false}
          tabIndex={-1}
          label={label}
          value={displayValue}
          leftIcon={{ source: icon, style: styles.icon }}
        />
      </View>
    </Touchable>
  );
}

const createStyles = ({ quietText }: Colors) =>
  StyleSheet.create({
    field: { pointerEvents: 'none' },
    icon: { tintColor: quietText },
  });
