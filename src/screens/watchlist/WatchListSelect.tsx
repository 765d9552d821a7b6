import { useNavigation } from '@react-navigation/native';
import { ScrollView, StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

import { Button } from '@/components/controls/Button';
import { RadioButton } from '@/components/controls/RadioButton';
import { SwipeableItem } from '@/components/controls/SwipeableItem';
import { Touchable } from '@/components/controls/Touchable';
import { BottomSafeArea } from '@/components/layout/BottomSafeArea';
import { Header } from '@/components/layout/Header';
import { ScreenContainer } from '@/components/layout/ScreenContainer';
import { useController } from '@/controllers/useController';
import { WatchListController } from '@/controllers/WatchListController';
import { DEFAULT_CHOOSE_COLORS } from '@/core/constants';
import { quietly } from '@/core/quietly';
import type { TWatchList } from '@/core/records';
import { RouteNames } from '@/core/routes';
import { useGetRSelectedWatchListId, useGetRWatchListData } from '@/core/store';
import { useLocale } from '@/i18n';
import { showAlert } from '@/platform/alert';
import { StyleGuide, Typography, TypographyTypes, useThemeStyles, type Colors } from '@/theme';

/** Chooses the watchlist that the tab shows; a swipe uncovers the ways to change or delete one. */
export function WatchListSelect() {
  const styles = useThemeStyles(createStyles);
  const navigation = useNavigation();
  const { t } = useLocale();
  const watchListController = useController(WatchListController);
  const lists = useGetRWatchListData();
  const selectedId = useGetRSelectedWatchListId();

  const select = (id: number) => {
    // The row can still be pressed while the page goes.
    if (!navigation.isFocused()) return;
    watchListController.setSelectedWatchList(id);
    navigation.goBack();
  };
  const askBeforeDeleting = ({ id, name }: TWatchList) =>
    showAlert(t('alert.delete_watchlist.title_$name', { name }), '', [
      { text: t('alert.delete_watchlist.btn.cancel'), style: 'cancel' },
      {
        text: t('alert.delete_watchlist.btn.yes'),
        // The controller tells of a failure.
        onPress: () => quietly(() => watchListController.deleteWatchList(id)),
      },
    ]);
  const actionsOf = (watchList: TWatchList) => [
    {
      icon: 'pencil' as const,
      text: t('swipe_action.edit'),
      onPress: () => navigation.navigate(RouteNames.WATCHLIST_COINS__RENAME_WATCHLIST, { watchList }),
      viewStyle: styles.edit,
    },
    {
      icon: 'bin' as const,
      text: t('swipe_action.delete'),
      onPress: () => askBeforeDeleting(watchList),
      viewStyle: styles.delete,
    },
  ];

  return (
    <ScreenContainer>
      <SafeAreaView edges={['top']} style={StyleGuide.commonStyles.fl1}>
        <Header left={{ goBack: true, title: t('header.title') }} />
        <ScrollView style={StyleGuide.commonStyles.fl1}>
          <View accessibilityRole="radiogroup" aria-label={t('header.title')}>
            {lists.map((watchList) => (
              <SwipeableItem key={watchList.id} rightActions={actionsOf(watchList)}>
                <Touchable
                  onPress={() => select(watchList.id)}
                  accessibilityRole="radio"
                  aria-checked={watchList.id === selectedId}
                  style={styles.row}
                >
                  <View
                    style={[styles.dot, { backgroundColor: watchList.color || DEFAULT_CHOOSE_COLORS[0] }]}
                  />
                  <Typography type={TypographyTypes.REGULAR16} numberOfLines={1} style={styles.name}>
                    {watchList.name}
                  </Typography>
                  <RadioButton isSelected={watchList.id === selectedId} />
                </Touchable>
              </SwipeableItem>
            ))}
          </View>
        </ScrollView>
        <View style={styles.footer}>
          <Button
            type="blue"
            text={t('btn.create_watchlist')}
            onPress={() => navigation.navigate(RouteNames.WATCHLIST_COINS__CREATE_WATCHLIST)}
          />
          <BottomSafeArea />
        </View>
      </SafeAreaView>
    </ScreenContainer>
  );
}

const createStyles = ({ text, background, accent, negative }: Colors) =>
  StyleSheet.create({
    row: {
      minHeight: 54,
      flexDirection: 'row',
      alignItems: 'center',
      gap: 12,
      paddingHorizontal: 16,
      backgroundColor: background,
    },
    dot: { width: 24, height: 24, borderRadius: 12 },
    name: { flex: 1, color: text },
    edit: { backgroundColor: accent },
    delete: { backgroundColor: negative },
    footer: { paddingHorizontal: 16, paddingTop: 8 },
  });
