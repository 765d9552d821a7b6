import { useIsFocused } from '@react-navigation/native';
import { useEffect, useRef, type RefObject } from 'react';
import { StyleSheet, View } from 'react-native';

import { Button } from '@/components/controls/Button';
import { BottomSafeArea } from '@/components/layout/BottomSafeArea';
import { Icon } from '@/components/pictures/Icon';
import {
  BottomSheetModalCustom,
  preloadSheet,
  type SheetHandle,
} from '@/components/sheet/BottomSheetModalCustom';
import { Networks } from '@/core/constants';
import { displayWalletName } from '@/core/format';
import { quietly } from '@/core/quietly';
import { useLocaleGlobal } from '@/i18n';
import { type Colors, Typography, TypographyTypes, useThemeStyles } from '@/theme';

import type { FailedWallets } from './TrackerBalance';

interface BSRefreshFailedWalletsProps {
  forwardRef: RefObject<SheetHandle | null>;
  failedWalletRequests?: FailedWallets;
  /** It doesn't open by itself. */
  isQuiet: boolean;
  onRefresh: (failed: FailedWallets) => void;
}

/** Names the wallets and networks that the balance lacks, and asks for them again. Opens by itself unless `isQuiet`. */
export function BSRefreshFailedWallets({
  forwardRef,
  failedWalletRequests = NONE,
  isQuiet,
  onRefresh,
}: BSRefreshFailedWalletsProps) {
  const { t } = useLocaleGlobal({ screen: 'PORTFOLIO.MAIN' });
  const styles = useThemeStyles(createStyles);
  const isFocused = useIsFocused();
  const told = useRef(NONE);
  const wallets = Object.entries(failedWalletRequests);

  useEffect(() => {
    // Never above another screen, and only once for each failure.
    if (!isFocused || told.current === failedWalletRequests) return;
    told.current = failedWalletRequests;
    if (!Object.keys(failedWalletRequests).length) return forwardRef.current?.dismiss();
    if (isQuiet) return;
    // Nobody has asked for the sheet: without a connection it must not complain that its code is missing.
    quietly(async () => {
      await preloadSheet();
      if (told.current === failedWalletRequests) forwardRef.current?.present();
    });
  }, [failedWalletRequests, forwardRef, isFocused, isQuiet]);

  const refresh = () => {
    forwardRef.current?.dismiss();
    onRefresh(failedWalletRequests);
  };

  return (
    <BottomSheetModalCustom
      forwardRef={forwardRef}
      renderContent={() => (
        <View style={styles.content}>
          <View style={styles.iconBox}>
            <Icon name="wallet_warning" size={32} />
          </View>
          <Typography type={TypographyTypes.SEMIBOLD17} style={styles.title} accessibilityRole="header">
            {t('TRACKER.BOTTOM_SHEET.FAILED_WALLET.title')}
          </Typography>
          {wallets.map(([address, networks]) => (
            <View key={address}>
              <Typography type={TypographyTypes.SEMIBOLD17} style={styles.title}>
                {displayWalletName(address)}
              </Typography>
              <Typography type={TypographyTypes.REGULAR13} style={styles.text}>
                {networks.map((network) => Networks[network]?.name ?? network).join(', ')}
              </Typography>
            </View>
          ))}
          <Typography type={TypographyTypes.REGULAR15} style={styles.text}>
            {t('TRACKER.BOTTOM_SHEET.FAILED_WALLET.subtitle')}
          </Typography>
          <View style={styles.buttons}>
            <Button
              type="white"
              text={t('TRACKER.BOTTOM_SHEET.FAILED_WALLET.close')}
              onPress={() => forwardRef.current?.dismiss()}
              wrapperStyle={styles.button}
            />
            <Button
              type="blue"
              text={t('TRACKER.BOTTOM_SHEET.FAILED_WALLET.refresh')}
              onPress={refresh}
              wrapperStyle={styles.button}
            />
          </View>
          <BottomSafeArea />
        </View>
      )}
    />
  );
}

const NONE: FailedWallets = {};

const createStyles = ({ text, quietText, field }: Colors) =>
  StyleSheet.create({
    content: { alignItems: 'center', gap: 12, paddingTop: 16 },
    iconBox: {
      width: 63,
      height: 63,
      borderRadius: 20,
      alignItems: 'center',
      justifyContent: 'center',
      backgroundColor: field,
    },
    title: { textAlign: 'center', color: text },
    text: { textAlign: 'center', color: quietText },
    buttons: { alignSelf: 'stretch', flexDirection: 'row', gap: 12, marginTop: 12 },
    button: { flex: 1 },
  });
