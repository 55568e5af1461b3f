/*
 * Explains where today's calorie target comes from, with the day's food figures ahead of the
 * explanation.
 */
import { type LocalizedText, localDay } from '@velmo/contracts';
import type { AppState } from '../../../../state/app-state';
import { targetWhy } from '../../../nutrition/targets/target-why';
import { targetSourceLine } from '../../../nutrition/targets/target-why-texts';
import { joinTexts } from '../reading';
import { foodToday } from './food-figures';

export const TARGET_WORKED_OUT: LocalizedText = {
  ar: 'سعراتك محسوبة من سنك وطولك ووزنك وحركتك، وأقل شوية لو هدفك تخس. ومش بتنزل تحت الحد الآمن.',
  en: 'I calculate your calories from your age, height, weight and how much you move. You get a little less if you want to lose weight, and never less than is safe.',
};

/** Today's target and whose number it is; undefined where the user sees no such figures. */
export function targetOrigin(state: AppState, question: string, now: string): LocalizedText | undefined {
  if (!state.nutritionEnabled) return undefined;
  // The day is the user's own: at 23:30 UTC, a timezone two hours ahead is already on the next
  // date.
  const why = targetWhy(state, localDay(now, state.timezone), now);
  // targetSourceLine gives one language per call, chosen by the function passed in, hence the two
  // calls.
  const source =
    why.kind === 'smart'
      ? TARGET_WORKED_OUT
      : { ar: targetSourceLine(why, (ar) => ar), en: targetSourceLine(why, (_, en) => en) };
  // If foodToday gives nothing, the empty list vanishes in flat() and the source stands alone.
  return joinTexts([foodToday(state, question, now) ?? [], source].flat());
}
