// Its twin for browsers has more to do.
// eslint-disable-next-line no-restricted-imports
export { FlashList } from '@shopify/flash-list';
