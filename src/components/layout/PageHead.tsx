import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Rect } from 'react-native-svg';

import { RoundPicture } from '@/components/pictures/RoundPicture';
import { Typography, TypographyTypes } from '@/theme';

import { ContentLoaderContainer } from './ContentLoaderContainer';
import { Tag } from './Tag';

export interface PageHeadProps {
  name?: string;
  picture?: string | null;
  /** Small facts under the name. */
  labels?: ReactNode;
  /** The page is still loading: room is kept for what isn't known yet. */
  isComing?: boolean;
}

/** Whose page it is: a fund or a launchpad, above its tabs. */
export const PageHead = ({ name, picture, labels, isComing }: PageHeadProps) => (
  <View style={styles.head}>
    {name ? <RoundPicture uri={picture} size={55} name={name} /> : <Bone size={[55, 55]} />}
    <View style={styles.texts}>
      {name ? (
        <Typography type={TypographyTypes.Headline_18} tone="main" accessibilityRole="header">
          {name}
        </Typography>
      ) : (
        <Bone size={[150, 22]} />
      )}
      {isComing ? (
        // As high as the labels in every text size, so that the name stays where it is when they come.
        <Tag style={styles.comingLabel} aria-hidden>
          {' '}
        </Tag>
      ) : (
        labels && <View style={styles.labels}>{labels}</View>
      )}
    </View>
  </View>
);

/** Holds the room of something small. */
const Bone = ({ size: [width, height] }: { size: readonly [width: number, height: number] }) => (
  <ContentLoaderContainer containerStyle={{ width, height }}>
    <Rect width={width} height={height} rx={Math.min(width, height) / 2} />
  </ContentLoaderContainer>
);

const styles = StyleSheet.create({
  head: { flexDirection: 'row', alignItems: 'center', gap: 12, paddingVertical: 12, paddingHorizontal: 16 },
  texts: { flex: 1, gap: 8 },
  comingLabel: { width: 60 },
  labels: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
});
