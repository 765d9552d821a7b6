import { Keyboard } from 'react-native';

import { createListeners } from '@/platform/listeners';

import { FLICK, listenForSwipe } from './listenForSwipe';

interface Shown {
  index: number;
  count: number;
  width: number;
  onIndexChange: (index: number) => void;
}

/** How pages, and what goes with them, come to rest by themselves. */
export const GLIDE = { duration: 250, easing: 'cubic-bezier(0.33, 1, 0.68, 1)' };

/**
 * Pages side by side that a finger, a mouse or the app turns. The app may be slow to show a tab that was turned to:
 * its answer to one swipe can come after the next, and must not turn back.
 */
export class Pages {
  /** Where the pages are, or are going by themselves; between two of them while a finger moves them. */
  place: number;
  private isGliding = false;
  private readonly moved = createListeners<void>();
  private readonly entered = createListeners<number>();
  /** Where the pages are or are going. */
  private page: number;
  /** What the app has been told and doesn't show yet. */
  private told?: number;
  private arrival?: ReturnType<typeof setTimeout>;

  constructor(private shown: Shown) {
    this.page = shown.index;
    this.place = shown.index;
  }

  /** Calls the listener when the pages have another place. */
  addMoveListener = this.moved.add;

  /** Calls the listener with each page that comes into sight. */
  addEnterListener = this.entered.add;

  /** Takes what the app shows now. */
  show(shown: Shown) {
    const isOther = shown.index !== this.shown.index;
    this.shown = shown;
    if (!isOther) return;

    Keyboard.dismiss();
    const isAnswer = shown.index === this.told;
    this.told = undefined;
    if (isAnswer) this.tell();
    else if (shown.index !== this.page) this.turnTo(shown.index);
  }

  jumpTo(index: number) {
    this.turnTo(index);
    this.tell();
  }

  /** Gives something that moves with the pages its place. It glides there by itself, however busy the browser is. */
  moveAlong(element: HTMLElement, transform: string) {
    element.style.transition = this.isGliding ? `transform ${GLIDE.duration}ms ${GLIDE.easing}` : 'none';
    element.style.transform = transform;
  }

  listen(row: HTMLElement) {
    let from = 0;
    return listenForSwipe(row, {
      canBegin: (by) => this.next(by) !== this.page,
      onBegin: () => {
        clearTimeout(this.arrival);
        // A finger may catch them on their way.
        from = -new DOMMatrix(getComputedStyle(row).transform).m41 / this.shown.width;
      },
      onMove: (by) => this.move(from - by / this.shown.width),
      onRelease: (by, speed) => {
        const isTurned = Math.abs(speed) > FLICK ? speed * by > 0 : Math.abs(by) > this.shown.width / 2;
        this.turnTo(isTurned ? this.next(by) : this.page);
      },
    });
  }

  private inside = (place: number) => Math.min(Math.max(place, 0), this.shown.count - 1);

  private next = (by: number) => this.inside(this.page - Math.sign(by));

  private move(wanted: number) {
    const place = this.inside(wanted);
    this.moveTo(place, false);
    [Math.floor(place), Math.ceil(place)].forEach(this.entered.notify);
  }

  private turnTo(page: number) {
    this.page = page;
    this.moveTo(page, true);
    clearTimeout(this.arrival);
    this.arrival = setTimeout(() => this.tell(), GLIDE.duration);
  }

  private moveTo(place: number, isGliding: boolean) {
    this.place = place;
    this.isGliding = isGliding;
    this.moved.notify();
  }

  private tell() {
    if (this.told !== undefined || this.page === this.shown.index) return;
    this.told = this.page;
    this.shown.onIndexChange(this.page);
  }
}
