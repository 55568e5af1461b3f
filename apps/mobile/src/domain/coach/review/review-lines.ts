import type { LocalizedText } from '@velmo/contracts';
import { muscleText } from '@velmo/exercise-catalog';
import { asWritten, textList } from '@velmo/training-engine';
import { filledText } from '../lines/filled-text';
import { namesOfLifts } from '../lines/names-of-lifts';
import type { WeekFigures } from './week-figures';

/** The week in a few sentences, the news first. */
export function reviewLines(figures: WeekFigures): LocalizedText[] {
  const { sessions, goal, workoutsLeft, hasMissed, improving, stalled, belowTarget, protein } = figures;
  const lines = [headline(figures)];
  if (!figures.hasTrained) lines.push(figures.isFirstDay ? NEW_WEEK : NO_WORKOUT);
  if (improving.length > 0) lines.push(filledText(GETTING_STRONGER, { names: namesOfLifts(improving) }));
  if (stalled.length > 0) lines.push(filledText(STALLED, { names: namesOfLifts(stalled) }));
  if (belowTarget.length > 0) {
    const isOfAbs = belowTarget.some(({ muscleId }) => muscleId === 'abs');
    const list = textList(belowTarget.map(setsOfTarget));
    lines.push(filledText(isOfAbs ? FEW_SETS_OF_ABS : FEW_SETS, { list }));
  }
  if (protein) {
    const { average, target, days } = protein;
    lines.push(filledText(PROTEIN, { average, target, days }));
  }
  const isFull = sessions >= goal && workoutsLeft === 0 && !hasMissed;
  if (isFull && stalled.length === 0) lines.push(FULL_WEEK);
  return lines;
}

const headline = ({ sessions, goal, workingSets, cardioMinutes, records }: WeekFigures): LocalizedText =>
  filledText(HEADLINE, {
    week: filledText(sessions > goal ? ABOVE_GOAL : goal === 1 ? OF_ONE : OF_GOAL, { days: sessions, goal }),
    // Who only ran is told of that, and of no sets that they haven't done.
    sets:
      cardioMinutes > 0 && workingSets === 0
        ? asWritten('')
        : filledText(setsText(workingSets), { workingSets }),
    cardio: cardioMinutes > 0 ? filledText(CARDIO, { cardioMinutes }) : asWritten(''),
    part: records > 0 ? filledText(records === 1 ? ONE_RECORD : RECORDS, { records }) : asWritten(''),
  });

function setsOfTarget({ muscleId, sets, target }: WeekFigures['belowTarget'][number]): LocalizedText {
  const muscle = muscleText(muscleId);
  // Arabic would turn a fraction round.
  return filledText(
    { ar: '{muscle} {sets} من {target}', en: '{muscle} {sets}/{target}' },
    { muscle, sets, target },
  );
}

const HEADLINE: LocalizedText = {
  ar: 'تمارين الأسبوع ده: {week}{sets}{cardio}{part}.',
  en: 'This week: {week}{sets}{cardio}{part}.',
};
const setsText = (count: number): LocalizedText => ({
  ar: ' · مجموعات أساسية: {workingSets}',
  en: count === 1 ? ' · 1 working set' : ' · working sets: {workingSets}',
});
const OF_GOAL: LocalizedText = { ar: '{days} من {goal}', en: '{days} of {goal} workouts' };
const OF_ONE: LocalizedText = { ar: '{days} من {goal}', en: '{days} of 1 workout' };
const ABOVE_GOAL: LocalizedText = { ar: '{days}', en: '{days} workouts' };
const CARDIO: LocalizedText = { ar: ' · كارديو: {cardioMinutes} د', en: ' · {cardioMinutes} min of cardio' };
const RECORDS: LocalizedText = { ar: ' · أرقام شخصية جديدة: {records}', en: ' · new records: {records}' };
const ONE_RECORD: LocalizedText = { ar: ' · رقم شخصي جديد', en: ' · 1 new record' };
const NO_WORKOUT: LocalizedText = {
  ar: 'لسه مفيش تمرين الأسبوع ده. عادي، ومش هتبدأ من الصفر.',
  en: "No workout yet this week. That's fine: you won't start from zero.",
};
const NEW_WEEK: LocalizedText = {
  ar: 'أسبوع جديد، وكل تمارينه لسه قدامك.',
  en: 'A new week, with all its workouts still ahead.',
};
export const GETTING_STRONGER: LocalizedText = { ar: 'بيتحسّن: {names}.', en: 'Getting stronger: {names}.' };
const STALLED: LocalizedText = { ar: 'ثابت أو نازل: {names}.', en: 'Stalled or going down: {names}.' };
const FEW_SETS: LocalizedText = {
  ar: 'عضلات محتاجة مجموعات أكتر (متوسط ٣ أسابيع): {list}.',
  en: 'Needs more sets (3-week average): {list}.',
};
/** Who does planks each week wonders where they are. */
const FEW_SETS_OF_ABS: LocalizedText = {
  ar: 'عضلات محتاجة مجموعات أكتر (متوسط ٣ أسابيع): {list}. تمارين الثبات، زي البلانك، مش محسوبة.',
  en: "Needs more sets (3-week average): {list}. Holds such as planks aren't counted.",
};
const PROTEIN: LocalizedText = {
  ar: 'البروتين: متوسط {average} من {target} جم (الأيام اللي كل أكلك فيها متسجّل: {days}).',
  en: 'Protein: {average} of {target} g a day on average (days with all food logged: {days}).',
};
const FULL_WEEK: LocalizedText = { ar: 'أسبوع كامل. كمّل كده!', en: 'A full week. Keep it up!' };
