import '@/api/testing/nodeWeb';

import { config, RestApiHelper } from '@/api';
import { showAlert } from '@/platform/alert';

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
