/*
 * Turns the compact CrossFit rows into full exercise drafts, filling in what a row leaves out from
 * the way the movement is loaded. The text helper and the search words are exported because
 * patches for imported exercises use them too, which keeps both kinds worded and found alike. Each
 * call to crossfitExercises builds new drafts, while the list of ids without pictures is made once
 * on load. Call it only after this module has loaded, since it relies on constants defined further
 * down.
 */
import type { LocalizedText } from '@velmo/contracts';
import type { ExerciseDraft } from '@velmo/exercise-catalog/making';
import { authoredProvenance, draftMuscles, searchNames } from '../authored';
import { listsOf, type TextPair } from '../text-pairs';
import { CONDITIONING_ROWS } from './conditioning-rows';
import type { CrossfitExerciseRow } from './crossfit-row';
import { OLYMPIC_ROWS } from './olympic-rows';

/**
 * Handed to draftMuscles together with the muscles of each movement.
 */
const RATIONALE =
  'H: original CrossFit movement-role draft; requires qualified technique review before public launch.';

export const CROSSFIT_WORDS: readonly string[] = ['crossfit', 'كروس فت'];

/**
 * Added by textOf to the instructions only; the separate steps list doesn't contain it.
 */
const STOP: TextPair = ['وقّف لو حسيت بألم حاد أو دوخة.', 'Stop for sharp pain or dizziness.'];

/**
 * This order is the order of the drafts and of the ids that still need pictures.
 */
const ROWS: readonly CrossfitExerciseRow[] = [...CONDITIONING_ROWS, ...OLYMPIC_ROWS];

/** The movements of workouts of the day that no other table has. */
export const crossfitExercises = (): ExerciseDraft[] => ROWS.map(crossfitExercise);

/** Exercises that have no pictures yet. */
export const CROSSFIT_MEDIA_PENDING: readonly string[] = Object.freeze(ROWS.map(({ id }) => id));

/**
 * Load decides the defaults. A row without load becomes 'bodyweightOnly', so it is calisthenics
 * logged in reps, with 20 seconds of set-up and 30 of ramp. With 'barTotal' it becomes resistance
 * logged as 'repsLoad', with 45 and 60. A modality or logging given in the row wins over these
 * defaults, but the two times can't be set per row.
 */
function crossfitExercise(row: CrossfitExerciseRow): ExerciseDraft {
  const name = { ar: row.ar, en: row.en };
  const loadSemantics = row.load ?? 'bodyweightOnly';
  // Anything but 'bodyweightOnly' counts as loaded, including 'unknown', so a sandbag still gets a
  // load to log.
  const isLoaded = loadSemantics !== 'bodyweightOnly';
  const isBarLift = loadSemantics === 'barTotal';
  return {
    id: row.id,
    name,
    aliases: searchNames(name, row.id, [...(row.aka ?? []), ...CROSSFIT_WORDS]),
    ...textOf(row),
    pattern: row.pattern,
    modality: row.modality ?? (isLoaded ? 'resistance' : 'calisthenics'),
    equipmentAlternatives: row.eq,
    muscles: draftMuscles({ direct: row.d, indirect: row.i ?? [], stabilizer: row.s ?? [] }, RATIONALE),
    unilateral: row.uni ?? false,
    skillTier: row.tier,
    loadSemantics,
    logging: row.logging ?? (isLoaded ? 'repsLoad' : 'reps'),
    setupSeconds: isBarLift ? 45 : 20,
    rampSeconds: isBarLift ? 60 : 30,
    defaultDurationSeconds: 40,
    progressionFamily: 'crossfit',
    reviewStatus: 'editorialReviewed',
    autoPlan: false,
    media: null,
    provenance: authoredProvenance('Velmo original CrossFit draft'),
  };
}

/**
 * Limited to the text fields so that both native and imported rows fit, although imported rows
 * have no id or muscles.
 */
type Technique = Pick<CrossfitExerciseRow, 'setup' | 'steps' | 'cue' | 'mistakes'>;

/** The texts of a movement; its instructions end with when to stop. */
export const textOf = ({ setup, steps, cue, mistakes }: Technique) => ({
  instructions: listsOf([setup, ...steps, STOP]),
  setup: localized(setup),
  steps: listsOf(steps),
  cues: localized(cue),
  mistakes: listsOf(mistakes),
});

/**
 * Relies on Arabic being first in the pair; the types can't notice a swap.
 */
const localized = ([ar, en]: TextPair): LocalizedText => ({ ar, en });
