import { MainController } from '@/controllers/MainController';
import { useController } from '@/controllers/useController';
import { FIAT_IMAGES } from '@/core/constants';
import { EnumFiatCurrency } from '@/core/enums';
import type { TFiatCoin } from '@/core/records';
import { useGetRAppCurrencyFiat } from '@/core/store';
import { useFiatCoins } from '@/hooks/useFiatCoins';

import { CurrencyList } from './CurrencyList';

export function FiatTab() {
  const mainController = useController(MainController);

  return (
    <CurrencyList
      coins={useFiatCoins()}
      findCurrencies={findFiatCurrencies}
      chosen={useGetRAppCurrencyFiat().symbol}
      onChoose={({ symbol, price }) => mainController.setFiatCurrency({ symbol, price })}
    />
  );
}

const findFiatCurrencies = (coins: readonly TFiatCoin[]) =>
  Object.values(EnumFiatCurrency).flatMap((symbol) => {
    const coin = coins.find((candidate) => candidate.symbol === symbol);
    return coin ? [{ symbol, name: coin.name, price: coin.price.USD, picture: FIAT_IMAGES[symbol] }] : [];
  });
