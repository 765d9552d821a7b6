/*
 * Renders the market-data blocks with hand-made statistics and compares the texts that come out,
 * then checks the supply bar by its colours and widths. The tests go through read, which sets up
 * the store, the route and the coin context, collects the texts and takes the tree down again.
 * Only the bar test renders its component directly, since a bar has no text to read.
 */
import { NavigationRouteContext } from '@react-navigation/native';
import { render, screen } from '@testing-library/react-native';
import { StyleSheet } from 'react-native';
import { Provider } from 'react-redux';

import type { TCoinPriceStatistics } from '@/core/records';
import { RouteNames } from '@/core/routes';
import { store } from '@/core/store';

import { CoinDetailContext, type CoinDetailState } from '../CoinDetailContext';
import { initialMarketsFilters } from '../markets/marketsFilters';
import { MarketDataBlocks } from './MarketDataBlocks';
import { ProgressChart } from './ProgressChart';

// The rest of the navigation library stays real, as NavigationRouteContext is needed below; only
// useNavigation is replaced, because no navigator is rendered here.
jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useNavigation: () => ({}),
}));

const coin = { key: 'coin', name: 'Coin', symbol: 'COIN' };
const empty: CoinDetailState = {
  data: coin,
  coin: { isLoading: false, isFailed: false, isRefreshing: false, refresh: async () => {} },
  missing: {},
  updateCoinInfo: async () => {},
  renew: () => {},
  markets: { filters: initialMarketsFilters },
  onSetFilters: () => {},
  modalTW: { visible: false, show: () => {}, hide: () => {} },
};

/** All texts of the blocks, in their order. */
function read(priceStatistics: TCoinPriceStatistics, isPreview = true) {
  // The route goes with the flag, so that components which ask for the route find the screen they
  // would stand on.
  const name = isPreview ? RouteNames.COIN_DETAIL__TAB_OVERVIEW : RouteNames.COIN_DETAIL__MARKET_DATA;
  const { unmount } = render(
    <Provider store={store}>
      <NavigationRouteContext value={{ key: name, name }}>
        <CoinDetailContext value={{ ...empty, priceStatistics }}>
          <MarketDataBlocks isPreview={isPreview} />
        </CoinDetailContext>
      </NavigationRouteContext>
    </Provider>,
  );
  // The pattern needs at least one character, so empty texts, such as the left note of a supply
  // share, don't appear in the list. Only string children are joined, which keeps nested elements
  // out of their parent's text.
  const texts = screen
    .queryAllByText(/./)
    .map(({ children }) => children.filter((part) => typeof part === 'string').join(''));
  unmount();
  return texts;
}

test('a coin of which nothing is known says so, and shows no empty rows', () => {
  expect(read({})).toEqual(['Market Cap', 'N/A', 'FDV', 'N/A']);
});

test('shares of the supply are told only where they are known', () => {
  // A supply of 0 is a known figure and must be written as 0.00, not left out.
  const supply = { totalSupply: 2_000_000, availableSupply: 0, nextUnlockTokens: 84_000 };
  // The first four texts are the two market cap cards, the same as in the test above. Without a
  // max supply the share is told of the total.
  expect(read({ ...supply, nextUnlockPercent: 4.2 }).slice(4)).toEqual([
    'Total Supply',
    'COIN 2.00M',
    'Circulating Supply',
    'COIN 0.00',
    'Next Unlock',
    'COIN 84.00K',
    '(4.2% of Total Supply)',
  ]);
  // With a max supply the wording changes, though the total is still known.
  expect(read({ ...supply, maxSupply: 4_000_000, availableSupplyPercent: 50 })).toContain(
    '(50% of Max Supply)',
  );
  expect(read(supply).filter((text) => text.includes('%'))).toEqual([]);
});

test('a sale that lost money is told by its colour, the price history by its signs', () => {
  // Both prices are 3200, yet two spellings are expected below, because the high goes through
  // formatPrice and the low through writeDollars.
  const texts = read(
    {
      crowdsaleRoiRatio: 0.15,
      crowdsaleRoiPercent: -85,
      athPrice: 3200,
      fromAthPrice: -12.3,
      atlPrice: 3200,
      fromAtlPrice: 1_234_250,
    },
    false,
  );
  expect(texts).toEqual(
    expect.arrayContaining(['0.150x', '85.00%', '$ 3,200', '-12.30%', '$\u00a03.20K', '+1,234,250.00%']),
  );
});

test.each([
  ['today', 0, 'Unlock Today'],
  ['tomorrow', 1, 'Unlock Tomorrow'],
  ['later', 12, 'Unlock in 12 days'],
])('an unlock %s', (_day, days, caption) => {
  const date = new Date();
  date.setDate(date.getDate() + days);
  // The 30 days contradict the date on purpose: the caption has to follow the date.
  const unlock = { nextUnlockTokens: 1, nextUnlockInDays: 30, nextUnlockDate: date.toISOString() };
  // Some supply figure must be present, or the whole supply block, button included, returns null.
  expect(read({ availableSupply: 1, ...unlock })).toContain(caption);
});

test('each part of the supply keeps its colour and its place in the bar', () => {
  const widths = (values: (number | undefined)[]) => {
    render(<ProgressChart values={values} />, {
      wrapper: ({ children }) => <Provider store={store}>{children}</Provider>,
    });
    // The first View is the track itself; the rest are the coloured parts in drawing order.
    const [, ...parts] = screen.UNSAFE_root.findAll(({ type }) => String(type) === 'View');
    return parts.map(({ props }) => {
      const { backgroundColor, width } = StyleSheet.flatten(props.style);
      return [backgroundColor, width];
    });
  };
  // The unlock lies behind and spans both shares, 60 + 6 = 66, so that 6 percent of it shows past
  // the circulating part.
  expect(widths([60, 6])).toEqual([
    ['#FFC123', '66%'],
    ['#0587FF', '60%'],
  ]);
  // An undefined share counts as 0 and draws no part.
  expect(widths([undefined, 4.2])).toEqual([['#FFC123', '4.2%']]);
});
