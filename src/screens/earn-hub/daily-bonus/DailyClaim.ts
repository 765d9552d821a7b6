import { isInDoubt } from '@/controllers/doubt';
import { tellFailure } from '@/controllers/failures';
import type { GamificationController } from '@/controllers/GamificationController';
import type { TDailyBonus, TDailyBonusRefusal } from '@/core/records';
import { createListeners } from '@/platform/listeners';

import { afterClaim, canClaim, MAX_ATTEMPTS_TO_CLAIM_SPACESHIPS, SHORT_COOLDOWN_TIME } from './bonusRules';

type Service = Pick<
  GamificationController,
  'getRocketBalance' | 'getDailyBonus' | 'getGamificationDailyChallenge' | 'sendDailyBonus'
>;

/** Until when no answer is taken. `attempts` counts the wrong ones while there are some left. */
export type Cooldown = { until: number; attempts?: number };

type State = {
  bonus?: TDailyBonus;
  /** The last load of the bonus failed. */
  isFailed: boolean;
  isAbleToCollect: boolean;
  /** The address of the picture to answer. Without one no answer can be right. */
  dailyChallenge?: string;
  isLoadingChallenge: boolean;
  isLoadingSendDailyBonus: boolean;
  cooldown?: Cooldown;
};

/** The bonus of the day of one person, from its picture to the credited points. */
export class DailyClaim {
  private state: State = {
    isFailed: false,
    isAbleToCollect: false,
    isLoadingChallenge: false,
    isLoadingSendDailyBonus: false,
  };
  private readonly listeners = createListeners<void>();
  private newestLoad = 0;

  constructor(
    private readonly service: Service,
    private readonly isSignedIn: boolean,
  ) {}

  subscribe = this.listeners.add;

  getState = () => this.state;

  refresh = async () => {
    await Promise.all([this.loadBonus(), this.loadChallenge()]);
  };

  endCooldown = () => this.update({ cooldown: undefined });

  dropChallenge = () => this.update({ dailyChallenge: undefined });

  loadChallenge = async () => {
    if (!this.isSignedIn) return;
    this.update({ isLoadingChallenge: true });
    const dailyChallenge = await this.service.getGamificationDailyChallenge().catch(() => undefined);
    this.update({ dailyChallenge, isLoadingChallenge: false });
  };

  /** Answers the picture. Nothing else can be answered until this has ended and a new picture has come. */
  send = async (answer: number, onCredited: () => void) => {
    const { bonus, isLoadingSendDailyBonus, isLoadingChallenge } = this.state;
    if (!bonus || isLoadingSendDailyBonus || isLoadingChallenge) return;
    // Drops the reply of an earlier load, which doesn't know of this claim yet.
    this.newestLoad += 1;
    this.update({ isLoadingSendDailyBonus: true });

    let isCredited = false;
    let failure: unknown;
    try {
      isCredited = (await this.service.sendDailyBonus(answer)).result;
      this.update({ cooldown: undefined });
    } catch (error) {
      const cooldown = readCooldown(error);
      if (cooldown) this.update({ cooldown });
      else failure = error;
    }

    const newPicture = this.loadChallenge();
    // Asks the service what was credited: another day may have begun since the bonus was loaded.
    if (isCredited || failure) await this.loadBonus();
    if (isCredited && this.state.isAbleToCollect) this.keep(afterClaim(bonus, Date.now()));
    // The reply may have been lost on its way back, after the points were credited.
    if (isCredited || (isInDoubt(failure) && !this.state.isAbleToCollect)) onCredited();
    else if (failure) tellFailure(failure);
    if (failure) this.service.getRocketBalance().catch(() => {});
    await newPicture;
    this.update({ isLoadingSendDailyBonus: false });
  };

  private async loadBonus() {
    this.newestLoad += 1;
    const load = this.newestLoad;
    const bonus = await this.service.getDailyBonus().catch(() => undefined);
    if (load !== this.newestLoad) return;
    // Without amounts it is no reply of this service.
    const isFailed = !bonus?.rewards?.length;
    this.update({ isFailed });
    this.keep(isFailed ? this.state.bonus : bonus);
  }

  /** The day may have changed, even when nothing new has come. */
  private keep(bonus: TDailyBonus | undefined) {
    const isAbleToCollect = this.isSignedIn && bonus !== undefined && canClaim(bonus, Date.now());
    this.update({ bonus, isAbleToCollect });
  }

  private update(change: Partial<State>) {
    this.state = { ...this.state, ...change };
    this.listeners.notify();
  }
}

/** A refusal that says when there is another attempt; any other failure says nothing of the kind. */
function readCooldown(error: unknown): Cooldown | undefined {
  const { attempt, resetsAt } = readRefusal(error);
  if (resetsAt) return { until: resetsAt };
  if (!attempt || attempt >= MAX_ATTEMPTS_TO_CLAIM_SPACESHIPS) return undefined;
  return { until: Date.now() + SHORT_COOLDOWN_TIME * 1000, attempts: attempt };
}

function readRefusal(error: unknown): Partial<TDailyBonusRefusal> {
  try {
    return JSON.parse(error instanceof Error ? error.message : '') ?? {};
  } catch {
    return {};
  }
}
