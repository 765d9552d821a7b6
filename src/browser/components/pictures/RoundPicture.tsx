import { firstLetterOf, useIsPictureMissing } from '@/components/pictures/failedPictures';
import type { RoundPictureProps } from '@/components/pictures/RoundPicture';
import { StyleGuide, useColors } from '@/theme';

import { hangPicture } from './pictures';

/**
 * A background of one plain element, since long lists draw these by the dozen: a recycled row keeps the element
 * without showing the picture of the row before, and round corners need no clipping.
 */
export function RoundPicture({ uri, size, name }: RoundPictureProps) {
  const isMissing = useIsPictureMissing(uri);
  const circle = { width: size, height: size, borderRadius: size / 2, flexShrink: 0 };
  if (isMissing && name) return <Letter circle={circle} text={firstLetterOf(name)} />;
  return (
    <div
      ref={(place) => (place && uri && !isMissing ? hangPicture(place, uri) : undefined)}
      style={{ ...circle, backgroundSize: 'cover', backgroundPosition: 'center' }}
    />
  );
}

function Letter({ circle, text }: { circle: { width: number }; text: string }) {
  const { field, quietText } = useColors();
  return (
    <div
      aria-hidden
      style={{
        ...circle,
        font: `${circle.width * 0.44}px/${circle.width}px ${StyleGuide.fontFamily.SFPROTEXTSEMIBOLD}`,
        textAlign: 'center',
        color: quietText,
        backgroundColor: field,
      }}
    >
      {text}
    </div>
  );
}
