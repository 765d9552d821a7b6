import { lazy, useState, type ComponentType } from 'react';

/**
 * A screen whose code is loaded when it is first opened, or before that by `preload`. A preloaded screen opens
 * without a pause: React holds back whatever has been suspended, however short the wait was.
 */
export function lazyScreen(load: () => Promise<{ default: ComponentType }>) {
  let loaded: ComponentType | undefined;
  const preload = async () => {
    const screen = await load();
    loaded = screen.default;
    return screen;
  };
  const Late = lazy(preload);

  function Screen() {
    const [Content] = useState<ComponentType>(() => loaded ?? Late);
    return <Content />;
  }
  return Object.assign(Screen, { preload });
}
