import { type Context, Hono } from 'hono';
import { bodyLimit } from 'hono/body-limit';
import { contextStorage } from 'hono/context-storage';
import { cors } from 'hono/cors';
import { HTTPException } from 'hono/http-exception';

import { accountRoutes } from './routes/account';
import { coinGroupRoutes } from './routes/coinGroups';
import { coinPageRoutes } from './routes/coinPage';
import { coinRoutes } from './routes/coins';
import { contentRoutes } from './routes/content';
import { dropHuntingRoutes } from './routes/dropHunting';
import { earnHubRoutes } from './routes/earnHub';
import { earnSiteRoutes } from './routes/earnSite';
import { fundraisingRoutes } from './routes/fundraising';
import { fundRoutes } from './routes/funds';
import { homeRoutes } from './routes/home';
import { launchpadRoutes } from './routes/launchpads';
import { launchpoolRoutes } from './routes/launchpools';
import { localeRoutes } from './routes/locale';
import { manualPortfolioRoutes } from './routes/manualPortfolios';
import { messengerRoutes } from './routes/messenger';
import { notificationSettingsRoutes } from './routes/notificationSettings';
import { pictureRoutes } from './routes/pictures';
import { priceAlertRoutes } from './routes/priceAlerts';
import { siteRoutes } from './routes/site';
import { trackerPortfolioRoutes } from './routes/trackerPortfolios';
import { unlockRoutes } from './routes/unlocks';
import { watchlistRoutes } from './routes/watchlists';
import { NotKeptError } from './users/accounts';
import { serveWebApp } from './webApp';

/** The service's REST API, the same at the production and at the test address. */
const areas = [
  homeRoutes,
  localeRoutes,
  coinRoutes,
  // Before the page of a coin: its path has the coin's key where these have a fixed word.
  launchpoolRoutes,
  coinPageRoutes,
  unlockRoutes,
  fundRoutes,
  fundraisingRoutes,
  coinGroupRoutes,
  launchpadRoutes,
  contentRoutes,
  accountRoutes,
  notificationSettingsRoutes,
  watchlistRoutes,
  priceAlertRoutes,
  trackerPortfolioRoutes,
  manualPortfolioRoutes,
  dropHuntingRoutes,
  earnHubRoutes,
];
const addresses = ['/api', '/tstapi'];

/** In bytes; the longest note and the largest filter stay far below it. */
const LARGEST_BODY = 1_000_000;

/** The app under development comes from another port. No web site from elsewhere reads what is kept here. */
const isOfThisMachine = (origin: string) => /^https?:\/\/(localhost|127\.0\.0\.1)(:\d+)?$/.test(origin);

const tooLarge = (c: Context) => {
  // Nobody reads the rest of it, so this connection is good for no other request.
  c.header('connection', 'close');
  throw new HTTPException(413, { message: 'The body is too large' });
};

export function createApp(webFolder = process.env.OVALIX_WEB_DIR || 'dist/web') {
  const app = new Hono({ strict: false });

  app.use(contextStorage());
  app.use(bodyLimit({ maxSize: LARGEST_BODY, onError: tooLarge }));
  app.use(
    cors({
      origin: (origin) => (isOfThisMachine(origin) ? origin : null),
      allowHeaders: ['authorization', 'content-type', 'x-mobile-platform'],
      allowMethods: ['GET', 'POST', 'PUT', 'PATCH', 'DELETE'],
      maxAge: 86400,
    }),
  );
  app.onError((error, c) => {
    if (error instanceof HTTPException && error.res) return error.getResponse();
    const statusCode =
      error instanceof HTTPException ? error.status : error instanceof NotKeptError ? 507 : 500;
    if (statusCode >= 500) console.error(error);
    return c.json(
      { statusCode, message: statusCode === 500 ? 'Internal server error' : error.message },
      statusCode,
    );
  });
  app.notFound((c) => c.json({ statusCode: 404, message: `Cannot ${c.req.method} ${c.req.path}` }, 404));

  for (const address of addresses) {
    for (const routes of areas) app.route(address, routes);
    app.all(`${address}/*`, (c) => c.notFound());
  }
  app.route('/pictures', pictureRoutes);
  app.route('/', siteRoutes);
  app.route('/', earnSiteRoutes);
  app.route('/', messengerRoutes);
  app.get('*', serveWebApp(webFolder));
  return app;
}
