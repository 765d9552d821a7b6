import { Camera, CameraView } from 'expo-camera';
import { StyleSheet } from 'react-native';

export interface CodeCameraProps {
  /** Hears the code in view with every picture that the camera takes. */
  onScan: (code: string) => void;
}

/** Asks for the camera; without it there is nothing to read codes with. */
export const askForCamera = async (): Promise<boolean> =>
  (await Camera.requestCameraPermissionsAsync()).granted;

/** What the back camera sees, with an eye on QR codes and the bars on goods. */
export function CodeCamera({ onScan }: CodeCameraProps) {
  return (
    <CameraView
      facing="back"
      barcodeScannerSettings={{ barcodeTypes: ['qr', 'ean13'] }}
      onBarcodeScanned={({ data }) => onScan(data)}
      style={StyleSheet.absoluteFill}
    />
  );
}
