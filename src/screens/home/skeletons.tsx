import { Circle, Rect } from 'react-native-svg';

import { ContentLoaderContainer } from '@/components/layout/ContentLoaderContainer';

/** The room of a block that is on its way. */
export const BlockSkeleton = ({ height }: { height: number }) => (
  <ContentLoaderContainer containerStyle={{ height, paddingHorizontal: 16 }} height={height}>
    <Rect width="100%" height={height} rx={12} />
  </ContentLoaderContainer>
);

export const StoriesSkeleton = () => (
  <ContentLoaderContainer containerStyle={{ height: 86, paddingHorizontal: 16 }} height={86}>
    {[33, 117, 201, 285].map((x) => (
      <Circle key={x} cx={x} cy={33} r={31} />
    ))}
    {[33, 117, 201, 285].map((x) => (
      <Rect key={x} x={x - 24} y={74} width={48} height={10} rx={4} />
    ))}
  </ContentLoaderContainer>
);
