/*
 * Turns the short care rows, kept in one table per body region, into complete exercise drafts.
 * careExercises walks CARE_EXERCISE_IDS, takes the row for each id from the merged CARE_ROWS and
 * hands both to careExercise, which fills in defaults and the values that are the same for every
 * drill. The id list alone decides the order of the result, not the order of the tables or their
 * rows. Each call builds new drafts. CARE_ROWS is initialised below the exported function, so that
 * function may be called only once this module has finished loading.
 */
import type { ExerciseDraft } from '@velmo/exercise-catalog/making';
import { CARE_EXERCISE_IDS, type CareExerciseId } from '@velmo/exercise-catalog/making';
import { authoredProvenance, searchNames, uncreditedMuscles } from '../authored';
import { listsOf } from '../text-pairs';
import { BACK_ROWS } from './back-rows';
import type { CareRow } from './care-row';
import { FOOT_ROWS } from './foot-rows';
import { HAND_ROWS } from './hand-rows';
import { LEG_ROWS } from './leg-rows';
import { NECK_ROWS } from './neck-rows';
import { POSTURE_ROWS } from './posture-rows';
import { SHOULDER_ROWS } from './shoulder-rows';
import { TRUNK_ROWS } from './trunk-rows';

/** The gentle drills of care mode. */
export const careExercises = (): ExerciseDraft[] =>
  CARE_EXERCISE_IDS.map((id) => careExercise(id, CARE_ROWS[id]));

/**
 * The type demands a row for every CareExerciseId, so an id that no region table covers fails to
 * compile. The opposite slip is silent: if two tables hold the same id, the one spread later wins.
 * Keep each id in a single table.
 */
const CARE_ROWS: Readonly<Record<CareExerciseId, CareRow>> = {
  ...TRUNK_ROWS,
  ...BACK_ROWS,
  ...POSTURE_ROWS,
  ...SHOULDER_ROWS,
  ...NECK_ROWS,
  ...LEG_ROWS,
  ...FOOT_ROWS,
  ...HAND_ROWS,
};

/**
 * One text serves all drills and is passed to uncreditedMuscles together with a row's muscles.
 * What it says about credit has to stay true of the result: the tests expect no muscle with a
 * setCredit above zero.
 */
const RATIONALE =
  'H: muscle this gentle care drill works or moves; no training credit. Requires qualified (physiotherapist) review.';

/**
 * Added as the fourth instruction of every drill outside NERVE_SLIDERS. The tests recognise it by
 * its English ending, "or you feel tingling.", and both languages should name the same reasons to
 * stop, so change them together.
 */
const STOP_LINE = {
  ar: 'اتحرك في المدى المريح بس. وقّف لو الألم زاد، أو بقى حاد، أو نزل لدراعك أو رجلك، أو حسيت بتنميل.',
  en: 'Stay in a comfortable range. Stop if pain builds, turns sharp, spreads down an arm or leg, or you feel tingling.',
};

/** A nerve slider may tingle for a moment, so only tingling that stays or spreads ends it. */
const NERVE_STOP_LINE = {
  ar: 'اتحرك في المدى المريح بس. وقّف لو الألم زاد أو بقى حاد، أو التنميل فضل أو نزل أكتر في الدراع أو الرجل.',
  en: 'Stay in a comfortable range. Stop if pain builds, turns sharp, or tingling lingers or spreads further down the arm or leg.',
};

/**
 * The rows carry no mark for this exception; it hangs on the id alone. A further slider needs its
 * id here, or it gets the ordinary line that ends the drill at any tingling. The tests list these
 * same two ids, so they change along with this set.
 */
const NERVE_SLIDERS: ReadonlySet<CareExerciseId> = new Set(['median_nerve_slider', 'sciatic_nerve_slider']);

/**
 * Expands one row. Optional fields fall back with ??, so only an absent value takes the default. A
 * row with just the required fields becomes a bodyweight drill, logged in reps and not one-sided.
 */
function careExercise(id: CareExerciseId, row: CareRow): ExerciseDraft {
  const name = { ar: row.ar, en: row.en };
  // The row keeps each step as an Arabic and English pair, while the draft wants one list per
  // language. The spreads below copy these lists before adding the stop line, so steps itself
  // stays at three entries and instructions has four.
  const steps = listsOf(row.steps);
  const stopLine = NERVE_SLIDERS.has(id) ? NERVE_STOP_LINE : STOP_LINE;
  // Worked out before the draft because both the equipment and the load depend on it. Without an
  // explicit load, only the first alternative counts: [['bands']] gives 'band', while
  // [['step_platform'], ['bodyweight']] gives 'bodyweightOnly'. A dumbbell drill would also end up
  // as 'bodyweightOnly', so its row must state its load. Moving 'bands' into or out of first place
  // changes the load of a row that sets none.
  const equipment = row.eq ?? [['bodyweight']];
  return {
    id,
    name,
    aliases: searchNames(name, id, row.aka),
    instructions: { ar: [...steps.ar, stopLine.ar], en: [...steps.en, stopLine.en] },
    steps,
    cues: { ar: row.cue[0], en: row.cue[1] },
    breathing: {
      ar: 'اتنفس بهدوء، وما تكتمش نفسك أبداً.',
      en: 'Breathe calmly, and never hold your breath.',
    },
    pattern: 'care_drill',
    modality: 'rehab',
    joints: row.j,
    equipmentAlternatives: equipment,
    muscles: uncreditedMuscles(row.t, RATIONALE),
    unilateral: row.uni ?? false,
    skillTier: 'beginner',
    loadSemantics: row.load ?? (equipment[0]?.includes('bands') ? 'band' : 'bodyweightOnly'),
    logging: row.log ?? 'reps',
    setupSeconds: 10,
    rampSeconds: 0,
    defaultDurationSeconds: row.dur,
    progressionFamily: 'care_drill',
    reviewStatus: 'editorialReviewed',
    autoPlan: false,
    media: null,
    provenance: authoredProvenance('Velmo original care-mode draft'),
  };
}
