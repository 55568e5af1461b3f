/*
 * Checks the pregnancy rules against the catalogue's own exercises and a default profile, without
 * mocks. The first test asks for a verdict on single exercises, the second looks at the profile
 * that comes out of the rewrite, and the third feeds the exclusions of such a profile back into
 * the function that recognises a pregnancy. The last two depend on the barred ids standing first
 * in the excluded list, ahead of the user's own dislikes.
 */
import { trainingProfileSnapshotSchema } from '@velmo/contracts';
import { exerciseById } from '@velmo/exercise-catalog';
import { expect, it } from 'vitest';
import { resolveTrainingFormula } from '../profile/formula';
import { createDefaultProfile } from '../profile/profile';
import { isBarredInPregnancy, isForPregnancy, withPregnancy } from './pregnancy';

// A row holds the word for the test's name, the verdict expected and the ids, parted by single
// spaces. Where a list runs over several strings, each piece but the last has to end in a space:
// without it "treadmill_run" and "barbell_bench" would fuse into one id that the catalogue doesn't
// know, and the test would throw.
it.each([
  [
    'keeps out',
    true,
    'superman lying_leg_curl prone_press_up crunch sit_up v_up dead_hang pullup jump_squat burpee treadmill_run ' +
      'barbell_bench db_bench barbell_deadlift barbell_squat farmer_carry plank dip handstand_pushup hang_clean ' +
      'single_leg_balance_eyes_closed cossack_squat walking_knee_hug inchworm single_leg_rdl ' +
      'db_walking_lunge single_leg_glute_bridge lying_spinal_twist',
  ],
  [
    'leaves',
    false,
    'walking cycling bodyweight_squat goblet_squat glute_bridge chest_press cable_row band_row db_curl ' +
      'db_split_squat incline_db_press wall_pushup bird_dog side_lying_hip_abduction seated_leg_curl cat_cow tandem_stance',
  ],
])('a pregnancy %s what it should', (_what, isOut, ids) => {
  // Keeps the ids whose verdict is the expected one, so the same filter serves both rows. An id
  // that the catalogue doesn't know throws with its name, and is not counted as a wrong verdict.
  const found = ids.split(' ').filter((id) => {
    const exercise = exerciseById(id);
    if (!exercise) throw new Error(`no exercise ${id}`);
    return isBarredInPregnancy(exercise) === isOut;
  });
  // Comparing the whole lists makes a failure name the exercises that were judged wrongly, where a
  // plain true or false would not.
  expect(found).toEqual(ids.split(' '));
});

it('lifts easily in a pregnancy, whatever the style and the goal were', () => {
  // As many ids as a profile can name, so that adding the barred ones must overflow the limit and
  // force a cut.
  const disliked = Array.from({ length: 1000 }, (_, place) => `disliked_${place}`);
  // The formula mixes values that the easy one replaces, such as 0 repetitions in reserve, with
  // `setsPerExercise`, which it doesn't mention.
  const profile = withPregnancy({
    ...createDefaultProfile(),
    goal: 'strength',
    style: 'powerlifting',
    excludedExerciseIds: disliked,
    trainingFormula: { compoundRepMin: 4, compoundRepMax: 5, targetRir: 0, setsPerExercise: 2 },
  });
  // The 1000 dislikes and the barred ids together are over the limit, so this also covers the cut
  // back to 1000.
  expect(trainingProfileSnapshotSchema.safeParse(profile).error).toBeUndefined();
  expect(profile).not.toHaveProperty('style');
  // The easy values are spread over the user's: `compoundRepMin` goes from 4 to 10 and `targetRir`
  // from 0 to 4, while 2 sets stay because the easy formula has no sets of its own.
  // `toMatchObject` looks only at the fields named here.
  expect(profile).toMatchObject({
    goal: 'general',
    trainingFormula: { compoundRepMin: 10, targetRir: 4, setsPerExercise: 2 },
  });
  const startedAtUtc = '2026-01-01T00:00:00.000Z';
  // The object is built apart from the call, so `as const` is needed to keep "strength" from
  // widening to a plain string.
  const calisthenics = {
    skills: [],
    levels: {},
    weighted: true,
    startedAtUtc,
    goalBefore: 'strength' as const,
  };
  // The goal is judged after the change of style, not on the profile that came in, where it still
  // reads "calisthenics". The strength goal kept behind it must not come back, so it ends as
  // "general".
  expect(withPregnancy({ ...createDefaultProfile(), goal: 'calisthenics', calisthenics }).goal).toBe(
    'general',
  );
  // Who comes near the last rep is to take less for the next set.
  expect(resolveTrainingFormula(profile).autoregulateSets).toBe(true);
  // Barred ids come first and the cut takes from the end, so a long list of dislikes can't push a
  // barred exercise back into workouts. If 100 were barred, `disliked_0` to `disliked_899` would
  // stay and the last 100 would drop out.
  expect(profile.excludedExerciseIds).toEqual(expect.arrayContaining(['crunch', 'disliked_0']));
});

// Nine tenths of the barred ids are enough. A list made with a slightly older catalogue therefore
// still counts, while one that shares only half of them doesn't.
it('is known by what is left out, also where the planner knows some exercises more', () => {
  // A default profile gets the barred ids at the front of its list, so slicing from the start
  // takes away barred ones.
  const { excludedExerciseIds: out } = withPregnancy(createDefaultProfile());
  const isKnownBy = (excludedExerciseIds: string[]) => isForPregnancy({ excludedExerciseIds });
  // With 40 barred ids and no others, leaving out 3 gives 37, which reaches the 36 needed; half
  // gives 20, which doesn't. An empty list matches none and must not count as a pregnancy.
  expect([isKnownBy(out.slice(3)), isKnownBy(out.slice(out.length / 2)), isKnownBy([])]).toEqual([
    true,
    false,
    false,
  ]);
});
