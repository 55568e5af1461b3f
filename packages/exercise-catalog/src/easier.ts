import type { ExerciseRecord, LoadSemantics, MovementPattern, SkillTier } from './exercise';

const TIERS: readonly SkillTier[] = ['beginner', 'intermediate', 'advanced'];
/** The machine leads the way, or takes some of the weight. */
const GUIDED: readonly LoadSemantics[] = ['machineStack', 'plateLoadedPerSide', 'assistance'];

/** Whether an exercise surely asks for less skill or strength than another one for the same muscles. */
export function isEasier(exercise: ExerciseRecord, than: ExerciseRecord): boolean {
  const [rung, other] = [exercise.calisthenics, than.calisthenics];
  if (rung && other && rung.ladder === other.ladder) return rung.step < other.step;
  if (isPropped(exercise, than) !== isPropped(than, exercise)) return isPropped(exercise, than);
  if (exercise.unilateral !== than.unilateral) return than.unilateral;
  if (exercise.skillTier !== than.skillTier) {
    return TIERS.indexOf(exercise.skillTier) < TIERS.indexOf(than.skillTier);
  }
  if (isGuided(exercise) !== isGuided(than)) return isGuided(exercise);
  return isOnLegs(exercise, than) && isUnloaded(exercise) && !isUnloaded(than);
}

/** Beside a push-up or a row of the same kind: the wall, a bench or the knees carry half of the body. */
const isPropped = (exercise: ExerciseRecord, other: ExerciseRecord): boolean =>
  exercise.pattern === other.pattern &&
  ['horizontal_push', 'horizontal_pull'].includes(exercise.pattern) &&
  isUnloaded(exercise) &&
  (isUnloaded(other) ? (exercise.bodyweightFraction ?? 1) <= 0.5 : leansOnWall(exercise));

/** Whether somebody stands and pushes a wall away, which is for who has no weight to press, or can't press the lightest. */
export const leansOnWall = ({ bodyweightFraction, pattern }: ExerciseRecord): boolean =>
  pattern === 'horizontal_push' && (bodyweightFraction ?? 1) <= 0.3;

/** The legs carry the body anyway, and whatever is held comes on top. */
const LEG_PATTERNS: readonly MovementPattern[] = [
  'squat',
  'lunge',
  'hinge',
  'hip_extension',
  'plantar_flexion',
];
const isOnLegs = (exercise: ExerciseRecord, than: ExerciseRecord): boolean =>
  exercise.pattern === than.pattern && LEG_PATTERNS.includes(exercise.pattern);

/** Whether nothing is lifted but the body. */
export const isUnloaded = ({ loadSemantics }: ExerciseRecord): boolean => loadSemantics === 'bodyweightOnly';

const isGuided = ({ loadSemantics }: ExerciseRecord) => GUIDED.includes(loadSemantics);
