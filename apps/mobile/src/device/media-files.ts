import { Directory, File, Paths } from 'expo-file-system';
import { DOWNLOAD } from './files';

/**
 * The folder of downloaded pictures and clips. What is asked about it is answered at once, since views ask while they
 * are drawn. Paths are relative to the folder, with "/" between their parts.
 */
export type MediaFiles = {
  /** To be awaited before anything else is asked. */
  readonly open: () => Promise<void>;
  /** In bytes; null when there is no such file. */
  readonly size: (path: string) => number | null;
  /** Where a view finds the file. */
  readonly address: (path: string) => string;
  /** Null when there is no such file. */
  readonly readText: (path: string) => string | null;
  /** Replaces a file as a whole. A phone has written it when this returns. */
  readonly writeText: (path: string, text: string) => Promise<void>;
  readonly createFolderOf: (path: string) => void;
  /** Leaves nothing at the path, whether there was a file or not. */
  readonly remove: (path: string) => void;
  readonly removeAll: () => void;
  /** Stores what an address answers, in place of a file that is there already. Fails unless all of it has arrived. */
  readonly download: (url: string, path: string) => Promise<void>;
  /** Takes the place of a file that is there already. */
  readonly move: (from: string, to: string) => Promise<void>;
  /** In bytes; null when the phone can't tell. */
  readonly freeSpace: () => number | null;
};

export const mediaFiles: MediaFiles = {
  open: async () => {},
  size: (path) => {
    const file = at(path);
    return file.exists ? file.size : null;
  },
  address: (path) => at(path).uri,
  readText: (path) => {
    // Replacing a file isn't one step: killed in between, the phone has the new one only under its first name.
    const file = [at(path), freshOf(path)].find(({ exists }) => exists);
    return file?.textSync() ?? null;
  },
  async writeText(path, text) {
    const fresh = freshOf(path);
    createFolderOf(path);
    fresh.write(text);
    fresh.moveSync(at(path), { overwrite: true });
  },
  createFolderOf,
  remove: (path) => {
    const file = at(path);
    if (file.exists) file.delete();
  },
  removeAll: () => {
    const folder = mediaFolder();
    if (folder.exists) folder.delete();
  },
  async download(url, path) {
    await File.downloadFileAsync(url, at(path), DOWNLOAD);
  },
  async move(from, to) {
    await at(from).move(at(to), { overwrite: true });
  },
  freeSpace: () => {
    try {
      return Paths.availableDiskSpace;
    } catch {
      return null;
    }
  },
};

const mediaFolder = () => new Directory(Paths.document, 'media');
const at = (path: string) => new File(mediaFolder(), path);
const freshOf = (path: string) => at(`${path}.new`);

function createFolderOf(path: string): void {
  at(path).parentDirectory.create({ intermediates: true, idempotent: true });
}
