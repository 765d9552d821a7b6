import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { Icon } from '@/components/pictures/Icon';
import { Networks } from '@/core/constants';
import { EnumNetworks } from '@/core/enums';
import { useLocale } from '@/i18n';
import { Typography, TypographyTypes } from '@/theme';

const networks = Object.values(EnumNetworks);

/** The networks whose wallets can be tracked. */
export function SupportedNetworks({ containerStyle }: { containerStyle?: StyleProp<ViewStyle> }) {
  const { t } = useLocale();
  return (
    <View style={[styles.block, containerStyle]}>
      <Typography type={TypographyTypes.REGULAR14} tone="quiet" textAlign="center">
        {`${t('supported_networks')} (${networks.length})`}
      </Typography>
      <View style={styles.icons} aria-hidden>
        {networks.map((network) => (
          <View key={network} style={styles.icon}>
            <Icon name={Networks[network].icon} size={24} />
          </View>
        ))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  block: { gap: 16, marginTop: 20, marginBottom: 64 },
  icons: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', gap: 8 },
  icon: { borderRadius: 12, overflow: 'hidden' },
});
