/** `LOGOUT`: the service has ended the session during use. */
export const AppEvents = { LOGOUT: 0 } as const;
export type AppEvents = (typeof AppEvents)[keyof typeof AppEvents];

type Listener = () => void;

/** Hands on events that concern the whole app. `new` always gives the same instance. */
export class EventDispatcher {
  private static instance?: EventDispatcher;

  private readonly listeners: Record<AppEvents, Listener[]> = { [AppEvents.LOGOUT]: [] };

  constructor() {
    if (EventDispatcher.instance) return EventDispatcher.instance;
    EventDispatcher.instance = this;
  }

  dispatchEvent(event: AppEvents) {
    // A copy: a listener may remove itself.
    [...this.listeners[event]].forEach((listener) => listener());
  }

  on(event: AppEvents, listener: Listener) {
    this.listeners[event].push(listener);
    return { remove: () => this.removeListener(event, listener) };
  }

  removeListener(event: AppEvents, listener: Listener) {
    const index = this.listeners[event].indexOf(listener);
    if (index >= 0) this.listeners[event].splice(index, 1);
  }
}
