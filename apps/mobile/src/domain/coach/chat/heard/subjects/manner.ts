/*
 * Turns what someone says about the way workouts are made, from loads, sets and rests to warm-ups
 * and stretching, into changes, explanations or questions back. A matched wish hands its `does`
 * the details already read and the whole message; word patterns then settle which way the change
 * goes. Most answers leave through `formulaBecomes` for the training formula or `settings` for the
 * training mix, and an undefined result means the words turned out to be about something else.
 * Steps such as "more rest" start from the values resolved from the profile, so they build on the
 * current plan. Many patterns stand below `MANNER` because they are read only when a wish runs.
 */
import { clamp, type EquipmentArea, type LocalizedText } from '@velmo/contracts';
import { equipmentAreas } from '@velmo/exercise-catalog';
import { parseNumeric } from '@velmo/localisation';
import { resolveTrainingFormula, resolveTrainingMix } from '@velmo/training-engine';
import { filledText } from '../../../lines/filled-text';
import { otherFoodRequest } from '../../actions/food-requests';
import { ASKED_WITH, equipmentIn } from '../../equipment-names';
import { mainBlocks } from '../../figures/plan-figures';
import {
  FEW_REPS,
  type FormulaChange,
  MANY_REPS,
  repRanges,
  rests,
  withSets,
  withVolume,
} from '../../formula/formula-changes';
import { RESTS_NOW, repCountIn, repRangeIn, restIn, setCountIn } from '../../formula/formula-numbers';
import { anyOf } from '../../phrases';
import { isQuestion, wantsAnswer } from '../../questions';
import { foundAt, placeWith } from '../../readers/app-places';
import { formulaBecomes } from '../../readers/formula';
import { explained } from '../../readers/questions';
import type { Message } from '../../reading';
import { minutesIn } from '../../time-words';
import type { Details } from '../details';
import { directions } from '../directions';
import { BELOW_STRENGTH } from '../opposite';
import { type Done, question, type Wish, wish } from '../wish';
import { answerAbout, REPS_AND_RESTS } from './common-questions';
import { fed } from './food';
import { DAILY, settings } from './goals';
import { termIn } from './gym-terms';
import { WHEN_TAKEN } from './newcomers-questions';
import { reminderThen } from './notices';
import { loadOf } from './trouble';

/** Wishes that name no number: what they change in the formula. */
const CHANGES: readonly (readonly [id: string, ar: string, en: string, change: FormulaChange])[] = [
  ['heavyload', 'أوزان أتقل', 'heavier weights', FEW_REPS],
  ['lightload', 'أوزان أخف', 'lighter weights', MANY_REPS],
  ['bodyweight', 'تمارين أكتر بوزن الجسم', 'more bodyweight exercises', { bodyweightBias: 0.6 }],
  ['heavylight', 'أيام تقيلة وأيام خفيفة', 'heavy and light days', { repUndulation: true }],
  ['noheavylight', 'نفس العدّات كل مرة', 'the same number of reps each time', { repUndulation: false }],
];

/**
 * Said above the change when the load wish ends up lighter, whichever of the two load ids it came
 * in under.
 */
const LIGHTER: LocalizedText = {
  ar: 'أوزان أخف، بعدّات أكتر.',
  en: 'Lighter weights, with more reps.',
};
const HEAVIER: LocalizedText = {
  ar: 'أوزان أتقل، بعدّات أقل.',
  en: 'Heavier weights, with fewer reps.',
};

/** "Fewer sets, but heavier": what is less are the sets. */
const IS_HEAVIER = /(?<!\p{L})(?:heavier|ا[تث]قل)(?!\p{L})/u;
/**
 * The Arabic is spelled with a bare alef and a final ه (اقل, كفايه), here as in the other
 * patterns, so the text has to arrive in that spelling to match.
 */
const FEWER_REPS =
  /(?:less|fewer|lower?|reduce (?:the )?|cut (?:the )?) ?reps|(?:عدات|تكرارات?|اكرر) (?:اقل|قليل)|(?:قلل|نقص|خفف)\p{L}* (?:ال)?(?:عدات|تكرار)/u;
const MORE_REPS =
  /(?:more|extra|higher|add) reps|(?:عدات|تكرارات?) (?:اك[تث]ر|ازيد|اعلي)|(?:زود|زيد|كتر|كثر)\p{L}* (?:ال)?(?:عدات|تكرار)/u;

/** "12 are enough" are the most. */
const rangeOf = (reps: number, text: string): readonly [number, number] => {
  // One number becomes a range two wide. "12 reps" gives 12 to 14, while "12 are enough" starts
  // two lower and gives 10 to 12. The two clamps keep the width at the edges: 20 becomes 18 to 20,
  // and 3 becomes 4 to 6.
  const least = AT_MOST.test(text) ? reps - 2 : reps;
  return [clamp(least, 4, 18), clamp(least + 2, 6, 20)];
};
const AT_MOST =
  /(?<!\p{L})(?:enough|plenty|at most|max(?:imum)?|no more than|up to)(?!\p{L})|كفايه|[يت]كفي|(?:مش|لا|مو) (?:اك[تث]ر|ازيد)|بالكتير|كحد اقصي/u;

/**
 * Tells "fewer reps" from "fewer sets" when the message has a direction but no number. The English
 * needs whole words; the Arabic also matches with a prefix or an ending attached.
 */
const OF_REPS = /(?<!\p{L})reps?(?!\p{L})|عدات|عده|تكرار/u;

/**
 * Days off share the word "rest" with the pause between sets, so the rest wish steps aside when
 * this matches.
 */
const FREE_DAYS = /rest days?|days? (?:of rest|off)|(?:يوم|ايام|يومين) (?:ال)?(?:راحه|اجازه)/;
/** "A minute instead of two." */
const GIVEN_UP_REST =
  /(?<!\p{L})(?:instead of|rather than|not|بدل|بدال|بدلا من|مش|مو) (?:an? |one |two |\p{N}+ )?(?:min\p{L}*|sec\p{L}*|دقي?ق\p{L}*|دقايق|ثاني\p{L}*|ثواني)(?: ونصف?)?/u;
/** "The workout is long and the rest is short." */
const REST_TOO_SHORT = /(?:راحه|rests?)(?: \S+)? (?:قصير|قليل|short(?!er))/u;
/**
 * In minutes. A longer time in the details is not taken for a pause between sets, as it may well
 * be the length of a workout.
 */
const LONGEST_REST = 5;
/**
 * In seconds. Up to this much can be added to or taken from the present rest; a larger amount is
 * read as the new rest itself.
 */
const MOST_STEP = 60;
/**
 * Words that make an amount a step and not a new length. The lookahead at the start turns down
 * "cut my rest to 60 seconds", where 60 is the goal, but lets "cut 30 seconds" through. It guards
 * the first alternative only; the Arabic ones after it spell out their own order of words.
 */
const IS_STEP =
  /^(?!.* (?:to|ل|الي) (?:an?|one|\p{N}|دقيق|نص)).*(?<!\p{L})(?:by|add|cut|take off|extra|[0-9]+ ?\p{L}* (?:more|less|longer|shorter))(?!\p{L})|(?:قلل|نقص|زود|زيد|قصر|طول)\p{L}* (?:ال)?راحه\p{L}* (?:ب)?[0-9]+ ?(?:ث|د)|[0-9]+ ?\p{L}+ (?:زياده|كمان|اقل)(?!\p{L})/u;
/**
 * Also decides whether a warm-up is counted in sets or in minutes.
 */
const OF_SETS = /(?<!\p{L})(?:sets?|(?:ال)?(?:مجموع\p{L}*|سيت\p{L}*|مجاميع))(?!\p{L})/u;
/**
 * With one of these words a number for stretching counts sessions in a week, not minutes in a
 * workout. Yoga is here because it is treated as a session of its own.
 */
const ON_A_DAY = anyOf(
  /(?<!\p{L})(?:days?|weeks?|weekly|sessions?|times?|once|twice|yoga)(?!\p{L})/u,
  /(?<!\p{L})(?:يوم|يومين|ايام|مره|مرتين|مرات|حصه|حصص|(?:ال)?اسبوع\p{L}*|يوجا|يوغا)(?!\p{L})/u,
);
/** "3 days, and stretching at the end" counts the days of training. */
const AT_END =
  /at the end|(?:after|end of) (?:each|every|the|my)? ?(?:workout|session|training)|(?:في|ب) ?(?:ال)?(?:نهايه|اخر)(?! (?:ال)?اسبوع)|بعد (?:كل |ال)?تمرين/;
/**
 * Has no `g` flag on purpose: it is used with `test`, which would otherwise carry its position
 * from one message to the next.
 */
const STRETCHES = /stretch|split|toes|استرتش|ستريتش|اطال|استطال/;

/**
 * Sets to zero just the stretching parts that are running now. With a 5-minute cooldown and no
 * mobility, the change holds `cooldownMinutes: 0` and nothing else; with none running there is
 * nothing to change, so it says so instead.
 */
function withoutStretching({ profile, now }: Message): Done {
  const mix = resolveTrainingMix(profile, now);
  const running = STRETCHING.filter((extra) => mix[extra] > 0);
  return running.length > 0
    ? settings({ trainingMix: Object.fromEntries(running.map((extra) => [extra, 0])) })
    : explained(NO_STRETCHING);
}

/**
 * In minutes. `IS_LONGEST` gives the same figure in words, so the two have to change together.
 */
const LONGEST_WARMUP = 8;
/**
 * Puts the explanation first when more was asked for than the plan allows. `asked` has to be the
 * number before clamping: 15 gets the line, 8 does not, and a missing number counts as 0 and adds
 * nothing.
 */
const withLongest = (done: Done, asked = 0): Done =>
  asked > LONGEST_WARMUP ? { ...done, lines: [IS_LONGEST, ...(done.lines ?? [])] } : done;
const IS_LONGEST: LocalizedText = {
  ar: 'أطول تسخين في الخطة ٨ دقايق.',
  en: 'The longest warm-up in a plan is 8 minutes.',
};

/** How workouts are made: their sets, loads and extras. */
const MOST_STRETCHING = 8;
/**
 * `{minutes}` is filled with the number asked for, while the 8 is written out and has to agree
 * with `MOST_STRETCHING`.
 */
const NO_LONGER: LocalizedText = {
  ar: 'أقصى مدة ليها في التمرين ٨ دقايق، مش {minutes}.',
  en: 'It can take 8 minutes of a workout at most, not {minutes}.',
};

/** "I can't get down on the floor, all on a chair please." */
const ON_A_CHAIR = /(?<!\p{L})(?:chair|seated|sitting|(?:ال)?كرسي|قاعده?|جالسه?)(?!\p{L})/u;

/**
 * Wishes with several ids share one `does`, which learns from its third argument which id was
 * matched. `CHANGES` is spread while this list is built, so it must be declared above it.
 */
export const MANNER: readonly Wish[] = [
  ...CHANGES.map(([id, ar, en, change]) =>
    wish({
      ids: [id],
      name: { ar, en },
      uses: ['amount', 'change', 'kit', 'exercises', 'days', 'weekdays'],
      // The checks run from the narrow to the general: a wish for slower progress, then a load for
      // one named exercise, then the rep range for all exercises. Swapping them would let "heavier
      // squats" change the whole formula.
      does({ exercises: [named], change: way }, { text }) {
        if (id === 'heavyload' && SLOWLY.test(text))
          return formulaBecomes({ progressionPace: 'conservative', loadIncrementMultiplier: 1 });
        // True for `heavyload` and `lightload` alone; the ids about heavy and light days end in
        // "light".
        const isLoad = /load$/.test(id);
        if (isLoad && named?.[0] !== undefined) return loadOf(named[0]);
        // "Lower reps, heavier weight": what is less are the reps.
        if (isLoad && FEWER_REPS.test(text)) return formulaBecomes(FEW_REPS);
        // `lightload` is recognised by being the very same object as `MANY_REPS`, so its entry in
        // `CHANGES` must not become a copy. "Less heavy" comes in as `heavyload` with the change
        // "less" and turns light here, unless the text says "heavier" or matches `BELOW_STRENGTH`.
        const isLight =
          MORE_REPS.test(text) ||
          change === MANY_REPS ||
          (id === 'heavyload' && way === 'less' && !BELOW_STRENGTH.test(text) && !IS_HEAVIER.test(text));
        const done = formulaBecomes(isLight ? MANY_REPS : change);
        // The line follows the direction that was chosen, not the id, so "less heavy" is answered
        // with lighter weights.
        return isLoad ? { ...done, lines: [isLight ? LIGHTER : HEAVIER, ...(done.lines ?? [])] } : done;
      },
    }),
  ),
  wish({
    ids: ['machines', 'freeweights'],
    name: { ar: 'أجهزة ولا أوزان حرة', en: 'machines or free weights' },
    uses: ['kit', 'exercises', 'change'],
    does: ({ kit }, message, id) => {
      const { text, day } = message;
      // "Only machines today" and "an alternative with dumbbells" leave the gym as it is.
      if ((day !== null && ONLY_ONE_KIND.test(text)) || ASKED_WITH.test(text)) return explained(WHEN_TAKEN);
      // The id is only the fallback: words in the message that favour or refuse one kind come
      // first.
      const isFree = prefersFree(text, id === 'freeweights');
      // Goes from the strictest reading to the mildest, each step passing on with undefined.
      // Refused equipment is marked absent; "only machines" switches off the free-weight areas the
      // gym has; anything else just leans the choice by 0.6 one way or the other. "Only machines
      // and dumbbells" skips the middle step, because switching off those areas would take the
      // dumbbells too.
      return (
        withoutKit(kit, message) ??
        (ONLY_ONE_KIND.test(text) && !(HAS_DUMBBELLS.test(text) && !isFree)
          ? withoutAreas(isFree ? ['machines'] : FREE_AREAS, message)
          : undefined) ??
        formulaBecomes({ freeWeightBias: isFree ? 0.6 : -0.6 })
      );
    },
  }),
  wish({
    ids: ['fasterprogress', 'slowerprogress'],
    name: { ar: 'سرعة زيادة الأوزان', en: 'how soon your weights get heavier' },
    uses: ['amount', 'change', 'when', 'numbers'],
    does(_, { text }, id) {
      // "Losing weight too fast" is about the body, not the bar, so it points to the weight
      // screen. If no such place is found, the message is still handled as a wish about loads.
      const weight = OF_BODY_WEIGHT.test(text) ? placeWith('weight') : undefined;
      if (weight) return foundAt(weight);
      // Slow words win over the id, and `SLOWLY` contains "too fast", so a complaint about speed
      // slows things down even under `fasterprogress`. Fast words can in turn overrule the
      // `slowerprogress` id.
      return formulaBecomes(
        SLOWLY.test(text) || (id === 'slowerprogress' && !FAST.test(text))
          ? { progressionPace: 'conservative', loadIncrementMultiplier: 1 }
          : { progressionPace: 'fast', loadIncrementMultiplier: 1.5 },
      );
    },
  }),
  wish({
    ids: ['sets'],
    name: { ar: 'المجموعات والعدّات', en: 'your sets and reps' },
    uses: ['numbers', 'amount', 'change', 'minutes'],
    does({ numbers, change }, { profile, now, text }) {
      // "3x12" gives "3" and "12" as text; the skipped first entry is the whole match. Without a
      // match all of them are undefined.
      const [, sets, reps] = SETS_BY_REPS.exec(text) ?? [];
      // "The reps as they were, 8 to 12."
      const range = repRangeIn(text) ?? repRangeIn(RANGE.exec(text)?.[0].concat(' reps') ?? '');
      // A single count is looked for only when there is no range, so that "8 to 12" is not also
      // read as 8 or 12. `parseNumeric` can give null, which is turned into undefined to suit the
      // checks below.
      const count =
        range === undefined
          ? (repCountIn(text) ?? (reps ? (parseNumeric(reps) ?? undefined) : undefined))
          : undefined;
      const [only, ...others] = numbers;
      // Direction as a number: +1 for more, -1 for less, 0 when the message gives none.
      const step = change === 'more' ? 1 : change === 'less' ? -1 : 0;
      // "Drop a set."
      const isStep = only === 1 && step !== 0;
      // A lone number counts as sets, but once reps or further numbers are present it could mean
      // either, so `setCountIn` has to find it in the words. The 1 in "drop a set" is a step, not
      // a total of one set, and is left out here.
      const named =
        (sets ? (parseNumeric(sets) ?? undefined) : undefined) ??
        (TWO_SETS.test(text) ? 2 : undefined) ??
        (range || count || others.length > 0 ? setCountIn(text) : isStep ? undefined : only);
      const rest = restIn(text)?.seconds;
      const { setsPerExercise } = resolveTrainingFormula(profile, now);
      // Parts that are undefined or 0 spread to nothing, so the formula holds only what was said.
      // "3x12" gives three sets and 12 to 14 reps. A set count above 6 is ignored: a bare "12"
      // adds no sets.
      const formula: FormulaChange = {
        ...(range && repRanges(range)),
        ...(count && repRanges(rangeOf(count, text))),
        ...(named && named <= 6 && withSets(named)),
        ...(rest && rests(rest)),
      };
      // Stated numbers win over a direction, so "more sets, 4" means four and not one more than
      // now.
      if (Object.keys(formula).length > 0) return formulaBecomes(formula);
      if (step === 0) return HOW_MANY;
      // "Fewer reps" speaks of no sets.
      if (OF_REPS.test(text) && !OF_SETS.test(text)) return formulaBecomes(step > 0 ? MANY_REPS : FEW_REPS);
      // One set up or down from what the plan has now: with 3 sets, "drop a set" asks for 2.
      return formulaBecomes(withSets(setsPerExercise + step));
    },
  }),
  wish({
    ids: ['reserve'],
    name: { ar: 'توقّف المجموعة قبل الفشل بكام عدّة', en: 'how close you go to your limit' },
    uses: ['numbers', 'amount', 'change'],
    // `targetRir` is how many reps are left undone when a set stops, so a lower value means harder
    // work and 0 means going to failure.
    does({ numbers: [left], change }, { text, profile, now }) {
      const { targetRir } = resolveTrainingFormula(profile, now);
      const isFailing = FAILS.test(text);
      // "What does failure mean?" wants the term explained. This has to come before the lines
      // below, which would take the word itself as a wish to go to failure.
      const term = isFailing && wantsAnswer(text) ? termIn(text) : undefined;
      if (term) return explained(term);
      const { unwanted } = directions(text, 'wanted', (part) => (FAILS.test(part) ? ['failing'] : []));
      // "Not to failure" asks for at least 2 left and keeps a higher target: 1 becomes 2, 3 stays
      // 3.
      if (unwanted.length > 0) return formulaBecomes({ targetRir: Math.max(2, targetRir) });
      // Numbers above the limit are not taken as reps left, since they may count something else.
      // "Two" written as a word, or as the Arabic dual, is caught by `TWO_LEFT`.
      const reserve = left !== undefined && left <= MOST_RESERVE ? left : TWO_LEFT.test(text) ? 2 : undefined;
      // A number outweighs the mention of failure: "stop 1 short of failure" gives 1, plain "to
      // failure" gives 0.
      if (reserve !== undefined || isFailing) return formulaBecomes({ targetRir: reserve ?? 0 });
      // Leaving and pushing are opposites, and "less" flips either one. "Leave more" and "push me
      // less" both add a rep in reserve; "leave less" and "push me more" both take one away.
      const leaves = LEAVES.test(text);
      if (!leaves && !PUSHES.test(text)) return HOW_CLOSE;
      // "Leave more in the tank", "tire me more".
      const step = leaves === (change !== 'less') ? 1 : -1;
      // Moves one rep from the present target and stays within 0 to 4, so with 2 in reserve "push
      // me harder" gives 1, and at 0 it changes nothing.
      return formulaBecomes({ targetRir: clamp(targetRir + step, 0, MOST_RESERVE) });
    },
  }),
  wish({
    ids: ['tempo'],
    name: { ar: 'سرعة رفع الوزن ونزوله', en: 'how fast you lift and lower the weight' },
    uses: ['change', 'amount', 'numbers', 'muscles'],
    // Refusing the wish as a whole switches tempo off. Otherwise the wording picks the setting,
    // with "normal" checked before "no" and slow as the default.
    turnedDown: () => settings({ tempoPreference: 'off' }),
    // "The app is slow."
    does: (_, { text }) =>
      OF_THE_APP.test(text)
        ? undefined
        : settings({
            tempoPreference: USUAL_TEMPO.test(text) ? 'standard' : NO_TEMPO.test(text) ? 'off' : 'slow',
          }),
  }),
  wish({
    ids: ['compounds'],
    name: { ar: 'تمارين لكذا عضلة أو لعضلة واحدة', en: 'exercises for several muscles or for one' },
    uses: ['change', 'exercises', 'kit'],
    does(_, { text }) {
      const { wanted, unwanted } = directions(text, 'wanted', (part) =>
        LIFTS.flatMap(([kind, words]) => (words.test(part) ? kind : [])),
      );
      // A single wanted kind decides. Failing that, refusing isolation counts as asking for
      // compounds: "no isolation" gives 1.5, "isolation, no compounds" gives 0.5.
      const isBig = wanted.length === 1 ? wanted[0] === 'big' : unwanted[0] === 'small';
      return formulaBecomes({ compoundBias: isBig ? 1.5 : 0.5 });
    },
  }),
  wish({
    ids: ['functional'],
    name: { ar: 'تمارين فانكشنال', en: 'functional training' },
    uses: ['minutes', 'days', 'change', 'numbers'],
    turnedDown: () => settings({ trainingMix: { functionalBlockMinutes: 0, functionalSessionsPerWeek: 0 } }),
    // A number of days asks for whole sessions, held to 1 to 3 a week; without one it becomes a
    // block inside workouts, 10 minutes unless told otherwise and held to 8 to 15. "5 days"
    // therefore gives 3 sessions.
    does: ({ minutes, days: [days] }) =>
      settings({
        trainingMix:
          days !== undefined
            ? { functionalSessionsPerWeek: clamp(days, 1, 3) }
            : { functionalBlockMinutes: clamp(minutes ?? 10, 8, 15) },
      }),
  }),
  wish({
    ids: ['restlength'],
    name: { ar: 'الراحة بين المجموعات', en: 'the rest between sets' },
    uses: ['minutes', 'amount', 'numbers', 'change'],
    does({ numbers: [number], minutes, change }, { profile, now, text: typed }) {
      // The rest being given up is cut out first, so that "one minute instead of two minutes"
      // leaves one amount to read.
      const text = typed.replace(GIVEN_UP_REST, ' ');
      if (FREE_DAYS.test(text) || RESTS_NOW.test(text)) return undefined;
      // The present rests are the base for steps and the measure for complaints. The amount below
      // is looked for in widening ways: as written, with "rest" put in front so that a bare "two
      // minutes" can be read, then a plain number of 30 or more as seconds, and last a short time
      // in minutes.
      const { compoundRestSeconds, isolationRestSeconds } = resolveTrainingFormula(profile, now);
      // "Two minutes" or "90".
      const named =
        restIn(text)?.seconds ??
        restIn(`rest ${text}`)?.seconds ??
        restIn(`rest ${SOME_MINUTES.exec(text)?.[0]}`)?.seconds ??
        (number && number >= 30 ? number : undefined) ??
        (minutes && minutes <= LONGEST_REST ? minutes * 60 : undefined);
      // "I rest 5 minutes, too long" tells how it is now.
      const told = named && TOO_LONG.test(text) && named >= compoundRestSeconds ? undefined : named;
      // Reps named along with the rest, as in "90 seconds and 12 reps", are carried into the same
      // change when the rest is set outright.
      const reps = repRangeIn(text) ?? repCountIn(text);
      const range: readonly [number, number] | undefined =
        typeof reps === 'number' ? rangeOf(reps, text) : (reps ?? undefined);
      // "30 seconds less."
      const isMore = change === 'more' && told !== undefined && told < isolationRestSeconds;
      // "More rest, 60 seconds" is ambiguous. With 90 seconds on isolation now, 60 would not be
      // more, so it is added; with 45 now, it is the new length. Step words such as "by" settle it
      // without that comparison.
      if (told && told <= MOST_STEP && (isMore || IS_STEP.test(text))) {
        // With rests of 120 and 75 seconds, "30 seconds less" hands 90 and 45 to `rests`, keeping
        // the gap between the two kinds.
        const by = change === 'less' ? -told : told;
        return formulaBecomes(rests(compoundRestSeconds + by, isolationRestSeconds + by));
      }
      if (told) {
        // Asks `rests` what this length means for each kind, falling back to the length itself
        // where it gives no value, so that one half can be used alone below.
        const { compoundRestSeconds: big = told, isolationRestSeconds: small = told } = rests(told);
        // An exception is rewritten as its opposite: "60 seconds, except on the heavy stuff"
        // becomes "for isolation", and only that rest changes. The replacements must stay phrases
        // that `OF_BIG_LIFTS` and `OF_SMALL_LIFTS` match. `BUT_LIFTS` has the `g` flag, so use it
        // with `replace` and not with `test`.
        const meant = text.replace(BUT_LIFTS, (_all, big = '') => (big ? ' for isolation' : ' for compound'));
        const [isOfBig, isOfSmall] = [OF_BIG_LIFTS.test(meant), OF_SMALL_LIFTS.test(meant)];
        // Both kinds named means two lengths may be given, so each is read from its own part of
        // the sentence.
        if (isOfBig && isOfSmall) return formulaBecomes(rests(...restOfEach(text, told)));
        // Each half is left out when just the other kind was named; with neither named, both are
        // set.
        const ofBig = !isOfSmall && { compoundRestSeconds: big };
        const ofSmall = !isOfBig && { isolationRestSeconds: small };
        return formulaBecomes({ ...ofBig, ...ofSmall, ...(range && repRanges(range)) });
      }
      const [ofBig, ofSmall] = [OF_BIG_LIFTS.test(text), OF_SMALL_LIFTS.test(text)];
      // No amount was given, so the step is 30 seconds. The check for a short rest comes first,
      // because "the workout is long and the rest is short" also has a word for long in Arabic and
      // would otherwise shorten the rest.
      const step = REST_TOO_SHORT.test(text)
        ? 30
        : TOO_LONG.test(text) || change === 'less'
          ? -30
          : change === 'more' || TOO_SHORT.test(text)
            ? 30
            : 0;
      // Without a direction, a question gets the explanation and anything else is asked for a
      // length. With one, naming a single kind of lift moves that rest alone.
      return step === 0
        ? isQuestion(text) && REPS_AND_RESTS
          ? explained(REPS_AND_RESTS)
          : HOW_LONG
        : formulaBecomes({
            ...(!ofSmall && { compoundRestSeconds: compoundRestSeconds + step }),
            ...(!ofBig && { isolationRestSeconds: isolationRestSeconds + step }),
          });
    },
  }),
  wish({
    ids: ['moreexercises', 'fewerexercises'],
    name: { ar: 'كام حركة في التمرين', en: 'how many exercises a workout has' },
    uses: ['amount', 'numbers', 'change', 'exercises'],
    does({ numbers }, { profile, now, context, text }, id) {
      // "10 more minutes", "only the workouts", "my workout is there twice".
      if (minutesIn(text) !== undefined || (numbers.length === 0 && !SAYS_HOW_MANY.test(text)))
        return undefined;
      // The next plan gives the true number of exercises. Without one it is estimated from the
      // length of the workout: 45 minutes at 9 each makes 5.
      const coming = context.comingPlan?.();
      const planned = coming ? mainBlocks(coming).length : profile.durationMinutes / MINUTES_AN_EXERCISE;
      // Numbers outside 3 to 12 are dropped, as they are unlikely to count exercises. Two or more
      // that remain are ambiguous, and the code falls back to a step.
      const [count, ...others] = numbers.filter((number) => number >= 3 && number <= 12);
      // "12 exercises? Do you think I live there?"
      const isTooMany =
        id === 'fewerexercises' && count !== undefined && count >= planned && !NAMES_MOST.test(text);
      // A single clear number becomes the limit, unless it is a complaint: under `fewerexercises`,
      // "12 exercises?" with 6 planned means fewer than now, while "12 at most" is taken at its
      // word.
      if (count !== undefined && others.length === 0 && !isTooMany)
        return formulaBecomes({ maxExercisesPerSession: count });
      // More exercises come through a step up in volume, not through a higher limit.
      if (id === 'moreexercises') return formulaBecomes(withVolume(resolveTrainingFormula(profile, now), 1));
      // One less than planned, rounded first because the estimate can be a fraction: 50 minutes
      // gives 5.6, then 6, then 5.
      const fewer = Math.max(LEAST_EXERCISES, Math.round(planned) - 1);
      return formulaBecomes({ maxExercisesPerSession: fewer });
    },
  }),
  wish({
    ids: ['variety', 'sameexercises'],
    name: { ar: 'تنويع التمارين', en: 'how often your exercises change' },
    uses: ['change', 'exercises', 'when', 'numbers', 'subject'],
    does: ({ subject }, message, id) => {
      const { text } = message;
      // "No dairy, and more variety."
      if (subject === 'food') return fed(message, (eater) => otherFoodRequest('more variety of food', eater));
      // Asking for the same exercises can come from the id or the wording, but "the same every
      // week, mix it up" names them only to complain, so words for something new cancel it.
      const isSame = id === 'sameexercises' || SAME_ONES.test(text);
      const stays = NO_CHANGES.test(text) || (isSame && !ASKS_FOR_NEW.test(text));
      // "Don't repeat" has the last word, because it holds both a refusal and "the same" and could
      // pass for a wish to keep things as they are.
      return settings({ varietyPreference: stays && !REPEATS_NOT.test(text) ? 'consistent' : 'varied' });
    },
  }),
  wish({
    ids: ['nowarmup'],
    name: { ar: 'من غير تسخين', en: 'no warm-up' },
    uses: ['minutes', 'amount', 'change'],
    does(_, { profile, now }) {
      // The minutes are read first so that the mix is touched only if it has a warm-up to remove.
      // The warm-up sets belong to the formula and are asked to be 0 either way.
      const { warmupMinutes } = resolveTrainingMix(profile, now);
      return {
        ...(warmupMinutes > 0 && settings({ trainingMix: { warmupMinutes: 0 } })),
        ...formulaBecomes({ warmupSets: 0 }),
      };
    },
  }),
  wish({
    ids: ['warmup'],
    name: { ar: 'تسخين قبل التمرين', en: 'a warm-up' },
    uses: ['minutes', 'amount', 'numbers', 'change'],
    // Sets are held to 1 to 3 with 2 as the default, minutes to 3 to 8 with 5. `withLongest` gets
    // the number as it was said, so asking for 15 sets 8 and explains why.
    does: ({ numbers: [number] }, { text }) =>
      OF_SETS.test(text)
        ? formulaBecomes({ warmupSets: clamp(number ?? 2, 1, 3) })
        : withLongest(
            settings({ trainingMix: { warmupMinutes: clamp(number ?? 5, 3, LONGEST_WARMUP) } }),
            number,
          ),
  }),
  wish({
    ids: ['stretching'],
    name: { ar: 'مرونة وإطالة', en: 'mobility and stretching' },
    uses: ['minutes', 'amount', 'numbers', 'days', 'change', 'muscles', 'weekdays'],
    does({ numbers: [first], minutes: told }, message) {
      const { text } = message;
      // "No stretching exercises."
      const { wanted, unwanted } = directions(text, 'wanted', (part) => part.match(STRETCHES) ?? []);
      // Only a plain refusal ends here; if some stretching is also wanted, the message goes on as
      // a request.
      if (wanted.length === 0 && unwanted.length > 0) return withoutStretching(message);
      const isStretch = STRETCHES.test(text);
      const isAtEnd = AT_END.test(text);
      // In "3 days, and stretching at the end" the first number counts training days, so at the
      // end of a workout only a number given in minutes is used.
      const number = isAtEnd ? told : first;
      // A day or week makes it separate sessions, but "every session" means a part of each
      // workout, so that wording stays with the minutes below.
      if (
        !isAtEnd &&
        ON_A_DAY.test(text) &&
        !/(?:every|each|كل) (?:session|workout|تمرين|حصه|مره)/.test(text)
      ) {
        // Held to 1 to 3 sessions a week: daily stretching gives 3, and no number gives 1.
        const sessions = clamp(number ?? (DAILY.test(text) ? 3 : 1), 1, 3);
        return settings({
          trainingMix: isStretch
            ? { stretchSessionsPerWeek: sessions }
            : { mobilitySessionsPerWeek: sessions },
        });
      }
      const minutes = clamp(number ?? 5, 3, MOST_STRETCHING);
      // Stretching and cooling down go at the end of the workout; mobility gets a block of its
      // own.
      const done = settings({
        trainingMix:
          isStretch || COOLS.test(text) ? { cooldownMinutes: minutes } : { mobilityBlockMinutes: minutes },
      });
      // True when less is given than was asked for. "15 minutes" sets 8 and adds a line naming the
      // 15.
      const isLess = number !== undefined && number > MOST_STRETCHING;
      return isLess
        ? { ...done, lines: [...(done.lines ?? []), filledText(NO_LONGER, { minutes: number })] }
        : done;
    },
  }),
  wish({
    ids: ['nostretching'],
    name: { ar: 'من غير مرونة وإطالة', en: 'no mobility or stretching' },
    uses: ['minutes', 'amount', 'change', 'days'],
    does: (_, message) => withoutStretching(message),
  }),
  wish({
    ids: ['finisher'],
    name: { ar: 'كارديو في آخر التمرين', en: 'cardio at the end of workouts' },
    uses: ['minutes', 'amount', 'change', 'kit', 'exercises', 'numbers'],
    does({ minutes, numbers: [number] }, { text }) {
      // Off when no word of three letters or more falls on the wanted side, so a bare "no cardio"
      // gives 0. Otherwise the finisher lasts 5 to 20 minutes, 10 if no time was given.
      const isOff = directions(text, 'wanted', (part) => part.match(/\p{L}{3,}/gu) ?? []).wanted.length === 0;
      return formulaBecomes({ cardioFinisherMinutes: isOff ? 0 : clamp(minutes ?? number ?? 10, 5, 20) });
    },
  }),
  wish({
    ids: ['nojumps', 'nofloor', 'nooverhead'],
    name: {
      ar: 'من غير نط، أو من غير تمارين على الأرض، أو من غير رفع فوق الراس',
      en: 'no jumping, no floor exercises, or no lifting overhead',
    },
    uses: ['amount', 'muscles', 'kit'],
    // "Nothing on the floor, all on a chair" gets the answer about seated training if there is
    // one. Otherwise one action carries all the limits the message refuses, with null, not false,
    // for those it leaves unmentioned.
    does: (_, { text, profile }, id) =>
      (id === 'nofloor' && ON_A_CHAIR.test(text) ? answerAbout('seated', profile) : undefined) ?? {
        asks: {
          actions: [
            {
              kind: 'limits',
              noImpact: refused(id, text).has('nojumps') || null,
              noFloor: refused(id, text).has('nofloor') || null,
              avoidPatterns: refused(id, text).has('nooverhead') ? ['vertical_push'] : [],
              allowPatterns: [],
            },
          ],
        },
      },
  }),
  wish({
    ids: ['tone'],
    name: { ar: 'جسم مشدود', en: 'a toned body' },
    uses: ['change', 'muscles'],
    does: () => explained(TONED),
  }),
  wish({
    ids: ['timeofday'],
    name: { ar: 'تتمرن الساعة كام', en: 'what time you train' },
    uses: ['hours', 'amount', 'when', 'change'],
    does(_, message) {
      // When the message yields a reminder, its own lines are replaced by the one that explains
      // why any hour will do.
      const reminder = reminderThen(message);
      return reminder ? { ...reminder, lines: [ANY_HOUR] } : explained(ANY_TIME);
    },
  }),
];

const FAILS = anyOf(
  /(?<!\p{L})(?:to|till|until|near|reach(?:ing)?|hit(?:ting)?) (?:\p{L}+ )?failure|fail(?:ing)?(?!\p{L})|nothing left|all out|can'?t do another|empty the tank/u,
  /(?:ال|لل)?فشل|(?:ل|الي |لحد )(?:ال)?اخر(?:ي|ك|نفس| نفس| عده)(?!\p{L})|ما (?:ا?قدر|اقدرش) اكمل/u,
);
const LEAVES = /leave|reserve|tank|fresh|short of|سيب|اترك|احتياط|خزنه/;
const PUSHES = /push|hard|wreck|destroy|smoke|close|limit|tire|exhaust|تعب|اقرب|قرب|جامد|اقوي|حدي|حدود|اخري/;
/**
 * Both the highest number accepted from a message and the ceiling for steps. The question in
 * `HOW_CLOSE` names it in words too.
 */
const MOST_RESERVE = 4;
const TWO_LEFT = /(?<!\p{L})(?:two|a couple|عدتين|تكرارين)(?!\p{L})/u;
const HOW_CLOSE: Done = question(
  'تحب توقّف المجموعة وفاضلك كام عدّة؟ من ٠ (آخر عدّة تقدر عليها) لـ٤.',
  'How many reps do you want to have left when you stop a set? From 0 (your last possible rep) to 4.',
);
/**
 * Keeps "the app is slow" from being read as a wish for slow lifting.
 */
const OF_THE_APP =
  /(?<!\p{L})(?:app|phone|loading|lag\p{L}*)(?!\p{L})|تطبيق|ابليكيشن|ابلكيشن|برنامج|موبايل|بيحمل|بيهنج/u;
const USUAL_TEMPO = /normal|usual|standard|عادي|طبيعي|المعتاد/;
const NO_TEMPO =
  /(?<!\p{L})(?:no|off|stop|without|ditch|drop|hate|forget|hide|اخفي|بلاش|شيل|وقف|الغي|بدون|من غير|اقفل|مش عا[يو]زه?|ما ابي)(?!\p{L})/u;
/**
 * `as const` keeps the names as exact types, so the comparison with "big" and "small" is checked.
 */
const LIFTS = [
  ['big', /compound|big (?:lifts|moves)|multi.?joint|مركب|اساسي/],
  ['small', /isolat|small (?:lifts|moves)|single.?joint|عزل|معزول/],
] as const;

/**
 * Used to find the wanted kind, to compare positions and to build `ONLY_ONE_KIND`, which joins the
 * sources when the module loads. This list therefore has to stand above that pattern.
 */
const KINDS = [
  ['machines', /(?<!\p{L})(?:machines?|[بل]?(?:ال)?(?:اجهزه|مكن|مكائن|مكاين|ماكينات|الات))(?!\p{L})/u],
  [
    'free',
    /(?<!\p{L})(?:free(?: weights?)?|barbells?|dumbbells?|[بل]?(?:ال)?(?:دا?مبل(?:ز)?|بار|حر|حره))(?!\p{L})/u,
  ],
] as const;
/**
 * Position of the first word for a kind, or -1 if it isn't there, so that two kinds can be
 * compared by which is named later.
 */
const placeOf = (kind: (typeof KINDS)[number][0], text: string): number =>
  text.search(KINDS.find(([name]) => name === kind)?.[1] ?? /$/);
/** "Only machines and dumbbells" keeps the free weights. */
const HAS_DUMBBELLS = /dumb ?bell|دا?مبل/;
/** "Only machines", "no free weights". */
const ONLY_ONE_KIND = new RegExp(
  `(?<!\\p{L})(?:only|nothing but|exclusively|فقط|بس|حصرا)(?!\\p{L})|(?<!\\p{L})(?:no|without|zero|من غير|بدون|بلا|دون) (?:any )?(?:${KINDS.map(([, words]) => words.source).join('|')})`,
  'u',
);
/**
 * What "only machines" switches off, as far as the gym has it.
 */
const FREE_AREAS: readonly EquipmentArea[] = ['weights', 'functional', 'powerlifting', 'strongman'];

/** A part of the gym that is switched off is left out of all workouts. */
function withoutAreas(areas: readonly EquipmentArea[], { context }: Message): Done | undefined {
  const place = context.actionState?.().equipment;
  const there = place ? equipmentAreas(place) : [];
  // Only areas the gym has now are switched off. If none remain, or the equipment isn't known, the
  // result is undefined and the caller falls back to a preference.
  const areasOff = areas.filter((area) => there.includes(area));
  return areasOff.length > 0
    ? { asks: { actions: [{ kind: 'equipment', present: [], absent: [], areasOn: [], areasOff }] } }
    : undefined;
}

/** "I don't want to use the Smith machine." */
function withoutKit(kit: Details['kit'], { text }: Message): Done | undefined {
  // Applies only when equipment is refused and none is wanted. "No barbell, dumbbells please" goes
  // on to the preference instead, since it asks for something as well. The set drops a piece
  // refused twice.
  const { wanted, unwanted } = directions(text, 'wanted', equipmentIn);
  const absent = [...new Set(unwanted)];
  return kit.length > 0 && absent.length > 0 && wanted.length === 0
    ? { asks: { actions: [{ kind: 'equipment', present: [], absent, areasOn: [], areasOff: [] }] } }
    : undefined;
}

/** "Machines over barbells", "the machines I didn't like". */
function prefersFree(text: string, usual: boolean): boolean {
  const { wanted, unwanted } = directions(text, 'wanted', (part) =>
    KINDS.flatMap(([kind, words]) => (words.test(part) ? kind : [])),
  );
  // A refusal in the last word comes after the kind it is about, so `directions` still lists that
  // kind as wanted. The answer is then the other kind: "machines" gives true, for free weights.
  if (/(?:ما|مش|مو|محبت|معجب)\S*$/.test(text) && wanted.length === 1) return wanted[0] === 'machines';
  // "No good with barbells, machines please."
  if (wanted.length === 0 && unwanted.length > 1) return placeOf('free', text) > placeOf('machines', text);
  // The first wanted kind decides, or else the opposite of the first refused one: "no machines"
  // means free weights. With neither, the id's own meaning stands.
  const [first = unwanted[0] === undefined ? undefined : unwanted[0] === 'free' ? 'machines' : 'free'] =
    wanted;
  return first === undefined ? usual : first === 'free';
}

/** "I'm losing weight too fast." */
const OF_BODY_WEIGHT =
  /(?<!\p{L})(?:los(?:e|ing)|gain(?:ing)?|drop(?:ping)?) (?:the |my )?(?:weight|kilos?|fat)(?!\p{L})|(?<!\p{L})(?:ب?(?:اخس|خس|نزل|تخن|ازيد|زيد)|وزني ب?[ينا](?:نزل|زيد|خس))(?!\p{L})/u;
const SLOWLY = anyOf(
  /slow|gentle|careful(?!ly enough)|smaller|steady|baby steps|too (?:fast|quick|big|much)|(?:don'?t|dont|not|stop) .*(?:fast|quick|big)/,
  /ابطا|بطي|بطء|بالراحه|براحه|شوي شوي|شويه شويه|واحده واحده|هدي|اصغر|صغير|تدريج|استعج|مهل/,
  /(?<!\p{L})(?:لا|ما|مش|بلاش|مت\p{L}+ش) .*(?:بسرعه|سريع|كبير)|بسرعه (?:كتير|اوي|قوي|هدي)/u,
);
/**
 * The lookahead keeps the Arabic noun for "speed" from counting as a wish for faster; with the
 * prefix meaning "quickly" it does count.
 */
const FAST = /fast|quick|speed|bigger|aggressive|اسرع|سرع(?!ه)|(?<!\p{L})بسرعه|اكبر|عجل/u;
/** "Don't repeat the same exercises." */
const REPEATS_NOT =
  /(?<!\p{L})(?:م(?:ا )?ت(?:كرر|عيد)\p{L}*|(?:لا|ما|بلاش|مش عا[يو]زه?|ما ابي|بطل|كفايه) (?:ت|ال|ن)?(?:كرر|تكرار|عيد|نفس)\p{L}*|(?:don'?t|not|stop|no more|quit) (?:giv\p{L}* me |repeat\p{L}* |do\p{L}* |always )?(?:the )?(?:same|repeat\p{L}*))(?!\p{L})/u;
/** "The same every week, mix it up." */
const ASKS_FOR_NEW =
  /(?<!\p{L})(?:mix (?:it|them|things) up|vary|variety|change (?:it|them|things)|و?(?:نوع|غير|بدل|جدد)(?:لي|لنا|ي|ها|هم|هولي|هالي|و)?)(?!\p{L})/u;
/**
 * Allows one word between the refusal and the change, as in "don't keep changing".
 */
const NO_CHANGES =
  /(?<!\p{L})(?:ثبت|sabbet)\p{L}*|(?:stop|don'?t|dont|quit|no more|less|fewer|keep|توقف عن|وقف|بطل|بلاش|لا|مت\p{L}*) ?(?:\S+ )?(?:chang|switch|swap|new|تغيير|[تي]?غير|[تي]?بدل|تنويع|جديده)/u;

/**
 * The names are the ids of the wishes, so that `refused` can put the matched id and the limits
 * found in the text into one set without duplicates.
 */
const LIMITS = [
  ['nojumps', /jump|hop(?:ping)?(?!\p{L})|(?<!\p{L})(?:ال|[اتن])?(?:نط|قفز)(?!\p{L})/u],
  [
    'nofloor',
    /(?:on|off) the floor|floor (?:stuff|work|exercises|moves)|(?<!\p{L})(?:ع)?(?:ال)?(?:ارض|ارضيه)(?!\p{L})/u,
  ],
  ['nooverhead', /overhead|فوق (?:ال)?(?:راس|راسي|دماغي)/],
] as const;
/** "No jumps and nothing on the floor" is two of them. */
const refused = (id: string, text: string): ReadonlySet<string> =>
  new Set([
    id,
    ...directions(text, 'unwanted', (part) =>
      LIMITS.flatMap(([limit, words]) => (words.test(part) ? limit : [])),
    ).unwanted,
  ]);

/**
 * The lookahead turns away complaints: "bored of the same exercises" has the phrase but asks for
 * the opposite.
 */
const SAME_ONES =
  /^(?!.*(?:bor(?:ed|ing)|tired|sick of|again|always|why|زا?هق|تعبت|سيمت|سءمت|ملل|مليت|طا?فش|ممل|ضجر|دايما|ليه|ليش)).*(?<!not the )(?:same (?:exercises|moves|workouts?)|نفس (?:ال)?(?:تمارين|حركات))/;
/**
 * The Arabic dual says "two sets" in one word, with no digit to find.
 */
const TWO_SETS = /(?:مجموعت|سيت)ين(?!\p{L})/u;
const RANGE = /(?<!\p{N})[0-9٠-٩]{1,2} ?(?:-|–|to|and|ل|الي|لحد|و) ?[0-9٠-٩]{1,2}(?!\p{N})/u;
/**
 * The first number must be 1 to 6 and stand apart from other digits, so "3x12" and "3 sets of 12"
 * match while "12x3" does not.
 */
const SETS_BY_REPS =
  /(?<!\p{N})([1-6١-٦]) ?(?:(?:sets?|مجموعات|سيتات|جولات) )?(?:x|×|\*|by|of|في|ف|fe|من) ?([0-9٠-٩]{1,2})(?!\p{N})/u;
const TOO_LONG = /too (?:long|much)|(?:طويل|كتير|كثير)/;
const TOO_SHORT = /too short|not enough|(?:قصير|قليل|مش كفايه|ما تكفي)/;
const COOLS = /cool|تبريد|تهدي/;
/**
 * Serves both to see what is running and to switch it off; a part missing here would carry on
 * after "no stretching".
 */
const STRETCHING = [
  'cooldownMinutes',
  'mobilityBlockMinutes',
  'mobilitySessionsPerWeek',
  'stretchSessionsPerWeek',
] as const;

const HOW_MANY: Done = question(
  'كام مجموعة أو كام عدّة؟ مثلاً «٣ مجموعات» أو «من ٨ لـ١٢ عدّة».',
  'How many sets or reps? Say “3 sets” or “8 to 12 reps”.',
);
/**
 * The fewest a step down can reach: with 3 planned, "fewer exercises" stays at 3.
 */
const LEAST_EXERCISES = 3;
/** With its sets and rests. */
const MINUTES_AN_EXERCISE = 9;
/** "8 at most" names what is wanted. */
const NAMES_MOST =
  /(?<!\p{L})(?:to(?= (?:\p{N}|three|four|five|six|seven|eight))|(?:الي|لحد)(?= (?:\p{N}|ثلاث|تلات|اربع|خمس|ست|سبع|ثمان|تمان))|max\p{L}*|at most|no more than|only|just|make|keep|بس|فقط|خلي\p{L}*|اجعل\p{L}*|كفايه|بالكتير|(?:ب)?(?:ال)?(?:حد )?(?:ال)?اقصي)(?!\p{L})/u;
const HOW_LONG: Done = question(
  'الراحة تبقى قد إيه؟ مثلاً «دقيقة ونص».',
  'How long should the rest be? For example, say “90 seconds”.',
);
const NO_STRETCHING: LocalizedText = {
  ar: 'مفيش تمارين مرونة ولا إطالة في خطتك دلوقتي.',
  en: "There's no stretching or mobility in your plan right now.",
};
const TONED: LocalizedText = {
  ar: 'الجسم المشدود يعني عضل وفوقه دهون أقل: خطتك بتبني العضل ده، ومحدش بيبقى ضخم بالصدفة. ولو عندك وزن زيادة عايز تنزّله، قولّي «عايز أخس».',
  en: 'A toned body is muscle with little fat over it: your plan builds that muscle, and nobody gets bulky by accident. If you also have weight to lose, tell me “I want to lose weight”.',
};
const ANY_HOUR: LocalizedText = {
  ar: 'ساعة كويسة: الخطة بتحدد الأيام، والساعة على راحتك. ده تذكير في الميعاد ده.',
  en: "That hour is fine: the plan sets days, and the time is up to you. Here's a reminder for then.",
};
const ANY_TIME: LocalizedText = {
  ar: 'اتمرن في أي ساعة تناسبك: الخطة بتحدد الأيام مش الساعات. ولو عايز تذكير، قولّي الساعة، مثلاً «فكّرني أتمرن الساعة ٧».',
  en: "Train at any hour that suits you: the plan sets days, not hours. If you'd like a reminder, tell me the time: “remind me to train at 7”.",
};

/**
 * Picks the first amount of time out of a longer sentence, so it can be read without the words
 * around it.
 */
const SOME_MINUTES =
  /(?<!\p{N})\p{N}+ ?(?:min\p{L}*|sec\p{L}*|دقيقه|دقايق|ثاني\p{L}*|ثواني)(?!\p{L})|(?:نصف? )?دقيق(?:ه|تين)(?: ونصف?)?/u;
/** "3 minutes on the big stuff." */
/** "Two minutes for the big lifts and one for isolation." */
function restOfEach(text: string, usual: number): [big: number, small: number] {
  // Splits at commas and before "and", keeping "and" with the part it opens, so each kind of lift
  // stays beside its own time.
  const parts = text.split(/[،,]| (?=and |و\p{L})/u);
  // Reads the rest from the first part that names these lifts. If the part is missing or has no
  // readable time, the length found for the whole message is used.
  const secondsFor = (lifts: RegExp) =>
    restIn(`rest ${parts.find((part) => lifts.test(part)) ?? ''}`)?.seconds ?? usual;
  return [secondsFor(OF_BIG_LIFTS), secondsFor(OF_SMALL_LIFTS)];
}
/** "60 seconds, except on the heavy stuff." */
const BUT_LIFTS =
  /(?:except|apart from|but not|not|الا|(?:ما ?)?عدا|مش|باستثناء) (?:(?:on|for|the|في|ال|لل) ?)*(?:(big|heavy|compounds?|main|(?:تمارين |التمارين )?(?:ال)?(?:كبيره|تقيله|ثقيله|مركبه))|(?:small|light|isolation|(?:ال)?(?:عزل|معزوله?)))(?!\p{L})/gu;
/**
 * Has to match " for isolation", which the rest wish writes in place of an exception about big
 * lifts.
 */
const OF_SMALL_LIFTS =
  /(?:on|for|after|between) (?:the |my )?(?:isolation|small|light|single.?joint)(?!\p{L})|(?<!\p{L})(?:ال|لل)?(?:عزل|معزوله?)(?!\p{L})|(?:ال)?(?:تمارين|حركات) (?:ال)?(?:صغيره|خفيفه)/u;
/**
 * Likewise has to match " for compound", written in place of an exception about small lifts.
 */
const OF_BIG_LIFTS =
  /(?:on|for|after|between) (?:the |my )?(?:big|heavy|compound|main)(?!\p{L})|(?:في |ف |بين |لل)(?:ال)?[تث]قيل(?!\p{L})|(?:ال)?(?:تمارين|حركات) (?:ال)?(?:كبيره|تقيله|ثقيله|مركبه)/u;

/**
 * A gate for messages without a number: unless one of these words speaks of an amount, the wish
 * about how many exercises gives no answer.
 */
const SAYS_HOW_MANY =
  /(?<!\p{L})(?:more|less|fewer|extra|add|too|many|much|lots?|enough|cut|drop|reduce|shorter?|longer?|only one|another|one)(?!\p{L})|كتير|كثير|واجد|وايد|اقل|قلل|خفف|نقص|اك[تث]ر|زود|زيد|ضيف|زياد|طويل|قصر|كفايه|كمان|شيل|بزاف|نقص/u;
