import { SafeAreaView } from 'react-native-safe-area-context';

import { Header } from '@/components/layout/Header';
import { ScreenContainer } from '@/components/layout/ScreenContainer';
import { TopTabs } from '@/components/layout/TopTabs';
import { PlatformsType } from '@/core/enums';
import { RouteNames } from '@/core/routes';
import { useLocale } from '@/i18n';
import { StyleGuide } from '@/theme';

import { LaunchpadListTab } from './LaunchpadListTab';

/** Where tokens are sold first: a tab for each kind of launchpads. */
export function LaunchpadList() {
  const { t } = useLocale();
  return (
    <ScreenContainer>
      <SafeAreaView edges={['top']} style={StyleGuide.commonStyles.fl1}>
        <Header left={{ goBack: true, title: t('header.title') }} />
        <TopTabs
          isScrolled
          tabs={tabs.map(({ name, label, type }) => ({
            name,
            title: t(`tabs.labels.${label}`),
            component: LaunchpadListTab,
            params: { type },
          }))}
        />
      </SafeAreaView>
    </ScreenContainer>
  );
}

const tabs = [
  { name: RouteNames.LAUNCHPAD__LIST_TAB_IDO, label: 'ido', type: PlatformsType.IDO },
  { name: RouteNames.LAUNCHPAD__LIST_TAB_CEX, label: 'cex', type: PlatformsType.IEO },
  { name: RouteNames.LAUNCHPAD__LIST_TAB_ICO, label: 'ico', type: PlatformsType.ICO },
] as const;
