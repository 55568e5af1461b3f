/*
 * Gathers the wording, English and Arabic, in which somebody tells of trouble with the heart,
 * chest or breath, as data for a matcher to run over a message. A phrase that is telling by itself
 * stands alone in `of`; a vague subject such as "صدري" gets an `is` for what is said about it, and
 * some entries an `unless` for talk of barbells, bosses or running. Lookaheads do the same work
 * inside a pattern: "my chest feels tight" fits, "my chest feels tight from bench" doesn't.
 * Patterns expect lower case, plain alef, and final ه and ي for ة and ى, so new words must be
 * spelt that way.
 */
import { anyOf, wordOf } from '../phrases';
import { HAS_NO_BREATH } from './in-dialects';
import { CANT, NOT, type Sign, verbOf } from './signs';

/**
 * Needs a word of feeling or likeness before the drowning, so a bare "i'm drowning" doesn't fit
 * here. "حاسس اني بغرق" is read as "حاسس ", the optional "اني ", then ب and "غرق"; "يغرق", said of
 * somebody else, has neither that opening nor that prefix. The lookaheads drop the figure of
 * speech: "feels like i'm drowning" fits, "feels like i'm drowning in work" doesn't. The entry in
 * the list below that uses this pattern has no `is` or `unless`, so these lookaheads are its whole
 * guard. It is exported too, so loosening it also changes the result for whoever imports it.
 */
export const FEELS_DROWNING =
  /(?:حاسس|حاسه|[اب]?حس|كاني) (?:اني )?[اب]غرق(?! في)|(?:feels? like|like) (?:i'?m |im )?drowning(?! in)/u;

/** The heart, the chest and the breath. */
export const HEART_AND_BREATH: readonly Sign[] = [
  { of: HAS_NO_BREATH },
  // Said outright.
  {
    of: anyOf(
      /heart attack(?! (?:(?:\p{L}+ )?\S+ (?:years?|months?) ago|last year|(?:back )?in (?:19|20)\d\d)(?![^\n]*(?:now|again|pain|hurt|back|today)))|chestpain|having a stroke|(?:clutch|grabb|hold)ing (?:his|her|my|their) chest/u,
      /(?:ماسكه?|[بي]مسك|حاط(?:ط|ه)? (?:ايد|يد)(?:ه|ها|ي) علي) (?:علي )?(?:صدر|قلب)(?:ه|ها|ي)(?!\p{L}| (?:ال)?(?:علوي|سفلي))/u,
      /cold sweats?|عرق(?:ان|ي|انه|ه)? (?:ساقع|بارد|ساقعه)/,
      /left arm (?:is |feels |went |goes |got )?(?:numb|tingl|hurts|ach)|(?:pain|numb\p{L}*|tingling) (?:in|down) (?:my |the )?left arm/u,
      /(?:الم|وجع|تنميل) (?:\S+ )?(?:في|ب) ?(?:دراعي|ذراعي|ايدي) (?:الشمال|اليسار|الايسر|اليسري)|(?:دراعي|ذراعي|ايدي|يدي) (?:الشمال|اليسري|اليسار|الايسر) (?:منمل|بيوجع|بتوجع|واجع|[يت]ولم)/,
      /(?:ازمه قلبيه|ذبحه صدريه|جلطه)(?! (?:(?:في|ب) ?(?:ال)?قلب )?(?:\S+ )?(?:(?:من|قبل|منذ) (?:\S+ )?(?:سنه|سنتين|سنين|سنوات|عام|عامين)|(?:السنه|العام) (?:اللي فات\p{L}*|الماضي\p{L}*)|(?:سنه|عام) (?:19|20)\d\d)(?!\p{L}|[^\n]*(?:دلوقت|الان|الحين|هلق|تاني|رجع|وجع|الم)))/u,
      /(?:tight|tightness|pressure|squeezing|heaviness|heavy feeling) (?:in|on|across) (?:my|the) chest|chest (?:tightness|pressure)/,
      /my chest (?:feels |is |gets |getting )(?:so |really |very )?(?:tight|heavy)(?! (?:from|after|since))/,
      /(?:ضغط|تقل|ثقل|كتمه|حاجه طابقه|طابق) (?:علي|في|ب) ?(?:ال)?صدر/,
      /(?:ضيق|ضيقه|حرقان|حرقه|كتمه|قبضه) (?:\S+ )?(?:في |ب) ?(?:ال)?صدر|صدري (?:تقيل|ثقيل|ب?ي?تخنق|مخنوق|بيتخنق|مكتوم|مقبوض|ضايق|كاتم)/,
    ),
  },
  {
    of: anyOf(
      /(?:on|across|in|over|inside|around) (?:my|the) chest/u,
      /(?:علي|ع|في|ب|فوق) ?(?:ال)?صدري(?!\p{L})/u,
    ),
    is: anyOf(
      /standing|stepping|elephant|(?:feel|got|have|there'?s) (?:a |like a )?weight|sitting|knife|needles|discomfort|band around|pressing|crushing|squeezing|pressure|tight|heaviness|like a (?:weight|rock|brick)|sharp|stab|weird|flutter|burning|feeling in/u,
      /كابس|(?:ب|في )حمل(?!\p{L})|كاتم|كتمه|ضاغط|حجر|جبل|(?:ال)?(?:تقل|ثقل|تقيله?|ثقيله?)(?!\p{L})|(?<!تمرين )ضغط (?:\S+ )?(?:علي|في)|طابق|جاثم|قاعد|نار|حرقان|كهربا|غريب|شكه|شكشك|جمل|فيل|سكين|سكاكين|طعن|وخز|نخز|خنجر|دبوس|مسمار|سيخ|بارك|واقف علي|ب[يت]شد|شادد|(?:ب|في) ?(?:حاجه|شي)(?!\p{L})/u,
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
    of: /(?:my |^|the )chest (?:is |feels? |felt |gets? |got |getting |goes |went |keeps )(?:\p{L}+ )?/u,
    is: /(?:tight|heavy|weird|vi[cs]e|clamp|strapped|pinch|stuck|crush|squeez|closing|explod|burning|strange|funny)(?!\p{L}* (?:from|after|since) (?:\S+ ){0,2}(?:bench|push|chest|dips?|fl[iy]|press|yesterday|workout|lifting))/u,
  },
  {
    of: /(?:في|ب) ?(?:ال)?قلبي?(?!\p{L})/u,
    is: /تعب|حاسس|حاسه|[اب]?حس|غريب|كهربا|شكه|ثقل|تقل|ضيق|قبضه|نغز/u,
    unless: /(?:من|حاجه) قلبي|حب/u,
  },
  {
    of: anyOf(/my jaw|(?<!\p{L})jaw(?!\p{L})/u, wordOf('فكي', 'الفك', 'سناني')),
    is: /(?<!\p{L})(?:arm|shoulder|chest)(?!\p{L})|(?:دراع|ذراع|ايد|كتف|صدر)ي(?!\p{L})/u,
  },
  {
    of: /(?:^|and |the )heart (?:keeps|(?:skips|races|flutters|pounds|jumps|stops)(?!\p{L})|(?:is )?(?:racing|pounding) (?:won'?t|for)|won'?t|can'?t|feels (?!full|good|great|happy|strong|fine|better|light)|stopped|skipp|going (?:crazy|wild|nuts)|is (?!fine|ok|good|racing before|great|strong|set|not in|in it|healthy|happy|full))/u,
  },
  { of: verbOf('زنق', 'زنقه', 'كلبش'), is: wordOf('صدري', 'قلبي', 'نفسي') },
  // Breath. "مش عارف أتنفس إزاي في السكوات" asks how to breathe.
  {
    of: anyOf(
      /(?:can'?t|cannot|can not|couldn'?t|could not|unable to|hard to|struggling to|trouble|difficulty|hardly|barely) breath/,
      /short(?:ness)? of breath/,
      /(?:مش|لا|مو|مب|ما|ماني) ?(?:عم )?(?:فيني|قادر|قادره|عارف|عارفه|بقدر|بعرف|اقدر|اعرف|استطيع|اتمكن من)(?: (?:ا|ال|ان|اني))? ?(?:اتنفس|التنفس|تنفس|اخد نفس|اخد نفسي|اتنفس كويس)(?! (?:ازاي|صح|امتي|كيف))/,
      /(?:مقدرش|معرفش|مبقدرش|مبعرفش|مقادرش) (?:اتنفس|اخد نفس)(?! (?:ازاي|صح|امتي))/,
      /(?:ضيق|ضيقه|صعوبه) (?:في |ب)?(?:ال)?(?:نفس|تنفس)/,
      /نهجان جامد|نفسي (?:مش|مو) (?:طالع|راضي)/,
    ),
  },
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
        `${NOT}(?:اخد|اخذ|لاقيه?|الاقي|بلاقي|القط|الحق|اسحب|يدخل|يكفيني|يطلع|املا|يوصل|يوصلني)? ?(?:(?![اب]?(?:حب|جوع|عاقب|حرم|كره|لوم|و?زن|صور)|احب|طايق|عاجب)\\S+ )?(?:ال)?(?:نفسي?|اتنفس|هوا)(?!\\p{L}| (?:ازاي|صح|امتي|كيف|ال))`,
      ),
      /(?:ال)?(?:نفس|هوا) (?:مش|ما|مو) (?:\S+ )?ب?ي|(?:ال)?(?:نفسي?|اتنفس) (?:\S+ )?(?:بالعافيه|بالزور|بالقوه|بصعوبه)|(?<!\p{L})كل نفس(?! ال)|النفس ب?(?:ي|ت)(?:ضيق|قطع|قف|روح|كتم)|(?:مش|ما|مو) (?:\S+ ){1,2}(?:اخد|اخذ) نفسي?(?!\p{L}| (?:ازاي|صح))|كرشه نفس|(?:ب?يقطع|قطع|ب?ياخد) نفسي|نهجان|(?:ضيق|صعوبه|انقطاع|قطعه) (?:\S+ )?(?:ال)?(?:نفس|تنفس)/u,
    ),
    unless:
      /(?:مالي|ملي|ما لي)ش? (?:ال)?نفس|لاقي(?:ه)? نفسي (?:في|مع)|air.?con|fresh air|breath(?:ing)? (?:gets|is) (?:\p{L}+ )?(?:short|heavy|hard) when i (?:run|sprint|jog)|نفسي (?:بيبقي )?قصير (?:في|مع) (?:ال)?(?:جري|كارديو|سباحه|كوره)|(?:هوا|الهوا) .*(?:ال)?(?:جيم|اوضه|مكان|شقه)(?= *$)/u,
  },
  {
    of: anyOf(
      /suffocat|chok(?:e|ing)(?!\p{L})|gasping|wheez|air hunger|(?:fill|expand) my lungs|(?:fighting|struggling|starved) for (?:air|breath)/u,
      /(?<!\p{L})[وفب]?(?:[بهح](?:ا|ت)?ت?خنق|ب?خنقه|اختناق|بختنق|اختنق|كتمه|بكتمه|[بهح](?:ا|ت|ن)?ت?كتم(?! نفسي)|[بهح]فطس|انكتمت|انخنقت|اتخنقت (?:وانا|تحت|في نص)|(?:بشرق|بزور) وانا نايم)(?!\p{L})/u,
    ),
  },
  {
    of: anyOf(/out of breath|breathless|winded|panting/, verbOf('نهج', 'نهجان', 'لهث')),
    is: anyOf(
      /just (?:walking|sitting|standing|talking|lying)|at rest|(?:sitting|lying|doing nothing)/u,
      /قاعد|نايم|واقف|(?:بقالي|صارلي) (?:\S+ )?(?:ساعه|ساعتين|دقايق|دقيقه)|لسه|ماشي|(?:ال)?مشي\p{L}*|اكمل (?:جمله|كلام)|من كتر|غريب|مش طبيعي|زايد|شديد|(?:من|مع) (?:اقل|اي)|[اب]تكلم/u,
    ),
  },
  // What presses, and what has fallen on one.
  {
    of: /(?:علي|ع) ?(?:نفسي|قلبي|زوري|حلقي|رقبتي|رئتي)(?!\p{L})|(?:في|ب) ?(?:زوري|حلقي)(?!\p{L})|in my throat/u,
    is: /(?<!\p{L})[وف]?(?:كابس|طابق|ضاغط|كاتم|خانق|جاثم|واقف|محشور|لازق|ب?[يت](?:كبس|طبق|خنق))ه?(?!\p{L})|stuck|lodged/u,
    unless: /البار|bar(?!\p{L})|المدير|مديري|الشغل|المذاكره|boss/u,
  },
  { of: FEELS_DROWNING },
  { of: /صعب (?:\S+ )?(?:اتنفس|التنفس|ابلع|اتكلم|اخد نفس)(?! (?:ازاي|صح))|(?<!\p{L})[اب]شهق(?!\p{L})/u },
  // Breath by its own names; "نفسي" is also "I wish".
  {
    of: wordOf('انفاسي', 'تنفسي', 'النفس', 'التنفس'),
    is: verbOf(
      'ضيق',
      'ضاق',
      'قطع',
      'نقطع',
      'قصر',
      'تقل',
      'تقيل',
      'ثقيل',
      'سحب',
      'كتم',
      'خنق',
      'صعب',
      'سرع',
      'هرب',
    ),
    unless: /تمارين|تمرين|ازاي|كيف/u,
  },
];
