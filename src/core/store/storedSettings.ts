import { EnumAppCurrencyType, EnumCoinChartType, EnumHomeMarketWidgetType, EnumPeriod } from '@/core/enums';
import { RouteNames } from '@/core/routes';

import type { AppState } from './slices/app';

type Check = (value: unknown) => boolean;

const isFlag: Check = (value) => typeof value === 'boolean';
const isNumber: Check = (value) => Number.isFinite(value);
const isText: Check = (value) => typeof value === 'string';
const oneOf =
  (values: object): Check =>
  (value) =>
    Object.values(values).includes(value);
const optional =
  (check: Check): Check =>
  (value) =>
    value === undefined || check(value);
const record =
  (fields: Record<string, Check>): Check =>
  (value) =>
    typeof value === 'object' &&
    value !== null &&
    Object.entries(fields).every(([name, check]) => check(Reflect.get(value, name)));

const isCurrency = record({ symbol: isText, price: optional(isNumber) });
const { TABS_HOME, TABS_COINS, TABS_WATCHLIST, TABS_PORTFOLIO } = RouteNames;

/** What a stored setting must be like, and what somebody has chosen of it. */
type Setting = { fits: Check; choiceOf: (value: unknown) => unknown };

const chosen = (fits: Check, choiceOf: Setting['choiceOf'] = (value) => value): Setting => ({
  fits,
  choiceOf,
});
/** For what the app writes by itself: nobody has chosen it. */
const noted = (fits: Check): Setting => ({ fits, choiceOf: () => undefined });

/** The prices are stored with the currencies, but nobody has chosen them. */
const withoutPrices = (currencies: unknown) =>
  JSON.stringify(currencies, (name, value) => (name === 'price' ? undefined : value));

export const appSettings: Record<keyof AppState, Setting> = {
  schema: chosen(record({ isDark: isFlag })),
  isDevLogger: chosen(isFlag),
  isBaseUrlProd: chosen(isFlag),
  defaultLanding: chosen(oneOf([TABS_HOME, TABS_COINS, TABS_WATCHLIST, TABS_PORTFOLIO])),
  isFontScale: chosen(isFlag),
  language: chosen(optional((value) => isText(value) && /^[a-z]{2}([-_]\w+)*$/.test(String(value)))),
  currencies: chosen(
    record({ fiat: isCurrency, crypto: isCurrency, selected: oneOf(EnumAppCurrencyType) }),
    withoutPrices,
  ),
  defaultCoinChart: chosen(record({ type: oneOf(EnumCoinChartType), period: oneOf(EnumPeriod) })),
  banners: noted((value) => Array.isArray(value) && value.every(record({ bannerType: isText }))),
  subscriptionLimits: noted(
    optional(
      record({
        portfolio: optional(isNumber),
        portfolioWallets: optional(isNumber),
        alerts: optional(isNumber),
      }),
    ),
  ),
  marketWidgets: chosen(record({ secondWidget: oneOf(EnumHomeMarketWidgetType) })),
};

export const portfolioSettings = {
  trackerHideSmallBalance: chosen(isNumber),
  manualHideSmallBalance: chosen(isNumber),
};

/** What somebody has chosen in a stored record. */
export function readChoices(record: string): string {
  const { app } = JSON.parse(record);
  if (!app) return record;
  const settings = JSON.parse(app);
  return JSON.stringify(
    Object.entries(appSettings).map(([name, { choiceOf }]) => choiceOf(Reflect.get(settings, name))),
  );
}

/** Leaves out the fields that the app can't have written like this: they would make it crash at every start. */
export function dropUnfit<Stored extends object>(stored: Stored, settings: Record<string, Setting>): Stored {
  const fitting = { ...stored };
  for (const [name, { fits }] of Object.entries(settings)) {
    if (name in fitting && !fits(Reflect.get(fitting, name))) Reflect.deleteProperty(fitting, name);
  }
  return fitting;
}
