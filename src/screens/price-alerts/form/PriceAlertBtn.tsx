import { StyleSheet, View } from 'react-native';

import { Touchable } from '@/components/controls/Touchable';
import { useOpenOnceLoaded, type Missing } from '@/components/filters/useOpenOnceLoaded';
import { ActivityIndicatorComponent } from '@/components/layout/ActivityIndicatorComponent';
import { NotLoadedWords } from '@/components/loaded/NotLoadedLine';
import { Icon } from '@/components/pictures/Icon';
import { type Colors, Typography, TypographyTypes, useThemeStyles } from '@/theme';

interface PriceAlertBtnProps {
  label: string;
  text?: string;
  /** Given while the choices aren't loaded. */
  missing?: Missing;
  /** Without it the row only shows the choice. */
  onPress?: () => void;
}

/** A choice of the form, which a press changes on a page of its own. */
export function PriceAlertBtn({ label, text = '', missing, onPress }: PriceAlertBtnProps) {
  const styles = useThemeStyles(createStyles);
  const press = useOpenOnceLoaded(missing, () => onPress?.());
  const isLoading = missing?.isLoading ?? false;

  return (
    <Touchable disabled={!onPress || isLoading} onPress={press} style={styles.row}>
      <View style={styles.words}>
        <Typography type={TypographyTypes.REGULAR13} tone="quiet">
          {label}
        </Typography>
        <Typography type={TypographyTypes.SEMIBOLD16} tone="main">
          {text}
        </Typography>
        {missing && !isLoading && <NotLoadedWords />}
      </View>
      {isLoading && <ActivityIndicatorComponent />}
      <Icon name="arrow" style={styles.arrow} />
    </Touchable>
  );
}

const createStyles = ({ border, quietText }: Colors) =>
  StyleSheet.create({
    row: {
      minHeight: 60,
      flexDirection: 'row',
      alignItems: 'center',
      gap: 12,
      paddingVertical: 8,
      borderBottomWidth: 1,
      borderColor: border,
    },
    words: { flex: 1, gap: 2 },
    // The picture of the arrow points back.
    arrow: { width: 18, height: 18, tintColor: quietText, transform: [{ rotate: '180deg' }] },
  });
