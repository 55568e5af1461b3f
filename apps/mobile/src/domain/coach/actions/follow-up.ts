/*
 * Chooses the message with which the coach later asks about a set of agreed changes. The rules are
 * tried from the top against the whole set, and the first that fits gives its texts, path and
 * delay; if none fits, there is no message. Their order is therefore the ranking: pain, lighter
 * week, food, photos, then settings. A new rule has to be placed by its weight, not just added at
 * the end.
 */
import type { CoachAction, CoachActionKind, LocalizedText } from '@velmo/contracts';
import type { CoachNotice } from '../../../state/records/notices';

/** A message in which the coach asks, some days after a change, how it goes. */
export type CoachFollowUp = Pick<CoachNotice, 'topic' | 'path' | 'reason' | 'title' | 'body'> & {
  /** What its id begins with. */
  readonly idPrefix: string;
  /**
   * The rules write it as days times 24, so 12 days are 288 hours. Some texts name the time that
   * has passed, such as two weeks or a week, and have to change along with it.
   */
  readonly delayHours: number;
};

type Rule = Omit<CoachFollowUp, 'reason'> & {
  /**
   * It sees all the actions together, so a rule can weigh one against another.
   */
  readonly follows: (actions: readonly CoachAction[]) => boolean;
};

/** At most one: of several changes, the one that matters most to the user's body is asked about. */
export function followUpsFor(actions: readonly CoachAction[]): CoachFollowUp[] {
  // The order of the actions plays no part here: new food targets followed by an injury still give
  // the question about pain, because that rule stands higher.
  const rule = RULES.find(({ follows }) => follows(actions));
  if (!rule) return [];
  // The test function is taken out, so that what is handed on is plain data for a notice. The
  // reason is the same for all rules and is added here.
  const { follows: _decided, ...followUp } = rule;
  return [{ ...followUp, reason: REASON }];
}

const REASON: LocalizedText = {
  ar: 'متابعة لتعديل اتفقت عليه مع كيفو.',
  en: 'A follow-up on a change that you and Kivo agreed on.',
};

/**
 * It is called while RULES is being built, so it has to be defined above that list. One action of
 * any of the kinds is enough.
 */
const includesAny =
  (...kinds: readonly CoachActionKind[]): Rule['follows'] =>
  (actions) =>
    actions.some(({ kind }) => kinds.includes(kind));

/**
 * The kind `adjustment` alone says too little, since it also covers such things as a muscle to
 * focus on, which hurts nobody. The draft's own kind decides.
 */
const sparesWhatHurts: Rule['follows'] = (actions) =>
  actions.some(
    (action) =>
      action.kind === 'adjustment' &&
      (action.draft.kind === 'injury' || action.draft.kind === 'avoidExercise'),
  );

/**
 * Only the first `deload` counts: off and then on gives false. Without any, the comparison with
 * true makes false of undefined.
 */
const startsLighterWeek: Rule['follows'] = (actions) =>
  actions.find((action) => action.kind === 'deload')?.on === true;

/** The first that fits counts. */
const RULES: readonly Rule[] = [
  {
    follows: sparesWhatHurts,
    idPrefix: 'coach-checkin-pain',
    topic: 'checkin',
    path: '/coach',
    delayHours: 12 * 24,
    title: { ar: 'عامل إيه دلوقتي؟', en: 'How are you feeling now?' },
    body: {
      ar: 'بقالك فترة بعيد عن الحركة اللي كانت بتوجعك. لو بقيت أحسن قولّي ونرجّعها واحدة واحدة، ولو الوجع لسه موجود، روح لدكتور أو أخصائي علاج طبيعي.',
      en: "For a while now, I've left out the movement that hurt. If you feel better, tell me and I'll bring it back gently; if you're still in pain, see a doctor or physiotherapist.",
    },
  },
  {
    follows: startsLighterWeek,
    idPrefix: 'coach-recovery-deload',
    topic: 'recovery',
    path: '/training',
    delayHours: 7 * 24,
    title: { ar: 'أسبوع التخفيف خلص', en: 'Lighter week done' },
    body: {
      ar: 'الخطة العادية رجعت. لو لسه حاسس بتعب قولّي.',
      en: 'Your normal plan is back. If you still feel tired, tell me.',
    },
  },
  {
    follows: includesAny('nutrition', 'nutritionGoal', 'nutritionTargets'),
    idPrefix: 'coach-nutrition-checkin',
    topic: 'nutrition',
    path: '/coach',
    delayHours: 4 * 24,
    title: { ar: 'خطة الأكل الجديدة عاملة إيه معاك؟', en: 'How is the new meal plan going?' },
    body: {
      ar: 'لسه جعان ولا الأكل كتير؟ قولّي وأظبطه.',
      en: "Still hungry, or too much food? Tell me and I'll adjust it.",
    },
  },
  {
    follows: includesAny('physiqueFocus'),
    idPrefix: 'coach-physique-focus',
    topic: 'physique',
    path: '/coach',
    delayHours: 14 * 24,
    title: {
      ar: 'العضلات اللي بتركّز عليها عاملة إيه؟',
      en: "How's it going with the muscles you're focusing on?",
    },
    body: {
      ar: 'بقالك أسبوعين بتركّز على العضلات اللي اخترناها من الصور. لو كتير عليك قولّي، وصور المتابعة الجاية هتبيّن فيه فرق ولا لأ.',
      en: "You've done two weeks of extra work for the muscles we picked from your photos. Too much? Tell me. Your next photos will show if it's working.",
    },
  },
  {
    follows: includesAny('schedule', 'formula', 'settings', 'program'),
    idPrefix: 'coach-checkin-change',
    topic: 'checkin',
    path: '/coach',
    delayHours: 7 * 24,
    title: { ar: 'التعديل عامل معاك إيه؟', en: "How's the change going?" },
    body: {
      ar: 'بقالك أسبوع على الإعدادات الجديدة. مناسبة ليك؟ لو لأ، قولّي أغيّر إيه.',
      en: "You've had the new settings for a week. Do they suit you? If not, tell me what to change.",
    },
  },
];
