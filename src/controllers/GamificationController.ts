import type { UnknownAction } from '@reduxjs/toolkit';

import { analyticsLogEvent, EnumAnalyticsEventType } from '@/core/analytics';
import { LIMIT_GAMIFICATION_ITEMS } from '@/core/constants';
import type { RewardsSortBy } from '@/core/enums';
import type { TGamificationPage } from '@/core/records';
import {
  actionResetGamificationData,
  actionSetMissionsData,
  actionSetMyShopItems,
  actionSetRocketBalance,
  actionSetShopItemsData,
} from '@/core/store';

import { alertAndRethrow } from './failures';
import { UserDataController } from './UserDataController';

/** The Earn hub: points, the daily bonus, the reward shop and the missions. */
export class GamificationController extends UserDataController {
  async getRocketBalance() {
    await alertAndRethrow(async () => {
      const token = this.getToken();
      const { data } = await this.api.getRocketBalance(token);
      if (typeof data === 'number') this.dispatchFor(token, actionSetRocketBalance(data));
    });
  }

  getDailyBonus() {
    return this.api.getDailyBonus(this.getToken());
  }

  /** The address of the picture that the user has to answer. */
  getGamificationDailyChallenge() {
    return alertAndRethrow(async () => (await this.api.getGamificationDailyChallenge(this.getToken())).data);
  }

  /** A refusal reaches the caller as it is: it says how many attempts are left and when there are new ones. */
  async sendDailyBonus(challengeSolution: number) {
    const { rocketBalance, myShopItemsData } = this.getState().gamification;
    const reply = await this.api.sendDailyBonus(this.getToken(), challengeSolution);
    const isRepeated = rocketBalance !== 0 || myShopItemsData.total !== 0;
    analyticsLogEvent(EnumAnalyticsEventType.GAMIFICATION_COLLECT_SPACESHIP_DAILY, [
      isRepeated ? 'repeated' : 'first',
    ]);
    return reply;
  }

  async getShopItems(query: { skip: number; sortBy?: RewardsSortBy }) {
    await this.loadPage(
      (token, paging) => this.api.getShopItems(token, { ...query, ...paging }),
      actionSetShopItemsData,
    );
  }

  async getMyShopItems({ skip }: { skip: number }) {
    await this.loadPage(
      (token, paging) => this.api.getMyShopItems(token, { skip, ...paging }),
      actionSetMyShopItems,
    );
  }

  async getMissionsHistory(query: { skip: number; sortBy: RewardsSortBy }) {
    await this.loadPage(
      (token, paging) => this.api.getMissionsHistory(token, { ...query, ...paging }),
      actionSetMissionsData,
    );
  }

  /** The codes or raffle tickets that the user holds of a reward, which goes by its slug. */
  getShopItemReward(slug: string) {
    return this.api.getShopItemReward(this.getToken(), slug);
  }

  getMyShopItemById(slug: string) {
    return this.api.getShopItemById(this.getToken(), slug);
  }

  resetGamificationData() {
    this.dispatch(actionResetGamificationData());
  }

  /** Pages add up in the store, so one in the language of before would stay between the others. */
  private async loadPage<Item>(
    request: (
      token: string | undefined,
      paging: { lang?: string; limit: number },
    ) => Promise<TGamificationPage<Item>>,
    toAction: (page: TGamificationPage<Item>) => UnknownAction,
  ) {
    await alertAndRethrow(async () => {
      const token = this.getToken();
      const lang = this.getState().app.language;
      const page = await request(token, { lang, limit: LIMIT_GAMIFICATION_ITEMS });
      if (lang === this.getState().app.language) this.dispatchFor(token, toAction(page));
    });
  }
}
