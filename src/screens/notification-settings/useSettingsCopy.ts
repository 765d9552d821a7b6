import { useEffect, useEffectEvent, useState } from 'react';

import { useOnLeave } from '@/hooks/useOnLeave';
import { useOnReturn } from '@/hooks/useOnReturn';

/**
 * Settings of the service while a page changes them. Nothing is saved meanwhile: on leaving, changed ones are handed
 * to whoever opened the page.
 */
export function useSettingsCopy<Settings extends object>(
  load: () => Promise<Settings | undefined>,
  onSubmit: (settings: Settings) => void,
) {
  const [data, setData] = useState<Settings>();
  const [isFailed, setIsFailed] = useState(false);
  const [isChanged, setIsChanged] = useState(false);

  const refresh = () =>
    load().then(
      (settings) => {
        setData(settings);
        setIsFailed(!settings);
      },
      () => setIsFailed(true),
    );
  const start = useEffectEvent(refresh);

  useEffect(() => void start(), []);
  useOnReturn(() => isFailed && refresh());
  useOnLeave(() => data && isChanged && onSubmit(data));

  return {
    settings: { data, isLoading: !data && !isFailed, isFailed, isRefreshing: false, refresh },
    // Pages above this one call back later, so the changes go on top of what is there by then.
    change: (changes: Partial<Settings>) => {
      setData((now) => now && { ...now, ...changes });
      setIsChanged(true);
    },
  };
}
