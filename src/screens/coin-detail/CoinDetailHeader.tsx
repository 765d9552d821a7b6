import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';

import { ActivityIndicatorComponent } from '@/components/layout/ActivityIndicatorComponent';
import { Header } from '@/components/layout/Header';
import type { HeaderButtonProps } from '@/components/controls/HeaderButton';
import { RoundPicture } from '@/components/pictures/RoundPicture';
import { MainController } from '@/controllers/MainController';
import { useController } from '@/controllers/useController';
import { analyticsLogEvent, EnumAnalyticsEventType } from '@/core/analytics';
import { OVALIX_SITE_LINKS } from '@/core/constants';
import type { TCoinDetail } from '@/core/records';
import { RouteNames } from '@/core/routes';
import { useRUserToken } from '@/core/store';
import { StyleGuide, Typography, TypographyTypes } from '@/theme';

import { useCoinDetail } from './CoinDetailContext';
import { isPriced } from './isPriced';
import { useToggleWatchListCoin } from './watchlist/useToggleWatchListCoin';

/** The coin's sign, name and rank, and what a person does with the coin from anywhere on its page. */
export function CoinDetailHeader() {
  const { data, coin } = useCoinDetail();

  if (!data) {
    return (
      <Header
        left={{ goBack: true, render: coin.isFailed && !coin.isLoading ? undefined : () => <TitleSpinner /> }}
      />
    );
  }
  return <LoadedHeader coin={data} />;
}

function LoadedHeader({ coin }: { coin: TCoinDetail }) {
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

  const bell: HeaderButtonProps = { source: 'bell', onPress: createAlert };
  const star: HeaderButtonProps = isExist
    ? { source: 'star_fill', onPress: toggle, iconStyle: styles.yellowStar }
    : { source: 'star_border', onPress: toggle };

  return (
    <>
      <Header
        left={{ goBack: true, render: () => <CoinTitle coin={coin} /> }}
        right={{ btns: [...(isPriced(coin) ? [bell] : []), star, { source: 'share', onPress: share }] }}
      />
      {renderBottomSheet()}
    </>
  );
}

function CoinTitle({ coin: { image, symbol, name, rank } }: { coin: TCoinDetail }) {
  const label = symbol || name;
  const place = rank ? `#${rank}` : '';

  return (
    <View style={styles.title}>
      {image && <RoundPicture uri={image.native} size={25} name={label} />}
      <View
        accessible
        accessibilityRole="header"
        aria-label={[label, place].join(' ').trim()}
        style={styles.texts}
      >
        <View style={styles.line}>
          <Typography type={TypographyTypes.SEMIBOLD18} tone="main" numberOfLines={1} adjustsFontSizeToFit>
            {label}
          </Typography>
        </View>
        <View style={styles.line}>
          <Typography type={TypographyTypes.REGULAR16} tone="quiet">
            {place}
          </Typography>
        </View>
      </View>
    </View>
  );
}

function TitleSpinner() {
  return (
    <View style={styles.title}>
      <ActivityIndicatorComponent />
    </View>
  );
}

const LINE = 35;

const styles = StyleSheet.create({
  title: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  // On a narrow phone the rank finds no room beside the name, and its line is out of sight.
  texts: {
    flex: 1,
    flexDirection: 'row',
    flexWrap: 'wrap',
    columnGap: 5,
    height: LINE,
    marginRight: -16,
    overflow: 'hidden',
  },
  line: { maxWidth: '100%', height: LINE, justifyContent: 'center' },
  yellowStar: { tintColor: StyleGuide.palette.Lightmood_OtherElements_yellow },
});
