/*
 * Finds out from a clause where a lift gets stuck and stores that as a weak point to train. The
 * phrases are tried in order, the region is then fitted to the lift, and the stored weak points
 * are updated with the result. The answer names the region after fitting, so it can differ from
 * the word that the user typed.
 */
import type { LocalizedText, PowerliftingLift } from '@velmo/contracts';
import type { WeakPointRegion } from '@velmo/training-engine';
import { toggledWeakPoint } from '../../../training/powerlifting/change-settings';
import { says } from '../denials';
import { anyOf } from '../phrases';
import type { ClauseReader } from './clause-reader';
import { LIFT_NAMES } from './lift-words';

/**
 * Kept as a string because several phrases below continue it with a place. Up to 40 characters may
 * stand between the verb and that place.
 */
const STALLS = '(?:بيقع|بيقف|بيعلق|بيموت|بتقل|بيتقل)';

type StickingPoint = {
  /**
   * The region as typed, before REGION_OF_LIFT fits it to the lift.
   */
  readonly region: WeakPointRegion;
  /** The lift that the phrase is about when none is named. */
  readonly lift?: PowerliftingLift;
  /**
   * Phrases can overlap, so a new one has to fit its place in the list. The Arabic "under" of the
   * hole excludes "under the knee", which would otherwise never get as far as the knees.
   */
  readonly phrase: RegExp;
};

/** The first that matches is meant. */
const STICKING_POINTS: readonly StickingPoint[] = [
  {
    region: 'hole',
    lift: 'squat',
    phrase: anyOf(
      `${STALLS}.{0,40}(?:تحت(?! ال?ركبه)|(?:في|من) القاع)`,
      /(?:out of|in) the hole|bottom (?:of|position)|from the bottom/,
    ),
  },
  {
    region: 'mid',
    phrase: anyOf(
      `${STALLS}.{0,40}(?:عند|في) (?:ال)?نص`,
      /half ?way|mid.?(?:range|way|point)|in the middle|sticking point/,
    ),
  },
  {
    region: 'off_chest',
    lift: 'bench',
    phrase: anyOf(`${STALLS}.{0,40}(?:عند|من علي) (?:ال)?صدر`, /off (?:my |the )?chest/),
  },
  {
    region: 'lockout',
    phrase: anyOf(/مش (?:عارف|قادر)(?: ازاي)? ا?قفل|القفله|اقفله? فوق/, /lock.?out|at the top/),
  },
  {
    region: 'knees',
    lift: 'deadlift',
    phrase: anyOf(`${STALLS}.{0,40}(?:عند|تحت|فوق) (?:ال)?ركبه`, /(?:at|above|below) (?:my |the )?knees?/),
  },
  {
    region: 'off_floor',
    lift: 'deadlift',
    phrase: anyOf(
      /مش (?:عارف|قادر) ا?شيله? .{0,20}(?:من|ع) ?(?:ال)?ارض|من علي الارض/,
      /(?:off|from) the floor|break(?:ing)? it off/,
    ),
  },
  { region: 'speed', phrase: anyOf(/slow (?:bar|speed)|no speed|bar speed/, /بطي[ءي]?(?!\p{L})/u) },
  { region: 'technique', phrase: /technique|form breaks|تكنيك|الشكل بيبوظ/ },
];

/** A lift gets stuck where it can: there is no chest to come off in a squat. */
const REGION_OF_LIFT: Readonly<
  Record<PowerliftingLift, Readonly<Partial<Record<WeakPointRegion, WeakPointRegion>>>>
> = {
  squat: { off_chest: 'mid' },
  bench: { hole: 'off_chest' },
  deadlift: { hole: 'off_floor', off_chest: 'mid' },
};

/**
 * Typed as a full Record, so a region that is added to WeakPointRegion won't compile without a
 * name here.
 */
const REGION_NAMES: Readonly<Record<WeakPointRegion, LocalizedText>> = {
  hole: { ar: 'تحت (أول الطلعة)', en: 'at the bottom' },
  mid: { ar: 'النص', en: 'mid-range' },
  lockout: { ar: 'آخر الرفعة', en: 'end of the lift' },
  off_chest: { ar: 'من على الصدر', en: 'off the chest' },
  off_floor: { ar: 'من الأرض', en: 'off the floor' },
  knees: { ar: 'عند الركبة', en: 'at the knees' },
  speed: { ar: 'السرعة', en: 'bar speed' },
  technique: { ar: 'طريقة الأداء', en: 'technique' },
};

/** Where a lift gets stuck: its variation trains that for some weeks. */
export const readStickingPoint: ClauseReader = ({ text, lift: namedLift, isQuestion, settings, now }) => {
  const found = isQuestion ? undefined : STICKING_POINTS.find(({ phrase }) => says(text, phrase));
  // A named lift wins over the default. Regions without a default, such as the lockout, need one
  // named, or nothing is stored.
  const lift = namedLift ?? found?.lift;
  if (!found || !lift) return undefined;
  // "Bench stuck in the hole" becomes off_chest, and the same words for a deadlift become
  // off_floor. Pairs missing from the table keep their region.
  const region = REGION_OF_LIFT[lift][found.region] ?? found.region;
  // Marks the points of this lift as coming from the chat. Those of other lifts keep the source
  // they had.
  const weakPoints = toggledWeakPoint(settings, lift, region, false, now).map((point) =>
    point.lift === lift ? { ...point, source: 'coach_local' as const } : point,
  );
  const [name, place] = [LIFT_NAMES[lift], REGION_NAMES[region]];
  // The 6 weeks are written into the text and not taken from the stored point, so they must be
  // changed together with the duration that toggledWeakPoint sets.
  const line = {
    ar: `نقطة ضعفك في ${name.ar}: ${place.ar}. هنشتغل عليها ٦ أسابيع بتمرين مساعد.`,
    en: `Weak point in your ${name.en}: ${place.en}. We'll work on it for 6 weeks with an extra exercise.`,
  };
  return { set: { weakPoints }, lines: [line] };
};
