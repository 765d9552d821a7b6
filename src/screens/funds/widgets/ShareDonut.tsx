import { StyleSheet, View } from 'react-native';

import type { AllocationPart } from '@/components/pie/calcCoinsAllocation';
import { PieChartComponent } from '@/components/pie/PieChartComponent';
import { formatPercent } from '@/core/format';
import { Typography, TypographyTypes } from '@/theme';

interface ShareDonutProps {
  shares: readonly { name: string; percent: number }[];
  isSmall?: boolean;
}

/** How a fund's deals split, all parts by their names. */
export const ShareDonut = ({ shares, isSmall = false }: ShareDonutProps) => (
  <PieChartComponent
    data={shares.map(({ name, percent }) => ({ key: name, symbol: name, name, price: 1, quantity: percent }))}
    maxMainAssets={shares.length}
    renderSelectedItem={isSmall ? drawSmallCentre : drawCentre}
    {...(isSmall && small)}
  />
);

const drawSmallCentre = ({ name, percent }: AllocationPart) => (
  <View style={styles.centre}>
    <Typography type={TypographyTypes.SEMIBOLD14} tone="main">
      {`${formatPercent(percent)}%`}
    </Typography>
    <Typography type={TypographyTypes.REGULAR12} tone="quiet" textAlign="center">
      {name}
    </Typography>
  </View>
);

const drawCentre = ({ name, percent }: AllocationPart) => (
  <View style={styles.centre}>
    <Typography type={TypographyTypes.SEMIBOLD18} tone="main" textAlign="center">
      {name}
    </Typography>
    <Typography type={TypographyTypes.REGULAR16} tone="quiet">
      {`${formatPercent(percent)}%`}
    </Typography>
  </View>
);

const styles = StyleSheet.create({
  centre: { alignItems: 'center', gap: 4, pointerEvents: 'none' },
});

const small = {
  pie: { innerRadius: 75, outerRadius: 85 },
  pieSize: 180,
  typographyTypeAssetListItem: TypographyTypes.REGULAR12,
  typographyTypeAssetListItemPercent: TypographyTypes.SEMIBOLD12,
};
