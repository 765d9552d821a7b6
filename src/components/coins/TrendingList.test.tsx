import { render, screen } from '@testing-library/react-native';

import { AppData } from '@/hooks/testing/AppData';

import { TrendingList, type TrendingItem } from './TrendingList';

test('a coin that has come without its name takes no other out of sight', () => {
  const nameless = { key: 'tron', rank: 8 } as TrendingItem;
  render(<TrendingList data={[nameless, { key: 'tether', name: 'Tether', rank: 3 }]} onPress={jest.fn()} />, {
    wrapper: AppData,
  });
  expect(screen.getByText('#8')).toBeVisible();
  expect(screen.getByText('Tether')).toBeVisible();
});
