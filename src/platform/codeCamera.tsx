import { Camera, CameraView } from 'expo-camera';
import { StyleSheet } from 'react-native';

export interface CodeCameraProps {
  /** Called with the code in view, again for every picture that the camera takes. */
  onScan: (code: string) => void;
}

/** Asks for the camera; without it there is nothing to read codes with. */
export const askForCamera = async (): Promise<boolean> =>
  (await Camera.requestCameraPermissionsAsync()).granted;

/** The picture of the back camera, in which it looks for QR codes and the bar codes of goods. */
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
