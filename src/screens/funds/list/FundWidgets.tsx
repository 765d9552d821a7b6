import type { ReactElement } from 'react';
import { StyleSheet, View } from 'react-native';

import { FundListHeaderCard } from '@/components/fundraising/FundListHeaderCard';
import { FundListWidgetInvestmentFocus } from '@/components/fundraising/FundListWidgetInvestmentFocus';
import { ScrolledRow } from '@/components/layout/ScrolledRow';
import { MissingCard } from '@/components/loaded/MissingCard';
import { FundsController } from '@/controllers/FundsController';
import { useController } from '@/controllers/useController';
import type { Loaded } from '@/hooks/loaded';
import { useLoaded } from '@/hooks/useLoaded';
import { useLocale } from '@/i18n';
import { TypographyTypes } from '@/theme';

import { FundActivityWidget } from './FundActivityWidget';
import { FundListWidgetTopInvestment } from './FundListWidgetTopInvestment';

/** What all investors are doing these days. */
export function FundWidgets() {
  const { t } = useLocale();
  const controller = useController(FundsController);
  const activity = useLoaded('funds/activity', () => controller.getInvestmentActivity());
  const focus = useLoaded('funds/focus', () => controller.getInvestmentFocus());
  const investors = useLoaded('funds/top-investors', () => controller.getFundsWidgetTopInvestment());

  const draw = (label: string, { data, isLoading }: Loaded<unknown>, card: ReactElement) =>
    !isLoading && data === undefined ? <MissingCard label={label} style={styles.missing} /> : card;

  return (
    <ScrolledRow contentContainerStyle={styles.strip}>
      {draw(
        t('WIDGET_INVESTMENT_ACTIVITY.title'),
        activity,
        <FundListHeaderCard
          title={t('WIDGET_INVESTMENT_ACTIVITY.title')}
          bottomSheetContent={<FundActivityWidget activity={activity.data} {...large} />}
          bottomSheetDesc={t('WIDGET_INVESTMENT_ACTIVITY.BOTTOM_SHEET.info')}
        >
          <View style={styles.gauge}>
            <FundActivityWidget activity={activity.data} {...small} />
          </View>
        </FundListHeaderCard>,
      )}
      {focus.data?.length !== 0 &&
        draw(
          t('WIDGET_INVESTMENT_FOCUS.title'),
          focus,
          <FundListWidgetInvestmentFocus data={focus.data ?? []} />,
        )}
      {draw(
        t('WIDGET_TOP_INVESTORS.title'),
        investors,
        <FundListWidgetTopInvestment data={investors.data ?? []} />,
      )}
    </ScrolledRow>
  );
}

const small = {
  width: 110,
  height: 110,
  title: { type: TypographyTypes.SEMIBOLD16 },
  percent: { type: TypographyTypes.REGULAR12 },
};

const large = {
  width: 220,
  height: 220,
  title: { type: TypographyTypes.SEMIBOLD22 },
  percent: { type: TypographyTypes.SEMIBOLD16 },
};

const styles = StyleSheet.create({
  strip: { paddingHorizontal: 10 },
  missing: { marginTop: 16, marginHorizontal: 6 },
  gauge: { marginTop: -13 },
});
