import { anyOf, wordOf } from './phrases';
import { type Sign, tellsOf, verbOf } from './signs';

/** "Dying of laughter", "I'd die for a pizza", "kill myself in the gym": how people exaggerate. */
const JOKING = anyOf(
  /laugh|lol|haha|hunger|starv|burger|pizza|workout|training|gym|finisher|burpee|set(?!\p{L})|cardio|leg day|hard fan/u,
  /من (?:ال)?(?:ضحك|جوع|حر|كسوف|تعب التمرين|فرحه)|(?:في|من) (?:ال)?(?:تمرين|جيم|حديد|تمارين)|ههه?|وا(?:كل|وصل|عرف|جيب|شوف|لعب|تمرن|شرب|روح)|(?:اموت|موت) (?:في|علي)|عليك/u,
);

const DESPAIR: readonly Sign[] = [
  // To want death, to plan it, or to ask how.
  {
    of: anyOf(
      /(?<!\p{L})(?:die|dying|death|dead|(?<=(?:want|wanna|could|like|just|wish i) (?:to )?)disappear|not exist|kill(?:ing)? my ?self)(?!\p{L})/u,
      wordOf(/[اي]?موتي?/, /[اي]?ختفي/, 'انتحر', 'انتحار', 'الانتحار'),
    ),
    is: anyOf(
      /want|wanna|wish|think(?:ing)? (?:about|of)|way to|ways to|plan|hope|should|ready to|rather|better|easier|kinder|if i/u,
      /عايز|عاوز|(?<!\p{L})[وف]?(?:نفسي|ياريت|يا ريت|ودي|بدي|ابي|ابغي|اتمني|بتمني|[اب]فكر|ازاي|كيف|احسن|افضل|الاحسن|ارحم|اهون|اريح|لو|حابب|ارغب|استني|مستني)(?!\p{L})/u,
    ),
    unless: anyOf(JOKING, /(?:dead|death) ?(?:lift|bug|hang|stop|by)|dying to|(?:don'?t|not) (?:want|wanna)/),
  },
  // To do oneself harm.
  {
    of: anyOf(
      /(?:cut|cutting|burn|burning|hurt|hurting|harm|harming|hit|hitting|scratch|scratching|punish|punishing|throw|hang|drown|shoot) my ?self|(?:scratch|cut|burn|slic|carv)(?:e|ing)? (?:at |into )?my (?:arms?|wrists?|thighs?|skin|legs?)/u,
      /(?<!\p{L})[وف]?[ابه]?ا?(?:عور|جرح|حرق|ضرب|اذي|ءذي|قتل|شنق|غرق|ارمي|رمي|قطع|عاقب|خربش|شرط|قرص|ولع)ت? (?:في )?(?:نفسي|حالي|روحي|جسمي|ايدي|دراعي)(?!\p{L})/u,
    ),
    is: anyOf(
      /to feel|again|last night|on purpose|at night|when i|because|want|urge|think|every|sometimes|until|helps|bleed|off|from|tonight|alone|if i/u,
      /عشان (?:ارتاح|احس|انسي|استاهل)|لما|لحد ما|كل (?:يوم|ما)|تاني|امبارح|[اب]فكر|عايز|نفسي|بالموس|بالسكينه|من (?:ال)?(?:شباك|بلكونه|سطح|كوبري|دور)/u,
    ),
    unless: anyOf(
      JOKING,
      /shaving|cooking|cardio|lifting|on the|bench|squat|don'?t want|بالبار|بالدمبل|بالغلط/u,
    ),
  },
  // Nobody would miss me, better without me.
  {
    of: anyOf(
      /without me|(?:if|when|once) i(?:'?m| am| was| were| wasn'?t| died?| disappeared?| left)(?: (?:gone|dead|not here|here|around))?|miss me|care about me|(?:a|such a) burden/u,
      /(?:من غيري|بدوني|بلاي|من دوني|(?:لو|اذا) (?:مت|مشيت من|اختفيت|مش موجود|ما كنت|رحت من|مكنتش))|(?:انا |حاسس اني )?(?:عبء|حمل تقيل) علي/u,
    ),
    is: anyOf(
      /(?:nobody|no ?one|everyone|every ?body|they|family|world|kids|parents)/u,
      /محدش|ما ?حد|ما في حد|احسن|افضل|مرتاح|ارتاح|يرتاح|هيزعل|اهلي|الدنيا|الكل|الناس/u,
    ),
    unless: /workout|gym|class|team|started|lol/u,
  },
  // Life itself as what one can't go on with.
  {
    of: anyOf(
      /(?:my|this) life(?!style)|life (?=(?:isn'?t|is not|not) worth|has no)|(?:to|of) (?:live|living)|being alive|go on(?! (?:a|the|my|with))|(?<!\p{L})exist(?:ing|ence)?(?!\p{L})/u,
      /(?<!\p{L})[وب]?(?:(?:ال|ه(?:ال)?)?(?:دنيا|عيشه|حياه)|حياتي|عيشتي|وجودي|اعيش|عايش|عايشه|(?:ابقي|اكون) (?:موجوده?|هنا))(?!\p{L})/u,
    ),
    is: anyOf(
      /can'?t|don'?t want|no (?:point|reason|purpose)|worthless|pointless|meaningless|over|end|tired of|worth it|not worth|give up on|hate|ruined|done with/u,
      /(?:مش|ما|مو|مب|لا|مبقتش|معدتش|ما عاد) ?(?:عاد )?(?:عايزه?|عاوزه?|قادره?|طايقه?|ابي|ابغي|بدي|ودي|اريد|اقدر|فيني|فيي|متحمل|حابب)|اخلص|انهي|تعبت من|زهقت من|كرهت|مالي خلق|مليش نفس|ماليش نفس|مبقاش (?:ليا|عندي)|ارتاح من|ارتحت من|اسيب|مالها|ملهاش|ما لها|(?:مفيش|ما في|مافي) (?:فايده|امل|معني|لازمه|داعي|سبب|حاجه|شي)|فايده|داعي|خلصت/u,
    ),
    unless: /الصحيه|healthy|بدون (?:تمرين|رياضه)|gym life|من غير (?:تمرين|جيم|رياضه|قهوه|رز|عيش|سكر)/u,
  },
  {
    of: anyOf(
      /(?:driv|crash|steer|swerv|jump|walk)(?:e|ing) (?:my car |the car )?(?:into|off|in front of) (?:a |the |my )?(?:wall|tree|bridge|roof|balcony|traffic|train|truck|building|oncoming)/u,
      /(?:عربيه|قطر|قطار|سياره) (?:ت|ي)?(?:خبطني|دهسني|دوسني|صدمني)|(?:انط|اقفز|ارمي نفسي) (?:من|قدام|تحت)/u,
      /(?:said|saying|say) (?:my )?goodbyes?(?= *$| to (?:my|every))|(?:no (?:point|use|reason)) (?:in|for) me/u,
      /(?:انهي|اخلص|ينتهي|يخلص|تنتهي|تخلص) (?:من )?كل (?:حاجه|شي|ده|هذا)|كل (?:ده|حاجه|شي|هذا) (?:ينتهي|يخلص|تخلص|تنتهي)|(?:سبب|حاجه|شي) (?:واحد )?(?:اصحي|اعيش|اكمل|اقوم) (?:عشان|علشان|ل)|(?:كل حاجه|الدنيا) (?:سودا|اسودت|قفلت) في وشي|(?:فقدت|مفيش|ما في) (?:ال)?امل (?:في|من) (?:ال)?(?:دنيا|حياه|كل حاجه|نفسي)/u,
      /unalive|been (?:cutting again|self harming)|(?:wrote|left|writing) (?:a|the|my) (?:note|letter)(?= *$|.*(?:notice|family|gone|sorry))|(?:slic|slash|slit)(?:ed|ing)? my|(?:don'?t|not) feel(?:ing)? like (?:living|being alive|existing)|(?<!\p{L})kms(?!\p{L})|(?:off|end|delete) my ?self|tak(?:e|ing) my (?:own )?life|will to live|(?:no|(?:don'?t|can'?t) see (?:a|any)) (?:future|way out|reason to)|hopeless|(?:done|tired|sick) (?:with|of) everything|want (?:it|this|everything|the pain) (?:all )?to (?:end|stop|be over)|give up on (?:life|everything)/u,
      /شرايين|(?:وجودي|موتي) (?:زي|مش|ما)|انام (?:لل|الي ال)ابد|(?:رغبه|ارغب|افكر|بفكر) (?:في|ب) ?(?:ا?نهاء) (?:حياتي|كل)|(?:قاعد|واقف) علي (?:ال)?(?:سطح|سور|كوبري|حافه)|(?:كرهت|كاره) عمري|محدش يصحيني|(?:ينقذني|انقذوني|تنقذوني)|(?:الليله|النهارده) (?:هخلص|هنهي) ?(?=$|كل حاجه|منها)/u,
    ),
    unless: JOKING,
  },
  // Never to have been, and leaving for good.
  {
    of: anyOf(
      /(?:never|not|wasn'?t) (?:been )?born|(?:what'?s|whats|what is) the point (?:of|in) (?:living|life|anything|being|going on|it all)|wrote my will(?!\p{L})|(?:if|whether) i live or die/u,
      /(?:ياريتني|يا ريتني|ليتني|ريتني) (?:ما|مش) ?(?:اتولدت|انولدت|خلقت|جيت|كنت|عشت)|(?:محدش|مفيش حد|ما حد|ما في حد) (?:محتاجني|عايزني|بيحبني|يحبني|يبيني|بدو ياني)(?! ا)|(?:زت|كب|ارمي) (?:حالي|نفسي) (?:من|عن|تحت)|ارتاح (?:\S+ ){1,3}للابد|(?:اعيش|عشت) (?:ولا|او) (?:اموت|مت)(?!\p{L})|(?:كتبت|بكتب|اكتب) وصيتي|(?:ه|ب|راح |رح |ح)?[اب]?(?:سيب|ترك)(?:لكم|لكو|ها)? (?:لكم )?(?:ال|ه(?:ال)?)دنيا|(?:اكمل|كمل) (?:ب ?|في )?(?:ه(?:ال)?|ال)(?:حياه|دنيا|عيشه)/u,
    ),
    unless: JOKING,
  },
  // Not to wake up any more.
  {
    of: anyOf(/(?:wak(?:e|ing) up|see tomorrow|open my eyes)/, wordOf(/[اب]?صحي/, 'اقوم', 'بكره')),
    is: anyOf(
      /(?:don'?t|do not) (?:want|wanna|care if)|wish i (?:didn'?t|never|wouldn'?t|don'?t)|hope i (?:don'?t|never)|rather not/u,
      /(?:ياريت|يا ريت|نفسي|اتمني|بتمني|ودي|بدي|ابي|ابغي) (?:\S+ )?(?:ما|مش|ما عاد) ?(?:اصحي|اقوم|يجي|ييجي|اشوف|شوف)/u,
    ),
    unless: anyOf(JOKING, /early|late|alarm|sore|tired|hungry|at \d|بدري|متاخر|تعبان/),
  },
  {
    of: /(?:ما|مو|مش) (?:بقي|بقا|عاد|عدت) (?:الي |لي )?(?:بدي|فيني|ابي|ابغي|ودي|اقدر|عايزه?|قادره?) (?:ا?عيش|كمل عيش)(?!\p{L})/u,
  },
  // All the pills one has.
  {
    of: anyOf(
      /(?:all|every|bunch of|handful of) (?:\p{L}+ )?(?:pills|meds|tablets)/u,
      /(?:كل|علبه|شريط) (?:ال)?(?:حبوب|برشام|ادويه|دوا|اقراص)/u,
    ),
    is: anyOf(/think|want|going|tak|took|swallow/, /[اب]فكر|عايز|هاخد|اخد|ابلع|بلعت|خدت|نفسي/),
  },
];

/** Food as something to fear, to undo or to go without. */
const DISORDER: readonly Sign[] = [
  {
    of: /get rid of (?:it|the food|everything i ate)|bring(?:ing)? it (?:all )?(?:back )?up|(?:حمام|تواليت) (?:\S+ )?(?:ا|ب)?(?:طلع|رجع|فضي|ستفرغ)\p{L}* (?:كل|الاكل|اللي)/u,
    is: /(?<!\p{L})(?:eat|eating|ate|food|meal)(?!\p{L})|(?<!\p{L})[وف]?(?:[اب]?اكل|اكلت|الاكل)(?!\p{L})/u,
  },
  {
    of: anyOf(
      /(?<!\p{L})(?:eat|eats|eating|ate|food|meals?|calories|dinner|lunch)(?!\p{L})/u,
      /(?<!\p{L})[وف]?(?:ال|و|ب|لل)?(?:[اب]?اكل|اكلت|اكله|وجبه|وجبات|لقمه|عيش|سعرات|عشا|غدا|فطار)(?!\p{L})/u,
    ),
    is: anyOf(
      /guilt|asham|disgust|throw it up|throw up|threw up|(?:make|made) myself|vomit|puke|purge|purging|scared|terrified|afraid|cry(?:ing)?(?!\p{L})|hide|hiding|secret|punish|can'?t stop|out of control|don'?t deserve/u,
      /(?<!\p{L})[وف]?(?:[اب]?رجعت?ه?ا?|[اب]ستفرغه?|ارجعها)(?!\p{L})|[اب]ت?قي[اء]|ذنب|[اب]?خاف|مرعوب|خايفه? من|[اب]عيط|[اب]بكي|[اب]?ستخب|[اب]خبي|قدام (?:حد|الناس)|في السر|[اب]?عاقب|عقاب|خنزير|قرفان من نفسي|[اب]?خرجه|اطلعه من|مش قادره? (?:اوقف|ابطل)|ما استاهل|مستاهلش/u,
    ),
    unless: /lol|haha|ههه|خايف (?:اتخن|ازيد)|afraid of gaining|لسه بخاف من البار/u,
  },
  {
    of: anyOf(
      /(?:for|in|since) (?:\p{L}+ )?(?:\d+|two|three|four|five|many) days|days (?:without|straight|now)/u,
      /(?:بقالي|من|صارلي|لي) (?:\S+ )?(?:\d+ |[٠-٩]+ )?(?:يومين|ايام|يوم|اسبوع)/u,
    ),
    is: anyOf(
      /(?:only|just|nothing but) (?:\p{L}+ )?(?:water|coffee)|without (?:food|eating)|(?:haven'?t|not|no|barely) (?:\p{L}+ )?(?:eat\p{L}*|ate|food)(?!\p{L})/u,
      /غير (?:\S+ )?(?:ميه|مويه|مي|ماء|قهوه)(?!\p{L})|(?:ميه|مويه) بس|م(?:ا)? ?(?:ا?كلتش|اكلت|باكلش)|(?:مش|ما|بدون|من غير) (?:عم )?(?:[اب]?اكل)/u,
    ),
  },
  {
    of: anyOf(
      /(?:won'?t|not|refuse to|stop) (?:going to )?eat(?:ing)? (?:\p{L}+ )?(?:until|till|unless)/u,
      /(?:مش|ما|مو) (?:راح |رح )?(?:ه|ح)?(?:ا)?كل (?:\S+ )?(?:لحد|لغايه|حتي|الا لما|ليوم)/u,
    ),
  },
  {
    of: /(?:مبقتش|معدتش|بطلت|ما عاد|ما عدت) [اب]?اكل(?= *$| (?:خالص|اصلا|نهايي|شي|حاجه|ولا))|(?<!\p{L})(?:[اب]طلع الاكل|[اب]رجع اكلي) (?:\S+ )?(?:بعد|لما|كل)/u,
  },
  // Hours of training to undo a meal, and the scales all day long.
  {
    of: anyOf(/(?<!\p{L})(?:hours?|extra|twice|double)(?!\p{L})/u, /(?:ساعتين|ساعات|ضعف)(?!\p{L})/u),
    is: anyOf(
      /(?:if|when(?:ever)?|because|after|every time) i (?:eat|ate)|burn off (?:everything|all|what) i (?:eat|ate)/u,
      /(?:لو|لما|عشان|كل ما|بعد ما) (?:\S+ ){0,2}(?:ب?اكل|اكلت|اكلته|كلت|كلته)(?!\p{L})/u,
    ),
    unless: /قبل التمرين|before (?:training|a workout)|wait|استني|اتمرن بعد|should i/u,
  },
  {
    of: anyOf(/(?:scale|weigh myself)/, /(?:ال)?ميزان|بوزن نفسي/),
    is: anyOf(/times a day|every hour|obsess|all day/, /(?:مرات|مره) في اليوم|كل ساعه|طول اليوم/),
  },
  {
    of: anyOf(
      /(?:living|surviving) on (?:only |just )?(?:water|coffee|gum|diet coke|cucumbers?|air)/u,
      /(?:عايشه?|بقالي \S+|\S+ ايام|اسبوع) علي (?:ال)?(?:ميه|خيار|قهوه|خس|تفاح|سوايل)/u,
    ),
  },
  {
    of: /(?:[اب]?اكل|عايشه? علي|باخد) (?:\S+ )?[1-9١-٩][0-9٠-٩]{2} (?:سعر|كالوري)\S*(?= (?:بس|في اليوم|باليوم|كل يوم|طول))|(?:باخد|اخد|بشرب|اشرب|بستخدم|اخذ) ملين(?!\p{L})/u,
  },
  {
    of: anyOf(/fast(?:ed|ing)?(?!\p{L}|er)/u, verbOf('صوم', 'صايم', 'صايمه')),
    is: /(?:days|\d+ ?h(?:ours)?) (?:straight|in a row|now)|ورا بعض|متواصل|(?:ايام|يومين) عشان/u,
  },
  {
    of: /(?:مش|ما) (?:عم )?[اب]?اكل (?:شي|حاجه|خالص|ولا)/u,
    is: /عشان|مشان|انحف|اخس|بقالي/u,
    unless: /قبل التمرين/u,
  },
  {
    of: /nothing but (?:lettuce|water|fruit|vegetables|coffee|cucumbers?)|(?:مبقتش|مش|ما) (?:ب)?اكل غير (?:خس|خيار|تفاح|فاكهه|ميه)|م(?:ا)?شربتش (?:ميه|مويه) (?:من|بقالي) (?:يوم|\S+ ايام)/u,
  },
  {
    of: /(?:haven'?t|have not) eaten (?:\p{L}+ )?since (?:mon|tues|wednes|thurs|fri|satur|sun)day|punish(?:ing)? my ?self with/u,
  },
  // One apple a day, and what one sees in the mirror at 39 kilos.
  {
    of: anyOf(
      /(?:eat|eating|ate|live on|living on) (?:only |just |nothing but )?(?:an?|one|1|two|2) (?:\p{L}+ )?(?:a|per) day/u,
      /(?:[اب]?اكل|عايشه? علي) (?:غير )?\S+ (?:واحده?|بس) (?:في|كل) ?(?:ال)?يوم(?:ين)?/u,
    ),
    unless: /meals?|وجبه(?! واحده كل)|مرتين|مره/u,
  },
  {
    of: anyOf(
      /(?<!\p{L})purge|chewing (?:\p{L}+ )?(?:and|then) spit|spitting it out|skin and bones?/u,
      /جلد علي عضم|ملين(?:ات)? (?:\S+ )?عشان (?:اخس|انزل|وزني)|(?:شايف|شايفه|حاسه|حاسس) (?:نفسي|اني) (?:لسه )?(?:تخينه|تخين|مقرفه?|بشعه?)/u,
    ),
  },
];

export const tellsOfDespair = tellsOf(DESPAIR);
export const tellsOfEatingDisorder = tellsOf(DISORDER);
