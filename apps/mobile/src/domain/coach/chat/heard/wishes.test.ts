/*
 * Fails with the list of wish ids that have no learned examples, so a gap names itself.
 */
import { expect, it } from 'vitest';
import { unpack } from '../wishes/learned';
import { LEARNED } from '../wishes/learned.generated';
import { WISH_IDS } from './wishes';

it('has learned examples of each wish that it can do something about', () => {
  const { names } = unpack(LEARNED);
  expect(WISH_IDS.filter((id) => !names.includes(id))).toEqual([]);
});
