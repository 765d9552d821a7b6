import { StyleSheet, View } from 'react-native';

import { Touchable } from '@/components/controls/Touchable';
import { Icon } from '@/components/pictures/Icon';
import type { EnumNetworks } from '@/core/enums';
import { type Colors, type ImageName, Typography, TypographyTypes, useThemeStyles } from '@/theme';

interface NetworkItemProps {
  /** None stands for all networks. */
  data?: EnumNetworks;
  icon: ImageName;
  label: string;
  isActive: boolean;
  /** Without it the network can't be chosen. */
  onPress?: (data?: EnumNetworks) => void;
}

export function TabPortfolioBottomSheetNetworksItemList({
  data,
  icon,
  label,
  isActive,
  onPress,
}: NetworkItemProps) {
  const styles = useThemeStyles(createStyles);
  return (
    <Touchable
      {...checkBox(isActive, onPress && (() => onPress(data)))}
      style={[styles.row, !onPress && styles.off]}
    >
      <View style={styles.picture}>
        <Icon name={icon} size={32} />
      </View>
      <Typography type={TypographyTypes.REGULAR16} style={styles.name} numberOfLines={1}>
        {label}
      </Typography>
      {isActive && <Icon name="check" style={styles.check} />}
    </Touchable>
  );
}

export function TabPortfolioBottomSheetNetworksItemCard({
  data,
  icon,
  label,
  isActive,
  onPress,
}: NetworkItemProps) {
  const styles = useThemeStyles(createStyles);
  return (
    <View style={styles.cell}>
      <Touchable
        {...checkBox(isActive, onPress && (() => onPress(data)))}
        style={[styles.card, isActive && styles.activeCard, !onPress && styles.off]}
      >
        <View style={styles.picture}>
          <Icon name={icon} size={32} />
        </View>
        <Typography type={TypographyTypes.REGULAR12} style={styles.cardName} numberOfLines={1}>
          {label}
        </Typography>
      </Touchable>
    </View>
  );
}

const checkBox = (isChecked: boolean, onPress?: () => void) =>
  ({ accessibilityRole: 'checkbox', 'aria-checked': isChecked, disabled: !onPress, onPress }) as const;

const createStyles = ({ text, border, strongBorder, accent }: Colors) =>
  StyleSheet.create({
    row: {
      minHeight: 55,
      flexDirection: 'row',
      alignItems: 'center',
      gap: 12,
      borderTopWidth: 1,
      borderColor: border,
    },
    off: { opacity: 0.5 },
    picture: { width: 32, height: 32, borderRadius: 16, overflow: 'hidden' },
    name: { flex: 1, color: text },
    check: { width: 20, height: 20, tintColor: accent },
    cell: { width: `${100 / 3}%`, paddingHorizontal: 6, paddingBottom: 12 },
    card: {
      minHeight: 80,
      alignItems: 'center',
      justifyContent: 'center',
      gap: 8,
      padding: 8,
      borderWidth: 1,
      borderRadius: 10,
      borderColor: strongBorder,
    },
    activeCard: { borderColor: accent },
    cardName: { textAlign: 'center', color: text },
  });
