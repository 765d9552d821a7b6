import { groupLinks } from './groupLinks';

test('links stand in the groups of the catalogue, in its order', () => {
  const links = [
    { type: 'twitter', value: 'http://x.example/one//' },
    { type: 'referral', value: 'https://unseen.example' },
    { type: 'twitter', value: 'x.example/two' },
    { type: 'web', value: 'https://coin.example/' },
    { type: 'explorer', value: 'https://explorer.example' },
  ];
  expect(groupLinks(links).map(({ group, rows }) => [group, ...rows.map(({ text }) => text)])).toEqual([
    ['source', 'coin.example'],
    ['explorers', 'explorer.example'],
    ['community', 'x.example/one/', 'x.example/two'],
  ]);
  expect(groupLinks([{ type: 'referral', value: 'https://unseen.example' }])).toEqual([]);
  expect(groupLinks()).toEqual([]);
});
