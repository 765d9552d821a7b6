import { useNavigation } from '@react-navigation/native';

import { BlockButton } from '@/components/controls/BlockButton';
import { BlockView } from '@/components/layout/BlockView';
import { useShieldBelow } from '@/components/navigation/DoubleTapShield';
import { useController } from '@/controllers/useController';
import { UserController } from '@/controllers/UserController';
import { RouteNames } from '@/core/routes';
import { useRUserInfo } from '@/core/store';
import { useLocale } from '@/i18n';
import { showAlert } from '@/platform/alert';

/** The signed-in user's account, and the ways out of it. */
export function AccountBlock() {
  const navigation = useNavigation();
  const { t } = useLocale();
  const userController = useController(UserController);
  const email = useRUserInfo()?.email;
  // Whoever signs out by a double tap presses nothing of what moves up.
  useShieldBelow();

  const askBeforeDeleting = () =>
    showAlert(t('alert_delete_account_title'), t('alert_delete_account_subtitle'), [
      { text: 'Cancel', style: 'cancel' },
      { text: 'Delete', style: 'destructive', onPress: () => userController.deleteAccount() },
    ]);

  return (
    <BlockView label={t('account')}>
      <BlockButton
        icon="scan"
        title={t('scan_qr_code')}
        right={{ icon: 'arrow' }}
        onPress={() => navigation.navigate(RouteNames.SETTINGS__SCAN_QR_CODE, { title: t('scan_qr_code') })}
      />
      <BlockButton icon="mail" title={t('email')} right={{ text: email }} />
      <BlockButton
        icon="lock"
        title={t('change_password')}
        right={{ icon: 'arrow' }}
        onPress={() => navigation.navigate(RouteNames.SETTINGS__CHANGE_PASSWORD)}
      />
      <BlockButton
        icon="bin"
        title={t('delete_account')}
        right={{ icon: 'arrow' }}
        onPress={askBeforeDeleting}
      />
      <BlockButton
        icon="logout"
        title={t('log_out')}
        right={{ icon: 'arrow' }}
        onPress={() => userController.logOut()}
      />
    </BlockView>
  );
}
