import { validateEmail, validatePassword } from './validation';

test.each([
  ['ann@example.com', true],
  ['Ann.B+tag@mail.example.co', true],
  ['"ann b"@example.com', true],
  ['ann..b@example.com', false],
  ['.ann@example.com', false],
  ['ann@example.c', false],
  ['ann b@example.com', false],
  ['ann@example', false],
  ['ann@[127.0.0.1]', false],
])('the address %s: %p', (text, isValid) => {
  expect(validateEmail(text)).toBe(isValid);
});

test('a password is measured without the blanks around it', () => {
  expect(validatePassword('  1234567  ')).toBe(false);
  expect(validatePassword('12345678')).toBe(true);
});
