/*
 * Tells whether a message asks when a body weight will be reached. It must ask for a time and name
 * neither a lift nor an exercise. After that one of three things is enough, tried in this order: a
 * change in kilos, a figure close to the saved goal, or a weight that lies where the user wishes
 * to go from the last one logged.
 */
import type { AppState } from '../../../../state/app-state';
import { toKg } from '../../../basics/units/load-units';
import { weightsInOrder } from '../../../person/body/bodyweight';
import { weightGoalNow } from '../../../person/body/weight-goal';
import { usualExercisesIn } from '../exercise-nicknames';
import { anyOf } from '../phrases';
import { kgToLose, kgToWeigh } from './weight-words';

/** "When do I reach 60 kg?", "هخس 10 كيلو في قد ايه": asked of the body, not of a lift, in a folded message. */
export function asksWhenWeighed(state: AppState, folded: string): boolean {
  if (!ASKS_WHEN.test(folded) || OF_A_LIFT.test(folded) || usualExercisesIn(folded).length > 0) return false;
  if (CHANGES_WEIGHT.test(folded) && kgToLose(folded) !== undefined) return true;
  const goal = weightGoalNow(state);
  const figures = [...folded.matchAll(WEIGHT)].map(([figure]) => toKg(Number(figure), state.unit));
  // With a goal of 60 kg, 60.4 is the same weight and 60.5 isn't.
  if (goal && figures.some((kg) => Math.abs(kg - goal.targetKg) < SAME_KG)) return true;
  const last = weightsInOrder(state.bodyweights).at(-1);
  const wished = state.nutritionBody?.goal;
  const kg = kgToWeigh(folded);
  if (kg === undefined || !last) return false;
  // From 80 kg with the wish to gain, 90 counts and 100 doesn't, as 1.25 times 80 is itself left
  // out. With neither wish the answer is false.
  return wished === 'lose' ? kg < last.kg : wished === 'gain' && kg > last.kg && kg < MOST_GAINED * last.kg;
}

const SAME_KG = 0.5;
/** Who weighs 80 and asks for 120 thinks of the bar. */
const MOST_GAINED = 1.25;
const WEIGHT =
  /(?<![\p{N}.:])\p{N}{2,3}(?:\.\p{N}+)?(?![\p{N}:]|\.\p{N}| ?(?:%|min|day|week|month|دقي|يوم|ايام|اسبوع|اسابيع|شهر|شهور))/gu;
const ASKS_WHEN = anyOf(
  /(?<!\p{L})(?:when|how (?:long|soon|many (?:days|weeks|months)))(?!\p{L})/u,
  /(?<!\p{L})(?:امتي|متي|وقتيش|ايمتي|(?:وقت|بعد|في) (?:قد ايه|اد ايه|كام|كم)|(?:كام|كم) (?:يوم|اسبوع|شهر)|(?:فاضل|باقي|ناقص)ي?)(?!\p{L})/u,
);
const CHANGES_WEIGHT =
  /(?<!\p{L})(?:lose|losing|drop|gain|put on|[اهنتبي]{0,2}(?:خس|نزل|خسر|نقص|نحف|زيد|زود))(?!\p{L})/u;
const OF_A_LIFT =
  /(?<!\p{L})(?:lift\p{L}*|bar(?:bell)?|dumbbells?|reps?|sets?|max|[اهبني]?(?:رفع|شيل|ضغط|سحب)\p{L}*|(?:ال)?(?:بار|دمبل|ماكس|عده|عدات))(?!\p{L})/u;
