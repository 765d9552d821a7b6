import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Rect } from 'react-native-svg';

import { Card } from '@/components/layout/Card';
import { ContentLoaderContainer } from '@/components/layout/ContentLoaderContainer';
import { Faces } from '@/components/loaded/Faces';
import type { Loaded } from '@/hooks/loaded';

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

const Skeleton = () => (
  <Card style={widgetBox}>
    <ContentLoaderContainer height={121}>
      {[0, 27, 54, 81, 108].map((y) => (
        <Rect key={y} x={0} y={y} width={y ? '100%' : '50%'} height={12} rx={4} />
      ))}
    </ContentLoaderContainer>
  </Card>
);

const styles = StyleSheet.create({ place: { justifyContent: 'center' } });

/** All of the cards are as large. */
export const widgetBox = { width: 175, minHeight: 145, padding: 12 };
