import { useRef, useState } from 'react';

import { MainController } from '@/controllers/MainController';
import { useController } from '@/controllers/useController';
import type { TAuthWebByQRCodeData } from '@/core/records';

/** A browser that asks to be signed in, and the code that it showed. */
export type WebSignIn = { code: string; client: Partial<TAuthWebByQRCodeData> };

/** A code stays in view for a while, and the camera reports it with every picture. */
const PAUSE_MS = 2000;

/** Finds out who shows the code that the camera reads: one code at a time, and none once somebody is found. */
export function useWebSignIn() {
  const mainController = useController(MainController);
  const [request, setRequest] = useState<WebSignIn>();
  const [isReading, setIsReading] = useState(false);
  const isTaken = useRef(false);
  const refused = useRef({ code: '', at: 0 });

  const scan = async (code: string) => {
    const isRefused = code === refused.current.code && Date.now() - refused.current.at < PAUSE_MS;
    if (!code || isTaken.current || isRefused) return;
    isTaken.current = true;
    setIsReading(true);
    const client = await mainController.authWebByQRCodeGetData(code).catch(() => undefined);
    if (client && Object.keys(client).length) {
      setRequest({ code, client });
      return;
    }
    // It may be any code, of a ticket or a bottle: the next one is as welcome.
    refused.current = { code, at: Date.now() };
    isTaken.current = false;
    setIsReading(false);
  };

  return { scan, isReading, request };
}
