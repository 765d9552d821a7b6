import { useContext, useState } from 'react';
import { ScrollView } from 'react-native';
import { ScrollView as EagerScrollView } from 'react-native-gesture-handler';

import { InPager } from './PagerFrame';
import type { ScrolledRowProps } from './ScrolledRow';

/**
 * Tabs see each touch before what they hold, and would take a quick swipe for one of theirs. A row that fits its place
 * leaves it to them.
 */
export function ScrolledRow({ onLayout, onContentSizeChange, ...props }: ScrolledRowProps) {
  const Row = useContext(InPager) ? EagerScrollView : ScrollView;
  const [room, setRoom] = useState(0);
  // The greatest it has had: a row that becomes shorter stays scrolled away, and only a finger brings it back.
  const [length, setLength] = useState(0);
  // A busy phone tells late how long it is, and a finger may be quicker.
  const isMeasured = room > 0 && length > 0;

  return (
    <Row
      horizontal
      scrollEnabled={!isMeasured || length > room}
      showsHorizontalScrollIndicator={false}
      keyboardShouldPersistTaps="handled"
      {...props}
      onLayout={(event) => {
        setRoom(event.nativeEvent.layout.width);
        onLayout?.(event);
      }}
      onContentSizeChange={(width, height) => {
        setLength((before) => Math.max(before, width));
        onContentSizeChange?.(width, height);
      }}
    />
  );
}
