import type { LocalizedText, TrainingProfile } from '@velmo/contracts';
import { AIM_WORDS } from '../../../training/style/training-labels';
import { type EndlessChange, trialMuscles } from '../../actions/endless-changes';
import type { CoachEngineDraft } from '../../engine/engine-draft';
import { type Finding, joinTexts, type Message } from '../reading';
import { foundAt, placeWith } from './app-places';
import { UNDO_IS_BELOW } from './questions';

type Goal = 'strength' | 'hypertrophy' | 'endurance';

export function goalBecomes(goal: Goal, { profile, day }: Message): Finding {
  const { ar, en } = AIM_WORDS[goal];
  if (profile.goal === goal && day === null) {
    return {
      kind: 'explain',
      lines: [
        {
          ar: `هدفك ${ar} أصلاً، وخطتك ماشية عليه.`,
          en: `Your goal is ${en} already, and your plan is made for it.`,
        },
      ],
    };
  }
  return {
    hints: { goalEmphasis: goal },
    patch: { goal: goal satisfies TrainingProfile['goal'] },
    lines: [
      {
        ar: `هنخلّي هدفك ${ar}: عدد العدّات ووقت الراحة هيتغيّروا بعد موافقتك.`,
        en: `Once you confirm, your goal becomes ${en}, and your reps and rest times change with it.`,
      },
    ],
  };
}

/** No adjustment runs for these muscles, but a trial may. */
export function endTrial({
  text,
  muscles,
  profile,
  context: { events = [], before, said = text },
}: Message): Finding {
  const tried = trialMuscles(profile);
  const isMeant = muscles.length === 0 ? tried.length > 0 : muscles.some((muscle) => tried.includes(muscle));
  if (isMeant) return endDrafted('trial');
  // Who brought their log along may mean the program that they followed until then.
  const isOld = muscles.length === 0 && OLD.test(said);
  const isFromElsewhere = isOld && events.some(({ source }) => source === 'imported');
  const routines = isFromElsewhere ? placeWith('routines') : undefined;
  if (routines && IS_BETTER.test(said)) return foundAt(routines, OURS_OR_OLD);
  if (routines) return foundAt(routines, MAY_I.test(said) ? joinTexts([YES, OLD_PROGRAM]) : OLD_PROGRAM);
  // "Put my old plan back": he can't know which change is meant.
  const program = muscles.length === 0 && !before && PROGRAM.test(text) ? placeWith('program') : undefined;
  return program ? foundAt(program, UNDO_IS_BELOW) : { kind: 'clarify', clarification: NOTHING_TO_END };
}

const PROGRAM =
  /(?<!\p{L})(?:plan|program(?:me)?|schedule|routine|(?:ال)?(?:جدول|برنامج|خطه|روتين)(?:ي|تي)?)(?!\p{L})/u;

const OLD = /(?<!\p{L})(?:old|former|previous|own|(?:ال)?(?:قديمه?|سابقه?|اولاني)|بتاع[يت]ي?)(?!\p{L})/u;
const MAY_I = /(?<!\p{L})(?:(?:can|could|may) i|ينفع|ممكن|اقدر|عادي|يصير|يمكنني|استطيع)(?!\p{L})/u;
const OLD_PROGRAM: LocalizedText = {
  ar: 'تقدر تكمّل على برنامجك القديم. هو مش بييجي مع السجل، فاعمل روتين لكل يوم من أيامه هنا: {path}.',
  en: "You can stay on your old program. It doesn't come over with your log, so make a routine for each of its days here: {path}.",
};
const IS_BETTER = /(?<!\p{L})(?:better|worse|احسن|افضل)(?!\p{L})[^\n]*[?؟]/u;
const OURS_OR_OLD: LocalizedText = {
  ar: 'الأحسن ليك هو اللي أوزانك بتزيد عليه. البرنامج هنا بيتغيّر مع اللي بتسجّله، والقديم تقدر تكمّل عليه بروتين لكل يوم: {path}.',
  en: 'The better one is the one on which your weights go up. The program here changes with what you log, and you can go on with your old one as a routine for each day: {path}.',
};
const YES: LocalizedText = { ar: 'أيوه.', en: 'Yes.' };

export const endDrafted = (change: EndlessChange): Finding => ({
  kind: 'proposal',
  engine: { action: { kind: 'end', change }, ...ENDS[change] },
  lines: [ENDS[change].explanation],
});

const ENDS: Readonly<Record<EndlessChange, Omit<CoachEngineDraft, 'action'>>> = {
  trial: {
    lines: [{ ar: 'وقّف الشغل الزيادة على العضلات دي', en: 'End the extra work for these muscles' }],
    explanation: {
      ar: 'العضلات دي هترجع لتمرينها العادي.',
      en: 'These muscles go back to their usual training.',
    },
  },
  blocks: {
    lines: [
      { ar: 'وقّف مراحل التمرين', en: 'End the training blocks' },
      {
        ar: 'العدّات والمجموعات والراحة هيرجعوا للي بيناسب هدفك',
        en: 'Reps, sets and rest go back to what is usual for your goal',
      },
    ],
    explanation: {
      ar: 'مراحل التمرين هتخلص، وتقدّمك هيكمّل زي العادة.',
      en: 'The training blocks end, and your progress continues as usual.',
    },
  },
};

const NOTHING_TO_END: LocalizedText = {
  ar: 'مفيش دلوقتي أي تعديل شغّال، ولا تمرين زيادة لأي عضلة؛ برنامجك بيمرّن كل العضلات زي العادة.',
  en: 'No muscle gets extra work and nothing is adjusted right now; your program trains all muscles as usual.',
};
