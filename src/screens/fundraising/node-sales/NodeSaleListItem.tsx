import { Currency } from '@/components/coins/Currency';
import { Fact } from '@/components/layout/Fact';
import { CrowdsaleStatus } from '@/core/enums';
import { NOT_AVAILABLE } from '@/core/format';
import type { TNodeSaleListItem } from '@/core/records';
import { useLocale } from '@/i18n';
import { Typography, TypographyTypes } from '@/theme';
import type { Pressed } from '@/core/routeParams';

import { FirstOf, SaleCard } from '../SaleCard';

interface NodeSaleListItemProps {
  data: TNodeSaleListItem;
  status: CrowdsaleStatus;
  onPress: (coin: Pressed) => void;
}

/** A project's node sale: what a node costs and where, and once it is over what it raised. */
export function NodeSaleListItem({ data, status, onPress }: NodeSaleListItemProps) {
  const { t } = useLocale();
  const { name, image, launchpads = [], totalRaise, nodePriceFrom, nodePriceTo } = data;
  const hasPrice = Boolean(nodePriceFrom || nodePriceTo);

  return (
    <SaleCard
      data={data}
      status={status}
      onPress={onPress}
      fact={
        status === CrowdsaleStatus.PAST && (
          <Fact label={t('LIST_ITEM.raise')}>
            <Raise value={totalRaise} />
          </Fact>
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

const Raise = ({ value }: { value: number | undefined }) =>
  value && value > 0 ? (
    <Currency
      value={value}
      isShowCurrencySymbol
      options={{ withLetters: true }}
      type={TypographyTypes.SEMIBOLD14}
      tone="main"
    />
  ) : (
    <Typography type={TypographyTypes.REGULAR14} tone="quiet">
      {NOT_AVAILABLE}
    </Typography>
  );
