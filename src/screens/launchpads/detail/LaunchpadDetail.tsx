import { useRoute, type RouteProp } from '@react-navigation/native';
import { useState } from 'react';

import { readCoinIcon } from '@/components/coins/readCoinIcon';
import { FundTierLabel } from '@/components/fundraising/FundTierLabel';
import { FoldingPage, FoldingTabs } from '@/components/layout/FoldingPage';
import { Tag } from '@/components/layout/Tag';
import { MainController } from '@/controllers/MainController';
import { useController } from '@/controllers/useController';
import { OVALIX_SITE_LINKS } from '@/core/constants';
import { LaunchpadDetailTabType } from '@/core/enums';
import { toLocalDate } from '@/core/format';
import type { TLaunchpad } from '@/core/records';
import type { RouteParams } from '@/core/routeParams';
import { RouteNames } from '@/core/routes';
import { useLocale } from '@/i18n';
import { TypographyTypes } from '@/theme';

import { useLaunchpadDetail } from './LaunchpadDetailContext';
import { LaunchpadDetailTabOverview } from './overview/LaunchpadDetailTabOverview';
import { LaunchpadDetailTab } from './sales/LaunchpadDetailTab';

/** A launchpad's page: who it is above, what it sold and sells in the tabs below. */
export function LaunchpadDetail() {
  const { t } = useLocale();
  const controller = useController(MainController);
  const { platformData, badges, onSeen } = useLaunchpadDetail();
  const [shown, setShown] = useState<LaunchpadDetailTabType>();
  const launchpad = platformData.data;
  const { params } = useRoute<RouteProp<RouteParams, 'LAUNCHPAD_DETAIL__MAIN'>>();
  const pressed = params?.pressed;

  const share = () => {
    const key = params?.key ?? launchpad?.key;
    if (!key) return;
    const slug = `${OVALIX_SITE_LINKS.fundraising_platform}${encodeURIComponent(key)}`;
    controller.shareOvalixSite({ slug, screen: RouteNames.LAUNCHPAD_DETAIL_STACK });
  };
  const turnTo = (index: number) => {
    const next = saleTabs[index - 1]?.type;
    // What came while somebody looked at the last tab has been seen, too.
    onSeen([shown, next].filter((tab) => tab !== undefined));
    setShown(next);
  };

  return (
    <FoldingPage
      name={launchpad?.name ?? pressed?.name}
      picture={(pressed && readCoinIcon(pressed)) ?? launchpad?.icon}
      isComing={platformData.isLoading}
      labels={launchpad && <Labels launchpad={launchpad} />}
      onShare={share}
    >
      <FoldingTabs
        onTurn={turnTo}
        tabs={[
          {
            name: RouteNames.LAUNCHPAD_DETAIL__TAB_OVERVIEW,
            title: t('tabs.overview'),
            component: LaunchpadDetailTabOverview,
          },
          ...saleTabs.map(({ name, type }) => ({
            name,
            title: t(`tabs.${type}`),
            component: LaunchpadDetailTab,
            params: { type },
            isNew: type !== shown && badges.includes(type),
          })),
        ]}
      />
    </FoldingPage>
  );
}

const { past, active, upcoming } = LaunchpadDetailTabType;

const saleTabs = [
  { name: RouteNames.LAUNCHPAD_DETAIL__TAB_PAST, type: past },
  { name: RouteNames.LAUNCHPAD_DETAIL__TAB_ACTIVE, type: active },
  { name: RouteNames.LAUNCHPAD_DETAIL__TAB_UPCOMING, type: upcoming },
] as const;

/** How it ranks, and since when it sells. */
function Labels({ launchpad: { rank, foundationDate } }: { launchpad: TLaunchpad }) {
  const { t } = useLocale();
  return (
    <>
      <FundTierLabel tier={rank} label={t('rank')} isHideIcon={(rank ?? 0) > 4} />
      {foundationDate && (
        <Tag type={TypographyTypes.UI_Elements_12_R}>
          {t('since', { date: toLocalDate(foundationDate).getFullYear() })}
        </Tag>
      )}
    </>
  );
}
