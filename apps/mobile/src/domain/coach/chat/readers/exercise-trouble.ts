import type { LocalizedText, PainRegion, TrainingProfile } from '@velmo/contracts';
import { exerciseById } from '@velmo/exercise-catalog';
import { countMessage } from '@velmo/localisation';
import { PAIN_REGION_PATTERNS, sparesWhatHurts, takesExternalLoad } from '@velmo/training-engine';
import { easeBeside } from '../../../training/plans/ease-beside';
import { lastLoadKg } from '../../../training/plans/first-loads';
import { isSurelyHeavier, substituteOptions } from '../../../training/plans/swap-options';
import { exerciseRest, REST_WEEKS } from '../../../training/program/adjustment-changes';

import { says } from '../denials';

import { nameOf, quoted } from '../exercise-texts';

import type { CoachLocalContext, ExerciseSwap } from '../local-result';
import { anyOf, stemOf } from '../phrases';
import { COMMAS, type Finding, joinTexts, type Message } from '../reading';

type Reason = Exclude<ExerciseSwap['reason'], 'unsaid'>;

const MOST_OPTIONS = 3;

/** What could stand in for an exercise, for the user to pick from. */
export function othersFor(
  exerciseId: string,
  profile: TrainingProfile,
  context: CoachLocalContext,
  {
    wantedId,
    without = [],
    spared = [],
    isForOnce = false,
  }: {
    readonly wantedId?: string | undefined;
    readonly without?: readonly string[];
    /** Where it is to be easier on the body. */
    readonly spared?: readonly PainRegion[];
    /** It is swapped in one workout, and the plan stays. */
    readonly isForOnce?: boolean;
  } = {},
): Finding {
  const all = optionsFor(exerciseId, profile, context, Number.POSITIVE_INFINITY);
  const others = all.filter((id) => !without.includes(id) && goesEasierOn(spared, id, exerciseId));
  const optionIds = wantedId === undefined ? others.slice(0, MOST_OPTIONS) : [wantedId];
  const isEasier = wantedId === undefined && spared.length > 0 && others.length > 0;
  const kind = isEasier ? 'tooHard' : 'bored';
  const line = inItsPlace(quoted(nameOf(exerciseId)), optionIds, context, kind, isForOnce);
  return {
    kind: 'session',
    swap: { exerciseId, reason: 'unsaid', optionIds, isForGood: !isForOnce },
    lines: isForOnce && optionIds.length > 0 ? [line, SWAP_ONCE] : [line],
  };
}

/** A leg press bends the knee as a lunge does, and strains it less. */
function goesEasierOn(regions: readonly PainRegion[], exerciseId: string, insteadOf: string): boolean {
  const [exercise, other] = [exerciseById(exerciseId), exerciseById(insteadOf)];
  if (!exercise || !other) return regions.length === 0;
  const isLoaded = regions.some((region) => PAIN_REGION_PATTERNS[region].includes(exercise.pattern));
  return !isLoaded || sparesWhatHurts(exercise, other);
}

/** "Something easier in place of push-ups." */
export function easierFor(
  exerciseId: string,
  message: Message,
  spared: readonly PainRegion[],
): Finding | undefined {
  const { ids, kind } = becauseOf('tooHard', exerciseId, message);
  const optionIds = ids.filter((id) => goesEasierOn(spared, id, exerciseId));
  if (spared.length > 0 && (kind !== 'tooHard' || optionIds.length === 0)) return undefined;
  return {
    kind: 'session',
    swap: { exerciseId, reason: 'unsaid', optionIds, isForGood: true },
    lines: [inItsPlace(quoted(nameOf(exerciseId)), optionIds, message.context, kind)],
  };
}

const inItsPlace = (
  exercise: LocalizedText,
  optionIds: readonly string[],
  context: CoachLocalContext,
  kind: Reason | 'other',
  isForOnce = false,
): LocalizedText => {
  if (optionIds.length === 0) {
    return {
      ar: `عشان تبدّل ${exercise.ar}، دوس «بدّل» تحته في التمرين وهتلاقي بدايل.`,
      en: `To replace ${exercise.en}, tap “Swap” under it in the workout and pick another exercise.`,
    };
  }
  const names = joinTexts(optionIds.map(nameOf), COMMAS);
  const others =
    kind === 'tooHard'
      ? {
          ar: `أسهل من ${exercise.ar}، لنفس العضلات: ${names.ar}.`,
          en: `Easier than ${exercise.en}, for the same muscles: ${names.en}.`,
        }
      : {
          ar: `بدل ${exercise.ar}، لنفس العضلات: ${names.ar}.`,
          en: `In place of ${exercise.en}, for the same muscles: ${names.en}.`,
        };
  return joinTexts([others, ...startOf(optionIds, context), isForOnce ? PICK_ONE : PICK_IN_ITS_PLACE]);
};

const optionsFor = (
  exerciseId: string,
  profile: TrainingProfile,
  { equipment, body = profile, events = [], now }: CoachLocalContext,
  limit = MOST_OPTIONS,
): readonly string[] =>
  equipment
    ? substituteOptions({ exerciseId, equipment, profile: body, sets: events, limit, ...(now && { now }) })
    : [];

/** Easier ones for what is too hard and harder ones for what is too easy, else any that the plan has but their opposite. */
function optionsBecause(reason: Reason, exerciseId: string, offered: readonly string[]) {
  if (reason === 'bored') return { ids: offered.slice(0, MOST_OPTIONS), kind: reason };
  const wanted = reason === 'tooHard' ? 'easier' : 'harder';
  const fitting = offered.filter((id) => easeBeside(id, exerciseId) === wanted);
  if (fitting.length > 0) return { ids: fitting.slice(0, MOST_OPTIONS), kind: reason };
  const others = offered.filter((id) => easeBeside(id, exerciseId) === 'alike');
  return { ids: others.slice(0, MOST_OPTIONS), kind: 'other' as const };
}

/** What is said to be wrong with an exercise. */
export const reasonIn = (text: string): Reason | undefined =>
  WANTS_EASIER.test(text) ? 'tooHard' : complaintIn([text])?.reason;
/** "Too easy" is another matter. */
const WANTS_EASIER =
  /(?<!\p{L})(?:easier|simpler|gentler|(?:ب?(?:حاجه|شي|واحد|تمرين) )(?:اسهل|ابسط|اخف))(?!\p{L})/u;

function complaintIn(clauses: readonly string[]) {
  for (const [reason, words] of REASONS) {
    const clause = clauses.find((each) => says(each, words));
    if (clause !== undefined) return { reason, words, clause };
  }
  return undefined;
}

const becauseOf = (reason: Reason, exerciseId: string, { profile, context, now }: Message) =>
  optionsBecause(
    reason,
    exerciseId,
    optionsFor(exerciseId, profile, context, Number.POSITIVE_INFINITY).filter(
      (id) => reason !== 'tooHard' || !isTooHeavy(id, exerciseId, context, now),
    ),
  );

export function replaced(exerciseId: string, reason: Reason, message: Message): Finding {
  const { now } = message;
  const { ids: optionIds, kind } = becauseOf(reason, exerciseId, message);
  const swap = { exerciseId, reason, optionIds };
  const exercise = quoted(nameOf(exerciseId));
  const offered = offerOf(optionIds, message.context, kind);
  if (reason === 'tooEasy') {
    return {
      kind: 'session',
      swap,
      lines: [
        optionIds.length > 0 ? joinTexts([outgrown(exercise), ...offered, PICK_ONE]) : logMore(exercise),
      ],
    };
  }
  const weeks = REST_WEEKS[reason];
  const state = STATES[reason];
  const adjustment = exerciseRest(exerciseId, reason, { now, source: 'coach_local' });
  const rests = {
    ar: `${exercise.ar} ${state.ar}: مش هنحطه في خطتك ${countMessage('weeks', weeks, 'ar-EG')}.`,
    en: `${exercise.en} ${state.en}: it stays out of your plan for ${countMessage('weeks', weeks, 'en')}.`,
  };
  const line = joinTexts([rests, ...offered, SWAP_THERE]);
  return adjustment
    ? { kind: 'proposal', swap, lines: [line], patch: { programAdjustments: { add: [adjustment] } } }
    : { kind: 'session', swap, lines: [line] };
}

/** "Why can't I do a pull-up?", "I want to do one and can't." */
export const WANTS_TO_GET_THERE =
  /(?<!\p{L})(?:why|how come|ليه|ليش|لماذا|(?<!(?:not|n'?t) )(?:want|wanna|would love|hoping|trying) to (?:do|learn|get)|wanna (?:do|learn|get)|(?<!(?:مش|مو|مب|ما|لا) )(?:عا[يو]زه?|نفسي|ا?ب[يغ]ي?|ودي|بدي|اريد|اود|بحاول|احاول|حابه?) (?:ان )?(?:ا?عمل|اتعلم|ا?سوي|العب|اطلع|اجيب|اودي|اتقن))(?!\p{L})/u;

/** Whoever asks why they can't do it yet wants to get there: nothing goes, easier ones lead to it. */
export function stepsTowards(exerciseId: string, message: Message): Finding {
  const { ids: optionIds, kind } = becauseOf('tooHard', exerciseId, message);
  const exercise = quoted(nameOf(exerciseId));
  const offered = offerOf(optionIds, message.context, kind);
  return {
    kind: 'session',
    swap: { exerciseId, reason: 'tooHard', optionIds },
    lines: [
      joinTexts([
        {
          ar: `تمرين ${exercise.ar} محتاج قوة بتيجي بالتدريج.`,
          en: `${exercise.en} takes strength, and that comes step by step.`,
        },
        ...offered,
      ]),
    ],
  };
}

function isTooHeavy(
  id: string,
  insteadOf: string,
  { equipment, events = [] }: CoachLocalContext,
  now: string,
): boolean {
  return (
    equipment !== undefined && isSurelyHeavier(id, insteadOf, lastLoadKg(insteadOf, events, now), equipment)
  );
}

function offerOf(
  optionIds: readonly string[],
  context: CoachLocalContext,
  kind: Reason | 'other',
): readonly LocalizedText[] {
  if (optionIds.length === 0) return [];
  const names = joinTexts(optionIds.map(nameOf), COMMAS);
  const { ar, en } = ADJECTIVES[kind];
  const options = {
    ar: `بدايل ${ar} لنفس العضلات: ${names.ar}.`,
    en: `${en} options for the same muscles: ${names.en}.`,
  };
  return [options, ...startOf(optionIds, context)];
}

/** The body weighs what it weighs, and the log knows the loads of what was done before. */
const startOf = (
  optionIds: readonly string[],
  { events = [] }: CoachLocalContext,
): readonly LocalizedText[] =>
  optionIds.every((id) => isBare(id) || events.some(({ exerciseId }) => exerciseId === id))
    ? []
    : [STARTS_LIGHT];
const STARTS_LIGHT: LocalizedText = {
  ar: 'البديل الجديد بيبدأ خفيف، وأول مجموعة بتعرّفنا الوزن اللي يناسبك.',
  en: 'A new exercise starts light, and its first set shows which weight suits you.',
};
const SWAP_THERE: LocalizedText = {
  ar: 'لو الحركة دي في تمرين بدأته، بدّلها من هناك.',
  en: "If the exercise is in a workout you've already started, swap it there.",
};
const SWAP_ONCE: LocalizedText = {
  ar: 'عشان تبدّله المرة دي بس، دوس «بدّل» تحته في التمرين.',
  en: 'To swap it just this once, tap “Swap” under it in the workout.',
};
const PICK_ONE: LocalizedText = {
  ar: 'اختار واحد وهتلاقيه أكتر في خطتك.',
  en: 'Pick one, and it will come up more often in your plan.',
};
const PICK_IN_ITS_PLACE: LocalizedText = {
  ar: 'اللي تختاره ييجي مكانه في خطتك.',
  en: 'What you pick takes its place in your plan.',
};

const isBare = (exerciseId: string): boolean => {
  const exercise = exerciseById(exerciseId);
  return exercise !== undefined && !takesExternalLoad(exercise);
};

const ADJECTIVES: Readonly<Record<Reason | 'other', LocalizedText>> = {
  tooHard: { ar: 'أسهل', en: 'Easier' },
  tooEasy: { ar: 'أصعب', en: 'Harder' },
  bored: { ar: 'جديدة', en: 'New' },
  other: { ar: 'تانية', en: 'Other' },
};

const STATES = {
  tooHard: { ar: 'صعب دلوقتي', en: 'is too hard right now' },
  bored: { ar: 'ممل', en: 'is boring you' },
} as const;

const outgrown = (exercise: LocalizedText): LocalizedText => ({
  ar: `${exercise.ar} بقى سهل عليك.`,
  en: `${exercise.en} has become too easy.`,
});
const logMore = (exercise: LocalizedText): LocalizedText => ({
  ar: `${exercise.ar} بقى سهل عليك. سجّل عدّاتك الحقيقية، وكام عدّة كنت لسه تقدر عليها، والخطة هتزوّد الوزن أو العدّات المرة الجاية.`,
  en: `${exercise.en}: too easy now. Log your real reps and how many more you could have done. The plan will then add weight or reps next time.`,
});

/** The first that is said decides. */
const REASONS: readonly (readonly [Reason, RegExp])[] = [
  [
    'tooHard',
    anyOf(
      /too (?:hard|difficult|advanced|complicated)/,
      /(?:can'?t|cannot|couldn'?t|unable to|not able to) (?:do|perform)(?!\p{L})/u,
      /مش (?:قادر|قادره|عارف|عارفه|بعرف) (?:اعمله?|العبه?)|م(?:ا)?ب?عرفش (?:اعمل|العب)|ما (?:ب?عرف|اعرف|ب?قدر|اقدر) (?:اعمل|العب|اسوي)/,
      /(?:don'?t|do not) know how to do(?!\p{L})/u,
      /مش (?:قادر|قادره)|(?:ما?قدرتش|ما?قدرش)/,
      /لا (?:استطيع|اقدر) (?:اداء|عمل|فعل)/,
      /صعبه? (?:عليا|علي|اوي|جدا|قوي)/,
      /مش قده/,
    ),
  ],
  ['tooEasy', anyOf(/too easy/, /سهله? (?:عليا|اوي|جدا|قوي|زياده)/)],
  [
    'bored',
    anyOf(
      /(?:bored|tired|sick) (?:of|with)/,
      /boring/,
      /(?:زهقت|مليت|زهقان|زهقانه) من/,
      stemOf('ممل', 'مملول', /ب[يت]زهق/),
    ),
  ],
];
