import type { LocalizedText } from '@velmo/contracts';
import { arNum } from '../basics/numbers';
import { asToldToday, type ReasonToken } from '../basics/reason-token';
import type { PlanBlock } from '../basics/session';
import { adaptiveNote } from '../care/adaptive-sides';
import { STARTING_LIFT_REASON_TEXT } from '../load/starting-lift-tables';
import { CALISTHENICS_CUE_CODES } from '../styles/calisthenics/reason-codes';
import {
  CALISTHENICS_REASON_TEXT,
  HYBRID_CALISTHENICS_REASON_TEXT,
} from '../styles/calisthenics/reason-texts';
import { CROSSFIT_REASON_TEXT } from '../styles/crossfit/reason-texts';
import { POWERLIFTING_REASON_TEXT } from '../styles/powerlifting/reason-texts';
import { CORE_REASON_TEXT } from './core-reason-texts';

/**
 * The reasons that tell how to do a set, or why its load or the number of sets is another one than last time. A workout shows
 * them on the exercise itself.
 */
export const SET_CUE_CODES: ReadonlySet<string> = new Set([
  'UNDULATION_HEAVY_DAY',
  'UNDULATION_VOLUME_DAY',
  'HEAVY_LIFT_EASED_TODAY',
  'EASED_BESIDE_PAIN',
  'LOAD_REDUCED_AFTER_BREAK',
  'REPEATED_MISSED_REPS_LIGHTER_LOAD',
  'LITTLE_RESERVE_LIGHTER_LOAD',
  'BAND_TOO_STRONG',
  'BAND_HELPS_TOO_LITTLE',
  'RECENTLY_TAXED_REDUCED_DOSE',
  'LAST_SET_TO_FAILURE',
  'REP_MAX_CHECK',
  'REPS_EXTENDED_SMALL_STEPS',
  'LOAD_STEP_AFTER_EXTRA_REPS',
  'CALF_STRETCH_PARTIALS',
  'FAST_UP_CONTROLLED_DOWN',
  'SLOWER_REPS_FOR_LOAD',
  'SLOWER_REPS_UNTIL_NEXT_LOAD',
  'HOLD_PROGRESSION',
  'HOLD_CAP_REACHED',
  'NEW_EXERCISE_TO_TRY',
  'IN_PLACE_OF_EASY_LIFT',
  'TAKES_TURNS_WITH',
  'CALI_LEVEL_UP',
  'CALI_STEP_BACK',
  'CALI_REP_GOAL',
  'CALI_HOLD_GOAL',
  'CALI_SLOW_LOWERING',
  'CALI_FIRST_ECCENTRIC_SORENESS',
  'CALI_STRAIGHT_ARM',
  'CALI_SKILL_PRACTICE',
  'CALI_STEP_LOCKED',
  'CALI_LADDER_TOP',
  ...CALISTHENICS_CUE_CODES,
]);

/** Where two tables have a code, the later one counts. */
const REASON_TEXT: Readonly<Record<string, LocalizedText>> = {
  ...POWERLIFTING_REASON_TEXT,
  ...CROSSFIT_REASON_TEXT,
  ...HYBRID_CALISTHENICS_REASON_TEXT,
  ...CALISTHENICS_REASON_TEXT,
  ...STARTING_LIFT_REASON_TEXT,
  ...CORE_REASON_TEXT,
};

const FALLBACK: LocalizedText = {
  ar: 'الاقتراح ده من تفضيلاتك وسجلك.',
  en: 'This comes from your preferences and your log.',
};

/** The texts of reasons, in Egyptian Arabic or, for "en", in English. */
export const renderReasonTokens = (tokens: readonly ReasonToken[], locale = 'ar-EG'): string[] =>
  tokens.map((token) => render(token, locale === 'en' ? 'en' : 'ar'));

/** What a user should mind in the sets of an exercise. */
export const blockCues = ({ reasons }: Pick<PlanBlock, 'reasons'>, locale = 'ar-EG'): string[] =>
  renderReasonTokens(setCues(reasons), locale);

export const setCues = (reasons: readonly ReasonToken[]): readonly ReasonToken[] =>
  asToldToday(reasons).filter(({ code }) => SET_CUE_CODES.has(code));

function render(reason: ReasonToken, language: 'ar' | 'en'): string {
  const { code, args = {} } = reason;
  const texts = Object.hasOwn(REASON_TEXT, code) ? REASON_TEXT[code] : adaptiveNote(reason);
  const text = texts?.[language];
  if (!text) return FALLBACK[language];
  const filled = text.replace(/\{(\w+)\}/g, (_placeholder, name: string) => {
    const value = Object.hasOwn(args, name) ? args[name] : undefined;
    return typeof value === 'number' && language === 'ar' ? arNum(value) : String(value ?? '');
  });
  // "To" is written as one with an Arabic name, and with its article.
  return filled.replaceAll('لـال', 'لل').replace(/لـ(?=[ء-ي])/g, 'ل');
}
