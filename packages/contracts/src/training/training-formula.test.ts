/*
 * Checks how a change is merged into a stored training formula and what the schemas for formulas,
 * changes and tunings refuse. Merging puts a rep range back in order, whereas the formula schema
 * by itself rejects a reversed one.
 */
import { describe, expect, it } from 'vitest';
import { muscleIdSchema } from '../body/body';
import {
  emptyTrainingFormulaChange,
  mergeTrainingFormula,
  type TrainingFormula,
  trainingFormulaChangeSchema,
  trainingFormulaSchema,
  trainingTuningSchema,
} from './training-formula';

const current: TrainingFormula = { compoundRepMin: 6, compoundRepMax: 10, variety: 0.5 };

describe('mergeTrainingFormula', () => {
  // The bound that was given wins and carries the other along: with 6 to 10 stored, a minimum of
  // 12 lifts the maximum to 12, and a maximum of 5 pulls the minimum down to 5. When both are
  // given in reverse they trade places, so 12 and 8 become 8 to 12. A null keeps the stored value.
  it.each<[change: Parameters<typeof mergeTrainingFormula>[1], compoundReps: [number, number]]>([
    [{ compoundRepMin: 12 }, [12, 12]],
    [{ compoundRepMax: 5 }, [5, 5]],
    [{ compoundRepMin: 12, compoundRepMax: 8 }, [8, 12]],
    [{ compoundRepMin: 7, compoundRepMax: null }, [7, 10]],
  ])('keeps the rep range in order after %j', (change, [compoundRepMin, compoundRepMax]) => {
    expect(mergeTrainingFormula(current, change)).toEqual({ ...current, compoundRepMin, compoundRepMax });
  });

  it('repairs a stored range that was reversed already by its maximum', () => {
    // Neither bound comes from the change here, so the maximum stands and the minimum drops from
    // 15 to 10.
    const stored = { isolationRepMin: 15, isolationRepMax: 10 };
    expect(mergeTrainingFormula(stored, {})).toEqual({ isolationRepMin: 10, isolationRepMax: 10 });
  });

  it('starts afresh on request, and changes nothing when no key is given', () => {
    // The reset drops every stored value but still applies what the same change sets, and the flag
    // itself isn't kept in the result.
    expect(mergeTrainingFormula(current, { targetRir: 3, resetToDefaults: true })).toEqual({ targetRir: 3 });
    expect(mergeTrainingFormula(current, emptyTrainingFormulaChange())).toEqual(current);
    expect(mergeTrainingFormula(undefined, {})).toEqual({});
  });

  it('throws with the issues of an invalid outcome', () => {
    expect(() => mergeTrainingFormula(undefined, { isolationRepMin: 25 })).toThrow(
      expect.objectContaining({ issues: [expect.objectContaining({ path: ['isolationRepMin'] })] }),
    );
    // `JSON.parse` makes `__proto__` an own key, whereas an object literal would set the prototype
    // and leave no stray key to refuse.
    for (const stray of ['{"reps":5}', '{"__proto__":{"targetRir":2}}']) {
      expect(() => mergeTrainingFormula(JSON.parse(stray), {})).toThrow();
    }
  });
});

it('refuses a formula whose rep range is reversed', () => {
  const reversed = { compoundRepMin: 10, compoundRepMax: 8, isolationRepMin: 12, isolationRepMax: 11 };
  // Both ranges are reported at once, each at its minimum.
  expect(trainingFormulaSchema.safeParse(reversed).error?.issues).toMatchObject([
    { message: 'compound rep range is reversed', path: ['compoundRepMin'] },
    { message: 'isolation rep range is reversed', path: ['isolationRepMin'] },
  ]);
  expect(trainingFormulaSchema.safeParse({ compoundRepMin: 8, compoundRepMax: 8 }).success).toBe(true);
});

it('takes only a change that names every key', () => {
  // Without `variety` the change is refused even though the remaining values are fine; a key that
  // isn't meant to change has to be sent with its empty value.
  const { variety: _left, ...incomplete } = emptyTrainingFormulaChange();
  expect(trainingFormulaChangeSchema.safeParse(emptyTrainingFormulaChange()).success).toBe(true);
  expect(trainingFormulaChangeSchema.safeParse({ ...incomplete, variety: 0.2 }).success).toBe(true);
  expect(trainingFormulaChangeSchema.safeParse(incomplete).success).toBe(false);
  expect(trainingFormulaChangeSchema.safeParse({ ...incomplete, variety: 2 }).success).toBe(false);
});

it('names each focus muscle of a tuning once', () => {
  const tuning = { preferredStimulus: 'auto', volumeStep: 1, reviewAfterDays: 28 };
  const accepts = (focusMuscles: string[]) =>
    trainingTuningSchema.safeParse({ ...tuning, focusMuscles }).success;
  // Naming all muscles at once is allowed, so only the repeat causes the refusal below.
  expect(accepts([...muscleIdSchema.options])).toBe(true);
  expect(accepts(['chest', 'chest'])).toBe(false);
});
