/** @jest-environment node */
import { execFileSync } from 'node:child_process';

const readCacheKey = (address: string) =>
  execFileSync('node', ['-p', 'require("./metro.config").cacheVersion'], {
    encoding: 'utf8',
    env: { ...process.env, OVALIX_API_URL: address },
  });

test('the cache keeps builds with different settings apart, and serves the next one with the same', () => {
  const key = readCacheKey('http://one/api/');
  expect(readCacheKey('http://other/api/')).not.toBe(key);
  expect(readCacheKey('http://one/api/')).toBe(key);
});
