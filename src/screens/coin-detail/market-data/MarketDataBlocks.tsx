import { Rect } from 'react-native-svg';

import { ContentLoaderContainer } from '@/components/layout/ContentLoaderContainer';
import { NotLoaded } from '@/components/loaded/NotLoaded';

import { useCoinDetail } from '../CoinDetailContext';
import { ListingBlock } from './ListingBlock';
import { MarketCapBlock } from './MarketCapBlock';
import { PriceHistoryBlock } from './PriceHistoryBlock';
import { SupplyBlock } from './SupplyBlock';
import { VolumeBlock } from './VolumeBlock';

/** All market figures of the coin, in brief or in full. */
export function MarketDataBlocks({ isPreview = false }: { isPreview?: boolean }) {
  const { priceStatistics, missing, renew } = useCoinDetail();
  // Asked before the skeleton, since the statistics may be absent in both cases and a failed load
  // would otherwise look like one still going on.
  if (missing.prices) return <NotLoaded onRetry={renew} isPart />;
  // The constant stands further down, which works because it is read at render time, after the
  // module has been evaluated.
  if (!priceStatistics) return skeleton;

  return (
    <>
      <MarketCapBlock isPreview={isPreview} />
      <VolumeBlock isPreview={isPreview} />
      <SupplyBlock isPreview={isPreview} />
      <ListingBlock isPreview={isPreview} />
      <PriceHistoryBlock isPreview={isPreview} />
    </>
  );
}

/** About as high as the figures of a coin without a sale and unlocks. */
const skeleton = (
  <ContentLoaderContainer height={480}>
    <Rect width="48%" height={72} rx={8} />
    <Rect x="52%" width="48%" height={72} rx={8} />
    {[96, 150, 204, 258, 312, 366, 420].map((y) => (
      <Rect key={y} y={y} width="100%" height={20} rx={4} />
    ))}
  </ContentLoaderContainer>
);
