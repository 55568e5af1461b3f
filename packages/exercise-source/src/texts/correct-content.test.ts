/*
 * Runs correctContent on real catalog rows and on renamed copies of one curl, to pin which rows
 * lose texts or muscles, which get anatomy or stretch targets, and which pass through. Before
 * that, the rows go through technique or import normalizing and then the contribution model. Some
 * checks compare by identity, because a row that no rule touches has to come back as the same
 * object.
 */
import type { MuscleId } from '@velmo/contracts';
import type { ExerciseDraft } from '@velmo/exercise-catalog/making';
import { describe, expect, it } from 'vitest';
import { applyContributionModel } from '../credit/contribution-model';
import { IMPORTED_EXERCISES } from '../import/imported-exercises';
import { normalizeImported } from '../import/normalize-imported';
import { careExercises } from '../tables/care/care-exercises';
import { mobilityExercises } from '../tables/drills/mobility-exercises';
import { stapleExercises } from '../tables/staples/staple-exercises';
import { correctContent } from './correct-content';
import { withTechnique } from './technique';

/**
 * Of two rows with one id the later wins, so an imported row would replace an authored one. The
 * contribution model comes last, after both kinds have been prepared.
 */
const CATALOG = new Map(
  [
    ...[...stapleExercises(), ...mobilityExercises(), ...careExercises()].map(withTechnique),
    ...IMPORTED_EXERCISES.map(normalizeImported),
  ].map((row) => [row.id, applyContributionModel(row)]),
);

/**
 * Lays the changes over a copy, so the row in CATALOG stays as it is for the next test. They don't
 * rerun the preparation: a row with a new name or pattern keeps the muscles it had.
 */
function exercise(id: string, changes: Partial<ExerciseDraft> = {}): ExerciseDraft {
  const row = CATALOG.get(id);
  if (!row) throw new Error(`No exercise ${id}`);
  return { ...row, ...changes };
}

/** The curl stands for any imported exercise; only the name counts. */
const named = (en: string, changes: Partial<ExerciseDraft> = {}) =>
  exercise('dataset_0031', { name: { ar: 'تمرين', en }, ...changes });

const musclesOf = ({ muscles }: ExerciseDraft): MuscleId[] => muscles.map(({ muscleId }) => muscleId);

describe('correctContent', () => {
  // A lone dot matches the placeholder pattern, so steps and cues are emptied and the muscles go,
  // while the instructions themselves stay on the row beside the warning.
  it('withholds the texts of exercises that nobody can tell', () => {
    const instructions = { ar: ['.'], en: ['.'] };
    const row = exercise('wger_1429', { instructions, setup: { ar: 'اقف', en: 'Stand' } });
    const corrected = correctContent(row);
    expect(corrected).toMatchObject({
      instructions: row.instructions,
      steps: { ar: [], en: [] },
      cues: { ar: '', en: '' },
      muscles: [],
      contentWarnings: [{ en: expect.stringMatching(/^The source description is incomplete/) }],
    });
    // toMatchObject overlooks extra properties, so the removal of setup needs a check of its own.
    expect('setup' in corrected).toBe(false);
  });

  // The dot matches with blanks around it, and the phrase in upper or lower case. On an
  // editorialReviewed row the same text brings no warning, since only sourceImported rows are
  // searched for placeholders.
  it.each([' . ', 'A CUSTOM description created by somebody'])('withholds the placeholder %j', (text) => {
    const instructions = { ar: [text], en: [text] };
    expect(correctContent(named('Curl', { instructions })).contentWarnings).toHaveLength(1);
    expect(
      correctContent(named('Curl', { instructions, reviewStatus: 'editorialReviewed' })).contentWarnings,
    ).toBeUndefined();
  });

  // An imported row with the pattern source_unspecified loses its muscles whatever its texts say;
  // the warning comes only with placeholder text.
  it('claims no muscles for an unidentified movement, but shows its texts', () => {
    const corrected = correctContent(exercise('wger_1223'));
    expect(corrected.muscles).toEqual([]);
    expect(corrected.contentWarnings).toBeUndefined();
  });

  it.each<[string, ExerciseDraft['pattern'], RegExp, MuscleId[]]>([
    ['diaphragmatic_breathing', 'care_drill', /^Diaphragm/, []],
    ['wger_2482', 'swimming', /^Diaphragm/, []],
    ['wall_pushup_plus', 'scapular_protraction', /^Serratus/, []],
    ['dataset_3145', 'scapular_protraction', /^Serratus/, ['triceps', 'abs']],
    ['band_external_rotation_warmup', 'dynamic_warmup', /^External rotator/, ['deltoid_posterior']],
    ['sidelying_external_rotation', 'care_drill', /^External rotator/, ['deltoid_posterior']],
    ['everkinetic_149', 'shoulder_internal_rotation', /^Subscapularis/, []],
    ['kneeling_hip_flexor_stretch', 'static_stretch', /^Hip flexors/, ['quadriceps']],
    ['supine_chin_tuck_lift', 'care_drill', /^Cervical flexors/, []],
    ['wger_1717', 'neck_control', /^Cervical extensors/, []],
    ['jaw_side_glide', 'care_drill', /^Jaw/, []],
    ['wger_2555', 'care_drill', /^Pelvic floor/, []],
  ])('%s gets the anatomy of its drill', (id, pattern, primary, muscles) => {
    const corrected = correctContent(exercise(id));
    expect(corrected.pattern).toBe(pattern);
    expect(corrected.anatomy?.primary).toEqual([
      { ar: expect.any(String), en: expect.stringMatching(primary) },
    ]);
    expect(musclesOf(corrected)).toEqual(muscles);
    // With an empty muscle list this holds by itself. It has weight for rows such as dataset_3145,
    // where triceps and abs stay listed without set credit.
    expect(corrected.muscles.every(({ setCredit }) => setCredit === 0)).toBe(true);
  });

  it('names hip flexors and abdominals beside the credited muscles of a leg raise', () => {
    const row = exercise('hanging_leg_raise');
    const corrected = correctContent(row);
    expect(corrected.anatomy?.primary).toHaveLength(2);
    // toBe asks for the very same array, so adding anatomy here must not rebuild or strip the
    // credited muscles.
    expect(corrected.muscles).toBe(row.muscles);
  });

  it('keeps the pattern of a rehab drill for internal rotation', () => {
    const row = named('Shoulder internal rotation', { modality: 'rehab', pattern: 'care_drill' });
    expect(correctContent(row)).toMatchObject({ pattern: 'care_drill', muscles: [] });
  });

  // Names that come close to a rule must not set it off. Biceps stretch would fit a stretch
  // target, but withStretchTargets first asks for the modality stretch, which the curl behind
  // named doesn't have.
  it('hands back what no rule speaks of', () => {
    const rows = [
      exercise('barbell_curl'),
      exercise('quadruped_scapular_push'),
      exercise('supine_serratus_punch'),
      exercise('neck_side_stretch'),
      named('External rotation with band stretch'),
      named('Cable external rotation row'),
      named('Internal rotation with triceps band'),
      named('Quadruped knee lift', { pattern: 'hip_flexion' }),
      named('Biceps stretch'),
    ];
    for (const row of rows) expect(correctContent(row)).toBe(row);
  });

  // toEqual compares the order too, so the lists follow the target table where it decides: chest
  // before deltoid_anterior, biceps before chest.
  it.each<[string, MuscleId[]]>([
    ['doorway_chest_stretch', ['chest', 'deltoid_anterior']],
    ['figure_four_stretch', ['glutes']],
    ['wall_biceps_stretch', ['biceps', 'chest']],
    ['wger_1869', ['glutes']],
    // The knee comes to the chest, which itself isn't stretched.
    ['wger_1452', ['glutes', 'hamstrings']],
  ])('%s stretches %j', (id, muscles) => {
    const corrected = correctContent(exercise(id));
    expect(musclesOf(corrected)).toEqual(muscles);
    expect(corrected.muscles.every(({ setCredit }) => setCredit === 0)).toBe(true);
  });
});
