import type { AppLocale } from '@velmo/contracts';
import type { FoodState } from '@velmo/nutrition';

const LABELS: Readonly<Record<FoodState, Readonly<Record<AppLocale, string>>>> = {
  raw: {
    'ar-EG': 'ني، موزون قبل الطبخ',
    ar: 'نيء، موزون قبل الطبخ',
    en: 'Raw: weighed before cooking',
  },
  cooked: {
    'ar-EG': 'مطبوخ، موزون بعد الطبخ',
    ar: 'مطبوخ، موزون بعد الطبخ',
    en: 'Cooked: weighed after cooking',
  },
  drained: { 'ar-EG': 'متصفّي', ar: 'مصفّى', en: 'Drained' },
  dry: { 'ar-EG': 'جاف', ar: 'جاف', en: 'Dry' },
  as_sold: { 'ar-EG': 'زي ما بيتباع', ar: 'كما يُباع', en: 'As sold' },
};

/** In what state a food is weighed. */
export const foodStateLabel = (state: FoodState, locale: AppLocale): string => LABELS[state][locale];
