import { useState, type RefObject } from 'react';
import { StyleSheet, View } from 'react-native';

import { SwitchStyled } from '@/components/controls/SwitchStyled';
import { BottomSafeArea } from '@/components/layout/BottomSafeArea';
import { BottomSheetModalCustom, type SheetHandle } from '@/components/sheet/BottomSheetModalCustom';
import { useLocale } from '@/i18n';
import { type Colors, Typography, TypographyTypes, useThemeStyles } from '@/theme';

import type { TPortfolioTrackerTransactionsSettings } from './useTransactionsSettings';

interface SettingsSheetProps {
  forwardRef: RefObject<SheetHandle | null>;
  settings: {
    data: TPortfolioTrackerTransactionsSettings;
    setData: (data: TPortfolioTrackerTransactionsSettings) => void;
  };
}

const rows = [
  { name: 'isHideUnknownTokens', label: 'BOTTOM_SHEET.SETTINGS.hide_unknown_tokens' },
  { name: 'isHideSmallTXs', label: 'BOTTOM_SHEET.SETTINGS.hide_txs_below_01' },
] as const;

/** What the list leaves out. The choice counts once the sheet is closed, in whichever way. */
export function TabPortfolioTrackerTransactionBottomSheetSettings({
  forwardRef,
  settings: { data, setData },
}: SettingsSheetProps) {
  const { t } = useLocale();
  const styles = useThemeStyles(createStyles);
  const [changes, setChanges] = useState<Partial<TPortfolioTrackerTransactionsSettings>>({});
  const chosen = { ...data, ...changes };

  return (
    <BottomSheetModalCustom
      forwardRef={forwardRef}
      title={t('BOTTOM_SHEET.SETTINGS.title')}
      onDismiss={() => {
        setData(chosen);
        setChanges({});
      }}
      renderContent={() => (
        <>
          <View style={styles.box}>
            {rows.map(({ name, label }, index) => (
              <View key={name} style={[styles.row, index > 0 && styles.line]}>
                <Typography type={TypographyTypes.REGULAR16} tone="main" style={styles.label}>
                  {t(label)}
                </Typography>
                <SwitchStyled
                  aria-label={t(label)}
                  value={chosen[name]}
                  onChange={() => setChanges({ ...changes, [name]: !chosen[name] })}
                />
              </View>
            ))}
          </View>
          <BottomSafeArea />
        </>
      )}
    />
  );
}

const createStyles = ({ border, strongBorder }: Colors) =>
  StyleSheet.create({
    box: {
      marginTop: 16,
      paddingHorizontal: 12,
      borderWidth: 1,
      borderRadius: 10,
      borderColor: strongBorder,
    },
    row: { minHeight: 52, flexDirection: 'row', alignItems: 'center', gap: 12 },
    line: { borderTopWidth: 1, borderColor: border },
    label: { flex: 1, paddingVertical: 8 },
  });
