import { resolveTrainingFormula } from '@velmo/training-engine';
import { eased, hardened } from '../../formula/interpret-formula-request';
import { NEW_SPLIT, splitIn } from '../../interpret-local';
import { formulaBecomes, readFormula } from '../../readers/formula';
import { explained, readLongTermPlan } from '../../readers/questions';
import { daysFinding } from '../../readers/schedule';
import { readSparedMuscles } from '../../readers/spared-muscles';
import { pickMuscles } from '../../readers/wanted-muscles';
import { type Message, type Reader, readWith } from '../../reading';
import { asDone } from '../together';
import { type Done, question, wish } from '../wish';
import { settings } from './goals';

const SPLITS = { fullbody: 'full_body', upperlower: 'upper_lower', ppl: 'ppl' } as const;

/** What a reader makes of the message's own numbers. */
function readBy(reader: Reader, message: Message): Done | undefined {
  const found = readWith([reader], message);
  return found.readers.length > 0 ? asDone(found) : undefined;
}

/** What the training engine answers. */
export function engineSays(asked: string, { context }: Message): Done | undefined {
  const answer = context.engine?.(asked);
  if (!answer) return undefined;
  const { draft, reply } = answer;
  return draft ? { kind: 'proposal', engine: draft, lines: [draft.explanation] } : explained(reply);
}

/** What all workouts are made of. */
export const PROGRAM = [
  wish({
    ids: Object.keys(SPLITS),
    name: { ar: 'تقسيمة التمرين', en: 'how your week is split' },
    uses: ['days', 'muscles', 'when'],
    does({ days: [days], when }, { text, profile }, id) {
      // What is said of one workout is read where all of it is.
      if (when === 'today' || when === 'tomorrow') return undefined;
      const split = splitIn(text) ?? SPLITS[id as keyof typeof SPLITS];
      const counted = days === undefined ? undefined : daysFinding(days, null, profile.daysPerWeek);
      return { patch: { split, ...counted?.patch }, lines: [NEW_SPLIT, ...(counted?.lines ?? [])] };
    },
  }),
  wish({
    ids: ['allhard', 'alleasy'],
    name: { ar: 'شدة البرنامج كله', en: 'how hard the whole program is' },
    uses: ['change', 'exercises'],
    does(_, { profile, now }, id) {
      const formula = resolveTrainingFormula(profile, now);
      return formulaBecomes(id === 'allhard' ? eased(formula) : hardened(formula));
    },
  }),
  wish({
    ids: ['variety'],
    name: { ar: 'تمارين متنوعة أكتر', en: 'more different exercises' },
    uses: ['change', 'exercises'],
    does: () => settings({ varietyPreference: 'varied' }),
  }),
  wish({
    ids: ['restlength', 'sets'],
    name: { ar: 'المجموعات والعدّات والراحة', en: 'your sets, reps and rests' },
    uses: ['minutes', 'amount', 'change'],
    does: (_, message) =>
      readBy(readFormula, message) ??
      question(
        'كام بالظبط؟ مثلاً «٣ مجموعات» أو «راحة دقيقتين».',
        'How many exactly? Say “3 sets” or “rest 2 minutes”.',
      ),
  }),
  wish({
    ids: ['newplan'],
    name: { ar: 'خطة جديدة', en: 'a new plan' },
    uses: ['weeks', 'muscles', 'days', 'change', 'exercises', 'amount'],
    does: (_, message) => readBy(readLongTermPlan, message) ?? engineSays('plan my next block', message),
  }),
  wish({
    ids: ['muscletoday'],
    name: { ar: 'عضلات تمرين النهارده', en: "which muscles today's workout is for" },
    uses: ['muscles', 'when', 'exercises'],
    does: (_, message) =>
      readBy(readSparedMuscles, message) ?? { lines: [pickMuscles(message.day)], isAboutSession: true },
  }),
];
