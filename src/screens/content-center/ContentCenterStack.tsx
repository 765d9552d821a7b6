import { createStackNavigator } from '@react-navigation/stack';

import { ScreenLoader } from '@/components/navigation/ScreenLoader';
import { ScreenOptions, ScreenOptionsModal } from '@/components/navigation/screenOptions';
import { RouteNames } from '@/core/routes';

import { ContentCenterArticleDetail } from './ContentCenterArticleDetail';
import { ContentCenterMain } from './ContentCenterMain';
import { ContentCenterNewsDetail } from './ContentCenterNewsDetail';
import { ContentCenterSearch } from './ContentCenterSearch';
import { ContentCenterSources } from './ContentCenterSources';

const Stack = createStackNavigator();

/** The news and the service's own articles. */
export default function ContentCenterStack() {
  return (
    <Stack.Navigator screenOptions={ScreenOptions} screenLayout={ScreenLoader}>
      <Stack.Screen name={RouteNames.CONTENT_CENTER__MAIN} component={ContentCenterMain} />
      <Stack.Screen name={RouteNames.CONTENT_CENTER__SOURCES} component={ContentCenterSources} />
      <Stack.Screen name={RouteNames.CONTENT_CENTER__NEWS_DETAIL} component={ContentCenterNewsDetail} />
      <Stack.Screen name={RouteNames.CONTENT_CENTER__ARTICLE_DETAIL} component={ContentCenterArticleDetail} />
      <Stack.Screen
        name={RouteNames.CONTENT_CENTER__SEARCH}
        component={ContentCenterSearch}
        options={ScreenOptionsModal}
      />
    </Stack.Navigator>
  );
}
