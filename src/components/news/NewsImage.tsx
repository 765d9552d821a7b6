import { Image } from 'expo-image';
import { useState } from 'react';
import type { ImageStyle, StyleProp } from 'react-native';

interface NewsImageProps {
  imageUrl?: string | null;
  /** Shown when the item has no picture of its own, or one that can't be loaded. */
  fallbackImageUrl?: string;
  style?: StyleProp<ImageStyle>;
}

export function NewsImage({ imageUrl, fallbackImageUrl, style }: NewsImageProps) {
  const [failedUrl, setFailedUrl] = useState<string>();
  const source = imageUrl && imageUrl !== failedUrl ? imageUrl : fallbackImageUrl;

  return (
    <Image
      source={source}
      onError={() => setFailedUrl(imageUrl ?? undefined)}
      contentFit="cover"
      accessible={false}
      style={style}
    />
  );
}
