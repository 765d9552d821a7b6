import type { ComponentPropsWithRef } from 'react';
import { ScrollView } from 'react-native';

export type ScrolledRowProps = ComponentPropsWithRef<typeof ScrollView>;

/** What scrolls sideways. A tap on something in it counts while a field has the keyboard, too. */
export const ScrolledRow = (props: ScrolledRowProps) => (
  <ScrollView
    horizontal
    showsHorizontalScrollIndicator={false}
    keyboardShouldPersistTaps="handled"
    {...props}
  />
);
