import { StyleSheet, View } from 'react-native';

import { CoinPercentChange } from '@/components/coins/CoinPercentChange';
import { readCoinIcon } from '@/components/coins/readCoinIcon';
import { useWriteAmount } from '@/components/coins/useWriteAmount';
import { Touchable } from '@/components/controls/Touchable';
import { CoinsListSkeleton } from '@/components/lists/CoinsListSkeleton';
import { RoundPicture } from '@/components/pictures/RoundPicture';
import type { EnumPeriod } from '@/core/enums';
import { getPrice } from '@/core/format';
import type { TCoinListItem } from '@/core/records';
import type { Pressed } from '@/core/routeParams';
import { StyleGuide, Typography, TypographyTypes } from '@/theme';

interface HomeMostActiveCoinItemProps {
  /** Absent while it is on its way. */
  data?: TCoinListItem;
  period: EnumPeriod;
  onPress: (coin: Pressed) => void;
}

export function HomeMostActiveCoinItem({ data, period, onPress }: HomeMostActiveCoinItemProps) {
  const writeAmount = useWriteAmount();
  if (!data)
    return (
      <View style={styles.skeleton}>
        <CoinsListSkeleton />
      </View>
    );

  const price = getPrice(data);
  const change = typeof data.changePercent === 'number' ? data.changePercent : undefined;
  return (
    <Touchable onPress={() => onPress(data)} style={styles.row}>
      <RoundPicture uri={readCoinIcon(data)} size={32} name={data.symbol || data.name} />
      <View style={StyleGuide.commonStyles.fl1}>
        <Typography type={TypographyTypes.SEMIBOLD14} tone="main" numberOfLines={1}>
          {data.symbol}
        </Typography>
        <Typography type={TypographyTypes.REGULAR12} tone="quiet" numberOfLines={1}>
          {data.name}
        </Typography>
      </View>
      {typeof price === 'number' && (
        <View style={styles.figures}>
          <Typography type={TypographyTypes.SEMIBOLD14} tone="main">
            {writeAmount(price)}
          </Typography>
          <CoinPercentChange coin={data} value={change} period={period} currency="USD" />
        </View>
      )}
    </Touchable>
  );
}

const styles = StyleSheet.create({
  row: { minHeight: 56, flexDirection: 'row', alignItems: 'center', gap: 12, paddingHorizontal: 16 },
  skeleton: { paddingHorizontal: 16 },
  figures: { alignItems: 'flex-end' },
});
