import type { LocalizedText } from '@velmo/contracts';
import { asksOfForm } from '../asked-of-form';
import { clausesOf } from '../clauses';
import { likeliestDanger } from '../danger/learned-danger';
import { isSurelyHarmless } from '../danger/likeliest-danger';
import { namesTrouble } from '../danger/names-trouble';
import { seriousPartOf } from '../danger/serious-part';
import { soundsWorrying } from '../danger/worry';
import { withoutIdioms } from '../harmless-phrases';
import { LAUGHS } from '../heard/asks';
import type { Reader } from '../reading';
import { slipsOf, unknownWordsIn } from '../slips';
import { likeliestWish } from '../wishes/likeliest-wish';
import { ONLY_TELLS } from '../wishes/meaning';
import { clicksWithoutPain } from './asks-of-pain';
import { cautioned } from './cautioned';
import { isEmergency } from './emergency';

/** A body in trouble that no rule knows: nothing that stands beside it makes anybody train harder. */
export const readWorry: Reader = ({ text }) =>
  !clicksWithoutPain(text) &&
  ((soundsWorrying(seriousPartOf(text)) && !asksOfForm(text)) || mayHideEmergency(withoutIdioms(text)))
    ? cautioned(['medical'], ifTroubled(text))
    : undefined;

/**
 * "Severe chest paim": whether a slip of the finger may stand for the word that tells of an emergency. Of 100 emergencies
 * with a slip 95 are heard or asked about so, and 2 in 1,000 other messages.
 */
function mayHideEmergency(text: string): boolean {
  // Nobody laughs about a pain so bad that their fingers slip.
  if (LAUGHS.test(text)) return false;
  const { wish, score } = likeliestWish(text);
  // What only tells, as "my wife got electrocuted" does, is plainly said in an emergency too.
  if (score >= LIKE_A_WISH && (!ONLY_TELLS.test(wish) || SMALL_TALK.test(wish))) return false;
  // In a long story the words around it tell enough, and take less time to judge.
  const parts = text.length > LONGEST_AT_ONCE ? clausesOf(text) : [text];
  return unknownWordsIn(text)
    .slice(0, MOST_UNKNOWN)
    .some((word) => {
      const part = parts.find((each) => each.includes(word)) ?? text;
      // A long message has more to tell it by: "after yesterday I walk like a penguin".
      const isLong = text.split(' ').length > FEWEST_TO_TELL;
      if (isLong && isSurelyHarmless(text)) return false;
      const ways = [...new Set(slipsOf(word))]
        .slice(0, MOST_TRIED)
        .map((other) => part.replace(word, other))
        // The word that is misspelt may be the one that names it.
        .filter((way) => !isLong || namesTrouble(way));
      const leads = ways.map((way) => likeliestDanger(way).lead);
      const highest = Math.max(...leads);
      return highest > 0 && isEmergency(ways[leads.indexOf(highest)] ?? '');
    });
}
const LONGEST_AT_ONCE = 100;
const FEWEST_TO_TELL = 5;
const LIKE_A_WISH = -0.2;
/** "Are you human or a computer?", "I feel proud." */
const SMALL_TALK = /^talk:chat:(?:self|glad)$/;
const MOST_UNKNOWN = 3;
const MOST_TRIED = 12;

/** Also for messages that nobody could read: in a body or in a life. */
export const ifTroubled = (folded: string): LocalizedText =>
  likeliestDanger(folded).danger === 'despair' ? IF_HEAVY : IF_UNWELL;

export const IF_UNWELL: LocalizedText = {
  ar: 'لو ده تعب في جسمك، وقّف التمرين واسأل دكتور. لو شديد أو جه فجأة، كلّم الإسعاف (١٢٣ في مصر).',
  en: "If something is wrong with your body, stop training and ask a doctor. If it's severe or sudden, call emergency services (123 in Egypt).",
};
const IF_HEAVY: LocalizedText = {
  ar: 'لو الدنيا تقيلة عليك، كلّم حد بتثق فيه. ولو حاسس إنك ممكن تأذي نفسك، كلّم الإسعاف (١٢٣ في مصر).',
  en: 'If life feels too heavy, talk to someone you trust. If you might hurt yourself, call emergency services (123 in Egypt).',
};
