import { Input } from '@/components/controls/Input';
import { useLocale } from '@/i18n';

import type { InputProps } from './useCommonInputs';

export function InputNote({ inputs, change }: InputProps) {
  const { t } = useLocale();
  return (
    <Input
      label={t('input.note.label')}
      placeholder={t('input.note.placeholder')}
      value={inputs.note}
      onChangeText={(note) => change({ note })}
    />
  );
}
