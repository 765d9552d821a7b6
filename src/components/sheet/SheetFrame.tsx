import { useEffect, type PropsWithChildren } from 'react';
import { AccessibilityInfo, StyleSheet, View } from 'react-native';

import { lastPress } from '@/components/controls/lastPress';
import { DoubleTapShield } from '@/components/navigation/DoubleTapShield';
import { useCloseRequest } from '@/hooks/useCloseRequest';

/**
 * Stands around an open sheet and its backdrop: the back key closes the sheet, as the screen reader's gesture does. The
 * double tap that opens it neither closes it nor presses what rises there.
 */
export function SheetFrame({ onClose, children }: PropsWithChildren<{ onClose: () => void }>) {
  useCloseRequest(onClose);

  useEffect(() => {
    // A sheet that opens by itself has none: an older press may have been anywhere.
    const opener = Date.now() - lastPress.time < OPENING_MS ? lastPress.button : undefined;
    // A screen reader would begin anew at the top of the page.
    const goBack = () => {
      if (opener?.isConnected) AccessibilityInfo.sendAccessibilityEvent(opener, 'focus');
    };
    return () => void setTimeout(goBack, UNCOVERED_MS);
  }, []);

  return (
    <View style={styles.frame} accessibilityViewIsModal onAccessibilityEscape={onClose}>
      {children}
      <DoubleTapShield />
    </View>
  );
}

/** From a press until its sheet is there, also the first one on a slow phone. */
const OPENING_MS = 1000;

/** By then the page below can be read again, or has given way to the one that a press in the sheet has opened. */
const UNCOVERED_MS = 300;

const styles = StyleSheet.create({
  frame: { position: 'absolute', top: 0, right: 0, bottom: 0, left: 0, pointerEvents: 'box-none' },
});
