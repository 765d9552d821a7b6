import type { ReactNode } from 'react';
import { View, type StyleProp, type ViewStyle } from 'react-native';

import { useColors } from '@/theme';

export interface BlurWrapperProps {
  viewStyle?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** The backdrop of floating bars. Rows that shone through without being blurred would mix with the bar's own words. */
export function BlurWrapper({ viewStyle, children }: BlurWrapperProps) {
  const { background } = useColors();
  return <View style={[{ backgroundColor: background }, viewStyle]}>{children}</View>;
}
