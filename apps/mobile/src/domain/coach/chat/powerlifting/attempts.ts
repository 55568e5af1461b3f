/*
 * Answers two kinds of powerlifting question: what to lift at a meet, and how a total scores or
 * which class a bodyweight falls in. Each exported reader gets one clause and returns lines to
 * say, or undefined so that the next reader can try. Neither sets or clears anything, so a clause
 * read here is only answered. Attempts and points both rest on one remembered overview of the
 * profile and logged sets, while the class needs only bodyweight and sex. Missing data gives a
 * line that asks for it.
 */
import { type LocalizedText, type PowerliftingLift, remembered } from '@velmo/contracts';
import { entryText } from '@velmo/localisation';
import {
  type AttemptPlan,
  arabicNumber,
  barStep,
  ipfWeightClass,
  POWERLIFTING_LIFTS,
  powerliftingOverview,
  powerliftingScores,
  type ScoreSex,
  thirdAfterSecond,
} from '@velmo/training-engine';
import { attemptShares } from '../../../training/powerlifting/attempt-shares';
import { loadsIn } from '../load-words';
import { anyOf, wordOf } from '../phrases';
import type { Clause, ClauseReader } from './clause-reader';
import { ATTEMPT_WORDS, MEET_WORDS } from './competition-words';
import { LIFT_NAMES, liftsIn } from './lift-words';

const SECOND_WORDS = anyOf(wordOf('second', '2nd'), /التانيه|الثانيه|تاني محاوله/);
const THIRD_WORDS = anyOf(wordOf('third', '3rd'), /التالته|الثالثه|تالت محاوله/);
const EASY_WORDS = /easy|سهل|خفيف/;
const HARD_WORDS = /grind|hard|تقيل|صعب|بالعافيه/;

/** What to lift at a meet: the planned attempts, or the third one after the second. */
export const readAttempts: ClauseReader = (clause) => {
  const { text, lift, unit, equipment } = clause;
  // "Second was 200, what about the third?" never says "attempt", so naming both ordinals counts
  // too. Ordinals are common words, which is why the lifting check on the next line still has to
  // pass.
  const isAboutThird = SECOND_WORDS.test(text) && THIRD_WORDS.test(text);
  if (!(ATTEMPT_WORDS.test(text) || isAboutThird) || !isAboutLifting(clause)) return undefined;
  const { attempts } = overviewOf(clause);
  // Undefined when the clause is about no single lift, or when that lift has no plan yet. Both
  // cases skip the third-attempt answer and end in the list below.
  const planned = lift && attempts[lift];
  // A load is looked for only when the second attempt is named, and the first one found is taken
  // as its weight.
  const [second] = SECOND_WORDS.test(text) ? loadsIn(text, unit) : [];
  if (lift && planned && second) {
    // The suggestion weighs the load just lifted and its effort against the planned third. Without
    // known equipment `step` is undefined.
    const third = thirdAfterSecond({
      second: second.kg,
      plannedThird: planned.third,
      secondRpe: effortIn(text, second.end),
      step: equipment && barStep(equipment),
    });
    const { ar, en } = LIFT_NAMES[lift];
    return {
      lines: [
        {
          ar: `المحاولة التالتة في ${ar}: ${arabicNumber(third)} كجم.`,
          en: `Third ${en} attempt: ${third} kg.`,
        },
      ],
    };
  }
  // A named lift is answered alone, even when it has no plan. With none named, a bench-only meet
  // lists just the bench, and otherwise all three lifts are listed.
  const lifts = lift ? [lift] : clause.settings.meet?.benchOnly ? (['bench'] as const) : POWERLIFTING_LIFTS;
  return { lines: [...lifts.map((each) => attemptsLine(each, attempts[each])), attemptShares(attempts)] };
};

const POINTS_WORDS = anyOf(wordOf('dots'), /wilks|ipf ?gl|دوتس|ويلكس|(?<!\p{L})جي ال(?!\p{L})/u);
/** Games and challenges have points and scores as well. */
const ANY_POINTS_WORDS = anyOf(wordOf('points', 'score'), /نقط|سكور/);
/**
 * These veto only the general words: "my score in the challenge" is left alone, but "dots" counts
 * whatever else the clause says.
 */
const GAME_WORDS = /game|match|challenge|quest|friend|لعبه|ماتش|تحدي|صحاب|اصحاب/;
const CLASS_WORDS = /weight ?class|ويت ?كلاس|فئه (?:الوزن|كام)|فئتي|وزن كام في البطوله/;

/** How a total counts, and the class that the user competes in. */
export const readPoints: ClauseReader = (clause) => {
  const { text, settings, sex = undefined, bodyweightKg } = clause;
  const asksClass = CLASS_WORDS.test(text);
  const asksPoints =
    POINTS_WORDS.test(text) ||
    (ANY_POINTS_WORDS.test(text) && !GAME_WORDS.test(text) && isAboutLifting(clause));
  if (!asksClass && !asksPoints) return undefined;
  // The sex chosen for scoring in the settings wins over the one known from the context.
  const scoreSex = settings.scoreSex ?? sex;
  // A bodyweight of 0 counts as missing too. The class depends on both values as much as the
  // points do, so either question stops here.
  if (!scoreSex || !bodyweightKg) return { lines: [POINTS_NEED_BODYWEIGHT] };
  return {
    lines: [
      ...(asksClass ? classLines(bodyweightKg, scoreSex) : []),
      ...(asksPoints ? [pointsLine(clause, bodyweightKg, scoreSex)] : []),
    ],
  };
};

const isAboutLifting = ({ text, message, isPowerlifter }: Clause): boolean =>
  isPowerlifter || liftsIn(text).length > 0 || MEET_WORDS.test(message);

/**
 * Takes four fields out of the clause because the clause object is new each time, while these
 * values stay the same through one message. The plan follows the stored profile, not
 * `clause.settings`.
 */
const overviewOf = ({ profile, events, now, equipment }: Clause) => overview(events, profile, now, equipment);

/** Each clause of a message asks for the same one. */
const overview = remembered(
  (
    events: Clause['events'],
    profile: Clause['profile'],
    now: Clause['now'],
    equipment: Clause['equipment'],
  ) => powerliftingOverview({ profile, events, now, equipment }),
);

/** How hard the second attempt was, from what is said after its load. */
function effortIn(text: string, start: number): number {
  // Reads 5 to 10 with at most one decimal for 5 to 9, and starts after the load so that the
  // weight is not taken for a rating. The guards on both sides reject parts of longer numbers:
  // "200 kg at 8.5" gives 8.5, while 85 or 10.5 gives nothing.
  const rated = /(?<![\d.])(10|[5-9](?:\.\d)?)(?![\d.])/.exec(entryText(text).slice(start))?.[1];
  if (rated !== undefined) return Number(rated);
  // Without a number, words from the whole clause decide, not just those after the load. Easy is
  // tested first and wins over hard; with neither, the effort is taken as 9.
  if (EASY_WORDS.test(text)) return 7.5;
  return HARD_WORDS.test(text) ? 10 : 9;
}

function attemptsLine(lift: PowerliftingLift, planned: AttemptPlan | undefined): LocalizedText {
  const { ar, en } = LIFT_NAMES[lift];
  // Each lift is checked by itself, so one without a plan asks for data while the others still
  // show their numbers.
  if (!planned) {
    return {
      ar: `${ar}: سجّل كام مجموعة أو اكتب الماكس بتاعك الأول.`,
      en: `For the ${en}, log some sets or enter a max first.`,
    };
  }
  const { opener, second, third } = planned;
  const [first, next, last] = [opener, second, third].map(arabicNumber);
  return {
    ar: `${ar}: الأولى ${first}، التانية ${next}، التالتة ${last} كجم.`,
    en: `For the ${en}: first ${opener}, second ${second}, third ${third} kg.`,
  };
}

function classLines(bodyweightKg: number, sex: ScoreSex): LocalizedText[] {
  const found = ipfWeightClass(bodyweightKg, sex);
  if (!found) return [];
  // With a limit of 120 and `plus` set, English shows "120+" and Arabic puts the sign before the
  // number.
  const { limitKg, plus } = found;
  const limit = arabicNumber(limitKg);
  return [
    {
      ar: `فئتك في الاتحاد الدولي: ${plus ? '+' : ''}${limit} كجم. وبلاش تخسر مية أو وزن بسرعة عشان تدخل فئة تانية.`,
      en: `Your IPF class: ${limitKg}${plus ? '+' : ''} kg. Don't lose water or weight fast to get into another class.`,
    },
  ];
}

function pointsLine(clause: Clause, bodyweightKg: number, sex: ScoreSex): LocalizedText {
  const { totalKg } = overviewOf(clause);
  // Only an undefined total asks for maxes.
  if (totalKg === undefined) return POINTS_NEED_MAXES;
  const scores = powerliftingScores(totalKg, bodyweightKg, sex, clause.settings.meet?.benchOnly);
  // One decimal for all three, so 78.26 is shown as 78.3. The empty defaults are for the type
  // checker: mapping three scores always gives three strings.
  const [dots = '', ipfGl = '', wilks = ''] = [scores.dots, scores.ipfGl, scores.wilks].map((score) =>
    score.toFixed(1),
  );
  return {
    ar: `بالمجموع المتوقع ${arabicNumber(totalKg)} كجم: DOTS ${arabicNumber(dots)}، IPF GL ${arabicNumber(ipfGl)}، Wilks ${arabicNumber(wilks)}.`,
    en: `With an expected total of ${totalKg} kg: DOTS ${dots}, IPF GL ${ipfGl}, Wilks ${wilks}.`,
  };
}

const POINTS_NEED_BODYWEIGHT: LocalizedText = {
  ar: 'عشان أحسب النقط، محتاج وزنك ونوعك (راجل أو ست). اكتبهم في صفحة الباور ليفتنج أو «الأكل».',
  en: 'To calculate your points, I need your bodyweight and sex. Enter them on the Powerlifting or Food page.',
};
const POINTS_NEED_MAXES: LocalizedText = {
  ar: 'الأول محتاجين الماكس في الرفعات التلاتة.',
  en: 'We need a max for all three lifts first.',
};
