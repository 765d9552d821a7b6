import { TransitionPresets, type StackNavigationOptions } from '@react-navigation/stack';
import { Platform } from 'react-native';

// A browser moves like Android.
const isIos = Platform.OS === 'ios';

const card: StackNavigationOptions = {
  presentation: 'card',
  headerShown: false,
  headerTransparent: true,
  gestureEnabled: isIos,
  // In a browser a card would otherwise grow with its list instead of letting it scroll.
  cardStyle: { flex: 1 },
};

const modal: StackNavigationOptions = { presentation: 'modal', headerShown: false, gestureEnabled: true };

/** Most screens: a slide from the right on iOS, a growth from the centre on Android. */
export const ScreenOptions: StackNavigationOptions = {
  ...card,
  ...(isIos ? TransitionPresets.SlideFromRightIOS : TransitionPresets.ScaleFromCenterAndroid),
};

export const ScreenOptionsSlideIOS: StackNavigationOptions = {
  ...card,
  ...TransitionPresets.SlideFromRightIOS,
};

export const ScreenOptionsModal: StackNavigationOptions = {
  ...modal,
  gestureEnabled: isIos,
  ...(isIos ? TransitionPresets.ScaleFromCenterAndroid : TransitionPresets.FadeFromBottomAndroid),
};

export const ScreenOptionsModalIOS: StackNavigationOptions = {
  ...modal,
  ...(isIos ? TransitionPresets.ModalPresentationIOS : TransitionPresets.ModalSlideFromBottomIOS),
};

export const ScreenOptionsModalFromBottom: StackNavigationOptions = {
  ...modal,
  ...TransitionPresets.ModalSlideFromBottomIOS,
};
