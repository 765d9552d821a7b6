import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { Button } from '@/components/controls/Button';
import { TabNavigatorHeight } from '@/components/layout/TabNavigatorHeight';
import { Typography, TypographyTypes, useThemeStyles, type Colors } from '@/theme';

interface InvitationProps {
  picture?: ReactNode;
  title: string;
  text: string;
  button: string;
  onPress: () => void;
}

/** Says that there is nothing yet, and how to change that. */
export function Invitation({ picture, title, text, button, onPress }: InvitationProps) {
  const styles = useThemeStyles(createStyles);

  return (
    <View style={styles.page}>
      <View style={styles.words}>
        {picture}
        <Typography type={TypographyTypes.SEMIBOLD24} style={styles.title} accessibilityRole="header">
          {title}
        </Typography>
        <Typography type={TypographyTypes.REGULAR15} style={styles.text}>
          {text}
        </Typography>
      </View>
      <Button type="blue" text={button} onPress={onPress} />
      <TabNavigatorHeight />
    </View>
  );
}

const createStyles = ({ text, quietText }: Colors) =>
  StyleSheet.create({
    page: { flexGrow: 1, paddingHorizontal: 16, paddingBottom: 16 },
    words: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', gap: 12, paddingVertical: 24 },
    title: { textAlign: 'center', color: text },
    text: { textAlign: 'center', color: quietText },
  });
