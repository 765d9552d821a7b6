import type { Browser } from '@playwright/test';
import { build } from 'esbuild';

import { openPhone } from './browser';

export type Computations = { letter: number; formatPrice: number; intl: number };

/** The costs of typing and of writing prices, measured in the slowed browser on the service's own index. */
export async function timeComputations(browser: Browser, url: string): Promise<Computations> {
  const { outputFiles } = await build({
    entryPoints: ['bench/computationsPage.ts'],
    bundle: true,
    write: false,
    format: 'iife',
    alias: { '@': './src' },
    external: ['react-native', 'expo*', '@react-native*'],
  });
  const { page } = await openPhone(browser);
  await page.goto(`${url}api/mobile/v1/search`);
  await page.addScriptTag({ content: outputFiles[0]?.text });
  const result: Computations = await page.evaluate('measureComputations()');
  await page.context().close();
  return result;
}
