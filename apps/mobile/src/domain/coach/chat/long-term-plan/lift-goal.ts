/*
 * Reads from a message which lift is to reach which load, and estimates how long that takes.
 * `asksForLiftInTime` decides whether the message sets a goal over time at all, and needs
 * `liftGoalIn` to find both a lift and a load. `liftGoalLine` then compares that load with the
 * best recent set and picks one of four texts. Loads are held in kilograms throughout and turned
 * into the user's unit only when they are told.
 */
import { type LocalizedText, MS_PER_DAY, type SetEvent, type TrainingProfile } from '@velmo/contracts';
import { exerciseById, inSentence } from '@velmo/exercise-catalog';
import { countMessage } from '@velmo/localisation';
import { setsSince } from '@velmo/training-engine';
import type { LoadUnit } from '../../../basics/units/load-units';
import { bestSetOf } from '../../../progress/strength/best-set';
import { filledText } from '../../lines/filled-text';
import { clausesOf } from '../clauses';
import { loadsIn, loadText, withoutOtherLoads } from '../load-words';
import type { LongTermPlan } from '../local-result';
import { anyOf, wordOf } from '../phrases';
import { LIFT_PHRASES } from '../powerlifting/lift-words';
import { sessionDayIn } from '../session-day';
import { parseWeeks, withoutFrequency } from '../time-words';

type LiftGoal = NonNullable<LongTermPlan['liftGoal']>;

/**
 * Both bounds are inclusive and are compared in kilograms, after pounds have been converted, so
 * 225 lb is checked as about 102 kg.
 */
const LIGHTEST_KG = 10;
const HEAVIEST_KG = 500;
/** How old a set may be that tells of today's strength. */
const WINDOW_DAYS = 120;

/** What a lift may gain in a week. */
const WEEKLY_GAIN: Readonly<Record<TrainingProfile['experience'], number>> = {
  beginner: 0.01,
  intermediate: 0.005,
  advanced: 0.0025,
};

/** A bare number behind them is a load: "lift 100". */
const LOAD_VERBS = 'lift|pull|اشيل|ارفع|(?:اوصل|اصل)(?: ل| الي)?';

type GoalLift = {
  readonly exerciseId: string;
  readonly phrase: RegExp;
  /** Finds the lift at the end of what stands before a number: "bench press to". */
  readonly atEnd: RegExp;
};

/**
 * Only the source of `phrase` goes into `atEnd`, so its flags are lost and the pattern has to be
 * valid under the `u` flag. The `$` ties the lift or verb to the number right behind it: "bench
 * press to " passes, while "bench for my friend " doesn't.
 */
const goalLift = (exerciseId: string, phrase: RegExp): GoalLift => ({
  exerciseId,
  phrase,
  atEnd: new RegExp(`(?:${phrase.source})(?:.?press)?(?: (?:to|of|at|ل))? *$|(?:${LOAD_VERBS}) *$`, 'u'),
});

/** The first that is named is meant. */
const LIFTS: readonly GoalLift[] = [
  goalLift('barbell_bench', LIFT_PHRASES.bench),
  goalLift('barbell_deadlift', LIFT_PHRASES.deadlift),
  goalLift('barbell_squat', LIFT_PHRASES.squat),
  goalLift('barbell_ohp', /overhead press|military|ohp|ضغط (?:كتف|فوق) بالبار/),
  goalLift('barbell_hip_thrust', /hip thrust|هيب ثرست/),
];

const LIFT_VERBS = anyOf(
  /lift|bench|squat|press|thrust|hit|reach|get to/,
  /اشيل|اوصل|ارفع|اعمل|يبقي|اصل الي/,
);
const IN_THE_PAST =
  /(?<!\p{L})(?:ago|stuck|plateau\p{L}*|ثابت|واقف|ثبت)(?!\p{L})|last (?:week|month)|(?<!\p{L})من (?:\S+ )?(?:اسبوع|اسابيع|شهر|شهور)/u;

/** The load that a message wants to lift once; a bare number counts only right behind a lift. */
export function liftGoalIn(text: string, unit?: LoadUnit): LiftGoal | null {
  // Clauses come first, so that a load goes with the lift beside it: "squat 140 kg and bench 100
  // kg" gives a squat of 140. The whole text is tried last, for a lift and a load that stand in
  // different clauses.
  for (const clause of [...clausesOf(text), text]) {
    // Within one clause the order of `LIFTS` decides, not the order of the words.
    const lift = LIFTS.find(({ phrase }) => phrase.test(clause));
    if (!lift) continue;
    const { exerciseId, atEnd } = lift;
    const typed = withoutOtherLoads(clause);
    // A load with a unit may stand anywhere in the clause. The offsets in `start` belong to
    // `typed`, so the text before the number has to be cut from `typed` too, not from `clause`.
    const load = loadsIn(typed, unit).find(
      ({ kg, hasUnit, start }) =>
        kg >= LIGHTEST_KG && kg <= HEAVIEST_KG && (hasUnit || atEnd.test(typed.slice(0, start))),
    );
    if (load) return { exerciseId, loadKg: load.kg, reps: 1 };
  }
  return null;
}

/** "I want to bench 100 kg in 12 weeks", "my goal is a 100 kg bench". */
export const asksForLiftInTime = (text: string): boolean =>
  !IN_THE_PAST.test(text) &&
  ((LIFT_VERBS.test(text) && parseWeeks(withoutFrequency(text)) !== undefined) ||
    (GOAL_WORDS.test(text) && !ONE_SET.test(text) && sessionDayIn(text) === null)) &&
  liftGoalIn(text) !== null;

/**
 * With these words a goal needs no time span, as in "my goal is a 100 kg bench". In exchange, a
 * message that names reps or sets, or a day for a workout, is refused on this path. "bench 100 kg"
 * has neither goal words nor weeks and so asks for nothing.
 */
const GOAL_WORDS = anyOf(
  /(?:my |the )(?:goal|target|dream)|want to (?:be able to )?(?:bench|squat|deadlift|lift|reach|hit|get)|wanna (?:bench|squat|deadlift|lift|reach|hit|get)/,
  /[0-9] ?(?:kgs?|kilos|lbs?|pounds)? by (?:the |next |my )?\p{L}/u,
  wordOf('نفسي', 'هدفي', 'حلمي', 'طموحي'),
  /(?:عايزه?|عاوزه?|اريد|ابي|ابغي|بدي|ازاي|كيف|عشان) (?:ان )?(?:(?:ال)?\p{L}+ (?:بتاعي |حقي )?)?(?:اشيل|[اي]وصل|ارفع|[اي]صل)(?!\p{L})/u,
  /(?:how (?:do|can|could|should) i|want to|help me) (?:get|bring|take|reach|push|raise) (?:\p{L}+ ){0,4}(?:to |of )?[0-9]/u,
);
/** A load for so many reps is for a workout, not for months. */
const ONE_SET = /[0-9] ?(?:x|\*|reps?|sets?|عد|تكرار|مجموع|سيت)/;

/** How long a goal should take, by the best set of the last months. */
export function liftGoalLine(
  { exerciseId, loadKg }: LiftGoal,
  planWeeks: number,
  {
    id,
    experience,
    events,
    now,
    unit,
  }: Pick<TrainingProfile, 'id' | 'experience'> & {
    readonly events: readonly SetEvent[];
    readonly now: string;
    readonly unit?: LoadUnit | undefined;
  },
): LocalizedText {
  // An exercise that the catalog doesn't know is told by its id, so the text never has a gap.
  const exercise = exerciseById(exerciseId)?.name ?? { ar: exerciseId, en: exerciseId };
  const spoken = (kg: number) => loadText(kg, unit, 'كيلو');
  const recent = setsSince(events, Date.parse(now) - WINDOW_DAYS * MS_PER_DAY);
  const best = bestSetOf({ id, sets: recent }, exerciseId, now);
  if (!best) return filledText(NOT_LOGGED, { exercise: inSentence(exercise), load: spoken(loadKg) });
  // Rounded only for the text; the comparison and the estimate below use the exact value.
  const load = spoken(Math.round(best.oneRepMaxKg));
  if (best.oneRepMaxKg >= loadKg) return filledText(REACHED, { exercise: inSentence(exercise), load });
  // Solves max × (1 + gain)^weeks = goal for the weeks. From 80 to 100 kg at the intermediate
  // 0.005, ln(1.25) / ln(1.005) is 44.7, so 45 weeks. Goals already reached have returned above,
  // which keeps the logarithm above zero and the result at one week or more.
  const weeks = Math.ceil(Math.log(loadKg / best.oneRepMaxKg) / Math.log(1 + WEEKLY_GAIN[experience]));
  return filledText(weeks <= planWeeks ? WITHIN_PLAN : BEYOND_PLAN, {
    exercise,
    load,
    weeks: weeksText(weeks),
    planWeeks: weeksText(planWeeks),
  });
}

export const weeksText = (weeks: number): LocalizedText => ({
  ar: countMessage('weeks', weeks, 'ar-EG'),
  en: countMessage('weeks', weeks, 'en'),
});

/**
 * Here `{load}` is the goal, as there is no estimate to tell. In the other three texts it is the
 * estimated max.
 */
const NOT_LOGGED: LocalizedText = {
  ar: 'هدفك في «{exercise}»: {load} لعدّة واحدة. سجّل التمرين ده كام مرة وأنا أحسبلك المدة المتوقعة.',
  en: "Your goal for {exercise}: {load} for one rep. Log that exercise a few times, and I'll estimate how long your goal will take.",
};
const REACHED: LocalizedText = {
  ar: 'أقصى وزن متوقع ليك في «{exercise}» حوالي {load}، يعني الهدف ده قريب أو اتحقق. جرّب هدف أعلى.',
  en: "Your estimated max for {exercise} is about {load}, so you're close to this goal or past it. Try a higher one.",
};
/**
 * The English text opens with the name of the exercise, as does the one below, so both get it as
 * the catalog writes it and not through `inSentence`.
 */
const WITHIN_PLAN: LocalizedText = {
  ar: '«{exercise}»: دلوقتي حوالي {load} لعدّة واحدة (تقدير من سجلك). بمستواك ده، هدفك محتاج حوالي {weeks}، يعني مدة الخطة دي تكفيه.',
  en: '{exercise}: right now you can lift about {load} for one rep (an estimate from your log). At your level, your goal takes about {weeks}, so it fits this plan.',
};
const BEYOND_PLAN: LocalizedText = {
  ar: '«{exercise}»: دلوقتي حوالي {load} في عدّة واحدة (تقدير من سجلك). بمستواك الحالي، هدفك هياخد حوالي {weeks}، والخطة {planWeeks}، فابدأ بهدف أصغر في الخطة دي، وكمّل بعدها.',
  en: '{exercise}: right now you can lift about {load} once (an estimate from your log). At your level, your goal takes about {weeks}, longer than this plan ({planWeeks}), so start with a smaller goal in this plan, and go on from there.',
};
