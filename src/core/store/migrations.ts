import type { PersistedState } from 'redux-persist';

import { EnumAppCurrencyType, EnumHomeMarketWidgetType } from '@/core/enums';

import { appSettings, dropUnfit } from './storedSettings';

/** What each version of the stored settings changed; a version without an entry changed nothing. */
const changes: [version: number, fields: Record<string, unknown>][] = [
  [2, { language: 'en' }],
  [3, { defaultCoinChart: { type: 'chart', period: '24H' } }],
  [5, { fiatCurrency: 'USD' }],
  [
    6,
    {
      currencies: {
        fiat: { symbol: 'USD', price: 1 },
        crypto: { symbol: 'BTC', price: undefined },
        selected: EnumAppCurrencyType.fiat,
      },
    },
  ],
  [7, { language: undefined }],
  [8, { isBaseUrlProd: true }],
  [9, { marketWidgets: { secondWidget: EnumHomeMarketWidgetType.btc_dominance } }],
];

/**
 * Brings stored settings up to the given version. Settings of a later version, left by a newer app, can't be
 * understood: the app then starts from its defaults.
 */
export async function migrate(stored: PersistedState, version: number): Promise<PersistedState> {
  const storedVersion = stored?._persist?.version ?? 0;
  if (!stored || storedVersion > version) return undefined;

  const app = { ...('app' in stored && Object(stored.app)) };
  for (const [changedIn, fields] of changes) {
    if (changedIn > storedVersion && changedIn <= version) Object.assign(app, fields);
  }
  const migrated = { ...stored, app: dropUnfit(app, appSettings) };
  return migrated;
}
