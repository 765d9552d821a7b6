import { StyleSheet } from 'react-native';

import { FundListWidgetInvestmentFocus } from '@/components/fundraising/FundListWidgetInvestmentFocus';
import { MainController } from '@/controllers/MainController';
import { useController } from '@/controllers/useController';
import type { PlatformsType } from '@/core/enums';
import { useLoaded } from '@/hooks/useLoaded';
import { useLocale } from '@/i18n';
import { TypographyTypes } from '@/theme';

import { useWidgetBox, WidgetFaces } from './WidgetFaces';

/** What the projects of the last half year are about. */
export function LaunchpadListWidgetCategories({ type }: { type: PlatformsType }) {
  const { t } = useLocale();
  const box = useWidgetBox();
  const controller = useController(MainController);
  const tags = useLoaded(['ido-platforms/widgets/tags', type], () =>
    controller.fetchIdoPlatformsWidgetTags({ type }),
  );

  return (
    <WidgetFaces of={tags}>
      {(found) => (
        <FundListWidgetInvestmentFocus
          data={found.map(({ key, name, coinsPercent }) => ({ slug: key, name, percent: coinsPercent }))}
          containerStyle={[box, styles.card]}
          title={t('WIDGET.CATEGORIES.title')}
          titleTypographyTypes={TypographyTypes.UI_Elements_12_R}
          titlePeriod={t('WIDGET.CATEGORIES.date_6M')}
          bottomSheetDesc={t('WIDGET.CATEGORIES.BOTTOM_SHEET.info')}
        />
      )}
    </WidgetFaces>
  );
}

const styles = StyleSheet.create({ card: { marginTop: 0, marginHorizontal: 0 } });
