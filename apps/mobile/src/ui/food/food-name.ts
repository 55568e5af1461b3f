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

/** The names of all that a meal holds: "Tea + Sugar", though the tea is listed as one without. */
export const mealName = (
  { components }: { readonly components: readonly { readonly names: Names }[] },
  locale: AppLocale,
): string =>
  components
    .map((component, index) => {
      const name = foodName(component, locale);
      return SUGAR.test(components[index + 1]?.names.en ?? '') ? name.replace(SUGARLESS, '') : name;
    })
    .join(' + ');

const SUGAR = /^(?:brown |icing )?sugar$/i;
const SUGARLESS = /,? (?:without|no|من غير|بدون|بلا) (?:sugar|سكر)$/;
