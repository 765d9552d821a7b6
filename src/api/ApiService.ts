import { accountCalls } from './calls/account';
import { coinDetailCalls } from './calls/coinDetail';
import { coinsCalls } from './calls/coins';
import { dropHuntingCalls } from './calls/dropHunting';
import { earnHubCalls } from './calls/earnHub';
import { fundraisingCalls } from './calls/fundraising';
import { fundsCalls } from './calls/funds';
import { homeCalls } from './calls/home';
import { launchpadsCalls } from './calls/launchpads';
import { newsCalls } from './calls/news';
import { portfolioManualCalls } from './calls/portfolioManual';
import { portfolioTrackerCalls } from './calls/portfolioTracker';
import { priceAlertsCalls } from './calls/priceAlerts';
import { unlocksCalls } from './calls/unlocks';
import { watchlistsCalls } from './calls/watchlists';

const calls = {
  ...accountCalls,
  ...coinDetailCalls,
  ...coinsCalls,
  ...dropHuntingCalls,
  ...earnHubCalls,
  ...fundraisingCalls,
  ...fundsCalls,
  ...homeCalls,
  ...launchpadsCalls,
  ...newsCalls,
  ...portfolioManualCalls,
  ...portfolioTrackerCalls,
  ...priceAlertsCalls,
  ...unlocksCalls,
  ...watchlistsCalls,
};

type Calls = typeof calls;

/** One method for each call of the service. None catches anything: the controllers decide what a failure means. */
// eslint-disable-next-line @typescript-eslint/no-empty-object-type -- gives the class below the calls' types
export interface ApiService extends Calls {}
export class ApiService {
  constructor() {
    Object.assign(this, calls);
  }
}

/** What a call takes: for controllers that hand their own arguments on. */
export type CallArguments<Name extends keyof ApiService> = Parameters<ApiService[Name]>;
