import { useRef } from 'react';

import { isInDoubt } from '@/controllers/doubt';
import { alertAndRethrow, isStatus, tellFailure } from '@/controllers/failures';
import { MainController } from '@/controllers/MainController';
import { useController } from '@/controllers/useController';
import { useLocale } from '@/i18n';

/** A code takes one answer, and isn't open any more then. */
const isClosed = (error: unknown) => isStatus(error, '404');

/** Answers the browser that showed this code, and tells what fails. */
export function useWebAnswer(code: string) {
  const mainController = useController(MainController);
  const { t } = useLocale();
  /** The browser may have been signed in, though no reply said so. If the code is closed, it was. */
  const mayBeSignedIn = useRef(false);

  const accept = () =>
    alertAndRethrow(async () => {
      try {
        await mainController.authWebByQRCodeAccept(code);
      } catch (error) {
        if (isInDoubt(error)) mayBeSignedIn.current = true;
        if (!mayBeSignedIn.current) throw error;
        const isOpen = await mainController.authWebByQRCodeGetData(code).then(
          () => true,
          (refusal: unknown) => !isClosed(refusal),
        );
        if (isOpen) throw error;
      }
    });

  const decline = () =>
    mainController.authWebByQRCodeDecline(code).catch((error: unknown) => {
      tellFailure(error, mayBeSignedIn.current && isClosed(error) ? t('browser_is_signed_in') : undefined);
    });

  return { accept, decline };
}
