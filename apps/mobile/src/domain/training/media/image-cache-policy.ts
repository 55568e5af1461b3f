import type { BuiltInPicture } from './built-in-picture';

/** Built-in pictures need no copy on disk. Whatever has an address may be gone when it is wanted again. */
export const imageCachePolicy = (source: BuiltInPicture | string | undefined): 'memory' | 'disk' =>
  source === undefined || typeof source === 'string' ? 'disk' : 'memory';
