import { RouteNames } from './routes';

test('every route is named by its own key: stored settings and translations rely on it', () => {
  const routes = Object.entries(RouteNames);
  expect(routes).toHaveLength(199);
  expect(routes.filter(([key, name]) => key !== name)).toEqual([]);
});
