import { StyleSheet, View } from 'react-native';

import { ChoiceChip } from '@/components/controls/ChoiceChip';
import { ActivityIndicatorComponent } from '@/components/layout/ActivityIndicatorComponent';
import { NotLoaded } from '@/components/loaded/NotLoaded';
import { analyticsLogEvent, EnumAnalyticsEventType } from '@/core/analytics';
import type { Loaded } from '@/hooks/loaded';
import { useLocale } from '@/i18n';

import { PORTFOLIO_MANUAL_TRANSACTION_CURRENCY_READABLE as tickers, quoteCurrencies } from '../currencies';
import type { InputProps } from './InputProps';
import { NumberInput } from './NumberInput';
import { isNumber, writePrice } from './numberTexts';
import { UnitPicker } from './UnitPicker';

interface InputPriceProps extends InputProps {
  /** Of the coin and its quote currency, now and at the date of the trade. */
  prices: Pick<Loaded<unknown>, 'isLoading' | 'isFailed' | 'refresh'>;
}

export function InputPrice({ coin, inputs, form, change, prices }: InputPriceProps) {
  const { t } = useLocale();
  const { currency } = inputs;
  // A coin isn't traded for itself, but an old trade may say so.
  const offered = quoteCurrencies.filter((key) => key !== coin.key || key === currency);
  const isMissing = form.isRateUnknown || !form.marketPrice;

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

  const error = !isNumber(form.price)
    ? t('input.price.error.must_be_number')
    : form.isRateUnknown && !prices.isLoading && !prices.isFailed
      ? t('input.price.error.no_rate_of_$currency', { currency: tickers[currency] })
      : undefined;

  return (
    <View>
      <NumberInput
        label={t('input.price.label')}
        labelRight={
          <View style={styles.chips} accessibilityRole="radiogroup">
            {form.marketPrice ? offer('market_price', form.marketPrice) : null}
            {form.datePrice ? offer('date_price', form.datePrice) : null}
            <ActivityIndicatorComponent isVisible={prices.isLoading} />
          </View>
        }
        placeholder={t('input.price.placeholder')}
        value={form.price}
        onChangeText={(price) => change({ price })}
        error={error ? { text: error } : undefined}
        rightRender={() => (
          <UnitPicker
            data={offered.map((value) => ({ value, label: tickers[value] }))}
            selected={currency}
            // The entered price was in the currency before.
            setSelected={(chosen) => change({ currency: chosen, price: undefined })}
          />
        )}
      />
      {prices.isFailed && isMissing && <NotLoaded onRetry={prices.refresh} isPart />}
    </View>
  );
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
