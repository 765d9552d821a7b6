/*
 * Lists the coins that the route brings along and lets one be chosen as the filter for
 * transactions. Typing narrows the list in memory, with no request from here. A press hands the
 * coin to the controller and goes back, so the choice travels through the controller and not as a
 * result of the navigation.
 */
import { useRoute, type RouteProp } from '@react-navigation/native';
import { useState } from 'react';
import { Keyboard, StyleSheet } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

import { Input } from '@/components/controls/Input';
import { Touchable } from '@/components/controls/Touchable';
import { BottomSafeArea } from '@/components/layout/BottomSafeArea';
import { Header } from '@/components/layout/Header';
import { ScreenContainer } from '@/components/layout/ScreenContainer';
import { FlashList } from '@/components/lists/FlashList';
import { listKeyboard } from '@/components/lists/listKeyboard';
import { RoundPicture } from '@/components/pictures/RoundPicture';
import { PortfolioTrackerController } from '@/controllers/PortfolioTrackerController';
import { useController } from '@/controllers/useController';
import type { TPortfolioTrackerTransactionCoin } from '@/core/records';
import type { RouteParams } from '@/core/routeParams';
import { holdsText } from '@/core/search';
import { useGoBack } from '@/hooks/useGoBack';
import { useLocale } from '@/i18n';
import { type Colors, StyleGuide, Typography, TypographyTypes, useThemeStyles } from '@/theme';

type Params = RouteProp<RouteParams, 'PORTFOLIO_TRACKER__TRANSACTIONS_SELECT_COIN'>;

/** The coin whose transactions are listed. */
export default function PortfolioTrackerTransactionSelectCoin() {
  const goBack = useGoBack();
  const { t } = useLocale();
  const styles = useThemeStyles(createStyles);
  const controller = useController(PortfolioTrackerController);
  // The screen has to be opened with its coins as a parameter: without parameters this line would
  // throw.
  const { coins } = useRoute<Params>().params;
  const [search, setSearch] = useState('');
  // A search of nothing but spaces counts as empty and shows all coins. Otherwise the match runs
  // on the entry's text, not on the symbol and name that the row displays, and the order of coins
  // is kept.
  const found = search.trim() ? coins.filter(({ text }) => holdsText(search, text)) : coins;

  // Passes on the whole entry, text and value together, not just the value that is displayed.
  const choose = (coin: TPortfolioTrackerTransactionCoin) => {
    // The input takes the focus as soon as the screen opens, so the keyboard may still be up when
    // a coin is pressed. It is put away before the screen is left.
    Keyboard.dismiss();
    // Comes before goBack, so that the choice is already made when the previous screen shows
    // again.
    controller.setPortfolioTrackerTransactionsSelectCoin(coin);
    goBack();
  };

  // The name is nested in the symbol's text, which makes them a single line: when room is short,
  // the end of the name is cut first and the symbol stays readable.
  return (
    <ScreenContainer>
      <SafeAreaView edges={['top']} style={StyleGuide.commonStyles.fl1}>
        <Header left={{ goBack: true, title: t('header.title') }} />
        <Input
          placeholder={t('search.placeholder')}
          value={search}
          onChangeText={setSearch}
          autoFocus
          containerStyle={styles.search}
        />
        <FlashList
          {...listKeyboard}
          data={found}
          renderItem={({ item }) => (
            <Touchable onPress={() => choose(item)} style={styles.row}>
              <RoundPicture uri={item.value.icon} size={30} name={item.value.symbol} />
              <Typography type={TypographyTypes.SEMIBOLD17} tone="main" numberOfLines={1} style={styles.name}>
                {item.value.symbol}
                <Typography type={TypographyTypes.REGULAR17} tone="quiet">
                  {` ${item.value.name}`}
                </Typography>
              </Typography>
            </Touchable>
          )}
          ListFooterComponent={BottomSafeArea}
        />
      </SafeAreaView>
    </ScreenContainer>
  );
}

/**
 * The rows have a minimum height and no fixed one, so larger text can stretch them. flexShrink
 * lets a long name give way to the picture instead of running out of the row.
 */
const createStyles = ({ border }: Colors) =>
  StyleSheet.create({
    search: { padding: 16, paddingTop: 8 },
    row: {
      minHeight: 54,
      flexDirection: 'row',
      alignItems: 'center',
      gap: 12,
      marginHorizontal: 16,
      borderBottomWidth: 1,
      borderColor: border,
    },
    name: { flexShrink: 1 },
  });
