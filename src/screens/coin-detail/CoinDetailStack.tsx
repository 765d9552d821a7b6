import { useRoute, type RouteProp } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';

import { lazyScreen } from '@/components/navigation/lazyScreen';
import { ScreenLoader } from '@/components/navigation/ScreenLoader';
import { ScreenOptions, ScreenOptionsModal } from '@/components/navigation/screenOptions';
import type { RouteParams } from '@/core/routeParams';
import { RouteNames } from '@/core/routes';

import { CoinDetail } from './CoinDetail';
import { CoinDetailProvider } from './CoinDetailProvider';
import { CoinDetailConverterSelectCoin } from './converter/CoinDetailConverterSelectCoin';
import { CoinDetailLinks } from './links/CoinDetailLinks';
import { CoinDetailMarketDataScreen } from './market-data/CoinDetailMarketDataScreen';
import { CoinDetailAdditionalLinks } from './profile/CoinDetailAdditionalLinks';
import { CoinDetailAllFunds } from './profile/CoinDetailAllFunds';
import { CoinDetailContracts } from './profile/CoinDetailContracts';
import { CoinDetailDescription } from './profile/CoinDetailDescription';
import { CoinDetailTags } from './profile/CoinDetailTags';

const Stack = createStackNavigator();

const marketsFilters = lazyScreen(() => import('./markets/CoinDetailFilters'));
const vestingEvents = lazyScreen(() => import('./vesting/events/CoinDetailVestingEvents'));
const vestingFullScreen = lazyScreen(() => import('./vesting/schedule/CoinDetailVestingScheduleFullScreen'));
const roundsByType = lazyScreen(() => import('./token-sale/CoinDetailTokenSaleIcoRoundsByType'));

type StackRoute = RouteProp<RouteParams, 'COIN_DETAIL_STACK'>;

/** One coin with all of its screens. A coin that is opened from here gets a stack of its own above. */
export default function CoinDetailStack() {
  const { params } = useRoute<StackRoute>();

  return (
    <CoinDetailProvider coinKey={findCoinKey(params)}>
      <Stack.Navigator screenOptions={ScreenOptions} screenLayout={ScreenLoader}>
        <Stack.Screen name={RouteNames.COIN_DETAIL__MAIN} component={CoinDetail} />
        <Stack.Screen name={RouteNames.COIN_DETAIL__MARKET_DATA} component={CoinDetailMarketDataScreen} />
        <Stack.Screen name={RouteNames.COIN_DETAIL__DESCRIPTION} component={CoinDetailDescription} />
        <Stack.Screen name={RouteNames.COIN_DETAIL__LINKS} component={CoinDetailLinks} />
        <Stack.Screen name={RouteNames.COIN_DETAIL__TAGS} component={CoinDetailTags} />
        <Stack.Screen name={RouteNames.COIN_DETAIL__ALL_FUNDS} component={CoinDetailAllFunds} />
        <Stack.Screen name={RouteNames.COIN_DETAIL__CONTRACTS} component={CoinDetailContracts} />
        <Stack.Screen name={RouteNames.COIN_DETAIL__MARKETS_FILTERS} component={marketsFilters} />
        <Stack.Screen name={RouteNames.COIN_DETAIL__ADDITIONAL_LINKS} component={CoinDetailAdditionalLinks} />
        <Stack.Screen
          name={RouteNames.COIN_DETAIL__CONVERTER_SELECT_COIN}
          component={CoinDetailConverterSelectCoin}
        />
        <Stack.Screen name={RouteNames.COIN_DETAIL__VESTING_EVENTS_SCREEN} component={vestingEvents} />
        <Stack.Screen
          name={RouteNames.COIN_DETAIL__VESTING_SCHEDULE_FULL_SCREEN}
          component={vestingFullScreen}
          options={ScreenOptionsModal}
        />
        <Stack.Screen name={RouteNames.COIN_DETAIL__TOKEN_SALE_CARDS_BY_TYPE} component={roundsByType} />
      </Stack.Navigator>
    </CoinDetailProvider>
  );
}

/** Other features open the stack for their links alone, without a coin. */
function findCoinKey(stackParams: StackRoute['params'] | undefined) {
  const params: object = stackParams?.params ?? {};
  return 'coinKey' in params && typeof params.coinKey === 'string' ? params.coinKey : undefined;
}
