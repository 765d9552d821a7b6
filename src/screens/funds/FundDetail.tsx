import { useRoute, type RouteProp } from '@react-navigation/native';
import type { ComponentType } from 'react';

import { readCoinIcon } from '@/components/coins/readCoinIcon';
import { FundTierLabel } from '@/components/fundraising/FundTierLabel';
import { FoldingPage, FoldingTabs } from '@/components/layout/FoldingPage';
import { SectionsPlaceholder } from '@/components/layout/SectionsPlaceholder';
import { TabsPlaceholder } from '@/components/layout/TabsPlaceholder';
import { Faces } from '@/components/loaded/Faces';
import { MainController } from '@/controllers/MainController';
import { useController } from '@/controllers/useController';
import { OVALIX_SITE_LINKS } from '@/core/constants';
import type { Pressed, RouteParams } from '@/core/routeParams';
import { RouteNames } from '@/core/routes';
import { useLocale } from '@/i18n';

import { FundDetailContext } from './FundDetailContext';
import { FundDetailTeam } from './FundDetailTeam';
import { FundDetailFundingRounds } from './funding-rounds/FundDetailFundingRounds';
import { FundKind } from './FundKind';
import { tabsOf, type FundTabName } from './fundTabs';
import { FundDetailOverview } from './overview/FundDetailOverview';
import { FundDetailPortfolio } from './portfolio/FundDetailPortfolio';
import { useFund } from './useFund';

const screens: Record<FundTabName, ComponentType> = {
  FUND_DETAIL__TAB_OVERVIEW: FundDetailOverview,
  FUND_DETAIL__TAB_PORTFOLIO: FundDetailPortfolio,
  FUND_DETAIL__TAB_FUNDING_ROUNDS: FundDetailFundingRounds,
  FUND_DETAIL__TAB_TEAM: FundDetailTeam,
};

/** The page of a fund: who it is above, and its tabs below. */
export function FundDetail() {
  const { slug = '', pressed } = useRoute<RouteProp<RouteParams, 'FUND_DETAIL'>>().params ?? {};
  // Another fund begins at its first tab.
  return <Fund key={slug} slug={slug} pressed={pressed} />;
}

function Fund({ slug, pressed }: { slug: string; pressed?: Pressed }) {
  const { t } = useLocale();
  const mainController = useController(MainController);
  const { fund, figures } = useFund(slug);
  const { name, images, tier, category } = fund.data ?? {};

  const share = () =>
    mainController.shareOvalixSite({
      slug: `${OVALIX_SITE_LINKS.fund}${slug}`,
      // The web site's statistics count the shares of all pages under this name.
      screen: RouteNames.COIN_DETAIL__MAIN,
    });

  return (
    <FoldingPage
      name={name ?? pressed?.name}
      picture={(pressed && readCoinIcon(pressed)) ?? images?.x60}
      isComing={fund.isLoading}
      labels={
        <>
          <FundTierLabel tier={tier} />
          {category?.name ? <FundKind name={category.name} /> : null}
        </>
      }
      onShare={share}
    >
      <Faces
        of={fund}
        skeleton={
          <TabsPlaceholder>
            <SectionsPlaceholder cards={[145, 460]} />
          </TabsPlaceholder>
        }
      >
        {(data) => (
          <FundDetailContext value={{ data, ...figures }}>
            <FoldingTabs
              tabs={tabsOf(data).map(({ name: tab, label }) => ({
                name: tab,
                title: t(label),
                component: screens[tab],
              }))}
            />
          </FundDetailContext>
        )}
      </Faces>
    </FoldingPage>
  );
}
