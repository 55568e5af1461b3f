/*
 * Turns a folded message into a training plan of several weeks that the user can agree to.
 * `interpretLongTermPlan` first rules out messages that ask for no such plan, then settles the
 * length, from which the blocks, the end of the focus and the review day all follow. The result
 * holds a proposal for the profile, a timeline and an explanation; nothing is saved here. A load
 * to lift is returned and explained, but isn't part of the proposed patch.
 */
import {
  dayOrUtcDay,
  type LocalizedText,
  MAX_ADJUSTMENT_WEEKS,
  type ProgramAdjustment,
  type SetEvent,
  shiftDate,
  type TrainingProfile,
} from '@velmo/contracts';
import {
  arabicNumber,
  MUSCLE_TEXT,
  type PreferenceProposal,
  resolveAdjustmentDraft,
  resolveTrainingFormula,
} from '@velmo/training-engine';
import type { LoadUnit } from '../../../basics/units/load-units';
import { AIM_WORDS } from '../../../training/style/training-labels';
import { dateLabel } from '../../lines/day-label';
import { MUSCLE_TERMS, musclesIn } from '../body-words';
import { denies } from '../denials';
import type { LongTermPlan } from '../local-result';
import { anyOf } from '../phrases';
import { wantsAnswer } from '../questions';
import { parseWeeks, withoutFrequency } from '../time-words';
import { likeliestWish } from '../wishes/likeliest-wish';
import { asksForLiftInTime, liftGoalIn, liftGoalLine, weeksText } from './lift-goal';
import { asksForLongPlan, goalIn, looksFartherThan } from './plan-words';

export type LongTermPlanContext = {
  readonly now: string;
  /**
   * Without any events, a lift goal is answered with the request to log the exercise first.
   */
  readonly events?: readonly SetEvent[];
  /** In which a bare number is meant, and loads are told. */
  readonly unit?: LoadUnit;
};

/**
 * Also the length of a block where `BLOCK_WEEKS` has no entry.
 */
const SHORTEST_WEEKS = 4;

/** Blocks of one length that leave the fewest weeks over. */
const BLOCK_WEEKS: Readonly<Record<number, number>> = {
  4: 4,
  5: 5,
  6: 6,
  7: 6,
  8: 4,
  9: 3,
  10: 5,
  11: 5,
  12: 4,
};

/** Whether a folded message asks for a plan over weeks or months, or for a load to lift by then. */
export const isLongTermPlanRequest = (text: string): boolean =>
  (asksForLongPlan(text) || asksForLiftInTime(text)) && !asksHowLongPlansLast(text);

/** "Should I change my program after 6 weeks?" */
function asksHowLongPlansLast(text: string): boolean {
  const { wish, score } = likeliestWish(text);
  // All three have to hold before a message is kept from becoming a plan: the likeliest wish is
  // this question, its score is high enough, and the message wants an answer.
  return wish === 'talk:ask:planlife' && score >= AS_OTHERS_ASK && wantsAnswer(text);
}
const AS_OTHERS_ASK = 0;

/** The plan that a folded message asks for, to be agreed to. */
export function interpretLongTermPlan(
  text: string,
  profile: TrainingProfile,
  { now, events = [], unit }: LongTermPlanContext,
): (LongTermPlan & { readonly proposal: PreferenceProposal }) | null {
  // The proposal changes the profile of the user who writes, so a plan for a relative or a friend
  // is left alone.
  if (!isLongTermPlanRequest(text) || FOR_SOMEONE_ELSE.test(text)) return null;
  // The frequency is taken out first, or the week in "3 days a week" could pass for a length. Only
  // a missing length falls back to the maximum; a short one such as 2 weeks is kept and refused
  // below.
  const weeks = parseWeeks(withoutFrequency(text)) ?? MAX_ADJUSTMENT_WEEKS;
  if (weeks < SHORTEST_WEEKS) return null;

  const blockWeeks = BLOCK_WEEKS[weeks] ?? SHORTEST_WEEKS;
  const goal = newGoal(text, profile);
  const focus = focusIn(text, weeks, now);
  const liftGoal = liftGoalIn(text, unit);
  const { id, experience, timezone } = profile;
  // Counted from the day it is in the user's time zone, as the UTC date may already be another
  // one. For 7 weeks from June 1 that gives July 20.
  const reviewDay = shiftDate(dayOrUtcDay(now, timezone), weeks * 7);
  return {
    weeks,
    blockWeeks,
    liftGoal,
    proposal: {
      schemaVersion: 1,
      userId: profile.id,
      basePreferenceVersion: profile.preferenceVersion,
      scope: 'preferences',
      patch: {
        trainingFormula: { periodization: 'rirWave', mesocycleWeeks: blockWeeks },
        ...(goal && { goal }),
        ...(focus && { programAdjustments: { add: [focus] } }),
      },
    },
    timeline: [
      ...blockLines(weeks, blockWeeks),
      ...(focus ? [focusLine(focus)] : []),
      reviewLine(dateLabel(reviewDay)),
    ],
    explanation: joined([
      headline(weeks, blockWeeks, goal),
      ...(hasBlocksOf(blockWeeks, profile, now) ? [BLOCKS_ALREADY_ON] : []),
      ...(liftGoal ? [liftGoalLine(liftGoal, weeks, { id, experience, events, now, unit })] : []),
      ...(looksFartherThan(weeks, text) ? [MOST_AT_A_TIME] : []),
      NO_PROMISE,
    ]),
  };
}

/**
 * Tied to the keys of `AIM_WORDS`, so that the headline has a name for each goal that can be
 * proposed.
 */
type NewGoal = keyof typeof AIM_WORDS;

/**
 * Undefined means that the goal stays as it is; the patch then has no `goal` key and the headline
 * names none.
 */
function newGoal(text: string, profile: TrainingProfile): NewGoal | undefined {
  const goal = goalIn(text);
  // The goal "calisthenics" is a way to train, which no plan may take away.
  if (!goal || goal === profile.goal || profile.goal === 'calisthenics') return undefined;
  // "Bigger arms" wants a focus, not another goal.
  return goal === 'hypertrophy' && musclesIn(text).length > 0 ? undefined : goal;
}

function focusIn(text: string, weeks: number, now: string): ProgramAdjustment | null {
  // The muscles of each denied term are taken out of all that were named. In "bigger arms, no
  // legs" only biceps and triceps are left.
  const ruledOut = MUSCLE_TERMS.filter(({ phrase }) => denies(text, phrase)).flatMap(
    ({ muscles }) => muscles,
  );
  const muscles = musclesIn(text).filter((muscle) => !ruledOut.includes(muscle));
  // Without a muscle there is no adjustment, and both the patch and the timeline leave the focus
  // out.
  if (muscles.length === 0) return null;
  // Gets the same number of weeks as the plan, so the extra sets end with it: 8 weeks from June 1
  // end on July 27.
  return resolveAdjustmentDraft(
    { kind: 'focusMuscle', muscles, exerciseNames: [], exerciseIds: [], regions: [], weeks },
    { now, source: 'coach_local' },
  ).adjustment;
}

/**
 * Looks at the formula that is in effect at `now`. If it already has these blocks, the explanation
 * says so, though the proposal still carries them.
 */
function hasBlocksOf(blockWeeks: number, profile: TrainingProfile, now: string): boolean {
  const { periodization, mesocycleWeeks } = resolveTrainingFormula(profile, now);
  return periodization === 'rirWave' && mesocycleWeeks === blockWeeks;
}

function headline(weeks: number, blockWeeks: number, goal: NewGoal | undefined): LocalizedText {
  const [length, block] = [weeksText(weeks), weeksText(blockWeeks)];
  const name = goal && AIM_WORDS[goal];
  return {
    ar: `خطة ${length.ar}${name ? ` هدفها ${name.ar}` : ''}: كل مرحلة ${block.ar}.`,
    en: `A plan of ${length.en}${name ? ` for ${name.en}` : ''}, in blocks of ${block.en}.`,
  };
}

function blockLines(weeks: number, blockWeeks: number): LocalizedText[] {
  // Rounded up, so that weeks left over get a line of their own: 7 weeks in blocks of 6 make two
  // lines.
  return Array.from({ length: Math.ceil(weeks / blockWeeks) }, (_, place) => {
    const first = 1 + place * blockWeeks;
    // The last block ends with the plan. For 7 weeks the second one would otherwise run from 7 to
    // 12.
    const last = Math.min(first + blockWeeks - 1, weeks);
    const [number, from, to] = [place + 1, first, last].map(arabicNumber);
    // Happens for plans of 7 and 11 weeks. A single week can't get harder week by week and then
    // lighter, so it is told as a lighter week alone.
    if (first === last)
      return {
        ar: `أسبوع ${from}: أسبوع تخفيف عشان جسمك يرتاح.`,
        en: `Week ${first}: a lighter week, to recover.`,
      };
    return {
      ar: `مرحلة ${number} (أسبوع ${from}–${to}): المجهود بيزيد كل أسبوع، وأسبوع ${to} أخف للاستشفاء.`,
      en: `Block ${place + 1} (weeks ${first}–${last}): a little harder each week; week ${last} is lighter, so that you recover.`,
    };
  });
}

function focusLine({ muscles }: ProgramAdjustment): LocalizedText {
  const names = muscles.map((muscle) => MUSCLE_TEXT[muscle]);
  return {
    ar: `في الخطة كلها: مجموعات أكتر على ${names.map(({ ar }) => ar).join('، ')}، والباقي زي ما هو.`,
    en: `All through the plan: extra sets for ${names.map(({ en }) => en).join(', ')}; the rest stays as it is.`,
  };
}

const reviewLine = (date: LocalizedText): LocalizedText => ({
  ar: `مراجعة يوم ${date.ar}: نكمّل أو نغيّر حسب سجلك.`,
  en: `On ${date.en} we'll look at your log and decide whether to keep going or change the plan.`,
});

/**
 * Both languages are joined from the same lines in the same order, so a line that is left out is
 * missing from both.
 */
const joined = (lines: readonly LocalizedText[]): LocalizedText => ({
  ar: lines.map(({ ar }) => ar).join(' '),
  en: lines.map(({ en }) => en).join(' '),
});

const BLOCKS_ALREADY_ON: LocalizedText = {
  ar: '(المراحل دي شغّالة عندك أصلاً. الخطة بتضيف ميعاد مراجعة.)',
  en: '(You already train in these blocks. The plan adds a date to check your progress.)',
};
/**
 * Filled in once, while the module loads, so the text follows `MAX_ADJUSTMENT_WEEKS`.
 */
const MOST_AT_A_TIME: LocalizedText = {
  ar: `بنخطّط ${weeksText(MAX_ADJUSTMENT_WEEKS).ar} في كل مرة، وبعدها نراجع.`,
  en: `We plan ${weeksText(MAX_ADJUSTMENT_WEEKS).en} at a time, then check how it went.`,
};
const NO_PROMISE: LocalizedText = {
  ar: 'كل تمرين هظبطه برضه على سجلك واستشفائك؛ والخطة مش وعد بنتيجة.',
  en: "I still plan each workout from your log and recovery. The long-term plan doesn't promise results.",
};

/**
 * The Arabic words must stand alone, with no letter before the prefix or after the noun, so that a
 * longer word that contains one doesn't stop a plan.
 */
const FOR_SOMEONE_ELSE = anyOf(
  /for my (?:mom|mum|mother|dad|father|wife|husband|son|daughter|brother|sister|friend|girlfriend|boyfriend)/,
  /(?<!\p{L})(?:ل|عشان )(?:امي|ابويا|ابوي|ماما|بابا|والدتي|والدي|مراتي|جوزي|زوجتي|زوجي|اخويا|اختي|ابني|بنتي|صاحبي|صاحبتي)(?!\p{L})/u,
);
