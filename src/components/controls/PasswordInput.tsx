import { PASSWORD_MAX_LENGTH } from '@/core/constants';
import { validatePassword } from '@/core/format';
import { useWords } from '@/i18n';

import { CheckedInput, type CheckedInputProps } from './CheckedInput';

/** The `problem` is that of a password that is long enough. */
export function PasswordInput({ problem, ...props }: CheckedInputProps) {
  const { passwords } = useWords();

  return (
    <CheckedInput
      secureTextEntry
      autoCapitalize="none"
      // While it can be read, an iPhone would make typographic quotes and dashes of what is typed.
      keyboardType="ascii-capable"
      maxLength={PASSWORD_MAX_LENGTH}
      problem={validatePassword(props.value) ? problem : passwords.short}
      {...props}
    />
  );
}
