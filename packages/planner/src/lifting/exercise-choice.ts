import type { ExerciseRecord } from '@velmo/exercise-catalog';
import type { Today } from '../today';
import { besideOthers } from './choice/beside-others';
import { BY_BODY } from './choice/by-body';
import { BY_LEVEL } from './choice/by-level';
import { BY_ROTATION } from './choice/by-rotation';
import { BY_WISHES } from './choice/by-wishes';
import { choiceOf, type Judge, type Judges } from './choice/choice';
import { somethingHeavier } from './choice/something-heavier';
import { tooHard } from './choice/too-hard';
import type { Demand } from './demand';

/** How well an exercise suits a muscle today; the highest is taken. */
export type Suitability = (exercise: ExerciseRecord, planned: readonly ExerciseRecord[]) => number;

/** Each answers a question of its own, so that one can be changed without a thought for the others. */
const JUDGES: readonly Judge[] = [
  ...[BY_LEVEL, BY_BODY, BY_WISHES, BY_ROTATION].flatMap((judges: Judges) => Object.values(judges)),
  tooHard,
  somethingHeavier,
];

export function suitabilityFor(today: Today, demand: Demand): Suitability {
  const choice = choiceOf(today, demand);
  const known = new Map<ExerciseRecord, number>();
  const byItself = (exercise: ExerciseRecord): number => {
    const points = known.get(exercise) ?? JUDGES.reduce((total, judge) => total + judge(exercise, choice), 0);
    known.set(exercise, points);
    return points;
  };
  return (exercise, planned) => byItself(exercise) + besideOthers(exercise, planned, choice);
}
