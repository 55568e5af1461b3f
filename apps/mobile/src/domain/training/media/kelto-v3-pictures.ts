import type { BuiltInPicture } from './built-in-picture';
import { MEDIA_SET } from './tables/media-set.generated';

/** Each media key's small picture, for lists. */
export const KELTO_V3_THUMBS: Readonly<Record<string, BuiltInPicture>> = Object.fromEntries(
  MEDIA_SET.map(([key, tag]) => [key, { builtIn: `thumbs/${key}.${tag}` }]),
);

/** Start and end of each demonstration, full size. */
export const KELTO_V3_BUNDLED: Readonly<Record<string, { readonly still: BuiltInPicture }>> =
  Object.fromEntries(MEDIA_SET.map(([key, tag]) => [key, { still: { builtIn: `stills/${key}.${tag}` } }]));
