/*
 * Derives further exercise drafts from the seed exercises. Each draft starts as a spread copy of a
 * seed, and later properties replace what differs, so property order decides which value wins and
 * untouched fields keep the seed's value. Variant rows copy the seed they name as their basis,
 * while the floor and target movements all copy bodyweight_squat and replace its movement, muscles
 * and texts. Missing seeds or guidance throw, so a caller gets the full list or none. The copies
 * are shallow: nested values that are not replaced are shared with the seed and must not be
 * mutated.
 */
import type { LocalizedText, MuscleId } from '@velmo/contracts';
import type {
  ExerciseDraft,
  LoadSemantics,
  MovementPattern,
  MuscleContribution,
} from '@velmo/exercise-catalog/making';
import { draftMuscles, searchNames } from '../tables/authored';
import { variantGuidance } from './guidance';
import { VARIANT_ROWS, type VariantRow } from './variant-rows';

/** A movement that no seed exercise has. */
type NewMovement = {
  /**
   * Also passed to searchNames for the aliases. For oblique_crunch it decides the unilateral flag
   * too, so renaming that id means changing floorMovement as well.
   */
  readonly id: string;
  readonly name: LocalizedText;
  /**
   * Used three times by newMovement: as the pattern, as the progression family and as the id of
   * the diagram. A new value here therefore needs a diagram with the same id.
   */
  readonly pattern: MovementPattern;
  /**
   * The only muscle credited, always as a direct one. Secondary muscles cannot be expressed in
   * these rows.
   */
  readonly muscle: MuscleId;
  /**
   * Becomes the first of two instruction lines. The warning to stop on new pain is added by
   * newMovement, so it does not belong in this text.
   */
  readonly how: LocalizedText;
};

type TargetMovement = NewMovement & {
  /**
   * The outer list holds alternatives and each inner list one kit. [['roman_chair'], ['ghd']] is a
   * choice of two, while [['wall', 'bodyweight']] is a single kit of two items.
   */
  readonly kits: readonly (readonly string[])[];
  /**
   * Also selects logging and modality in targetMovement, where only perDumbbell counts as loaded.
   */
  readonly load: LoadSemantics;
};

/**
 * Variant ids whose sets are done one leg at a time; their guidance ends by telling the user to
 * switch legs. Matching is by exact id, so a variant renamed in its row but not here silently
 * becomes two-sided.
 */
const ONE_LEGGED: readonly string[] = ['standing_leg_curl', 'machine_glute_kickback'];

/**
 * Order matters, as these follow the variants in the result in the order written here. They carry
 * no kit or load because floorMovement gives them all bodyweight.
 */
const FLOOR_MOVEMENTS: readonly NewMovement[] = [
  {
    id: 'crunch',
    name: { ar: 'بطن أرضي', en: 'Floor crunch' },
    pattern: 'trunk_flexion',
    muscle: 'abs',
    how: {
      ar: 'نام على ضهرك وركبك متنية وإيديك على صدرك أو جنب راسك. طلّع النفس وارفع كتافك عن الأرض شوية، وانزل بالراحة من غير ما تشد رقبتك.',
      en: 'Lie on your back with your knees bent and your hands on your chest or beside your head. Breathe out as you lift your shoulders slightly off the floor, and lower them slowly without pulling on your neck.',
    },
  },
  {
    id: 'reverse_crunch',
    name: { ar: 'بطن عكسي', en: 'Reverse crunch' },
    pattern: 'trunk_flexion',
    muscle: 'abs',
    how: {
      ar: 'نام على ضهرك وإيديك على الأرض جنبك وركبك متنية. قرّب ركبك من صدرك وارفع حوضك عن الأرض شوية، ونزّله بالراحة من غير مرجحة.',
      en: 'Lie on your back with your hands on the floor beside you and your knees bent. Bring your knees towards your chest, lift your pelvis slightly off the floor and lower it slowly without swinging.',
    },
  },
  {
    id: 'oblique_crunch',
    name: { ar: 'بطن جانبي أرضي', en: 'Oblique crunch' },
    pattern: 'trunk_lateral_flexion',
    muscle: 'obliques',
    how: {
      ar: 'نام على ضهرك وركبك متنية وإيد جنب راسك. ارفع كتف واحد ناحية الركبة العكسية ونزّله بالراحة. سجّل كل ناحية لوحدها.',
      en: 'Lie on your back with your knees bent and one hand beside your head. Lift one shoulder towards the opposite knee, then lower it slowly. Log each side separately.',
    },
  },
];

/**
 * Last group in the result. Unlike the floor movements, each row names its own kits and load,
 * since db_shrug needs dumbbells and the other two use bodyweight.
 */
const TARGET_MOVEMENTS: readonly TargetMovement[] = [
  {
    id: 'db_shrug',
    name: { ar: 'ترابيس دمبل', en: 'Dumbbell shrug' },
    pattern: 'scapular_elevation',
    kits: [['dumbbells']],
    load: 'perDumbbell',
    muscle: 'traps',
    how: {
      ar: 'اقف معدول وفي كل إيد دمبل جنب جسمك ودراعاتك مفرودة. ارفع كتافك ناحية ودانك واثبت لحظة ونزّلهم بالراحة، من غير ما تلفهم أو تتمرجح.',
      en: 'Stand tall with your arms straight by your sides and a dumbbell in each hand. Raise your shoulders towards your ears, pause and lower them slowly, without rolling them or swinging.',
    },
  },
  {
    id: 'back_extension',
    name: { ar: 'مد الضهر على كرسي روماني', en: 'Roman-chair back extension' },
    pattern: 'trunk_extension',
    kits: [['roman_chair'], ['ghd']],
    load: 'bodyweightOnly',
    muscle: 'spinal_erectors',
    how: {
      ar: 'اظبط المخدة تحت عضم الحوض بشوية عشان حوضك يتحرك براحته، وثبّت كعبك تحت مساند الرجلين. انزل شوية وضهرك مفرود، واطلع لحد ما جسمك يبقى خط واحد، وما تميلش لورا أكتر من كده. ابدأ بوزن جسمك.',
      en: 'Set the pad just below your hip bones, so your hips can move freely, and hook your heels under the foot pads. Lower yourself a little with a flat back, and come back up until your body is straight, no further. Start with your bodyweight only.',
    },
  },
  {
    id: 'wall_tibialis_raise',
    name: { ar: 'رفع مشط القدم عند الحيطة', en: 'Wall tibialis raise' },
    pattern: 'dorsiflexion',
    kits: [['wall', 'bodyweight']],
    load: 'bodyweightOnly',
    muscle: 'tibialis',
    how: {
      ar: 'اسند ضهرك على حيطة ورجليك قدامك شوية وكعبك على الأرض. ارفع مشط رجليك لفوق على قد ما تقدر واثبت لحظة ونزّله بالراحة. لو التمرين صعب، قرّب رجليك من الحيطة.',
      en: "Lean your back against a wall with your feet a little in front of you and your heels on the floor. Lift your toes towards your shins, pause and lower them slowly. If it's too hard, move your feet closer to the wall.",
    },
  },
];

/** Machine and bar variants of the seed exercises, and the few movements that those lack. */
export function expandedExercises(seeds: readonly ExerciseDraft[]): ExerciseDraft[] {
  // Finds a seed by id, taking the first match if an id occurs twice. It throws instead of
  // returning undefined, because spreading undefined would quietly give a draft without any of the
  // inherited fields.
  const seedOf = (id: string): ExerciseDraft => {
    const seed = seeds.find((exercise) => exercise.id === id);
    if (!seed) throw new Error(`Missing variant basis: ${id}`);
    return seed;
  };
  // Shared template for the six new movements. It is looked up before any row is handled, so a
  // missing bodyweight_squat is reported ahead of every missing variant basis.
  const floor = seedOf('bodyweight_squat');
  // The order of the three groups is part of the result: variants, floor movements, then target
  // movements, each in table order.
  return [
    ...VARIANT_ROWS.map((row) => variant(row, seedOf(row.basis))),
    ...FLOOR_MOVEMENTS.map((movement) => floorMovement(movement, floor)),
    ...TARGET_MOVEMENTS.map((movement) => targetMovement(movement, floor)),
  ];
}

/**
 * Builds one machine or bar variant. The basis supplies the pattern, progression family, muscles,
 * media and default duration; the row supplies names, kit, load and tier. Every variant is logged
 * as repetitions with load, even when its basis is a timed or bodyweight exercise.
 */
function variant(row: VariantRow, basis: ExerciseDraft): ExerciseDraft {
  const name = { ar: row.ar, en: row.en };
  const guidance = variantGuidance(row.id);
  // These two loads get longer times: 60 seconds of setup and 120 of ramp, against 45 and 60 for
  // any other load. trap_bar_deadlift has barTotal and gets 60 and 120, while hack_squat has
  // plateLoadedPerSide and gets 45 and 60.
  const takesRamp = row.load === 'barTotal' || row.load === 'addedToBodyweight';
  // The basis must be spread first and changedMovement last. With the basis later, it would undo
  // the row's values; with changedMovement earlier than the basis, the two changed machines would
  // fall back to the old pattern.
  return {
    ...basis,
    id: row.id,
    name,
    aliases: searchNames(name, row.id),
    equipmentAlternatives: [row.kit],
    loadSemantics: row.load,
    modality: 'resistance',
    logging: 'repsLoad',
    unilateral: ONE_LEGGED.includes(row.id),
    skillTier: row.tier,
    setupSeconds: takesRamp ? 60 : 45,
    rampSeconds: takesRamp ? 120 : 60,
    instructions: {
      ar: [guidance.ar, 'لو أول مرة، اطلب من مدرب يوريك الحركة. وقّف لو فيه ألم جديد.'],
      en: [guidance.en, 'If this is new to you, ask a trainer to show you how. Stop if new pain occurs.'],
    },
    cues: {
      ar: 'ابدأ بوزن خفيف، واتحكم فيه طالع نازل من غير نتر.',
      en: 'Start with a light weight, and control it on the way up and down, without bouncing.',
    },
    reviewStatus: 'editorialReviewed',
    provenance: {
      ...basis.provenance,
      author: 'Velmo original machine-variant draft',
      technicalReviewRequired: true,
    },
    ...changedMovement(row.id),
  };
}

/** Two machines turn the movement of their basis into another. */
function changedMovement(id: string): Partial<ExerciseDraft> {
  // Leaves muscles out of the result altogether, so the basis keeps its own. A muscles key set to
  // undefined would overwrite them in the spread.
  if (id === 'reverse_pec_deck_fly') {
    return { pattern: 'horizontal_abduction', progressionFamily: 'horizontal_abduction' };
  }
  // Any other variant gets an empty object, which changes nothing when spread.
  if (id !== 'machine_ab_crunch') return {};
  // Muscles are replaced here as well, with abs as the single direct muscle. The family is the
  // same trunk_flexion that crunch and reverse_crunch get from their pattern.
  return {
    pattern: 'trunk_flexion',
    progressionFamily: 'trunk_flexion',
    muscles: target('abs', 'H: original machine crunch metadata; technique review required.'),
  };
}

/**
 * Completes a floor movement with fixed values: bodyweight kit, repetitions without load, 15
 * seconds of setup, no ramp and a default duration of 40 seconds. Only the muscle and the
 * one-sided flag vary, and oblique_crunch is the one logged per side.
 */
function floorMovement(movement: NewMovement, basis: ExerciseDraft): ExerciseDraft {
  // newMovement comes first because it still carries the squat's cues, muscles, equipment and
  // load, which the properties below have to replace.
  return {
    ...newMovement(movement, basis),
    cues: {
      ar: 'خلّي الحركة صغيرة، من غير ما تشد رقبتك أو تتمرجح.',
      en: 'Keep the movement small, without pulling on your neck or swinging.',
    },
    equipmentAlternatives: [['bodyweight']],
    muscles: target(
      movement.muscle,
      'H: original floor-abdominal movement metadata; qualified review required.',
    ),
    unilateral: movement.id === 'oblique_crunch',
    loadSemantics: 'bodyweightOnly',
    logging: 'reps',
    modality: 'calisthenics',
    setupSeconds: 15,
    rampSeconds: 0,
    defaultDurationSeconds: 40,
    provenance: {
      ...basis.provenance,
      author: 'Velmo original floor-abdominal draft',
      technicalReviewRequired: true,
    },
  };
}

/**
 * Completes a movement that brings its own kits and load. It sets no default duration, so that
 * value stays the one of bodyweight_squat, unlike in floorMovement.
 */
function targetMovement(movement: TargetMovement, basis: ExerciseDraft): ExerciseDraft {
  // One flag drives both logging and modality so that they cannot disagree. db_shrug with
  // perDumbbell becomes repsLoad and resistance; back_extension with bodyweightOnly becomes reps
  // and calisthenics. Any other load added to the table would also be treated as unloaded until
  // this test is widened.
  const isLoaded = movement.load === 'perDumbbell';
  return {
    ...newMovement(movement, basis),
    cues: {
      ar: 'اتحرك بالراحة في مدى مريح، من غير مرجحة.',
      en: 'Move under control through a comfortable range without swinging.',
    },
    equipmentAlternatives: movement.kits,
    muscles: target(
      movement.muscle,
      'H: original target-muscle movement metadata; qualified technique review required.',
    ),
    unilateral: false,
    loadSemantics: movement.load,
    logging: isLoaded ? 'repsLoad' : 'reps',
    modality: isLoaded ? 'resistance' : 'calisthenics',
    setupSeconds: 30,
    rampSeconds: 30,
    provenance: {
      ...basis.provenance,
      author: 'Velmo original target-muscle metadata',
      technicalReviewRequired: true,
    },
  };
}

/**
 * Holds the part common to both kinds of new movement. The result is a full draft by type, but its
 * cues, muscles, equipment, load, logging, modality and timings are still those of the basis, so
 * callers must override them.
 */
function newMovement({ id, name, pattern, how }: NewMovement, basis: ExerciseDraft): ExerciseDraft {
  // The family and the diagram id both follow the pattern, so crunch and reverse_crunch share the
  // family and the diagram trunk_flexion. The tier is fixed at beginner for all six movements.
  return {
    ...basis,
    id,
    name,
    aliases: searchNames(name, id),
    instructions: {
      ar: [how.ar, 'وقّف الحركة لو ظهر ألم جديد.'],
      en: [how.en, 'Stop if new pain occurs.'],
    },
    pattern,
    progressionFamily: pattern,
    skillTier: 'beginner',
    reviewStatus: 'editorialReviewed',
    media: { kind: 'originalDiagram', assetId: pattern },
  };
}

/**
 * Credits one muscle as direct: target('abs', ...) gives a single abs entry with a set credit of
 * 1. As a const it exists only once the module has loaded, which suffices because it is called
 * from functions that run later.
 */
const target = (muscle: MuscleId, rationale: string): MuscleContribution[] =>
  draftMuscles({ direct: [muscle] }, rationale);
