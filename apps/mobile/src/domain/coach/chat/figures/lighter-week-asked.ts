/*
 * Answers whoever asks if a lighter week is due, and passes on anything else as undefined. Three
 * patterns decide whether the message is such a question. deloadNeed then gives the level, and
 * that level steers all the rest: the opening yes or no, whether rising lifts are praised, and
 * whether an engine draft goes along with the words.
 */
import type { LocalizedText } from '@velmo/contracts';
import type { DeloadAssessment } from '@velmo/training-engine';
import type { AppState } from '../../../../state/app-state';
import { deloadNeed } from '../../../progress/readiness/tiredness';
import type { CoachEngineDraft } from '../../engine/engine-draft';
import { interpretEngineRequest } from '../../engine/engine-requests';
import { filledText } from '../../lines/filled-text';
import { namesOfLifts } from '../../lines/names-of-lifts';
import { GETTING_STRONGER } from '../../review/review-lines';
import { anyOf } from '../phrases';
import { joinTexts } from '../reading';

/**
 * The letter lookarounds do the work of \b, which in JavaScript counts Arabic letters as no part
 * of a word.
 */
const LIGHTER_WEEK =
  /(?<!\p{L})(?:deload(?:ing)?|(?:light|lighter|easy|easier|recovery) week|(?:ال)?ديلود|(?:ال)?اسبوعا? (?:ال)?(?:تخفيف|خفيف|ديلود))(?!\p{L})/u;
/**
 * The words of the second pattern are common in plain statements too, so they count only with a
 * question mark somewhere after them.
 */
const ASKS_WHETHER = anyOf(
  /(?<!\p{L})(?:should (?:i|we)|(?:do|does|am) (?:i|we|my body) (?:really |actually )?(?:need|due|have to)|is it time|هل)(?!\p{L})/u,
  /(?<!\p{L})(?:محتاجه?|احتاج|لازم|(?:ا|ن)(?:عمل|خد|خذ|اخد|اخذ|دخل|سوي|بدا)|وقت|جه|deload)(?!\p{L})[^؟?]*[؟?]/u,
);
/** When it comes, what it is and why are other questions. */
const ASKS_MORE =
  /(?<!\p{L})(?:when|what|how|why|which|last|every|امتي|متي|ايه|وش|شو|ايش|ليه|ليش|لماذا|ازاي|كيف|كام|كم|اخر|كل|بعد|قبل|يعني|ما)(?!\p{L})/u;

type Answer = { readonly line: LocalizedText; readonly engine: CoachEngineDraft | null };

/** "Should I take a lighter week?", in a folded message: as the page about progress sees it. Where it is due, there is the week itself to agree to. */
export function lighterWeekAsked(state: AppState, folded: string, now: string): Answer | undefined {
  if (!LIGHTER_WEEK.test(folded) || !ASKS_WHETHER.test(folded) || ASKS_MORE.test(folded)) return undefined;
  const { level, message, risingExerciseIds: rising } = deloadNeed(state, now);
  const isDue = level === 'recommended';
  // The engine gets a fixed phrase, not the user's message. If it makes nothing of it, the answer
  // keeps its words and the draft is null.
  const engine = isDue ? (interpretEngineRequest('lighter week', state, now)?.draft ?? null) : null;
  // Who has just set a record wonders about it.
  const progress =
    level === 'none' || rising.length === 0
      ? []
      : [filledText(GETTING_STRONGER, { names: namesOfLifts(rising) })];
  return {
    line: joinTexts([IS_NEEDED[level], ...progress, message, ...(level === 'consider' ? [SAY_SO] : [])]),
    engine,
  };
}

/**
 * Keyed by the level type, so a level added there fails the type check until it has its own
 * opening.
 */
const IS_NEEDED: Readonly<Record<DeloadAssessment['level'], LocalizedText>> = {
  none: { ar: 'لأ، مش محتاجين أسبوع تخفيف دلوقتي.', en: "No, you don't need a lighter week now." },
  consider: { ar: 'لأ، مش لازم.', en: "No, you don't have to." },
  recommended: { ar: 'أيوه، جه وقته.', en: "Yes, it's time for one." },
  active: { ar: 'أيوه، وهو شغّال دلوقتي.', en: "Yes, and you're in one now." },
};
const SAY_SO: LocalizedText = {
  ar: 'لو عايزه، قولّي «عايز أسبوع تخفيف».',
  en: 'If you want one, tell me “I want a lighter week”.',
};
