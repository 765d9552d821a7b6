import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { Button } from '@/components/controls/Button';
import { BottomSafeArea } from '@/components/layout/BottomSafeArea';
import { renewOldLists } from '@/controllers/doubt';
import { onUnanswered } from '@/controllers/failures';
import { quietly } from '@/core/quietly';
import { useWords } from '@/i18n';
import { showAlert } from '@/platform/alert';
import { isOnline, onReachabilityChange } from '@/platform/reachability';
import { type Colors, StyleGuide, Typography, TypographyTypes, useThemeStyles } from '@/theme';

/** Covers the app while the device has no connection, and says when the service is out of reach with one. */
export function Network() {
  const styles = useThemeStyles(createStyles);
  const { offline, unreachable } = useWords();
  const { isConnected, retry } = useConnection();

  // Without a connection the notice says it all.
  const tellUnreachable = useEffectEvent(async () => {
    if (await isOnline()) showAlert(unreachable.title, unreachable.text);
  });
  useEffect(() => onUnanswered(() => void quietly(tellUnreachable)), []);

  if (isConnected) return null;
  return (
    <View style={styles.overlay} accessibilityViewIsModal role="alert">
      <View style={styles.card}>
        <Typography type={TypographyTypes.SEMIBOLD24}>{offline.title}</Typography>
        <Typography type={TypographyTypes.REGULAR15} style={styles.text}>
          {offline.text}
        </Typography>
        <Button type="blue" text={offline.retry} onPress={retry} wrapperStyle={styles.button} />
        <BottomSafeArea />
      </View>
    </View>
  );
}

// A drop shorter than this, as between two masts, isn't worth a word.
const PATIENCE_MS = 2000;

function useConnection() {
  const [isConnected, setIsConnected] = useState(true);

  useEffect(() => {
    let timer: ReturnType<typeof setTimeout> | undefined;
    const unsubscribe = onReachabilityChange((online) => {
      clearTimeout(timer);
      if (online) {
        setIsConnected(true);
        renewOldLists();
      } else timer = setTimeout(() => setIsConnected(false), PATIENCE_MS);
    });
    return () => {
      unsubscribe();
      clearTimeout(timer);
    };
  }, []);

  const retry = () => {
    isOnline().then(setIsConnected, () => {});
  };
  return { isConnected, retry };
}

const createStyles = ({ isDark, mutedText }: Colors) =>
  StyleSheet.create({
    overlay: {
      position: 'absolute',
      inset: 0,
      justifyContent: 'flex-end',
      backgroundColor: isDark ? StyleGuide.palette.black30 : StyleGuide.palette.black15Old,
    },
    card: {
      alignItems: 'center',
      padding: 24,
      paddingBottom: 16,
      borderTopLeftRadius: 20,
      borderTopRightRadius: 20,
      backgroundColor: isDark ? StyleGuide.palette.Darkmood_Backgrounds_card : StyleGuide.palette.white,
    },
    text: {
      maxWidth: 280,
      marginVertical: 16,
      textAlign: 'center',
      color: mutedText,
    },
    button: { alignSelf: 'stretch' },
  });
