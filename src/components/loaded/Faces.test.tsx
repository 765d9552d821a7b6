import { fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';

import { arrange, type Loaded } from '@/hooks/loaded';
import { AppData } from '@/hooks/testing/AppData';

import { Faces } from './Faces';

const refresh = jest.fn(async () => {});
const known = { data: ['bitcoin'], isLoading: false, isFailed: true, isRefreshing: false, refresh };

const show = (state: Partial<Loaded<string[]>>) =>
  render(
    <Faces
      of={{ isLoading: false, isFailed: false, isRefreshing: false, refresh, ...state }}
      skeleton={<Text>Coming</Text>}
      nothing={<Text>Nothing</Text>}
    >
      {(coins) => <Text>{coins.join()}</Text>}
    </Faces>,
    { wrapper: AppData },
  );

test.each<[string, Partial<Loaded<string[]>>, string]>([
  ['content, although it could not be refreshed', { data: ['bitcoin'], isFailed: true }, 'bitcoin'],
  ['loading, although it has failed before', { isLoading: true, isFailed: true }, 'Coming'],
  ['loading anew what was empty', { data: [], isLoading: true }, 'Coming'],
  ['a failure, although there was nothing before', { data: [], isFailed: true }, 'Try again'],
  ['nothing', { data: [] }, 'Nothing'],
  ['nothing of what is known, although it could not be refreshed', arrange(known, () => []), 'Nothing'],
])('shows %s', (_, state, face) => {
  show(state);
  expect(screen.getByText(face)).toBeVisible();
  expect(screen.queryAllByText(/^(bitcoin|Coming|Try again|Nothing)$/)).toHaveLength(1);
});

test('a failure is asked again by its button', async () => {
  show({ isFailed: true });
  fireEvent.press(screen.getByText('Try again'));
  expect(refresh).toHaveBeenCalledTimes(1);
  expect(await screen.findByText('Try again')).toBeVisible();
});
