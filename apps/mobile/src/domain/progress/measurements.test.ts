import { describe, expect, it } from 'vitest';
import { type BodyMeasurement, bodyMeasurementSchema } from '../../state/records/body-measurement';
import { sampleId } from '../../state/samples';
import { measurementChange, measurementSeries, photoComparison, weightTrend } from './measurements';

const NOW = '2026-03-08T12:00:00.000Z';
const daysAgo = (days: number) => new Date(Date.parse(NOW) - days * 86_400_000).toISOString();
const waist = (days: number, cm: number): BodyMeasurement => ({
  id: sampleId(5, days),
  date: daysAgo(days),
  site: 'waist',
  cm,
});

describe('a measured site', () => {
  it('changes from its first entry to its latest, in whatever order they stand', () => {
    expect(measurementChange([waist(0, 80.25), waist(9, 80)], 'waist')).toBe(0.3);
    expect(measurementChange([waist(9, 80.25), waist(0, 80)], 'waist')).toBe(-0.2);
    expect(measurementChange([waist(9, 80), { ...waist(0, 60), site: 'thigh' }], 'waist')).toBeNull();
  });

  it('shows its last twenty values, oldest first', () => {
    const entries = Array.from({ length: 25 }, (_, days) => waist(days, 100 - days));
    expect(measurementSeries(entries, 'waist')).toEqual(Array.from({ length: 20 }, (_, place) => 81 + place));
    expect(measurementSeries(entries, 'waist', 0)).toEqual([]);
  });

  it.each([
    [5, true],
    [300, true],
    [4, false],
    [301, false],
  ])('may be %d cm around: %s', (cm, isValid) => {
    expect(bodyMeasurementSchema.safeParse(waist(0, cm)).success).toBe(isValid);
    expect(bodyMeasurementSchema.safeParse({ ...waist(0, cm), note: '' }).success).toBe(false);
  });
});

it.each([
  [[7, 3.5, 0], -0.7],
  [[6, 3, 0], null],
  [[7, 0], null],
  [[7, 3.5, -0.1], null],
  [[28.1, 3.5, 0], null],
])('tells the trend of weights %j days ago', (days, trend) => {
  const weights = days.map((ago) => ({ id: '', date: daysAgo(ago), kg: 79.3 + ago / 10 }));
  expect(weightTrend(weights, NOW)).toBe(trend);
});

it('sets the latest photo of a view beside the first', () => {
  const photo = (days: number, view: 'front' | 'back') => ({
    id: sampleId(6, days),
    date: daysAgo(days),
    uri: `${days}.jpg`,
    view,
  });
  const photos = [photo(3, 'front'), photo(40.4, 'front'), photo(20, 'front'), photo(50, 'back')];
  expect(photoComparison(photos, 'front')).toEqual({ before: photos[1], after: photos[0], days: 37 });
  expect(photoComparison(photos, 'back')).toBeNull();
});
