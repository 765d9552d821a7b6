import { EnumAppCurrencyType } from '@/core/enums';
import type { enumAdBannerType } from '@/core/enums';

import { useAppSelector } from '../useAppSelector';

export const useGetRAppSchemaIsDark = () => useAppSelector(({ app }) => app.schema.isDark);
export const useGetRAppIsFontScale = () => useAppSelector(({ app }) => app.isFontScale);
export const useGetRAppIsDevLogger = () => useAppSelector(({ app }) => app.isDevLogger);
export const useGetRAppIsBaseURLProd = () => useAppSelector(({ app }) => app.isBaseUrlProd);
export const useGetRAppDefaultLanding = () => useAppSelector(({ app }) => app.defaultLanding);
export const useGetRAppLanguage = () => useAppSelector(({ app }) => app.language);
export const useGetRDefaultCoinChart = () => useAppSelector(({ app }) => app.defaultCoinChart);
export const useGetRAdBannerByType = (type: enumAdBannerType) =>
  useAppSelector(({ app }) => app.banners.find(({ bannerType }) => bannerType === type));
export const useGetRAppCurrencyFiat = () => useAppSelector(({ app }) => app.currencies.fiat);
export const useGetRAppCurrencyCrypto = () => useAppSelector(({ app }) => app.currencies.crypto);
export const useGetIsRAppCurrencyTypeCrypto = () =>
  useAppSelector(({ app }) => app.currencies.selected === EnumAppCurrencyType.crypto);
/** The code of the currency that prices are shown in. */
export const useGetRAppCurrencySymbol = () =>
  useAppSelector(({ app: { currencies } }) =>
    currencies.selected === EnumAppCurrencyType.crypto ? currencies.crypto.symbol : currencies.fiat.symbol,
  );
export const useGetHomeMarketSecondWidget = () => useAppSelector(({ app }) => app.marketWidgets.secondWidget);
