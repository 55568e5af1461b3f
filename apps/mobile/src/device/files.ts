import { Directory, File, Paths } from 'expo-file-system';

// Files in the app's documents folder. Paths are relative to it, with "/" between their parts.

/** In bytes; null when there is no such file. */
export async function fileSize(path: string): Promise<number | null> {
  const file = at(path);
  return file.exists ? file.size : null;
}

export function readTextFile(path: string): Promise<string> {
  return at(path).text();
}

/** Makes a folder and those above it; one that exists stays as it is. */
export async function createFolder(path: string): Promise<void> {
  new Directory(Paths.document, path).create({ intermediates: true, idempotent: true });
}

/** The names of the files that lie directly in a folder. */
export async function fileNames(folder: string): Promise<string[]> {
  const entries = new Directory(Paths.document, folder).list();
  return entries.filter((entry) => entry instanceof File).map((file) => file.name);
}

/** Leaves nothing at the path, whether there was a file or not. */
export async function deleteFile(path: string): Promise<void> {
  const file = at(path);
  if (file.exists) file.delete();
}

/** Leaves nothing of a folder and what is in it. */
export async function deleteFolder(path: string): Promise<void> {
  const folder = new Directory(Paths.document, path);
  if (folder.exists) folder.delete();
}

/** Takes the place of a file that is there already. */
export async function moveFile(from: string, to: string): Promise<void> {
  await at(from).move(at(to), { overwrite: true });
}

/** Takes in a copy of a file from elsewhere on the phone, such as one that the user picked. */
export async function copyIn(uri: string, path: string): Promise<void> {
  await new File(uri).copy(at(path), { overwrite: true });
}

/** What names the file in a record. */
export const fileUri = (path: string): string => at(path).uri;

/** Where a view finds the file, until the address is closed. Fails when there is no such file. */
export async function openAddress(path: string): Promise<string> {
  const file = at(path);
  if (!file.exists) throw new Error(`No file at ${path}`);
  return file.uri;
}

export const closeAddress = (_address: string): void => {};

/** Stores what an address answers; fails unless the whole answer has arrived. */
export async function downloadFile(url: string, path: string): Promise<void> {
  await File.downloadFileAsync(url, at(path), DOWNLOAD);
}

/**
 * Only a download whose progress is told leaves the thread on which all of Expo's modules work: without that, nothing
 * vibrates, speaks or opens the camera until the last byte has come.
 */
export const DOWNLOAD = { idempotent: true, onProgress: () => {} };

function at(path: string): File {
  return new File(Paths.document, path);
}
