/*
 * Turns the hand-written staple rows into full exercise drafts. The rows of all body areas are
 * joined into one list, and each goes through the same builder, which copies what the row states
 * and derives the rest from its load, modality, pattern and direct muscles. Small helpers supply
 * the advice on effort and the timings, and they share the tests for cardio and compound work.
 * Every call builds new drafts.
 */
import type { ExerciseDraft, LocalizedLists, MovementPattern } from '@velmo/exercise-catalog/making';
import { authoredProvenance, draftMuscles, MORE_HELP, searchNames } from '../authored';
import { ARM_ROWS } from './arm-rows';
import { BACK_ROWS } from './back-rows';
import { CARDIO_ROWS } from './cardio-rows';
import { CHEST_ROWS } from './chest-rows';
import { CORE_ROWS } from './core-rows';
import { LEG_ROWS } from './leg-rows';
import { SHOULDER_ROWS } from './shoulder-rows';
import type { StapleRow } from './staple-row';

/** The everyday gym and home exercises. */
export const stapleExercises = (): ExerciseDraft[] => STAPLE_ROWS.map(stapleExercise);

/**
 * The order here is the order of the drafts, which matters to a reader that lets the first of two
 * equal names win.
 */
const STAPLE_ROWS: readonly StapleRow[] = [
  ...CHEST_ROWS,
  ...BACK_ROWS,
  ...SHOULDER_ROWS,
  ...ARM_ROWS,
  ...LEG_ROWS,
  ...CORE_ROWS,
  ...CARDIO_ROWS,
];

const RATIONALE =
  'H: original staple movement-role draft; requires qualified technique review before public launch.';

function stapleExercise(row: StapleRow): ExerciseDraft {
  const name = { ar: row.ar, en: row.en };
  // A row's own value wins. Otherwise only bodyweight and band work is logged without load, so an
  // assisted exercise gets 'repsLoad'.
  const logging = row.log ?? (row.load === 'bodyweightOnly' || row.load === 'band' ? 'reps' : 'repsLoad');
  // Optional fields are spread in conditionally, so that an absent value leaves no key behind. The
  // two fractions are compared with undefined because a plain truth test would drop a 0. For the
  // duration, cardio is asked before logging: a timed cardio row without its own figure gets 600
  // seconds, not 30.
  return {
    id: row.id,
    name,
    aliases: searchNames(name, row.id, row.aka),
    instructions: instructions(row),
    cues: { ar: 'اتحرك بتحكم واتنفس عادي.', en: 'Move under control and breathe normally.' },
    pattern: row.pattern,
    ...(row.angle && { angle: row.angle }),
    modality: row.modality ?? 'resistance',
    equipmentAlternatives: row.eq,
    muscles: draftMuscles({ direct: row.d, indirect: row.i ?? [], stabilizer: row.s ?? [] }, RATIONALE),
    unilateral: row.uni ?? false,
    skillTier: row.tier ?? 'beginner',
    loadSemantics: row.load,
    logging,
    setupSeconds: setupSeconds(row),
    rampSeconds: rampSeconds(row),
    defaultDurationSeconds: row.dur ?? (isCardio(row) ? 600 : logging === 'duration' ? 30 : 40),
    progressionFamily: row.family ?? row.pattern,
    reviewStatus: 'editorialReviewed',
    media: null,
    provenance: authoredProvenance('Velmo original staple-movement draft'),
    ...(row.staple && { staple: true }),
    ...(row.manual && { autoPlan: false }),
    ...(row.start !== undefined && { startingLoadFraction: row.start }),
    ...(row.bwf !== undefined && { bodyweightFraction: row.bwf }),
  };
}

/**
 * Both lists hold exactly two texts in a fixed order, technique and then advice, and readers pick
 * them by index.
 */
function instructions(row: StapleRow): LocalizedLists {
  const choice = choiceOfEffort(row);
  return {
    ar: [row.tAr, `${choice.ar} وقّف الحركة لو ظهر ألم جديد.`],
    en: [row.tEn, `${choice.en} Stop the movement if new pain occurs.`],
  };
}

function choiceOfEffort(row: StapleRow) {
  // Cardio must come first: a run with the load 'bodyweightOnly' would otherwise be told to pick a
  // version instead of a pace.
  if (isCardio(row)) {
    return { ar: 'خليك على إيقاع تقدر تتكلم فيه.', en: 'Keep a pace where you can still talk.' };
  }
  if (row.load === 'assistance') return MORE_HELP;
  if (row.load === 'bodyweightOnly' || row.load === 'unknown') {
    return { ar: 'اختار شكل من التمرين تقدر تعمله صح.', en: 'Pick a version you can do with good form.' };
  }
  return { ar: 'اختار وزن تقدر تتحكم فيه.', en: 'Choose resistance you can control.' };
}

/**
 * Cardio is settled before the load is looked at, so its 45 seconds hold whatever the row's load
 * is.
 */
function setupSeconds(row: StapleRow): number {
  if (isCardio(row)) return 45;
  return row.load === 'barTotal' ? 60 : 30;
}

function rampSeconds(row: StapleRow): number {
  // The bar decides before the compound test, so even a barbell exercise with one direct muscle
  // ramps up for 120 seconds.
  if (row.load === 'barTotal') return 120;
  return isCompound(row) ? 60 : 30;
}

const isCardio = (row: StapleRow): boolean => row.modality === 'cardio';

/**
 * Either sign is enough: a 'hinge' with one direct muscle is compound, and so is a pattern outside
 * the set with two.
 */
const isCompound = (row: StapleRow): boolean => row.d.length > 1 || COMPOUND_PATTERNS.has(row.pattern);

const COMPOUND_PATTERNS: ReadonlySet<MovementPattern> = new Set([
  'horizontal_push',
  'horizontal_pull',
  'vertical_pull',
  'vertical_push',
  'squat',
  'hinge',
  'dip',
]);
