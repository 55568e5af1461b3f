import type { TrainingGoal } from '@velmo/contracts';
import { says } from '../denials';
import { countOf } from '../number-words';
import { anyOf, wordOf } from '../phrases';
import { withoutFrequency } from '../time-words';

const PLAN = '(?:plan|program(?:me)?|block|roadmap)(?!\\p{L})';
const COUNT = '(?:[0-9٠-٩۰-۹]+|an?|one)';
const SPAN = '(?:week|month|year)s?';
const ARABIC_SPAN = '(?:شهر|شهرين|شهور|اشهر|اسابيع|اسبوع|سنه)';

const LONG_TERM = anyOf(
  /long.?term/,
  `${PLAN} for (?:the next )?${COUNT} ?${SPAN}`,
  // "I did 8 weeks of this program" asks for none.
  `(?<!\\p{L})${COUNT}[- ]?${SPAN}(?: (?!of |on |in |my |the |this |ago)[a-z]+){0,2} ${PLAN}`,
  `plan(?: out)? (?:the |my )?next (?:few|${COUNT}) ${SPAN}`,
  // "كل شهر" is each month, "من شهر" a month ago.
  // "من برنامجي لمدة شهر" takes something out of it.
  `(?<!(?:من|في|ف) (?:ال)?)(?:خطه|برنامج|جدول)[^.،,]{0,20}(?<!(?:كل|من|بقاله|بقالي) (?:[0-9٠-٩]+ )?)(?<!\\p{L})ل?${ARABIC_SPAN}(?!\\p{L})`,
  // "البرنامج طويل" complains.
  /(?<!ال)(?:خطه|برنامج) طويل/,
  /(?:الشهور|الاشهر|الاسابيع|المده) (?:اللي )?(?:ال)?(?:جايه|قادمه)/,
);

/** Meals and memberships are planned by the month as well. */
const OTHER_PLANS = anyOf(
  /(?:meal|diet|nutrition|food|eating|subscription|premium) (?:plan|program)|plan (?:my |the )?meals/,
  /(?:خطه|برنامج|جدول|نظام) (?:ال)?(?:اكل|غذا|تغذيه|دايت|رجيم|وجبات|اشتراك)/,
);

/** "Pause the plan for a month." */
export const PAUSED =
  /(?<!\p{L})(?:pause|freeze|stop|suspend|hold|cancel)(?!\p{L})|(?<!\p{L})و?[اتن]?(?:وقف|ايقاف|جمد|اجل|لغي)\p{L}*(?!\p{L})/u;

/** "3 days a week" is no length of a plan. */
export const asksForLongPlan = (text: string): boolean =>
  !OTHER_PLANS.test(text) && !PAUSED.test(text) && says(withoutFrequency(text), LONG_TERM);

type PlannedGoal = Extract<TrainingGoal, 'strength' | 'endurance' | 'hypertrophy'>;

const GOALS: readonly (readonly [PlannedGoal, RegExp])[] = [
  ['strength', anyOf(/strength|stronger|powerlift/, wordOf('قوه', 'اقوي', 'قوي(?= جسمي)'))],
  ['endurance', anyOf(/endurance|stamina/, wordOf('تحمل', 'لياقه'))],
  [
    'hypertrophy',
    anyOf(/hypertrophy|muscle size|(?:get |getting )?bigger|(?:build|gain) muscle/, /تضخيم|ضخامه|عضل|اكبر/),
  ],
];

export const goalIn = (text: string): PlannedGoal | undefined =>
  GOALS.find(([, phrase]) => says(text, phrase))?.[0];

const MONTHS = /(?<!\p{L})([0-9٠-٩۰-۹]+|\p{L}+)[\s-]*(?:months?|شهور|اشهر)(?!\p{L})/u;
const YEAR = wordOf('year', 'سنه');

const LONGEST_MONTHS = 99;

/** Whether a message looks further ahead than one plan may reach. */
export function looksFartherThan(weeks: number, text: string): boolean {
  const months = countOf(MONTHS.exec(text)?.[1] ?? '', LONGEST_MONTHS) ?? 0;
  return YEAR.test(text) || months * 4 > weeks;
}
