import { useRef, useState, type ReactNode } from 'react';
import type { TextInput } from 'react-native';

import { Button } from '@/components/controls/Button';
import { PasswordInput } from '@/components/controls/PasswordInput';
import { validateEmail, validatePassword } from '@/core/format';
import { useLocale } from '@/i18n';

import { EmailInput } from './EmailInput';
import { formStyles } from './formStyles';

interface CredentialsProps {
  initialEmail?: string;
  autoComplete: 'current-password' | 'new-password';
  /** Beside the label of the password. */
  labelRight?: ReactNode;
  isBusy: boolean;
  /** Told of each press, even while something is missing. */
  onPress?: () => void;
  onSubmit: (email: string, password: string) => void;
}

/** E-mail address and password, with the screen's texts, and the button that hands them over once both can be right. */
export function Credentials({
  initialEmail = '',
  autoComplete,
  labelRight,
  isBusy,
  onPress,
  onSubmit,
}: CredentialsProps) {
  const { t } = useLocale();
  const [email, setEmail] = useState(initialEmail);
  const [password, setPassword] = useState('');
  const passwordField = useRef<TextInput>(null);
  const isValid = validateEmail(email) && validatePassword(password);

  const submit = () => {
    onPress?.();
    if (isValid) onSubmit(email, password);
  };

  return (
    <>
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
        label={t('input.password.label')}
        placeholder={t('input.password.placeholder')}
        value={password}
        onChangeText={setPassword}
        autoComplete={autoComplete}
        returnKeyType="send"
        onSubmitEditing={submit}
        labelRight={labelRight}
        containerStyle={formStyles.field}
      />
      <Button type="blue" text={t('input.submit')} disabled={!isValid} loading={isBusy} onPress={submit} />
    </>
  );
}
