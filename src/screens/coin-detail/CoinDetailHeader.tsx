import { useNavigation, useRoute, type RouteProp } from '@react-navigation/native';
import { StyleSheet } from 'react-native';

import { CoinHeader } from '@/components/coins/CoinHeader';
import { readCoinIcon } from '@/components/coins/readCoinIcon';
import { HeaderButton } from '@/components/controls/HeaderButton';
import { MainController } from '@/controllers/MainController';
import { useController } from '@/controllers/useController';
import { analyticsLogEvent, EnumAnalyticsEventType } from '@/core/analytics';
import { OVALIX_SITE_LINKS } from '@/core/constants';
import type { TCoinDetail } from '@/core/records';
import type { RouteParams } from '@/core/routeParams';
import { RouteNames } from '@/core/routes';
import { useRUserToken } from '@/core/store';
import { StyleGuide } from '@/theme';

import { useCoinDetail } from './CoinDetailContext';
import { isPriced } from './isPriced';
import { useToggleWatchListCoin } from './watchlist/useToggleWatchListCoin';

/** The coin's picture, name and rank, and what a person does with the coin from anywhere on its page. */
export function CoinDetailHeader() {
  const { data, coin } = useCoinDetail();
  const { pressed } = useRoute<RouteProp<RouteParams, 'COIN_DETAIL__MAIN'>>().params ?? {};

  return (
    <CoinHeader
      coin={data ?? pressed}
      // The picture that was pressed is loaded already, and stays.
      picture={(pressed && readCoinIcon(pressed)) ?? data?.image?.native}
      isComing={coin.isLoading}
    >
      {data && <Actions coin={data} />}
    </CoinHeader>
  );
}

/** They wait for the coin: whether it has a price decides about an alert and the link. */
function Actions({ coin }: { coin: TCoinDetail }) {
  const navigation = useNavigation();
  const mainController = useController(MainController);
  const token = useRUserToken();
  const { isExist, toggle, renderBottomSheet } = useToggleWatchListCoin(coin.key);

  const createAlert = () => {
    if (!token) return navigation.navigate(RouteNames.MODAL_PRICE_ALERT_UN_AUTH);
    analyticsLogEvent(EnumAnalyticsEventType.PRICE_ALERT_COIN_DETAIL_SCREEN_BELL_CLICK, [coin.key]);
    navigation.navigate(RouteNames.PRICE_ALERT_CREATE_STACK, {
      screen: RouteNames.PRICE_ALERT_CREATE__CREATING,
      params: { key: coin.key },
    });
  };

  const share = () =>
    mainController.shareOvalixSite({
      slug: (isPriced(coin) ? OVALIX_SITE_LINKS.coinPrice : OVALIX_SITE_LINKS.coinICO) + coin.key,
      screen: RouteNames.COIN_DETAIL__MAIN,
    });

  return (
    <>
      {isPriced(coin) && <HeaderButton source="bell" onPress={createAlert} />}
      <HeaderButton
        source={isExist ? 'star_fill' : 'star_border'}
        onPress={toggle}
        iconStyle={isExist && styles.yellowStar}
      />
      <HeaderButton source="share" onPress={share} />
      {renderBottomSheet()}
    </>
  );
}

const styles = StyleSheet.create({
  yellowStar: { tintColor: StyleGuide.palette.Lightmood_OtherElements_yellow },
});
