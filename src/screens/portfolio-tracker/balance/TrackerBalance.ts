import { getUserNetworks } from '@/controllers/getUserNetworks';
import type { PortfolioTrackerController } from '@/controllers/PortfolioTrackerController';
import type { EnumNetworks } from '@/core/enums';
import type { TPortfolioTracker, TPortfolioTrackerBalance, TPortfolioTrackerWallet } from '@/core/records';
import { createListeners } from '@/platform/listeners';

import { mergeBalance, mergeObjects, replaceNetworks } from './mergeBalance';

/** The networks that could not be read, by wallet address. */
export type FailedWallets = Record<string, EnumNetworks[]>;

export type BalanceLoading = { index: number; max: number };

type State = {
  /** The portfolio and the wallets to which all the rest belongs. */
  question: string;
  /** What has been loaded so far; absent too when nothing could be loaded. */
  balance?: TPortfolioTrackerBalance;
  /** How far a load network by network has come. */
  balanceLoading?: BalanceLoading;
  isRefreshing: boolean;
  /** What the balance lacks. */
  failedWalletRequests?: FailedWallets;
  /** The last refresh failed: nothing is missing, but the balance is old. */
  isOutdated: boolean;
  /** What the balance lacks is being asked for again. */
  isRetrying: boolean;
};

type Requests = Pick<
  PortfolioTrackerController,
  'getPortfolioBalance' | 'getPortfolioBalanceAllWallets' | 'getPortfolioBalanceFailedRequests'
>;

/** The portfolio and its wallets as a text: when it changes, the balance is loaded anew. */
export const askOf = (portfolio: TPortfolioTracker | undefined) =>
  [portfolio?.id, ...(portfolio?.wallets ?? []).map(({ id }) => id)].join();

export const startOf = (question: string): State => ({
  question,
  balance: undefined,
  balanceLoading: { index: 0, max: 10 },
  isRefreshing: true,
  failedWalletRequests: undefined,
  isOutdated: false,
  isRetrying: false,
});

/** Whoever hasn't answered by then counts as failed. */
export const PATIENCE_MS = 60_000;

/** Networks answer by the dozen in a second. To draw each answer would hold up the screen, and nobody reads so fast. */
const STEP_MS = 500;

/**
 * What the wallets of the selected portfolio hold. The first time each network is asked on its own, so that something
 * shows as soon as one of them answers; later all are asked at once.
 */
export class TrackerBalance {
  /** As it was before anything was loaded. */
  private start: State;
  private state: State;
  private readonly listeners = createListeners<void>();
  /** Ends when the listeners are told of what has come since the last step. */
  private step?: ReturnType<typeof setTimeout>;
  private toldAt = 0;

  private wallets: TPortfolioTrackerWallet[] = [];
  private isAsked = false;
  /** Counts the loads: what arrives for an older one is dropped. */
  private newest = 0;

  constructor(
    private readonly requests: Requests,
    portfolio?: TPortfolioTracker,
  ) {
    this.state = this.start = startOf(askOf(portfolio));
  }

  subscribe = this.listeners.add;

  getState = () => this.state;

  /** Loads anew when another portfolio is selected, or other wallets are in it, as soon as that can be seen. */
  follow(portfolio: TPortfolioTracker | undefined, isOnScreen: boolean) {
    this.wallets = portfolio?.wallets ?? [];
    const question = askOf(portfolio);
    if (question !== this.state.question) {
      this.close();
      this.startOver(question);
    }
    if (isOnScreen && !this.isAsked) this.load();
  }

  refresh = () => {
    if (!this.state.isRefreshing) this.load();
  };

  /** Drops the replies that are still to come. */
  close = () => {
    this.newest += 1;
    this.isAsked = false;
  };

  /** Asks the networks that failed once more. What they hold takes the place of what is known of them. */
  retry = async (failed: FailedWallets = {}) => {
    const load = this.newest;
    const questions = Object.entries(failed);
    if (!questions.length || this.state.isRetrying) return;
    this.update({ failedWalletRequests: failed, isOutdated: false, isRetrying: true });
    const replies = await Promise.all(
      questions.map(async ([address, networks]) => {
        const replies = await inTime(
          this.requests.getPortfolioBalanceFailedRequests({ [address]: networks }),
        );
        return { address, networks, reply: replies?.[0] };
      }),
    );
    let { balance } = this.state;
    if (load !== this.newest || !balance) return;

    const stillFailed: FailedWallets = {};
    for (const { address, networks, reply } of replies) {
      if (reply) balance = replaceNetworks(balance, address, networks, reply);
      const missing = reply ? (reply.failedNetworks ?? []) : networks;
      if (missing.length) stillFailed[address] = missing;
    }
    this.update({ balance, failedWalletRequests: stillFailed, isRetrying: false });
  };

  private load() {
    this.isAsked = true;
    if (!this.wallets.length) return;
    this.newest += 1;
    if (this.state.balance) this.loadAtOnce(this.newest);
    else this.loadByNetwork(this.newest);
  }

  private async loadAtOnce(load: number) {
    this.update({ isRefreshing: true });
    const balance = await inTime(this.requests.getPortfolioBalanceAllWallets());
    if (load !== this.newest) return;
    this.update({ isRefreshing: false, isRetrying: false });
    if (!balance) {
      const all = this.wallets.map((wallet) => [wallet.address, getUserNetworks([wallet])]);
      return this.update({ failedWalletRequests: Object.fromEntries(all), isOutdated: true });
    }
    this.update({ balance, balanceLoading: undefined, failedWalletRequests: undefined, isOutdated: false });
    this.retry(balance.failedWalletRequests);
  }

  private loadByNetwork(load: number) {
    const { wallets } = this;
    const unanswered = new Set(getUserNetworks(wallets));
    let failed: FailedWallets = {};
    let isOver = false;
    this.startOver(this.state.question);

    const finish = () => {
      clearTimeout(patience);
      if (isOver || load !== this.newest) return;
      isOver = true;
      this.update({ balanceLoading: undefined, isRefreshing: false });
      const silent = [...unanswered].map((network) => walletsOn(network, wallets));
      // When nobody has answered, the whole load has to be repeated.
      if (this.state.balance) this.retry(mergeObjects(failed, ...silent));
    };
    const patience = setTimeout(finish, PATIENCE_MS);

    this.requests.getPortfolioBalance({
      onSuccess: ({ balance, network, index, networksCount }) => {
        if (isOver || load !== this.newest) return;
        unanswered.delete(network);
        failed = mergeObjects(failed, balance.failedWalletRequests);
        const isFirst = !this.state.balance;
        this.state = {
          ...this.state,
          balance: mergeBalance(this.state.balance, balance),
          balanceLoading: { index: index + 1, max: networksCount },
        };
        if (isFirst) this.tell();
        else this.step ??= setTimeout(this.tell, this.toldAt + STEP_MS - Date.now());
      },
      onFail: () => {},
      onFinally: (isLast) => isLast && finish(),
    });
  }

  private startOver(question: string) {
    if (this.state === this.start && this.state.question === question) return;
    this.state = this.start = startOf(question);
    this.tell();
  }

  private update(change: Partial<State>) {
    this.state = { ...this.state, ...change };
    this.tell();
  }

  private tell = () => {
    clearTimeout(this.step);
    this.step = undefined;
    this.toldAt = Date.now();
    this.listeners.notify();
  };
}

/** The wallets that have a place on a network, as a failure of each. */
const walletsOn = (network: EnumNetworks, wallets: TPortfolioTrackerWallet[]): FailedWallets =>
  Object.fromEntries(
    wallets
      .filter((wallet) => getUserNetworks([wallet]).includes(network))
      .map(({ address }) => [address, [network]]),
  );

/** The reply, or nothing when it fails or doesn't come. */
async function inTime<Reply>(request: Promise<Reply>): Promise<Reply | undefined> {
  let patience: ReturnType<typeof setTimeout> | undefined;
  const end = new Promise<undefined>((resolve) => {
    patience = setTimeout(resolve, PATIENCE_MS, undefined);
  });
  try {
    return await Promise.race([request, end]);
  } catch {
    return undefined;
  } finally {
    clearTimeout(patience);
  }
}
