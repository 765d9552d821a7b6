import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native';

import { Touchable } from '@/components/controls/Touchable';
import { keepTogether } from '@/core/format';
import { announceRetry } from '@/hooks/useOnRetry';
import { useWords } from '@/i18n';
import { Typography, TypographyTypes } from '@/theme';

interface NotLoadedLineProps {
  textAlign?: 'center' | 'right';
  style?: StyleProp<ViewStyle>;
}

/** Takes the place of a small part that `useLoaded` could not load. A press loads all that failed. */
export const NotLoadedLine = ({ textAlign = 'center', style }: NotLoadedLineProps) => (
  <Touchable onPress={announceRetry} touchMargin={12} style={[styles.line, style]}>
    <NotLoadedWords textAlign={textAlign} />
  </Touchable>
);

/** Stands in a control that loads what is missing with a press. */
export function NotLoadedWords({ textAlign }: Pick<NotLoadedLineProps, 'textAlign'>) {
  const { notLoaded, tryAgain } = useWords();
  return (
    <Typography type={TypographyTypes.REGULAR12} tone="quiet" textAlign={textAlign}>
      {`${notLoaded}. `}
      <Typography type={TypographyTypes.REGULAR12} tone="accent">
        {keepTogether(tryAgain)}
      </Typography>
    </Typography>
  );
}

const styles = StyleSheet.create({ line: { flexShrink: 1 } });
