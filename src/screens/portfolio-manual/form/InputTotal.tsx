import { Input } from '@/components/controls/Input';
import { useColors, Typography, TypographyTypes } from '@/theme';

import { PORTFOLIO_MANUAL_TRANSACTION_CURRENCY_READABLE as tickers } from '../currencies';
import type { InputProps } from './useCommonInputs';

/** What is paid or received in the whole. */
export function InputTotal({ inputs, form, label }: InputProps & { label: string }) {
  const { quietText } = useColors();
  return (
    <Input
      label={label}
      value={form.total}
      editable={false}
      rightRender={() => (
        <Typography type={TypographyTypes.REGULAR16} color={quietText}>
          {tickers[inputs.currency]}
        </Typography>
      )}
    />
  );
}
