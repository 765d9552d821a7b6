import { Linking, NativeModules } from 'react-native';

// The toolkit warns that a build for the stores would differ.
jest.spyOn(console, 'warn').mockImplementation();

jest.mock(
  'react-native-safe-area-context',
  () => jest.requireActual('react-native-safe-area-context/jest/mock').default,
);
jest.mock('react-native-webview', () => ({ WebView: 'WebView' }));
jest.mock('expo-clipboard', () => ({ setStringAsync: jest.fn(async () => true) }));
jest.mock('expo-web-browser', () => ({
  openBrowserAsync: jest.fn(async () => {}),
  dismissBrowser: async () => {},
}));
jest.mocked(Linking.openSettings).mockResolvedValue();
// Nothing is laid out here: without these measures a list draws all of its rows.
jest.mock('@shopify/flash-list/dist/recyclerview/utils/measureLayout', () => ({
  ...jest.requireActual('@shopify/flash-list/dist/recyclerview/utils/measureLayout'),
  measureParentSize: () => ({ x: 0, y: 0, width: 390, height: 844 }),
  measureFirstChildLayout: () => ({ x: 0, y: 0, width: 390, height: 844 }),
  measureItemLayout: () => ({ x: 0, y: 0, width: 390, height: 60 }),
}));

// Android asks for a date and a time in dialogs of its own.
Object.assign(NativeModules, {
  RNCDatePicker: {},
  RNCTimePicker: {},
  RNCMaterialDatePicker: {},
  RNCMaterialTimePicker: {},
});

const secrets = new Map<string, string>();

// What the toolkit's own stand-ins for a phone leave out.
Object.assign(globalThis.expo.modules, {
  ExpoNotificationChannelManager: {
    getNotificationChannelsAsync: async () => [],
    setNotificationChannelAsync: async () => null,
    deleteNotificationChannelAsync: async () => {},
  },
  ExpoNotificationChannelGroupManager: {},
  ExpoNotificationsEmitter: {
    ...globalThis.expo.modules.ExpoNotificationsEmitter,
    getLastNotificationResponse: () => null,
  },
  ExpoAudio: {
    AudioPlayer: function () {
      return { addListener() {}, play() {}, remove() {}, release() {} };
    },
    AudioRecorder: class {},
  },
  ExpoLightSensor: {},
  ExpoSecureStore: {
    getValueWithKeyAsync: async (key: string) => secrets.get(key) ?? null,
    setValueWithKeyAsync: async (value: string, key: string) => void secrets.set(key, value),
    deleteValueWithKeyAsync: async (key: string) => void secrets.delete(key),
  },
});
