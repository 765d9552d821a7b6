import { convertEnumPeriodToGQL } from '.';

test('a period without a code of its own asks for the year', () => {
  expect(['24H', '6M', 'YTD', '1Y', 'ALL', '3Y', 'constructor'].map(convertEnumPeriodToGQL)).toEqual([
    'H24',
    'M6',
    'YTD',
    'Y1',
    'Y1',
    'Y1',
    'Y1',
  ]);
});
