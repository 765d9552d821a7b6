import { View } from 'react-native';

import type { PictureProps } from '@/components/pictures/Picture';
import { onReachabilityChange } from '@/platform/reachability';
import { images } from '@/theme';

/** The browser's own element: the first screen does without the picture package. */
export function Picture({ name, style, contentFit = 'contain' }: PictureProps) {
  const source = images[name];
  if (typeof source !== 'object') return null;

  return (
    <View style={[CLIPPED, style]} aria-hidden>
      <img
        src={source.uri}
        alt=""
        draggable={false}
        onError={({ currentTarget }) => waitForConnection(currentTarget)}
        style={{ ...WHOLE, objectFit: contentFit }}
      />
    </View>
  );
}

/** Hides the element: otherwise the browser would draw its icon for a broken picture. */
function waitForConnection(image: HTMLImageElement) {
  image.hidden = true;
  // A row that is used again may show another picture before that.
  image.addEventListener('load', () => (image.hidden = false), { once: true });
  const stop = onReachabilityChange((isOnline) => {
    if (!isOnline) return;
    stop();
    image.setAttribute('src', image.src);
  });
}

const CLIPPED = { overflow: 'hidden' } as const;
const WHOLE = { position: 'absolute', width: '100%', height: '100%' } as const;
