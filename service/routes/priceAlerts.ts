import { Hono } from 'hono';

import { AlertTypesEnum, EnumCurrency } from '@/core/enums';
import type { TPriceAlertBody, TPriceAlertTicker } from '@/core/records';

import { market } from '../data/live';
import { tickersOf } from '../data/tickers';
import { newAlert, withCoin } from '../users/alertText';
import {
  type Body,
  failure,
  findById,
  numberOf,
  oneOf,
  optionalTextOf,
  readBody,
  remove,
  signedIn,
  textOf,
} from './requests';

const optionalNumberOf = (body: Body, name: string) =>
  body[name] === undefined || body[name] === null ? null : numberOf(body, name);

function alertOf(body: Body): TPriceAlertBody {
  return {
    coinKey: textOf(body, 'coinKey'),
    alertType: oneOf(body, 'alertType', Object.values(AlertTypesEnum)),
    deliveryTg: body.deliveryTg === true,
    deliveryMail: body.deliveryMail === true,
    deliveryPush: body.deliveryPush === true,
    value1: optionalNumberOf(body, 'value1'),
    value2: optionalNumberOf(body, 'value2'),
    currency: oneOf(body, 'currency', Object.values(EnumCurrency)),
    comment: optionalTextOf(body, 'comment', 20_000),
    deliveryFreq: body.deliveryFreq ? oneOf(body, 'deliveryFreq', ['RECURRING', 'ONCE']) : undefined,
    tickerId: optionalNumberOf(body, 'tickerId') ?? undefined,
    exchangeKey: optionalTextOf(body, 'exchangeKey'),
  };
}

const unknownCoin = () => failure(400, 'This coin is not known');

/** The pairs whose price an alert can watch. */
function pairsOf(coinKey = '') {
  const coin = market().coin(coinKey);
  return coin ? tickersOf(market(), coin, 'spot') : [];
}

export const priceAlertRoutes = new Hono()
  .get('/v0/user/alerts', signedIn, (c) => c.json({ data: c.get('account').alerts }))
  .post('/v0/user/alerts', signedIn, async (c) => {
    const alert = newAlert(alertOf(await readBody(c.req)));
    if (!alert) throw unknownCoin();
    c.get('account').alerts.push(alert);
    return c.json({ data: alert }, 201);
  })
  .patch('/v0/user/alerts/:id', signedIn, async (c) => {
    const { alerts } = c.get('account');
    const alert = findById(alerts, c.req.param('id'), 'Alert');
    const body = await readBody(c.req);
    const isActive = typeof body.isActive === 'boolean' ? body.isActive : alert.isActive;
    const changes = withCoin(alertOf({ ...alert, ...body }));
    if (!changes) throw unknownCoin();
    const changed = { ...alert, ...changes, isActive };
    alerts[alerts.indexOf(alert)] = changed;
    return c.json(changed);
  })
  .delete('/v0/user/alerts/:id', signedIn, (c) => {
    const { alerts } = c.get('account');
    remove(alerts, findById(alerts, c.req.param('id'), 'Alert'));
    return c.json({ data: true });
  })
  .get('/mobile/v1/user/alerts/exchanges', signedIn, (c) => {
    const names = new Map(
      pairsOf(c.req.query('coinKey')).map(({ exchange }) => [exchange.slug, exchange.name]),
    );
    return c.json({ data: [...names].map(([key, name]) => ({ key, name })) });
  })
  .get('/mobile/v1/user/alerts/tickers', signedIn, (c) => {
    const { coinKey = '', exchangeKey } = c.req.query();
    const data: TPriceAlertTicker[] = pairsOf(coinKey)
      .filter(({ exchange }) => exchange.slug === exchangeKey)
      .map(({ id, quote, last }) => ({
        id,
        baseSymbol: market().coin(coinKey)?.symbol ?? '',
        quoteSymbol: quote.symbol,
        last,
        to: quote.symbol,
      }));
    return c.json({ data });
  });
