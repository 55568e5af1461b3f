import { createElement } from 'react';
import { View } from 'react-native';
import type { BarcodeCameraProps, ReadCode } from './barcode-camera';

/** What a test says of the camera, and its way to hold a code before it. */
export const testCamera = { isAllowed: true, read: (_code: ReadCode): void => {} };

export const openCamera = async (): Promise<boolean> => testCamera.isAllowed;

export function BarcodeCamera({ onRead }: BarcodeCameraProps) {
  testCamera.read = onRead;
  return createElement(View, { testID: 'camera' });
}
