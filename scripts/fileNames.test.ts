/** @jest-environment node */
import { readdirSync } from 'node:fs';

test('modules differ by more than capitals: a Mac would take one for the other', () => {
  const files = readdirSync('src', { encoding: 'utf8', recursive: true });
  const modules = [...new Set(files.map((file) => file.replace(/(\.(web|ios|android))?\.tsx?$/, '')))];
  const small = modules.map((name) => name.toLowerCase());
  expect(modules.filter((_, place) => small.indexOf(small[place]!) !== place)).toEqual([]);
});
