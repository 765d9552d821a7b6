import type { ReactNode } from 'react';
import { Modal, StyleSheet, type ModalProps } from 'react-native';
import { initialWindowMetrics, SafeAreaProvider } from 'react-native-safe-area-context';

import { GestureRoot } from '@/components/layout/GestureRoot';
import { useCloseRequest } from '@/hooks/useCloseRequest';

import { useShieldBelow } from './DoubleTapShield';

interface AppWindowProps extends Pick<ModalProps, 'animationType'> {
  isOpen?: boolean;
  onClose: () => void;
  children: ReactNode;
}

/**
 * A window over the whole app, with edges and gestures of its own. The back key closes it, and the double tap that
 * closes it presses nothing below.
 */
export function AppWindow({ isOpen = true, onClose, animationType = 'fade', children }: AppWindowProps) {
  useCloseRequest(onClose, isOpen);
  useShieldBelow(isOpen);

  return (
    <Modal transparent animationType={animationType} visible={isOpen} onRequestClose={onClose}>
      <SafeAreaProvider initialMetrics={initialWindowMetrics}>
        <GestureRoot style={styles.window}>{children}</GestureRoot>
      </SafeAreaProvider>
    </Modal>
  );
}

const styles = StyleSheet.create({ window: { flex: 1 } });
