import { Input } from '@/components/controls/Input';
import { analyticsLogEvent, EnumAnalyticsEventType } from '@/core/analytics';
import { useLocale } from '@/i18n';

import { feeCurrencies, PORTFOLIO_MANUAL_TRANSACTION_FEE_CURRENCY_READABLE as signs } from '../currencies';
import type { InputProps } from './InputProps';
import { isNumber, takeComma } from './numberTexts';
import { UnitPicker } from './UnitPicker';

export function InputFee({ inputs, change }: InputProps) {
  const { t } = useLocale();
  const { feeAmount, feeCurrency } = inputs;

  return (
    <Input
      label={t('input.fee.label')}
      placeholder={t('input.fee.placeholder')}
      keyboardType="decimal-pad"
      value={feeAmount}
      onChangeText={(text) => change({ feeAmount: takeComma(text) })}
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
