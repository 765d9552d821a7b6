import { act, fireEvent, screen } from '@testing-library/react-native';
import { StyleSheet } from 'react-native';
import { Path } from 'react-native-svg';
import type { ReactTestInstance } from 'react-test-renderer';

import { analyticsLogEvent } from '@/core/analytics';
import type { TShopItem } from '@/core/records';
import { actionSetRocketBalance, actionSetUserToken, store } from '@/core/store';
import { drawOn } from '@/hooks/testing/drawOn';
import { openUrl } from '@/platform/links';
import { StyleGuide } from '@/theme';
import { colors } from '@/theme/colors';

import { DailyBonusItems } from './daily-bonus/DailyBonusItems';
import { CheckRewardInfo } from './reward-detail/CheckRewardInfo';
import { RewardTimer } from './reward-detail/RewardTimer';
import { RewardItem } from './rewards/RewardItem';

jest.mock(
  'react-native-safe-area-context',
  () => jest.requireActual('react-native-safe-area-context/jest/mock').default,
);
jest.mock('@/platform/links');
jest.mock('@/core/analytics', () => ({
  ...jest.requireActual('@/core/analytics'),
  analyticsLogEvent: jest.fn(),
}));
jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useNavigation: () => ({}),
}));

beforeEach(() => jest.clearAllMocks());

const inDays = (days: number) => new Date(Date.now() + days * 24 * 60 * 60 * 1000).toISOString();

test.each<[string, Partial<TShopItem>]>([
  ['Supply: 3', { availablePromoCodes: 3 }],
  ['Supply: ∞', { availablePromoCodes: 3, questData: { type: 'Unlimited' } }],
  ['Sold out', { availablePromoCodes: 0 }],
  ['Raffle: active', { questType: 'lottery', endTime: inDays(1) }],
  ['Raffle: finished', { questType: 'lottery', endTime: inDays(-1) }],
])('"%s" is told of a reward to which it applies', (words, fields) => {
  const item = { id: 1, slug: 'a', title: 'A', amount: 10, ...fields };
  drawOn('EARN_HUB__TAB_REWARDS', <RewardItem item={item} screen="EARN_HUB__TAB_REWARDS" />);
  expect(screen.getByText(words)).toBeOnTheScreen();
});

test.each([
  [10, 1],
  [11, 0],
])('with 10 points a reward for %d is marked %d times as one to be had', (amount, marks) => {
  store.dispatch(actionSetRocketBalance(10));
  const item = { id: 1, slug: 'a', title: 'A', availablePromoCodes: 1, amount };
  drawOn('EARN_HUB__TAB_REWARDS', <RewardItem item={item} screen="EARN_HUB__TAB_REWARDS" />);
  const isMark = ({ type, props }: ReactTestInstance) =>
    String(type) === 'View' && StyleSheet.flatten(props.style)?.backgroundColor === StyleGuide.palette.green;
  expect(screen.UNSAFE_root.findAll(isMark).length).toBe(marks);
});

test.each([
  ['Take it at https://gifts.ovalix.app/AB12.', ['https://gifts.ovalix.app/AB12']],
  ['https://\u00a0AB12', []],
])('the reward "%s" opens its address and nothing else', async (code, opened) => {
  drawOn('EARN_HUB__REWARD_DETAIL', <CheckRewardInfo codes={[code]} />);
  await act(async () => fireEvent.press(screen.getByText(code)));
  expect(jest.mocked(openUrl).mock.calls.flat()).toEqual(opened);
  expect(jest.mocked(analyticsLogEvent).mock.calls.join()).not.toMatch(/ab12/i);
});

test('the days of a chain tell what is done, what comes now and what has to wait', () => {
  store.dispatch(actionSetUserToken('token'));
  drawOn('EARN_HUB__TAB_EARN', <DailyBonusItems rewards={[10, 15, 20]} day={1} />);
  expect(screen.getAllByText(/./).map(({ props }) => props.children)).toEqual(['✓10', 'x15', 'x20']);
  expect(screen.UNSAFE_getAllByType(Path).map(({ props }) => props.fill)).toEqual([
    colors.light.accent,
    StyleGuide.palette.green,
    colors.light.field,
  ]);
});

test('the time until a draw is split into days, hours, minutes and seconds', () => {
  jest.useFakeTimers({ now: 0 });
  drawOn('EARN_HUB__REWARD_DETAIL', <RewardTimer time="1970-01-03T03:04:05Z" isLoading={false} />);
  const counts = screen.getAllByText(/^\d+$/).map(({ props }) => props.children);
  jest.useRealTimers();
  expect(counts).toEqual([2, 3, 4, 5]);
});
