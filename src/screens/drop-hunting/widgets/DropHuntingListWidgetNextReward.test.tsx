import { act, fireEvent, render, screen } from '@testing-library/react-native';

import type { TDropHuntingNextReward } from '@/core/records';
import { AppData } from '@/hooks/testing/AppData';

import { DropHuntingListWidgetNextReward } from './DropHuntingListWidgetNextReward';

const mockOpenSite = jest.fn();
jest.mock('@/controllers/useController', () => ({ useController: () => ({ openSite: mockOpenSite }) }));
jest.mock('@/i18n', () => ({ useLocale: () => ({ t: (key: string) => key.replace(/.*\./, '') }) }));

const NOW = new Date(2026, 5, 15, 12);
beforeEach(() => void jest.useFakeTimers({ now: NOW }));
afterEach(() => void jest.useRealTimers());

const onPress = jest.fn();
const draw = (reward: Partial<TDropHuntingNextReward>) =>
  render(
    <DropHuntingListWidgetNextReward
      data={{ key: 'drop', coin: { name: 'Drop' }, ...reward }}
      onPress={onPress}
    />,
    { wrapper: AppData },
  );
const later = (days: number, seconds = 0) =>
  new Date(NOW.getTime() + days * 86_400_000 + seconds * 1000).toISOString();

test('counts down by the clock, and says so when the reward is there', () => {
  draw({ distributeDate: later(0, 3 * 3600 + 4 * 60 + 5) });
  expect(screen.getByLabelText('0 d 3 h 4 m 5 s')).toBeVisible();
  expect(screen.getByText('15 Jun 2026')).toBeVisible();
  act(() => jest.advanceTimersByTime(6000));
  expect(screen.getByLabelText('0 d 3 h 3 m 59 s')).toBeVisible();

  act(() => jest.advanceTimersByTime(3 * 3600_000 + 4 * 60_000));
  expect(screen.queryByLabelText(/\d s$/)).toBeNull();
  expect(screen.getByText('today')).toBeVisible();
});

test('has a column for every digit', () => {
  draw({ distributeDate: later(123) });
  expect(screen.getAllByText(/^0 1 2/, { includeHiddenElements: true })).toHaveLength(3 + 2 + 2 + 2);
});

test.each<[string, Partial<TDropHuntingNextReward>, string[]]>([
  ['comes by itself', { distributeDate: later(0, -60) }, ['today', 'airdrop']],
  ['has no page yet', { distributeDate: later(-1), linkToClaim: 'http TBA' }, ['now', 'claim_tba']],
  [
    'can be claimed for a while',
    { distributeDate: later(-3), distributeEndDate: later(9), linkToClaim: 'https://drop.example' },
    ['now', 'claim', 'until 24 Jun 2026'],
  ],
])('a reward that %s', (_, reward, words) => {
  draw(reward);
  const shown = screen.getAllByText(/^(today|now|airdrop|claim|until)/).map(({ props }) => props.children);
  expect(shown).toEqual(words);
});

test('its link opens the page, and not the activity', () => {
  draw({ linkToClaim: 'https://drop.example' });
  fireEvent.press(screen.getByText('claim'));
  expect(mockOpenSite).toHaveBeenCalledWith(expect.objectContaining({ url: 'https://drop.example' }));
  expect(onPress).not.toHaveBeenCalled();
});
