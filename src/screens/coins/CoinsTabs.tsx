import { useNavigation } from '@react-navigation/native';
import { SafeAreaView } from 'react-native-safe-area-context';

import { Header } from '@/components/layout/Header';
import { ScreenContainer } from '@/components/layout/ScreenContainer';
import { TopTabs } from '@/components/layout/TopTabs';
import { RouteNames } from '@/core/routes';
import {
  useGetRCoinsFilters,
  useGetRGainersFilters,
  useGetRLosersFilters,
  useGetRNewATHFilters,
  useGetRNewATLFilters,
} from '@/core/store';
import { useLocaleGlobal } from '@/i18n';
import { StyleGuide } from '@/theme';

import { Categories } from './Categories';
import { allCoins, gainers, losers, newATH, newATL } from './modes';
import { ModeTab } from './ModeTab';

export function CoinsTabs() {
  const navigation = useNavigation();
  const { t } = useLocaleGlobal({ screen: RouteNames.COINS_LIST });

  return (
    <ScreenContainer>
      <SafeAreaView edges={['top']} style={StyleGuide.commonStyles.fl1}>
        <Header
          left={{ hamburger: true, title: t('header') }}
          right={{ btns: [{ source: 'loupe', onPress: () => navigation.navigate(RouteNames.SEARCH_STACK) }] }}
        />
        <TopTabs
          isScrolled
          isInTabBar
          tabs={tabs.map(({ label, ...tab }) => ({ ...tab, title: t(`TABS_LABELS.${label}`) }))}
          screenOptions={look}
        />
      </SafeAreaView>
    </ScreenContainer>
  );
}

const look = {
  tabBarItemStyle: { width: 'auto', minWidth: 66 },
  tabBarIndicatorStyle: { backgroundColor: StyleGuide.palette.Darkmood_Basic_blue, marginBottom: 8 },
} as const;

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
