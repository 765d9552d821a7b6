import {
  EnumAppCurrencyType,
  EnumCoinChartType,
  EnumHomeMarketWidgetType,
  EnumLanguage,
  EnumPeriod,
} from '@/core/enums';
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

/** What each stored setting must be like. */
export const appSettings: Record<keyof AppState, Check> = {
  schema: record({ isDark: isFlag }),
  isDevLogger: isFlag,
  isBaseUrlProd: isFlag,
  defaultLanding: oneOf([TABS_HOME, TABS_COINS, TABS_WATCHLIST, TABS_PORTFOLIO]),
  isFontScale: isFlag,
  language: optional((value) => isText(value) && /^[a-z]{2}([-_]\w+)*$/.test(String(value))),
  currencies: record({ fiat: isCurrency, crypto: isCurrency, selected: oneOf(EnumAppCurrencyType) }),
  defaultCoinChart: record({ type: oneOf(EnumCoinChartType), period: oneOf(EnumPeriod) }),
  banners: (value) => Array.isArray(value) && value.every(record({ bannerType: isText })),
  subscriptionLimits: optional(
    record({
      portfolio: optional(isNumber),
      portfolioWallets: optional(isNumber),
      alerts: optional(isNumber),
    }),
  ),
  marketWidgets: record({ secondWidget: oneOf(EnumHomeMarketWidgetType) }),
};

/** What the app writes among them by itself. */
const OWN_NOTES = ['price', 'banners', 'subscriptionLimits'];

/** Of a stored record, what somebody has chosen. Whoever has chosen no language gets English. */
export function readChoices(record: string): string {
  const { app } = JSON.parse(record);
  if (!app) return record;
  return JSON.stringify(JSON.parse(app), (name, value) =>
    OWN_NOTES.includes(name) || (name === 'language' && value === EnumLanguage.EN) ? undefined : value,
  );
}

export const portfolioSettings = { trackerHideSmallBalance: isNumber, manualHideSmallBalance: isNumber };

/** Without what can't be as the app wrote it: damaged settings would bring it down at every start. */
export function dropUnfit<Stored extends object>(stored: Stored, settings: Record<string, Check>): Stored {
  const fitting = { ...stored };
  for (const [name, fits] of Object.entries(settings)) {
    if (name in fitting && !fits(Reflect.get(fitting, name))) Reflect.deleteProperty(fitting, name);
  }
  return fitting;
}
