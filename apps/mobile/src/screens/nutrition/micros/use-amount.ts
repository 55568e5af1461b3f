import { number } from '@velmo/localisation';
import { useDisplay } from '../../../display/display-context';
import { amountPrecision, unitLabel } from '../../../ui/food/nutrients';

/** Gives what writes an amount with its unit into a sentence: "2.4 µg". English writes the number as it stands. */
export function useAmount(): (
  amount: number,
  unit: string,
) => { readonly amount: string; readonly unit: string } {
  const { locale } = useDisplay();
  return (amount, unit) => ({
    amount: locale === 'en' ? String(amount) : number(amount, locale, amountPrecision(amount)),
    unit: unitLabel(unit, locale),
  });
}
