import type { ValueOf } from './valueOf';

/** Blockchains of tracked wallets, in the order the wallet screens show them. Requests take the value, not the name. */
export const EnumNetworks = {
  BTC: 'BTC',
  TRON: 'TRON',
  ETH: 'ETH',
  BSC: 'BSC',
  OPBNB: 'opBNB',
  MATIC: 'MATIC',
  AVA: 'AVA',
  FTM: 'FTM',
  OPTIMISM: 'OPTIMISM',
  ARBITRUM: 'ARBITRUM',
  ARBITRUM_NOVA: 'ARBITRUMNOVA',
  SOL: 'SOL',
  APTOS: 'APTOS',
  ZKSYNC: 'ZKSYNC',
  SCROLL: 'SCROLL',
  SEI: 'SEI',
  BLAST: 'BLAST',
  BASE: 'BASE',
  LINEA: 'LINEA',
  MANTLE: 'MANTLE',
  METIS: 'METIS',
  AURORA: 'AURORA',
  POLYGON_ZKEVM: 'POLYGONZKEVM',
  APECHAIN: 'APECHAIN',
  MOONBEAM: 'GLMR',
  TON: 'TON',
} as const;
export type EnumNetworks = ValueOf<typeof EnumNetworks>;

/** Market types of a coin's markets. */
export const ExchangeType = {
  SPOT: 0,
  DEX: 1,
  CEX: 2,
  FUTURES: 3,
} as const;
export type ExchangeType = ValueOf<typeof ExchangeType>;
