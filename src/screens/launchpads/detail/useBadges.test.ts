import { act, renderHook, waitFor } from '@testing-library/react-native';

import type { TLaunchpadSaleRow } from './launchpadSales';
import { useBadges } from './useBadges';

const sale: TLaunchpadSaleRow = {
  coin: { key: 'a', name: 'A' },
  crowdsale: { id: 1, type: 'IDO', status: 'past', raise: {} },
  crowdsaleValue: { roi: null, athRoi: null, totalRaise: null },
};

test('a tab is marked as new until it is looked at, and each launchpad for itself', async () => {
  const sales = { past: [sale], active: [sale], upcoming: [] };
  const { result, rerender } = renderHook(({ key }: { key: string }) => useBadges(key, sales), {
    initialProps: { key: 'one' },
  });
  await waitFor(() => expect(result.current.badges).toEqual(['past', 'active']));
  act(() => result.current.onSeen(['past']));
  expect(result.current.badges).toEqual(['active']);

  rerender({ key: 'two' });
  await waitFor(() => expect(result.current.badges).toEqual(['past', 'active']));
});
