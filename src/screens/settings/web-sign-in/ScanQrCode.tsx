import { useRoute, type RouteProp } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

import { ActivityIndicatorComponent } from '@/components/layout/ActivityIndicatorComponent';
import { Header } from '@/components/layout/Header';
import { ScreenContainer } from '@/components/layout/ScreenContainer';
import { quietly } from '@/core/quietly';
import type { RouteParams } from '@/core/routeParams';
import { useGoBack } from '@/hooks/useGoBack';
import { useLocale } from '@/i18n';
import { showAlert } from '@/platform/alert';
import { askForCamera, CodeCamera } from '@/platform/codeCamera';
import { openAppSettings } from '@/platform/links';
import { StyleGuide } from '@/theme';

import { ConfirmLogin } from './ConfirmLogin';
import { useWebSignIn } from './useWebSignIn';
import { Viewfinder } from './Viewfinder';

/** Signs a browser in that shows its code on the web site. */
export function ScanQrCode() {
  const { params } = useRoute<RouteProp<RouteParams, 'SETTINGS__SCAN_QR_CODE'>>();
  const hasCamera = useCamera();
  const { scan, isReading, request } = useWebSignIn();

  return (
    <ScreenContainer>
      <SafeAreaView edges={['top']} style={StyleGuide.commonStyles.fl1}>
        <Header left={{ goBack: true, title: params?.title }} />
        <View style={styles.content}>
          {hasCamera && (
            <>
              <CodeCamera onScan={scan} />
              <Viewfinder />
            </>
          )}
          <ActivityIndicatorComponent isVisible={isReading} wrapper={{ type: 'absolute' }} />
        </View>
      </SafeAreaView>
      {request && <ConfirmLogin request={request} />}
    </ScreenContainer>
  );
}

/** Whether the person lets the app look. Who doesn't is told what that means, and leaves. */
function useCamera() {
  const goBack = useGoBack();
  const { t } = useLocale();
  const [isAllowed, setIsAllowed] = useState(false);

  const openSettings = () => {
    goBack();
    quietly(openAppSettings);
  };
  const refuse = useEffectEvent(() =>
    showAlert(t('camera_access.error.alert.title'), t('camera_access.error.alert.message'), [
      { text: 'Ok', onPress: () => goBack() },
      { text: t('camera_access.error.alert.btn'), onPress: openSettings },
    ]),
  );
  useEffect(() => {
    askForCamera()
      .catch(() => false)
      .then((isGiven) => (isGiven ? setIsAllowed(true) : refuse()));
  }, []);

  return isAllowed;
}

const styles = StyleSheet.create({
  // Dark until the first picture arrives.
  content: {
    flex: 1,
    overflow: 'hidden',
    backgroundColor: StyleGuide.palette.Darkmood_Backgrounds_primary,
  },
});
