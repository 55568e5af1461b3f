import { normalizeSearch } from '@velmo/exercise-catalog';
import { SETTINGS_INDEX } from '../../../guide/settings/settings-index';
import { TOOL_GROUPS } from '../../../guide/tool-catalog';
import { TRAINS_IN_RAMADAN } from '../actions/food-words';
import { NOTIFICATION_WORDS } from '../actions/notice-words';
import { anyOf, stemOf, wordOf } from '../phrases';

const HOW_MUCH = '(?:كام|كم|قد ايه|اد ايه|قديش|شقد)';
const NUTRIENTS = 'سعر\\S*|كالور\\S*|بروتين|كارب\\S*|نشويات|دهون|الياف|ماكرو\\S*';
const NUTRIENTS_EN = 'calories|cals?|kcal|protein|carbs?|fats?|fib(?:er|re)|macros';
const NEED = '(?:محتاج|احتاج|لازم|المفروض|يجب|ينبغي|مطلوب|اكل|باكل|اخد|اتناول|هدفي|في اليوم|يوميا|يومي)';
const ATE =
  '(?:ا?كلت|ا?تغديت|ا?تعشيت|ا?فطرت|تسحرت|اتسحرت|تناولت|شربت|اكلنا|تغدينا|طلبت|ضربت (?:ال)?(?:ساندوتش|وجبه|بيتزا))';

const EATEN = anyOf(
  new RegExp(`(?<!\\p{L})و?${ATE}(?!\\p{L})`, 'u'),
  /(?<!\p{L})(?:i (?:just )?(?:ate|had|drank|ordered)|just (?:ate|had|drank)|(?:had|ate|drank) (?:a|an|some|two|three|[0-9]+|\p{L}+) )/u,
);

/** What has been eaten or weighed is told to have it kept. */
export const TELLS = anyOf(EATEN, /(?<!\p{L})(?:وزني|im|i'm|i am|i weigh|weighed) (?:\S+ )?[0-9٠-٩]|اتوزنت/u);

/** Fasting for a day or on some days asks for no other meals, but it matters to the training. */
export const FASTING_TODAY = anyOf(
  /(?<!not |stopped |intermittent )fasting|(?<!\p{L})i fast(?!er)(?!\p{L})/u,
  wordOf(/صايمه?/, /[اهبن]?صوم/, 'صيام', 'صمت'),
);
/**
 * A body may be in trouble in more words than anybody has written down. Who speaks of one of these is sent to no screen:
 * what the chat doesn't know is answered with where to turn.
 */
export const MAY_BE_UNWELL = anyOf(
  /(?<!\p{L})(?:chest|heart(?! rate)|breath\p{L}*|throat|stomach|skin|itch\p{L}*|rash|hives|swell\p{L}*|swollen|faint\p{L}*|dizz\p{L}*|weird|strange|numb\p{L}*|tingl\p{L}*|blood|bleed\p{L}*|vomit\p{L}*|puk\p{L}*|throw(?:ing)? up|threw up|nause\p{L}*|sick|unwell|ill|blurry|headache|pain\p{L}*|hurt\p{L}*|aches?|sweating|shak\p{L}*|fever|pills?|weak|collapsed?|pass(?:ed)? out)(?!\p{L})/u,
  /by mistake|without (?:trying|any reason|a reason)|(?:for )?no reason|can'?t (?:swallow|speak|talk|see|move|feel|wake|stop (?:eating|crying))|won'?t wake|hate (?:myself|my (?:body|life))/,
  /صدر|قلبي|قلبه|زوري|حلق|ابلع|معدت|بطن|جلدي|جسمي (?!فين|في)|هرش|حكه|طفح|ورم|وارم|دوخ|دايخ|دوار|يغمي|هيغمي|اغماء|اغمي|غريب|نمل|تنميل|خدر|(?<!\p{L})(?:ال)?دم(?!\p{L})|ترجيع|برجع(?!\p{L})|بستفرغ|استفرغ|تقيا|غثيان|زغلل|صداع|وجع|بيوجع|يولم|الم(?!\p{L})|ضعف|بتعرق|رعش|سخون|حمي(?!\p{L})|حبايه|حبوب|ضيق|صفير|تسمم|مبحوح|مخنوق/u,
  /بالغلط|بالخطا|من غير سبب|بدون سبب|(?:مش عارفه?|لا اعرف|ما اعرف) (?:ليه|السبب|لماذا)|مش ب[يت](?:صحي|رد|تحرك)|لا (?:يستيقظ|يرد|يستجيب)|بكره (?:نفسي|حياتي|شكلي)|اكره (?:نفسي|حياتي|شكلي)/,
);

/** What is kept or shown on a screen of its own, and how people ask for it. The first one holds. */
export const DIARY: readonly (readonly [id: string, words: RegExp])[] = [
  [
    'privacyPolicy',
    anyOf(
      /privacy|(?:my|the) data (?:go|safe|stored|shared|sold|private)|(?:sell|share|store|keep|steal|(?<!i )see|read) my (?:data|photos|chats?|info)|who (?:can )?sees? my|what do you know about me/,
      /خصوصي\S*|بيانات(?:ي)? (?:\S+ )?(?:بتروح|بتتخزن|بتتباع|امان|في امان|امنه|محفوظه|فين)|(?:بتبيعوا|بتشاركوا|بتخزنوا|تشارك|تبيع|تخزن) (?:ال)?بيانات\S*|(?:تعرف|عارف|بتعرف) (?:ايه |ماذا )?عني|مين (?:بيشوف|يشوف|يقدر يشوف|شايف)/,
    ),
  ],
  [
    'foodPhoto',
    anyOf(
      /(?:photo|picture|pic|camera|snap) (?:\p{L}+ ){0,3}(?:food|meal|plate|lunch|dinner)|(?:log|track) (?:\p{L}+ ){0,3}(?:by|with|from) (?:a |the )?(?:photo|picture|pic|camera)/u,
      /[انت]?صور\S* (?:ال)?(?:اكل|وجب|طبق)\S*|(?:اكل|وجب)\S* (?:\S+ )?(?:بال|من ال)(?:صور|كامير)\S*/,
    ),
  ],
  [
    'food',
    anyOf(
      /what (?:did|have) i (?:eat|ate|eaten|have|had)|(?:calories|protein|carbs|macros)(?: \p{L}+){0,4} (?:left|remaining|so far)|(?:left|remaining) (?:calories|protein|carbs)/u,
      /(?:اكلت|كلت|اتغديت|اتعشيت|تناولت) ايه|(?:ايه|ماذا|شو|وش) (?:اللي )?(?:اكلت|كلت|تناولت)|(?:فاضل|باقي|بقي|متبقي)\S* (?:\S+ ){0,2}(?:ال)?(?:سعر|بروتين|كارب)|(?:سعر\S*|بروتين|كارب) (?:\S+ )?(?:ال)?(?:فاضل|باقي|متبقي)/,
    ),
  ],
  [
    'media',
    anyOf(
      /mobile data|using (?:up )?(?:all )?my data|(?:ال)?(?:داتا|باقه) (?:بت)?(?:خلص|خلصت)/,
      /(?:download|save) (?:the |all )?(?:\p{L}+ )?videos?|videos? (?:won'?t|don'?t|doesn'?t|not) |videos? (?:\p{L}+ ){0,3}(?:offline|download\w*|storage)/u,
      /(?:[انت]?حمل|[انت]?نزل|تحميل|تنزيل) (?:ال)?فيديو\S*|(?:ال)?فيديو\S* (?:\S+ )?(?:نت|تحميل|بتقطع|مش ب?ي?شتغل|مش ب[يت]شتغل|مش شغال\S*)/,
    ),
  ],
  ['barcode', anyOf(/bar ?code|scan (?:a |the )?(?:label|product|pack)/, /باركود|ملصق/)],
  [
    'nutrition',
    anyOf(
      /(?:hide|(?:don'?t|not) (?:want to |wanna )?(?:see|track|count|log)|stop (?:showing|tracking|counting)) (?:me )?(?:my |the )?(?:calories|macros|food)/,
      /(?:مش (?:عايزه?|عاوزه?)|لا اريد|اخفي|اخفاء|بلاش) (?:ان )?(?:اشوف |احسب |اعد |اسجل |اري )?(?:ال)?سعرات/,
    ),
  ],
  [
    'targets',
    anyOf(
      new RegExp(
        `(?:lower|raise|increase|reduce|decrease|cut|bump|more|less|fewer) (?:my |the )?cal|(?:قلل|خفف|زود|نزل|ارفع|زد|اخفض|احسب)\\S* (?:لي )?(?:ال)?سعرات|(?:${NUTRIENTS_EN}) (?:goal |target |intake )?(?:to|at|of|=)? ?[0-9]{2,4}|[0-9]{2,4} ?(?:g|grams?|جم|جرام|غرام)?(?: of)? (?:${NUTRIENTS_EN}|${NUTRIENTS})|(?:ال)?(?:${NUTRIENTS}) (?:\\S+ )?[0-9٠-٩]{2,4}|[0-9٠-٩]{2,4} ?(?:جم|جرام|غرام) (?:ال)?(?:${NUTRIENTS})|هدف\\S* (?:\\S+ ){0,2}(?:ال)?(?:${NUTRIENTS})|(?<!\\p{L})(?:سعراتي|بروتيني)(?!\\p{L})`,
      ),
      new RegExp(
        `how (?:much|many) (?:\\p{L}+ )?(?:${NUTRIENTS_EN}) (?:\\p{L}+ )?(?:do|should|can|must|to|am|per|a day)|how much (?:should|do) i eat|what(?:'?s| is| are) my (?:\\p{L}+ )?(?:${NUTRIENTS_EN})`,
        'u',
      ),
      new RegExp(
        `^(?=.*${HOW_MUCH})(?=.*(?<!\\p{L})(?:ال)?(?:${NUTRIENTS}))(?=.*(?<!\\p{L})${NEED})(?!.*(?:في|فيه|فيها) (?:ال|كام|كم))`,
        'u',
      ),
    ),
  ],
  [
    'foodSearch',
    anyOf(
      new RegExp(
        `(?:how (?:much|many) (?:${NUTRIENTS_EN}) (?:\\p{L}+ )?(?:in|has|does|is|are)|(?:${NUTRIENTS_EN}) (?:in|of) )`,
        'u',
      ),
      new RegExp(`^(?=.*${HOW_MUCH})(?=.*(?<!\\p{L})(?:ال)?(?:${NUTRIENTS}))`, 'u'),
      EATEN,
    ),
  ],
  [
    'weight',
    anyOf(
      /(?:goal|target|ideal|dream) weight|weight (?:chart|graph|history|trend|log)|weight (?:goal|target)|(?:be|reach|hit) [0-9]+ ?(?:kgs?|kilos?|lbs?|pounds)|(?:down|up) (?:[0-9.]+|a) ?(?:kgs?|kilos?|lbs?|pounds)|(?:get|go|reach|down|up) to [0-9]+ ?(?:kgs?|kilos?|lbs?|pounds)?(?= *$| by| before| in)|(?:gained|lost|dropped|put on) (?:about |like )?(?:[0-9.]+|a|some|a few) ?(?:kgs?|kilos?|lbs?|pounds)|went from [0-9]+ to [0-9]+/,
      /(?<!\p{L})(?:i'?m|i am|i weigh(?:ed)?|weighed(?: in)?(?: at)?)(?: now| about| at| like)? [0-9.]+ ?(?:kgs?|kilos?|lbs?|pounds)/u,
      /(?:my weight|weight|scale)(?: \p{L}+){0,3} (?:stuck|plateau\w*|same|not (?:moving|changing|budging|dropping)|(?:isn'?t|won'?t) (?:\p{L}+))/u,
      /هدفي (?:\S+ ){0,4}[0-9٠-٩]+|(?:اوصل|الوصول|انزل|اطلع|ارجع|ابقي) ?(?:ل|الي|لحد)? ?(?:وزن )?[0-9٠-٩]+(?: ?كيلو\S*| ?كجم)?(?= *$| قبل| في| علي| خلال)/u,
      /هدف (?:ال)?وزن|(?:ال|لل)?وزن (?:اللي|الذي) (?:عايز|كنت|اريد|ابي)|(?:كرشي|بطني|دهوني) (?:\S+ ){0,2}ب?[يت]نزل/,
      /(?:خسيت|نزلت|زدت|تخنت|خسرت|فقدت|نقصت) (?:\S+ )?(?:[0-9٠-٩]+|كيلو|كتير|شويه|وزن)|وزني (?:زاد|نزل|قل|نقص|طلع|ب[يت]زيد|ب[يت]نزل)|(?:زاد|نزل|نقص|قل) وزني|(?<!\p{L})(?:ا?توزنت?|ا?تزن|وزني (?:\S+ )?يبقي|الميزان|ميزاني?)(?!\p{L})|(?:weigh(?:ed)?|step) (?:myself|in|on the scale)|my scale|كنت [0-9٠-٩]+(?: كيلو)? (?:و?بقيت|و?صرت|و?اصبحت|دلوقتي)/u,
      /(?:الوزن|وزن)(?:ي|ي المثالي| المثالي)?(?: \S+){0,3} (?:ثابت|واقف|مكانه|مبينزلش|مابينزلش|ما بينزلش|بينزل|يتحرك)|وزني [0-9٠-٩]|(?:انا|بقيت|اتوزنت) (?:\S+ )?[0-9٠-٩]+ ?كيلو/u,
    ),
  ],
  [
    'health',
    anyOf(
      /(?<!\p{L})steps?(?! (?:by|up|ups|back|machine))(?!\p{L})|heart rate|smart ?watch|watch (?:isn|is not|won|doesn|not)|(?:connect|sync|pair|link) (?:\p{L}+ )?(?:watch|band|tracker)|how (?:much|many hours|long|well) (?:did|do|have) i (?:sleep|slept)/u,
      stemOf('خطوه', 'خطوات', 'خطواتي'),
      /(?:ربط|وصل|اوصل|اربط) (?:ال)?ساع\S*|(?:ال)?ساعه مش ب|نبضات|(?:نمت|بنام) (?:كام|كم)|(?:كام|كم) ساعه (?:نمت|نوم|بنام)/,
    ),
  ],
  [
    'history',
    anyOf(
      /how (?:far|long) did i (?:run|walk|cycle|swim|row)|(?:كام|كم) (?:كيلو |متر )?(?:جريت|مشيت|ركضت)|(?:جريت|ركضت) (?:كام|كم|قد ايه)/,
      /(?:my |the )?(?:last|previous|old|past) (?:month'?s? |week'?s? )?(?:workouts?|sessions?|trainings?)|when did i last|when was my last/,
      /(?:اخر|تمارين|تماريني|تمرينات) (?:\S+ )?(?:تمرين\S*|مره (?:\S+ )?(?:اتمرنت|لعبت|تدربت)|اللي فات\S*|الماضي\S*|القديمه|السابقه)/,
    ),
  ],
  [
    'goals',
    anyOf(
      /(?:weeks?|days?) in a row|streak|badges?|achievements?|gems|challenges?/,
      /(?:كام|كم) اسبوع (?:ورا بعض|متتالي|ملتزم)|ورا بعض|ستريك|وسام|اوسمه|تحدي\S*|جواهر|ملتزم|التزام\S*|انجازات\S*/,
    ),
  ],
  [
    'program',
    anyOf(
      /(?:next|upcoming) (?:workout|session|training)|(?:when|which days) (?:do|should|will) i (?:train|work ?out)|my (?:schedule|week plan)/,
      /(?:التمرين|تمريني) (?:الجاي|القادم|التالي|اللي جاي)|جدول(?:ي| التمرين| تماريني)|(?:ايام|مواعيد) (?:ال)?(?:تمرين|تماريني)/,
    ),
  ],
  [
    'photos',
    anyOf(
      /(?:my |progress |body |before.* )(?:photos?|pictures?|pics)|measurements|waist/,
      /(?:قست|اقيس|قيس) (?:ال)?(?:وسط|خصر|دراع|صدر|جسم)\S*/,
      /body ?fat|نسبه (?:ال)?دهون/,
      /صور(?:ي|تي)?(?: \S+)? (?:ال)?(?:جسم|متابعه|قديمه|تقدم)\S*|صوري|(?:ال)?مقاسات\S*|قياساتي|محيط (?:ال)?(?:وسط|خصر)/,
    ),
  ],
  [
    'supplements',
    anyOf(
      /(?:i take|i'?m taking|i took|took my|i started|i use) (?:\p{L}+ ){0,2}(?:supplements?|vitamins?|creatine|omega|pre.?workout|whey)/u,
      /(?<!\p{L})(?:باخد|اخدت|خدت|بستخدم|اتناول|بديت) (?:\S+ ){0,2}(?:ال)?(?:كرياتين|مكمل|فيتامين|اومي[جغ]ا|واي|بروتين)/u,
    ),
  ],
  [
    'pantry',
    anyOf(/what (?:can|should|do) i cook/, /(?:ا|هن?|ن)?طبخ ايه|ايه (?:ا|ه)?طبخ|ماذا اطبخ|شو اطبخ|وش اطبخ/),
  ],
  [
    'insights',
    anyOf(
      /how(?:'?s| is| was| am i doing with) (?:my )?(?:food|eating|diet|nutrition)(?: \p{L}+){0,3}(?= *$)/u,
      /(?:عامل|ماشي) ايه في (?:ال)?اكل|(?:ال)?اكل\S* (?:كان )?(?:عامل|ماشي) (?:ازاي|ايه)|كيف (?:كان )?(?:اكلي|غذايي|نظامي)/,
    ),
  ],
  ['recipes', anyOf(/recipes?/, /وصف(?:ه|ات|ة)(?!\p{L})|طريقه (?:عمل|طبخ)/u)],
  ['ramadan', TRAINS_IN_RAMADAN],
  [
    'reset',
    anyOf(
      /(?:delete|erase|wipe|clear|reset) (?:everything|all|my data|the app)|start (?:over|fresh|from scratch)/,
      /(?:امسح|احذف|حذف|مسح) (?:كل (?:حاجه|شيء?)|(?:ال|كل )?(?:بيانات|داتا)\S*)|ابدا من (?:جديد|الاول|الصفر)/,
    ),
  ],
  [
    'humanCoach',
    anyOf(
      /(?:talk|speak|chat) (?:to|with) (?:a |an |my )?(?:real |actual )?(?:human|person|trainer|coach|dietitian|nutritionist)|real (?:coach|trainer)/,
      /(?:اكلم|اتكلم مع|اتواصل مع|كلمني مع) (?:\S+ )?(?:بني ادم|انسان|مدرب|دكتور|اخصاءي|اخصايي|بشر)|(?:ال)?(?:مدرب|كوتش) (?:ال)?حقيقي/,
    ),
  ],
  [
    'account',
    anyOf(
      /(?:can'?t|cannot|won'?t let me|trouble|problem) (?:\p{L}+ )?(?:log|sign)(?:ging|ing)? ?in/u,
      /(?:تسجيل|سجل|اسجل) (?:ال)?دخول|مش عارفه? (?:ادخل|افتح) (?:ال)?(?:حساب|اكونت)/,
      /(?:my |forgot |change )e-?mail|(?<!\p{L})back ?up(?!\p{L})/u,
      /(?:ال)?(?:ايميل|بريد)(?!\p{L})/u,
      /new phone|(?:move|transfer|restore|back ?up) (?:\p{L}+ ){0,2}(?:data|everything|workouts|account)|profile (?:photo|picture|pic)/u,
      /(?:موبايل|تليفون|هاتف|جهاز) جديد|(?:انقل|استرجع|ارجع|نقل) (?:ال)?(?:بيانات|داتا|حساب)\S*|نسخه احتياطيه|(?:اغير|غير|تغيير) (?:ال)?صور(?:تي|ه البروفايل)/,
    ),
  ],
  [
    'myDetails',
    anyOf(
      /(?:change|edit|update|fix) my (?:name|age|height|birthday|details)/,
      /(?:[انت]?غير|[انت]?عدل|صحح) (?:ال)?(?:اسمي|سني|عمري|طولي|بياناتي)/,
    ),
  ],
  [
    'board',
    anyOf(
      /(?:how do i |my )rank(?:ing)? (?:against|among|with|vs)|leader ?board|ahead of my friends/,
      /(?:ال)?مركز (?:ال)?كام|ترتيبي|(?:وسط|بين) (?:اصحابي|صحابي|اصدقاءي)/,
    ),
  ],
  [
    'friends',
    anyOf(
      /share (?:my|this|it) (?:\p{L}+ )?with/u,
      /(?:[انت]?شارك|ابعت) (?:\S+ ){0,3}(?:صاحبي|اصحابي|صحابي|صديق\S*|اصدقا\S*)/,
    ),
  ],
  [
    'theme',
    anyOf(
      /(?:dark|light|night) (?:mode|theme)|screen (?:is )?too (?:bright|dark)/,
      /(?:ال)?(?:وضع|مود|ثيم|خلفيه|شاشه|الوان)\S* (?:ال)?(?:\S+ )?(?:ليلي|داكن|غامق\S*|فاتح\S*|سود\S*|اسود|ابيض|بيض\S*|مظلم|ضلم\S*)|دارك ?مود|(?:تطبيق|ابلكيشن|شاشه)\S* (?:\S+ )?(?:اغمق|افتح|انور)/,
    ),
  ],
  ['notifications', NOTIFICATION_WORDS],
  [
    'tour',
    anyOf(
      /(?:don'?t|not) (?:get|understand) (?:this|the) app|where do i start|explain (?:how )?(?:this|it|the app)|how (?:do|can|to) (?:i )?(?:use|work) (?:this|the|with (?:this|the)) ?(?:app|program|thing)?|how does (?:this|the) (?:app|thing|program)? ?works?|(?:i'?m )?(?:new here|lost in)|(?:app|this) is (?:so |too |really )?confusing|what can (?:you|this app|the app) do|how can you help/u,
      /(?:اشرح|فهم)(?:لي|ني) (?:ال)?(?:تطبيق|برنامج|ابلكيشن)|جديد هنا|(?:ابدا|نبدا) (?:منين|من فين|من اين)|مش فاهم (?:ال)?(?:تطبيق|ابلكيشن|برنامج)|(?:تايه|ضايع|مش فاهم حاجه) في (?:ال)?(?:تطبيق|ابلكيشن|برنامج)|(?:ازاي|كيف) (?:ا|ن)?(?:ستخدم|ستعمل|شغل|تعامل مع) (?:ال)?(?:تطبيق|ابلكيشن|برنامج|ابليكيشن)|(?:التطبيق|الابلكيشن|البرنامج)(?: ده| دا| هذا)? (?:بيشتغل|بيعمل|يعمل|شغال) (?:ازاي|ايه|كيف)|(?:ب|ت)?(?:تقدر|بتعرف|تعرف|تستطيع) (?:تساعدني|تعمل(?:لي)?|تفعل|تسوي)(?: \S+)? (?:ايه|في ايه|ماذا)|(?:ماذا|ايش|شو|وش) (?:تستطيع|تقدر|بتقدر|بتعمل)|(?:بتعمل|بتفهم في) ايه/,
    ),
  ],
  [
    'support',
    anyOf(
      /(?:contact|talk to|reach|email) (?:the )?(?:support|team|someone|a human|you guys|developers?)|(?:app|it) (?:is |keeps? )?(?:crash|freez|hang|lag|bug)\w*|battery|(?:suggestion|feedback|idea) for (?:you|the app)|report (?:a )?(?:bug|problem)|something'?s? (?:is )?(?:wrong|broken) with the app/,
      /(?:التطبيق|الابلكيشن|البرنامج)(?: ده| دا| هذا)? (?:\S+ )?(?:بيهنج|بيعلق|بيقفل|بيفصل|بيقف|بطيء?|واقف|مش شغال|يتوقف|يعلق|فيه مشكله)|(?:ال)?بطاريه|(?:عندي|لدي) (?:اقتراح|شكوي|ملاحظه|فكره)|(?:ا?كلم|ا?تواصل مع|اشتكي ل?) (?:ال)?(?:دعم|خدمه|حد|مسيول)/,
    ),
  ],
  [
    'watch',
    /(?:تطبيق|احط|انزل|اشوف|app|workout) (?:\S+ ){0,3}(?:علي|ع|on) (?:ال|my |the )?(?:ساعه|ساعتي|watch)(?! [0-9٠-٩])/,
  ],
  ['language', /(?:ال)?لغه|(?:speak|talk|in) (?:english|arabic)|(?:رجع|خلي|حول)\S* (?:ل)?(?:عربي|انجليزي)/],
  [
    'voiceCues',
    anyOf(
      /(?:the |your )?(?:voice|sound|volume)(?: is|'s)? |be quiet|shut up|quieter/,
      /(?<!\p{L})اسكت|صوت(?:ك| التطبيق| المدرب)?(?!\p{L})/u,
    ),
  ],
  ['largeMode', anyOf(/buttons?(?!\p{L})/u, /زراير|ازرار|زرار/)],
  ['numerals', anyOf(/digits|numerals|arabic numbers/, /(?:ال)?ارقام (?:\S+ )?(?:عربي|هندي|انجليزي)/)],
  // Whatever else is said of these.
  [
    'history',
    /(?:تمرين|تمارين|workout|session)(?: \S+){0,3} (?:اتسجل\S*|متسجل\S*|اتمسح\S*|سجلته|غلط|logged|wrong|saved)|(?:delete|edit|fix) (?:a |my |the )?(?:\S+ )?(?:workout|session|set)/,
  ],
  [
    'weight',
    /(?<!\p{L})(?:وزني|اوزاني|وزن سجلته|weigh(?:ed|ing)? [0-9.]+|my weight|weigh me in)(?!\p{L})|(?:اخر|تعديل|اعدل) وزن/u,
  ],
  [
    'health',
    /(?<!\p{L})(?:نومي|نمت|(?:my |i )sle(?:ep|pt)|did i sleep|بمشي|مشيت|(?<!قبل |before |بعد )(?:(?:ال)?نوم|sleep)|المشي|walking)(?!\p{L})/u,
  ],
];

const LOOKS_FOR = new RegExp(
  [
    "(?<!\\p{L})(?:where(?:'?s| is| are| can i (?:find|see|get)| do i (?:find|see|get))|how (?:do|can) i (?:open|find|see|get to|reach|view)|(?:can'?t find|open|show me|take me to|go to))",
    '(?<!\\p{L})(?:مش لاقيه?|لا اجد|فين|وين|اين(?: اجد)?|الاقي فين|افتح(?:لي)?|وريني|ورين[يا]|اعرض(?:لي)?|فرجيني|وديني|(?:ازاي|كيف) (?:افتح|الاقي|اشوف|اوصل|اروح|اجد|اري)|عايزه? اشوف|اريد ان اري|ابي اشوف|بدي شوف)',
  ].join('|'),
  'u',
);
const SHORTEST_WORD = 3;

/** The setting or tool that a question for its place names by a word of its title, or else by one that people type. */
export function placeNamedIn(clause: string): string | undefined {
  const lead = LOOKS_FOR.exec(clause);
  if (!lead) return undefined;
  const words = clause
    .replace(lead[0], ' ')
    .split(/[^\p{L}\p{N}]+/u)
    .filter(isTelling)
    .map(withoutArticle);
  return words.map((word) => placesByWord().get(word)).find((id) => id !== undefined);
}

const isTelling = (word: string): boolean => word.length >= SHORTEST_WORD && !LITTLE.test(word);
const LITTLE = /^(?:the|and|for|you|all|can|app|من|علي|بتاع\S*|الخاص\S*|التطبيق|هنا|دي|ده|كل|الاقي\S*|اجد)$/;
const withoutArticle = (word: string): string => word.replace(/^(?:ال|لل|بال)(?=.{2})/, '');

let byWord: ReadonlyMap<string, string> | undefined;

function placesByWord(): ReadonlyMap<string, string> {
  if (byWord) return byWord;
  const found = new Map<string, string>();
  const places = [
    ...TOOL_GROUPS.flatMap(({ tools }) => tools),
    ...SETTINGS_INDEX.map((entry) => ({ ...entry, keywords: (entry.keywords ?? []).join(' ') })),
  ];
  const note = (text: string, id: string) => {
    for (const word of normalizeSearch(text).split(/[^\p{L}\p{N}]+/u)) {
      const bare = withoutArticle(word);
      if (isTelling(bare) && !found.has(bare)) found.set(bare, id);
    }
  };
  for (const { id, title } of places) note(`${title.ar} ${title.en}`, id);
  for (const { id, keywords } of places) note(keywords, id);
  byWord = found;
  return found;
}
