import { NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';

import { RouteNames, type RouteName } from '@/core/routes';
import { store } from '@/core/store';

import { TopTabs, type TopTab } from './TopTabs';

jest.mock(
  'react-native-safe-area-context',
  () => jest.requireActual('react-native-safe-area-context/jest/mock').default,
);

const Stack = createStackNavigator();

const tab = (name: RouteName, title: string): TopTab => ({
  name,
  title,
  render: () => <Text>All {title}</Text>,
});
const markets = tab(RouteNames.COIN_DETAIL__TAB_MARKETS, 'markets');
const team = tab(RouteNames.COIN_DETAIL__TAB_TEAM, 'people');
const news = tab(RouteNames.COIN_DETAIL__TAB_NEWS, 'news');

test('the open tab stays when another one comes or goes, and nobody is told of a turn', async () => {
  const onTurn = jest.fn();
  const draw = (tabs: TopTab[]) => (
    <Provider store={store}>
      <SafeAreaProvider>
        <NavigationContainer>
          <Stack.Navigator>
            <Stack.Screen name={RouteNames.COIN_DETAIL__MAIN}>
              {() => <TopTabs tabs={tabs} onTurn={onTurn} />}
            </Stack.Screen>
          </Stack.Navigator>
        </NavigationContainer>
      </SafeAreaProvider>
    </Provider>
  );
  render(draw([markets, news]));
  fireEvent.press(screen.getByRole('tab', { name: 'news' }));

  for (const tabs of [
    [markets, team, news],
    [team, news],
  ]) {
    screen.rerender(draw(tabs));
    await screen.findByRole('tab', { name: 'people' });
    await screen.findByText('All news');
    expect(screen.getByRole('tab', { selected: true })).toHaveAccessibleName('news');
  }
  expect(onTurn.mock.calls).toEqual([[1, news.name]]);
});
