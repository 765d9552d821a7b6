import { useState, type RefObject } from 'react';
import { StyleSheet } from 'react-native';

import { BottomSafeArea } from '@/components/layout/BottomSafeArea';
import { SmallBalanceChoice } from '@/components/portfolio/SmallBalanceChoice';
import { BottomSheetModalCustom, type SheetHandle } from '@/components/sheet/BottomSheetModalCustom';
import { PortfolioController } from '@/controllers/PortfolioController';
import { useController } from '@/controllers/useController';
import { useGetRPortfolioManualHiddeSmallBalance } from '@/core/store';
import { useLocale } from '@/i18n';
import { Typography, TypographyTypes, useColors } from '@/theme';

/** The choice counts once the sheet is closed, in whichever way. */
export function TabPortfolioBottomSheetSettings({
  forwardRef,
}: {
  forwardRef: RefObject<SheetHandle | null>;
}) {
  const { t } = useLocale();
  const { text } = useColors();
  const controller = useController(PortfolioController);
  const stored = useGetRPortfolioManualHiddeSmallBalance();
  const [chosen, setChosen] = useState(stored);

  return (
    <BottomSheetModalCustom
      forwardRef={forwardRef}
      title={t('BOTTOM_SHEET.SETTINGS.title')}
      // Once the sheet is gone, the table may take its time.
      onDismiss={() => setTimeout(() => controller.setPortfolioManualHideSmallBalance(chosen))}
      renderContent={() => (
        <>
          <Typography type={TypographyTypes.SEMIBOLD16} color={text} style={styles.label}>
            {t('BOTTOM_SHEET.SETTINGS.hide_small_balance')}
          </Typography>
          <SmallBalanceChoice
            chosen={chosen}
            onChoose={setChosen}
            textOf={(key) => t(`BOTTOM_SHEET.SETTINGS.${key}`)}
          />
          <BottomSafeArea />
        </>
      )}
    />
  );
}

const styles = StyleSheet.create({ label: { paddingVertical: 16 } });
