import { useNavigation, useRoute, type RouteProp } from '@react-navigation/native';
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';

import { RadioButton } from '@/components/controls/RadioButton';
import { SearchField } from '@/components/controls/SearchField';
import { Touchable } from '@/components/controls/Touchable';
import { ActivityIndicatorComponent } from '@/components/layout/ActivityIndicatorComponent';
import { Faces } from '@/components/loaded/Faces';
import { NothingFound } from '@/components/loaded/NothingFound';
import { GlobalSearchController } from '@/controllers/GlobalSearchController';
import { useController } from '@/controllers/useController';
import type { TCompactCoin, TFiatCoin } from '@/core/records';
import type { RouteParams } from '@/core/routeParams';
import { useFiatCoins } from '@/hooks/useFiatCoins';
import { useSearched } from '@/hooks/useSearched';
import { useLocale, useWords } from '@/i18n';
import { type Colors, StyleGuide, Typography, TypographyTypes, useThemeStyles } from '@/theme';

import { SecondaryScreen } from '../SecondaryScreen';
import { CurrencyPicture } from './CurrencyPicture';
import { findFiatCoins } from './findFiatCoins';

/** Chooses what one side of the converter is counted in. */
export function CoinDetailConverterSelectCoin() {
  const styles = useThemeStyles(createStyles);
  const navigation = useNavigation();
  const { params } = useRoute<RouteProp<RouteParams, 'COIN_DETAIL__CONVERTER_SELECT_COIN'>>();
  const { t } = useLocale();
  const words = useWords();
  const searchController = useController(GlobalSearchController);
  const { coins, hasCoins, input, ...search } = useSearched({ amountDefaultCoins: 25 });
  const fiat = useFiatCoins();
  const foundFiat = findFiatCoins(fiat.data ?? [], input.value);

  useEffect(() => {
    searchController.init();
  }, [searchController]);

  const choose = (key: string, type: 'fiat' | 'coin') => {
    // The list can still be pressed while the screen goes.
    if (!navigation.isFocused()) return;
    params.onSubmit(key, type);
    navigation.goBack();
  };

  const section = (title: string, type: 'fiat' | 'coin', currencies: (TFiatCoin | TCompactCoin)[]) =>
    currencies.length > 0 && (
      <View accessibilityRole="radiogroup" aria-label={title}>
        <Typography type={TypographyTypes.SEMIBOLD16} accessibilityRole="header" style={styles.title}>
          {title}
        </Typography>
        {currencies.map((currency) => (
          <CurrencyRow
            key={currency.key}
            currency={currency}
            isSelected={currency.key === params.defaultCoinKey}
            onPress={() => choose(currency.key, type)}
          />
        ))}
      </View>
    );

  return (
    <SecondaryScreen
      title={t('header.title')}
      contentStyle={styles.list}
      above={<SearchField value={input.value} onChangeText={input.onChange} containerStyle={styles.search} />}
    >
      <Faces of={{ ...fiat, data: foundFiat }} skeleton={<ActivityIndicatorComponent />} isPart>
        {(found) => section(t('fiat_currencies'), 'fiat', found)}
      </Faces>
      <Faces
        of={{ ...search, data: coins }}
        skeleton={hasCoins ? <></> : <ActivityIndicatorComponent />}
        nothing={fiat.data && !foundFiat.length ? <NothingFound text={words.nothingFound} /> : undefined}
        isPart
      >
        {(found) => section(t('crypto_currencies'), 'coin', found)}
      </Faces>
    </SecondaryScreen>
  );
}

interface CurrencyRowProps {
  currency: TFiatCoin | TCompactCoin;
  isSelected: boolean;
  onPress: () => void;
}

function CurrencyRow({ currency, isSelected, onPress }: CurrencyRowProps) {
  const styles = useThemeStyles(createStyles);
  const { name, symbol } = currency;

  return (
    <Touchable onPress={onPress} accessibilityRole="radio" aria-checked={isSelected} style={styles.row}>
      <CurrencyPicture symbol={symbol} icon={'icon' in currency ? currency.icon : undefined} size={32} />
      <View style={StyleGuide.commonStyles.fl1}>
        <Typography type={TypographyTypes.SEMIBOLD14} numberOfLines={1} tone="main">
          {name}
        </Typography>
        <Typography type={TypographyTypes.REGULAR12} numberOfLines={1} tone="quiet">
          {symbol}
        </Typography>
      </View>
      <RadioButton isSelected={isSelected} />
    </Touchable>
  );
}

const createStyles = ({ text }: Colors) =>
  StyleSheet.create({
    search: { marginHorizontal: 16, marginVertical: 8 },
    list: { paddingHorizontal: 16, paddingTop: 8, gap: 24 },
    title: { marginBottom: 8, color: text },
    row: { minHeight: 52, flexDirection: 'row', alignItems: 'center', gap: 12 },
  });
