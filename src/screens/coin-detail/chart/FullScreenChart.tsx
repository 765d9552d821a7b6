import { useNavigation } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { StatusBar, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { HeaderButton } from '@/components/controls/HeaderButton';
import { Header } from '@/components/layout/Header';
import { EnumCoinChartType } from '@/core/enums';
import { useGetRAppSchemaIsDark, useGetRDefaultCoinChart } from '@/core/store';
import { useCalm } from '@/hooks/useCalm';
import { useCloseRequest } from '@/hooks/useCloseRequest';
import { useRoom } from '@/hooks/useRoom';
import { useLocaleGlobal } from '@/i18n';
import { onOrientationChange, type DeviceOrientation } from '@/platform/deviceOrientation';
import { type Colors, useThemeStyles } from '@/theme';

import { useCoinDetail } from '../CoinDetailContext';
import { ChartPage } from './ChartPage';
import { writeChartPage } from './writeChartPage';

/**
 * The charting service's chart over the whole coin screen. Only the candles lead to it: it is loaded when they are
 * shown and the page itself is there, and stays hidden until somebody opens it.
 */
export default function FullScreenChart() {
  const { data } = useCoinDetail();
  const { type } = useGetRDefaultCoinChart();
  if (!data?.existsOnTv || typeof data.symbol !== 'string' || type !== EnumCoinChartType.candle) return null;

  return <ChartOverlay symbol={data.symbol} exchange={data.priorityTradingViewExchange} />;
}

/** Turns with the phone. */
function ChartOverlay({ symbol, exchange }: { symbol: string; exchange?: string }) {
  const styles = useThemeStyles(createStyles);
  const isDark = useGetRAppSchemaIsDark();
  const { t } = useLocaleGlobal({ screen: 'COIN_DETAIL.MAIN' });
  const { t: errorText } = useLocaleGlobal({ screen: 'ERROR_SCREEN' });
  const { width, height, onLayout } = useRoom();
  const { top } = useSafeAreaInsets();
  const { visible, hide } = useCoinDetail().modalTW;
  const [orientation, setOrientation] = useState<DeviceOrientation>('portrait');
  const isCalm = useCalm();

  // Phones measure how they are held without a rest, as long as somebody listens.
  useEffect(() => (visible ? onOrientationChange(setOrientation) : undefined), [visible]);

  useCloseRequest(hide, visible);

  // A finger that drags the chart to the right would take the coin's page along on iPhones.
  const stack = useNavigation().getParent();
  useEffect(() => {
    if (!visible) return undefined;
    stack?.setOptions({ gestureEnabled: false });
    return () => stack?.setOptions({ gestureEnabled: undefined });
  }, [stack, visible]);

  const turn = turns[orientation];

  return (
    <View style={[styles.frame, visible ? styles.shownFrame : styles.hiddenFrame]} aria-hidden={!visible}>
      {/* Its setting goes with it, so that leaving the coin brings the status bar back. */}
      <StatusBar hidden={visible && Boolean(turn)} />
      <View style={[styles.overlay, !visible && styles.parked]} onLayout={onLayout}>
        <View
          style={[
            styles.content,
            turn
              ? // What the phone's upper edge hides of the screen stays free in either turn.
                { width: height - top, height: width, marginTop: top, transform: [{ rotate: turn }] }
              : { width, height, paddingTop: top },
          ]}
        >
          {visible && !turn && (
            <Header
              left={{ title: t('full_chart') }}
              right={{ btns: [{ source: 'close', onPress: hide }] }}
            />
          )}
          {(visible || isCalm) && (
            <ChartPage
              html={writeChartPage({
                symbol,
                exchange,
                isDark,
                background: styles.overlay.backgroundColor,
                notice: errorText('something_went_wrong'),
              })}
              title={t('full_chart')}
              isVisible={visible}
            />
          )}
          {visible && turn && (
            <HeaderButton source="minimize" onPress={hide} btnStyle={styles.round} style={styles.corner} />
          )}
        </View>
      </View>
    </View>
  );
}

const turns: Partial<Record<DeviceOrientation, string>> = {
  'landscape-left': '90deg',
  'landscape-right': '-90deg',
};

const createStyles = ({ background, field }: Colors) =>
  StyleSheet.create({
    // Clips the parked chart, or a browser's page could be scrolled sideways to it.
    frame: { ...StyleSheet.absoluteFill, overflow: 'hidden' },
    shownFrame: { zIndex: 1 },
    hiddenFrame: { zIndex: -1, pointerEvents: 'none' },
    overlay: {
      ...StyleSheet.absoluteFill,
      alignItems: 'center',
      justifyContent: 'center',
      backgroundColor: background,
    },
    parked: { left: 10_000, right: -10_000, opacity: 0 },
    content: { overflow: 'hidden' },
    corner: { position: 'absolute', top: 8, right: 8 },
    round: {
      backgroundColor: field,
    },
  });
