import { StyleSheet, useWindowDimensions, View } from 'react-native';

import { Icon } from '@/components/pictures/Icon';
import { useLocale } from '@/i18n';
import { useColors } from '@/theme';

import { useHeaderInsets } from '../useHeaderInsets';
import { InfoText } from './InfoText';

interface RewardsEmptyProps {
  title?: string;
  description?: string | null;
  /** What stands above it besides the hub's header. */
  top?: number;
}

/** In the middle of a tab that has nothing to show. */
export function RewardsEmpty({ title, description, top = 0 }: RewardsEmptyProps) {
  const { t } = useLocale();
  const { isDark } = useColors();
  const { height } = useWindowDimensions();
  const { totalHeaderHeight } = useHeaderInsets();
  const marginTop = Math.max(0, height / 2 - totalHeaderHeight - top - HALF_OF_TEXTS);

  return (
    <View style={[styles.column, { marginTop }]}>
      <Icon name={isDark ? 'rewards_empty_dark' : 'rewards_empty_light'} size={60} />
      <InfoText t={t} title={title} description={description} />
    </View>
  );
}

const HALF_OF_TEXTS = 60;

const styles = StyleSheet.create({ column: { alignItems: 'center' } });
