import { StyleSheet, View } from 'react-native';

import { Button } from '@/components/controls/Button';
import { Icon } from '@/components/pictures/Icon';
import { Typography, TypographyTypes, useColors } from '@/theme';

interface NothingYetProps {
  /** Drawn for each colour scheme. */
  picture?: 'alerts_empty' | 'portfolio_empty' | 'watchlist_empty';
  title: string;
  text: string;
  button: string;
  onPress: () => void;
}

/** Says that somebody has nothing of a kind yet, and how to change that. It takes the room that it gets. */
export function NothingYet({ picture, title, text, button, onPress }: NothingYetProps) {
  const { isDark } = useColors();

  return (
    <View style={styles.column}>
      <View style={styles.words}>
        {picture && <Icon name={`${picture}_${isDark ? 'dark' : 'light'}`} style={styles.picture} />}
        <Typography
          type={TypographyTypes.SEMIBOLD24}
          tone="main"
          accessibilityRole="header"
          style={styles.centred}
        >
          {title}
        </Typography>
        <Typography type={TypographyTypes.REGULAR15} tone="quiet" style={styles.centred}>
          {text}
        </Typography>
      </View>
      <Button type="blue" text={button} onPress={onPress} />
    </View>
  );
}

const styles = StyleSheet.create({
  // The button keeps clear of the disc that rises above the tab bar.
  column: { flexGrow: 1, paddingHorizontal: 16, paddingBottom: 28 },
  words: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', gap: 12, paddingVertical: 24 },
  picture: { width: 200, height: 160 },
  centred: { textAlign: 'center' },
});
