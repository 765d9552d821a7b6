import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Rect } from 'react-native-svg';

import { Card } from '@/components/layout/Card';
import { ContentLoaderContainer } from '@/components/layout/ContentLoaderContainer';
import { Faces } from '@/components/loaded/Faces';
import type { Loaded } from '@/hooks/loaded';
import { useTextScale } from '@/theme';

interface WidgetFacesProps<Data> {
  of: Loaded<Data>;
  children: (data: Data) => ReactNode;
}

/** What a small card tells is on its way, there, or couldn't be loaded. With nothing to tell the card is gone. */
export const WidgetFaces = <Data,>({ of, children }: WidgetFacesProps<Data>) => (
  <View style={styles.place}>
    <Faces of={of} skeleton={<Skeleton />} isPart>
      {children}
    </Faces>
  </View>
);

function Skeleton() {
  return (
    <Card style={useWidgetBox()}>
      <ContentLoaderContainer height={121}>
        {[0, 27, 54, 81, 108].map((y) => (
          <Rect key={y} x={0} y={y} width={y ? '100%' : '50%'} height={12} rx={4} />
        ))}
      </ContentLoaderContainer>
    </Card>
  );
}

const styles = StyleSheet.create({ place: { justifyContent: 'center' } });

/** All of the cards are as large, and grow with their texts. */
export function useWidgetBox() {
  const scale = useTextScale();
  return { width: 175 * scale, minHeight: 145 * scale, padding: 12 };
}
