import { useState } from 'react';

import { EmptyResultComponent } from '@/components/layout/EmptyResultComponent';
import { Icon } from '@/components/pictures/Icon';
import { MainController } from '@/controllers/MainController';
import { useController } from '@/controllers/useController';
import { CRYPTO_IMAGES } from '@/core/constants';
import { EnumCryptoCurrency } from '@/core/enums';
import { holdsText } from '@/core/search';
import { useGetRAppCurrencyCrypto } from '@/core/store';
import { useCompactCoins } from '@/hooks/useCompactCoins';

import { ChoiceRow } from '../ChoiceRow';
import { CurrencyList } from './CurrencyList';

export function CryptoTab() {
  const mainController = useController(MainController);
  const chosen = useGetRAppCurrencyCrypto().symbol;
  const { data: coins } = useCompactCoins();
  const [search, setSearch] = useState('');

  /** Without a price the amounts of the app could not be shown in it. */
  const choose = (symbol: EnumCryptoCurrency) => {
    const coin = coins?.find((candidate) => candidate.symbol === symbol);
    if (!coin) return;
    mainController.setCryptoCurrency({ symbol, price: coin.price });
    mainController.toggleAppCurrencyType();
  };

  const found = Object.values(EnumCryptoCurrency)
    .map((symbol) => ({ symbol, name: names[symbol] }))
    .filter(({ symbol, name }) => holdsText(search, symbol, name));

  return (
    <CurrencyList search={search} onSearch={setSearch}>
      {found.map(({ symbol, name }) => (
        <ChoiceRow
          key={symbol}
          picture={<Icon name={CRYPTO_IMAGES[symbol]} size={32} />}
          title={symbol}
          subtitle={name}
          isSelected={symbol === chosen}
          onPress={() => choose(symbol)}
        />
      ))}
      {!found.length && <EmptyResultComponent text={search} />}
    </CurrencyList>
  );
}

const names: Record<EnumCryptoCurrency, string> = {
  BTC: 'Bitcoin',
  ETH: 'Ethereum',
  USDT: 'Tether',
  USDC: 'USD Coin',
};
