import { useState, type ReactElement } from 'react';

import { Input } from '@/components/controls/Input';
import { PortfolioManualController } from '@/controllers/PortfolioManualController';
import { useController } from '@/controllers/useController';
import type { TRANSACTION_TYPES } from '@/core/enums';
import { getPrice } from '@/core/format';
import type { TCoinListItem, TPortfolioManualTransactionDetail } from '@/core/records';
import { useGetRPortfolioManual } from '@/core/store';
import { useLoaded } from '@/hooks/useLoaded';
import { useLocale } from '@/i18n';
import { useColors, Typography, TypographyTypes } from '@/theme';

import {
  DOLLAR,
  PORTFOLIO_MANUAL_TRANSACTION_CURRENCY_READABLE as tickers,
  type QuoteCurrency,
} from '../currencies';
import { useCoinRecord } from '../useCoinRecord';
import { InputAirDrop } from './InputAirDrop';
import { InputAmount } from './InputAmount';
import { InputDate } from './InputDate';
import { InputFee } from './InputFee';
import { InputPrice } from './InputPrice';
import type { InputProps } from './InputProps';
import { readForm, startInputs, type Inputs } from './readForm';
import { SwitchRow } from './SwitchRow';

export type FormProps = {
  /** Absent for a first purchase, which gets a portfolio of its own. */
  portfolioId: number | undefined;
  coin: TCoinListItem;
  /** The one that is edited. */
  transaction?: TPortfolioManualTransactionDetail;
};

/** What the forms of all transactions have in common. Each form puts the inputs that it needs in its own order. */
export function useCommonInputs({
  portfolioId,
  coin,
  transaction,
  type,
}: FormProps & { type: TRANSACTION_TYPES }) {
  const portfolio = useGetRPortfolioManual(portfolioId);
  // A refresh while the form is open must not change the limits of what somebody is typing.
  const [holdings] = useState(portfolio?.holdings);
  const [inputs, setInputs] = useState(() => startInputs(transaction));
  const change = (changed: Partial<Inputs>) => setInputs((current) => ({ ...current, ...changed }));

  const isTrade = type === 'BUY' || type === 'SELL';
  const prices = usePrices(coin.key, inputs.currency, isTrade ? inputs.date : undefined);
  const { quotePrice, past } = prices;
  const form = readForm(inputs, { type, coin, transaction, holdings, quotePrice, past });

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
    data: { ...form.data, portfolioId },
    render: {
      inputAmount: () => <InputAmount {...props} />,
      inputPrice: () => <InputPrice {...props} prices={prices} />,
      inputTotal: ({ label }: { label: string }) => <InputTotal {...props} label={label} />,
      switchIsExist: ({ text }: { text: 'deduct_$currency_from_holding' | 'add_$currency_to_holding' }) => (
        <SwitchIsExist {...props} text={text} />
      ),
      inputDate: () => <InputDate {...props} />,
      inputFee: () => <InputFee {...props} />,
      inputNote: () => <InputNote {...props} />,
      inputAirDrop: () => <InputAirDrop {...props} />,
    } satisfies Record<string, (options: never) => ReactElement>,
  };
}

/** What the currency of a trade costs, and what that and the coin cost at another time than now. All in dollars. */
function usePrices(coinKey: string, currency: QuoteCurrency, date: Date | undefined) {
  const quoteKey = currency === DOLLAR ? undefined : currency;
  const quote = useCoinRecord(quoteKey);
  const coinThen = usePriceAt(coinKey, date);
  const quoteThen = usePriceAt(quoteKey, date);

  return {
    quotePrice: quoteKey ? getPrice(quote.data) : 1,
    past: date && { coinPrice: coinThen.data, quotePrice: quoteKey ? quoteThen.data : 1 },
    isLoading: quote.isLoading || coinThen.isLoading || quoteThen.isLoading,
    isFailed: quote.isFailed || quoteThen.isFailed,
    refresh: async () => void (await Promise.all([quote.refresh(), quoteThen.refresh()])),
  };
}

/** 0 when nobody knows. */
function usePriceAt(coinKey: string | undefined, date: Date | undefined) {
  const controller = useController(PortfolioManualController);
  const time = date?.getTime() ?? 0;
  return useLoaded(
    coinKey && date && ['coinPriceHistory', coinKey, time],
    async () => (await controller.getCoinPriceHistory(coinKey ?? '', time))?.price ?? 0,
  );
}

/** What is paid or received in the whole. */
function InputTotal({ inputs, form, label }: InputProps & { label: string }) {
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

interface SwitchIsExistProps extends InputProps {
  text: 'deduct_$currency_from_holding' | 'add_$currency_to_holding';
}

/** Whether the money of the trade is settled with the holdings. */
function SwitchIsExist({ inputs, form, change, text }: SwitchIsExistProps) {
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

function InputNote({ inputs, change }: InputProps) {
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
