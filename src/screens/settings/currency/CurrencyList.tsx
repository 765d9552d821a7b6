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

const styles = StyleSheet.create({
  search: { marginHorizontal: 16, marginTop: 12, marginBottom: 4 },
  rows: { flexGrow: 1, paddingHorizontal: 16 },
});
