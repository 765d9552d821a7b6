import { useEffect } from 'react';
import { Pressable, StatusBar, StyleSheet, Text, View } from 'react-native';

import { Icon } from '@/components/pictures/Icon';
import { useLocaleGlobal } from '@/i18n';
import { hideSplash } from '@/platform/splash';
import { StyleGuide } from '@/theme';

/** Stands outside of the store, so it has fixed light colours and plain controls. */
export function ErrorScreen({ onPress }: { onPress: () => void }) {
  const { t } = useLocaleGlobal({ screen: 'ERROR_SCREEN' });
  // The start itself may have failed.
  useEffect(() => hideSplash(), []);

  return (
    <View style={styles.screen}>
      <StatusBar barStyle="dark-content" />
      <View style={styles.message}>
        <Text style={styles.title}>{t('something_went_wrong')}</Text>
        <Icon name="settings_error" size={162} />
        <Text style={styles.subtitle}>{t('this_is_embarrassing')}</Text>
      </View>
      <Pressable role="button" onPress={onPress} style={styles.button}>
        <Text style={styles.buttonText}>{t('btn.refresh_app')}</Text>
      </Pressable>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, padding: 16, paddingBottom: 40, backgroundColor: StyleGuide.palette.white },
  message: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 24 },
  title: {
    maxWidth: 290,
    fontSize: 24,
    fontWeight: 'bold',
    textAlign: 'center',
    color: StyleGuide.palette.black,
  },
  subtitle: { maxWidth: 240, fontSize: 15, textAlign: 'center', color: StyleGuide.palette.grey },
  button: {
    height: 45,
    borderRadius: 4,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: StyleGuide.palette.Darkmood_Basic_blue,
  },
  buttonText: { fontSize: 20, fontWeight: 'bold', color: StyleGuide.palette.white },
});
