import { StyleSheet, View } from 'react-native';

import { EnumInputSize } from '@/components/controls/Input';
import { SearchField } from '@/components/controls/SearchField';
import { Touchable } from '@/components/controls/Touchable';
import { BtnSettings } from '@/components/portfolio/BtnSettings';
import { PortfolioController } from '@/controllers/PortfolioController';
import { useController } from '@/controllers/useController';
import { displayWalletName } from '@/core/format';
import {
  useGetRPortfolioTrackerTransactionsSelectedCoin,
  useGetRPortfolioTrackerTransactionsSelectedNetworks,
} from '@/core/store';
import { useLocale } from '@/i18n';

import { PillButton } from '../PillButton';

interface TabPortfolioTrackerTransactionsHeaderProps {
  isLoading: boolean;
  /** Its address. */
  selectedWallet?: string;
  settingsIsActive: boolean;
  openBottomSheetSelectWallet: () => void;
  openBottomSheetSelectNetworks: () => void;
  openBottomSheetSettings: () => void;
  onNavigateToSelectCoin: () => void;
}

/** Whose transactions are listed, on which networks and of which coin. */
export function TabPortfolioTrackerTransactionsHeader({
  isLoading,
  selectedWallet = '',
  settingsIsActive,
  openBottomSheetSelectWallet,
  openBottomSheetSelectNetworks,
  openBottomSheetSettings,
  onNavigateToSelectCoin,
}: TabPortfolioTrackerTransactionsHeaderProps) {
  const { t } = useLocale();
  const controller = useController(PortfolioController);
  const networks = useGetRPortfolioTrackerTransactionsSelectedNetworks();
  const coin = useGetRPortfolioTrackerTransactionsSelectedCoin();

  return (
    <View style={styles.header}>
      <View style={styles.row}>
        <PillButton text={displayWalletName(selectedWallet)} onPress={openBottomSheetSelectWallet} />
        <PillButton
          text={networks ? t('$number_networks', { number: networks.length }) : t('all_networks')}
          onPress={openBottomSheetSelectNetworks}
        />
        <BtnSettings
          onPress={openBottomSheetSettings}
          isActive={settingsIsActive}
          containerStyle={styles.settings}
        />
      </View>
      <View>
        <SearchField
          size={EnumInputSize.small}
          value={coin?.text ?? ''}
          editable={false}
          reset={{
            visible: coin !== undefined,
            onPress: () => controller.setPortfolioTrackerTransactionsSelectCoin(),
          }}
        />
        {/* Nothing is typed here: the coin is picked on a page of its own. */}
        <Touchable
          onPress={onNavigateToSelectCoin}
          disabled={isLoading}
          aria-label={coin?.text ?? t('search.placeholder')}
          style={[styles.cover, coin && styles.besideClear]}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  header: { gap: 12, padding: 16, paddingBottom: 8 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  settings: { marginLeft: 'auto' },
  cover: { ...StyleSheet.absoluteFill },
  besideClear: { right: 35 },
});
