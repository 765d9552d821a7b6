import { useState } from 'react';

import { ActivityIndicatorComponent } from '@/components/layout/ActivityIndicatorComponent';
import { EmptyResultComponent } from '@/components/layout/EmptyResultComponent';
import { Faces } from '@/components/loaded/Faces';
import { Icon } from '@/components/pictures/Icon';
import { MainController } from '@/controllers/MainController';
import { useController } from '@/controllers/useController';
import { FIAT_IMAGES } from '@/core/constants';
import { EnumFiatCurrency } from '@/core/enums';
import { holdsText } from '@/core/search';
import { useGetRAppCurrencyFiat } from '@/core/store';
import { useFiatCoins } from '@/hooks/useFiatCoins';

import { ChoiceRow } from '../ChoiceRow';
import { CurrencyList } from './CurrencyList';

export function FiatTab() {
  const mainController = useController(MainController);
  const chosen = useGetRAppCurrencyFiat().symbol;
  const fiatCoins = useFiatCoins();
  const [search, setSearch] = useState('');

  return (
    <CurrencyList search={search} onSearch={setSearch}>
      <Faces of={fiatCoins} skeleton={<ActivityIndicatorComponent wrapper={{ type: 'absolute' }} />} isPart>
        {(coins) => {
          const found = Object.values(EnumFiatCurrency)
            .flatMap((symbol) => {
              const coin = coins.find((candidate) => candidate.symbol === symbol);
              return coin ? [{ symbol, name: coin.name, price: coin.price.USD }] : [];
            })
            .filter(({ symbol, name }) => holdsText(search, symbol, name));
          if (!found.length && search) return <EmptyResultComponent text={search} />;

          return found.map(({ symbol, name, price }) => (
            <ChoiceRow
              key={symbol}
              picture={<Icon name={FIAT_IMAGES[symbol]} size={32} />}
              title={symbol}
              subtitle={name}
              isSelected={symbol === chosen}
              onPress={() => mainController.setFiatCurrency({ symbol, price })}
            />
          ));
        }}
      </Faces>
    </CurrencyList>
  );
}
