import { isTrustedAddress } from './trustedAddress';

test.each([
  ['https://api.example.com/', true],
  ['http://localhost:8080/api/', true],
  ['http://10.0.2.2:8080/api/', true],
  ['http://172.31.0.5/api/', true],
  ['http://[::1]:8080/api/', true],
  ['http://nas.local/api/', true],
  ['http://api.example.com/', false],
  ['http://172.32.0.5/api/', false],
  ['http://localhost.example.com/api/', false],
  ['http://10.0.2.2.example.com/api/', false],
  ['ftp://localhost/api/', false],
  ['/api/', false],
])('%s is trusted: %s', (address, isTrusted) => {
  expect(isTrustedAddress(address)).toBe(isTrusted);
});
