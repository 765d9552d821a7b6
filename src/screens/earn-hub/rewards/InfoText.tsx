import { StyleSheet, View } from 'react-native';

import type { Translate } from '@/i18n';
import { Typography, TypographyTypes } from '@/theme';

interface InfoTextProps {
  t: Translate;
  title?: string;
  /** None at all with `null`. */
  description?: string | null;
  titleType?: TypographyTypes;
}

/** A title with a few words below it. The usual texts say that there are no rewards yet, and where to get some. */
export function InfoText({
  t,
  title = t('empty_rewards_title'),
  description = t('empty_rewards_subtitle'),
  titleType = TypographyTypes.SEMIBOLD24,
}: InfoTextProps) {
  return (
    <View style={styles.column}>
      <Typography type={titleType} tone="main" accessibilityRole="header" style={styles.text}>
        {title}
      </Typography>
      {description ? (
        <Typography type={TypographyTypes.REGULAR14} tone="quiet" style={[styles.text, styles.description]}>
          {description}
        </Typography>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  column: { gap: 16, paddingTop: 16, paddingHorizontal: 16 },
  text: { textAlign: 'center' },
  description: { marginHorizontal: 31 },
});
