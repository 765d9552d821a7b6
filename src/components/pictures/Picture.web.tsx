import { View } from 'react-native';

import { images } from '@/theme';

import type { PictureProps } from './Picture';

/** The browser's own element: the first screen does without the picture package. */
export function Picture({ name, style, contentFit = 'contain' }: PictureProps) {
  const source = images[name];
  if (typeof source === 'number') return null;

  return (
    <View style={[CLIPPED, style]} aria-hidden>
      <img src={source.uri} alt="" draggable={false} style={{ ...WHOLE, objectFit: contentFit }} />
    </View>
  );
}

const CLIPPED = { overflow: 'hidden' } as const;
const WHOLE = { position: 'absolute', width: '100%', height: '100%' } as const;
