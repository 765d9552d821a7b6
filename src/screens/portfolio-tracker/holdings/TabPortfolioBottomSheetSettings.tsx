import { useState, type RefObject } from 'react';
import { StyleSheet } from 'react-native';

import { BottomSafeArea } from '@/components/layout/BottomSafeArea';
import { SmallBalanceChoice } from '@/components/portfolio/SmallBalanceChoice';
import { BottomSheetModalCustom, type SheetHandle } from '@/components/sheet/BottomSheetModalCustom';
import { PortfolioController } from '@/controllers/PortfolioController';
import { useController } from '@/controllers/useController';
import { useGetRPortfolioTrackerHiddeSmallBalance, useGetRPortfolioTrackerSettings } from '@/core/store';
import { useLocale } from '@/i18n';
import { Typography, TypographyTypes, useColors } from '@/theme';

import { WalletSwitches } from '../WalletSwitches';

/** What the table leaves out. The choice counts once the sheet is closed, in whichever way. */
export function TabPortfolioBottomSheetSettings({
  forwardRef,
}: {
  forwardRef: RefObject<SheetHandle | null>;
}) {
  const { t } = useLocale();
  const { text } = useColors();
  const controller = useController(PortfolioController);
  const { selectedWallets = [] } = useGetRPortfolioTrackerSettings();
  const [threshold, setThreshold] = useState(useGetRPortfolioTrackerHiddeSmallBalance());
  const [hidden, setHidden] = useState(selectedWallets);

  const save = () => {
    controller.setPortfolioHideSmallBalance(threshold);
    controller.setPortfolioTrackerSettingsWallets(hidden);
  };

  return (
    <BottomSheetModalCustom
      forwardRef={forwardRef}
      title={t('BOTTOM_SHEET.SETTINGS.title')}
      // Once the sheet is gone, the table may take its time.
      onDismiss={() => setTimeout(save)}
      renderContent={() => (
        <>
          <Typography type={TypographyTypes.SEMIBOLD16} color={text} style={styles.label}>
            {t('BOTTOM_SHEET.SETTINGS.hide_small_balance.label')}
          </Typography>
          <SmallBalanceChoice
            chosen={threshold}
            onChoose={setThreshold}
            textOf={(key) => t(`BOTTOM_SHEET.SETTINGS.hide_small_balance.value.${key}`)}
          />
          <WalletSwitches
            title={t('BOTTOM_SHEET.SETTINGS.select_wallet')}
            hidden={hidden}
            onChange={setHidden}
          />
          <BottomSafeArea />
        </>
      )}
    />
  );
}

const styles = StyleSheet.create({ label: { paddingVertical: 16 } });
