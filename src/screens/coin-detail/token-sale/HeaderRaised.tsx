/*
 * Draws two cards on money and tokens: the sum a coin raised, split by source, and the tokens
 * handed out in launchpools. Both read the coin's records from the shared context and draw nothing
 * when there is nothing to tell. They build their lines from `Line`, a bold label with a value,
 * and `Part`, a coloured dot with a name, an amount, an optional share and an explanation. The
 * colour of a source is looked up in the styles by its name, so the bar and the lines below it
 * match.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Rect } from 'react-native-svg';

import { InfoBubble } from '@/components/controls/InfoBubble';
import { Card } from '@/components/layout/Card';
import { ContentLoaderContainer } from '@/components/layout/ContentLoaderContainer';
import { Fact } from '@/components/layout/Fact';
import { NotLoadedLine } from '@/components/loaded/NotLoadedLine';
import { formatPrice, getPercentage, keepTogether, writeDollars } from '@/core/format';
import { useLocale } from '@/i18n';
import { StyleGuide, Typography, TypographyTypes, useThemeStyles, type Colors } from '@/theme';

import { useCoinDetail } from '../CoinDetailContext';
import { getTotalRaise } from './raised';

/** How much money the coin raised and from whom, and how many of its tokens were given away. */
export function HeaderRaised() {
  const styles = useThemeStyles(createStyles);
  const { t } = useLocale();
  const records = useCoinDetail();
  const { total, sources, valuation } = getTotalRaise(records);
  const title = t('TOTAL_RAISED.title');
  // A part of the sum would be taken for the whole.
  if (records.missing.rounds || records.areRoundsLoading) {
    // If records are missing and loading at once, the message wins over the skeleton.
    return (
      <Card>
        <Line
          label={title}
          value={records.missing.rounds ? <NotLoadedLine textAlign="right" /> : <AmountSkeleton />}
        />
      </Card>
    );
  }
  // Stands after the check for loading, as a sum that is not known yet would otherwise hide the
  // card. A valuation alone is enough to keep it.
  if (!total && !valuation) return null;

  // The parts of the bar grow by percentage from a base of 0: 75 and 25 take three quarters and
  // one quarter of the width left by the gaps. With one source there is nothing to compare, so the
  // bar and the lines by source are left out.
  return (
    <Card style={styles.card}>
      <Line label={title} value={writeDollars(total)} />
      {sources.length > 1 && (
        <>
          <View style={styles.bar} aria-hidden>
            {sources.map(({ source, percent }) => (
              <View key={source} style={[styles.part, { flexGrow: percent }, styles[source]]} />
            ))}
          </View>
          {sources.map(({ source, amount, percent }) => (
            <Part
              key={source}
              color={styles[source].backgroundColor}
              name={t(`TOTAL_RAISED.${source}`)}
              amount={writeDollars(amount)}
              share={`${percent}%`}
              explanation={t(`TOTAL_RAISED.${source}_tooltip`)}
            />
          ))}
        </>
      )}
      {valuation ? <Line label={t('TOTAL_RAISED.last_valuation')} value={writeDollars(valuation)} /> : null}
    </Card>
  );
}

const AmountSkeleton = () => (
  <ContentLoaderContainer containerStyle={{ width: 90, height: 20 }}>
    <Rect y={2} width="100%" height={16} rx={4} />
  </ContentLoaderContainer>
);

/** The tokens that people got for staking others on a platform. */
export function FreeTokenDistribution() {
  const styles = useThemeStyles(createStyles);
  const { t } = useLocale();
  const { data: coin, launchpool = [] } = useCoinDetail();
  // A pool without a platform is skipped: its explanation has to name one.
  const pools = launchpool.filter(({ platform }) => platform);
  if (!coin || !pools.length) return null;
  // With `||` a maximum supply of 0 also falls through to the total supply; if both are 0 or
  // absent, no share is written.
  const supply = coin.maxSupply || coin.totalSupply;

  return (
    <Card style={styles.card}>
      <Line label={t('FREE_TOKEN_DISTRIBUTION.title')} />
      {pools.map(({ platform, tokensAmount }, index) => {
        // A null would turn into 0 by `Number`, and a share of nothing would be written. As NaN it
        // fails `tokens >= 0`, so the share is left out.
        const tokens = Number(tokensAmount ?? NaN);
        return (
          <Part
            key={index}
            color={styles.launchpool.backgroundColor}
            name={t('FREE_TOKEN_DISTRIBUTION.launchpool')}
            amount={keepTogether(formatPrice(tokens, { withLetters: true, preSymbol: coin.symbol }))}
            share={supply && tokens >= 0 ? getPercentage(tokens, supply) : undefined}
            explanation={t('FREE_TOKEN_DISTRIBUTION.launchpool_tooltip', { launchpool: platform?.name })}
          />
        );
      })}
    </Card>
  );
}

function Line({ label, value }: { label: string; value?: ReactNode }) {
  const styles = useThemeStyles(createStyles);
  const text = (words: string) => (
    <Typography type={TypographyTypes.SEMIBOLD16} tone="main" style={styles.text}>
      {words}
    </Typography>
  );
  return (
    <Fact place="end" label={text(label)}>
      {typeof value === 'string' ? text(value) : value}
    </Fact>
  );
}

interface PartProps {
  color: string;
  name: string;
  amount: string;
  share?: string;
  explanation: string;
}

function Part({ color, name, amount, share, explanation }: PartProps) {
  const styles = useThemeStyles(createStyles);
  return (
    <Fact
      place="end"
      label={
        <>
          <View style={[styles.dot, { backgroundColor: color }]} />
          <Typography type={TypographyTypes.REGULAR14} tone="main" style={styles.text}>
            {name}
          </Typography>
        </>
      }
    >
      <Typography type={TypographyTypes.SEMIBOLD14} tone="main" style={styles.text}>
        {amount}
        {share && (
          <Typography type={TypographyTypes.REGULAR14} tone="quiet">
            {` (${share})`}
          </Typography>
        )}
      </Typography>
      <InfoBubble text={explanation} />
    </Fact>
  );
}

const createStyles = ({ isDark, positive }: Colors) => {
  const { palette } = StyleGuide;
  const pick = (dark: string, light: string) => ({ backgroundColor: isDark ? dark : light });
  // The entries named after sources are looked up by `styles[source]`, so a new source needs one
  // here. Their background colour serves as a style in the bar and is read out for the dot.
  return {
    ...StyleSheet.create({
      card: { gap: 12 },
      text: { flexShrink: 1 },
      dot: { width: 8, height: 8, borderRadius: 4 },
      bar: { flexDirection: 'row', gap: 2, height: 8 },
      part: { flexBasis: 0, borderRadius: 4 },
    }),
    public_sale: pick(palette['DM_Color/Content/Sky Blue'], palette['LM_Color/Content/Sky Blue']),
    funding_rounds: { backgroundColor: positive },
    node_sale: pick(palette['DM_Color/Content/Deep Purple'], palette['LM_Color/Content/Deep Purple']),
    launchpool: pick(palette['DM_Color/Content/Soft Peach'], palette['LM_Color/Content/Soft Peach']),
  };
};
