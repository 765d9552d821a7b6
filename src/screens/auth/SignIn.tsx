import { useNavigation } from '@react-navigation/native';
import { useRef, useState } from 'react';
import type { TextInput } from 'react-native';

import { Button } from '@/components/controls/Button';
import { SocialButtons } from '@/components/controls/SocialButtons';
import { FormPage } from '@/components/layout/FormPage';
import { useController } from '@/controllers/useController';
import { UserController } from '@/controllers/UserController';
import { validateEmail, validatePassword } from '@/core/format';
import { RouteNames } from '@/core/routes';
import { useBusyFlag } from '@/hooks/useBusyFlag';
import { useLocale } from '@/i18n';
import { Typography, TypographyTypes } from '@/theme';

import { EmailInput, PasswordInput } from './fields';
import { formStyles } from './formStyles';
import { TextLink } from './TextLink';

export function SignIn() {
  const navigation = useNavigation();
  const { t } = useLocale();
  const userController = useController(UserController);
  const { isBusy, runOnce } = useBusyFlag();
  const [email, setEmail] = useState('');
  const [password, setPassword] = useState('');
  const passwordField = useRef<TextInput>(null);
  const isValid = validateEmail(email) && validatePassword(password);

  const open = (screen: 'AUTH__SIGN_UP' | 'AUTH__FORGOT_PASSWORD') =>
    navigation.navigate(screen, undefined, { pop: true });
  const submit = () => {
    if (isValid) runOnce(() => userController.signIn(email, password));
  };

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
        autoComplete="current-password"
        onSubmitEditing={submit}
        labelRight={
          <TextLink
            text={t('input.password.btn.reset')}
            onPress={() => open(RouteNames.AUTH__FORGOT_PASSWORD)}
          />
        }
        containerStyle={formStyles.field}
      />
      <Button type="blue" text={t('input.submit')} disabled={!isValid} loading={isBusy} onPress={submit} />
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
