import { useState, type ReactElement } from 'react';

import { getPrice } from '@/core/format';
import type { TRANSACTION_TYPES } from '@/core/enums';
import type { TCoinListItem, TPortfolioManualTransactionDetail } from '@/core/records';
import { useGetRPortfolioManualSelected } from '@/core/store';

import { DOLLAR } from '../currencies';
import { useCoinRecord } from '../useCoinRecord';
import { InputAirDrop } from './InputAirDrop';
import { InputAmount } from './InputAmount';
import { InputDate } from './InputDate';
import { InputFee } from './InputFee';
import { InputNote } from './InputNote';
import { InputPrice } from './InputPrice';
import { InputTotal } from './InputTotal';
import { readForm, startInputs, type Inputs } from './readForm';
import { SwitchIsExist } from './SwitchIsExist';

export type FormProps = {
  coin: TCoinListItem;
  /** The one that is edited. */
  transaction?: TPortfolioManualTransactionDetail;
};

/** What every input is given. */
export type InputProps = {
  coin: TCoinListItem;
  inputs: Inputs;
  form: ReturnType<typeof readForm>;
  change: (inputs: Partial<Inputs>) => void;
};

/** What the forms of all transactions have in common. Each form puts the inputs that it needs in its own order. */
export function useCommonInputs({ coin, transaction, type }: FormProps & { type: TRANSACTION_TYPES }) {
  const portfolio = useGetRPortfolioManualSelected();
  // A refresh while the form is open moves no limit under the person's fingers.
  const [holdings] = useState(portfolio?.holdings);
  const [openedAt] = useState(() => new Date());
  const [inputs, setInputs] = useState(() => startInputs(transaction, openedAt));
  const change = (changed: Partial<Inputs>) => setInputs((current) => ({ ...current, ...changed }));

  const quote = useCoinRecord(inputs.currency === DOLLAR ? undefined : inputs.currency);
  const quotePrice = inputs.currency === DOLLAR ? 1 : getPrice(quote.data);
  const form = readForm(inputs, { type, coin, transaction, holdings, quotePrice });

  // More than the holdings can pay is paid from elsewhere, unless the person then says otherwise.
  const payment = `${form.buyMaximum} ${inputs.amount}`;
  const [lastPayment, setLastPayment] = useState(payment);
  if (payment !== lastPayment) {
    setLastPayment(payment);
    if (form.isAboveBuyMaximum) change({ movesHoldings: false });
  }

  const props: InputProps = { coin, inputs, form, change };
  return {
    isError: form.isError,
    isPriced: form.isPriced,
    data: form.data,
    render: {
      inputAmount: () => <InputAmount {...props} />,
      inputPrice: () => <InputPrice {...props} openedAt={openedAt} quote={quote} quotePrice={quotePrice} />,
      inputTotal: ({ label }: { label: string }) => <InputTotal {...props} label={label} />,
      switchIsExist: ({ text }: { text: 'deduct_$currency_from_holding' | 'add_$currency_to_holding' }) => (
        <SwitchIsExist {...props} text={text} />
      ),
      inputDate: () => <InputDate {...props} openedAt={openedAt} />,
      inputFee: () => <InputFee {...props} />,
      inputNote: () => <InputNote {...props} />,
      inputAirDrop: () => <InputAirDrop {...props} />,
    } satisfies Record<string, (options: never) => ReactElement>,
  };
}
