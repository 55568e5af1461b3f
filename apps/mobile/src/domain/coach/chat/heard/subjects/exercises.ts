import type { AdjustmentKind, CoachAction, LocalizedText, MuscleId, PainRegion } from '@velmo/contracts';
import { exerciseById } from '@velmo/exercise-catalog';
import { activeProgramAdjustments, harmfulTo, textList } from '@velmo/training-engine';
import { PATTERNS_OF } from '../../../../training/program/excluded-patterns';
import { muscleNames } from '../../../actions/named-lines';
import { filledText } from '../../../lines/filled-text';
import { broughtBack, FOREVER_PHRASES } from '../../actions/exercise-requests';
import { hurtRegionsIn, musclesMeantIn, regionsIn } from '../../body-words';
import { BACK_TO_BALANCE } from '../../change-labels';
import { equipmentIn, KIT_OF_LIFT } from '../../equipment-names';
import { exercisesNamedIn } from '../../exercise-names';
import { painIn } from '../../pain-words';
import { anyOf } from '../../phrases';
import { easierFor, othersFor } from '../../readers/exercise-trouble';
import { endTrial } from '../../readers/program';
import { explained } from '../../readers/questions';
import { allWorkoutsLast } from '../../readers/schedule';
import { workoutFor } from '../../readers/wanted-muscles';
import type { Message } from '../../reading';
import { SPLIT_WORDS } from '../../style-words';
import { THIS_EXERCISE } from '../../this-exercise';
import { adjusted } from '../adjusted';
import { type Details, detailsOf, exercisesOf } from '../details';
import { directions } from '../directions';
import { knownFoodsIn } from '../foods';
import { OF_ITS_WORKOUT } from '../limits';
import { muscleWaysIn, NOT_LESS } from '../muscle-ways';
import { allOf, type Done, KEPT, question, wish } from '../wish';
import { kindsOfCardio, SWAP_CARDIO } from './goals';
import { WHEN_TAKEN } from './newcomers-questions';
import { changedBackTo } from './questions';

const whichExercise = question('أنهي تمرين؟ اكتب اسمه.', 'Which exercise? Type its name.');

/** The one that the user has open, if any. */
const openOne = ({ context: { currentExerciseId } }: Message): Details['exercises'] =>
  currentExerciseId === undefined ? [] : [[currentExerciseId]];

const MOST_EXCLUDED = 5;
const MOST_AVOIDED = 10;

/** Each that is named with all that are called so: for good, for some weeks or for today. */
export function excluded(
  named: Details['exercises'],
  weeks: number | undefined,
  when: Details['when'],
  message: Message,
): Done | undefined {
  if (named.length === 1 && BUT_STAYS.test(message.context.said || message.text)) return KEPT;
  if (CORRECTS.test(message.context.said || message.text)) return undefined;
  const ofWorkout = message.text.replace(OF_ITS_WORKOUT, ' ');
  // "Drop the deadlifts from leg day" is said of the one that stands there.
  const told =
    ofWorkout === message.text
      ? named
      : exercisesOf(ofWorkout, message.context).map((ids) => ids.slice(0, 1));
  const exercises =
    told.length > 0 || !THIS_EXERCISE.test(message.text)
      ? withoutSpared(told, message).map((ids) => withNamedKit(ids, message.text))
      : openOne(message);
  // "No more abs" is said of a muscle.
  if (exercises.length === 0) return message.muscles.length > 0 ? workFor('less', weeks, message) : undefined;
  const isForNow =
    when === 'today' || when === 'tomorrow' || when === 'thisWeek' || FOR_NOW.test(message.text);
  const hasEnd = weeks !== undefined || typeof message.span?.end === 'number';
  if (FOREVER_PHRASES.test(message.text) && !hasEnd && !isForNow)
    return { asks: { exercises: { exclude: exercises.flat().slice(0, MOST_EXCLUDED) } } };
  return allOf(
    exercises.flatMap(
      (ids) =>
        adjusted('avoidExercise', message, {
          exerciseIds: ids.slice(0, MOST_AVOIDED),
          weeks: weeks ?? (isForNow ? 1 : undefined),
          isForOneDay: when === 'today' || when === 'tomorrow',
        }) ?? [],
    ),
  );
}

/** "I hate lunges, but keep them." */
const BUT_STAYS =
  /(?<!\p{L})(?:but|بس|لكن) (?:please )?(?:(?:leave|keep) (?:it|them)(?: in)?|(?:سيب|خلي|اترك)(?:ها|ه|هم)(?: زي ما (?:هي|هو|هم))?)[ .!]*$/u;

/** "I meant rows, not curls" leaves out neither. */
const CORRECTS =
  /(?<!\p{L})(?:i (?:meant?|ment)|(?:انا )?(?:قصدي|[اب]?قصد)) (?!no(?!\p{L})|not(?!\p{L})|مش|من غير|بلاش)[^،,.\n]{2,25}[،,]? (?:not|مش|مو) /u;

/** "No barbell squats" leaves all other squats, and "no deadlifts and no barbell rows" no deadlift. */
function withNamedKit(ids: readonly string[], text: string): readonly string[] {
  const own = text.split(LISTED).find((part) => exercisesNamedIn(part).some(([id = '']) => ids.includes(id)));
  const kit = equipmentIn(KIT_OF_LIFT.exec(own ?? text)?.[0] ?? '');
  const meant = ids.filter((id) =>
    exerciseById(id)?.equipmentAlternatives.some((needed) => needed.some((each) => kit.includes(each))),
  );
  return kit.length > 0 && meant.length > 0 ? meant : ids;
}

const LISTED = /[،,.;!؟?\n]|(?<!\p{L})(?:and|or|nor|ولا|او)(?!\p{L})| (?=و\p{L})/u;

/** "No squats except goblet squats." */
function withoutSpared(named: Details['exercises'], { text, context }: Message): Details['exercises'] {
  const spared = (SPARES.exec(text) ?? STAYS.exec(text))?.slice(1).find((named) => named !== undefined) ?? '';
  const kept = spared === '' ? [] : exercisesOf(spared, context).flat();
  const meant = named.map((ids) => ids.filter((id) => !kept.includes(id))).filter(({ length }) => length > 0);
  return meant.length > 0 ? meant : named;
}
const SPARES =
  /(?:don'?t|do not|no longer|never) (?:hate|mind) ([^،,.;!؟?\n]+)|(?:مش|ما|لا|مبقتش) ب?ا?كره ([^،,.;!؟?\n]+)|(?<!\p{L})(?:except|apart from|other than|الا|(?:ما ?)?عدا|سوي|باستثناء)(?: for)? ([^،,.;!؟?\n]+)/u;

/** "Lose the overhead press, but the lateral raises can stay." */
const STAYS =
  /(?:(?<!\p{L})(?:but|and|بس|لكن)|[،,;]) (?:the |my )?([^،,.;!؟?\n]+?) (?:(?:can |may |should )?stays?|(?:is|are) (?:fine|ok|okay)|[تي]فضل|عادي|تمام|سيب(?:ه|ها|هم)|خلي(?:ه|ها|هم))(?!\p{L})/u;

const FOR_NOW =
  /(?<!\p{L})(?:for now|for the moment|for the time being|at the moment|مؤقتا|موقتا|حاليا|(?:ال|هال)فتره (?:دي|هذه|هاي)|هالفتره)(?!\p{L})/u;

/** What a part of the message names: "squats" beside "front squats" are the other ones. */
function namedWithin({ text, context }: Message): (part: string) => Details['exercises'] {
  const all = exercisesOf(text, context);
  return (part) => {
    const named = exercisesNamedIn(part).flatMap(([id = '']) =>
      all.filter((ids) => ids.includes(id)).slice(0, 1),
    );
    return named.length > 0 ? named : exercisesOf(part, context);
  };
}

/** "Drop the planks, more leg raises": one goes, the other comes more often. */
function outAndIn(
  message: Message,
  weeks: number | undefined,
  when: Details['when'] = undefined,
): Done | undefined {
  const { wanted, unwanted } = directions(message.text, 'unwanted', namedWithin(message));
  const [gone] = unwanted;
  const [come] = wanted;
  if (!gone || !come) return undefined;
  // What is for today is swapped in the workout, and no favourite from then on.
  if (when === 'today' || when === 'tomorrow')
    return unwanted.length === 1
      ? exchanged([gone, come], message)
      : excluded(unwanted, weeks, when, message);
  const out = excluded(unwanted, weeks, undefined, message);
  const favorite = wanted.flatMap(([first]) => first ?? []);
  return { ...out, asks: { ...out?.asks, exercises: { ...out?.asks?.exercises, favorite } } };
}

const othersOf = (one: readonly string[] | undefined, message: Message, other?: string): Done =>
  one
    ? othersFor(one[0] ?? '', message.profile, message.context, {
        wantedId: other,
        without: DISLIKES.test(message.text) ? one : [],
        spared: sparedBy(message),
        isForOnce: message.day !== null,
      })
    : whichExercise;
/** "Something kinder to my back", "حاجة متتعبش ركبتي". */
const SPARES_BODY =
  /(?<!\p{L})(?:(?:easier|gentler|kinder|better|safer|softer|lighter|less (?:stress|strain|load|pressure)) (?:on|to|for)|(?:doesn'?t|does not|won'?t|not) (?:\p{L}+ )?(?:hurt|strain|bother|stress|load|kill|wreck)\p{L}*|(?:ارحم|احن|اخف|اسهل|اريح|الطف|احسن|افضل|امن) (?:علي|ل)|(?:م(?:ا )?|لا |مش )[بتي]{1,2}(?:تعب|وجع|ضغط|حمل|جهد|ضر|اذي|عور)\p{L}*(?: علي)?) (?:my |the |ال)?(?:lower )?\p{L}+/u;
function sparedBy({ text, context: { said } }: Message): readonly PainRegion[] {
  // "Lunges hurt my knees, swap them."
  const told = said || text;
  return painIn(told) ? hurtRegionsIn(told) : regionsIn(SPARES_BODY.exec(told)?.[0] ?? '');
}
/** Another deadlift is nothing for who can't stand them, or asks for anything else. */
export const DISLIKES =
  /(?<!\p{L})(?:anything (?:else|other)|hate|hating|loathe|detest|despise|can'?t stand|(?:don'?t|do not|never) (?:like|enjoy)|sick of|[وف]?(?:مش |مو |مب |ما |لا )(?:ب?طيق|[اب]?حب|ا?حب)\p{L}*|م(?:ا )?ب(?:طيق|حب)\p{L}*ش|[اب]كره\p{L}*|كاره\p{L}*)(?!\p{L})/u;

/** "Leg press instead of squats", "squats for leg press". */
function exchanged([one, other]: Details['exercises'], message: Message): Done | undefined {
  if (!one || !other) return undefined;
  const { text } = message;
  const { wanted, unwanted } = directions(text, 'unwanted', namedWithin(message));
  const isSaid = wanted.length === 1 && unwanted.length === 1;
  const [from, to = other] = isSaid
    ? [unwanted[0], wanted[0]]
    : GIVES_UP_SECOND.test(text)
      ? [other, one]
      : [one, other];
  // What comes in its place is meant as it is called, whatever of the kind was done lately.
  const called = exercisesNamedIn(text).map(([id]) => id);
  return othersOf(from, message, to.find((id) => called.includes(id)) ?? to[0]);
}
const INSTEAD = /(?<!\p{L})(?:instead|بدالها|بدالهم|بداله|بدلها|بدلهم|مكانها|مكانه|مكانهم)(?!\p{L})/u;

/** What is no favourite any more may still come. */
function lovedNoMore(exercises: Details['exercises'], { profile }: Message): Done | undefined {
  const { favoriteExerciseIds, lockedExerciseIds = [] } = profile;
  const unfavorite = exercises.flat().filter((id) => favoriteExerciseIds.includes(id));
  const unlock = exercises.flat().filter((id) => lockedExerciseIds.includes(id));
  return unfavorite.length + unlock.length > 0 ? { asks: { exercises: { unfavorite, unlock } } } : undefined;
}
/** "I don't love it any more." */
const LOVED = /(?<!\p{L})(?:lov(?:e|ing)|lik(?:e|ing)|fan of|[اب]?حب(?:ه|ها|هم)?)(?!\p{L})/u;
const NEEDLESS =
  /un-?favou?rite|(?:need|have|has|must)(?:n'?t| not)|no (?:need|longer)|not (?:in )?(?:every|each|always)|(?:from|off|out of) (?:my |the )?favou?rites?|مش لازم|مو لازم|(?:من|عن) (?:ال)?مفضل|(?:لا|ما) (?:داعي|يلزم|حاجه)/;

/** "Bring back all that I removed." */
function allBack({ profile, now }: Message): Done {
  const avoided = activeProgramAdjustments(profile, now).filter(({ kind }) => kind === 'avoidExercise');
  const include = profile.excludedExerciseIds.slice(0, MOST_EXCLUDED);
  const endIds = avoided.map(({ id }) => id);
  return {
    ...(endIds.length > 0 && { patch: { programAdjustments: { endIds } } }),
    ...(include.length > 0 && { asks: { exercises: { include } } }),
    ...(endIds.length + include.length === 0 && explained(ALL_ALLOWED)),
  };
}

/** What an injury keeps out comes back with all else that it does, once the user agrees that it has healed. */
function afterInjury([called = []]: Details['exercises'], { profile, now }: Message): Done | undefined {
  const [exercise] = called.flatMap((id) => exerciseById(id) ?? []);
  const injuries = activeProgramAdjustments(profile, now).filter(
    (adjustment) =>
      adjustment.kind === 'injury' &&
      exercise &&
      harmfulTo({ programAdjustments: [adjustment] }, now)(exercise),
  );
  const endIds = injuries.map(({ id }) => id);
  return endIds.length > 0 ? { patch: { programAdjustments: { endIds } }, lines: [IF_HEALED] } : undefined;
}
const IF_HEALED: LocalizedText = {
  ar: 'شلته عشان كان بيوجعك. لو الوجع راح، وافق وهرجّعلك التمرين بأوزان أخف.',
  en: "I took it out because it hurt you. If the pain is gone, confirm, and I'll bring the exercise back with lighter weights.",
};

export const EXERCISES = [
  wish({
    ids: ['exclude'],
    name: { ar: 'تمرين مش عايزه في الخطة', en: 'an exercise you no longer want' },
    uses: ['exercises', 'muscles', 'kit', 'weeks', 'when', 'isOfToday', 'change', 'amount'],
    needs: 'exercises',
    // "I no longer hate burpees", "stop leaving out squats."
    turnedDown(message) {
      const asks = broughtBack(detailsOf(message).exercises.flat(), message);
      return 'exercises' in asks ? { asks } : undefined;
    },
    does: ({ exercises, weeks, when, isOfToday }, message) =>
      (IS_OVER.test(message.text) && LOVED.test(message.text)
        ? lovedNoMore(exercises, message)
        : undefined) ??
      (INSTEAD.test(message.text) ? exchanged(exercises, message) : undefined) ??
      outAndIn(message, weeks, when) ??
      (exercises.length > 0 && ONLY_FEWER.test(message.text) ? explained(ALL_OR_NONE) : undefined) ??
      // "The gym is crowded, and no squats": today.
      excluded(
        exercises,
        weeks,
        when ?? (isOfToday && !message.span && !FOREVER_PHRASES.test(message.text) ? 'today' : undefined),
        message,
      ),
  }),
  wish({
    ids: ['bringback'],
    name: { ar: 'تمرين يرجع للخطة', en: 'an exercise you want back' },
    uses: ['exercises', 'muscles', 'kit', 'amount', 'when', 'change'],
    needs: 'exercises',
    does({ exercises, amount }, message) {
      // "10 squats" tells what was done.
      if (amount !== undefined) return undefined;
      if (exercises.length > 0)
        return afterInjury(exercises, message) ?? { asks: broughtBack(exercises.flat(), message) };
      if (EVERYTHING.test(message.text)) return allBack(message);
      const actions = limitsFor([], message.muscles, message);
      return actions.length > 0 ? { asks: { actions } } : whichExercise;
    },
  }),
  wish({
    ids: ['favourite'],
    name: { ar: 'تمرين بتحبه', en: 'an exercise you love' },
    uses: ['exercises', 'muscles', 'kit', 'change', 'when'],
    needs: 'exercises',
    // "I don't like it any more."
    turnedDown: (message) =>
      lovedNoMore(detailsOf(message).exercises, message) ??
      (IS_OVER.test(message.text) || DISLIKES.test(message.text)
        ? excluded(detailsOf(message).exercises, undefined, undefined, message)
        : undefined),
    does({ exercises, when }, message) {
      const { text } = message;
      // "Squats 2 kilos up" is said of the load.
      if (SPLIT_WORDS.test(text) || A_LOAD.test(text)) return undefined;
      if (NEEDLESS.test(text)) return lovedNoMore(exercises, message) ?? KEPT;
      const both = outAndIn(message, undefined, when);
      if (both) return both;
      const loved = exercises.flatMap(([first]) => first ?? []);
      // "Skip pull-ups today and give me pulldowns" is no love for good.
      if (loved.length > 0 && (when ?? message.day) === 'today' && PUTS_IN.test(text))
        return explained(WHEN_TAKEN);
      // "Abs every day."
      if (loved.length === 0) return message.muscles.length > 0 ? undefined : whichExercise;
      return { asks: { exercises: IN_EACH_WORKOUT.test(text) ? { lock: loved } : { favorite: loved } } };
    },
  }),
  wish({
    ids: ['swap'],
    name: { ar: 'بديل لتمرين', en: 'swapping one exercise for another' },
    uses: ['exercises', 'muscles', 'kit', 'weeks', 'when', 'change', 'subject'],
    does({ exercises, subject, weeks }, message) {
      // "Swap the oats for something else", "I love pizza, any alternative?"
      if (ALL_OTHERS.test(message.text)) return undefined;
      if (RATHER_ROWS.test(message.text)) return explained(SWAP_CARDIO);
      const isOfFood = subject === 'food' || knownFoodsIn(message.text).length > 0;
      if (exercises.length === 0 && isOfFood) return undefined;
      if (exercises.length === 0 && kindsOfCardio(message.text) > 0) return explained(SWAP_CARDIO);
      const [, named = ''] = WITH_OTHER_KIT.exec(message.text) ?? [];
      const [from] = exercisesOf(named, message.context);
      if (from && exercises.length === 1 && from[0] !== exercises[0]?.[0])
        return othersOf(from, message, exercises[0]?.[0]);
      const [only, another] = exercises;
      // "No squats today, make it leg press": what is named comes, and what goes was named before.
      if (only && !another && COMES_IN.test(message.text)) return undefined;
      const easier =
        only && !another && EASIER.test(message.text)
          ? easierFor(only[0] ?? '', message, sparedBy(message))
          : undefined;
      if (easier) return easier;
      // "Something else than squats for two weeks": the plan picks others for so long, and has them again afterwards.
      const isForWeeks = weeks !== undefined || (message.span?.end ?? 0) !== 0;
      if (only && !another && message.day === null && isForWeeks)
        return excluded([only], weeks, undefined, message);
      return exercises.length > 1
        ? exchanged(exercises, message)
        : othersOf(exercises[0] ?? openOne(message)[0], message);
    },
  }),
];

/** "No more running, I'd rather row." */
const RATHER_ROWS = /(?<!\p{L})(?:rather|prefer to|prefer) row(?:ing)?(?!\p{L})/u;
/** "Keep the squats, change everything else." */
const ALL_OTHERS =
  /(?<!\p{L})(?:everything else|all (?:the )?others|(?<=keep .*)(?:the )?rest(?= of|$)|(?:ال)?باقي|كل (?:حاجه|شي) (?:تانيه?|ثاني))(?!\p{L})/u;
const COMES_IN = /(?<!\p{L})(?:make (?:it|that|them)|و?خلي?(?:ه|ها|هم)) (?!easier|harder|اسهل|اصعب)/u;
const EASIER = /(?<!\p{L})(?:easier|simpler|gentler|اسهل|ابسط|اخف)(?!\p{L})/u;

/** "بدل البنش بالدمبل" gives up the one with the bar. */
const WITH_OTHER_KIT =
  /(?:بدل|غير|استبدل|حول)\p{L}* (.+) [بل](?:ال)?(?:دمبل|دامبل|بار|كيبل|كابل|ماكين|جهاز|سميث)\p{L}*(?!\p{L})/u;

const PUTS_IN =
  /(?<!\p{L})(?:give me|gimme|put|add|do|make it)(?!\p{L})|(?<!\p{L})و?(?:[اتن]?(?:حط|ضيف|عمل|لعب)\p{L}*|هات\p{L}*|اضف|خلي?ه?ا?|عطني)(?!\p{L})/u;
const A_LOAD = /(?<!\p{L})(?:kgs?|kilos?|lbs?|pounds|كيلو|كجم)(?!\p{L})/u;
const ONLY_FEWER =
  /(?<!\p{L})(?:less|fewer|not so many|too? (?:much|many|often)|once|اقل|كتير|كثير|مره واحده)(?!\p{L})|(?<!\p{L})(?:قلل|قلّل|خفف)/u;
const ALL_OR_NONE: LocalizedText = {
  ar: 'مقدرش أخلّي تمرين معيّن ييجي أقل. بس أقدر أشيله خالص لو قلتلي «بلاش» واسمه، أو تبدّله انت في التمرين من «بدّل».',
  en: "I can't make an exercise come up less often, but I can leave it out: say “no” and its name. Or tap “Swap” on it in the workout.",
};

const IS_OVER = /any ?more|no longer|(?<!\p{L})(?:مبقتش|مبقيتش|معدتش|بطلت|لم اعد|ما عدت|ما عاد)(?!\p{L})/u;
const EVERYTHING =
  /(?<!\p{L})(?:everything|all)(?!\p{L})|(?<!\p{L})(?:كل|جميع) (?:ال)?(?:تمارين|حركات|تمرينات|حاجه|اللي|شي)/u;
const ALL_ALLOWED: LocalizedText = {
  ar: 'مفيش تمارين متشالة من خطتك دلوقتي.',
  en: 'No exercises are left out of your plan right now.',
};

const IN_EACH_WORKOUT =
  /(?<!\p{L})(?:always|every|each|lock|never leave|دايما|كل (?:تمرين|حصه|مره|يوم)|ثبت\p{L}*)(?!\p{L})/u;
const GIVES_UP_SECOND =
  /\S+ .*(?<!\p{L})(?:instead of|rather than|than|in place of|مكان|بدل|بدال|badal)(?!\p{L})/u;

const MUSCLES: Readonly<Record<string, readonly MuscleId[]>> = {
  'grow:chest': ['chest'],
  'grow:back': ['lats', 'upper_back'],
  'grow:shoulders': ['deltoid_lateral', 'deltoid_posterior'],
  'grow:arms': ['biceps', 'triceps'],
  'grow:legs': ['quadriceps', 'hamstrings', 'glutes'],
  'grow:glutes': ['glutes'],
  'grow:abs': ['abs'],
};

/** More or less work for muscles, each as it is wished. */
function workFor(
  usual: 'more' | 'less',
  weeks: number | undefined,
  message: Message,
  id = '',
): Done | undefined {
  const { unsaid, ...ways } = muscleWaysIn(message.text);
  const isOnlyRefused = usual === 'less' && ways.more.length + ways.less.length === 0;
  if (isOnlyRefused && NOT_LESS.test(message.text)) return KEPT;
  const wished = { ...ways, [usual]: [...ways[usual], ...unsaid, ...(isOnlyRefused ? ways.kept : [])] };
  const isNamed = message.muscles.length > 0;
  const lags = LAGS.test(message.text);
  // "My chest lags, my shoulders are ahead."
  const lagging = musclesMeantIn(message.text.replace(AHEAD, ' ')).filter(
    (muscle) => !ways.less.includes(muscle),
  );
  const more = lags && isNamed ? lagging : isNamed ? wished.more : (MUSCLES[id] ?? []);
  const grown: AdjustmentKind = lags ? 'laggingMuscle' : 'focusMuscle';
  // "It hasn't grown for two months" says since when.
  const [asked, lasting] = lags ? [{ ...message, span: undefined }, undefined] : [message, weeks];
  const isKept = !lags && isNamed && ways.more.length + ways.less.length + unsaid.length === 0;
  if (isKept && usual === 'more') return KEPT;
  const fewer = lags ? ways.less : wished.less;
  const none = NONE.test(message.text) && !ONLY_SOME.test(message.text) ? fewer.filter(hasOwnPatterns) : [];
  const less = fewer.filter((muscle) => !none.includes(muscle));
  const limits = limitsFor(none, more, message);
  const done = allOf(
    [
      ...(more.length > 0
        ? [adjusted(grown, asked, { muscles: [...new Set(more)], weeks: lasting }) ?? []]
        : []),
      ...(less.length > 0
        ? [adjusted('reduceMuscle', message, { muscles: [...new Set(less)], weeks }) ?? []]
        : []),
    ].flat(),
  );
  if (!done && limits.length === 0) return undefined;
  return {
    ...done,
    ...(limits.length > 0 && { asks: { actions: limits } }),
    lines: [
      ...(done?.lines ?? []),
      ...(none.length > 0 ? [filledText(LEFT_OUT, { muscles: textList(muscleNames(none)) })] : []),
      ...(less.length > 0 && SKIPS.test(message.text) ? [ONLY_LESS] : []),
    ],
    isGuess: !lags && unsaid.length > 0 && none.length === 0,
  };
}

const NONE = anyOf(
  /(?<!\p{L})(?:no|zero|without|remove|drop|skip|ditch|bin|delete|take out|never|at all|don'?t (?:want|like|need)|hate)(?!\p{L})/u,
  /(?<!\p{L})و?(?:بلاش|بلا|بدون|من غير|خالص|نهاي\p{L}*|ابدا(?! ب(?:ال|تمرين))|شل|[اتن]?شيل\p{L}*|احذف\p{L}*|الغي\p{L}*|(?:مش|مو|مب|ما|لا) ?(?:عا[يو]زه?|ا?ب[يغ]ي?|بدي|ودي|اريد|احب|بحب|تحط\p{L}*))(?!\p{L})/u,
);
/** Other muscles share the exercises of these. */
const ONLY_LESS: LocalizedText = {
  ar: 'مقدرش أشيل العضلات دي من الخطة خالص، بس هقلل شغلها. ولو عايز تمرين من غيرها، قولّي يومها.',
  en: "I can't leave these muscles out of the plan altogether, only train them less. For a workout without them, tell me on the day.",
};
const SKIPS = anyOf(
  /(?<!\p{L})(?:no|zero|without|remove|skip|stop|pause|drop) (?:all |any |my |the )?(?:legs?|chest|back|arms?|shoulders?|glutes?|upper|lower)(?!\p{L})/u,
  /(?<!\p{L})(?:بلاش|بدون|من غير|[اتن]?وقف\p{L}*|[اتن]?شيل\p{L}*|شل|الغي?) (?:كل )?(?:تمارين |تمرين )?(?:ال)?(?:رجل|ارجل|رجول|صدر|ضهر|ظهر|كتف|اكتاف|دراع|ذراع|مؤخره|موخره)(?!\p{L})/u,
);
const ONLY_SOME =
  /(?<!\p{L})(?:less|fewer|much|many|more|bigger|grow|focus|enough|some|often|every|once|twice)(?!\p{L})|كتير|كثير|واجد|وايد|اقل|قلل|خفف|شوي|كفايه|[يت]كفي|تركيز|ركز|كبر|اكتر|اكثر|(?<!\p{L})(?:كل (?:يوم|تمرين|مره)|مره|مرتين)(?!\p{L})/u;
const LEFT_OUT: LocalizedText = {
  ar: 'هشيل من خطتك تمارين {muscles}.',
  en: 'Your plan will have no exercises for: {muscles}.',
};
const hasOwnPatterns = (muscle: MuscleId): boolean => muscle in PATTERNS_OF;

/** "No abs at all" leaves out all that is for them alone; whoever wants them again gets it back. */
function limitsFor(
  none: readonly MuscleId[],
  more: readonly MuscleId[],
  { profile }: Message,
): readonly CoachAction[] {
  const patternsOf = (muscles: readonly MuscleId[]) => muscles.flatMap((muscle) => PATTERNS_OF[muscle] ?? []);
  const avoidPatterns = patternsOf(none);
  const allowPatterns = patternsOf(more).filter((id) => profile.restrictedPatterns.includes(id));
  const isEmpty = avoidPatterns.length + allowPatterns.length === 0;
  return isEmpty ? [] : [{ kind: 'limits', noImpact: null, noFloor: null, avoidPatterns, allowPatterns }];
}

const AHEAD =
  /\p{L}+ (?:(?:is|are) (?:\p{L}+ )?(?:ahead|fine|good|strong)|قدام|متقدم\p{L}*|سابق\p{L}*|تمام|كويس\p{L}*)(?!\p{L})/u;
const LAGS =
  /(?<!\p{L})(?:not|\p{L}+n't|isnt|arent|wont|dont|doesnt) (?:\p{L}+ )?(?:grow|progress|improv)|stuck|plateau|lag(?:s|ging)(?!\p{L})|behind|no progress|(?:'?s|is|are|looks?) (?:\p{L}+ )?(?:smaller|weaker|thinner)|(?:اصغر|اضعف|انحف) من (?:ال)?(?:تاني|ثاني|اخري|يمين|شمال|يسار)|(?:مش|لا|ما) ?[بي]?[تي](?:كبر|تحسن|تقدم|تطور|نمو|ظهر|بان)|مب[تي](?:كبر|ظهر)|(?:مش|مو|مب|ما|غير) (?:باين|ظاهر|واضح)\p{L}*|متاخر|(?<!\p{L})(?:weak|ضعيف)|(?<!\p{L})واقفه?(?!\p{L})/u;

const WHICH_MUSCLE = question('أنهي عضلة؟', 'Which muscle?');

/** What was agreed to for some weeks ends now, and so does a trial. */
function asBefore(muscles: readonly MuscleId[], message: Message): Done {
  const { profile, now } = message;
  const endIds = activeProgramAdjustments(profile, now)
    .filter(({ kind, muscles: held }) => {
      const isMeant = muscles.length === 0 || held.some((muscle) => muscles.includes(muscle));
      return kind !== 'avoidExercise' && kind !== 'injury' && isMeant;
    })
    .map(({ id }) => id);
  return endIds.length > 0
    ? { patch: { programAdjustments: { endIds } }, lines: [BACK_TO_BALANCE] }
    : endTrial(message);
}

/** "Stop the focus on glutes", "… and focus on the back". */
function otherFocus(weeks: number | undefined, message: Message): Done {
  const { more } = muscleWaysIn(message.text.replace(ENDS_FOCUS, ' '));
  const ended = asBefore(
    message.muscles.filter((muscle) => !more.includes(muscle)),
    message,
  );
  const focus = more.length > 0 ? adjusted('focusMuscle', message, { muscles: more, weeks }) : undefined;
  return (focus && (ended.patch ? allOf([ended, focus]) : focus)) ?? ended;
}

const ENDS_FOCUS =
  /(?<!\p{L})(?:stop|end|cancel|enough|no more|remove|drop|كفايه|وقف|الغي|بطل|خلاص|شيل|مش عا[يو]زه?|ما ا?بي|لا اريد|لم اعد (?:ارغب|اريد))(?: \S+){0,3} (?:focus\p{L}*|(?:extra|additional) (?:work|sets?|training|\p{L}+ work)|(?:ال)?تركيز|(?:ال)?(?:شغل|تمارين|مجموعات) (?:ال)?(?:زياده|زايده?|اضافيه?))(?!\p{L})/u;

export const MUSCLE_WORK = [
  wish({
    ids: ['grow', 'lessmuscle', ...Object.keys(MUSCLES)],
    name: { ar: 'تمرين أكتر أو أقل لعضلة', en: 'training a muscle more, or less' },
    uses: ['muscles', 'exercises', 'kit', 'weeks', 'change', 'numbers', 'when'],
    needs: 'muscles',
    turnedDown: (message, id) =>
      workFor(id === 'lessmuscle' ? 'more' : 'less', detailsOf(message).weeks, message, id),
    does: ({ weeks, when }, message, id) =>
      ((when ?? message.day) === 'today' && id !== 'lessmuscle'
        ? workoutFor(message.muscles, 'today')
        : undefined) ??
      (ENDS_FOCUS.test(message.text) ? otherFocus(weeks, message) : undefined) ??
      workFor(id === 'lessmuscle' ? 'less' : 'more', weeks, message, id) ??
      // "To gain weight and muscle" is one goal.
      (/weight|وزن/.test(message.text) ? undefined : WHICH_MUSCLE),
  }),
  wish({
    ids: ['asbefore'],
    name: { ar: 'البرنامج يرجع زي الأول', en: 'the program as it was before' },
    uses: ['muscles', 'exercises', 'weeks', 'change', 'when', 'minutes'],
    // "Back to an hour, like before."
    does({ muscles, minutes }, message) {
      if (minutes !== undefined && muscles.length === 0) return allWorkoutsLast(minutes);
      const ended = asBefore(muscles, message);
      const { before } = message.context;
      // Where no focus ends, it is the last change that was meant.
      return ended.kind === 'clarify' && muscles.length === 0 && before
        ? changedBackTo(before, message.profile)
        : ended;
    },
  }),
];
