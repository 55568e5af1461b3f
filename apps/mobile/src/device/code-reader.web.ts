import { prepareZXingModule } from 'barcode-detector';
import { Asset } from 'expo-asset';

let preparing: Promise<void> | undefined;

/** The camera library would fetch its reader's program from a public server; this one comes with the app. */
export function prepareCodeReader(): Promise<void> {
  preparing ??= prepare();
  return preparing;
}

async function prepare(): Promise<void> {
  const { uri } = Asset.fromModule(require('zxing-wasm/reader/zxing_reader.wasm'));
  await prepareZXingModule({ overrides: { locateFile: () => uri }, fireImmediately: true });
}
