/*
 * Draws one round as a pressable card: a tinted head with title, status, dates and money, and a
 * body with rows of facts. The different kinds are handled in one place by switching on `type`,
 * which also decides what shape `record` has. The rows come from `getCardFacts`, while the
 * investors of a funding round are laid out here, in one of two ways depending on whether the
 * round has a price. The card keeps no state and passes its press to the owner.
 */
import { StyleSheet, View } from 'react-native';

import { TouchableScaleAnimated } from '@/components/controls/TouchableScaleAnimated';
import { Fact } from '@/components/layout/Fact';
import { Unknown } from '@/components/layout/Unknown';
import { Icon } from '@/components/pictures/Icon';
import { PictureRow } from '@/components/pictures/PictureRow';
import { CoinIcoRoundsType } from '@/core/enums';
import { writeDollars } from '@/core/format';
import type { TFundingRound } from '@/core/records';
import { useLocale } from '@/i18n';
import { Typography, TypographyTypes, useThemeStyles, type Colors } from '@/theme';

import { Investor, MoreInvestors } from './Investor';
import { roundColors } from './roundColors';
import { RoundFactRow } from './RoundFactRow';
import { getCardFacts, type FactSources } from './roundFacts';
import { getInvestors, readAmount, writeDates, type CoinRound } from './rounds';
import { RoundStatus } from './RoundStatus';

interface RoundCardProps {
  round: CoinRound;
  sources: FactSources;
  onPress: () => void;
}

/** What matters of a round; a press tells the rest. */
export function RoundCard({ round, sources, onPress }: RoundCardProps) {
  const styles = useThemeStyles(createStyles);
  // Comparing the type narrows `round`, so `round.record` can be passed on as a funding round.
  const isFunding = round.type === CoinIcoRoundsType.fundingRound;

  return (
    <TouchableScaleAnimated onPress={onPress} style={styles.card}>
      <Head round={round} />
      <View style={styles.body}>
        {isFunding && <Investors round={round.record} />}
        {getCardFacts(round, sources).map((fact) => (
          <RoundFactRow key={fact.label} fact={fact} />
        ))}
      </View>
    </TouchableScaleAnimated>
  );
}

function Head({ round }: { round: CoinRound }) {
  const styles = useThemeStyles(createStyles);
  const { t } = useLocale();
  const { type, record } = round;
  const hasRaise = type === CoinIcoRoundsType.crowdsale || type === CoinIcoRoundsType.fundingRound;
  // A crowdsale keeps its raise by currency, and the dollar one is taken; a funding round has a
  // single value. The other kinds have none, and `hasRaise` hides the whole line for them. For the
  // two that do, the line stays even if the amount is unknown.
  const raise =
    type === CoinIcoRoundsType.crowdsale ? record.raise?.USD : hasRaise ? record.raise : undefined;
  // Undefined leaves the valuation out of the head; 0 is still written, but in the quiet tone.
  const valuation = type === CoinIcoRoundsType.fundingRound ? record.valuation : undefined;

  // Launchpools and node sales get a fixed title, the other rounds carry theirs in the record.
  const title = () => {
    if (type === CoinIcoRoundsType.launchpool) return t('CARDS.LAUNCHPOOLS.CARD.title');
    return type === CoinIcoRoundsType.nodeSale ? t('CARDS.NODE_SALES.CARD.title') : record.type;
  };
  return (
    <View style={[styles.head, styles[type]]}>
      <Fact
        place="end"
        label={
          <>
            <Typography type={TypographyTypes.Subline_16_SB} tone="main" style={styles.text}>
              {title()}
            </Typography>
            <RoundStatus round={round} />
          </>
        }
      >
        {hasRaise && (
          <Fact label={t('CARDS.FUNDING_ROUNDS.CARD.raised')}>
            <Typography type={TypographyTypes.SEMIBOLD14} tone="main">
              {writeDollars(readAmount(raise))}
            </Typography>
          </Fact>
        )}
      </Fact>
      <Fact
        place="end"
        label={
          <>
            <Typography type={TypographyTypes.Label_14_R} tone="quiet" style={styles.text}>
              {writeDates(round)}
            </Typography>
            {type === CoinIcoRoundsType.fundingRound && record.linkToAnnouncement ? (
              <Icon name="open_link" size={14} style={styles.mark} />
            ) : null}
          </>
        }
      >
        {valuation !== undefined && (
          <Fact label={t('CARDS.FUNDING_ROUNDS.CARD.valuation')}>
            <Typography type={TypographyTypes.SEMIBOLD14} tone={valuation ? 'main' : 'quiet'}>
              {writeDollars(valuation)}
            </Typography>
          </Fact>
        )}
      </Fact>
    </View>
  );
}

/** Beside a price there is room for one name and four pictures, without it for five names. */
function Investors({ round }: { round: TFundingRound }) {
  const styles = useThemeStyles(createStyles);
  const { t } = useLocale();
  const investors = getInvestors(round);
  const [first, ...others] = investors;
  // The first investor is drawn apart, so one place fewer is left: with 8 investors the first and
  // 4 others are shown, and `more` is 3. With 4 investors `more` is -1, which is why it is tested
  // against 0.
  const shown = others.slice(0, SHOWN - 1);
  const more = investors.length - SHOWN;
  const isPriced = readAmount(round.price_usd) !== undefined;

  // The priced form puts logos and the count in the line of the label; the other puts names in a
  // grid beneath. There the count follows index 3, the last place of the grid, which is filled
  // whenever `more` is above 0.
  return (
    <>
      <Fact place="end" label={t('CARDS.FUNDING_ROUNDS.CARD.investors')}>
        {first ? <Investor investor={first} /> : !isPriced && <Unknown />}
        {isPriced && (
          <>
            <PictureRow pictures={shown.map(({ logo }) => ({ uri: logo }))} size={18} />
            {more > 0 && <MoreInvestors count={more} />}
          </>
        )}
      </Fact>
      {!isPriced && shown.length > 0 && (
        <View style={styles.grid}>
          {shown.map((investor, index) => (
            <View key={investor.slug} style={styles.half}>
              <Investor investor={investor} />
              {index === SHOWN - 2 && more > 0 && <MoreInvestors count={more} />}
            </View>
          ))}
        </View>
      )}
    </>
  );
}

const SHOWN = 5;

/**
 * The colours by kind are spread in beside the sheet, so that `styles[type]` finds the tint of the
 * head.
 */
const createStyles = (colors: Colors) => {
  const { quietText, border, card } = colors;
  return {
    ...StyleSheet.create({
      card: {
        borderRadius: 10,
        borderWidth: 1,
        borderColor: border,
        overflow: 'hidden',
        backgroundColor: card,
      },
      head: { gap: 6, paddingVertical: 10, paddingHorizontal: 12 },
      body: { gap: 10, padding: 12 },
      text: { flexShrink: 1 },
      mark: { tintColor: quietText },
      grid: { flexDirection: 'row', flexWrap: 'wrap', rowGap: 10 },
      // Two in a line, unless a name is too long.
      half: {
        minWidth: '50%',
        maxWidth: '100%',
        flexDirection: 'row',
        alignItems: 'center',
        gap: 6,
        paddingRight: 8,
      },
    }),
    ...roundColors(colors, ({ head }) => ({ backgroundColor: head })),
  };
};
