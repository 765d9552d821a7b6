import { StyleSheet, View } from 'react-native';

import { Icon } from '@/components/pictures/Icon';
import { type Colors, Typography, TypographyTypes, useThemeStyles } from '@/theme';

import { Touchable } from './Touchable';

interface HeaderChoiceProps {
  name: string;
  /** Where the arrow behind the name points. */
  arrow: 'right' | 'down';
  onPress: () => void;
}

/** In a header, the name of what the screen shows. It leads to the choice of another one. */
export function HeaderChoice({ name, arrow, onPress }: HeaderChoiceProps) {
  const styles = useThemeStyles(createStyles);
  return (
    <View style={styles.place}>
      <Touchable onPress={onPress} touchMargin={8} style={styles.name}>
        <Typography type={TypographyTypes.SEMIBOLD17} style={styles.text} numberOfLines={1}>
          {name}
        </Typography>
        <Icon name="arrow" style={[styles.arrow, styles[arrow]]} />
      </Touchable>
    </View>
  );
}

const createStyles = ({ text }: Colors) =>
  StyleSheet.create({
    // The button is as wide as the name, not as the room for it.
    place: { flexDirection: 'row' },
    name: { flexShrink: 1, flexDirection: 'row', alignItems: 'center', gap: 4 },
    text: { flexShrink: 1, color: text },
    arrow: { width: 18, height: 18, tintColor: text },
    right: { transform: [{ rotate: '180deg' }] },
    down: { transform: [{ rotate: '-90deg' }] },
  });
