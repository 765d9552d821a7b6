import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { SwitchStyled } from '@/components/controls/SwitchStyled';
import { Touchable } from '@/components/controls/Touchable';
import { BottomSafeArea } from '@/components/layout/BottomSafeArea';
import { MainController } from '@/controllers/MainController';
import { useController } from '@/controllers/useController';
import { ANALYTICS_LOG_EVENT_ALERT } from '@/core/analytics';
import { quietly } from '@/core/quietly';
import { useGetRAppIsBaseURLProd, useRUserInfo, useRUserShowDevMenu } from '@/core/store';
import { useBoolState } from '@/hooks/useBoolState';
import { useNotificationTopics } from '@/hooks/useNotificationTopics';
import { useCheckLocale } from '@/i18n';
import { showAlert } from '@/platform/alert';
import { copyText } from '@/platform/clipboard';
import { getPushToken } from '@/platform/push';
import { type Colors, Typography, TypographyTypes, useThemeStyles } from '@/theme';

import { NetworkLogger } from './NetworkLogger';

/** The tools of those who work on the app, above every screen. Their words are English in every language. */
export default function Logger() {
  const styles = useThemeStyles(createStyles);
  const isAllowed = useRUserShowDevMenu();
  const isTranslator = useRUserInfo()?.role === 'translator';
  const isProduction = useGetRAppIsBaseURLProd();
  const mainController = useController(MainController);
  const { mutate: refreshLocales } = useCheckLocale();
  const { alertAllTopics } = useNotificationTopics();
  const [isAlerting, setIsAlerting] = useState(ANALYTICS_LOG_EVENT_ALERT.current);
  const menu = useBoolState();
  const network = useBoolState();
  if (!isAllowed) return null;

  const toggleApi = () =>
    isProduction ? mainController.setBaseURLtoTest() : mainController.setBaseURLtoProd();
  const toggleAnalytics = () => {
    ANALYTICS_LOG_EVENT_ALERT.current = !isAlerting;
    setIsAlerting(!isAlerting);
  };
  const alertPushToken = () =>
    quietly(async () => {
      const token = await getPushToken();
      if (token) showAlert('FCM Token', token, [{ text: 'Copy', onPress: () => copyText(token) }]);
    });

  return (
    <View style={styles.layer}>
      {menu.state && (
        <View style={styles.veil}>
          <View style={styles.panel}>
            <Row label="Refresh Locales" onPress={() => quietly(refreshLocales)} />
            {!isTranslator && (
              <>
                <Row label={isProduction ? 'PROD API' : 'TEST API'} isOn={isProduction} onPress={toggleApi} />
                <Row label="Network Logger" onPress={network.setTrue} />
                <Row label="Alert Notification Topics" onPress={() => quietly(alertAllTopics)} />
                <Row
                  label={`Alert Analytics ${isAlerting ? 'On' : 'Off'}`}
                  isOn={isAlerting}
                  onPress={toggleAnalytics}
                />
                <Row label="Alert FCM Token" onPress={alertPushToken} />
              </>
            )}
            <BottomSafeArea />
          </View>
        </View>
      )}
      <Touchable onPress={menu.toggle} aria-expanded={menu.state} style={styles.button}>
        <Typography type={TypographyTypes.SEMIBOLD12} tone="onAccent">
          DEV
        </Typography>
      </Touchable>
      {network.state && <NetworkLogger onClose={network.setFalse} />}
    </View>
  );
}

interface RowProps {
  label: string;
  /** Only rows that turn something on and off have a switch. */
  isOn?: boolean;
  onPress: () => void;
}

function Row({ label, isOn, onPress }: RowProps) {
  return (
    <Touchable onPress={onPress} aria-label={label} style={rowStyles.row}>
      {isOn !== undefined && <SwitchStyled aria-label={label} value={isOn} onChange={onPress} />}
      <Typography type={TypographyTypes.Label_14_SB} tone="main">
        {label}
      </Typography>
    </Touchable>
  );
}

const rowStyles = StyleSheet.create({
  row: { minHeight: 48, flexDirection: 'row', alignItems: 'center', gap: 12 },
});

const createStyles = ({ background, accent }: Colors) =>
  StyleSheet.create({
    layer: { ...StyleSheet.absoluteFill, pointerEvents: 'box-none' },
    veil: {
      ...StyleSheet.absoluteFill,
      justifyContent: 'flex-end',
      backgroundColor: 'rgba(0, 0, 0, 0.5)',
    },
    panel: {
      paddingHorizontal: 16,
      paddingTop: 16,
      borderTopLeftRadius: 20,
      borderTopRightRadius: 20,
      backgroundColor: background,
    },
    button: {
      position: 'absolute',
      right: 12,
      bottom: 96,
      width: 44,
      height: 44,
      borderRadius: 22,
      alignItems: 'center',
      justifyContent: 'center',
      backgroundColor: accent,
    },
  });
