import { NavigationContainer, useNavigation } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { fireEvent, render, screen } from '@testing-library/react-native';
import type { ComponentType } from 'react';
import { Text } from 'react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';

import { RouteNames } from '@/core/routes';
import { store } from '@/core/store';
import { useLoaded } from '@/hooks/useLoaded';
import { showAlert } from '@/platform/alert';

import { lazyScreen } from './lazyScreen';
import { ScreenLoader } from './ScreenLoader';

jest.mock('@/platform/alert');
jest.mock(
  'react-native-safe-area-context',
  () => jest.requireActual('react-native-safe-area-context/jest/mock').default,
);

const Stack = createStackNavigator();

const loadBelow = jest.fn(async () => 'kept');
const Below = () => {
  const navigation = useNavigation();
  useLoaded('the page below', loadBelow);
  return <Text onPress={() => navigation.navigate(RouteNames.SEARCH_STACK)}>Open</Text>;
};
const Above = () => <Text>Here at last</Text>;

const show = (Screen: ComponentType) =>
  render(
    <Provider store={store}>
      <SafeAreaProvider>
        <NavigationContainer>
          <Stack.Navigator
            screenLayout={ScreenLoader}
            screenOptions={{ headerShown: false, animation: 'none' }}
          >
            <Stack.Screen name={RouteNames.HOME} component={Below} />
            <Stack.Screen name={RouteNames.SEARCH_STACK} component={Screen} />
          </Stack.Navigator>
        </NavigationContainer>
      </SafeAreaProvider>
    </Provider>,
  );

beforeEach(() => void jest.spyOn(console, 'error').mockImplementation());

test('a screen that fails leaves the way back and can be drawn again', async () => {
  let isBroken = true;
  show(() => {
    if (isBroken) throw new Error('broken');
    return <Above />;
  });
  fireEvent.press(screen.getByText('Open'));
  fireEvent.press(await screen.findByLabelText('Back'));
  fireEvent.press(await screen.findByText('Open'));
  isBroken = false;
  fireEvent.press(await screen.findByText('Try again'));
  await screen.findByText('Here at last');
});

test('a screen that a kept reply has broken asks for another one, and the page below for none', async () => {
  const load = jest.fn<Promise<string>, []>();
  load.mockResolvedValueOnce('broken').mockResolvedValue('Here at last');
  show(() => {
    const { data } = useLoaded('a broken reply', load);
    if (data === 'broken') throw new Error(data);
    return <Text>{data}</Text>;
  });
  fireEvent.press(screen.getByText('Open'));
  loadBelow.mockClear();
  fireEvent.press(await screen.findByText('Try again'));
  await screen.findByText('Here at last');
  expect(loadBelow).not.toHaveBeenCalled();
});

test('a screen whose code is missing makes way for the one below, and loads when it is opened again', async () => {
  const load = jest.fn().mockRejectedValueOnce(new Error('offline')).mockResolvedValue({ default: Above });
  show(lazyScreen(load));
  fireEvent.press(screen.getByText('Open'));
  await screen.findByText('Open');
  expect(showAlert).toHaveBeenCalledWith('Error', expect.stringContaining('could not be loaded'));
  fireEvent.press(screen.getByText('Open'));
  await screen.findByText('Here at last');
  expect(load).toHaveBeenCalledTimes(2);
});
