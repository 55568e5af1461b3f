import { foldMessage } from '../fold-message';
import { anyOf, everywhere } from '../phrases';
import { wantsAnswer } from '../questions';
import { tellsOfAnother } from './eater-told';

/**
 * What is asked beside a diet: "I'm vegan, what can I have for lunch?", "breakfast for vegans". The answers know who eats,
 * so to them it is a question like anybody's. Undefined where none is asked so.
 */
export function besideDiet(typed: string): string | undefined {
  const folded = foldMessage(typed);
  if (tellsOfAnother(folded)) return undefined;
  const beside = [OWN, OF_MEAL]
    .reduce((text, told) => text.replace(everywhere(told), ' '), folded.replace(everywhere(ANYBODY), 'i'))
    .replace(/ {2,}/g, ' ')
    .replace(/^[\s،,.]+/, '')
    .trim();
  // Whether muscles grow without meat is a question of its own.
  if (OF_MUSCLES.test(folded)) return undefined;
  const asks = (wantsAnswer(beside) || FOR_A_MEAL.test(beside)) && !CHANGES.test(beside);
  return beside !== folded && asks ? beside : undefined;
}

/** Whether a folded message tells that its writer eats so, and doesn't only ask how it would be. */
export const tellsOwnDiet = (folded: string): boolean => {
  const told = folded.replace(everywhere(ANYBODY), ' ');
  if (NO_LONGER.test(told)) return false;
  return (
    FREE_FROM.test(told) ||
    ((OWN.test(told) || BESIDE_OTHERS.test(told)) && !IF_SO.test(told)) ||
    OF_MEAL.test(told)
  );
};
/** "I went vegan in 2019 but I stopped." */
const NO_LONGER =
  /(?<!\p{L})(?:but|then|and) i(?:'?ve)? (?:stopped|quit|gave (?:it )?up)\s*(?:$|[,.;!?])|(?<!\p{L})(?:no longer|any ?more|بس بطلت|وبطلت|ورجعت)(?!\p{L})/u;
export const IF_SO = /(?<!\p{L})(?:if (?:i'?m|i)|لو)(?!\p{L})/u;

const NAME =
  '(?:(?:strict|strictly|full|fully|totally|completely|mostly) )?(?:vegan|vegetarian|veggie|pes[ck]atarian|plant[ -]based)s?';
const NABATY = '(?:(?:ال|لل|ل)?نباتي(?:ه|ين|ات)?(?: (?:صرف|تماما|خالص))?|في[جغ]ا?ن)';
const SINCE =
  '(?: (?:now|diet|person|recently|in \\p{L}+|(?:last|this) (?:week|month|year)|(?:for|since) (?:\\p{L}+|\\p{N}+)(?: (?:weeks?|months?|years?))?))*';

/** "باكل نباتي", "ماشية على دايت نباتي". */
const EATS_SO =
  '(?:ب?[اآ]?كل|(?:ماشيه?|بمشي|عايشه?) علي|[اب]?ت?تبع)(?: (?:(?:علي )?(?:ال)?(?:دايت|نظام|نظاما|حميه|اكل|غذايي|غذاييا|رجيم)))*';

/** "I'm vegan and", "as a vegetarian", "انا نباتي". */
const OWN = anyOf(
  new RegExp(
    `(?<!\\p{L})(?:(?:because|since|as|now(?: that)?|if) )*(?:i'?m|i am|i'?ve (?:been|gone|turned|become)|i (?:went|turned|became|eat|follow|keep to)|as|being)(?: (?:an?|now|also|on))* ${NAME}${SINCE}(?!\\p{L})[ ,.]*(?:(?:and|so|but)(?!\\p{L}))?(?: i (?:(?:do|still|sometimes|also) )*(?:eat|like|love) \\p{L}+(?: and \\p{L}+)?[ ,.]*)?`,
  ),
  new RegExp(
    `(?<!\\p{L})و?(?:(?:لو|عشان|بما|كوني|بقيت|صرت) )*(?:ان[اي] )?(?:${EATS_SO} |(?:بقيت |صرت |شخص )?(?<!(?:اكل|بروتين|لبن|زبده|سمنه|جبنه|زيت) ))${NABATY}(?: (?:من|بقالي|صارلي) (?:\\p{L}+|\\p{N}+ \\p{L}+))?(?!\\p{L})[ ،,.]*(?:(?:و|بس |لكن )ب(?:ا?كل|حب) (?:ال)?\\p{L}+[ ،,.]*)?`,
  ),
  /(?<!\p{L})(?:my doctor \p{L}+ (?:me )?(?:that )?)?i have co?eliac(?: disease)?(?!\p{L})[ ,.]*(?=(?:so )?what)/u,
  new RegExp(`(?<!\\p{L})ان[اي] ${NAME}(?!\\p{L})[ ،,.]*`),
  // Egypt's Copts eat nothing from animals then.
  /(?<!\p{L})(?:i'?m |i am )?(?:an? )?(?:christian|copt|coptic|orthodox),? (?:and |so )?(?:i'?m |i am )?fasting(?!\p{L})[ ,.]*|(?<!\p{L})(?:و?انا )?(?:(?:مسيحي|قبطي)ه?[،,]? و?(?:انا )?صايمه?|صايمه? (?:مسيحي|قبطي)ه?)(?!\p{L})[ ،,.]*/u,
  /(?<!\p{L})(?:it'?s|during|in) lent(?!\p{L})[ ,.]*|(?<!\p{L})(?:(?:انا|احنا|صايمه?|صايمين|في) )+(?:صيامي|(?:صيام|صوم) (?:ال)?(?:كبير|ميلاد|عدرا|عذراء?|رسل|مسيحيين))(?!\p{L})[ ،,.]*/u,
);
const FREE_FROM =
  /(?<!\p{L})i(?:'?m| am| eat| follow)(?: on)?(?: an?)? (?:\p{L}+ )?\p{L}+[ -]free(?: diet)?(?!\p{L})|(?<!\p{L})i (?:(?:have|just) )?(?:stopped|quit|gave up) (?:eating )?meat(?!\p{L})|بطلت (?:اكل )?(?:ال)?لحوم|(?<!\p{L})(?:gluten|lactose)[ -]?free (?:\p{L}+ )?(?:breakfast|lunch|dinner|snack|meal|recipe|food)|(?:فطار|غدا|عشا|سناك|وجب\p{L}*|ا?كل\p{L}*) (?:من غير|بدون|خالي من) (?:ال)?(?:جلوتين|لاكتوز)/u;
/** "I'm pregnant and vegetarian." */
const BESIDE_OTHERS = anyOf(
  new RegExp(`(?<!\\p{L})(?:i'?m|i am) (?:\\p{L}+ ){1,2}and (?:an? )?${NAME}(?!\\p{L})`),
);
/** "A vegetarian breakfast", "dinner for vegans". */
const OF_MEAL = anyOf(
  new RegExp(
    `(?<!\\p{L})for (?:an? )?${NAME}(?!\\p{L})|(?<!\\p{L})${NAME} (?=(?:\\p{L}+ )?(?:breakfast|lunch|dinner|snack|meal|protein|source|option|idea|recipe|iron))`,
  ),
);
/** "Where do vegetarians get iron?" */
const ANYBODY = anyOf(new RegExp(`(?<=(?<!\\p{L})(?:do|can|should|could|may) )(?:an? )?${NAME}(?!\\p{L})`));

const OF_MUSCLES = /(?<!\p{L})(?:muscles?|strong|(?:ال)?عضل\p{L}*)(?!\p{L})/u;
const FOR_A_MEAL =
  /(?<!\p{L})(?:breakfasts?|lunch(?:es)?|dinners?|snacks?|meals?|recipes?|protein|(?:ال)?(?:فطار|فطور|غدا|عشا|سناك|وجبه|وجبات))(?!\p{L})/u;
/** "Make my plan vegetarian", "how do I become vegan?" */
const CHANGES =
  /(?<!\p{L})و?(?:make|switch|change|update|go|going|become|becoming|turn|set|plan|want|healthy|خلي|حول|غير|عدل\p{L}*|اعمل\p{L}*|ابقي|عا[يو]زه?|ابي)(?!\p{L})/u;
