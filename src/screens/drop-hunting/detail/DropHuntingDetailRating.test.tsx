import { act, fireEvent, render, screen } from '@testing-library/react-native';

import { actionSetUserToken, actionUserLogOut, store } from '@/core/store';
import { AppData } from '@/hooks/testing/AppData';

import { DropHuntingDetailRating } from './DropHuntingDetailRating';
import { useActivity } from './useActivity';

const mockNavigate = jest.fn();
jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useNavigation: () => ({ navigate: mockNavigate }),
}));
jest.mock('@/platform/alert', () => ({ showAlert: jest.fn() }));
jest.mock('@/controllers/useController', () => ({ useController: () => mockService }));

/** The service's side: who has voted what, and how it is reached. */
let votes: Record<string, number>;
let isDown: boolean;
let isSlow: Promise<void> | undefined;
const ownVote = () => votes[store.getState().user.token ?? ''] ?? 0;
const answer = async <Reply,>(reply: () => Reply) => {
  await isSlow;
  if (isDown) throw new Error('500');
  return reply();
};
const mockService = {
  fetchActivity: async () => ({
    status: 'POTENTIAL',
    rating: 5 + Object.values(votes).reduce((a, b) => a + b, 0),
  }),
  fetchActivityVotes: jest.fn(() => answer(() => (ownVote() ? { drop: ownVote() } : {}))),
  updateActivityVote: jest.fn((rating: number) =>
    answer(() => {
      votes[store.getState().user.token ?? ''] = rating;
    }),
  ),
};

const Page = () => {
  const { data } = useActivity('drop');
  return data ? <DropHuntingDetailRating activityKey="drop" activity={data} /> : null;
};
const open = async () => {
  render(<Page />, { wrapper: AppData });
  await act(async () => {});
};
const openAgain = async () => {
  screen.rerender(<Page key={Math.random()} />);
  await act(async () => {});
};
const signIn = (token: string) => act(async () => void store.dispatch(actionSetUserToken(token)));
const press = (name: string) => act(async () => fireEvent.press(screen.getByRole('checkbox', { name })));
/** The number, and which buttons are lit. */
const shown = () => [
  Number(screen.getByText(/^-?\d+$/).props.children),
  ...['Like', 'Dislike'].filter((name) => screen.queryByRole('checkbox', { name, checked: true })),
];

beforeEach(async () => {
  jest.clearAllMocks();
  [votes, isDown, isSlow] = [{}, false, undefined];
  await signIn('ada');
});

test('a vote is cast, taken back and turned around, and is still there when the page is opened again', async () => {
  await open();
  expect(shown()).toEqual([5]);
  for (const [button, ...expected] of [
    ['Like', 6, 'Like'],
    ['Like', 5],
    ['Dislike', 4, 'Dislike'],
    ['Like', 6, 'Like'],
  ] as const) {
    await press(button);
    expect(shown()).toEqual(expected);
    await openAgain();
    expect(shown()).toEqual(expected);
  }
  expect(mockService.updateActivityVote.mock.calls.map(([rating]) => rating)).toEqual([1, 0, -1, 1]);
});

test('however often somebody presses while the service thinks, it is one vote', async () => {
  await open();
  let reply = () => {};
  isSlow = new Promise((resolve) => (reply = resolve));
  await press('Like');
  await press('Like');
  await openAgain();
  await press('Dislike');
  await act(async () => reply());
  expect(shown()).toEqual([6, 'Like']);
  expect(mockService.updateActivityVote).toHaveBeenCalledTimes(1);
});

test('votes that could not be loaded are loaded with the press, and a refused vote changes nothing', async () => {
  isDown = true;
  await open();
  await press('Like');
  expect([shown(), votes]).toEqual([[5], {}]);
  isDown = false;
  votes = { ada: -1 };
  await press('Dislike');
  expect(votes).toEqual({ ada: 0 });
});

test('a vote whose reply got lost is shown as it was saved', async () => {
  await open();
  mockService.updateActivityVote.mockImplementationOnce(async (rating) => {
    votes = { ada: rating };
    throw new Error('offline');
  });
  await press('Like');
  expect(shown()).toEqual([6, 'Like']);
});

test('another account has its own vote, and whoever has none is asked to sign in', async () => {
  await open();
  await press('Like');
  await signIn('bo');
  expect(shown()).toEqual([6]);
  await press('Like');
  expect([shown(), votes]).toEqual([[7, 'Like'], { ada: 1, bo: 1 }]);

  await act(async () => void store.dispatch(actionUserLogOut()));
  await press('Like');
  expect(mockNavigate).toHaveBeenCalledWith('AUTH_STACK', { screen: 'AUTH__SIGN_IN' });
  expect(mockService.updateActivityVote).toHaveBeenCalledTimes(2);
});
