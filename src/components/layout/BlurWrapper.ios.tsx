import { BlurView, type BlurViewProps } from 'expo-blur';

import { useGetRAppSchemaIsDark } from '@/core/store';
import { useBoolState } from '@/hooks/useBoolState';
import { useCallbackFromBackgroundAppState } from '@/hooks/useCallbackFromBackgroundAppState';

import type { BlurWrapperProps as CommonProps } from './BlurWrapper';

export type BlurWrapperProps = CommonProps & Omit<BlurViewProps, 'children'>;

/** The backdrop of floating bars: what lies below shines through, blurred. */
export function BlurWrapper({ viewStyle, children, ...blurProps }: BlurWrapperProps) {
  const isDark = useGetRAppSchemaIsDark();
  // Blurs come back from the background at full strength, and only a changed one is drawn anew.
  const change = useBoolState();
  useCallbackFromBackgroundAppState(change.toggle);

  return (
    <BlurView
      intensity={change.state ? 25.01 : 25}
      tint={isDark ? 'dark' : 'light'}
      style={viewStyle}
      {...blurProps}
    >
      {children}
    </BlurView>
  );
}
