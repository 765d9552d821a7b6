import { useEffect, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

import { HeaderButton } from '@/components/controls/HeaderButton';
import { AuthBlock } from '@/components/layout/AuthBlock';
import { BottomSafeArea } from '@/components/layout/BottomSafeArea';
import { ScreenContainer } from '@/components/layout/ScreenContainer';
import { SettingsBlock } from '@/components/layout/SettingsBlock';
import { Icon } from '@/components/pictures/Icon';
import { useRUserShowDevMenu, useRUserToken } from '@/core/store';
import { useGoBack } from '@/hooks/useGoBack';
import { appVersion } from '@/platform/device';
import { StyleGuide, Typography, TypographyTypes, useColors } from '@/theme';

import { AboutBlock } from './AboutBlock';
import { AccountBlock } from './AccountBlock';
import { CommunityBlock } from './CommunityBlock';
import { DevBlock } from './DevBlock';

/** What the menu button opens: the account, the app's own settings, and where to find help and company. */
export function Settings() {
  const goBack = useGoBack();
  const { accent } = useColors();
  const isSignedIn = Boolean(useRUserToken());
  const isDeveloper = useRUserShowDevMenu();
  const isSettled = useIsSettled(isSignedIn);

  return (
    <ScreenContainer>
      <SafeAreaView edges={['top']} style={StyleGuide.commonStyles.fl1}>
        <ScrollView pointerEvents={isSettled ? 'auto' : 'none'} contentContainerStyle={styles.content}>
          <View style={styles.header}>
            <Icon name="logo" size={32} color={accent} />
            <HeaderButton source="close" onPress={goBack} />
          </View>
          {isSignedIn ? <AccountBlock /> : <AuthBlock />}
          <SettingsBlock />
          <CommunityBlock />
          <AboutBlock />
          {isDeveloper && <DevBlock />}
          <Typography type={TypographyTypes.REGULAR13} tone="quiet" textAlign="center">
            Version {appVersion}
          </Typography>
          <BottomSafeArea height={isDeveloper ? DEV_BUTTON_ROOM : undefined} />
        </ScrollView>
      </SafeAreaView>
    </ScreenContainer>
  );
}

/** Signing out moves all rows: the second tap of two was not meant for the one that came under the finger. */
function useIsSettled(isSignedIn: boolean) {
  const [settled, setSettled] = useState(isSignedIn);
  useEffect(() => {
    const timer = setTimeout(setSettled, 400, isSignedIn);
    return () => clearTimeout(timer);
  }, [isSignedIn]);
  return settled === isSignedIn;
}

/** The last switch can be scrolled out from under the button that it brings up. */
const DEV_BUTTON_ROOM = 100;

const styles = StyleSheet.create({
  content: { paddingHorizontal: 16, gap: 24 },
  header: {
    height: 42,
    marginRight: -6,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
  },
});
