/*
 * Draws the same launchpool under the three statuses and compares the whole text of the card.
 */
import { screen } from '@testing-library/react-native';

import { drawOn } from '@/hooks/testing/drawOn';

import { LaunchpoolListItem } from './LaunchpoolListItem';

/**
 * It has no launchpads, hence the N/A in the patterns.
 */
const pool = {
  key: 'a',
  name: 'A',
  when: '2026-03-04T12:00:00',
  till: '2026-05-06T12:00:00',
  allocation: { value: 500, symbol: 'ABC' },
  avgReward: 2,
  athReward: 7,
};

// The patterns are anchored at both ends, so a fact that shows under the wrong status fails the
// test just as a missing one does.
test.each([
  ['upcoming', 'LAUNCHPOOLS__LIST_TAB_UPCOMING', /^A+When 4 Mar 2026Allocation500.00 ABCLaunchpadN\/A$/],
  ['active', 'LAUNCHPOOLS__LIST_TAB_ACTIVE', /^A+Till 6 May 2026Allocation500.00 ABCLaunchpadN\/A$/],
  [
    'past',
    'LAUNCHPOOLS__LIST_TAB_PAST',
    /^A+Ended 6 May 2026Avg.Reward\$ 2.00ATH.Reward\$ 7.00LaunchpadN\/A$/,
  ],
] as const)('an %s launchpool tells what matters then', (status, name, facts) => {
  drawOn(name, <LaunchpoolListItem data={pool} status={status} onPress={() => {}} />);
  expect(screen.root).toHaveTextContent(facts);
});
