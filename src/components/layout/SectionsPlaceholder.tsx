import { StyleSheet } from 'react-native';
import { Rect } from 'react-native-svg';

import { ContentLoaderContainer } from './ContentLoaderContainer';

/** Stands for the sections of a page that are on their way: titles, each with a card of its height. */
export function SectionsPlaceholder({ cards }: { cards: readonly number[] }) {
  const tops = cards.map((_, index) =>
    cards.slice(0, index).reduce((top, height) => top + TITLE + height + GAP, 0),
  );
  const height = cards.reduce((sum, card) => sum + TITLE + card + GAP, -GAP);

  return (
    <ContentLoaderContainer height={height} containerStyle={styles.page}>
      {cards.map((card, index) => [
        <Rect key={`title ${index}`} y={(tops[index] ?? 0) + 2} width={150} height={16} rx={4} />,
        <Rect key={`card ${index}`} y={(tops[index] ?? 0) + TITLE} width="100%" height={card} rx={10} />,
      ])}
    </ContentLoaderContainer>
  );
}

/** A line with the room below it. */
const TITLE = 32;
const GAP = 32;

const styles = StyleSheet.create({ page: { overflow: 'hidden' } });
