import { StyleSheet, View } from 'react-native';

import { Currency } from '@/components/coins/Currency';
import { Touchable } from '@/components/controls/Touchable';
import { Icon } from '@/components/pictures/Icon';
import { useIconLabel } from '@/components/pictures/useIconLabel';
import { BtnSettings } from '@/components/portfolio/BtnSettings';
import type { EnumPeriod } from '@/core/enums';
import { displayWalletName, NOT_AVAILABLE } from '@/core/format';
import { useLocale } from '@/i18n';
import { type Colors, StyleGuide, Typography, TypographyTypes, useThemeStyles } from '@/theme';

import { usePortfolioTrackerBalance } from '../PortfolioTrackerContext';
import { useHiddenWallets } from '../useHiddenWallets';
import { CardWaves } from './CardWaves';
import { findBalanceChange, type Slide } from './slides';

interface WalletCardProps {
  slide: Slide;
  /** Gives the card its colours. */
  index: number;
  isVisible: boolean;
  onChangeVisible: () => void;
  onNavigateToSettings: () => void;
  period: EnumPeriod;
}

/** A wallet's value and how it changed; without an address those of all wallets. */
export function WalletCard({
  slide: { balanceUSD, walletAddress, walletInfo },
  index,
  isVisible,
  onChangeVisible,
  onNavigateToSettings,
  period,
}: WalletCardProps) {
  const styles = useThemeStyles(createStyles);
  const { t } = useLocale();
  const labelOf = useIconLabel();
  const { isFailed, failedWalletRequests = {}, onShowFailed } = usePortfolioTrackerBalance();
  const failed = Object.keys(failedWalletRequests);
  const isIncomplete = walletAddress ? failed.includes(walletAddress) : failed.length > 0;
  const isUnknown = isFailed || (isIncomplete && !balanceUSD);
  const hasHiddenWallets = useHiddenWallets().length > 0;
  const { USD, percent } = findBalanceChange(walletInfo, period);
  const eye = isVisible ? 'action_eye' : 'action_eye_close';
  const amount = { isShowCurrencySymbol: true, isHidden: !isVisible, numberOfLines: 1 };

  return (
    <View style={styles.card}>
      <CardWaves index={index} />
      <View style={styles.header}>
        <Typography type={TypographyTypes.REGULAR14} tone="main" numberOfLines={1}>
          {walletAddress ? displayWalletName(walletAddress, 6) : t('CAROUSEL.total_balance')}
        </Typography>
        <Touchable onPress={onChangeVisible} touchMargin={20} aria-label={labelOf(eye)}>
          <Icon name={eye} style={styles.icon} />
        </Touchable>
        {isIncomplete && (
          <Touchable
            onPress={onShowFailed}
            disabled={!onShowFailed}
            touchMargin={12}
            aria-label={labelOf('wallet_warning')}
          >
            <Icon name="wallet_warning" size={20} />
          </Touchable>
        )}
      </View>
      <View style={styles.amounts}>
        <Currency
          {...amount}
          value={isUnknown ? NOT_AVAILABLE : balanceUSD}
          type={TypographyTypes.SEMIBOLD32}
          style={styles.balance}
          adjustsFontSizeToFit
        />
        {!isUnknown && (
          <View style={styles.change}>
            <Currency
              {...amount}
              value={USD}
              options={{ limitValueForLetters: 10_000_000 }}
              type={TypographyTypes.SEMIBOLD16}
              tone="main"
            />
            <Typography type={TypographyTypes.REGULAR12} tone={percent < 0 ? 'negative' : 'positive'}>
              {`${percent < 0 ? '' : '+'}${percent}%`}
            </Typography>
          </View>
        )}
      </View>
      {!walletAddress && (
        <BtnSettings
          onPress={onNavigateToSettings}
          isActive={hasHiddenWallets}
          containerStyle={styles.settings}
        />
      )}
    </View>
  );
}

const createStyles = ({ isDark, text }: Colors) =>
  StyleSheet.create({
    card: {
      height: 116,
      padding: 14,
      justifyContent: 'space-between',
      borderRadius: 10,
      overflow: 'hidden',
      ...(isDark
        ? { backgroundColor: StyleGuide.palette.Darkmood_Backgrounds_custom }
        : { borderWidth: 1, borderColor: StyleGuide.palette.Lightmood_Border_Secondary }),
    },
    header: { height: 24, flexDirection: 'row', alignItems: 'center', gap: 10, paddingRight: 45 },
    icon: { width: 20, height: 20, tintColor: text },
    amounts: { flexDirection: 'row', alignItems: 'flex-end', gap: 12 },
    balance: { flex: 1, color: text },
    change: { alignItems: 'flex-end', gap: 2, paddingBottom: 2 },
    settings: { position: 'absolute', top: 5, right: 5, width: 45, height: 45 },
  });
