import { countMessage, number } from '@velmo/localisation';
import { useDisplay } from '../../display/display-context';
import { fromKg, unitWord } from '../../domain/basics/units/load-units';
import { useAppState } from '../../store/app-context';
import { formatDate, formatWithYear } from '../dates';

/** How figures about an exercise are written: in the user's unit, language and time zone. */
export function useFigures() {
  const { locale, text } = useDisplay();
  const { timezone, unit } = useAppState((state) => ({ timezone: state.timezone, unit: state.unit }));
  const word = unitWord(unit, text);
  return {
    unit,
    unitWord: word,
    /** Of kilograms; a missing one is a dash. */
    load: (kg: number | null | undefined, digits = 1): string =>
      kg == null ? '—' : `${number(fromKg(kg, unit), locale, digits)} ${word}`,
    reps: (count: number): string => countMessage('reps', count, locale),
    date: (at: number): string => formatDate(at, locale, timezone),
    dateWithYear: (at: number): string => formatWithYear(at, locale, timezone),
  };
}
