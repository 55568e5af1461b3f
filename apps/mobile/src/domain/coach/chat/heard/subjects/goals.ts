/*
 * Turns what someone writes about their training goal, style, cardio or lighter week into an
 * answer: a settings change, a proposal from the engine, an explanation or a question back. An
 * entry's `does` gets the details read from the message, runs a row of pattern checks over the
 * text and returns at the first that fits, so the order of the checks decides what an ambiguous
 * sentence means. Nothing is saved here; current values come from the profile in the message and
 * results are handed back. The patterns have no `i` flag and spell Arabic with plain ا and final
 * ه, so they count on text already brought into that form.
 */
import {
  type CoachSettingsChange,
  clamp,
  dayOrUtcDay,
  type LocalizedText,
  onceEach,
  resolveTrainingStyle,
  shiftDate,
  type TrainingStyle,
} from '@velmo/contracts';
import { resolveTrainingFormula, resolveTrainingMix } from '@velmo/training-engine';
import type { AppLink } from '../../../../basics/navigation/paths';
import { formatDay } from '../../../../person/health/schedule-texts';
import type { CoachEngineDraft } from '../../../engine/engine-draft';
import { filledText } from '../../../lines/filled-text';
import { describeCoachSettingsChange } from '../../../lines/settings-lines';
import { ANY_WEEKDAY } from '../../actions/weekday-requests';
import { namedIn, SKILL_WORDS } from '../../calisthenics-words';
import { exercisesNamedIn, MOST_CALLED_SO } from '../../exercise-names';
import { usualExercisesIn } from '../../exercise-nicknames';
import { eased } from '../../formula/formula-changes';
import { countOf } from '../../number-words';
import { PAIN_WORDS } from '../../pain-words';
import { anyOf } from '../../phrases';
import {
  readCrossfit,
  readPowerlifting,
  readTrainingSettings,
  settingsLine,
} from '../../readers/app-changes';
import { stepsTowards, WANTS_TO_GET_THERE } from '../../readers/exercise-trouble';
import { formulaBecomes } from '../../readers/formula';
import { goalBecomes } from '../../readers/program';
import { explained } from '../../readers/questions';
import { daysFinding } from '../../readers/schedule';
import { LONG_BREAK, readDayStyle } from '../../readers/today';
import { type Message, nothingFound, readWith } from '../../reading';
import { interpretSettingsRequest } from '../../settings/settings-request';
import { UNTIL_WHEN } from '../../spans';
import { CALISTHENICS_WORDS, CROSSFIT_WORDS, POWERLIFTING_WORDS } from '../../style-words';
import { ASKS_WHY_NOT } from '../../telling';
import { adjusted } from '../adjusted';

import { NTH_DAY } from '../details';
import { directions } from '../directions';
import { type Done, KEPT, question, wish } from '../wish';
import { answerAbout } from './common-questions';
import { ON_STAIRS } from './first-week-questions';

/** What the ladders are climbed for. */
const FOCUS = { strength: 'strength', size: 'muscle', endurance: 'endurance' } as const;
/**
 * The keys are also the ids of the first wish below and index `FOCUS` and `GOAL_WORDS`, so a new
 * goal needs an entry in all three. The values differ: "size" is `hypertrophy` here but `muscle`
 * as a calisthenics focus.
 */
const GOALS = { strength: 'strength', size: 'hypertrophy', endurance: 'endurance' } as const;

/** Of "size rather than strength" the first, of "I don't care about size but strength" the second. */
function goalIn(text: string, id: keyof typeof GOALS): (typeof GOALS)[keyof typeof GOALS] | undefined {
  // A goal counts as given up when one of its words directly follows a phrase like "rather than".
  // In "size rather than strength" that leaves strength as `given`.
  const [given, ...more] = GOAL_WORDS.filter(([, words]) =>
    GIVEN_UP.some((up) => new RegExp(up + words).test(text)),
  );
  // The id stands unless it is the single goal given up. Asked with `size`, "size rather than
  // strength" returns `hypertrophy` here; asked with `strength`, it goes on to look for the goal
  // meant instead. With two goals given up, the id is kept as well.
  if (!given || more.length > 0 || given[0] !== id) return GOALS[id];
  const wanted = GOAL_WORDS.find(([goal, words]) => goal !== id && new RegExp(words).test(text));
  // "Not strength" names nothing else, so this is undefined and the caller asks `WHICH_GOAL`
  // rather than pick one.
  return wanted && GOALS[wanted[0]];
}
const WHICH_GOAL = question(
  'عايز إيه أكتر: قوة ولا حجم عضل ولا تحمّل؟',
  'Which do you want most: strength, muscle size or endurance?',
);
/**
 * These are pieces of patterns, glued behind those of `GIVEN_UP`. The group around each is needed:
 * without it the first `|` would split the whole joined pattern, and a bare "muscle" would count
 * as given up.
 */
const GOAL_WORDS: readonly (readonly [keyof typeof GOALS, string])[] = [
  ['strength', '(?:strength|strong|power|قوه|القوه|اقوي)'],
  ['size', '(?:size|muscle|bigger|big|looks?|حجم|الحجم|عضل|العضل|شكل|الشكل|تضخيم|التضخيم|ضخام|اضخم)'],
  ['endurance', '(?:endurance|stamina|تحمل|التحمل)'],
];
const GIVEN_UP = [
  "(?:rather than|instead of|from|over|not|(?:don'?t|dont) care about|idc about) (?:just |only )?(?:the |getting )?",
  '(?:بدل|عن|مش|مو|لا|ليس|من) (?:بس |فقط |مجرد )?(?:ان )?(?:ال)?',
];

/**
 * The reply line is made from the same draft that carries the change, so what is said and what is
 * proposed come from one source.
 */
export function settings(change: CoachSettingsChange): Done {
  const draft = { change, lines: describeCoachSettingsChange(change), remaining: '' };
  return { settings: draft, lines: [settingsLine(draft)] };
}

/** Whoever speaks of their own style finds the rest on its page. */
const STYLE_PAGES: Readonly<Partial<Record<TrainingStyle, AppLink>>> = {
  powerlifting: '/powerlifting',
  crossfit: '/crossfit',
  calisthenics: '/calisthenics',
  hybrid_calisthenics: '/hybrid-calisthenics',
};
/**
 * The text that says "here" goes out only together with a page to open; a style without an entry
 * in `STYLE_PAGES` gets the shorter sentence.
 */
const alreadyTheirs = (style: TrainingStyle): Done => {
  const place = STYLE_PAGES[style];
  return place
    ? {
        ...explained({
          ar: 'ده أسلوب تمرينك، وكل حاجة عنه هنا.',
          en: "That's your training style. You'll find everything about it here.",
        }),
        place,
      }
    : explained({ ar: 'ده أصلاً أسلوب تمرينك.', en: "That's already your training style." });
};

/**
 * Compares with the resolved style, so that nobody is offered a change to what they already have.
 */
const withStyle = (style: TrainingStyle, { profile }: Message): Done =>
  resolveTrainingStyle(profile) === style ? alreadyTheirs(style) : settings({ style });

/** "Stop the planche" gives up one skill, and no style. */
const styleLeft = (style: TrainingStyle | undefined, message: Message): Done | undefined => {
  // Undefined means that this isn't their style, and the callers treat that differently: after
  // "drop the CrossFit" it becomes `KEPT`, while for looser words of leaving the remaining checks
  // go on.
  if (resolveTrainingStyle(message.profile) !== style) return undefined;
  const isOfSkill = namedIn(SKILL_WORDS, message.text) && !CALISTHENICS_WORDS.test(message.text);
  // Giving up a style means going back to weightlifting. There is no state without a style.
  return isOfSkill ? KEPT : withStyle('weightlifting', message);
};

/**
 * The keys are the wish ids and the values are what goes into the settings; they differ for
 * `weights`.
 */
const STYLES: Readonly<Record<string, TrainingStyle>> = {
  calisthenics: 'calisthenics',
  crossfit: 'crossfit',
  powerlifting: 'powerlifting',
  weights: 'weightlifting',
};
/** Who wants to lift again names one of these as what is over. */
const GIVEN_STYLES = /^(?:crossfit|powerlifting|calisthenics)$/;
/**
 * Has to stand above `DROPS_STYLE`, which copies its source while the module loads. The flags
 * aren't part of the source, so `DROPS_STYLE` sets its own.
 */
const STYLE_NAMED = anyOf(CALISTHENICS_WORDS, CROSSFIT_WORDS, POWERLIFTING_WORDS);
/** "Drop the CrossFit." */
const DROPS_STYLE = new RegExp(
  `(?<!\\p{L})(?:drop|remove|stop|[اتن]?(?:شيل|وقف|لغي)(?:ي|لي|يلي)?|بلاش) (?:the |ال)?(?:${STYLE_NAMED.source})`,
  'u',
);
const USUAL_AGAIN =
  /(?<!\p{L})(?:normal|usual|regular|old) weights?(?!\p{L})|(?<!\p{L})(?:لل|ال)?(?:اوزان|وزن)\p{L}* (?:ال)?(?:عادي|طبيعي|معتاد|قديم)/u;
/**
 * The cap for cardio days a week, and also what "every day" becomes. Someone who asks for 6 days
 * gets 4.
 */
const MOST_CARDIO_DAYS = 4;
/**
 * These words are loose: "back" is also in "back to CrossFit". That does no harm because
 * `styleLeft` answers only if the style is already theirs; for anyone else the message goes on and
 * may switch them to CrossFit.
 */
const LEAVES = anyOf(
  /(?<!\p{L})(?:back|no more|over|quit|done|stop|enough|sick|tired|off|instead)(?!\p{L})/u,
  /رجع|راجع|خلاص|زهق|مليت|كفايه|بطل|وقف|مش عا[يو]ز|ما ابي|بدل/,
);

/** The same for each style that a message may speak of. */
const readStyles = onceEach((message: Message) =>
  readWith([readTrainingSettings, readCrossfit, readPowerlifting], message),
);

/**
 * The array is built at load and takes its ids from `GOALS` and `STYLES`, so both must be declared
 * above it. The patterns and texts further down are read only when a wish runs, which is why they
 * may follow.
 */
export const GOALS_AND_STYLES = [
  wish({
    ids: Object.keys(GOALS),
    name: { ar: 'هدف تمرينك', en: 'the goal of your training' },
    uses: ['muscles', 'change', 'when'],
    does({ muscles }, message, id) {
      const { profile, text } = message;
      // "Stronger arms" are no goal of all training.
      if (muscles.length > 0) return adjusted('focusMuscle', message, { muscles });
      // Whoever has calisthenics as their goal keeps it, and just the focus moves: "size" sets it
      // to `muscle`. This returns before `goalBecomes` could replace the goal.
      if (profile.goal === 'calisthenics')
        return settings({ calisthenics: { focus: FOCUS[id as keyof typeof GOALS] } });
      // Stairs take stamina, unless it is the knee that minds them.
      const isOfKnee = ON_STAIRS.test(text) && PAIN_WORDS.test(message.context.said || text);
      // Just endurance is diverted, since stairs are what makes a message look like stamina.
      // "Stronger" with a sore knee still goes on to the goal.
      if (id === 'endurance' && isOfKnee) return answerAbout('stairs', profile);
      const goal = goalIn(text, id as keyof typeof GOALS);
      return goal ? goalBecomes(goal, message) : WHICH_GOAL;
    },
  }),
  wish({
    ids: Object.keys(STYLES),
    name: { ar: 'أسلوب التمرين', en: 'your training style' },
    uses: ['when', 'exercises', 'muscles'],
    turnedDown: (message, id) => styleLeft(STYLES[id], message),
    does({ when }, message, id) {
      const style = STYLES[id];
      if (!style) return undefined;
      // Must come before the reader and `withStyle`: "drop the CrossFit" names CrossFit and would
      // otherwise pass for a wish to have it. Whoever doesn't train that way gets `KEPT`, as there
      // is nothing to leave.
      if (style !== 'weightlifting' && DROPS_STYLE.test(message.text))
        return styleLeft(style, message) ?? KEPT;
      // A mix of two styles, a meet and the like.
      const read = readStyles(message);
      // In "enough CrossFit, back to weights" the reader may pick up CrossFit as the style to set.
      // As the wish is `weights`, that reading is dropped and the code goes on towards
      // weightlifting.
      const isGivenUp = style === 'weightlifting' && GIVEN_STYLES.test(read.settings?.change.style ?? '');
      if (read.settings && !isGivenUp) return { settings: read.settings, lines: read.lines };
      // "I want to do a pull-up by summer."
      const [only, another] = usualExercisesIn(message.text);
      // Needs exactly one exercise and no style by name. With two exercises it isn't clear which
      // the steps should lead to, and a named style is the bigger wish.
      if (only && !another && WANTS_TO_GET_THERE.test(message.text) && !STYLE_NAMED.test(message.text))
        return stepsTowards(only.id, message);
      // Who speaks of the style that is theirs already wants to leave it.
      const left =
        style !== 'weightlifting' && LEAVES.test(message.text) ? styleLeft(style, message) : undefined;
      if (left) return left;
      // "CrossFit today" is for this once.
      const isOnce = when === 'today' || when === 'tomorrow';
      // Returns before `withStyle`, so that a word about today doesn't become a proposal to change
      // the lasting style.
      if (isOnce) return readDayStyle(message, nothingFound(message));
      // "Give me my normal weights back."
      const isBack = style === resolveTrainingStyle(message.profile) && USUAL_AGAIN.test(message.text);
      // Only for the style they already have: "my normal weights" then means the end of a lighter
      // week. If no engine is there to end it, `withStyle` answers that this is already their
      // style.
      return (isBack ? lighterWeekEnds(message) : undefined) ?? withStyle(style, message);
    },
  }),
  wish({
    ids: ['nocardio', 'lesscardio', 'morecardio'],
    name: { ar: 'الكارديو', en: 'cardio' },
    uses: ['days', 'minutes', 'change', 'when'],
    does({ days: [counted], minutes, change, when: told }, message, named) {
      const { profile, now, text, day } = message;
      // "Add a fourth day, only cardio": one more of them.
      const days = cardioDaysIn(text) ?? (NTH_DAY.test(text) ? undefined : counted);
      // The cardio they have now. "More" and "less" count from it, and it fills in what the
      // message leaves open.
      const mix = resolveTrainingMix(profile, now);
      // "Only 45 minutes today, and no cardio."
      const when = told ?? day ?? (SKIPS_ONCE.test(text) ? 'today' : undefined);
      const id = NEITHER.test(text) ? 'nocardio' : named;
      if (NO_LIFTING.test(text)) return explained(ONLY_WALKS);
      if (ANY_WEEKDAY.test(text)) return explained(ON_ANY_DAY);
      // For today or tomorrow the plan stays untouched and they hear how to leave cardio out of
      // the workout. More cardio passes, because extra minutes for one day are handled below.
      if (id !== 'morecardio' && (when === 'today' || when === 'tomorrow')) return explained(SKIP_CARDIO);
      // Removes just the cardio at the end of workouts. The weekly cardio days stay.
      if (id === 'nocardio' && AT_THE_END.test(text)) return formulaBecomes({ cardioFinisherMinutes: 0 });
      const walks = WALKS.test(text) && !NEITHER.test(text) ? 'zone2' : undefined;
      const cardioStyle = INTERVALS.test(text) ? 'intervals' : walks;
      // Minutes mean one of two things. After lifting they are a finisher, held between 5 and 20,
      // so 30 becomes 20. Otherwise they are the length of a cardio session, between 10 and 60.
      if (minutes !== undefined && id === 'morecardio') {
        const isOnce = when === 'today' || when === 'tomorrow';
        if (AFTER_LIFTING.test(text))
          return {
            ...formulaBecomes({ cardioFinisherMinutes: clamp(minutes, 5, 20) }),
            ...(isOnce && { isForOneDay: true }),
          };
        // At least one day, or the new session length would have no day to apply to. Someone with
        // 0 cardio days who asks for 90 minutes gets 1 day of 60.
        const cardioDaysPerWeek = clamp(
          days ?? (DAILY.test(text) ? MOST_CARDIO_DAYS : mix.cardioDaysPerWeek),
          1,
          MOST_CARDIO_DAYS,
        );
        return settings({ trainingMix: { cardioDaysPerWeek, cardioSessionMinutes: clamp(minutes, 10, 60) } });
      }
      // A style is set by itself only if no number of days was given. With `nocardio` a style word
      // usually names what is refused, as in "no more intervals", so walking has to be mentioned.
      // Whoever has no cardio day gets one, or 4 for "daily", so that the style takes effect.
      if (cardioStyle && days === undefined && (id !== 'nocardio' || /مشي|walk/.test(text)))
        return settings({
          trainingMix: {
            cardioStyle,
            ...(mix.cardioDaysPerWeek === 0 && {
              cardioDaysPerWeek: DAILY.test(text) ? MOST_CARDIO_DAYS : 1,
            }),
          },
        });
      const kinds = kindsOfCardio(text);
      // "The bike instead of running" names two kinds and a word of exchange; "take the treadmill
      // out of my cardio" names one kind and where it leaves. Neither ends cardio, so this must
      // come before the days are set to 0.
      if (
        id === 'nocardio' &&
        ((OTHER_KIND.test(text) && kinds > 1) || (FROM_CARDIO.test(text) && kinds > 0))
      )
        return explained(SWAP_CARDIO);
      // Whoever won't run may still cycle.
      if (id === 'nocardio' && RUNS.test(text) && staysWithoutRuns(text) && !NEITHER.test(text))
        return adjusted('avoidExercise', message, {
          exerciseIds: exercisesNamedIn('running').flat().slice(0, MOST_CALLED_SO),
        });
      // "More variety, and cardio twice a week", "some interval cardio".
      const read = interpretSettingsRequest(text, profile, { now });
      // The general reading is used whole if it holds more than cardio or names a cardio style. If
      // it has nothing but numbers for cardio, it is set aside and the days are worked out below,
      // where more and less are told apart.
      const { trainingMix, ...others } = read?.change ?? {};
      if (read && (Object.keys(others).length > 0 || trainingMix?.cardioStyle)) return settings(read.change);
      const { cardioDaysPerWeek } = mix;
      // None at all means no cardio days and no finisher either; one of them alone still counts as
      // cardio.
      const isNone =
        cardioDaysPerWeek === 0 && resolveTrainingFormula(profile, now).cardioFinisherMinutes === 0;
      if (ASKS_WHY_NOT.test(text)) return isNone ? explained(NO_CARDIO_YET) : undefined;
      const isLess =
        directions(text, 'wanted', (part) => (CARDIO.test(part) ? ['cardio'] : [])).unwanted.length > 0;
      // A direction read from the message beats the id: `morecardio` with a change of "less" takes
      // a day away. Cardio named as unwanted also rules out more.
      const isMore =
        id !== 'nocardio' && !isLess && (change === undefined ? id === 'morecardio' : change === 'more');
      // Without cardio days there can still be a weekly target in minutes, and that is what "no
      // cardio" clears here.
      if (cardioDaysPerWeek === 0 && !isMore && mix.weeklyCardioMinutes > 0 && id === 'nocardio')
        return settings({ trainingMix: { weeklyCardioMinutes: 0 } });
      // At 0 days there is no day left to take. The finisher goes if there is one; if not, they
      // are told so. Without this step the sum below would end at 0 again and give no answer.
      if (cardioDaysPerWeek === 0 && !isMore)
        return resolveTrainingFormula(profile, now).cardioFinisherMinutes > 0
          ? formulaBecomes({ cardioFinisherMinutes: 0 })
          : explained(NO_CARDIO_YET);
      const daily = isMore && DAILY.test(text) ? MOST_CARDIO_DAYS : undefined;
      // `nocardio` is 0, a stated number is taken as the total, "daily" comes next, and otherwise
      // one day is added or removed. From 2 days, "more" gives 3 and "less" gives 1.
      const wanted = id === 'nocardio' ? 0 : (days ?? daily ?? cardioDaysPerWeek + (isMore ? 1 : -1));
      const next = Math.min(MOST_CARDIO_DAYS, Math.max(0, wanted));
      // With no days left the weekly minutes go too. When this is false, spreading it adds
      // nothing.
      const isOff = next === 0 && { weeklyCardioMinutes: 0 };
      // False when the number doesn't change: "more" at 4 days wants 5, is held at 4, and so
      // proposes nothing.
      const cardio =
        next !== cardioDaysPerWeek &&
        withKind(settings({ trainingMix: { cardioDaysPerWeek: next, ...isOff } }), isMore && kinds > 0);
      // One sentence can set both: "3 days of weights and 2 of cardio" gives 3 here, while
      // `cardioDaysIn` took the 2 above.
      const liftingDays = countOf(LIFTING_DAYS.exec(text)?.[1] ?? '', 6);
      const lifting = liftingDays !== undefined && daysFinding(liftingDays, null, profile.daysPerWeek);
      if (!cardio || !lifting) return cardio || lifting || undefined;
      // The lines are joined by hand, because the second spread would replace those about lifting
      // with those about cardio.
      return { ...lifting, ...cardio, lines: [...(lifting.lines ?? []), ...(cardio.lines ?? [])] };
    },
  }),
  wish({
    ids: ['lighterweek'],
    name: { ar: 'أسبوع تخفيف', en: 'a lighter week' },
    uses: ['when', 'change', 'weeks'],
    // "No lighter week after all."
    turnedDown: (message) => (message.profile.deloadWeek ? lighterWeekEnds(message) : undefined),
    does({ weeks = 1 }, message) {
      const { context, text, profile, now, span } = message;
      if (AT_NIGHT.test(text)) return undefined;
      // Ending is checked before the questions and before the engine is asked, so that "cancel the
      // deload" doesn't start one.
      if (ENDS_IT.test(text)) return lighterWeekEnds(message);
      const last = LAST_ONE.test(text) ? lastLighterWeek(message) : undefined;
      if (last) return explained(last);
      // With a lighter week in the profile this text would be untrue, so the question goes on to
      // the engine.
      if (ASKS_WHEN.test(text) && !profile.deloadWeek) return explained(WHEN_LIGHTER);
      if (PAUSES.test(text)) return { lines: [LONG_BREAK], isAboutSession: true };
      // "Lighter until Thursday" ends before a week does.
      const isShorter = typeof span?.end === 'number' && span.end < A_WEEK && UNTIL_WHEN.test(text);
      // The engine is asked for a lighter week without any length. For "two weeks" or "until
      // Thursday" the formula is eased instead.
      if (weeks > 1 || isShorter) return formulaBecomes(eased(resolveTrainingFormula(profile, now)));
      // Without an engine there is no answer. An engine that makes no draft still gives a reply,
      // which is passed on as an explanation.
      const answer = context.engine?.('lighter week');
      if (!answer) return undefined;
      const { draft, reply } = answer;
      if (!draft) return { kind: 'explain', lines: [reply] };
      const inDays = span?.first ?? 0;
      return {
        kind: 'proposal',
        engine: lighterFrom(inDays, draft, dayOrUtcDay(now, profile.timezone)),
        lines: [draft.explanation],
      };
    },
  }),
];

const A_WEEK = 7;

/** "3 days of weights and 2 of cardio", "كارديو يومين". */
const CARDIO_DAYS =
  /(?<=(?<![\p{L}\p{N}])و?)(\p{N}|يوم(?:ين|ان)?|مرتين|one|two|three|four) ?(?:(?:days?|times|x|sessions?|ايام|مرات|حصص) )?(?:of |من )?(?:ال)?(?:cardio|كارديو)(?!\p{L})|(?<!\p{L})(?:ال)?كارديو (يومين|يومان|مرتين)(?!\p{L})/u;

/**
 * The look-behind keeps "12 days" from being read as 2, yet allows a number with the Arabic و for
 * "and" attached to it. Just one digit is taken, which is enough for the days of a week.
 */
const LIFTING_DAYS =
  /(?<=(?<![\p{L}\p{N}])و?)(\p{N}|يومين|يومان|مرتين|two|three|four|five) ?(?:days?|times|x|ايام|مرات)? ?(?:of |من )?(?:ال)?(?:weights?|lifting|حديد|اوزان|اثقال)(?!\p{L})/u;

function cardioDaysIn(text: string): number | undefined {
  // The number stands before the word in "2 of cardio" and after it in "كارديو يومين". Each form
  // has its own group, and at most one is filled.
  const [, before, after] = CARDIO_DAYS.exec(text) ?? [];
  return countOf(before ?? after ?? '', 7);
}

/** "When's the next deload?" wants none now. */
const ASKS_WHEN =
  /(?<!\p{L})(?:when(?:'?s| is| was| did| will| do| does| should| can)|how long until|ا?متي|ايمتي)(?!\p{L})|(?:فاضل|باقي)\S* (?:كام|كم)|(?:كام|كم) (?:يوم|اسبوع) (?:فاضل|باقي|علي)/u;
/** "When was my last rest week?" */
const LAST_ONE =
  /(?<!\p{L})(?:last|previous) (?:\p{L}+ )?week(?!\p{L})|(?<!\p{L})اخر (?:اسبوع|مره|ديلود|تخفيف)(?!\p{L})|(?<!\p{L})اسبوع (?:ال)?(?:تخفيف|راحه) (?:اللي فات|الاخير|الماضي|السابق)/u;
function lastLighterWeek({ profile: { deloadWeek, timezone }, now }: Message): LocalizedText {
  // A week that is still running isn't the last one yet; one that ends exactly now is.
  if (!deloadWeek || Date.parse(deloadWeek.endsAtUtc) > Date.parse(now)) return NONE_BEFORE;
  const [first, end] = [deloadWeek.startsAtUtc, deloadWeek.endsAtUtc].map((at) => dayOrUtcDay(at, timezone));
  const inLanguage = (locale: 'ar-EG' | 'en') => formatDay(first ?? '', locale);
  // The end is the first day after the lighter week, so the day before it is shown. From the 8th
  // with an end on the 15th reads as "8 to 14".
  const until = (locale: 'ar-EG' | 'en') => formatDay(shiftDate(end ?? '', -1), locale);
  return filledText(LAST_LIGHTER, {
    first: { ar: inLanguage('ar-EG'), en: inLanguage('en') },
    last: { ar: until('ar-EG'), en: until('en') },
  });
}
const LAST_LIGHTER: LocalizedText = {
  ar: 'آخر أسبوع تخفيف ليك: من {first} لـ{last}.',
  en: 'Your last lighter week: {first} to {last}.',
};
const NONE_BEFORE: LocalizedText = {
  ar: 'لسه ما أخدتش أسبوع تخفيف معايا. بقترحه عليك لما أرقامك أو طاقتك تقول إنك محتاجه. عايزه دلوقتي؟ قولّي «أسبوع تخفيف».',
  en: "You haven't had a lighter week with me yet. I suggest one when your lifts or your energy drop. Want one now? Say “lighter week”.",
};
const WHEN_LIGHTER: LocalizedText = {
  ar: 'مفيش أسبوع تخفيف في خطتك دلوقتي. بقترحه عليك لما أرقامك أو طاقتك تقول إنك محتاجه. عايزه دلوقتي؟ قولّي «أسبوع تخفيف».',
  en: 'No lighter week is set right now. I suggest one when your lifts or your energy drop. Want one now? Say “lighter week”.',
};

/**
 * Makes a proposal and ends nothing by itself. The engine's own reply is used when it has nothing
 * to propose, and undefined without an engine leaves the next step to the caller.
 */
function lighterWeekEnds({ context }: Message): Done | undefined {
  const ended = context.engine?.('end deload');
  if (!ended) return undefined;
  return ended.draft
    ? { kind: 'proposal', engine: ended.draft, lines: [ended.draft.explanation] }
    : explained(ended.reply);
}

/** "Deload next week" doesn't begin today. */
function lighterFrom(inDays: number, draft: CoachEngineDraft, today: string): CoachEngineDraft {
  // Drafts that start today, or that do something other than start a lighter week, are passed on
  // as they are.
  if (inDays === 0 || draft.action.kind !== 'deloadStart') return draft;
  const day = shiftDate(today, inDays);
  const from = filledText(FROM, { day: { ar: formatDay(day, 'ar-EG'), en: formatDay(day, 'en') } });
  // Makes a copy with the later start and puts the day first among its lines. With 7 days from 3
  // March, that is "From 10 March".
  return { ...draft, action: { kind: 'deloadStart', inDays }, lines: [from, ...draft.lines] };
}
const FROM: LocalizedText = { ar: 'من {day}', en: 'From {day}' };

/** Who stops for a week wants no lighter one. */
export const PAUSES = anyOf(
  /(?<!\p{L})(?:pause|freeze|hold|stop|break|off)(?!\p{L})/u,
  /(?<!\p{L})[اتن]?(?:وقف|ايقاف|جمد|بريك)(?:لي|وا|ه|ها)?(?!\p{L})/u,
);

/** "Cancel the deload", "back to normal next week". */
const ENDS_IT = anyOf(
  /(?<!\p{L})(?:drop|skip|scrap|ditch|bin|forget|lose|remove|شيل\p{L}*|شل|بلاش|سيبك من|فكك من) (?:about )?(?:the |my |this |that |ال)?(?:deload|lighter|light|easy|ديلود|اسبوع (?:ال)?(?:خفيف|تخفيف|راحه))/u,
  /(?<!\p{L})(?:cancel|end|finish|no more|enough|(?<=(?:is|it'?s|be|week|deload) )over|undo)(?!\p{L})|back to (?:normal|usual|heavy|full)/u,
  /(?<!\p{L})(?:الغ(?!دا|ذا)\p{L}*|[اتن]لغي\p{L}*|انه[يا]\p{L}*|خلص\p{L}*|كفايه|(?:رجع|ارجع|نرجع|يرجع)\p{L}* (?:\S+ )?(?:لل)?(?:عادي|طبيعي|معتاد|تقيل))(?!\p{L})/u,
);

/** "I only want to walk, no weights." */
const NO_LIFTING =
  /(?<!\p{L})(?:walk\p{L}*|ا?مشي|بمشي).*(?:(?:no|without|not|instead of) (?:any )?(?:weights?|lifting|iron|gym)|(?:من غير|بدون|بلا|بلاش|لا|مش|مو|ما) (?:\S+ )?(?:ال)?(?:حديد|اوزان|تمارين|جيم)(?!\p{L}))|(?:no|without) (?:weights?|lifting).*walk/u;
const ONLY_WALKS: LocalizedText = {
  ar: 'خطتك بتفضل فيها تمارين قوة، ومفيش خطة كلها مشي. المشي لوحده كويس: نص ساعة في أغلب الأيام، وتمرين قوة خفيف مرتين في الأسبوع يكمّله. عايزها أخف؟ قولّي «يومين في الأسبوع» أو «٢٠ دقيقة».',
  en: "Your plan always has strength training; there's no plan with walks only. Just walking is good too: half an hour on most days, and a light strength workout twice a week to go with it. Want less training? Tell me “2 days a week” or “20 minutes”.",
};
const ON_ANY_DAY: LocalizedText = {
  ar: 'الكارديو مش مربوط بيوم معيّن. قولّي كام يوم في الأسبوع، ولو مش عايزه في يوم، شيله من تمرين اليوم ده.',
  en: "Cardio isn't tied to a weekday. Tell me how many days a week you want it. On a day when you don't want any, remove it from the workout.",
};
/** What is skipped comes the next time; for good it is left out. */
const SKIPS_ONCE =
  /^(?!.*(?:always|every|all|from now|program|plan|دايما|كل|برنامج|خطه)).*(?<!\p{L})(?:skip|miss out|فوت|تخطي|المره دي|هالمره|هذه المره)(?!\p{L})/u;
const SKIP_CARDIO: LocalizedText = {
  ar: 'النهارده سيب الكارديو: في التمرين دوس على التلات نقط جنبه وشيله، أو خلّص التمرين قبل ما توصله. خطتك زي ما هي.',
  en: 'Leave the cardio out this time: in the workout, tap the three dots beside it and remove it, or end the workout before you get to it. Your plan stays the same.',
};

/** "The bike instead of running" is no end of cardio. */
const OTHER_KIND =
  /(?<!\p{L})(?:instead|swap|replace|rather|not (?:on )?(?:the|an?)|(?:مش|مو|مب) (?:علي )?(?=ال)|(?:بدل|بدال|مكان)(?:ه|ها)?|[اتن]?(?:بدل|ستبدل)\p{L}*)(?!\p{L})/u;
/**
 * One entry for each kind, with its names in both languages, because the number of kinds matters
 * and not the number of words. "Bike instead of running" counts 2, "treadmill instead of running"
 * counts 1. A further name belongs in the entry of its kind, or a single kind would count twice.
 */
const KINDS_OF_CARDIO = [
  /(?<!\p{L})run(?:s|ning)?(?!\p{L})|treadmill|jog|جري|ركض|تريدميل|مشايه/u,
  /bike|cycl|دراجه|عجله|بسكليت/,
  /(?<!\p{L})row(?:ing|er)(?!\p{L})|تجديف/u,
  /elliptical|اليبتيكال|اوربتراك/,
  /swim|سباحه/,
  /stairs?(?!\p{L})|stepper|سلم|درج(?!\p{L})/u,
  /zumba|danc(?:e|ing)|زومبا|رقص/,
];
/**
 * Narrower than the first kind above: "no treadmill" refuses the machine and shouldn't put running
 * exercises on the list to avoid.
 */
const RUNS = /(?<!\p{L})(?:run(?:s|ning)?|jog(?:ging)?|(?:ال)?(?:جري|ركض)|[اب]?جري|[اب]?ركض)(?!\p{L})/u;
/** "Cardio, but not running." */
const staysWithoutRuns = (text: string): boolean =>
  !CARDIO.test(text) ||
  !directions(text, 'wanted', (part) => (CARDIO.test(part) ? [part] : [])).unwanted.length;
export const kindsOfCardio = (text: string): number =>
  KINDS_OF_CARDIO.filter((kind) => kind.test(text)).length;
/** "Add some running": there is cardio, and which is chosen in the workout. */
const withKind = (done: Done, isNamed: boolean): Done =>
  isNamed ? { ...done, lines: [...(done.lines ?? []), SWAP_CARDIO] } : done;
export const SWAP_CARDIO: LocalizedText = {
  ar: 'عشان تغيّر نوع الكارديو، دوس «بدّل» تحته في التمرين واختار غيره.',
  en: 'To do another kind of cardio, tap “Swap” on the cardio in your workout and pick another.',
};
/** "Take the treadmill out of my cardio." */
const FROM_CARDIO = /(?<!\p{L})(?:from|out of|off|من) (?:the |my |ال)?(?:cardio|كارديو)(?!\p{L})/u;
/**
 * Also picks out the parts of a message that are about cardio when `directions` sorts wanted from
 * unwanted. Like the other patterns here it has no `g` flag; with one, `test` would remember its
 * position from one message to the next.
 */
const CARDIO = /cardio|كارديو/;
const INTERVALS = /interval|hiit|sprint|انترفال|هيت|فترات/;
/** Rather than to run. */
const WALKS =
  /(?:walk\p{L}*|easy|steady) .*(?:not|instead|rather)|(?:not|no|instead of) run\p{L}*[ ,]+.*walk|run\p{L}* (?:with|by|for) .*walk|مشي (?:\S+ )?(?:مش|مو|بدل|بدال|ولا)|(?:ما|مش|مو|مب|لا) (?:\S+ )?(?:ركض|ا?جري)[،, ]+.*مشي|(?:جري|ركض) ب(?:ال)?مشي/u;
/** "I don't want to walk or run." */
const NEITHER =
  /(?:not|n'?t|(?<!\p{L})(?:no|without|hate|neither|avoid))(?: \p{L}+){0,3} (?:walk|run|jog)\p{L}*,? (?:or|nor|and) (?:walk|run|jog)|(?<!\p{L})(?:مش|مو|مب|ما|لا|مابي|مابغي|بلاش|بدون|من غير)(?: \p{L}+)? (?:ال)?(?:ا?مشي|ا?جري|ا?ركض) ولا (?:ال)?(?:ا?مشي|ا?جري|ا?ركض)/u;
/** Whoever works then hasn't asked for less. */
const AT_NIGHT =
  /^(?!.*(?:light|eas(?:y|ier)|deload|tired|خف|تعب|سهل|مرهق)).*(?:night ?shifts?|nights|ليلي|نايت)/u;
export const DAILY = /every ?day|daily|كل يوم|يوميا/;
/** Whoever wants none then may keep the cardio days. */
const AT_THE_END =
  /at the end|after (?:lifting|weights|(?:the |my |each )?(?:workout|training))|finisher|في (?:ال)?(?:اخر|نهايه)|بعد (?:ال)?(?:تمرين|حديد|اوزان)/;
/**
 * Much looser than `AT_THE_END`, where "after" needs a workout or weights behind it. That is
 * enough here, as it is asked only once minutes of additional cardio are known.
 */
const AFTER_LIFTING = /after|at the end|finish|بعد|اخر|نهايه|ختام/;

/**
 * Claims that both kinds are missing, so it may be sent only once the cardio days and the finisher
 * have both been found to be 0.
 */
const NO_CARDIO_YET: LocalizedText = {
  ar: 'مفيش كارديو في خطتك دلوقتي: لا أيام كارديو ولا كارديو في آخر التمرين.',
  en: "There's no cardio in your plan right now: no cardio days, and none at the end of workouts.",
};
