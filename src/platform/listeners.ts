/** A list of listeners; `add` gives the function that takes the listener away again. */
export function createListeners<T>() {
  const listeners = new Set<(value: T) => void>();
  return {
    add(listener: (value: T) => void) {
      listeners.add(listener);
      return () => {
        listeners.delete(listener);
      };
    },
    notify(value: T) {
      [...listeners].forEach((listener) => listener(value));
    },
  };
}
