import type { SetEvent } from '@velmo/contracts';
import { expect, it } from 'vitest';
import { benchSet } from '../testing/sample-sets.testing';
import { computeExposure } from './exposure';
import { crossfitFatigueMultiplier, powerliftingFatigueMultiplier } from './style-fatigue';

const NOW = '2026-03-08T12:00:00.000Z';
const press = {
  modality: 'resistance' as const,
  defaultDurationSeconds: 40,
  muscles: [
    {
      muscleId: 'chest' as const,
      role: 'direct' as const,
      setCredit: 1,
      fatigueCredit: 1,
      confidence: 'high' as const,
      reviewerId: null,
      rationale: '',
    },
  ],
};

it.each<[string, Parameters<typeof benchSet>[2], [number, number, number]]>([
  ['of ten, two short of failure', {}, [1, 1, 1]],
  ['to failure', { rir: 0 }, [1, 1, 1.2]],
  ['far from failure', { rir: 6 }, [1, 0.5, 0.75]],
  ['that was called easy', { rir: null, effortLabel: 'easy' }, [1, 0.75, 0.75]],
  ['of 40', { reps: 40 }, [1, 1, 1.75]],
  ['of one', { reps: 1 }, [1, 1, 0.5]],
  ['held for the usual time', { reps: null, durationSeconds: 40 }, [1, 1, 1]],
  ['not finished', { completion: 'partial' }, [0, 0, 0.5]],
  ['to warm up', { kind: 'warmup' }, [0, 0, 0.2]],
  ['to warm up, not finished', { kind: 'warmup', completion: 'partial' }, [0, 0, 0.2]],
  ['of nothing', { reps: 0 }, [0, 0, 0]],
  ['with the usual weight', { loadKg: 75 }, [1, 1, 1]],
  ['with a heavy weight', { loadKg: 90 }, [1, 1, 1.2]],
  ['with more than ever', { loadKg: 150 }, [1, 1, 1.4]],
  ['with an empty bar', { loadKg: 20 }, [1, 1, 0.6]],
])('a set %s counts', (_case, fields, expected) => {
  const [exposure] = computeExposure(benchSet(NOW, 0, fields), press, undefined, 100);
  const { fractional, adjusted, fatigue } = exposure ?? { fractional: -1, adjusted: -1, fatigue: -1 };
  [fractional, adjusted, fatigue].forEach((value, index) => {
    expect(value).toBeCloseTo(expected[index] ?? Number.NaN, 10);
  });
});

it.each<[string, Partial<SetEvent>, string]>([
  ['deleted', { deletedAtUtc: NOW }, 'resistance'],
  ['planned', { completion: 'planned' }, 'resistance'],
  ['for the heart', { kind: 'cardio' }, 'resistance'],
  ['for balance', {}, 'balance'],
])('a set that is %s trains no muscle', (_case, fields, modality) => {
  expect(computeExposure(benchSet(NOW, 0, fields), { ...press, modality: modality as 'balance' })).toEqual(
    [],
  );
});

it.each([
  ['step_up', { restBeforeSeconds: 45, reps: 10 }, 1],
  ['step_up', { restBeforeSeconds: 20, reps: 15 }, 1.15 * 1.15],
  ['pushup', { restBeforeSeconds: 10, reps: 40 }, 1.15 * 1.3 * 1.1],
])('a set of %s in a hurry (%j) tires %s times as much', (id, fields, factor) => {
  expect(crossfitFatigueMultiplier({ id }, benchSet(NOW, 0, fields))).toBeCloseTo(factor, 10);
});

it.each([
  ['barbell_squat', { reps: 3, rir: null, rpe: 8 }, 1.2],
  ['barbell_squat', { reps: 5, rir: null, rpe: 8 }, 1],
  ['barbell_squat', { reps: 1, rir: null }, 1.2],
  ['barbell_squat', { reps: 6, rir: 0 }, 1],
  ['log_press', { reps: 1, rir: 0 }, 1],
])('a heavy set of %s (%j) tires %s times as much', (id, fields, factor) => {
  expect(powerliftingFatigueMultiplier({ id }, benchSet(NOW, 0, fields))).toBe(factor);
});
