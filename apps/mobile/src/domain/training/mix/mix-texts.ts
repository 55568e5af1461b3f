/*
 * Puts the resolved mix settings into short Arabic and English texts. The functions take plain
 * numbers or a part of MixSettings and work out the wording from them, with separate phrases for
 * zero, where a count would read oddly. Arabic texts show their numbers through arabicNumber or
 * countedText, English ones insert them directly.
 */
import type { LocalizedText, TrainingMix } from '@velmo/contracts';
import { arabicNumber, countedText } from '@velmo/training-engine';
import type { MixSettings } from './mix-settings';

/** How long an extra lasts: "5 min", or "Off". */
export const extraLength = (minutes: number): LocalizedText =>
  minutes === 0 ? { ar: 'مفيش', en: 'Off' } : { ar: `${arabicNumber(minutes)} د`, en: `${minutes} min` };

/** How often an extra comes: "2/week", or "None". */
export const timesPerWeek = (count: number): LocalizedText =>
  count === 0 ? { ar: 'مفيش', en: 'None' } : { ar: `${arabicNumber(count)} في الأسبوع`, en: `${count}/week` };

/** How long a workout takes with its extras, and what of that is lifting. */
export function workoutTimeText({
  lifting,
  extra,
  mix,
}: Pick<MixSettings, 'lifting' | 'extra' | 'mix'>): LocalizedText {
  // Without extras it makes no difference whether they count inside the duration, so this case
  // comes first.
  if (extra === 0) {
    return {
      ar: `وقت التمرين (${arabicNumber(lifting)} د) كله للتمارين الأساسية.`,
      en: `The whole duration (${lifting} min) goes to the main exercises.`,
    };
  }
  if (mix.extrasInsideDuration) {
    // With 30 minutes of lifting and 10 of extras, 20 are left. With 25 of extras only 5 would be,
    // and the text says 10 instead.
    const left = Math.max(LEAST_LIFTING_MINUTES, lifting - extra);
    return {
      ar: `التمرين كله ${arabicNumber(lifting)} د: حوالي ${arabicNumber(left)} د للتمارين الأساسية، والباقي إضافات.`,
      en: `${lifting} min in all: about ${left} min for the main exercises, and the rest for extras.`,
    };
  }
  // Here the extras come on top: 30 minutes of lifting and 10 of extras make 40.
  const total = lifting + extra;
  return {
    ar: `وقت التمرين (${arabicNumber(lifting)} د) للتمارين الأساسية بس. الإضافات اللي جوه التمرين بتزوّد حوالي ${arabicNumber(extra)} د، يعني المجموع حوالي ${arabicNumber(total)} د.`,
    en: `The ${lifting} min you chose are for the main exercises only. Extras inside the workout add about ${extra} min, so it takes about ${total} min in all.`,
  };
}

const LEAST_LIFTING_MINUTES = 10;

/** The extras inside a workout in one line, such as "Warm-up 5 · Cardio 10 min". */
export function mixSummaryText({ mix, finisher }: Pick<MixSettings, 'mix' | 'finisher'>): LocalizedText {
  // The order of this list is the order in the text. A part of 0 minutes is filtered out, and a
  // finisher below the shortest length is turned into 0 for that purpose: 4 disappears, 5 stays.
  const parts = [
    { ar: 'تسخين', en: 'Warm-up', minutes: mix.warmupMinutes },
    { ar: 'فانكشنال', en: 'Functional', minutes: mix.functionalBlockMinutes },
    { ar: 'كارديو', en: 'Cardio', minutes: finisher >= SHORTEST_FINISHER_MINUTES ? finisher : 0 },
    { ar: 'مرونة', en: 'Mobility', minutes: mix.mobilityBlockMinutes },
    { ar: 'إطالة', en: 'Stretch', minutes: mix.cooldownMinutes },
  ].filter(({ minutes }) => minutes > 0);
  if (parts.length === 0) return { ar: 'تمرين بس، من غير إضافات', en: 'Just training, no extras' };
  // The unit is written once, after the last part, so the parts themselves hold bare numbers.
  return {
    ar: `${parts.map(({ ar, minutes }) => `${ar} ${arabicNumber(minutes)}`).join(' • ')} د`,
    en: `${parts.map(({ en, minutes }) => `${en} ${minutes}`).join(' · ')} min`,
  };
}

/**
 * The limit itself still counts as a finisher, as the comparison is "at least".
 */
const SHORTEST_FINISHER_MINUTES = 5;

/** How cardio on its own is done. */
export const CARDIO_PACES: Readonly<Record<TrainingMix['cardioStyle'], LocalizedText>> = Object.freeze({
  intervals: {
    ar: 'كارديو فترات لما يناسبك، وغير كده كارديو هادي',
    en: 'Intervals when they suit you, otherwise steady cardio',
  },
  zone2: { ar: 'هادي (تقدر تتكلم وانت بتعمله)', en: 'Steady (you can talk while doing it)' },
});

/**
 * From one day on the text begins with "and", so it is meant to continue a sentence. One day has
 * wording of its own because the plural in the last line wouldn't fit it.
 */
export function cardioDaysText(days: number): LocalizedText {
  if (days === 0) return { ar: 'مفيش أيام للكارديو لوحده', en: 'no cardio-only days' };
  if (days === 1) return { ar: 'ومرة في يوم راحة', en: 'and on 1 rest day' };
  return { ar: `و${countedText(days, 'times').ar} في أيام الراحة`, en: `and on ${days} rest days` };
}

/** How often an extra has a session of its own. */
export const ownSessionsText = (perWeek: number): LocalizedText =>
  perWeek === 0
    ? { ar: 'جلسات منفصلة: مفيش', en: 'Separate sessions: none' }
    : { ar: `جلسات منفصلة: ${arabicNumber(perWeek)} في الأسبوع`, en: `Separate sessions: ${perWeek} a week` };
