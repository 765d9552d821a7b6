import { createMaterialTopTabNavigator } from '@react-navigation/material-top-tabs';
import { useNavigation } from '@react-navigation/native';
import { useWindowDimensions } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

import { Header } from '@/components/layout/Header';
import { PagerFrame } from '@/components/layout/PagerFrame';
import { ScreenContainer } from '@/components/layout/ScreenContainer';
import { RouteNames } from '@/core/routes';
import {
  useGetRCoinsFilters,
  useGetRGainersFilters,
  useGetRLosersFilters,
  useGetRNewATHFilters,
  useGetRNewATLFilters,
} from '@/core/store';
import { useMaterialTopTabNavigatorStyle } from '@/hooks/useMaterialTopTabNavigatorStyle';
import { useLocaleGlobal } from '@/i18n';
import { StyleGuide } from '@/theme';

import { Categories } from './Categories';
import { allCoins, gainers, losers, newATH, newATL } from './modes';
import { ModeTab } from './ModeTab';

const Tabs = createMaterialTopTabNavigator();

export function CoinsTabs() {
  const navigation = useNavigation();
  // Known from the start, the width needn't be measured before the first tab is drawn.
  const { width } = useWindowDimensions();
  const { t } = useLocaleGlobal({ screen: RouteNames.COINS_LIST });
  const { screenOptions } = useMaterialTopTabNavigatorStyle({
    screenOptions: {
      lazy: true,
      tabBarScrollEnabled: true,
      tabBarBounces: true,
      tabBarItemStyle: { width: 'auto', minWidth: 66 },
      tabBarIndicatorStyle: { backgroundColor: StyleGuide.palette.Darkmood_Basic_blue, marginBottom: 8 },
    },
  });

  return (
    <ScreenContainer>
      <SafeAreaView edges={['top']} style={StyleGuide.commonStyles.fl1}>
        <Header
          left={{ hamburger: true, title: t('header') }}
          right={{ btns: [{ source: 'loupe', onPress: () => navigation.navigate(RouteNames.SEARCH_STACK) }] }}
        />
        <PagerFrame>
          <Tabs.Navigator screenOptions={screenOptions} initialLayout={{ width }}>
            {tabs.map(({ name, label, component }) => (
              <Tabs.Screen
                key={name}
                name={name}
                component={component}
                options={{ title: t(`TABS_LABELS.${label}`) }}
              />
            ))}
          </Tabs.Navigator>
        </PagerFrame>
      </SafeAreaView>
    </ScreenContainer>
  );
}

const AllCoins = () => <ModeTab {...allCoins} filter={useGetRCoinsFilters()} />;
const Gainers = () => <ModeTab {...gainers} filter={useGetRGainersFilters()} />;
const Losers = () => <ModeTab {...losers} filter={useGetRLosersFilters()} />;
const NewATH = () => <ModeTab {...newATH} filter={useGetRNewATHFilters()} />;
const NewATL = () => <ModeTab {...newATL} filter={useGetRNewATLFilters()} />;

const tabs = [
  { name: RouteNames.COINS_LIST__TAB_ALL_COINS, label: 'all_coins', component: AllCoins },
  { name: RouteNames.COINS_LIST__TAB_CATEGORIES, label: 'categories', component: Categories },
  { name: RouteNames.COINS_LIST__TAB_GAINERS, label: 'gainers', component: Gainers },
  { name: RouteNames.COINS_LIST__TAB_LOSERS, label: 'losers', component: Losers },
  { name: RouteNames.COINS_LIST__TAB_NEW_ATH, label: 'new_ath', component: NewATH },
  { name: RouteNames.COINS_LIST__TAB_NEW_ATL, label: 'new_atl', component: NewATL },
] as const;
