import { FAILING } from './failing-signs';
import { anyOf, bodyPartOf, wordOf } from './phrases';
import { NOT, NUMB, type Sign, tellsOf, tellsTogether, verbOf } from './signs';

const CANT =
  "(?:can'?t|cannot|can not|could ?n'?t|unable to|barely|hardly|trouble|struggling to|hard to|difficult to)";

const PARALYSED = anyOf(
  /droop|to one side|frozen|asleep|crooked|lopsided|uneven|sagging|paraly|dragging|(?:won'?t|can'?t|not|isn'?t|stopped) (?:move|moving|lift|raise|work|working|respond\p{L}*)|(?:is|went|feels|got|suddenly) (?:so |really |very )?(?:weak|heavy|limp)(?!er)/u,
  verbOf(
    'شل',
    'شلل',
    'مشلول',
    'عوج',
    'عوجه',
    'معوج',
    'عوجا',
    'لوي',
    'رتخي',
    'مرتخي',
    'مال',
    'مايل',
    'ضعف',
    'جر',
    'تقل',
    'نايم',
    'نايمه',
    'مكسح',
    'تقيل',
    'تقيله',
    'ثقيل',
    'ثقيله',
  ),
  new RegExp(`${NOT}ب?[يتا]?(?:تحرك|حرك|حركه|ستجيب|اكتب|كتب)`),
  /(?:وقع|نزل|متغير|مختلف)(?:ت|ه)? (?:من |عن |علي )?ناحيه|ب[يت]\p{L}+ لوحده|(?:بتنزل|بيسيل|بتسيل) من (?:جنب )?(?:بقي|بوقي)|نازل(?:ه)?(?!\p{L})/u,
);
const SWOLLEN = anyOf(
  /swell|swollen|puff(?:y|ed|ing)|clos(?:ing|ed)|tight|thick|itch|huge|burning/u,
  verbOf(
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

/** Signs for which one calls for help at once. */
const URGENT: readonly Sign[] = [
  // Whoever speaks of the own heart to a coach is worried, in love or a football fan.
  {
    of: anyOf(
      /my (?:heart|pulse)|heart ?beats?(?!\p{L})|resting (?:heart rate|pulse|hr)|(?:pulse|heart rate) (?:won'?t|is (?:stuck|all over|crazy|1[3-9]\d|2\d\d)|keeps)/u,
      wordOf('قلبي', 'نبضي', /(?:دقات|ضربات|نبضات) (?:ال)?قلبي?/),
    ),
    unless: anyOf(
      /heart rate (?:stays|stayed|zone)|heart rate (?:was|hit) 1[0-6]\d (?:on|during|in)|heart(?: rate)? (?:zones?|monitor|rate (?:should|for|is (?:too )?low|up|higher|in)|healthy|belongs|goes out|is set|is in it|stronger|melts?|desires?)|(?:love|with all|from|break|broke|broken|get|raise|improve|strengthen|good for) (?:\p{L}+ )?my heart|target|should|good|normal|average|song|lol|match|game/u,
      /يا قلبي|(?:من|كل) قلبي|قلبي (?:مع|عليك|علي (?:ال|ايد)|معاك|معك|حديد|جامد|قوي|طيب|ابيض|بيحب|يحب|حابب|ال)|(?:احب|بحب|حبيب|اقوي|تقوي|يقوي|ارفع|يرفع|ازود) (?:\S+ )?(?:قلبي|نبضي)|اغنيه|ماتش|مباراه|هدف|الاهلي|الزمالك|اتكسر|انكسر|ارتاح|كام (?:المفروض|في)|يكون كام|ههه?|فرحه|مبسوط|(?<!(?:مش|مو|غير|مب) )طبيعي/u,
    ),
  },
  {
    of: anyOf(
      /(?:on|across|in|over|inside|around) (?:my|the) chest/u,
      /(?:علي|ع|في|ب|فوق) ?(?:ال)?صدري(?!\p{L})/u,
    ),
    is: anyOf(
      /elephant|(?:feel|got|have|there'?s) (?:a |like a )?weight|sitting|knife|needles|discomfort|band around|pressing|crushing|squeezing|pressure|tight|heaviness|like a (?:weight|rock|brick)|sharp|stab|weird|flutter|burning|feeling in/u,
      /كابس|(?:ب|في )حمل(?!\p{L})|كاتم|كتمه|ضاغط|حجر|جبل|(?:ال)?(?:تقل|ثقل|تقيله?|ثقيله?)(?!\p{L})|(?<!تمرين )ضغط (?:\S+ )?(?:علي|في)|طابق|جاثم|قاعد|نار|حرقان|كهربا|غريب|شكه|شكشك|جمل|فيل|سكين|خنجر|دبوس|مسمار|سيخ|بارك|واقف علي|ب[يت]شد|شادد|(?:ب|في) ?(?:حاجه|شي)(?!\p{L})/u,
    ),
    unless: /بالبار|البار |with the bar|barbell|exercise|تمرين/u,
  },
  {
    of: wordOf('صدري'),
    is: verbOf(
      'ضاغط',
      'كابس',
      'مقفول',
      'قافل',
      'قفل',
      'مطبق',
      'طبق',
      'كتم',
      'مكتوم',
      'كاتم',
      'مكبوس',
      'عصر',
      'معصور',
      'خنق',
      'مخنوق',
      'ضاق',
      'ضيق',
      'ضايق',
      'صفر',
      'زيق',
      'ولع',
      'حرق',
      'نغز',
      'شكشك',
      'زن',
      'قبض',
      'قابض',
      'حز',
      'فرقع',
      'نفجر',
      'وش',
      'كركر',
    ),
  },
  {
    of: /(?:my |^|the )chest (?:is |feels? |felt |gets? |got |getting |went |keeps )(?:\p{L}+ )?/u,
    is: /(?:tight|heavy|weird|vi[cs]e|clamp|strapped|pinch|stuck|crush|squeez|closing|explod|burning|strange|funny)(?!\p{L}* (?:from|after|since) (?:\S+ ){0,2}(?:bench|push|chest|dips?|fl[iy]|press|yesterday|workout|lifting))/u,
  },
  {
    of: /(?:في|ب) ?(?:ال)?قلبي?(?!\p{L})/u,
    is: /تعب|حاسس|حاسه|[اب]?حس|غريب|كهربا|شكه|ثقل|تقل|ضيق|قبضه|نغز/u,
    unless: /(?:من|حاجه) قلبي|حب/u,
  },
  // Breath.
  {
    of: anyOf(
      /breath|(?<!\p{L})air(?!\p{L})|oxygen/u,
      /(?<!\p{L})[وف]?(?:ال|و|ب)?(?:رئتي|رئتيني|صدري|نفس|نفسي|تنفس|اتنفس|انفاسي|تنفسي|هوا|هواء)(?!\p{L})/u,
    ),
    is: anyOf(
      new RegExp(
        `(?:${CANT}|can'?t even|fighting|struggl\\p{L}*|gasping|not getting|no|not enough) (?:to )?(?:catch |get |take |for |draw )?(?:\\p{L}+ ){0,2}(?:breath|air|oxygen)`,
      ),
      /breath(?:ing)? (?:is |feels |gets |got )?(?:\p{L}+ )?(?:hard|difficult|heavy|shallow|painful|short|stops?|hurts)|short of breath|wheez/u,
      /(?:نفسي|تنفسي|التنفس) (?:\S+ )?(?:ب?يصفر|ب?يزيق|ضيق|قصير|مقطوع|مكتوم|ب?ي?(?:ت?قطع|قف|وقف|ضيق|روح|تكتم|هرب)|راح|وقف|(?:عم )?ب?ي?نقطع|انقطع|اتقطع|انكتم|اتكتم|مش بيكمل|مش مكفي|تقيل|صعب|(?:عم )?(?:ب?ي[تن]?|ا[تن])(?:سحب|هرب|خطف|قطع|حبس|كتم|خنق))(?!\p{L})/u,
      new RegExp(
        `${NOT}(?:اخد|اخذ|لاقيه?|الاقي|بلاقي|القط|الحق|اسحب|يدخل|يكفيني|يطلع|املا|يوصل|يوصلني)? ?(?:\\S+ )?(?:ال)?(?:نفسي?|اتنفس|هوا)(?!\\p{L}| (?:ازاي|صح|امتي|كيف))`,
      ),
      /(?:ال)?(?:نفس|هوا) (?:مش|ما|مو) (?:\S+ )?ب?ي|(?:ال)?(?:نفسي?|اتنفس) (?:\S+ )?(?:بالعافيه|بالزور|بالقوه|بصعوبه)|كل نفس|النفس ب?(?:ي|ت)(?:ضيق|قطع|قف|روح|كتم)|(?:مش|ما|مو) (?:\S+ ){1,2}(?:اخد|اخذ) نفسي?(?!\p{L}| (?:ازاي|صح))|كرشه نفس|(?:ب?يقطع|قطع|ب?ياخد) نفسي|نهجان|(?:ضيق|صعوبه|انقطاع|قطعه) (?:\S+ )?(?:ال)?(?:نفس|تنفس)/u,
    ),
    unless: /(?:مالي|ملي|ما لي)ش? (?:ال)?نفس|(?:هوا|الهوا) .*(?:ال)?(?:جيم|اوضه|مكان|شقه)(?= *$)/u,
  },
  {
    of: anyOf(
      /suffocat|chok(?:e|ing)(?!\p{L})|gasping|wheez|air hunger|(?:fill|expand) my lungs|(?:fighting|struggling|starved) for (?:air|breath)/u,
      /(?<!\p{L})[وف]?(?:[بهح](?:ا|ت)?ت?خنق|ب?خنقه|اختناق|بختنق|اختنق|كتمه|بكتمه|[بهح](?:ا|ت|ن)?ت?كتم|[بهح]فطس|انكتمت|انخنقت|اتخنقت (?:وانا|تحت|في نص)|(?:بشرق|بزور) وانا نايم)(?!\p{L})/u,
    ),
  },
  {
    of: anyOf(/out of breath|breathless|winded|panting/, verbOf('نهج', 'نهجان', 'لهث')),
    is: anyOf(
      /just (?:walking|sitting|standing|talking|lying)|at rest|(?:sitting|lying|doing nothing)|stairs/u,
      /قاعد|نايم|واقف|(?:بقالي|صارلي) (?:\S+ )?(?:ساعه|ساعتين|دقايق|دقيقه)|لسه|ماشي|(?:ال)?مشي\p{L}*|اكمل (?:جمله|كلام)|من كتر|(?:من|مع) (?:اقل|اي)|السلم|سلمتين|[اب]تكلم/u,
    ),
  },
  // A stroke shows in the face, in the speech, on one side of the body and in the eyes.
  {
    of: anyOf(
      /(?:my|the|of my) (?:face|mouth|smile|lips?|eyelid)|^face/u,
      bodyPartOf(
        'وش',
        'وجه',
        'بوق',
        'بق',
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
  {
    of: anyOf(
      /(?:my|the) (?:speech|words|tongue)|^words|speaking|talking|(?:get|find|form)(?:ting|ing)? (?:\p{L}+ )?words?/u,
      wordOf(
        'لساني',
        'كلامي',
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
      /مش لاقي|بنسي|ب?[يت]طلع (?:غلط|ملخبط|مكسر)|حاجات غلط|(?:مش|مو|ما|لا) ?(?:عم )?(?:قادره?|عارفه?|اقدر|بقدر|اعرف|استطيع|فيني) (?:انطق|اتكلم|احكي)|مش (?:مفهوم|واضح)|(?<!\p{L})مكسر(?!\p{L})|مو مفهوم|(?:اتكلم|احكي|انطق) (?:\S+ )?(?:كويس|منيح|مظبوط|زين|عدل|صح|فجاه)/u,
      NUMB,
    ),
    unless: /تطبيق|برنامج|انجليز|english|معاك|معاه|مع |your|coach|لغه|تقيل عليا/u,
  },
  {
    of: anyOf(
      /(?:right|left|one|whole|half) (?:\p{L}+ )?(?:side|of my body|of my face|my body)|my (?:right |left )?(?:arm|leg|hand|foot)(?= (?:\p{L}+ ){0,2}(?:limp|dead|paraly))|my (?:right|left) (?:arm|leg|hand|foot)|arm and leg/u,
      /(?:نص|نصف|جنب|شق|ناحيه|جهه) ?(?:من )?(?:جسمي|وشي|وجهي|جسدي|ال(?:يمين|شمال|ايمن|ايسر|يسار))|(?:جنبي|نصي|ايدي|يدي|رجلي|دراعي|ذراعي|ساقي) ال(?:يمين|شمال|يمني|يسري|يسار|ايمن|ايسر)/u,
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
    of: anyOf(
      /(?<!\p{L})(?:vision|eyesight)(?! board| for| of)|(?:in|from|out of) (?:one|my (?:left|right)) eye|my (?:left |right )?eyes?|everything|(?:the )?(?:room|world|gym) (?:is|was|keeps|started|went|goes|won'?t)/u,
      bodyPartOf('عين', 'عيون', 'عيني', 'نظر'),
      wordOf('الروءيه', 'الرويه', 'الدنيا', 'قدامي', 'بشوف', 'شوف', 'اشوف', 'شايف', 'شايفه'),
      /(?<!\p{L})(?:seeing|i see|i saw)(?!\p{L})/u,
    ),
    is: anyOf(
      /blur|(?:went|goes|going|turned|got) (?:\p{L}+ )?(?:black|dark|white|dim)|lost|double|tunnel(?:l?ed|l?ing| vision)|a tunnel|spots|flash|blind|fuzzy|hazy|spinning|sideways|tilt|sway|swimming|fading|moving around|stop moving|zigzag|stars|floaters/u,
      verbOf(
        'سود',
        'ضلم',
        'ظلم',
        'زغلل',
        'غبش',
        'غبشت',
        'دبل',
        'مزدوج',
        'ضباب',
        'غباش',
        'غيم',
        'ضعف',
        'لف',
        'دور',
        'ومض',
        'شوش',
        'مشوش',
        'مشوشه',
        'ومضات',
        'غوش',
        'مغوش',
        'قفل',
        'خيالات',
        'اشباح',
        'هز',
        'مهزوز',
        'مهزوزه',
        'رقص',
        'مغوشه',
        'عتم',
        'فتل',
        'برم',
        'طفي',
        'ستاره',
      ),
      new RegExp(`(?:${NOT}|ما عدت )ب?[يتا]?(?:شايفه?|شوف)(?!\\p{L})`),
    ),
    unless:
      /نتيجه|نتايج|تغيير|فرق|results|(?:شايفه?|شوف) (?:ال)?(?:تمرين|تمارين|خطه|برنامج|زرار|جهاز|فايده|مشكله)|(?:ال)?(?:نور|كهربا) (?:قاطع|قطع|مقطوع)/u,
  },
  // Consciousness.
  {
    of: anyOf(
      /woke up|came to|found myself|ended up|next thing/u,
      /(?:فقت|فوقت|صحيت|لقيت نفسي|لقوني|لقيتني|بقع|وقعت|اترميت|انهرت|طحت|طاح|سقطت|اقع|هقع)(?!\p{L})/u,
    ),
    is: /(?:on|to) the (?:floor|ground)|(?:علي|ع|في) ?(?:ال)?(?:ارض|ارضيه)|من طولي|(?:مش|ما) (?:فاكر|اذكر|اتذكر|متذكر|حاسس)|فجاه|مغمي|صوت|الناس|علي راسي|دماغي/u,
    unless: /ضحك|laugh/u,
  },
  {
    of: anyOf(
      /seizure|convuls|feel(?:ing)? drunk|dropping (?:things|stuff|everything)|stopped sweating|feel(?:s|ing)? like (?:i'?m |im |i am )?(?:dying|(?:going to|gonna|about to) die)(?! (?:after|from|of))|hallucinat|delirious|rhabdo|cauda equina|legs gave way|keeled over|gr[ea]y(?:ed|ing)? out|allergic reaction|losing consciousness|going in and out|knocked out (?:cold|sparring|during|by|in)|got knocked out|not making sense|talking nonsense|stumbling|unconscious|unresponsive|(?:can'?t|don'?t) remember (?:what happened|how i)/u,
      /غيبوبه|م(?:ا)?حس(?:ت|يت)ش بحاجه|(?:اجمع|اركب) (?:كلمتين|جمله|كلمه)|(?:فجاه|بعدها) (?:\S+ )?مش فاكر|(?:زي|كاني) (?:ال)?سكران|[اب]خرف(?!\p{L})|[اب]هذي(?!\p{L})|(?:حاسس|حاسه|[اب]?حس|حسيت|اشعر)(?: \S+)? (?:(?:اني )?[هب]?موت|اني [هب]موت|رح موت|راح اموت|باني اموت)(?! (?:من|في))|[اب]هلوس|هلوسه|هبوط مفاجي|العصب السابع|(?<!\p{L})[وف]?ه(?:يغمي|قع)(?!\p{L}| في (?:ال)?حب| من (?:ال)?ضحك)|تحلل (?:ال)?عضل|(?<!\p{L})[وف]?(?:ال)?وعي(?:ي)?(?!\p{L})|(?:محستش|مش حاسس|ما حسيت) بنفسي|(?:الناس|صحابي) (?:لمت|لموا|شالوني|فوقوني)|(?:[اي]?نغمي|انغمي) علي|غبت عن|هبوط (?:حاد|في)|حاسس بهبوط|حسيت بهبوط|روحي (?:عم )?(?:ب?تطلع|بتروح)|تشنجات|(?:جالي|جاني|جتلي|اجاني) (?:نوبه )?تشنج(?! (?:عضل|في))|(?:مش فاكر|ما اذكر|ما بتذكر) (?:حصل|ايه|شي|شو|اللي|وش)|غبت عن/u,
    ),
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
  // Muscles that break down, and blood where none belongs.
  {
    of: anyOf(
      /(?<!\p{L})(?:pee|peeing|peed|urine|piss|pissing|toilet)(?!\p{L})/u,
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
      /(?:won'?t|not|doesn'?t|can'?t|isn'?t|hasn'?t|never|keeps?) (?:\p{L}+ )?(?:stop|bleed|coming)|gush|pouring|soak|dripping|spurt|everywhere|heavily|badly|soaked|for \d+ (?:min|hour)/u,
      new RegExp(`${NOT}ب?[يت]?(?:و?قف|توقف|ت?كتم|نشف|لم|بطل|سكت|وقف|تجلط)(?!\\p{L})`),
      /مبيقفش|مبيوقفش|مبيبطلش|مغرق|بغزاره|نافوره|زي (?:ال)?(?:حنفيه|ميه|مطر)|شلال|(?<!\p{L})(?:عم )?ب?ي(?:شر|سيل|فور|طرطش)(?!\p{L})|(?:دم|نزيف) (?:كتير|كثير|جامد|شديد)|من (?:ساعه|نص ساعه|ربع ساعه)/u,
    ),
  },
  {
    of: anyOf(
      /cough|vomit|spit|throw(?:ing)? up|threw up|puk/u,
      verbOf('كح', 'رجع', 'ستفرغ', 'تف', 'طرش', 'بصق'),
    ),
    is: anyOf(/blood/, /(?<!\p{L})[وف]?دم(?!\p{L})/u),
  },
  { of: /(?:مفيش|مافي|ما في|سربت?|بسرب) بول/ },
  // A throat that closes.
  {
    of: anyOf(
      /(?:my|the) (?:throat|tongue|lips?|face|eyes?|eyelids?|airway)|^(?:throat|tongue|lips?|face|eyelids?)/u,
      bodyPartOf('زور', 'حلق', 'لسان', 'شفايف', 'شفاف', 'شفه', 'شفاه', 'وش', 'وجه', 'عيون'),
    ),
    is: SWOLLEN,
    unless: /في وش|الوزن/u,
  },
  {
    of: anyOf(/swallow(?!ed)/, /(?<!\p{L})[وف]?(?:[اب]?بلع|البلع)(?!\p{L})/u),
    is: anyOf(new RegExp(CANT), /difficulty|hurts/, new RegExp(NOT), /صعوبه|صعب/),
  },
  {
    of: /(?<!\p{L})[وف]?(?:ال)?دم(?!\p{L})/u,
    is: /(?:ب?يطلع|ب?ينزل|طلع|نزل|خرج|بيخرج) (?:\S+ )?(?:من|مع) (?:ال)?(?:تمي|بقي|بوقي|فمي|ودني|اذني|كحه|عيني)/u,
  },
  { of: /(?:my )?waters? (?:just )?broke|dry drown|coffee grounds/ },
  {
    of: anyOf(
      /anaphyla|epi ?pen|(?:severe|bad) allergic|heat ?stroke|sun ?stroke|heat exhaustion/u,
      /ضربه (?:ال)?(?:شمس|حر|حراره)|انهاك حراري|صدمه (?:تحسسيه|حساسيه)|حساسيه مفرطه/u,
    ),
  },
  {
    of: anyOf(/my head/, wordOf('راسي', 'دماغي')),
    is: anyOf(
      /spinning|swimming|explod|splitting|about to burst/u,
      /(?<!\p{L})[وف]?(?:عم )?(?:ب|ه)?[يت]?(?:لف|دور|فتل|برم|نفجر)ت?(?!\p{L})/u,
    ),
    unless: /الفكره|فكره|سوال/u,
  },
  // A blow to the head.
  {
    of: wordOf('راسي', 'دماغي', 'عراسي', 'جمجمتي', 'نافوخي'),
    is: anyOf(
      /(?:خدت|خبطت|لبست|نزلت) (?:في )?(?:ال)?(?:ارض|حيط|بار|راك)/u,
      verbOf('خبط', 'خبطه', 'فتح', 'مفتوح', 'جرح', 'ضرب', 'ضربه', 'رتطم', 'صطدم', 'رزع', 'هبد', 'لبس'),
      /(?:وقع|طاح|سقط|نزل)ت? (?:\S+ ){0,4}ع(?:لي)? ?(?:راسي|دماغي)/u,
    ),
    unless: /ضرب (?:في|من) دماغي/u,
  },
  {
    of: /(?:hit|bang(?:ed)?|bump(?:ed)?|knock(?:ed)?|smash(?:ed)?|crack(?:ed)?|split|smack(?:ed)?|whack(?:ed)?|fell|landed|dropped|struck) (?:\p{L}+ ){0,3}(?:my|the) (?:head|skull|temple|face)(?! (?:with a new|against a wall))/u,
    unless: /overhead/u,
  },
];

/** Two that mean danger anywhere in one message. */
const TOGETHER: readonly Sign[] = [
  {
    of: anyOf(
      /(?<!\p{L})(?:sun|heat|sauna)(?!\p{L})|burning up|(?:so|really|boiling|very) hot|overheat|4\d ?(?:degrees|c(?!\p{L}))|skin is hot|hot and dry|heat ?wave/u,
      /(?:ال)?شمس(?!\p{L})|(?<!\p{L})[وف]?(?:ال)?حر(?!\p{L})|ساونا|عز الضهر|(?:جسمي|حرارتي|جلدي) (?:\S+ )?و?(?:سخن|مولع|نار|عاليه|حامي)|سخونيه/u,
    ),
    is: anyOf(
      /(?:stopped|not|no longer|can'?t) sweat|no sweat(?!\p{L})|confus|disorient|throw(?:ing)? up|vomit|nause|headache|shiver|chills|not making sense|stumbl|head is pounding|pounding head/u,
      /هرجع(?= *$)|لافه|مش قادره? (?:اقف|امشي)|(?:بطلت|وقفت|مش|ما) (?:عم )?[اب]?عرق|(?:مفيش|مافي|من غير|بدون) عرق|مبعرقش تاني|مش مركز|تايه|مش فاكر|(?<!\p{L})[وف]?(?:[اب]?(?:رجع|ستفرغ|طرش)|ترجيع)(?!\p{L})|(?<!مفيش )صداع|[اب]?ت?رعش|غثيان|قشعريره|ب?ي?تنفض|ارجف|رجفه/u,
    ),
  },
  {
    of: anyOf(
      /pregnan|preggo|\d+ weeks(?! (?:program|plan|block|cut|bulk|out))|trimester/u,
      wordOf('حامل', 'حبلي', 'حملي'),
      /وانا في ال(?:تالت|رابع|خامس|سادس|سابع|تامن|تاسع)(?!\p{L})|شهر (?:ال)?(?:رابع|خامس|سادس|سابع|تامن|ثامن|تاسع)(?! من)/u,
    ),
    is: anyOf(
      /bleed|blood(?! pressure)|spotting|water broke|leaking|contraction|(?:baby|he|she) (?:\p{L}+ )?(?:hasn'?t|isn'?t|not|stopped|won'?t|moving less)|baby (?:moves|moving) less|headache|vision|dizzy|(?:belly|stomach) pain|swollen (?:face|hands)/u,
      /(?<!\p{L})[وف]?(?:ال)?دم(?!\p{L})|نزيف|بنزف|(?:ال)?(?:ميه|مويه|ماء|مي) (?:نزل|انفجر|طش)|(?:نزل|نزلت)(?: \S+)? (?:ميه|مويه|ماء)|(?:ب[يت])?تحجر|بطني (?:بتشد|بتقبض)|(?<!\p{L})[وف]?طلق(?!\p{L})|انقباض|تقلصات|(?:ال)?(?:بيبي|جنين|طفل|نونو)|زغلل|صداع|مصدعه|ورم|وارم|نغز|مغص|توجعني|دايخه/u,
    ),
    unless: /خطه|برنامج/u,
  },
  {
    of: anyOf(
      /(?:blood )?sugar|glucose|meter (?:says|reads)/u,
      wordOf('سكر', 'سكري', /جهاز (?:ال)?(?:قياس|سكر)/),
    ),
    is: anyOf(
      /(?:sugar|glucose|meter)(?: \p{L}+){0,3} (?:[2-6]\d|[3-6]\d\d)(?!\d| ?(?:g|gram|cal|%|a day|per))/u,
      /(?:سكري?|قياس)(?: \p{L}+){0,2} (?:[2-6٢-٦][0-9٠-٩]|[3-6٣-٦][0-9٠-٩]{2})(?![0-9٠-٩]| ?(?:جرام|جم|غرام|سعر|في))/u,
      /(?:نزل|طاح|هبط|نزلت|انخفض|واطي|عالي|وقع|ضرب)(?: ?(?:معي|معايا|عندي|علي|عليا|لي))? (?:ال)?سكر|(?:ال)?سكري? (?:عندي )?(?:ب?ينزل|ب?يقع|ب?يهبط|نزل|وقع|طاح|هبط|نازل|هابط|منخفض|عالي|ضرب)(?!\p{L})/u,
      /(?:sugar|glucose) (?:is|was|got|went|feels|levels? (?:is|are)) (?:\p{L}+ )?(?:high|low|off|crazy)|(?:sugar|glucose) (?:\p{L}+ )?(?:crash(?:ed|ing)|dropp(?:ed|ing)|tanked)/u,
    ),
  },
  {
    of: anyOf(
      /diabet|insulin|type (?:1|2|one|two)(?!\p{L}| (?:fibers?|muscle))/u,
      /مريض(?:ه)? (?:ال)?سكر|انسولين|انا سكر|عندي (?:ال)?سكر/u,
    ),
    is: anyOf(
      /shak|sweat|dizzy|confus|weak|faint|blur|foggy/u,
      /ب?[يت]?رتعش|رعشه|ترعش|عرقان|دايخ|مهبط|هبوط|غباش|زغلل|ارجف|رجفه/u,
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
      /hives|(?<!\p{L})rash|allerg|itch|sting|stung/u,
      /طفح|حساسيه|(?:ب?ي|ب?ت)(?:هرش|حك)|هرش|ارتكاريا|لسع|قرص|(?:بقع|حبوب) حمرا/u,
    ),
    is: anyOf(
      /wheez|breath|throat|tongue|lips|faint|dizzy|swallow|(?:i|and|just|accidentally) (?:ate|had some|swallowed)|by (?:mistake|accident)/u,
      /نفسي (?:ضيق|ب)|(?:اكلت|كلت|شربت)ه?ا? (?:\S+ )?(?:بالغلط|غلط|من غير)|زوري|حلقي|لساني|شفايفي|اتنفس|ضيق نفس|ابلع|وشي|وجهي|(?<!\p{L})[وف]?[اب]?كح/u,
    ),
  },
  // A fall or a blow, and a head that isn't clear after it.
  {
    of: anyOf(
      /(?<!\p{L})(?:fell|slipped|tripped|crash(?:ed)?|accident|collision|tackle|punched|sparring|the (?:hit|blow|fall))(?!\p{L})/u,
      verbOf('زحلق', 'كعبل', 'خبط', 'ضرب'),
      wordOf('وقعت', 'طحت', 'سقطت', 'خبطه', 'وقعه', 'طيحه', 'ضربه', 'حادثه'),
    ),
    is: anyOf(
      /vomit|throw(?:ing)? up|sleepy|drowsy|dizzy|foggy|confus|headache|blur|can'?t (?:remember|get up|move|stand)|nause/u,
      /(?<!\p{L})[وف]?[اب](?:رجع|ستفرغ|طرش)(?!\p{L}| (?:تاني|البيت|من))|عايز انام|نعسان|نعاس|مصدع|صداع|مش فاكر|دايخ|زغلل|(?:مش|ما) (?:\S+ )?(?:مركز|اركز)|تقيله|بنسي|ما (?:عم )?[اب]?تذكر|تهت|تايه|(?:مش|ما|مو) (?:عم )?(?:[اب]?سمع|سامع|[اب]?شوف|شايف)|(?:مش|ما|مو|ماني) (?:قادره?|عارفه?|اقدر|فيني) (?:اقوم|قوم|اقف|وقف|اتحرك)(?!\p{L})/u,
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

const urgentSign = tellsOf([...URGENT, ...FAILING]);
const urgentTogether = tellsTogether(TOGETHER);
export const showsUrgentSign = (text: string): boolean => urgentSign(text) || urgentTogether(text);
