import { screen } from '@testing-library/react-native';

import { drawOn } from '@/hooks/testing/drawOn';

import { ActivitySummary } from './detail/ActivitySummary';
import { DropHuntingTaskPreview } from './detail/DropHuntingTaskPreview';
import { InvestorLogos } from './InvestorLogos';
import { DropHuntingListItem } from './list/DropHuntingListItem';

test.each([
  ['2026-03-04', '2026-05-06', '04 March 2026 — 06 May 2026'],
  ['2026-03-04', undefined, 'Available from 04 March 2026'],
  [undefined, '2026-05-06', 'Ends on 06 May 2026'],
  [undefined, undefined, 'No deadline'],
])('a task from %p to %p says when it can be done', (startDate, endDate, words) => {
  const task = { title: 'Swap', type: 'Trade', status: 'OPEN', startDate, endDate } as const;
  drawOn('DROP_HUNTING__DETAIL', <DropHuntingTaskPreview task={task} />);
  expect(screen.getByText(words)).toBeOnTheScreen();
});

test.each([
  ['DATE_TIME', '14:30 04 March 2026'],
  ['DATE', '04 March 2026'],
  ['QUARTER', '~ Q1'],
] as const)('the date of a reward that is known as %s reads %s', (distributeDateDisplay, words) => {
  const activity = {
    status: 'POTENTIAL',
    distributeDate: '2026-03-04T14:30:00',
    distributeDateDisplay,
  } as const;
  drawOn('DROP_HUNTING__DETAIL', <ActivitySummary activity={activity} />);
  expect(screen.getByText(words)).toBeOnTheScreen();
});

test('investors without a place for their signs are counted', () => {
  drawOn('DROP_HUNTING__LIST', <InvestorLogos logos={Array(9).fill('')} size={20} />);
  expect(screen.getByText('+2')).toBeOnTheScreen();
});

test('an activity without its coin and its cost is told as far as it is known', () => {
  const activity = { status: 'CONFIRMED', statusUpdatedAt: '2026-03-04', rewardType: 'Points' } as const;
  drawOn(
    'DROP_HUNTING__LIST',
    <DropHuntingListItem item={{ ...activity, key: 'drop', activityTypes: [] }} onPress={() => {}} />,
  );
  expect(screen.getByText('Points')).toBeOnTheScreen();
  expect(screen.getByText('No active tasks')).toBeOnTheScreen();
});
