import { useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';

import { SearchField } from '@/components/controls/SearchField';
import { ActivityIndicatorComponent } from '@/components/layout/ActivityIndicatorComponent';
import { BottomSafeArea } from '@/components/layout/BottomSafeArea';
import { EmptyResultComponent } from '@/components/layout/EmptyResultComponent';
import { listKeyboard } from '@/components/lists/listKeyboard';
import { Faces } from '@/components/loaded/Faces';
import { Icon } from '@/components/pictures/Icon';
import { holdsText } from '@/core/search';
import type { Loaded } from '@/hooks/loaded';
import type { ImageName } from '@/theme';

import { ChoiceRow } from '../ChoiceRow';

export type Currency = { symbol: string; name: string; price: number; picture: ImageName };

interface CurrencyListProps<Coin> {
  /** Only with its price can a currency be chosen: no amount of the app could be shown in it. */
  coins: Loaded<Coin[]>;
  findCurrencies: (coins: readonly Coin[]) => Currency[];
  chosen: string;
  onChoose: (currency: Currency) => void;
}

/** The search stays in place while the currencies scroll below it. */
export function CurrencyList<Coin>({ coins, findCurrencies, chosen, onChoose }: CurrencyListProps<Coin>) {
  const [search, setSearch] = useState('');

  return (
    <>
      <SearchField value={search} onChangeText={setSearch} containerStyle={styles.search} />
      <ScrollView {...listKeyboard} contentContainerStyle={styles.rows}>
        <Faces of={coins} skeleton={<ActivityIndicatorComponent wrapper={{ type: 'absolute' }} />} isPart>
          {(known) => {
            const found = findCurrencies(known).filter(({ symbol, name }) => holdsText(search, symbol, name));
            if (!found.length && search) return <EmptyResultComponent text={search} />;

            return found.map((currency) => (
              <ChoiceRow
                key={currency.symbol}
                picture={<Icon name={currency.picture} size={32} />}
                title={currency.symbol}
                subtitle={currency.name}
                isSelected={currency.symbol === chosen}
                onPress={() => onChoose(currency)}
              />
            ));
          }}
        </Faces>
        <BottomSafeArea />
      </ScrollView>
    </>
  );
}

const styles = StyleSheet.create({
  search: { marginHorizontal: 16, marginTop: 12, marginBottom: 4 },
  rows: { flexGrow: 1, paddingHorizontal: 16 },
});
