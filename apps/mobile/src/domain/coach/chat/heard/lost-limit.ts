/*
 * Catches a result that would pass over a limit in the message, and answers with a place in the
 * app or with TOLD_THEN instead. What touches today is compared with the days named, then each
 * limit is tied to the wish before it and checked against what the result would change. Undefined
 * means that no limit was found lost and the result can stand.
 */
import { dayOrUtcDay, type LocalizedText, weekdayOf } from '@velmo/contracts';
import { normalizeSearch } from '@velmo/exercise-catalog';
import { daysIn } from '../actions/weekday-requests';
import type { CoachLocalResult } from '../local-result';
import { foundAt, IN_ORDER, placeWith } from '../readers/app-places';
import type { Message } from '../reading';
import { likeliestWish } from '../wishes/likeliest-wish';
import { saidBy, WEEKDAYS } from './account';
import { type Limit, limitsIn } from './limits';
import { piecesIn } from './parts';
import { MEALS_ALL_DAYS, ONE_BY_ONE } from './too-wide';
import { TOLD_THEN } from './understand';
import type { Done } from './wish';
import { subjectOf } from './wishes';

/** Where what was wished for can be done within its limit, which a change for good would pass over: "less bread, but only at dinner". */
export function withinLimit(result: CoachLocalResult, { text, now, profile }: Message): Done | undefined {
  // Reckoned with the user's timezone, as it is compared with the weekdays that they name.
  const today = weekdayOf(dayOrUtcDay(now, profile.timezone));
  // Has to come before the search below: a result that only touches today is not lasting, so
  // isHeld would let it through.
  if (tellsOfToday(result) && limitsIn(text).some((limit) => isOfOtherDay(limit, text, today)))
    return TOLD_THEN;
  // Limits come in the order of the text, so the earliest one lost decides which line is shown.
  const lost = limitsIn(text).find((limit) => isOfChange(limit, text, result) && !isHeld(limit, result));
  if (!lost) return undefined;
  const isOfFood = changesFood(result);
  const place = placeWith(isOfFood ? 'foodPlan' : 'routines');
  const line = isOfFood
    ? lost.kind === 'days'
      ? MEALS_ALL_DAYS
      : ALL_MEALS
    : lost.kind === 'days'
      ? IN_ORDER
      : ONE_BY_ONE;
  return place && foundAt(place, line);
}

/** "My match is on Friday" limits nothing, and "no time in the mornings" no meals. */
function isOfChange({ start }: Limit, text: string, result: CoachLocalResult): boolean {
  // Only the last piece before the limit counts as its wish. If none stands there, the subject is
  // undefined, which equals neither "food" nor "training", and the limit is ignored.
  const before = piecesIn(text.slice(0, start)).at(-1);
  const subject = before && subjectOf(likeliestWish(before.text).wish);
  return subject === (changesFood(result) ? 'food' : 'training');
}

/** "No legs on Thursday" leaves today's workout alone. */
const isOfOtherDay = ({ kind, text, start }: Limit, whole: string, today: number): boolean =>
  kind === 'days' &&
  daysIn(text).length > 0 &&
  !daysIn(text).includes(today) &&
  OF_A_WORKOUT.test(likeliestWish(piecesIn(whole.slice(0, start)).at(-1)?.text ?? '').wish);
/**
 * Wishes about a single workout. The lookahead takes a wish with something like a colon behind the
 * name, but no longer word.
 */
const OF_A_WORKOUT = /^(?:nomuscletoday|lessmuscle|tired|allhard|lightload|sore)(?!\w)/;
const tellsOfToday = ({ hints }: CoachLocalResult): boolean =>
  hints.sessionDay !== 'tomorrow' && ((hints.todaySoreness ?? []).length > 0 || hints.todayEnergy !== null);

/**
 * Whether the result already keeps within the limit, judged by the kind of limit and the fields
 * that would change.
 */
function isHeld({ kind }: Limit, result: CoachLocalResult): boolean {
  const { proposal, settings, actions, swap, end } = result;
  const formula = Object.keys(proposal?.patch.trainingFormula ?? {});
  const adjusted = proposal?.patch.programAdjustments?.add ?? [];
  const isLasting =
    formula.length + adjusted.length > 0 ||
    settings ||
    swap ||
    actions?.actions.some((action) => action.kind === 'exercises' || action.kind === 'nutrition');
  // What changes nothing lasting, or has an end of its own, does not go on for good and so loses
  // no limit.
  if (!isLasting || end !== undefined) return true;
  if (kind === 'days') return WEEKDAYS.test(normalizeSearch(saidBy(result)));
  // A rest time set as isolationRestSeconds holds "only for isolation"; a formula whose fields all
  // apply to every lift does not.
  if (kind === 'lifts')
    return formula.length === 0 || formula.some((field) => /^(?:compound|isolation|main)/.test(field));
  // For the other kinds only food can be lost: a dislike, or a formula or preference without
  // mealsPerDay or snacks. Without a nutrition action this is true, and the limit counts as held.
  return !actions?.actions.some(
    (action) =>
      action.kind === 'nutrition' &&
      action.changes.some(
        (change) =>
          change.field === 'dislike' ||
          ((change.field === 'formula' || change.field === 'preferences') &&
            !('mealsPerDay' in change.value || 'snacks' in change.value)),
      ),
  );
}

const changesFood = ({ actions }: CoachLocalResult): boolean =>
  actions?.actions.some(({ kind }) => kind === 'nutrition') === true;

/**
 * Said for every lost limit on food except one of days, which has its own line.
 */
const ALL_MEALS: LocalizedText = {
  ar: 'ده بيمشي على كل وجباتك، مش على وجبة واحدة. لو عايز تغيّر وجبة واحدة، بدّلها من هنا: {path}.',
  en: 'This goes for all your meals, not for just one. To swap a single meal, go here: {path}.',
};
