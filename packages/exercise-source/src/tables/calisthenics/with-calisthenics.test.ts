import type { ExerciseDraft } from '@velmo/exercise-catalog/making';
import { expect, test } from 'vitest';
import { IMPORTED_EXERCISES } from '../../import/imported-exercises';
import { draftMuscles } from '../authored';
import { calisthenicsExercises } from './calisthenics-exercises';
import { promoteCalisthenicsImported } from './imported-calisthenics';
import { withCalisthenics } from './with-calisthenics';

/**
 * Authored exercises come after the imported ones, so they would win if an id occurred in both.
 */
const drafts = new Map([...IMPORTED_EXERCISES, ...calisthenicsExercises()].map((one) => [one.id, one]));
const draft = (id: string): ExerciseDraft => {
  const found = drafts.get(id);
  if (!found) throw new Error(`No exercise ${id}`);
  return found;
};
/** An exercise of another table, as far as calisthenics reads it. */
const staple = (id: string): ExerciseDraft => ({
  ...draft('ring_row'),
  id,
  equipmentAlternatives: [['bench']],
});

test.each<[string, ExerciseDraft['calisthenics']]>([
  ['table_inverted_row', { ladder: 'row', step: 2, type: 'reps', target: [5, 8], exit: 8 }],
  ['weighted_pullup', { ladder: 'pull', step: 7, type: 'reps', target: [5, 8], exit: 8, weighted: true }],
  ['ring_pushup', { ladder: 'push', step: 6, type: 'reps', target: [5, 8], exit: 8, optional: true }],
  [
    'tuck_front_lever_row',
    { ladder: 'row', step: 5, type: 'reps', target: [3, 6], exit: 6, straightArm: true },
  ],
])('%s learns its rung', (id, rung) => {
  // The whole rung is compared, so the step's exercise id or bodyweight fraction leaking into it
  // would fail here.
  expect(withCalisthenics(staple(id)).calisthenics).toEqual(rung);
});

test('the step tells how much of the body is moved', () => {
  expect(withCalisthenics(staple('table_inverted_row')).bodyweightFraction).toBe(0.68);
  expect(withCalisthenics(draft('l_sit'))).not.toHaveProperty('bodyweightFraction');
  // This import has no ladder place: its fraction comes from the table kept by hand, and no rung
  // is added.
  const clapping = withCalisthenics(draft('wger_1554'));
  expect(clapping.bodyweightFraction).toBe(0.64);
  expect(clapping).not.toHaveProperty('calisthenics');
});

test('further kit is added once, and further names too', () => {
  const once = withCalisthenics(staple('incline_pushup'));
  expect(once.equipmentAlternatives).toEqual([['bench'], ['chair'], ['table'], ['low_bar'], ['wall']]);
  // A second pass finds the four kits already there and adds none of them again.
  expect(withCalisthenics(once).equipmentAlternatives).toEqual(once.equipmentAlternatives);
  expect(withCalisthenics(staple('scapular_pullup')).aliases.at(-1)).toBe('arch hang');
});

test.each([
  ['freestanding_handstand', 0, 0],
  ['tuck_front_lever', 0.5, 0.13],
  ['skin_the_cat', 1, 0.25],
  ['l_sit', 1, 0.25],
])('%s keeps %d of a full set credit and %d of a quarter', (id, full, quarter) => {
  // The indirect credit is set to 0.25 instead of the usual 0.5 so that halving needs rounding:
  // 0.25 × 0.5 × 100 is 12.5, which rounds to 13 and gives 0.13.
  const muscles = draftMuscles({ direct: ['lats'], indirect: ['abs'] }, '', 0.25);
  const judged = withCalisthenics({ ...draft(id), muscles }).muscles;
  expect(judged.map((muscle) => muscle.setCredit)).toEqual([full, quarter]);
  // Only set credit is scaled; fatigue stays whole even for practice, whose sets count as 0.
  expect(judged.map((muscle) => muscle.fatigueCredit)).toEqual([1, 0.5]);
});

test('a hold that is no calisthenics record keeps its credit', () => {
  const muscles = draftMuscles({ direct: ['obliques'] }, '');
  const plank = withCalisthenics({ ...staple('side_plank'), modality: 'stability', muscles });
  expect(plank.calisthenics).toMatchObject({ ladder: 'human_flag', step: 0 });
  // Identity, not equality: with a share of 1 the muscle list is passed on instead of being
  // rebuilt.
  expect(plank.muscles).toBe(muscles);
});

test('the support hold is credited by hand, in full', () => {
  // Hand credits are put in before the ladder share is applied, so 0.4 coming out unchanged also
  // shows that this hold isn't halved.
  const [triceps] = withCalisthenics(draft('parallel_bar_support_hold')).muscles;
  expect(triceps).toMatchObject({ muscleId: 'triceps', role: 'direct', setCredit: 0.4, fatigueCredit: 0.6 });
});

test('a known import is described anew and stays findable by its old names', () => {
  // The alias 'dead hang' is in the new description as well, which lets the test see that
  // duplicates are dropped.
  const before = {
    ...draft('wger_182'),
    name: { ar: 'اسم قديم', en: 'Old name' },
    aliases: ['dead hang', 'old'],
  };
  const after = promoteCalisthenicsImported(before);
  expect(after).toMatchObject({
    name: { en: 'Active bar hang' },
    pattern: 'grip_hold',
    modality: 'calisthenics',
    logging: 'duration',
    defaultDurationSeconds: 30,
    autoPlan: false,
    reviewStatus: 'editorialReviewed',
  });
  expect(after.breathing?.en).toMatch(/^Breathe calmly throughout/);
  expect(after.aliases.filter((alias) => alias === 'dead hang')).toHaveLength(1);
  // The replaced names follow the patch's aliases, English first, and 'old' is last because 'dead
  // hang' was already listed earlier.
  expect(after.aliases.slice(-3)).toEqual(['Old name', 'اسم قديم', 'old']);
  expect(after.provenance).toEqual({ ...before.provenance, technicalReviewRequired: true });
});

test('a further import of a movement only gets its names', () => {
  const before = draft('wger_2529');
  const { aliases, ...after } = promoteCalisthenicsImported(before);
  const { aliases: _aliases, ...rest } = before;
  expect(aliases.slice(0, 3)).toEqual(['Clapping push-up', 'ضغط بتصقيفة', before.name.en]);
  // With aliases taken off both sides, everything else must match, including the provenance, which
  // gets no new review flag.
  expect(after).toEqual(rest);
});

test('others come back as they are', () => {
  const other = staple('barbell_bench');
  expect(withCalisthenics(other)).toBe(other);
  expect(promoteCalisthenicsImported(other)).toBe(other);
});
