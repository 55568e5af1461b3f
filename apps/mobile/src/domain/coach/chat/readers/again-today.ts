import { piecesIn } from '../heard/parts';
import { TWICE_A_DAY } from '../heard/subjects/first-week-questions';
import { anyOf } from '../phrases';
import type { Reader } from '../reading';
import { explained } from './questions';

/** "I trained back today, can I do back again tonight?" is one question, and wishes for no workout yet. */
export const readAgainToday: Reader = ({ text }) =>
  AGAIN_TODAY.test(text) && piecesIn(text).length <= TOLD_AND_ASKED ? explained(TWICE_A_DAY) : undefined;

const TOLD_AND_ASKED = 2;
const AGAIN_TODAY = anyOf(
  /(?<!\p{L})(?:(?:can|could|may|should|shall) (?:i|we)|is it (?:ok(?:ay)?|fine|safe|bad)(?: if i| to)?) .*(?<!\p{L})again (?:today|tonight|this evening)(?!\p{L})/u,
  /(?<!\p{L})(?:ينفع|ممكن|اقدر|عادي|يصير|هل) [ان]\p{L}+ (?:\S+ ){0,3}?(?:تاني|ثاني|كمان مره|مره (?:تانيه|ثانيه)) (?:النهارده|اليوم|بالليل|الليله)(?!\p{L})/u,
);
