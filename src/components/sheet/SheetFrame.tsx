import { useBottomSheetModal } from '@gorhom/bottom-sheet';
import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';

import { DoubleTapShield } from '@/components/navigation/DoubleTapShield';
import { useOverlay } from '@/hooks/useOverlay';

/**
 * Stands around an open sheet and its backdrop: the back key closes the sheet, as the screen reader's gesture does. The
 * double tap that opens it neither closes it nor presses what rises there.
 */
export function SheetFrame({ children }: PropsWithChildren) {
  const { dismiss } = useBottomSheetModal();
  useOverlay(dismiss);

  return (
    <View style={styles.frame} accessibilityViewIsModal onAccessibilityEscape={() => dismiss()}>
      {children}
      <DoubleTapShield />
    </View>
  );
}

const styles = StyleSheet.create({
  frame: { position: 'absolute', top: 0, right: 0, bottom: 0, left: 0, pointerEvents: 'box-none' },
});
