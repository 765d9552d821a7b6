/*
 * Puts together the overview page of a fund from sections that load on their own. The fund and its
 * team come from the context shared by the fund's screens, while rounds, most viewed funds, news
 * and social activity come from `useFundOverview`. `Section` gets a list in its loading state
 * along with a test for emptiness, a skeleton and a function that draws the loaded items. Parts
 * lower on the page are wrapped in `LatePart`. Lists are cut to a few items, and a link to the
 * full tab is offered where the fund has that tab.
 */
import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';

import { TrendingList } from '@/components/coins/TrendingList';
import { FundTierLabel } from '@/components/fundraising/FundTierLabel';
import { ProjectCardPlaceholder } from '@/components/fundraising/ProjectCard';
import { BottomSafeArea } from '@/components/layout/BottomSafeArea';
import { Card } from '@/components/layout/Card';
import { LatePart, LongPage } from '@/components/layout/LongPage';
import { SectionTitle } from '@/components/layout/SectionTitle';
import { RefreshControlComponent } from '@/components/lists/RefreshControlComponent';
import { NewsPreview } from '@/components/news/NewsPreview';
import { NewsPreviewPlaceholder } from '@/components/news/NewsPreviewPlaceholder';
import { useOpenNews } from '@/components/news/useOpenNews';
import { TeamMemberList } from '@/components/team/TeamMemberList';
import type { TFundTrending } from '@/core/records';
import type { Pressed } from '@/core/routeParams';
import { RouteNames } from '@/core/routes';
import { useOpenAbove } from '@/hooks/useOpenAbove';
import { useOpenCoin } from '@/hooks/useOpenCoin';
import { useOpenFund } from '@/hooks/useOpenFund';
import { useLocale } from '@/i18n';
import { Typography, TypographyTypes } from '@/theme';

import { useFundDetail } from '../FundDetailContext';
import { tabsOf, type FundTabName } from '../fundTabs';
import { FundDetailInvestmentTrack } from '../track/FundDetailInvestmentTrack';
import { useInvestmentTrack } from '../track/useInvestmentTrack';
import { CurrentActivity } from './CurrentActivity';
import { FundDetailAbout } from './FundDetailAbout';
import { FundInvestmentOverview } from './FundInvestmentOverview';
import { RecentFundingRoundPreview } from './RecentFundingRoundPreview';
import { Section } from './Section';
import { SocialActivity } from './SocialActivity';
import { useFundOverview } from './useFundOverview';

/** The first page of a fund: what it invests in, with whom, and what is new about it. */
export function FundDetailOverview() {
  const { t } = useLocale();
  const openCoin = useOpenCoin();
  const openFund = useOpenFund();
  const openNews = useOpenNews('news');
  const { data, team } = useFundDetail();
  const { rounds, mostViewed, news, social, refresh } = useFundOverview(data);
  const viewAll = useViewAll();
  // Opens the coin on its token sale tab, unlike a press on a top investment, which names no tab.
  const openRound = (coin: Pressed) => openCoin(coin, RouteNames.COIN_DETAIL__TAB_TOKEN_SALE);

  // The refresh control is told `refreshing={false}` throughout, so this page does not keep it
  // spinning while `refresh` runs. The investment section needs a count other than 0, whereas
  // `CurrentActivity` decides for itself whether to appear. The lists of rounds, team and news are
  // cut to `SHOWN`: a team of eight shows three members. The most viewed funds are not cut here
  // and have no link to a tab.
  return (
    <LongPage
      contentContainerStyle={styles.page}
      refreshControl={<RefreshControlComponent refreshing={false} onRefresh={refresh} />}
    >
      {data.investments ? (
        <View style={styles.margins}>
          <SectionTitle text={t('INVESTMENT_OVERVIEW.title')} />
          <Card>
            <FundInvestmentOverview data={data} onPressCoin={openCoin} />
          </Card>
        </View>
      ) : null}
      <CurrentActivity />
      <LatePart style={styles.part}>
        <Section
          title={t('RECENT_FUNDING_ROUNDS.title')}
          all={viewAll(RouteNames.FUND_DETAIL__TAB_FUNDING_ROUNDS)}
          of={rounds}
          isEmpty={isNothing}
          skeleton={<ProjectCardPlaceholder />}
          isWide
        >
          {(known) =>
            known
              .slice(0, SHOWN)
              .map((round, index) => (
                <RecentFundingRoundPreview key={index} data={round} onPress={openRound} />
              ))
          }
        </Section>
        <SocialActivity of={social} />
        <Section
          title={t('TEAM.title')}
          all={viewAll(RouteNames.FUND_DETAIL__TAB_TEAM)}
          of={team}
          isEmpty={isNothing}
          skeleton={<TeamMemberList data={[]} />}
          isWide
        >
          {(members) => <TeamMemberList data={members.slice(0, SHOWN)} />}
        </Section>
      </LatePart>
      <LatePart style={styles.part}>
        <About />
        <Track />
        <Section
          title={t('MOST_VIEWED_FUNDS.title')}
          of={mostViewed}
          isEmpty={isNothing}
          skeleton={<TrendingList data={[]} onPress={openFund} />}
          isWide
        >
          {(funds) => (
            <TrendingList
              data={funds.map(asTrending)}
              onPress={openFund}
              renderRank={({ rank }) => <FundTierLabel tier={rank} />}
            />
          )}
        </Section>
        <Section title={t('LATEST_NEWS.title')} of={news} isEmpty={isNothing} skeleton={newsSkeleton}>
          {(items) => (
            <View style={styles.news}>
              {items.slice(0, SHOWN).map((item, index) => (
                <NewsPreview key={index} data={item} onPress={openNews} />
              ))}
            </View>
          )}
        </Section>
      </LatePart>
      <BottomSafeArea />
    </LongPage>
  );
}

/** The way to a tab, when the fund has it. */
function useViewAll() {
  const { t } = useLocale();
  const navigation = useNavigation();
  const { data } = useFundDetail();
  // Looks the tab up in the same list that `tabsOf` gives for this fund, so no link leads to a tab
  // the fund lacks. The undefined result leaves the section without a link.
  return (tab: FundTabName) =>
    tabsOf(data).some(({ name }) => name === tab)
      ? { text: t('view_all'), onPress: () => navigation.navigate(tab) }
      : undefined;
}

function About() {
  const { t } = useLocale();
  const open = useOpenAbove();
  const { name, description: html, shortDescription, links, country } = useFundDetail().data;
  // A long description alone doesn't bring up this section: it is reached only through the title,
  // and links, a short description or a country must be there to stand below it.
  if (!links?.length && !shortDescription && !country) return null;

  // The description opens on a screen of the coin stack, which takes the title and the HTML as
  // parameters and so needs no coin.
  const openDescription = () =>
    open(RouteNames.COIN_DETAIL_STACK, RouteNames.COIN_DETAIL__DESCRIPTION, {
      title: `${t('whatIs')} ${name}`,
      html,
    });

  // The title can be pressed only when there is a long description to open.
  return (
    <View style={styles.margins}>
      <SectionTitle text={t('ABOUT_FUND.title', { name })} onPress={html ? openDescription : undefined} />
      <View style={styles.about}>
        {shortDescription ? (
          <Typography type={TypographyTypes.REGULAR14} tone="main" style={styles.description}>
            {shortDescription}
          </Typography>
        ) : null}
        <FundDetailAbout />
      </View>
    </View>
  );
}

/** Two months are too few for a chart. */
function Track() {
  const { t } = useLocale();
  const { slug, name } = useFundDetail().data;
  // Loaded here only to count the months of the whole history; the chart below gets the slug and
  // not these months.
  const { data: months } = useInvestmentTrack(slug, 'ALL');
  // While the months are unknown the section stays, so it can disappear once they arrive: two
  // months hide it, three keep it.
  if (months && months.length <= 2) return null;

  return (
    <View style={styles.margins}>
      <SectionTitle text={t('INVESTMENT_TRACK.title', { name })} />
      <FundDetailInvestmentTrack slug={slug} />
    </View>
  );
}

/** How many of a list the page shows; all of them are in the tabs. */
const SHOWN = 3;

/**
 * Asks nothing of the items, so one function serves the rounds, the team, the funds and the news.
 */
const isNothing = (items: readonly unknown[]) => items.length === 0;

/**
 * The tier travels as `rank`, and `renderRank` above reads it back from there to draw the tier
 * label. The two must change together.
 */
const asTrending = ({ slug, name, images, tier }: TFundTrending) => ({
  key: slug,
  name,
  image: images,
  rank: tier,
});

const newsSkeleton = (
  <>
    <NewsPreviewPlaceholder />
    <NewsPreviewPlaceholder />
  </>
);

/**
 * `page` and `part` repeat the same gap on purpose of layout: a `LatePart` is a single child of
 * the page, so the gap of the page doesn't reach between the sections inside it. A change to one
 * alone would space the sections unevenly.
 */
const styles = StyleSheet.create({
  page: { paddingTop: 16, gap: 32 },
  part: { gap: 32 },
  margins: { marginHorizontal: 16 },
  news: { gap: 8 },
  about: { gap: 12 },
  description: { lineHeight: 21 },
});
