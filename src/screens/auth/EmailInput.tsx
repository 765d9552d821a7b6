import { Input, type InputProps } from '@/components/controls/Input';
import { EMAIL_MAX_LENGTH } from '@/core/constants';
import { useLocale } from '@/i18n';

interface EmailInputProps extends InputProps {
  onChangeText: (email: string) => void;
}

/** The e-mail address of an account, with the screen's texts. */
export function EmailInput({ onChangeText, ...props }: EmailInputProps) {
  const { t } = useLocale();
  return (
    <Input
      label={t('input.email.label')}
      placeholder={t('input.email.placeholder')}
      keyboardType="email-address"
      autoCapitalize="none"
      autoComplete="email"
      maxLength={EMAIL_MAX_LENGTH}
      // Keyboards and copied texts bring blanks along, and nobody sees why the address is refused then.
      onChangeText={(text) => onChangeText(text.replace(/\s/g, ''))}
      {...props}
    />
  );
}
