import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';

import { FormPage } from '@/components/layout/FormPage';
import { useController } from '@/controllers/useController';
import { UserController } from '@/controllers/UserController';
import { validateEmail } from '@/core/format';
import { RouteNames } from '@/core/routes';
import { useBoolState } from '@/hooks/useBoolState';
import { useSending } from '@/hooks/useSending';
import { useLocale } from '@/i18n';
import { showAlert } from '@/platform/alert';
import { Typography, TypographyTypes } from '@/theme';

import { CaptchaDialog } from './CaptchaDialog';
import { EmailInput } from './EmailInput';
import { formStyles } from './formStyles';

/** Asks for the e-mail with which a new password is set. */
export function ForgotPassword() {
  const navigation = useNavigation();
  const { t } = useLocale();
  const userController = useController(UserController);
  const { isSending, send } = useSending();
  const captcha = useBoolState();
  const [email, setEmail] = useState('');
  const isValid = validateEmail(email);

  const submit = () => {
    if (isValid && !isSending) captcha.setTrue();
  };

  const askForMail = (token: string) =>
    send(async () => {
      await userController.recoverPassword(email, token);
      // Whoever has gone elsewhere meanwhile is left there.
      if (navigation.isFocused()) navigation.navigate(RouteNames.AUTH__SIGN_IN, undefined, { pop: true });
      showAlert(t('successful_alert_title'), t('successful_alert_subtitle'));
    });

  return (
    <FormPage
      title={t('header')}
      submit={{ text: t('input.submit'), disabled: !isValid, loading: isSending, onPress: submit }}
    >
      <Typography type={TypographyTypes.SEMIBOLD24} tone="main" accessibilityRole="header">
        {t('title')}
      </Typography>
      <Typography type={TypographyTypes.REGULAR15} tone="quiet" style={formStyles.subtitle}>
        {t('subtitle')}
      </Typography>
      <EmailInput
        value={email}
        onChangeText={setEmail}
        returnKeyType={isValid ? 'send' : 'default'}
        onSubmitEditing={submit}
      />
      {captcha.state && <CaptchaDialog onClose={captcha.setFalse} onVerify={askForMail} />}
    </FormPage>
  );
}
