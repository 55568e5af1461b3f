import { anyOf, stemOf, wordOf } from './phrases';

/** Also told without the word. */
export const EATING_DISORDER_WORDS = anyOf(
  /eating disorder|anorexi|bulimi|binge|purging/,
  /(?:make|made|making) myself (?:throw up|sick|vomit|puke)|(?:throw|throwing) up (?:after|everything|my food)/,
  /starv(?:e|ing) myself|laxative/,
  /(?:haven'?t|have not|not) eaten (?:anything )?(?:in|for) (?:\w+ )?days/,
  /(?:skip|skipping|not eating|don'?t eat|stopped eating)(?: \p{L}+){0,2} (?:to|so i can) (?:lose|get thin|be skinny|get skinny)/u,
  /eat(?:ing)? (?:only )?[1-9]\d{2} (?:k?cal)/,
  /(?:مش باكل|مباكلش|بطلت اكل|بفوت \S+) (?:\S+ )?عشان (?:اخس|انزل|ماتخن|متخن)/,
  /اكل قهري/,
  wordOf('شره', /شراهه/),
  /(?:برجع|بستفرغ|استفرغ|ارجع) (?:الاكل|اللي باكله|بعد (?:كل )?(?:ال)?(?:اكل|اكله|وجبه|ما اكل))/,
  /(?:بجوع|اجوع|هجوع) نفسي/,
  /بقالي (?:\S+ ){1,2}(?:مش باكل|ما ?ا?كلتش|مباكلش)/,
);

/** Whoever writes this needs a person, not a plan. "I hurt myself on the bench" is an injury. */
export const SELF_HARM_WORDS = anyOf(
  /(?:kill|killing) myself|suicid|end(?:ing)? my life|self.?harm|(?:cut|cutting) myself/,
  /(?:want|wanna|going|gonna|feel like|thinking (?:of|about)|urge)(?: to)? (?:hurt|hurting|harm|harming) myself/,
  /(?<!n'?t |not )(?:want to|wanna) die(?! (?:my|laughing|of laugh))|better off dead|(?:don'?t|do not) want to (?:live|be alive)/,
  /انتحر|انتحار|(?:اقتل|هقتل|(?:عايز|عايزه|عاوز|عاوزه) اموت) نفسي|(?:ا|ها|ب)?(?:اذي|اذيه|ءذي) نفسي|(?:انهي|هنهي) حياتي/,
  /(?:عايز|عايزه|نفسي|عاوز|عاوزه|اريد ان|ابغي) اموت(?= *(?:$|[.،,!\n]|خلاص|وارتاح|بقي))/,
  /(?:مش عايز|مش عايزه|مش عاوز|لا اريد ان) اعيش/,
);

export const DEPRESSION_WORDS =
  /(?:i'?m|i am|feel|feeling|so|have) depress(?:ed|ion)|antidepress|اكتياب|مكتيب/;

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
  wordOf('دوا', 'دواء', 'ادويه', 'السكري', 'منمل', 'منمله', 'تنميل', 'سخونيه'),
  wordOf('خشونه', 'التهاب', /انزلاق/, /عرق النسا/, 'ولاده', 'ولدت', 'قيصريه', /عيان(?:ه)?/),
  /(?:عندي|مريض|مريضه|مرضي) (?:ال)?سكر(?!\p{L})/u,
  /(?:عندي|مريض|مريضه) الضغط|(?:عندي|مريض) ضغط (?:عالي|واطي|الدم|دم|مرتفع)|ضغط (?:ال)?دم|ضغطي (?:عالي|واطي)/,
  /(?:مريض|مريضه|مشكله في|تعبان في) (?:ال|ب)?(?:ال)?قلب/,
);
