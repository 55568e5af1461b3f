/*
 * Turns a program adjustment into one Arabic and English sentence. The subject (muscles, exercises
 * or regions) is worded first, then the time, and both are joined into a phrase that a template
 * for the adjustment's kind wraps. The time is either the whole duration or what is left of it,
 * depending on how far `now` lies past the start.
 */
import type { AdjustmentKind, LocalizedText, PainRegion, ProgramAdjustment } from '@velmo/contracts';
import { EXERCISES, type ExerciseRecord } from '@velmo/exercise-catalog';
import { firstById } from '../basics/catalog-index';
import { countedText } from '../basics/counted-text';
import { MUSCLE_TEXT } from '../basics/names';
import { arNum, DAY_MS } from '../basics/numbers';
import { asWritten, listedTexts, textList } from '../basics/text-list';

/** Painful regions as sentences name them. */
export const PAIN_REGION_TEXT: Readonly<Record<PainRegion, LocalizedText>> = Object.freeze({
  knee: { ar: 'الركبة', en: 'knee' },
  shoulder: { ar: 'الكتف', en: 'shoulder' },
  lower_back: { ar: 'أسفل الضهر', en: 'lower back' },
  elbow: { ar: 'الكوع', en: 'elbow' },
  wrist: { ar: 'الرسغ', en: 'wrist' },
  hip: { ar: 'الورك', en: 'hip' },
  neck: { ar: 'الرقبة', en: 'neck' },
  ankle: { ar: 'الكاحل', en: 'ankle' },
});

const MOST_NAMED_EXERCISES = 3;

/** What an adjustment does and for how long, in one sentence; with `now`, how long it still lasts. */
export function describeProgramAdjustment(
  adjustment: ProgramAdjustment,
  catalog: readonly ExerciseRecord[] = EXERCISES,
  now = adjustment.startsAtUtc,
): LocalizedText {
  const { kind } = adjustment;
  const named = namedIn(adjustment, catalog);
  // By default `now` is the start itself, so nothing has elapsed, `timeLeft` gives undefined and
  // the whole duration is used.
  const left = timeLeft(adjustment, now);
  const { ar, en } = left ?? durationOf(adjustment);
  // A duration reads on from the muscles or regions without brackets. Time left is an aside, and
  // after a list of exercises any time would read like part of the last name, so both get
  // brackets.
  const [open, close] = left || kind === 'avoidExercise' ? ['(', ')'] : ['', ''];
  return SENTENCES[kind]({
    ar: `${named.ar} ${open}${ar}${close}`,
    en: `${named.en} ${open}${en}${close}`,
  });
}

/**
 * The Record type demands a template for each kind, so a new kind doesn't compile until it has a
 * sentence here.
 */
const SENTENCES: Readonly<Record<AdjustmentKind, (named: LocalizedText) => LocalizedText>> = {
  focusMuscle: (muscles) => ({
    ar: `تركيز على ${muscles.ar}: مجموعات أكتر، وبدري في التمرين`,
    en: `Focus on ${muscles.en}: more sets, and earlier in the workout`,
  }),
  laggingMuscle: (muscles) => ({
    ar: `شغل زيادة على ${muscles.ar}: مجموعات أكتر وحركة جديدة، وبدري في التمرين`,
    en: `Extra work for ${muscles.en}: more sets, earlier in the workout, and a new exercise`,
  }),
  reduceMuscle: (muscles) => ({
    ar: `شغل أقل على ${muscles.ar}`,
    en: `Less work for ${muscles.en}`,
  }),
  avoidExercise: (exercises) => ({
    ar: `مش هنقترح: ${exercises.ar}`,
    en: `Leave out: ${exercises.en}`,
  }),
  injury: (regions) => ({
    ar: `هنخفّف الضغط على ${regions.ar}`,
    en: `We'll be gentle with the ${regions.en}`,
  }),
};

function namedIn(
  { kind, muscles, exerciseIds, regions }: ProgramAdjustment,
  catalog: readonly ExerciseRecord[],
): LocalizedText {
  if (kind === 'injury') return listedTexts(regions.map((region) => PAIN_REGION_TEXT[region]));
  if (kind === 'avoidExercise') return textList(exerciseNames(exerciseIds, catalog));
  return listedTexts(muscles.map((muscle) => MUSCLE_TEXT[muscle]));
}

function exerciseNames(ids: readonly string[], catalog: readonly ExerciseRecord[]): LocalizedText[] {
  // An id that the catalog doesn't know is shown in place of a name, so the sentence never loses
  // an exercise silently.
  const named = ids.map((id) => firstById(catalog).get(id)?.name ?? asWritten(id));
  // Another one that is called the same has a number in Arabic.
  const all = named.filter(({ en }, place) => named.findIndex((other) => other.en === en) === place);
  const names = all.slice(0, MOST_NAMED_EXERCISES);
  // Counted after names that are the same in English were merged: five different names give three
  // and "+2 similar".
  const others = all.length - names.length;
  return others > 0 ? [...names, { ar: `و${arNum(others)} زيهم`, en: `+${others} similar` }] : names;
}

/** Undefined on the first day, and for what has no end. */
function timeLeft({ startsAtUtc, endsAtUtc }: ProgramAdjustment, now: string): LocalizedText | undefined {
  const nowMs = Date.parse(now);
  if (endsAtUtc === null || nowMs - Date.parse(startsAtUtc) < DAY_MS) return undefined;
  // Rounded up, so 2.3 days count as 3, and at least 1 even when the end has passed.
  const days = Math.max(1, Math.ceil((Date.parse(endsAtUtc) - nowMs) / DAY_MS));
  const { ar, en } = countedTime(days);
  return { ar: `فاضل ${ar}`, en: `${en} left` };
}

/**
 * Weeks are rounded: 17 days become 2 weeks, 18 become 3.
 */
const countedTime = (days: number): LocalizedText =>
  days < 14 ? countedText(days, 'days') : countedText(Math.round(days / 7), 'weeks');

function durationOf({ startsAtUtc, endsAtUtc }: ProgramAdjustment): LocalizedText {
  if (endsAtUtc === null) return { ar: 'لحد ما تغيّر رأيك', en: 'until you change your mind' };
  // Rounding absorbs a span that is an hour short or long, as when the clocks change between two
  // local midnights.
  const days = Math.round((Date.parse(endsAtUtc) - Date.parse(startsAtUtc)) / DAY_MS);
  if (days <= 1) return { ar: 'النهارده بس', en: 'for today' };
  // Needs its own case, since `countedTime` would count 7 in days.
  if (days === 7) return { ar: 'لمدة أسبوع', en: 'for 1 week' };
  const { ar, en } = countedTime(days);
  return { ar: `لمدة ${ar}`, en: `for ${en}` };
}
