import { useState } from 'react';

import { PASSWORD_MAX_LENGTH } from '@/core/constants';
import { validatePassword } from '@/core/format';
import { useWords } from '@/i18n';

import { Input, type InputProps } from './Input';

interface PasswordInputProps extends InputProps {
  value: string;
  /** What is wrong with a password that is long enough. */
  problem?: string | false;
}

/** Whoever leaves the field reads why its password can't be taken. */
export function PasswordInput({ problem, ...props }: PasswordInputProps) {
  const { passwords } = useWords();
  const [isLeft, setIsLeft] = useState(false);
  const text = validatePassword(props.value) ? problem : passwords.short;

  return (
    <Input
      secureTextEntry
      autoCapitalize="none"
      // While it can be read, an iPhone would make typographic quotes and dashes of what is typed.
      keyboardType="ascii-capable"
      maxLength={PASSWORD_MAX_LENGTH}
      onFocus={() => setIsLeft(false)}
      onBlur={() => setIsLeft(true)}
      error={isLeft && props.value && text ? { text } : undefined}
      {...props}
    />
  );
}
