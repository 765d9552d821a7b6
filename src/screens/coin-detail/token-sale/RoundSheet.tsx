/*
 * Shows a single round in full in a bottom sheet. `RoundSheet` is the frame with title and status,
 * opened and closed by its owner through `forwardRef`; `RoundContent` fills it with the dates, the
 * facts from `getSheetFacts` and then what is special to the kind: tiers for a node sale,
 * investors for a funding round. The round is state of the owner and is undefined while none is
 * chosen, so the frame must cope without one. Links to funds and launchpads go back through
 * callbacks, the announcement is opened here.
 */
import type { RefObject } from 'react';
import { StyleSheet, View } from 'react-native';

import { Touchable } from '@/components/controls/Touchable';
import { BottomSafeArea } from '@/components/layout/BottomSafeArea';
import { Fact } from '@/components/layout/Fact';
import { Unknown } from '@/components/layout/Unknown';
import { Icon } from '@/components/pictures/Icon';
import { useIconLabel } from '@/components/pictures/useIconLabel';
import { BottomSheetModalCustom, type SheetHandle } from '@/components/sheet/BottomSheetModalCustom';
import { MainController } from '@/controllers/MainController';
import { useController } from '@/controllers/useController';
import { CoinIcoRoundsType } from '@/core/enums';
import { writeDollars } from '@/core/format';
import type { TFundingRound, TNodeSaleTier } from '@/core/records';
import type { Pressed } from '@/core/routeParams';
import { RouteNames } from '@/core/routes';
import { Typography, TypographyTypes, useThemeStyles, type Colors } from '@/theme';

import { Investor } from './Investor';
import { RoundFactRow } from './RoundFactRow';
import { getSheetFacts, type FactSources } from './roundFacts';
import { getInvestors, readAmount, writeDates, type CoinRound } from './rounds';
import { RoundStatus } from './RoundStatus';

interface RoundContentProps {
  round: CoinRound;
  /** Of all node sales of the coin. */
  nodeTiers?: TNodeSaleTier[];
  sources: FactSources;
  /**
   * The owner closes the sheet before it opens the page, as it does for a platform.
   */
  navigateToFund: (fund: Pressed) => void;
  navigateToPlatform: (launchpad: Pressed) => void;
}

/**
 * The frame takes what the content needs and hands it on, but the round is optional here, as the
 * sheet is mounted before one is pressed.
 */
interface RoundSheetProps extends Omit<RoundContentProps, 'round'> {
  forwardRef: RefObject<SheetHandle | null>;
  round?: CoinRound;
  onDismiss: () => void;
}

/** Everything about one round. */
export function RoundSheet({ forwardRef, round, onDismiss, ...props }: RoundSheetProps) {
  const styles = useThemeStyles(createStyles);
  const { t } = props.sources;

  const title = () => {
    if (!round) return '';
    if (round.type === CoinIcoRoundsType.launchpool) return t('CARDS.LAUNCHPOOLS.title');
    return round.type === CoinIcoRoundsType.nodeSale ? t('CARDS.NODE_SALES.title') : round.record.type;
  };

  return (
    <BottomSheetModalCustom
      forwardRef={forwardRef}
      onDismiss={onDismiss}
      title=""
      renderTitle={() => (
        <View style={styles.title}>
          <Typography type={TypographyTypes.SEMIBOLD16} accessibilityRole="header" tone="main">
            {title()}
          </Typography>
          {round && <RoundStatus round={round} />}
        </View>
      )}
      renderContent={() => (
        <View style={styles.content}>
          {round && <RoundContent {...props} round={round} />}
          <BottomSafeArea />
        </View>
      )}
    />
  );
}

function RoundContent({
  round,
  nodeTiers = [],
  sources,
  navigateToFund,
  navigateToPlatform,
}: RoundContentProps) {
  const styles = useThemeStyles(createStyles);
  const { type, record } = round;
  const launchpadKey = type === CoinIcoRoundsType.nodeSale ? record.launchpad?.key : undefined;
  // The tiers cover all node sales of the coin, so those of the same launchpad are picked: a sale
  // on launchpad A keeps the tiers whose key is A. For other kinds the key is undefined and may
  // match tiers without a launchpad, hence the check of the type again before drawing.
  const tiers = nodeTiers.filter(({ launchpad }) => launchpad?.key === launchpadKey);

  // Labels and tiers serve as React keys, so neither may occur twice within a round.
  return (
    <>
      <DateRow round={round} sources={sources} />
      {getSheetFacts(round, sources).map((fact) => (
        <RoundFactRow key={fact.label} fact={fact} navigateToPlatform={navigateToPlatform} />
      ))}
      {type === CoinIcoRoundsType.nodeSale && tiers.length > 0 && (
        <>
          <View style={styles.line} />
          {tiers.map(({ tier, totalNodes, price }) => (
            <View key={tier} style={styles.row}>
              <Typography type={TypographyTypes.Label_14_R} tone="quiet">
                {tier}
              </Typography>
              <Typography type={TypographyTypes.Label_14_R} tone="main">
                {totalNodes}
              </Typography>
              <Typography type={TypographyTypes.Label_14_SB} style={styles.price}>
                {`$ ${price ?? ''}`}
              </Typography>
            </View>
          ))}
        </>
      )}
      {type === CoinIcoRoundsType.fundingRound && (
        <Investors round={record} sources={sources} navigateToFund={navigateToFund} />
      )}
    </>
  );
}

/** When it was, where it was announced, and how much was raised. */
function DateRow({ round, sources: { t } }: Pick<RoundContentProps, 'round' | 'sources'>) {
  const styles = useThemeStyles(createStyles);
  const labelOf = useIconLabel();
  const mainController = useController(MainController);
  const { type, record } = round;
  const isFunding = type === CoinIcoRoundsType.fundingRound;
  // Other kinds get no link, and neither does a funding round without an announcement.
  const url = isFunding ? record.linkToAnnouncement : undefined;
  // The raise of a crowdsale is split by currency and its dollar part is used. The kinds without a
  // raise get undefined here and no amount at the right.
  const raise = isFunding
    ? record.raise
    : type === CoinIcoRoundsType.crowdsale
      ? record.raise?.USD
      : undefined;

  const openAnnouncement = (address: string) =>
    mainController.openSite({
      url: address,
      isInAppBrowser: true,
      screen: RouteNames.COIN_DETAIL__TAB_TOKEN_SALE,
    });

  // The label is picked from one of two groups of translations with the same ending, so both need
  // a `BOTTOM_SHEET.raised`.
  return (
    <Fact
      place="end"
      label={
        <>
          <Typography type={TypographyTypes.REGULAR14} tone="quiet" style={styles.date}>
            {writeDates(round)}
          </Typography>
          {url && (
            <Touchable
              accessibilityRole="link"
              onPress={() => openAnnouncement(url)}
              touchMargin={14}
              aria-label={labelOf('open_link')}
            >
              <Icon name="open_link" size={16} style={styles.link} />
            </Touchable>
          )}
        </>
      }
    >
      {(isFunding || type === CoinIcoRoundsType.crowdsale) && (
        <Fact label={t(`CARDS.${isFunding ? 'FUNDING_ROUNDS' : 'TOKEN_SALES'}.BOTTOM_SHEET.raised`)}>
          {writeDollars(readAmount(raise))}
        </Fact>
      )}
    </Fact>
  );
}

interface InvestorsProps extends Pick<RoundContentProps, 'sources' | 'navigateToFund'> {
  round: TFundingRound;
}

function Investors({ round, sources: { t }, navigateToFund }: InvestorsProps) {
  // The sheet lists the whole result, whereas the card stops after five. An empty list still
  // leaves the heading, with the unknown mark beside it.
  const investors = getInvestors(round);

  // The slug is both the React key and the key of the fund whose page is opened.
  return (
    <>
      <Fact place="end" label={t('CARDS.FUNDING_ROUNDS.BOTTOM_SHEET.investors')}>
        {investors.length === 0 && <Unknown />}
      </Fact>
      {investors.map((investor) => (
        <Touchable
          key={investor.slug}
          onPress={() => navigateToFund({ key: investor.slug, name: investor.name, image: investor.logo })}
          touchMargin={7}
        >
          <Investor investor={investor} />
        </Touchable>
      ))}
    </>
  );
}

/**
 * A fixed width of 40% with text at the right lines the prices of the tiers up under each other,
 * however long the names are.
 */
const createStyles = ({ text, accent, border }: Colors) =>
  StyleSheet.create({
    title: { flexShrink: 1, flexDirection: 'row', alignItems: 'center', gap: 8 },
    content: { gap: 14, paddingTop: 16 },
    row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 12 },
    date: { flexShrink: 1 },
    line: { height: 1, backgroundColor: border },
    price: { width: '40%', textAlign: 'right', color: text },
    link: { tintColor: accent },
  });
