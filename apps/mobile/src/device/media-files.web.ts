import {
  createFolder,
  deleteFile,
  deleteFolder,
  downloadFile,
  fileAt,
  folderAt,
  moveFile,
  writerAt,
} from './files.web';
import type { MediaFiles } from './media-files';

const FOLDER = 'media';

// A browser's disk answers nothing at once, so the page remembers what is on it. The contents stay on the disk.
const files = new Map<string, File>();
const texts = new Map<string, string>();
const addresses = new Map<string, string>();
let freeBytes: number | null = null;

export const mediaFiles: MediaFiles = {
  async open() {
    await createFolder(FOLDER);
    await rememberFolder([]);
    const index = [...files.keys()].filter((path) => path.endsWith('.json'));
    for (const path of index) texts.set(path, (await files.get(path)?.text()) ?? '');
    await measure();
  },
  size: (path) => files.get(path)?.size ?? null,
  address(path) {
    const file = files.get(path);
    if (file && !addresses.has(path)) addresses.set(path, URL.createObjectURL(file));
    return addresses.get(path) ?? '';
  },
  readText: (path) => texts.get(path) ?? null,
  writeText(path, text) {
    texts.set(path, text);
    return inTurn(async () => {
      await createFolder(FOLDER);
      const writer = await writerAt(onDisk(path));
      await writer.write(text);
      await writer.close();
    });
  },
  createFolderOf: (path) => ignoringFailure(() => createFolder(folderOf(path))),
  remove,
  removeAll() {
    for (const path of files.keys()) remove(path);
    texts.clear();
    ignoringFailure(() => deleteFolder(FOLDER));
  },
  async download(url, path) {
    await lastChange;
    await downloadFile(url, onDisk(path));
    await remember(path);
    await measure();
  },
  async move(from, to) {
    await lastChange;
    await moveFile(onDisk(from), onDisk(to));
    forget(from);
    await remember(to);
  },
  freeSpace: () => freeBytes,
};

function remove(path: string): void {
  forget(path);
  ignoringFailure(() => deleteFile(onDisk(path)));
}

/**
 * What can't be deleted now, since something still reads it, goes when the user clears the downloads. A folder that
 * can't be made shows in the download that needs it.
 */
const ignoringFailure = (task: () => Promise<void>): void => void inTurn(task).catch(() => undefined);

/** Changes of the disk come in the order in which they were asked for: else one could delete what came after it. */
function inTurn(task: () => Promise<void>): Promise<void> {
  const change = lastChange.then(task);
  lastChange = change.catch(() => undefined);
  return change;
}
let lastChange: Promise<void> = Promise.resolve();

async function rememberFolder(names: readonly string[]): Promise<void> {
  const inside: Promise<void>[] = [];
  for await (const [name, entry] of await folderAt([FOLDER, ...names])) {
    const path = [...names, name];
    inside.push(entry.kind === 'file' ? remember(path.join('/')) : rememberFolder(path));
  }
  await Promise.all(inside);
}

async function remember(path: string): Promise<void> {
  forget(path);
  files.set(path, await fileAt(onDisk(path)));
}

function forget(path: string): void {
  files.delete(path);
  URL.revokeObjectURL(addresses.get(path) ?? '');
  addresses.delete(path);
}

async function measure(): Promise<void> {
  const { quota, usage = 0 } = await navigator.storage.estimate().catch((): StorageEstimate => ({}));
  freeBytes = quota === undefined ? null : quota - usage;
}

const onDisk = (path: string): string => `${FOLDER}/${path}`;
const folderOf = (path: string): string => onDisk(path).replace(/\/[^/]*$/, '');
