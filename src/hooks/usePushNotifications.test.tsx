import { act, renderHook } from '@testing-library/react-native';

import { startLocalService } from '@/controllers/testing/localService';
import { ControllersProvider } from '@/controllers/useController';
import { actionSetUserToken, store } from '@/core/store';

import { usePushNotifications } from './usePushNotifications';

jest.mock('@/platform/notifications', () => ({}));

test('a page of settings that is left changes nothing that was saved elsewhere', async () => {
  const service = await startLocalService();
  store.dispatch(actionSetUserToken(await service.newUser()));
  const { result } = renderHook(usePushNotifications, { wrapper: ControllersProvider });

  await act(() => result.current.onSubmitPortfolioNotifications({ hideSmallAssets: true }));
  expect(service.sent.map(({ call, body }) => ({ call, body }))).toEqual([
    { call: 'PATCH v0/user/settings/notifications', body: { hideSmallAssets: true } },
  ]);
  await service.close();
});
