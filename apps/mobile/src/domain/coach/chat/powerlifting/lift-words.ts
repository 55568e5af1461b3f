/*
 * Finds the powerlifting lifts that a text names and holds their names for answers. Other readers
 * rely on `liftIn` to give a lift only when there is no doubt which one is meant.
 */
import type { LocalizedText, PowerliftingLift } from '@velmo/contracts';
import { POWERLIFTING_LIFTS } from '@velmo/training-engine';

/**
 * "Sumo" alone means the deadlift, but not in "sumo squat". The short ديد must stand alone, or it
 * would match inside جديد ("new").
 */
export const LIFT_PHRASES: Readonly<Record<PowerliftingLift, RegExp>> = {
  squat: /squat|سكوات|سكوت|قرفص/,
  bench: /bench|بنش(?!مارك)|صدر بار/,
  deadlift:
    /dead.?lift|sumo(?! squat)|ديد ?لي?فت|(?<![ء-ي])ديد(?![ء-ي])|دد ?لفت|رفعه (?:ال)?ميته|سحبه (?:ال)?ارض|سومو(?! ا?سكوات)/,
};

export const LIFT_NAMES: Readonly<Record<PowerliftingLift, LocalizedText>> = Object.freeze({
  squat: { ar: 'السكوات', en: 'squat' },
  bench: { ar: 'البنش', en: 'bench' },
  deadlift: { ar: 'الديدلفت', en: 'deadlift' },
});

/** The lifts that a text names, in its order. */
export const liftsIn = (text: string): PowerliftingLift[] =>
  POWERLIFTING_LIFTS.map((lift) => ({ lift, place: text.search(LIFT_PHRASES[lift]) }))
    .filter(({ place }) => place >= 0)
    .sort((one, other) => one.place - other.place)
    .map(({ lift }) => lift);

/** The lift that a text is about; none when it names several. */
export function liftIn(text: string): PowerliftingLift | undefined {
  // No lift and several lifts both give undefined; for a clause, the interpreter then falls back
  // on the lift of the whole message.
  const [lift, ...others] = liftsIn(text);
  return others.length === 0 ? lift : undefined;
}
