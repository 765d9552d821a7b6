import { screen } from '@testing-library/react-native';

import { drawOn } from '@/hooks/testing/drawOn';

import { DropHuntingListWidgetNextReward } from './DropHuntingListWidgetNextReward';

const DAY = 24 * 60 * 60 * 1000;

test.each([
  ['today', 0, 'https://a.b', ['Today', 'Claim']],
  ['earlier, without its page', -2, 'TBA', ['Now', 'Claim TBA']],
  ['earlier, by itself', -2, null, ['Now', 'Airdrop']],
])('a reward that came %s says so', (_, days, linkToClaim, words) => {
  const distributeDate = new Date(Date.now() + days * DAY).toISOString();
  const reward = { key: 'a', coin: { name: 'A' }, distributeDate, linkToClaim };
  drawOn('DROP_HUNTING__LIST', <DropHuntingListWidgetNextReward data={reward} onPress={() => {}} />);
  for (const word of words) expect(screen.getByText(word)).toBeOnTheScreen();
});
