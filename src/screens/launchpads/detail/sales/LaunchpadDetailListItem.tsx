import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { useWriteDollars } from '@/components/coins/useWriteDollars';
import { TouchableScaleAnimated } from '@/components/controls/TouchableScaleAnimated';
import { CrowdsaleType, LaunchpadDetailTabType } from '@/core/enums';
import { formatRecentDay, getPrice, NOT_AVAILABLE } from '@/core/format';
import { useLocale } from '@/i18n';
import { StyleGuide, Typography, TypographyTypes, useThemeStyles, type Colors } from '@/theme';

import { ColoredGreenATH } from '../ColoredGreenATH';
import type { TLaunchpadSaleRow } from '../launchpadSales';
import { SaleCoin } from '../SaleCoin';

interface LaunchpadDetailListItemProps {
  item: TLaunchpadSaleRow;
  type: LaunchpadDetailTabType;
  onPress: (item: TLaunchpadSaleRow) => void;
}

/** A coin that was, is or will be sold on a launchpad, with what matters then. */
export function LaunchpadDetailListItem({ item, type, onPress }: LaunchpadDetailListItemProps) {
  const styles = useThemeStyles(createStyles);
  const { t } = useLocale();
  const write = useWriteDollars();
  const { coin, crowdsale, crowdsaleValue } = item;
  const date = type === LaunchpadDetailTabType.upcoming ? crowdsale.start : crowdsale.end;

  const amountOf = (value: number | null | undefined) =>
    value ? (
      <Typography type={TypographyTypes.Label_14_SB} tone="main">
        {write(value, { withLetters: true })}
      </Typography>
    ) : (
      <Typography type={TypographyTypes.Label_14_R} tone="quiet">
        {NOT_AVAILABLE}
      </Typography>
    );
  const roiOf = (value: number | null) => (
    <ColoredGreenATH
      type={value === null ? TypographyTypes.Label_14_R : TypographyTypes.Label_14_SB}
      value={value}
    />
  );

  return (
    <TouchableScaleAnimated onPress={() => onPress(item)} style={styles.card}>
      <View style={[styles.line, styles.head]}>
        <Fact label={t(`LIST_ITEM.${dateLabels[type]}`)}>
          <Typography type={TypographyTypes.Label_14_SB} tone={date ? 'main' : 'quiet'}>
            {date ? formatRecentDay(date) : 'TBA'}
          </Typography>
        </Fact>
        <Fact label={t('LIST_ITEM.raised')}>{amountOf(crowdsaleValue.totalRaise)}</Fact>
      </View>
      <View style={styles.line}>
        <SaleCoin coin={coin} />
        <Typography
          type={TypographyTypes.Label_12_R}
          tone="main"
          style={[styles.pill, styles[tintOf(crowdsale.type)]]}
        >
          {crowdsale.type}
        </Typography>
      </View>
      {type === LaunchpadDetailTabType.past ? (
        <View style={styles.line}>
          <View style={styles.column}>
            <Fact label={t('LIST_ITEM.sale_price')}>{amountOf(crowdsale.price?.USD)}</Fact>
            <Fact label={t('LIST_ITEM.price')}>{amountOf(getPrice(coin))}</Fact>
          </View>
          <View style={[styles.column, styles.returns]}>
            <Fact label={t('LIST_ITEM.roi')}>{roiOf(crowdsaleValue.roi)}</Fact>
            <Fact label={t('LIST_ITEM.ath_roi')}>{roiOf(crowdsaleValue.athRoi)}</Fact>
          </View>
        </View>
      ) : (
        <View style={styles.line}>
          <Fact label={t('LIST_ITEM.sale_price')}>{amountOf(crowdsale.price?.USD)}</Fact>
          <Fact label={t('LIST_ITEM.initial_cap')}>{amountOf(coin.initialMarketCap)}</Fact>
        </View>
      )}
    </TouchableScaleAnimated>
  );
}

function Fact({ label, children }: { label: string; children: ReactNode }) {
  return (
    <View style={fact.line}>
      <Typography type={TypographyTypes.Label_14_R} tone="quiet">
        {label}
      </Typography>
      {children}
    </View>
  );
}

const fact = StyleSheet.create({ line: { flexDirection: 'row', flexWrap: 'wrap', gap: 4 } });

const dateLabels = { past: 'date', active: 'till', upcoming: 'when' } as const;

const tintOf = (type: CrowdsaleType) =>
  type === CrowdsaleType.NODE_SALE
    ? 'nodeSale'
    : type === CrowdsaleType.Launchpool
      ? 'launchpool'
      : 'tokenSale';

const createStyles = ({ isDark, card, border }: Colors) => {
  const { palette } = StyleGuide;
  const scheme = isDark ? 'DM' : 'LM';
  return StyleSheet.create({
    card: {
      gap: 12,
      marginHorizontal: 16,
      marginBottom: 12,
      padding: 12,
      borderRadius: 10,
      borderWidth: isDark ? 0 : 1,
      borderColor: border,
      backgroundColor: card,
    },
    line: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 12 },
    head: { flexWrap: 'wrap', rowGap: 4, paddingBottom: 10, borderBottomWidth: 1, borderColor: border },
    pill: { paddingVertical: 3, paddingHorizontal: 8, borderRadius: 10, overflow: 'hidden' },
    nodeSale: { backgroundColor: palette[`${scheme}_Color/Content/Deep Purple 25`] },
    launchpool: { backgroundColor: palette[`${scheme}_Color/Content/Soft Peach 30`] },
    tokenSale: { backgroundColor: palette[`${scheme}_Color/Content/Sky Blue 40`] },
    column: { flexShrink: 1, gap: 8 },
    returns: { alignItems: 'flex-end' },
  });
};
