/*
 * Turns a typed request into either a change that the user can confirm or a plain reply.
 * `engineRequestIn` first matches the text to a kind of request; the kind and the profile's state
 * at `now` then decide which draft or text comes back. Nothing is applied here: a draft only
 * carries its action and the words that explain it. Block plans and recalibrations are worked out
 * by their own modules, while the lighter week is handled with the fixed drafts below.
 */
import { dayOrUtcDay, type LocalizedText, weekdayOf } from '@velmo/contracts';
import { deloadWeekActive, WEEKDAY_TEXT } from '@velmo/training-engine';
import { blockPlanDraft } from './block-plan';
import { deloadWeekAhead } from './engine-action';
import { type CoachEngineDraft, LIGHTER_WEEK_LINES } from './engine-draft';
import { engineRequestIn } from './engine-phrases';
import { type RecalibratedState, recalibrationDraft, recalibrationProposals } from './recalibration';

/** A change to confirm, or else a reply. */
export type EngineAnswer = { readonly draft: CoachEngineDraft | null; readonly reply: LocalizedText };

/** What the training engine answers to a typed request, as `normalizeSearch` leaves it; null when it isn't its own. */
export function interpretEngineRequest(
  text: string,
  state: RecalibratedState,
  now: string,
): EngineAnswer | null {
  switch (engineRequestIn(text)) {
    case 'endLighterWeek':
      // A week still ahead is checked before a running one. Both drafts carry the same `deloadEnd`
      // action and differ only in what the user reads.
      if (deloadWeekAhead(state.profile, now)) return drafted(CANCEL_DRAFT);
      return deloadWeekActive(state.profile, now) ? drafted(END_DRAFT) : replied(NO_LIGHTER_WEEK);
    case 'lighterWeek':
      return startLighterWeek(state, now);
    case 'blockPlan':
      return planBlock(state, now);
    case 'recalibrate': {
      // Only the first proposal is offered, so the order of the list decides. An empty list leaves
      // `proposal` undefined and gives the reply that the plan fits.
      const [proposal] = recalibrationProposals(state, now);
      return proposal ? drafted(recalibrationDraft(proposal)) : replied(PLAN_FITS);
    }
    case undefined:
      return null;
  }
}

const drafted = (draft: CoachEngineDraft): EngineAnswer => ({ draft, reply: { ar: '', en: '' } });
/**
 * The null draft is what marks an answer as one to read rather than to confirm.
 */
const replied = (reply: LocalizedText): EngineAnswer => ({ draft: null, reply });

function startLighterWeek({ profile }: RecalibratedState, now: string): EngineAnswer {
  const { deloadWeek, timezone } = profile;
  if (!deloadWeek || !deloadWeekActive(profile, now)) return drafted(START_DRAFT);
  // The end is stored as an instant, so it becomes a day in the profile's timezone before its
  // weekday is named. An end at 22:30 UTC on Saturday reads as Sunday for someone at UTC+2.
  const weekday = WEEKDAY_TEXT[weekdayOf(dayOrUtcDay(deloadWeek.endsAtUtc, timezone))];
  return replied({
    ar: `انت أصلاً في أسبوع تخفيف لحد ${weekday?.ar}.`,
    en: `You're already in a lighter week. It lasts until ${weekday?.en}.`,
  });
}

function planBlock(state: RecalibratedState, now: string): EngineAnswer {
  const draft = blockPlanDraft(state, now);
  if (!draft) return replied(NO_BLOCKS);
  // From three lines up, the plan is shown for confirmation. With two or fewer, the explanation
  // and the lines are joined with spaces into one reply, and the draft's action is dropped.
  if (draft.lines.length > 2) return drafted(draft);
  const texts = [draft.explanation, ...draft.lines];
  return replied({ ar: texts.map(({ ar }) => ar).join(' '), en: texts.map(({ en }) => en).join(' ') });
}

/**
 * The constants from here on are read only when a function above runs, which is after the module
 * has loaded, so they can stand below their users.
 */
const START_DRAFT: CoachEngineDraft = {
  action: { kind: 'deloadStart' },
  lines: LIGHTER_WEEK_LINES,
  explanation: {
    ar: 'أسبوع التخفيف بيساعد طاقتك وأداءك يرجعوا من غير ما تخسر عضل. لو التعب ده النهارده بس، قولّي «طاقتي قليلة النهارده».',
    en: "A lighter week helps your energy and strength come back, and you don't lose muscle. If you're only tired today, say “I'm tired today” instead.",
  },
};

const END_DRAFT: CoachEngineDraft = {
  action: { kind: 'deloadEnd' },
  lines: [{ ar: 'وقّف أسبوع التخفيف دلوقتي', en: 'End the lighter week now' }],
  explanation: {
    ar: 'هنرجع للخطة العادية من التمرين الجاي.',
    en: 'Your normal plan is back, starting with your next workout.',
  },
};

const CANCEL_DRAFT: CoachEngineDraft = {
  action: { kind: 'deloadEnd' },
  lines: [{ ar: 'الغي أسبوع التخفيف الجاي', en: 'Cancel the upcoming lighter week' }],
  explanation: { ar: 'خطتك هتفضل زي ما هي.', en: 'Your plan stays as it is.' },
};

const NO_LIGHTER_WEEK: LocalizedText = {
  ar: 'انت مش في أسبوع تخفيف دلوقتي.',
  en: "You're not in a lighter week right now.",
};
const NO_BLOCKS: LocalizedText = {
  ar: 'هدفك الحالي مش محتاج مراحل تمرين، فتقدّمك ماشي زي العادة.',
  en: "Your goal doesn't use training blocks, so you progress as usual.",
};
const PLAN_FITS: LocalizedText = {
  ar: 'خطتك ماشية مع اللي بتعمله فعلاً: الأيام والوقت والمجهود قريبين من الخطة.',
  en: 'Your plan matches what you actually do: days, time and effort are close to plan.',
};
