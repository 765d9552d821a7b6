import { useNavigation, useRoute, type RouteProp } from '@react-navigation/native';
import { useState } from 'react';
import { SafeAreaView } from 'react-native-safe-area-context';

import type { HeaderButtonProps } from '@/components/controls/HeaderButton';
import { Header } from '@/components/layout/Header';
import { ScreenContainer } from '@/components/layout/ScreenContainer';
import { TopTabs } from '@/components/layout/TopTabs';
import { RouteNames } from '@/core/routes';
import { useLocaleGlobal } from '@/i18n';
import { StyleGuide } from '@/theme';

import { ContentCenterTabAll } from './ContentCenterTabAll';
import { ContentCenterTabArticles } from './ContentCenterTabArticles';
import { ContentCenterTabNews } from './ContentCenterTabNews';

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
  const { params } = useRoute<RouteProp<{ main: { screen?: string } | undefined }, 'main'>>();
  const { t } = useLocaleGlobal({ screen: 'CONTENT_CENTER.MAIN' });
  const [focusedTab, setFocusedTab] = useState<string>(params?.screen ?? tabs[0].name);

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
        <TopTabs
          tabs={tabs.map(({ label, ...tab }) => ({ ...tab, title: t(`tabs.labels.${label}`) }))}
          onTurn={(_, name) => setFocusedTab(name)}
        />
      </SafeAreaView>
    </ScreenContainer>
  );
}
