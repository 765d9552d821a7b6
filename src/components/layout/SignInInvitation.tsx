import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { Button } from '@/components/controls/Button';
import { Icon } from '@/components/pictures/Icon';
import { Picture } from '@/components/pictures/Picture';
import { RouteNames, type RouteName } from '@/core/routes';
import { Typography, TypographyTypes, useColors } from '@/theme';

import { ScreenContainer } from './ScreenContainer';

interface SignInInvitationProps {
  /** Fills the screen; drawn for each colour scheme. */
  picture: 'alerts_unauth' | 'portfolio_unauth' | 'watchlist_unauth';
  title: string;
  text?: string;
  /** What an account is good for, a line each. */
  reasons?: string[];
  createAccount: string;
  signIn: string;
  /** The height of what lies below: the tab bar, or the inset of the bottom edge. */
  above: number;
}

/** In place of a screen that only somebody with an account can use. */
export function SignInInvitation({
  picture,
  title,
  text,
  reasons = [],
  createAccount,
  signIn,
  above,
}: SignInInvitationProps) {
  const navigation = useNavigation();
  const { top } = useSafeAreaInsets();
  const { isDark } = useColors();
  const { height } = useWindowDimensions();
  const [titleTop, setTitleTop] = useState(height);
  const open = (screen: RouteName) => navigation.navigate(RouteNames.AUTH_STACK, { screen });

  return (
    <ScreenContainer>
      <Picture
        name={`${picture}_${isDark ? 'dark' : 'light'}`}
        style={[styles.background, titleTop < height * PICTURE_END && styles.faint]}
        contentFit="cover"
      />
      <ScrollView
        contentContainerStyle={[styles.content, { paddingTop: top + 64, paddingBottom: above + 28 }]}
      >
        <Typography
          type={TypographyTypes.SEMIBOLD24}
          tone="main"
          accessibilityRole="header"
          onLayout={({ nativeEvent }) => setTitleTop(nativeEvent.layout.y)}
        >
          {title}
        </Typography>
        {text && (
          <Typography type={TypographyTypes.REGULAR17} tone="quiet" style={styles.text}>
            {text}
          </Typography>
        )}
        {reasons.map((reason) => (
          <View key={reason} style={styles.line}>
            <Icon name="arrow_bold" size={20} />
            <Typography type={TypographyTypes.REGULAR17} tone="main" style={styles.reason}>
              {reason}
            </Typography>
          </View>
        ))}
        <View style={styles.buttons}>
          <Button type="blue" text={createAccount} onPress={() => open(RouteNames.AUTH__SIGN_UP)} />
          <Button type="white" text={signIn} onPress={() => open(RouteNames.AUTH__SIGN_IN)} />
        </View>
      </ScrollView>
    </ScreenContainer>
  );
}

/** The drawing ends at this share of the screen's height. */
const PICTURE_END = 0.4;

const styles = StyleSheet.create({
  background: { ...StyleSheet.absoluteFill },
  // For where the text reaches up into the picture: on a small screen, or with large text.
  faint: { opacity: 0.25 },
  content: { flexGrow: 1, justifyContent: 'flex-end', gap: 12, paddingHorizontal: 16 },
  text: { lineHeight: 24 },
  line: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  reason: { flex: 1 },
  buttons: { gap: 8, marginTop: 16 },
});
