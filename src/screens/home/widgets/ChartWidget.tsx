import { useState, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { Sparkline } from '@/components/chart/Sparkline';
import { Icon } from '@/components/pictures/Icon';
import { Typography, TypographyTypes, useColors } from '@/theme';

import { MarketWidgetItemContainer, type WidgetChoice } from './MarketWidgetItemContainer';

interface ChartWidgetProps extends WidgetChoice {
  title: string;
  headline: ReactNode;
  /** In percent. */
  change?: number;
  values?: number[];
}

const CHART_HEIGHT = 60;

/** A figure of the market with its change and its course. */
export function ChartWidget({ title, headline, change = 0, values = [], ...choice }: ChartWidgetProps) {
  const { positive, negative } = useColors();
  const [width, setWidth] = useState(0);
  const color = change < 0 ? negative : positive;

  return (
    <MarketWidgetItemContainer title={title} {...choice}>
      <View style={styles.line}>
        <Typography type={TypographyTypes.SEMIBOLD18} tone="main" numberOfLines={1} adjustsFontSizeToFit>
          {headline}
        </Typography>
        <View style={styles.change}>
          <Typography type={TypographyTypes.SEMIBOLD12} color={color}>{`${change}%`}</Typography>
          <Icon
            name="arrow_up"
            size={12}
            color={color}
            style={{ transform: [{ rotate: change < 0 ? '125deg' : '45deg' }] }}
          />
        </View>
      </View>
      <View style={styles.chart} onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}>
        {width > 0 && values.length > 1 && (
          <Sparkline values={values} width={width} height={CHART_HEIGHT} color={color} fill={color} />
        )}
      </View>
    </MarketWidgetItemContainer>
  );
}

const styles = StyleSheet.create({
  line: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: 8 },
  change: { flexDirection: 'row', alignItems: 'center', gap: 2 },
  chart: { height: CHART_HEIGHT, marginTop: 'auto', overflow: 'hidden' },
});
