import { StyleSheet, View, type ColorValue, type ImageStyle, type StyleProp } from 'react-native';

import { images, isBrand, isTintable, useColors, type ImageName } from '@/theme';

import { Picture } from './Picture';
import { TintedPicture } from './TintedPicture';

interface IconProps {
  name: ImageName;
  size?: number;
  /** Without one, single-colour icons are drawn like text and all other pictures in their own colours. */
  color?: ColorValue;
  style?: StyleProp<ImageStyle>;
  /** Only for a picture that says what no text beside it says. */
  accessibilityLabel?: string;
}

/** A picture of the app by its name. Screen readers pass over it unless it has a label. */
export function Icon({ name, size = 24, color, style, accessibilityLabel }: IconProps) {
  const { tintColor, ...box } = StyleSheet.flatten([{ width: size, height: size }, style]);
  const tint = color ?? tintColor;

  return (
    <View
      style={box}
      aria-hidden={!accessibilityLabel}
      accessible={!!accessibilityLabel}
      accessibilityRole={accessibilityLabel ? 'image' : undefined}
      accessibilityLabel={accessibilityLabel}
    >
      {tint ? (
        <TintedPicture source={images[name]} color={tint} style={frame(name)} />
      ) : isTintable(name) ? (
        <TextColoredPicture name={name} />
      ) : (
        <Picture name={name} style={styles.whole} />
      )}
    </View>
  );
}

// Apart, because other pictures are also drawn where there is no store, as on the error screen.
function TextColoredPicture({ name }: { name: ImageName }) {
  const { text } = useColors();
  return <TintedPicture source={images[name]} color={text} style={frame(name)} />;
}

const frame = (name: ImageName) => (isBrand(name) ? styles.inset : styles.whole);

const styles = StyleSheet.create({
  whole: { position: 'absolute', top: 0, right: 0, bottom: 0, left: 0 },
  // Makes the logos of other services look as large as the icons beside them.
  inset: { position: 'absolute', top: '8%', right: '8%', bottom: '8%', left: '8%' },
});
