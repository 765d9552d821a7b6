import { Inter_400Regular } from '@expo-google-fonts/inter/400Regular';
import { Inter_400Regular_Italic } from '@expo-google-fonts/inter/400Regular_Italic';
import { Inter_500Medium } from '@expo-google-fonts/inter/500Medium';
import { Inter_600SemiBold } from '@expo-google-fonts/inter/600SemiBold';
import { loadAsync } from 'expo-font';
import { useEffect, useState } from 'react';

import { fontFamily, italicFamily } from './fonts';

const LONGEST_WAIT = 1000;

/** Whether texts can be drawn. When the fonts are late or missing, the system's font is used. */
export function useAppFonts() {
  const [isReady, setIsReady] = useState(false);

  useEffect(() => {
    const ready = () => setIsReady(true);
    const timer = setTimeout(ready, LONGEST_WAIT);
    loadAsync({
      [fontFamily.SFPROTEXTREGULAR]: Inter_400Regular,
      [fontFamily.SFPROTEXTMEDIUM]: Inter_500Medium,
      [fontFamily.SFPROTEXTSEMIBOLD]: Inter_600SemiBold,
      [italicFamily]: Inter_400Regular_Italic,
    }).then(ready, ready);

    return () => clearTimeout(timer);
  }, []);

  return isReady;
}
