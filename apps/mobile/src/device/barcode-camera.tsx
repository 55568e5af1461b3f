import { type BarcodeSettings, Camera, CameraView } from 'expo-camera';
import type { ViewStyle } from 'react-native';
import { prepareCodeReader } from './code-reader';

/** A code, and what the camera calls its kind. */
export type ReadCode = { readonly data: string; readonly type: string };

export type BarcodeCameraProps = {
  /** Called for each picture that holds a code. */
  readonly onRead: (code: ReadCode) => void;
  /** The codes of packets, unless it is to read those that people show each other. */
  readonly reads?: 'packets' | 'qr' | undefined;
  readonly style?: ViewStyle | undefined;
};

/** Asks the user for the camera. False when there is none, or when they say no. */
export async function openCamera(): Promise<boolean> {
  try {
    const { granted } = await Camera.requestCameraPermissionsAsync();
    if (granted) await prepareCodeReader();
    return granted;
  } catch {
    return false;
  }
}

const CODES = {
  packets: { barcodeTypes: ['ean13', 'ean8', 'upc_a', 'upc_e'] },
  qr: { barcodeTypes: ['qr'] },
} as const satisfies Record<string, BarcodeSettings>;

/** What the camera sees, read for codes. */
export const BarcodeCamera = ({ onRead, reads = 'packets', style }: BarcodeCameraProps) => (
  <CameraView
    facing="back"
    barcodeScannerSettings={CODES[reads]}
    onBarcodeScanned={({ data, type }) => onRead({ data, type })}
    style={style}
  />
);
