import { writeValues } from './edgeValues';

test.each([
  [
    [1.9512e12, 1.9489e12, 1.9466e12],
    ['1.951T', '1.949T', '1.947T'],
  ],
  [
    [1.95e12, 1.2e12, 8e11],
    ['1.95T', '1.20T', '800.00B'],
  ],
  [
    [65_010.4, 65_010.2],
    ['65,010.4', '65,010.2'],
  ],
  [
    [1, 1],
    ['1.00', '1.00'],
  ],
])('lines at %j read %j', (values, texts) => expect(writeValues(values)).toEqual(texts));
