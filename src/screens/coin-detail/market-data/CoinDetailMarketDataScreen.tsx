import { useLocale } from '@/i18n';
import { useThemeStyles } from '@/theme';

import { SecondaryScreen } from '../SecondaryScreen';
import { createStyles } from './createStyles';
import { MarketDataBlocks } from './MarketDataBlocks';

export function CoinDetailMarketDataScreen() {
  const styles = useThemeStyles(createStyles);
  const { t } = useLocale();

  return (
    <SecondaryScreen title={t('header.title')} contentStyle={styles.screen}>
      <MarketDataBlocks />
    </SecondaryScreen>
  );
}
