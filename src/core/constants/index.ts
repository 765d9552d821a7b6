export * from './alertTypes';
export * from './currencyImages';
export * from './currencySymbols';
export * from './filters';
export * from './limits';
export * from './links';
export * from './networks';
