import { StyleSheet, View } from 'react-native';

import { Copy } from '@/components/controls/Copy';
import { ImageButton } from '@/components/controls/ImageButton';
import { RoundPicture } from '@/components/pictures/RoundPicture';
import { MainController } from '@/controllers/MainController';
import { useController } from '@/controllers/useController';
import { METAMASK_URL } from '@/core/constants';
import { CopyWithN, displayWalletName } from '@/core/format';
import type { TCoinToken } from '@/core/records';
import { RouteNames } from '@/core/routes';
import { useGetRPlatformTokens } from '@/core/store';
import { useLocale } from '@/i18n';
import { type Colors, StyleGuide, Typography, TypographyTypes, useThemeStyles } from '@/theme';

import { useCoinDetail } from '../CoinDetailContext';
import { SecondaryScreen } from '../SecondaryScreen';
import { getContractLink } from './getContractLink';
import { getMetamaskParams } from './walletChains';

/** The platforms on which the coin exists as a token, with the address of each contract. */
export function CoinDetailContracts() {
  const styles = useThemeStyles(createStyles);
  const { t } = useLocale();
  const { data } = useCoinDetail();

  return (
    <SecondaryScreen title={t('header.title')} contentStyle={styles.list}>
      {data?.tokens?.map((token, index) => (
        <CoinDetailContractItem key={index} token={token} />
      ))}
    </SecondaryScreen>
  );
}

/** Copying, the wallet and the explorer have their places in every row, so that they stand in columns. */
function CoinDetailContractItem({ token }: { token: TCoinToken }) {
  const { platformName, platformKey, address = '', decimals, explorerUrl } = token;
  const styles = useThemeStyles(createStyles);
  const mainController = useController(MainController);
  const platform = useGetRPlatformTokens().find(
    ({ tokenPlatformName }) => tokenPlatformName === platformName,
  );
  const url = getContractLink(explorerUrl, address);
  const isKnownToWallet = decimals !== undefined && getMetamaskParams(platformKey, explorerUrl) !== undefined;
  const screen = RouteNames.COIN_DETAIL__CONTRACTS;

  return (
    <View style={styles.row}>
      <RoundPicture uri={platform?.images?.x60} size={32} name={platformName} />
      <View style={styles.texts}>
        <Typography type={TypographyTypes.REGULAR12} numberOfLines={1} tone="quiet">
          {platformName}
        </Typography>
        <Typography type={TypographyTypes.REGULAR16} numberOfLines={1} adjustsFontSizeToFit tone="main">
          {displayWalletName(address, 6)}
        </Typography>
      </View>
      <View style={styles.actions}>
        <View style={styles.action}>{address && <Copy onPress={() => CopyWithN(address)} />}</View>
        <View style={styles.action}>
          {isKnownToWallet && (
            <ImageButton
              image="metamask"
              onPress={() => mainController.openSite({ url: METAMASK_URL, isInAppBrowser: false, screen })}
            />
          )}
        </View>
        <View style={styles.action}>
          {url && (
            <ImageButton
              image="open_link"
              tintColor={styles.sign.tintColor}
              onPress={() => mainController.openSite({ url, isInAppBrowser: true, screen })}
            />
          )}
        </View>
      </View>
    </View>
  );
}

const createStyles = ({ isDark, border }: Colors) => {
  const { palette } = StyleGuide;
  return StyleSheet.create({
    list: { paddingHorizontal: 16, paddingTop: 8 },
    row: {
      minHeight: 64,
      flexDirection: 'row',
      alignItems: 'center',
      gap: 12,
      borderBottomWidth: 1,
      borderColor: border,
    },
    texts: { flex: 1, gap: 2 },
    actions: { flexDirection: 'row' },
    action: { width: 40, height: 40, alignItems: 'center', justifyContent: 'center' },
    // In the colour of the icon for copying.
    sign: { tintColor: isDark ? palette.Darkmood_Content_secondary : palette.Lightmood_Content_Tretiary },
  });
};
