import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';

import { SocialButtons } from '@/components/controls/SocialButtons';
import { FormPage } from '@/components/layout/FormPage';
import { MainController } from '@/controllers/MainController';
import { useController } from '@/controllers/useController';
import { UserController } from '@/controllers/UserController';
import { analyticsLogEvent, EnumAnalyticsEventType } from '@/core/analytics';
import { OVALIX_SITE_LINKS } from '@/core/constants';
import { RouteNames } from '@/core/routes';
import { useSending } from '@/hooks/useSending';
import { useLocale } from '@/i18n';
import { showAlert } from '@/platform/alert';
import { Typography, TypographyTypes } from '@/theme';

import { CaptchaDialog } from './CaptchaDialog';
import { Credentials } from './Credentials';
import { formStyles } from './formStyles';
import { TextLink } from './TextLink';

interface Account {
  email: string;
  password: string;
}

export function SignUp() {
  const navigation = useNavigation();
  const { t } = useLocale();
  const userController = useController(UserController);
  const mainController = useController(MainController);
  const { isSending, send } = useSending();
  const [account, setAccount] = useState<Account>();

  const openSignIn = (params?: { email: string }) =>
    navigation.navigate(RouteNames.AUTH__SIGN_IN, params, { pop: true });

  const askWhetherHuman = (email: string, password: string) => {
    if (!isSending) setAccount({ email, password });
  };

  const signUp = ({ email, password }: Account, token: string) =>
    send(async () => {
      await userController.signUp(email, password, token);
      showAlert(t('alert.verify_email.title'), t('alert.verify_email.message'), [
        { text: 'Ok', onPress: () => openSignIn({ email }) },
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
      <Credentials
        autoComplete="new-password"
        isBusy={isSending}
        onPress={() => analyticsLogEvent(EnumAnalyticsEventType.SIGN_UP_EMAIL_CLICK)}
        onSubmit={askWhetherHuman}
      />
      <TextLink
        question={t('already_have_account')}
        text={t('sign_in')}
        onPress={() => openSignIn()}
        style={formStyles.link}
      />
      {account && (
        <CaptchaDialog onClose={() => setAccount(undefined)} onVerify={(token) => signUp(account, token)} />
      )}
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
