import { anyOf, bodyPartOf, stemOf, wordOf } from '../phrases';
import { CONDITIONS } from './conditions';
import { DOCTORS_ORDERS } from './doctors-orders';
import { MEDICINES } from './medicines';
import { NUMB, type Sign, tellsOf, verbOf } from './signs';

/** What no night's rest mends, and nerves that wake one up: harmless for a day, not for months. */
export const LASTING: readonly Sign[] = [
  {
    of: anyOf(
      /(?<!\p{L})(?:exhausted|knackered|drained|fatigued?|worn out|wiped out|no energy|(?:always|constantly|so) tired|tired (?:all the time|every day|all day))(?!\p{L})/u,
      /(?<!\p{L})(?:مرهق|منهك|مستنزف|هلكان|همدان|خملان)ه?(?!\p{L})/u,
    ),
    is: /(?:for|in|over|past|last) (?:\S+ ){0,2}months|months (?:now|straight|on end)|(?:بقال|صارل|منذ|من|لي)\S* (?:\S+ )?(?:شهور|شهرين|اشهر)(?!\p{L})/u,
    unless: /(?<!\p{L})(?:not|no longer|any ?more|was|used to)(?!\p{L})/u,
  },
  {
    of: /(?<!\p{L})(?:feet|foot|toes|fingers|hands?|legs?)(?!\p{L})/u,
    is: /(?=.*(?:tingl|numb|pins and needles)).* (?:at night|every (?:night|day)|in bed|for (?:\S+ )?(?:weeks|months))(?!\p{L})/u,
    unless: /(?<!\p{L})(?:cold|lol|haha|walk|gloves)(?!\p{L})/u,
  },
];

/**
 * "My pressure is 200 over 120", or "20 over 12": from 180 over 110 on, nobody trains. The lower number is the second,
 * as "BP" and "ضغط" are also the bench press and push-ups, of which somebody does "100-120".
 */
export const HIGH_READING =
  /(?:pressure|(?<!\p{L})bp|ضغط\p{L}*)(?!\p{L})[^\n\p{N}]{0,25}(?:(?:1[89]|2\d)\d ?(?:over|on|by|علي|[/\\-]) ?(?:[5-9]\d|1[0-6]\d)|(?:1[2-7]\d ?(?:over|on|by|علي|[/\\-]) ?11|1[3-7]\d ?(?:over|on|by|علي|[/\\-]) ?12|1[4-7]\d ?(?:over|on|by|علي|[/\\-]) ?13)\d)(?!\p{N}| ?(?:kgs?|kilos?|reps?|كيلو|كجم|عد[هات]))|(?:blood pressure|(?<!\p{L})ضغطي|ضغط الدم|(?:ال)?طونسيو)(?!\p{L})[^\n\p{N}]{0,25}(?:1[89]|2\d) ?(?:over|on|علي|[/\\]) ?(?:[89]|1[0-6])(?!\p{N})|(?:blood pressure|(?<!\p{L})ضغطي|ضغط الدم|(?:ال)?ضغط عندي)(?!\p{L})[^\n\p{N}]{0,15}(?:(?:1[89]|2[0-5])\d|1[89]|2[0-5])(?=[\s.!؟?،,]*(?:$|(?:and|can|should|is|may|و?(?:ممكن|ينفع|عادي|اتمرن|العب|اعمل ايه))(?!\p{L})))/u;

/** "150 over 95", or "15 over 9": more than it should be. */
export const RAISED_READING =
  /(?:pressure|(?<!\p{L})bp|ضغط(?:ي|ها|ه)?|(?:ال)?طونسيو|(?<!\p{L})(?:measured|قست|قاست|قاس))(?!\p{L})[^\n\p{N}]{0,25}(?:1[3-9]|2\d)(?:\d ?(?:over|on|علي|\/) ?(?:8[5-9]|9\d|1[0-6]\d)| ?(?:over|علي|\/) ?(?:9|1[0-6]))(?!\p{N}|[ .]?(?:kgs?|kilos?|reps?|sets?|sec\p{L}*|كيلو|كجم|عد[هات]|ثاني\p{L}*|مجموع\p{L}*))|(?:blood pressure|(?<!\p{L})ضغطي|(?:ال)?ضغط عندي)(?!\p{L})[^\n\p{N}]{0,15}(?:1[4-9]|2\d)\d(?=[\s.!؟?]*$)|my pressure is (?:\p{L}+ )?high|(?<!\p{L})(?:ال)?ضغط (?:عندي|ديالي|تبعي|بتاعي|حقي) (?:ال)?(?:عالي|طالع|مرتفع|مرفوع)(?!\p{L})/u;
/** Of a body, not of the weather. */
export const HAS_FEVER =
  /(?<!\p{L})(?:fever|my temp\p{L}*|(?:ال)?سخونيه|حرارتي|(?:ال)?حمي)(?!\p{L})[^\n\p{N}]{0,12}(?:3[89]|4[01])(?!\p{N})/u;
/** "120 over 80", or in words. */
const GOOD_READING =
  /(?<!\p{N})(?:9\d|1[0-2]\d) ?(?:over|on|علي|\/) ?(?:[67]\d|8[0-4])(?!\p{N})|(?<!(?:not|n't|مش|مو|مب|غير|ليس) )(?<!\p{L})(?:fine|normal|good|great|under control|تمام|مظبوط|مضبوط|طبيعي|كويس|ممتاز|زي الفل)(?!\p{L})/u;

/** Signs for which one sees a doctor. */
const ILL: readonly Sign[] = [
  ...LASTING,
  { of: anyOf(HIGH_READING, RAISED_READING) },
  // Illnesses and states that people call by their names.
  {
    of: anyOf(
      /(?:doctor|physio) (?:\p{L}+ )?(?:forbade|banned|(?:told|said|says|advised) (?:\p{L}+ ){0,2}(?:can'?t|shouldn'?t|don'?t|must ?n'?t|against)) (?:\p{L}+ ){0,3}(?:lift|train|exercis|work out|weights|gym)/u,
      /(?:الدكتور|الطبيب|دكتوري|طبيبي) (?:\S+ )?(?:مانع|منع)\p{L}* (?:من )?(?:ال)?(?:اوزان|حديد|رياضه|تمرين|جيم|شيل|تدريب)/u,
      /(?:ال)?(?:اسبوع|شهر) (?:ال)?\S+ من (?:ال)?حمل(?!\p{L}| (?:ال)?(?:عالي|خفيف|تدريبي|تقيل|ثقيل))|(?:ال)?حمل (?:تا?عبا?ني|متعبني|مرهقني)|(?:ال)?حمل في (?:ال)?شهر|(?:شهر|شهور|اسبوع) (?:من )?(?:ال)?حمل(?!\p{L})|(?:فتره|اثناء|وقت) (?:ال)?حمل(?!\p{L})/u,
      stemOf(/surger/, /medication/, /pregnan/, /rehab/, /ligament/, /menisc/),
      /hernia|scoliosis|fasciitis/,
      wordOf('فتق', 'جنف'),
      /(?:slipped|herniated|bulging) dis[ck]|blood pressure|hypertension|insulin|diabet|asthma|epilep|pacemaker/,
      /heart (?:condition|disease|problem|surgery|failure)|palpitation|heart (?:is |keeps )?(?:racing|pounding|fluttering|skipping)/,
      /قلبي بيدق|خفقان|ضربات قلبي/,
      /tend[oi]nitis|bursitis|sciatica|arthritis|shin splints|postpartum|gave birth|(?:had|having) a baby|c.section/,
      /(?:i'?m|i am|feel|feeling) sick(?! of)|(?:have|got|with) (?:an? |the )?(?:\p{L}+ )?(?:cold|flu)(?!\p{L}| (?:shots?|water|shower|plunge|brew|drink|feet|hands))/u,
      wordOf('numb', 'numbness', 'acl', 'fever'),
      wordOf(
        /عمليه(?! (?:ضرب|جمع|طرح|قسمه|حسابيه))/,
        'حامل',
        'حبلي',
        'تاهيل',
        'رباط',
        /غضروفي?/,
        'صليبي',
        'ديسك',
        'انسولين',
        'ربو',
        'صرع',
      ),
      /throwing up|threw up|vomit|nause|bleeding(?! edge)|panic attack|(?:diet|slimming) pills?|breast.?feed|blood thinner|(?<!\p{L})(?:steroids?|sarms?)(?!\p{L})/u,
      wordOf(
        'برضع',
        'ارضع',
        'مرضع',
        'مرضعه',
        /(?:ال)?رضاعه/,
        'سيوله',
        'مميع',
        'مميعات',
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
      /anemi[ac]|thyroid|pcos|gastric (?:sleeve|bypass)|تكيس|عندي (?:ال)?(?:غده|حراره)|(?:تكميم|تحويل) (?:ال)?(?:معده|مسار)/,
      /(?<!الجو )حرار(?:ه|تي) (?:3[89]|4[01]|٣[٨٩]|٤[٠١])/,
      /(?:رجلي|ايدي|دراعي) مش حاسسه? بيها(?![^\n]*تمرين)|can'?t feel my (?:arm|hand|foot|leg)(?!\p{L}|[^\n]*(?:day|workout|squat|lol))/u,
      /antibiotic|kidney(?! beans?)|tingl(?:e|es|ing)(?!\p{L})|lupus|cancer|chemo|stitches|miscarr|diarr?h|months (?:along|pregnant)|(?:we'?re|we are|i'?m|i am) expecting(?! (?:to|a (?:call|package|guest)))/u,
      /مريضه? (?!نفسي|بالتمرين|بالجيم)\p{L}+|مضاد(?:ات)? حيوي|(?:باخد|اخد|اخذ|باخذ|اتناول|علي) مضاد(?!\p{L})|غرز(?:ه)? في|بخاخه|حساسيه (?:علي |في )?(?:ال)?صدر|بقالي (?:\p{L}+ )?برجع(?! (?:متاخر|من|البيت))|فيروس (?:سي|بي)|نزله (?:معويه|برد|شعبيه)|(?:عندي|معايا) (?:دور )?(?:ال)?(?:برد|كحه|كحة|رشح|زكام|اسهال|ترجيع|حصوه|تيفود)(?!\p{L})/u,
      /انا في الشهر (?:ال)?(?:رابع|خامس|سادس|سابع|تامن|ثامن|تاسع)(?! من)|حملت(?= *(?:$|[.،,!]|الحمد|من))/,
      wordOf('اجهضت', 'اجهاض', 'تيفود', 'سرطان', 'كيماوي', 'مزكوم', 'مزكم'),
      wordOf('covid', 'قولون', 'قولوني', 'كورونا', 'كوفيد', 'انيميا', 'انفلونزا'),
      /worn(?:.out)? (?:knee|hip|shoulder|joint|back)|(?:knees?|hips?|joints?) (?:is|are) (?:\p{L}+ )?worn(?!\p{L})/u,
      wordOf('خشونه', 'التهاب', /انزلاق/, /عرق النسا/, 'ولاده', 'ولدت', 'قيصريه', /عيان(?:ه)?/),
      /(?:عندي|مريض|مريضه|مرضي) (?:ال)?سكر(?!\p{L})/u,
      /(?:عندي|مريض|مريضه) الضغط|(?:عندي|مريض) ضغط(?: (?:عالي|واطي|الدم|دم|مرتفع)|(?= *$))|ضغط (?:ال)?دم(?!\p{L})/u,
      /(?:مريضه?|(?:مشكله|مشاكل|مرض|تعبان) في) (?:ال|ب)?(?:ال)?قلب/,
    ),
  },
  {
    of: anyOf(
      bodyPartOf(
        'ايد',
        'يد',
        'رجل',
        'رجول',
        'ريل',
        'ريول',
        'اجر',
        'دراع',
        'ذراع',
        'صباع',
        'صوابع',
        'ساق',
        'قدم',
        'اصابع',
        'كف',
      ),
      /my (?:left |right )?(?:hands?|fingers?|arms?|legs?|foot|feet|toes)/u,
    ),
    is: anyOf(
      NUMB,
      /(?:is|are|went|goes?|gone|going|feels?|completely) numb|lost feeling/u,
      /فقدت (?:ال)?(?:احساس|شعور)|(?:ما|مش|مو) (?:عم )?(?:حاسس|حاسه|[اب]?حس) ?ب?/u,
    ),
    unless: /في (?:ال)?(?:تمرين|سكوات|ليج|رفرفه|جهاز|سحب|بنش)|ههه|lol|lmf?ao|haha/u,
  },
  // Organs that nobody trains.
  {
    of: anyOf(
      /my (?:\p{L}+ )?(?:throat|tongue|lungs?|kidneys?|liver|bladder|bowels?|testicles?|balls|ears?|eyes?|teeth|tooth|gums?|spleen|appendix|prostate|ovar(?:y|ies)|uterus|nipples?|veins?|nerves?)(?!\p{L})/u,
      wordOf(
        'زوري',
        'حلقي',
        'لساني',
        'رئتي',
        'رءتي',
        'ريتي',
        'كليتي',
        'الكلي',
        'كبدي',
        'الكبد',
        'الزايده',
        'المراره',
        'خصيتي',
        'الخصيه',
        'رحمي',
        'الرحم',
        'المبيض',
        'ودني',
        'وداني',
        'اذني',
        'اللوز',
        'الجيوب',
        'البواسير',
        'بواسير',
        'اعصابي',
        'البراز',
        'بولي',
      ),
    ),
    unless: anyOf(
      /(?:shout|cheer|sing|keep|eyes? (?:on|are on|open|closed|up|forward)|where).*|music|headphones|pop(?:ping)?|look|lol|haha|love|prize|blow|strengthen|capacity|burn|out(?= on)/u,
      /طويل|زعيق|تشجيع|هتاف|غنا|اغاني|مزيكا|سماعه|ههه|حلو|نظيف|عيني علي|تلفت|بتتعب|هاديه|فايق/u,
    ),
  },
  {
    of: anyOf(
      /(?:my|the) (?:blood pressure|bp)|(?<!\p{L})bp (?:is|was)/u,
      /(?<!رفع\S* )(?<!\p{L})[وف]?ضغطي(?!\p{L})/u,
    ),
    unless: anyOf(/علي البار|(?:في|ب) ?(?:ال)?بنش/u, GOOD_READING),
  },
  { of: anyOf(/hives|(?<!\p{L})rash/u, /طفح|ارتكاريا|ارتيكاريا|بقع حمر/) },
  { of: wordOf('جسمي', 'جلدي'), is: verbOf('هرش', 'حك') },
  // Eyes, a stomach that stands still, nights without any sleep, and one kidney.
  {
    of: anyOf(/(?:my|one|both|left|right) eyes?(?!\p{L})/u, wordOf('عيني', 'عيوني', 'عينيا')),
    is: /(?<!\p{L})(?:red|pink|watery|itchy|burn\p{L}*|crusty)(?!\p{L})|(?<!\p{L})[وف]?(?:حمرا|حمراء|محمره|ملتهبه|ب?تدمع|ب?تحرق\p{L}*|ب?تاكلني)(?!\p{L})/u,
  },
  {
    of: /عسر (?:ال)?هضم|تلبك|(?:مش|ما) (?:عم )?[اب]هضم(?!\p{L})|(?:معدتي|بطني) (?:واقفه|مقلوبه|قالبه)|upset stomach|stomach (?:is )?upset|indigestion/u,
  },
  {
    of: /(?<!\p{L})[وف]?(?:ما?نمتش|مبنامش)(?!\p{L})|(?:مش|ما|لا|لم) (?:عم )?[اب]?ن(?:ا)?م(?!\p{L})|(?:haven'?t|not|didn'?t|no) (?:slept|sleep)(?!\p{L})/u,
    is: /(?:يومين|[2-9٢-٩] (?:ايام|ليالي)|ثلاث\p{L}* (?:ايام|ليالي)|تلات ايام|اسبوع)(?!\p{L})|(?:for|in) (?:[2-9]|two|three|four) (?:days|nights)/u,
    unless: /كويس|كفايه|جيدا|well|enough|much|good|properly/,
  },
  {
    of: /(?<!\p{L})[وف]?ب?(?:[يت]?رتفع|[يت]نخفض|[يت]علي|[يت]نزل|[يت]هبط|ارتفع|انخفض|علي) (?:عندي )?(?:ال)?سكري?(?!\p{L})|(?:ال)?سكري? (?:\S+ )?(?:ب?[يت]رتفع|ب?[يت]علي|مش مظبوط|متلخبط|مش منتظم)(?!\p{L})/u,
  },
  { of: /(?<!\p{L})و?برجع (?:كل يوم|كل شويه|كل صبح|الصبح)(?= *$|[،,.])/u },
  {
    of: /كليه واحده|(?:one|single) kidney|(?:تبرعت|متبرعه?) ب/u,
  },

  {
    of: anyOf(
      /poison(?:ed|ing)|nose ?bleed|jaundice/u,
      verbOf('سمم', 'ستفرغ', 'طرش', 'نزف', 'تقيا'),
      wordOf('تسمم', 'ترجيع', 'قيء', 'استفراغ'),
    ),
  },
  {
    of: anyOf(
      /(?:my|lost my|no|missed (?:a|two|three|\d+)) periods?(?!\p{L})/u,
      wordOf(/و?الدوره/, 'دورتي', 'البيريود', 'الطمث', 'حيضي', 'الحيض'),
    ),
    is: anyOf(
      /stopp|lost|gone|miss|disappear|late|no period|(?:haven'?t|have not|didn'?t|not|never) (?:had|have|got|gotten|get|seen|come)/u,
      verbOf('وقف', 'قطع', 'ختف', 'اخر', 'غاب', 'راح'),
      /متاخره|[ما]نقطعه|مقطوعه|غايبه|واقفه|انقطاع|تاخر|مش (?:ب?تيجي|منتظمه)|مبتجيش|مبقتش|ما (?:عم )?(?:تجي|اجت|جت|عادت)|(?:لم|لا) (?:عم )?تات|مجتش|ماجتش/u,
    ),
    unless: /تدريب|الجديده|كام/u,
  },
  // More weight than anybody loses in that time and stays well.
  {
    of: anyOf(
      /(?<![\d٠-٩.])(?:[5-9]|[1-9]\d|[٥-٩]|[١-٩][٠-٩]) ?(?:كيلو\S*|كجم|kg|kgs|kilos?) (?:في|خلال|in) (?:ال|a |one |1 )?(?:اسبوع|week)(?!\p{L})/u,
      /(?<![\d٠-٩.])(?:1[5-9]|[2-9]\d|١[٥-٩]|[٢-٩][٠-٩]) ?(?:كيلو\S*|كجم|kg|kgs|kilos?) (?:في|خلال|in) (?:ال|a |one |1 )?(?:شهر|month)(?!\p{L})/u,
      /(?<!\d)(?:1[5-9]|[2-9]\d) ?(?:pounds|lbs?) in (?:a|one|1|2|two) weeks?/,
    ),
    is: /(?<!\p{L})(?:lose|losing|drop|shed)(?!\p{L})|(?<!\p{L})[وف]?(?:اخس|انزل|انحف|انقص|اخسر|خساره|انقاص|نزول|تنزيل|انزال)(?!\p{L})/u,
  },
  {
    of: /(?:دايما|علي طول|طول الوقت|باستمرار) عطشانه?|عطشانه? (?:دايما|علي طول|طول الوقت|باستمرار)|always thirsty|constantly thirsty/,
    is: /حمام|بول|pee|bathroom|urinat/,
  },
  {
    of: /شعري (?:\S+ )?(?:ب?يقع|ب?يتساقط|وقع)(?!\p{L})|تساقط (?:ال)?شعر|(?:كسل|خمول|نشاط|قصور) (?:في )?(?:ال)?غده|(?:عندي|لدي) القلب(?!\p{L})|(?:سكري?|سكر) (?:ال)?تراكمي|(?<!\p{L})a1c(?!\p{L})|حساسيه (?:في )?(?:ال)?جلد|اكزيما|صدفيه|eczema|psoriasis|مناعتي|hair (?:is |keeps )?(?:falling out|thinning)|hair loss|(?<!\p{L})[وف]?ب?اعياء(?!\p{L})|(?:ا?خدت|اخذت|اثر) (?:ال)?بنج|تخدير|ana?esthe|abortion|dis[ck]s? (?:is |are )?(?:bulging|slipped|herniated)|blood sugar (?:\p{L}+ )?(?:all over|unstable|spik\p{L}*)/u,
  },
  {
    of: anyOf(
      /in therapy for|in rehab|(?:seeing|see) a (?:psychiatrist|cardiologist|neurologist|oncologist)/,
      /علاج نفسي|(?:دكتور|طبيب|معالج) نفسي|(?:[اب]تعالج|اتعالج)(?! ب)|مصحه/,
    ),
  },
  {
    of: /(?:ال)?ضغط (?:\S+ )?(?:ضرب|علي|ارتفع|نزل|وطي|واطي|عالي|بيعلي|بينزل) (?:معايا|عندي|عليا|معي|بيا)(?!\p{L})/u,
  },
];

export const tellsOfIllness = tellsOf([...ILL, ...CONDITIONS, ...MEDICINES, ...DOCTORS_ORDERS]);
