import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';

import { Button } from '@/components/controls/Button';
import { TabNavigatorHeight } from '@/components/layout/TabNavigatorHeight';
import { Icon } from '@/components/pictures/Icon';
import { RouteNames } from '@/core/routes';
import { useLocale } from '@/i18n';
import { type Colors, Typography, TypographyTypes, useThemeStyles } from '@/theme';

/** Stands in every tab of a portfolio without wallets. */
export function NoWallets() {
  const navigation = useNavigation();
  const { t } = useLocale();
  const styles = useThemeStyles(createStyles);

  return (
    <View style={styles.column}>
      <Icon name="smile_sad" size={70} />
      <Typography type={TypographyTypes.REGULAR17} style={styles.text}>
        {t('no_wallets_were_found_in_portfolio')}
      </Typography>
      <Button
        type="blue"
        text={t('btn.add_wallet')}
        onPress={() => navigation.navigate(RouteNames.PORTFOLIO_TRACKER__ADD_WALLET)}
      />
      <TabNavigatorHeight />
    </View>
  );
}

const createStyles = ({ text }: Colors) =>
  StyleSheet.create({
    column: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 20, padding: 16 },
    text: { maxWidth: 250, textAlign: 'center', color: text },
  });
