import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { SwitchStyled } from '@/components/controls/SwitchStyled';
import { Touchable, type TouchableProps } from '@/components/controls/Touchable';
import { Icon } from '@/components/pictures/Icon';
import { type Colors, Typography, TypographyTypes, useThemeStyles } from '@/theme';

interface SwitchRowProps {
  title: string;
  value: boolean;
  onChange: (isOn: boolean) => void;
}

export function SwitchRow({ title, value, onChange }: SwitchRowProps) {
  const styles = useThemeStyles(createStyles);
  return (
    <View style={styles.row}>
      <Title text={title} />
      <SwitchStyled value={value} onValueChange={onChange} aria-label={title} />
    </View>
  );
}

interface LinkRowProps {
  title: string;
  /** What is chosen on the page behind. */
  value?: string;
  onPress: () => void;
}

export function LinkRow({ title, value = '', onPress }: LinkRowProps) {
  const styles = useThemeStyles(createStyles);
  return (
    <Touchable onPress={onPress} style={styles.row}>
      <Title text={title} />
      <Typography type={TypographyTypes.REGULAR15} tone="quiet">
        {value}
      </Typography>
      <Icon name="arrow" style={styles.arrow} />
    </Touchable>
  );
}

interface TickRowProps extends Pick<TouchableProps, 'accessibilityRole'> {
  title: string;
  isTicked: boolean;
  onPress: () => void;
}

export function TickRow({ title, isTicked, ...touchable }: TickRowProps) {
  const styles = useThemeStyles(createStyles);
  return (
    <Touchable {...touchable} aria-checked={isTicked} aria-label={title} style={styles.row}>
      <Title text={title} />
      {isTicked && <Icon name="check" size={20} color={styles.tick.color} />}
    </Touchable>
  );
}

/** A row that only tells something. */
export function QuietRow({ title, children }: { title: string; children: ReactNode }) {
  const styles = useThemeStyles(createStyles);
  return (
    <View style={styles.row}>
      <Title text={title} tone="quiet" />
      {children}
    </View>
  );
}

const Title = ({ text, tone = 'main' }: { text: string; tone?: 'main' | 'quiet' }) => (
  <Typography type={TypographyTypes.REGULAR16} tone={tone} style={layout.title}>
    {text}
  </Typography>
);

const layout = StyleSheet.create({ title: { flex: 1 } });

const createStyles = ({ accent, quietText }: Colors) =>
  StyleSheet.create({
    row: {
      minHeight: 48,
      flexDirection: 'row',
      alignItems: 'center',
      gap: 8,
      paddingHorizontal: 16,
      paddingVertical: 6,
    },
    // The picture of the arrow points back.
    arrow: { width: 18, height: 18, tintColor: quietText, transform: [{ rotate: '180deg' }] },
    tick: { color: accent },
  });
