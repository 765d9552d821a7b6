import { useLocale } from '@/i18n';

import { TransactionForm } from './TransactionForm';
import { useCommonInputs, type FormProps } from './useCommonInputs';

export function PortfolioManualTransactionActionBuy(props: FormProps) {
  const { t } = useLocale();
  const { render, data, isError } = useCommonInputs({ ...props, type: 'BUY' });

  return (
    <TransactionForm {...props} data={data} isError={isError}>
      {render.inputAmount()}
      {render.inputPrice()}
      {render.inputTotal({ label: t('input.total.label') })}
      {render.switchIsExist({ text: 'deduct_$currency_from_holding' })}
      {render.inputDate()}
      {render.inputFee()}
      {render.inputNote()}
    </TransactionForm>
  );
}
