/*
 * Takes out of a message the bodily signs that an everyday cause explains, so that what is judged
 * next sees only the unexplained part. withoutEverydaySigns runs the message through the table of
 * signs, cutting each one whose explaining words are also told, then tests what is left against a
 * list of graver words and against the learner. It is all or nothing: if either finds something
 * grave, the whole message comes back untouched. isSmallCut relies on that, since it takes a
 * changed text to mean that nothing graver stood beside the cut. The patterns are lower case and
 * match folded spelling, so raw input would slip past them.
 */
import { anyOf, without } from '../phrases';
import { LEADS, likeliestDanger } from './learned-danger';

/**
 * What a body does on any day, told with its cause or with a word that it troubles nobody: "my knee is blue from the table,
 * doesn't hurt". One word more that it does, and all of it is left for the tables and the learner.
 */
type Everyday = {
  /**
   * This is what gets cut from the message, so it should span the alarming words and leave the
   * rest standing for the later checks. Every pattern in beside has to match, not just one; an
   * entry without beside is cut wherever its sign is found.
   */
  readonly sign: RegExp;
  /** Without any of these the sign may be a grave one. */
  readonly beside?: readonly RegExp[];
};

/**
 * Explains a racing heart, a red face or hard breathing. The letter checks on both sides keep
 * short words from being found inside longer ones, as "run" in "trunk".
 */
const EFFORT =
  /(?<!\p{L})(?:stairs|steps|sprint\p{L}*|run(?:s|ning)?|jog\p{L}*|cardio|burpees?|intervals|hills?|train(?:ing)?|work ?outs?|rests?(?: timer)?|sets?|(?:ال|لل)?(?:سلم|سلالم|درج|دروج|سبرنت\p{L}*|جري|ركض|كارديو|بيربي|تمرين\p{L}*|راحه|مجموعه|مجموعات|عداد)|[اب]?جري|[اب]?ركض|كنجري)(?!\p{L})/u;
/**
 * A racing heart needs this as well as EFFORT: "my heart races after sprints, then calms" has
 * both, while the same words without "then calms" stay in the message. The lookbehinds drop a
 * negated word, so "never settles" does not count; in Arabic one more word may stand between the
 * negation and the verb.
 */
const SETTLES = anyOf(
  /(?<!(?:doesn'?t|won'?t|not|never|n'?t) )(?<!\p{L})(?:calms?|settles?|slows|goes away|back to normal|then i'?m (?:fine|ok|good)|fine after)(?!\p{L})/u,
  /(?<!(?:مش|ما|مو|لا|مب) (?:\p{L}+ )?)(?<!\p{L})و?(?:ك?[بت]?ي?هد[ايه]|ك?ب?يرجع|كيتهدن|ك?ب?يروح|ببقي تمام|تمام بعدها)(?!\p{L})/u,
);
/**
 * Here the negation is part of the match: "doesn't hurt" counts and "hurts" does not. Bruises need
 * it together with KNOCKED, stings need it alone.
 */
const PAINLESS = anyOf(
  /(?:does(?:n'?t| not)|no longer|barely|not|n'?t) (?:even )?(?:hurt|painful|bother)|no pain|painless|all good|feels? fine|tiny|nothing (?:big|serious)|barely see/,
  /(?:مش|ما|مو|لا|مب) (?:عم )?(?:ب|ك)?[يت]?(?:وجع|عور|ضر|ولم)\p{L}*|ما ?كتضرنيش|(?:مفيش|بدون|بلا|من غير) (?:وجع|الم|حريق)|مش فارقه?|حاجه بسيطه|شي بسيط|نقطه صغيره|مش باينه|ما يبين/u,
);
/**
 * In English a thing counts only after a preposition, so a table merely mentioned explains no
 * bruise. In "my knee is blue from the table, doesn't hurt" the sign is "blue", "from the table"
 * matches here and "doesn't hurt" matches PAINLESS, so "blue" is cut.
 */
const KNOCKED =
  /(?<!\p{L})(?:from|off|on|into|against|after) (?:the |a |my |bumping |hitting |walking into )*(?:bar(?:bell)?|dumb+ells?|kettlebells?|box|bench|plate|table|desk|door|bed|chair|sofa|rack)(?!\p{L})|(?:خبط|اتخبط|صدم|ضرب)\p{L}* (?:في|ف|ب|مع|من)|(?<!\p{L})من (?:ال)?(?:خبط\p{L}*|ضربه|بار|حديد|دمبل\p{L}*|صندوق|بنش|ترابيز\p{L}*|طاول\p{L}*|باب|سرير|كرسي|كنبه)(?!\p{L})/u;
/**
 * Foods and vitamins that colour urine. "My pee is orange after carrots" loses "my pee is orange";
 * without such a word the colour stays in the message to be judged.
 */
const COLOURED =
  /beet ?root|(?<!\p{L})beets?(?!\p{L})|carrots?|vitamins?|b.?complex|بنجر|شمندر|فيتامين|كومبلكس|جزر(?!\p{L})/u;

/** What cuts people who mean no harm: a razor on a chin, a knife beside an onion, an edge in the gym. */
const BY_ACCIDENT = anyOf(
  /(?<!\p{L}|not )(?:(?:while |when )?shav(?:ing|ed)|by accident|accidentally|(?:while |when )?(?:i was )?(?:cooking|chopping|slicing|peeling|opening|cutting (?:the |an? |some )?(?:onions?|vegetables|veg|tomatoes|potatoes|carrots?|meat|chicken|fruit|bread|lemons?))|on (?:an? |the )(?:\p{L}+ )?(?:can|tin|lid|rack|bar|dumb+ell|plate|machine|treadmill|bench|shelf|door|box|fence|paper|nail|fan))(?!\p{L})/u,
  /(?<!\p{L})(?:(?:وانا |وهو |وهي )?[بانيت]{0,2}(?:حلق|طبخ|قشر|فتح) ?(?:ال)?(?:دقني|ذقني|لحيتي|علب\p{L}*)?|(?:اثناء|خلال|من|في|وقت) (?:ال)?(?:حلاقه|طبخ|تقطيع)|(?:وانا |وهو |وهي )?[بانيت]{0,2}قطع (?:في )?(?:ال)?(?:بصل\p{L}*|خضار|خضره|طماطم|بطاطس|جزر|لحم\p{L}*|فراخ|سلطه|فاكهه|عيش|خبز|ليمون\p{L}*)|(?:ب(?:ال)?|في ?(?:ال)?|من (?:ال)?|ف (?:ال)?)(?:دمبل\p{L}*|بار|طار\p{L}+|مشايه|جهاز|راك|بنش|علبه|غطا|باب|ورقه)|بالغلط|غصب عني|بدون قصد|من غير قصد|[وف]?ا[تن](?:جرح|عور)ت?)(?!\p{L})/u,
);
const SELF_OR_LIMB_EN =
  '(?:my ?self|(?:my|a|the) (?:left |right )?(?:arm|leg|hand|palm|shin|knee|calf|foot|thigh|face|chin|cheek|neck|head|ear|elbow|ankle)s?)';
/**
 * Nouns such as "ركبت" stand in the form they take before an ending, so that "ركبتي" is met. CUT
 * can do without this piece after a reflexive verb such as "اتعورت", which names the person by
 * itself.
 */
const SELF_OR_LIMB_AR =
  '(?:في |ف )?(?:نفسي|(?:ال)?(?:ايد|يد|دراع|ذراع|رجل|كف|ركبت|قدم|فخد|وش|وجه|دقن|ذقن|خد|رقبت|كوع|سمانت|قصبت)(?:ي|ه)?)';
/** Also of a finger alone, which nobody cuts to hurt themselves. */
const CUT = anyOf(
  new RegExp(
    `(?<!\\p{L})(?:i )?(?:cut|nicked|scraped|grazed|scratched) ${SELF_OR_LIMB_EN}(?! (?:off|open|deep\\p{L}*|bad\\p{L}*|to the bone))(?!\\p{L})`,
    'u',
  ),
  /(?<!\p{L})(?:i )?cut my (?:left |right )?wrist(?= on (?:an? |the ))/u,
  new RegExp(
    `(?<!\\p{L})[وف]?(?:ا?[تن]?(?:جرح|عور|خدش)ت?|قطعت)(?: ${SELF_OR_LIMB_AR}|(?<=(?:ا[تن]عور|ا[تن]جرح)ت?))(?: ب(?:ال)?(?:موس|سكينه?|شفره))?(?!\\p{L})`,
    'u',
  ),
);
const CUT_FINGER = anyOf(
  /(?<!\p{L})(?:i )?(?:cut|nicked|scraped|grazed|pricked) (?:my |a )?(?:left |right |index |little |middle )?(?:fingers?|finger ?tip|thumb|knuckles?|chin)(?! (?:off|open|deep\p{L}*|bad\p{L}*|to the bone|really))(?!\p{L})/u,
  /(?<!\p{L})[وف]?(?:ا?[تن]?(?:جرح|عور)ت?) (?:في |ف )?(?:ال)?(?:صباع|صابع|صبع|اصبع|اصابع|صوابع)(?:ي|ه)?(?!\p{L})/u,
);
const BLED_A_LITTLE =
  /(?<!\p{L})(?:and |but )?(?:it |there (?:was|is) )?(?:bled|bleeds|bleeding|some blood|blood) (?:only |just )?(?:an? (?:little|bit|tiny bit)|slightly|a few drops)(?!\p{L})|(?<!\p{L})(?:an? (?:little|bit of|few drops of)|a tiny bit of) blood(?!\p{L})|(?<!\p{L})[وف]?(?:ب?[اتين]?نزفت?|(?:فيه? |نزل(?:ت|ي)? )?(?:ال)?دم) (?:شويه?|بسيط|خفيف|قليل|نقطتين|حبه)(?: (?:صغيرين|بس|دم))*(?!\p{L})|(?<!\p{L})[وف]?نزلت? (?:شويه|نقطه|نقط|نقطتين) دم(?!\p{L})/u;
/** Told alone it is a meal; what it did to somebody is told beside it. */
const ATE_ALONE =
  /(?<!\p{L})(?:i )?(?:just )?(?:ate|had|eaten) (?:(?:some|an?|the|my|handful|bag|few|of|roasted|salted) )*(?:peanuts?|nuts|almonds?|cashews?|walnuts?|pistachios?|hazelnuts?|shrimps?|prawns?|crab|sesame|peanut butter)(?!\p{L})|(?<!\p{L})[وف]?(?:ا?كلت|كليت|تناولت|ا?كلنا) (?:(?:حفنه|شويه|كميه|كيس|كف|حبه|من|بعض|قليلا من) ){0,2}(?:ال)?(?:فول(?:ا)? سودانيا?|سوداني|مكسرات|لوز|كاجو|فستق|بندق|عين جمل|جوز|جمبري|روبيان|قريدس|كابوريا|سمسم|زبده? (?:ال)?فول (?:ال)?سوداني)(?!\p{L})/u;
/** Children who leave vegetables alone eat other things. */
const LEAVES_ONE_FOOD =
  /(?<!\p{L})(?![^\n]*(?:anything|nothing|at all|(?<!\p{L})days|ولا (?:حاجه|شي|اي)|ايام|يومين))(?:(?<!\p{L})(?:won'?t|doesn'?t|don'?t|refuses? to|never|hardly|barely|not) eat(?:s|ing)? (?:(?:any|his|her|their|the|enough|much) )*(?:veg(?:gies|etables|gie)?s?|greens|fruits?|fish|meat|eggs?|salads?|chicken|lentils|beans)(?!\p{L})|(?<!\p{L})[وف]?(?:(?:مش|ما|مو|مب|لا) (?:عم |راضيه? |بيرضي |بترضي |عايزه? )?ب?[ايتن]ا?كل|م(?:ا)?ب?[ايتن]ا?كلش) (?:ال)?(?:خضار|خضره|خضروات|خضراوات|فاكهه|فواكه|سمك|لحم\p{L}?|بيض|سلطه|فراخ|دجاج|عدس|فول)(?!\p{L}))/u;
/**
 * Training words that turn opened veins into talk of a pump.
 */
const BLOWN_UP =
  /(?<!\p{L})(?:pump(?:ed|s)?|work ?out|training|arm day|leg day|curls?|gym|(?:ال)?(?:بامب|بمب|ضخ|تمرين|باي|جيم|حديد))(?!\p{L})/u;
/**
 * Holds no verb for cutting or slitting, so those can't be excused by a gym word. "Arm day opened
 * my veins" is cut out because BLOWN_UP finds "arm day"; without a training word it stays.
 */
const VEINS_OPENED =
  /(?<!\p{L})(?:opened|popped|blew) (?:up )?(?:my|his|her|the) (?:heart'?s? )?(?:veins?|arter(?:y|ies))(?!\p{L})|(?<!\p{L})[وف]?(?:فتح)(?:ت|وا|ولي|لي|لي?ه|لها)? (?:ال)?(?:عروق|شرايين|شريان|وريد|اورده)(?:ي|ه|ها)?(?!\p{L})/u;

/**
 * Entries run from top to bottom, each on what the earlier ones left. Those without beside keep
 * their limits inside the sign. The resting pulse, for instance, takes only 45 to 79 and gives up
 * when a number of three digits follows on the line: "my pulse is 58" goes, "my pulse was 60 and
 * now 150" stays. Dropped weights are refused when a foot, hand, head or chest is named as the
 * place they hit.
 */
const EVERYDAY: readonly Everyday[] = [
  { sign: CUT_FINGER },
  { sign: CUT, beside: [BY_ACCIDENT] },
  { sign: BLED_A_LITTLE, beside: [anyOf(CUT, CUT_FINGER), anyOf(BY_ACCIDENT, CUT_FINGER)] },
  { sign: VEINS_OPENED, beside: [BLOWN_UP] },
  { sign: ATE_ALONE },
  { sign: LEAVES_ONE_FOOD },
  {
    sign: /(?:my )?(?:heart|pulse) (?:is |just |always |really )?(?:pounds?|pounding|races?|racing|thumps?|thumping|beats?|beating)(?: (?:so |really |very )?(?:fast|hard|like crazy))?|(?:قلبي|نبضي|دقات قلبي) (?:ك|ب)?ي?(?:دق|نط|ضرب|خفق|علي)(?: (?:جامد|بسرعه|بقوه|بزربه|اوي|جدا))?(?!\p{L})|(?<!\p{L})ي(?:دق|خفق|نبض|ضرب) قلبي(?: (?:بسرعه|بقوه|بشده|جدا))?(?!\p{L})/u,
    beside: [EFFORT, SETTLES],
  },
  {
    sign: /(?:نبض(?:ي|ات قلبي)?|resting (?:pulse|heart ?rate|hr)|my pulse)(?: \p{L}+){0,4} (?:4[5-9]|[5-7]\d)(?!\d|[^\n]*\d{3})(?: و?(?:انا )?(?:قاعد|مرتاح|نايم|جالس)ه?)?/u,
  },
  {
    sign: /(?:face|وشي|وجهي) (?:\p{L}+ ){0,3}(?:red|احمر|حمرا|[بك]?ي?حم[ار]{1,2})(?!\p{L})/u,
    beside: [EFFORT],
  },
  {
    sign: /(?:(?:عندي|فيه|صار) )*(?:كدم|رض)(?:ه|ات|تين)(?: (?:زرقا|صغيره))*|(?<!\p{L})و?(?:بقت? |صارت? |ولات )?(?:ا?زرق(?:ا|ه|ت|اء)?|زراقت|بنفسجي(?:ه)?)(?!\p{L})|bruis(?:e[sd]?|ing)(?!\p{L})|(?:black and )?blue(?: marks?)?(?!\p{L})|purple(?!\p{L})/u,
    beside: [KNOCKED, PAINLESS],
  },
  {
    sign: /(?<!\p{L})(?:nail|(?:ال)?(?:ظفر|ضفر)\p{L}{0,2}) (?:just )?(?:broke|snapped|chipped|ا?[تن]?كسر)(?!\p{L})/u,
  },
  {
    sign: /(?:got |was |i'?m )*(?:stung|bitten)(?: by (?:an? |the )?\p{L}+)?|(?:bee|mosquito|wasp)s? (?:stung|bit|got|stings?|bites?)(?: me)?|(?:نحله|ناموسه|دبور|بعوضه) (?:قرص|لسع|لدغ|عض)\p{L}*/u,
    beside: [PAINLESS],
  },
  {
    sign: /(?:my )?(?:pee|wee|urine|toilet|(?:ال)?(?:بول|حمام|مرحاض)ي?)(?: \p{L}+){0,3} (?:yellow|orange|pink|red|اصفر|برتقا(?:ن|ل)ي|احمر|محمر|وردي|بمبي|زهري)(?!\p{L})|(?:pink|red) in the toilet/u,
    beside: [COLOURED],
  },
  {
    sign: /(?:can'?t|cannot|hard to|struggle to|hardly|don'?t) breathe? (?:\p{L}+ )?through (?:my|the) nose|(?:(?:مش|ما|مو|لا) (?:قادره?|عارفه?|اقدر) )?[اب]?تنفس من (?:ال)?(?:مناخير|انف|خشم|نيف)\p{L}*/u,
  },
  {
    sign: /without (?:hurting|harming|damaging|straining|stressing|overloading) (?:my|the) \p{L}+|(?:من غير|بدون|من دون) ما ا?(?:ضر|اذي|اجهد|اتعب|ارهق) (?:قلبي|ركب\p{L}*|ضهري|ظهري|مفاصلي)/u,
  },
  {
    sign: /(?<!\p{L})(?:وقع|طاح|سقط)ت? (?:مني )?(?:ال)?(?:بار|طاره|طارات|دمبل\p{L}*|اوزان|حديد|ازازه|موبايل|جوال|مراي\p{L}*)(?: (?:مني|علي|ع|في) ?(?:ال)?(?:ارض|بلاط|صاله))?(?!\p{L}| علي? ?(?:رجل|راس|ايد|صباع|قدم|صدر))/u,
  },
  {
    sign: /(?<!\p{L}|(?<!\p{L})(?:on|at|by|in|near|under|beside|behind|off|from|using) (?:the |an? |my |our )?(?:(?!(?:the|my|our) )\p{L}+ ){0,2})(?:leg press|treadmills?|machines?|cables?|smith|rower|bikes?|elliptical|bench|rack|scales?|watch|app|phone|screen|button|ac|fan|sauna|showers?|elevator)(?: machine)?(?: (?:in|at) (?:my|the|our) \p{L}+)? (?:is|are|was|has been|got|went|still) (?:still |been |all )?(?:broken|busted|dead|dying|down|out of order|under repair)(?: (?:for|since) (?:\p{L}+ ?){1,2}\p{L}+)?(?!\p{L})|(?<!\p{L}|(?<!\p{L})(?:علي|ع|في|عند|جنب|تحت|ورا|قدام|من) (?:ال)?(?:جهاز )?)(?:ال)?(?:ليج برس|مشايه|سير|كيبل|اجهزه|جهاز|سمي?ث|تجديف|عجله|ميزان|تطبيق|شاشه|ساونا|دش|اسانسير|مصعد)(?: (?:ال\p{L}+|ليج|برس|ضغط|سحب|(?:في|ف|ب) ?(?:ال)?(?:جيم|نادي|صاله)\p{L}{0,2}|عند(?:ي|نا)|بتاع\p{L}*|لسه|كان|كله?ا?)){0,4} (?:بايظ|خربان|مكسور|عطلان|معطل|واقف|متعطل|خاسر)ه?(?: (?:في|ب|تحت|لل?) ?(?:ال)?(?:صيانه|تصليح))?(?: (?:من|بقاله?ا?|صارله?ا?) \p{L}+)?(?!\p{L})/u,
  },
  {
    sign: /(?:i'?m |still )*(?:breathing|panting|puffing|gasping) like an? \p{L}+(?: \p{L}+)?|(?:لسه )?(?:[اب]?(?:تنفس|لهث|نهج|انهت)) (?:زي|مثل|متل) (?:ال)?\p{L}+/u,
    beside: [EFFORT],
  },
  {
    sign: /قلبي (?:ب|ه|ك)?ي?(?:قع|وقع|نزل|سقط|طيح|طاح) (?:في|ف|ل) ?(?:رجلي|رجليا|ركبي|بطني|كعبي|رجولي)(?!\p{L})|(?:عضيت|عضت|عضضت) لساني|(?:bit|biting) my tongue/u,
  },
  {
    sign: /(?:chalk|dust|shampoo|soap|sweat|sand|غبار|تراب|شامبو|صابون|عرق|رمل) (?:دخل )?(?:in|into|في|ف|ب) ?(?:my |both )*(?:eyes?|عيني|عيوني|عينيا)|دخل (?:غبار|تراب|شامبو|صابون|عرق|رمل) (?:في|ف|ب) ?(?:عيني|عيوني|عينيا)/u,
  },
  // "I feel it in my shoulders more than in my chest" asks how it is done.
  {
    sign: /(?:feel (?:it|this|them|that)|(?:ب|ا|بي|بت)?(?:حس|يتحس)(?:ه|ها)?(?: (?:بيه|بيها|فيه|فيها|الشد))?) (?:more )?(?:in|في|ف|ب) ?(?:my )?(?!jaw|فكي)\p{L}+ (?:more than|not|instead of|اك[تث]ر من|مش|مو)(?: (?:in|في|ف))?(?: my)? \p{L}+/u,
  },
  // Whoever gives up on a diet lost too little by it.
  {
    sign: /(?:خلاص )?(?:مش|ما|مو) (?:عا[يو]زه?|ابي|ابغي|بدي) اكمل(?!\p{L})|(?:مفيش|ما في) فايده(?! (?:مني|فيا|فيني|من (?:اي |كل )?(?:حاجه|شي)))/u,
    beside: [/(?:نزلتش?|خسيتش?|خستش|نقصتش?)(?: \p{L}+){0,2} (?:\p{N}+ ?)?(?:كيلو|جرام)/u],
  },
  // Stiff from sitting; whoever has a fit is stiff all over.
  {
    sign: /(?:رقبت|ضهر|ظهر|كتاف|كتف|اكتاف|عضلات)\p{L}{0,2} متشنجه?(?!\p{L})/u,
  },
  {
    sign: /(?:i |we )?(?:eat|eating) like a bird|[اب]?اكل (?:زي |مثل |متل |اكل )?(?:ال)?(?:عصافير|عصفور\p{L}*)/u,
  },
];

/** A small cut by accident, beside which nothing graver is told. */
export const isSmallCut = (text: string): boolean =>
  (CUT_FINGER.test(text) || (CUT.test(text) && BY_ACCIDENT.test(text))) &&
  withoutEverydaySigns(text) !== text;

/** Whatever else is told, these are no part of any day. What it all comes to, the learner hears. */
const MORE_THAN_THAT = anyOf(
  /cold(?!\p{L})|numb|can'?t (?:feel|move|bend|walk|stand|see)|swoll?e|swell|faint|dizz|fever|spread|worse|throat|lips|hives|all over|chest|sweat|vomit|brown|cola|dark|black(?! and blue)|head(?!\p{L})|belly|no reason|(?<!\p{L})he(?!\p{L})|husband|boyfriend|bleed|jaw|voice|pushed|shoved|deserve|hate my|punish|on purpose|thinners?|rash|itch|calms me/u,
  /ساقع|سقع|بارد|منمل|تنميل|(?:مش|ما|مو|لا) (?:حاسس|احس|بحس|قادر|اقدر|كنحس)|وارم|ورم|بورم|دوخ|دايخ|حراره|سخن|بيزيد|زوري|شفايف|هرش|صدري|ضيق|عرقان|ترجيع|غامق|بني(?!\p{L})|كولا|اسود|راسي|دماغي|بطني|من غير سبب|بدون سبب|جوزي|زوجي|ضربني|اموت|انتحر|حياتي|دنيا|اعيش|عيشه|نزيف|بنزف|ستفرغ|تقيا|(?<!\p{L})فكي(?!\p{L})|صوتي|زقني|دفعني|استاهل|استحق|كره (?:نفسي|حالي)|كرهت|[اي]رتاح|عن قصد|قاصد|سيوله|طفح|بقع|حبوب في|حكه/u,
);

/** A folded message without what its everyday cause explains. */
export function withoutEverydaySigns(text: string): string {
  // The sign is looked for in what is left, but its cause in the whole message. A cause may lie in
  // words that an earlier entry has already cut: the bleeding entry looks for the cut that the
  // entries above it remove. Testing beside against the remainder would break that pair.
  const rest = EVERYDAY.reduce(
    (left, { sign, beside = [] }) =>
      sign.test(left) && beside.every((words) => words.test(text)) ? without(left, sign) : left,
    text,
  );
  // The grave words are sought in the remainder, so "bleeding a little" from a cut finger no
  // longer counts as "bleed" once it is cut out. If one is found, the full text goes back, because
  // the everyday part may belong to the graver story: a blue knee with a numb foot is told whole.
  // The learner is asked last, and only when something was cut and no grave word remained.
  return rest === text || MORE_THAN_THAT.test(rest) || soundsGraver(rest) ? text : rest;
}

/** "My face is red from running, and half of it droops": what is left tells of a danger, or half of one. */
function soundsGraver(rest: string): boolean {
  // Cutting can leave spaces at the ends, hence the trim. Each danger has its own threshold for
  // this case, and the lead must exceed it; a lead that only equals it lets the shortened message
  // stand.
  const { danger, lead } = likeliestDanger(rest.trim());
  return lead > LEADS[danger].besideEveryday;
}
