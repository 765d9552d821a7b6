import { lazy, useState, type ComponentType } from 'react';

/** The code of a screen or menu could not be loaded, mostly because there is no connection. */
export class MissingCode extends Error {
  constructor(
    cause: unknown,
    /** To be called once this failure has been shown: the next drawing then loads again. */
    readonly forget: () => void,
  ) {
    super(`A part of the app could not be loaded: ${cause}`, { cause });
  }
}

/**
 * A screen or menu whose code is loaded when it is first opened, or before that by `preload`. Only a preloaded screen
 * opens without a pause: React delays whatever had to wait for its code, however short the wait was.
 */
export function lazyScreen<Props extends object>(load: () => Promise<{ default: ComponentType<Props> }>) {
  let loaded: ComponentType<Props> | undefined;
  const preload = async () => {
    const screen = await load();
    loaded = screen.default;
    return screen;
  };
  // React keeps a failed load for good. It draws more than once before it reports the failure, so a new load must wait
  // until then.
  const begin = () =>
    lazy(() =>
      preload().catch((cause: unknown) => {
        throw new MissingCode(cause, () => (late = begin()));
      }),
    );
  let late = begin();

  function Screen(props: Props) {
    const [Content] = useState<ComponentType<Props>>(() => loaded ?? late);
    return <Content {...props} />;
  }
  return Object.assign(Screen, { preload });
}
