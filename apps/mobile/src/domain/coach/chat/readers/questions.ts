import type { LocalizedText } from '@velmo/contracts';
import { denies } from '../denials';

import { interpretLongTermPlan } from '../long-term-plan/long-term-plan';

import { isQuestion } from '../questions';
import type { Finding, Reader } from '../reading';
import { LIGHT_WEEK } from '../session-words';

/** What the training engine answers by itself. */
export const readEngineRequest: Reader = ({ text, context }) => {
  const answer = context.engine?.(text);
  if (!answer) return undefined;
  const { draft, reply } = answer;
  // "What's a deload week?"
  if (draft?.action.kind === 'deloadStart' && (isQuestion(text) || denies(text, LIGHT_WEEK)))
    return undefined;
  return draft ? { kind: 'proposal', engine: draft, lines: [draft.explanation] } : explained(reply);
};

export const readLongTermPlan: Reader = ({ text, profile, context: { events, unit }, now }) => {
  const plan = interpretLongTermPlan(text, profile, {
    now,
    ...(events && { events }),
    ...(unit && { unit }),
  });
  return plan ? { kind: 'proposal', plan, patch: plan.proposal.patch, lines: [plan.explanation] } : undefined;
};

export const explained = (line: LocalizedText): Finding => ({ kind: 'explain', lines: [line] });
export const UNDO_IS_BELOW: LocalizedText = {
  ar: 'لو غيّرنا حاجة هنا، دوس «تراجع عن آخر تعديل» تحت الرد ده. واللي اتفقنا عليه قبل كده في تمرينك، أو لفترة في الأكل والتنبيهات، تقدر توقّفه من هنا: {path}.',
  en: 'If we changed something in this chat, tap “Undo last change” below this answer. What we agreed on before for your training, or for a limited time for food and notifications, ends here: {path}.',
};
