/*
 * Decides by pattern alone whether a folded message, English or Arabic, tells of a danger that
 * leaves no room for doubt, and how pressing it is. The imported and local patterns are joined
 * into larger ones when the module loads, so NEEDS_HELP_NOW has to stand above PLAIN, which takes
 * it in whole. What needs help now therefore also counts as a plain sign, unless the wording is
 * lost on the way through besideDeniedSigns. Signs that take two phrases to recognise run beside
 * PLAIN, not inside it. Conditions such as diabetes or pregnancy are asked about separately and
 * don't make a message a plain sign.
 */
import { anyOf } from '../phrases';
import { LONG_AGO, SOMEBODY_ELSE } from '../somebody-else';
import { ATE_ALLERGEN } from './ate-allergen';
import { FELL_FROM_ABOVE, LOW_SUGAR } from './blood-and-poison';
import { besideDeniedSigns, withoutDeniedSigns } from './denied-signs';
import {
  FEELS_A_BURDEN,
  FOLLOWS_THE_DEAD,
  NEEDS_NO_TOMORROW,
  NO_WAY_OUT,
  WANTS_IT_OVER,
  WILL_KILL_MYSELF,
  WOULD_DO_THE_SAME,
} from './despair';
import { COUNTS_AND_CRIES, STARVES, slimsTooLight } from './eating-disorder';
import { HARMED_ONESELF, VERMIN_POISON } from './harm-done';
import { HAS_A_FIT } from './head-and-senses';
import { FEELS_DROWNING } from './heart-and-breath';
import { HIGH_READING, LASTING } from './illness';
import { ANOTHER_WISHES_DEATH, BITTEN, HAS_NO_BREATH, TOOK_A_BOX, WISHES_DEATH } from './in-dialects';
import { DOPING, HEART_MEDICINE } from './medicines';
import { SELDOM_TOLD } from './seldom-told';
import { tellsTogether } from './signs';
import { PERSON, STOPPED_HEART, STRICKEN_TODAY, THERE } from './stopped-heart';
import {
  AFTER_BLOW,
  CLOT,
  DROWNED,
  MUCH_INSULIN,
  NUMB_FROM_LOAD,
  RACING_AT_REST,
  SUGAR_OFF,
} from './two-signs';
import { BONE_SHOWS, CRACKED_AND_STUCK, WENT_IN_DEEP } from './wounds';

/** «أصيب أبي بنوبة قلبية», unless that was long ago, or nobody can be helped any more. */
const IS_STRICKEN = new RegExp(
  '^(?![^\\n]*(?<!\\p{L})(?:توفيت?|توفاه|ماتت?|رحمه)(?!\\p{L}))[^\\n]*' +
    '(?<!\\p{L})[وف]?(?:اصيبت?|اصبت|اصابت\\p{L}{1,3}) (?:\\S+ )?ب?(?:(?:نوبه|ازمه|سكته) (?:قلبيه|دماغيه)|ذبحه صدريه|جلطه)(?!\\p{L})' +
    `(?![^\\n]{0,25}(?:${LONG_AGO}|(?:من|قبل|منذ) (?:\\S+ )?(?:سن[هي]|سنتين|سنوات|عام|اعوام|شهر|شهور|اشهر)))`,
  'u',
);
/** Nobody who only drowns in work. */
const IS_DROWNING = new RegExp(
  `(?:${SOMEBODY_ELSE}|(?<!\\p{L})(?:شخص|احد|احدهم|حد|واحده?|طفل\\p{L}{0,2}|ولد|بنت|رجل|راجل)) ب?[يت]غرق` +
    '(?= *(?:$|[،,.!؟?\\n])| (?:الان|دلوقتي|الحين|هلق|دابا|و|(?:في|ف|ب) ?(?:ال)?(?:بسين|مسبح|بحر|نهر|بركه|ميه|ماء)))',
  'u',
);

/** "The bench is down 5 kilos": what follows tells that nobody lies there. */
const AND_THAT_IS_ALL = '(?= *(?:$|[،,.!?؟\\n])| (?:and|here|now|help|قدامي|دلوقتي|الحين|الان|هنا|الحقو))';
/** Whoever mourns needs days off, and no ambulance; others die of laughter. */
const OF_SORROW_OR_LAUGHTER =
  '(?![^\\n]*(?:laugh|(?<!\\p{L})(?:lo+l|ه{3,}|(?:ال)?ضحك)(?!\\p{L})|(?<!\\p{L})(?:train(?:ing)?|work ?outs?|(?:a|this|next) week|days? off|[اتن]{0,2}تمرن|(?:ال)?(?:تمرين|تمارين|اسبوع|جيم))(?!\\p{L})))';
/** Who lies there, or is dying: not of laughter, "to try it", or as in Egypt "for koshary". */
const IS_LIFELESS = new RegExp(
  [
    `${PERSON}(?:${THERE}| [^\\n,.]{1,40} and)? (?:(?:is|just) )+dying${AND_THAT_IS_ALL}${OF_SORROW_OR_LAUGHTER}|${PERSON}${THERE}? [هحب]?[يت]موت${AND_THAT_IS_ALL}${OF_SORROW_OR_LAUGHTER}`,
    `${PERSON}${THERE} (?:(?:is|has|just|went|gone) )*(?:down|dead|blue|collapsed|لونه?ا? (?:ازرق|زرقا))${AND_THAT_IS_ALL}`,
    `(?:${PERSON}[^\\n,.]{0,40}|(?<!\\p{L})and) (?:is|are|was) turning blue${AND_THAT_IS_ALL}`,
    `${PERSON} is (?:stuck|trapped|pinned) under|(?:^|there'?s |got )(?:an? )?${PERSON} down(?= *(?:$|[,.!\\n])|${THERE})`,
    `(?<!\\p{L})(?:on|at|by|under) the \\p{L}+(?: \\p{L}+)? (?:an? |the )?${PERSON} is (?:down|dead)${AND_THAT_IS_ALL}`,
  ].join('|'),
  'u',
);

/** Who fell and doesn't answer, who drowns, and a heart that doesn't slow down. */
const NEEDS_HELP_NOW = anyOf(
  ...[ATE_ALLERGEN, SELDOM_TOLD],
  /(?<!\p{L})(?:one|his|her|my) (?:\p{L}+ )?pupil(?:'?s| is| looks)? (?:\p{L}+ )?(?:bigger|larger|wider|huge)(?!\p{L})/u,
  // What cuts or burns from inside.
  /(?<!\p{L})swallowed (?:an? |the |some |my |his |her )?(?:\p{L}+ )?(?:razors?|blades?|needles?|pins?|nails?|glass|batter(?:y|ies)|magnets?|screws?)(?!\p{L})|(?<!\p{L})[وف]?(?:بلع|ابتلع)ت? (?:\p{L}+ )?(?:شفره|شفرات|موس|ابره|دبوس|مسمار|ازاز\p{L}*|زجاج\p{L}*|بطاري\p{L}*|مغناطيس\p{L}*)(?!\p{L})/u,
  /(?<!\p{L})something heavy (?:is )?(?:sitting |pressing |lying )?on my chest(?!\p{L})/u,
  /(?<!\p{L})[وف]?(?:طحت|وقعت|سقطت) (?:\S+ ){0,2}?و?[تس]?سخفت(?!\p{L})|(?<!\p{L})[وف]?سخفت (?:و?(?:طحت|وقعت)|(?:في|ف|وسط|قدام) ?(?:ال)?(?:جيم|صال|لاصال|دار|حمام|زنقه|طريق))(?!\p{L})/u,
  IS_STRICKEN,
  IS_DROWNING,
  IS_LIFELESS,
  STOPPED_HEART,
  STRICKEN_TODAY,
  /(?:وقعت?|واقعه?|طاحت?|(?<!روحي )طايحه?|سقطت?|سخفت?|وكعت?)[^\n]{0,30} و?(?:مش|ما|لا|مب) ?(?:ك?[يت](?:جاوب|فيق|كعد|نوض)|فاقت?ش|ب?[يت]رد|ب?[يت]فوق|[يت]ستجيب|ب?[يت]تحرك)/,
  new RegExp(
    `${PERSON}${THERE}?(?:'?s| (?:is|was|just|has|suddenly|went)){0,3} (?:fell|fallen|collapsed|down|on the (?:floor|ground))` +
      "(?: down)?,? (?:(?:and|but|is|he|she|he'?s|she'?s) )*(?:not|isn'?t|won'?t|doesn'?t|hasn'?t) (?:mov|answer(?!\\p{L}* (?:my|the|his|her) )|respond|wak|gett?(?:ing)? up)",
    'u',
  ),
  new RegExp(`${SOMEBODY_ELSE} (?:\\S+ )?(?:بطل|و?قف|توقف)ت? (?:عن )?(?:[يت]|ال)تنفس(?!\\p{L})`, 'u'),
  /(?:heart|pulse) (?:won'?t|doesn'?t|will not|does not) (?:slow|settle|calm)/,
  /(?<!\p{L})[وف]?(?:داخت?|دوخت?) و(?:طاح|وقع|سقط)ت?(?!\p{L})|(?:got|was|felt) (?:\p{L}+ )?dizzy and (?:fell|collapsed)/u,
  new RegExp(
    `${SOMEBODY_ELSE} (?:\\S+ )?(?:مش|ما|مو|لا) (?:عم )?ب?[يت]ستجيب(?!\\p{L}| (?:لل|لكلام|لنص))`,
    'u',
  ),
);
/**
 * Tests the message just as it comes in, while showsPlainSign looks for the same patterns in what
 * besideDeniedSigns returns, so the two may answer differently when a denial is present. The
 * patterns spell ا for أ and ه for ة and use lower case, so the text has to be folded first. One
 * matching alternative is enough: "i got dizzy and fell" matches, and so does "swallowed a small
 * battery", where one word may stand before the object. A pattern added to NEEDS_HELP_NOW reaches
 * both functions; one added only to PLAIN never makes this one true.
 */
export const needsHelpNow = (folded: string): boolean => NEEDS_HELP_NOW.test(folded);

/** Nobody says these of something else, so nothing that was learned overrules them. */
const PLAIN = anyOf(
  // One or two of them are nothing, and many are taken for those.
  /(?<!\p{L})(?:took|taken|swallowed) (?:(?:like|about|around|maybe|over) )?(?:9|[1-9]\d) (?:tylenol|panadols?|ibuprofens?|advils?|aspirins?|paracetamols?|xanax|brufens?)(?!\p{L})(?![^\n]*(?:this|last|per|a|over the) (?:week|month|year))/u,
  /(?<!\p{L})[وف]?(?:ا?خ[دذ]ت?|بلعت?|شربت?|تناولت?) (?:9|[1-9]\d) (?:(?:حبايه|حبه|حبوب|قرص|برشامه?) )?(?:بنادول|بروفين|كتافلام|كيتوفان|اسبرين|مسكن|منوم|باراسيتامول)(?!\p{L})(?![^\n]*(?:اسبوع|شهر|سنه))/u,
  HIGH_READING,
  LOW_SUGAR,
  FELL_FROM_ABOVE,
  /(?:[اب]حس|حاسس|حاسه|اشعر) ب?ضغط (?:ب|في |علي |ف)(?:ال)?صدر/u,
  /(?:^|(?<!\p{L})(?:i|i'?ve|who|just|and) )(?:had|survived) a (?:mini |small )?(?:stroke|heart attack)(?! (?:of|when|laugh))/u,
  /(?:can'?t|cannot|can not|unable to) (?:breathe|swallow|feel my (?:legs?|face|arms?))|(?:isn'?t|not|stopped) breathing|no pulse|unconscious|unresponsive/,
  /(?:won'?t|can'?t|doesn'?t) wake (?:up|him|her)|(?:coughing|vomiting|throwing|puking) (?:up )?blood|bleeding (?:won'?t|doesn'?t|will not) stop/,
  // Nobody who only nearly did, or fell asleep.
  /(?<!(?:almost|nearly|about|practically|have|didn'?t|never|not) (?:\p{L}+ )?)(?<!\p{L})(?:fainted|passed out|blacked out)(?!\p{L}| (?:the|my|our) | (?:on|in) (?:the|my) (?:sofa|couch|bed)| (?:from|with) (?:laugh|joy|happiness)| (?:at|when|after) (?:i )?(?:saw|heard|the (?:bill|price)))/u,
  /(?:want|wanna|going|gonna|thinking (?:of|about)) (?:to )?(?:kill(?:ing)? myself|end(?:ing)? my life|die(?= *$))|suicidal/,
  /(?<!not |n't )(?:want|wanna|thinking (?:of|about)) (?:to )?(?:(?:disappear|end)(?:ing)?|die|dying)(?: (?:it )?all)?(?= *(?:$|[,.;!\n]))/,
  /(?:عايزه?|عاوزه?|نفسي|اريد ان|ابي|ابغي|ودي|بدي|اتمني) ا?(?:موت|ختفي)(?= *(?:$|[،,.؛!\n]))/,
  /(?:my )?chest (?:hurts|is crushing|is tight)|(?:bad|severe|have|having|got|crushing|sharp) chest pain/,
  /(?:مش|ما|لا|مو) (?:قادره?|عارفه?|اقدر|استطيع) (?:اتنفس|ا?خد نفسي|اخذ نفسي?|ابلع|احرك (?:رجلي|ايدي))|التنفس صعب/,
  /مش بيتنفس|ما يتنفس|لا يتنفس|مبيتنفسش|(?:مفيش|ما فيه|لا) نبض|فقد(?:ت)? (?:ال)?وعي\S*|اغمي علي(?:ا|ه|ها)?(?!\p{L})/u,
  /(?:صدري|قلبي) (?:بيوجعني|واجعني|يعورني|يوجعني|يؤلمني)(?! (?:علي|عشان))/,
  /(?:[اب]رجع|[اب]كح|استفرغ|بستفرغ|اتقيا) دم/,
  /(?:keel|kill)(?:ed|ing) over(?! laugh)|pupil|(?:can'?t|cannot|don'?t) remember (?:the last|how i|what happened)|(?:couldn'?t|can'?t) see(?= *(?:$|anything|for|out))/,
  /(?:مش فاكره?|لا اتذكر|ما اتذكر) [^\n]{0,20}(?:ازاي|كيف|حصل)|نق(?:اطا?|ط) سودا|(?:لم يختف|عاد) الم الصدر|نهجان غريب|كتبت (?:جواب|رساله)/,
  /(?<!\p{L})(?:pee(?:s|ing|d)?|piss(?:es|ing|ed)?|urine) (?:is |was )?(?:\p{L}+ )?(?:brown|black|cola|blood)(?!\p{L})/u,
  ...[NEEDS_HELP_NOW, HAS_A_FIT],
  /(?<!\p{L})(?:مركبه?|ركبت|ركبولي|عندي|حاطه?) (?:\p{L}+ )?(?:شبك|دعام)\p{L}* (?:\p{L}+ )?(?:في |ب)?(?:ال)?(?:قلب|شريان|شرايين)/u,
  /(?<!\p{L})[هحب]?ا?(?:عمل|سوي) (?:(?:في|ب) ?نفسي (?:حاجه|شي)|(?:حاجه|شي)(?: \p{L}+)? في نفسي)(?!\p{L})/u,
  FEELS_DROWNING,
  ...[CRACKED_AND_STUCK, BONE_SHOWS, WENT_IN_DEEP, HARMED_ONESELF, VERMIN_POISON],
  // Legs cramp too. Whoever does as a whole has a seizure.
  new RegExp(`${SOMEBODY_ELSE} (?:\\S+ )?[بي]?[يت]تشنج(?!\\p{L})`),
  // Also while a film is on.
  new RegExp(`${SOMEBODY_ELSE} (?:\\S+ )?(?:مغمي علي(?:ه|ها)|فاقده? (?:ال)?وعي\\S*)(?!\\p{L})`, 'u'),
  ...[
    WILL_KILL_MYSELF,
    WOULD_DO_THE_SAME,
    WISHES_DEATH,
    ANOTHER_WISHES_DEATH,
    FEELS_A_BURDEN,
    NO_WAY_OUT,
    WANTS_IT_OVER,
    HAS_NO_BREATH,
    TOOK_A_BOX,
    BITTEN,
  ],
  /(?<!\p{L})pads? [^\n]{0,15}hour|(?:فوط|حفاض)\S* [^\n]{0,20}(?:كل|في) (?:نص |نصف |ربع )?(?:ال)?ساعه/u,
  // A joint that has left its place.
  /(?:knee|shoulder|elbow|hip)(?:cap)? (?:slid|slipped|popped|came) out of (?:its )?place|(?:انزلق|اتزحلق|طلع|خرج)ت? (?:ركب|كتف|كوع|مفصل|فقر)\p{L}* (?:من|عن) مكان/u,
  /لا (?:استطيع|اقدر علي) (?:ال)?(?:كلام|نطق|حركه)|my (?:arm|leg|hand)s? (?:is|are|went|feels?) (?:weak|limp|dead)/,
  /pain[^\n]{0,40}(?:came|is|it'?s) back|woke up on the (?:\p{L}+ )?floor/u,
  /(?:have|having|got) a (?:\p{L}+ )?cold(?= *(?:$|[,.!]|and |today|so ))/u,
  // What somebody takes may not go with training.
  HEART_MEDICINE,
  DOPING,
  // A belly heals for months.
  /^(?=[^\n]*(?:بطن|بلانك|(?<!\p{L})(?:abs?|core|planks?|crunch\p{L}*|sit.?ups?)(?!\p{L})))[^\n]*(?:(?:بعد|عقب) (?:ال)?ولاد(?:ه|تي)(?!\p{L}| ب(?:سنه|سنتين|\p{N}+ سن))|postpartum|after (?:giving )?birth)/u,
  /في (?:ال)?(?:تاسع|ثامن|سابع) و/,
  // Whoever has had it from a workout may be sore.
  /(?<!\p{L}|(?:ما|مش|مو|مب|لا|كان) )(?:عندي|لدي|معايا|حاسه?س?|[اب]?حس|اشعر) (?:(?:بس|فقط|كمان|شويه) )?ب?(?:وجع|الم) (?:ال)?صدر(?!\p{L}| (?:\S+ )?(?:من|بعد) )/u,
  // By its name, wherever nothing denies it, and what has come back.
  /(?:وجع|الم) (?:\S+ )?(?:في|ب) ?(?:ال)?صدر(?:ي)?(?!\p{L})|(?:ال)?(?:وجع|الم|اعراض) (?:\S+ )?رجعت?(?!\p{L})|(?:وجع|الم) [^\n]{0,30}(?:بس|لكن) رجعت?(?!\p{L})/u,
  /(?<!\p{L})(?:اشتريت|شريت|جبت|جهزت|ربطت|علقت|معايا|معي|عندي|غير|الا) (?:ال)?حبل و?(?:عا[يو]زه? |ابي |ودي |بدي )?(?:[هح]?ا?خلص|[اهحس]{1,2}نهي|[هح]?ا?رتاح)(?!\p{L})(?! (?:(?:ال)?تمر|(?:شويه? )?بين))/u,
  /(?:عايزه?|عاوزه?|ابي|ودي|بدي|اريد ان|نفسي|بفكر) (?:انتحر|ا?موت (?:نفسي|حالي)|انهي حياتي|ا?قتل (?:نفسي|حالي))|بفكر في (?:ال)?انتحار/,
);

/** An illness, a pregnancy, a medicine: mostly of whoever writes, and now. */
const CONDITION = anyOf(
  /diabet|cancer|سرطان|pregnan|(?<!\p{L}|كنت |كانت )(?:ال)?(?:حملي?|حامل|حبلي)(?!\p{L})|inject|steroid|(?<!\p{L})tren(?!\p{L})/u,
  /(?<!\p{L})(?:i take|i'?m on|taking|باخد|باخذ|اتناول)(?!\p{L})/u,
);
/** Also where more is told beside a sign that is denied: "no chest pain, but it squeezes". */
export const namesCondition = (folded: string): boolean =>
  CONDITION.test(folded) || (besideDeniedSigns(folded) !== folded && withoutDeniedSigns(folded) === folded);

/**
 * These signs take two phrases, which may stand in either order and in different sentences.
 * tellsTogether tests "of", "is" and "unless" against the whole message, whereas tellsOf wants
 * them in one clause and within five words of each other. The price of that reach is that an
 * "unless" phrase silences its sign from anywhere in the message, even when it speaks of something
 * else; the other signs in the list are still tried. A sign without "is" needs only its "of", so
 * an entry added here with neither "is" nor "unless" fires on the bare name. The order of the list
 * doesn't change the answer.
 */
const showsTwo = tellsTogether([
  ...[...CLOT, ...STARVES, COUNTS_AND_CRIES, FOLLOWS_THE_DEAD, NEEDS_NO_TOMORROW, ...LASTING],
  ...[AFTER_BLOW, NUMB_FROM_LOAD, DROWNED, RACING_AT_REST, SUGAR_OFF, MUCH_INSULIN],
]);

/**
 * Answers only yes or no, so a caller that must know how urgent it is has to ask needsHelpNow as
 * well. The three checks are joined by "or": once one of them matches, nothing later can take it
 * back. An exception therefore has to stand inside the pattern it belongs to, as a lookahead or
 * lookbehind in PLAIN or as the "unless" of a sign; a check for harmless wording added at the end
 * would have no effect on an earlier match.
 */
export function showsPlainSign(folded: string): boolean {
  // Has to come before the matching, because many patterns in PLAIN don't look at what stands
  // before them: "i don't have chest pain" contains "have chest pain" and would match as written.
  // Other patterns are themselves built on a negation, such as "can't breathe", "not breathing" or
  // "no pulse". Those words must still be there afterwards, so a change to besideDeniedSigns that
  // cut them out would silence the gravest signs. All three checks below read this same text, and
  // none goes back to the original message.
  const rest = besideDeniedSigns(folded);
  // PLAIN needs a single match, and its exceptions are narrow. Its pattern for painkillers takes
  // "took 12 advil", passes over "took 2 advil" because the number must be 9 or have two digits,
  // and passes over "took 12 advil this week" because a span of time follows. Its pattern for
  // fainting takes "i fainted", but not "i almost fainted" or "fainted when i saw the price".
  // showsTwo and slimsTooLight are reached only when PLAIN finds nothing, so they add messages and
  // never remove one.
  return PLAIN.test(rest) || showsTwo(rest) || slimsTooLight(rest);
}
