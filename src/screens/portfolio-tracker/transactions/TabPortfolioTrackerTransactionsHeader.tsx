import { StyleSheet, View } from 'react-native';

import { Pill } from '@/components/controls/Pill';
import { Touchable } from '@/components/controls/Touchable';
import { Icon } from '@/components/pictures/Icon';
import { useIconLabel } from '@/components/pictures/useIconLabel';
import { BtnSettings } from '@/components/portfolio/BtnSettings';
import {
  PortfolioTrackerController,
  transactionsSupportedNetworks,
} from '@/controllers/PortfolioTrackerController';
import { useController } from '@/controllers/useController';
import { displayWalletName } from '@/core/format';
import {
  useGetRPortfolioTrackerTransactionsSelectedCoin,
  useGetRPortfolioTrackerTransactionsSelectedNetworks,
} from '@/core/store';
import { useLocale } from '@/i18n';
import { type Colors, Typography, TypographyTypes, useThemeStyles } from '@/theme';

import { useShownNetworks } from '../networks/useNetworkChoice';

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
  const styles = useThemeStyles(createStyles);
  const labelOf = useIconLabel();
  const controller = useController(PortfolioTrackerController);
  const networks = useShownNetworks(
    useGetRPortfolioTrackerTransactionsSelectedNetworks(),
    transactionsSupportedNetworks,
  );
  const coin = useGetRPortfolioTrackerTransactionsSelectedCoin();

  return (
    <View style={styles.header}>
      <View style={styles.row}>
        <View style={styles.choices}>
          <Pill isSelected text={displayWalletName(selectedWallet)} onPress={openBottomSheetSelectWallet} />
          <Pill
            isSelected
            text={networks ? t('$number_networks', { number: networks.length }) : t('all_networks')}
            onPress={openBottomSheetSelectNetworks}
          />
        </View>
        <BtnSettings onPress={openBottomSheetSettings} isActive={settingsIsActive} />
      </View>
      {/* Nothing is typed here: the coin is picked on a page of its own. */}
      <View style={styles.field}>
        <Touchable onPress={onNavigateToSelectCoin} disabled={isLoading} style={styles.coin}>
          <Icon name="loupe" style={styles.loupe} />
          <Typography
            type={TypographyTypes.REGULAR14}
            numberOfLines={1}
            tone={coin ? 'main' : 'caption'}
            style={styles.text}
          >
            {coin?.text ?? t('search.placeholder')}
          </Typography>
        </Touchable>
        {coin && (
          <Touchable
            onPress={() => controller.setPortfolioTrackerTransactionsSelectCoin()}
            aria-label={labelOf('clear')}
            style={styles.clear}
          >
            <Icon name="close" style={styles.cross} />
          </Touchable>
        )}
      </View>
    </View>
  );
}

const createStyles = ({ mutedText, field }: Colors) =>
  StyleSheet.create({
    header: { gap: 12, padding: 16, paddingBottom: 8 },
    row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
    choices: { flex: 1, flexDirection: 'row', flexWrap: 'wrap', columnGap: 12, rowGap: 8 },
    field: { flexDirection: 'row', borderRadius: 20, backgroundColor: field },
    coin: { flex: 1, minHeight: 36, flexDirection: 'row', alignItems: 'center', gap: 8, paddingLeft: 12 },
    loupe: { width: 20, height: 20, tintColor: mutedText },
    text: { flexShrink: 1 },
    clear: { width: 42, alignItems: 'center', justifyContent: 'center' },
    cross: { width: 16, height: 16, tintColor: mutedText },
  });
