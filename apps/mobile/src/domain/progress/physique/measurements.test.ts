import { describe, expect, it } from 'vitest';
import { type BodyMeasurement, bodyMeasurementSchema } from '../../../state/records/body-measurement';
import { sampleId } from '../../../state/samples';
import { measurementChange, measurementSeries } from './measurements';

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
