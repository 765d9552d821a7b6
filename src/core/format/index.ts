export { CRYPTO_IMAGES, FIAT_IMAGES, PORTFOLIO_NAME_MAX_LENGHT } from '@/core/constants';
export * from './dates';
export * from './display';
export * from './errorMessage';
export * from './numbers';
export * from './percents';
export * from './prices';
export * from './validation';
