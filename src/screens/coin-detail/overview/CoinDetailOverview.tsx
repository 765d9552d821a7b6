import { ScrollView, StyleSheet, View } from 'react-native';

import { BottomSafeArea } from '@/components/BottomSafeArea';
import { Currency } from '@/components/Currency';
import { RefreshControlComponent } from '@/components/RefreshControlComponent';
import { StyleGuide, Typography, TypographyTypes, useThemeStyles } from '@/theme';

import { useCoinDetail } from '../CoinDetailContext';
import { isPriced } from '../isPriced';

export function CoinDetailOverview() {
  const styles = useThemeStyles(createStyles);
  const { data, updateCoinInfo } = useCoinDetail();
  if (!data) return null;

  return (
    <ScrollView refreshControl={<RefreshControlComponent refreshing={false} onRefresh={updateCoinInfo} />}>
      <View style={styles.column}>
        {isPriced(data) && (
          <View>
            <Typography type={TypographyTypes.REGULAR16} style={styles.name}>
              {data.name}
            </Typography>
            <Currency
              value={data.price?.USD}
              isShowCurrencySymbol
              type={TypographyTypes.SEMIBOLD32}
              style={styles.price}
            />
          </View>
        )}
      </View>
      <BottomSafeArea />
    </ScrollView>
  );
}

const createStyles = (isDark: boolean) => {
  const { palette } = StyleGuide;
  return StyleSheet.create({
    column: { paddingHorizontal: 16, paddingTop: 16, gap: 32 },
    name: { color: isDark ? palette.Darkmood_Content_secondary : palette.Lightmood_Content_Secondary },
    price: { color: isDark ? palette.Darkmood_Content_primary : palette.Lightmood_Content_Primary },
  });
};
