import { StyleSheet, View } from 'react-native';

import { CustomRenderHtml } from '@/components/html/CustomRenderHtml';
import { BottomSafeArea } from '@/components/layout/BottomSafeArea';
import { LatePart, LongPage } from '@/components/layout/LongPage';
import { SectionsPlaceholder } from '@/components/layout/SectionsPlaceholder';
import { SectionTitle } from '@/components/layout/SectionTitle';
import { Faces } from '@/components/loaded/Faces';
import type { TLaunchpad } from '@/core/records';
import { RouteNames } from '@/core/routes';
import { useOpenAbove } from '@/hooks/useOpenAbove';
import { useOpenCoin } from '@/hooks/useOpenCoin';
import { useOpenLaunchpad } from '@/hooks/useOpenLaunchpad';
import { useLocale } from '@/i18n';
import { StyleGuide, TypographyTypes } from '@/theme';

import { useLaunchpadDetail } from '../LaunchpadDetailContext';
import { LaunchpadDetailProjectTracker } from '../tracker/LaunchpadDetailProjectTracker';
import { cutDescription } from './highlights';
import { LaunchpadDetailLinks } from './LaunchpadDetailLinks';
import { LaunchpadDetailStatistic } from './LaunchpadDetailStatistic';
import { LaunchpadDetailTrending } from './LaunchpadDetailTrending';
import { OverviewTiles } from './OverviewTiles';
import { SaleHighlights } from './SaleHighlights';

/** Everything about a launchpad in short. */
export function LaunchpadDetailTabOverview() {
  const { platformData } = useLaunchpadDetail();
  return (
    <Faces
      of={platformData}
      skeleton={
        <View style={styles.page}>
          <SectionsPlaceholder cards={[145, ...SALE_CARDS]} />
        </View>
      }
    >
      {(launchpad) => <Overview launchpad={launchpad} />}
    </Faces>
  );
}

function Overview({ launchpad }: { launchpad: TLaunchpad }) {
  const { t } = useLocale();
  const openCoin = useOpenCoin();
  const openLaunchpad = useOpenLaunchpad();
  const { crowdSaleData } = useLaunchpadDetail();

  return (
    <LongPage contentContainerStyle={styles.page}>
      <View>
        <SectionTitle text={t('OVERVIEW.title')} />
        <OverviewTiles launchpad={launchpad} />
      </View>
      <Faces of={crowdSaleData} skeleton={<SectionsPlaceholder cards={SALE_CARDS} />} isPart>
        {(sales) => <SaleHighlights launchpad={launchpad} sales={sales} />}
      </Faces>
      <LatePart style={styles.parts}>
        <View>
          <SectionTitle text={t('LAUNCHPAD_STATISTICS.title')} />
          <LaunchpadDetailStatistic launchpad={launchpad} onNavigateToCoinOverview={openCoin} />
        </View>
        <About launchpad={launchpad} />
        <LaunchpadDetailProjectTracker />
        <LaunchpadDetailTrending onPress={openLaunchpad} />
      </LatePart>
      <BottomSafeArea />
    </LongPage>
  );
}

function About({ launchpad }: { launchpad: TLaunchpad }) {
  const { t } = useLocale();
  const openAbove = useOpenAbove();
  const { name, description } = launchpad;
  if (!description) return null;

  const title = t('ABOUT.title', { name });
  const openDescription = () =>
    openAbove(RouteNames.COIN_DETAIL_STACK, RouteNames.COIN_DETAIL__DESCRIPTION, {
      title,
      html: description,
    });

  return (
    <View>
      <SectionTitle text={title} onPress={openDescription} />
      <View style={styles.about}>
        <CustomRenderHtml
          renderHtmlProps={{ source: { html: cutDescription(description) }, defaultTextProps }}
        />
        <LaunchpadDetailLinks launchpad={launchpad} />
      </View>
    </View>
  );
}

/** The heights of two blocks: what runs, and what was sold last. */
const SALE_CARDS = [113, 340];

const defaultTextProps = { style: StyleGuide.typography[TypographyTypes.REGULAR14] };

const styles = StyleSheet.create({
  page: { gap: 32, paddingTop: 16, paddingHorizontal: 16 },
  parts: { gap: 32 },
  about: { gap: 12 },
});
