import { Image } from 'expo-image';

export interface RoundPictureProps {
  /** The picture's address; without one its place stays empty. */
  uri: string | null | undefined;
  size: number;
}

/** The sign of a coin, a fund or a person. */
export function RoundPicture({ uri, size }: RoundPictureProps) {
  return (
    <Image
      source={uri}
      // A recycled row must not show the picture of the row before.
      recyclingKey={uri}
      style={{ width: size, height: size, borderRadius: size / 2 }}
      accessible={false}
    />
  );
}
