/*
 * Holds the advice on eating out in Arabic and English: fixed texts, and functions that put a
 * number or a grade into both languages. The functions don't round grams, so pickOf rounds them
 * first; a fraction would show up as it is in the English text.
 */
import { arabicDigits, arabicWholeNumber, type LocalizedText, wholeNumber } from '@velmo/contracts';
import type { GradeLetter } from './food-grade';

export const EATING_OUT_TIPS: readonly LocalizedText[] = Object.freeze([
  { ar: 'اختار مشوي بدل مقلي.', en: 'Choose grilled food instead of fried.' },
  { ar: 'اطلب الصوص والطحينة على جنب.', en: 'Ask for sauces and tahini on the side.' },
  {
    ar: 'زوّد سلطة أو خضار، وقلّل العيش والبطاطس المقلية.',
    en: 'Add a salad or vegetables, and take less bread and fewer fries.',
  },
  {
    ar: 'اشرب مية أو شاي من غير سكر بدل الحاجة الساقعة.',
    en: 'Have water or unsweetened tea instead of soft drinks.',
  },
  {
    ar: 'لو الطبق كبير، كفاية نصه، وخد الباقي معاك.',
    en: 'If the portion is big, eat half and take the other half home.',
  },
]);

/**
 * Goes with a dish that is over the budget while half of it fits, such as 400 kcal when 200 are
 * left.
 */
export const BIG_DISH: LocalizedText = {
  ar: 'كبير: كفاية نص الطبق، أو اقسمه مع حد',
  en: 'Big: half is enough, or share it',
};

export const highProtein = (grams: number): LocalizedText => ({
  ar: `بروتين عالي (${arabicDigits(grams)} جم)`,
  en: `High protein (${grams} g)`,
});

export const fitsTheDay = (kcal: number): LocalizedText => ({
  ar: `على قد الباقي من أكل يومك (${arabicWholeNumber(kcal)} سعرة)`,
  en: `Fits the ${wholeNumber(kcal)} kcal you have left`,
});

export const graded = (grade: GradeLetter): LocalizedText => ({
  ar: `تقييم ${grade}`,
  en: `Grade ${grade}`,
});
