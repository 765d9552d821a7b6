import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { Button } from '@/components/controls/Button';
import { RefreshControlComponent } from '@/components/lists/RefreshControlComponent';
import { announceRetry } from '@/hooks/useOnRetry';
import { useLocaleGlobal, useWords } from '@/i18n';
import { Typography, TypographyTypes, useThemeStyles, type Colors } from '@/theme';

interface NotLoadedProps {
  onRetry: () => unknown;
  /** It stands inside a screen that scrolls, so it can't be pulled itself. */
  isPart?: boolean;
}

/** Says that something could not be loaded, and loads it again with a press or a pull, with all else that failed. */
export function NotLoaded({ onRetry, isPart }: NotLoadedProps) {
  const styles = useThemeStyles(createStyles);
  const { t } = useLocaleGlobal({ screen: 'ERROR_SCREEN' });
  const { tryAgain } = useWords();
  const [isRetrying, setIsRetrying] = useState(false);

  const retry = async () => {
    setIsRetrying(true);
    const answer = onRetry();
    announceRetry();
    await answer;
    setIsRetrying(false);
  };

  const message = (
    <View style={isPart ? styles.part : styles.screen}>
      <Typography type={TypographyTypes.REGULAR15} style={styles.text} role="status">
        {t('something_went_wrong')}
      </Typography>
      <Button type="grey" text={tryAgain} loading={isRetrying} onPress={retry} />
    </View>
  );
  if (isPart) return message;

  return (
    <ScrollView
      contentContainerStyle={styles.scroll}
      refreshControl={<RefreshControlComponent refreshing={isRetrying} onRefresh={retry} />}
    >
      {message}
    </ScrollView>
  );
}

const createStyles = ({ quietText }: Colors) =>
  StyleSheet.create({
    scroll: { flexGrow: 1 },
    screen: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', gap: 16, padding: 24 },
    part: { alignItems: 'center', gap: 12, padding: 24 },
    text: { textAlign: 'center', color: quietText },
  });
