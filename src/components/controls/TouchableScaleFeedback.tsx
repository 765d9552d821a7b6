import { View } from 'react-native';

import { TouchableScaleAnimated, type TouchableScaleAnimatedProps } from './TouchableScaleAnimated';

/** `TouchableScaleAnimated` in a container of its own, so that it takes its place in any layout. */
export function TouchableScaleFeedback(props: TouchableScaleAnimatedProps) {
  return (
    <View>
      <TouchableScaleAnimated {...props} />
    </View>
  );
}
