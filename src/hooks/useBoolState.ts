import { useState } from 'react';

export function useBoolState(initial = false) {
  const [state, setState] = useState(initial);
  return {
    state,
    setState,
    setTrue: () => setState(true),
    setFalse: () => setState(false),
    toggle: () => setState((current) => !current),
  };
}
