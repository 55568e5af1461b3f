import type { AppLocale } from '@velmo/contracts';
import type { FoodRecord, MealEntry } from '@velmo/nutrition';

type Names = Omit<FoodRecord['names'], 'arEG'> & { readonly arEG?: string | undefined };

/** The name of a food, a portion or a part of a meal; or one of a pair of names. Arabic speaks Egyptian where it can. */
export function foodName(named: Names | { readonly names: Names }, locale: AppLocale): string {
  const { ar, arEG = ar, en } = 'names' in named ? named.names : named;
  return locale === 'en' ? en : arEG;
}

export const mealName = ({ components }: Pick<MealEntry, 'components'>, locale: AppLocale): string =>
  components.map((component) => foodName(component, locale)).join(' + ');
