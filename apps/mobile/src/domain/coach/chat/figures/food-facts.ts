import type { LocalizedText } from '@velmo/contracts';
import { defaultServingGrams, searchFoodsV2 } from '@velmo/nutrition';
import type { AppState } from '../../../../state/app-state';
import { appFoods } from '../../../nutrition/foods/app-foods';
import { nutritionPrefs } from '../../../nutrition/preferences';
import { filledText } from '../../lines/filled-text';
import { anyOf, without } from '../phrases';

/** What a question for a food's calories says beside the food. */
const ASKING = anyOf(
  /(?<!\p{L})(?:how (?:many|much)|what(?:'?s| is| are)?|are|is|there|does|do|have|has|in|of|a|an|the|one|per|plate|bowl|cup|piece|glass|slice|serving|roughly|about|approx\p{L}*|calories|calorie|cals?|kcals?|protein|carbs?|fats?|grams?|g|tell me|pls|please|i|just|ate|had|drank|eaten|that|this|big|large|small|many)(?!\p{L})/u,
  /(?<!\p{L})(?:هو|كام|كم|قديش|قداش|شحال|قد ايه|ايه|فيه|فيها|فيهم|في|ف|من|بي|ب?(?:طبق|صحن)|كوبايه|كوب|حته|حبه|رغيف|وجبه|الواحده?|واحده?|(?:ال)?سعر\p{L}*|(?:ال)?حراريه?|كالوري\p{L}*|(?:ال)?بروتين\p{L}*|كارب|دهون|جرام|غرام\p{L}*|تقريبا|عندك|يا|كابتن|كوتش|لو سمحت|ا?كلت|شربت|ده|دي|كبيره?|صغيره?)(?!\p{L})/u,
);
const SURE = 1.2;

/** What a food holds that is asked about; undefined where none is surely meant, or where the user sees no such figures. */
export function foodFacts(state: AppState, question: string, now: string): LocalizedText | undefined {
  const words = without(question, ASKING)
    .replace(/[؟?!.,،]/g, ' ')
    .replace(/(?<!\p{L})ال(?=\p{L}{2})/gu, '')
    .trim();
  if (!state.nutritionEnabled || words === '') return undefined;
  const [hit] = searchFoodsV2(words, appFoods(state), {
    country: nutritionPrefs(state, now).country,
    limit: 1,
  });
  if (!hit || hit.score < SURE) return undefined;
  const { names, nutrientsPer100g } = hit.food;
  const { energyKcal, proteinG } = nutrientsPer100g;
  if (energyKcal === null || proteinG === null) return undefined;
  const grams = defaultServingGrams(hit.food);
  return filledText(FACTS, {
    food: { ar: names.arEG ?? names.ar, en: names.en },
    grams,
    energyKcal: (energyKcal * grams) / 100,
    proteinG: (proteinG * grams) / 100,
  });
}

const FACTS: LocalizedText = {
  ar: '{food}: الحصة حوالي {grams} جم، وفيها {energyKcal} سعرة و{proteinG} جم بروتين.',
  en: '{food}: a serving of about {grams} g has {energyKcal} kcal and {proteinG} g of protein.',
};
