import type { BuiltInPicture } from './built-in-picture';
import { STILLS, THUMBS } from './tables/pictures.generated';

/** Each media key's small picture, for lists. */
export const KELTO_V3_THUMBS: Readonly<Record<string, BuiltInPicture>> = THUMBS;

/** Start and end of each demonstration, full size. */
export const KELTO_V3_BUNDLED: Readonly<Record<string, { readonly still: BuiltInPicture }>> =
  Object.fromEntries(Object.entries(STILLS).map(([key, still]) => [key, { still }]));
