import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { HeaderButton } from '@/components/controls/HeaderButton';
import { SignInInvitation } from '@/components/layout/SignInInvitation';
import { useGoBack } from '@/hooks/useGoBack';
import { useLocale } from '@/i18n';
import { type Colors, StyleGuide, useThemeStyles } from '@/theme';

/** Invites whoever isn't signed in. */
export function PriceAlertUnAuth() {
  const goBack = useGoBack();
  const { t } = useLocale();
  const { top, bottom } = useSafeAreaInsets();
  const styles = useThemeStyles(createStyles);

  return (
    <View style={StyleGuide.commonStyles.fl1}>
      <SignInInvitation
        picture="alerts_unauth"
        title={t('MODAL.UN_AUTH.title.to_create_notifications')}
        reasons={[
          t('MODAL.UN_AUTH.create_price_alerts'),
          t('MODAL.UN_AUTH.manage_notifications_for_changes'),
          t('MODAL.UN_AUTH.dont_miss_out_rewards'),
        ]}
        createAccount={t('MODAL.UN_AUTH.btn.create_account')}
        signIn={t('MODAL.UN_AUTH.btn.sign_in')}
        above={bottom}
      />
      <View style={[styles.close, { top: top + 12 }]}>
        <HeaderButton source="close" onPress={goBack} />
      </View>
    </View>
  );
}

const createStyles = ({ field }: Colors) =>
  StyleSheet.create({
    close: { position: 'absolute', right: 16, borderRadius: 20, backgroundColor: field },
  });
