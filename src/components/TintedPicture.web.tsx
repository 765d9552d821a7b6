import { View } from 'react-native';

import type { TintedPictureProps } from './TintedPicture';

/** The browser fills the colour through the picture as a mask: sharp at every size and cheap in long lists. */
export function TintedPicture({ source, color, style }: TintedPictureProps) {
  if (typeof source === 'number') return null;

  return (
    <View style={style}>
      <div
        style={{
          height: '100%',
          backgroundColor: String(color),
          mask: `url("${source.uri}") center / contain no-repeat`,
        }}
      />
    </View>
  );
}
