import { Picker } from '@react-native-picker/picker';

import { useGetRAppSchemaIsDark } from '@/core/store';

export interface WheelEntry<Value extends string | number> {
  label: string;
  value: Value;
}

export interface WheelProps<Value extends string | number> {
  data: readonly WheelEntry<Value>[];
  value: Value;
  onChange: (value: Value) => void;
  /** What the values are, where several wheels stand side by side. */
  label?: string;
}

/** A list that turns under the finger; the entry in the middle is the chosen one. */
export function Wheel<Value extends string | number>({ data, value, onChange, label }: WheelProps<Value>) {
  const color = useGetRAppSchemaIsDark() ? '#fff' : '#000';

  return (
    <Picker mode="dropdown" selectedValue={value} onValueChange={onChange} accessibilityLabel={label}>
      {data.map((entry) => (
        <Picker.Item key={entry.value} label={entry.label} value={entry.value} color={color} />
      ))}
    </Picker>
  );
}
