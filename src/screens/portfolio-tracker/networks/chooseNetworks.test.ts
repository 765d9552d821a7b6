/*
 * Checks the pure functions behind the choice of networks, without rendering a sheet. The helper
 * replays a series of presses through toggleNetwork, starting from undefined, and returns both the
 * raw choice and what narrowChoice leaves of it for the wallets.
 */
import { EnumNetworks } from '@/core/enums';

import { narrowChoice, splitNetworks, toggleNetwork, type NetworkChoice } from './chooseNetworks';

const btc = { network: EnumNetworks.BTC };
const tron = { network: EnumNetworks.TRON };
const sol = { network: EnumNetworks.SOL };
/**
 * SOL is offered, but neither of the default wallets is on it. It can therefore sit in the raw
 * choice and still be absent from what is shown.
 */
const offered = [EnumNetworks.BTC, EnumNetworks.TRON, EnumNetworks.SOL];

/** What the sheet shows after these presses, each on a network or on all. */
const press = (presses: (EnumNetworks | undefined)[], wallets = [btc, tron]) => {
  const choice = presses.reduce<NetworkChoice>(
    (chosen, network) => toggleNetwork(chosen, network, offered, wallets),
    undefined,
  );
  return { choice, shown: narrowChoice(choice, splitNetworks(offered, wallets).available) };
};

// For 'all on' the first press finds undefined and leaves nothing available ticked, shown as [].
// The second finds that list and returns to undefined, not to a list of all networks.
test.each<[string, (EnumNetworks | undefined)[], NetworkChoice]>([
  ['all off', [undefined], []],
  ['all on', [undefined, undefined], undefined],
  ['the first one off', ['BTC'], ['TRON']],
  ['the last one off', ['BTC', 'TRON'], []],
  ['the first one on', [undefined, 'BTC'], ['BTC']],
  ['the last one on', [undefined, 'BTC', 'TRON'], undefined],
])('%s', (_, presses, shown) => {
  expect(press(presses).shown).toEqual(shown);
});

test('the networks of a new wallet are ticked, whatever was off before', () => {
  // Both ways of unticking are covered: one network alone, and all at once.
  for (const presses of [['BTC'], [undefined]] as const) {
    const { choice } = press([...presses]);
    expect(narrowChoice(choice, splitNetworks(offered, [btc, tron, sol]).available)).toContain('SOL');
  }
});

test('a network that is not offered stays with the others, and goes with the last of them', () => {
  const eth = [{ network: EnumNetworks.ETH }];
  const without = toggleNetwork(undefined, 'ETH', ['ETH', 'BSC'], eth);
  expect(without).toContain('BLAST');
  expect(toggleNetwork(without, 'BSC', ['ETH', 'BSC'], eth)).not.toContain('BLAST');
});

// The ETH wallet comes first in the input, yet BTC leads the result: the order is that of the
// offer. Without wallets nothing is disabled.
test('an Ethereum wallet reaches its whole family, in the order of the offer', () => {
  const all = Object.values(EnumNetworks);
  const { available, disable } = splitNetworks(all, [{ network: 'ETH' }, { network: 'BTC' }]);
  expect(available.slice(0, 3)).toEqual(['BTC', 'ETH', 'BSC']);
  expect(disable).toEqual(['TRON', 'SOL', 'APTOS', 'TON']);
  expect(splitNetworks(all, undefined).available).toEqual(all);
});
