import type { SetEvent } from '@velmo/contracts';
import { countMessage, entryDigits, number } from '@velmo/localisation';
import type { DisplayContextValue } from '../../display/display-context';
import { fromKg, type LoadUnit, unitWord } from '../../domain/basics/units/load-units';
import type { SetTexts } from '../../domain/workout/entry/entered-set';
import { isTimedSet } from '../../domain/workout/history/history-draft';
import { assistedNetKg } from '../../domain/workout/loads/assisted-load';
import { bandLevel } from '../../domain/workout/loads/bands';
import { displayLoad, shownLoad } from '../../domain/workout/loads/load-texts';
import type { Bodyweight } from '../../state/records/bodyweight';
import { durationClock } from '../dates';

type Words = Pick<DisplayContextValue, 'locale' | 'text'>;

/** What a set's line needs to know of its user. */
export type LoadContext = { readonly unit: LoadUnit; readonly bodyweights: readonly Bodyweight[] };

/** What was done, with its load in the user's unit: "62.5 kg × 8 • Left". */
export function setLine(set: SetEvent, { unit, bodyweights }: LoadContext, words: Words): string {
  const { locale, text } = words;
  const { load, side } = set;
  const band = bandLevel(load.bandId);
  const parts: string[] = [];
  if (band) {
    parts.push(`${text('أستيك', 'Band')} ${text(band.label.ar, band.label.en)} × ${amount(set, words)}`);
  } else if (load.semantics === 'bodyweightOnly' || load.value === null || load.unit === null) {
    parts.push(countedAmount(set, words));
  } else {
    const isHelped = load.semantics === 'assistance';
    const help = isHelped ? `${text('مساعدة', 'assist')} ` : '';
    const shown = entryDigits(displayLoad(load.value, load.unit, unit), locale);
    parts.push(`${help}${shown} ${unitWord(unit, text)} × ${amount(set, words)}`);
    const netKg = isHelped ? assistedNetKg(set, bodyweights) : null;
    if (netKg !== null) {
      parts.push(
        `${text('رفعت', 'lifted')} ${number(fromKg(netKg, unit), locale, 1)} ${unitWord(unit, text)}`,
      );
    }
  }
  if (side === 'left') parts.push(text('شمال', 'Left'));
  if (side === 'right') parts.push(text('يمين', 'Right'));
  return parts.join(' • ');
}

/** What a set that is still to come asks for, or what was typed there: "62.5", "kg ×" and "8", or "8 reps" alone. */
export function askedFigures(
  set: SetEvent,
  unit: LoadUnit,
  words: Words,
  typed?: Pick<SetTexts, 'load' | 'reps'>,
): { readonly load: string; readonly times: string; readonly amount: string } {
  const load = typed?.load ?? shownLoad(set, unit);
  const count = typed?.reps && Number(typed.reps);
  const asked = count ? { ...set, ...(isTimedSet(set) ? { durationSeconds: count } : { reps: count }) } : set;
  if (!load) return { load, times: '', amount: countedAmount(asked, words) };
  return {
    load: entryDigits(load, words.locale),
    // "2 × 8" alone might be two sets of eight.
    times: set.load.unit === null ? '×' : `${unitWord(unit, words.text)} ×`,
    amount: amount(asked, words),
  };
}

/** A revision of a set as it was stored, in the unit of its load: "8 reps • 62.5 kg • 2 in reserve". */
export function revisionLine(set: SetEvent, words: Words): string {
  const { locale, text } = words;
  const { value, unit, semantics } = set.load;
  const parts = [countedAmount(set, words)];
  if (semantics !== 'bodyweightOnly' && value !== null) {
    const load = number(value, locale, 2);
    parts.push(unit === null ? load : `${load} ${unitWord(unit, text)}`);
  }
  if (set.rir !== null) {
    const reserve = number(set.rir, locale, 1);
    parts.push(text(`احتياطي ${reserve}`, `${reserve} in reserve`));
  }
  return parts.join(' • ');
}

/** Beside a load repetitions go without their noun. */
const amount = (set: SetEvent, words: Words): string =>
  isTimedSet(set) ? countedAmount(set, words) : number(set.reps, words.locale, 1);

/** From here on people count in minutes. */
const LONG_SECONDS = 120;

/** "8 reps", "30 sec" of a set that was held, or "20 min" of a run. */
export function countedAmount(set: SetEvent, { locale }: Words): string {
  const { durationSeconds, reps } = set;
  if (!isTimedSet(set) || durationSeconds === null) {
    return reps === null ? '—' : countMessage('reps', reps, locale);
  }
  if (durationSeconds >= LONG_SECONDS) {
    if (durationSeconds % 60 !== 0) return durationClock(durationSeconds, locale);
    const minutes = durationSeconds / 60;
    return locale === 'en' ? `${number(minutes, locale)} min` : countMessage('minutes', minutes, locale);
  }
  if (locale === 'en') return `${number(durationSeconds, locale, 1)} sec`;
  return countMessage('seconds', durationSeconds, locale);
}
