import { number } from '@velmo/localisation';
import { useDisplay } from '../../display/display-context';
import { formatSuggestedLoad } from '../../domain/basics/units/load-units';
import { useAppState } from '../../store/app-context';

/** Writes what is on a bar, in the user's unit. */
export function useLoadText(): (kg: number) => string {
  const { locale, text } = useDisplay();
  const unit = useAppState((state) => state.unit);
  return (kg) => formatSuggestedLoad(kg, unit, 'barTotal', text, (value) => number(value, locale, 1));
}
