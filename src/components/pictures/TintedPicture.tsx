import { Image } from 'expo-image';
import type { ColorValue, ImageStyle, ViewStyle } from 'react-native';
import Svg, { Path } from 'react-native-svg';

import type { PackagedPicture } from '@/theme';

import { readOutline } from './iconOutline';

export interface TintedPictureProps {
  source: PackagedPicture;
  color: ColorValue;
  style: ImageStyle & ViewStyle;
}

/**
 * A picture whose every visible point takes one colour. Icons come as text and are drawn together with the words beside
 * them; as files they would come later, and be black on Android.
 */
export function TintedPicture({ source, color, style }: TintedPictureProps) {
  if (typeof source !== 'string')
    return (
      <Image
        source={source}
        tintColor={String(color)}
        style={style}
        contentFit="contain"
        accessible={false}
      />
    );
  return (
    <Svg viewBox="0 0 24 24" style={style}>
      <Path
        d={readOutline(source)}
        fill="none"
        stroke={color}
        strokeWidth={2}
        strokeLinecap="round"
        strokeLinejoin="round"
      />
    </Svg>
  );
}
