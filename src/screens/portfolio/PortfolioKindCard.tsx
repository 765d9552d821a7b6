import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { TouchableScaleAnimated } from '@/components/controls/TouchableScaleAnimated';
import { Spinner } from '@/components/layout/Spinner';
import { Icon } from '@/components/pictures/Icon';
import { type Colors, type ImageName, Typography, TypographyTypes, useThemeStyles } from '@/theme';

interface PortfolioKindCardProps {
  icon: ImageName;
  title: string;
  subtitle: string;
  onPress: () => void;
  disabled?: boolean;
  isLoading?: boolean;
  /** Stands below the subtitle. */
  children?: ReactNode;
}

/** One of the two kinds of portfolio to begin with. */
export function PortfolioKindCard({
  icon,
  title,
  subtitle,
  onPress,
  disabled,
  isLoading,
  children,
}: PortfolioKindCardProps) {
  const styles = useThemeStyles(createStyles);

  return (
    <TouchableScaleAnimated
      onPress={onPress}
      disabled={disabled}
      style={[styles.card, disabled && !isLoading && styles.disabled]}
    >
      <View style={styles.iconBox}>
        <Icon name={icon} style={styles.icon} />
      </View>
      <View style={styles.texts}>
        <Typography type={TypographyTypes.SEMIBOLD16} tone="main">
          {title}
        </Typography>
        <Typography type={TypographyTypes.REGULAR12} tone="quiet">
          {subtitle}
        </Typography>
        {children}
      </View>
      {isLoading ? (
        <Spinner size={24} color={styles.icon.tintColor} />
      ) : (
        <Icon name="arrow" style={styles.arrow} />
      )}
    </TouchableScaleAnimated>
  );
}

const createStyles = ({ quietText, strongBorder, card, field, accent }: Colors) =>
  StyleSheet.create({
    card: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: 12,
      padding: 16,
      borderWidth: 1,
      borderRadius: 16,
      borderColor: strongBorder,
      backgroundColor: card,
    },
    disabled: { opacity: 0.5 },
    iconBox: {
      width: 44,
      height: 44,
      borderRadius: 12,
      alignItems: 'center',
      justifyContent: 'center',
      backgroundColor: field,
    },
    icon: { width: 24, height: 24, tintColor: accent },
    texts: { flex: 1, gap: 4 },
    arrow: { width: 20, height: 20, tintColor: quietText, transform: [{ rotate: '180deg' }] },
  });
