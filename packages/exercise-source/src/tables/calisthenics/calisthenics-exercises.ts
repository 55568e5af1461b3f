/*
 * Turns compact calisthenics rows into full exercise drafts. The strength and skill rows are
 * joined in that order and go one by one through the same conversion, which fills in defaults,
 * adds the shared stop warning and hold breathing, and asks the ladders how long the ramp should
 * be. The conversion is exported because the descriptions of imported records are made with it
 * too, so a change to its defaults reaches both.
 */
import type { LocalizedText } from '@velmo/contracts';
import type { ExerciseDraft } from '@velmo/exercise-catalog/making';
import { ladderStepOf } from '@velmo/exercise-catalog/making';
import { authoredProvenance, draftMuscles, searchNames } from '../authored';
import { listsOf, type TextPair } from '../text-pairs';
import type { CalisthenicsRow } from './calisthenics-row';
import { SKILL_ROWS } from './skill-rows';
import { STRENGTH_ROWS } from './strength-rows';

const RATIONALE =
  'H: original calisthenics movement-role draft; requires qualified technique review before public launch.';

/**
 * Added as the last instruction but not to the steps, so rows shouldn't repeat it. A test compares
 * the English sentence word for word.
 */
const STOP: TextPair = ['وقّف لو حسيت بألم حاد في المفصل أو الوتر.', 'Stop for sharp joint or tendon pain.'];

const HOLD_BREATHING: LocalizedText = {
  ar: 'اتنفس بهدوء وانت ثابت وما تكتمش نفسك. لو ما قدرتش تثبت وتتنفس مع بعض، المجموعة خلصت.',
  en: "Breathe calmly throughout; don't hold your breath. When you can't breathe and stay still at the same time, the set is over.",
};

/** The only rows that plans may choose by themselves. */
const CALISTHENICS_AUTO_PLAN_IDS: readonly string[] = ['door_towel_row'];

/** The exercises of the calisthenics ladders that no other table has. */
export const calisthenicsExercises = (): ExerciseDraft[] =>
  [...STRENGTH_ROWS, ...SKILL_ROWS].map(exerciseFromRow);

/**
 * The imported patches call this while their module loads. The constants it reads must therefore
 * be ready by then, which an import from here back to that module would break.
 */
export function exerciseFromRow(row: CalisthenicsRow): ExerciseDraft {
  const name = { ar: row.ar, en: row.en };
  const loadSemantics = row.load ?? 'bodyweightOnly';
  // Compared with undefined, so the presence of a number makes a hold, whatever its value. A hold
  // is logged by duration even if the row also names a load.
  const isHold = row.hold !== undefined;
  // Only added weight is logged beside the reps: weighted_dip becomes repsLoad, while
  // band_assisted_dip stays at reps.
  const countedAs = loadSemantics === 'addedToBodyweight' ? 'repsLoad' : 'reps';
  return {
    id: row.id,
    name,
    aliases: searchNames(name, row.id, [...(row.aka ?? []), 'calisthenics', 'كالستنكس']),
    instructions: listsOf([row.setup, ...row.steps, STOP]),
    setup: textOf(row.setup),
    steps: listsOf(row.steps),
    cues: textOf(row.cue),
    ...(isHold && { breathing: HOLD_BREATHING }),
    mistakes: listsOf(row.mistakes),
    pattern: row.pattern,
    modality: 'calisthenics',
    equipmentAlternatives: row.eq,
    muscles: draftMuscles({ direct: row.d, indirect: row.i ?? [], stabilizer: row.s ?? [] }, RATIONALE),
    unilateral: row.uni ?? false,
    skillTier: row.tier,
    loadSemantics,
    logging: isHold ? 'duration' : countedAs,
    setupSeconds: 20,
    rampSeconds: isSkillStep(row.id) ? 30 : 45,
    defaultDurationSeconds: row.hold ?? 40,
    progressionFamily: 'calisthenics',
    reviewStatus: 'editorialReviewed',
    ...(!CALISTHENICS_AUTO_PLAN_IDS.includes(row.id) && { autoPlan: false }),
    media: null,
    provenance: authoredProvenance('Velmo original calisthenics draft'),
  };
}

const textOf = ([ar, en]: TextPair): LocalizedText => ({ ar, en });

/**
 * True only if the place found is on a skill ladder and its step names this very id. An exercise
 * without a place gives false, and so the longer ramp of 45 seconds.
 */
function isSkillStep(exerciseId: string): boolean {
  const place = ladderStepOf(exerciseId);
  return place?.ladder.kind === 'skill' && place.step.exerciseId === exerciseId;
}
