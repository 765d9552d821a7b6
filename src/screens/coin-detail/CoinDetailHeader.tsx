import { useNavigation, useRoute, type RouteProp } from '@react-navigation/native';
import { useDeferredValue, type ReactElement } from 'react';
import { StyleSheet, View } from 'react-native';
import { Circle, Rect } from 'react-native-svg';

import { readCoinIcon } from '@/components/coins/readCoinIcon';
import { ContentLoaderContainer } from '@/components/layout/ContentLoaderContainer';
import { Header } from '@/components/layout/Header';
import type { HeaderButtonProps } from '@/components/controls/HeaderButton';
import { RoundPicture } from '@/components/pictures/RoundPicture';
import { MainController } from '@/controllers/MainController';
import { useController } from '@/controllers/useController';
import { analyticsLogEvent, EnumAnalyticsEventType } from '@/core/analytics';
import { OVALIX_SITE_LINKS } from '@/core/constants';
import type { Pressed, RouteParams } from '@/core/routeParams';
import { RouteNames } from '@/core/routes';
import { useRUserToken } from '@/core/store';
import { StyleGuide, Typography, TypographyTypes } from '@/theme';

import { useCoinDetail } from './CoinDetailContext';
import { isPriced } from './isPriced';
import { useToggleWatchListCoin } from './watchlist/useToggleWatchListCoin';

/** The coin's sign, name and rank, and what a person does with the coin from anywhere on its page. */
export function CoinDetailHeader() {
  const { key, data, coin } = useCoinDetail();
  const { pressed } = useRoute<RouteProp<RouteParams, 'COIN_DETAIL__MAIN'>>().params ?? {};
  const face = data ?? pressed;

  if (!key || (!face && !coin.isLoading)) return <Header left={{ goBack: true }} />;
  return (
    <NamedHeader
      coinKey={key}
      hasPrice={!data || isPriced(data)}
      title={
        face ? (
          // The picture that was pressed is at hand, and stays.
          <CoinTitle coin={face} picture={(pressed && readCoinIcon(pressed)) ?? data?.image?.native} />
        ) : (
          <TitlePlaceholder />
        )
      }
    />
  );
}

interface NamedHeaderProps {
  coinKey: string;
  /** Taken for granted until the coin has come. */
  hasPrice: boolean;
  title: ReactElement;
}

function NamedHeader({ coinKey, hasPrice, title }: NamedHeaderProps) {
  const navigation = useNavigation();
  const mainController = useController(MainController);
  const token = useRUserToken();
  // The press is answered with the name; the buttons are drawn right after it.
  const hasButtons = useDeferredValue(true, false);
  const { isExist, toggle, renderBottomSheet } = useToggleWatchListCoin(coinKey);

  const createAlert = () => {
    if (!token) return navigation.navigate(RouteNames.MODAL_PRICE_ALERT_UN_AUTH);
    analyticsLogEvent(EnumAnalyticsEventType.PRICE_ALERT_COIN_DETAIL_SCREEN_BELL_CLICK, [coinKey]);
    navigation.navigate(RouteNames.PRICE_ALERT_CREATE_STACK, {
      screen: RouteNames.PRICE_ALERT_CREATE__CREATING,
      params: { key: coinKey },
    });
  };

  const share = () =>
    mainController.shareOvalixSite({
      slug: (hasPrice ? OVALIX_SITE_LINKS.coinPrice : OVALIX_SITE_LINKS.coinICO) + coinKey,
      screen: RouteNames.COIN_DETAIL__MAIN,
    });

  const bell: HeaderButtonProps = { source: 'bell', onPress: createAlert };
  const star: HeaderButtonProps = isExist
    ? { source: 'star_fill', onPress: toggle, iconStyle: styles.yellowStar }
    : { source: 'star_border', onPress: toggle };

  return (
    <>
      <Header
        left={{ goBack: true, render: () => title }}
        right={
          hasButtons
            ? { btns: [...(hasPrice ? [bell] : []), star, { source: 'share', onPress: share }] }
            : undefined
        }
      />
      {renderBottomSheet()}
    </>
  );
}

interface CoinTitleProps {
  coin: Pick<Pressed, 'symbol' | 'name' | 'rank'>;
  picture?: string;
}

function CoinTitle({ coin: { symbol, name, rank }, picture }: CoinTitleProps) {
  const label = symbol || name;
  const place = rank ? `#${rank}` : '';

  return (
    <View style={styles.title}>
      <RoundPicture uri={picture} size={25} name={label} />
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

const TitlePlaceholder = () => (
  <ContentLoaderContainer height={LINE} containerStyle={styles.titlePlace}>
    <Circle cx={12.5} cy={LINE / 2} r={12.5} />
    <Rect x={33} y={9} width={80} height={17} rx={4} />
  </ContentLoaderContainer>
);

const LINE = 35;

const styles = StyleSheet.create({
  titlePlace: { height: LINE },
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
