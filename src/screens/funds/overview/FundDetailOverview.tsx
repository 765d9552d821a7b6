import { StyleSheet, View } from 'react-native';

import { BottomSafeArea } from '@/components/layout/BottomSafeArea';
import { Card } from '@/components/layout/Card';
import { LongPage } from '@/components/layout/LongPage';
import { SectionTitle } from '@/components/layout/SectionTitle';
import { useOpenCoin } from '@/hooks/useOpenCoin';
import { useLocale } from '@/i18n';

import { useFundDetail } from '../FundDetailContext';
import { FundDetailInvestmentTrack } from '../track/FundDetailInvestmentTrack';
import { FundDetailAbout } from './FundDetailAbout';
import { FundInvestmentOverview } from './FundInvestmentOverview';

/** The first page of a fund. */
export function FundDetailOverview() {
  const { t } = useLocale();
  const openCoin = useOpenCoin();
  const { data } = useFundDetail();

  return (
    <LongPage contentContainerStyle={styles.page}>
      <View style={styles.margins}>
        <SectionTitle text={t('INVESTMENT_OVERVIEW.title')} />
        <Card>
          <FundInvestmentOverview data={data} onPressCoin={openCoin} />
        </Card>
      </View>
      <View style={styles.margins}>
        <SectionTitle text={t('ABOUT_FUND.title', { name: data.name })} />
        <Card>
          <FundDetailAbout />
        </Card>
      </View>
      <View style={styles.margins}>
        <SectionTitle text={t('INVESTMENT_TRACK.title', { name: data.name })} />
        <FundDetailInvestmentTrack slug={data.slug} />
      </View>
      <BottomSafeArea />
    </LongPage>
  );
}

const styles = StyleSheet.create({
  page: { paddingTop: 16, gap: 32 },
  margins: { marginHorizontal: 16 },
});
