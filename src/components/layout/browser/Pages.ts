import { Animated, Easing, Keyboard } from 'react-native';

import { listenForSwipe } from './listenForSwipe';

interface Shown {
  index: number;
  count: number;
  width: number;
  onIndexChange: (index: number) => void;
}

/** A finger that is quicker turns the page however short its way, in points a millisecond. */
const FLICK = 0.15;

/**
 * Pages side by side that a finger, a mouse or the app turns. The app may be slow to show a tab that was turned to:
 * its answer to one swipe can come after the next, and must not turn back.
 */
export class Pages {
  /** The shown page; between two of them while they move. */
  readonly position: Animated.Value;
  private readonly enterListeners = new Set<(index: number) => void>();
  /** Where the pages are or are going. */
  private page: number;
  /** What the app has been told and doesn't show yet. */
  private told?: number;

  constructor(private shown: Shown) {
    this.page = shown.index;
    this.position = new Animated.Value(shown.index);
  }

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

  /** Calls the listener with each page that comes into sight. */
  addEnterListener = (listener: (index: number) => void) => {
    this.enterListeners.add(listener);
    return () => this.enterListeners.delete(listener);
  };

  listen(element: HTMLElement) {
    let from = 0;
    return listenForSwipe(element, {
      canBegin: (by) => this.next(by) !== this.page,
      onBegin: () => this.position.stopAnimation((place) => (from = place)),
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
    this.position.setValue(place);
    for (const enter of this.enterListeners) [Math.floor(place), Math.ceil(place)].forEach(enter);
  }

  private turnTo(page: number) {
    this.page = page;
    Animated.timing(this.position, {
      toValue: page,
      duration: 250,
      easing: Easing.out(Easing.cubic),
      useNativeDriver: false,
    }).start(({ finished }) => finished && this.tell());
  }

  private tell() {
    if (this.told !== undefined || this.page === this.shown.index) return;
    this.told = this.page;
    this.shown.onIndexChange(this.page);
  }
}
