import { startLocalService } from '@/controllers/testing/localService';

import type { NavigationProp, NavigationState, ParamListBase, PartialState } from '@react-navigation/native';
import { act, render, screen, waitFor, within } from '@testing-library/react-native/pure';

import { AppProvider } from '@/app/AppProvider';
import { AsyncStorageKeys } from '@/core/enums';
import { RouteNames } from '@/core/routes';
import { actionSetSelectedPortfolioId, store } from '@/core/store';
import { writeCredential } from '@/platform/secureStore';
import { storage } from '@/platform/storage';

import { visits, visitsOfBookkeepers, visitsOfGuests, type Visit } from './routes';

// Screens are drawn in their own time, as on a phone.
const PATIENCE = { timeout: 20_000 };
beforeAll(() => void Object.assign(globalThis, { IS_REACT_ACT_ENVIRONMENT: false }));

let service: Awaited<ReturnType<typeof startLocalService>>;
beforeAll(async () => {
  service = await startLocalService();
  await storage.setItem(AsyncStorageKeys.SESSION_COUNT, '1');
});
afterAll(() => service.close());

const errors: unknown[] = [];
beforeAll(() => void jest.spyOn(console, 'error').mockImplementation((...error) => errors.push(error)));

async function start() {
  render(<AppProvider />);
  // The first start translates all of the app.
  await waitFor(() => expect(findScreens()).not.toEqual([]), { timeout: 100_000 });
}

async function visit(...[route, params, text]: Visit) {
  errors.length = 0;
  const key = open(route, params);
  await waitFor(() => within(findScreen(key)).getAllByText(text), PATIENCE).catch(() =>
    errors.push(`No "${text}" among ${readTexts(key)}`),
  );
  note(findScreens()[0]!.props.navigation.getState());
  expect(errors).toEqual([]);
}

describe('a guest sees', () => {
  beforeAll(start);
  afterAll(() => screen.unmount());
  test.each(visitsOfGuests)('%s %j', visit);
});

describe('somebody signed in sees', () => {
  beforeAll(async () => {
    await writeCredential(await service.signIn('demo@ovalix.app', 'ovalix-demo'));
    await start();
  });
  afterAll(() => screen.unmount());
  test.each(visits)('%s %j', visit);

  describe('in a portfolio kept by hand', () => {
    beforeAll(() => {
      const { list } = store.getState().portfolio.manual;
      act(() => void store.dispatch(actionSetSelectedPortfolioId(list?.[0]?.id)));
    });
    test.each(visitsOfBookkeepers)('%s %j', visit);
  });
});

test('every screen has its line in the table', () => {
  const table = JSON.stringify([visits, visitsOfBookkeepers, visitsOfGuests]);
  const isMissing = (name: string) => !seen.has(name) && !table.includes(`"${name}"`);
  expect([...offered].filter(isMissing)).toEqual([]);
});

/** Screens that could be opened, and those that were, named or not. The chart opens within a coin's page. */
const offered = new Set<string>();
const seen = new Set<string>([RouteNames.COIN_DETAIL_CHART_FULL_SCREEN]);

function note(state: NavigationState | PartialState<NavigationState> | undefined) {
  if (!state) return;
  const route = state.routes[state.index ?? 0];
  if (route) seen.add(route.name);
  state.routeNames?.forEach((name) => offered.add(name));
  note(route?.state);
}

const findScreens = () => screen.UNSAFE_root.findAll(({ props }) => props.navigation && props.route?.key);

const findScreen = (key: string) => findScreens().find(({ props }) => props.route.key === key)!;

const readTexts = (key: string) =>
  findScreen(key)
    ?.findAll(({ type }) => String(type) === 'Text')
    .map(({ children }) => children.filter((child) => typeof child === 'string').join(''))
    .join(' | ');

/** Shows one screen alone and tells its key: the one before may still be on its way out. */
function open(name: string, params?: object) {
  const navigation: NavigationProp<ParamListBase> = findScreens()[0]!.props.navigation;
  act(() => navigation.reset({ routes: [{ name, params }] }));
  return navigation.getState().routes[0]!.key;
}
