import type { SetEvent } from '@velmo/contracts';
import { type ExerciseRecord, exerciseById } from '@velmo/exercise-catalog';
import { entryDigits, number } from '@velmo/localisation';
import { loadToKg, takesExternalLoad } from '@velmo/training-engine';
import type { DisplayContextValue } from '../../../display/display-context';
import { bandLevel } from '../../../domain/workout/loads/bands';
import { displayLoad } from '../../../domain/workout/loads/load-texts';
import { type LoadUnit, prefillLoad } from '../../../domain/workout/loads/load-units';

type Words = Pick<DisplayContextValue, 'locale' | 'name' | 'text'>;

/** "Barbell bench press · set 3 · left": what a row is called wherever it is named. */
export function setTitle({ exerciseId, kind, side }: SetEvent, index: number, words: Words): string {
  const { locale, name, text } = words;
  const exercise = exerciseById(exerciseId);
  const what =
    kind === 'warmup'
      ? text('تسخين', 'warm-up')
      : kind === 'dropSegment'
        ? text('مجموعة نزول', 'drop set')
        : text('مجموعة', 'set');
  const title = `${exercise ? name(exercise.name) : exerciseId} · ${what} ${number(index, locale)}`;
  const which = sideText(side, text);
  return which ? `${title} · ${which}` : title;
}

export function sideText(side: SetEvent['side'], text: Words['text']): string | undefined {
  if (side === 'left') return text('شمال', 'left');
  return side === 'right' ? text('يمين', 'right') : undefined;
}

/**
 * The load that a row starts with, as "62.5". One that was planned in the other unit becomes a load that gyms with the
 * user's unit have.
 */
export function shownLoad({ load, completion }: SetEvent, unit: LoadUnit): string {
  if (load.value === null) return '';
  if (completion !== 'planned' || load.unit === null || load.unit === unit) {
    return displayLoad(load.value, load.unit, unit);
  }
  const { value } = prefillLoad(loadToKg(load), unit, load.semantics);
  return value === null ? '' : String(value);
}

/** What was done the last time: "57.5 × 8". */
export function previousText(
  previous: SetEvent | undefined,
  exercise: ExerciseRecord,
  unit: LoadUnit,
  { locale, name }: Words,
): string | null {
  if (!previous) return null;
  const band = exercise.loadSemantics === 'band' ? bandLevel(previous.load.bandId) : undefined;
  const load = takesExternalLoad(exercise) ? displayLoad(previous.load.value, previous.load.unit, unit) : '';
  const amount = String(previous.reps ?? previous.durationSeconds ?? '');
  const done = entryDigits(load ? `${load} × ${amount}` : amount, locale);
  return band ? `${name(band.label)} · ${done}` : done;
}
