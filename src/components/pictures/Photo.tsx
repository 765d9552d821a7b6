import { Image, type ImageProps } from 'expo-image';

interface PhotoProps extends Omit<ImageProps, 'accessible' | 'accessibilityLabel' | 'alt'> {
  /** What it shows, where no text beside it tells. Screen readers pass over a picture without. */
  alt?: string;
}

/** A picture from an address. */
export const Photo = ({ alt = '', ...image }: PhotoProps) => (
  // A browser's `alt` comes from this property, and not from the one of its name.
  <Image {...image} accessibilityLabel={alt} accessible={alt !== ''} />
);
