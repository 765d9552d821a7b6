import { useEffect, useRef, useState } from 'react';

/** For forms: sends one thing at a time, though a second press may come before the button is drawn anew. */
export function useSending() {
  const [isSending, setIsSending] = useState(false);
  const [endCount, setEndCount] = useState(0);
  const isTaken = useRef(false);

  // A press counts again once the form is drawn with the result. Before that, it would send the same twice.
  useEffect(() => {
    isTaken.current = false;
  }, [endCount]);

  /** Tells whether the work was done. If it failed, the controller has told the person. */
  const send = async (work: () => Promise<unknown>): Promise<boolean> => {
    if (isTaken.current) return false;
    isTaken.current = true;
    setIsSending(true);
    const isDone = await work().then(
      () => true,
      () => false,
    );
    setIsSending(false);
    setEndCount((count) => count + 1);
    return isDone;
  };

  return { isSending, send };
}
