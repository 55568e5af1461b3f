import type { AppLocale } from '@velmo/contracts';
import type { FoodRecord } from '@velmo/nutrition';

type Names = Omit<FoodRecord['names'], 'arEG'> & { readonly arEG?: string | undefined };

/** The name of a food, a portion or a part of a meal; or one of a pair of names. */
export function foodName(named: Names | { readonly names: Names }, locale: AppLocale): string {
  const { ar, arEG = ar, en } = 'names' in named ? named.names : named;
  return { ar, 'ar-EG': arEG, en }[locale];
}

/** The names of all that a meal holds. */
export const mealName = (
  { components }: { readonly components: readonly { readonly names: Names }[] },
  locale: AppLocale,
): string => components.map((component) => foodName(component, locale)).join(' + ');
