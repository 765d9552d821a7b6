import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { Button } from '@/components/controls/Button';
import { BottomSafeArea } from '@/components/layout/BottomSafeArea';
import { useCover } from '@/components/navigation/covers';
import { renewOldLists } from '@/controllers/doubt';
import { onUnanswered } from '@/controllers/failures';
import { OVALIX_SITE_LINKS } from '@/core/constants';
import { quietly } from '@/core/quietly';
import { useCloseRequest } from '@/hooks/useCloseRequest';
import { announceRetry } from '@/hooks/useOnRetry';
import { useWords } from '@/i18n';
import { showAlert } from '@/platform/alert';
import { isOnline, onReachabilityChange } from '@/platform/reachability';
import { type Colors, StyleGuide, Typography, TypographyTypes, useThemeStyles } from '@/theme';

/** Covers the app while the device has no connection, and says when the service is out of reach with one. */
export function Network() {
  const styles = useThemeStyles(createStyles);
  const { offline, unreachable } = useWords();
  const { isConnected, patience, retry } = useConnection();
  useCover(!isConnected);
  // The back key would close what lies beneath, with all that was typed there.
  useCloseRequest(() => {}, !isConnected);

  // Without a connection the notice says it all.
  const tellUnreachable = useEffectEvent(async () => {
    if (await isOnline()) showAlert(unreachable.title, unreachable.text);
    else patience.start();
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
const LATE_MS = 1000;

/** Calls back when there has been no connection for a while. */
function createPatience(onEnd: () => void) {
  let timer: ReturnType<typeof setTimeout> | undefined;
  const stop = () => clearTimeout(timer);
  const start = () => {
    stop();
    const end = Date.now() + PATIENCE_MS;
    // A phone's timers rest while the app sleeps. Whoever comes back gets the same patience: so does the connection.
    timer = setTimeout(() => (Date.now() > end + LATE_MS ? start() : onEnd()), PATIENCE_MS);
  };
  return { start, stop };
}

function useConnection() {
  const [isConnected, setIsConnected] = useState(true);
  const [patience] = useState(() => createPatience(() => setIsConnected(false)));

  useEffect(() => {
    const unsubscribe = onReachabilityChange((online) => {
      if (!online) return patience.start();
      patience.stop();
      setIsConnected(true);
      renewOldLists();
    });
    return () => {
      unsubscribe();
      patience.stop();
    };
  }, [patience]);

  const retry = () =>
    quietly(async () => {
      if (!(await isOnline()) && !(await isSiteThere())) return;
      setIsConnected(true);
      announceRetry();
    });
  return { isConnected, patience, retry };
}

/** Phones only repeat what they were last told, which may be out of date after their sleep. A page that answers isn't. */
const isSiteThere = () =>
  fetch(OVALIX_SITE_LINKS.site.prod, { method: 'HEAD', mode: 'no-cors' }).then(
    () => true,
    () => false,
  );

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
