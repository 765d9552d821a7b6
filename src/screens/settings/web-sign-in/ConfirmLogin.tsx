import { countries } from 'i18n-iso-countries/langs/en.json';
import { StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

import { Button } from '@/components/controls/Button';
import { BlockView } from '@/components/layout/BlockView';
import { BottomSafeArea } from '@/components/layout/BottomSafeArea';
import { useSaveAndLeave } from '@/hooks/useSaveAndLeave';
import { useLocale } from '@/i18n';
import { type Colors, Typography, TypographyTypes, useThemeStyles } from '@/theme';

import { useWebAnswer } from './useWebAnswer';
import type { WebSignIn } from './useWebSignIn';

/** Shows who asks to be signed in. One answer is sent, however often the buttons are pressed. */
export function ConfirmLogin({ request: { code, client } }: { request: WebSignIn }) {
  const { t } = useLocale();
  const styles = useThemeStyles(createStyles);
  const { accept, decline } = useWebAnswer(code);
  const { isSaving, saveAndLeave } = useSaveAndLeave();

  const rows = [
    [t('ip_address'), client.ip],
    [t('location'), findCountryName(client.country)],
    [t('device'), client.userAgent],
  ];

  return (
    <SafeAreaView edges={['top']} style={styles.screen}>
      <View>
        <Typography type={TypographyTypes.SEMIBOLD24} tone="main" accessibilityRole="header">
          {t('auth_web_by_qr_code.title')}
        </Typography>
        <Typography type={TypographyTypes.REGULAR15} tone="quiet" style={styles.subtitle}>
          {t('auth_web_by_qr_code.subtitle')}
        </Typography>
      </View>
      <BlockView>
        {rows.map(([label, value]) => (
          <View key={label} style={styles.row}>
            <Typography type={TypographyTypes.REGULAR15} tone="quiet" style={styles.half}>
              {label}
            </Typography>
            <Typography type={TypographyTypes.REGULAR15} tone="main" textAlign="right" style={styles.half}>
              {value}
            </Typography>
          </View>
        ))}
      </BlockView>
      <View style={styles.foot}>
        <View style={styles.buttons}>
          <Button
            type="blue"
            text={t('btn.authorize')}
            loading={isSaving}
            onPress={() => saveAndLeave(accept)}
            wrapperStyle={styles.half}
          />
          <Button
            type="white"
            text={t('btn.cancel')}
            loading={isSaving}
            onPress={() => saveAndLeave(decline)}
            wrapperStyle={styles.half}
          />
        </View>
        <BottomSafeArea />
      </View>
    </SafeAreaView>
  );
}

// The JavaScript engine of phones doesn't know the names of countries.
const countryNames: Partial<Record<string, string | string[]>> = countries;

/** In English, by the ISO code of the country; empty for one that is unknown. */
const findCountryName = (code = '') => [countryNames[code.toUpperCase()]].flat()[0] ?? '';

const createStyles = ({ background }: Colors) =>
  StyleSheet.create({
    screen: {
      ...StyleSheet.absoluteFill,
      padding: 16,
      paddingBottom: 0,
      gap: 24,
      backgroundColor: background,
    },
    subtitle: { marginTop: 8 },
    row: { flexDirection: 'row', gap: 12, paddingHorizontal: 16, paddingVertical: 12 },
    half: { flex: 1 },
    foot: { marginTop: 'auto' },
    buttons: { flexDirection: 'row', gap: 12 },
  });
