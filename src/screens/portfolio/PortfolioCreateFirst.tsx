import { useIsFocused, useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { StatusBar, StyleSheet, View } from 'react-native';
import Animated from 'react-native-reanimated';

import { ScreenContainer } from '@/components/layout/ScreenContainer';
import { Icon } from '@/components/pictures/Icon';
import { Picture } from '@/components/pictures/Picture';
import { useRenewedPortfolios } from '@/components/portfolio/useRenewedPortfolios';
import { analyticsLogEvent, EnumAnalyticsEventType } from '@/core/analytics';
import { Networks } from '@/core/constants';
import { EnumNetworks } from '@/core/enums';
import { RouteNames } from '@/core/routes';
import { useAnimTabNavigator } from '@/hooks/useAnimTabNavigator';
import { useGetTabNavigatorHeight } from '@/hooks/useGetTabNavigatorHeight';
import { useLocale } from '@/i18n';
import { type Colors, StyleGuide, Typography, TypographyTypes, useThemeStyles } from '@/theme';

import { PortfolioKindCard } from './PortfolioKindCard';

/** The choice of the first portfolio's kind. */
export default function PortfolioCreateFirst() {
  const navigation = useNavigation();
  const { t } = useLocale();
  const styles = useThemeStyles(createStyles);
  const { scrollHandler } = useAnimTabNavigator();
  const marginBottom = useGetTabNavigatorHeight();
  useRenewedPortfolios();
  const isInFront = useIsFocused();

  const begin = (
    kind: string,
    route: 'PORTFOLIO_TRACKER__ADD_WALLET_FIRST' | 'PORTFOLIO_MANUAL__SELECT_COIN',
  ) => {
    analyticsLogEvent(EnumAnalyticsEventType.PORTFOLIO_CREATE_FIRST_CLICK, [kind]);
    navigation.navigate(route);
  };

  return (
    <ScreenContainer>
      {isInFront && <StatusBar barStyle="light-content" />}
      <Picture name="portfolio_first" style={[styles.background, { marginBottom }]} contentFit="cover" />
      <Animated.ScrollView
        onScroll={scrollHandler}
        scrollEventThrottle={16}
        contentContainerStyle={[styles.content, { paddingBottom: marginBottom + 20 }]}
      >
        <Typography type={TypographyTypes.SEMIBOLD24} style={styles.title} accessibilityRole="header">
          {t('CREATE_FIRST_PORTFOLIO.welcome_to_ovalix_portfolio')}
        </Typography>
        <PortfolioKindCard
          icon="empty_wallet_change"
          title={t('CREATE_FIRST_PORTFOLIO.btn.tracker.title')}
          subtitle={t('CREATE_FIRST_PORTFOLIO.btn.tracker.subtitle')}
          onPress={() => begin('Tracker', RouteNames.PORTFOLIO_TRACKER__ADD_WALLET_FIRST)}
        >
          <NetworkStrip />
        </PortfolioKindCard>
        <PortfolioKindCard
          icon="chart"
          title={t('CREATE_FIRST_PORTFOLIO.btn.manual.title')}
          subtitle={t('CREATE_FIRST_PORTFOLIO.btn.manual.subtitle')}
          onPress={() => begin('Manual', RouteNames.PORTFOLIO_MANUAL__SELECT_COIN)}
        />
      </Animated.ScrollView>
    </ScreenContainer>
  );
}

const ICON = 20;
const OVERLAP = 4;
const ROOM_FOR_COUNT = 40;
const networks = Object.values(EnumNetworks);

/** As many networks as fit, and the number of the others. */
function NetworkStrip() {
  const styles = useThemeStyles(createStyles);
  const [width, setWidth] = useState(0);
  const count = Math.max(0, Math.floor((width - ROOM_FOR_COUNT) / (ICON - OVERLAP)));
  const shown = networks.slice(0, count);

  return (
    <View style={styles.strip} onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}>
      {shown.map((network, index) => (
        <View key={network} style={[styles.network, index > 0 && styles.overlapping]}>
          <Icon name={Networks[network].icon} size={ICON - 2} />
        </View>
      ))}
      <Typography type={TypographyTypes.REGULAR12} tone="quiet">
        {` +${networks.length - shown.length}`}
      </Typography>
    </View>
  );
}

const createStyles = ({ card }: Colors) =>
  StyleSheet.create({
    background: { ...StyleSheet.absoluteFill },
    content: { flexGrow: 1, justifyContent: 'center', gap: 20, padding: 16, paddingTop: 60 },
    title: { marginBottom: 12, textAlign: 'center', color: 'white' },
    strip: { flexDirection: 'row', alignItems: 'center', height: ICON, marginTop: 4 },
    network: {
      width: ICON,
      height: ICON,
      borderWidth: 1,
      borderRadius: ICON / 2,
      borderColor: StyleGuide.palette.PORTFOLIO_CREATE_BORDER,
      backgroundColor: card,
      overflow: 'hidden',
    },
    overlapping: { marginLeft: -OVERLAP },
  });
