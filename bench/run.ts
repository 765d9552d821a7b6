import { spawnSync } from 'node:child_process';
import { readdirSync, readFileSync, statSync } from 'node:fs';
import { join } from 'node:path';
import { brotliCompressSync } from 'node:zlib';

import type { Browser } from '@playwright/test';

import { buildWeb } from '../scripts/build';
import { createApp } from '../service/app';
import { listen } from '../service/listen';
import { median, openBrowser } from './browser';
import { timeComputations } from './computations';
import { scrollAtOnce, type FirstSeconds } from './firstSeconds';
import { timeToTexts } from './firstTexts';
import { fling, type Fling } from './fling';
import { memoryAtRows } from './memory';

const ROUNDS = 7;
const FLING_ROUNDS = 5;
const DEPTHS = [100, 1000, 2000];
const SEARCHED_HEIGHTS = [300, 450, 600];
const HOME_TEXTS = ["What's New", 'Bitcoin'];

type FlingRound = { undisturbed: Fling; searched: Fling };

function exportTo(folder: string, platform: string, cwd = '.') {
  console.log(`› Building ${folder}`);
  const args = ['expo', 'export', '-p', platform, '--output-dir', join(process.cwd(), folder)];
  const { status } = spawnSync('npx', args, { cwd, stdio: ['ignore', 'ignore', 'inherit'] });
  if (status !== 0) throw new Error(`${folder} could not be built`);
}

const filesBelow = (folder: string) =>
  readdirSync(folder, { recursive: true, encoding: 'utf8' }).map((name) => join(folder, name));

const kilobytes = (bytes: number) => `${Math.round(bytes / 1000)} KB`;
const milliseconds = (time: number) => `${Math.round(time)} ms`;
const megabytes = (bytes: number) => `${(bytes / 1e6).toFixed(1)} MB`;
const compare = (times: number[], others: number[]) =>
  `${milliseconds(median(times))}, ${(median(times) / median(others)).toFixed(2)} times`;

/** Looking for blank places takes over a millisecond of each frame, so the list also flies undisturbed. */
const flingBothWays = async (browser: Browser, url: string, row: string): Promise<FlingRound> => ({
  undisturbed: await fling(browser, url, row, []),
  searched: await fling(browser, url, row, SEARCHED_HEIGHTS),
});

/** The middle one of the rounds, with the worst beside it. */
function describeFrames(flings: Fling[]) {
  const rates = flings.map(({ framesPerSecond }) => framesPerSecond);
  const slowFrame = median(flings.map((round) => round.slowFrame));
  return (
    `${median(rates).toFixed(1)} frames a second (worst round ${Math.min(...rates).toFixed(1)}),` +
    ` 95th percentile ${slowFrame.toFixed(1)} ms`
  );
}

function reportFlings(name: string, rounds: FlingRound[]) {
  const undisturbed = rounds.map((round) => round.undisturbed);
  const searched = rounds.map((round) => round.searched);
  const memory = median(undisturbed.map((round) => round.memory));
  const blankRows = searched.reduce((sum, round) => sum + round.blankRows, 0);
  console.log(`${name}: ${describeFrames(undisturbed)}, ${megabytes(memory)} after it`);
  console.log(`  searched in every frame: ${blankRows} blank places, ${describeFrames(searched)}`);
}

function reportFirstSeconds(name: string, rounds: FirstSeconds[]) {
  const middle = (figure: keyof FirstSeconds) => median(rounds.map((round) => round[figure]));
  console.log(
    `  ${name}: ${middle('slowFrames')} frames over 50 ms, the longest ${milliseconds(middle('longestFrame'))},` +
      ` after the first second ${(middle('inTime') * 100).toFixed(1)} % within 33 ms,` +
      ` the longest ${milliseconds(middle('longestLater'))}, ${middle('blankPlaces')} blank places`,
  );
}

async function run() {
  if (!buildWeb()) throw new Error('The app could not be built');
  // The yardstick is left as the toolkit exports it; the app's script is also cut for quicker compiling.
  exportTo('dist/bare', 'web', 'bench/bare');
  exportTo('dist/android', 'android');

  const app = await listen(createApp('dist/web'), 0);
  const bare = await listen(createApp('dist/bare'), 0);
  const browser = await openBrowser();
  const appUrl = `${app.url}/`;
  const bareUrl = `${bare.url}/`;

  console.log('› Measuring in Chromium, the processor slowed four times\n');
  const bareRows: number[] = [];
  const coins: number[] = [];
  const homeTitles: number[] = [];
  const homeCoins: number[] = [];
  // Measured in turns, so that a busy moment of this machine affects all alike.
  for (let round = 0; round < ROUNDS; round += 1) {
    bareRows.push(...(await timeToTexts(browser, bareUrl, ['Row 3'])));
    coins.push(...(await timeToTexts(browser, appUrl, ['Bitcoin'])));
    const [title = NaN, coin = NaN] = await timeToTexts(browser, appUrl, HOME_TEXTS, 'TABS_HOME');
    homeTitles.push(title);
    homeCoins.push(coin);
  }
  console.log(`First coin of the list: ${compare(coins, bareRows)} the bare page's first row`);
  console.log(`Home's first title: ${compare(homeTitles, coins)} the list's first coin`);
  console.log(`Home's first coin: ${compare(homeCoins, coins)} the list's`);

  const firstSeconds: Record<'bare' | 'coins' | 'home', FirstSeconds[]> = { bare: [], coins: [], home: [] };
  for (let round = 0; round < FLING_ROUNDS; round += 1) {
    firstSeconds.bare.push(await scrollAtOnce(browser, bareUrl, 'Row 3'));
    firstSeconds.coins.push(await scrollAtOnce(browser, appUrl, 'Bitcoin'));
    firstSeconds.home.push(await scrollAtOnce(browser, appUrl, 'Bitcoin', 'TABS_HOME'));
  }
  console.log('Scrolled from the first row on, for ten seconds:');
  reportFirstSeconds('Home', firstSeconds.home);
  reportFirstSeconds('Coin list', firstSeconds.coins);
  reportFirstSeconds('Bare list', firstSeconds.bare);

  const appFlings: FlingRound[] = [];
  const bareFlings: FlingRound[] = [];
  for (let round = 0; round < FLING_ROUNDS; round += 1) {
    bareFlings.push(await flingBothWays(browser, bareUrl, 'Row 3'));
    appFlings.push(await flingBothWays(browser, appUrl, 'Bitcoin'));
  }
  reportFlings('Coin list', appFlings);
  reportFlings('Bare list', bareFlings);
  const sizes = await memoryAtRows(browser, appUrl, DEPTHS);
  console.log(`Memory at row ${DEPTHS.join(', ')}: ${sizes.map(megabytes).join(', ')}`);

  const { letter, formatPrice, intl } = await timeComputations(browser, appUrl);
  console.log(`Search of the whole index: ${letter.toFixed(1)} ms for the dearest letter`);
  console.log(
    `A price: ${formatPrice.toFixed(2)} µs, with a reused formatter of the browser ${intl.toFixed(2)} µs`,
  );

  // The page names all the scripts that its first screen needs.
  const scripts = readFileSync('dist/web/index.html', 'utf8').match(/_expo\/[^"]+\.js/g) ?? [];
  const packed = scripts.map((script) => brotliCompressSync(readFileSync(join('dist/web', script))).length);
  const bytecode = filesBelow('dist/android').filter((file) => file.endsWith('.hbc'));
  console.log(`First browser script, compressed: ${kilobytes(packed.reduce((sum, size) => sum + size, 0))}`);
  console.log(`Android bytecode: ${kilobytes(bytecode.reduce((sum, file) => sum + statSync(file).size, 0))}`);

  await browser.close();
  await Promise.all([app.close(), bare.close()]);
}

run().then(
  () => process.exit(0),
  (error: unknown) => {
    console.error(error);
    process.exit(1);
  },
);
