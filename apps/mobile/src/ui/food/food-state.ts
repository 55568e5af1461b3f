/*
 * Puts the state in which a food is weighed into words, and adds it to a text where `isStateTold`
 * finds it worth telling. The record type of `LABELS` demands a label for each state.
 */
import type { AppLocale, LocalizedText } from '@velmo/contracts';
import { localized } from '@velmo/localisation';
import { databaseFood, type FoodState, isStateTold } from '@velmo/nutrition';

const LABELS: Readonly<Record<FoodState, LocalizedText>> = {
  raw: { ar: 'ني، موزون قبل الطبخ', en: 'Raw: weighed before cooking' },
  cooked: { ar: 'مطبوخ، موزون بعد الطبخ', en: 'Cooked: weighed after cooking' },
  drained: { ar: 'متصفّي', en: 'Drained' },
  dry: { ar: 'جاف', en: 'Dry' },
  as_sold: { ar: 'زي ما بيتباع', en: 'As sold' },
};

export const foodStateLabel = (state: FoodState, locale: AppLocale): string =>
  localized(LABELS[state].ar, LABELS[state].en, locale);

type Weighed = { readonly id: string; readonly state: FoodState };

/** What is said of a food, and in what state it is weighed where that could be another. */
export function withFoodState(said: string, { id, state }: Weighed, locale: AppLocale): string {
  // The state comes from the caller, but `meta` is looked up by id. An id that isn't in the
  // database leaves `meta` undefined.
  const isTold = isStateTold({ state, meta: databaseFood(id)?.meta });
  return isTold ? `${said} · ${foodStateLabel(state, locale)}` : said;
}
