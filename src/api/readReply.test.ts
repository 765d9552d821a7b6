import { leaveOutNulls, readList, readRecord } from './readReply';

test('what the service sends as null is left out, however deep it lies, unless null says something', () => {
  const coin = {
    key: 'coin',
    cost: null,
    tabs: null,
    price: { USD: null, BTC: 0 },
    links: [{ type: 'web', value: null }],
    prices: [1, null, 3],
  };
  expect(leaveOutNulls(coin)).toStrictEqual({
    key: 'coin',
    cost: null,
    price: { BTC: 0 },
    links: [{ type: 'web' }],
    prices: [1, null, 3],
  });
});

test('a reply of another kind is a failed one', () => {
  const parse = (text: string) => JSON.parse(text);
  expect(() => readRecord(parse('null'))).toThrow();
  expect(() => readRecord(parse('"Gateway"'))).toThrow();
  expect(() => readList(parse('{"data":{}}'))).toThrow();
});
