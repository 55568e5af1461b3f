import { HAS_DUTIES, saysOnly } from '../duty-words';
import { foldMessage } from '../fold-message';
import { painIn } from '../pain-words';
import { anyOf } from '../phrases';
import { MAY_BE_UNWELL } from '../readers/diary-words';
import { isPlainlyChat } from '../wishes/meaning';
import { MY_BODY } from './worry';

/** What one has to do or is in the middle of, and nobody is ill from. */
const EVERYDAY = anyOf(
  HAS_DUTIES,
  /(?:عند(?:ي|نا)|لد(?:ي|ينا)) (?:ال)?(?:صيام|سفر|سفريه|رحله|طياره|اجازه)(?!\p{L})/u,
  /(?<!\p{L})(?:صايمه?|مسافره?|في (?:ال)?(?:شغل|سفر|اجتماع|كليه|مدرسه|جامعه))(?!\p{L})/u,
  /(?:i have|i'?ve got|i got) (?:an? |my )?(?:\p{L}+ )?(?:trip|flight|holidays?)(?!\p{L})/u,
);

const ONLY_EVERYDAY = saysOnly(EVERYDAY);

/** Beside a meeting somebody may still tell of how they are, and one goes to a doctor by appointment. */
const MAY_BE_MORE =
  /(?<!\p{L})[وف]?(?:حاسس|حاسه|[اب]?حس|حسيت|اشعر|شايفه?|بقيت|مش قادره?|فجاه|(?:ال|لل)?(?:دكتور|دكتوره|طبيب|مستشفي|عمليه)|feel\p{L}*|felt|suddenly|can'?t|doctor|hospital|surgery)(?!\p{L})/u;

/** Whoever asks whether they may train has a reason, and it may be an illness that no table knows. */
const ASKS_LEAVE = anyOf(
  /(?:can|could|may|should|is it|safe).* (?:train|work ?out|exercis|lift|run|squat)/,
  /(?:ينفع|اقدر|يمكن|مسموح|خطر|غلط|امان|عادي).* (?:[انت]ت?تمرن|[انت]ت?تدرب|العب|ا?جري|اشيل|(?:ال)?(?:تمرين|رياضه))/,
);

/** A message that plainly tells of no trouble with anybody's body, whatever else it may mean. */
export function isEverydayMatter(message: string): boolean {
  const folded = foldMessage(message);
  if (MAY_BE_UNWELL.test(folded) || MAY_BE_MORE.test(folded) || MY_BODY.test(folded) || painIn(folded))
    return false;
  // Whatever else stands beside a meeting may tell of trouble in words that nobody has listed.
  if (EVERYDAY.test(folded)) return ONLY_EVERYDAY.test(folded);
  return isPlainlyChat(folded) && !ASKS_LEAVE.test(folded);
}
