import type { RefObject } from 'react';
import { StyleSheet } from 'react-native';

import { RadioButton } from '@/components/controls/RadioButton';
import { Touchable } from '@/components/controls/Touchable';
import { BottomSafeArea } from '@/components/layout/BottomSafeArea';
import { BottomSheetModalCustom, type SheetHandle } from '@/components/sheet/BottomSheetModalCustom';
import { PortfolioController } from '@/controllers/PortfolioController';
import { useController } from '@/controllers/useController';
import { displayWalletName } from '@/core/format';
import type { TPortfolioTrackerWallet } from '@/core/records';
import { useGetRPortfolioTrackerSelected, useGetRPortfolioTrackerTransaction } from '@/core/store';
import { useLocale } from '@/i18n';
import { type Colors, Typography, TypographyTypes, useThemeStyles } from '@/theme';

/** The wallet whose transactions are listed. */
export function TabPortfolioTrackerTransactionBottomSheetSelectWallet({
  forwardRef,
}: {
  forwardRef: RefObject<SheetHandle | null>;
}) {
  const { t } = useLocale();
  const styles = useThemeStyles(createStyles);
  const controller = useController(PortfolioController);
  const wallets = useGetRPortfolioTrackerSelected()?.wallets ?? [];
  const { selectedWallet } = useGetRPortfolioTrackerTransaction();

  const choose = (wallet: TPortfolioTrackerWallet) => {
    forwardRef.current?.dismiss();
    // The list that is loaded then must not hold up the closing sheet.
    setTimeout(() => controller.setPortfolioTrackerTransactionsSelectedWallet(wallet));
  };

  return (
    <BottomSheetModalCustom
      forwardRef={forwardRef}
      title={t('BOTTOM_SHEET.SELECT_WALLET.title')}
      renderContent={() => (
        <>
          {wallets.map((wallet) => {
            const isSelected = wallet.address === selectedWallet?.address;
            return (
              <Touchable
                key={wallet.id}
                onPress={() => choose(wallet)}
                accessibilityRole="radio"
                aria-checked={isSelected}
                style={styles.row}
              >
                <Typography
                  type={isSelected ? TypographyTypes.SEMIBOLD16 : TypographyTypes.REGULAR16}
                  tone="main"
                >
                  {displayWalletName(wallet.address)}
                </Typography>
                <RadioButton isSelected={isSelected} />
              </Touchable>
            );
          })}
          <BottomSafeArea />
        </>
      )}
    />
  );
}

const createStyles = ({ border }: Colors) =>
  StyleSheet.create({
    row: {
      height: 50,
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'space-between',
      borderBottomWidth: 1,
      borderColor: border,
    },
  });
