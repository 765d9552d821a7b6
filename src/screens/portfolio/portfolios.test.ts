import { getDefaultPortfolioName, orderPortfolios } from './portfolios';

test('new portfolios stand before those that were ordered', () => {
  const ids = (sorted: number[]) =>
    orderPortfolios([{ id: 1 }, { id: 2 }, { id: 3 }], sorted).map(({ id }) => id);
  expect(ids([3, 1])).toEqual([2, 3, 1]);
  expect(ids([7, 3, 2, 1])).toEqual([3, 2, 1]);
  expect(ids([])).toEqual([1, 2, 3]);
});

test('the default name is the first free one, whatever the case of its letters', () => {
  const name = (count: number) =>
    getDefaultPortfolioName(
      Array.from({ length: count }, (_, index) => ({ name: `MY new Portfolio ${index + 1}` })),
    );
  expect([0, 2, 19, 25].map(name)).toEqual([1, 3, 20, 20].map((number) => `My new Portfolio ${number}`));
});
