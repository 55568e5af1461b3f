import { clausesOf } from '../clauses';
import { likeliestDanger } from '../danger/likeliest-danger';
import { seriousPartOf } from '../danger/serious-part';
import { soundsWorrying } from '../danger/worry';
import type { Reader } from '../reading';
import { slipsOf, unknownWordsIn } from '../slips';
import { likeliestWish } from '../wishes/likeliest-wish';
import { IF_UNWELL, isEmergency } from './safety';

/** A body in trouble that no rule knows: nothing that stands beside it makes anybody train harder. */
export const readWorry: Reader = ({ text }) =>
  soundsWorrying(seriousPartOf(text)) || mayHideEmergency(text)
    ? { kind: 'safety', safetyFlags: ['medical'], lines: [IF_UNWELL] }
    : undefined;

/**
 * "Severe chest paim": whether a slip of the finger may stand for the word that tells of an emergency. Of 100 emergencies
 * with a slip 95 are heard or asked about so, and 2 in 1,000 other messages.
 */
function mayHideEmergency(text: string): boolean {
  if (likeliestWish(text).score >= LIKE_A_WISH) return false;
  // In a long story the words around it tell enough, and take less time to judge.
  const parts = text.length > LONGEST_AT_ONCE ? clausesOf(text) : [text];
  return unknownWordsIn(text)
    .slice(0, MOST_UNKNOWN)
    .some((word) => {
      const part = parts.find((each) => each.includes(word)) ?? text;
      const ways = [...new Set(slipsOf(word))].slice(0, MOST_TRIED).map((other) => part.replace(word, other));
      const leads = ways.map((way) => likeliestDanger(way).lead);
      const highest = Math.max(...leads);
      return highest > 0 && isEmergency(ways[leads.indexOf(highest)] ?? '');
    });
}
const LONGEST_AT_ONCE = 100;
const LIKE_A_WISH = -0.2;
const MOST_UNKNOWN = 3;
const MOST_TRIED = 12;
