import { Directory, File, Paths } from 'expo-file-system';
import * as Sharing from 'expo-sharing';

const folder = () => new Directory(Paths.cache, 'shared');

/**
 * Offers a JSON file to the phone's other apps. False when this phone can't. Some apps read the file only after the
 * user is back here, so it stays until `clearSharedFiles`.
 */
export async function shareJsonFile(name: string, json: string, title: string): Promise<boolean> {
  if (!(await Sharing.isAvailableAsync())) return false;
  clearSharedFiles();
  folder().create({ intermediates: true, idempotent: true });
  const file = new File(folder(), name);
  file.write(json);
  await Sharing.shareAsync(file.uri, { mimeType: 'application/json', dialogTitle: title });
  return true;
}

/** Leaves no file that was shared before. */
export function clearSharedFiles(): void {
  if (folder().exists) folder().delete();
}
