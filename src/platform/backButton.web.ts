interface Listener {
  /** Returns whether it used the press; if not, the one before it is asked. */
  handle: () => boolean;
  hearsEscape: boolean;
}

let listeners: Listener[] = [];
let hasGuard = false;

const press = (some: Listener[]) => [...some].reverse().some(({ handle }) => handle());

/**
 * The browser's back key leaves the page, unless the page has added an entry to the history. So one such entry is
 * always kept: going back uses it up, and it is added again when something in the app used the press.
 */
function layGuard() {
  if (hasGuard) return;
  hasGuard = true;
  history.pushState({ isBackGuard: true }, '');
}

window.addEventListener('popstate', () => {
  hasGuard = false;
  if (press(listeners)) layGuard();
  else history.back();
});

window.addEventListener('keydown', (event) => {
  if (event.key !== 'Escape' || event.defaultPrevented) return;
  if (press(listeners.filter(({ hearsEscape }) => hearsEscape))) event.preventDefault();
});

// Browsers skip entries that were made before the person touched the page.
window.addEventListener('pointerdown', layGuard, true);
window.addEventListener('keydown', layGuard, true);

function listen(listener: Listener) {
  listeners = [...listeners, listener];
  return () => {
    listeners = listeners.filter((other) => other !== listener);
  };
}

/** Calls the handler when the back key is pressed, after all newer ones, unless one of them returns true. */
export function onBackPress(handler: () => boolean): () => void {
  return listen({ handle: handler, hearsEscape: false });
}

/** For what lies above the screens: the back key and Escape close the newest of them. */
export function onCloseRequest(close: () => void): () => void {
  const handle = () => {
    close();
    return true;
  };
  return listen({ handle, hearsEscape: true });
}

/** Closes everything above the screens: it would cover a screen that is opened by a notification or a message. */
export const closeOverlays = () =>
  listeners.filter(({ hearsEscape }) => hearsEscape).forEach(({ handle }) => handle());
