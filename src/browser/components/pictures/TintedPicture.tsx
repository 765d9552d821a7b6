import { View } from 'react-native';

import type { TintedPictureProps } from '@/components/pictures/TintedPicture';
import './TintedPicture.css';

/**
 * An icon that the bundler gives as its text is drawn in place. Through any other picture the browser fills the colour
 * as through a mask. Both are sharp at every size.
 */
export function TintedPicture({ source, color, style }: TintedPictureProps) {
  if (typeof source === 'number') return null;

  return (
    <View style={style}>
      {typeof source === 'string' ? (
        <div
          className="tinted-picture"
          style={{ color: String(color) }}
          dangerouslySetInnerHTML={{ __html: source.trim() }}
        />
      ) : (
        <div
          className="tinted-picture"
          style={{ backgroundColor: String(color), mask: `url("${source.uri}") center / contain no-repeat` }}
        />
      )}
    </View>
  );
}
