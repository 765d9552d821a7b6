import { useWindowDimensions } from 'react-native';
import { Rect } from 'react-native-svg';

import { Card } from '@/components/layout/Card';
import { ContentLoaderContainer } from '@/components/layout/ContentLoaderContainer';
import { StyleGuide, useThemeStyles } from '@/theme';

import { createStyles } from './createStyles';

/** The place of a news card that is on its way. */
export function NewsPreviewPlaceholder() {
  const styles = useThemeStyles(createStyles);
  // Between the edges of the screen and of the card.
  const width = useWindowDimensions().width - 2 * 16 - 2 * 12;
  const textWidth = width - 96 - 12;

  return (
    <Card style={[styles.card, styles.placeholder]}>
      <ContentLoaderContainer containerStyle={StyleGuide.commonStyles.fl1}>
        {[1, 0.9, 0.6].map((share, line) => (
          <Rect key={line} x={0} y={4 + line * 22} width={textWidth * share} height={14} rx={4} />
        ))}
        <Rect x={textWidth + 12} y={0} width={96} height={64} rx={8} />
        <Rect x={0} y={80} width={width * 0.3} height={12} rx={4} />
        <Rect x={width * 0.6} y={80} width={width * 0.4} height={12} rx={4} />
      </ContentLoaderContainer>
    </Card>
  );
}
