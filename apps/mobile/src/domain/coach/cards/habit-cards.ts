/*
 * Reads the workout log and the profile for habits that a change of plan could help, and turns
 * each into at most one card for the coach. Each function takes the question and the day, checks
 * its own conditions and returns undefined when one of them fails, so the caller filters those
 * out. The functions share no state and don't depend on each other's order. The day ends each
 * card's id, so the same advice has a new id tomorrow. Each action opens the coach with a prompt
 * ready.
 */
import { MS_PER_DAY } from '@velmo/contracts';
import { countedText, holidaysSince, resolveTrainingFormula } from '@velmo/training-engine';
import { finishedSessions, liftAssessments, liftsThat } from '../../progress/strength/lift-assessments';
import { trainingEffort } from '../../progress/strength/training-effort';
import { blockPlanDraft } from '../engine/block-plan';
import { filledText } from '../lines/filled-text';
import { promptTo } from '../prompts';
import { RECALIBRATION_CARD_PREFIX, type RecommendationCard } from './recommendation-card';
import type { RecommendationQuestion } from './recommendation-question';

/**
 * The 28 earlier days end where the 14 recent ones begin, so no workout counts in both.
 */
const RECENT_DAYS = 14;
const EARLIER_DAYS = 28;
/**
 * Six in 28 days is one and a half a week. With fewer, half of it is too small a number to call a
 * drop.
 */
const FEWEST_EARLIER = 6;
/**
 * The card offers 30-minute workouts, so whoever plans 30 or less has nothing to gain from it.
 */
const SHORT_MINUTES = 30;
const SEVERAL_LIFTS = 2;

/** Less than half as many workouts as in the weeks before, and as planned; short ones are easier to keep. */
export function fewerWorkoutsCard(
  { sessions, now, profile: { daysPerWeek, durationMinutes } }: RecommendationQuestion,
  day: string,
): RecommendationCard | undefined {
  // The border between the two windows, in milliseconds like the finish times below.
  const recentMs = Date.parse(now) - RECENT_DAYS * MS_PER_DAY;
  const finished = finishedSessions(sessions, now)
    .map(({ finishedAt }) => Date.parse(finishedAt ?? ''))
    .sort((a, b) => a - b);
  // A break explains the drop by itself. In the tests a gap of 14 days before the last workout
  // silences the card, and one of 9 days doesn't.
  if (holidaysSince(recentMs, finished, Date.parse(now)).length > 0) return undefined;
  const finishedAfter = (ms: number) => finished.filter((finishedMs) => finishedMs > ms).length;
  const recent = finishedAfter(recentMs);
  // The longer window reaches up to now, so the recent workouts are taken off again.
  const earlier = finishedAfter(recentMs - EARLIER_DAYS * MS_PER_DAY) - recent;
  // The windows differ in length, so rates per day are compared. After 8 earlier workouts the
  // limit is 4 / 28, one in seven days: 1 recent workout is below it, 2 in 14 days are exactly on
  // it and give no card.
  const hasDropped = earlier >= FEWEST_EARLIER && recent / RECENT_DAYS < (0.5 * earlier) / EARLIER_DAYS;
  // Three days a week make 6 in two weeks, so 3 recent workouts are enough to stay silent. With
  // one day a week 2 are planned, and a single workout already is half.
  const planned = (daysPerWeek * RECENT_DAYS) / 7;
  if (!hasDropped || recent >= planned / 2 || durationMinutes <= SHORT_MINUTES) return undefined;
  return {
    id: `consistency-drop:${day}`,
    category: 'training',
    title: { ar: 'بتتمرن أقل الفترة دي', en: 'Fewer workouts lately' },
    detail: {
      ar: 'مش هتبدأ من الصفر. التمرين القصير أسهل تلتزم بيه، وتمرينين في الأسبوع بيحافظوا على قوتك.',
      en: "You're not starting from zero. Shorter workouts are easier to keep up, and two a week are enough to keep your strength.",
    },
    evidence: filledText(
      {
        ar: '{recent} في آخر أسبوعين، و{earlier} في الأربع أسابيع اللي قبلهم.',
        en: '{recent} in the last two weeks, {earlier} in the four weeks before that.',
      },
      { recent: countedText(recent, 'workouts'), earlier },
    ),
    action: {
      path: '/coach',
      label: { ar: 'جرّب تمرين ٣٠ دقيقة', en: 'Try 30-minute workouts' },
      prompt: promptTo('halfAnHour'),
    },
  };
}

/** Most sets end in failure, though the plan asks for some reserve. */
export function failureCard(question: RecommendationQuestion, day: string): RecommendationCard | undefined {
  const { verdict, failureShare } = trainingEffort(question, question.now);
  // With a target of 3 or more in reserve there is no card, however hard the sets were.
  const mayBeEasier = resolveTrainingFormula(question.profile, question.now).targetRir <= 2;
  if (verdict !== 'veryHard' || !mayBeEasier) return undefined;
  // The share is a fraction, hence the factor of 100 in the evidence: 0.75 becomes 75.
  return {
    id: `effort-failure:${day}`,
    category: 'recovery',
    title: {
      ar: 'بتكمّل أغلب مجموعاتك لآخر عدّة تقدر عليها',
      en: "You do most sets until you can't do another rep",
    },
    detail: {
      ar: 'لو كمّلت كل مجموعة لآخر عدّة تقدر عليها، الاستشفاء بيبقى أبطأ والنتيجة مش بتزيد كتير. في أغلب المجموعات، وقّف قبلها بعدّة أو عدّتين.',
      en: 'Taking every set to the last rep you can do slows your recovery and adds little. Stop most sets one or two reps earlier.',
    },
    evidence: filledText(
      {
        ar: 'في آخر ٤ أسابيع، {share}٪ من المجموعات اللي سجّلت مجهودها وصلت لآخر عدّة تقدر عليها.',
        en: 'In the last 4 weeks, you kept going to your last possible rep in {share}% of the sets you rated for effort.',
      },
      { share: 100 * failureShare },
    ),
    action: {
      path: '/coach',
      label: { ar: 'خلّي المجهود أخف شوية', en: 'Make your sets a little easier' },
      prompt: promptTo('easier'),
    },
  };
}

/** The next block of a running plan, or a first one when several lifts stand still. */
export function blockCard(question: RecommendationQuestion, day: string): RecommendationCard | undefined {
  const { profile, now } = question;
  // Beginners get no draft at all, and a null draft ends the matter for the others too.
  const draft = profile.experience === 'beginner' ? null : blockPlanDraft(question, now);
  if (!draft) return undefined;
  // Decides between the two kinds of card: the id, the title and the condition below all follow
  // from it.
  const isRunning = profile.blockPlanStartedAtUtc !== undefined;
  const stalled = liftsThat(liftAssessments(question, now), 'possiblePerformancePlateau');
  // Whose plan comes in waves has such weeks already.
  const mayStart = !resolveTrainingFormula(profile, now).defaultWave && stalled.length >= SEVERAL_LIFTS;
  // A running plan doesn't look at stalled lifts, but at the length of its draft. A first plan
  // needs two stalled lifts and a formula without waves.
  const isDue = isRunning ? draft.lines.length > 2 : mayStart;
  if (!isDue) return undefined;
  const { block } = draft.action;
  // Holds the English name of the block, so renaming a block changes the ids of its cards.
  return {
    id: `block-${isRunning ? 'next' : 'start'}-${block.en}:${day}`,
    ...(!isRunning && { isOfWideStall: true }),
    category: 'training',
    title: isRunning
      ? { ar: `المرحلة الجاية: ${block.ar}`, en: `Next block: ${block.en}` }
      : {
          ar: 'أوزانك واقفة في كذا تمرين: جرّب تقسّم برنامجك على مراحل',
          en: 'Several lifts stalled: try training blocks',
        },
    detail: {
      ar: 'كل كام أسبوع عدّاتك ومجموعاتك بتتغيّر، وبين كل مرحلة والتانية أسبوع تخفيف. هتشوف الخطة قبل ما توافق.',
      en: "Every few weeks your reps and sets change, with a lighter week in between. You'll see the plan before you confirm.",
    },
    evidence: draft.explanation,
    action: {
      path: '/coach',
      label: { ar: 'خطّط المرحلة', en: 'Plan the block' },
      prompt: promptTo('nextBlock'),
    },
  };
}

/**
 * Shows the first proposal and leaves the rest. Without a list, or with an empty one, the proposal
 * is undefined and so is the result.
 */
export function recalibrationCard(
  { recalibration = [] }: RecommendationQuestion,
  day: string,
): RecommendationCard | undefined {
  const [proposal] = recalibration;
  return (
    proposal && {
      id: `${RECALIBRATION_CARD_PREFIX}${proposal.kind}:${day}`,
      category: 'training',
      title: {
        ar: 'نظبط الخطة على اللي بتعمله فعلاً؟',
        en: 'Fit the plan to what you actually do?',
      },
      detail: proposal.message,
      evidence: {
        ar: 'من سجل التمارين: الأيام والوقت والمجهود مقارنة بالخطة.',
        en: 'From your workout log: days, time and effort compared with the plan.',
      },
      action: {
        path: '/coach',
        label: { ar: 'شوف التعديل', en: 'Preview the change' },
        prompt: promptTo('recalibrate'),
      },
    }
  );
}
