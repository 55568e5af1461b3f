/*
 * Tries the choice between licensed pictures and the older set on combinations of flags, then the
 * cache policy on each sort of source.
 */
import { expect, test } from 'vitest';
import { imageCachePolicy } from './image-cache-policy';
import { type MediaChoice, preferLicensedMedia } from './prefer-licensed-media';

// A row lists only the flags that are true. With 'kelto' and 'bundledPositions', a configured
// server keeps the older set, as its clip can still come; adding 'remoteFailed' turns the answer
// round.
test.each<[boolean, (keyof MediaChoice)[]]>([
  [true, []],
  [false, ['kelto', 'remoteConfigured']],
  [true, ['kelto', 'remoteConfigured', 'bundledAnimation']],
  [true, ['kelto', 'bundledPositions']],
  [false, ['kelto', 'bundledPositions', 'bundledKeltoMotion']],
  [false, ['kelto', 'bundledPositions', 'remoteConfigured']],
  [true, ['kelto', 'bundledPositions', 'remoteConfigured', 'remoteFailed']],
  [false, ['kelto', 'remoteConfigured', 'remoteFailed']],
])('licensed pictures are preferred: %s with %j', (isPreferred, given) => {
  const has = (name: keyof MediaChoice) => given.includes(name);
  const choice = {
    bundledAnimation: has('bundledAnimation'),
    bundledPositions: has('bundledPositions'),
    bundledKeltoMotion: has('bundledKeltoMotion'),
    kelto: has('kelto'),
    remoteConfigured: has('remoteConfigured'),
    remoteFailed: has('remoteFailed'),
  };
  expect(preferLicensedMedia(choice)).toBe(isPreferred);
});

test('only built-in pictures stay in memory alone', () => {
  const sources = [{ builtIn: 'thumbs/a' }, 'file:///a.webp', 'https://host/a.webp', undefined];
  // A missing source gets the same policy as an address.
  expect(sources.map(imageCachePolicy)).toEqual(['memory', 'disk', 'disk', 'disk']);
});
