import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { Button } from '@/components/controls/Button';
import { BlurWrapper } from '@/components/layout/BlurWrapper';
import { BottomSafeArea } from '@/components/layout/BottomSafeArea';
import { EmptyResultComponent } from '@/components/layout/EmptyResultComponent';
import { ScreenContainer } from '@/components/layout/ScreenContainer';
import { EndlessList } from '@/components/lists/EndlessList';
import { HidingBar } from '@/components/navigation/HidingBar';
import { NewsPreview } from '@/components/news/NewsPreview';
import { NewsPreviewPlaceholder } from '@/components/news/NewsPreviewPlaceholder';
import { useOpenNews } from '@/components/news/useOpenNews';
import { RouteNames } from '@/core/routes';
import { TabBarHideProgressContext, useTabBarHideProgress } from '@/hooks/useAnimTabNavigator';
import { useLocale } from '@/i18n';

import { useCoinDetail } from '../CoinDetailContext';
import { useCoinNewsFeed } from './useCoinNewsFeed';

/** All news about the coin. A bar below leads to the news of all coins, and hides while somebody reads on. */
export default function CoinDetailNews() {
  const hideProgress = useTabBarHideProgress();
  const [barHeight, setBarHeight] = useState(0);
  const { data } = useCoinDetail();
  if (!data) return null;

  return (
    <ScreenContainer>
      <TabBarHideProgressContext value={hideProgress}>
        <Feed endSpace={barHeight} />
        <HidingBar depth={barHeight}>
          <View onLayout={({ nativeEvent }) => setBarHeight(nativeEvent.layout.height)}>
            <AllNewsBar />
          </View>
        </HidingBar>
      </TabBarHideProgressContext>
    </ScreenContainer>
  );
}

function Feed({ endSpace }: { endSpace: number }) {
  const { t } = useLocale();
  const news = useCoinNewsFeed();
  const open = useOpenNews('news');

  return (
    <EndlessList
      of={news}
      keyOf={({ urlId }) => urlId}
      renderItem={(item) => (
        <View style={styles.card}>
          <NewsPreview data={item} onPress={open} />
        </View>
      )}
      placeholder={
        <View style={styles.card}>
          <NewsPreviewPlaceholder />
        </View>
      }
      nothing={<EmptyResultComponent text="" fullText={t('not_found')} />}
      footer={<View style={{ height: endSpace }} />}
    />
  );
}

function AllNewsBar() {
  const navigation = useNavigation();
  const { t } = useLocale();

  const openAll = () =>
    navigation.navigate(RouteNames.CONTENT_CENTER_STACK, {
      screen: RouteNames.CONTENT_CENTER__MAIN,
      params: { screen: RouteNames.CONTENT_CENTER__MAIN_TAB_NEWS },
    });

  return (
    <BlurWrapper viewStyle={styles.bar}>
      <Button type="white" text={t('btn.see_all_news')} onPress={openAll} />
      <BottomSafeArea />
    </BlurWrapper>
  );
}

const styles = StyleSheet.create({
  card: { paddingHorizontal: 16, paddingTop: 8 },
  bar: {
    paddingTop: 12,
    paddingHorizontal: 16,
    borderTopLeftRadius: 10,
    borderTopRightRadius: 10,
    overflow: 'hidden',
  },
});
