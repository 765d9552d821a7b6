import { useNavigation } from '@react-navigation/native';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { Button } from '@/components/controls/Button';
import { HeaderButton } from '@/components/controls/HeaderButton';
import { BottomSafeArea } from '@/components/layout/BottomSafeArea';
import { ScreenContainer } from '@/components/layout/ScreenContainer';
import { Icon } from '@/components/pictures/Icon';
import { Picture } from '@/components/pictures/Picture';
import { RouteNames, type RouteName } from '@/core/routes';
import { useGoBack } from '@/hooks/useGoBack';
import { useLocale } from '@/i18n';
import { type Colors, Typography, TypographyTypes, useColors, useThemeStyles } from '@/theme';

const reasons = ['create_price_alerts', 'manage_notifications_for_changes', 'dont_miss_out_rewards'] as const;

/** Invites whoever isn't signed in. */
export function PriceAlertUnAuth() {
  const navigation = useNavigation();
  const goBack = useGoBack();
  const { t } = useLocale();
  const { top } = useSafeAreaInsets();
  const { isDark } = useColors();
  const styles = useThemeStyles(createStyles);
  const open = (screen: RouteName) => navigation.navigate(RouteNames.AUTH_STACK, { screen });

  return (
    <ScreenContainer>
      <Picture
        name={isDark ? 'alerts_unauth_dark' : 'alerts_unauth_light'}
        style={styles.background}
        contentFit="cover"
      />
      <ScrollView contentContainerStyle={[styles.content, { paddingTop: top + 64 }]}>
        <Typography type={TypographyTypes.SEMIBOLD24} tone="main" accessibilityRole="header">
          {t('MODAL.UN_AUTH.title.to_create_notifications')}
        </Typography>
        {reasons.map((reason) => (
          <View key={reason} style={styles.line}>
            <Icon name="arrow_bold" size={20} />
            <Typography type={TypographyTypes.REGULAR17} tone="main" style={styles.reason}>
              {t(`MODAL.UN_AUTH.${reason}`)}
            </Typography>
          </View>
        ))}
        <Button
          type="blue"
          text={t('MODAL.UN_AUTH.btn.create_account')}
          onPress={() => open(RouteNames.AUTH__SIGN_UP)}
          wrapperStyle={styles.first}
        />
        <Button
          type="white"
          text={t('MODAL.UN_AUTH.btn.sign_in')}
          onPress={() => open(RouteNames.AUTH__SIGN_IN)}
        />
        <BottomSafeArea />
      </ScrollView>
      <View style={[styles.close, { top: top + 12 }]}>
        <HeaderButton source="close" onPress={goBack} />
      </View>
    </ScreenContainer>
  );
}

const createStyles = ({ field }: Colors) =>
  StyleSheet.create({
    background: { ...StyleSheet.absoluteFill },
    content: { flexGrow: 1, justifyContent: 'flex-end', gap: 12, paddingHorizontal: 16 },
    line: { flexDirection: 'row', alignItems: 'center', gap: 10 },
    reason: { flex: 1 },
    first: { marginTop: 24 },
    close: { position: 'absolute', right: 16, borderRadius: 20, backgroundColor: field },
  });
