import type { AlertTypesEnum, EnumCurrency } from '@/core/enums';

import type { TDateText, TNumeric } from './shared';

type TPriceAlertFrequency = 'RECURRING' | 'ONCE';

/** What the alert form sends. */
export type TPriceAlertBody = {
  coinKey: string;
  alertType: AlertTypesEnum;
  deliveryTg: boolean;
  deliveryMail: boolean;
  deliveryPush: boolean;
  value1: number | null;
  value2: number | null;
  currency: EnumCurrency;
  comment?: string;
  deliveryFreq?: TPriceAlertFrequency;
  /** With `exchangeKey` the pair that is watched; without them the price over all exchanges. */
  tickerId?: number;
  exchangeKey?: string;
};

export type TPriceAlert = TPriceAlertBody & {
  id: number;
  coin?: { image?: { x60?: string }; fullName?: string };
  customProperties?: { range?: number; timeRange?: string };
  isActive: boolean;
  createdAt: TDateText;
  conditionDesc?: string;
};

/** A field that isn't named stays as it was; null clears it. */
export type TPriceAlertChanges = {
  [Fact in keyof TPriceAlertBody]?: TPriceAlertBody[Fact] | null;
} & { isActive?: boolean };

/** What the alert form takes of the alert that it edits. */
export type TEditedPriceAlert = Omit<TPriceAlert, 'coin' | 'isActive' | 'createdAt' | 'conditionDesc'>;

export type TPriceAlertExchange = { key: string; name: string };

export type TPriceAlertTicker = {
  id: number;
  baseSymbol: string;
  quoteSymbol: string;
  last?: TNumeric;
  to?: string;
};
