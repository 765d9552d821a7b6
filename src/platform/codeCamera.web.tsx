import { useEffect, useEffectEvent } from 'react';

import { browserDevice } from './browserDevice';
import type { CodeCameraProps } from './codeCamera';

export type { CodeCameraProps };

export const askForCamera = async (): Promise<boolean> => browserDevice.cameraPermission;

/** A browser sees the codes that are shown to it by `ovalixDevice.showCode`. */
export function CodeCamera({ onScan }: CodeCameraProps) {
  const scan = useEffectEvent(onScan);
  useEffect(() => {
    browserDevice.showCode = (code) => scan(code);
    return () => {
      browserDevice.showCode = () => {};
    };
  }, []);

  return null;
}
