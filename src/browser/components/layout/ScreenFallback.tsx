import { Animated, View, type ViewProps } from 'react-native';

import './ScreenFallback.css';

interface HideableScreenProps extends ViewProps {
  /** 0 for a hidden one. */
  active: number;
  enabled: boolean;
  freezeOnBlur?: boolean;
  shouldFreeze: boolean;
  homeIndicatorHidden?: boolean;
}

/**
 * The screen of a tab or a stack in a browser, in the place of the toolkit's own: that one takes a hidden screen out of
 * the page. Its lists measure themselves as high as nothing then and draw all their rows, and the browser works out
 * everything anew when somebody comes back.
 */
function HideableScreen({
  active,
  enabled: _enabled,
  freezeOnBlur: _freezeOnBlur,
  shouldFreeze: _shouldFreeze,
  homeIndicatorHidden: _homeIndicatorHidden,
  pointerEvents: _pointerEvents,
  ...view
}: HideableScreenProps) {
  return <View {...view} {...(!active && COVERED)} />;
}

const COVERED = { dataSet: { covered: true } };

/** A stack moves from one screen to the next with an animated value. */
export const MaybeScreen = Animated.createAnimatedComponent(HideableScreen);

export function MaybeScreenContainer({
  enabled: _enabled,
  hasTwoStates: _hasTwoStates,
  ...view
}: ViewProps & { enabled: boolean; hasTwoStates: boolean }) {
  return <View {...view} />;
}
