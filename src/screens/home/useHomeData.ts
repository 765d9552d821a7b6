import { useEffect, useState } from 'react';

import { CoinsController } from '@/controllers/CoinsController';
import { ContentCenterController } from '@/controllers/ContentCenterController';
import { MainController } from '@/controllers/MainController';
import { useController } from '@/controllers/useController';
import { EnumLanguage, EnumPeriod } from '@/core/enums';
import type { TCoinListItem } from '@/core/records';
import { RouteNames } from '@/core/routes';
import { useGetRAppDefaultLanding, useGetRAppLanguage, useRContentCenterResources } from '@/core/store';
import { useLoaded, useLoadedEarly } from '@/hooks/useLoaded';

/** Whoever comes back sooner finds what was there. */
const FRESH = { keepFor: 5000 };
const NEWS_SHOWN = 3;
/** The small lines come after the first figures, not together with them. */
const PRICES_LATER_MS = 1000;
const MEME_CATEGORY = 59;

/** What the first view shows, and how it is asked for. */
function useFirstView() {
  const coinsController = useController(CoinsController);
  const mainController = useController(MainController);
  // Settings of an old version hold none, and get English a moment after the start.
  const language = useGetRAppLanguage() ?? EnumLanguage.EN;

  return {
    market: ['home', () => coinsController.getHomeScreenData()],
    stories: [
      'home/stories',
      async () =>
        [...(await mainController.getStories(language))].sort(
          (a, b) => (a.priority ?? 0) - (b.priority ?? 0),
        ),
    ],
    widgets: ['mobile/v1/widgets', () => mainController.getMarketWidgets()],
  } as const;
}

/** When the app opens on the home screen, its data is on its way before anything is drawn. */
export function usePreloadedHome() {
  const isWanted = useGetRAppDefaultLanding() === RouteNames.TABS_HOME;
  const { market, stories, widgets } = useFirstView();
  useLoadedEarly(isWanted ? market[0] : undefined, market[1]);
  useLoadedEarly(isWanted ? stories[0] : undefined, stories[1]);
  useLoadedEarly(isWanted ? widgets[0] : undefined, widgets[1]);
}

/** Everything that the home screen loads. Each part comes, fails and is asked for again by itself. */
export function useHomeData() {
  const coinsController = useController(CoinsController);
  const contentController = useController(ContentCenterController);
  const firstView = useFirstView();
  const { selected: sources } = useRContentCenterResources();

  const market = useLoaded(firstView.market[0], firstView.market[1], FRESH);
  const stories = useLoaded(firstView.stories[0], firstView.stories[1], FRESH);
  const widgets = useLoaded(firstView.widgets[0], firstView.widgets[1]);
  const news = useLoaded(
    ['home/news', sources],
    async () => (await contentController.getNews({ limit: 10 })).data.slice(0, NEWS_SHOWN),
    FRESH,
  );
  const insights = useLoaded(
    'home/insights',
    async () => (await contentController.getNewsArticles({ limit: 10 })).data.slice(0, NEWS_SHOWN),
    FRESH,
  );
  const memes = useLoaded(
    market.data ? 'home/memes' : undefined,
    async () => (await coinsController.fetchCoinsList(MEMES)).data.map(withOwnChange),
    FRESH,
  );
  const keys = useLater(market.data?.coins.topRanked?.map(({ key }) => key));
  const prices = useLoaded(
    keys && ['home/prices', keys],
    async () => (await coinsController.loadCoinsHistoricalPrices(keys ?? [], 7)) ?? {},
    FRESH,
  );

  const refresh = () => {
    // The widgets change slowly, and their replies are large: only old ones are loaded again.
    widgets.renew();
    return Promise.all([market, stories, news, insights, memes, prices].map((part) => part.refresh()));
  };
  return { market, stories, news, insights, memes, widgets, prices, refresh };
}

const MEMES = {
  mode: 'gainers',
  page: 1,
  count: 5,
  orderBy: 'priceChange',
  orderDirection: 'DESC',
  period: EnumPeriod['24H'],
  rankTo: 1000,
  categoryIds: MEME_CATEGORY,
} as const;

const withOwnChange = (coin: TCoinListItem): TCoinListItem => ({
  ...coin,
  changePercent: coin.percentChange,
});

/** The keys, a moment after they have come. */
function useLater(keys: string[] | undefined) {
  const [settled, setSettled] = useState<string>();
  const text = keys?.length ? keys.join() : undefined;
  useEffect(() => {
    const timer = setTimeout(() => setSettled(text), PRICES_LATER_MS);
    return () => clearTimeout(timer);
  }, [text]);
  return settled?.split(',');
}
