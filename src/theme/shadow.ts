import type { ViewStyle } from 'react-native';

import { isAndroid, isIphone } from '@/platform/device';

import { palette } from './palette';

/** The shadow under a card. Android draws it in a colour of its own and knows only the height. */
export function shadow(isDark: boolean): ViewStyle {
  const color = isDark ? '#090C11' : palette.shadowColor;
  const offset = isDark ? 4 : 5;

  if (isAndroid) return { elevation: isDark ? 3 : 1 };
  if (!isIphone) return { boxShadow: `0px ${offset}px 10px ${color}` };
  return {
    shadowColor: color,
    shadowOffset: { width: 0, height: offset },
    shadowOpacity: 1,
    shadowRadius: 10,
  };
}
