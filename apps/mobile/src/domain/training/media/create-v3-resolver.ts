import type { BuiltInPicture } from './built-in-picture';
import type { MediaStore } from './create-media-store';
import { pickMotion, type RemoteFile, type RemoteTable } from './download-policy';
import type { MediaRow } from './kelto-v3-rows';
import type { Connection } from './network-rules';

/** What can be shown of an exercise now, and what could be fetched for it. */
export type ResolvedV3Media = {
  /** The media key. */
  readonly spec: string;
  /** A relative is shown, with other kit or in another position. */
  readonly similar: boolean;
  readonly thumb: BuiltInPicture;
  /** Built in, or the address of the downloaded one. */
  readonly still: BuiltInPicture | string | undefined;
  readonly stillRemote: RemoteFile | undefined;
  /** The address of the downloaded clip. */
  readonly motion: string | undefined;
  readonly motionRemote: RemoteFile | undefined;
  /** The clip plays without a network. */
  readonly offline: boolean;
};

type MediaTables = {
  readonly rows: Readonly<Record<string, MediaRow>>;
  readonly thumbs: Readonly<Record<string, BuiltInPicture>>;
  readonly bundled: Readonly<Record<string, { readonly still: BuiltInPicture }>>;
  readonly remote: RemoteTable;
};

/** Looks exercises up in maps alone, since lists do it for each row that they draw. */
export function createV3Resolver(
  { rows, thumbs, bundled, remote }: MediaTables,
  { mediaConfigured, mediaLocalUri }: Pick<MediaStore, 'mediaConfigured' | 'mediaLocalUri'>,
) {
  return (exerciseId: string, connection: Connection = 'unknown'): ResolvedV3Media | undefined => {
    const row = rows[exerciseId];
    const thumb = row && thumbs[row.spec];
    if (row === undefined || thumb === undefined) return undefined;

    const files = remote[row.spec];
    const canFetch = files !== undefined && mediaConfigured();
    const still = bundled[row.spec]?.still ?? (files && mediaLocalUri(files.still)) ?? undefined;
    const motion = files && localMotion(files);
    return {
      spec: row.spec,
      similar: row.similar ?? false,
      thumb,
      still,
      stillRemote:
        canFetch && still === undefined ? { path: files.still, bytes: files.stillBytes } : undefined,
      motion,
      motionRemote: canFetch && motion === undefined ? pickMotion(files, connection) : undefined,
      offline: motion !== undefined,
    };
  };

  /** Each address that the store gives counts as a use, so the smaller clip is asked for only without the other. */
  function localMotion({ motion, motionSmall }: RemoteTable[string]): string | undefined {
    return mediaLocalUri(motion) ?? (motionSmall && mediaLocalUri(motionSmall)) ?? undefined;
  }
}
