import { useRef, type ReactNode } from 'react';
import { Modal, StyleSheet, type ModalProps, type View } from 'react-native';
import { initialWindowMetrics, SafeAreaProvider } from 'react-native-safe-area-context';

import { GestureRoot } from '@/components/layout/GestureRoot';
import { SolidView } from '@/components/layout/SolidView';
import { useOverlay } from '@/hooks/useOverlay';

import { useShieldBelow } from './DoubleTapShield';

interface AppWindowProps extends Pick<ModalProps, 'animationType'> {
  isOpen?: boolean;
  onClose: () => void;
  children: ReactNode;
}

/**
 * A window over the whole app, with edges and gestures of its own. The back key closes it, as the screen reader's
 * gesture does, and the double tap that closes it presses nothing below.
 */
export function AppWindow({ isOpen = true, onClose, animationType = 'fade', children }: AppWindowProps) {
  useShieldBelow(isOpen);

  return (
    <Modal transparent animationType={animationType} visible={isOpen} onRequestClose={onClose}>
      <SafeAreaProvider initialMetrics={initialWindowMetrics}>
        <GestureRoot style={styles.window}>
          <Frame onClose={onClose}>{children}</Frame>
        </GestureRoot>
      </SafeAreaProvider>
    </Modal>
  );
}

/** Within the window, so that it takes a browser's focus before the toolkit does: no key would find the opener again. */
function Frame({ onClose, children }: Pick<AppWindowProps, 'onClose' | 'children'>) {
  const frame = useRef<View>(null);
  useOverlay(onClose, frame);
  return (
    <SolidView ref={frame} onAccessibilityEscape={onClose} style={styles.window}>
      {children}
    </SolidView>
  );
}

const styles = StyleSheet.create({ window: { flex: 1 } });
