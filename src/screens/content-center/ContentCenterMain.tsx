import { createMaterialTopTabNavigator } from '@react-navigation/material-top-tabs';
import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { useWindowDimensions } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

import type { HeaderButtonProps } from '@/components/controls/HeaderButton';
import { Header } from '@/components/layout/Header';
import { PagerFrame } from '@/components/layout/PagerFrame';
import { ScreenContainer } from '@/components/layout/ScreenContainer';
import { ScreenLoader } from '@/components/navigation/ScreenLoader';
import { RouteNames } from '@/core/routes';
import { useMaterialTopTabNavigatorStyle } from '@/hooks/useMaterialTopTabNavigatorStyle';
import { useLocaleGlobal } from '@/i18n';
import { StyleGuide } from '@/theme';

import { ContentCenterTabAll } from './ContentCenterTabAll';
import { ContentCenterTabArticles } from './ContentCenterTabArticles';
import { ContentCenterTabNews } from './ContentCenterTabNews';

const Tabs = createMaterialTopTabNavigator();

const tabs = [
  { name: RouteNames.CONTENT_CENTER__MAIN_TAB_ALL, component: ContentCenterTabAll, label: 'all' },
  {
    name: RouteNames.CONTENT_CENTER__MAIN_TAB_ARTICLES,
    component: ContentCenterTabArticles,
    label: 'insights',
  },
  { name: RouteNames.CONTENT_CENTER__MAIN_TAB_NEWS, component: ContentCenterTabNews, label: 'news' },
] as const;

/** Everything, the articles and the news, side by side. */
export function ContentCenterMain() {
  const navigation = useNavigation();
  const { width } = useWindowDimensions();
  const { t } = useLocaleGlobal({ screen: 'CONTENT_CENTER.MAIN' });
  const [focusedTab, setFocusedTab] = useState<string>(tabs[0].name);
  const { screenOptions } = useMaterialTopTabNavigatorStyle({ screenOptions: { lazy: true } });

  const search: HeaderButtonProps = {
    source: 'loupe',
    onPress: () => navigation.navigate(RouteNames.CONTENT_CENTER__SEARCH),
  };
  const sources: HeaderButtonProps = {
    source: 'resources',
    onPress: () => navigation.navigate(RouteNames.CONTENT_CENTER__SOURCES),
  };

  return (
    <ScreenContainer>
      <SafeAreaView edges={['top']} style={StyleGuide.commonStyles.fl1}>
        <Header
          left={{ goBack: true, title: t('header.title') }}
          right={{
            btns: focusedTab === RouteNames.CONTENT_CENTER__MAIN_TAB_NEWS ? [sources, search] : [search],
          }}
        />
        <PagerFrame>
          <Tabs.Navigator
            initialLayout={{ width }}
            screenOptions={screenOptions}
            screenLayout={ScreenLoader}
            screenListeners={{
              state: ({ data: { state } }) => setFocusedTab(state.routes[state.index]?.name ?? ''),
            }}
          >
            {tabs.map(({ name, component, label }) => (
              <Tabs.Screen
                key={name}
                name={name}
                component={component}
                options={{ title: t(`tabs.labels.${label}`) }}
              />
            ))}
          </Tabs.Navigator>
        </PagerFrame>
      </SafeAreaView>
    </ScreenContainer>
  );
}
