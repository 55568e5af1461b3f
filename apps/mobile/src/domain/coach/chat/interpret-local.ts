import type { LocalizedText, TrainingProfile } from '@velmo/contracts';
import { countMessage } from '@velmo/localisation';
import type { PreferencePatch, PreferenceProposal } from '@velmo/training-engine';
import { musclesIn, tellsOfInjury } from './body-words';
import { tellsOfIllness } from './danger/illness';
import { seriousPartOf } from './danger/serious-part';
import { tellsOfWound } from './danger/wounds';
import { foldMessage } from './fold-message';
import { GROWTH_WORDS, preferredStimulus, UNWANTED_GROWTH } from './growth-words';
import { PAIN_WORDS } from './pain-words';
import { anyOf, without, wordOf } from './phrases';
import { withoutQuestions } from './questions';
import { sessionDayIn } from './session-day';
import { withoutTelling } from './telling';
import { minutesIn } from './time-words';

export type MinimalReading =
  | { readonly kind: 'safety' | 'unknown' }
  | {
      readonly kind: 'proposal';
      readonly proposal: PreferenceProposal;
      readonly explanation: LocalizedText;
    };

const SHORTEST_MINUTES = 15;
const LONGEST_MINUTES = 120;
const REVIEW_DAYS = 42;

/** The last resort: a workout's length, a split by its name, or more of a muscle. */
export function interpretLocal(message: string, profile: TrainingProfile): MinimalReading {
  const folded = foldMessage(message);
  if (isSerious(seriousPartOf(folded))) return { kind: 'safety' };
  const text = withoutTelling(folded);
  const proposed = (
    patch: PreferencePatch,
    explanation: LocalizedText,
    scope: PreferenceProposal['scope'] = sessionDayIn(text) === 'today'
      ? 'nextUnstartedSession'
      : 'preferences',
  ): MinimalReading => ({
    kind: 'proposal',
    explanation,
    proposal: {
      schemaVersion: 1,
      userId: profile.id,
      basePreferenceVersion: profile.preferenceVersion,
      scope,
      patch,
    },
  });

  const focusMuscles = GROWTH_WORDS.test(text) ? musclesIn(without(text, UNWANTED_GROWTH)) : [];
  if (focusMuscles.length > 0) {
    const preferred = preferredStimulus(text);
    const trainingTuning = {
      focusMuscles,
      preferredStimulus: preferred,
      volumeStep: 1,
      reviewAfterDays: REVIEW_DAYS,
    };
    return proposed({ trainingTuning }, TRIAL, 'preferences');
  }
  const minutes = minutesIn(text);
  if (minutes !== undefined && minutes >= SHORTEST_MINUTES && minutes <= LONGEST_MINUTES) {
    return proposed({ durationMinutes: minutes }, newDuration(minutes));
  }
  const split = splitIn(withoutQuestions(text));
  return split ? proposed({ split }, NEW_SPLIT) : { kind: 'unknown' };
}

const isSerious = (text: string): boolean =>
  PAIN_WORDS.test(text) || tellsOfIllness(text) || tellsOfWound(text) || tellsOfInjury(text);

/** How people call the ways to part a week's muscles. */
const SPLITS: readonly (readonly [NonNullable<PreferencePatch['split']>, RegExp])[] = [
  [
    'ppl',
    anyOf(wordOf('ppl'), /push.? ?pull.? ?legs?/, /بوش و?بول و?لي?ج|دفع و ?(?:ال)?سحب و ?(?:ال)?ا?رجل/),
  ],
  ['upper_lower', anyOf(/upper.?(?:and )?lower/, /علوي.*سفلي|ابر ?و?لو?ور(?!\p{L})/u)],
  ['full_body', anyOf(/full.?body/, /جسم كامل|الجسم (?:كله|كامل)|كامل الجسم|فو?ل ?ب[او]?دي/)],
  ['chest_back_arms', anyOf(/chest & back, shoulders & arms, legs/, /صدر وضهر، كتف ودراع، رجل/)],
];

/** Of "from PPL to full body" the first is given up. */
const GIVEN_UP = new RegExp(
  `(?<!\\p{L})(?:from|instead of|rather than|(?<!why )not|من|بدل|مش|مش عا[يو]زه?)(?: (?:a|the|my))? (?:ال)?(?:${SPLITS.map(([, { source }]) => source).join('|')})`,
  'u',
);

export function splitIn(text: string) {
  const wanted = without(text, GIVEN_UP);
  return SPLITS.find(([, words]) => words.test(wanted))?.[0];
}

const newDuration = (minutes: number): LocalizedText => ({
  ar: `وقت التمرين هيبقى ${countMessage('minutes', minutes, 'ar-EG')}. باقي تفضيلاتك زي ما هي.`,
  en: `Workout duration will be ${countMessage('minutes', minutes, 'en')}. Other preferences stay the same.`,
});
export const NEW_SPLIT: LocalizedText = {
  ar: 'هنغير تقسيمة التمرين بعد ما توافق. المجهود والوقت والاستشفاء لسه بيتحسبوا محلياً.',
  en: 'The split changes after confirmation. Volume, time and readiness are still calculated locally.',
};
const TRIAL: LocalizedText = {
  ar: 'هنبدأ تجربة محدودة للعضلات دي. الحسابات بتراعي الاستشفاء، وتراجع الأداء كل ٤٢ يوم؛ لو الأداء ثابت نجرب الحجم أو الشدة، ولو بيتحسن نكمل. ده مش قياس لنمو العضلة.',
  en: 'Start a bounded trial for these muscles. The engine respects recovery and reviews performance every 42 days: flat performance switches volume/intensity, improvement keeps the approach. This does not measure muscle growth.',
};
