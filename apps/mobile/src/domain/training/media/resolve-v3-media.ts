import { createV3Resolver } from './create-v3-resolver';
import { KELTO_V3_BUNDLED, KELTO_V3_THUMBS } from './kelto-v3-pictures';
import { KELTO_V3_REMOTE } from './kelto-v3-remote';
import { KELTO_V3_ROWS } from './kelto-v3-rows';
import { mediaConfigured, mediaLocalUri } from './media-store';

/** The app's own pictures and clip of an exercise, if it has any. */
export const resolveV3Media = createV3Resolver(
  { rows: KELTO_V3_ROWS, thumbs: KELTO_V3_THUMBS, bundled: KELTO_V3_BUNDLED, remote: KELTO_V3_REMOTE },
  { mediaConfigured, mediaLocalUri },
);

export const hasV3Media = (exerciseId: string): boolean => KELTO_V3_ROWS[exerciseId] !== undefined;
