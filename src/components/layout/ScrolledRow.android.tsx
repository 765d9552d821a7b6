import { useContext } from 'react';
import { ScrollView } from 'react-native';
import { ScrollView as EagerScrollView } from 'react-native-gesture-handler';

import { InPager } from './PagerFrame';
import type { ScrolledRowProps } from './ScrolledRow';

/** Tabs see each touch before what they hold, and would take a quick swipe for one of theirs. */
export function ScrolledRow(props: ScrolledRowProps) {
  const Row = useContext(InPager) ? EagerScrollView : ScrollView;

  return (
    <Row horizontal showsHorizontalScrollIndicator={false} keyboardShouldPersistTaps="handled" {...props} />
  );
}
