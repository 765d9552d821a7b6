import { Hono } from 'hono';

import { EnumNetworks } from '@/core/enums';
import type { TPortfolioTracker, TPortfolioTrackerBalance, TPortfolioTrackerWallet } from '@/core/records';

import { nextId } from '../users/accounts';
import { failingNetworks, waitForChains } from '../users/chains';
import { priceOf } from '../users/coinPrices';
import { toManualPortfolio } from '../users/manualPortfolio';
import { transfersOf } from '../users/transfers';
import { explorerOf, holdingsOf, homeOf, isSameAddress, toWallet, walletInfoOf } from '../users/wallets';
import { badWallet, failure, findById, listOf, readBody, remove, signedIn, textOf } from './requests';

const NAME_LENGTH = 24;

const networksOf = (text: string | undefined) => {
  const names = listOf(text);
  return Object.values(EnumNetworks).filter((network) => names.includes(network));
};

export const trackerPortfolioRoutes = new Hono()
  .get('/v0/user/portfolios', signedIn, (c) => {
    const { trackers, manuals } = c.get('account');
    return c.json({ tracker: trackers, manual: manuals.map((book) => toManualPortfolio(book, priceOf)) });
  })
  .post('/v0/portfolio', signedIn, async (c) => {
    const body = await readBody(c.req);
    const portfolio: TPortfolioTracker = {
      id: nextId(),
      name: textOf(body, 'name', NAME_LENGTH),
      color: textOf(body, 'color', 9),
      wallets: [],
    };
    c.get('account').trackers.unshift(portfolio);
    return c.json(portfolio, 201);
  })
  .put('/v0/portfolio', signedIn, async (c) => {
    const body = await readBody(c.req);
    const portfolio = findById(c.get('account').trackers, body.portfolioId, 'Portfolio');
    portfolio.name = textOf(body, 'name', NAME_LENGTH);
    portfolio.color = textOf(body, 'color', 9);
    return c.json(portfolio);
  })
  .delete('/v0/portfolio', signedIn, async (c) => {
    const { trackers } = c.get('account');
    remove(trackers, findById(trackers, (await readBody(c.req)).portfolioId, 'Portfolio'));
    return c.json({ success: true });
  })
  .post('/v0/portfolio/wallet', signedIn, async (c) => {
    const body = await readBody(c.req);
    const { trackers } = c.get('account');
    const portfolio = findById(trackers, body.portfolioId, 'Portfolio');
    const address = textOf(body, 'address', 100).trim();
    const isIt = (wallet: TPortfolioTrackerWallet) => isSameAddress(wallet.address, address);
    if (portfolio.wallets.some(isIt)) {
      throw failure(400, 'This wallet is in the portfolio already');
    }
    // A wallet has one id, in however many portfolios it stands.
    const wallet = trackers.flatMap(({ wallets }) => wallets).find(isIt) ?? toWallet(nextId(), address);
    if (!wallet) throw badWallet();
    portfolio.wallets.push(wallet);
    return c.json(portfolio, 201);
  })
  .delete('/v0/portfolio/wallet', signedIn, async (c) => {
    const body = await readBody(c.req);
    const portfolio = findById(c.get('account').trackers, body.portfolioId, 'Portfolio');
    remove(portfolio.wallets, findById(portfolio.wallets, body.walletId, 'Wallet'));
    return c.json(portfolio);
  })
  .get('/v0/portfolio/balance', signedIn, async (c) => {
    const { wallets } = findById(c.get('account').trackers, c.req.query('id'), 'Portfolio');
    const networks = networksOf(c.req.query('network'));
    const balance: Required<TPortfolioTrackerBalance> = {
      totalBalanceUSD: 0,
      wallets: {},
      walletsInfo: {},
      failedWalletRequests: {},
    };
    await waitForChains(networks);
    for (const { address } of wallets) {
      const failed = failingNetworks(address, networks);
      if (failed.length) balance.failedWalletRequests[address] = failed;
      const holdings = networks
        .filter((network) => !failed.includes(network))
        .flatMap((network) => holdingsOf(address, network));
      if (holdings.length === 0) continue;
      const info = walletInfoOf(holdings);
      balance.wallets[address] = holdings;
      balance.walletsInfo[address] = info;
      balance.totalBalanceUSD += info.balanceUSD;
    }
    return c.json(balance);
  })
  .get('/v0/portfolio/balance/:wallet', signedIn, async (c) => {
    const address = c.req.param('wallet');
    const networks = networksOf(c.req.query('networks'));
    await waitForChains(networks);
    const failedNetworks = failingNetworks(address, networks, { isRepeated: true });
    const holdings = networks
      .filter((network) => !failedNetworks.includes(network))
      .flatMap((network) => holdingsOf(address, network));
    return c.json({ result: holdings, walletInfo: walletInfoOf(holdings), failedNetworks });
  })
  .get('/v0/portfolio/history/:wallet/transactions', signedIn, (c) => {
    const address = c.req.param('wallet');
    const networks = networksOf(c.req.query('network'));
    const others = c
      .get('account')
      .trackers.flatMap(({ wallets }) => wallets)
      .filter((wallet) => wallet.address !== address && wallet.network === homeOf(address))
      .map((wallet) => wallet.address);
    return c.json({
      transactions: networks.flatMap((network) => transfersOf(address, network, others)),
      transactionsExplorerUrl: Object.fromEntries(networks.map((network) => [network, explorerOf(network)])),
    });
  });
