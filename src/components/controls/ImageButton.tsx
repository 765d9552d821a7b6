import {
  StyleSheet,
  View,
  type ColorValue,
  type ImageStyle,
  type StyleProp,
  type ViewStyle,
} from 'react-native';

import { Icon } from '@/components/pictures/Icon';
import { useIconLabel, type SpeakingIcon } from '@/components/pictures/useIconLabel';
import { StyleGuide } from '@/theme';

import type { TouchableScaleAnimatedProps } from './TouchableScaleAnimated';
import { TouchableScaleFeedback } from './TouchableScaleFeedback';

interface ImageButtonProps extends Omit<TouchableScaleAnimatedProps, 'children'> {
  image: SpeakingIcon;
  tintColor?: ColorValue;
  disabledTintColor?: ColorValue;
  imageStyle?: StyleProp<ImageStyle>;
  wrapperStyle?: StyleProp<ViewStyle>;
}

/** An icon that shrinks under the finger. While disabled it vanishes, unless it has a tint for that. */
export function ImageButton({
  image,
  tintColor,
  disabled,
  disabledTintColor = StyleGuide.palette.transparent,
  imageStyle,
  wrapperStyle = styles.wrapper,
  ...touchableProps
}: ImageButtonProps) {
  const labelOf = useIconLabel();

  return (
    <View style={wrapperStyle}>
      <TouchableScaleFeedback
        aria-label={labelOf(image)}
        touchMargin={1}
        {...touchableProps}
        disabled={disabled}
      >
        <Icon
          name={image}
          style={[styles.image, imageStyle, { tintColor: disabled ? disabledTintColor : tintColor }]}
        />
      </TouchableScaleFeedback>
    </View>
  );
}

const styles = StyleSheet.create({
  image: { width: 22, height: 22, margin: 10 },
  // Takes the image's margin back out of the layout.
  wrapper: { margin: -10 },
});
