import type { AppLocale } from '@velmo/contracts';
import { databaseFood, type FoodState, isStateTold } from '@velmo/nutrition';

const LABELS: Readonly<Record<FoodState, Readonly<Record<AppLocale, string>>>> = {
  raw: {
    'ar-EG': 'ني، موزون قبل الطبخ',
    ar: 'ني، موزون قبل الطبخ',
    en: 'Raw: weighed before cooking',
  },
  cooked: {
    'ar-EG': 'مطبوخ، موزون بعد الطبخ',
    ar: 'مطبوخ، موزون بعد الطبخ',
    en: 'Cooked: weighed after cooking',
  },
  drained: { 'ar-EG': 'متصفّي', ar: 'مصفّى', en: 'Drained' },
  dry: { 'ar-EG': 'جاف', ar: 'جاف', en: 'Dry' },
  as_sold: { 'ar-EG': 'زي ما بيتباع', ar: 'زي ما بيتباع', en: 'As sold' },
};

export const foodStateLabel = (state: FoodState, locale: AppLocale): string => LABELS[state][locale];

type Weighed = { readonly id: string; readonly state: FoodState };

/** What is said of a food, and in what state it is weighed where that could be another. */
export function withFoodState(said: string, { id, state }: Weighed, locale: AppLocale): string {
  const isTold = isStateTold({ state, meta: databaseFood(id)?.meta });
  return isTold ? `${said} · ${foodStateLabel(state, locale)}` : said;
}
