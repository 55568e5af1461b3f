import type { ExerciseRecord, LoadSemantics, SkillTier } from './exercise';

const TIERS: readonly SkillTier[] = ['beginner', 'intermediate', 'advanced'];
/** The machine leads the way, or takes some of the weight. */
const GUIDED: readonly LoadSemantics[] = ['machineStack', 'plateLoadedPerSide', 'assistance'];

/** Whether an exercise surely asks for less skill or strength than another one for the same muscles. */
export function isEasier(exercise: ExerciseRecord, than: ExerciseRecord): boolean {
  const [rung, other] = [exercise.calisthenics, than.calisthenics];
  if (rung && other && rung.ladder === other.ladder) return rung.step < other.step;
  if (exercise.unilateral !== than.unilateral) return than.unilateral;
  if (exercise.skillTier !== than.skillTier) {
    return TIERS.indexOf(exercise.skillTier) < TIERS.indexOf(than.skillTier);
  }
  return isGuided(exercise) && !isGuided(than);
}

const isGuided = ({ loadSemantics }: ExerciseRecord) => GUIDED.includes(loadSemantics);
