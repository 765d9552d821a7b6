import { StyleSheet, View } from 'react-native';

import { Touchable } from '@/components/controls/Touchable';
import { Tag } from '@/components/layout/Tag';
import { usePictureColor } from '@/components/pictures/usePictureColor';
import { formatCount } from '@/core/format';
import type { TDropHuntingHotEvent } from '@/core/records';
import { useLocale } from '@/i18n';
import { Typography, TypographyTypes } from '@/theme';

import type { OpenActivity } from '../OpenActivity';
import { WidgetCoin } from './WidgetCoin';

interface DropHuntingListWidgetHotEventProps {
  data: TDropHuntingHotEvent;
  onPress: OpenActivity;
}

/** An activity that many people look at, on the colour of its coin. */
export function DropHuntingListWidgetHotEvent({ data, onPress }: DropHuntingListWidgetHotEventProps) {
  const { key, name, logo, firstType, typesCount = 0, views } = data;
  const { t } = useLocale();
  const backgroundColor = usePictureColor(logo);
  const open = () => onPress(key, { name, icon: logo });

  return (
    <Touchable onPress={open} activeOpacity={0.8} style={[styles.card, { backgroundColor }]}>
      <Typography type={TypographyTypes.REGULAR12} tone="onAccent" style={styles.title}>
        {t('widgets.hot_events')}
      </Typography>
      <WidgetCoin logo={logo} name={name} tone="onAccent" />
      <View style={styles.types}>
        <Tag tone="onAccent" numberOfLines={1} style={styles.type}>
          {firstType}
        </Tag>
        <Typography type={TypographyTypes.SEMIBOLD12} tone="onAccent">
          {`+${typesCount}`}
        </Typography>
      </View>
      <View style={styles.views}>
        <Typography type={TypographyTypes.SEMIBOLD18} tone="onAccent">
          {formatCount(views)}
        </Typography>
        <Typography type={TypographyTypes.REGULAR10} tone="onAccent" style={styles.unit}>
          {t('widgets.views')}
        </Typography>
      </View>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  card: { flex: 1, gap: 6, padding: 10, borderRadius: 10 },
  title: { opacity: 0.7 },
  types: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  type: { flexShrink: 1, backgroundColor: '#0000004D' },
  views: { marginTop: 'auto', flexDirection: 'row', flexWrap: 'wrap', alignItems: 'baseline', columnGap: 4 },
  unit: { textTransform: 'uppercase' },
});
