import { StyleSheet, View } from 'react-native';

import { Touchable } from '@/components/controls/Touchable';
import { ActivityIndicatorComponent } from '@/components/layout/ActivityIndicatorComponent';
import { NotLoadedWords } from '@/components/loaded/NotLoadedLine';
import { Icon } from '@/components/pictures/Icon';
import { type Colors, type ImageName, Typography, TypographyTypes, useThemeStyles } from '@/theme';

import { useOpenOnceLoaded, type Missing } from './useOpenOnceLoaded';

interface FilterRowProps {
  label: string;
  value?: string;
  isHighlighted?: boolean;
  icon?: ImageName;
  missing?: Missing;
  onPress: () => void;
}

/** One filter of a form: its name, what it is set to, and the way to change it. */
export function FilterRow({ label, value, isHighlighted, icon, missing, onPress }: FilterRowProps) {
  const styles = useThemeStyles(createStyles);
  const press = useOpenOnceLoaded(missing, onPress);
  const isLoading = missing?.isLoading ?? false;
  const isFailed = missing && !isLoading;

  return (
    <Touchable onPress={press} disabled={isLoading} style={styles.row}>
      {icon && <Icon name={icon} />}
      <View style={styles.words}>
        <Typography type={TypographyTypes.SEMIBOLD16} tone={isHighlighted ? 'accent' : 'main'}>
          {label}
        </Typography>
        {isFailed && <NotLoadedWords />}
      </View>
      {isLoading && <ActivityIndicatorComponent />}
      {value ? (
        <Typography type={TypographyTypes.REGULAR14} tone="accent" style={styles.value}>
          {value}
        </Typography>
      ) : null}
      <Icon name="arrow" style={styles.arrow} />
    </Touchable>
  );
}

const createStyles = ({ faintText, fieldBorder }: Colors) =>
  StyleSheet.create({
    row: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: 8,
      minHeight: 48,
      paddingLeft: 16,
      paddingRight: 12,
      paddingVertical: 8,
      borderWidth: 1,
      borderRadius: 10,
      borderColor: fieldBorder,
    },
    words: { flex: 1 },
    value: { maxWidth: '40%', textAlign: 'right' },
    arrow: {
      width: 20,
      height: 20,
      transform: [{ rotate: '180deg' }],
      tintColor: faintText,
    },
  });
