import { Asset } from 'expo-asset';
import { File } from 'expo-file-system';

/** What importing a file gives that ships with the app. */
export type AppAsset = Parameters<typeof Asset.fromModule>[0];

export async function readTextAsset(asset: AppAsset): Promise<string> {
  const { localUri, uri } = await Asset.fromModule(asset).downloadAsync();
  return new File(localUri ?? uri).text();
}
