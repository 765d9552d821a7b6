import { act, renderHook } from '@testing-library/react-native';

import { AppData } from '@/hooks/testing/AppData';

import { useDelivery } from './useDelivery';

let mockIsAllowed = false;
jest.mock('@/platform/push', () => ({
  requestPushPermission: async () => {
    mockIsAllowed = true;
  },
  hasPushPermission: async () => mockIsAllowed,
  getPushToken: async () => 'phone',
}));
jest.mock('@/controllers/useController', () => ({ useController: () => ({ addFCMToken: async () => {} }) }));

test('whoever was never asked for push messages is asked, not sent to the settings', async () => {
  const { result } = renderHook(() => useDelivery(), { wrapper: AppData });
  await act(result.current.togglePush);
  expect(result.current.delivery.deliveryPush).toBe(true);
});
