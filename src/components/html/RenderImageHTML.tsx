/*
 * Shows a picture at the width its HTML asks for, or else at its natural one, and opens it in a
 * zoom modal on a press.
 */
import { useState } from 'react';

import { Touchable } from '@/components/controls/Touchable';
import { ImageZoomModal } from '@/components/pictures/ImageZoomModal';
import { Photo } from '@/components/pictures/Photo';
import { useIconLabel } from '@/components/pictures/useIconLabel';

import type { HtmlPicture } from './readHtml';

interface RenderImageHTMLProps {
  picture: HtmlPicture;
  contentWidth: number;
}

/** A picture within a text, at most as wide as the text; a press shows it large. */
export function RenderImageHTML({ picture, contentWidth }: RenderImageHTMLProps) {
  const { uri, alt } = picture;
  const labelOf = useIconLabel();
  const [isOpen, setIsOpen] = useState(false);
  // Until the picture has loaded, the infinite width makes `Math.min` below choose `contentWidth`.
  const [natural, setNatural] = useState({ width: Infinity, aspectRatio: picture.aspectRatio ?? 16 / 9 });
  const toggle = () => setIsOpen(!isOpen);

  // With a `contentWidth` of 300, "50%" gives 150 and "120" gives 120; a missing width gives NaN,
  // which falls through to the natural width.
  const asked = parseFloat(picture.width ?? '');
  const width = picture.width?.endsWith('%') ? (contentWidth * asked) / 100 : asked || natural.width;

  return (
    <>
      <Touchable onPress={toggle} aria-label={alt || labelOf('image')}>
        <Photo
          source={uri}
          style={{ width: Math.min(width, contentWidth), aspectRatio: natural.aspectRatio }}
          onLoad={({ source }) => {
            // A load that reports no size keeps the earlier ratio, so there is no division by
            // zero.
            if (source.width && source.height) {
              setNatural({ width: source.width, aspectRatio: source.width / source.height });
            }
          }}
        />
      </Touchable>
      <ImageZoomModal isOpen={isOpen} onToggleModal={toggle} uri={uri} />
    </>
  );
}
