import { Hono } from 'hono';

import type { LocaleReply } from '@/core/records';

/**
 * The languages on offer with all their texts: whatever is left out here would be missing in the app. The texts are
 * loaded with the first question, which lets the service start sooner.
 */
async function languages(): Promise<LocaleReply> {
  const [{ en }, { ru }] = await Promise.all([import('@/i18n/texts/en'), import('@/i18n/texts/ru')]);
  return {
    data: [
      { key: 'en', name: 'English', data: en },
      { key: 'ru', name: 'Русский', data: ru },
    ],
  };
}

export const localeRoutes = new Hono().get('/mobile/v1/locale', async (c) => c.json(await languages()));
