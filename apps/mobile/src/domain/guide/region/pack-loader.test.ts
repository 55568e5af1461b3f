// @vitest-environment jsdom
import { existsSync, mkdirSync, readdirSync, writeFileSync } from 'node:fs';
import { createServer, type Server } from 'node:http';
import type { AddressInfo } from 'node:net';
import { join } from 'node:path';
import { afterEach, beforeEach, describe, expect, it, vi } from 'vitest';
import type { AppAsset } from '../../../device/assets';
import { documentsFolder, removeDocuments } from '../../../device/files.testing';
import { languagePackLoader, type PackLoader } from './pack-loader';
import { isStalePackFile, packUrl } from './remote-packs';

const KEYS = { hash: 'a1b2c3', texts: ['Save', 'Cancel', '{value1} sets'] };
const german = {
  v: 2,
  tag: 'de',
  keys: 3,
  keysHash: 'a1b2c3',
  coverage: 0.67,
  values: ['Speichern', '', '{value1} Sätze'],
};
/**
 * "Cancel" has an empty value at index 1, so it is left out of the messages instead of being
 * mapped to an empty text.
 */
const GERMAN_MESSAGES = { Save: 'Speichern', '{value1} sets': '{value1} Sätze' };
const PATH = 'l10n/de.0123456789ab.l10n';
const FILE = 'de.0123456789ab.l10n';
/**
 * Must name the same folder as `FOLDER` in remote-packs, because the tests fill and list it
 * directly.
 */
const packFolder = join(documentsFolder, 'l10n');

/** What the media host serves, by path; a missing path is a 404. */
let served: Record<string, string>;
let requests: string[];
let server: Server;
let host: string;

beforeEach(async () => {
  served = { [`/${PATH}`]: JSON.stringify(german), '/keys': JSON.stringify(KEYS) };
  requests = [];
  server = createServer(({ url = '' }, response) => {
    requests.push(url);
    // Looked up at each request, so a test can change or delete an entry between two attempts.
    const body = served[url];
    response.writeHead(body === undefined ? 404 : 200).end(body);
  });
  // Port 0 lets the system pick a free port, so the address can be read only once the server
  // listens.
  await new Promise<void>((resolve) => server.listen(0, '127.0.0.1', resolve));
  host = `http://127.0.0.1:${(server.address() as AddressInfo).port}`;
});

afterEach(() => {
  server.closeAllConnections();
  server.close();
  // A pack left on disk would be read by the next test in place of a download.
  removeDocuments();
});

/** A loader as after a start of the app. */
function startApp(mediaBaseUrl = `${host}/`, assets: Record<string, AppAsset> = {}): PackLoader {
  // Counted in bytes, as the size on disk is: the "ä" of "Sätze" takes two in UTF-8, so the text's
  // length would be one short.
  const bytes = Buffer.byteLength(JSON.stringify(german));
  // Each call has its own memory of reads, so only the files on disk link one start to the next.
  return languagePackLoader({
    keyList: asset('keys'),
    assets,
    remote: { de: { path: PATH, bytes } },
    mediaBaseUrl,
  });
}

const asset = (name: string) => ({ uri: `${host}/${name}`, width: 0, height: 0 });
/**
 * Requests for the key list land in `requests` too, hence the filter.
 */
const downloads = () => requests.filter((url) => url === `/${PATH}`).length;
const openApp = () => document.dispatchEvent(new Event('visibilitychange'));

describe('a remote pack', () => {
  it('is fetched once, then read from the phone, online or not', async () => {
    const app = startApp();
    // Both calls come before the first read ends, so they share one promise, kept under the path
    // of the pack.
    const packs = await Promise.all([app.loadLanguagePack('de'), app.loadLanguagePack('de')]);
    const pack = { v: 1, tag: 'de', coverage: 0.67, messages: GERMAN_MESSAGES };
    expect(packs).toEqual([pack, pack]);
    expect(downloads()).toBe(1);

    delete served[`/${PATH}`];
    expect(await startApp().loadLanguagePack('de')).toEqual(pack);
    // Without a host there is no address, but the stored file is tried first and its size matches,
    // so none is needed.
    expect(await startApp('').loadLanguagePack('de')).toEqual(pack);
    expect(downloads()).toBe(1);
  });

  it('replaces older versions and broken downloads of its language alone', async () => {
    mkdirSync(packFolder, { recursive: true });
    // The first two start with "de." and end in .l10n or .part, so they go. "de.txt" has another
    // ending and "pt_br" another language.
    for (const name of ['de.old.l10n', 'de.old.l10n.part', 'de.txt', 'pt_br.old.l10n']) {
      writeFileSync(join(packFolder, name), 'x');
    }
    await startApp().loadLanguagePack('de');
    expect(readdirSync(packFolder).sort()).toEqual([FILE, 'de.txt', 'pt_br.old.l10n']);
  });

  it('is fetched again when its stored file is damaged', async () => {
    mkdirSync(packFolder, { recursive: true });
    // The right size gets the file past the size check, so it is the parsing that fails. The file
    // is then deleted and fetched within the same attempt.
    writeFileSync(join(packFolder, FILE), 'x'.repeat(Buffer.byteLength(JSON.stringify(german))));
    expect((await startApp().loadLanguagePack('de'))?.messages).toEqual(GERMAN_MESSAGES);
    expect(downloads()).toBe(1);
  });

  // Cutting off the last brace makes the file one byte short, which the size check catches.
  // Swapping the first brace keeps the size, so only parsing can refuse it.
  it.each([
    ['cut short', (text: string) => text.slice(0, -1), /bytes, expected/],
    ['unreadable', (text: string) => text.replace('{', '['), SyntaxError],
  ])('leaves what is stored in place when it arrives %s', async (_case, spoil, error) => {
    mkdirSync(packFolder, { recursive: true });
    writeFileSync(join(packFolder, 'de.old.l10n'), 'x');
    served[`/${PATH}`] = spoil(JSON.stringify(german));
    const loading = startApp().loadLanguagePack('de');
    // Attached before the loop, so that the rejection has a handler even if it comes while the
    // loop still polls.
    const failure = expect(loading).rejects.toThrow(error);
    // The first attempt starts by itself; the loop brings on the second to the fifth, after which
    // the error is passed on.
    for (let attempt = 2; attempt <= 5; attempt += 1) {
      await vi.waitFor(() => expect(downloads()).toBe(attempt - 1));
      // The event is sent again on each poll, because one that comes before the loader has begun
      // to listen is lost.
      await vi.waitFor(() => {
        openApp();
        expect(downloads()).toBe(attempt);
      });
    }
    await failure;
    // Older files are deleted only after the new pack has been moved into place, and a failed
    // download removes its own .part file.
    expect(readdirSync(packFolder)).toEqual(['de.old.l10n']);
  });

  it('waits for the network or the user after a failure, and starts anew after giving up', async () => {
    const pack = served[`/${PATH}`] ?? '';
    delete served[`/${PATH}`];
    const app = startApp();
    const loading = app.loadLanguagePack('de');
    await vi.waitFor(() => expect(downloads()).toBe(1));
    // Time alone must not bring a second attempt.
    await new Promise((resolve) => setTimeout(resolve, 50));
    expect(downloads()).toBe(1);
    served[`/${PATH}`] = pack;
    // The phone goes offline first, so that the "online" event below is a change of network.
    const online = vi.spyOn(navigator, 'onLine', 'get').mockReturnValue(false);
    window.dispatchEvent(new Event('offline'));
    online.mockRestore();
    window.dispatchEvent(new Event('online'));
    expect((await loading)?.messages).toEqual(GERMAN_MESSAGES);
    expect(downloads()).toBe(2);
  });

  // With no address, waiting could not help, so the first error is thrown without a retry.
  it('fails at once in a build without a media host', async () => {
    await expect(startApp('').loadLanguagePack('de')).rejects.toThrow('No media CDN in this build');
  });
});

// Each change breaks one check of `isMadeFor`, such as 4 keys where the list has 3 texts. The
// result is null, not a rejection.
it.each([
  ['an older format', { v: 1 }],
  ['another language', { tag: 'fr' }],
  ['another number of texts', { keys: 4 }],
  ['other texts', { keysHash: 'ffffff' }],
  ['a missing value', { values: ['Speichern'] }],
])('refuses a pack of %s', async (_case, change) => {
  served['/packs/xx'] = JSON.stringify({ ...german, ...change });
  // A pack among the assets goes before a remote one for the same tag, so the changed copy is
  // read.
  expect(await startApp('', { de: asset('packs/xx') }).loadLanguagePack('de')).toBeNull();
});

it('offers what ships with the app always, the others where there is a media host', async () => {
  const assets = { ar: asset('ar') };
  // "ar-EG" does not fall back to "ar", and "constructor" is refused because only a table's own
  // keys count.
  const offered = (app: PackLoader) =>
    ['ar', 'de', 'it', 'ar-EG', '', 'constructor'].filter(app.hasLanguagePack);
  expect(offered(startApp(host, assets))).toEqual(['ar', 'de']);
  expect(offered(startApp('', assets))).toEqual(['ar']);
  expect(await startApp().loadLanguagePack('it')).toBeNull();
  // The folder is created only when a download begins.
  expect(existsSync(packFolder)).toBe(false);
});

it('joins the address of a pack, and finds its stale files', () => {
  expect(packUrl('/l10n/fr.1.l10n', 'https://media.test//')).toBe('https://media.test/l10n/fr.1.l10n');
  // "fr.1.l10n.part" is stale although its version is current, and "fra" is kept because the
  // prefix compared is "fr." with its dot.
  const names = ['fr.1.l10n', 'fr.0.l10n', 'fr.1.l10n.part', 'fr.0.json', 'fra.0.l10n'];
  expect(names.filter((name) => isStalePackFile(name, 'fr.1.l10n'))).toEqual(['fr.0.l10n', 'fr.1.l10n.part']);
  // "pack" has no dot, so its language is empty; without the check for that, every name would
  // match the prefix.
  expect(isStalePackFile('x.l10n', 'pack')).toBe(false);
});
