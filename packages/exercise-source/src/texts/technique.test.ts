/*
 * Checks what withTechnique fills in and what it leaves alone, on rows straight from the authored
 * tables. The sentence cases replace the instructions of barbell_curl, whose setup and steps then
 * come from the given text. The breathing and mistake cases change at most one field of a row to
 * reach a certain branch.
 */
import type { ExerciseDraft, LocalizedLists } from '@velmo/exercise-catalog/making';
import { describe, expect, it } from 'vitest';
import { careExercises } from '../tables/care/care-exercises';
import { mobilityExercises } from '../tables/drills/mobility-exercises';
import { stapleExercises } from '../tables/staples/staple-exercises';
import { withTechnique } from './technique';

const TABLES = new Map(
  [...stapleExercises(), ...mobilityExercises(), ...careExercises()].map((row) => [row.id, row]),
);

function exercise(id: string, changes: Partial<ExerciseDraft> = {}): ExerciseDraft {
  const row = TABLES.get(id);
  if (!row) throw new Error(`No exercise ${id}`);
  return { ...row, ...changes };
}

describe('withTechnique', () => {
  it('leaves imported exercises alone', () => {
    const imported = exercise('burpee', { reviewStatus: 'sourceImported' });
    expect(withTechnique(imported)).toBe(imported);
  });

  // English splits into four sentences and loses one: the safety pattern is case-sensitive, so New
  // pain stays and new pain goes. Arabic keeps four of five. The first of each becomes the setup,
  // which leaves three Arabic steps and two English ones.
  it('makes setup and steps from the sentences, each language by itself and without the safety sentence', () => {
    const instructions: LocalizedLists = {
      ar: ['اقف مفرود. مستعد؟ انزل بالراحة.', 'اختار مقاومة تقدر تتحكم فيها. وقّف الحركة لو ظهر ألم جديد.'],
      en: ['Stand tall. Lower slowly.', 'Stop for New pain. Stop the movement if new pain occurs.'],
    };
    const { setup, steps, ...rest } = withTechnique(exercise('barbell_curl', { instructions }));

    expect(setup).toEqual({ ar: 'اقف مفرود.', en: 'Stand tall.' });
    expect(steps).toEqual({
      ar: ['مستعد؟', 'انزل بالراحة.', 'اختار مقاومة تقدر تتحكم فيها.'],
      en: ['Lower slowly.', 'Stop for New pain.'],
    });
    expect(rest.instructions).toBe(instructions);
  });

  // The Arabic warning is filtered out and leaves no sentence, so the setup falls back on the raw
  // first line. English keeps one sentence. With fewer than two, the steps are the setup and the
  // default step.
  it('fills up with the default step when a language has one sentence, or only a warning', () => {
    const instructions: LocalizedLists = {
      ar: ['وقّف لو فيه وجع جديد.'],
      en: ['Hold still', 'Stop if new pain occurs.'],
    };
    const { setup, steps } = withTechnique(exercise('barbell_curl', { instructions }));

    expect(setup).toEqual({ ar: 'وقّف لو فيه وجع جديد.', en: 'Hold still' });
    expect(steps?.ar).toEqual([setup?.ar, expect.stringMatching(/^كمّل العدّة/)]);
    expect(steps?.en).toEqual([setup?.en, expect.stringMatching(/^Complete the rep/)]);
  });

  it('keeps what a table wrote', () => {
    const drill = exercise('sidelying_external_rotation');
    const { setup, steps, breathing } = withTechnique(drill);
    expect(steps).toBe(drill.steps);
    expect(breathing).toBe(drill.breathing);
    // A missing setup becomes a dash, so the check fails instead of passing on an empty prefix.
    expect(drill.steps?.en[0]?.startsWith(setup?.en ?? '-')).toBe(true);
  });

  // The word clean in an id counts only with loadSemantics barTotal: clean_deadlift has that from
  // barbell_deadlift, while db_clean keeps the load of db_fly.
  it.each<[string, RegExp, Partial<ExerciseDraft>?]>([
    ['barbell_curl', /out on the hard part/],
    ['barbell_curl', /tighten your belly/, { pattern: 'olympic_lift' }],
    ['barbell_deadlift', /tighten your belly/, { id: 'clean_deadlift' }],
    ['db_fly', /out on the hard part/, { id: 'db_clean' }],
    ['hollow_hold', /comfortable rhythm/],
    ['jump_rope', /comfortable rhythm/],
    ['cobra_stretch', /comfortable rhythm/],
  ])('%s breathes: %s', (id, breathing, changes) => {
    expect(withTechnique(exercise(id, changes)).breathing?.en).toMatch(breathing);
  });

  // Follows the order of the lookup: the text by id, the push-up text, the movement's text, and
  // the general one for olympic_lift, which PATTERN_MISTAKES doesn't list.
  it.each<[string, RegExp, Partial<ExerciseDraft>?]>([
    ['heel_touch', /your body stays still/],
    ['decline_pushup', /hips drop or rise/],
    ['incline_barbell_bench', /Bouncing the weight/],
    ['sidelying_external_rotation', /while the pain gets worse/],
    ['barbell_curl', /more resistance than you can control/, { pattern: 'olympic_lift' }],
  ])('%s goes wrong by: %s', (id, mistake, changes) => {
    const { mistakes } = withTechnique(exercise(id, changes));
    expect(mistakes).toEqual({ ar: [expect.any(String)], en: [expect.stringMatching(mistake)] });
  });
});
