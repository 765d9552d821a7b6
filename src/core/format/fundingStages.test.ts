import { capitalizeEveryWord, formatFundingRoundTypes } from './fundingStages';

test.each([
  ['SERIES A', 'Series A'],
  ['PRE SEED', 'Pre-Seed'],
  ['Pre-Series A', 'Pre-Series A'],
  ['IPO', 'IPO'],
  ['M&A', 'M&A'],
  ['Extended Series C', 'Extended Series C'],
  ['EXTENDED SEED', 'Extended Seed'],
])('stage %s reads %s', (stage, shown) => expect(formatFundingRoundTypes(stage)).toBe(shown));

test('capitalising keeps runs of blanks and stands an absent text', () => {
  expect(capitalizeEveryWord('one  TWO')).toBe('One  Two');
  expect(capitalizeEveryWord(undefined)).toBe('');
});
