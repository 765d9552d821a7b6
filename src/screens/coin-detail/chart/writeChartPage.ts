const CONTAINER = 'tradingview_b029d';

interface ChartPage {
  symbol: string;
  exchange?: string;
  isDark: boolean;
  background: string;
  /** Shown in place of a chart that can't be reached. */
  notice: string;
}

/** The page that draws the coin's chart with the charting service's own widget. */
export function writeChartPage({ symbol, exchange, isDark, background, notice }: ChartPage): string {
  const settings = {
    autosize: true,
    symbol: findWidgetSymbol(symbol, exchange),
    interval: 'D',
    timezone: 'Etc/UTC',
    theme: isDark ? 'dark' : 'light',
    style: '1',
    locale: 'en',
    toolbar_bg: '#f1f3f6',
    enable_publishing: false,
    allow_symbol_change: false,
    container_id: CONTAINER,
    hide_side_toolbar: true,
    save_image: false,
  };

  return `<!doctype html>
<html>
<head>
<meta charset="utf-8">
<meta name="viewport" content="width=device-width, initial-scale=1, maximum-scale=1">
<style>
html, body { height: 100%; margin: 0; }
body { overflow: hidden; background: ${background}; color: #778899; font: 14px/1.5 system-ui, sans-serif; }
.widget { display: flex; flex-direction: column; height: 100%; }
.chart { position: relative; flex: 1; }
#${CONTAINER} { position: absolute; inset: 0; }
/* It lies behind the chart, and waits for a slow connection. */
.notice { position: absolute; inset: 0; display: grid; place-content: center; opacity: 0; animation: show 0.3s 10s forwards; }
.failed .notice { animation-delay: 0s; }
@keyframes show { to { opacity: 1; } }
.copyright { padding: 8px 16px; font-size: 12px; text-align: center; }
a { color: #0587ff; text-decoration: none; }
</style>
</head>
<body>
<div class="widget">
<div class="chart"><div class="notice" role="status"></div><div id="${CONTAINER}"></div></div>
<div class="copyright"><a href="https://www.tradingview.com/symbols/BTCUSDT/?exchange=BINANCE" rel="noopener" target="_blank">BTCUSDT Chart</a> by TradingView</div>
</div>
<script>document.querySelector('.notice').textContent = ${toScript(notice)};</script>
<script src="https://s3.tradingview.com/tv.js" onerror="document.body.className = 'failed'"></script>
<script>if (window.TradingView) new TradingView.widget(${toScript(settings)});</script>
</body>
</html>`;
}

function findWidgetSymbol(symbol: string, exchange?: string) {
  const pair = symbol === 'USDT' ? 'USDTUSD' : `${symbol}USDT`;
  return exchange ? `${exchange}:${pair}` : pair;
}

/** The service names coins and exchanges: as JSON without "<" they can't end the script that they stand in. */
const toScript = (value: unknown) => JSON.stringify(value).replaceAll('<', '\\u003c');
