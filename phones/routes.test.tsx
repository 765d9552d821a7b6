import type { NavigationProp, NavigationState, ParamListBase, PartialState } from '@react-navigation/native';
import { act, fireEvent, render, screen, waitFor, within } from '@testing-library/react-native/pure';
import { setStringAsync } from 'expo-clipboard';
import { openBrowserAsync } from 'expo-web-browser';
import { DeviceEventEmitter, Dimensions, Linking, StyleSheet } from 'react-native';
import type { ReactTestInstance } from 'react-test-renderer';

import { AppProvider } from '@/app/AppProvider';
import { startLocalService } from '@/controllers/testing/localService';
import { AsyncStorageKeys, EnumPortfolioType } from '@/core/enums';
import { RouteNames } from '@/core/routes';
import { actionSetSelectedPortfolioId, actionSetSelectedPortfolioType, store } from '@/core/store';
import { osName } from '@/platform/device';
import { writeCredential } from '@/platform/secureStore';
import { storage } from '@/platform/storage';

import { longLists, visits, visitsOfBookkeepers, visitsOfGuests, type Place, type Visit } from './routes';

// Screens are drawn in their own time, as on a phone.
const PATIENCE = { timeout: 50_000 };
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

async function visit(...[route, params, text]: Place) {
  errors.length = 0;
  const key = open(route, params);
  await waitFor(() => within(findScreen(key)).getAllByText(text), PATIENCE).catch(() =>
    errors.push(`No "${text}" among ${readTexts(findScreen(key))}`),
  );
  errors.push(...findUnheard(findScreen(key)));
  expect(errors).toEqual([]);
  for (const { state, route } of findOpenRoutes()) {
    seen.add(route.name);
    state.routeNames?.forEach((name) => offered.add(name));
  }
  return key;
}

/** Opens a screen, touches its fields and presses something on it. Something must come of that. */
async function tryOut(...[route, params, text, name = text]: Visit) {
  const key = await visit(route, params, text);
  if (osName === 'ios') findFields(findScreen(key)).forEach(typeInto);
  const control = findControl(findScreen(key), name);
  const said = readTexts(control) || control.props.accessibilityLabel;
  const before = look(control);
  fireEvent.press(control, { timeStamp: (lastPress += 1000) });
  await waitFor(() => expect(look(control)).not.toEqual(before), PATIENCE).catch(() =>
    errors.push(`Nothing came of pressing "${said}"`),
  );
  expect(errors).toEqual([]);
}

/**
 * The app ignores the second tap of a double tap. So each press is dated a second after the last one, and far from the
 * presses that the clock dates.
 */
let lastPress = 2 * Date.now();

/** Opens a list and reads on: the page behind its end comes, also when it could not be loaded at first. */
async function readOn(...where: Place) {
  const key = await visit(...where);
  await waitFor(() => expect(countRows(key)).toBeGreaterThan(0), PATIENCE);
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

const startSignedIn = async () => {
  await writeCredential(await service.signIn('demo@ovalix.app', 'ovalix-demo'));
  await start();
};

// `npm test` runs these first, and all other tests of this folder later.
describe('visiting', () => {
  describe('a guest sees', () => {
    beforeAll(start);
    afterAll(() => screen.unmount());
    test.each(visitsOfGuests)('%s %j', tryOut);
  });

  describe('somebody signed in sees', () => {
    beforeAll(startSignedIn);
    afterAll(() => screen.unmount());
    test.each([...longLists, ...visits])('%s %j', tryOut);

    describe('in a portfolio kept by hand', () => {
      beforeAll(() => {
        const { list } = store.getState().portfolio.manual;
        act(() => {
          store.dispatch(actionSetSelectedPortfolioType(EnumPortfolioType.manual));
          store.dispatch(actionSetSelectedPortfolioId(list?.[0]?.id));
        });
      });
      test.each(visitsOfBookkeepers)('%s %j', (route, params, ...texts) => {
        const portfolioId = store.getState().portfolio.selectedPortfolioId;
        return tryOut(route, { ...params, portfolioId }, ...texts);
      });
    });
  });

  test('every screen has its line in the table', () => {
    const table = JSON.stringify([longLists, visits, visitsOfBookkeepers, visitsOfGuests]);
    const isMissing = (name: string) => !seen.has(name) && !table.includes(`"${name}"`);
    expect([...offered].filter(isMissing)).toEqual([]);
  });
});

describe('reading', () => {
  beforeAll(startSignedIn);
  afterAll(() => screen.unmount());
  test.each(longLists)('%s %j, page by page', readOn);
});

/** Screens that could be opened, and those that were, named or not. The chart opens within a coin's page. */
const offered = new Set<string>();
const seen = new Set<string>([RouteNames.COIN_DETAIL_CHART_FULL_SCREEN]);

type State = NavigationState | PartialState<NavigationState>;

/** The routes in front, from the root's on, with the state of the navigator of each. */
function findOpenRoutes(
  state: State | undefined = findScreens()[0]!.props.navigation.getState(),
): { state: State; route: State['routes'][number] }[] {
  const route = state?.routes[state.index ?? 0];
  return state && route ? [{ state, route }, ...(route.state ? findOpenRoutes(route.state) : [])] : [];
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

/** What bears the name, else the first thing below it, else what leads back. */
function findControl(page: ReactTestInstance, name: string | RegExp) {
  const controls = within(page)
    .getAllByRole(/^(button|link|tab|radio|checkbox)$/, { disabled: false })
    .filter(({ props: { accessibilityState: state } }) => !state?.selected && !state?.checked);
  const bearers = [...within(page).queryAllByText(name), ...within(page).queryAllByLabelText(name)];
  if (!bearers.length) throw new Error(`There is no "${name}" to press`);
  const parts = page.findAll(() => true);
  const start = parts.indexOf(bearers[0]!);
  return (
    controls.find((control) => control.findAll((part) => bearers.includes(part)).length) ??
    controls.find((control) => parts.indexOf(control) > start) ??
    controls[0]!
  );
}

/** What a screen reader has no word for, or can't reach, because to it the control around it is one thing. */
function findUnheard(page: ReactTestInstance) {
  const controls = within(page).queryAllByRole(/^(button|link|tab|radio|checkbox|switch|adjustable)$/);
  const nameOf = (control: ReactTestInstance) =>
    control.props.accessibilityLabel || control.props['aria-label'] || readTexts(control);
  const findAround = ({ parent }: ReactTestInstance): ReactTestInstance | null =>
    parent && (controls.includes(parent) ? parent : findAround(parent));

  return controls.flatMap((control) => {
    const around = findAround(control);
    if (around && !around.props.accessibilityActions)
      return `"${nameOf(control)}" is out of reach within "${nameOf(around)}"`;
    return nameOf(control) ? [] : `No word for a ${control.props.accessibilityRole}`;
  });
}

/**
 * What can come of a press: another screen, a sheet, a way out of the app, or the control says something else of
 * itself. Texts don't count, because prices change by themselves.
 */
function look(control: ReactTestInstance) {
  const [here] = screen.UNSAFE_root.findAll((part) => part === control);
  return [
    findOpenRoutes().map(({ route }) => route.key),
    findSheets().length,
    exits.map((exit) => jest.mocked(exit).mock.calls.length),
    here?.props.accessibilityState,
    here?.props.accessibilityLabel,
  ];
}

const exits = [Linking.openURL, Linking.openSettings, openBrowserAsync, setStringAsync];

const findSheets = () =>
  screen.UNSAFE_root.findAll(
    ({ type, props }) =>
      String(type) === 'Modal' ||
      (typeof type === 'string' && (props['aria-modal'] || props.accessibilityViewIsModal)),
  );

const findFields = (page: ReactTestInstance) => page.findAll(({ type }) => String(type) === 'TextInput');

/** An iPhone's keyboard lies over the app. One screen ends above it while it is up: the one with the field. */
function typeInto(field: ReactTestInstance) {
  moveKeyboard('keyboardWillShow');
  touch(field, 'onFocus');
  expect(findRooms().map((room) => findFields(room).includes(field))).toEqual([true]);

  moveKeyboard('keyboardWillHide');
  touch(field, 'onBlur');
  expect(findRooms()).toHaveLength(0);
}

const KEYBOARD = 291;

function moveKeyboard(name: 'keyboardWillShow' | 'keyboardWillHide') {
  const screenY = Dimensions.get('window').height - KEYBOARD;
  act(() => DeviceEventEmitter.emit(name, { endCoordinates: { height: KEYBOARD, screenY } }));
}

const findRooms = () =>
  screen.UNSAFE_root.findAll(
    ({ type, props }) =>
      typeof type === 'string' && StyleSheet.flatten(props.style)?.paddingBottom === KEYBOARD,
  );

/** What befalls a field is told to everything around it, from the inside out, until something keeps it to itself. */
function touch(field: ReactTestInstance, name: 'onFocus' | 'onBlur') {
  let isKept = false;
  const event = { nativeEvent: {}, stopPropagation: () => (isKept = true) };
  act(() => {
    for (let part: ReactTestInstance | null = field; part && !isKept; part = part.parent)
      if (typeof part.type === 'string') part.props[name]?.(event);
  });
}

const readTexts = (part: ReactTestInstance | undefined) =>
  part
    ?.findAll(({ type }) => String(type) === 'Text')
    .map(({ children }) => children.filter((child) => typeof child === 'string').join(''))
    .join(' | ');

/** Shows a screen above one to go back to, and tells its key: the one before may still be on its way out. */
function open(name: string, params?: object) {
  // A sheet that nothing lays out never rises, and what hasn't risen outlives its screen and covers the next.
  findSheets().forEach((sheet) => fireEvent(sheet, 'accessibilityEscape'));
  const navigation: NavigationProp<ParamListBase> = findScreens()[0]!.props.navigation;
  const below = { key: 'below', name: RouteNames.SETTINGS_STACK };
  act(() => navigation.reset({ index: 1, routes: [below, { name, params }] }));
  return navigation.getState().routes[1]!.key;
}
