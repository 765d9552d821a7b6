import type { ReactElement, ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { SectionTitle } from '@/components/layout/SectionTitle';
import { Faces } from '@/components/loaded/Faces';
import type { Loaded } from '@/hooks/loaded';

interface SectionProps<Data> {
  title: string;
  all?: { text: string; onPress: () => void };
  of: Loaded<Data>;
  isEmpty: (data: Data) => boolean;
  skeleton: ReactElement;
  /** It reaches from edge to edge. */
  isWide?: boolean;
  children: (data: Data) => ReactNode;
}

/** A part of the fund's page with a load of its own. The page does without it when there is nothing to tell. */
export function Section<Data>({ title, all, of, isEmpty, skeleton, isWide, children }: SectionProps<Data>) {
  const isKnown = !of.isLoading && !of.isFailed;
  if (isKnown && (of.data === undefined || isEmpty(of.data))) return null;

  return (
    <View style={!isWide && styles.margins}>
      <SectionTitle text={title} all={all} style={isWide && styles.margins} />
      <Faces of={of} isEmpty={isEmpty} skeleton={skeleton} isPart>
        {children}
      </Faces>
    </View>
  );
}

const styles = StyleSheet.create({ margins: { marginHorizontal: 16 } });
