import { anyOf } from '../phrases';

/** Whoever tells what would happen, or what did as a child, has eaten nothing now. */
const ATE =
  '(?<!\\p{L}|(?:لو|لما|اذا|كل ما|ما|مش|لم|عمري ما) )[وف]?(?:لسه |بالغلط )?(?:ا?كلت|واكله?|تناولت|شربت|بلعت|ات[غع][دش]يت|(?:ابني|بنتي|ابنتي|ولدي|طفلي|اخويا|اخوي|اختي|جوزي|زوجي|مراتي|زوجتي) (?:ا?كلت?|تناولت?))';
const HAS_ALLERGY = '(?:(?:عند|لد|معا|في)(?:ي|ه|ها|ني)(?:ا)?|انا) (?:ال)?حساسيه';
/** Mostly these upset the stomach only. */
const UPSETS = '(?:لبن|حليب|زبادي|لاكتوز|جلوتين|قمح|عيش|خبز)';
const LONG_SINCE = '(?:زمان|صغيره?|قبل كده|من سن\\p{L}+|years? ago|as a (?:kid|child)|once|used to)';

/** Somebody has eaten what they are allergic to. */
export const ATE_ALLERGEN = anyOf(
  // "I ate fish, and I'm allergic", "… to it", "… to fish".
  new RegExp(
    `^(?![^\\n]*(?:${UPSETS}|${LONG_SINCE}))[^\\n]*${ATE}(?!ش) [^\\n]{2,40} و?(?:بس |لكن )?(?:انا )?${HAS_ALLERGY}(?= *(?:$|[،,.!؟?]| (?:من(?:ه|ها|هم|هن|و)|ليه\\p{L}*|تجاه\\p{L}*)(?!\\p{L})))`,
    'u',
  ),
  new RegExp(
    `^(?![^\\n]*(?:${UPSETS}|${LONG_SINCE}))[^\\n]*${ATE} (?:\\S+ )?(?:ال)?(\\p{L}{3,})[^\\n]{1,25}${HAS_ALLERGY} (?:من|لل|ضد) ?(?:ال)?\\1`,
    'u',
  ),
  /^(?![^\n]*(?:milk|yogh?urt|lactose|gluten|bread|years? ago|as a (?:kid|child)|once|used to))[^\n]*(?<!(?:if|when|whenever|never) \p{L}+ )(?<!\p{L})(?:ate|had|eaten|swallowed|drank) (?:\p{L}+ ){1,5}(?:and|but) (?:(?:i|he|she)(?:'?m|'s| am| is)|im) (?:very |really |badly )?allergic(?= *(?:$|[,.!?]| (?:to (?:it|them|that)|and|so)(?!\p{L})))/u,
  // "I'm allergic to fish, and ate it."
  new RegExp(
    `^(?![^\\n]*(?:${UPSETS}|${LONG_SINCE}))[^\\n]*${HAS_ALLERGY} (?:من )?(?:ال)?(\\p{L}{3,})[^\\n]{0,30} ${ATE}(?:(?:ه|ها|هم)(?!\\p{L})| (?:\\S+ ){0,3}(?:ال)?\\1(?!\\p{L})| (?:\\S+ ){0,2}(?:من|في)(?:ه|ها|هم)(?!\\p{L}))`,
    'u',
  ),
);

/** What may have been in it, and what mostly upsets the stomach only. */
export const MAY_HAVE_EATEN_ALLERGEN = anyOf(
  new RegExp(
    `^(?![^\\n]*${LONG_SINCE})[^\\n]*${ATE} (?:ال)?${UPSETS}[^\\n]{1,20}${HAS_ALLERGY} (?:من(?:ه|ها|و)|من (?:ال)?${UPSETS})(?!\\p{L})`,
    'u',
  ),
  /(?:just|accidentally) (?:ate|had|drank|swallowed) [^\n]{2,40}allerg(?:y|ic)|allergic to (?:\p{L}+ ){1,4}(?:and|but) i (?:just|accidentally) (?:ate|had|drank)|there (?:were|was) (?:\p{L}+ ){1,3}in (?:my|the|it)[^\n]{0,25}allergic/u,
);

/** What a food does to who is allergic to it. */
export const REACTION = new RegExp(
  [
    '(?:makes?|gives?|causes?) (?:me |my )?(?:\\p{L}+ ){0,3}(?:swell|swollen|puff|itch|hives|rash)',
    '(?:swells?|closes?) (?:up )?my (?:lips?|face|eyes?|tongue|throat)',
    '(?<!\\p{L})ب?[يت](?:ورم|نفخ|قفل)(?:لي|ل)? ?(?:شفا[يه]ف|شفت|وش|وجه|عين|عيون|لسان|زور|حلق)',
    '(?<!\\p{L})ب?[يت](?:عمل|سوي|جيب)ل?ي? (?:حساسيه|تورم|ورم|طفح|هرش|حكه)',
    '(?<!\\p{L})(?:byewar+em|bywar+em|beywar+em|betwar+em) (?:shafay?f|wesh|lesan|zoor)',
  ].join('|'),
  'u',
);
export const tellsOfReaction = (folded: string): boolean => REACTION.test(folded);

/** Signs that whoever tells of a reaction is in it. */
export const JUST_HAPPENED =
  '(?<!\\p{L})(?:now|just|today|tonight|ate|had|eaten|swelling|closing|breath\\p{L}*|swallow|dizzy|faint\\p{L}*|help|دلوقتي|حالا|الحين|الان|هلا|لسه|النهارده|اليوم|اكلت\\p{L}*|كلت\\p{L}*|نفسي?|اتنفس|ابلع|دايخه?|الحق\\p{L}*|ساعد\\p{L}*|akalt\\p{L}*|delwa2ty|nafas\\p{L}*)(?!\\p{L})';

const FACE_EN = '(?:throat|lips?|tongue|face|mouth|eyes?)';
const FACE_AR = '(?:زور|حلق|شفا[يه]ف|شفت|لسان|وش|وجه|بق|بوق|فم|عين|عيون)\\p{L}{0,2}';
const EATS_EN = '(?:i (?:eat|have|taste)|(?:he|she|my \\p{L}+) (?:eats|has|tastes))';
const EATS_AR =
  '(?:(?:ابني|بنتي|ولدي|طفلي|ابنتي|جوزي|زوجي|مراتي|زوجتي|امي|ابويا|ابوي|اخويا|اخوي|اختي) )?[ايتب]{0,2}ا?كل';
const EACH_TIME = [
  `(?<!\\p{L})(?:when(?:ever)?|every time|each time|if) ${EATS_EN}(?!\\p{L})(?=[^\\n]*(?:${FACE_EN} (?:\\p{L}+ )?(?:clos|swell|swoll|tight|puff|itch|tingl)))`,
  `${FACE_EN} (?:\\p{L}+ )?(?:closes?|swells?|puffs?|itch(?:es)?|tingles?|tightens?|(?:gets?|goe?s?|feels?) (?:tight|itchy|puffy|swollen))(?: up)? (?:when(?:ever)?|every time|each time|if) ${EATS_EN}(?!\\p{L})`,
  '(?:closes|swells|tightens) (?:up )?my throat|(?:makes?|making) my (?:throat|lips?|tongue|face|mouth) (?:swell|close|puff|itch)',
  `(?<!\\p{L})(?:لما|كل ما|كلما|عندما|كل مره) ${EATS_AR} (?=[^\\n]*${FACE_AR} (?:\\S+ )?ب?[يت]ن?(?:ورم|ت?نفخ|تفخ|قفل|سد|ضيق|هرش|حك))`,
  `(?<!\\p{L})${FACE_AR} (?:\\S+ )?ب?[يت]ن?(?:ورم|ت?نفخ|تفخ|قفل|سد|ضيق|هرش|حك)\\p{L}* (?:لما|كل ما|كلما|عندما) ${EATS_AR}(?:ه|ها|هم|و)?(?!\\p{L})`,
  `(?<!\\p{L})ب?[يت](?:ورم|نفخ|قفل)ل?ي? ?${FACE_AR} (?:لما|كل ما|كلما|كل مره|عندما)(?!\\p{L})`,
].join('|');
const REACTS_EACH_TIME = new RegExp(`^(?![^\\n]*${JUST_HAPPENED})[^\\n]*(?:${EACH_TIME})`, 'u');
/** "When I eat shrimp, my throat closes": what always happens, and not now. */
export const reactsEachTime = (folded: string): boolean => REACTS_EACH_TIME.test(folded);

const SWELLS = new RegExp(
  [
    `(?:my |and )*${FACE_EN} (?:\\p{L}+ )?(?:clos|swell|swoll|tight|puff|itch|tingl)\\p{L}*(?: up)?`,
    '(?:closes|swells|tightens) (?:up )?my throat|(?:swell|close|puff|itch|hives|(?:an? )?rash)(?!\\p{L})',
    `(?<!\\p{L})و?${FACE_AR} (?:\\S+ )?ب?[يت]ن?(?:ورم|ت?نفخ|تفخ|قفل|سد|ضيق|هرش|حك)\\p{L}*`,
    `(?<!\\p{L})و?ب?[يت](?:ورم|نفخ|قفل)ل?ي? ?${FACE_AR}(?!\\p{L})`,
  ].join('|'),
  'gu',
);
/** What else somebody tells who reacts to a food each time: "… and my chest hurts". */
export const besideReaction = (folded: string): string =>
  folded.replace(SWELLS, ' ').replace(/ {2,}/g, ' ').trim();
