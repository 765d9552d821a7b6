import { NoReply } from '@/api';
import { showAlert } from '@/platform/alert';

import { DailyClaim } from './DailyClaim';

jest.mock('@/platform/alert');

const rewards = [10, 20, 30, 40, 50, 60, 100];
const claimable = { rewards, daily: { chain: 3, endDay: '2026-03-04T23:59:00Z' } };

const service = {
  getRocketBalance: jest.fn(async () => {}),
  getDailyBonus: jest.fn(async () => claimable),
  getGamificationDailyChallenge: jest.fn(async (): Promise<string | undefined> => 'picture'),
  sendDailyBonus: jest.fn(async () => ({ result: true })),
};
const onCredited = jest.fn();

beforeEach(() => {
  jest.clearAllMocks();
  jest.useFakeTimers({ now: Date.parse('2026-03-05T00:00:30Z') });
});
afterEach(() => jest.useRealTimers());

async function openClaim() {
  const claim = new DailyClaim(service, true);
  await claim.refresh();
  expect(claim.getState()).toMatchObject({ isAbleToCollect: true, dailyChallenge: 'picture' });
  return claim;
}

/** Holds the next reply back. */
function hold<Reply>(call: jest.Mock<Promise<Reply>, []>) {
  let answer: (reply: Reply) => void = () => {};
  call.mockImplementationOnce(() => new Promise((resolve) => (answer = resolve)));
  return (reply: Reply) => answer(reply);
}

const refuse = (body: object | string) =>
  service.sendDailyBonus.mockRejectedValueOnce(
    new Error(typeof body === 'string' ? body : JSON.stringify(body)),
  );

test('a bonus is claimed once, however often it is sent and whatever comes late', async () => {
  const claim = await openClaim();
  const answerOldLoad = hold(service.getDailyBonus);
  const loading = claim.refresh();
  await jest.advanceTimersByTimeAsync(0);
  const answerClaim = hold(service.sendDailyBonus);
  const claiming = Promise.all([claim.send(80, onCredited), claim.send(81, onCredited)]);
  answerClaim({ result: true });
  await claiming;
  answerOldLoad(claimable);
  await loading;

  expect(service.sendDailyBonus.mock.calls).toEqual([[80]]);
  expect(onCredited).toHaveBeenCalledTimes(1);
  expect(claim.getState()).toMatchObject({
    isAbleToCollect: false,
    isLoadingSendDailyBonus: false,
    bonus: { rewards, daily: { chain: 4 } },
  });

  jest.setSystemTime(Date.parse('2026-03-06T00:00:00Z'));
  service.getDailyBonus.mockRejectedValueOnce(new Error('offline'));
  await claim.refresh();
  expect(claim.getState().isAbleToCollect).toBe(true);
});

test('after a night with the bonus open, the result is what the service says', async () => {
  const claim = await openClaim();
  const endDay = '2026-03-06T00:00:10Z';
  jest.setSystemTime(Date.parse(endDay));
  // The day between was claimed on another phone.
  const claimed = { rewards, daily: { chain: 5, endDay } };
  service.getDailyBonus.mockResolvedValueOnce(claimed);
  await claim.send(80, onCredited);
  expect(onCredited).toHaveBeenCalledTimes(1);
  expect(claim.getState()).toMatchObject({ isAbleToCollect: false, bonus: claimed });
});

test.each([
  ['a wrong answer', { attempt: 2 }, { attempts: 2, until: Date.parse('2026-03-05T00:00:35Z') }, 0],
  ['the last wrong answer', { attempt: 3, resetsAt: 1_800_000_000_000 }, { until: 1_800_000_000_000 }, 0],
  ['a refusal without another attempt', { attempt: 3, message: 'No' }, undefined, 1],
  ['a broken service', 'not JSON', undefined, 1],
])('%s leaves the bonus to be claimed', async (_name, body, cooldown, alerts) => {
  const claim = await openClaim();
  refuse(body);
  await claim.send(80, onCredited);
  await jest.advanceTimersByTimeAsync(0);
  expect(claim.getState()).toMatchObject({ isAbleToCollect: true, isLoadingSendDailyBonus: false });
  expect(claim.getState().cooldown).toEqual(cooldown);
  expect(showAlert).toHaveBeenCalledTimes(alerts);
  expect(service.getGamificationDailyChallenge).toHaveBeenCalledTimes(2);
  expect(onCredited).not.toHaveBeenCalled();
});

test('a refused answer is no claim, and of a lost reply the bonus itself tells', async () => {
  const claim = await openClaim();
  service.sendDailyBonus.mockResolvedValueOnce({ result: false });
  await claim.send(80, onCredited);
  expect(claim.getState().isAbleToCollect).toBe(true);
  expect(onCredited).not.toHaveBeenCalled();

  const claimed = { rewards, daily: { chain: 4, endDay: '2026-03-05T00:00:30Z' } };
  service.sendDailyBonus.mockRejectedValueOnce(new NoReply());
  service.getDailyBonus.mockResolvedValueOnce(claimed);
  await claim.send(80, onCredited);
  expect(claim.getState().isAbleToCollect).toBe(false);
  expect(service.getRocketBalance).toHaveBeenCalled();
  expect(onCredited).toHaveBeenCalledTimes(1);

  // It was claimed on another phone.
  refuse({ message: 'The bonus of today is claimed already' });
  service.getDailyBonus.mockResolvedValueOnce(claimed);
  await claim.send(80, onCredited);
  expect(onCredited).toHaveBeenCalledTimes(1);
  expect(showAlert).toHaveBeenCalledTimes(1);
});
