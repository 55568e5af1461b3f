import { Directory, File, Paths } from 'expo-file-system';
import * as Sharing from 'expo-sharing';

const folder = () => new Directory(Paths.cache, 'shared');

/**
 * Offers a JSON file to the phone's other apps. False when this phone can't. Some apps read the file only after the
 * user is back here, so it stays until `clearSharedFiles`.
 */
export const shareJsonFile = (name: string, json: string, title: string): Promise<boolean> =>
  shareFile(name, json, { mimeType: 'application/json', dialogTitle: title });

/** The same for a CSV file. */
export const shareCsvFile = (name: string, csv: string, title: string): Promise<boolean> =>
  shareFile(name, csv, {
    mimeType: 'text/csv',
    dialogTitle: title,
    UTI: 'public.comma-separated-values-text',
  });

async function shareFile(name: string, text: string, options: Sharing.SharingOptions): Promise<boolean> {
  if (!(await Sharing.isAvailableAsync())) return false;
  clearSharedFiles();
  folder().create({ intermediates: true, idempotent: true });
  const file = new File(folder(), name);
  file.write(text);
  await Sharing.shareAsync(file.uri, options);
  return true;
}

/** Leaves no file that was shared before. */
export function clearSharedFiles(): void {
  if (folder().exists) folder().delete();
}
