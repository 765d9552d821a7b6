import { Image, type ImageProps } from 'expo-image';

import { markPictureFailed, usePictureTry } from './failedPictures';

interface PhotoProps extends Omit<ImageProps, 'source' | 'accessible' | 'accessibilityLabel' | 'alt'> {
  /** The picture's address. */
  source: string | null | undefined;
  /** What it shows, where no text beside it tells. Screen readers pass over a picture without. */
  alt?: string;
}

/** A picture from an address. One that couldn't be loaded comes once the connection is back. */
export function Photo({ source, alt = '', onError, ...image }: PhotoProps) {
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
      accessibilityLabel={alt}
      accessible={alt !== ''}
    />
  );
}
