import { useRef, useState } from 'react';

/** For forms: saves one thing at a time, though a second press may come before the button is drawn anew. */
export function useSaving() {
  const [isSaving, setIsSaving] = useState(false);
  const isTaken = useRef(false);

  /** Tells whether the work was done. Of a failure the controller has told the person. */
  const save = async (work: () => Promise<unknown>): Promise<boolean> => {
    if (isTaken.current) return false;
    isTaken.current = true;
    setIsSaving(true);
    const isDone = await work().then(
      () => true,
      () => false,
    );
    isTaken.current = false;
    setIsSaving(false);
    return isDone;
  };

  return { isSaving, save };
}
