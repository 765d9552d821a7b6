import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

import { HeaderButton } from '@/components/controls/HeaderButton';
import { NotLoaded } from '@/components/loaded/NotLoaded';
import { AppWindow } from '@/components/navigation/AppWindow';
import { OVALIX_SITE_LINKS } from '@/core/constants';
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

  const hear = (text: string) => {
    const token = readCaptchaToken(text);
    if (token === undefined) return;
    if (!token) return setIsFailed(true);
    onClose();
    onVerify(token);
  };

  return (
    <AppWindow onClose={onClose}>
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
    </AppWindow>
  );
}

const createStyles = ({ background }: Colors) =>
  StyleSheet.create({
    screen: { flex: 1, backgroundColor: background },
    header: { alignItems: 'flex-end', paddingHorizontal: 14, height: 42, justifyContent: 'center' },
  });
