import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';

/** What the catalogue names. Line icons come as text, and the app draws these by itself. */
const files = readdirSync(__dirname)
  .flatMap((name) => [...readFileSync(join(__dirname, name), 'utf8').matchAll(/require\('(.+\.svg)'\)/g)])
  .map(([, path = '']) => path)
  .filter((path) => !path.startsWith('lucide-static/'));

test('older iPhones can draw all packaged pictures', () => {
  expect(files).not.toEqual([]);
  // They end the app at a shape with a colour and `opacity`, and leave out what is drawn in `currentColor`.
  const isFaulty = (path: string) =>
    /(?<!<g)\sopacity=|currentColor/.test(readFileSync(require.resolve(path), 'utf8'));
  expect(files.filter(isFaulty)).toEqual([]);
});
