import { useNavigation } from '@react-navigation/native';
import { ScrollView, StyleSheet } from 'react-native';

import { Button } from '@/components/controls/Button';
import { ScreenContainer } from '@/components/layout/ScreenContainer';
import { TabNavigatorHeight } from '@/components/layout/TabNavigatorHeight';
import { Picture } from '@/components/pictures/Picture';
import { RouteNames, type RouteName } from '@/core/routes';
import { useLocale } from '@/i18n';
import { type Colors, Typography, TypographyTypes, useColors, useThemeStyles } from '@/theme';

/** Invites whoever isn't signed in. */
export default function PortfolioIntro() {
  const navigation = useNavigation();
  const { t } = useLocale();
  const styles = useThemeStyles(createStyles);
  const { isDark } = useColors();
  const open = (screen: RouteName) => navigation.navigate(RouteNames.AUTH_STACK, { screen });

  return (
    <ScreenContainer>
      <Picture
        name={isDark ? 'portfolio_unauth_dark' : 'portfolio_unauth_light'}
        style={styles.background}
        contentFit="cover"
      />
      <ScrollView contentContainerStyle={styles.content}>
        <Typography type={TypographyTypes.SEMIBOLD24} style={styles.title} accessibilityRole="header">
          {t('INTRO.start_tracking.title')}
        </Typography>
        <Typography type={TypographyTypes.REGULAR17} style={styles.text}>
          {t('INTRO.start_tracking.subtitle')}
        </Typography>
        <Button
          type="blue"
          text={t('INTRO.btn.create_account')}
          onPress={() => open(RouteNames.AUTH__SIGN_UP)}
          wrapperStyle={styles.first}
        />
        <Button type="white" text={t('INTRO.btn.sign_in')} onPress={() => open(RouteNames.AUTH__SIGN_IN)} />
        <TabNavigatorHeight />
      </ScrollView>
    </ScreenContainer>
  );
}

const createStyles = ({ text, quietText }: Colors) =>
  StyleSheet.create({
    background: { ...StyleSheet.absoluteFill },
    content: { flexGrow: 1, justifyContent: 'flex-end', gap: 8, paddingHorizontal: 16, paddingBottom: 16 },
    title: { color: text },
    text: { color: quietText, lineHeight: 24 },
    first: { marginTop: 16 },
  });
