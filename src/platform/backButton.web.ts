interface Listener {
  /** Whether the press was for this one. */
  handle: () => boolean;
  hearsEscape: boolean;
}

let listeners: Listener[] = [];
let hasGuard = false;

const press = (some: Listener[]) => [...some].reverse().some(({ handle }) => handle());

/**
 * The browser's back key leaves the page, unless there is an entry of the page's own to go back to. One such entry
 * stands guard; going back uses it up, and it is laid anew when the press was for something in the app.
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

/** Calls the handler when the system's back key is pressed, newest first; true means that it was for this one. */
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

/** Closes all that lies above the screens. It would cover a screen that opens without a press there. */
export const closeOverlays = () =>
  listeners.filter(({ hearsEscape }) => hearsEscape).forEach(({ handle }) => handle());
