import { useNavigation, useRoute, type RouteProp } from '@react-navigation/native';

import { SocialButtons } from '@/components/controls/SocialButtons';
import { FormPage } from '@/components/layout/FormPage';
import { useController } from '@/controllers/useController';
import { UserController } from '@/controllers/UserController';
import type { RouteParams } from '@/core/routeParams';
import { RouteNames } from '@/core/routes';
import { useSending } from '@/hooks/useSending';
import { useLocale } from '@/i18n';
import { Typography, TypographyTypes } from '@/theme';

import { Credentials } from './Credentials';
import { formStyles } from './formStyles';
import { TextLink } from './TextLink';

export function SignIn() {
  const navigation = useNavigation();
  const newEmail = useRoute<RouteProp<RouteParams, 'AUTH__SIGN_IN'>>().params?.email;
  const { t } = useLocale();
  const userController = useController(UserController);
  const { isSending, send } = useSending();

  const open = (screen: 'AUTH__SIGN_UP' | 'AUTH__FORGOT_PASSWORD') =>
    navigation.navigate(screen, undefined, { pop: true });

  return (
    <FormPage title={t('header')}>
      <Typography
        type={TypographyTypes.SEMIBOLD24}
        tone="main"
        accessibilityRole="header"
        style={formStyles.title}
      >
        {t('welcome_back')}
      </Typography>
      <Credentials
        key={newEmail}
        initialEmail={newEmail}
        autoComplete="current-password"
        labelRight={
          <TextLink
            text={t('input.password.btn.reset')}
            onPress={() => open(RouteNames.AUTH__FORGOT_PASSWORD)}
          />
        }
        isBusy={isSending}
        onSubmit={(email, password) => send(() => userController.signIn(email, password))}
      />
      <SocialButtons from={RouteNames.AUTH__SIGN_IN} />
      <TextLink
        question={t('dont_have_account')}
        text={t('create_account')}
        onPress={() => open(RouteNames.AUTH__SIGN_UP)}
        style={formStyles.link}
      />
    </FormPage>
  );
}
