import { Picker } from '@react-native-picker/picker';
import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';

import { Touchable } from '@/components/controls/Touchable';

import type { PickerModalProps } from './PickerModal';

/** Offers one value out of a short list, in the system's dialog. */
export function PickerModal<Value extends string | number>({
  data,
  selected,
  setSelected,
  children,
}: PickerModalProps<Value>) {
  const picker = useRef<Picker<Value>>(null);

  return (
    <>
      <Touchable onPress={() => picker.current?.focus()} touchMargin={10}>
        {children}
      </Touchable>
      {/* The system's dialog needs a field of its own, which stays hidden. */}
      <View style={styles.hidden} aria-hidden importantForAccessibility="no-hide-descendants">
        <Picker ref={picker} mode="dialog" selectedValue={selected} onValueChange={setSelected}>
          {data.map(({ label, value }) => (
            <Picker.Item key={value} label={label} value={value} />
          ))}
        </Picker>
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  hidden: { position: 'absolute', width: 1, height: 1, opacity: 0, pointerEvents: 'none' },
});
