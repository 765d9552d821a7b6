import { analyticsLogEvent, EnumAnalyticsEventType } from '@/core/analytics';
import { useLocale } from '@/i18n';

import { feeCurrencies, PORTFOLIO_MANUAL_TRANSACTION_FEE_CURRENCY_READABLE as signs } from '../currencies';
import type { InputProps } from './InputProps';
import { NumberInput } from './NumberInput';
import { isNumber } from './numberTexts';
import { UnitPicker } from './UnitPicker';

export function InputFee({ inputs, change }: InputProps) {
  const { t } = useLocale();
  const { feeAmount, feeCurrency } = inputs;

  return (
    <NumberInput
      label={t('input.fee.label')}
      placeholder={t('input.fee.placeholder')}
      value={feeAmount}
      onChangeText={(amount) => change({ feeAmount: amount })}
      error={isNumber(feeAmount) ? undefined : { text: t('input.fee.error.must_be_number') }}
      rightRender={() => (
        <UnitPicker
          data={feeCurrencies.map((value) => ({ value, label: signs[value] }))}
          selected={feeCurrency}
          setSelected={(chosen) => {
            analyticsLogEvent(
              EnumAnalyticsEventType.PORTFOLIO_MANUAL_TRANSACTION_ACTION_FEE_CURRENCY_CHANGE,
              [chosen],
            );
            change({ feeCurrency: chosen });
          }}
        />
      )}
    />
  );
}
