/*
 * Draws the sale rounds of a coin as cards and opens a sheet with the details of the one pressed.
 * The coin's records are turned into groups by kind, which are drawn either under headings or as
 * one list by date. A press stores the round in state and presents the sheet; dismissal clears it
 * again. Cards and sheet share one `sources` object, through which they reach the coin, the
 * translations and the separately loaded launchpads.
 */
import { useNavigation } from '@react-navigation/native';
import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { SwitcherAnimated } from '@/components/controls/SwitcherAnimated';
import { SectionTitle } from '@/components/layout/SectionTitle';
import type { SheetHandle } from '@/components/sheet/BottomSheetModalCustom';
import { MainController } from '@/controllers/MainController';
import { useController } from '@/controllers/useController';
import { CoinIcoRoundsType } from '@/core/enums';
import { RouteNames } from '@/core/routes';
import { isMissing } from '@/hooks/loaded';
import { useLoaded } from '@/hooks/useLoaded';
import { announceRetry } from '@/hooks/useOnRetry';
import { useOpenFund } from '@/hooks/useOpenFund';
import { useOpenLaunchpad } from '@/hooks/useOpenLaunchpad';
import { useLocale } from '@/i18n';

import { useCoinDetail } from '../CoinDetailContext';
import { RoundCard } from './RoundCard';
import type { FactSources } from './roundFacts';
import { getRoundGroups, getSortedByDateCombinedArray, type CoinRound } from './rounds';
import { RoundSheet } from './RoundSheet';
import { ViewAll } from './ViewAll';

/** The rounds in which a coin's tokens were sold or given away: a few of each kind, or all of `type`. */
export function CoinIcoRoundsCards({ type }: { type?: CoinIcoRoundsType }) {
  const { t } = useLocale();
  const navigation = useNavigation();
  const openFund = useOpenFund();
  const openLaunchpad = useOpenLaunchpad();
  const mainController = useController(MainController);
  const records = useCoinDetail();
  const launchpads = useLoaded('ido-platforms/list', async () => {
    const { data } = await mainController.fetchLaunchpads({});
    return data;
  });
  const sheet = useRef<SheetHandle>(null);
  const [opened, setOpened] = useState<CoinRound>();
  // Stays at `type` on the screen of a single kind, as the switcher is not drawn there;
  // `drawGroups` then filters by that kind.
  const [mode, setMode] = useState<'type' | 'date'>('type');
  const { data: coin } = records;
  // Must come after the hooks above, since React needs them called in the same order at each
  // render.
  if (!coin) return null;

  const sources: FactSources = {
    coin,
    t,
    arePlatformsMissing: isMissing(launchpads),
    findPlatformByKey: (key) => launchpads.data?.find((launchpad) => launchpad.key === key),
  };
  const groups = getRoundGroups(records);
  const hasKinds = groups.length > 1;
  const isWhole = type !== undefined;

  const open = (round: CoinRound) => {
    // A card shows a missing platform in words only; its own press asks for loading again.
    if (sources.arePlatformsMissing) announceRetry();
    setOpened(round);
    sheet.current?.present();
  };
  const openAll = (of: CoinIcoRoundsType) =>
    navigation.navigate(RouteNames.COIN_DETAIL__TOKEN_SALE_CARDS_BY_TYPE, { type: of });
  // The sheet is told to close first, so that it is not left open when another page comes to the
  // front.
  const leaveFor = (openPage: () => void) => {
    sheet.current?.dismiss();
    openPage();
  };
  const draw = (rounds: CoinRound[]) =>
    rounds.map((round, index) => (
      <RoundCard key={index} round={round} sources={sources} onPress={() => open(round)} />
    ));

  // On the tab a group of 3 rounds shows 2 cards and the link to the rest, a group of 2 shows both
  // and no link. On the screen of one kind the other groups are filtered out and nothing is cut.
  const drawGroups = () =>
    groups
      .filter((group) => !isWhole || group.type === type)
      .map((group) => (
        <View key={group.type} style={styles.group}>
          {!isWhole && <SectionTitle text={t(titles[group.type])} style={styles.title} />}
          {draw(isWhole ? group.rounds : group.rounds.slice(0, FIRST))}
          {!isWhole && group.rounds.length > FIRST && <ViewAll onPress={() => openAll(group.type)} />}
        </View>
      ));

  const drawCombined = () => {
    const rounds = getSortedByDateCombinedArray(groups);
    // Cut only if a single kind is on the tab: 5 rounds then give 2 cards and the link. With
    // several kinds the list by date stays whole, since the link leads to one kind and could not
    // show the rest. When the list is cut there is one group, so the type of its first round
    // serves for the link.
    const isCut = !isWhole && !hasKinds && rounds.length > FIRST;
    return (
      <>
        {draw(isCut ? rounds.slice(0, FIRST) : rounds)}
        {isCut && rounds[0] && (
          <ViewAll onPress={() => openAll(rounds[0]?.type ?? CoinIcoRoundsType.crowdsale)} />
        )}
      </>
    );
  };

  return (
    <View style={styles.list}>
      {!isWhole && hasKinds && (
        <SwitcherAnimated
          data={[
            { id: 'type', label: t('CARDS.switch.sort_by_type') },
            { id: 'date', label: t('CARDS.switch.sort_by_date') },
          ]}
          selectedItem={mode}
          onSelect={setMode}
          itemStyle={styles.half}
        />
      )}
      {hasKinds && mode === 'type' ? drawGroups() : drawCombined()}
      <RoundSheet
        forwardRef={sheet}
        round={opened}
        nodeTiers={records.nodeSales?.tiersData?.items}
        sources={sources}
        onDismiss={() => setOpened(undefined)}
        navigateToFund={(fund) => leaveFor(() => openFund(fund))}
        navigateToPlatform={(launchpad) => leaveFor(() => openLaunchpad(launchpad))}
      />
    </View>
  );
}

const titles = {
  [CoinIcoRoundsType.launchpool]: 'CARDS.LAUNCHPOOLS.title',
  [CoinIcoRoundsType.nodeSale]: 'CARDS.NODE_SALES.title',
  [CoinIcoRoundsType.crowdsale]: 'CARDS.TOKEN_SALES.title',
  [CoinIcoRoundsType.fundingRound]: 'CARDS.FUNDING_ROUNDS.title',
} as const;

/** Cards of a kind on the tab; the others are on a screen of their own. */
const FIRST = 2;

const styles = StyleSheet.create({
  list: { gap: 16 },
  group: { gap: 12 },
  title: { marginBottom: 0 },
  half: { flex: 1 },
});
