import { EnumNetworks } from '@/core/enums';

import { splitNetworks, toggleNetwork, type NetworkChoice } from './chooseNetworks';

test.each<[string, NetworkChoice, EnumNetworks | undefined, NetworkChoice]>([
  ['all off', undefined, undefined, []],
  ['all on', ['BTC'], undefined, undefined],
  ['the first one off', undefined, 'BTC', ['TRON']],
  ['the last one off', ['BTC'], 'BTC', []],
  ['the first one on', [], 'BTC', ['BTC']],
  ['the last one on', ['TRON'], 'BTC', undefined],
  ['one on beside a rest of another portfolio', ['SOL'], 'BTC', ['SOL', 'BTC']],
])('%s', (_, chosen, pressed, next) => {
  expect(toggleNetwork(chosen, pressed, ['BTC', 'TRON'])).toEqual(next);
});

test('an Ethereum wallet reaches its whole family, in the order of the offer', () => {
  const offered = Object.values(EnumNetworks);
  const { available, disable } = splitNetworks(offered, [{ network: 'ETH' }, { network: 'BTC' }]);
  expect(available.slice(0, 3)).toEqual(['BTC', 'ETH', 'BSC']);
  expect(disable).toEqual(['TRON', 'SOL', 'APTOS', 'TON']);
  expect(splitNetworks(offered, undefined).available).toEqual(offered);
});
