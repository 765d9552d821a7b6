import type { TGlobalSearchData } from '@/core/records';

import { getCoinsResult, getIcoResult, getSearchResult, holdsText, searchGlobally } from '.';

const coins = [
  { key: 'wrapped', name: 'Wrapped Ethereum', symbol: 'WETH', rank: 1 },
  { key: 'named', name: 'Eth', symbol: 'XYZ', rank: 900 },
  { key: 'copy', name: 'Copy', symbol: 'eth' },
  { key: 'late', name: 'Late', symbol: 'ETH', rank: 500 },
  { key: 'ethereum', name: 'Ethereum', symbol: 'ETH', rank: 2 },
  { key: 'tether', name: 'Tether', symbol: 'USDT', rank: 3, tokenAddresses: ['0xDAC17F'] },
];

const keys = (hits: { key: string }[]) => hits.map(({ key }) => key);

test('coins: the symbol, then the name, then whatever contains the query, each by rank', () => {
  expect(keys(getCoinsResult('eth', coins))).toEqual([
    'ethereum',
    'late',
    'copy',
    'named',
    'wrapped',
    'tether',
  ]);
  expect(keys(getCoinsResult('eth', coins, 4))).toEqual(['ethereum', 'late', 'copy', 'named']);
});

test.each([
  ['a pasted contract address', '0xdac17f', ['tether']],
  ['a pattern character is a character', '.', []],
  ['no query', '', []],
])('%s', (_, query, found) => {
  expect(keys(getCoinsResult(query, coins))).toEqual(found);
});

test('a coin hit keeps the fields of its entry', () => {
  expect(getCoinsResult('usdt', coins)).toEqual([{ ...coins[5], fullName: 'Tether', searchType: 'coin' }]);
});

test('other entries keep the order of the index behind those of exactly that name', () => {
  const entries = ['DeFi Tools', 'Old DeFi', 'NFT', 'DeFi', 'DeFi 2', 'DeFi 3', 'DeFi 4'].map((name) => ({
    key: name,
    name,
    rankedCoins: [{ key: 'btc', icon: 'b.png' }],
  }));
  expect(keys(getIcoResult('defi', entries, 'ico'))).toEqual([
    'DeFi',
    'DeFi Tools',
    'Old DeFi',
    'DeFi 2',
    'DeFi 3',
  ]);
  expect(getSearchResult('nft', entries, 'tags')).toEqual([
    {
      key: 'NFT',
      name: 'NFT',
      fullName: 'NFT',
      searchType: 'tags',
      rankedCoins: [{ key: 'btc', icon: 'b.png' }],
    },
  ]);
});

test('a record that has come without its name ends no search', () => {
  const entries = JSON.parse('[{"key":"nameless","symbol":"DFI"},{"key":"defi","name":"DeFi"}]');
  expect(keys(getIcoResult('defi', entries, 'ico'))).toEqual(['defi']);
  expect(keys(getIcoResult('dfi', entries, 'ico'))).toEqual(['nameless']);
});

test('a Turkish keyboard begins with İ', () => {
  const coin = { key: 'fans', name: 'İstanbul Fans', symbol: 'ICP' };
  const data = {
    coins: [coin],
    fundraising: [],
    funding: [],
    idoPlatforms: [],
    categories: [],
    tags: [],
    funds: [],
  };
  expect(['İcp', 'istanbul', 'İstanbul'].map((text) => searchGlobally(text, data).length)).toEqual([1, 1, 1]);
  expect(holdsText('İcp', 'ICP')).toBe(true);
});

test('the global search joins the kinds in their order and ignores blanks around the text', () => {
  const entry = [{ key: 'ether', name: 'Ether' }];
  const data: TGlobalSearchData = {
    coins,
    fundraising: entry,
    funding: entry,
    idoPlatforms: entry,
    categories: entry,
    tags: entry,
    funds: entry,
  };
  const hits = searchGlobally(' Ether ', data);
  expect(hits.map(({ searchType }) => searchType)).toEqual([
    ...['coin', 'coin', 'coin', 'ico', 'ido-platform', 'funding', 'funds', 'categories', 'tags'],
  ]);
  expect(hits.map(({ searchIndex }) => searchIndex)).toEqual([0, 1, 2, 3, 4, 5, 6, 7, 8]);
  expect(searchGlobally('ether', data)).toEqual(hits);
  expect(searchGlobally('ether', undefined)).toEqual([]);
});
