/*
 * Settles what a workout's result counts, how it is named in Arabic and English, and how long it
 * is taken to be. SCORING is the base: isForTime reads it directly, while wodScoring starts from
 * it but lets intervals that share one measured unit count that unit. The keys of SCORING and
 * TIER_NAMES also serve wodOfPlan in wod.ts, which checks a plan's text against them.
 */
import type { CrossfitTier, LocalizedText, WodFormat } from '@velmo/contracts';

/** What the result of a workout counts; with "time", the reps when the time cap ended it. */
export type WodScoring = 'time' | 'rounds_reps' | 'reps' | 'lowest_round' | 'calories' | 'meters';
/** How long a workout takes. */
export type TimeDomain = 'short' | 'medium' | 'long';
export type WodUnit = 'reps' | 'seconds' | 'meters' | 'calories';

/**
 * Typed by WodFormat, so a new format fails type checking until it has an entry here and in the
 * names below.
 */
export const SCORING: Readonly<Record<WodFormat, WodScoring>> = Object.freeze({
  for_time: 'time',
  rounds_for_time: 'time',
  rep_scheme: 'time',
  chipper: 'time',
  amrap: 'rounds_reps',
  emom: 'reps',
  tabata: 'lowest_round',
  interval: 'reps',
});

export const WOD_FORMAT_NAMES: Readonly<Record<WodFormat, LocalizedText>> = Object.freeze({
  for_time: { ar: 'فور تايم (أسرع وقت)', en: 'For time (as fast as you can)' },
  rounds_for_time: { ar: 'جولات فور تايم', en: 'Rounds for time' },
  rep_scheme: { ar: 'عدّات بتقل كل جولة، فور تايم', en: 'Fewer reps each round, for time' },
  chipper: { ar: 'تشيبر (قايمة حركات ورا بعض)', en: 'Chipper (a list of movements, one after the other)' },
  amrap: { ar: 'أمراب (أكبر عدد جولات)', en: 'AMRAP (as many rounds as you can)' },
  emom: { ar: 'إيموم (كل دقيقة)', en: 'EMOM (every minute)' },
  tabata: { ar: 'تاباتا (٢٠ ث شغل / ١٠ ث راحة)', en: 'Tabata (20 s work / 10 s rest)' },
  interval: { ar: 'إنترفال (شغل وراحة)', en: 'Intervals (work / rest)' },
});

export const TIER_NAMES: Readonly<Record<CrossfitTier, LocalizedText>> = Object.freeze({
  foundations: { ar: 'تأسيس', en: 'Foundations' },
  scaled: { ar: 'متعدّل (سكيلد)', en: 'Scaled' },
  rx: { ar: 'زي ما هو مكتوب (Rx)', en: 'Rx (as written)' },
});

/** The levels in a few letters, for lists of changes. */
export const TIER_SHORT_NAMES: Readonly<Record<CrossfitTier, LocalizedText>> = Object.freeze({
  foundations: { ar: 'تأسيس', en: 'Foundations' },
  scaled: { ar: 'متعدّل', en: 'Scaled' },
  rx: { ar: 'Rx', en: 'Rx' },
});

/**
 * Both limits belong to the shorter side: 600 s is short, 601 s medium, 1200 s still medium and
 * 1201 s long.
 */
export function timeDomainOf(seconds: number): TimeDomain {
  if (seconds <= 600) return 'short';
  return seconds <= 1200 ? 'medium' : 'long';
}

export const isForTime = (format: WodFormat): boolean => SCORING[format] === 'time';

/** What a workout's result counts; intervals on machines alone count what the machines show. */
export function wodScoring(format: WodFormat, movements: readonly { readonly unit: WodUnit }[]): WodScoring {
  // The set holds each unit once: two movements in calories give size 1 and count calories, while
  // calories beside meters give size 2 and fall back to reps. Without movements the size is 0,
  // which falls back too.
  const units = new Set(movements.map(({ unit }) => unit));
  const [unit] = units;
  const isMeasured = format === 'interval' && units.size === 1 && (unit === 'calories' || unit === 'meters');
  return isMeasured ? unit : SCORING[format];
}
