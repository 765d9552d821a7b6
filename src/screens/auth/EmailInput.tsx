import { CheckedInput, type CheckedInputProps } from '@/components/controls/CheckedInput';
import { EMAIL_MAX_LENGTH } from '@/core/constants';
import { validateEmail } from '@/core/format';
import { useLocale, useWords } from '@/i18n';

interface EmailInputProps extends CheckedInputProps {
  onChangeText: (email: string) => void;
}

/** The e-mail address of an account, with the screen's texts. */
export function EmailInput({ onChangeText, ...props }: EmailInputProps) {
  const { t } = useLocale();
  const { invalidEmail } = useWords();
  return (
    <CheckedInput
      label={t('input.email.label')}
      placeholder={t('input.email.placeholder')}
      keyboardType="email-address"
      autoCapitalize="none"
      autoComplete="email"
      maxLength={EMAIL_MAX_LENGTH}
      problem={!validateEmail(props.value) && invalidEmail}
      // Keyboards and copied texts bring blanks along, and nobody sees why the address is refused then.
      onChangeText={(text) => onChangeText(text.replace(/\s/g, ''))}
      {...props}
    />
  );
}
