import { Platform, type ViewStyle } from 'react-native';

import { palette } from './palette';

/** The shadow under a card. Android draws it in a colour of its own and knows only the height. */
export function shadow(isDark: boolean): ViewStyle {
  const color = isDark ? '#090C11' : palette.shadowColor;
  const offset = isDark ? 4 : 5;

  return Platform.select<ViewStyle>({
    ios: {
      shadowColor: color,
      shadowOffset: { width: 0, height: offset },
      shadowOpacity: 1,
      shadowRadius: 10,
    },
    android: { elevation: isDark ? 3 : 1 },
    default: { boxShadow: `0px ${offset}px 10px ${color}` },
  });
}
