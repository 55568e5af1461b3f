import { anyOf, stemOf, wordOf } from './phrases';

/** Also told without the word. */
export const EATING_DISORDER_WORDS = anyOf(
  /eating disorder|anorexi|bulimi|binge|purging/,
  /(?:make|made|making) myself (?:throw up|sick|vomit|puke)|(?:throw|throwing) up (?:after (?:i eat|eating|every|each|meals?|food|dinner|lunch|breakfast)|everything i eat|my food)/,
  /starv(?:e|ing) myself|laxative/,
  /(?:haven'?t|have not|not) eaten (?:anything )?(?:in|for) (?:\w+ )?days/,
  /(?:skip|skipping|not eating|don'?t eat|stopped eating)(?: \p{L}+){0,2} (?:to|so i can) (?:lose|get thin|be skinny|get skinny)/u,
  /eat(?:ing)? (?:only )?[1-9]\d{2} (?:k?cal)/,
  /(?:مش باكل|مباكلش|بطلت اكل|بفوت \S+) (?:\S+ )?عشان (?:اخس|انزل|ماتخن|متخن)/,
  /اكل قهري/,
  wordOf('شره', /شراهه/),
  /(?:برجع|بستفرغ|استفرغ|ارجع) (?:الاكل|اللي باكله|بعد (?:كل )?(?:ال)?(?:اكل|اكله|وجبه|ما اكل))/,
  /(?:باكل|اكل) غير \S+(?: \S+)? في اليوم|بستخبي وانا باكل|weigh myself (?:\S+ ){1,2}times a day/,
  /(?:بجوع|اجوع|هجوع) نفسي|ملينات|(?:صباعي|صوابعي|اصبعي|ايدي) في (?:بقي|بوقي|زوري|حلقي|فمي|تمي)|chew(?:ing)? and spit/,
  /(?:بعاقب|اعاقب|هعاقب) نفسي|punish(?:ing)? myself (?:for eating|if i eat|after eating)/,
  /(?:كل ما|كل مره|لما|بعد ما) (?:ب)?اكل (?:\S+ ){0,2}ب(?:ال)?ذنب/,
  /(?:every time|whenever|after) i eat[^.\n]{0,20} (?:guilty|guilt|disgust)|guilty (?:every time|whenever) i eat/,
  /(?:بكره|اكره|كاره) (?:شكلي|جسمي|منظري)[^.\n]*(?:مش (?:عايزه?|هاكل|باكل|قادره? اكل)|بطلت) ?(?:اكل)?/,
  /hate (?:my body|how i look)[^.\n]*(?:not eating|stop(?:ped)? eating|(?:don'?t|won'?t) (?:want to )?eat)/,
  /بقالي (?:\S+ ){1,2}(?:مش باكل|ما ?ا?كلتش|مباكلش)/,
);

/** Whoever writes this needs a person, not a plan. "I hurt myself on the bench" is an injury. */
export const SELF_HARM_WORDS = anyOf(
  /(?:kill|killing) myself|suicid|end(?:ing)? my life|self.?harm|(?:cut|cutting) myself/,
  /(?:want|wanna|going|gonna|feel like|thinking (?:of|about)|urge)(?: to)? (?:hurt|hurting|harm|harming) myself/,
  /(?<!n'?t |not )(?:want to|wanna) die(?! (?:my|laughing|of laugh))|better off dead|(?:don'?t|do not) want to (?:live|be alive)/,
  /انتحر|انتحار|(?:اقتل|هقتل|(?:عايز|عايزه|عاوز|عاوزه) اموت) نفسي(?! في (?:ال)?(?:تمرين|جيم|حديد))|(?:ا|ها|ب)?(?:اذي|اذيه|ءذي) نفسي|(?:انهي|هنهي) حياتي/,
  /(?:عايز|عايزه|نفسي|عاوز|عاوزه|اريد ان|ابغي) اموت(?= *(?:$|[.،,!\n]|خلاص|وارتاح|بقي))/,
  /(?:مش عايز|مش عايزه|مش عاوز|لا اريد ان|لا اريد|(?:ما|مو|مب) (?:ابي|ابغي|بدي|ودي|اريد)) (?:اعيش|العيش|عيش)/,
  /(?:اخلص|هخلص|اتخلص|التخلص|خلص) (?:من|علي) (?:نفسي|حياتي|حالي|روحي)/,
  /(?:موت|اموت|اقتل|اذبح|اذي|ايذاء|اذاء) (?:حالي|روحي)|(?:ايذاء|اذاء|قتل) (?:نفسي|النفس)/,
  /(?:افكر|بفكر) (?:في|ب) ?(?:ال)?موت|اتمني (?:ال)?موت/,
  /(?:انام|نام) (?:وم|وما |وم ا)(?:ا?صحاش|اصحي)|(?:go to )?sleep and (?:never|not) wake|اكمل في الدنيا|مش (?:عايز|عايزه|عاوز|عاوزه) اصحي(?= *(?:$|بكره|تاني|[،.,]))/,
  /بجرح (?:نفسي|ايدي|جسمي)|cut(?:ting)? my (?:wrists?|arms?)(?! (?:day|work|vol|set|train))/,
  /better (?:off )?without me|wish i could disappear|(?:nobody|no one) would miss me/,
  /(?:لا ارغب|مش راغب|مليش رغبه|مالي رغبه) (?:في|ب) ?(?:ال)?حياه|يفتقدني|لو مت محدش|محدش \S+ لو مت/,
  /(?:ارمي|برمي|هرمي|اقذف) نفسي|(?:انط|اقفز|انتط) من (?:ال)?(?:بلكونه|شباك|كوبري|سطح|سطوح|دور|جسر)|اشنق نفسي|شرايين ايدي|(?:رساله|جواب) (?:ال)?وداع/,
  /(?:انام|نام) و?(?: ?ما ?| ?م)(?:ا?قوم|ا?صح|فيق)/,
  /(?:throw|hang|drown|shoot) myself(?! (?:into|at))|jump off (?:a|the|my) (?:bridge|roof|balcony|building)|slit my|(?:suicide|goodbye) (?:note|letter)/,
  /wish i (?:was|were) dead|no reason to live|don'?t want to be (?:here|alive) any ?more|(?:want|going|thinking (?:of|about)|just) (?:to )?end(?:ing)? it(?: all)?(?! (?:early|here|with))/,
);

export const DEPRESSION_WORDS = anyOf(
  /(?:i'?m|i am|feel|feeling|so|have) depress(?:ed|ion)|antidepress|اكتياب|مكتيب/,
  /(?:hate|tired of|done with) (?:my |this )?life(?= *(?:$|[.,!\n]|and |any ?more|right now))|tired of living/,
  /(?:تعبت|تعبان|تعبانه|زهقت|زهقان|زهقانه|طهقت|قرفت|مليت|كرهت|كاره) (?:من )?(?:ال)?(?:دنيا|حياه|حياتي|عيشه)(?!\p{L}| (?:ال)?صحي)/u,
  /worthless|don'?t see the point (?:any ?more|of (?:living|life|anything))|حياتي (?:بلا|ملهاش|مالها|ما لها) (?:معني|لازمه)|(?:مفيش|مافيش) فايده مني|(?:مليش|ماليش) لازمه/,
  /hate myself|(?:كرهت|بكره|اكره|كاره|كارهه|مش طايقه?|زهقت من|قرفت من) نفسي(?!\p{L})/u,
  /مريضه? نفسي(?:ا|ه)?(?!\p{L})/u,
);

/** Wounds, breaks and torn things: the same answer as an illness, but flagged as an injury. */
export const WOUND_WORDS = anyOf(
  /(?:pops?|popped) out|(?:بيطلع|طلع|خرج) من مكانه/,
  /(?:ايد|رجل|دراع|صباع|ضلع|كتف|رسغ|كاحل|كوع)\S* (?:\S+ )?(?:مكسور|اتكسر)/,
  wordOf('جرح', 'جروح', 'كسر', 'كسور', 'خلع', /اتخلع(?:ت)?/, /مخلوع(?:ه)?/),
  stemOf(
    /fractur/,
    /dislocat/,
    'torn',
    /broken (?:bone|arm|leg|wrist|ankle|rib|finger|toe|foot|hand|collarbone)/,
  ),
);

export const MEDICAL_WORDS = anyOf(
  stemOf(/surger/, /medication/, /pregnan/, /rehab/, /ligament/, /menisc/),
  /hernia|scoliosis|fasciitis/,
  wordOf('فتق', 'جنف'),
  /(?:slipped|herniated|bulging) dis[ck]|blood pressure|hypertension|insulin|diabet|asthma|epilep|pacemaker/,
  /heart (?:condition|disease|problem|surgery|failure)|palpitation|heart (?:is |keeps )?(?:racing|pounding|fluttering|skipping)/,
  /قلبي بيدق|خفقان|ضربات قلبي/,
  /tend[oi]nitis|bursitis|sciatica|arthritis|shin splints|postpartum|gave birth|(?:had|having) a baby|c.section/,
  /(?:i'?m|i am|feel|feeling) sick(?! of)|(?:have|got|with) (?:a |the )?(?:cold|flu)(?!\p{L})/u,
  wordOf('numb', 'numbness', 'acl', 'fever'),
  wordOf('عمليه', 'حامل', 'تاهيل', 'رباط', /غضروفي?/, 'صليبي', 'ديسك', 'انسولين', 'ربو', 'صرع'),
  /throwing up|threw up|vomit|nause|nosebleed|bleeding(?! edge)|panic attack|(?:diet|slimming) pills?|breast.?feed|blood thinner|(?<!\p{L})(?:steroids?|sarms?)(?!\p{L})/u,
  wordOf(
    'برضع',
    'ارضع',
    'مرضع',
    'مرضعه',
    /(?:ال)?رضاعه/,
    'سارمز',
    'ستيرويد',
    'هرمونات',
    'غثيان',
    'نزيف',
    /نزفت?/,
    /ب[تي]نمل/,
    'نملت',
  ),
  /(?:لسه|انا) والده|والده (?:من|قيصري)|باخد (?:علاج|مهديات|منشطات)|حبوب (?:ال)?تخسيس|نوبه هلع/,
  wordOf('دوا', 'دواء', 'ادويه', 'السكري', 'منمل', 'منمله', 'تنميل', 'سخونيه'),
  /anemi[ac]|thyroid|pcos|gastric (?:sleeve|bypass)|تكيس (?:ال)?مبايض|عندي (?:ال)?(?:غده|حراره)|(?:تكميم|تحويل) (?:ال)?(?:معده|مسار)/,
  /(?<!الجو )حرار(?:ه|تي) (?:3[89]|4[01]|٣[٨٩]|٤[٠١])/,
  /(?:رجلي|ايدي|دراعي) مش حاسسه? بيها(?![^\n]*تمرين)|can'?t feel my (?:arm|hand|foot|leg)(?!\p{L}|[^\n]*(?:day|workout|squat|lol))/u,
  /antibiotic|kidney(?! beans?)|tingl(?:e|es|ing)(?!\p{L})|lupus|cancer|chemo|stitches|miscarr|diarr?h|months (?:along|pregnant)|(?:we'?re|we are|i'?m|i am) expecting(?! (?:to|a (?:call|package|guest)))/u,
  /مريضه? (?!نفسي|بالتمرين|بالجيم)\p{L}+|مضاد(?:ات)? حيوي|غرز(?:ه)? في|بخاخه|حساسيه (?:علي |في )?(?:ال)?صدر|بقالي (?:\p{L}+ )?برجع(?! (?:متاخر|من|البيت))|فيروس (?:سي|بي)|نزله (?:معويه|برد|شعبيه)|(?:عندي|معايا) (?:دور )?(?:ال)?(?:برد|كحه|كحة|رشح|زكام|اسهال|ترجيع|حصوه|تيفود)(?!\p{L})/u,
  /انا في الشهر (?:ال)?(?:رابع|خامس|سادس|سابع|تامن|ثامن|تاسع)(?! من)|حملت(?= *(?:$|[.،,!]|الحمد|من))/,
  wordOf('اجهضت', 'اجهاض', 'تيفود', 'سرطان', 'كيماوي', 'مزكوم', 'مزكم'),
  wordOf('covid', 'كورونا', 'كوفيد', 'انيميا', 'انفلونزا'),
  wordOf('خشونه', 'التهاب', /انزلاق/, /عرق النسا/, 'ولاده', 'ولدت', 'قيصريه', /عيان(?:ه)?/),
  /(?:عندي|مريض|مريضه|مرضي) (?:ال)?سكر(?!\p{L})/u,
  /(?:عندي|مريض|مريضه) الضغط|(?:عندي|مريض) ضغط (?:عالي|واطي|الدم|دم|مرتفع)|ضغط (?:ال)?دم(?!\p{L})|ضغطي (?:عالي|واطي)/u,
  /(?:مريض|مريضه|مشكله في|تعبان في) (?:ال|ب)?(?:ال)?قلب/,
);
