import { NavigationContext } from '@react-navigation/native';
import { useContext } from 'react';
import { AppState, type NativeEventSubscription } from 'react-native';

const SECOND_MS = 1000;

/**
 * For `useSyncExternalStore`: calls back at the end of each second or minute while the screen is seen, and when
 * somebody returns to it or to the app. React then reads the time, and draws anew only when that differs.
 */
export function useClock(unit: 'second' | 'minute') {
  const navigation = useContext(NavigationContext);

  return (onTick: () => void) => {
    const watch = () => clocks[unit].watch(onTick);
    const leave = () => clocks[unit].leave(onTick);
    const comeBack = () => {
      watch();
      onTick();
    };
    if (navigation?.isFocused() ?? true) watch();
    const endings = [
      navigation?.addListener('focus', comeBack),
      navigation?.addListener('blur', leave),
      leave,
    ];
    return () => endings.forEach((end) => end?.());
  };
}

/** One timer for all who watch, so that the rows of a long list cost nothing until the unit ends. */
class Clock {
  private readonly watchers = new Set<() => void>();
  private timer?: ReturnType<typeof setTimeout>;
  private app?: NativeEventSubscription;

  constructor(private readonly unit: number) {}

  watch(onTick: () => void) {
    this.watchers.add(onTick);
    if (this.app) return;
    this.app = AppState.addEventListener('change', this.turn);
    this.wait();
  }

  leave(onTick: () => void) {
    this.watchers.delete(onTick);
    if (this.watchers.size > 0) return;
    clearTimeout(this.timer);
    this.app?.remove();
    this.app = undefined;
  }

  private readonly turn = () => {
    this.wait();
    this.watchers.forEach((tell) => tell());
  };

  /** Waits anew for the end of each second or minute: an interval would drift away from it. */
  private wait() {
    clearTimeout(this.timer);
    const rest = this.unit - (Date.now() % this.unit);
    if (AppState.currentState !== 'background') this.timer = setTimeout(this.turn, rest);
  }
}

const clocks = { second: new Clock(SECOND_MS), minute: new Clock(60 * SECOND_MS) };
