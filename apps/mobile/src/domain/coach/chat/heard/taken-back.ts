import type { CoachAction, TrainingFormula, TrainingFormulaKey } from '@velmo/contracts';
import { OFF_TRAINING_MIX, resolveTrainingFormula } from '@velmo/training-engine';
import { DENIALS, says } from '../denials';
import { anyOf } from '../phrases';
import { formulaBecomes } from '../readers/formula';
import type { Message } from '../reading';
import { remembering } from '../remembering';
import { settings } from './subjects/goals';
import { type Done, KEPT, question } from './wish';

/** "Sets as before", "jumping is fine again". */
const AS_BEFORE = anyOf(
  /(?<!\p{L})(?:again|as (?:usual|before|it was|they were)|like before|the way (?:it|they) w\p{L}+|back to (?:normal|usual|the usual|the old))(?!\p{L})/u,
  /(?<!\p{L})(?:زي|مثل|متل) (?:ال)?(?:اول|قبل|ما كان\p{L}*|زمان|عاده|المعتاد)|كما كان\p{L}*|كالسابق|(?<!\p{L})و?(?:رجع|ارجع|[اتن]رجع|اعد)\p{L}*(?!\p{L})|(?<!\p{L})(?:تاني|من جديد|مجددا)(?!\p{L})/u,
);
const MAKES_GOOD =
  '(?:so|and|but|fine|ok|okay|allowed|can|problem|mind|بس|خلاص|عادي|تمام|ينفع|ممكن|مسموح|مشكله|مانع|و?(?:رجع|ارجع|[اتن]رجع|اعد)\\p{L}*)';
/** "No jumping again" and "مش عايز نط تاني" want none any more. "My knee isn't sore, so jumping is fine again" does. */
const NEVER_AGAIN = anyOf(
  `(?<!\\p{L})[وف]?(?:${DENIALS}|hate|ممنوع)(?!\\p{L})(?:(?!(?<!\\p{L})${MAKES_GOOD}(?!\\p{L}))[^،,.;!؟?\\n])*?(?<!\\p{L})(?:again|تاني|من جديد|مجددا)(?!\\p{L})`,
);

/** Whoever names a number wants that, whatever it was before. */
const wantsAsBefore = remembering(
  (text): boolean => !/\p{N}/u.test(text) && says(text.replace(NEVER_AGAIN, ' '), AS_BEFORE),
);

const REPS = ['compoundRepMin', 'compoundRepMax', 'isolationRepMin', 'isolationRepMax'] as const;
const EFFORT = ['targetRir', 'weeklyVolumeMultiplier'] as const;
/** What each of these wishes changes in the formula. */
const OF_FORMULA: Readonly<Record<string, readonly TrainingFormulaKey[]>> = {
  sets: ['setsPerExercise', ...REPS],
  restlength: ['compoundRestSeconds', 'isolationRestSeconds'],
  reserve: ['targetRir'],
  ...{ allhard: EFFORT, alleasy: EFFORT },
  ...{ heavyload: REPS, lightload: REPS },
  ...{ machines: ['freeWeightBias'], freeweights: ['freeWeightBias'] },
  ...{ fewerexercises: ['maxExercisesPerSession'], moreexercises: ['maxExercisesPerSession'] },
  bodyweight: ['bodyweightBias'],
  compounds: ['compoundBias'],
};

const OF_CARDIO = /^(?:no|less|more)cardio$/;
const OF_LIMITS = /^no(?:jumps|floor|overhead)$/;
const IS_FINE = /(?<!\p{L})(?:fine|ok|okay|allowed|عادي|تمام|مسموح)(?!\p{L})/u;
/** "Can I jump?", "jumping is fine now", "بقيت اقدر انط". */
const CAN_NOW = anyOf(
  /(?:can i|i can|able to|let me) (?:jump|hop|get down)|(?:jump\p{L}*|hopping|floor\p{L}*|overhead) (?:\p{L}+ )?(?:is|are|it'?s) (?:fine|ok|okay|allowed)/u,
  // "ما اقدر انزل على الأرض" is why it was left out.
  /(?<!(?<!\p{L})(?:مش|مو|مب|ما|لا|لن) )(?<!\p{L})(?:ممكن|ينفع|ا?قدر|بقدر|بعرف) (?:ان )?(?:انط|اقفز|انزل)|(?:نط|قفز|ارض) (?:بقي )?(?:عادي|تمام|مسموح)/u,
);

const OF_LENGTH = /^(?:length|long|longer|minutes|hurry|moretime)$/;
/** "Too long again" wants no such thing. */
const AS_LONG_AS_BEFORE = anyOf(
  /as long as (?:before|usual|they were|it was|ever)|(?:old|usual|same) length|back to (?:the |their |my )?(?:old|normal|usual|full)/,
  /(?:مده|طول|وقت)\p{L}* [^،,.]{0,20}(?:(?:زي|مثل|متل) (?:ال)?(?:اول|قبل|ما كان\p{L}*)|كما كان\p{L}*|كالسابق|(?:ال)?(?:قديمه?|اصليه?))(?!\p{L})/u,
);
const lastsAgain = (durationMinutes: number | undefined): Done =>
  durationMinutes === undefined
    ? question('تمرينك كان كام دقيقة قبل كده؟', 'How many minutes did your workouts take before?')
    : { asks: { actions: [{ kind: 'schedule', daysPerWeek: null, weekdays: null, durationMinutes }] } };

const limits = (change: Partial<Extract<CoachAction, { kind: 'limits' }>>): Done => ({
  asks: {
    actions: [
      { kind: 'limits', noImpact: null, noFloor: null, avoidPatterns: [], allowPatterns: [], ...change },
    ],
  },
});

/** What was agreed to once goes back to what everybody begins with; undefined where nothing of that is wished. */
export function takenBack(id: string, { text, profile, now, context }: Message): Done | undefined {
  if (OF_LENGTH.test(id) && !/\p{N}/u.test(text) && AS_LONG_AS_BEFORE.test(text))
    return lastsAgain(context.before?.durationMinutes);
  if (!wantsAsBefore(text) && !(OF_LIMITS.test(id) && says(text, CAN_NOW))) return undefined;
  const { adaptiveLimits, restrictedPatterns, trainingFormula, trainingMix } = profile;
  if (id === 'nojumps' && adaptiveLimits?.noImpact) return limits({ noImpact: false });
  if (id === 'nofloor' && adaptiveLimits?.noFloor) return limits({ noFloor: false });
  if (id === 'nooverhead' && restrictedPatterns.includes('vertical_push'))
    return limits({ allowPatterns: ['vertical_push'] });
  // "Jumping is fine again", where nothing keeps it out.
  if (OF_LIMITS.test(id) && (IS_FINE.test(text) || says(text, CAN_NOW))) return KEPT;
  const { weeklyCardioMinutes } = OFF_TRAINING_MIX;
  if (OF_CARDIO.test(id) && trainingMix?.weeklyCardioMinutes === 0)
    return settings({ trainingMix: { weeklyCardioMinutes } });
  const keys = (OF_FORMULA[id] ?? []).filter((key) => trainingFormula?.[key] !== undefined);
  if (keys.length > 0) {
    const usual: TrainingFormula = resolveTrainingFormula({ ...profile, trainingFormula: undefined }, now);
    return formulaBecomes(Object.fromEntries(keys.map((key) => [key, usual[key]])));
  }
  return undefined;
}
