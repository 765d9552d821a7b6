import { writeChartPage } from './writeChartPage';

const look = { isDark: true, background: '#0D1014', notice: 'Later' };

/** The settings that the page hands to the widget. */
const settingsOf = (page: string) => JSON.parse(/widget\((.*)\)/.exec(page)?.[1] ?? '');

test.each([
  ['ETH', 'BINANCE', 'BINANCE:ETHUSDT'],
  ['ETH', undefined, 'ETHUSDT'],
  ['USDT', undefined, 'USDTUSD'],
])('%s at %s is %s', (symbol, exchange, widgetSymbol) => {
  expect(settingsOf(writeChartPage({ symbol, exchange, ...look }))).toMatchObject({
    symbol: widgetSymbol,
    theme: 'dark',
  });
});

test('what the service names a coin stays a text', () => {
  const symbol = '"});alert(1)</script><script>alert(2)//';
  const page = writeChartPage({ symbol, ...look });
  expect(page).not.toContain('</script><script>alert');
  expect(settingsOf(page).symbol).toBe(`${symbol}USDT`);
});
