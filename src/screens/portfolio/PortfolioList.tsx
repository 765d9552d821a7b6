import { useNavigation, useRoute, type RouteProp } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import Animated, { FadeInDown, FadeOutDown } from 'react-native-reanimated';
import { SafeAreaView } from 'react-native-safe-area-context';

import { Button } from '@/components/controls/Button';
import { Touchable } from '@/components/controls/Touchable';
import { ActivityIndicatorComponent } from '@/components/layout/ActivityIndicatorComponent';
import { BottomSafeArea } from '@/components/layout/BottomSafeArea';
import { Header } from '@/components/layout/Header';
import { ScreenContainer } from '@/components/layout/ScreenContainer';
import { SortableList } from '@/components/lists/SortableList';
import { askBeforeDeleting } from '@/components/portfolio/askBeforeDeleting';
import { useLeaveWhenEmpty } from '@/components/portfolio/useLeaveWhenEmpty';
import { PortfolioController } from '@/controllers/PortfolioController';
import { useController } from '@/controllers/useController';
import { analyticsLogEvent, EnumAnalyticsEventType } from '@/core/analytics';
import { EnumPortfolioType } from '@/core/enums';
import type { RouteParams } from '@/core/routeParams';
import { RouteNames } from '@/core/routes';
import { useGetRPortfolioAllList } from '@/core/store';
import { useBoolState } from '@/hooks/useBoolState';
import { useGoBack } from '@/hooks/useGoBack';
import { useSending } from '@/hooks/useSending';
import { useLocale } from '@/i18n';
import { StyleGuide, Typography, TypographyTypes } from '@/theme';

import { PORTFOLIO_ROW_HEIGHT, PortfolioListItem } from './PortfolioListItem';
import { keyOf, kindOf, type Portfolio } from './portfolios';
import { usePortfolioOrder } from './usePortfolioOrder';

/** The portfolios in the user's own order, to choose, change and delete. */
export default function PortfolioList() {
  const navigation = useNavigation();
  const goBack = useGoBack();
  const { t } = useLocale();
  const controller = useController(PortfolioController);
  const { params } = useRoute<RouteProp<RouteParams, 'PORTFOLIO__LIST'>>();
  const isTrackerList = params?.portfolioType === EnumPortfolioType.tracker;
  const { portfolios, move, save: saveOrder } = usePortfolioOrder(isTrackerList);
  const sorting = useBoolState();
  const { isSending, send } = useSending();
  useLeaveWhenEmpty(useGetRPortfolioAllList()?.length === 0);

  const select = (portfolio: Portfolio) => {
    controller.setSelectedPortfolio(portfolio.id, kindOf(portfolio));
    goBack();
  };
  const remove = async (portfolio: Portfolio) => {
    const kind = kindOf(portfolio);
    const kindName = kind === EnumPortfolioType.tracker ? 'Tracker' : 'Manual';
    const isDeleted = await send(() => controller.deleteUserPortfolio(portfolio.id, kind));
    if (isDeleted) analyticsLogEvent(EnumAnalyticsEventType.PORTFOLIO_DELETE, [kindName, 'list']);
  };
  const add = () => {
    analyticsLogEvent(EnumAnalyticsEventType.PORTFOLIO_TRACKER_OPEN_SCREEN_ADD_PORTFOLIO, ['portfolio_list']);
    navigation.navigate(RouteNames.PORTFOLIO__ADD_PORTFOLIO);
  };
  const toggleSorting = () => {
    if (sorting.state) saveOrder();
    sorting.toggle();
  };

  return (
    <ScreenContainer>
      <SafeAreaView edges={['top']} style={StyleGuide.commonStyles.fl1}>
        <Header
          left={{ goBack: true, title: t('header.title') }}
          right={{
            render: () => (
              <Touchable onPress={toggleSorting} touchMargin={12}>
                <Typography type={TypographyTypes.REGULAR16} tone="accent">
                  {t(sorting.state ? 'header.right.save' : 'header.right.sorting')}
                </Typography>
              </Touchable>
            ),
          }}
        />
        <View style={StyleGuide.commonStyles.fl1}>
          <SortableList
            data={portfolios}
            keyOf={keyOf}
            rowHeight={PORTFOLIO_ROW_HEIGHT}
            isSortable={sorting.state}
            labelOf={({ name }) => name}
            onOrderChange={move}
            renderItem={(portfolio) => (
              <PortfolioListItem
                data={portfolio}
                isDraggable={sorting.state}
                onSelect={select}
                onRename={() => navigation.navigate(RouteNames.PORTFOLIO__RENAME, { portfolio })}
                onDelete={() =>
                  askBeforeDeleting(
                    (word) => t(`alert.delete_portfolio.${word}`, { name: portfolio.name }),
                    () => remove(portfolio),
                  )
                }
              />
            )}
            footer={<BottomSafeArea />}
          />
          {!sorting.state && (
            <Animated.View
              entering={FadeInDown.duration(200)}
              exiting={FadeOutDown.duration(200)}
              style={styles.foot}
            >
              <Button type="blue" text={t('btn.add_new_portfolio')} onPress={add} />
              <BottomSafeArea />
            </Animated.View>
          )}
          <ActivityIndicatorComponent isVisible={isSending} wrapper={{ type: 'absolute' }} />
        </View>
      </SafeAreaView>
    </ScreenContainer>
  );
}

const styles = StyleSheet.create({ foot: { paddingHorizontal: 16, paddingTop: 12 } });
