import type { RemoteMediaSpec } from './remote-media-spec';
import { MEDIA_SET } from './tables/media-set.generated';

/** Each media key's files on the media host. */
export const KELTO_V3_REMOTE: Readonly<Record<string, RemoteMediaSpec>> = Object.fromEntries(
  MEDIA_SET.map(([key, tag, stillBytes, motionBytes]) => [
    key,
    { still: `v3/stills/${key}.${tag}.webp`, motion: `v3/clips/${key}.${tag}.mp4`, stillBytes, motionBytes },
  ]),
);

/** The stills that come with the app, by their paths on the host: all of them. */
export const BUILT_IN_STILLS: ReadonlySet<string> = new Set(
  Object.values(KELTO_V3_REMOTE).map(({ still }) => still),
);
