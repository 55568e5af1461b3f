/*
 * Checks that two photos of the same view are paired by date, and that a single photo gives no
 * comparison.
 */
import { expect, it } from 'vitest';
import { sampleId } from '../../../state/samples';
import { photoComparison } from './progress-photos';

const NOW = '2026-03-08T12:00:00.000Z';
const daysAgo = (days: number) => new Date(Date.parse(NOW) - days * 86_400_000).toISOString();

it('sets the latest photo of a view beside the first', () => {
  const photo = (days: number, view: 'front' | 'back') => ({
    id: sampleId(6, days),
    date: daysAgo(days),
    uri: `${days}.jpg`,
    view,
  });
  // The list is out of order on purpose: the oldest front photo stands second and the latest
  // first. From 40.4 to 3 days ago is 37.4 days, which rounds to 37. The only back photo would
  // have to be compared with itself, hence null.
  const photos = [photo(3, 'front'), photo(40.4, 'front'), photo(20, 'front'), photo(50, 'back')];
  expect(photoComparison(photos, 'front')).toEqual({ before: photos[1], after: photos[0], days: 37 });
  expect(photoComparison(photos, 'back')).toBeNull();
});
