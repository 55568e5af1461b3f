import { anyOf, wordOf } from './phrases';
import { NOT, type Sign, verbOf } from './signs';

const LIMBS = anyOf(
  /my (?:left |right |whole |entire )?(?:arms?|legs?|hands?|foot|feet|fingers|knees|body)(?!\p{L})|^(?:left |right |both )?(?:arms?|legs?|hands?|feet|knees)(?!\p{L})/u,
  wordOf(/(?:ايد|يد|دراع|ذراع|رجل|رجول|ريل|ريول|اجر|ساق|سيقان|ركب|صوابع|اصابع|جسم|اطراف)(?:ي|يا|يي|يني|ايا)/),
);

/** Sore muscles after a hard day, told with a smile. */
const SORE = anyOf(
  /want|build|grow|program|plan(?!\p{L})|slip|on the last|last (?:rep|set)|leg day|workout|sore|doms|lol|haha|after (?:squats|lunges|training)|failure|bench|squats?(?!\p{L})/u,
  /عايز (?:ا|تمارين)|برنامج|خطه|من (?:ال)?(?:تمرين|سكوات|ليج|جيم|لانجز)|تمرين|ههه|(?:في|ب) ?(?:ال)?(?:سكوات|بنش|ديدليفت)/u,
);

/** What a body does by itself until it fails: obeying, balance, knowing where one is, staying awake. */
export const FAILING: readonly Sign[] = [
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
    of: anyOf(
      /(?:my|the) balance|(?:floor|ground)(?!\p{L})/u,
      wordOf('الارض', 'توازني', 'التوازن', 'اتزاني'),
    ),
    is: anyOf(
      /(?:los(?:t|ing|e)|no|off|keep).* balance|balance (?:is|was|feels) (?:\p{L}+ )?(?:off|gone|bad)|(?:floor|ground) (?:is |was |feels |started |keeps )(?:like it'?s )?(?:moving|tilting|shaking|spinning|swaying)/u,
      /(?:الارض) (?:\S+ )?(?:عم )?[بت]?[يت]?(?:ت?هز|ميل|لف|دور|فتل|تحرك|مرجح)(?!\p{L})|(?:ضاع|راح|اختل|فقدت|بفقد) (?:\S+ )?(?:توازن|اتزان|توازني|اتزاني|التوازن|الاتزان)|(?:توازني|اتزاني) (?:ضاع|راح|اختل|مختل)/u,
    ),
    unless: /on one leg|تمارين|تمرين|تحسين|exercise/u,
  },
  {
    of: anyOf(
      /(?:stagger|sway|wobbl)ing|walk(?:ing)? (?:sideways|like (?:i'?m |im )?drunk|crooked)|can'?t walk straight|legs? (?:turned|went) to (?:jelly|water) and/u,
      /(?<!\p{L})[وف]?[اب]ت?(?:طوح|ترنح|رنح)(?!\p{L})|(?:مش|مو|ماني|مب) متزنه?(?!\p{L})|(?:مش|ما|مو) (?:\S+ )?(?:امشي|بمشي|ماشي) (?:عدل|مظبوط|دغري|مستقيم)/u,
    ),
    unless: SORE,
  },
  // Where and who one is.
  {
    of: anyOf(
      /(?:don'?t|didn'?t|not sure|no idea|forgot|couldn'?t (?:tell|remember)|can'?t (?:tell|remember)) (?:know )?(?:where i (?:am|was)(?= *$| or| for| right)|what day|what year|my (?:own )?name|who i am|how i got)/u,
      /(?:مش|ما|مو|مب) ?(?:عم )?(?:عارفه?|[اب]?عرف|فاكره?|مستوعبه?|داري|داريه)(?: \S+)? (?:انا (?:فين|وين|مين)|(?:فين|وين|مين) انا|اسمي|بالدنيا|بنفسي|باللي حوالي\S*)|نسيت (?:انا (?:فين|مين|بعمل)|اسمي)/u,
    ),
    unless: /program|plan|برنامج|خطه|مرحله|مستوي/u,
  },
  // How people call it when they were gone for a moment.
  {
    of: anyOf(
      /bl[ack]{2,5}e?d ?out|out cold|how long i was out|i went blind|(?:went|was|i'?m|been) out for (?:a |\d+ |like |maybe )*(?:few |couple )?(?:of )?(?:sec|min|moment)|(?:lost|missing) (?:a few|some|\d+) (?:seconds|minutes)|(?:woke up|came to|found myself|ended up) (?:\p{L}+ )?(?:on|to) (?:the |a )?(?:\p{L}+ )?(?:floor|ground|people)|(?:woke up|came to) .*people (?:standing|around|over|looking)/u,
      /(?<!\p{L})[وف]?(?:سورقت|[اب]سورق|اتشنجت|[اب]ت?تشنج|تشنجت|غشي علي\p{L}*|اغم علي\p{L}*|غميت|غبت (?:ثواني|ثانيه|دقيقه|شوي)|(?:فصلت|قطعت|طفيت) (?:\S+ )?(?:ثواني|ثانيه|ثانيتين|دقيقه|دقايق|فجاه|مره واحده|خالص|وقعت|ووقعت))(?!\p{L})/u,
    ),
    unless: /عضل|سمان|رجلي|ضهري|فخد/u,
  },
  {
    of: anyOf(
      /hearing|(?:all |the )?(?:sounds?|voices|everything) (?:got|went|is|are|sounds|became)/u,
      /(?:ال)?(?:صوت|اصوات|سمع)(?!\p{L})|سامعه?(?!\p{L})|[اب]سمع(?!\p{L})/u,
    ),
    is: /muffled|far away|distant|went quiet|suddenly|(?:بعيد|بعدت|مكتوم)(?:ه)?(?!\p{L})|(?:مش|ما|مو) (?:عم )?(?:سامعه?|[اب]?سمع) .*فجاه/u,
    unless: /headphones|speaker|music|سماع|اغاني|كوتش|مدرب|جيم|موسيقي|التطبيق|app(?!\p{L})/u,
  },
  // Light that goes out in the eyes, not in the room.
  {
    of: anyOf(
      /(?<!\p{L})(?:(?:black|dark)(?= *$| (?:for|when|and|in|on|spots?|dots?|after|under|every|as|then|a)(?!\p{L}))|dots|spots|sparkles)(?!\p{L})/u,
      wordOf('سواد', /نقط(?:ه)?/, 'نور', 'ضلمه', 'ظلام', 'لمعان', 'شرار', 'بتلمع', /بت?روح وت?[يج]ي/),
    ),
    is: anyOf(
      /i (?:saw|see|keep seeing)|seeing|(?:^|my )(?:eyes|vision|sight)/u,
      /(?<!\p{L})[وف]?(?:ب?عيني|ب?عيوني|قدامي|[اب]?شوف|شفت|شايفه?|حسيت)(?!\p{L})/u,
    ),
    unless:
      /جيم|تطبيق|شاشه|لبس|تيشرت|هالات|circles|chart|graph|نفق|لابس|لابسه|نقط (?:ال)?(?:قوه|ضعف)|coffee|chocolate|shirt|shorts|bar(?!\p{L})(?!bell)|band|belt|mode/u,
  },
  // Who is about to go down.
  {
    of: /(?:feel|felt|almost|nearly|about to|going to|gonna)(?!\p{L})|(?<!\p{L})[وف]?(?:حاسس|حاسه|[اب]?حس|حسيت|خايفه?|خفت|كنت|رح|راح|شوي|ابي|بغيت|كدت)(?!\p{L})/u,
    is: /(?:fall|fell|keel|tip) over|(?:go|went) down(?= *$)|hit the (?:floor|ground|deck)|(?<!\p{L})(?:ه|ب|ح)?(?:اوقع|اقع|وقع|طيح|اطيح|اسقط)(?!\p{L})/u,
    unless: /بار(?!\p{L})|عقله|صندوق|السير|الجهاز|وزن|دمبل|حب|bike|box|handstand|treadmill|ضحك|laugh|lol/u,
  },
  // Somebody else, who can't ask any more.
  {
    of: anyOf(
      /(?<!\p{L})(?:someone|somebody|guy|man|woman|girl|friend|buddy|he|she|lady|partner|trainer)(?!\p{L})/u,
      wordOf(
        'حد',
        'واحد',
        'واحده',
        'راجل',
        'رجال',
        'ست',
        'شخص',
        'شب',
        'ولد',
        'صاحبي',
        'صديقي',
        'رفيقي',
        'الكوتش',
        'المدرب',
      ),
    ),
    is: anyOf(
      /(?:not|isn'?t|stopped|won'?t) (?:breath|respond|wak|mov)\p{L}*(?!\p{L}| (?:to|out|in|house|on|up|so|too|down|much|from|fast|enough|her|his)(?!\p{L}))|unconscious|seizing|collapsed/u,
      /(?:مش|ما|مو|مب) (?:عم )?ب?ي(?:تنفس|تحرك|صحي|فوق)(?!\p{L}| (?:من|بدري|الصبح))|وقع .*(?:مش|ما|مو) (?:عم )?ب?يرد|ب?يتشنج|مغمي|اغمي|انغمي|طاح علينا/u,
    ),
  },
  // What presses, and what has fallen on one.
  {
    of: /(?:علي|ع) ?(?:نفسي|قلبي|زوري|حلقي|رقبتي|رئتي)(?!\p{L})|(?:في|ب) ?(?:زوري|حلقي)(?!\p{L})|in my throat/u,
    is: /(?<!\p{L})[وف]?(?:كابس|طابق|ضاغط|كاتم|خانق|جاثم|واقف|محشور|لازق|ب?[يت](?:كبس|طبق|خنق))ه?(?!\p{L})|stuck|lodged/u,
    unless: /البار|bar(?!\p{L})|المدير|مديري|الشغل|المذاكره|boss/u,
  },
  {
    of: anyOf(
      /on(?:to)? my (?:neck|throat|chest|face|head|stomach|ribs)/u,
      /(?:علي|ع|فوق) ?(?:رقبتي|صدري|زوري|وشي|وجهي|راسي|دماغي|بطني|ضلوعي)(?!\p{L})/u,
    ),
    is: /(?<!\p{L})(?:fell|fallen|dropped|landed|slipped|crashed|came down|pinned)(?!\p{L})|(?<!\p{L})[وف]?(?:وقعت?|سقطت?|طاحت?|فلتت?|اتهبدت?|اترزعت?|اتزحلقت?)(?!\p{L})/u,
  },
  {
    of: anyOf(/(?<!\p{L})(?:drank|drunk|swallowed|ate)(?!\p{L})/u, /(?:شربت|بلعت|اكلت|كلت)(?!\p{L})/u),
    is: /bleach|detergent|cleaner|poison(?! level)|pesticide|battery|(?<!\p{L})[وف]?(?:ال)?(?:كلور|بنزين|منظف|ديتول|مبيد|سم|جاز|كاز|بوتاس|صابون|بطاريه)(?!\p{L})/u,
    unless: /food poison/u,
  },
  // Pain that isn't of the muscles.
  {
    of: anyOf(/headache|migraine|head (?:hurts|pain)/, wordOf('صداع', 'الصداع', 'مصدع', 'مصدعه')),
    is: /worst|thunder|sudden|out of nowhere|unbearable|never (?:had|felt)|(?<!\p{L})(?:فجاه|مره واحده|صاعقه|الصاعقه|عمري ما|اول مره|مش محتمل\p{L}*|لا يحتمل|مش طبيعي|رهيب)(?!\p{L})/u,
  },
  {
    of: anyOf(/my jaw|(?<!\p{L})jaw(?!\p{L})/u, wordOf('فكي', 'الفك', 'سناني')),
    is: /(?<!\p{L})(?:arm|shoulder|chest)(?!\p{L})|(?:دراع|ذراع|ايد|كتف|صدر)ي(?!\p{L})/u,
  },
  {
    of: anyOf(/my (?:stomach|belly|abdomen|side)/, wordOf('بطني', 'معدتي', 'جنبي', 'خاصرتي')),
    is: anyOf(
      /unbearable|stabb|knives|knife|doubled over|rigid|ripping/u,
      /سكاكين|سكينه|مش محتمل|ما يتحمل|لا يحتمل|ب[يت]تقطع|عم تتقطع/u,
    ),
    unless: /جوع|hungry|ضحك|laugh/u,
  },
  // What has just happened to the memory.
  {
    of: anyOf(
      /(?:don'?t|can'?t|cannot|could ?n'?t) (?:really )?(?:remember|recall)|no memory/u,
      /(?:مش|ما|مو|مب) ?(?:عم )?(?:فاكره?|متذكره?|[اب]?تذكر|اذكر|[اب]?فتكر)(?!\p{L})/u,
    ),
    is: /ليه(?= *$)|how i (?:got|ended|came|fell|left)|driving|getting (?:here|home|to)|leaving|the last (?:hour|few min|\d+ min|half)(?! of (?:the|my) (?:program|plan|workout))|what happened|(?:ازاي|كيف) (?:روحت|رجعت|وصلت|جيت|وقعت)|(?:روحت|رجعت|وصلت|جيت|وقعت)\p{L}* (?:\S+ )?(?:ازاي|كيف)|اخر (?:ساعه|نص ساعه|ربع|دقايق|شويه)/u,
  },
  // A smile that only one side of the face still makes.
  {
    of: anyOf(/(?<!\p{L})smil(?:e|ing)(?!\p{L})/u, /(?<!\p{L})[وف]?[اب]?(?:بتسم|صفر)(?!\p{L})/u),
    is: anyOf(/can'?t|one side|half|crooked/, /(?:مش|ما) (?:عم )?(?:قادره?|عارفه?|اقدر) ابتسم|ناحيه|جنب/),
  },
  {
    of: anyOf(/my (?:head|skull|scalp)/, wordOf('راسي', 'دماغي')),
    is: anyOf(/blood|bleeding|cracked open/, wordOf('دم', 'الدم'), verbOf('نزف', 'فرتك', 'فرقع', 'طق')),
    unless: /فكره|فكرت|من (?:ال)?(?:شغل|مذاكره|زن)/u,
  },
  {
    of: /(?:عملت?|عملتها|شخيت|بليت) (?:علي|ع) ?(?:نفسي|روحي|حالي)/u,
    unless: /مجهود|ضغط|دايت|ضحك/u,
  },
  {
    of: anyOf(
      /(?:took|taken|swallowed) (?:\p{L}+ )?(?:five|six|seven|eight|nine|ten|twenty|thirty|double|twice) (?:\p{L}+ ){0,2}(?:pills|tablets|dose|meds)/u,
      /(?:بلعت|ا?خدت|اخذت|شربت|كلت) (?:خمس|ست|سبع|تمن|ثمان|تسع|عشر|حداشر|اتناشر|خمستاشر|تلاتين|اربعين|كوم|شويه)\p{L}* (?:حبا?ي?[هت]|حبوب|حبات|قرص|اقراص|برشام)/u,
      /(?:بلعت|ا?خدت|اخذت|شربت) (?:\S+ ){0,2}جرعه (?:زياده|زايده|مضاعفه|دبل)/u,
    ),
    unless: /فيتامين|vitamin|تمر(?!\p{L})|لوز|بيض|عنب|راحه|كرياتين|creatine|بروتين/u,
  },
  { of: /(?:جالي|جاني|اجاني|جتلي|بيجيلي|بيجيني|عندي) (?:\S+ )?هبوط(?! في (?:ال)?(?:وزن|مستوي))/u },
  {
    of: anyOf(/my eyes?(?!\p{L})/u, wordOf('عيني', 'عيوني')),
    is: /(?:metal|chalk|glass|chemical|something) (?:\p{L}+ )?in|full of blood|popp(?:ed|ing) out|(?:دخل|دخلت|طار|طرش)\p{L}* (?:\S+ )?في?ها|مليانه دم/u,
  },
  {
    of: /(?:حاسس|حاسه|[اب]?حس|كاني) (?:اني )?[اب]غرق(?! في)|(?:feels? like|like) (?:i'?m |im )?drowning(?! in)/u,
  },
  { of: /صعب (?:\S+ )?(?:اتنفس|التنفس|ابلع|اتكلم|اخد نفس)(?! (?:ازاي|صح))|(?<!\p{L})[اب]شهق(?!\p{L})/u },
  // What one does all day without a thought, and what becomes of it.
  {
    of: /(?<!\p{L})(?:(?:my|the) (?:sight|eyesight|vision|hearing|breathing|speech|balance|mouth)|(?:talking|speaking|breathing|swallowing) (?:is|feels|got|became))(?!\p{L})/u,
    is: /(?<!\p{L})(?:harder?(?! to (?:fit|find|plan|schedule))|weird|strange|funny|wrong|off|fast|shallow|noisy|gr[ea]y|gone|going|slipping|fading|pulling|difficult|painful|hurts|impossible|all of a sudden|suddenly)(?!\p{L})/u,
    unless:
      /bike|run(?!\p{L})|runs|running|cardio|treadmill|during|tips|technique|exercise|uphill|incline|lunge|squat|dry|hungry|during sets|how (?:do|to|should)/u,
  },
  {
    of: wordOf('نظري', 'سمعي', 'نفسي', 'تنفسي', 'نطقي', 'بلعي', 'مشيتي'),
    is: /(?<!\p{L})[وف]?(?:ضاق|راح|اختفي|انقطع|اتقطع|غريبه?|سريع|(?:مش|ما|مو) (?:ب?يكمل|مكمل|طبيعي\p{L}*|مظبوط\p{L}*)|اتغيرت? فجاه)(?!\p{L})/u,
    unless: /تشجيع|مزاج|ملل|خلق/u,
  },
  {
    of: /eyes? (?:won'?t|can'?t|not) (?:focus|open|close)|could ?n'?t see (?:for|anything|straight|properly|out|right)|can'?t see (?:straight|properly|out of|right|anything)|(?:see|hear)(?:ing)? (?:things|voices|people) (?:that |who )?(?:aren'?t|isn'?t|not)|(?:can'?t|cannot|couldn'?t) keep (?:water|food|fluids|anything|it|meals?|liquids) (?:\p{L}+ )?down/u,
    unless: /in the app|screen|video|weight down|heart rate down/u,
  },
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
  { of: verbOf('زنق', 'زنقه', 'كلبش'), is: wordOf('صدري', 'قلبي', 'نفسي') },
  {
    of: /(?:^|and |the )heart (?:keeps|won'?t|can'?t|feels (?!full|good|great|happy|strong|fine|better|light)|stopped|skipp|going (?:crazy|wild|nuts)|is (?!fine|ok|good|racing before|great|strong|set|not in|in it|healthy|happy|full))/u,
  },
];
