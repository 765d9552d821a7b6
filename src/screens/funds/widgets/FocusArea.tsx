import { StyleSheet, View } from 'react-native';

import { CHART_COLOR } from '@/components/pie/chartColors';
import { useLocale } from '@/i18n';

import { useFundDetail } from '../FundDetailContext';
import { Leading } from './Leading';
import { ShareDonut } from './ShareDonut';
import { Widget, type FundWidgetProps } from './Widget';

/** What the projects of a fund are about. */
export function FocusArea(props: FundWidgetProps) {
  const { t } = useLocale();
  const { focusArea } = useFundDetail();
  const { data: areas = [], isLoading, isFailed } = focusArea;
  const shares = areas.map(({ tag, percent }) => ({ name: tag, percent }));
  if (props.type === 'line') return <ShareDonut shares={shares} isSmall />;
  const [leading] = shares;
  if (!leading && !isLoading && !isFailed) return null;

  return (
    <Widget
      {...props}
      of={focusArea}
      label={t('FOCUS_AREA.label')}
      info={t('FOCUS_AREA.BOTTOM_SHEET.info')}
      sheet={<ShareDonut shares={shares} />}
    >
      <Leading name={leading?.name} percent={leading?.percent} />
      <View style={styles.bar}>
        {shares.map(({ name, percent }, index) => (
          <View
            key={name}
            style={{ width: `${percent}%`, backgroundColor: CHART_COLOR[index % CHART_COLOR.length] }}
          />
        ))}
      </View>
    </Widget>
  );
}

const styles = StyleSheet.create({
  bar: { height: 10, marginTop: 10, flexDirection: 'row', borderRadius: 5, overflow: 'hidden' },
});
