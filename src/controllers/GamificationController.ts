import type { UnknownAction } from '@reduxjs/toolkit';

import { analyticsLogEvent, EnumAnalyticsEventType } from '@/core/analytics';
import { LIMIT_GAMIFICATION_ITEMS } from '@/core/constants';
import type { RewardsSortBy } from '@/core/enums';
import type { TEarnHubListQuery, TGamificationPage } from '@/core/records';
import {
  actionResetGamificationData,
  actionSetMissionsData,
  actionSetMyShopItems,
  actionSetRocketBalance,
  actionSetShopItemsData,
} from '@/core/store';

import { UserDataController } from './UserDataController';

type PageQuery = {
  skip: number;
  sortBy?: RewardsSortBy;
  /** The first page replaces all that the store has. */
  isAnew?: boolean;
};

/** The Earn hub: points, the daily bonus, the reward shop and the missions. The screens say what couldn't be loaded. */
export class GamificationController extends UserDataController {
  private claim?: { token?: string; end: Promise<unknown> };
  private challenge?: { token?: string; address: Promise<string | undefined> };
  private requests = 0;
  private readonly newestReplies = new Map<string, number>();

  async getRocketBalance() {
    await this.endOfClaim();
    const isNewest = this.begin('balance');
    const token = this.getToken();
    const balance = await this.api.getRocketBalance(token);
    if (isNewest()) this.dispatchFor(token, actionSetRocketBalance(balance));
  }

  async getDailyBonus() {
    await this.endOfClaim();
    return this.api.getDailyBonus(this.getToken());
  }

  /**
   * The address of the picture with the daily challenge. Each request may make the last picture invalid, so all who ask
   * before the reply has come share one.
   */
  async getGamificationDailyChallenge() {
    const token = this.getToken();
    if (this.challenge?.token !== token) this.challenge = undefined;
    this.challenge ??= { token, address: this.askForChallenge() };
    const asked = this.challenge;
    try {
      return await asked.address;
    } finally {
      if (this.challenge === asked) this.challenge = undefined;
    }
  }

  /** A refusal reaches the caller as it is: it says how many attempts are left and when there are new ones. */
  async sendDailyBonus(challengeSolution: number) {
    const { rocketBalance, myShopItemsData } = this.getState().gamification;
    const token = this.getToken();
    const answer = this.api.sendDailyBonus(token, challengeSolution);
    this.claim = { token, end: answer.catch(() => {}) };
    const reply = await answer;
    const isRepeated = rocketBalance !== 0 || myShopItemsData.total !== 0;
    analyticsLogEvent(EnumAnalyticsEventType.GAMIFICATION_COLLECT_SPACESHIP_DAILY, [
      isRepeated ? 'repeated' : 'first',
    ]);
    return reply;
  }

  async getShopItems(query: PageQuery) {
    await this.loadPage(
      'shop',
      query,
      (token, paging) => this.api.getShopItems(token, paging),
      actionSetShopItemsData,
    );
  }

  async getMyShopItems(query: PageQuery) {
    await this.loadPage(
      'own',
      query,
      (token, paging) => this.api.getMyShopItems(token, paging),
      actionSetMyShopItems,
    );
  }

  async getMissionsHistory(query: PageQuery) {
    await this.loadPage(
      'missions',
      query,
      (token, paging) => this.api.getMissionsHistory(token, paging),
      actionSetMissionsData,
    );
  }

  /** The codes or raffle tickets that the user has of the reward with this slug. */
  getShopItemReward(slug: string) {
    return this.api.getShopItemReward(this.getToken(), slug);
  }

  getMyShopItemById(slug: string) {
    return this.api.getShopItemById(this.getToken(), slug, this.getState().app.language);
  }

  resetGamificationData() {
    this.dispatch(actionResetGamificationData());
  }

  /**
   * What a claim changes may be asked for only after its end: else the same bonus would be offered again, and a new
   * picture would make the answer that is on its way wrong.
   */
  private async endOfClaim() {
    if (this.claim?.token === this.getToken()) await this.claim?.end;
  }

  private async askForChallenge() {
    await this.endOfClaim();
    return (await this.api.getGamificationDailyChallenge(this.getToken())).data;
  }

  /**
   * Counts a request. The returned function is called with the reply, and tells whether it is the newest so far: an
   * older one would bring back old data.
   */
  private begin(name: string) {
    this.requests += 1;
    const request = this.requests;
    return () => {
      const isNewest = request > (this.newestReplies.get(name) ?? 0);
      if (isNewest) this.newestReplies.set(name, request);
      return isNewest;
    };
  }

  /** The store puts the pages together, so one in the previous language is dropped. */
  private async loadPage<Item>(
    name: string,
    { isAnew, ...query }: PageQuery,
    request: (token: string | undefined, query: TEarnHubListQuery) => Promise<TGamificationPage<Item>>,
    toAction: (page: TGamificationPage<Item> & { isAnew?: boolean }) => UnknownAction,
  ) {
    const isNewest = this.begin(`${name} ${query.skip}`);
    const token = this.getToken();
    const lang = this.getState().app.language;
    const asked = { ...query, lang, limit: LIMIT_GAMIFICATION_ITEMS };
    const page = await request(token, asked);
    if (lang !== this.getState().app.language || !isNewest()) return;
    // The request supplies what the reply leaves out.
    this.dispatchFor(token, toAction({ ...asked, ...page, isAnew }));
  }
}
