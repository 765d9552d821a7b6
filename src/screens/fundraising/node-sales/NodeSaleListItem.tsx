/*
 * Draws one node sale as a sale card, with the node price and the launchpad as its facts. A sale
 * that is over also gets the raised sum, handed to the card apart from the other facts.
 */
import { Currency } from '@/components/coins/Currency';
import { useWriteAmount } from '@/components/coins/useWriteAmount';
import { Fact } from '@/components/layout/Fact';
import { CrowdsaleStatus } from '@/core/enums';
import type { TNodeSaleListItem } from '@/core/records';
import type { Pressed } from '@/core/routeParams';
import { useLocale } from '@/i18n';
import { Typography, TypographyTypes } from '@/theme';

import { FirstOf, SaleCard } from '../SaleCard';

interface NodeSaleListItemProps {
  data: TNodeSaleListItem;
  status: CrowdsaleStatus;
  onPress: (coin: Pressed) => void;
}

/** A project's node sale: what a node costs and where, and once it is over what it raised. */
export function NodeSaleListItem({ data, status, onPress }: NodeSaleListItemProps) {
  const { t } = useLocale();
  const write = useWriteAmount();
  const { name, image, launchpads = [], totalRaise, nodePriceFrom, nodePriceTo } = data;
  // A bound of 0 counts as missing. From 100 to 200 reads as a range; from 0 to 200 shows 200
  // alone; with neither bound the fact is left out.
  const hasPrice = Boolean(nodePriceFrom || nodePriceTo);

  // A raise of 0 is turned into undefined, so that it is written like an unknown sum and not as an
  // amount of zero. Where no launchpad is named, the project's own name and image are put into a
  // list of one, so `FirstOf` draws both cases alike.
  return (
    <SaleCard
      data={data}
      status={status}
      onPress={onPress}
      fact={
        status === CrowdsaleStatus.PAST && (
          <Fact label={t('LIST_ITEM.raise')}>{write(totalRaise || undefined, { withLetters: true })}</Fact>
        )
      }
    >
      {hasPrice && (
        <Fact place="end" label={t('LIST_ITEM.node_price')}>
          {nodePriceFrom && nodePriceTo ? (
            <Typography type={TypographyTypes.SEMIBOLD14} tone="accent">
              {`$${nodePriceFrom} - $${nodePriceTo}`}
            </Typography>
          ) : (
            <Currency
              value={nodePriceFrom || nodePriceTo}
              isShowCurrencySymbol
              type={TypographyTypes.SEMIBOLD14}
              tone="accent"
            />
          )}
        </Fact>
      )}
      <Fact place="end" label={t('LIST_ITEM.launchpad')}>
        {/* Without one, the project sells by itself. */}
        <FirstOf all={launchpads.length ? launchpads : [{ name, image }]} />
      </Fact>
    </SaleCard>
  );
}
