import { startLocalService } from '@/controllers/testing/localService';

import type { NavigationProp, NavigationState, ParamListBase, PartialState } from '@react-navigation/native';
import { act, fireEvent, render, screen, waitFor, within } from '@testing-library/react-native/pure';
import type { ReactTestInstance } from 'react-test-renderer';

import { AppProvider } from '@/app/AppProvider';
import { AsyncStorageKeys } from '@/core/enums';
import { RouteNames } from '@/core/routes';
import { actionSetSelectedPortfolioId, store } from '@/core/store';
import { writeCredential } from '@/platform/secureStore';
import { storage } from '@/platform/storage';

import { longLists, visits, visitsOfBookkeepers, visitsOfGuests, type Visit } from './routes';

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
    errors.push(`No "${text}" among ${readTexts(findScreen(key))}`),
  );
  expect(errors).toEqual([]);
  note(findScreens()[0]!.props.navigation.getState());
  return key;
}

/** Opens a list and reads on: the page behind its end comes, also when it could not be loaded at first. */
async function readOn(...where: Visit) {
  const key = await visit(...where);
  await waitForSilence();
  const first = countRows(key);
  const asked = service.sent.length;
  service.answer('', 500, {});
  scrollToEnd(key);
  await waitFor(() => expect(service.sent.length).toBeGreaterThan(asked), PATIENCE);
  // A list rests a little between two pages.
  await pause(500);
  expect(countRows(key)).toBe(first);

  scrollToEnd(key);
  await waitFor(() => expect(countRows(key)).toBeGreaterThan(first), PATIENCE);
  const [missing, ...later] = service.sent.slice(asked);
  expect(later).toContainEqual(missing);
  expect(errors).toEqual([]);
}

/** The next request will be the one that is waited for. */
async function waitForSilence() {
  for (let heard = -1; heard !== service.sent.length; await pause(700)) heard = service.sent.length;
}

const pause = (time: number) => new Promise((resolve) => setTimeout(resolve, time));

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
  test.each(longLists)('%s %j, page by page', readOn);
  test.each([...longLists, ...visits])('%s %j', visit);

  describe('in a portfolio kept by hand', () => {
    beforeAll(() => {
      const { list } = store.getState().portfolio.manual;
      act(() => void store.dispatch(actionSetSelectedPortfolioId(list?.[0]?.id)));
    });
    test.each(visitsOfBookkeepers)('%s %j', visit);
  });
});

test('every screen has its line in the table', () => {
  const table = JSON.stringify([longLists, visits, visitsOfBookkeepers, visitsOfGuests]);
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

/** The list of a screen, or of its open tab. */
const findList = (key: string) =>
  findScreen(key).findAll(({ props }) => typeof props.onEndReached === 'function')[0]!;

const countRows = (key: string): number => findList(key).props.data?.length ?? 0;

const HEIGHT = 844;

function scrollToEnd(key: string) {
  const scroller = findList(key).findAll(({ type }) => String(type) === 'RCTScrollView')[0]!;
  const height = countRows(key) * 60;
  const nativeEvent = {
    contentOffset: { x: 0, y: height - HEIGHT },
    contentSize: { width: 390, height },
    layoutMeasurement: { width: 390, height: HEIGHT },
  };
  fireEvent.scroll(scroller, { nativeEvent });
}

const readTexts = (part: ReactTestInstance | undefined) =>
  part
    ?.findAll(({ type }) => String(type) === 'Text')
    .map(({ children }) => children.filter((child) => typeof child === 'string').join(''))
    .join(' | ');

/** Shows one screen alone and tells its key: the one before may still be on its way out. */
function open(name: string, params?: object) {
  const navigation: NavigationProp<ParamListBase> = findScreens()[0]!.props.navigation;
  act(() => navigation.reset({ routes: [{ name, params }] }));
  return navigation.getState().routes[0]!.key;
}
