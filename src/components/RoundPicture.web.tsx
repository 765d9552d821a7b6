import type { RoundPictureProps } from './RoundPicture';

/** One element of the browser's own, which long lists draw by the dozen in every frame. */
export function RoundPicture({ uri, size }: RoundPictureProps) {
  const box = { width: size, height: size, borderRadius: size / 2, flexShrink: 0 };
  return uri ? (
    // A recycled row must not show the picture of the row before.
    <img key={uri} src={uri} alt="" decoding="async" draggable={false} style={box} />
  ) : (
    <div style={box} />
  );
}
