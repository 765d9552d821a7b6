import type { ImageStyle, StyleProp } from 'react-native';

import { Touchable } from '@/components/controls/Touchable';
import { useIsPictureMissing } from '@/components/pictures/failedPictures';
import { ImageZoomModal } from '@/components/pictures/ImageZoomModal';
import { Photo } from '@/components/pictures/Photo';
import { useIconLabel } from '@/components/pictures/useIconLabel';
import { useBoolState } from '@/hooks/useBoolState';

interface NewsImageProps {
  imageUrl?: string;
  /** Shown when the item has no picture of its own, or one that can't be loaded. */
  fallbackImageUrl?: string;
  /** A press shows the picture over the whole screen. */
  zoom?: boolean;
  style?: StyleProp<ImageStyle>;
}

export function NewsImage({ imageUrl, fallbackImageUrl, zoom = false, style }: NewsImageProps) {
  const viewer = useBoolState();
  const labelOf = useIconLabel();
  const source = useIsPictureMissing(imageUrl) ? fallbackImageUrl : imageUrl;

  const picture = <Photo source={source} contentFit="cover" style={style} />;
  if (!zoom || !source) return picture;
  return (
    <>
      <Touchable onPress={viewer.setTrue} aria-label={labelOf('image')}>
        {picture}
      </Touchable>
      <ImageZoomModal isOpen={viewer.state} onToggleModal={viewer.toggle} uri={source} />
    </>
  );
}
