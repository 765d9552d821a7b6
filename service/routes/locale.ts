import { Hono } from 'hono';

import type { LocaleReply } from '@/core/records';
import { en } from '@/i18n/texts/en';
import { ru } from '@/i18n/texts/ru';

/** The languages on offer with all their texts: whatever is left out here would be missing in the app. */
const languages: LocaleReply = {
  data: [
    { key: 'en', name: 'English', data: en },
    { key: 'ru', name: 'Русский', data: ru },
  ],
};

export const localeRoutes = new Hono().get('/mobile/v1/locale', (c) => c.json(languages));
