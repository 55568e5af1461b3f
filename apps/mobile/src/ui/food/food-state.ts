import type { AppLocale, LocalizedText } from '@velmo/contracts';
import { localized } from '@velmo/localisation';
import { databaseFood, type FoodState, isStateTold } from '@velmo/nutrition';

const LABELS: Readonly<Partial<Record<FoodState, LocalizedText>>> = {
  raw: { ar: 'ني، موزون قبل الطبخ', en: 'Raw: weighed before cooking' },
  cooked: { ar: 'مطبوخ، موزون بعد الطبخ', en: 'Cooked: weighed after cooking' },
  drained: { ar: 'متصفّي', en: 'Drained' },
  dry: { ar: 'جاف', en: 'Dry' },
};

type Weighed = { readonly id: string; readonly state: FoodState };

/** What is said of a food, and in what state it is weighed where that could be another. */
export function withFoodState(said: string, { id, state }: Weighed, locale: AppLocale): string {
  const label = isStateTold({ state, meta: databaseFood(id)?.meta }) && LABELS[state];
  return label ? `${said} · ${localized(label.ar, label.en, locale)}` : said;
}
