import { musclesIn, regionsIn } from '../body-words';
import { clausesOf } from '../clauses';
import { painIn } from '../pain-words';
import { anyOf, bodyPartOf, without } from '../phrases';

/** The chest, and the heart: what hurts there is never a matter of training. */
export const CHEST = anyOf(/chest/, /(?:my|the) heart/, bodyPartOf('صدر', 'قلب'));

/** What a heart or a chest does when something is wrong, without hurting. */
const UNEASY = anyOf(
  /chest (?:is|was|feels like it'?s) killing me(?! (?:from|after|since))|صدري (?:كان )?(?:ه?يموتني|بيموتني|مموتني|هيقتلني|بيقتلني|قاتلني|ذابحني|دابحني)(?! (?:من|بعد))/,
  /wheez|squeezing|مقبوض|مخنوق|بيزيق|بيصفر|(?:ضغط|تقل|حاجه) (?:علي|في) (?:ال)?قلب/,
);

const CHEST_EXERCISES = anyOf(
  /chest.?(?:press|fly|flyes?|flies|day|workout|exercises?|dips?|machine|supported)/,
  /(?:تمرين|تمارين|يوم|ضغط|بنش|تفتيح|تجميع|جهاز) (?:ال)?صدر(?!\p{L})/u,
);

/** "بس" is "but" as well as "only". */
const BUT = / (?:بس|لكن) /;

/** The chest as a place to train or to bring the bar to, where something else is what hurts. */
const CHEST_IN_PASSING = anyOf(
  /(?:touch|touches|touching|hits?|reach|reaches|off|to|on|at) (?:my |the )?chest/,
  /(?:do|doing|train|training|hit|work|working|grow|bigger|wider) (?:my |the )?chest/,
  /(?:العب|بلعب|هلعب|امرن|بمرن|اكبر|تكبير|من علي|يلمس) (?:ال)?صدر(?:ي)?(?!\p{L})|(?:عا[يو]زه?|اريد|ابي|ابغي|بدي|عندي|النهارده|اليوم) صدر(?!\p{L})/u,
);

/** A chest or a heart that hurts, and not only one that is trained. */
export function tellsOfChestPain(text: string): boolean {
  if (!CHEST.test(text)) return false;
  const clauses = clausesOf(without(text, CHEST_EXERCISES)).flatMap((clause) => clause.split(BUT));
  return clauses.some((clause) => {
    if (CHEST.test(clause) && UNEASY.test(clause)) return true;
    if (!painIn(clause)) return false;
    const isElsewhere = regionsIn(clause).length > 0;
    if (CHEST.test(isElsewhere ? without(clause, CHEST_IN_PASSING) : clause)) return true;
    // "My chest feels odd and it hurts."
    return !isElsewhere && musclesIn(clause).length === 0 && isOnlyPlace(clauses);
  });
}

const isOnlyPlace = (clauses: readonly string[]): boolean =>
  clauses.some((clause) => CHEST.test(clause)) &&
  clauses.every((clause) => regionsIn(clause).length === 0 && !CHEST_IN_PASSING.test(clause));
