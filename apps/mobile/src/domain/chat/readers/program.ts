import type { LocalizedText, TrainingProfile } from '@velmo/contracts';
import { NOTIFICATION_WORDS } from '../actions/notice-words';
import { interpretAdjustmentRequest } from '../adjustments/interpret-adjustment-request';
import { musclesIn, regionsIn } from '../body-words';
import { says } from '../denials';
import { GROWTH_WORDS, preferredStimulus, UNWANTED_GROWTH } from '../growth-words';
import { NEW_SPLIT, splitIn } from '../interpret-local';
import { isNutritionRequest } from '../nutrition-words';
import { anyOf, everywhere, without, wordOf } from '../phrases';
import { withoutQuestions } from '../questions';
import { COMMAS, type Finding, joinTexts, lastingPart, type Message, type Reader } from '../reading';
import { CALISTHENICS_WORDS, CROSSFIT_WORDS, POWERLIFTING_WORDS } from '../style-words';

const MOST_MUSCLES = 6;
const EMPHASIS = 1.25;
const REVIEW_DAYS = 42;

type Goal = 'strength' | 'hypertrophy' | 'endurance';

/** "More strength instead of size": what all training is for. With a muscle named it is about that muscle. */
export const readGoal: Reader = (message) => {
  const { profile, muscles } = message;
  const text = lastingPart(message.wishes, message);
  // "Stronger knees" are no goal of all training.
  if (
    muscles.length > 0 ||
    regionsIn(text).length > 0 ||
    profile.goal === 'calisthenics' ||
    !PREFERENCE_WORDS.test(text)
  )
    return undefined;
  const named = GOALS.flatMap(({ goal, words }) => {
    const first = [...text.matchAll(everywhere(words))][0];
    return first ? [{ goal, before: text.slice(0, first.index) }] : [];
  }).sort((a, b) => a.before.length - b.before.length);
  const wanted = named.find(({ before }) => !GIVEN_UP.test(before)) ?? named[0];
  if (!wanted || !says(text, PREFERENCE_WORDS)) return undefined;
  return goalBecomes(wanted.goal);
};

export function goalBecomes(goal: Goal): Finding {
  const { ar, en } = GOAL_NAMES[goal];
  return {
    hints: { goalEmphasis: goal },
    patch: { goal: goal satisfies TrainingProfile['goal'] },
    lines: [
      {
        ar: `هنخلي هدفك ${ar}: نطاق العدّات والراحة هيتغيروا بعد موافقتك.`,
        en: `Your goal becomes ${en}: rep ranges and rest change after you confirm.`,
      },
    ],
  };
}

/** "Full body, 3 days": for today alone it is read at the very end. */
export const readSplit: Reader = ({ wishes: text, day }) => {
  const split = day === null ? splitIn(withoutQuestions(text)) : undefined;
  return split && { patch: { split }, lines: [NEW_SPLIT] };
};

/** For some weeks more or less of a muscle, or none of an exercise. */
export const readAdjustment: Reader = (message, { remaining }) => {
  const text = lastingPart(remaining, message);
  if (text === '') return readRefusalOfDay(message, remaining);
  const answer = interpretAdjustmentRequest(text, message.profile, message.now);
  if (!answer) return undefined;
  const { add, endIds, lines, unresolvedExercise, nothingToEnd, muscleSpecific } = answer;
  if (add.length === 0 && endIds.length === 0) {
    // Food and notices are no exercises that we should know.
    if (unresolvedExercise !== null && isOtherMatter(unresolvedExercise)) return undefined;
    if (unresolvedExercise !== null) return { kind: 'clarify', clarification: notFound(unresolvedExercise) };
    return nothingToEnd ? { kind: 'clarify', clarification: NOTHING_TO_END } : undefined;
  }
  const { ar, en } = joinTexts(lines, COMMAS);
  return {
    patch: {
      programAdjustments: { ...(add.length > 0 && { add }), ...(endIds.length > 0 && { endIds }) },
    },
    lines: [{ ar: `${ar}.`, en: `${en}.` }],
    adjustsMuscles: muscleSpecific,
  };
};

const isOtherMatter = (name: string): boolean => isNutritionRequest(name) || NOTIFICATION_WORDS.test(name);

/** "No squats today": a week is the shortest that an exercise can stay away. */
function readRefusalOfDay({ day, profile, now }: Message, text: string): Finding | undefined {
  if (day === null || STYLES.test(text)) return undefined;
  const { add = [], lines = [] } = interpretAdjustmentRequest(`${text}, for 1 week`, profile, now) ?? {};
  if (add.length === 0 || add.some(({ kind }) => kind !== 'avoidExercise')) return undefined;
  return { patch: { programAdjustments: { add } }, lines: [...lines] };
}

const STYLES = anyOf(CALISTHENICS_WORDS, CROSSFIT_WORDS, POWERLIFTING_WORDS);

/** "My shoulders won't grow": a trial that is looked at after six weeks. */
export const readMuscleFocus: Reader = (message, { adjustsMuscles }) => {
  const text = message.day === null ? message.wishes : lastingPart(message.wishes, message);
  const muscles = musclesIn(without(without(text, NOT_THESE), UNWANTED_GROWTH));
  if (muscles.length === 0 || adjustsMuscles || !GROWTH_WORDS.test(text)) return undefined;
  const focusMuscles = muscles.slice(0, MOST_MUSCLES);
  return {
    hints: { muscleEmphasis: focusMuscles.map((muscleId) => ({ muscleId, weight: EMPHASIS })) },
    patch: {
      trainingTuning: {
        focusMuscles,
        preferredStimulus: preferredStimulus(text),
        volumeStep: 1,
        reviewAfterDays: REVIEW_DAYS,
      },
    },
    lines: [TRIAL],
    adjustsMuscles: true,
  };
};

/** "Bigger glutes, without my legs getting bigger." */
const NOT_THESE = /(?:without|but not|من غير ما|بدون (?:ان|ما)|بس مش) [^،,.\n]*/u;

const GOALS: readonly { readonly goal: Goal; readonly words: RegExp }[] = [
  { goal: 'strength', words: anyOf(/strength|stronger|powerlift/, wordOf('strong'), wordOf('قوه'), /اقوي/) },
  {
    goal: 'hypertrophy',
    words: anyOf(
      /hypertrophy|muscle size|(?:build|gain|more) muscle/,
      wordOf('size'),
      /(?<!\p{L})اضخم(?! )|كتل\p{L}+ (?:ال)?عضليه|تضخيم|حجم العضل|ضخامه|بناء (?:ال)?عضل|(?:اكبر|ازود|ابني) (?:ال)?عضل/u,
    ),
  },
  { goal: 'endurance', words: anyOf(/endurance|stamina/, wordOf('تحمل'), /لياقه/) },
];
const PREFERENCE_WORDS = anyOf(
  /focus|instead|rather|prefer|prioriti|want|wanna|goal|build|gain/,
  wordOf('more'),
  /ركز|اكتر|اكثر|بدل|هدفي/,
  wordOf(/عا[يو]زه?/, 'اريد', 'ابغي', 'ابي', 'بدي', 'ودي', 'نفسي'),
);
/** A goal behind one of these is the one given up. */
const GIVEN_UP = /(?:than|instead of|rather than|over|بدل|بدال|عن|من)\s+(?:the\s+|ال)?$/;

const GOAL_NAMES: Readonly<Record<Goal, LocalizedText>> = {
  strength: { ar: 'القوة', en: 'strength' },
  hypertrophy: { ar: 'التضخيم', en: 'hypertrophy' },
  endurance: { ar: 'التحمل', en: 'endurance' },
};

const notFound = (name: string): LocalizedText => ({
  ar: `مش لاقي تمرين اسمه «${name}». اكتب اسمه زي ما هو في المكتبة، أو افتحه ودوس استبعاد.`,
  en: `I couldn't find an exercise called "${name}". Use its library name, or open it and tap exclude.`,
});
export const NOTHING_TO_END: LocalizedText = {
  ar: 'مفيش تركيز أو تعديل شغال دلوقتي؛ برنامجك ماشي بتوازنه العادي.',
  en: 'No focus or adjustment is active; your program is already at its normal balance.',
};
const TRIAL: LocalizedText = {
  ar: 'هنبدأ تجربة محدودة للعضلات دي ونراجع الأداء كل ٤٢ يوم مع مراعاة الاستشفاء. ده مش قياس لنمو العضلة.',
  en: 'A bounded trial for these muscles, reviewed every 42 days within recovery limits. This does not measure muscle growth.',
};
