import { expect, it } from 'vitest';
import { latestBodyweightKg, plannerBodyweightKg, steadyWeightKg } from './bodyweight';

it('is the one entered last for the latest day, and for plans one that can be true', () => {
  const bodyweights = [
    ['2026-02-01', 80],
    ['2026-02-03', 81],
    ['2026-02-03', 82],
    ['2026-02-02', 70],
    ['2026-02-09', 900],
  ].map(([date, kg], id) => ({ id: `${id}`, date: `${date}`, kg: Number(kg) }));
  expect(latestBodyweightKg({ bodyweights })).toBe(900);
  expect(latestBodyweightKg({ bodyweights: bodyweights.slice(0, 4) })).toBe(82);
  expect(latestBodyweightKg({ bodyweights: [] })).toBeNull();
  expect(plannerBodyweightKg({ bodyweights })).toBe(82);
  expect(plannerBodyweightKg({ bodyweights: bodyweights.slice(4) })).toBeNull();
  expect(steadyWeightKg({ bodyweights })).toBe(81);
  expect(steadyWeightKg({ bodyweights: bodyweights.slice(0, 1) })).toBe(80);
});
