export { allergensNamed } from '../requests/allergen-words';
export { FAVISM_NAMES } from '../requests/allergy-words';
export {
  type AppliedNutritionChanges,
  applyNutritionChanges,
} from '../requests/apply-nutrition-changes';
export { namedDislikes, withoutKnownAvoidance } from '../requests/avoided-preferences';
export { allergensRefused, dislikedIn, longFoodNameAt } from '../requests/disliked-foods';
export { isChurchFast } from '../requests/eating-choices';
export {
  type InterpretedRequest,
  interpretAvoided,
  interpretEater,
  interpretNutritionRequest,
  preferencesTold,
} from '../requests/interpret-nutrition-request';
export { type PantryReading, pantryReplySchema } from '../requests/pantry-reply';
export { MAX_PANTRY_TEXT, parsePantryTextLocal } from '../requests/parse-pantry-text';
export { shortagesIn, withFoodsAlone } from '../requests/refusal-words';
export {
  type FoodPlanTextResolution,
  type ResolvedPantryItem,
  resolveFoodPlanTextIntent,
} from '../requests/resolve-food-plan';
export { statedAllergies } from '../requests/stated-allergies';
export { type StatedCare, statedCare } from '../requests/stated-care';
