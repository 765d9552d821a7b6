import { useEffect, useEffectEvent, useRef } from 'react';

import type { OutsidePageProps } from './OutsidePage';

/**
 * Without the rights of this origin, the page can't reach the session that is stored here. Nor can the app see where
 * the page goes, so the page on which a sign-in ends reports its address.
 */
export function OutsidePage({ title, source, onReport }: OutsidePageProps) {
  const frame = useRef<HTMLIFrameElement>(null);

  const hear = useEffectEvent(({ source: sender, data }: MessageEvent<unknown>) => {
    if (sender === frame.current?.contentWindow && typeof data === 'string') onReport(data);
  });
  useEffect(() => {
    window.addEventListener('message', hear);
    return () => window.removeEventListener('message', hear);
  }, []);

  return (
    <iframe
      ref={frame}
      title={title}
      {...('uri' in source ? { src: source.uri } : { srcDoc: source.html })}
      sandbox="allow-scripts allow-forms"
      style={{ flex: 1, width: '100%', border: 0 }}
    />
  );
}
