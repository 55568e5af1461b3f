import { existsSync, mkdirSync, readFileSync, renameSync, rmSync, statSync, writeFileSync } from 'node:fs';
import { dirname, join } from 'node:path';
import { documentsFolder, downloadFile } from './files.testing';
import type { MediaFiles } from './media-files';

export const mediaFolder = join(documentsFolder, 'media');

/** Stands for `media-files.ts` in tests: real files, in the documents folder of the test's phone. */
export const mediaFiles: MediaFiles = {
  open: async () => {},
  size: (path) => statSync(at(path), { throwIfNoEntry: false })?.size ?? null,
  address: (path) => `file://${at(path)}`,
  readText: (path) => (existsSync(at(path)) ? readFileSync(at(path), 'utf8') : null),
  async writeText(path, text) {
    createFolderOf(path);
    writeFileSync(at(`${path}.new`), text);
    renameSync(at(`${path}.new`), at(path));
  },
  createFolderOf,
  remove: (path) => rmSync(at(path), { force: true }),
  removeAll: () => rmSync(mediaFolder, { recursive: true, force: true }),
  download: (url, path) => downloadFile(url, join('media', path)),
  async move(from, to) {
    renameSync(at(from), at(to));
  },
  freeSpace: () => 5_000_000_000,
};

function at(path: string): string {
  return join(mediaFolder, path);
}

function createFolderOf(path: string): void {
  mkdirSync(dirname(at(path)), { recursive: true });
}
