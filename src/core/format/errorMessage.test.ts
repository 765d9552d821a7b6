import { getErrorMessage, isRefusal } from './errorMessage';

const withConstraints = (...entries: object[]) =>
  JSON.stringify({ statusCode: 400, message: entries.map((constraints) => ({ constraints })) });

test.each([
  ['a server failure, whatever it says', '503', '{"message":"readable"}', 'Server Error'],
  ['a text of the service', '404', '{"statusCode":404,"message":"No such coin"}', 'No such coin'],
  ['a plain sentence', 'TypeError', 'Network request failed', 'Network request failed'],
  ['a quoted text', '400', '"Wrong code"', 'Wrong code'],
  ['a number', '400', '12', 'Unknown Error'],
  ['null', '400', 'null', 'Unknown Error'],
  ['a validation entry', '400', withConstraints({ maxLength: 'too long' }), 'too long'],
  ['the first rule of three', '400', withConstraints({ walletAddrss: 'bad', length: 'short' }), 'short'],
  ['an unread rule', '400', withConstraints({ isEmail: 'no' }, { length: 'short' }), 'Unknown Error'],
])('%s', (_, name, message, text) => {
  expect(getErrorMessage({ name, message })).toBe(text);
});

test('what says nothing to a person', () => {
  expect(getErrorMessage(undefined)).toBe('Unknown Error');
  expect(getErrorMessage(new TypeError("Cannot read properties of null (reading 'id')"))).toBe(
    'Unknown Error',
  );
});

test('a refusal is known by its status and its words', () => {
  const refusal = { name: '400', message: '{"statusCode":400,"message":"No email"}' };
  expect(isRefusal(refusal, 400, 'No email')).toBe(true);
  expect(isRefusal(refusal, 401, 'No email')).toBe(false);
  expect(isRefusal(refusal, 400, 'Wrong code')).toBe(false);
  expect(isRefusal(new TypeError('No email'), 400, 'No email')).toBe(false);
});
