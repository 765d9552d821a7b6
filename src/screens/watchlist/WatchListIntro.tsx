import { useNavigation } from '@react-navigation/native';
import { ScrollView, StyleSheet, View } from 'react-native';

import { Button } from '@/components/controls/Button';
import { TabNavigatorHeight } from '@/components/layout/TabNavigatorHeight';
import { Icon } from '@/components/pictures/Icon';
import { Picture } from '@/components/pictures/Picture';
import { RouteNames, type RouteName } from '@/core/routes';
import { useLocale } from '@/i18n';
import { Typography, TypographyTypes, useColors, useThemeStyles, type Colors } from '@/theme';

/** Invites whoever isn't signed in. */
export function WatchListIntro() {
  const navigation = useNavigation();
  const { t } = useLocale();
  const styles = useThemeStyles(createStyles);
  const { isDark } = useColors();
  const open = (screen: RouteName) => navigation.navigate(RouteNames.AUTH_STACK, { screen });

  return (
    <View style={styles.page}>
      <Picture
        name={isDark ? 'watchlist_unauth_dark' : 'watchlist_unauth_light'}
        style={styles.background}
        contentFit="cover"
      />
      <ScrollView contentContainerStyle={styles.content}>
        <Typography type={TypographyTypes.SEMIBOLD24} style={styles.text} accessibilityRole="header">
          {t('title.to_create_watchlist')}
        </Typography>
        {(['track_your_favorite_coins', 'create_multiple_watchlists'] as const).map((key) => (
          <View key={key} style={styles.line}>
            <Icon name="arrow_bold" size={20} />
            <Typography type={TypographyTypes.REGULAR17} style={[styles.text, styles.reason]}>
              {t(key)}
            </Typography>
          </View>
        ))}
        <Button
          type="blue"
          text={t('btn.create_account')}
          onPress={() => open(RouteNames.AUTH__SIGN_UP)}
          wrapperStyle={styles.first}
        />
        <Button type="white" text={t('btn.sign_in')} onPress={() => open(RouteNames.AUTH__SIGN_IN)} />
        <TabNavigatorHeight />
      </ScrollView>
    </View>
  );
}

const createStyles = ({ text }: Colors) =>
  StyleSheet.create({
    page: { flex: 1 },
    background: { ...StyleSheet.absoluteFill },
    content: { flexGrow: 1, justifyContent: 'flex-end', gap: 12, paddingHorizontal: 16, paddingBottom: 16 },
    text: { color: text },
    line: { flexDirection: 'row', alignItems: 'center', gap: 10 },
    reason: { flex: 1 },
    first: { marginTop: 24 },
  });
