import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { DrawnLater } from '@/components/layout/DrawnLater';
import { HomeBlock } from '@/components/layout/HomeBlock';
import { Faces } from '@/components/loaded/Faces';
import { lazyScreen } from '@/components/navigation/lazyScreen';
import { analyticsLogEvent, EnumAnalyticsEventType as Event } from '@/core/analytics';
import { EnumPeriod } from '@/core/enums';
import type { TCoinListItem, THomeScreenData } from '@/core/records';
import type { Pressed } from '@/core/routeParams';
import { RouteNames, type RouteName } from '@/core/routes';
import type { Loaded } from '@/hooks/loaded';
import { useLocale } from '@/i18n';
import { Typography, TypographyTypes } from '@/theme';

import { HomeMostActiveCoinItem } from './coins/HomeMostActiveCoinItem';
import { Switcher } from './coins/Switcher';

const HomeMemeIcon = lazyScreen(() => import('./HomeMemeIcon'));

type List = 'topGainers' | 'topLosers' | 'newAth' | 'newAtl';

const tabs = [
  {
    label: 'most_active.top_gainers',
    list: 'topGainers',
    event: Event.HOME_SCREEN_TOP_GAINERS_CLICK,
    allEvent: Event.HOME_SCREEN_TOP_GAINERS_SEE_ALL_CLICK,
    all: RouteNames.COINS_LIST__TAB_GAINERS,
  },
  {
    label: 'most_active.top_losers',
    list: 'topLosers',
    event: Event.HOME_SCREEN_TOP_LOSERS_CLICK,
    allEvent: Event.HOME_SCREEN_TOP_LOSERS_SEE_ALL_CLICK,
    all: RouteNames.COINS_LIST__TAB_LOSERS,
  },
  { label: 'most_active.memes' },
  {
    label: 'most_active.new_ath',
    list: 'newAth',
    event: Event.HOME_SCREEN_NEW_ATH_CLICK,
    allEvent: Event.HOME_SCREEN_NEW_ATH_SEE_ALL_CLICK,
    all: RouteNames.COINS_LIST__TAB_NEW_ATH,
  },
  {
    label: 'most_active.new_atl',
    list: 'newAtl',
    event: Event.HOME_SCREEN_NEW_ATL_CLICK,
    allEvent: Event.HOME_SCREEN_NEW_ATL_SEE_ALL_CLICK,
    all: RouteNames.COINS_LIST__TAB_NEW_ATL,
  },
] as const satisfies { label: string; list?: List; event?: Event; allEvent?: Event; all?: RouteName }[];

interface MostActiveProps {
  market: Loaded<THomeScreenData>;
  memes: Loaded<TCoinListItem[]>;
  onOpenCoin: (coin: Pressed) => void;
  onOpenList: (screen: RouteName) => void;
}

/** The coins that moved most, in short lists behind tabs. */
export function MostActive({ market, memes, onOpenCoin, onOpenList }: MostActiveProps) {
  const navigation = useNavigation();
  const { t } = useLocale();
  const [selected, setSelected] = useState(0);

  const openAll = () => {
    const tab = tabs[selected];
    if (tab && 'all' in tab) {
      analyticsLogEvent(tab.allEvent);
      onOpenList(tab.all);
      return;
    }
    navigation.navigate(RouteNames.COINS_CATEGORIES_STACK, {
      screen: RouteNames.COINS_CATEGORIES__CATEGORIES,
      params: { slug: 'meme' },
    });
  };
  const row = (coin?: TCoinListItem, index?: number) => (
    <HomeMostActiveCoinItem key={index} data={coin} period={EnumPeriod['24H']} onPress={onOpenCoin} />
  );
  const rows = (coins: Loaded<TCoinListItem[]>) => (
    <Faces
      of={coins}
      skeleton={<>{PLACES.map((place) => row(undefined, place))}</>}
      nothing={
        <View style={styles.nothing}>
          <Typography type={TypographyTypes.REGULAR15} tone="quiet" textAlign="center" role="status">
            {t('most_active.nothing')}
          </Typography>
        </View>
      }
      isPart
    >
      {(loaded) => loaded.map(row)}
    </Faces>
  );

  return (
    <HomeBlock title={t('most_active.label')} onViewAll={openAll} titleContainerStyle={styles.title}>
      <Switcher
        data={tabs.map((tab, index) => ({
          label: t(tab.label),
          renderLabelRight: 'list' in tab ? undefined : memeIcon,
          onSelect: () => {
            if ('event' in tab) analyticsLogEvent(tab.event);
            setSelected(index);
          },
          renderContent: () =>
            // The memes are asked for after the others.
            rows(
              'list' in tab
                ? { ...market, data: market.data?.coins[tab.list] }
                : market.data
                  ? memes
                  : { ...market, data: undefined },
            ),
        }))}
      />
    </HomeBlock>
  );
}

const PLACES = [0, 1, 2, 3, 4];

const memeIcon = (
  <DrawnLater before={<View style={{ width: 18, height: 20 }} />}>
    <HomeMemeIcon />
  </DrawnLater>
);

const styles = StyleSheet.create({
  title: { paddingHorizontal: 16, marginBottom: 8 },
  // As high as five rows, so that what follows stays in its place.
  nothing: { height: PLACES.length * 56, justifyContent: 'center', paddingHorizontal: 16 },
});
