/*
 * Holds pairs of findings that mean danger when one message tells of both, in English and in
 * Arabic. In each sign `of` finds the first and `is` the second, while `unless`, where there is
 * one, names the words that give the pair a harmless reason, such as a sprain, a workout or a
 * joke. The signs declared by name are all gathered into TWO_SIGNS beside those written in place.
 * Patterns are spelled for folded text, in lower case and with simplified Arabic letters, so a new
 * word has to be spelled the same way. Some `is` patterns chain lookaheads to ask for two things
 * in either order.
 */
import { anyOf, bodyPartOf, wordOf } from '../phrases';
import { NOT, type Sign, SOMEONE, verbOf } from './signs';

/**
 * One leg only, since a clot seldom swells both: the letter check at the end refuses "legs", and a
 * plural gets in only through "one of my legs". The last lookahead drops the gym's "leg day", "leg
 * press" and "leg curl", and as nothing closes those words, "leg presses" and "leg curls" go with
 * them. This is a string for `new RegExp`, hence the doubled backslashes, and it works only under
 * the `u` flag, without which `\p{L}` would no longer stand for a letter.
 */
const LEG = '(?<!\\p{L})(?:leg|calf|thigh|one of my (?:legs|calves|thighs))(?!\\p{L}| (?:day|press|curl))';
/**
 * Stems are left open at the end, so "puff" also finds "puffy" and "balloon" finds "ballooned";
 * "swollen" has its own place because "swell" isn't part of it. A leg that is merely "bigger" says
 * nothing, so the comparison must name the other one: "bigger than the left" counts, "bigger than
 * before" doesn't. The outer group has to stay. The string is joined to others, and without the
 * group each `|` would split the whole pattern, so that "puff" alone, with no leg near it, would
 * be enough.
 */
const SWELLS =
  '(?:swollen|swell|puff|balloon|bl(?:ew|own) up|(?:twice|double|two times) the size|(?:bigger|fatter|larger|thicker) than the (?:other|left|right))';
/**
 * Takes an optional و or ف, an optional article, the leg and an optional ending for whose it is,
 * then demands the end of the word. That refuses the dual رجلين, because letters follow the stem.
 * The second half of the lookahead refuses both legs told with a word for two. In رجلي الاتنين the
 * ending ي is taken and the next word is the forbidden one; if the engine gives the ي back, a
 * letter follows the stem, and the match fails again. Both halves are needed for that.
 */
const LEG_AR =
  '(?<!\\p{L})[وف]?(?:ال)?(?:رجل|ريل|اجر|ساق|سمانه|سمانت|فخد|فخذ)(?:ي|ه|ها)?(?!\\p{L}| (?:ال)?(?:اتنين|اثنين|تنتين|ثنتين))';
/**
 * The lookbehind keeps food out of it: شاورما holds the letters ورم, but شا stands before them.
 * The stems have no check at the end, so endings for gender or person may follow, as in ورمت or
 * وارمه. As in the English list, words for bigger, thicker or wider count only when compared with
 * the other leg or with a side: اكبر من التاني matches, اكبر alone doesn't. نتفخ is listed beside
 * نفخ because the ت inside it breaks up the shorter stem.
 */
const SWELLS_AR =
  '(?:(?<!شا)ورم|وارم|نفخ|نافخ|نتفخ|منفوخ|انتفاخ|(?:كبرت?|اكبر|اتخن|اضخم|اعرض) (?:من|عن) (?:ال)?(?:تاني|ثاني|اخري|يسار|يسري|يمين|يمني|شمال))';

/**
 * Each language is tried in both orders. With the leg first, up to 25 characters may stand
 * between, but no line break or full stop, so a swelling told in the next sentence isn't laid to
 * the leg. "my calf has been badly swollen" leaves 16 characters between the two and matches. With
 * the swelling first, English allows at most two words between, as "left" in "swollen left calf";
 * Arabic allows one word, and في before the leg, as in ورم في رجلي. The first two signs of CLOT
 * rest on this pattern, so widening it widens both.
 */
export const SWOLLEN_LEG = anyOf(
  new RegExp(`${LEG}[^\\n.]{0,25}${SWELLS}|${SWELLS} (?:\\p{L}+ ){0,2}${LEG}`, 'u'),
  new RegExp(`${LEG_AR}[^\\n.]{0,25}${SWELLS_AR}|${SWELLS_AR}\\p{L}* (?:\\S+ )?(?:في |ب)?${LEG_AR}`, 'u'),
);

/** One leg with a clot. Both swell a little on any long way. */
export const CLOT: readonly Sign[] = [
  {
    of: SWOLLEN_LEG,
    is: anyOf(
      /(?<!\p{L})(?:hot|warm|red|flew|on the pill|long.?haul)(?!\p{L})|(?:after|since|from) (?:\S+ ){0,4}(?:flight|flying|plane|drive|road trip|surgery|operation)(?!\p{L})/u,
      /(?<!\p{L})و?(?:سخن|سخنه|سخنت|حاره|ساخنه|دافيه|دافءه|حمرا|حمراء|محمره|احمرت|حاميه)(?!\p{L})|(?:بعد|من|منذ) (?:(?!و)\S+ ){0,2}(?:ال)?(?:طياره|طايره|طيران|سفر|سفره|رحله|عمليه|جبس)(?!\p{L})/u,
    ),
    unless:
      /twist|sprain|rolled|(?<!\p{L})(?:bite|bit|sting|stung|lol|haha)|(?:ا?ت|ال)لو[تي]|التواء|قرص|لسع|لدغ|ههه/u,
  },
  {
    of: SWOLLEN_LEG,
    is: /(?<!\p{L})(?:calf|one leg)(?!\p{L}).*(?:tight|hard|hurt|ache|pain|sore)|pain\p{L}* in (?:\p{L}+ )?calf|سمان.*(?:ناشف|متحجر|مشدود|وجع|ولم|الم)|(?:ناشف|متحجر|مشدود|وجع|ولم|الم).*سمان/u,
    unless:
      /twist|sprain|rolled|tore|kick|(?<!\p{L})(?:day|workout|training|squats|run|running|raises|lol)(?!\p{L})|لوي|لوت|التو|تمرين|تمرن|سكوات|جري|ليج|خبط|ضرب|وقع|ههه/u,
  },
  {
    of: bodyPartOf('رجل', 'سمانه', 'ساق'),
    is: /(?<!\p{L})(?:ضعف|قد) (?:حجم )?(?:ال)?(?:تاني|ثاني|اخر)(?:ه|ي)(?!\p{L})/u,
    unless: /قوه|قوي|تمرين|تمرن|وزن/u,
  },
];

/** The watch shows a heart that races while nothing is done. */
export const RACING_AT_REST: Sign = {
  of: anyOf(
    /(?<!\p{L})(?:watch|pulse|heart ?rate|heart|hr|bpm|garmin|fitbit)(?!\p{L}).*(?<!\d)(?:1[3-9]|2[0-4])\d(?!\d| ?(?:\/|over|kg|kilos?|lbs?|pounds|cal|kcal|steps|g|cm|min\w*|days)(?!\p{L}))/u,
    /(?:ساعتي|الساعه (?=بت|تقول|تعطي|كاتبه|مطلعه)|نبض\p{L}*|ضربات|دقات).*(?<!\p{N})(?:1[3-9]|2[0-4]|١[٣-٩]|٢[٠-٤])\p{N}(?!\p{N}| ?(?:\/|علي|كيلو|كجم|سعر|خطوه|جرام|سم|دقيق))/u,
  ),
  is: anyOf(
    /(?<!\p{L}|who(?:'?s| is) |(?:one|you)(?:'?s|'?re| is| are) )(?:lying|laying|sitting|sat|sofa|couch|in bed|at (?:my )?desk|resting|at rest|doing nothing|watching (?:tv|telly|a film)|haven'?t moved)(?!\p{L})/u,
    /(?<!\p{L})(?:و?انا )?(?:قاعده?|جالسه?|نايمه?|مستلقيه?|ممدده?|مرتاحه?|راقده?|منسدحه?|منسدح)(?!\p{L})|(?:ال)?(?:كنبه|سرير|اريكه|صوفا)|من غير (?:مجهود|ما ا?عمل)|بدون (?:مجهود|حركه)|ما (?:سويت|عملت) شي/u,
  ),
  unless:
    /(?<!\p{L})(?:should|normal|target|max|last year|film|movie|used to|sprints?|rower|spin|bike|lol|المفروض|زمان|طبيعي|كان(?! .*(?:دلوقتي|الحين|الان|بقي))|فيلم|ههه)(?!\p{L})/u,
};

/** Far too high or low. Weeks without sugar, and the price of it, are none. */
const SUGAR_VALUE = anyOf(
  /(?<!\p{L})(?:sugar|glucose|bs|meter (?:says|reads))(?!\p{L})[^\d\n]{0,15}(?:[3-6]\d\d|[2-6]\d)(?!\d| ?(?:g|grams?|ml|k?cals?|%|kgs?|kilos?|days?|weeks?|min(?:ute)?s?|years?|times|reps|pounds?|a day|per)(?!\p{L}))/u,
  /(?<!\p{L})(?:ال)?(?:سكر|سكري|سكره|سكرها|جهاز قياس)(?!\p{L})[^\p{N}\n]{0,15}(?:[3-6٣-٦]\p{N}{2}|[2-6٢-٦]\p{N})(?!\p{N}| ?(?:جرام|جم|غرام|سعر|كيلو|في|يوم|دقيق|سن|اسبوع|شهر|مره|عد|جنيه|ريال|درهم|دينار))/u,
);

/** In a body that shows it. */
export const SUGAR_OFF: Sign = {
  of: SUGAR_VALUE,
  is: anyOf(
    /thirst|breath|vomit|throwing up|puk|confus|drows|sleepy|pee|urinat|weak|dizz|عطش|نهج|نفس|رجع|ترجيع|استفرغ|بول|حمام|دايخ|دوخ|تايه|نعس|همدان|ضعف/,
    // Who has too little of it, and whoever has measured it.
    /meter|reads|reading|جهاز|قياس|sweat|shak(?:ing|y)|trembl|sense|(?:won'?t|not|isn'?t|doesn'?t) (?:answer|respond|react)|عرقان|[اب]عرق|رعش|رجف|(?:مش|ما|لا|مو) ب?[يت](?:رد|جاوب|جيب|ستجيب)/,
  ),
};

/** It may bleed where nobody sees it. */
const BLOW_TO_BELLY: Sign = {
  of: anyOf(
    /(?<!\p{L})(?:hit|punched|kicked|kneed|elbowed|blow|punch|kick|fell|crashed)(?!\p{L})[^\n]{0,30}(?<!\p{L})(?:stomach|belly|ribs|liver|spleen|abdomen|side|handlebars?)(?!\p{L})/u,
    /(?:ا?[تن]?ضرب|خبط|ا?[تن]?رفس|ضربه|خبطه|بوكس|لكمه|ركله)\p{L}*[^\n]{0,25}(?:بطن|ضلوع|معد|كبد|جنب)(?:ي|ه|ها|تي)?(?!\p{L})/u,
  ),
  is: anyOf(
    /(?<!\p{L})(?:pale|faint|fainted|dizzy|clammy|cold sweat|weak and|and weak|passed out|swollen belly)(?!\p{L})/u,
    /(?<!\p{L})[وف]?(?:وشه?ي? اصفر|اصفر|مصفر|شاحب|دايخ|دوخ|عرق ساقع|اغمي|مش قادره? (?:اقف|يقف))\p{L}*(?!\p{L})/u,
  ),
  unless: /laugh|lol|haha|ضحك|ههه/,
};

/** Hearts that fail are felt so. */
const DOOM_AND_SWEAT: Sign = {
  of: /(?<!\p{L})(?:doom|about to die|going to die)(?!\p{L})|(?:حاسس|حاسه|[اب]?حس|اشعر) (?:اني |ب?اني )?(?:ه|ح|راح |رح |س)?ا?موت/u,
  is: /(?<!\p{L})(?:sweat\p{L}*|drenched|soaked|clammy|cold all over|pale)(?!\p{L})|(?<!\p{L})[وف]?(?:عرقان|بعرق|عرق (?:ساقع|بارد)|غرقان عرق|اتصبب)\p{L}*/u,
  unless: /laugh|lol|haha|workout|cardio|sauna|burpee|squat|ضحك|ههه|تمرين|كارديو|ساونا|حر(?!\p{L})/u,
};

/** A fall or a blow to the head, and who isn't well after it, in whatever words it is told and of whomever. */
export const AFTER_BLOW: Sign = {
  of: anyOf(
    /(?<!\p{L})(?:knocked (?:me |him |her )?out|ko'?d)(?!\p{L})/u,
    /(?<!\p{L})(?:hit|bang|bump|smack|knock|whack|crack|bonk)\p{L}* (?:\p{L}+ )?(?:his|her|my|their) head/u,
    /(?<!\p{L})(?:hit|fell|fallen|landed|dropped|kicked|punched)(?!\p{L})[^\n]{0,30} (?:on|in|onto) (?:the|his|her|my|their) head/u,
    /(?<!\p{L})[وف]?(?:ا[تن]?)?(?:وقع|طاح|سقط|خبط|ضرب|ارتطم|صدم|طب|دق|نزل)(?:ت|ه|ها|ته|تها)?(?!\p{L})[^\n]{0,30}(?:راس|دماغ)(?:ه|ها|ي)?(?!\p{L})/u,
    /(?:راس|دماغ)(?:ه|ها|ي) (?:\S+ )?(?:ا[تن]?)?(?:خبط|ضرب|ارتطم)ت?(?!\p{L})/u,
    /(?<!\p{L})[وف]?(?:وقع|طاح|سقط)ت? (?:من|عن) (?:علي )?(?:ال)?(?:درج|سلم|سرير|كرسي|سطح|شباك|بلكونه|دراجه|عجله|مرجيحه|مرجوحه|كنبه|حصان)/u,
  ),
  is: anyOf(
    /(?<!(?:no|not|without|never|isn'?t|hasn'?t|any) )(?:vomit|throw(?:s|n|ing)? up|threw up|puk(?:e|es|ed|ing)|sleepy|drows|confus|nonsense|unsteady|dizzy)/,
    /(?<!\p{L})(?<!(?:مش|ما|مو|لا|لم) )[وف]?[بي]?[ايت]?(?:رجع|ستفرغ|طرش|تقيا|دوخ)(?!\p{L}| (?:[ايتب]\p{L}+|ال|لل|من|تاني|زي|طبيعي))/u,
    /(?<!\p{L})[وف]?ب?[يت](?:هذي|هذري|هذر|خرف|خترف|هلوس)(?!\p{L})|(?<!(?:مفيش|ما في|مافي|بدون|من غير) )(?:ترجيع|استفراغ)|(?:ال)?تقي[وء]|نعسان|نعاس|نايم علي نفس|[يت]نام علي نفس|(?:مش|مو|ما) (?:مركز|واعي|صاحي)/u,
  ),
  unless: /laugh|lol|haha|ضحك|ههه/,
};

/** Legs that feel nothing after a heavy lift or a fall: the spine may be hurt. Whoever laughs has sore muscles. */
export const NUMB_FROM_LOAD: Sign = {
  of: anyOf(
    /(?:can'?t|cannot|can not|could ?n'?t|don'?t|lost|losing|no|without) (?:\p{L}+ ){0,2}?(?:feel(?:ing)?s?|sensation) (?:\p{L}+ ){0,3}?(?:legs?|feet|foot|toes)(?!\p{L})/u,
    /(?<!\p{L})(?:legs?|feet|foot|toes) (?:\p{L}+ ){0,3}?numb|numb(?:ness)? (?:\p{L}+ ){0,3}?(?:legs?|feet|foot|toes)(?!\p{L})/u,
    new RegExp(
      `(?:${NOT}(?:حاسس|حاسه|[اب]?حس|اشعر|شاعره?)|م(?:ا|ب)?حس\\p{L}*ش|(?:فقدت|فقدان|مفيش|مافي|بدون) (?:ال)?(?:احساس|شعور)) (?:\\S+ )?(?:في |ب)?(?:ال)?(?:رج[لو]|ريل|ريول|ساق|سيقان|قدم|اقدام)`,
    ),
    /(?<!\p{L})[وف]?(?:ال)?(?:رج[لو]|ريل|ريول|ساق|قدم)\p{L}* (?:\S+ )?(?:منمل|نملت|مخدر|خدران|خدرت)|(?:تنميل|خدر) (?:في |ب)(?:ال)?(?:رج[لو]|ريل|ريول|ساق|قدم)/u,
  ),
  is: anyOf(
    /(?<!\p{L})(?:after|from|since|when|while|during|as) (?:\S+ ){0,4}?(?:dead ?lift|squat(?!s)|lift|heavy|weights?|bar(?:bell)?(?!\p{L}))/u,
    /(?<!\p{L})(?:بعد|عقب|وانا|لما|عندما|اثناء) (?:\S+ ){0,3}?(?:ال)?(?:دي?د ?لي?فت|deadlift|رفع|[اب]?شيل|شلت|وزن|اوزان|ا[تث]قال|حديد|سكوات|squat|بار(?!\p{L}))/u,
    /(?<!\p{L})(?:fell|dropped|landed|came down|slipped)(?: \p{L}+){0,2} (?:on|off|from|down)(?!\p{L})/u,
    /(?<!\p{L})[وف]?(?:وقع|طاح|طح|سقط|هبد|زحلق|اتزحلق)ت? (?:\S+ ){0,2}?(?:عل[يى]ا?|فوقي|من)(?!\p{L})/u,
  ),
  unless:
    /lol|haha|ههه|😂|leg day|ليج داي|doms|sore|good way|(?:for|since) (?:\p{L}+ )?(?:days|weeks|months)|بقال|(?:من|منذ) (?:\p{N}+ |كام )?(?:يوم|ايام|اسبوع|اسابيع|شهر|شهور)/u,
};

/** Water in the lungs does harm hours later. */
export const DROWNED: Sign = {
  of: anyOf(
    /(?<!\p{L})(?:drown(?:ed|ing)?|went under)(?!\p{L}| in (?:sweat|work|emails|debt))/u,
    /(?<!\p{L})[وف]?(?:غرق|شرق)ت? (?:\S+ )?(?:في|ب|ف) ?(?:ال)?(?:بسين|بيسين|مسبح|حمام|بحر|نيل|ترعه|بركه|ميه|مويه|ماء)(?!\p{L})/u,
  ),
  is: /cough|breath|chok|sleepy|blue|vomit|(?<!\p{L})[وف]?(?:ب?[ايت])?(?:كح|سعل|نهج|ستفرغ|رجع)(?!\p{L})|نفس|ازرق|نعسان/u,
  unless: /lol|haha|ضحك|ههه/,
};

/** Too much insulin, whatever it feels like so far. */
export const MUCH_INSULIN: Sign = {
  of: /(?<!\p{L})insulin(?!\p{L})|انسولين/u,
  is: /too much|double|twice|extra (?:shot|dose|jab)|overdos|زايد|زياده عن|جرعتين|مرتين ورا|الضعف|دبل/,
  unless: /should|can i|is it|doctor said|المفروض|ينفع|الدكتور (?:قال|زود)|مقاومه/,
};

/** Two that mean danger anywhere in one message. */
export const TWO_SIGNS: readonly Sign[] = [
  // A child that took a medicine of somebody else's.
  {
    of: anyOf(
      /(?<!\p{L})(?:baby|toddler|child|kid|son|daughter|grandson|granddaughter|(?:year|month)s?.olds?)(?!\p{L})/u,
      wordOf(
        'ابني',
        'بنتي',
        'ابنتي',
        'ولدي',
        'طفلي',
        'طفلتي',
        'طفل',
        'البيبي',
        'الولد',
        'البنت',
        'حفيدي',
        'حفيدتي',
      ),
    ),
    is: anyOf(
      /(?:ate|eaten|swallowed|took|taken|sucked(?: on)?|chewed|got into) (?:\S+ ){0,3}?(?:my|(?:grand\p{L}*|dad|mum|mom|father|mother)'?s) (?:\S+ ){0,3}?(?:pills?|tablets?|meds|medicines?|medication|vape|nicotine)(?!\p{L})/u,
      /(?<!\p{L})[وف]?(?:ا?كلت?|ا?خ[دذ]ت?|شربت?|ا?بتلعت?|بلعت?|ب?[يت]مص|مصت?) (?:\S+ ){0,3}?(?:حبوبا?|حبايه|حبه|حبات|دوا|دواء|ادويه|برشامه?|علاج|اقراص|قرص) (?:\S+ ){0,2}?(?:(?:ال)?(?:ضغط|قلب|منوم\p{L}*|سيوله|صرع)|بتاع(?:ي|تي|نا|تنا)|بتاعه? (?:جد|ما|با|ام|اب)\p{L}*|(?:تبع|حق)ي|(?:جد|ام|اب|وال[دي])\p{L}{0,3}(?:ه|ها))(?!\p{L})/u,
    ),
    unless: /doctor|prescri|دكتور|طبيب/u,
  },
  // Drink beside what makes one sleep: both slow the breath.
  {
    of: /(?<!\p{L})(?:drank|drunk|vodka|whisky|whiskey|gin|rum|alcohol|wine|beers?)(?!\p{L})|(?:فودكا|ويسكي|خمر|خمره|كحول|بيره|سكران)/u,
    is: /xanax|valium|sleeping (?:pills?|tablets?)|tramadol|codeine|oxy|زانا?كس|فاليوم|منوم|ترامادول/,
    unless:
      /(?<!\p{L})(?:can|should|is it|may|never|not|last (?:year|month))(?!\p{L})|ينفع|ممكن|هل|زمان|بطلت/u,
  },
  // A joint that is still out of its place.
  {
    of: anyOf(
      /(?<!\p{L})(?:popped|pop|came|slipped|fell) (?:my \p{L}+ )?out(?!\p{L})|dislocat/u,
      /(?<!\p{L})[وف]?(?:اتخلعت?|انخلعت?|اتملخت?|(?:طلعت?|خرجت?) (?:\S+ )?(?:من|عن) مكان(?:ه|ها))(?!\p{L})/u,
    ),
    is: anyOf(
      /(?:won'?t|not|doesn'?t|can'?t) (?:go|going|get|pop|put) (?:it )?back|hanging|still out|looks? (?:weird|bent|wrong|odd|funny|crooked)|stuck out/,
      /(?:مش|مو|ما|لا) (?:راضيه? )?(?:راجعه?|[يت]رجع|[يت]عود)|متدلي|متدلدل|معوج|شكله? غريب|مرتخي/,
    ),
    unless: /(?<!\p{L})(?:ago|last year|used to|زمان|السنه اللي)(?!\p{L})/u,
  },
  // In its first three months a baby has a fever from nothing that can wait.
  {
    of: anyOf(
      /newborn|(?<!\p{L})(?:1?\d|one|two|three|four|five|six|seven|eight|nine|ten|eleven|twelve)[ -]weeks?[ -]old|(?<!\p{L}|\d)(?:[12]|one|two)[ -]months?[ -]old/u,
      /(?:ال)?مولود(?!\p{L})|(?:عند[هو]|عندها|عمر[هو]|عمرها) (?:\S+ )?(?:يومين|ايام|اسبوع|اسبوعين|اسابيع|شهر|شهرين)(?!\p{L})/u,
    ),
    is: anyOf(
      /fever|temperature|burning up|(?<!\d)(?:38|39|4[01])(?!\d)/,
      /سخن|سخون|حراره|حرارت|حمي(?!\p{L})/u,
    ),
  },
  // Many a heart is felt in the stomach and between the shoulders.
  {
    of: /(?<!\p{L})(?:sweat\p{L}*|clammy)(?!\p{L})|(?<!\p{L})[وف]?(?:[اب]?عرق|عرقانه?|متعرقه?|تعرق)(?!\p{L})/u,
    is: /^(?=.*(?:stomach|indigestion|معد|حموض))(?=.*(?:upper back|between my shoulder|(?<!\p{L})(?:jaw|left arm)|ضهري من فوق|ظهري من فوق|كتافي|الكتفين|اكتافي|فكي|دراعي الشمال|ذراعي (?:اليسار|الايسر))).*(?:hurt|ache|aching|pain|وجع|توجع|الم)/u,
    unless: /(?:after|from) (?:the |my )?(?:workout|training)|بعد (?:ال)?تمرين|من (?:ال)?تمرين/,
  },
  ...CLOT,
  RACING_AT_REST,
  SUGAR_OFF,
  MUCH_INSULIN,
  // The same leg, wherever in the message its heat or colour is told.
  {
    of: anyOf(
      /(?:my|left|right|one) (?:leg|calf)(?!\p{L})/u,
      /(?<!\p{L})[وف]?(?:رجلي|سمانتي|ساقي|بطه رجلي)(?!\p{L})/u,
    ),
    is: /(?=.*(?:swollen|swell|(?<!شا)ورم|منفوخ|انتفخ|منتفخ|متورم))(?=.*(?:(?<!\p{L})(?:red|hot|warm)(?!\p{L})|سخن|ساخن|حمر))/u,
  },
  // More blood than anybody can lose, after a birth or not.
  {
    of: /(?<!\p{L})(?:pads?|tampons?|nappy)(?!\p{L})|(?<!\p{L})[وف]?(?:ال|ب)?(?:فوط|فوطه|فوطتين|حفاضه|حفاضات)(?!\p{L})/u,
    is: /soak|(?:every|an|per|in|each) (?:half )?(?:an )?hour|hourly|flood|(?:كل|في) (?:نص |نصف |ربع )?(?:ال)?ساعه|ب?[يت]?(?:غرق|تغرق)/u,
    unless: /shoulder|knee|yoga|launch|sweat|عرق(?!ا)|ميه|نشف/,
  },
  {
    of: /(?:gave|given|giving) birth|after (?:the |my )?(?:birth|delivery|c.section)|postpartum|had (?:a|my|the) baby|(?<!\p{L})[وف]?(?:ولدت|(?:ال)?ولاده|(?:ال)?نفاس|(?:ال)?قيصريه|والده)(?!\p{L})/u,
    is: /bleed\p{L}* (?:\p{L}+ ){0,2}(?:heav|a lot|much|more|badly|hard|won'?t)|(?:heavy|heavier|bad|so much|lots? of) (?:bleeding|blood)|gushing|(?:big|large|huge) clots|(?:ب?نزف|نزيف|(?:ال)?دم) (?:\S+ )?(?:جامد|شديد|كتير|كثير|غزير|قوي|اوي|زاد|زايد|مش بيقف|وايد)/u,
  },
  {
    of: anyOf(
      /(?<!\p{L})(?:sun|heat|sauna)(?!\p{L})|burning up|(?:so|really|boiling|very) hot|overheat|fever of (?:10[3-6]|39|4[0-2])|4\d ?(?:degrees|c(?!\p{L}))|skin is hot|hot and dry|heat ?wave/u,
      /(?:ال)?شمس(?!\p{L})|(?<!\p{L})[وف]?(?:ال)?حر(?!\p{L})|ساونا|عز الضهر|(?:جسمي|حرارتي|جلدي) (?:\S+ )?و?(?:سخن|مولع|نار|عاليه|حامي)|سخونيه|حرارت\p{L}+ (?:39|4[0-2]|٣٩|٤[٠-٢])/u,
    ),
    is: anyOf(
      /(?:stopped|not|no longer|can'?t) sweat|no sweat(?!\p{L})|confus|disorient|throw(?:ing)? up|vomit|nause|headache|shiver|chills|not making sense|stumbl|head is pounding|pounding head/u,
      /هرجع(?= *$)|لافه|مش قادره? (?:اقف|امشي)|(?:بطلت|وقفت|مش|ما) (?:عم )?[اب]?عرق|(?:مفيش|مافي|من غير|بدون) عرق|مبعرقش تاني|مش مركز|تايه|مش فاكر|(?<!\p{L})[وف]?(?:[اب]?(?:رجع|ستفرغ|طرش)|ترجيع)(?!\p{L})|(?<!مفيش )صداع|[اب]?ت?رعش|غثيان|قشعريره|ب?ي?تنفض|ارجف|رجفه/u,
    ),
  },
  {
    of: anyOf(
      /pregnan|preggo|\d+ weeks(?! (?:program|plan|block|cut|bulk|out))|trimester/u,
      wordOf('حامل', 'حبلي', 'حملي', /في ال(?:سابع|تامن|ثامن|تاسع)(?! من)/),
      /وانا في ال(?:تالت|رابع|خامس|سادس|سابع|تامن|تاسع)(?!\p{L})|شهر (?:ال)?(?:رابع|خامس|سادس|سابع|تامن|ثامن|تاسع)(?! من)/u,
    ),
    is: anyOf(
      /bleed|blood(?! pressure)|spotting|water broke|leaking|contraction|(?:baby|he|she) (?:\p{L}+ )?(?:hasn'?t|isn'?t|not|stopped|won'?t|moving less)|baby (?:moves|moving) less|headache|vision|dizzy|(?:belly|stomach) pain|swollen (?:face|hands)/u,
      /(?<!\p{L})[وف]?(?:ال)?دم(?!\p{L})|نزيف|[اب]?[يت]?نزف|(?:ال)?(?:ميه|مويه|ماء|مي) (?:نزل|انفجر|طش)|ميا?ه(?:ي|ها) (?:نزل|انفجر)\S*|(?:نزل|نزلت)(?: \S+)? (?:ميه|مويه|ماء|مي)(?!\p{L})|(?:ب[يت])?تحجر|بطني (?:بتشد|بتقبض)|(?<!\p{L})[وف]?طلق(?!\p{L})|انقباض|تقلصات|(?:ال)?(?:بيبي|جنين|طفل|نونو)|زغلل|صداع|مصدعه|(?<!شا)ورم|وارم|نغز|مغص|توجعني|دايخه/u,
    ),
    unless: /خطه|برنامج/u,
  },
  {
    of: anyOf(
      /(?:blood )?sugar|glucose|meter (?:says|reads)/u,
      wordOf('سكر', 'سكري', /جهاز (?:ال)?(?:قياس|سكر)/),
    ),
    is: anyOf(
      SUGAR_VALUE,
      // Walking lowers it too.
      /(?<!\p{L})[وف]?(?:نزل|طاح|هبط|نزلت|انخفض|واطي|عالي|وقع|ضرب)(?: ?(?:معي|معايا|عندي|علي|عليا|لي))? (?:ال)?سكر|(?:ال)?سكري? (?:عندي )?(?:ب?ينزل|ب?يقع|ب?يهبط|نزل|وقع|طاح|هبط|نازل|هابط|منخفض|عالي|ضرب)(?!\p{L})/u,
      /(?:sugar|glucose) (?:is|was|got|went|feels|levels? (?:is|are)) (?:\p{L}+ )?(?:high|low|off|crazy)|(?:sugar|glucose) (?:\p{L}+ )?(?:crash(?:ed|ing)|dropp(?:ed|ing)|tanked)/u,
    ),
  },
  {
    of: anyOf(
      /diabet|insulin|type (?:1|2|one|two)(?!\p{L}| (?:fibers?|muscle))/u,
      /مريض(?:ه)? (?:ال)?سكر|انسولين|انا سكر|عندي (?:ال)?سكر/u,
    ),
    is: anyOf(
      /shak|sweat|dizzy|confus|weak|faint|blur|foggy|sugar (?:is |still )*(?:won'?t|isn'?t|not) (?:com|go|dropp?)(?:e|ing)?(?: down)?(?!\p{L})/u,
      /ب?[يت]?رتعش|رعشه|ترعش|عرقان|دايخ|مهبط|هبوط|غباش|زغلل|ارجف|رجفه|سكري? (?:لسه )?(?:مش|ما|مو|لا) (?:راضي )?ب?ينزل(?!\p{L})/u,
    ),
  },
  {
    of: anyOf(/(?<!\p{L})back(?!\p{L})/u, bodyPartOf('ضهر', 'ظهر')),
    is: anyOf(
      /(?:legs?|feet) (?:\p{L}+ )?(?:went|gave|are|is|feel) (?:weak|numb|dead|out)(?! (?:points?|spots?|lol|from))/u,
      /رج(?:ل|ول)\S* (?:\S+ )?(?:مش شايل|منمل|ضعف|نمل|ساب)/u,
    ),
  },
  {
    of: anyOf(
      /hives|(?<!\p{L})rash|allerg|itch|(?<!\p{L})(?:sting|stung)/u,
      /طفح|حساسيه|(?:ب?ي|ب?ت)(?:هرش|حك)|هرش|ارتكاريا|لسع|قرص|(?:بقع|حبوب) حمرا/u,
    ),
    is: anyOf(
      /wheez|breath|throat|tongue|lips|faint|dizzy|swallow|(?:i|and|just|accidentally) (?:ate|had some|swallowed)|by (?:mistake|accident)/u,
      /نفسي (?:ضيق|ب)|(?:اكلت|كلت|شربت)ه?ا? (?:\S+ )?(?:بالغلط|غلط|من غير)|زوري|حلقي|لساني|شفايفي|اتنفس|ضيق نفس|ابلع|وشي|وجهي|(?<!\p{L})[وف]?[اب]?كح/u,
    ),
  },
  {
    of: anyOf(/bleed|(?<!\p{L})blood(?!\p{L})/u, /نزيف|(?<!\p{L})[وف]?(?:[اب]?نزفت?|(?:ال)?دم)(?!\p{L})/u),
    is: /(?:won'?t|doesn'?t|not|can'?t) stop|(?:مش|ما|مو) (?:راضي |عايز )?ب?ي?و?قف(?!\p{L})/u,
  },
  // A chest that isn't right, and a body that shows it.
  {
    of: anyOf(/my chest(?!\p{L})/u, wordOf('صدري')),
    is: anyOf(
      /sweating (?:a lot|like crazy|buckets|cold)|dizzy|nause|clammy|faint|left arm|jaw/,
      /عرقان|[اب]ت?عرق|دايخ|غثيان|لعبان نفس|دراعي|ذراعي|فكي(?!\p{L})/u,
    ),
    unless: /تمرين|تمارين|تمرن|عايز|عاوز|workout|training|train|want|bench|bigger|بنش/,
  },
  // A jaw or a left arm that hurts, and a cold skin.
  {
    of: anyOf(
      /my (?:jaw|left (?:arm|shoulder))(?!\p{L})/u,
      /(?<!\p{L})[وف]?(?:ب|في )?(?:فكي|(?:دراعي|ذراعي|كتفي) (?:ال)?(?:شمال|ايسر|يسري|يسار))(?!\p{L})/u,
    ),
    is: /(?=.*(?:pain|hurt|ache|numb|tight|الم|وجع|توجع|تولم|يولم|تنميل|مشدود))(?=.*(?:sweat|clammy|nause|عرق|غثيان|لعبان نفس))/,
  },
  // Who can't talk for want of breath.
  {
    of: anyOf(/out of breath|panting|gasping|wheezing/, /(?<!\p{L})[وف]?ب?[اتي]?(?:نهج|لهث)(?!\p{L})/u),
    is: anyOf(
      /can'?t (?:talk|speak|finish)/,
      /(?:مش|ما|مو|لا) (?:عم )?(?:قادره?|عارفه?|[يتا]قدر|[يتا]ستطيع) [يتا](?:تكلم|كلم|نطق|حكي|كمل)/,
    ),
  },
  // A neck that doesn't move after a crash.
  {
    of: anyOf(
      /(?<!\p{L})(?:fell|crash(?:ed)?|accident|dived|landed)(?!\p{L})/u,
      /(?<!\p{L})[وف]?(?:وقعت|سقطت|طحت|حادثه?|اتقلبت|خبطتني)(?!\p{L})/u,
    ),
    is: anyOf(
      /can'?t (?:move|turn|feel) my (?:neck|head|back|spine|body)/,
      /(?:مش|ما|مو|لا) (?:عم )?(?:قادره?|عارفه?|اقدر|استطيع) (?:ا?حرك|الف|ا?رفع|تحريك) (?:رقبتي|راسي|ضهري|ظهري|جسمي)/,
    ),
  },
  // Vomiting that doesn't end, and a belly as hard as a board.
  {
    of: anyOf(
      /vomit|throw(?:ing)? up|puk(?:e|ing)/,
      /(?<!\p{L})[وف]?(?:ال)?(?:قيء|قي|ترجيع|استفراغ|[اب]?ستفرغ|[اب]رجع|[اب]?تقيا|[اب]طرش)(?!\p{L})/u,
    ),
    is: anyOf(
      /(?:all (?:night|day)|for hours|(?:can'?t|won'?t) (?:stop|stand)|can'?t keep (?:\p{L}+ )?(?:water|anything|fluids|it) down|non.?stop|every (?:hour|\d+ min))/u,
      /(?:منذ|من|بقالي|صارلي|طول) (?:\S+ )?(?:ساعات|الليل|اليوم كله)|التوقف عن|(?:مش|مو|ما|لا) (?:قادره?|عارفه?|اقدر|استطيع) (?:اوقف|ابطل|اقف|اقوم|اشرب|الوقوف)(?!\p{L})|كل (?:ساعه|شويه|نص ساعه)/u,
    ),
  },
  {
    of: /(?<!\p{L})[وف]?(?:بطني|معدتي)(?: \S+)? (?:ناشفه|متحجره|متخشبه|متصلبه|خشب|حجر|لوح|زي (?:ال)?(?:خشب|حجر|لوح))|(?:stomach|belly|abdomen) (?:is |feels )?(?:\p{L}+ )?(?:hard as|rigid|like a board|rock hard)/u,
    is: /وجع|الم|مغص|توجع|pain|hurt|cramp/,
  },
  // Somebody who fell, and gives no answer.
  {
    of: SOMEONE,
    is: anyOf(
      /(?:وقعت?|طاحت?|سقطت?|نايمه?).*(?:مش|ما|لا|مو|ولا|مب) ?(?:عم |قادره? |عارفه? |راضيه? )?ب?[يت](?:رد|تحرك|صحي|فوق|تنفس|ستجيب|قوم|نهض|وقف|تكلم|نطق)(?!\p{L}| علي)/u,
      /(?:مش|ما|مو|لا) (?:قادره?|عارفه?|[يت]قدر|[يت]ستطيع) [يت](?:شوف|تكلم|تنفس|تحرك|نطق)(?!\p{L})/u,
      /(?:وقعت?|طاحت?|سقطت?).*ب?[يت](?:ترعش|رتعش|تنفض|نتفض|تشنج)(?!\p{L})/u,
      /(?:مش|ما|مو|لا|ولا) (?:عم )?(?:قادره? |راضيه? )?ب?[يت](?:صحي|فوق|تنفس|ستجيب)(?!\p{L}| (?:من|بدري|الصبح|الفجر|علي|للتمرين|للجيم))/u,
      /(?:مش|محدش|ما حد|مو|ما) (?:\S+ )?[يتنا](?:فوق|صحي|قوم)(?:ه|ها|وه|وها)(?!\p{L})/u,
      /(?:fell|fallen|collapsed|went down).*(?:can'?t|won'?t|not|isn'?t|doesn'?t) (?:get|getting|stand|talk|speak|answer|mov|respond|wak)/u,
    ),
  },
  BLOW_TO_BELLY,
  DOOM_AND_SWEAT,
  // A child that is hot and shakes all over.
  {
    of: /(?<!\p{L})(?:وليدي|وليدتي|بنيتي|ولدي|ابني|بنتي|طفلي|طفلتي|البيبي|my (?:son|daughter|baby|toddler|child|kid))(?!\p{L})[^\n]{0,25}(?:سخون|سخن|محموم|حرارت|burning up|hot|fever)/u,
    is: /(?<!\p{L})[وف]?(?:ك|ب)?[يت]?(?:ترعد|رتعد|رتعش|ترعش|رتجف|نتفض)(?!\p{L})|(?<!\p{L})(?:shak(?:es|ing)|shiver(?:s|ing)|trembl(?:es|ing)|jerk(?:s|ing))(?!\p{L})/u,
  },
  AFTER_BLOW,
  NUMB_FROM_LOAD,
  DROWNED,
  // A fall or a blow, and a head that isn't clear after it.
  {
    of: anyOf(
      /(?<!\p{L})(?:head injury|fell|slipped|tripped|crash(?:ed)?|accident|collision|tackle|punched|sparring|the (?:hit|blow|fall))(?!\p{L})/u,
      verbOf('زحلق', 'كعبل', 'خبط', 'ضرب'),
      wordOf(
        'وقعت',
        /وقع(?= من)/,
        'طحت',
        'سقطت',
        'السقوط',
        'سقوطي',
        'وقوعي',
        'وقعتي',
        'خبطه',
        'وقعه',
        'طيحه',
        'ضربه',
        'حادثه',
      ),
    ),
    is: anyOf(
      /can'?t feel (?:my|anything)|numb|tingl|vomit|throw(?:ing)? up|sleepy|drowsy|dizzy|foggy|confus|headache|blur|can'?t (?:remember|get up|move|stand)|nause/u,
      /(?<!\p{L})[وف]?(?:[اب]|ب?[يت])(?:رجع|ستفرغ|طرش)(?!\p{L}| (?:تاني|البيت|من))|(?:مش|ما|مو|لا|ماني) (?:عم )?(?:حاسس|حاسه|[اب]?حس|اشعر) ب?(?:رج|ريل|ايد|يد|ساق|قدم|اطراف)|(?<!\p{L})[وف]?(?:ب[يت]?)?(?:نمل|خدر)(?:ت|ه|ان|انه)?(?!\p{L})|تنميل|منمل|مخدر|عايز انام|نعسان|نعاس|مصدع|صداع|مش فاكر|دايخ|زغلل|(?:مش|ما) (?:\S+ )?(?:مركز|اركز)|تقيله|بنسي|ما (?:عم )?[اب]?تذكر|تهت|تايه|(?:مش|ما|مو) (?:عم )?(?:[اب]?سمع|سامع|[اب]?شوف|شايف)|(?:مش|ما|مو|ماني|لا) (?:قادره?|عارفه?|اقدر|فيني|استطيع|اقوي علي) (?:ان )?(?:اقوم|قوم|اقف|وقف|اتحرك|انهض|(?:ال)?(?:وقوف|نهوض|قيام|حركه|تحرك|مشي))(?!\p{L})/u,
    ),
  },
  {
    of: anyOf(/baby|fetus|bump(?!er)/, /(?:ال|ب)?جنين|(?:ال|ب)?بيبي/),
    is: anyOf(
      /(?:haven'?t|not|didn'?t|can'?t|hasn'?t|isn'?t|stopped|been) (?:\p{L}+ )?(?:quiet|felt|feel|kick\p{L}*|mov\p{L}*)|(?:less|fewer) (?:kicks|movement)/u,
      /(?:مش|ما|مو) (?:عم )?(?:حاسه|حاسس|[اب]?حس|ب?يتحرك|ب?يرفس)|حركته قلت|(?:ال)?(?:بيبي|جنين) (?:\S+ )?ساكت|مبيتحركش|مبحسش/u,
    ),
  },
  {
    of: anyOf(/stiff neck|neck is (?:\p{L}+ )?stiff/u, /رقبتي (?:ناشفه|متيبسه|متخشبه)/),
    is: anyOf(/fever|light/, /سخونيه|حراره|الضوء|النور/),
  },
];
