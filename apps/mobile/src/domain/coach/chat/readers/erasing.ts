import { anyOf } from '../phrases';

/** Pages that delete for good. */
const ERASES = /place:(?:reset|deleteAccount|clearScans)(?!\p{L})/u;

/** Whoever is afraid, or asks what would come of something, has no wish to delete anything. */
const ASKS_ONLY = anyOf(
  /(?<!\p{L})(?:afraid|scared|worr(?:y|ied)|frightened|terrified|nervous|fear|[اب]?خاف|خايف\p{L}*|خايفين|اخشي|بخشي|قلقان\p{L}*|مرعوب\p{L}*|مرعوش\p{L}*|[k5]h?a[yi]e?f\p{L}*)(?!\p{L})/u,
  /(?<!\p{L})(?:what (?:happens|if)|(?:will|would|do|could|can|did) (?:i|my|it|this|that|everything|all)(?: \p{L}+){0,3} (?:lose|lost|gone|deleted|erased|disappear|vanish))(?!\p{L})/u,
  /(?<!\p{L})(?:لو|اذا|law|lw)(?! سمح| samaht)(?!\p{L})|(?<!\p{L})(?:[هحبس]?[يت]حصل|[هحبس][يت](?:ضيع|روح)|يصير|hay7sal|haydee3|hayroo7)(?!\p{L})/u,
  /(?:without (?:an? |any )?|no |من غير |بدون |men 3'?er |mn 3'?er )(?:account|حساب|اكونت|7esab)/u,
);

/** Whether a wish leads to where things are deleted for good, and the message doesn't ask for that. */
export const erasesUnasked = (wish: string, folded: string): boolean =>
  ERASES.test(wish) && ASKS_ONLY.test(folded);

/** What can't be undone is never guessed. */
export const erases = (wish: string): boolean => ERASES.test(wish);
