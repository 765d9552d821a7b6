import { StyleSheet, View } from 'react-native';

import { Icon } from '@/components/pictures/Icon';
import { type Colors, useThemeStyles } from '@/theme';

/** The product's mark, to be drawn before the chart that it lies behind. */
export function WaterMark() {
  const styles = useThemeStyles(createStyles);

  return (
    <View style={styles.layer}>
      <Icon name="watermark_ox" style={styles.mark} />
    </View>
  );
}

const createStyles = ({ border }: Colors) =>
  StyleSheet.create({
    layer: {
      ...StyleSheet.absoluteFill,
      alignItems: 'center',
      justifyContent: 'center',
      pointerEvents: 'none',
    },
    mark: {
      width: '65%',
      height: '65%',
      tintColor: border,
    },
  });
