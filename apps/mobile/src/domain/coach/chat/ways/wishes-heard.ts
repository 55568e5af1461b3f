import { namedInVain } from '../heard/left-out';
import { piecesIn } from '../heard/parts';
import { respelled } from '../heard/respelled';
import { termsAsked } from '../heard/subjects/gym-terms';
import { ofNow, understand } from '../heard/understand';
import { partOf } from '../heard/wished';
import { explained } from '../readers/questions';
import { type Found, joinTexts, LINES, type Message, readWith } from '../reading';
import { likeliestWish } from '../wishes/likeliest-wish';
import type { Way } from './way';

/** "What is a superset, and what does RIR mean?" */
export const termsExplained: Way = ({ message }) => {
  const pieces = piecesIn(message.text);
  const each = pieces.length > MOST_TERMS ? [] : pieces.map(({ text }) => termsAsked(text));
  const isEach = each.length > 0 && each.every((term) => term !== undefined);
  const terms = isEach ? [...new Set(each.flat())] : termsAsked(message.text);
  return terms && { found: readWith([() => explained(joinTexts(terms, LINES))], message) };
};

const MOST_TERMS = 4;

/** What the examples are sure of. */
export const wishesHeard: Way = ({ message, typed, asked, heard }) => {
  if (!heard?.found) return undefined;
  const { ids = [], rivals = [] } = heard;
  const found = (heard.found.kind === 'clarify' && mendedIn(asked)) || heard.found;
  return { found, ids, rivals, open: namedInVain(typed, message, ofNow(asked), found) };
};

const MOURNS = /(?<!\p{L})(?:الله يرحم\p{L}*|[يت]?رحم\p{L}* الله|rest in peace)(?!\p{L})/u;

/** What is wished where only slips of the finger kept it from being understood, which in a long message they never do. */
export function mendedIn(asked: Message): Found | undefined {
  // Nobody who is only friendly, or mourns, misspells a wish.
  const isFriendly = likeliestWish(asked.text).wish.startsWith('talk:chat') || MOURNS.test(asked.text);
  if (isFriendly || asked.text.length > LONGEST_MENDED) return undefined;
  const spelled = respelled(asked.text);
  const found = spelled === asked.text ? undefined : understand(partOf(asked, spelled)).found;
  return found?.kind === 'clarify' ? undefined : found;
}

const LONGEST_MENDED = 300;
