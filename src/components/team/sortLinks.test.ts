import { sortLinks } from './sortLinks';

test.each([
  [
    ['github', 'web', 'linkedin'],
    ['web', 'linkedin', 'github'],
  ],
  [
    ['telegram', 'web', 'discord'],
    ['telegram', 'discord', 'web'],
  ],
])('the links %j are shown as %j', (received, shown) => {
  const links = received.map((type) => ({ type, value: `https://${type}.example` }));
  expect(sortLinks(links).map(({ type }) => type)).toEqual(shown);
});
