import { StyleSheet, View } from 'react-native';

import { ChoiceChip } from '@/components/controls/ChoiceChip';
import { Input } from '@/components/controls/Input';
import { NotLoaded } from '@/components/loaded/NotLoaded';
import { PortfolioManualController } from '@/controllers/PortfolioManualController';
import { useController } from '@/controllers/useController';
import { analyticsLogEvent, EnumAnalyticsEventType } from '@/core/analytics';
import type { Loaded } from '@/hooks/loaded';
import { useLoaded } from '@/hooks/useLoaded';
import { useLocale } from '@/i18n';

import { PORTFOLIO_MANUAL_TRANSACTION_CURRENCY_READABLE as tickers, quoteCurrencies } from '../currencies';
import type { InputProps } from './InputProps';
import { isNumber, takeComma, writePrice } from './numberTexts';
import { UnitPicker } from './UnitPicker';

interface InputPriceProps extends InputProps {
  openedAt: Date;
  /** The record of the quote currency, and what one unit of it costs. */
  quote: Loaded<unknown>;
  quotePrice?: number;
}

export function InputPrice({ coin, inputs, form, change, openedAt, quote, quotePrice }: InputPriceProps) {
  const { t } = useLocale();
  const { date, currency } = inputs;
  const datePrice = useDatePrice(coin.key, date.getTime() === openedAt.getTime() ? undefined : date);

  const offer = (name: 'market_price' | 'date_price', price: number) => (
    <ChoiceChip
      text={t(name)}
      isChosen={writePrice(price) === form.price}
      onPress={() => {
        analyticsLogEvent(
          EnumAnalyticsEventType.PORTFOLIO_MANUAL_TRANSACTION_ACTION_INPUT_PRICE_HEADER_CLICK,
          [name],
        );
        change({ price });
      }}
    />
  );

  return (
    <View>
      <Input
        label={t('input.price.label')}
        labelRight={
          <View style={styles.chips} accessibilityRole="radiogroup">
            {form.marketPrice ? offer('market_price', form.marketPrice) : null}
            {datePrice && quotePrice ? offer('date_price', datePrice / quotePrice) : null}
          </View>
        }
        placeholder={t('input.price.placeholder')}
        keyboardType="decimal-pad"
        value={form.price}
        onChangeText={(text) => change({ price: takeComma(text) })}
        error={isNumber(form.price) ? undefined : { text: t('input.price.error.must_be_number') }}
        rightRender={() => (
          <UnitPicker
            data={quoteCurrencies.map((value) => ({ value, label: tickers[value] }))}
            selected={currency}
            // The price was one in the currency before.
            setSelected={(chosen) => change({ currency: chosen, price: undefined })}
          />
        )}
      />
      {quote.isFailed && !quotePrice && <NotLoaded onRetry={quote.refresh} isPart />}
    </View>
  );
}

/** What the coin cost in dollars at another moment than now. */
function useDatePrice(coinKey: string, date: Date | undefined) {
  const controller = useController(PortfolioManualController);
  const time = date?.getTime();
  const { data } = useLoaded(time === undefined ? undefined : ['coinPriceHistory', coinKey, time], () =>
    controller.getCoinPriceHistory(coinKey, time ?? 0),
  );
  return data?.price;
}

const styles = StyleSheet.create({
  chips: {
    flexShrink: 1,
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'flex-end',
    gap: 8,
    // In the middle of the label beside them.
    marginTop: -8,
    marginBottom: 8,
  },
});
