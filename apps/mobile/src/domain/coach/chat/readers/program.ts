import type { LocalizedText, TrainingProfile } from '@velmo/contracts';
import { type EndlessChange, trialMuscles } from '../../endless-changes';
import type { CoachEngineDraft } from '../../engine-draft';
import { NOTIFICATION_WORDS } from '../actions/notice-words';
import { interpretAdjustmentRequest } from '../adjustments/interpret-adjustment-request';

import { isNutritionRequest } from '../nutrition-words';
import { anyOf } from '../phrases';

import { COMMAS, type Finding, joinTexts, lastingPart, type Message, type Reader } from '../reading';
import { CALISTHENICS_WORDS, CROSSFIT_WORDS, POWERLIFTING_WORDS } from '../style-words';

type Goal = 'strength' | 'hypertrophy' | 'endurance';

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
    return nothingToEnd ? endTrial(message) : undefined;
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

const GOAL_NAMES: Readonly<Record<Goal, LocalizedText>> = {
  strength: { ar: 'القوة', en: 'strength' },
  hypertrophy: { ar: 'التضخيم', en: 'hypertrophy' },
  endurance: { ar: 'التحمل', en: 'endurance' },
};

const notFound = (name: string): LocalizedText => ({
  ar: `مش لاقي تمرين اسمه «${name}». اكتب اسمه زي ما هو في المكتبة، أو افتحه ودوس استبعاد.`,
  en: `I couldn't find an exercise called "${name}". Use its library name, or open it and tap exclude.`,
});

/** No adjustment runs for these muscles, but a trial may. */
export function endTrial({ muscles, profile }: Message): Finding {
  const tried = trialMuscles(profile);
  const isMeant = muscles.length === 0 ? tried.length > 0 : muscles.some((muscle) => tried.includes(muscle));
  return isMeant ? endDrafted('trial') : { kind: 'clarify', clarification: NOTHING_TO_END };
}

export const endDrafted = (change: EndlessChange): Finding => ({
  kind: 'proposal',
  engine: { action: { kind: 'end', change }, ...ENDS[change] },
  lines: [ENDS[change].explanation],
});

const ENDS: Readonly<Record<EndlessChange, Omit<CoachEngineDraft, 'action'>>> = {
  trial: {
    lines: [{ ar: 'إنهاء تجربة العضلات', en: 'End the muscle trial' }],
    explanation: {
      ar: 'هننهي التجربة، والعضلات دي ترجع لشغلها العادي.',
      en: 'The trial ends, and these muscles go back to their usual work.',
    },
  },
  blocks: {
    lines: [
      { ar: 'إنهاء مراحل التمرين', en: 'End the training blocks' },
      {
        ar: 'العدّات والحجم والراحة يرجعوا للمعتاد لهدفك',
        en: 'Reps, volume and rest go back to what is usual for your goal',
      },
    ],
    explanation: {
      ar: 'هننهي المراحل ونكمّل بالتقدم العادي.',
      en: 'The blocks end, and regular progression goes on.',
    },
  },
};

const NOTHING_TO_END: LocalizedText = {
  ar: 'مفيش تركيز أو تعديل شغال دلوقتي؛ برنامجك ماشي بتوازنه العادي.',
  en: 'No focus or adjustment is active; your program is already at its normal balance.',
};
