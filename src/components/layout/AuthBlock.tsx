import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';

import { Button } from '@/components/controls/Button';
import { RouteNames, type RouteName } from '@/core/routes';
import { useLocale } from '@/i18n';
import { Typography, TypographyTypes } from '@/theme';

import { BlockView } from './BlockView';

/** Invites those who haven't signed in. The screen that shows it says what they get. */
export function AuthBlock() {
  const navigation = useNavigation();
  const { t } = useLocale();
  const open = (screen: RouteName) => navigation.navigate(RouteNames.AUTH_STACK, { screen });

  return (
    <View style={styles.column}>
      <BlockView>
        <View style={styles.text}>
          <Typography type={TypographyTypes.SEMIBOLD18} tone="main" accessibilityRole="header">
            {t('un_auth.title')}
          </Typography>
          <Typography type={TypographyTypes.REGULAR14} tone="quiet">
            {t('un_auth.desc')}
          </Typography>
        </View>
      </BlockView>
      <View style={styles.buttons}>
        <Button
          type="blue"
          text={t('btn.log_in')}
          onPress={() => open(RouteNames.AUTH__SIGN_IN)}
          wrapperStyle={styles.logIn}
        />
        <Button
          type="white"
          text={t('btn.create_account')}
          onPress={() => open(RouteNames.AUTH__SIGN_UP)}
          wrapperStyle={styles.createAccount}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  column: { gap: 12 },
  text: { paddingHorizontal: 16, paddingVertical: 12, gap: 6 },
  // Large texts stand one below the other.
  buttons: { flexDirection: 'row', flexWrap: 'wrap', gap: 12 },
  logIn: { flexGrow: 2 },
  createAccount: { flexGrow: 3 },
});
