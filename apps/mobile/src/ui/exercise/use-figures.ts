import { countMessage, entryDigits, number } from '@velmo/localisation';
import { useDisplay } from '../../display/display-context';
import { fromKg, unitWord } from '../../domain/basics/units/load-units';
import { effectiveLengthUnit } from '../../domain/person/body/body-units';
import { formatPace } from '../../domain/workout/pace';
import { useAppState } from '../../store/app-context';
import { formatDate, formatWithYear } from '../dates';

/** How figures about an exercise are written: in the user's unit, language and time zone. */
export function useFigures() {
  const { locale, text } = useDisplay();
  const { timezone, unit, length } = useAppState((state) => ({
    timezone: state.timezone,
    unit: state.unit,
    length: effectiveLengthUnit(state),
  }));
  const word = unitWord(unit, text);
  return {
    unit,
    unitWord: word,
    /** Of kilograms; a missing one is a dash. */
    load: (kg: number | null | undefined, digits = 1): string =>
      kg == null ? '—' : `${number(fromKg(kg, unit), locale, digits)} ${word}`,
    reps: (count: number): string => countMessage('reps', count, locale),
    /** "5:07/km" */
    pace: (secondsPerKm: number): string =>
      entryDigits(formatPace(secondsPerKm, length), locale) +
      (length === 'imperial' ? text('/ميل', '/mi') : text('/كم', '/km')),
    date: (at: number): string => formatDate(at, locale, timezone),
    dateWithYear: (at: number): string => formatWithYear(at, locale, timezone),
  };
}
