import { useEffect } from 'react';

import { useGetRAppSchemaIsDark } from '@/core/store';
import { setSystemScheme } from '@/platform/appearance';
import { StyleGuide } from '@/theme';

/** Keeps the system's own surfaces, such as alerts and keyboards, in the scheme that the user chose here. */
export function useSystemScheme() {
  const isDark = useGetRAppSchemaIsDark();

  useEffect(() => {
    const { Darkmood_Backgrounds_primary, Lightmood_Backgrounds_primary } = StyleGuide.palette;
    setSystemScheme(isDark, isDark ? Darkmood_Backgrounds_primary : Lightmood_Backgrounds_primary);
  }, [isDark]);
}
