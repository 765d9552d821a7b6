import { useLocale } from '@/i18n';
import { StyleGuide } from '@/theme';

import { useFundDetail } from '../FundDetailContext';
import { BarTable } from './BarTable';
import { Widget, type FundWidgetProps } from './Widget';

/** Where the projects of a fund are registered. */
export function MainFundingLocation(props: FundWidgetProps) {
  const { t } = useLocale();
  const { mainCountries } = useFundDetail();
  const { data: countries = [] } = mainCountries;
  const total = countries.reduce((sum, { count }) => sum + count, 0) || 1;

  return (
    <Widget
      {...props}
      of={mainCountries}
      label={t('MAIN_FUNDING_LOCATION.label')}
      value={countries[0]?.country}
      info={t('MAIN_FUNDING_LOCATION.BOTTOM_SHEET.info')}
      sheet={
        <BarTable
          rows={countries.map(({ country, count }) => ({
            label: country,
            share: (count / total) * 100,
            value: String(count),
          }))}
          color={StyleGuide.palette.Darkmood_OtherElements_Light_blue_1}
        />
      }
    />
  );
}
