import type { ReactNode } from 'react';
import { StyleSheet, View, type ImageStyle, type StyleProp, type ViewStyle } from 'react-native';

import { Icon } from '@/components/pictures/Icon';
import { type Colors, type ImageName, Typography, TypographyTypes, useThemeStyles } from '@/theme';

import { Touchable } from './Touchable';

interface BlockButtonProps {
  title: string;
  icon: ImageName;
  iconStyle?: StyleProp<ImageStyle>;
  iconViewStyle?: StyleProp<ViewStyle>;
  /** Without it the row only shows something. */
  onPress?: () => void;
  rightRenderFunction?: () => ReactNode;
  right?: { text?: string; icon?: 'arrow' | 'link' };
}

/** A row of a `BlockView`. */
export function BlockButton({
  title,
  icon,
  iconStyle,
  iconViewStyle,
  onPress,
  rightRenderFunction,
  right,
}: BlockButtonProps) {
  const styles = useThemeStyles(createStyles);

  const content = (
    <>
      <View style={iconViewStyle}>
        <Icon name={icon} style={[styles.icon, iconStyle]} />
      </View>
      <Typography
        type={TypographyTypes.REGULAR16}
        numberOfLines={2}
        adjustsFontSizeToFit
        style={styles.title}
      >
        {title}
      </Typography>
      <View style={styles.end}>
        {rightRenderFunction?.()}
        {right?.text ? (
          <Typography
            type={TypographyTypes.REGULAR15}
            style={styles.value}
            numberOfLines={1}
            adjustsFontSizeToFit
          >
            {right.text}
          </Typography>
        ) : null}
        {right?.icon === 'arrow' && <Icon name="arrow" style={[styles.endIcon, styles.forward]} />}
        {right?.icon === 'link' && <Icon name="open_link" style={styles.endIcon} />}
      </View>
    </>
  );

  if (!onPress) return <View style={styles.row}>{content}</View>;
  return (
    <Touchable style={styles.row} onPress={onPress}>
      {content}
    </Touchable>
  );
}

const createStyles = ({ text, quietText, accent }: Colors) =>
  StyleSheet.create({
    row: {
      minHeight: 48,
      paddingVertical: 5,
      paddingHorizontal: 16,
      flexDirection: 'row',
      alignItems: 'center',
      gap: 12,
    },
    icon: { width: 22, height: 22, tintColor: accent },
    title: {
      flexShrink: 1,
      color: text,
    },
    // A long title wraps to a second line before the value or the switch gets less room.
    end: {
      flexShrink: 0,
      maxWidth: '60%',
      marginLeft: 'auto',
      flexDirection: 'row',
      alignItems: 'center',
      gap: 4,
    },
    value: { flexShrink: 1, color: quietText },
    // The empty edge of the icon lies in the card's margin, which leaves the values more room.
    endIcon: { width: 18, height: 18, marginRight: -6, tintColor: quietText },
    forward: { transform: [{ rotate: '180deg' }] },
  });
