import { StackActions, useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { ChooseColor } from '@/components/controls/ChooseColor';
import { Input } from '@/components/controls/Input';
import { FormPage } from '@/components/layout/FormPage';
import { Draft } from '@/controllers/Draft';
import { PortfolioController } from '@/controllers/PortfolioController';
import { PortfolioManualController } from '@/controllers/PortfolioManualController';
import { useController } from '@/controllers/useController';
import { analyticsLogEvent, EnumAnalyticsEventType } from '@/core/analytics';
import { DEFAULT_CHOOSE_COLORS, PORTFOLIO_NAME_MAX_LENGHT } from '@/core/constants';
import { RouteNames } from '@/core/routes';
import { useGetRPortfolioAllList } from '@/core/store';
import { useSending } from '@/hooks/useSending';
import { useSentName } from '@/hooks/useSentName';
import { useLocale } from '@/i18n';
import { Typography, TypographyTypes } from '@/theme';

import { PortfolioKindCard } from './PortfolioKindCard';
import { getDefaultPortfolioName, isEmpty, isNameTaken, kindOf } from './portfolios';

type Kind = 'Tracker' | 'Manual';

/** Names a new portfolio, and makes it with the choice of its kind. */
export default function PortfolioAddPortfolio() {
  const navigation = useNavigation();
  const { t } = useLocale();
  const controller = useController(PortfolioController);
  const manualController = useController(PortfolioManualController);
  const portfolios = useGetRPortfolioAllList();
  const [name, setName] = useState(() => getDefaultPortfolioName(portfolios));
  const [color, setColor] = useState<string>(DEFAULT_CHOOSE_COLORS[0]);
  const [kind, setKind] = useState<Kind>();
  // One for each kind, since ids of the two kinds may coincide.
  const [drafts] = useState(() => ({ Tracker: new Draft(), Manual: new Draft() }));
  const { isSending, send } = useSending();
  const { isOwn, setSentName } = useSentName(isEmpty);
  const isTaken = isNameTaken(
    name.trim(),
    portfolios?.filter((portfolio) => !isOwn(portfolio)),
  );

  const create = async (chosen: Kind) => {
    setKind(chosen);
    setSentName(name);
    const created =
      chosen === 'Tracker'
        ? await controller.createUserPortfolio({ portfolioName: name, color }, drafts.Tracker)
        : await manualController.createPortfolioManual({ name, color }, drafts.Manual);
    // Somebody who comes back here from the choice of a coin makes another portfolio.
    setSentName(undefined);
    analyticsLogEvent(EnumAnalyticsEventType.PORTFOLIO_CREATED, [chosen]);
    // Somebody who has gone to another screen meanwhile stays there, with the portfolio that is selected.
    if (!created || !navigation.isFocused()) return;
    controller.setSelectedPortfolio(created.id, kindOf(created));
    if (chosen === 'Tracker')
      navigation.dispatch(StackActions.replace(RouteNames.PORTFOLIO_TRACKER__ADD_WALLET));
    else navigation.navigate(RouteNames.PORTFOLIO_MANUAL__SELECT_COIN, { portfolioId: created.id });
  };
  const card = (own: Kind) => ({
    disabled: isTaken || !name || isSending,
    isLoading: isSending && kind === own,
    onPress: () => send(() => create(own)),
  });

  return (
    <FormPage title={t('header.title')}>
      <View style={styles.form}>
        <Input
          label={t('input.name.label')}
          placeholder={t('input.name.placeholder')}
          value={name}
          onChangeText={setName}
          maxLength={PORTFOLIO_NAME_MAX_LENGHT}
          error={isTaken ? { text: t('input.name.error.portfolio_exist') } : undefined}
          autoFocus
        />
        <Typography type={TypographyTypes.REGULAR12} tone="quiet" style={styles.counter}>
          {`${name.length}/${PORTFOLIO_NAME_MAX_LENGHT} ${t('symbols')}`}
        </Typography>
        <ChooseColor selectedColor={color} onPress={setColor} />
        <PortfolioKindCard
          icon="empty_wallet_change"
          title={t('btn.tracker.title')}
          subtitle={t('btn.tracker.subtitle')}
          {...card('Tracker')}
        />
        <PortfolioKindCard
          icon="chart_square"
          title={t('btn.manual.title')}
          subtitle={t('btn.manual.subtitle')}
          {...card('Manual')}
        />
      </View>
    </FormPage>
  );
}

const styles = StyleSheet.create({
  form: { gap: 12 },
  counter: { alignSelf: 'flex-end' },
});
