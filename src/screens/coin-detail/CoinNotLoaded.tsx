import { ScrollView, StyleSheet } from 'react-native';

import { EmptyResultComponent } from '@/components/layout/EmptyResultComponent';
import { RefreshControlComponent } from '@/components/lists/RefreshControlComponent';
import { useLocaleGlobal } from '@/i18n';

/** In place of a coin that is unknown or out of reach; a pull asks for it again. */
export function CoinNotLoaded({ onRefresh }: { onRefresh: () => void }) {
  const { t } = useLocaleGlobal({ screen: 'ERROR_SCREEN' });

  return (
    <ScrollView
      contentContainerStyle={styles.content}
      refreshControl={<RefreshControlComponent refreshing={false} onRefresh={onRefresh} />}
    >
      <EmptyResultComponent text="" fullText={t('something_went_wrong')} />
    </ScrollView>
  );
}

const styles = StyleSheet.create({ content: { flexGrow: 1 } });
