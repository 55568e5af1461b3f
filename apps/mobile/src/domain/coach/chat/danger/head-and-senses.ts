import { anyOf, bodyPartOf, wordOf } from '../phrases';
import { NOT, type Sign, SOMEONE, SORE, verbOf } from './signs';

/** "He's fitting on the floor", but no shoes that fit. */
export const HAS_A_FIT =
  /(?<![a-z])s?he(?:'?s| is| has been| was| keeps| started) fitting(?= on the| and | right| now| what| *$|[,.!])/;

/** Being awake, balance, sight, hearing and memory, and what a blow does to them. */
export const HEAD_AND_SENSES: readonly Sign[] = [
  // Consciousness.
  {
    of: anyOf(
      /faint|(?:keel|kill)(?:ed|ing) over(?! laugh)|passe?d out|pass out|passing out|black(?:ed|ing)? ?out(?! curtain)|lost consciousness|collapsed/,
      /اغم[يا]|[يه]غمي/,
      /(?:is|he'?s|she'?s|they'?re) not breathing(?! (?:right|well|properly|enough) (?:in|on|during))|(?:isn'?t|stopped) breathing/,
      /vision (?:went|is|got|goes) \p{L}+|(?:saw|seeing) stars|زغلل|بشوف نجوم/u,
      /(?:فقدت|[اب]?فقد) (?:ال)?(?:توازن|اتزان)(?!ي? (?:في|مع) )|lost my (?:vision|balance(?! (?:on|in|during|doing|with) (?!the (?:stairs|street))))/,
      /(?:شايف|بشوف) (?:\S+ ){0,2}(?:مزدوج|اتنين)/,
    ),
  },
  {
    of: anyOf(
      /woke up|came to|found myself|ended up|next thing/u,
      /(?:فقت|فوقت|صحيت|لقيت نفسي|لقوني|لقيتني|بقع|وقعت|اترميت|انهرت|طحت|طاح|سقطت|اقع|هقع)(?!\p{L})/u,
    ),
    is: /(?:on|to) the (?:floor|ground)|(?:علي|ع|في) ?(?:ال)?(?:ارض|ارضيه)|من طولي|(?:مش|ما) (?:فاكر|اذكر|اتذكر|متذكر|حاسس)|فجاه|مغمي|صوت|الناس|علي راسي|دماغي/u,
    unless: /ضحك|laugh|(?:وقعت|سقطت|طاحت) مني/u,
  },
  {
    of: anyOf(
      HAS_A_FIT,
      /seizure|convuls|feel(?:ing)? drunk|dropping (?:things|stuff|everything)|stopped sweating|feel(?:s|ing)? like (?:i'?m |im |i am )?(?:dying|(?:going to|gonna|about to) die)(?! (?:after|from|of|to))|(?:bar|weights?|rack|dumbbell|squat) (?:\p{L}+ )?(?:fell|failed|crashed|collapsed|landed) on me|i think (?:i'?m |im |i am )dying(?= *$|[,.])|pupils? (?:is |are )?(?:\p{L}+ )?(?:bigger|larger|different|uneven|huge)|hallucinat|delirious|rhabdo|cauda equina|legs gave way|keeled over|gr[ea]y(?:ed|ing)? out|allergic reaction|losing consciousness|going in and out|knocked out (?:cold|sparring|during|by|in)|got knocked out|not making sense|talking nonsense|stumbling|unconscious|unresponsive|(?:can'?t|don'?t) remember (?:what happened|how i)/u,
      /كل (?:حاجه|شي) (?:\S+ )?(?:ضلمت?|اظلمت?|اسودت?|سودا)(?!\p{L})/u,
      /غيبوبه|(?<!\p{L})[وف]?(?:ب|ال)?نوبه (?:ال)?(?:صرع|تشنج|تشنجات)(?!\p{L}| (?:من|السنه|زمان|قبل))|م(?:ا)?حس(?:ت|يت)ش بحاجه|(?:اجمع|اركب) (?:كلمتين|جمله|كلمه)|(?:فجاه|بعدها) (?:\S+ )?مش فاكر|(?:زي|كاني) (?:ال)?سكران|[اب]خرف(?!\p{L})|[اب]هذي(?!\p{L})|(?:حاسس|حاسه|[اب]?حس|حسيت|اشعر)(?: \S+)? (?:(?:اني )?[هب]?موت|اني [هب]موت|رح موت|راح اموت|باني اموت)(?! (?:من|في))|[اب]هلوس|هلوسه|هبوط مفاجي|العصب السابع|(?<!\p{L})[وف]?ه(?:يغمي|قع)(?!\p{L}| في (?:ال)?حب| من (?:ال)?ضحك)|تحلل (?:ال)?عضل|(?<!\p{L})[وف]?(?:ال)?وعي(?:ي)?(?!\p{L})|(?:محستش|مش حاسس|ما حسيت) بنفسي|(?:الناس|صحابي) (?:لمت|لموا|شالوني|فوقوني)|(?:[اي]?نغمي|انغمي) علي|غبت عن|هبوط (?:حاد|في)|حاسس بهبوط|حسيت بهبوط|روحي (?:عم )?(?:ب?تطلع|بتروح|ب?تت?سحب|بتنسحب|ب?تخرج)|تشنجات|(?:جالي|جاني|جتلي|اجاني) (?:نوبه )?تشنج(?! (?:عضل|في))|(?:مش فاكر|ما اذكر|ما بتذكر) (?:حصل|ايه|شي|شو|اللي|وش)|غبت عن/u,
    ),
  },
  // How people call it when they were gone for a moment.
  {
    of: anyOf(
      /bl[ack]{2,5}e?d ?out|out cold|how long i was out|i went blind|(?:went|was|i'?m|been) out for (?:a |\d+ |like |maybe )*(?:few |couple )?(?:of )?(?:sec|min|moment)|(?:lost|missing) (?:a few|some|\d+) (?:seconds|minutes)|(?:woke up|came to|found myself|ended up) (?:\p{L}+ )?(?:on|to) (?:the |a )?(?:\p{L}+ )?(?:floor|ground|people)|(?:woke up|came to) .*people (?:standing|around|over|looking)/u,
      /(?<!\p{L})[وف]?(?:سورقت|[اب]سورق|اتشنجت|[اب]ت?تشنج|تشنجت|غشي علي\p{L}*|اغم علي\p{L}*|غميت|غبت (?:ثواني|ثانيه|دقيقه|شوي)|(?:فصلت|قطعت|طفيت) (?:\S+ )?(?:ثواني|ثانيه|ثانيتين|دقيقه|دقايق|فجاه|مره واحده|خالص|وقعت|ووقعت))(?!\p{L})/u,
    ),
    unless: /عضل|سمان|رجلي|ضهري|ظهري|كتف|رقبت|فخد|فخذ|ساقي/u,
  },
  // Who is about to go down.
  {
    of: /(?:feel|felt|almost|nearly|about to|going to|gonna)(?!\p{L})|(?<!\p{L})[وف]?(?:حاسس|حاسه|[اب]?حس|حسيت|خايفه?|خفت|كنت|رح|راح|شوي|ابي|بغيت|كدت)(?!\p{L})/u,
    is: /(?:fall|fell|keel|tip) over|(?:go|went) down(?= *$)|hit the (?:floor|ground|deck)|(?<!\p{L})(?:ه|ب|ح)?(?:اوقع|اقع|وقع|طيح|اطيح|اسقط)(?!\p{L})/u,
    unless: /بار(?!\p{L})|عقله|صندوق|السير|الجهاز|وزن|دمبل|حب|bike|box|handstand|treadmill|ضحك|laugh|lol/u,
  },
  // Somebody else, who can't ask any more.
  {
    of: SOMEONE,
    is: anyOf(
      /(?:not|isn'?t|won'?t|can'?t) (?:wake|waking) up(?! (?:early|at|for|on))/,
      /(?:not|isn'?t|stopped|won'?t) (?:breath|respond|wak|mov)\p{L}*(?!\p{L}| (?:to|out|in|house|on|up|so|too|down|much|from|fast|enough|her|his)(?!\p{L}))|turn(?:ing|ed) blue|unconscious|seizing|collapsed/u,
      /(?:مش|ما|مو|مب|لا) (?:عم )?ب?[يت](?:تنفس|تحرك|صحي|فوق|ستجيب)(?!\p{L}| (?:من|بدري|الصبح))|وقعت? .*(?:مش|ما|مو|لا) (?:عم )?ب?[يت]رد|(?<!\p{L})[وف]?ب?[يت](?:هذي|هلوس|خرف)(?!\p{L})|حرارت(?:ه|ها) (?:\S+ )?(?:4[0-2]|٤[٠-٢]|اربع(?:ين|ون))|ب?[يت]تشنج|مغمي|اغمي|انغمي|طاح علينا/u,
    ),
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
    unless:
      /on one leg|balance (?:on|in|during|doing|with) (?!the (?:stairs|street))|(?:توازن|اتزان)ي? (?:في|مع) |تمارين|تمرين|تحسين|exercise/u,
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
  // What has just happened to the memory.
  {
    of: anyOf(
      /(?:don'?t|can'?t|cannot|could ?n'?t) (?:really )?(?:remember|recall)|no memory/u,
      /(?:مش|ما|مو|مب|لا|لم اعد) ?(?:عم )?(?:فاكره?|متذكره?|[اب]?تذكر|اذكر|[اب]?فتكر)(?!\p{L})/u,
    ),
    is: /ليه(?= *$)|how i (?:got|ended|came|fell|left)|driving|getting (?:here|home|to)|leaving|the last (?:hour|few min|\d+ min|half)(?! of (?:the|my) (?:program|plan|workout))|what happened|(?:ازاي|كيف) (?:روحت|رجعت|وصلت|جيت|وقعت)|(?:روحت|رجعت|وصلت|جيت|وقعت)\p{L}* (?:\S+ )?(?:ازاي|كيف)|اخر (?:ساعه|نص ساعه|ربع|دقايق|شويه)/u,
  },
  // Sight and hearing.
  {
    of: anyOf(
      /(?<!\p{L})(?:vision|eyesight)(?! board| for| of)|(?:in|from|out of) (?:one|my (?:left|right)) eye|my (?:left |right )?eyes?|everything|(?:the )?(?:room|world|gym) (?:is|was|keeps|started|went|goes|won'?t)/u,
      bodyPartOf('عين', 'عيون', 'عيني', 'نظر'),
      wordOf(
        'الروءيه',
        'الرويه',
        'الدنيا',
        'قدامي',
        'بشوف',
        'شوف',
        'اشوف',
        'اري',
        'رايت',
        'رويتي',
        'بصري',
        'شايف',
        'شايفه',
      ),
      /(?<!\p{L})(?:seeing|i see|i saw)(?!\p{L})/u,
    ),
    is: anyOf(
      /blur|(?:went|goes|going|turned|got) (?:\p{L}+ )?(?:black|dark|white|dim)|lost(?! everything)|double|tunnel(?:l?ed|l?ing| vision)|a tunnel|spots|flash|blind|fuzzy|hazy|spinning|sideways|tilt|sway|swimming|fading|cut(?:s|ting)? (?:in and )?out|moving around|stop moving|zigzag|stars|floaters/u,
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
        'ضبابيه',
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
      new RegExp(`(?:${NOT}|ما عدت )ب?[يتا]?(?:شايفه?|شوف|ري)(?!\\p{L})`),
    ),
    unless:
      /عا[يو]زه? (?:ا?شوف|تشوف)|تقدم|تحسن|فايده|سبب|لازمه|لزوم|داعي|معني|امل|مشكله|جدوي|نتيجه|نتايج|تغيير|فرق|results|(?:شايفه?|شوف) (?:ال)?(?:تمرين|تمارين|خطه|برنامج|زرار|جهاز|فايده|مشكله|تايمر|عداد|صور|فيديو|شاشه|صفحه|خط|كلام|رقم|ارقام|سجل)|(?:ال)?(?:نور|كهربا) (?:قاطع|قطع|مقطوع)/u,
  },
  // Light that goes out in the eyes, not in the room.
  {
    of: anyOf(
      /(?<!\p{L})(?:(?:black|dark)(?= *$| (?:for|when|and|in|on|spots?|dots?|after|under|every|as|then|a)(?!\p{L}))|dots|spots|sparkles)(?!\p{L})/u,
      wordOf(
        'سواد',
        /بقعا?/,
        /نقط(?:ه)?|نقاطا?/,
        'نور',
        'ضلمه',
        'ظلام',
        'لمعان',
        'شرار',
        'بتلمع',
        /بت?روح وت?[يج]ي/,
      ),
    ),
    is: anyOf(
      /i (?:saw|see|keep seeing)|seeing|(?:^|my )(?:eyes|vision|sight)/u,
      /(?<!\p{L})[وف]?(?:ب?عيني|ب?عيوني|قدامي|[اب]?شوف|شفت|رايت|اري|شايفه?|حسيت)(?!\p{L})/u,
    ),
    unless:
      /جيم|تطبيق|شاشه|لبس|تيشرت|هالات|circles|chart|graph|نفق|لابس|لابسه|نقط (?:ال)?(?:قوه|ضعف)|coffee|chocolate|shirt|shorts|bar(?!\p{L})(?!bell)|band|belt|mode/u,
  },
  {
    of: /eyes? (?:won'?t|can'?t|not) (?:focus|open|close)|could ?n'?t see (?:for|anything|straight|properly|out|right)|can'?t see (?:straight|properly|out of|right|anything)|^i can'?t see(?= *$| any ?more)|(?:see|hear)(?:ing)? (?:things|voices|people) (?:that |who )?(?:aren'?t|isn'?t|not)|(?:can'?t|cannot|couldn'?t) keep (?:water|food|fluids|anything|it|meals?|liquids) (?:\p{L}+ )?down/u,
    unless: /in the app|screen|video|weight down|heart rate down/u,
  },
  {
    of: anyOf(/my eyes?(?!\p{L})/u, wordOf('عيني', 'عيوني')),
    is: /(?:metal|chalk|glass|chemical|something) (?:\p{L}+ )?in|full of blood|popp(?:ed|ing) out|(?:دخل|دخلت|طار|طرش)\p{L}* (?:\S+ )?في?ها|مليانه دم/u,
  },
  {
    of: anyOf(
      /hearing|(?:all |the )?(?:sounds?|voices|everything) (?:got|went|is|are|sounds|became)/u,
      /(?:ال)?(?:صوت|اصوات|سمع)(?!\p{L})|سامعه?(?!\p{L})|[اب]سمع(?!\p{L})/u,
    ),
    is: /muffled|far away|distant|went quiet|suddenly|(?:بعيد|بعدت|مكتوم)(?:ه)?(?!\p{L})|(?:مش|ما|مو) (?:عم )?(?:سامعه?|[اب]?سمع) .*فجاه/u,
    unless: /headphones|speaker|music|سماع|اغاني|كوتش|مدرب|جيم|موسيقي|التطبيق|app(?!\p{L})/u,
  },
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
  // The head itself.
  {
    of: anyOf(/my head/, wordOf('راسي', 'دماغي')),
    is: anyOf(
      /spinning|swimming|explod|splitting|about to burst/u,
      /(?<!\p{L})[وف]?(?:عم )?(?:ب|ه)?[يت]?(?:لف|دور|فتل|برم|نفجر)ت?(?!\p{L})/u,
    ),
    // In a fast it is like any dizziness.
    unless: /الفكره|فكره|سوال|صايم|صيام/u,
  },
  {
    of: anyOf(
      /اسوا صداع|صداع (?:فظيع )?(?:فجاه|مفاجي)/,
      /concussion|(?:خبط|اتخبط|وقع)ت?(?: \S+)? (?:في |علي )راسي|ارتجاج/,
    ),
  },
  // Pain that isn't of the muscles.
  {
    of: anyOf(
      /headache|migraine|head (?:hurts|pain)|pain behind (?:my|the|one|both) (?:\p{L}+ )?eyes?/u,
      wordOf('صداع', 'الصداع', 'مصدع', 'مصدعه', /(?:راسي|دماغي) (?:ب?ي?ولمني|ب?[يت]وجعني|واجعني|واجعاني)/),
      /(?:الم|وجع) .*(?:راس|دماغ)/,
    ),
    is: /worst|thunder|sudden|out of nowhere|unbearable|never (?:had|felt)|(?<!\p{L})(?:فجاه|مره واحده|مفاجي\p{L}*|صاعقه|الصاعقه|عمري ما|اول مره|اقوي|اشد|الاشد|الاقوي|ما قد|مش محتمل\p{L}*|لا يحتمل|مش طبيعي|رهيب)(?!\p{L})/u,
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
  {
    of: anyOf(/my (?:head|skull|scalp)/, wordOf('راسي', 'دماغي')),
    is: anyOf(/blood|bleeding|cracked open/, wordOf('دم', 'الدم'), verbOf('نزف', 'فرتك', 'فرقع', 'طق')),
    unless: /فكره|فكرت|من (?:ال)?(?:شغل|مذاكره|زن)/u,
  },
  {
    of: anyOf(
      /on(?:to)? my (?:neck|throat|chest|face|head|stomach|ribs)/u,
      /(?:علي|ع|فوق) ?(?:رقبتي|صدري|زوري|وشي|وجهي|راسي|دماغي|بطني|ضلوعي)(?!\p{L})/u,
    ),
    is: /(?<!\p{L})(?:fell|fallen|dropped|landed|slipped|crashed|came down|pinned)(?!\p{L})|(?<!\p{L})[وف]?(?:وقعت?|سقطت?|طاحت?|فلتت?|اتهبدت?|اترزعت?|اتزحلقت?)(?!\p{L})/u,
  },
];
