import { Image, type ImageContentFit } from 'expo-image';
import type { ImageStyle, StyleProp } from 'react-native';

import { images, type ImageName } from '@/theme';

export interface PictureProps {
  name: ImageName;
  style: StyleProp<ImageStyle>;
  contentFit?: ImageContentFit;
}

/** An illustration or a background, in its own colours and at the size its style gives. */
export function Picture({ name, style, contentFit = 'contain' }: PictureProps) {
  return <Image source={images[name]} style={style} contentFit={contentFit} accessible={false} aria-hidden />;
}
