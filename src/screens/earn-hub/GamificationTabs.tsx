import { useNavigation } from '@react-navigation/native';
import { StyleSheet } from 'react-native';

import { Header } from '@/components/layout/Header';
import { ScreenContainer } from '@/components/layout/ScreenContainer';
import { TopTabs, type TopTab } from '@/components/layout/TopTabs';
import { RouteNames } from '@/core/routes';
import { useRUserToken } from '@/core/store';
import { usePushNotifications } from '@/hooks/usePushNotifications';
import { useLocaleGlobal } from '@/i18n';
import { StyleGuide, useColors } from '@/theme';

import { Earn } from './earn/Earn';
import { MyRewards } from './rewards/MyRewards';
import { Rewards } from './rewards/Rewards';
import { TasksHistory } from './TasksHistory';
import { useHeaderInsets } from './useHeaderInsets';

/** The hub's tabs. Header and titles lie over the pages, whose picture begins at the upper edge of the screen. */
export function GamificationTabs() {
  const navigation = useNavigation();
  const { t } = useLocaleGlobal({ screen: 'EARN_HUB.MAIN' });
  const { safeAreaTop, headerHeight, tabsHeight } = useHeaderInsets();
  const { quietText } = useColors();
  const isSignedIn = Boolean(useRUserToken());
  const { isLoadingGamification, onSubmitGamificationNotifications } = usePushNotifications();

  const openSettings = () =>
    navigation.navigate(RouteNames.NOTIFICATION_SETTINGS_STACK, {
      screen: RouteNames.NOTIFICATION_SETTINGS__EARN_HUB,
      params: { onSubmit: onSubmitGamificationNotifications },
    });
  const tabs: TopTab[] = [
    { name: RouteNames.EARN_HUB__TAB_EARN, title: t('tabs.labels.earn'), component: Earn },
    { name: RouteNames.EARN_HUB__TAB_REWARDS, title: t('tabs.labels.rewards'), component: Rewards },
  ];
  const ownTabs: TopTab[] = [
    { name: RouteNames.EARN_HUB__TAB_MY_REWARDS, title: t('tabs.labels.my_rewards'), component: MyRewards },
    {
      name: RouteNames.EARN_HUB__TAB_TASKS_HISTORY,
      title: t('tabs.labels.tasks_history'),
      component: TasksHistory,
    },
  ];

  return (
    <ScreenContainer>
      <TopTabs
        tabs={isSignedIn ? [...tabs, ...ownTabs] : tabs}
        isScrolled
        screenOptions={{
          tabBarStyle: [styles.tabs, { top: safeAreaTop + headerHeight, height: tabsHeight }],
          tabBarItemStyle: { width: 'auto', minWidth: 120 },
          // To be read on the picture, too.
          tabBarInactiveTintColor: quietText,
        }}
      />
      <Header
        left={{ goBack: true, title: t('header.title') }}
        right={
          isSignedIn
            ? {
                btns: [
                  {
                    source: 'notification_settings',
                    onPress: openSettings,
                    isLoading: isLoadingGamification,
                  },
                ],
              }
            : undefined
        }
        containerStyle={[styles.header, { top: safeAreaTop }]}
      />
    </ScreenContainer>
  );
}

const styles = StyleSheet.create({
  header: { position: 'absolute', zIndex: 2 },
  tabs: {
    position: 'absolute',
    left: 0,
    right: 0,
    zIndex: 2,
    backgroundColor: StyleGuide.palette.transparent,
    elevation: 0,
    shadowOpacity: 0,
    boxShadow: 'none',
  },
});
