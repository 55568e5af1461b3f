import { mediaFiles } from '../../../device/media-files';
import type { RemoteFile } from './download-policy';

/** Fetches a file whole or not at all; gives its size. */
export async function fetchMediaFile(url: string, { path, bytes }: RemoteFile): Promise<number> {
  const part = `${path}.part`;
  try {
    mediaFiles.createFolderOf(part);
    mediaFiles.remove(part);
    await mediaFiles.download(url, part);
    const size = mediaFiles.size(part);
    if (bytes !== 0 && size !== bytes) throw new Error(`${path}: ${size} bytes, expected ${bytes}`);
    await mediaFiles.move(part, path);
    return mediaFiles.size(path) ?? bytes;
  } catch (error) {
    deleteIfPossible(part);
    throw error;
  }
}

/** Nothing waits for this: a file that can't be deleted now only takes room. */
export const deleteIfPossible = (path: string): void => ifPossible(() => mediaFiles.remove(path));

/** Deletes everything; the files that are on their way still find their folders. */
export function clearFolder(coming: readonly string[] = []): void {
  ifPossible(mediaFiles.removeAll);
  for (const path of coming) ifPossible(() => mediaFiles.createFolderOf(path));
}

function ifPossible(task: () => void): void {
  try {
    task();
  } catch {}
}
