let handlers: (() => boolean)[] = [];
let hasGuard = false;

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
  if ([...handlers].reverse().some((handler) => handler())) layGuard();
  else history.back();
});

// Browsers skip entries that were made before the person touched the page.
window.addEventListener('pointerdown', layGuard, true);
window.addEventListener('keydown', layGuard, true);

/** Calls the handler when the system's back key is pressed, newest first; true means that it was for this one. */
export function onBackPress(handler: () => boolean): () => void {
  handlers = [...handlers, handler];
  return () => {
    handlers = handlers.filter((other) => other !== handler);
  };
}
