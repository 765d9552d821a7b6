import { analyticsLogEvent, EnumAnalyticsEventType } from '@/core/analytics';
import { actionSetAppLanguage, actionSetUserToken, reset, store } from '@/core/store';

import { Container } from './container';
import { GamificationController } from './GamificationController';
import { startLocalService } from './testing/localService';

jest.mock('@/platform/alert');
jest.mock('@/core/analytics', () => ({
  ...jest.requireActual('@/core/analytics'),
  analyticsLogEvent: jest.fn(),
}));

let service: Awaited<ReturnType<typeof startLocalService>>;
let earnHub: GamificationController;

beforeAll(async () => {
  service = await startLocalService();
});
afterAll(() => service.close());

beforeEach(async () => {
  jest.clearAllMocks();
  store.dispatch(reset());
  store.dispatch(actionSetAppLanguage('en'));
  store.dispatch(actionSetUserToken(await service.newUser()));
  earnHub = new Container().get(GamificationController);
  earnHub.resetGamificationData();
});

/** Looks where the ring of the challenge's picture is. */
async function solveChallenge() {
  const picture = await (await fetch((await earnHub.getGamificationDailyChallenge()) ?? '')).text();
  return Number(picture.match(/cx="(\d+)" cy="24" r="18"/)?.[1]);
}

test('the right answer credits the points of the day, once a day', async () => {
  expect((await earnHub.getDailyBonus()).daily).toEqual({ chain: 0 });
  expect(await earnHub.sendDailyBonus(await solveChallenge())).toEqual({ result: true });
  expect(jest.mocked(analyticsLogEvent).mock.calls).toEqual([
    [EnumAnalyticsEventType.GAMIFICATION_COLLECT_SPACESHIP_DAILY, ['first']],
  ]);

  await earnHub.getRocketBalance();
  await earnHub.getMissionsHistory({ skip: 0, sortBy: 'newest' });
  expect(store.getState().gamification).toMatchObject({
    rocketBalance: 10,
    missionsData: { total: 1, limit: 12, data: [{ sum: 10 }] },
  });
  expect(service.sent.at(-1)?.call).toBe(
    'GET v0/gamification/history?skip=0&sortBy=newest&lang=en&limit=12&type=missions',
  );
  await expect(earnHub.sendDailyBonus(await solveChallenge())).rejects.toMatchObject({ name: '400' });
});

test('a wrong answer reaches the caller with the attempts, and the third one with the end of the lock', async () => {
  const refusals = [];
  for (let attempt = 1; attempt <= 3; attempt++) {
    const wrong = (await solveChallenge()) + 20;
    const refusal = await earnHub.sendDailyBonus(wrong).catch((error: Error) => error.message);
    refusals.push(JSON.parse(String(refusal)));
  }
  expect(refusals).toMatchObject([{ attempt: 1 }, { attempt: 2 }, { attempt: 3 }]);
  expect(refusals[1].resetsAt).toBeUndefined();
  expect(refusals[2].resetsAt).toBeGreaterThan(Date.now());
});

test('whoever opens the hub during a claim finds it done, and its picture untouched', async () => {
  const solution = await solveChallenge();
  const slow = service.hold('POST v0/gamification/daily/reward');
  const claiming = earnHub.sendDailyBonus(solution);
  await slow.arrived;
  const [bonus, first, second] = [
    earnHub.getDailyBonus(),
    earnHub.getGamificationDailyChallenge(),
    earnHub.getGamificationDailyChallenge(),
  ];
  slow.letGo();
  expect(await claiming).toEqual({ result: true });
  expect((await bonus).daily?.chain).toBe(1);
  expect(await first).toBe(await second);
});

test('a page in the language of before is dropped', async () => {
  const page = { data: [{ id: 1, title: 'Old' }], total: 1, limit: 12, skip: 0 };
  const slow = service.hold('GET v0/gamification/history', page);
  const loading = earnHub.getMissionsHistory({ skip: 0, sortBy: 'newest' });
  await slow.arrived;
  store.dispatch(actionSetAppLanguage('ru'));
  slow.letGo();
  await loading;
  expect(store.getState().gamification.missionsData.data).toEqual([]);
});

test('an older reply counts until a newer one has come', async () => {
  const page = (title: string) => ({ data: [{ id: 1, title }], total: 1, limit: 12, skip: 0 });
  const call = 'GET v0/gamification/history';
  const shown: unknown[] = [];
  const load = async (reply?: object) => {
    const held = service.hold(call, reply);
    const end = earnHub.getMissionsHistory({ skip: 0 }).catch(() => {});
    await held.arrived;
    return async () => {
      held.letGo();
      await end;
      shown.push(store.getState().gamification.missionsData.data[0]?.title);
    };
  };
  const [first, second, third, failing] = [
    await load(page('first')),
    await load(page('second')),
    await load(page('third')),
    await load({ data: null }),
  ];
  for (const arrive of [failing, second, first, third]) await arrive();
  expect(shown).toEqual([undefined, 'second', 'second', 'third']);
});

test('a ticket counts without a code, and who holds none may still have won', async () => {
  const holdings = [{ rewards: [{ data: null }] }, { isWinner: true }];
  const read = [];
  for (const holding of holdings) {
    service.answer('GET v0/gamification/write-offs/raffle/rewards', 200, holding);
    read.push(await earnHub.getShopItemReward('raffle'));
  }
  expect(read).toEqual([{ rewards: [{}] }, { isWinner: true, rewards: [] }]);
});
