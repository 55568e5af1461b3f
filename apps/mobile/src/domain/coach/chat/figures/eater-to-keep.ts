import type { CoachAction } from '@velmo/contracts';
import { applyNutritionChanges, interpretEater, statedAllergies } from '@velmo/nutrition';
import { nutritionPrefs } from '../../../nutrition/preferences';
import { asReading } from '../actions/food-requests';
import { actionSetOf } from '../actions/interpret-action-requests';
import type { Heard } from '../answers/heard';
import { clauseSpans } from '../clauses';
import { foldMessage } from '../fold-message';
import { HAS_NO_ALLERGY } from '../heard/subjects/food';
import type { CoachReview } from '../review';
import { isOfOthersOrPast } from '../telling';
import { asRead, REFUSES, tellsOfAnother } from './eater-told';
import { IF_SO, tellsOwnDiet } from './told-diet';

/**
 * The diet and the allergies that a message tells of its writer, as a change that keeps them: without what is known already,
 * or would be kept by the changes that it asks for. Undefined where nothing is left.
 */
export function eaterToKeep(
  { state, now, typed, question }: Pick<Heard, 'state' | 'now' | 'typed' | 'question'>,
  asked: readonly CoachAction[] = [],
): NonNullable<CoachReview['actions']> | undefined {
  // A part of a message is answered for whom the whole tells of, and keeps nothing itself.
  if (!state.nutritionEnabled || question.toldIn !== undefined) return undefined;
  const folded = foldMessage(typed);
  if (tellsOfAnother(folded) || HAS_NO_ALLERGY.test(folded)) return undefined;
  const isOwn = clauseSpans(folded).some(
    ({ text }) =>
      (statedAllergies(text).named !== '' || REFUSES.test(text)) &&
      !IF_SO.test(text) &&
      !isOfOthersOrPast(text),
  );
  if (!isOwn && !tellsOwnDiet(folded)) return undefined;
  const changes = asked.flatMap((action) => (action.kind === 'nutrition' ? action.changes : []));
  const { prefs } = applyNutritionChanges(nutritionPrefs(state, now), undefined, changes, now);
  const told = asReading(interpretEater(asRead(typed), prefs));
  return told && (actionSetOf([told]) ?? undefined);
}
