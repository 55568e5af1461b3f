import type { NutritionPreferences } from '@velmo/contracts';
import { DIET_EXCLUDED_GROUPS, EXAMPLE_FOOD_PATTERNS, type ExampleFoodGroup } from './example-foods';

type Language = 'ar' | 'en';

/** A budget's example day without what the user can't or won't eat. */
export function tierDescriptionFor(
  description: string,
  language: Language,
  { allergies, diet }: Pick<NutritionPreferences, 'allergies' | 'diet'>,
): string {
  const groups = [...new Set([...allergies.filter(isGroup), ...(DIET_EXCLUDED_GROUPS[diet] ?? [])])];
  if (groups.length === 0 || description === '') return description;
  const isLeftOut = (food: string) =>
    groups.some((group) => EXAMPLE_FOOD_PATTERNS[group][language].test(food));
  const sentences = description.split(/(?<=[.!؟])\s+/);
  const kept = sentences.map((sentence) => sentenceWithout(sentence, language, isLeftOut));
  if (kept.every((sentence, index) => sentence === sentences[index])) return description;
  return [...kept.filter((sentence) => sentence !== ''), LEFT_OUT_NOTE[language]].join(' ');
}

const isGroup = (id: string): id is ExampleFoodGroup => Object.hasOwn(EXAMPLE_FOOD_PATTERNS, id);

/** Empty where none of its foods is left. */
function sentenceWithout(sentence: string, language: Language, isLeftOut: (food: string) => boolean): string {
  const colon = sentence.indexOf(':');
  const heading = sentence.slice(0, colon + 1);
  const body = sentence.slice(colon + 1).trim();
  const mark = /[.!؟]$/.exec(body)?.[0] ?? '';
  const foods = body.slice(0, body.length - mark.length).split(language === 'ar' ? /،\s*/ : /,\s+/);
  const kept = foods.filter((food) => !isLeftOut(food));
  if (kept.length === foods.length) return sentence;
  if (kept.length === 0) return '';
  return `${heading && `${heading} `}${kept.join(language === 'ar' ? '، ' : ', ')}${mark}`;
}

const LEFT_OUT_NOTE: Readonly<Record<Language, string>> = Object.freeze({
  ar: 'الأكلات اللي مش مناسبة لحساسيتك أو نظام أكلك اتشالت من المثال، وخطتك بتحط بدايلها.',
  en: "This example leaves out foods you're allergic to or that don't fit your diet; your plan has others in their place.",
});
