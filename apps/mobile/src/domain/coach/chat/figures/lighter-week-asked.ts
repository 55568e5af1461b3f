import type { LocalizedText } from '@velmo/contracts';
import type { AppState } from '../../../../state/app-state';
import { deloadNeed } from '../../../progress/readiness/tiredness';
import type { CoachEngineDraft } from '../../engine/engine-draft';
import { interpretEngineRequest } from '../../engine/engine-requests';
import { anyOf } from '../phrases';
import { joinTexts } from '../reading';

const LIGHTER_WEEK =
  /(?<!\p{L})(?:deload(?:ing)?|(?:light|lighter|easy|easier|recovery) week|(?:ال)?ديلود|(?:ال)?اسبوعا? (?:ال)?(?:تخفيف|خفيف|ديلود))(?!\p{L})/u;
const ASKS_WHETHER = anyOf(
  /(?<!\p{L})(?:should (?:i|we)|(?:do|does|am) (?:i|we|my body) (?:really |actually )?(?:need|due|have to)|is it time|هل)(?!\p{L})/u,
  /(?<!\p{L})(?:محتاجه?|احتاج|لازم|(?:ا|ن)(?:عمل|خد|خذ|اخد|اخذ|دخل|سوي|بدا)|وقت|جه|deload)(?!\p{L})[^؟?]*[؟?]/u,
);
/** When it comes, what it is and why are other questions. */
const ASKS_MORE =
  /(?<!\p{L})(?:when|what|how|why|which|last|every|امتي|متي|ايه|وش|شو|ايش|ليه|ليش|لماذا|ازاي|كيف|كام|كم|اخر|كل|بعد|قبل|يعني|ما)(?!\p{L})/u;

type Answer = { readonly line: LocalizedText; readonly engine: CoachEngineDraft | null };

/** "Should I take a lighter week?", in a folded message: as the page about progress sees it, with the week itself to agree to. */
export function lighterWeekAsked(state: AppState, folded: string, now: string): Answer | undefined {
  if (!LIGHTER_WEEK.test(folded) || !ASKS_WHETHER.test(folded) || ASKS_MORE.test(folded)) return undefined;
  const { title, message } = deloadNeed(state, now);
  const engine = interpretEngineRequest('lighter week', state, now)?.draft ?? null;
  return { line: joinTexts([{ ar: `${title.ar}.`, en: `${title.en}.` }, message]), engine };
}
