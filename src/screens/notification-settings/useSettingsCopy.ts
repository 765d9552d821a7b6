import { useEffect, useEffectEvent, useId, useState } from 'react';

import { useRUserInfo } from '@/core/store';
import { useLoaded } from '@/hooks/useLoaded';
import { useOnLeave } from '@/hooks/useOnLeave';
import { onAppLeft } from '@/platform/onAppLeft';

/**
 * Settings of the service while a page changes them. Nothing is saved meanwhile: on leaving the page or the app, changed
 * ones are handed to whoever opened the page.
 */
export function useSettingsCopy<Settings extends object>(
  load: () => Promise<Settings | undefined>,
  onSubmit: (settings: Settings, changes: Partial<Settings>) => void,
) {
  // Every visit asks anew: an older answer would show switches as they were before the last one.
  const settings = useLoaded(['settings', useId()], async () => {
    const loaded = await load();
    if (!loaded) throw new Error('The reply holds no settings');
    return loaded;
  });
  const [changes, setChanges] = useState<Partial<Settings>>();
  const data = settings.data && { ...settings.data, ...changes };

  // The page may outlast the session, and somebody else who signs in closes it: its changes aren't theirs.
  const userId = useRUserInfo()?.id;
  const [owner] = useState(userId);
  const isOwner = !owner || userId === owner;
  const submit = () => data && changes && isOwner && onSubmit(data, changes);
  useOnLeave(submit);
  // Whoever ends the app, or lets the system do so, doesn't leave the page.
  const submitAway = useEffectEvent(submit);
  useEffect(() => onAppLeft(() => submitAway()), []);

  return {
    settings: { ...settings, data },
    // Pages above this one call back later, so the changes go on top of what is there by then.
    change: (news: Partial<Settings>) => setChanges((known) => ({ ...known, ...news })),
  };
}
