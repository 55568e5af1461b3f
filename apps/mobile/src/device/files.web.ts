// The browser's private file system: real files that last, seen by this site alone.

export async function fileSize(path: string): Promise<number | null> {
  try {
    return (await fileAt(path)).size;
  } catch (error) {
    if (isMissing(error)) return null;
    throw error;
  }
}

export async function readTextFile(path: string): Promise<string> {
  return (await fileAt(path)).text();
}

export async function createFolder(path: string): Promise<void> {
  await folderAt(path.split('/'), true);
}

export async function fileNames(folder: string): Promise<string[]> {
  const names: string[] = [];
  for await (const [name, entry] of await folderAt(folder.split('/'))) {
    if (entry.kind === 'file') names.push(name);
  }
  return names;
}

export async function deleteFile(path: string): Promise<void> {
  const { folder, name } = split(path);
  try {
    await (await folderAt(folder)).removeEntry(name);
  } catch (error) {
    if (!isMissing(error)) throw error;
  }
}

export async function deleteFolder(path: string): Promise<void> {
  const { folder, name } = split(path);
  try {
    await (await folderAt(folder)).removeEntry(name, { recursive: true });
  } catch (error) {
    if (!isMissing(error)) throw error;
  }
}

export async function moveFile(from: string, to: string): Promise<void> {
  await (await fileAt(from)).stream().pipeTo(await writerAt(to));
  await deleteFile(from);
}

export async function downloadFile(url: string, path: string): Promise<void> {
  const response = await fetch(url);
  if (!response.ok || !response.body) throw new Error(`${url} answered ${response.status}`);
  await response.body.pipeTo(await writerAt(path));
}

/** What the user picked has an address in the browser. */
export { downloadFile as copyIn };

export const fileUri = (path: string): string => path;

/** Holds no longer than the page. */
export const openAddress = async (path: string): Promise<string> => URL.createObjectURL(await fileAt(path));

export const closeAddress = (address: string): void => URL.revokeObjectURL(address);

export async function fileAt(path: string): Promise<File> {
  const { folder, name } = split(path);
  const handle = await (await folderAt(folder)).getFileHandle(name);
  return handle.getFile();
}

/** What is written here takes the file's place when the writer is closed, all at once. */
export async function writerAt(path: string): Promise<FileSystemWritableFileStream> {
  const { folder, name } = split(path);
  const handle = await (await folderAt(folder)).getFileHandle(name, { create: true });
  return handle.createWritable();
}

export async function folderAt(names: readonly string[], create = false): Promise<FileSystemDirectoryHandle> {
  let folder = await navigator.storage.getDirectory();
  for (const name of names) folder = await folder.getDirectoryHandle(name, { create });
  return folder;
}

function split(path: string): { folder: string[]; name: string } {
  const folder = path.split('/');
  const name = folder.pop() ?? '';
  return { folder, name };
}

function isMissing(error: unknown): boolean {
  return error instanceof DOMException && error.name === 'NotFoundError';
}
