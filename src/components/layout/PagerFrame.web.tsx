import { useEffect, useRef, type PropsWithChildren } from 'react';

import { keepSwipes } from './browserSwipes';
import './PagerFrame.css';

export function PagerFrame({ children }: PropsWithChildren) {
  const frame = useRef<HTMLDivElement>(null);

  useEffect(() => {
    const noteInput = ({ type }: Event) => frame.current?.toggleAttribute('data-keys', type === 'keydown');
    const listening = new AbortController();
    for (const type of ['keydown', 'pointerdown'])
      window.addEventListener(type, noteInput, { capture: true, signal: listening.signal });
    return () => listening.abort();
  }, []);

  useEffect(() => (frame.current ? keepSwipes(frame.current) : undefined), []);

  return (
    <div ref={frame} className="pager-frame">
      {children}
    </div>
  );
}
