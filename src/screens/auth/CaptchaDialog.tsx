import { useEffect, useEffectEvent, useState } from 'react';
import { Modal, StyleSheet, View } from 'react-native';
import { SafeAreaProvider, SafeAreaView } from 'react-native-safe-area-context';

import { HeaderButton } from '@/components/controls/HeaderButton';
import { NotLoaded } from '@/components/loaded/NotLoaded';
import { OVALIX_SITE_LINKS } from '@/core/constants';
import { onCloseRequest } from '@/platform/backButton';
import { type Colors, useColors, useThemeStyles } from '@/theme';

import { OutsidePage } from './OutsidePage';
import { readCaptchaToken, writeCaptchaPage } from './writeCaptchaPage';

interface CaptchaDialogProps {
  onClose: () => void;
  /** Gets the proof that a person is there; the dialog has closed by then. */
  onVerify: (token: string) => void;
}

export function CaptchaDialog({ onClose, onVerify }: CaptchaDialogProps) {
  const styles = useThemeStyles(createStyles);
  const { isDark, background } = useColors();
  const [isFailed, setIsFailed] = useState(false);

  const close = useEffectEvent(onClose);
  useEffect(() => onCloseRequest(() => close()), []);

  const hear = (text: string) => {
    const token = readCaptchaToken(text);
    if (token === undefined) return;
    if (!token) return setIsFailed(true);
    onClose();
    onVerify(token);
  };

  return (
    <Modal transparent animationType="fade" onRequestClose={onClose}>
      {/* A window of its own: on iPhones only a provider within it knows its edges. */}
      <SafeAreaProvider>
        <SafeAreaView style={styles.screen}>
          <View style={styles.header}>
            <HeaderButton source="close" onPress={onClose} />
          </View>
          {isFailed ? (
            <NotLoaded onRetry={() => setIsFailed(false)} />
          ) : (
            <OutsidePage
              title="reCAPTCHA"
              source={{ html: writeCaptchaPage(isDark, background), baseUrl: OVALIX_SITE_LINKS.site.prod }}
              onReport={hear}
            />
          )}
        </SafeAreaView>
      </SafeAreaProvider>
    </Modal>
  );
}

const createStyles = ({ background }: Colors) =>
  StyleSheet.create({
    screen: { flex: 1, backgroundColor: background },
    header: { alignItems: 'flex-end', paddingHorizontal: 14, height: 42, justifyContent: 'center' },
  });
