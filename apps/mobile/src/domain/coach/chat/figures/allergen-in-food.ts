import type { Allergen, LocalizedText } from '@velmo/contracts';
import { inSentence } from '@velmo/exercise-catalog';
import { ALLERGEN_NAMES, allergensNamed, dietEvidence, type FoodRecord, isOfLupin } from '@velmo/nutrition';
import type { AppState } from '../../../../state/app-state';
import { filledText } from '../../lines/filled-text';
import { joinTexts } from '../reading';
import { foodAlone, nameOf } from './food-facts';

/** "Is there milk in falafel?", "العيش فيه بيض؟": whether it is among what the food is made of. */
export function allergenInFood(state: AppState, question: string, now: string): LocalizedText | undefined {
  const [, asked = '', dish = ''] = IS_IN.exec(question) ?? [];
  const [, whole = '', part = ''] = asked ? [] : (HAS.exec(question) ?? []);
  const allergens = allergensNamed(asked || part);
  const food = allergens.length > 0 ? foodAlone(state, dish || whole, now) : undefined;
  if (!food) return undefined;
  const isOfGluten = GLUTEN.test(asked || part);
  const told = allergens.map((allergen: Allergen) => {
    if (allergen === 'peanut' && isOfLupin(food)) return filledText(IS_ALIKE, { food: nameOf(state, food) });
    const status = isOfGluten ? glutenIn(food) : (food.allergens[allergen] ?? 'unknown');
    return filledText(status === 'contains' ? IT_HAS : status === 'absent' ? USUALLY_NOT : IT_MAY, {
      food: nameOf(state, food),
      allergen: isOfGluten ? GLUTEN_NAME : inSentence(ALLERGEN_NAMES[allergen]),
    });
  });
  return joinTexts(told);
}
const GLUTEN = /gluten|[جغق]لوتين/;
const GLUTEN_NAME: LocalizedText = { ar: 'جلوتين', en: 'gluten' };

/** Barley and rye have no wheat in them, but gluten. */
function glutenIn(food: FoodRecord): 'contains' | 'absent' | 'unknown' {
  if (food.allergens.wheat === 'contains' || dietEvidence(food).gluten) return 'contains';
  return food.dietaryTags.includes('gluten_free') ? 'absent' : 'unknown';
}
const IS_IN =
  /^(?:(?:is|are) there (?:any )?|(?:في|فيه|هل (?:في|فيه|يوجد)) )(.{2,25}?) (?:in|في|ف) (?:the |a )?(.{2,30}?)[\s؟?]*$/u;
/** "I can't have milk" asks about no dish. */
const HAS =
  /^(?:(?:does|do|هل) )?(?:the |a )?(?!(?:i|we|you|he|she|they|my \p{L}+) )(.{2,30}?) (?:have|has|contains?|فيه|فيها|بيكون فيه|يحتوي علي) (?:any )?(.{2,25}?)(?: in it)?[\s؟?]*$/u;

const IT_HAS: LocalizedText = { ar: '{food}: فيه {allergen}.', en: '{food}: has {allergen} in it.' };
const IT_MAY: LocalizedText = {
  ar: '{food}: ممكن يكون فيه {allergen}، وده بيختلف من مكان لمكان. اقرا المكونات أو اسأل اللي عمله.',
  en: '{food}: may have {allergen} in it, depending on who made it. Read the ingredients, or ask.',
};
const IS_ALIKE: LocalizedText = {
  ar: '{food}: مفيهوش فول سوداني، بس كتير من اللي عندهم حساسية منه بيتعبوا من الترمس كمان. لو دي حساسيتك، بلاش منه.',
  en: '{food}: no peanuts, but lupin sets off many peanut allergies. If you have one, leave it out.',
};
const USUALLY_NOT: LocalizedText = {
  ar: '{food}: في العادي من غير {allergen}. لو عندك حساسية، اقرا المكونات أو اسأل اللي عمله.',
  en: '{food}: usually made without {allergen}. If you are allergic, read the ingredients, or ask.',
};
