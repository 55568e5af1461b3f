import { Asset } from 'expo-asset';
import type { AppAsset } from './assets';

export async function readTextAsset(asset: AppAsset): Promise<string> {
  const { uri } = Asset.fromModule(asset);
  const response = await fetch(uri);
  if (!response.ok) throw new Error(`${uri} answered ${response.status}`);
  return response.text();
}
