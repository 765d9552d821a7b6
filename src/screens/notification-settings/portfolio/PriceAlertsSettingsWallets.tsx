import { useRoute, type RouteProp } from '@react-navigation/native';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { BlockView } from '@/components/layout/BlockView';
import { FormPage } from '@/components/layout/FormPage';
import { Icon } from '@/components/pictures/Icon';
import { displayWalletName } from '@/core/format';
import type { RouteParams } from '@/core/routeParams';
import { useGetRPortfolioTrackerWalletsSortedByAvailable } from '@/core/store';
import { useOnLeave } from '@/hooks/useOnLeave';
import { useLocale } from '@/i18n';
import { type ImageName, Typography, TypographyTypes, useColors } from '@/theme';

import { QuietRow, TickRow } from '../SettingRow';

/** The wallets whose transactions are notified; below them those that can't be watched, and why. */
export function PriceAlertsSettingsWallets() {
  const { t } = useLocale();
  const { selectedWallets, onSubmit } =
    useRoute<RouteProp<RouteParams, 'NOTIFICATION_SETTINGS__PORTFOLIO_WALLETS'>>().params;
  const { available, disable } = useGetRPortfolioTrackerWalletsSortedByAvailable();
  const [selected, setSelected] = useState(selectedWallets);
  const hasAll = selected.length === available.length;

  useOnLeave(() => onSubmit(selected));

  const toggle = (id: number) =>
    setSelected(selected.includes(id) ? selected.filter((other) => other !== id) : [...selected, id]);

  return (
    <FormPage title={t('header.title')}>
      {!available.length && !disable.length && (
        <View style={styles.nothing}>
          <Typography type={TypographyTypes.REGULAR16} tone="quiet" style={styles.centred}>
            {t('no_wallets_available')}
          </Typography>
        </View>
      )}
      <View style={styles.column}>
        {available.length > 0 && (
          <BlockView>
            <TickRow
              accessibilityRole="checkbox"
              title={t('all_wallets')}
              isTicked={hasAll}
              onPress={() => setSelected(hasAll ? [] : available.map(({ id }) => id))}
            />
            {available.map(({ id, address }) => (
              <TickRow
                key={id}
                accessibilityRole="checkbox"
                title={displayWalletName(address)}
                isTicked={selected.includes(id)}
                onPress={() => toggle(id)}
              />
            ))}
          </BlockView>
        )}
        {disable.length > 0 && (
          <BlockView>
            {disable.map(({ id, address, isContract, exchangeWallet }) => (
              <QuietRow key={id} title={displayWalletName(address)}>
                {isContract && <Reason text={t('label.contract')} icon="writing" />}
                {exchangeWallet && (
                  <Reason text={exchangeWallet.charAt(0).toUpperCase() + exchangeWallet.slice(1)} />
                )}
                {!isContract && !exchangeWallet && <Reason text={t('label.disabled')} icon="shield_slash" />}
              </QuietRow>
            ))}
          </BlockView>
        )}
      </View>
    </FormPage>
  );
}

function Reason({ text, icon }: { text: string; icon?: ImageName }) {
  const { quietText } = useColors();
  return (
    <View style={styles.reason}>
      <Typography type={TypographyTypes.REGULAR14} tone="quiet">
        {text}
      </Typography>
      {icon && <Icon name={icon} size={16} color={quietText} />}
    </View>
  );
}

const styles = StyleSheet.create({
  nothing: { flexGrow: 1, justifyContent: 'center', paddingHorizontal: 24 },
  centred: { textAlign: 'center' },
  column: { gap: 16 },
  reason: { flexDirection: 'row', alignItems: 'center', gap: 4 },
});
