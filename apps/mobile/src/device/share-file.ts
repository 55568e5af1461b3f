import { Directory, File, Paths } from 'expo-file-system';
import * as Sharing from 'expo-sharing';

const folder = () => new Directory(Paths.cache, 'shared');

/**
 * Offers a JSON file to the phone's other apps. False when this phone can't. Some apps read the file only after the
 * user is back here, so it stays until `clearSharedFiles`.
 */
export const shareJsonFile = (name: string, json: string, title: string): Promise<boolean> =>
  shareFile(name, (file) => file.write(json), { mimeType: 'application/json', dialogTitle: title });

/** The same for a CSV file. */
export const shareCsvFile = (name: string, csv: string, title: string): Promise<boolean> =>
  shareFile(name, (file) => file.write(csv), {
    mimeType: 'text/csv',
    dialogTitle: title,
    UTI: 'public.comma-separated-values-text',
  });

/** The same for a picture, of which it takes a copy. */
export const sharePngFile = (name: string, uri: string): Promise<boolean> =>
  shareFile(name, (file) => new File(uri).copy(file), { mimeType: 'image/png' });

async function shareFile(
  name: string,
  fill: (file: File) => void | Promise<void>,
  options: Sharing.SharingOptions,
): Promise<boolean> {
  if (!(await Sharing.isAvailableAsync())) return false;
  clearSharedFiles();
  folder().create({ intermediates: true, idempotent: true });
  const file = new File(folder(), name);
  await fill(file);
  await Sharing.shareAsync(file.uri, options);
  return true;
}

/** Leaves no file that was shared before. */
export function clearSharedFiles(): void {
  if (folder().exists) folder().delete();
}
