import { View, type ViewProps } from 'react-native';

interface TabScreenProps extends ViewProps {
  /** 0 for a hidden one. */
  active: number;
  enabled: boolean;
  freezeOnBlur?: boolean;
  shouldFreeze: boolean;
}

/**
 * The screen of a tab in a browser, in the place of the toolkit's own: that one lets touches through a hidden screen, for
 * which the browser works out the looks of everything within anew, just while somebody waits for the next tab.
 */
export function MaybeScreen({
  active,
  enabled: _enabled,
  freezeOnBlur: _freezeOnBlur,
  shouldFreeze: _shouldFreeze,
  pointerEvents: _pointerEvents,
  style,
  ...view
}: TabScreenProps) {
  return <View {...view} style={[style, !active && HIDDEN]} />;
}

const HIDDEN = { display: 'none' } as const;

export function MaybeScreenContainer({
  enabled: _enabled,
  hasTwoStates: _hasTwoStates,
  ...view
}: ViewProps & { enabled: boolean; hasTwoStates: boolean }) {
  return <View {...view} />;
}
