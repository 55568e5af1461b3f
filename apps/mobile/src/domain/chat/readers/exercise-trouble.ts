import type { LocalizedText, TrainingProfile } from '@velmo/contracts';
import { exerciseById, isEasier } from '@velmo/exercise-catalog';
import { countMessage } from '@velmo/localisation';
import { exerciseRest, REST_WEEKS } from '../../program/adjustment-changes';
import { substituteOptions } from '../../session-plan/swaps';
import { musclesIn } from '../body-words';
import { clausesOf } from '../clauses';
import { says } from '../denials';
import { exerciseNamedAround, PUSH_UP } from '../exercise-names';
import { nameOf, quoted } from '../exercise-texts';
import { isWellKnown, likeliestFirst } from '../likeliest-exercise';
import type { CoachLocalContext, ExerciseSwap } from '../local-result';
import { anyOf, stemOf, without, wordOf } from '../phrases';
import { COMMAS, type Finding, joinTexts, type Message, type Reader } from '../reading';
import { ASKS_WHICH, THIS_EXERCISE } from '../this-exercise';

type Reason = Exclude<ExerciseSwap['reason'], 'unsaid'>;

const MOST_OPTIONS = 3;

/** An exercise that is too hard, too easy or boring. It reads what the app's own settings have left over. */
export const readExerciseTrouble: Reader = (message, { remaining }) => {
  const complaint = complaintIn(clausesOf(remaining.replace(PUSH_UP, 'push up')));
  if (!complaint) return undefined;
  const { reason, words, clause } = complaint;
  const pointsAtIt = THIS_EXERCISE.test(clause);
  const isOfExercise = SAID_OF_EXERCISES.test(clause);
  const { ids, names } = exerciseNamedAround(without(clause, THIS_EXERCISE), words);
  const [named] = likeliestFirst(ids, message.context);
  if (named !== undefined && (isOfExercise || isWellKnown(named, message.context))) {
    return replaced(named, reason, message);
  }

  const [name] = names;
  // "Can't do legs today" isn't about the exercise that happens to be open.
  const isOpenOne =
    name === undefined && message.muscles.length === 0 && message.day === null && !ALL_EXERCISES.test(clause);
  const { currentExerciseId } = message.context;
  if (currentExerciseId !== undefined && (pointsAtIt || isOpenOne)) {
    return replaced(currentExerciseId, reason, message);
  }
  if (pointsAtIt) return { kind: 'clarify', clarification: ASKS_WHICH.trouble };
  return name !== undefined &&
    isOfExercise &&
    message.muscles.length === 0 &&
    !GENERAL_WORDS.test(name) &&
    musclesIn(name).length === 0
    ? { kind: 'clarify', clarification: notFound(name) }
    : undefined;
};

/** "Swap the squat": the plan prefers what is picked, and nothing is banned. */
export const readSwapWish: Reader = ({ profile, context }, { remaining }) => {
  const clause = clausesOf(remaining).find(
    (each) =>
      (says(each, SWAP_WORDS) || (THIS_EXERCISE.test(each) && DISLIKED.test(each))) &&
      !OTHER_CHANGES.test(each),
  );
  if (clause === undefined) return undefined;
  const exerciseId = THIS_EXERCISE.test(clause) ? context.currentExerciseId : swappedIn(clause, context);
  if (exerciseId === undefined) return undefined;
  return othersFor(exerciseId, profile, context);
};

/** What could stand in for an exercise, for the user to pick from. */
export function othersFor(exerciseId: string, profile: TrainingProfile, context: CoachLocalContext): Finding {
  const optionIds = optionsFor(exerciseId, profile, context);
  return {
    kind: 'session',
    swap: { exerciseId, reason: 'unsaid', optionIds },
    lines: [inItsPlace(quoted(nameOf(exerciseId)), optionIds)],
  };
}

/** Of "replace deadlifts with something easier" the deadlift goes. */
function swappedIn(clause: string, context: Message['context']): string | undefined {
  const asked = OTHER_FOR.test(clause) ? clause : clause.replace(IN_ITS_PLACE, '');
  const { ids } = exerciseNamedAround(asked, SWAP_WORDS);
  const [exerciseId] = likeliestFirst(ids, context);
  return exerciseId !== undefined && isWellKnown(exerciseId, context) ? exerciseId : undefined;
}

const IN_ITS_PLACE = / (?:with|for|by|to|ب(?=حاجه|تمرين|شي)) ?.*/;
const DISLIKED = anyOf(
  /(?:don'?t|do not|didn'?t) (?:really )?(?:like|enjoy|want)|hate|not (?:a fan|feeling)|sucks|is (?:awful|horrible|terrible)/,
  /مش (?:عاجب|بحب|حابب|حابه|مرتاح|طايق)|مبحب|معجبنيش|ما (?:عجبني|احب|حبيت)|لا (?:يعجبني|احب)|لم يعجبني/,
);
/** "What is there instead of squats?" */
const OTHER_FOR = anyOf(
  /(?:replacement|alternative|substitute)s? (?:for|to)|something (?:else (?:instead of|for)|other than)|what (?:can|should|could) i do instead of/,
  /(?:بديل|بدايل|بداءل)ا?(?: (?:ل|عن))?(?!\p{L})|(?<!\p{L})غيره?ا?(?= *$)|مش مرتاحه? (?:في|مع)|(?:العب|اعمل) ايه (?:بدل|مكان)/u,
);
const SWAP_WORDS = anyOf(
  OTHER_FOR,
  /(?<!\p{L})(?:swap|replace|switch|change)(?: out)?(?: the| my)?(?!\p{L})/u,
  /(?<!\p{L})[انه]?غير (?:لي )?(?=(?:ال|ه(?:ال)?)?(?:تمرين|حركه)(?!\p{L}))/u,
  /^بدل (?=.* ب(?:حاجه|تمرين|شي|ال))/,
  // Alone, "غير" and "بدل" also mean "except" and "instead of".
  wordOf(/ا?ستبدل(?:لي)?/, /[اه]بدل/, /بدل?لي/, /[انه]?غيرلي/, /[انه]غير/),
);
/** A lift's load or day can be changed as well. */
const OTHER_CHANGES = anyOf(
  /[0-9٠-٩]|max|weight|reps?(?!\p{L})|sets?(?!\p{L})|days?(?!\p{L})|today|goal|style/u,
  /وزن|عدات|مجموع|يوم|نهارده|من غير/,
);

const inItsPlace = (exercise: LocalizedText, optionIds: readonly string[]): LocalizedText => {
  if (optionIds.length === 0) {
    return {
      ar: `عشان تبدّل ${exercise.ar}، دوس «بدّل» عليه في التمرين وهتلاقي بدايل.`,
      en: `To replace ${exercise.en}, tap Swap on it in the workout and pick another.`,
    };
  }
  const offered = offerOf(optionIds, 'bored');
  return {
    ar: `بدل ${exercise.ar}:${offered.ar} اختار واحد وهنفضّله في الخطة.`,
    en: `In place of ${exercise.en}:${offered.en} Pick one and the plan will prefer it.`,
  };
};

const optionsFor = (
  exerciseId: string,
  profile: TrainingProfile,
  { equipment, body = profile, now }: CoachLocalContext,
  limit = MOST_OPTIONS,
): readonly string[] =>
  equipment ? substituteOptions({ exerciseId, profile: body, limit, ...(now && { now }) }) : [];

/** Easier ones for what is too hard and harder ones for what is too easy, else any that the plan has. */
function optionsBecause(reason: Reason, exerciseId: string, offered: readonly string[]) {
  const exercise = exerciseById(exerciseId);
  const fitting = offered.filter((id) => {
    const option = exerciseById(id);
    if (!exercise || !option) return false;
    if (reason === 'tooHard') return isEasier(option, exercise);
    return reason === 'tooEasy' ? isEasier(exercise, option) : true;
  });
  return fitting.length > 0
    ? { ids: fitting.slice(0, MOST_OPTIONS), kind: reason }
    : { ids: offered.slice(0, MOST_OPTIONS), kind: 'other' as const };
}

/** What is said to be wrong with an exercise. */
export const reasonIn = (text: string): Reason | undefined => complaintIn([text])?.reason;

function complaintIn(clauses: readonly string[]) {
  for (const [reason, words] of REASONS) {
    const clause = clauses.find((each) => says(each, words));
    if (clause !== undefined) return { reason, words, clause };
  }
  return undefined;
}

export function replaced(exerciseId: string, reason: Reason, { profile, context, now }: Message): Finding {
  const options = optionsFor(exerciseId, profile, context, Number.POSITIVE_INFINITY);
  const { ids: optionIds, kind } = optionsBecause(reason, exerciseId, options);
  const swap = { exerciseId, reason, optionIds };
  const exercise = quoted(nameOf(exerciseId));
  const offered = offerOf(optionIds, kind);
  if (reason === 'tooEasy') {
    return {
      kind: 'session',
      swap,
      lines: [optionIds.length > 0 ? outgrown(exercise, offered) : logMore(exercise)],
    };
  }
  const weeks = REST_WEEKS[reason];
  const state = STATES[reason];
  const adjustment = exerciseRest(exerciseId, weeks, { now, source: 'coach_local' });
  const line = {
    ar: `${exercise.ar} ${state.ar}: مش هنحطه في خطتك ${countMessage('weeks', weeks, 'ar-EG')}.${offered.ar} لو هو في تمرين بدأته، دوس «بدّل» عليه.`,
    en: `${exercise.en} ${state.en}: it stays out of your plan for ${weeks} weeks.${offered.en} If it's in a workout you already started, tap Swap on it.`,
  };
  return adjustment
    ? { kind: 'proposal', swap, lines: [line], patch: { programAdjustments: { add: [adjustment] } } }
    : { kind: 'session', swap, lines: [line] };
}

function offerOf(optionIds: readonly string[], kind: Reason | 'other'): LocalizedText {
  if (optionIds.length === 0) return { ar: '', en: '' };
  const names = joinTexts(optionIds.map(nameOf), COMMAS);
  const { ar, en } = ADJECTIVES[kind];
  return {
    ar: ` بدائل ${ar} لنفس العضلات: ${names.ar}. البديل الجديد بيبدأ بوزن متحفظ ومجموعة معايرة.`,
    en: ` ${en} options for the same muscles: ${names.en}. A new exercise starts with a conservative load and a calibration set.`,
  };
}

const ADJECTIVES: Readonly<Record<Reason | 'other', LocalizedText>> = {
  tooHard: { ar: 'أسهل', en: 'Easier' },
  tooEasy: { ar: 'أصعب', en: 'Harder' },
  bored: { ar: 'جديدة', en: 'Fresh' },
  other: { ar: 'تانية', en: 'Other' },
};

const STATES = {
  tooHard: { ar: 'صعب دلوقتي', en: 'is too hard right now' },
  bored: { ar: 'ممل', en: 'is boring you' },
} as const;

const outgrown = (exercise: LocalizedText, offered: LocalizedText): LocalizedText => ({
  ar: `${exercise.ar} بقى سهل عليك.${offered.ar} اختار واحد وهنفضّله في الخطة.`,
  en: `${exercise.en} has become too easy.${offered.en} Pick one and the plan will prefer it.`,
});
const logMore = (exercise: LocalizedText): LocalizedText => ({
  ar: `${exercise.ar} بقى سهل عليك. سجّل المجموعات بعدد العدّات الحقيقي والاحتياطي، والخطة هتزوّد الوزن أو العدّات المرة الجاية.`,
  en: `${exercise.en} has become too easy. Log your real reps and reps in reserve, and the plan adds load or reps next time.`,
});
const notFound = (name: string): LocalizedText => ({
  ar: `مش لاقي تمرين اسمه «${name}». اكتب اسمه زي ما هو في المكتبة، أو دوس «بدّل» على التمرين وهتلاقي بدايل أسهل.`,
  en: `I couldn't find an exercise called "${name}". Use its library name, or tap Swap on the exercise for easier options.`,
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

/** One can also be sick of chicken, or unable to wait. */
const SAID_OF_EXERCISES = anyOf(
  /(?:do|perform)(?!\p{L})|too (?:hard|easy|difficult)|bored|boring/u,
  /(?:اعمل|العب|اسوي)|صعبه? |سهله? |زهق|مليت|ممل/,
);

/** Their complaint is about the program, whatever exercise is open. */
const ALL_EXERCISES = anyOf(
  /(?:workout|exercise|session|routine|program|plan)s|(?<!this )(?:workout|routine|program|plan|training)(?!\p{L})|everything/u,
  /تمارين|تمرينات|برنامج|جدول|خطه|كلها|كلهم/,
);
/** What people find too hard without meaning an exercise. */
const GENERAL_WORDS = anyOf(
  wordOf(
    /workouts?|sessions?|training|program|routine|plan|everything|anything|weights?|today|it|work|life|day|gym/,
  ),
  /اتمرن|تمرين|البرنامج|الجيم|نهارده|اليوم|حاجه|الاوزان|وزن|اكمل|اروح|الشغل|الحياه|نفسي/,
);
