import { BlurView, type BlurViewProps } from 'expo-blur';

import { useGetRAppSchemaIsDark } from '@/core/store';
import { useIsScreenShown } from '@/hooks/useIsScreenShown';

import type { BlurWrapperProps as CommonProps } from './BlurWrapper';

export type BlurWrapperProps = CommonProps & Omit<BlurViewProps, 'children'>;

/** The backdrop of floating bars: what lies below shines through, blurred. */
export function BlurWrapper({ viewStyle, children, ...blurProps }: BlurWrapperProps) {
  const isDark = useGetRAppSchemaIsDark();
  // A blur that was out of sight comes back at full strength, and only a changed one is drawn anew.
  const isShown = useIsScreenShown();

  return (
    <BlurView
      intensity={isShown ? 25 : 25.01}
      tint={isDark ? 'dark' : 'light'}
      style={viewStyle}
      {...blurProps}
    >
      {children}
    </BlurView>
  );
}
