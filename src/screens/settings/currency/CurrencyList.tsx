import type { ReactNode } from 'react';
import { ScrollView, StyleSheet } from 'react-native';

import { SearchField } from '@/components/controls/SearchField';
import { BottomSafeArea } from '@/components/layout/BottomSafeArea';
import { KAV } from '@/components/layout/KAV';

interface CurrencyListProps {
  search: string;
  onSearch: (text: string) => void;
  children: ReactNode;
}

/** The frame of both tabs: the search stays in place while the currencies scroll below it. */
export function CurrencyList({ search, onSearch, children }: CurrencyListProps) {
  return (
    <KAV>
      <SearchField value={search} onChangeText={onSearch} containerStyle={styles.search} />
      <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.rows}>
        {children}
        <BottomSafeArea />
      </ScrollView>
    </KAV>
  );
}

/** Whether the typed text, blanks and all, stands in the symbol or the name. */
export function isMatch({ symbol, name }: { symbol: string; name: string }, search: string) {
  const wanted = search.toLowerCase();
  return symbol.toLowerCase().includes(wanted) || name.toLowerCase().includes(wanted);
}

const styles = StyleSheet.create({
  search: { marginHorizontal: 16, marginTop: 12, marginBottom: 4 },
  rows: { flexGrow: 1, paddingHorizontal: 16 },
});
