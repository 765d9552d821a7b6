import { StyleSheet, View } from 'react-native';

import { Touchable } from '@/components/controls/Touchable';
import { Card } from '@/components/layout/Card';
import { SectionTitle } from '@/components/layout/SectionTitle';
import type { TCoinDetail } from '@/core/records';
import { useLocale } from '@/i18n';
import { Typography, TypographyTypes } from '@/theme';

import { MarketDataBlocks } from '../market-data/MarketDataBlocks';
import { PriceRange } from '../market-data/PriceRange';

interface CoinDetailMarketDataProps {
  coin: TCoinDetail;
  onNavigateToMarketData: () => void;
}

/** The market figures in brief. */
export function CoinDetailMarketData({ coin, onNavigateToMarketData }: CoinDetailMarketDataProps) {
  const { t } = useLocale();

  return (
    <View>
      <SectionTitle text={t('COIN_DETAIL_MARKET_DATA.title')} />
      <Card>
        <PriceRange coin={coin} />
        <View style={styles.blocks}>
          <MarketDataBlocks isPreview />
        </View>
        <Touchable onPress={onNavigateToMarketData} touchMargin={15} style={styles.all}>
          <Typography type={TypographyTypes.SEMIBOLD14} tone="accent">
            {t('COIN_DETAIL_MARKET_DATA.view_all')}
          </Typography>
        </Touchable>
      </Card>
    </View>
  );
}

const styles = StyleSheet.create({
  blocks: { marginTop: 20 },
  all: { alignSelf: 'center', marginTop: 16 },
});
