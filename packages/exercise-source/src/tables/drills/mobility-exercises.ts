/*
 * Expands short drill rows into full exercise drafts. Four row lists are joined into one table,
 * and each row is mapped on its own, with defaults filled in and the movement pattern looked up
 * from its role. The table is read only when the exported function is called, so it may stand
 * below that function. Each call builds a new array of drafts.
 */
import type { ExerciseDraft, MovementPattern, SessionRole } from '@velmo/exercise-catalog/making';
import { authoredProvenance, searchNames, uncreditedMuscles } from '../authored';
import { listsOf } from '../text-pairs';
import { BALANCE_ROWS } from './balance-rows';
import { COOL_DOWN_ROWS } from './cool-down-rows';
import { FLOW_ROWS } from './flow-rows';
import type { MobilityDrillRow } from './mobility-drill-row';
import { WARM_UP_ROWS } from './warm-up-rows';

/** The drills that prepare the body for lifting, follow it or stand on their own. */
export const mobilityExercises = (): ExerciseDraft[] => MOBILITY_DRILL_ROWS.map(mobilityExercise);

/**
 * Drafts come out in this order, which the test relies on, so a new row belongs in the list of its
 * role.
 */
const MOBILITY_DRILL_ROWS: readonly MobilityDrillRow[] = [
  ...WARM_UP_ROWS,
  ...COOL_DOWN_ROWS,
  ...FLOW_ROWS,
  ...BALANCE_ROWS,
];

/**
 * The Record type demands a pattern for each SessionRole, so a role added there fails to compile
 * until it has one here.
 */
const DRILL_ROLE_PATTERNS: Readonly<Record<SessionRole, MovementPattern>> = {
  warmup: 'dynamic_warmup',
  cooldown: 'static_stretch',
  flow: 'mobility_flow',
  balance: 'balance_drill',
};

const RATIONALE =
  'H: muscle this mobility/stretch/balance drill prepares or lengthens; no training credit. Requires qualified review.';

const CLOSING_LINE = {
  ar: 'اتحرك على قد المدى المريح. وقّف لو حسيت بألم حاد أو تنميل.',
  en: 'Stay within a comfortable range. Stop for sharp pain or tingling.',
};

/**
 * Text pairs hold Arabic first and English second. The pattern also serves as progression family,
 * so drills of one role share a family.
 */
function mobilityExercise(row: MobilityDrillRow): ExerciseDraft {
  const name = { ar: row.ar, en: row.en };
  // Kept without the closing line, which is added only to the copies in instructions.
  const steps = listsOf(row.steps);
  const equipment = row.eq ?? [['bodyweight']];
  const pattern = DRILL_ROLE_PATTERNS[row.role];
  return {
    id: row.id,
    name,
    aliases: searchNames(name, row.id, row.aka),
    instructions: { ar: [...steps.ar, CLOSING_LINE.ar], en: [...steps.en, CLOSING_LINE.en] },
    steps,
    cues: { ar: row.cue[0], en: row.cue[1] },
    pattern,
    modality: row.m,
    sessionRole: row.role,
    joints: row.j,
    equipmentAlternatives: equipment,
    muscles: uncreditedMuscles(row.t, RATIONALE),
    unilateral: row.uni ?? false,
    skillTier: row.tier ?? 'beginner',
    loadSemantics: equipment[0]?.includes('bands') ? 'band' : 'bodyweightOnly',
    logging: 'duration',
    setupSeconds: 5,
    rampSeconds: 0,
    defaultDurationSeconds: row.dur,
    progressionFamily: pattern,
    reviewStatus: 'editorialReviewed',
    media: null,
    provenance: authoredProvenance('Velmo original mobility/stretch/balance draft'),
  };
}
