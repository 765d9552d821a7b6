import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { Rect } from 'react-native-svg';

import { useWriteAmount } from '@/components/coins/useWriteAmount';
import { ContentLoaderContainer } from '@/components/layout/ContentLoaderContainer';
import { DrawnLater } from '@/components/layout/DrawnLater';
import { lazyScreen } from '@/components/navigation/lazyScreen';
import { formatPercent } from '@/core/format';
import type { THomeGlobalInfo, THomeScreenData } from '@/core/records';
import { isMissing, type Loaded } from '@/hooks/loaded';
import { useLocaleGlobal } from '@/i18n';
import { Typography, TypographyTypes } from '@/theme';

const TakingTurns = lazyScreen(() => import('./TakingTurns'));

/** The figures of the whole market, one after another in a single line. */
export function TextCarousel({ of }: { of: Loaded<THomeScreenData> }) {
  const data = of.data?.global;
  const figures = useFigures(data);
  const { width } = useWindowDimensions();
  const line = [styles.line, { width: width - BESIDE }];

  // The page below says so.
  if (isMissing(of)) return null;
  if (!data)
    return (
      <ContentLoaderContainer containerStyle={line} height={LINE_HEIGHT}>
        <Rect x="15%" y={3} width="35%" height={10} rx={4} />
        <Rect x="55%" y={3} width="30%" height={10} rx={4} />
      </ContentLoaderContainer>
    );
  const lines = figures.map((figure) => <Figure key={figure.label} {...figure} />);
  const words = figures.map(({ label, value }) => `${label}: ${value}`).join(', ');
  return (
    <View style={line} accessible role="group" aria-label={words}>
      <DrawnLater before={lines[0]}>
        <TakingTurns height={LINE_HEIGHT}>{lines}</TakingTurns>
      </DrawnLater>
    </View>
  );
}

const Figure = ({ label, value }: { label: string; value: string }) => (
  <Typography
    type={TypographyTypes.REGULAR12}
    tone="quiet"
    textAlign="center"
    numberOfLines={1}
    adjustsFontSizeToFit
    allowFontScaling={false}
  >
    {`${label}: `}
    <Typography type={TypographyTypes.SEMIBOLD12} tone="main" allowFontScaling={false}>
      {value}
    </Typography>
  </Typography>
);

function useFigures(data: THomeGlobalInfo | undefined) {
  const { t } = useLocaleGlobal({ screen: 'HOME' });
  const writeAmount = useWriteAmount();
  if (!data) return [];

  const { allCurrencies, totalMarketCap, totalVolume24h, btcDominance, gas } = data;
  const gwei = gas?.average?.gasPriceGwei;
  return [
    { label: t('global_info.currencies'), value: String(allCurrencies) },
    { label: t('global_info.market_cap'), value: writeAmount(totalMarketCap, { withLetters: true }) },
    { label: t('global_info.24h_spot_volume'), value: writeAmount(totalVolume24h, { withLetters: true }) },
    {
      label: t('global_info.btc_dominance'),
      value: `${typeof btcDominance === 'number' ? formatPercent(btcDominance) : 0}%`,
    },
    ...(gwei === undefined ? [] : [{ label: t('global_info.eth_gas'), value: Number(gwei).toFixed(2) }]),
  ];
}

const LINE_HEIGHT = 18;
/** What the buttons at both ends of the header take. */
const BESIDE = 196;

const styles = StyleSheet.create({ line: { height: LINE_HEIGHT, overflow: 'hidden' } });
