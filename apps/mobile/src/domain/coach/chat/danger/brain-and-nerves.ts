/*
 * Gathers English and Arabic word patterns for a body that stops moving, feeling, speaking or
 * holding its water. In the paired entries `of` names a limb, the face, speech, one side of the
 * body or the region below the back, and `is` tells what fails; NUMB and PARALYSED are shared
 * between several of them. Talk about training uses similar words, so SORE or words like "bench"
 * and "lagging" stand in `unless`. When composing a pattern, note that NOT is joined straight to
 * the verb after it, so it has to bring its own spacing, while CANT is followed by a written
 * space.
 */
import { anyOf, bodyPartOf, wordOf } from '../phrases';
import { CANT, NOT, NUMB, PARALYSED, type Sign, SORE, verbOf } from './signs';

/**
 * The subject half of the entry about limbs that no longer obey. English asks for "my" before the
 * limb or for the limb at the very start of the text: "my legs" and "legs gave out" match, "she
 * trains legs" doesn't. The bare form leaves out foot, fingers and body, which therefore need
 * "my". The closing lookahead wants the word to end there, so "my handstand" isn't read as "my
 * hand". In Arabic the ending for "my" is required, since رجل without it is also the word for a
 * man; رجلي matches and رجل alone doesn't.
 */
const LIMBS = anyOf(
  /my (?:left |right |whole |entire )?(?:arms?|legs?|hands?|foot|feet|fingers|knees|body)(?!\p{L})|^(?:left |right |both )?(?:arms?|legs?|hands?|feet|knees)(?!\p{L})/u,
  wordOf(/(?:ايد|يد|دراع|ذراع|رجل|رجول|ريل|ريول|اجر|ساق|سيقان|ركب|صوابع|اصابع|جسم|اطراف)(?:ي|يا|يي|يني|ايا)/),
);

/** What no longer moves, feels or obeys. */
export const BRAIN_AND_NERVES: readonly Sign[] = [
  // What a body does by itself, as a thing that one can't do any more.
  {
    of: /(?<!\p{L})و?(?:لا|لم اعد|ما عدت|لم) (?:استطيع|اقدر|اقوي علي|قادره?|اتمكن من|استطع)(?!\p{L})|فقدت (?:ال)?قدر(?:ه|تي) علي/u,
    is: wordOf(
      'الرويه',
      'الروءيه',
      'الكلام',
      'التحدث',
      'النطق',
      'السمع',
      'الوقوف',
      'المشي',
      'الحركه',
      /(?:ال)?(?:سيطره|تحكم) (?:علي|في|ب) ?(?:نصف?|وجه|وش|ساق|ذراع|يد|رجل|جسم|اطراف)\p{L}*/u,
    ),
    unless: anyOf(SORE, /لغه|انجليزي|معك|مع |كثير|عمل|شغل|مكتب|ممتلي|زحم|نادي|جيم/),
  },
  // A stroke shows in the face, in the speech, on one side of the body and in the eyes.
  {
    of: anyOf(
      /(?:my|the|of my) (?:face|mouth|smile|lips?|eyelid)|^face/u,
      // In the Gulf "وش" is "what", and "بقي" is also "became".
      bodyPartOf(
        /وش(?=[يه])/,
        'وجه',
        'بوق',
        /بق(?=ه)/,
        'فم',
        'تم',
        'شفه',
        'شفايف',
        'جفن',
        'حاجب',
        'خد',
        'ضحكت',
        'ابتسامت',
      ),
    ),
    is: anyOf(PARALYSED, NUMB),
  },
  { of: /(?:can'?t|cannot|can not) feel my (?:legs|feet)/, unless: SORE },
  // Said outright.
  {
    of: anyOf(
      /لم يعد ب(?:امكاني|مقدوري) تحريك (?:ذراعي|ساقي|يدي|رجلي|وجهي|لساني)/,
      /(?:face|mouth) (?:is |was )?(?:droop|numb)|slurr(?:ed|ing)|can'?t (?:speak|talk) (?:properly|right|clearly)|suddenly can'?t (?:feel|move) my/,
      /(?:وشي|بقي|فمي) (?:ا?تني|اتعوج|مال|معووج)|(?:ايدي|رجلي|دراعي)(?: (?:ال)?(?:يمين|شمال))? (?:ضعفت|تقلت) (?:فجاه|مره واحده)/,
    ),
  },
  {
    of: anyOf(
      /(?:my|the) (?:speech|words|tongue)|^words|speaking|talking|(?:get|find|form)(?:ting|ing)? (?:\p{L}+ )?words?/u,
      wordOf(
        /لسان(?:ي|ه|ها)/,
        /كلام(?:ي|ه|ها)/,
        /[اب]قول كلام/,
        /ب[يت]قول\p{L}* (?:ان )?كلامك/u,
        'بتكلم',
        'نطقي',
        'الكلام',
        'اتكلم',
        'احكي',
        'انطق',
      ),
    ),
    is: anyOf(
      /slur|heavy|thick|jumbled|mixed up|(?:not |won'?t )com(?:e|ing) out|garbled|coming out wrong|drunk|funny|weird|gibberish|suddenly|can'?t|could ?n'?t|struggl/u,
      verbOf('تقل', 'تقيل', 'ثقل', 'ثقيل', 'لخبط', 'ملخبط', 'لعثم', 'سكران', 'تلعثم', 'مربوط', 'لجلج', 'عقد'),
      /مش لاقي|بنسي|ب?[يت]طلع (?:غلط|ملخبط|مكسر)|حاجات غلط|(?:مش|مو|ما|لا) ?(?:عم )?(?:قادره?|عارفه?|اقدر|بقدر|اعرف|استطيع|فيني) (?:انطق|اتكلم|احكي|ا?حرك)|مش بيتحرك|مش (?:مفهوم|واضح)|(?<!\p{L})مكسر(?!\p{L})|(?:مو|غير) (?:مفهوم|واضح)|(?:اتكلم|احكي|انطق) (?:\S+ )?(?:كويس|منيح|مظبوط|زين|عدل|صح|فجاه)/u,
      NUMB,
    ),
    unless: /تطبيق|برنامج|انجليز|english|معاك|معاه|مع |your|coach|لغه|تقيل عليا/u,
  },
  {
    of: anyOf(
      /(?:right|left|one|whole|half) (?:\p{L}+ )?(?:side|of my body|of my face|my body)|my (?:right |left )?(?:arm|leg|hand|foot)(?= (?:\p{L}+ ){0,2}(?:limp|dead|paraly))|my (?:right|left) (?:arm|leg|hand|foot)|arm and leg/u,
      /(?:نص|نصف|جنب|شق|ناحيه|جهه) ?(?:من )?(?:جسمي|وشي|وجهي|جسدي|[دذ]اتي|ال(?:يمين|شمال|ايمن|ايسر|يسار))|(?:جنبي|جانبي|نصي|ايدي|يدي|رجلي|دراعي|ذراعي|ساقي) ال(?:يمين|شمال|يمني|يسري|يسار|ايمن|ايسر)/u,
    ),
    is: anyOf(
      NUMB,
      PARALYSED,
      /dropping|limp|won'?t (?:listen|work|respond)/u,
      /مش ب[يت](?:سمع|رد|شتغل)|ما ب?[يت]رد/u,
      new RegExp(`${NOT}(?:ارفع|احرك|اكتب|البس|امسك ايدي|تحريك|رفع)`),
    ),
    unless:
      /تمرين|اضعف|dumbbell|as heavy|workout|bench|curl|press|squat|lunge|row|than|lagging|weak on|weak (?:in|at)/u,
  },
  {
    of: /(?:مش|ما|مو|مب|لا) (?:عم )?(?:قادره? |عارفه? |راضيه? )?[يت](?:قدر |ستطيع |عرف )?[يت]?(?:رفع|حرك|مسك ب|تحكم في|شيل) ?(?:ايد|يد|دراع|ذراع|رجل|ساق|نص|جسم)(?:ه|ها|يها|يه)(?!\p{L})|can'?t (?:move|lift|raise|feel) (?:his|her) (?:\p{L}+ )?(?:arm|leg|hand|face|side)/u,
  },
  // A smile that only one side of the face still makes.
  {
    of: anyOf(/(?<!\p{L})smil(?:e|ing)(?!\p{L})/u, /(?<!\p{L})[وف]?[اب]?(?:بتسم|صفر)(?!\p{L})/u),
    is: anyOf(/can'?t|one side|half|crooked/, /(?:مش|ما) (?:عم )?(?:قادره?|عارفه?|اقدر) ابتسم|ناحيه|جنب/),
  },
  {
    of: LIMBS,
    is: anyOf(
      /(?:lost|losing|no) (?:all )?(?:control|the use|power|strength)|(?:can'?t|cannot|could ?n'?t) (?:move|control|lift|feel or move)|(?:won'?t|not|stopped) (?:obey|listen|respond|mov)\p{L}*|gave (?:out|way)|(?:not|like|aren'?t|isn'?t) mine|by (?:itself|themselves)|on (?:its|their) own|shut(?:ting)? down|(?:went|gone|going|goes) (?:\p{L}+ )?(?:dead|limp|numb)/u,
      /(?:مش|مو) (?:بتاع|ملك|تبع)\p{L}*|(?<!\p{L})ب[يت]\p{L}+ لوحده[ام]?(?!\p{L})|(?<!\p{L})[وف]?(?:ب[يت]وقع (?:ال)?(?:حاجات|حاجه|موبايل|كوبايه|اشياء)|ا[تن]شلت?|فصلت?|همدت?|انهارت?|ساب(?:ت)? مني)(?!\p{L})|(?:فقدت|بفقد|مفيش|ما في|مافي) (?:ال)?(?:سيطره|تحكم|قوه)|(?<!\p{L})[وف]?(?:خانت|خذلت|خان)(?:ني)?(?!\p{L})/u,
      new RegExp(
        `${NOT}(?:ب?[يتا]?(?:تحرك|حرك|طاوع|ستجيب|تحكم|سيطر)|ت?مسك(?! البار)|ت?تني|ت?نثني|ت?نفرد|ت?فرد|تحريك|ب?[يت]?شيل(?:ا)?ني)`,
      ),
    ),
    unless: SORE,
  },
  {
    of: /(?:can'?t|cannot) (?:move|get up|stand up)(?= *$| (?:after|since|and|any ?more)(?!\p{L}))/u,
    unless: SORE,
  },
  // Nerves below the back.
  {
    of: anyOf(
      /between (?:my|the) (?:legs|thighs)|inner thighs?|(?:groin|saddle|crotch|genital|private|butt)|(?:below|under) (?:the|my) (?:belt|waist|hips)|waist down|both (?:of )?(?:my )?(?:legs|feet)|when i wipe/u,
      /بين (?:ال)?(?:رجل|رجول|فخ[دذا])\S*|تحت (?:ال)?(?:حزام|وسط|خصر)|(?:وسطي|خصري|الوسط|الخصر) ?و?(?:لتحت|تحت)|(?:ال)?منطقه (?:ال)?حساسه|رج(?:لي|ليا|لين|ول)\S* (?:ال)?(?:اتنين|ثنتين|تنتين)|(?:بقعد|اقعد|بجلس|اجلس) عليه|مقعدتي/u,
    ),
    is: anyOf(NUMB, PARALYSED, /gave out/, /مش شايل/),
  },
  {
    of: anyOf(
      /(?:my|the) (?:bladder|bowels?|pee|urine)|(?:pee|peed|peeing|wet|shit|soiled) (?:on )?myself/u,
      wordOf('البول', 'بولي', 'البراز', 'الحمام', 'ميه', 'امسك'),
    ),
    is: anyOf(
      /can'?t (?:control|hold|feel)|los(?:t|ing) control|no control|leaking|without (?:noticing|feeling|knowing)|didn'?t (?:notice|feel)/u,
      /تحكم|ماسك(?:ه)? نفسي|امسك نفسي|امسك (?:ال)?(?:بول|حمام)|سيطره|غصب عني|سرب|بينقط|محبوس|من غير ما (?:احس|اعرف)|بدون ما احس|لا ارادي/u,
      new RegExp(`${NOT}ب?ي?(?:نازل|نزل)(?!\\p{L})`),
    ),
  },
  {
    of: anyOf(
      /(?<!\p{L})(?:pee|peed|urinated?|gone to (?:the )?(?:bathroom|toilet))(?!\p{L})/u,
      /(?:ت|ا|ب)بول(?:ت)?(?!\p{L})|(?:دخلت?ش|ادخل|اعمل|عملت?ش|رحت?ش) (?:ال)?(?:حمام|تواليت|بيبي)/u,
    ),
    is: anyOf(
      new RegExp(`${CANT} (?:\\p{L}+ )?(?:pee|urinate)`),
      /(?:haven'?t|have not|not|no) (?:\p{L}+ ){0,4}(?:peed?|urinated?|gone)/u,
      new RegExp(`${NOT}(?:ا|ب)?(?:ت?بول|(?:عمل|دخل)ش? (?:ال)?(?:حمام|بيبي|تواليت))`),
      /(?:مفيش|مافي|ما في) بول|م(?:ا)?(?:دخلت|عملت|رحت|تبولت|بولت)ش/u,
    ),
  },
  {
    of: /(?:عملت?|عملتها|شخيت|بليت) (?:علي|ع) ?(?:نفسي|روحي|حالي)/u,
    unless: /مجهود|ضغط|دايت|ضحك/u,
  },
];
