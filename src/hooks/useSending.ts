import { useRef, useState } from 'react';

/** For forms: sends one thing at a time, though a second press may come before the button is drawn anew. */
export function useSending() {
  const [isSending, setIsSending] = useState(false);
  const isTaken = useRef(false);

  /** Tells whether the work was done. If it failed, the controller has told the person. */
  const send = async (work: () => Promise<unknown>): Promise<boolean> => {
    if (isTaken.current) return false;
    isTaken.current = true;
    setIsSending(true);
    const isDone = await work().then(
      () => true,
      () => false,
    );
    isTaken.current = false;
    setIsSending(false);
    return isDone;
  };

  return { isSending, send };
}
