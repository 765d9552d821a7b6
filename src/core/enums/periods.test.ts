import { convertEnumPeriodFromGQL, convertEnumPeriodToGQL } from '.';

test('periods and their codes translate, and those without a twin give the year', () => {
  expect(['24H', '6M', 'YTD', '1Y', 'ALL', '3Y', 'constructor'].map(convertEnumPeriodToGQL)).toEqual([
    'H24',
    'M6',
    'YTD',
    'Y1',
    'Y1',
    'Y1',
    'Y1',
  ]);
  expect(['H24', 'M6', 'Y1', 'YTD', 'ALL', ''].map(convertEnumPeriodFromGQL)).toEqual([
    '24H',
    '6M',
    '1Y',
    '1Y',
    '1Y',
    '1Y',
  ]);
});
