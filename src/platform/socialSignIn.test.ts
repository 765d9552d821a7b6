import { GoogleSignin } from '@react-native-google-signin/google-signin';
import Constants from 'expo-constants';

import { signInWithGoogle, signOutGoogle } from './socialSignIn';

jest.mock('expo-constants', () => ({ expoConfig: { extra: { googleClientId: 'web' } } }));
jest.mock('@react-native-google-signin/google-signin', () => ({
  GoogleSignin: {
    configure: jest.fn(),
    hasPlayServices: async () => true,
    signIn: async () => ({ type: 'success', data: { idToken: 'token' } }),
  },
}));

test('an iPhone without a client of its own leaves Google alone, which would end the app', async () => {
  await expect(signInWithGoogle()).rejects.toThrow('not set up');
  await signOutGoogle();
  expect(GoogleSignin.configure).not.toHaveBeenCalled();

  Object.assign(Constants.expoConfig?.extra ?? {}, { googleIosClientId: 'phone' });
  expect(await signInWithGoogle()).toBe('token');
  expect(GoogleSignin.configure).toHaveBeenCalledWith({ webClientId: 'web', iosClientId: 'phone' });
});
