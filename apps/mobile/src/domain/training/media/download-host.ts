import { isRecord } from '@velmo/contracts';
import { textHash } from '@velmo/training-engine';
import type { RemoteTable } from './download-policy';

/** Where the media host lists the tables whose files it has. */
export const MANIFEST_PATH = 'v3/manifest.json';

/** The address of a file on the media host; null without a host or a path. */
export function mediaUrlFor(baseUrl: string | undefined, path: string): string | null {
  const base = baseUrl?.trim().replace(/\/+$/, '');
  if (!base || !path) return null;
  const segments = path.replace(/^\/+/, '').split('/');
  return [base, ...segments.map(encodeURIComponent)].join('/');
}

/** Changes with whatever a table says of any file. */
export function mediaMapVersion(table: RemoteTable): string {
  const lines = Object.keys(table)
    .sort()
    .map((key) => {
      const { still, motion, stillBytes, motionBytes, motionSmall, motionSmallBytes } = table[key] ?? {};
      return [key, still, motion, stillBytes, motionBytes, motionSmall, motionSmallBytes].join(':');
    });
  return textHash(lines.join('\n'));
}

/** Whether the host has the files of a table; null when its manifest doesn't tell. */
export function manifestHasVersion(manifest: unknown, version: string): boolean | null {
  const { maps } = (manifest ?? {}) as { readonly maps?: unknown };
  return isRecord(maps) ? Object.hasOwn(maps, version) : null;
}
