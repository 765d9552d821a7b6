import { useState } from 'react';

import { Input, type InputProps } from './Input';

export interface CheckedInputProps extends InputProps {
  value: string;
  /** Why the text can't be taken. */
  problem?: string | false;
}

/** Whoever leaves the field reads what is wrong with it. */
export function CheckedInput({ problem, ...props }: CheckedInputProps) {
  const [isLeft, setIsLeft] = useState(false);

  return (
    <Input
      onFocus={() => setIsLeft(false)}
      onBlur={() => setIsLeft(true)}
      error={isLeft && props.value && problem ? { text: problem } : undefined}
      {...props}
    />
  );
}
