import { StackActions, useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import Animated, {
  Extrapolation,
  interpolate,
  useAnimatedStyle,
  type SharedValue,
} from 'react-native-reanimated';

import { Touchable } from '@/components/controls/Touchable';
import { RoundPicture } from '@/components/pictures/RoundPicture';
import type { TCoinDetail } from '@/core/records';
import { RouteNames } from '@/core/routes';
import { useRGetRCoinsCategories } from '@/core/store';
import { useOpenCoin } from '@/hooks/useOpenCoin';
import { Typography, TypographyTypes, useThemeStyles, type Colors } from '@/theme';

interface DropHuntingDetailCoinInfoProps {
  coin: TCoinDetail;
  /** How far the page is scrolled. */
  translationY: SharedValue<number>;
  /** The small form for the header, which appears once the large one has left. */
  isHeader?: boolean;
}

/** Whose activity it is. */
export const DropHuntingDetailCoinInfo = ({ isHeader, ...props }: DropHuntingDetailCoinInfoProps) =>
  isHeader ? <HeaderForm {...props} /> : <FullForm {...props} />;

function HeaderForm({ coin, translationY }: DropHuntingDetailCoinInfoProps) {
  const styles = useThemeStyles(createStyles);
  const fade = useAnimatedStyle(() => ({
    opacity: interpolate(translationY.get(), [GONE, GONE * 1.5], [0, 1], Extrapolation.CLAMP),
  }));
  return (
    <Animated.View style={[styles.header, fade]} aria-hidden>
      <RoundPicture uri={coin.image?.x60} size={24} name={coin.name} />
      <Typography type={TypographyTypes.SEMIBOLD16} numberOfLines={1} tone="main" style={styles.shrinking}>
        {coin.name}
      </Typography>
    </Animated.View>
  );
}

function FullForm({ coin }: DropHuntingDetailCoinInfoProps) {
  const styles = useThemeStyles(createStyles);
  const navigation = useNavigation();
  const openCoin = useOpenCoin();
  const categories = useRGetRCoinsCategories();
  const { name, symbol, image, category, categoryId } = coin;

  const openCategory = () => {
    const slug = categories.find(({ id }) => id === categoryId)?.slug;
    if (!slug || !navigation.isFocused()) return;
    navigation.dispatch(
      StackActions.push(RouteNames.COINS_CATEGORIES_STACK, {
        screen: RouteNames.COINS_CATEGORIES__CATEGORIES,
        params: { slug },
      }),
    );
  };

  return (
    <View style={styles.row}>
      {/* The name beside it opens the same. */}
      <Touchable onPress={() => openCoin(coin)} aria-hidden focusable={false}>
        <RoundPicture uri={image?.x60} size={48} name={name} />
      </Touchable>
      <View style={styles.column}>
        <Touchable onPress={() => openCoin(coin)}>
          <Typography type={TypographyTypes.SEMIBOLD20} tone="main" accessibilityRole="header">
            {name}
            {typeof symbol === 'string' && (
              <Typography type={TypographyTypes.REGULAR14} tone="quiet">
                {` ${symbol}`}
              </Typography>
            )}
          </Typography>
        </Touchable>
        {category ? (
          <Touchable onPress={openCategory} touchMargin={10} style={styles.category}>
            <Typography type={TypographyTypes.REGULAR12} tone="main">
              {category}
            </Typography>
          </Touchable>
        ) : null}
      </View>
    </View>
  );
}

/** The height at which the name has scrolled away. */
const GONE = 70;

const createStyles = ({ field }: Colors) =>
  StyleSheet.create({
    header: { height: 40, flexDirection: 'row', alignItems: 'center', gap: 8 },
    shrinking: { flexShrink: 1 },
    row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
    // Keeps room for the category, which is loaded a little later than the name.
    column: { flex: 1, minHeight: 53, alignItems: 'flex-start', gap: 6 },
    category: { paddingHorizontal: 10, paddingVertical: 4, borderRadius: 12, backgroundColor: field },
  });
