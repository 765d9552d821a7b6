import { Image } from 'expo-image';
import type { ColorValue, ImageStyle, StyleProp } from 'react-native';

import type { PackagedPicture } from '@/theme';

export interface TintedPictureProps {
  source: PackagedPicture;
  color: ColorValue;
  style: StyleProp<ImageStyle>;
}

/** A picture whose every visible point takes one colour. */
export function TintedPicture({ source, color, style }: TintedPictureProps) {
  return (
    <Image source={source} tintColor={String(color)} style={style} contentFit="contain" accessible={false} />
  );
}
