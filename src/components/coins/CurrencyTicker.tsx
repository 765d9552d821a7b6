import { StyleSheet, View } from 'react-native';

import { MainController } from '@/controllers/MainController';
import { useController } from '@/controllers/useController';
import { analyticsLogEvent, EnumAnalyticsEventType } from '@/core/analytics';
import { RouteNames } from '@/core/routes';
import {
  useGetIsRAppCurrencyTypeCrypto,
  useGetRAppCurrencyCrypto,
  useGetRAppCurrencyFiat,
} from '@/core/store';
import { type Colors, useThemeStyles } from '@/theme';

import { CurrencyButton } from './CurrencyButton';

/** Switches all amounts of the app between the chosen fiat currency and the chosen crypto currency. */
export function CurrencyTicker({ screen }: { screen?: string }) {
  const styles = useThemeStyles(createStyles);
  const mainController = useController(MainController);
  const fiat = useGetRAppCurrencyFiat();
  const crypto = useGetRAppCurrencyCrypto();
  const isCrypto = useGetIsRAppCurrencyTypeCrypto();

  const toggle = () => {
    mainController.toggleAppCurrencyType();
    if (screen === RouteNames.TABS_COINS) {
      analyticsLogEvent(EnumAnalyticsEventType.TAB_COINS_FILTER_CURRENCY_TOGGLE);
    }
  };

  return (
    <View style={styles.box} role="radiogroup">
      <CurrencyButton currency={fiat.symbol} isSelected={!isCrypto} onPress={toggle} />
      <CurrencyButton currency={crypto.symbol} isSelected={isCrypto} onPress={toggle} />
    </View>
  );
}

const createStyles = ({ field }: Colors) =>
  StyleSheet.create({
    box: {
      flexDirection: 'row',
      alignItems: 'center',
      padding: 2,
      borderRadius: 20,
      backgroundColor: field,
    },
  });
