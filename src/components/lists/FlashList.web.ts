import * as measures from '@shopify/flash-list/dist/recyclerview/utils/measureLayout';

export { FlashList } from '@shopify/flash-list';

/**
 * A screen that another one covers is drawn larger than it is, and a browser would measure what is drawn: rows that
 * changed meanwhile would then reach beyond the edge.
 */
const { measureFirstChildLayout } = measures;
Object.assign(measures, {
  measureFirstChildLayout: (...views: Parameters<typeof measureFirstChildLayout>) => {
    const { width, height } = measures.measureItemLayout(views[0], undefined);
    return { ...measureFirstChildLayout(...views), width, height };
  },
});
