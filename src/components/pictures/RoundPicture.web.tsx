import type { RoundPictureProps } from './RoundPicture';

/**
 * A background of one plain element, since long lists draw these by the dozen: a recycled row keeps the element
 * without showing the picture of the row before, and round corners need no clipping.
 */
export function RoundPicture({ uri, size }: RoundPictureProps) {
  return (
    <div
      style={{
        width: size,
        height: size,
        borderRadius: size / 2,
        flexShrink: 0,
        backgroundSize: 'cover',
        backgroundPosition: 'center',
        backgroundImage: uri ? `url("${CSS.escape(uri)}")` : undefined,
      }}
    />
  );
}
