import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { FadeIn, LinearTransition } from 'react-native-reanimated';
import { Rect } from 'react-native-svg';

import { Currency } from '@/components/coins/Currency';
import { Touchable } from '@/components/controls/Touchable';
import { Card } from '@/components/layout/Card';
import { ContentLoaderContainer } from '@/components/layout/ContentLoaderContainer';
import { Fact } from '@/components/layout/Fact';
import { Icon } from '@/components/pictures/Icon';
import { SocialActivityTwitterScore } from '@/components/social-activity/SocialActivityTwitterScore';
import { formatCount, NOT_AVAILABLE } from '@/core/format';
import type { TCoinDetail, TCoinTwitterInfo } from '@/core/records';
import { useLocale } from '@/i18n';
import { Typography, TypographyTypes } from '@/theme';

import { InvestorLogos } from '../InvestorLogos';
import { getTotalRaise } from './raise';
import { useActivityCoin } from './useActivity';

/** How much a project has raised and from whom; on request also who follows it. */
export function DropHuntingDetailHeader({ coin }: { coin: TCoinDetail }) {
  const { t } = useLocale();
  const { rounds, nodeSales, social, funds } = useActivityCoin(coin.key);
  const [isExpanded, setIsExpanded] = useState(false);

  const investors = (coin.fundIds ?? []).flatMap((id) => funds.data?.find((fund) => fund.id === id) ?? []);

  return (
    <Animated.View layout={LinearTransition}>
      <Card style={styles.card}>
        <View style={styles.row}>
          <Fact place="below" label={t('raise')} style={styles.fact}>
            {rounds.isLoading || nodeSales.isLoading ? (
              <Coming />
            ) : (
              // Only once all is loaded: a part of the sum would be taken for the whole.
              <Raise
                value={
                  rounds.data && nodeSales.data && getTotalRaise(rounds.data, coin.crowdsales, nodeSales.data)
                }
              />
            )}
          </Fact>
          <Fact place="below" label={t('investors')} style={[styles.fact, styles.wide]}>
            {funds.isLoading && coin.fundIds?.length ? (
              <Coming />
            ) : (
              <InvestorLogos logos={investors.map(({ images }) => images?.x60)} size={20} />
            )}
          </Fact>
          {social.data && (
            <Touchable
              onPress={() => setIsExpanded(!isExpanded)}
              touchMargin={TOUCH_MARGIN}
              aria-expanded={isExpanded}
              aria-label={`${t('followers')}, ${t('x_score')}`}
              style={styles.arrow}
            >
              <Icon name="arrow" size={20} style={isExpanded ? styles.up : styles.down} />
            </Touchable>
          )}
        </View>
        {isExpanded && social.data && <Social info={social.data} />}
      </Card>
    </Animated.View>
  );
}

function Social({ info: { followersCount, twitterScore } }: { info: TCoinTwitterInfo }) {
  const { t } = useLocale();
  return (
    <Animated.View entering={FadeIn.duration(300)} style={styles.row}>
      <Fact place="below" label={t('followers')} style={styles.fact}>
        <Figure text={followersCount ? formatCount(followersCount) : '-'} />
      </Fact>
      {twitterScore ? (
        <SocialActivityTwitterScore
          twitterScore={twitterScore}
          isHiddenLabels
          valueTypography={TypographyTypes.SEMIBOLD14}
          styleContainer={styles.score}
        />
      ) : (
        <Fact place="below" label={t('x_score')} style={[styles.fact, styles.wide]}>
          <Figure text="-" />
        </Fact>
      )}
    </Animated.View>
  );
}

const Raise = ({ value }: { value?: number }) =>
  value ? (
    <Currency
      value={value}
      isShowCurrencySymbol
      options={{ withLetters: true }}
      type={TypographyTypes.SEMIBOLD16}
      tone="main"
    />
  ) : (
    <Figure text={NOT_AVAILABLE} />
  );

const Figure = ({ text }: { text: string }) => (
  <Typography type={TypographyTypes.SEMIBOLD16} tone="main">
    {text}
  </Typography>
);

const Coming = () => (
  <ContentLoaderContainer width={72} height={20}>
    <Rect width={72} height={16} y={2} rx={4} />
  </ContentLoaderContainer>
);

// The card ends beyond the arrow, and what stands at its left can't be pressed.
const TOUCH_MARGIN = { top: 16, bottom: 16, left: 40, right: 16 };

const styles = StyleSheet.create({
  card: { gap: 16 },
  row: { flexDirection: 'row', gap: 16 },
  fact: { minWidth: 90 },
  wide: { flex: 1 },
  score: { flex: 1, justifyContent: 'space-between' },
  arrow: { alignSelf: 'center' },
  // The picture of the arrow points back.
  down: { transform: [{ rotate: '-90deg' }] },
  up: { transform: [{ rotate: '90deg' }] },
});
