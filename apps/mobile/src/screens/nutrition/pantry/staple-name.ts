import type { AppLocale, LocalizedText } from '@velmo/contracts';
import { foodName } from '../../../ui/food/food-name';

/** The name of a staple, or of a plate of several, without what stands in brackets: which table its values are from. */
export const stapleName = (
  named: LocalizedText | { readonly names: LocalizedText },
  locale: AppLocale,
): string => foodName(named, locale).replace(/ *\([^)]*\)/g, '');
