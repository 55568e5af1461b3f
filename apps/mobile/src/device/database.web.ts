import { deleteDatabaseAsync, openDatabaseAsync } from 'expo-sqlite';
import { emptyingWith, OpenElsewhereError, openingOnce, queue } from './sqlite';

/** Another tab may close at this very moment. */
const WAIT_MS = 2000;
/** The tab's own last page closes in any case, however long a busy computer takes for that. */
const WAIT_FOR_OWN_MS = 60_000;
/** Marks a tab that has had the files. */
const HAD_FILES = 'velmo-had-files';
const SLOTS = 16;
/** The browser takes half a millisecond for each page that is read, however large. A file keeps its first size. */
const PAGE_BYTES = 32_768;
/** Holds the index of five years, which rows with random keys are written all over. */
const CACHE_KB = 32_000;
/** Each opening reads the whole write-ahead log, which a closed page leaves behind: 4 MB at most, as on the phone. */
const LOG_PAGES = 125;

/** The browser's SQLite breaks when it is asked for two files while it starts. */
const inTurn = queue();

export const openDatabase = openingOnce((name) =>
  inTurn(async () => {
    await holdFiles();
    const connection = await openDatabaseAsync(name);
    // Without shared memory, which a browser lacks, SQLite keeps a write-ahead log for a lone connection only,
    // and has to know before it reads anything.
    const settings = `PRAGMA locking_mode = EXCLUSIVE; PRAGMA page_size = ${PAGE_BYTES};
      PRAGMA cache_size = -${CACHE_KB}; PRAGMA wal_autocheckpoint = ${LOG_PAGES}`;
    await connection.execAsync(settings).catch(async (error) => {
      await connection.closeAsync();
      throw error;
    });
    return connection;
  }),
);

export const emptyDatabase = emptyingWith(openDatabase, deleteDatabaseAsync);

let holding: Promise<void> | undefined;

/**
 * Takes the files for this tab until it closes. SQLite would fail in a second tab by itself, but then it can't try
 * again until the page is reloaded.
 */
function holdFiles(): Promise<void> {
  holding ??= new Promise((hold, refuse) => {
    const untilClosed = async () => {
      sessionStorage.setItem(HAD_FILES, '1');
      await Promise.all((await makeSlots()).map(untilFree));
      hold();
      await new Promise(() => {});
    };
    const waitMs = sessionStorage.getItem(HAD_FILES) ? WAIT_FOR_OWN_MS : WAIT_MS;
    navigator.locks
      .request('databases', { signal: AbortSignal.timeout(waitMs) }, untilClosed)
      .catch((error) => {
        holding = undefined;
        refuse(error.name === 'TimeoutError' ? new OpenElsewhereError() : error);
      });
  });
  return holding;
}

/**
 * SQLite keeps each file, journals too, in one of the slots that it finds in this folder. The six that it would make
 * itself are too few when several databases are written at once.
 */
async function makeSlots(): Promise<FileSystemFileHandle[]> {
  const storage = await navigator.storage.getDirectory();
  const folder = await storage.getDirectoryHandle('expo-sqlite', { create: true });
  const names = Array.from({ length: SLOTS }, (_, index) => `slot-${index}`);
  return Promise.all(names.map((name) => folder.getFileHandle(name, { create: true })));
}

/** A page that was closed during a long write ends it first: until then its files can't be written to by others. */
async function untilFree(file: FileSystemFileHandle): Promise<void> {
  try {
    const writing = await file.createWritable();
    await writing.abort();
  } catch (error) {
    if ((error as Error).name !== 'NoModificationAllowedError') throw error;
    await new Promise((resolve) => setTimeout(resolve, 100));
    await untilFree(file);
  }
}
