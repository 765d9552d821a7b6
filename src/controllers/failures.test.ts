/*
 * Checks who tells the user of a failure and when a list is asked for again. The old lists are
 * kept in a map of `doubt.ts` that outlasts a test, so the second test has its list answered
 * before the third begins.
 */
import '@/api/testing/nodeWeb';

import { config, NoReply, RestApiHelper } from '@/api';
import { showAlert } from '@/platform/alert';

import { renewOldLists, renewWaitingLists } from './doubt';
import { alertOnly, alertServiceMessage, onUnanswered } from './failures';

jest.mock('@/platform/alert');

test('whoever watches the connection speaks of a service out of reach, and nobody else', async () => {
  config.baseURL = 'http://localhost:1/';
  const ask = () => RestApiHelper.build('getWatchLists').fetch<void>();
  const speak = jest.fn();
  onUnanswered(speak);
  await alertOnly(async () => void (await ask()));
  await expect(alertServiceMessage(ask)).rejects.toThrow();
  expect(speak).toHaveBeenCalledTimes(2);
  expect(showAlert).not.toHaveBeenCalled();
});

test('after a change without an answer its list is asked for until one comes', async () => {
  jest.useFakeTimers();
  const silence = new NoReply('silence');
  const renew = jest.fn().mockResolvedValue([]);
  for (let time = 0; time < 4; time += 1) renew.mockRejectedValueOnce(silence);
  await alertOnly(() => Promise.reject(silence), renew);
  expect(renew).toHaveBeenCalledTimes(1);
  // The pause doubles from 3000 to 6000 ms, so the tries come at 0, 3000 and 9000; the next would
  // wait 12,000.
  await jest.advanceTimersByTimeAsync(9000);
  expect(renew).toHaveBeenCalledTimes(3);
  // Somebody goes to another screen, or back.
  renewWaitingLists();
  expect(renew).toHaveBeenCalledTimes(4);
  // The step made the fourth try at 9000 and kept the pause of 12,000. The fifth is due at 21,000,
  // and this stops at 20,000.
  await jest.advanceTimersByTimeAsync(11_000);
  expect(renew).toHaveBeenCalledTimes(4);
  await jest.advanceTimersByTimeAsync(3_600_000);
  // The fifth try was answered and took the list off the map, so neither call finds it.
  renewWaitingLists();
  renewOldLists();
  expect(renew).toHaveBeenCalledTimes(5);
  jest.useRealTimers();
});

test('steps through the app pass over a list that is on its way; a saved change asks for it anew', async () => {
  // Never settles, so no next try gets set, and that is what a step looks for.
  const renew = jest.fn(() => new Promise(() => {}));
  await alertOnly(() => Promise.reject(new NoReply('silence')), renew);
  for (let step = 0; step < 9; step += 1) renewWaitingLists();
  expect(renew).toHaveBeenCalledTimes(1);
  await alertOnly(async () => {}, renew);
  expect(renew).toHaveBeenCalledTimes(2);
});
