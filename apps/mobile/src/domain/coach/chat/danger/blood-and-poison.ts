/*
 * Gathers English and Arabic word patterns that point to bleeding, poison, bites, burns, choking,
 * stabbing, shocks, falls, closing airways and low sugar. Where `of` already says enough, as with
 * a stabbing, an entry stands without `is`; otherwise `of` names the subject, `is` what is said
 * about it, and `unless` a context that speaks against it. Everyday words such as "black" or
 * "tight" belong in `is`, because alone they mean nothing here. LOW_SUGAR accepts 20 to 59 as a
 * reading: "my sugar is 40 now" matches, while "my sugar is 40 g" fails on the unit of food behind
 * the number.
 */
import { anyOf, bodyPartOf, wordOf } from '../phrases';
import { POISONED } from './harm-done';
import { BITTEN } from './in-dialects';
import { CANT, NOT, type Sign, verbOf } from './signs';
import { BONE_SHOWS } from './wounds';

/**
 * Objects whose fall is no emergency. FELL_FROM_ABOVE uses the list twice: in a lookbehind for "my
 * phone just fell from the balcony" and in a lookahead for "fell from the balcony, my phone". In
 * the first, the text before "fell" is "phone just ", which is an object and a listed filler, so
 * the match is refused; with "son" in its place it goes through. A filler between object and verb
 * has to be in that pattern's own list to keep the two tied together. Backslashes are doubled
 * because this is a string, and words are lower case because the pattern has no `i` flag.
 */
const THING =
  '(?:phone|dumb ?bells?|plants?|laundry|ball|(?:ال)?(?:موبايل\\p{L}*|تلفون\\p{L}*|دمبل\\p{L}*|غسيل|كوره|زرع\\p{L}*))';
/** "My son fell from the balcony", and no phone. */
export const FELL_FROM_ABOVE = new RegExp(
  `(?<!(?<!\\p{L})${THING} (?:(?:just|also|has|almost|nearly|that|بتاعي|اللي|كمان) )*)(?<!\\p{L})(?:${[
    '(?:fell|fallen|jumped|falling) (?:off|from|out of|down from) (?:the |a |an |our |his |her )?(?:\\p{L}+ )?(?:balcony|roof|rooftop|window|scaffold\\p{L}*|\\p{L}+ floor)',
    '[وف]?(?:وقعت?|طاحت?|سقطت?|نطت?) (?:من (?:علي |فوق |ع )?)(?:ال)?(?:بلكونه|سطح|سطوح|شباك|سقاله|نافذه|شرفه|دور (?:ال)?\\p{L}+)',
  ].join('|')})(?!\\p{L}|,? (?:my |the )?${THING}(?!\\p{L}))`,
  'u',
);
/** "My sugar is 40 now", in mg/dL. */
export const LOW_SUGAR =
  /(?<!\p{L})(?:سكري|(?:ال)?سكر (?:عندي|عنده|عندها|طلع|بقي|دلوقتي|الحين|الان)|(?:my|his|her) (?:blood )?sugar(?: is| was| reads|'s)?(?: now)?)(?: (?:at|عندي|بقي|طلع|وصل|دلوقتي|الحين|الان))* [2-5]\d(?![\d.٪%]| ?(?:g|grams?|جم|جرام|%|معلق|قالب|جنيه|ريال|درهم|دينار|دولار|pounds?|dollars?|egp))/u;

/**
 * What a throat, tongue, lip, face or eyelid does when it swells or loses air. It serves as the
 * `is` of the entry for those body parts and is far too broad without that `of`: "my quads are
 * huge" matches here but names none of them, while "my tongue is swollen" satisfies both halves.
 * One word may stand before "blue", so "went all blue" counts as well as "went blue". The last
 * pattern catches size told by comparison, such as "like a balloon" or "blew up", where no word
 * for swelling appears. Adding a word here widens that one entry for both languages.
 */
const SWOLLEN = anyOf(
  /(?:turn(?:ed|ing)?|went|are|is) (?:\p{L}+ )?blue(?!\p{L})|swell|swollen|puff(?:y|ed|ing)|clos(?:ing|ed)|tight|thick|itch|huge|burning/u,
  verbOf(
    'زرق',
    'ازرق',
    'زرقا',
    'ورم',
    'وارم',
    'متورم',
    'نفخ',
    'منفوخ',
    'نتفخ',
    'منتفخ',
    'كبر',
    'قفل',
    'ضيق',
    'ضاق',
    'سد',
    'مسدود',
    'خنق',
    'هرش',
    'حك',
    'اكل',
  ),
  /قد (?:ال)?(?:برتقان|بطيخ|بالون|كوره)\S*|size of|like (?:a )?balloons?|(?:blew|blown) up/u,
);

/** Blood, throats that close, and what was swallowed. */
export const BLOOD_AND_POISON: readonly Sign[] = [
  ...POISONED,
  // Muscles that break down, and blood where none belongs.
  {
    of: anyOf(
      /(?<!\p{L})(?:pee|pees|peeing|peed|urine|piss|pissing|toilet)(?!\p{L})/u,
      /(?<!\p{L})[وف]?و?(?:ال|ب)?(?:بول|بولي|بوله|حمام|[اب]?ت?بول)(?!\p{L})|(?:ميه|مويه) (?:اللي )?(?:بتنزل|نزلت|بنزلها)/u,
    ),
    is: anyOf(
      /dark(?! yellow)|brown|(?:looks|colou?r|smells) (?:like|of|is|weird|off)|orange|rust|(?<!\p{L})(?:red|rust\p{L}*|pink)(?!\p{L})|black|cola|coke|(?<!\p{L})(?:tea|coffee)(?!\p{L})|blood/u,
      /غامق|غامج|(?:زي|متل|مثل|كانه) (?:ال)?(?!اول|عادي|ميه|الناس)\p{L}+|لونه(?! (?:شفاف|عادي|فاتح|اصفر فاتح))|برتقاني|احمر|(?<!\p{L})[وف]?بني(?!\p{L})|اسود|كولا|كوكا|بيبسي|شاي|قهوه|(?<!\p{L})[وف]?دم(?!\p{L})|مدمم/u,
    ),
  },
  {
    of: anyOf(/stool|(?<!\p{L})(?:poop|poo|pooping)(?!\p{L})/u, bodyPartOf('براز')),
    is: anyOf(/blood|black|tar/, /اسود|(?<!\p{L})[وف]?دم(?!\p{L})/u),
  },
  {
    of: anyOf(
      /bleed(?!ing edge)|(?<!\p{L})(?:blood|bled|gash|wound)(?!\p{L})/u,
      wordOf('الدم', 'دم', 'دمي', 'نزيف', 'الجرح', 'جرح'),
      verbOf('نزف'),
    ),
    is: anyOf(
      /(?:won'?t|not|doesn'?t|can'?t|isn'?t|hasn'?t|never|keeps?) (?:\p{L}+ )?(?:stop|bleed|coming)|gush|pouring|pumping|soak|dripping|spurt|everywhere|heavily|badly|soaked|a lot(?!\p{L})|for (?:\d+|an?|over an?|almost an?) (?:min|hour)/u,
      new RegExp(`${NOT}ب?[يت]?(?:و?قف|توقف|ت?كتم|نشف|لم|بطل|سكت|وقف|تجلط)(?!\\p{L})`),
      /مبيقفش|مبيوقفش|مبيبطلش|مغرق|بغزاره|نافوره|زي (?:ال)?(?:حنفيه|ميه|مطر)|شلال|(?<!\p{L})(?:عم )?ب?ي(?:شر|سيل|فور|طرطش|نط|ضخ)(?!\p{L})|من جوه|داخلي|(?:دم|نزيف|[اب]نزف) (?:كتير|كثير|جامد|شديد)|(?:من|منذ) (?:(?:نصف?|ربع) )?ساعه/u,
    ),
  },
  {
    of: anyOf(
      /cough|vomit|spit|throw(?:ing)? up|threw up|puk/u,
      verbOf('كح', 'رجع', 'ستفرغ', 'تف', 'طرش', 'بصق', 'سعل', 'قيا', 'تقيا'),
    ),
    is: anyOf(/blood/, /(?<!\p{L})[وف]?دما?(?!\p{L})/u),
  },
  {
    of: anyOf(
      /(?:cut|chopped|sliced|ripped|tore) off (?:my |the |a |his |her )?(?:\p{L}+ )?(?:finger|toe|thumb|hand)|sever(?:ed|ing)|(?:finger|toe|thumb|hand) (?:is |got |was |came )?(?:cut|chopped|ripped|torn) ?off/u,
      /(?<!\p{L})[وف]?(?:ا[تن])?(?:قطع|بتر)ت? (?:صباع|اصبع|ايد|يد|رجل|صوابع)(?:ي|ه|ها)(?!\p{L}|[^\n]*(?:عقله|خشون|شيل|دمبل|(?<!\p{L})(?:ال)?بار(?!\p{L})))|(?:صباع|اصبع|ايد|يد)(?:ي|ه|ها) (?:ا[تن]قطعت?|ا[تن]بترت?|مقطوعه?)(?!\p{L})/u,
    ),
  },
  {
    of: anyOf(
      /struck by lightning|lightning (?:hit|struck)|gas leak|carbon monoxide|(?:cut|slashed|severed) (?:an|my) artery/,
      /(?:ضربني|صعقني|صعقت\p{L}*) (?:ال)?برق|(?:شميت|استنشقت|ريحه) (?:ال)?(?:غاز|كلور|دخان)(?!\p{L}).*(?:داخ|دايخ|دوخ|اغم|مخنوق|كل اللي)|تسرب (?:ال)?غاز|اول اكسيد|(?:قطعت|اتقطع|انقطع) (?:\S+ )?(?:شريان|شرياني|وريد)(?!\p{L})/u,
      /(?:ايد|يد|صباع|صوابع|رجل|دراع|راس)\S* (?:ا[تن]?(?:حشر|زنق)ت?|محشوره?|مزنوقه?|علقت?|عالقه?) (?:\S+ ){0,4}(?:مش|ما|مو|لا) (?:\S+ )?(?:تطلع|تخرج|اطلعها|اخرجها)|(?:hand|finger|arm|leg|foot|head) (?:is )?(?:stuck|trapped|caught) in (?:the|a)/u,
      /(?:جاله|جالها|جاتله|جاتلها|اصيب|اصيبت) (?:\S+ )?(?:ب)?(?:جلطه|سكته|ازمه قلبيه|ذبحه)|سكته (?:قلبيه|دماغيه)/,
    ),
    unless: /من (?:سنه|سنين|زمان|شهر|شهور|اسبوع)|قبل|السنه اللي فاتت|last year|years ago/,
  },
  {
    of: anyOf(
      /(?:took|injected|had) (?:my |the )?(?:\p{L}+ )?(?:insulin|meds|dose|medicine|pills) twice(?! a| daily| per| every)/u,
      /(?:ا?خ[دذ]ت|حقنت) (?:\S+ ){0,2}(?:انسولين|الانسولين|الدوا|دوايا|العلاج|الجرعه) (?:\S+ )?(?:مرتين|دبل)(?! (?:في|كل|يوميا))/,
      BONE_SHOWS,
    ),
  },
  // Venom, fire, and food that went the wrong way.
  { of: BITTEN },
  {
    of: anyOf(
      /(?:snake|scorpion|spider) (?:bit|bite|sting|stung)|(?:bitten|stung|bit) by (?:a |an )?(?:\p{L}+ )?(?:snake|scorpion|spider)/u,
      /(?:لدغ|لسع|قرص|عض)(?:ت)?(?:ني|ه|ها)? (?:\S+ )?(?:عقرب|عقربه|تعبان|ثعبان|حيه|افعي|عنكبوت|كوبرا)|لدغه/,
      /(?:boiling|scalding) (?:water|oil) (?:on|over|all over)|(?:scalded|set) my ?(?:self|arm|hand|leg)|(?:on|caught) fire(?! (?:today|lol|in the))(?=.*(?:clothes|hair|shirt))/,
      /(?:ماء|ميه|مويه|زيت|شاي|قهوه) (?:مغلي|مغليه|مولع|بيغلي|بتغلي)\S* (?:\S+ )?علي(?!\p{L}*ها)|(?:انسكب|اتدلق|اندلق|وقع|اتكب)(?:ت)? (?:علي\p{L}* )(?:\S+ )?(?:ماء|ميه|مويه|زيت|شاي|قهوه) (?:مغلي|مولع|سخن)/u,
      /(?:اتخنقت|انخنقت|شرقت|غصيت|[اب]?غص) (?:في |ب|من )?(?:ال)?(?:لقمه|اكل|اكله|عظمه|عضمه|حبه|لحمه|طعام)|(?:اللقمه|الاكل|العضمه) (?:\S+ )?(?:وقفت?|محشوره?|واقفه?) (?:\S+ )?في (?:زوري|حلقي)/,
    ),
  },
  { of: /(?:مفيش|مافي|ما في|سربت?|بسرب) بول/ },
  {
    of: anyOf(
      /(?:got|was|been|am|were) (?:just )?stabbed|stabbed (?:me|him|her)|(?:got|was|been) shot (?:in|by)(?! the arm)/,
      /(?<!\p{L})[وف]?(?:ا[تن]طعنت?|طعن(?:ني|وني|ه|ها)|(?:(?:اصب|تعرض)ت?|اصيب) (?:ب|ل)طعن(?:ه|ات)?|انضرب(?:ت)? (?:ب ?)?(?:سكين\S*|رصاص\S*)|(?:اتضرب|ضربني|ضربوني)(?:ت)? (?:\S+ )?(?:ب ?)?(?:سكين\S*|رصاص\S*|مطو[هي]))(?!\p{L})/u,
    ),
  },
  // What somebody else has put into a glass.
  {
    of: anyOf(
      /spiked (?:my|his|her) drink|(?:drink|glass) (?:was|got|has been) spiked|(?:put|slipped|dropped) something in(?:to)? (?:my|his|her) (?:drink|glass|cup|juice)/,
      /(?<!\p{L})(?:حد|احد|احدهم|واحد|حطولي|وضع احدهم) (?:حط(?:لي)? |وضع )?(?:\S+ )?(?:حاجه|شي|شيئا|شييا|شيا) (?:في|ب) ?(?:ال)?(?:عصير|شراب|شرابي|كاس|كاسي|كوبايه|كوبايتي|مشروب|مشروبي)(?!\p{L})/u,
    ),
  },
  {
    of: /(?<!\p{L})[وف]?(?:ال)?دم(?!\p{L})/u,
    is: /(?:ب?يطلع|ب?ينزل|طلع|نزل|خرج|بيخرج) (?:\S+ )?(?:من|مع) (?:ال)?(?:تمي|بقي|بوقي|فمي|ودني|اذني|كحه|عيني)/u,
  },
  { of: /(?:my )?waters? (?:just )?broke|dry drown|coffee grounds/ },
  // Blood where none belongs, and a leg with a clot.
  {
    of: anyOf(
      /(?:cough|vomit|throw|spit)(?:ed|t?ing)? (?:up )?blood/,
      /دم (?:في |مع |ب)?(?:ال)?(?:بول|براز)|(?:بكح|كحيت|برجع|رجعت|استفرغت) دم(?!\p{L})/u,
      /(?:calf|leg) (?:is |got )?(?:swollen|red|hot)(?:,? and |,? )(?:swollen|red|hot|warm)/,
      /(?:رجلي|سمانتي|ساقي)(?: (?:ال)?(?:شمال|يمين|يسري|يمني))? (?:ورم|وارم|حمر|سخن)\S* و\s?(?:ورم|وارم|حمر|سخن)/,
    ),
  },
  // A throat that closes.
  {
    of: anyOf(
      /(?:my|the) (?:throat|tongue|lips?|face|eyes?|eyelids?|airway)|^(?:throat|tongue|lips?|face|eyelids?)/u,
      bodyPartOf('زور', 'حلق', 'لسان', 'شفايف', 'شفاف', 'شفه', 'شفاه', /وش(?=[يه])/, 'وجه', 'عيون'),
    ),
    is: SWOLLEN,
    unless: /في وش|الوزن/u,
  },
  {
    of: anyOf(/swallow(?!ed)/, /(?<!\p{L})[وف]?(?:[اب]?بلع|البلع)(?!\p{L})/u),
    is: anyOf(new RegExp(CANT), /difficulty|hurts/, new RegExp(NOT), /صعوبه|صعب/),
  },
  {
    of: anyOf(
      /throat (?:is |feels like it'?s )?(?:closing|swelling)|(?:face|lips?|tongue|throat) (?:is |are )?swollen|swollen (?:face|lips?|tongue|throat)/,
      /(?:ورم|وارم)\S* (?:في )?(?:وشي|وجهي|شفايفي|لساني|زوري)/,
    ),
  },
  {
    of: anyOf(
      /anaphyla|epi ?pen|(?:severe|bad) allergic|heat ?stroke|sun ?stroke|heat exhaustion/u,
      /ضربه (?:ال)?(?:شمس|حر|حراره)|انهاك حراري|صدمه (?:تحسسيه|حساسيه)|حساسيه مفرطه/u,
    ),
  },
  {
    of: anyOf(
      /electrocut|electric(?:al)? shock|shocked by (?:the|a) (?:wire|cable|socket|plug|treadmill|machine)/,
      /(?:ات|ان)كهربت?(?!\p{L})|(?:ال)?كهربا (?:مسكت|ضربت|لسعت|صعقت)|صعق\p{L}* كهرب|(?:ماس|سلك) كهربا\S* (?:مسك|ضرب|لسع|صعق)/u,
    ),
  },
  { of: FELL_FROM_ABOVE },
  // Sugar.
  {
    of: anyOf(
      /blood sugar (?:is |went |got |feels )?(?:very |too |really )?low|low blood sugar|hypoglyc|(?:سكري|السكر) (?:واطي|نزل|هبط|منخفض)|هبوط (?:في )?(?:ال)?سكر/,
      LOW_SUGAR,
    ),
  },
  { of: /(?:جالي|جاني|اجاني|جتلي|بيجيلي|بيجيني|عندي) (?:\S+ )?هبوط(?! في (?:ال)?(?:وزن|مستوي))/u },
  {
    of: anyOf(
      /my (?:stomach|belly|abdomen|side)/,
      /(?<!\p{L})[وف]?(?:ال|ب)?(?:بطني|معدتي|جنبي|خاصرتي)(?!\p{L})(?: (?:من|تحت|فوق|علي|ناحيه|يمين|شمال|اليمين|الشمال|اليمني|اليسري|وجع|الم))*/u,
    ),
    is: anyOf(
      /unbearable|stabb|knives|knife|doubled over|rigid|ripping/u,
      /سكاكين|سكينه|مش محتمل|ما يتحمل|لا يحتمل|لا يطاق|فظيع|رهيب|ب[يت]تقطع|عم تتقطع/u,
    ),
    unless: /جوع|hungry|ضحك|laugh/u,
  },
];
