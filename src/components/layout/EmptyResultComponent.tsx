import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { Icon } from '@/components/pictures/Icon';
import { useGetRAppSchemaIsDark } from '@/core/store';
import { useLocale, useWords } from '@/i18n';
import { type Colors, Typography, TypographyTypes, useThemeStyles } from '@/theme';

/** Longer ones are cut, so that the rest of the sentence stays in sight. */
const LONGEST_QUERY = 60;

interface EmptyResultComponentProps {
  /** What was searched for; the screen's own sentence names it. Without a search there is a plain one. */
  text: string;
  /** Shown in place of that sentence. */
  fullText?: string;
  containerStyle?: StyleProp<ViewStyle>;
}

/** The picture and sentence of a search or list that found nothing. */
export function EmptyResultComponent({ text, fullText, containerStyle }: EmptyResultComponentProps) {
  const { t } = useLocale();
  const { nothingFound } = useWords();
  const isDark = useGetRAppSchemaIsDark();
  const styles = useThemeStyles(createStyles);
  const query = text.length > LONGEST_QUERY ? `${text.slice(0, LONGEST_QUERY)}…` : text;

  return (
    <View style={[styles.column, containerStyle]}>
      <Icon name={isDark ? 'empty_result_dark' : 'empty_result_light'} style={styles.picture} />
      <Typography type={TypographyTypes.REGULAR16} numberOfLines={6} style={styles.text}>
        {fullText || (text ? t('empty_result_$value', { text: query }) : nothingFound)}
      </Typography>
    </View>
  );
}

const createStyles = ({ text }: Colors) =>
  StyleSheet.create({
    column: { flex: 1, paddingHorizontal: 46, alignItems: 'center', gap: 36, marginTop: '15%' },
    picture: { width: 160, height: 120 },
    text: {
      // A long word without blanks is broken instead of leaving the screen.
      maxWidth: '100%',
      textAlign: 'center',
      color: text,
    },
  });
