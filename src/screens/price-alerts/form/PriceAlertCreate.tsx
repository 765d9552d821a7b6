import { useNavigation, useRoute, type RouteProp } from '@react-navigation/native';
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

import { Button } from '@/components/controls/Button';
import { EnumInputType, Input } from '@/components/controls/Input';
import { useOpenCommonFilter } from '@/components/filters/commonFilterScreens';
import { ActivityIndicatorComponent } from '@/components/layout/ActivityIndicatorComponent';
import { BottomSafeArea } from '@/components/layout/BottomSafeArea';
import { Header } from '@/components/layout/Header';
import { ScreenContainer } from '@/components/layout/ScreenContainer';
import { Faces } from '@/components/loaded/Faces';
import { Draft } from '@/controllers/Draft';
import { PriceAlertController } from '@/controllers/PriceAlertController';
import { useController } from '@/controllers/useController';
import { UserController } from '@/controllers/UserController';
import { EnumCurrency } from '@/core/enums';
import type { TPriceAlertTicker } from '@/core/records';
import type { RouteParams } from '@/core/routeParams';
import { RouteNames } from '@/core/routes';
import { useRUserToken } from '@/core/store';
import { useCallbackFromBackgroundAppState } from '@/hooks/useCallbackFromBackgroundAppState';
import { useSaveAndLeave } from '@/hooks/useSaveAndLeave';
import { useLocale } from '@/i18n';
import { showAlert } from '@/platform/alert';
import { type Colors, StyleGuide, Typography, TypographyTypes, useThemeStyles } from '@/theme';

import { useAskToDelete } from '../useAskToDelete';
import { canRepeat } from './alertValues';
import { PriceAlertBtn } from './PriceAlertBtn';
import { PriceAlertCheckBox } from './PriceAlertCheckBox';
import { PriceAlertCoin } from './PriceAlertCoin';
import { PriceAlertInputs } from './PriceAlertInputs';
import { PriceAlertSwitch } from './PriceAlertSwitch';
import { useAlertForm } from './useAlertForm';
import { useDelivery } from './useDelivery';
import { writeAlert } from './writeAlert';

/** Stands among the exchanges for the price over all of them. */
const GLOBAL_AVG = 'GLOBAL_ABG';

const nameOf = ({ baseSymbol, quoteSymbol }: TPriceAlertTicker) => `${baseSymbol}/${quoteSymbol}`;

const say = (message: string) => showAlert('Error', message, [{ text: 'Close' }], { cancelable: false });

/** Makes an alert for a coin, or changes one; of the latter the coin, the source and the type stay. */
export function PriceAlertCreate() {
  const navigation = useNavigation();
  const { key, data: edited } = useRoute<RouteProp<RouteParams, 'PRICE_ALERT_CREATE__CREATING'>>().params;
  const { t } = useLocale();
  const styles = useThemeStyles(createStyles);
  const priceAlertController = useController(PriceAlertController);
  const openFilter = useOpenCommonFilter();
  const askToDelete = useAskToDelete();
  const isRefreshingUser = useUserOfNow();

  const form = useAlertForm(key, edited);
  const { coin, alertType, currency, exchange, ticker, exchanges, tickers } = form;
  const { delivery, togglePush, toggleMail, toggleTelegram } = useDelivery(edited);
  const [isRepeating, setIsRepeating] = useState(edited?.deliveryFreq === 'RECURRING');
  const [note, setNote] = useState(edited?.comment ?? '');
  const [draft] = useState(() => new Draft());
  const { isSaving, saveAndLeave, leave } = useSaveAndLeave({
    // The page on which the coin was chosen closes with the form.
    goOut: () => navigation.getParent()?.goBack(),
  });

  const submit = () => {
    if (!coin.data) return say('Something wrong');
    if (!Object.values(delivery).includes(true)) return say('Select delivery methods');
    if (exchange && !ticker) return showAlert('Error', 'Select Exchange and Pair');

    const pair = exchange && ticker && { exchangeKey: exchange.key, tickerId: ticker.id };
    const alert = writeAlert({ ...form, coinKey: coin.data.key, isRepeating, note, delivery, pair }, edited);
    saveAndLeave(() =>
      edited
        ? priceAlertController.patchPriceAlert(edited.id, alert)
        : priceAlertController.createPriceAlert(alert, draft),
    );
  };

  const selectExchange = () => {
    const averaged = { id: GLOBAL_AVG, name: t('exchange_global_avg'), localIcon: 'global_avg' } as const;
    openFilter(RouteNames.COMMON_FILTER__CHECKBOX, {
      title: t('exchange'),
      data: [averaged, ...(exchanges.data ?? []).map(({ key: id, name }) => ({ id, name }))],
      selectedIds: [exchange?.key ?? GLOBAL_AVG],
      isSearch: true,
      isSelectOnlyOne: true,
      onSubmit: ([id]: string[]) =>
        form.choose(
          id === GLOBAL_AVG
            ? { exchangeKey: undefined, tickerId: undefined, currency: EnumCurrency.USD }
            : { exchangeKey: id, tickerId: undefined },
        ),
    });
  };
  const selectTicker = () =>
    openFilter(RouteNames.COMMON_FILTER__CHECKBOX, {
      title: t('trading_pair'),
      data: tickers.data?.map((one) => ({ id: one.id, name: nameOf(one) })),
      selectedIds: ticker && [ticker.id],
      isSearch: true,
      isSelectOnlyOne: true,
      onSubmit: ([tickerId]: number[]) => form.choose({ tickerId }),
    });
  const selectCurrency = () =>
    openFilter(RouteNames.COMMON_FILTER__CHECKBOX, {
      title: t('select_currency'),
      data: Object.values(EnumCurrency)
        .filter((code) => code !== coin.data?.symbol)
        .map((code) => ({ id: code, name: code })),
      selectedIds: [currency],
      isSelectOnlyOne: true,
      onSubmit: ([code]: EnumCurrency[]) => form.choose({ currency: code }),
    });
  const selectType = () =>
    navigation.navigate(RouteNames.PRICE_ALERT_CREATE__SELECT_TYPE, {
      selectedId: alertType,
      onPress: ({ type }) => form.choose({ alertType: type }),
    });

  return (
    <ScreenContainer>
      <SafeAreaView edges={['top']} style={StyleGuide.commonStyles.fl1}>
        <Header
          left={{
            goBack: true,
            title: t(edited ? 'header.title.edit_price_alert' : 'header.title.add_price_alert'),
          }}
          right={
            edited && {
              btns: [{ source: 'bin', onPress: () => askToDelete(edited.id, leave) }],
            }
          }
        />
        <View style={StyleGuide.commonStyles.fl1}>
          <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.column}>
            <Faces
              of={coin}
              isPart
              skeleton={<ActivityIndicatorComponent wrapper={{ style: styles.coinPlace }} />}
            >
              {(record) => (
                <PriceAlertCoin
                  coin={record}
                  ticker={ticker}
                  globalAvgCurrency={currency}
                  price={form.currentPrice}
                  disable={Boolean(edited)}
                />
              )}
            </Faces>
            <PriceAlertBtn
              label={t('exchange')}
              text={exchange?.name ?? t('exchange_global_avg')}
              missing={edited || exchanges.data ? undefined : exchanges}
              onPress={edited ? undefined : selectExchange}
            />
            {exchange && (
              <PriceAlertBtn
                label={t('trading_pair')}
                text={ticker && nameOf(ticker)}
                missing={edited || tickers.data ? undefined : tickers}
                onPress={edited ? undefined : selectTicker}
              />
            )}
            <PriceAlertBtn
              label={t('alert_type')}
              text={t(`PRICE_ALERT_TYPES.${alertType}.title`)}
              onPress={edited ? undefined : selectType}
            />
            <PriceAlertInputs form={form} />
            {!exchange && (
              <PriceAlertBtn
                label={t('currency')}
                text={currency}
                onPress={edited ? undefined : selectCurrency}
              />
            )}
            {canRepeat(alertType) && (
              <PriceAlertSwitch text={t('repeating')} value={isRepeating} onChange={setIsRepeating} />
            )}
            <Input
              type={EnumInputType.alert}
              placeholder={t('notes')}
              value={note}
              onChangeText={setNote}
              containerStyle={styles.note}
            />
            <View style={styles.delivery}>
              <Typography type={TypographyTypes.SEMIBOLD16} tone="main" accessibilityRole="header">
                {t('delivery_method.title')}
              </Typography>
              <Typography type={TypographyTypes.REGULAR14} tone="quiet">
                {t('delivery_method.subtitle')}
              </Typography>
              <View style={styles.methods}>
                <PriceAlertCheckBox
                  text={t('delivery_method.push')}
                  value={delivery.deliveryPush}
                  onChange={togglePush}
                />
                <PriceAlertCheckBox
                  text={t('delivery_method.email')}
                  value={delivery.deliveryMail}
                  onChange={toggleMail}
                />
                <PriceAlertCheckBox
                  text={t('delivery_method.telegram_bot')}
                  value={delivery.deliveryTg}
                  onChange={toggleTelegram}
                />
              </View>
            </View>
            <Button
              type="blue"
              text={t(edited ? 'btn.submit.save_changes' : 'btn.submit.add_price_alert')}
              loading={isSaving}
              disabled={Object.keys(form.errors).length > 0}
              onPress={submit}
            />
            <BottomSafeArea />
          </ScrollView>
          <ActivityIndicatorComponent isVisible={isRefreshingUser} wrapper={{ type: 'absolute' }} />
        </View>
      </SafeAreaView>
    </ScreenContainer>
  );
}

/** Loads the user again on each return: the messenger may have been connected meanwhile. True while it loads. */
function useUserOfNow() {
  const userController = useController(UserController);
  const token = useRUserToken();
  const [isRefreshing, setIsRefreshing] = useState(false);

  useCallbackFromBackgroundAppState(async () => {
    if (!token) return;
    setIsRefreshing(true);
    await userController.auth();
    setIsRefreshing(false);
  });

  return isRefreshing;
}

const createStyles = ({ border }: Colors) =>
  StyleSheet.create({
    column: { flexGrow: 1, paddingHorizontal: 16, paddingTop: 8 },
    coinPlace: { height: 90 },
    note: { paddingVertical: 12, borderBottomWidth: 1, borderColor: border },
    delivery: { gap: 8, marginVertical: 20 },
    methods: { flexDirection: 'row', flexWrap: 'wrap', gap: 8, marginTop: 4 },
  });
