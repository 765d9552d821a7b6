import { lazy, useState, type ComponentType } from 'react';

/**
 * A screen or menu whose code is loaded when it is first opened, or before that by `preload`. A preloaded screen opens
 * without a pause: React holds back whatever has been suspended, however short the wait was.
 */
export function lazyScreen<Props extends object>(load: () => Promise<{ default: ComponentType<Props> }>) {
  let loaded: ComponentType<Props> | undefined;
  const preload = async () => {
    const screen = await load();
    loaded = screen.default;
    return screen;
  };
  const Late = lazy(preload);

  function Screen(props: Props) {
    const [Content] = useState<ComponentType<Props>>(() => loaded ?? Late);
    return <Content {...props} />;
  }
  return Object.assign(Screen, { preload });
}
