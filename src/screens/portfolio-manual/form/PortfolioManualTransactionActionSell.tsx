import { useLocale } from '@/i18n';

import { TransactionForm } from './TransactionForm';
import { useCommonInputs, type FormProps } from './useCommonInputs';

export function PortfolioManualTransactionActionSell(props: FormProps) {
  const { t } = useLocale();
  const { render, data, isError } = useCommonInputs({ ...props, type: 'SELL' });

  return (
    <TransactionForm {...props} data={data} isError={isError}>
      {render.inputAmount()}
      {render.inputPrice()}
      {render.inputTotal({ label: t('input.total.label') })}
      {render.inputDate()}
      {render.switchIsExist({ text: 'add_$currency_to_holding' })}
      {render.inputFee()}
      {render.inputNote()}
    </TransactionForm>
  );
}
