import { type LocalizedText, localDay } from '@velmo/contracts';
import type { AppState } from '../../../state/app-state';
import { weightsInOrder } from '../../body/bodyweight';
import { filledText } from '../../coach/filled-text';
import { loadText } from '../load-words';
import { isWithin, type Period } from './period';

type Weighed = Pick<AppState, 'bodyweights' | 'weightGoal' | 'unit' | 'timezone'>;

export function weightChangeIn({ bodyweights, unit, timezone }: Weighed, period: Period): LocalizedText {
  const weights = weightsInOrder(bodyweights);
  const within = weights.filter(({ date }) => isWithin(localDay(date, timezone), period));
  const last = within.at(-1);
  // What the scales showed before the time began is where it began.
  const first = weights.findLast(({ date }) => localDay(date, timezone) < (period.from ?? '')) ?? within[0];
  if (!last || !first || first === last) return TWO_WEIGHTS;
  return filledText(WEIGHT_WENT, {
    period: period.name,
    from: loadText(first.kg, unit),
    to: loadText(last.kg, unit),
  });
}

export function lastWeight({ bodyweights, unit }: Weighed): LocalizedText {
  const last = weightsInOrder(bodyweights).at(-1);
  return last ? filledText(LAST_WEIGHT, { load: loadText(last.kg, unit) }) : NO_WEIGHT;
}

/** How far the last weight is from the one aimed at. */
export function distanceToGoal({ bodyweights, weightGoal, unit }: Weighed): LocalizedText {
  const last = weightsInOrder(bodyweights).at(-1);
  if (!weightGoal) return NO_GOAL;
  if (!last) return NO_WEIGHT;
  const { targetKg, startKg } = weightGoal;
  const leftKg = (targetKg - last.kg) * Math.sign(targetKg - startKg);
  const goal = loadText(targetKg, unit);
  if (leftKg <= 0) return filledText(REACHED, { goal });
  return filledText(LEFT, { goal, last: loadText(last.kg, unit), left: loadText(leftKg, unit) });
}

const WEIGHT_WENT: LocalizedText = {
  ar: '{period}: وزنك من {from} لـ{to}.',
  en: '{period}: your weight went from {from} to {to}.',
};
const TWO_WEIGHTS: LocalizedText = {
  ar: 'محتاجين وزنين على الأقل عشان نقارن. سجّل وزنك من: الرئيسية ← كل الأدوات ← الوزن.',
  en: 'We need at least two weights to compare. Log yours here: Home → All tools → Weight.',
};
const LAST_WEIGHT: LocalizedText = {
  ar: 'آخر وزن سجّلته: {load}.',
  en: 'The last weight you logged: {load}.',
};
const NO_WEIGHT: LocalizedText = {
  ar: 'لسه مفيش وزن متسجّل. سجّله من: الرئيسية ← كل الأدوات ← الوزن.',
  en: 'No weight logged yet. Log it here: Home → All tools → Weight.',
};
const LEFT: LocalizedText = {
  ar: 'هدفك {goal}، وآخر وزن {last}. فاضل {left}.',
  en: 'Your goal is {goal}, your last weight {last}: {left} to go.',
};
const REACHED: LocalizedText = {
  ar: 'وصلت لهدفك: {goal}. عاش!',
  en: 'You reached your goal: {goal}. Well done!',
};
const NO_GOAL: LocalizedText = {
  ar: 'لسه مفيش هدف للوزن. حطّه من: الرئيسية ← كل الأدوات ← الوزن.',
  en: 'No weight goal yet. Set one here: Home → All tools → Weight.',
};
