import { AsyncStorageKeys } from '@/core/enums';
import type { LocaleEntry, LocaleReply } from '@/core/records';
import { osName } from '@/platform/device';
import { storage } from '@/platform/storage';

import { reInitI18n } from './translations';

/** Asks the service for its languages and takes their texts. Without an answer, the list kept on the device serves. */
export async function loadLocales(url: string): Promise<LocaleReply> {
  try {
    const response = await fetch(url, { headers: { 'X-Mobile-Platform': osName } });
    if (!response.ok) throw new Error(`The service answered ${response.status}`);
    const data = usableEntries(await response.json());
    if (data.length) reInitI18n(data);
    else await loadLocalesFromAS();
    return { data };
  } catch (error) {
    await loadLocalesFromAS();
    throw error;
  }
}

async function loadLocalesFromAS() {
  const stored = await storage.getItem(AsyncStorageKeys.LANGUAGES_2025);
  try {
    reInitI18n(usableEntries({ data: JSON.parse(stored ?? 'null') }));
  } catch {
    // A damaged list is as good as none: the texts in use stay.
  }
}

/** The entries of a reply that name a language and hold texts. */
function usableEntries(reply: unknown) {
  return isRecord(reply) && Array.isArray(reply.data) ? reply.data.filter(isLocaleEntry) : [];
}

function isLocaleEntry(entry: unknown): entry is LocaleEntry {
  return isRecord(entry) && !!entry.key && typeof entry.key === 'string' && isRecord(entry.data);
}

function isRecord(value: unknown): value is Record<string, unknown> {
  return typeof value === 'object' && value !== null && !Array.isArray(value);
}
