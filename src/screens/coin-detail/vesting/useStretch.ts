import { useState } from 'react';
import { useWindowDimensions, type NativeScrollEvent, type NativeSyntheticEvent } from 'react-native';

/**
 * Which items of a long row exist: those in sight and a screen's width to both sides. All are equally wide. Told how far
 * the row has been scrolled, it changes only once a few items have passed.
 */
export function useStretch(itemWidth: number, startAt = 0) {
  const { width } = useWindowDimensions();
  const onScreen = Math.ceil(width / itemWidth);
  const placeOf = (x: number) => Math.floor(x / itemWidth / onScreen) * onScreen;
  const [place, setPlace] = useState(() => placeOf(startAt));

  const onScroll = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) =>
    setPlace(placeOf(nativeEvent.contentOffset.x));
  return { first: Math.max(0, place - onScreen), last: place + 3 * onScreen, onScroll };
}
