import { useContext, useState } from 'react';

import { PicturesOnHoldContext } from './PicturesOnHoldContext';
import type { RoundPictureProps } from './RoundPicture';

/** One element of the browser's own, which long lists draw by the dozen in every frame. */
export function RoundPicture({ uri, size }: RoundPictureProps) {
  const isOnHold = useContext(PicturesOnHoldContext);
  const [shown, setShown] = useState(isOnHold ? undefined : uri);
  if (!isOnHold && shown !== uri) setShown(uri);

  const box = { width: size, height: size, borderRadius: size / 2, flexShrink: 0 };
  return uri && shown === uri ? (
    // A recycled row must not show the picture of the row before.
    <img key={uri} src={uri} alt="" decoding="async" draggable={false} style={box} />
  ) : (
    <div style={{ ...box, backgroundColor: uri ? 'rgba(128, 128, 128, 0.15)' : undefined }} />
  );
}
