import { type ExerciseRecord, exerciseById, isUnloaded } from '@velmo/exercise-catalog';
import { askedBeside, emptyBarKg, isBigLift, plannedLoadStepKg } from '@velmo/training-engine';
import { isWeighed } from '../lift-kinds';
import { nextLoadAtHand } from '../loads-at-hand';
import { pastSessions } from '../past-sessions';
import { asHeavyAs, HOPELESS_REPS, tooHardIds } from '../reps-lately';
import { bodyKgOf } from '../too-heavy';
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
  if (!tooHardOnes.has(id)) return isFarBeyondPress(exercise, choice) ? FAR_BEYOND : 0;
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

/** Less than a press has that has become easy: slow ones do more than a single push-up. */
const FAR_BEYOND = -6;

/** Whether a push-up that nobody has tried yet moves far more than they press, where there is a heavier weight to come to first. */
function isFarBeyondPress(exercise: ExerciseRecord, { today, demand }: Choice): boolean {
  const { pattern } = exercise;
  if (pattern !== 'horizontal_push' || !isUnloaded(exercise)) return false;
  if (pastSessions(exercise, today, demand).length > 0) return false;
  const pressed = today.lifts.flatMap((press) => {
    const [last] = press.pattern === pattern && isWeighed(press) ? pastSessions(press, today, demand) : [];
    return last ? [{ press, kg: last.kg }] : [];
  });
  return (
    pressed.some(({ press, kg }) => nextLoadAtHand(kg, press, today) > kg) &&
    pressed.every(({ press, kg }) => askedBeside(exercise, press, kg, bodyKgOf(today.request)) === 'muchMore')
  );
}

const LIFTED_FREELY: readonly ExerciseRecord['loadSemantics'][] = ['perDumbbell', 'barTotal'];

/** With the bar set higher, or the knees bent, everybody can row themselves up. */
const isOnlyRow = ({ id }: ExerciseRecord, { today: { lifts, request } }: Choice): boolean =>
  id === 'inverted_row' &&
  !lifts.some((each) => each.pattern === 'horizontal_pull' && !tooHardIds(request).has(each.id));
