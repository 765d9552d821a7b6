import { useState } from 'react';

import { Input, type InputProps } from '@/components/controls/Input';
import { readKeypad, writeInDigits } from '@/core/format';

interface NumberInputProps extends InputProps {
  value: string;
  onChangeText: (text: string) => void;
}

/** Whoever corrects a tiny number finds it in digits, 0.00000924 for 9.24e-6: no keypad has an "e". */
export function NumberInput({ value, onChangeText, ...props }: NumberInputProps) {
  const [isCorrected, setIsCorrected] = useState(false);

  return (
    <Input
      keyboardType="decimal-pad"
      value={isCorrected ? writeInDigits(value) : value}
      onFocus={() => setIsCorrected(true)}
      onBlur={() => setIsCorrected(false)}
      onChangeText={(text) => onChangeText(readKeypad(text))}
      {...props}
    />
  );
}
