import type { SetEvent } from '@velmo/contracts';
import { type ExerciseRecord, exerciseById } from '@velmo/exercise-catalog';
import { entryDigits, number } from '@velmo/localisation';
import { takesExternalLoad } from '@velmo/training-engine';
import type { DisplayContextValue } from '../../../display/display-context';
import { type LoadUnit, unitWord } from '../../../domain/basics/units/load-units';
import { bandLevel } from '../../../domain/workout/loads/bands';
import { displayLoad } from '../../../domain/workout/loads/load-texts';

type Words = Pick<DisplayContextValue, 'locale' | 'name' | 'text'>;

/** "Barbell bench press · set 3 · left": what a row is called wherever it is named. */
export function setTitle({ exerciseId, kind, side }: SetEvent, index: number, words: Words): string {
  const { locale, name, text } = words;
  const exercise = exerciseById(exerciseId);
  const what =
    kind === 'warmup'
      ? text('إحماء', 'warm-up')
      : kind === 'dropSegment'
        ? text('دروب سِت', 'drop set')
        : text('مجموعة', 'set');
  const title = `${exercise ? name(exercise.name) : exerciseId} · ${what} ${number(index, locale)}`;
  const which = sideText({ exerciseId, side }, text);
  return which ? `${title} · ${which}` : title;
}

/** Who lies on one side moves the other leg: the limb is named where there is one. */
export function sideText(
  { exerciseId, side }: Pick<SetEvent, 'exerciseId' | 'side'>,
  text: Words['text'],
): string | undefined {
  if (side !== 'left' && side !== 'right') return undefined;
  const isLeft = side === 'left';
  const demands = exerciseById(exerciseId)?.demands ?? [];
  if (demands.includes('legWork'))
    return isLeft ? text('رجل شمال', 'left leg') : text('رجل يمين', 'right leg');
  if (demands.includes('armWork'))
    return isLeft ? text('إيد شمال', 'left arm') : text('إيد يمين', 'right arm');
  return isLeft ? text('شمال', 'left') : text('يمين', 'right');
}

/** What was done the last time: "57.5 kg × 8", or "57.5 × 8" where the column names the unit. */
export function previousText(
  previous: SetEvent | undefined,
  exercise: ExerciseRecord,
  unit: LoadUnit,
  { locale, name, text }: Words,
  isInColumn: boolean,
): string | null {
  if (!previous) return null;
  const band = exercise.loadSemantics === 'band' ? bandLevel(previous.load.bandId) : undefined;
  const load = takesExternalLoad(exercise) ? displayLoad(previous.load.value, previous.load.unit, unit) : '';
  const amount = String(previous.reps ?? previous.durationSeconds ?? '');
  const done = entryDigits(
    load ? `${load} ${isInColumn ? '' : `${unitWord(unit, text)} `}× ${amount}` : amount,
    locale,
  );
  return band ? `${name(band.label)} · ${done}` : done;
}
