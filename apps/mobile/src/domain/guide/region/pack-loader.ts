import type { LanguagePack } from '@velmo/localisation';
import { type AppAsset, readTextAsset } from '../../../device/assets';
import { packUrl, type RemotePack, readRemotePack } from './remote-packs';

export type PackSources = {
  readonly keyList: AppAsset;
  readonly assets: Readonly<Record<string, AppAsset>>;
  readonly remote: Readonly<Record<string, RemotePack>>;
  /** Empty in a build without a media host. */
  readonly mediaBaseUrl: string;
};

export type PackLoader = {
  /** Whether this build has a pack for the language, or an address to fetch one from. */
  readonly hasLanguagePack: (tag: string) => boolean;
  /** Null when there is no pack for the language or its pack was made for other texts; rejects when it can't be read. */
  readonly loadLanguagePack: (tag: string) => Promise<LanguagePack | null>;
};

/** The app's English texts in a fixed order, with their fingerprint. */
type KeyList = { readonly hash: string; readonly texts: readonly string[] };

/** A pack as it is stored: one value for each key, empty or null where the translation is missing. */
type PackFile = {
  readonly v: 2;
  readonly tag: string;
  readonly keys: number;
  readonly keysHash: string;
  readonly coverage: number;
  readonly values: readonly unknown[];
  /** Egyptian texts with gaps, each with the number of its key. */
  readonly egyptian?: readonly (readonly [egyptian: string, key: number])[];
};

export function languagePackLoader({ keyList, assets, remote, mediaBaseUrl }: PackSources): PackLoader {
  const readOnce = sharedReads();
  const readKeys = () => readOnce('keys', () => readJsonAsset(keyList)) as Promise<KeyList>;

  function readerOf(tag: string): (() => Promise<unknown>) | undefined {
    const asset = own(assets, tag);
    if (asset !== undefined) return () => readJsonAsset(asset);
    const pack = own(remote, tag);
    return pack && (() => readOnce(pack.path, () => readRemotePack(pack, mediaBaseUrl)));
  }

  return {
    hasLanguagePack(tag) {
      const pack = own(remote, tag);
      return (
        own(assets, tag) !== undefined || (pack !== undefined && packUrl(pack.path, mediaBaseUrl) !== null)
      );
    },
    async loadLanguagePack(tag) {
      const readPack = readerOf(tag);
      if (!readPack) return null;
      const [keys, pack] = await Promise.all([readKeys(), readPack()]);
      return isMadeFor(keys, tag, pack) ? withMessages(keys, pack) : null;
    },
  };
}

function isMadeFor({ texts, hash }: KeyList, tag: string, content: unknown): content is PackFile {
  const pack = content as Partial<PackFile> | null;
  return (
    pack?.v === 2 &&
    pack.tag === tag &&
    pack.keys === texts.length &&
    pack.keysHash === hash &&
    typeof pack.coverage === 'number' &&
    Array.isArray(pack.values) &&
    pack.values.length === texts.length
  );
}

function withMessages({ texts }: KeyList, { tag, coverage, values, egyptian }: PackFile): LanguagePack {
  const messages: Record<string, string> = {};
  texts.forEach((text, index) => {
    const translation = values[index];
    if (typeof translation === 'string' && translation) messages[text] = translation;
  });
  return {
    v: 1,
    tag,
    coverage,
    messages,
    ...(egyptian && { egyptian: egyptian.map(([text, key]) => [text, String(values[key])] as const) }),
  };
}

async function readJsonAsset(asset: AppAsset): Promise<unknown> {
  return JSON.parse(await readTextAsset(asset));
}

/** Reads each thing once a run, however many ask for it; what failed is read anew for the next who asks. */
function sharedReads() {
  const reads = new Map<string, Promise<unknown>>();
  return (name: string, read: () => Promise<unknown>): Promise<unknown> => {
    const known = reads.get(name);
    if (known) return known;
    const started = read().catch((error: unknown) => {
      reads.delete(name);
      throw error;
    });
    reads.set(name, started);
    return started;
  };
}

function own<T>(table: Readonly<Record<string, T>>, tag: string): T | undefined {
  return Object.hasOwn(table, tag) ? table[tag] : undefined;
}
