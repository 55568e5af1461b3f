/*
 * Chooses what to say about the lifts from their assessments, in a fixed order: reviews from the
 * engine come first, then praise for lifts that improve, then a word on a log that is still short,
 * and otherwise nothing. The texts are constants without id and evidence, which are added when a
 * card is built. Reviews take their id from the last set of the lifts concerned, the other cards
 * from the day. The sets have to be in order of time, since both the first and the last one are
 * looked up by position.
 */
import { type LocalizedText, MS_PER_DAY, type SetEvent } from '@velmo/contracts';
import {
  assessProgressRecommendations,
  countedText,
  type PerformanceRecommendation,
} from '@velmo/training-engine';
import type { LiftAssessment } from '../../progress/strength/lift-assessments';
import { filledText } from '../lines/filled-text';
import { namesOfLifts } from '../lines/names-of-lifts';
import type { RecommendationCard } from './recommendation-card';

type LiftQuestion = {
  readonly now: string;
  /**
   * Ends the ids of the cards that aren't reviews, and stands in where a review finds no set.
   */
  readonly day: string;
  /** Those that the assessments are of, oldest first. */
  readonly sets: readonly SetEvent[];
  readonly assessments: readonly LiftAssessment[];
  /**
   * Only words the evidence of the card for a short log. Whether that card appears depends on the
   * sets.
   */
  readonly completedSessions: number;
};

/** What the last weeks of lifting ask for: a look at what stalls, or else a word on how it goes. */
export function liftCards(question: LiftQuestion): RecommendationCard[] {
  const { assessments, now, day, sets, completedSessions } = question;
  // The list is readonly here, so the engine gets a copy of its own.
  const reviews = assessProgressRecommendations({ assessments: [...assessments], now });
  // One review is enough to hold back the praise, even if other lifts improve.
  if (reviews.length > 0) return reviews.map((review) => reviewCard(review, question));
  const improving = assessments.filter(({ assessment }) => assessment.status === 'improving');
  if (improving.length > 0) {
    const evidence = namesOfLifts(improving.map(({ exerciseId }) => exerciseId));
    return [{ ...IMPROVING, id: `performance-improving:${day}`, evidence }];
  }
  // Later on, what can't be compared is the plan's doing, such as a lighter week, or a holiday.
  const firstMs = Date.parse(sets[0]?.occurredAtUtc ?? now);
  // Without any set the first moment is now, the difference is 0 and the user counts as new. With
  // a first set 27 days ago the card still shows, at exactly 28 days it no longer does.
  const isNew = Date.parse(now) - firstMs < FIRST_DAYS * MS_PER_DAY;
  return isNew ? [historyCard(day, completedSessions)] : [];
}

/** So long it takes until lifts can be compared. */
const FIRST_DAYS = 28;

/** Waved off, it comes back once one of its exercises is logged again. */
function reviewCard(
  { id, exerciseIds, category }: PerformanceRecommendation,
  { assessments, sets, day }: LiftQuestion,
): RecommendationCard {
  // A review carries exercise ids alone, so its figures are looked up in the assessments. At least
  // one has to match: Math.min of nothing is Infinity.
  const concerned = assessments
    .filter(({ exerciseId }) => exerciseIds.includes(exerciseId))
    .map(({ assessment }) => assessment);
  // The evidence says "at least", so the smallest value has to hold for each lift named: with 9
  // and 7 exposures it says 7.
  const exposures = Math.min(...concerned.map((assessment) => assessment.exposures));
  const spanDays = Math.round(Math.min(...concerned.map((assessment) => assessment.spanDays)));
  // Relies on the sets being oldest first. The time of this set goes into the id, so a new set of
  // any of these lifts makes a new id, while a new day alone doesn't.
  const lastSet = sets.findLast(({ exerciseId }) => exerciseIds.includes(exerciseId));
  const isDecline = concerned.some(({ status }) => status === 'performanceDecline');
  // The category goes first: a review of recovery keeps its text even if one of its lifts
  // declines. Otherwise a single decline outweighs a plateau.
  const text = category === 'recovery' ? SEVERAL_STALLED : isDecline ? DECLINED : STALLED;
  return {
    ...text,
    // One lift that stalls says nothing of the others, which may well go up.
    title: filledText(text.title, { name: namesOfLifts(exerciseIds) }),
    id: `${id}:${lastSet?.occurredAtUtc ?? day}`,
    evidence: filledText(
      {
        ar: '{names}: {times} على الأقل في {span} من غير تقدّم.',
        en: '{names}: done at least {times} in {span}, without progress.',
      },
      {
        names: namesOfLifts(exerciseIds),
        times: countedText(exposures, 'times'),
        span: countedText(spanDays, 'days'),
      },
    ),
  };
}

/**
 * None and one have sentences of their own, since the English template has a fixed plural.
 */
const historyCard = (day: string, sessions: number): RecommendationCard => ({
  ...TOO_LITTLE_HISTORY,
  id: `training-evidence:${day}`,
  evidence:
    sessions === 0
      ? NO_SESSION
      : sessions === 1
        ? ONE_SESSION
        : filledText(SESSIONS, { sessions, counted: countedText(sessions, 'workouts') }),
});

const NO_SESSION: LocalizedText = { ar: 'لسه مفيش تمارين مسجّلة.', en: 'No workouts logged yet.' };
const ONE_SESSION: LocalizedText = {
  ar: 'سجّلت تمرين واحد لحد دلوقتي.',
  en: "You've logged 1 workout so far.",
};
/**
 * Arabic takes the number together with its noun from countedText, English the bare number, so
 * both values are filled in.
 */
const SESSIONS: LocalizedText = {
  ar: 'سجّلت {counted} لحد دلوقتي.',
  en: "You've logged {sessions} workouts so far.",
};

/**
 * Leaving out both fields makes the compiler insist on them wherever a text is spread into a card.
 */
type CardText = Omit<RecommendationCard, 'id' | 'evidence'>;

/**
 * The title has no {name}, so the filling in reviewCard leaves it as it is, and the lifts are
 * named in the evidence.
 */
const SEVERAL_STALLED: CardText = {
  isOfWideStall: true,
  category: 'recovery',
  title: {
    ar: 'أوزانك واقفة في كذا تمرين؟ راجع الاستشفاء',
    en: 'Several lifts stalled? Check your recovery',
  },
  detail: {
    ar: 'أكلك ونومك كفاية؟ بص كمان على التوتر والألم وطريقة الأداء. لما الأوزان تقف في كذا تمرين مع بعض، ريّح جسمك الأول، وبعدين زوّد المجموعات. ولو بترفع نفس الوزن، ده مش معناه إن عضلاتك بطّلت تكبر.',
    en: "Are you eating and sleeping enough? Look at stress, pain and technique too. When several lifts stall together, recover first and add sets later. Lifting the same weight doesn't mean that your muscles have stopped growing.",
  },
  action: {
    path: '/recovery',
    label: { ar: 'سجّل إحساسك وراجع استشفاءك', en: 'Say how you feel, and look at your recovery' },
  },
};

/**
 * Shared by the decline and the plateau of a lift, so it has to suit both.
 */
const LIFT_DETAIL: LocalizedText = {
  ar: 'سجّل الوزن والعدّات والمجهود، واعمل التمرين بنفس الطريقة كل مرة عشان نقارن. بص على نومك والتزامك قبل ما تزوّد مجموعات. ولو بترفع نفس الوزن من أسابيع، ده مش معناه إن العضلة مش بتكبر.',
  en: "Log weight, reps and effort, and do the exercise the same way each time, so that we can compare. Look at your sleep and missed workouts before you add sets. Lifting the same weight for weeks doesn't mean that your muscles have stopped growing.",
};

/**
 * Sends the user to recovery, where a plateau leads to the program. The {name} in both titles is
 * filled in by reviewCard.
 */
const DECLINED: CardText = {
  category: 'training',
  title: { ar: 'أوزانك في {name} نزلت الفترة الأخيرة', en: '{name}: your weights have gone down lately' },
  detail: LIFT_DETAIL,
  action: { path: '/recovery', label: { ar: 'راجع الاستشفاء', en: 'Check your recovery' } },
};

const STALLED: CardText = {
  category: 'training',
  title: { ar: 'الظاهر إن أوزانك واقفة في {name}', en: '{name} may have stalled' },
  detail: LIFT_DETAIL,
  action: { path: '/program', label: { ar: 'راجع برنامجك', en: 'Check your program' } },
};

const IMPROVING: CardText = {
  asksNothing: true,
  category: 'training',
  title: { ar: 'قوتك بتزيد', en: "You're getting stronger" },
  detail: {
    ar: 'كمّل كده وتابع استشفاءك. زيادة قوتك علامة كويسة، مش قياس لحجم العضلة.',
    en: 'Keep going, and watch how you recover. Stronger lifts are a good sign, not a measure of muscle.',
  },
  action: { path: '/training', label: { ar: 'شوف التمرين', en: 'View training' } },
};

/**
 * The 4 weeks in the text are the 28 of FIRST_DAYS: change them together.
 */
const TOO_LITTLE_HISTORY: CardText = {
  asksNothing: true,
  category: 'training',
  title: { ar: 'كام تمرين كمان وتشوف تقدّمك', en: 'A few more workouts, and you can see your progress' },
  detail: {
    ar: 'سجّل كل مجموعة. بعد ٤ أسابيع هنقولك كل تمرين ماشي إزاي.',
    en: 'Log each set. After 4 weeks we can tell you how each exercise is going.',
  },
  action: { path: '/training', label: { ar: 'شوف خطة التمرين', en: 'View your training plan' } },
};
