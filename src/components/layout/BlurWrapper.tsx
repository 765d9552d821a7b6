import type { ReactNode } from 'react';
import { View, type StyleProp, type ViewStyle } from 'react-native';

import { useGetRAppSchemaIsDark } from '@/core/store';

export interface BlurWrapperProps {
  viewStyle?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** The backdrop of floating bars: what lies below shines through a little. */
export function BlurWrapper({ viewStyle, children }: BlurWrapperProps) {
  const isDark = useGetRAppSchemaIsDark();
  return (
    <View style={[{ backgroundColor: isDark ? 'rgba(13,16,20,0.97)' : 'rgba(255,255,255,0.97)' }, viewStyle]}>
      {children}
    </View>
  );
}
