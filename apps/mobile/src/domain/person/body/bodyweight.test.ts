import { expect, it } from 'vitest';
import { latestBodyweightKg, oddWeight, plannerBodyweightKg, steadyWeightKg } from './bodyweight';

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

it('names the weight that can’t be true, and none that can', () => {
  const now = '2026-03-22T08:00:00.000Z';
  const weighed = (...kgs: number[]) => ({
    bodyweights: kgs.map((kg, days) => ({ id: `${days}`, date: `2026-03-${10 + days}T08:00:00.000Z`, kg })),
  });
  expect(oddWeight(weighed(62, 61.8, 52, 62.1, 61.7), now)?.kg).toBe(52);
  expect(oddWeight(weighed(62, 61.2, 60.9, 60.4), now)).toBeUndefined();
  expect(oddWeight(weighed(62, 52), now)).toBeUndefined();
});
