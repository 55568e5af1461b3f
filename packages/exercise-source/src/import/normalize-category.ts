/*
 * Refiles imported exercise drafts by matching their lower-cased English name against ordered
 * patterns. The name first yields a partial category, which is laid over the draft; the result is
 * classified into a movement family, and name and family together settle the final pattern. Muscle
 * credit comes last because it depends on both the new modality and that pattern. Drafts with any
 * other review status pass through untouched, and the input is never mutated.
 */
import type { MuscleId } from '@velmo/contracts';
import type {
  ExerciseDraft,
  ExerciseLogging,
  ExerciseModality,
  MovementFamilyId,
  MovementPattern,
  MuscleContribution,
  SessionRole,
} from '@velmo/exercise-catalog/making';
import { classifyFamily, GYM_NAMES, namePattern } from '@velmo/exercise-catalog/making';
import { uncreditedMuscles } from '../tables/authored';
import { FAMILY_PATTERN } from './family-pattern';

/** What the name of an exercise changes in its record; what it leaves out stays as it was. */
type Category = {
  readonly modality?: ExerciseModality;
  readonly pattern?: MovementPattern;
  readonly logging?: ExerciseLogging;
  /** Null takes the role away. */
  readonly sessionRole?: SessionRole | null;
  /**
   * Replaces all the equipment alternatives of the record with this single item.
   */
  readonly equipment?: string;
};

/** Files an imported exercise by its English name: stretches, drills, cardio and care apart from strength. */
export function normalizeCategory(row: ExerciseDraft): ExerciseDraft {
  if (row.reviewStatus !== 'sourceImported') return row;

  const name = row.name.en.toLowerCase().replaceAll('_', ' ');
  // The category has to be applied before classifying, since classifyFamily is handed the filed
  // record and its pattern is the fallback in finalPattern.
  const filed = withCategory(row, categoryOf(name));
  const family = classifyFamily(filed);
  const pattern = finalPattern(name, family, filed.pattern);
  return {
    ...filed,
    pattern,
    progressionFamily: pattern,
    autoPlan: false,
    skillTier: filed.modality === 'rehab' ? 'beginner' : filed.skillTier,
    loadSemantics: filed.modality === 'cardio' ? 'unknown' : filed.loadSemantics,
    muscles: creditedMuscles(filed, pattern),
  };
}

const STRETCH = /\bstretch(?:es|ing)?\b|\bsit & reach\b|\b(?:standing|seated) pancake\b/;
const SWIM_DRILL = /\bkick ?board\b|\bkick with board\b|\bbobbing\b|\bstroke.and.roll\b/;
const MOBILITY = new RegExp(
  `\\b(?:${[
    'foam roll(?:er|ing)?',
    'blackroll',
    'massage',
    'breathing',
    'meditation',
    'neck circles',
    'neck half circles',
    'arm circles',
    'shoulder circles',
    'wrist circles',
    'hip circles',
    'ankle roll',
    'ankle mobility',
    'dorsiflexion rocks',
    'shoulder dislocates',
    'head turns',
    'head tilts',
    'chin tuck',
    'wall drills?',
    'wall slides?',
    'wall angels?',
    'thoracic rotation',
    'hip switches',
    'child.s pose',
    'cow[- ]cat',
    'cat[- ]cow',
    'open book',
    'neck cars',
    'hip hinge',
    'elephant walks',
    'toe touch',
    'pelvic tilt',
    'abdominal draw.in',
    'sphinx',
    'seated figure four',
    'pendular exercise',
    'limber 11',
    'leg swings',
    'smr',
  ].join('|')})\\b|^(?:forward|backward) shoulder rotation\\b`,
);
const BIKE = /\b(?:stationary|recumbent|air|hands|assault|spin) bik(?:e|ing)\b|\bcycling\b/;
const ROWER = /^rowing machine$|\browing ergometer\b|\b(?:row|ski) erg(?:ometer)?\b|\bski machine\b/;
const OTHER_CARDIO =
  /\b(?:treadmill|jogging|running|elliptical|stair ?master|stepmill|climbmill|cross trainer|swim(?:ming)?|schwimmen|boxing|bag training|battle ropes|march or jog)\b|^run(?:$| -)|\bwind sprints\b|^jump rope/;
const BALANCE = /\b(?:balance|hip airplane|arabesque|soft.landing hold)\b/;
const CARE = new RegExp(`\\b${GYM_NAMES.pelvicFloorContraction}\\b|pelvic floor|^quad sets$`);
/**
 * “raise” in this name would count as a strength word, so categoryOf swaps the phrase for “bird
 * dog” before that test.
 */
const LEG_AND_ARM_RAISE = /quadr[ui]ped arm and leg raise/;
const STABILITY = namePattern(
  '\\b(?:bird[- ]?dog|quadr[ui]ped arm and leg raise|side plank|reverse plank|dead bug|hollow hold|l[- ]sit)\\b',
  `\\b${GYM_NAMES.antiRotationPress}\\b`,
);
const STRENGTH_WORD = /\b(?:row|fly|press|curl|abduction|adduction|raise)\b/;

/**
 * The first match wins, so a stretch stays a stretch whatever else its name holds. A name that
 * fits nothing returns an empty object, which leaves the record's own values standing.
 */
function categoryOf(name: string): Category {
  // Matches parts of words too, unlike the patterns with word boundaries: holds('row') is true for
  // “throw”.
  const holds = (...words: readonly string[]) => words.some((word) => name.includes(word));

  if (STRETCH.test(name)) {
    return { modality: 'stretch', pattern: 'static_stretch', logging: 'duration', sessionRole: 'cooldown' };
  }
  if (SWIM_DRILL.test(name)) {
    return { modality: 'cardio', pattern: 'swimming', logging: 'distanceDuration', sessionRole: null };
  }
  if (MOBILITY.test(name)) {
    return { modality: 'mobility', pattern: 'mobility_flow', logging: 'duration', sessionRole: 'flow' };
  }
  if (BIKE.test(name)) {
    const equipment = holds('recumbent', 'stationary', 'spin') ? 'bike' : 'air_bike';
    return { modality: 'cardio', pattern: 'cycling', logging: 'duration', equipment };
  }
  if (ROWER.test(name)) {
    // The constant assertion keeps the literal types, which the spread into Category needs.
    const machine = holds('ski')
      ? ({ pattern: 'conditioning', equipment: 'source_skierg_machine' } as const)
      : ({ pattern: 'rowing', equipment: 'rower' } as const);
    return { modality: 'cardio', logging: 'distanceDuration', ...machine };
  }
  if (OTHER_CARDIO.test(name)) {
    const logging = holds('jump', 'boxing', 'bag', 'ropes') ? 'duration' : 'distanceDuration';
    return { modality: 'cardio', pattern: cardioPattern(holds), logging };
  }
  if (BALANCE.test(name) && !holds('curl', 'press', 'row')) {
    return { modality: 'balance', pattern: 'balance_drill', logging: 'duration', sessionRole: 'balance' };
  }
  if (CARE.test(name)) return { modality: 'rehab', pattern: 'care_drill', logging: 'reps' };
  if (STABILITY.test(name) && !STRENGTH_WORD.test(name.replace(LEG_AND_ARM_RAISE, 'bird dog'))) {
    const repeated = holds('bird', 'quadruped', 'quadriped', 'dead bug');
    // No pattern is given here, so it comes from the name, the family or the record. “dead bug”
    // logs reps, “side plank” a duration.
    return { modality: 'stability', logging: repeated ? 'reps' : 'duration' };
  }
  return {};
}

/**
 * Whatever isn't swimming, a conditioning machine or drill, or jump rope counts as locomotion,
 * such as “treadmill”.
 */
function cardioPattern(holds: (...words: readonly string[]) => boolean): MovementPattern {
  if (holds('swim', 'schwimmen')) return 'swimming';
  if (holds('elliptical', 'stair', 'stepmill', 'climbmill', 'cross trainer', 'boxing', 'bag', 'ropes')) {
    return 'conditioning';
  }
  return holds('jump rope') ? 'jump' : 'locomotion';
}

/**
 * Spreading values overwrites only the keys the category has, so a category must leave a key out
 * and not set it to undefined.
 */
function withCategory(row: ExerciseDraft, category: Category): ExerciseDraft {
  const { equipment, sessionRole, ...values } = category;
  const { sessionRole: ownRole, ...rest } = row;
  // Undefined keeps the record's role and null removes it; a ?? here would treat the two alike and
  // bring the old role back.
  const role = sessionRole === undefined ? ownRole : sessionRole;
  return {
    ...rest,
    ...values,
    ...(role ? { sessionRole: role } : {}),
    equipmentAlternatives: equipment === undefined ? row.equipmentAlternatives : [[equipment]],
  };
}

/** Names that say more than the family; a later one wins. */
const PATTERN_NAMES: readonly (readonly [RegExp, MovementPattern])[] = [
  [/\b(?:axe? hold|hercules pillars)\b/, 'shoulder_abduction_hold'],
  [/\b(?:deadhang|dead hang|sloper hanging|fingerboard|arch hang)\b/, 'grip_hold'],
  [/\b(?:parallel bar|ring support|l hold) hold\b|^l hold$/, 'straight_arm_support'],
  [/neck (?:extension|flexion)/, 'neck_control'],
];

/**
 * Wrist work is decided by its own words alone. Otherwise a telling name beats the family, and the
 * family beats the filed pattern: “seated neck flexion stretch” goes from static_stretch to
 * neck_control. A family without an entry in FAMILY_PATTERN keeps the filed pattern.
 */
function finalPattern(
  name: string,
  family: MovementFamilyId | null,
  pattern: MovementPattern,
): MovementPattern {
  if (family === 'wrist') return wristPattern(name);
  const named = PATTERN_NAMES.findLast(([words]) => words.test(name));
  return named?.[1] ?? (family === null ? pattern : (FAMILY_PATTERN[family] ?? pattern));
}

function wristPattern(name: string): MovementPattern {
  // Tested before rotation, so a name with both “reverse” and “pronat” is an extension.
  if (/reverse|extens/.test(name)) return 'wrist_extension';
  return /pronat|supinat/.test(name) ? 'forearm_rotation' : 'wrist_flexion';
}

/**
 * Stability, rehab and resistance are left out, so their muscles keep the credit they came with.
 */
const UNCREDITED: ReadonlySet<ExerciseModality> = new Set(['stretch', 'mobility', 'balance', 'cardio']);

const CARDIO_MUSCLES: Readonly<Partial<Record<MovementPattern, readonly MuscleId[]>>> = {
  cycling: ['quadriceps', 'glutes', 'hamstrings', 'calves'],
  rowing: ['quadriceps', 'glutes', 'lats', 'upper_back', 'hamstrings', 'biceps'],
  locomotion: ['glutes', 'quadriceps', 'calves', 'hamstrings'],
  swimming: ['lats', 'deltoid_anterior', 'triceps', 'glutes'],
};

/**
 * Cardio patterns with a list get those muscles in place of the imported ones. “jump rope” has
 * pattern 'jump', which has no list, so its own muscles stay with both credits set to 0.
 */
function creditedMuscles(row: ExerciseDraft, pattern: MovementPattern): readonly MuscleContribution[] {
  if (!UNCREDITED.has(row.modality)) return row.muscles;
  const involved = row.modality === 'cardio' ? CARDIO_MUSCLES[pattern] : undefined;
  return involved
    ? uncreditedMuscles(involved, CARDIO_RATIONALE)
    : row.muscles.map((muscle) => ({ ...muscle, setCredit: 0, fatigueCredit: 0 }));
}

const CARDIO_RATIONALE =
  'Muscles involved in cardio; no resistance-training set credit. Demand varies with pace, resistance and technique.';
