import { type ExerciseRecord, exerciseById } from '@velmo/exercise-catalog';
import { emptyBarKg, isBigLift, plannedLoadStepKg } from '@velmo/training-engine';
import { isWeighed } from '../lift-kinds';
import { pastSessions } from '../past-sessions';
import { asHeavyAs, HOPELESS_REPS, tooHardIds } from '../reps-lately';
import { lightestDumbbellKg } from '../weights-at-home';
import { type Choice, type Judge, NEVER } from './choice';

/** Five push-ups to the last one teach nobody the sixth. */
const TOO_HARD = -2.5;

/**
 * Neither the own weight nor the smallest dumbbells or plates can be made lighter: what is too hard gives way to something
 * easier.
 */
export const tooHard: Judge = (exercise, choice) => {
  const { today, demand } = choice;
  const { id, loadSemantics, pattern } = exercise;
  const tooHardOnes = tooHardIds(today.request);
  if (!tooHardOnes.has(id)) return 0;
  if (isOnlyRow(exercise, choice)) {
    // Four rows with the lightest bar do more than a single one against the own weight.
    const hasOther = today.lifts.some((each) => each.pattern === pattern && isWeighed(each));
    const { firstReps = 0 } = pastSessions(exercise, today, demand)[0] ?? {};
    return hasOther && firstReps < HOPELESS_REPS ? 2 * TOO_HARD : 0;
  }
  // What nobody has tried yet is too hard by what was.
  const [{ firstReps, kg } = { firstReps: 0, kg: 0 }] = [id, ...asHeavyAs(id)]
    .flatMap((other) => (tooHardOnes.has(other) ? (exerciseById(other) ?? []) : []))
    .flatMap((other) => pastSessions(other, today, demand).slice(0, 1));
  const isLightest =
    loadSemantics === 'addedToBodyweight' ||
    (loadSemantics === 'perDumbbell' && kg <= lightestDumbbellKg(today)) ||
    kg <= Math.max(plannedLoadStepKg(exercise, today.equipment), emptyBarKg(exercise, today.equipment));
  // A single rep trains nobody, and there is something easier for every movement.
  const isHopeless = loadSemantics === 'bodyweightOnly' || (isLightest && firstReps < HOPELESS_REPS);
  // Five raises with the lightest weight strain a shoulder, week after week.
  if (isHopeless || (isLightest && !isBigLift(exercise))) return NEVER;
  return isLightest && LIFTED_FREELY.includes(loadSemantics) ? TOO_HARD : 0;
};

const LIFTED_FREELY: readonly ExerciseRecord['loadSemantics'][] = ['perDumbbell', 'barTotal'];

/** With the bar set higher, or the knees bent, everybody can row themselves up. */
const isOnlyRow = ({ id }: ExerciseRecord, { today: { lifts, request } }: Choice): boolean =>
  id === 'inverted_row' &&
  !lifts.some((each) => each.pattern === 'horizontal_pull' && !tooHardIds(request).has(each.id));
