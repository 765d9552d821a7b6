import { useNavigation } from '@react-navigation/native';
import { useRef, useState } from 'react';
import type { TextInput } from 'react-native';

import { Button } from '@/components/controls/Button';
import { SocialButtons } from '@/components/controls/SocialButtons';
import { FormPage } from '@/components/layout/FormPage';
import { MainController } from '@/controllers/MainController';
import { useController } from '@/controllers/useController';
import { UserController } from '@/controllers/UserController';
import { analyticsLogEvent, EnumAnalyticsEventType } from '@/core/analytics';
import { OVALIX_SITE_LINKS } from '@/core/constants';
import { validateEmail, validatePassword } from '@/core/format';
import { RouteNames } from '@/core/routes';
import { useBoolState } from '@/hooks/useBoolState';
import { useBusyFlag } from '@/hooks/useBusyFlag';
import { useLocale } from '@/i18n';
import { showAlert } from '@/platform/alert';
import { Typography, TypographyTypes } from '@/theme';

import { CaptchaDialog } from './CaptchaDialog';
import { EmailInput, PasswordInput } from './fields';
import { formStyles } from './formStyles';
import { TextLink } from './TextLink';

export function SignUp() {
  const navigation = useNavigation();
  const { t } = useLocale();
  const userController = useController(UserController);
  const mainController = useController(MainController);
  const { isBusy, runOnce } = useBusyFlag();
  const captcha = useBoolState();
  const [email, setEmail] = useState('');
  const [password, setPassword] = useState('');
  const passwordField = useRef<TextInput>(null);
  const isValid = validateEmail(email) && validatePassword(password);

  const openSignIn = () => navigation.navigate(RouteNames.AUTH__SIGN_IN, undefined, { pop: true });

  const submit = () => {
    analyticsLogEvent(EnumAnalyticsEventType.SIGN_UP_EMAIL_CLICK);
    if (isValid && !isBusy) captcha.setTrue();
  };

  const signUp = (token: string) =>
    runOnce(async () => {
      await userController.signUp(email, password, token);
      showAlert(t('alert.verify_email.title'), t('alert.verify_email.message'), [
        { text: 'Ok', onPress: openSignIn },
      ]);
    });

  const openTerms = () =>
    mainController.openOvalixSite({
      slug: OVALIX_SITE_LINKS.termsAndConditions,
      isInAppBrowser: true,
      screen: RouteNames.AUTH__SIGN_UP,
    });

  return (
    <FormPage title={t('header')}>
      <Typography
        type={TypographyTypes.SEMIBOLD24}
        tone="main"
        accessibilityRole="header"
        style={formStyles.title}
      >
        {t('welcome_to')}{' '}
        <Typography type={TypographyTypes.SEMIBOLD24} tone="accent">
          {t('ovalix')}
        </Typography>
      </Typography>
      <EmailInput
        value={email}
        onChangeText={setEmail}
        returnKeyType="next"
        submitBehavior="submit"
        onSubmitEditing={() => passwordField.current?.focus()}
        containerStyle={formStyles.field}
      />
      <PasswordInput
        ref={passwordField}
        value={password}
        onChangeText={setPassword}
        autoComplete="new-password"
        onSubmitEditing={submit}
        containerStyle={formStyles.field}
      />
      <Button type="blue" text={t('input.submit')} disabled={!isValid} loading={isBusy} onPress={submit} />
      <TextLink
        question={t('already_have_account')}
        text={t('sign_in')}
        onPress={openSignIn}
        style={formStyles.link}
      />
      {captcha.state && <CaptchaDialog onClose={captcha.setFalse} onVerify={signUp} />}
      <SocialButtons from={RouteNames.AUTH__SIGN_UP} />
      <TextLink
        question={t('terms_of_service_label')}
        text={t('terms_of_service')}
        onPress={openTerms}
        style={formStyles.link}
      />
    </FormPage>
  );
}
