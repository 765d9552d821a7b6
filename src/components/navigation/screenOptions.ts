import { TransitionPresets, type StackNavigationOptions } from '@react-navigation/stack';

import { isIphone } from '@/platform/device';

const card: StackNavigationOptions = {
  presentation: 'card',
  headerShown: false,
  headerTransparent: true,
  gestureEnabled: isIphone,
  // In a browser a card would otherwise grow with its list instead of letting it scroll.
  cardStyle: { flex: 1 },
};

const modal: StackNavigationOptions = { presentation: 'modal', headerShown: false, gestureEnabled: true };

/** Most screens: a slide from the right on iOS, a growth from the centre on Android and in browsers. */
export const ScreenOptions: StackNavigationOptions = {
  ...card,
  ...(isIphone ? TransitionPresets.SlideFromRightIOS : TransitionPresets.ScaleFromCenterAndroid),
};

export const ScreenOptionsSlideIOS: StackNavigationOptions = {
  ...card,
  ...TransitionPresets.SlideFromRightIOS,
};

export const ScreenOptionsModal: StackNavigationOptions = {
  ...modal,
  gestureEnabled: isIphone,
  ...(isIphone ? TransitionPresets.ScaleFromCenterAndroid : TransitionPresets.FadeFromBottomAndroid),
};

export const ScreenOptionsModalIOS: StackNavigationOptions = {
  ...modal,
  ...(isIphone ? TransitionPresets.ModalPresentationIOS : TransitionPresets.ModalSlideFromBottomIOS),
};

export const ScreenOptionsModalFromBottom: StackNavigationOptions = {
  ...modal,
  ...TransitionPresets.ModalSlideFromBottomIOS,
};
