import { StyleSheet, View } from 'react-native';

import { useRowLimitLayout } from '@/hooks/useRowLimitLayout';
import { Typography, TypographyTypes } from '@/theme';

import { Touchable } from './Touchable';

interface FittingWordsProps {
  label: string;
  words: readonly string[];
  /** Of the number of words that don't fit. */
  countColor?: string;
  /** Opens the whole list. */
  onPress?: () => void;
}

/** A line with a label at its left and at its right as many words as fit, with the number of the others. */
export function FittingWords({ label, words, countColor, onPress }: FittingWordsProps) {
  const { dataLimit, onLayoutWrapper, onLayoutLabel, onLayoutItem } = useRowLimitLayout({
    dataLength: words.length,
    offsetPerItem: 20,
  });
  const shown = dataLimit ?? words.length;
  const look = { onLayout: onLayoutWrapper, style: styles.line };

  const content = (
    <>
      <View onLayout={onLayoutLabel}>
        <Typography type={TypographyTypes.Label_14_R} tone="quiet">
          {label}
        </Typography>
      </View>
      <View style={styles.words}>
        {words.map((word, index) => (
          <View
            key={index}
            onLayout={(event) => onLayoutItem(index, event)}
            // What doesn't fit is still measured, so that a wider line can show it.
            style={[styles.word, index >= shown && styles.hidden]}
            aria-hidden={index >= shown}
          >
            <Typography type={TypographyTypes.SEMIBOLD14} numberOfLines={1} tone="main">
              {index < shown - 1 ? `${word},` : word}
            </Typography>
          </View>
        ))}
        {shown < words.length && (
          <Typography type={TypographyTypes.Label_14_R} tone="accent" color={countColor}>
            {`+${words.length - shown}`}
          </Typography>
        )}
      </View>
    </>
  );

  return onPress ? (
    <Touchable {...look} onPress={onPress} aria-label={[label, ...words].join(', ')}>
      {content}
    </Touchable>
  ) : (
    <View {...look}>{content}</View>
  );
}

const styles = StyleSheet.create({
  line: { minHeight: 44, flexDirection: 'row', alignItems: 'center' },
  words: { flex: 1, flexDirection: 'row', alignItems: 'center', justifyContent: 'flex-end', gap: 4 },
  // A long word is cut only where it stands alone.
  word: { maxWidth: '90%' },
  hidden: { position: 'absolute', opacity: 0 },
});
