import { Input, type InputProps } from '@/components/controls/Input';
import { EMAIL_MAX_LENGTH, PASSWORD_MAX_LENGTH } from '@/core/constants';
import { useLocale } from '@/i18n';

/** The e-mail address of an account, with the screen's texts. */
export function EmailInput(props: InputProps) {
  const { t } = useLocale();
  return (
    <Input
      label={t('input.email.label')}
      placeholder={t('input.email.placeholder')}
      keyboardType="email-address"
      autoCapitalize="none"
      autoComplete="email"
      maxLength={EMAIL_MAX_LENGTH}
      {...props}
    />
  );
}

export function PasswordInput(props: InputProps) {
  const { t } = useLocale();
  return (
    <Input
      label={t('input.password.label')}
      placeholder={t('input.password.placeholder')}
      secureTextEntry
      autoCapitalize="none"
      maxLength={PASSWORD_MAX_LENGTH}
      returnKeyType="send"
      {...props}
    />
  );
}
