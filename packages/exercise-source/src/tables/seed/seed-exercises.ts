/*
 * Turns each row of SEED_ROWS into a full ExerciseDraft, deriving whatever the row does not state.
 * Modality and load semantics are worked out first from the id and the equipment, and logging,
 * effort advice and timings then follow from them. Most exceptions live in lists of ids, so an id
 * that is in none of them falls through to the defaults: resistance, beginner and two-sided.
 * Within each rule the first matching condition wins, which makes the order of the checks part of
 * the behaviour. Nothing is cached or changed between calls.
 */
import type { LocalizedText } from '@velmo/contracts';
import type {
  ExerciseDraft,
  ExerciseLogging,
  ExerciseModality,
  LoadSemantics,
} from '@velmo/exercise-catalog/making';
import { authoredProvenance, draftMuscles, MORE_HELP, searchNames } from '../authored';
import { SEED_ROWS, type SeedRow } from './seed-rows';

const RATIONALE =
  'H: initial movement-role metadata; requires qualified technique review before public launch.';

const CARDIO = ['walking', 'treadmill_walk', 'cycling', 'elliptical', 'rowing_cardio'];
/**
 * Membership sets the modality, a 30-second default duration and the "Pick a version" advice. It
 * also means logging by duration, unless the id is in COUNTED_STABILITY as well.
 */
const STABILITY = ['plank', 'dead_bug', 'anti_rotation_press', 'side_plank', 'single_leg_balance'];
const CALISTHENICS = [
  'pushup',
  'incline_pushup',
  'pullup',
  'bodyweight_squat',
  'split_squat',
  'glute_bridge',
  'calf_raise',
];
/**
 * Sets the unilateral flag. The how-to text of these rows tells the user to change sides or legs,
 * so keep the list and the text in step. dead_bug alternates limbs within the set and is not
 * listed.
 */
const ONE_SIDED = [
  'single_db_row',
  'cable_lateral_raise',
  'split_squat',
  'db_split_squat',
  'anti_rotation_press',
  'side_plank',
  'single_leg_balance',
];
const INTERMEDIATE = ['barbell_squat', 'barbell_rdl', 'pullup'];
/**
 * A subset of STABILITY whose members are counted in reps. An id added only here would log reps
 * but would not get the stability modality.
 */
const COUNTED_STABILITY = ['dead_bug', 'anti_rotation_press'];

/**
 * Extra search names by exercise id, added to those taken from the row. An id without an entry
 * looks up as undefined, and searchNames receives that as its third argument.
 */
const MORE_NAMES: Readonly<Record<string, readonly string[]>> = {
  lat_pulldown: ['مجنص', 'سحب علوي'],
  db_curl: ['بايسبس', 'biceps'],
  triceps_pushdown: ['ترايسبس'],
};

/**
 * Builds new draft objects on every call, in the order of SEED_ROWS.
 */
export const seedExercises = (): ExerciseDraft[] => SEED_ROWS.map(seedExercise);

/**
 * Modality and load are computed before the draft because several fields depend on both. The
 * pattern is used three times: as itself, as the progression family and as the diagram's asset id,
 * so exercises that share a pattern share a family and a diagram.
 */
function seedExercise(row: SeedRow): ExerciseDraft {
  const { id, pattern } = row;
  const name = { ar: row.ar, en: row.en };
  const modality = modalityOf(id);
  const loadSemantics = loadOf(row);
  const choice = choiceOfEffort(modality, loadSemantics);
  // Timings are chosen by the first condition that holds. barbell_rdl is 'barTotal', so it gets 60
  // seconds of set-up and 120 of ramp. cable_row gets 30, and 60 for ramp because it has two
  // direct muscles. rowing_cardio gets 45 for set-up, 30 for ramp with no direct muscles, and a
  // default duration of 600.
  return {
    id,
    name,
    aliases: searchNames(name, id, MORE_NAMES[id]),
    instructions: {
      ar: [row.howAr, `${choice.ar} وقّف الحركة لو ظهر ألم جديد.`],
      en: [row.howEn, `${choice.en} Stop the movement if new pain occurs.`],
    },
    cues: { ar: 'اتحرك بتحكم واتنفس عادي.', en: 'Move under control and breathe normally.' },
    pattern,
    modality,
    equipmentAlternatives: row.eq,
    muscles: draftMuscles(
      { direct: row.direct, indirect: row.indirect, stabilizer: stabilizersOf(row) },
      RATIONALE,
    ),
    unilateral: ONE_SIDED.includes(id),
    skillTier: INTERMEDIATE.includes(id) ? 'intermediate' : 'beginner',
    loadSemantics,
    logging: loggingOf(id, loadSemantics),
    setupSeconds: modality === 'cardio' ? 45 : loadSemantics === 'barTotal' ? 60 : 30,
    rampSeconds: loadSemantics === 'barTotal' ? 120 : row.direct.length > 1 ? 60 : 30,
    defaultDurationSeconds: modality === 'cardio' ? 600 : modality === 'stability' ? 30 : 40,
    progressionFamily: pattern,
    reviewStatus: 'editorialReviewed',
    media: { kind: 'originalDiagram', assetId: pattern },
    provenance: authoredProvenance('Velmo project original editorial seed'),
  };
}

/**
 * Looks only at the id. An id in none of the three lists becomes 'resistance', which is how
 * farmer_carry gets its modality.
 */
function modalityOf(id: string): ExerciseModality {
  if (CARDIO.includes(id)) return 'cardio';
  if (STABILITY.includes(id)) return 'stability';
  return CALISTHENICS.includes(id) ? 'calisthenics' : 'resistance';
}

/**
 * Tests run from the most specific to the most general, and the id outranks the equipment. Cardio
 * comes last, so walking, which needs only bodyweight, is 'bodyweightOnly', while cycling on a
 * bike reaches 'unknown'.
 */
function loadOf({ id, eq }: SeedRow): LoadSemantics {
  // Merges the alternatives into one list, so an item in any of them can decide the load.
  // anti_rotation_press offers cable or bands and therefore becomes 'band'.
  const items = eq.flat();
  // Must precede the fallback: the equipment of this row matches no other test, and 'machineStack'
  // would treat a bigger number as harder work instead of more help.
  if (id === 'assisted_pullup') return 'assistance';
  if (id.startsWith('barbell')) return 'barTotal';
  if (items.includes('dumbbells')) return 'perDumbbell';
  if (items.includes('bands')) return 'band';
  // Every item has to be in this short list, so one machine or cable rules it out. An
  // 'adjustable_bench' is a different item from 'bench' and does not qualify. An empty list would
  // pass, because every() is true when there is nothing to test.
  if (items.every((item) => ['bodyweight', 'bench', 'pullup_bar'].includes(item))) return 'bodyweightOnly';
  return CARDIO.includes(id) ? 'unknown' : 'machineStack';
}

/**
 * The id checks come before the load. Without that, walking would log reps because its load is
 * 'bodyweightOnly', and farmer_carry would log reps and load because it uses dumbbells.
 */
function loggingOf(id: string, load: LoadSemantics): ExerciseLogging {
  if (CARDIO.includes(id)) return 'distanceDuration';
  // Has to stay above the STABILITY check, since both ids are in that list too and would otherwise
  // be logged by duration.
  if (COUNTED_STABILITY.includes(id)) return 'reps';
  if (STABILITY.includes(id) || id === 'farmer_carry') return 'duration';
  return load === 'bodyweightOnly' ? 'reps' : 'repsLoad';
}

/**
 * Rows carry no stabilizers, so they are derived here. A hinge gets spinal_erectors through its
 * pattern, which covers new hinge rows without an edit; the others are matched by id and need one.
 * Any other row gets an empty list. The const assertions keep the muscle names as literal types.
 */
function stabilizersOf({ id, pattern }: SeedRow) {
  if (pattern === 'hinge') return ['spinal_erectors'] as const;
  if (id === 'plank' || id === 'dead_bug') return ['abs'] as const;
  if (id === 'anti_rotation_press' || id === 'side_plank') return ['obliques'] as const;
  return id === 'single_leg_balance' ? (['hip_abductors'] as const) : [];
}

/**
 * Returns the first sentence of the second instruction paragraph, in both languages; the caller
 * adds the stop sentence after a space. Cardio is tested first because walking is also
 * 'bodyweightOnly' and would otherwise be told to pick a version. Assistance comes before the
 * general case, where choosing a resistance would be the wrong idea for a machine that helps.
 */
function choiceOfEffort(modality: ExerciseModality, load: LoadSemantics): LocalizedText {
  if (modality === 'cardio') {
    return { ar: 'خليك على سرعة تقدر تتكلم فيها.', en: 'Keep a pace where you can still talk.' };
  }
  if (load === 'assistance') return MORE_HELP;
  return modality === 'stability' || load === 'bodyweightOnly'
    ? { ar: 'اختار شكل من التمرين تقدر تعمله صح.', en: 'Pick a version you can do with good form.' }
    : { ar: 'اختار وزن تقدر تتحكم فيه.', en: 'Choose resistance you can control.' };
}
