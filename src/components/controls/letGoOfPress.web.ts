/**
 * For gestures that turn out to be a drag: the button under the finger or mouse looks untouched again, and the
 * click that ends the drag presses nothing.
 */
export function letGoOfPress() {
  window.getSelection()?.removeAllRanges();
  releaseButton();
  ignoreNextClick();
}

/** The toolkit's button under the finger or mouse looks untouched again. */
export function releaseButton() {
  const dragStart = new Event('dragstart', { bubbles: true, cancelable: true });
  // Nothing is really dragged, which this tells to others that listen.
  dragStart.preventDefault();
  document.body.dispatchEvent(dragStart);
}

/** The click that ends this drag presses nothing. */
function ignoreNextClick() {
  const drag = new AbortController();
  const options = { capture: true, signal: drag.signal };
  // For buttons that the browser dims by itself.
  document.body.toggleAttribute('data-dragging', true);
  drag.signal.onabort = () => document.body.toggleAttribute('data-dragging', false);
  const end = () => setTimeout(() => drag.abort());
  window.addEventListener('click', (event) => event.stopPropagation(), options);
  window.addEventListener('pointerup', end, options);
  window.addEventListener('pointercancel', end, options);
  // The browser may have called off a finger's pointer before its drag was recognised.
  window.addEventListener('pointerdown', () => drag.abort(), options);
}
