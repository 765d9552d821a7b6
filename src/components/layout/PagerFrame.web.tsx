import { useEffect, useRef } from 'react';

import { keepSwipes } from '@/browser/components/layout/keepSwipes';

import type { PagerFrameProps } from './PagerFrame';
import './PagerFrame.css';

export function PagerFrame({ isOfCards, children }: PagerFrameProps) {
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
    <div ref={frame} className="pager-frame" data-cards={isOfCards}>
      {children}
    </div>
  );
}
