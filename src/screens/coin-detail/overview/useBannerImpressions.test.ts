import { renderHook } from '@testing-library/react-native';

import { analyticsLogEvent } from '@/core/analytics';

import { useBannerImpressions } from './useBannerImpressions';

jest.mock('@/core/analytics');

test('the lower banner counts once, when somebody has scrolled past it', () => {
  const { result } = renderHook(() => useBannerImpressions({ hasHeader: false }));
  result.current.onLayoutButton({
    nativeEvent: { layout: { x: 0, y: 500, width: 300, height: 40 } },
  } as never);
  result.current.onMove(540);
  expect(analyticsLogEvent).not.toHaveBeenCalled();
  [541, 600].forEach(result.current.onMove);
  expect(analyticsLogEvent).toHaveBeenCalledTimes(1);
});
