/*
 * Turns the compact rows of lift-rows into full exercise drafts. Each row is first looked up by id
 * to see whether it is an event, which decides its search words and setup time. Its family,
 * pattern, load and kit then decide on the safety line and on the progress it shares, and fields
 * the row leaves out get defaults here.
 */
import type { ExerciseDraft } from '@velmo/exercise-catalog/making';
import { powerliftingMovement } from '@velmo/exercise-catalog/making';
import { authoredProvenance, draftMuscles, searchNames } from '../authored';
import { EXERCISE_ROWS } from './lift-rows';
import type { PowerliftingExerciseRow } from './powerlifting-row';
import { techniqueTexts } from './technique-texts';

/**
 * Keep the order, English then Arabic: these words end the alias list, and the tests find them by
 * position.
 */
export const POWERLIFTING_WORDS: readonly string[] = ['powerlifting', 'باور ليفتنج'];
export const STRONGMAN_WORDS: readonly string[] = ['strongman', 'سترونج مان'];

/** Bars under which a lifter can get stuck. */
const BARS_OVERHEAD: readonly string[] = ['barbell', 'safety_bar', 'cambered_bar'];

/** The lifts of powerlifting and strongman that no other table has. */
export const powerliftingExercises = (): ExerciseDraft[] => EXERCISE_ROWS.map(powerliftingExercise);

function powerliftingExercise(row: PowerliftingExerciseRow): ExerciseDraft {
  const name = { ar: row.ar, en: row.en };
  const isEvent = powerliftingMovement(row.id)?.role === 'event';
  const styleWords = isEvent ? STRONGMAN_WORDS : POWERLIFTING_WORDS;
  return {
    id: row.id,
    name,
    aliases: searchNames(name, row.id, [...(row.aka ?? []), ...styleWords]),
    ...techniqueTexts(row, { safety: needsSafety(row), carry: row.pattern === 'carry' }),
    pattern: row.pattern,
    modality: 'resistance',
    equipmentAlternatives: row.eq,
    muscles: draftMuscles(
      { direct: row.d, indirect: row.i ?? [] },
      'Powerlifting editorial draft; recomputed by the contribution model.',
      0.4,
    ),
    unilateral: row.uni ?? false,
    skillTier: row.tier,
    loadSemantics: row.load ?? 'barTotal',
    logging: row.logging ?? 'repsLoad',
    setupSeconds: isEvent ? 90 : 60,
    rampSeconds: 120,
    defaultDurationSeconds: row.hold ?? 40,
    progressionFamily: progressionFamily(row),
    reviewStatus: 'editorialReviewed',
    autoPlan: false,
    media: null,
    provenance: authoredProvenance('Velmo original powerlifting draft'),
  };
}

/**
 * Repeats the barTotal default of the draft, so a row without a load is judged as a bar. One
 * matching item in any alternative is enough: [['barbell', 'plates', 'rack']] with pattern squat
 * gives true, while family deadlift gives false even with a barbell.
 */
const needsSafety = ({ load = 'barTotal', family, pattern, eq }: PowerliftingExerciseRow): boolean =>
  load === 'barTotal' &&
  family !== 'deadlift' &&
  pattern !== 'carry' &&
  eq.flat().some((item) => BARS_OVERHEAD.includes(item));

/**
 * Front squats are split off first, whatever their pattern. A hinge of the deadlift family gives
 * 'deadlift'; a hinge of another family stays 'hinge'.
 */
function progressionFamily({ family, pattern }: PowerliftingExerciseRow): string {
  if (family === 'front_squat') return 'front_squat';
  return pattern === 'hinge' && family === 'deadlift' ? 'deadlift' : pattern;
}
