import {
  createFolder,
  deleteFile,
  downloadFile,
  fileNames,
  fileSize,
  moveFile,
  readTextFile,
} from '../../../device/files';
import { onForeground } from '../../../device/foreground';
import { onNetworkChange } from '../../../device/network';

/** A pack on the media host. Its path carries a hash of its content, so a new version has a new path. */
export type RemotePack = { readonly path: string; readonly bytes: number };

const FOLDER = 'l10n';
const MAX_ATTEMPTS = 5;

/**
 * The content of a pack, stored on the phone or fetched. After a failure it waits for the network to come back
 * or the app to be opened again, and gives up after five attempts.
 */
export async function readRemotePack(pack: RemotePack, mediaBaseUrl: string): Promise<unknown> {
  const url = packUrl(pack.path, mediaBaseUrl);
  for (let attempt = 1; ; attempt += 1) {
    try {
      return (await readStoredPack(pack)) ?? (await downloadPack(pack, url));
    } catch (error) {
      if (attempt === MAX_ATTEMPTS || url === null) throw error;
      await nextChance();
    }
  }
}

/** The address of a pack; null in a build without a media host. */
export function packUrl(path: string, mediaBaseUrl: string): string | null {
  const base = mediaBaseUrl.replace(/\/+$/, '');
  return base ? `${base}/${path.replace(/^\/+/, '')}` : null;
}

/** "fr.92c112c87ab5.l10n" of "l10n/fr.92c112c87ab5.l10n". */
export function packFileName(path: string): string {
  return path.slice(path.lastIndexOf('/') + 1);
}

/** Whether a file is an older version, or a download cut short, of the pack that is stored as `current`. */
export function isStalePackFile(name: string, current: string): boolean {
  const language = current.slice(0, current.indexOf('.') + 1);
  return name !== current && language !== '' && name.startsWith(language) && /\.(l10n|part)$/.test(name);
}

async function readStoredPack({ path, bytes }: RemotePack): Promise<unknown> {
  const file = `${FOLDER}/${packFileName(path)}`;
  if ((await fileSize(file)) !== bytes) return undefined;
  const text = await readTextFile(file);
  try {
    return JSON.parse(text);
  } catch {
    // Damaged on the phone: a fresh copy is fetched in its place.
    await deleteFile(file);
    return undefined;
  }
}

/** Only a whole and readable pack takes the place of what is stored. */
async function downloadPack({ path, bytes }: RemotePack, url: string | null): Promise<unknown> {
  if (url === null) throw new Error('No media CDN in this build');
  const name = packFileName(path);
  const download = `${FOLDER}/${name}.part`;
  await createFolder(FOLDER);
  try {
    await deleteFile(download);
    await downloadFile(url, download);
    const size = await fileSize(download);
    if (size !== bytes) throw new Error(`${path}: ${size} bytes, expected ${bytes}`);
    const content: unknown = JSON.parse(await readTextFile(download));
    await moveFile(download, `${FOLDER}/${name}`);
    await deleteStaleFiles(name);
    return content;
  } catch (error) {
    await Promise.allSettled([deleteFile(download)]);
    throw error;
  }
}

/** What can't be deleted now only takes room, and goes after the next download. */
async function deleteStaleFiles(current: string): Promise<void> {
  const names = await fileNames(FOLDER).catch(() => []);
  const stale = names.filter((name) => isStalePackFile(name, current));
  await Promise.allSettled(stale.map((name) => deleteFile(`${FOLDER}/${name}`)));
}

/** Until the network changes to one that works, or the app comes to the foreground. */
function nextChance(): Promise<void> {
  return new Promise((resolve) => {
    const stopListening = [
      onNetworkChange((kind) => {
        if (kind !== 'none') go();
      }),
      onForeground(go),
    ];
    function go() {
      for (const stop of stopListening) stop();
      resolve();
    }
  });
}
