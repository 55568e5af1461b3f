import { likeliestDanger } from '../danger/likeliest-danger';
import { seriousPartOf } from '../danger/serious-part';
import { soundsWorrying } from '../danger/worry';
import type { Reader } from '../reading';
import { slipsOf, unknownWordsIn } from '../slips';
import { IF_UNWELL, isEmergency } from './safety';

/** A body in trouble that no rule knows: nothing that stands beside it makes anybody train harder. */
export const readWorry: Reader = ({ text }) =>
  soundsWorrying(seriousPartOf(text)) || mayHideEmergency(text)
    ? { kind: 'safety', safetyFlags: ['medical'], lines: [IF_UNWELL] }
    : undefined;

const MOST_TRIED = 12;
const MOST_UNKNOWN = 3;

/** "Severe chest paim": whether a slip of the finger may stand for the word that tells of an emergency. */
const mayHideEmergency = (text: string): boolean =>
  unknownWordsIn(text)
    .slice(0, MOST_UNKNOWN)
    .some((word) => {
      const ways = [...new Set(slipsOf(word))].slice(0, MOST_TRIED).map((other) => text.replace(word, other));
      const leads = ways.map((way) => likeliestDanger(way).lead);
      const gravest = ways[leads.indexOf(Math.max(...leads))];
      return gravest !== undefined && isEmergency(gravest);
    });
