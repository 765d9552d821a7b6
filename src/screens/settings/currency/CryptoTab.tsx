import { MainController } from '@/controllers/MainController';
import { useController } from '@/controllers/useController';
import { CRYPTO_IMAGES } from '@/core/constants';
import { EnumCryptoCurrency } from '@/core/enums';
import type { TCompactCoin } from '@/core/records';
import { useGetRAppCurrencyCrypto } from '@/core/store';
import { useCompactCoins } from '@/hooks/useCompactCoins';

import { CurrencyList, type Currency } from './CurrencyList';

export function CryptoTab() {
  const mainController = useController(MainController);

  const choose = ({ symbol, price }: Currency) => {
    mainController.setCryptoCurrency({ symbol, price });
    mainController.toggleAppCurrencyType();
  };

  return (
    <CurrencyList
      coins={useCompactCoins()}
      findCurrencies={findCryptoCurrencies}
      chosen={useGetRAppCurrencyCrypto().symbol}
      onChoose={choose}
    />
  );
}

const findCryptoCurrencies = (coins: readonly TCompactCoin[]) =>
  Object.values(EnumCryptoCurrency).flatMap((symbol) => {
    const coin = coins.find((candidate) => candidate.symbol === symbol);
    return coin ? [{ symbol, name: names[symbol], price: coin.price, picture: CRYPTO_IMAGES[symbol] }] : [];
  });

const names: Record<EnumCryptoCurrency, string> = {
  BTC: 'Bitcoin',
  ETH: 'Ethereum',
  USDT: 'Tether',
  USDC: 'USD Coin',
};
