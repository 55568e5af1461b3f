import type { AppLocale } from '@velmo/contracts';
import { localized } from '@velmo/localisation';
import type { FoodRecord } from '@velmo/nutrition';

type Names = Omit<FoodRecord['names'], 'arEG'> & { readonly arEG?: string | undefined };

/** The name of a food, a portion or a part of a meal; or one of a pair of names. */
export function foodName(named: Names | { readonly names: Names }, locale: AppLocale): string {
  const { ar, arEG, en } = 'names' in named ? named.names : named;
  if (locale === 'en') return en;
  if (locale === 'ar-EG') return arEG ?? ar;
  // Portions and planned meals are named in Egyptian alone; what a user has named is the same in all.
  return arEG === undefined && ar !== en ? localized(ar, en, locale) : ar;
}

/** The names of all that a meal holds. */
export const mealName = (
  { components }: { readonly components: readonly { readonly names: Names }[] },
  locale: AppLocale,
): string => components.map((component) => foodName(component, locale)).join(' + ');
