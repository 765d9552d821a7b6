import { StyleSheet, View } from 'react-native';

import { formatFundingRoundTypes } from '@/core/format';
import { useLocale } from '@/i18n';
import { StyleGuide, useColors } from '@/theme';

import { useFundDetail } from '../FundDetailContext';
import { Leading } from './Leading';
import { ShareDonut } from './ShareDonut';
import { findTopStage, levelOf, LEVELS } from './stageLevel';
import { Widget, type FundWidgetProps } from './Widget';

/** How far projects are when the fund comes in. */
export function InvestmentStage(props: FundWidgetProps) {
  const { t } = useLocale();
  const { isDark, accent } = useColors();
  const { preferredStage } = useFundDetail();
  const { data: stages = [] } = preferredStage;
  const shares = stages.map(({ type, percent }) => ({ name: formatFundingRoundTypes(type), percent }));
  if (props.type === 'line') return <ShareDonut shares={shares} isSmall />;

  const top = findTopStage(stages);
  const level = top ? levelOf(top.type) : 0;
  const { palette } = StyleGuide;
  const unlit = isDark ? palette.Darkmood_Backgrounds_Elements : palette.Lightmood_Backgrounds_Elements;

  return (
    <Widget
      {...props}
      of={preferredStage}
      label={t('INVESTMENT_STAGE.label')}
      info={t('INVESTMENT_STAGE.BOTTOM_SHEET.info')}
      sheet={<ShareDonut shares={shares} />}
    >
      <Leading name={top?.type ?? stages[0]?.type} percent={top?.percent} />
      <View style={styles.ladder}>
        {LEVELS.map((step) => (
          <View key={step} style={[styles.step, { backgroundColor: step <= level ? accent : unlit }]} />
        ))}
      </View>
    </Widget>
  );
}

const styles = StyleSheet.create({
  ladder: { marginTop: 10, flexDirection: 'row', gap: 2 },
  step: { flex: 1, height: 10, borderRadius: 5 },
});
