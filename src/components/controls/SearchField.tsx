import { useLocale } from '@/i18n';

import { EnumInputType, Input, type InputProps } from './Input';

/** What is searched for. */
export function SearchField({ placeholder, ...props }: Omit<InputProps, 'type' | 'leftIcon'>) {
  const { t } = useLocale();

  return (
    <Input
      type={EnumInputType.grey}
      leftIcon={{ source: 'loupe' }}
      // Not every screen has a text of its own for it.
      placeholder={placeholder ?? t('search.placeholder')}
      autoCorrect={false}
      {...props}
    />
  );
}
