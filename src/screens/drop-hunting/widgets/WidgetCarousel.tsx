import type { ReactElement } from 'react';
import { StyleSheet, View } from 'react-native';
import { Rect } from 'react-native-svg';

import { AutoCarousel } from '@/components/layout/AutoCarousel';
import { ContentLoaderContainer } from '@/components/layout/ContentLoaderContainer';
import { Faces } from '@/components/loaded/Faces';
import type { Loaded } from '@/hooks/loaded';

import { useWidgetSize } from './useWidgetSize';

interface WidgetCarouselProps<Item> {
  of: Loaded<Item[]>;
  label: string;
  renderCard: (item: Item) => ReactElement;
}

/** A place in which one card of a widget comes up after the other. */
export function WidgetCarousel<Item>({ of, label, renderCard }: WidgetCarouselProps<Item>) {
  const size = useWidgetSize();
  if (!of.isLoading && !of.isFailed && !of.data?.length) return null;

  return (
    <View style={[styles.place, size]}>
      <Faces
        of={of}
        skeleton={
          <ContentLoaderContainer>
            <Rect width="100%" height="100%" rx={10} />
          </ContentLoaderContainer>
        }
        isPart
      >
        {(items) => (
          <AutoCarousel label={label} {...size}>
            {items.map(renderCard)}
          </AutoCarousel>
        )}
      </Faces>
    </View>
  );
}

const styles = StyleSheet.create({ place: { justifyContent: 'center' } });
