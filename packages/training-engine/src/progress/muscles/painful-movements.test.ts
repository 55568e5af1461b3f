/*
 * Checks which exercises stay out of plans together with one that hurt, and for how long. A table
 * pairs painful exercises with gentler ones, which must stay available, and with others, which
 * must go. The second test moves the dates of a squat and of the question around a fixed pain on
 * the leg press.
 */
import { exerciseById } from '@velmo/exercise-catalog';
import { expect, it } from 'vitest';
import { createDefaultProfile } from '../../profile/profile';
import { createSetEvent } from '../../set-log/set-log';
import { likeWhatHurts, sparesWhatHurts } from './painful-movements';

const NOW = '2026-03-02T17:00:00.000Z';

/**
 * Needs both lists: a pain counts only while its exercise is also excluded.
 */
const hurtBy = (exerciseId: string) => ({
  ...createDefaultProfile(),
  excludedExerciseIds: [exerciseId],
  painfulExercises: [{ exerciseId, atUtc: NOW }],
});

it.each([
  ['db_rdl', ['seated_leg_curl'], ['barbell_rdl', 'single_leg_rdl', 'back_extension', 'barbell_row']],
  ['barbell_squat', ['leg_press', 'goblet_squat'], ['smith_squat', 'bulgarian_split_squat']],
  ['bodyweight_squat', ['leg_press'], ['goblet_squat', 'archer_squat', 'reverse_lunge']],
  ['barbell_bench', ['db_bench', 'chest_press'], ['incline_barbell_bench', 'dip']],
  ['db_bent_over_row', ['dataset_0292', 'chest_supported_row'], ['barbell_row']],
  ['lat_pulldown', ['straight_arm_pulldown'], ['close_grip_pulldown', 'pullup']],
  ['glute_bridge', [], ['single_leg_glute_bridge']],
  ['pushup', ['incline_pushup'], ['diamond_pushup', 'db_bench']],
])('%s hurts: %j go easier on the body, %j don’t and stay out with it', (id, sparing, others) => {
  const painful = exerciseById(id);
  const spares = (otherId: string) => {
    const exercise = exerciseById(otherId);
    if (!painful || !exercise) throw new Error(otherId);
    return sparesWhatHurts(exercise, painful);
  };
  // Compares the whole filtered list, so a gentler form that fails and another that passes both
  // break the test.
  expect([...sparing, ...others].filter(spares)).toEqual(sparing);
  const profile = hurtBy(id);
  const out = likeWhatHurts(profile, [], NOW);
  expect(out).toEqual(expect.arrayContaining([...others]));
  expect(out.filter((each) => sparing.includes(each))).toEqual([]);
  expect(likeWhatHurts({ ...profile, excludedExerciseIds: [] }, [], NOW)).toEqual([]);
  // Exactly 28 days later the four weeks are over.
  expect(likeWhatHurts(profile, [], '2026-03-30T17:00:00.000Z')).toEqual([]);
});

it('leaves in the plan what has gone well since, and after two weeks what did before', () => {
  const squat = (day: string, painReported = false) =>
    createSetEvent({
      id: '00000001-0000-4000-8000-000000000001',
      sessionId: '00000002-0000-4000-8000-000000000001',
      userId: 'me',
      exerciseId: 'barbell_squat',
      occurredAtUtc: `${day}T17:00:00.000Z`,
      reps: 8,
      painReported,
    });
  const isOut = (set: ReturnType<typeof squat>, day: string) =>
    likeWhatHurts(hurtBy('leg_press'), [set], `${day}T18:00:00.000Z`).includes('barbell_squat');
  // On the 15th the pain is 13 days old, so only sets since then count and the earlier squat
  // proves nothing. On the 16th it is past 14 days, and the last 56 days count, unless the squat
  // hurt too.
  expect(isOut(squat('2026-02-27'), '2026-03-15')).toBe(true);
  expect(isOut(squat('2026-02-27'), '2026-03-16')).toBe(false);
  expect(isOut(squat('2026-02-27', true), '2026-03-16')).toBe(true);
  expect(isOut(squat('2026-03-05'), '2026-03-06')).toBe(false);
});
