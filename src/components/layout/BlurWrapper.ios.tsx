import { BlurView, type BlurViewProps } from 'expo-blur';

import { useGetRAppSchemaIsDark } from '@/core/store';

import type { BlurWrapperProps as CommonProps } from './BlurWrapper';

export type BlurWrapperProps = CommonProps & Omit<BlurViewProps, 'children'>;

/** The backdrop of floating bars: what lies below shines through, blurred. */
export function BlurWrapper({ viewStyle, children, ...blurProps }: BlurWrapperProps) {
  const isDark = useGetRAppSchemaIsDark();
  return (
    <BlurView intensity={25} tint={isDark ? 'dark' : 'light'} style={viewStyle} {...blurProps}>
      {children}
    </BlurView>
  );
}
