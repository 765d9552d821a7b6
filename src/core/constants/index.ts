export * from './alertTypes';
export * from './chooseColors';
export * from './currencyImages';
export * from './currencySymbols';
export * from './limits';
export * from './links';
export * from './linkTypes';
export * from './networks';
