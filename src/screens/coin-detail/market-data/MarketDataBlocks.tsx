import { ListingBlock } from './ListingBlock';
import { MarketCapBlock } from './MarketCapBlock';
import { PriceHistoryBlock } from './PriceHistoryBlock';
import { SupplyBlock } from './SupplyBlock';
import { VolumeBlock } from './VolumeBlock';

/** All market figures of the coin, in brief or in full. */
export function MarketDataBlocks({ isPreview = false }: { isPreview?: boolean }) {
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
