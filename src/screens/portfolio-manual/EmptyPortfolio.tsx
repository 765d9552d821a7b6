import { useNavigation } from '@react-navigation/native';
import { ScrollView, StyleSheet, View } from 'react-native';

import { Button } from '@/components/controls/Button';
import { TabNavigatorHeight } from '@/components/layout/TabNavigatorHeight';
import { Icon } from '@/components/pictures/Icon';
import { RouteNames } from '@/core/routes';
import { useLocale } from '@/i18n';
import { type Colors, Typography, TypographyTypes, useColors, useThemeStyles } from '@/theme';

/** Invites to note the first transaction. */
export function EmptyPortfolio() {
  const navigation = useNavigation();
  const { t } = useLocale();
  const styles = useThemeStyles(createStyles);
  const { isDark } = useColors();

  return (
    <ScrollView contentContainerStyle={styles.column}>
      <View style={styles.message}>
        <Icon name={isDark ? 'portfolio_empty_dark' : 'portfolio_empty_light'} size={180} />
        <Typography type={TypographyTypes.SEMIBOLD20} style={styles.title} accessibilityRole="header">
          {t('MANUAL.your_portfolio_is_empty')}
        </Typography>
        <Typography type={TypographyTypes.REGULAR16} style={styles.text}>
          {t('MANUAL.click_button_below_to_add_transaction')}
        </Typography>
      </View>
      <Button
        type="blue"
        text={t('MANUAL.btn.add_transaction')}
        onPress={() => navigation.navigate(RouteNames.PORTFOLIO_MANUAL__SELECT_COIN)}
      />
      <TabNavigatorHeight />
    </ScrollView>
  );
}

const createStyles = ({ text, quietText }: Colors) =>
  StyleSheet.create({
    column: { flexGrow: 1, gap: 16, paddingHorizontal: 16 },
    message: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', gap: 12, paddingVertical: 16 },
    title: { textAlign: 'center', color: text },
    text: { textAlign: 'center', color: quietText },
  });
