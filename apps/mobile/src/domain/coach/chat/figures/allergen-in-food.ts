import type { Allergen, LocalizedText } from '@velmo/contracts';
import { inSentence } from '@velmo/exercise-catalog';
import {
  ALLERGEN_NAMES,
  allergensNamed,
  dietEvidence,
  type FoodRecord,
  isOfLupin,
  statedAllergies,
} from '@velmo/nutrition';
import type { AppState } from '../../../../state/app-state';
import { nutritionPrefs } from '../../../nutrition/preferences';
import { filledText } from '../../lines/filled-text';
import { without } from '../phrases';
import { wantsAnswer } from '../questions';
import { joinTexts } from '../reading';
import { asksOfWhey, foodAlone, longsForFood, nameOf } from './food-facts';

/** "Is there milk in falafel?", "العيش فيه بيض؟": whether it is among what the food is made of. */
export function allergenInFood(state: AppState, question: string, now: string): LocalizedText | undefined {
  const [, asked = '', dish = ''] = IS_IN.exec(question) ?? [];
  const [, whole = '', part = ''] = asked ? [] : (HAS.exec(question) ?? []);
  const allergens = allergensNamed(asked || part);
  const food = allergens.length > 0 ? foodAlone(state, dish || whole, now) : undefined;
  return food && allergensOf(state, food, allergens, asked || part, now);
}

/** "Can I eat pad thai with my peanut allergy?" */
export function foodWithAllergy(state: AppState, question: string, now: string): LocalizedText | undefined {
  const { allergens, named, beside } = statedAllergies(question);
  // Both have answers of their own.
  if (OF_GLUTEN.test(question) || asksOfWhey(question)) return undefined;
  const food =
    allergens.length > 0 && (wantsAnswer(beside) || longsForFood(beside))
      ? foodAlone(state, without(beside, OF_ALLERGY), now)
      : undefined;
  if (!food) return undefined;
  return allergensOf(state, food, allergens, named, now);
}
const OF_GLUTEN = /gluten|co?eliac|[جغق]لوتين|سيلياك/;
const OF_ALLERGY =
  /(?<!\p{L})(?:i|i'?m|am|have|with|my|an?|the|if|got|some(?:one|body)|any(?:one|body)|people|who|has|حد|شخص|واحد|اللي|عنده|عندها|ياكل|عندي|معايا|مع|لو|وانا)(?!\p{L})/u;

function allergensOf(
  state: AppState,
  food: FoodRecord,
  allergens: readonly Allergen[],
  asked: string,
  now: string,
): LocalizedText {
  const own = nutritionPrefs(state, now).allergies;
  const isGluten = (allergen: Allergen) => allergen === 'wheat' && GLUTEN.test(asked);
  const answerFor = (allergen: Allergen): LocalizedText => {
    if (allergen === 'peanut' && isOfLupin(food)) return IS_ALIKE;
    const status = isGluten(allergen) ? glutenIn(food) : (food.allergens[allergen] ?? 'unknown');
    if (status === 'contains') return own.includes(allergen) ? HAS_YOURS : IT_HAS;
    return status === 'absent' ? USUALLY_NOT : IT_MAY;
  };
  const answers = [...new Set(allergens.map(answerFor))];
  return joinTexts(
    answers.map((told) => {
      const names = allergens
        .filter((allergen) => answerFor(allergen) === told)
        .map((allergen) => (isGluten(allergen) ? GLUTEN_NAME : inSentence(ALLERGEN_NAMES[allergen])));
      return filledText(told, {
        food: nameOf(state, food),
        allergen: joinTexts(names, told === IT_HAS || told === HAS_YOURS ? AND : OR),
      });
    }),
  );
}
const AND: LocalizedText = { ar: ' و', en: ' and ' };
const OR: LocalizedText = { ar: ' أو ', en: ' or ' };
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
const HAS_YOURS: LocalizedText = {
  ar: '{food}: مش ليك، فيه {allergen}.',
  en: '{food}: not for you, it has {allergen} in it.',
};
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
