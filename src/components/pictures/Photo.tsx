import { Image, type ImageProps } from 'expo-image';

import { markPictureFailed, usePictureTry } from './failedPictures';

interface PhotoProps extends Omit<ImageProps, 'source' | 'accessible' | 'accessibilityLabel' | 'alt'> {
  /** The picture's address. */
  source: string | null | undefined;
}

/**
 * A picture from an address. One that couldn't be loaded comes once the connection is back. Screen readers pass over it:
 * a text beside it tells what it shows.
 */
export function Photo({ source, onError, ...image }: PhotoProps) {
  const attempt = usePictureTry(source);
  return (
    <Image
      // On iPhones an emptied picture still shows what a recycled row was loading before.
      key={source ? attempt : 'none'}
      source={source}
      // A recycled row must not show the picture of the row before.
      recyclingKey={source}
      // Else it comes late again with each row.
      cachePolicy="memory-disk"
      onError={(event) => {
        if (source) markPictureFailed(source);
        onError?.(event);
      }}
      {...image}
      // A browser's `alt` comes from this property, and not from the one of its name.
      accessibilityLabel=""
      accessible={false}
    />
  );
}
