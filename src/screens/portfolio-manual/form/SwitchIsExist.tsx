import { useLocale } from '@/i18n';

import { PORTFOLIO_MANUAL_TRANSACTION_CURRENCY_READABLE as tickers } from '../currencies';
import { SwitchRow } from './SwitchRow';
import type { InputProps } from './useCommonInputs';

interface SwitchIsExistProps extends InputProps {
  text: 'deduct_$currency_from_holding' | 'add_$currency_to_holding';
}

/** Whether the money of the trade is settled with the holdings. */
export function SwitchIsExist({ inputs, form, change, text }: SwitchIsExistProps) {
  const { t } = useLocale();
  if (!form.hasHoldingsSwitch) return null;
  return (
    <SwitchRow
      label={t(text, { currency: tickers[inputs.currency] })}
      value={inputs.movesHoldings}
      onChange={(movesHoldings) => change({ movesHoldings })}
    />
  );
}
