import { readFile } from 'node:fs/promises';
import { createRequire } from 'node:module';
import { dirname, join } from 'node:path';

import { Resvg } from '@resvg/resvg-js';
import { Hono } from 'hono';

import { platforms } from '../data/catalogue';
import { drawCoin, drawCover, drawLogo, drawMark, drawPerson, drawReward, drawScene } from '../data/drawings';
import { market } from '../data/live';
import type { PictureKind } from '../pictures';

const require = createRequire(__filename);
const packageFolder = dirname(require.resolve('cryptocurrency-icons/package.json'));

const coinIcon = (symbol: string) =>
  readFile(join(packageFolder, 'svg/color', `${symbol.toLowerCase()}.svg`), 'utf8').catch(() => undefined);

/** Newer logos come as squares; the others are round. */
const roundOff = (square: string) =>
  `<svg xmlns="http://www.w3.org/2000/svg" width="32" height="32" viewBox="0 0 24 24"><defs><clipPath id="disc"><circle cx="12" cy="12" r="12"/></clipPath></defs><g clip-path="url(#disc)">${square}</g></svg>`;

async function squareIcon(path: string) {
  const icon: { default: string } | undefined = await import(`@web3icons/core/svgs/${path}.svg.js`).catch(
    () => undefined,
  );
  return icon && roundOff(icon.default);
}

const draw: Record<PictureKind, (name: string) => string | Promise<string>> = {
  coins: async (key) => {
    const coin = market().coin(key);
    const symbol = coin?.symbol ?? key.slice(0, 3).toUpperCase();
    if ((!coin || coin.hasLogo) && /^[\w$]+$/.test(symbol)) {
      const icon = (await coinIcon(symbol)) ?? (await squareIcon(`tokens/background/${symbol}`));
      if (icon) return icon;
    }
    return drawCoin(key, symbol);
  },
  networks: async (slug) => {
    const network = platforms.find((platform) => platform.slug === slug);
    return (network && (await squareIcon(`networks/background/${network.picture}`))) ?? drawLogo(slug);
  },
  logos: drawLogo,
  people: drawPerson,
  scenes: (name) => drawScene(name),
  covers: drawCover,
  marks: drawMark,
  rewards: drawReward,
};

const isKind = (kind: string): kind is PictureKind => Object.hasOwn(draw, kind);

const font = {
  fontFiles: [require.resolve('@expo-google-fonts/inter/600SemiBold/Inter_600SemiBold.ttf')],
  defaultFontFamily: 'Inter',
  loadSystemFonts: false,
};

/** Signs are sharp on a phone at up to 32 points; a reward also fills the top of a screen. */
const widthOf = (kind: PictureKind) => (kind === 'rewards' ? 720 : 96);

const toPixels = (svg: string, width: number) =>
  new Uint8Array(new Resvg(svg, { font, fitTo: { mode: 'width', value: width } }).render().asPng());

export const pictureRoutes = new Hono().get('/:kind/:file', async (c) => {
  const { kind, file } = c.req.param();
  const [, name, format] = file.match(/^(.+)\.(svg|png)$/) ?? [];
  if (!isKind(kind) || name === undefined) return c.notFound();
  const svg = await draw[kind](name);
  const isSvg = format === 'svg';
  return c.body(isSvg ? svg : toPixels(svg, widthOf(kind)), 200, {
    'content-type': isSvg ? 'image/svg+xml' : 'image/png',
    'cache-control': 'public, max-age=86400',
  });
});
