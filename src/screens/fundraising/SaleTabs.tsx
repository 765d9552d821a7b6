import { useRoute, type RouteProp } from '@react-navigation/native';
import type { ComponentType } from 'react';
import { SafeAreaView } from 'react-native-safe-area-context';

import { Header } from '@/components/layout/Header';
import { ScreenContainer } from '@/components/layout/ScreenContainer';
import { TopTabs } from '@/components/layout/TopTabs';
import { CrowdsaleStatus } from '@/core/enums';
import { useLocale } from '@/i18n';
import { StyleGuide } from '@/theme';

interface SaleTabsProps {
  /** The route of the screen; those of its tabs follow from it. */
  list: 'TOKEN_SALES__LIST' | 'LAUNCHPOOLS__LIST' | 'NODE_SALE__LIST';
  /** One tab. `useSaleStatus` tells it which sales it lists. */
  component: ComponentType;
}

export const useSaleStatus = () =>
  useRoute<RouteProp<{ tab: { status: CrowdsaleStatus } }, 'tab'>>().params.status;

const tabs = [
  { tab: 'TAB_UPCOMING', status: CrowdsaleStatus.UPCOMING },
  { tab: 'TAB_ACTIVE', status: CrowdsaleStatus.ACTIVE },
  { tab: 'TAB_PAST', status: CrowdsaleStatus.PAST },
] as const;

/** Sales of one kind: those to come, those that run and those that are over. */
export function SaleTabs({ list, component }: SaleTabsProps) {
  const { t } = useLocale();

  return (
    <ScreenContainer>
      <SafeAreaView edges={['top']} style={StyleGuide.commonStyles.fl1}>
        <Header left={{ goBack: true, title: t('header.title') }} />
        <TopTabs
          tabs={tabs.map(({ tab, status }) => ({
            name: `${list}_${tab}` as const,
            title: t(`tabs.label.${status}`),
            component,
            params: { status },
          }))}
        />
      </SafeAreaView>
    </ScreenContainer>
  );
}
