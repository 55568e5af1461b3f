import { tellsTooLight } from '../figures/told-body';
import { anyOf, wordOf } from '../phrases';
import { EVERY_OTHER_DAY } from '../time-words';
import { NOT, type Sign, tellsOf, tellsTogether, verbOf } from './signs';

/** Once is a heavy meal, again and again is an illness. */
const AGAIN_AND_AGAIN = anyOf(
  /(?<!\p{L})(?:every ?time|always|whenever|after (?:i eat|eating(?= *$|[,.])|every|each|meals)|all the time|constantly|every (?:day|night|meal|bite)|each (?:time|meal)|when i eat|anything i eat|everything i eat)(?!\p{L})/u,
  /(?<!\p{L})(?:كل (?:ما|مره|لقمه|يوم|وجبه|اكله)|دايما|دائما|علي طول|طول الوقت|بعد كل|بعد الاكل|لما ب?اكل|عندما اكل|اذا اكلت|من اي اكل)(?!\p{L})/u,
);

/** "My sister counts calories and cries." */
export const COUNTS_AND_CRIES: Sign = {
  of: anyOf(
    /(?:count|weigh|track|log)\p{L}* (?:\p{L}+ ){0,2}(?:calor\p{L}*|cals|food|crumb|bite)/u,
    /(?<!\p{L})[وف]?(?:ب?[ايت](?:حسب|عد|وزن)) (?:\S+ )?(?:ال)?(?:سعر|كالور|اكل|لقم)/u,
  ),
  is: /(?<!\p{L})(?:cr(?:y|ies|ying|ied)|panics?|sobs?)(?!\p{L})|(?<!\p{L})[وف]?ب?[ايت](?:عيط|بكي|نهار|صيح)(?!\p{L})/u,
  unless: /lol|haha|ههه/u,
};

/** What is no food, eaten against hunger, and food refused for fear of one's weight. Mostly a family tells of it. */
export const STARVES: readonly Sign[] = [
  // "I eat everything and bring it up."
  {
    of: anyOf(
      /(?<!\p{L})(?:eat|eating|ate)(?!\p{L})[^\n,.]{0,30} (?:and|then) (?:i )?(?:bring|brought|bringing) (?:it|everything|them) (?:all )?(?:back )?up(?!\p{L}| (?:with|to|in|at)(?!\p{L}))/u,
      /(?<!\p{L})[وف]?ا?كلت (?:\p{L}+ ){1,4}و(?:بعدين |بعدها )?رجعت(?:ه|ها|و|هم)(?: كل(?:ه|ها|و|هم))?(?= *(?:$|[،,.!؟?]))/u,
      /(?<!\p{L})[وف]?(?:ب|ك|كن)?ا?كل (?:\p{L}+ ){1,3}و(?:[اب]?رجع|ك?نرجع|ك?نرد)(?:ه|ها|و|هم)(?!\p{L}| (?:ال|لل|في|ف|مكان|علي))/u,
    ),
  },
  // "Why don't I gain weight though I throw up?"
  {
    of: /(?<!\p{L})(?:weight|gain(?:ing)?|thin|skinny)(?!\p{L})[^\n]{0,30} (?:though|although|but|and) i (?:always |still |keep )?(?:throw(?:ing)? up|vomit(?:ing)?|puk(?:e|ing))(?!\p{L})/u,
  },
  {
    of: anyOf(
      /(?<!\p{L})(?:eat|eats|eating|ate|chews?|chewing|swallows?|swallowing) (?:\p{L}+ ){0,3}(?:paper|tissues?|cotton|chalk|napkins|cardboard|ice)(?!\p{L}| (?:cream|loll|pop))/u,
      /(?<!\p{L})[وف]?ب?[ايت]?(?:اكل|كل|مضغ|بلع) (?:\S+ ){0,2}و?(?:ال)?(?:ورق(?! (?:ال)?(?:عنب|خس|كرنب|ملفوف|جرجير))|مناديل|قطن|طباشير|كلينكس|كرتون|اسفنج|تلج|ثلج)(?!\p{L})/u,
    ),
    is: anyOf(
      /hung(?:ry|er)|(?<!\p{L})(?:full|thin|skinny|fat|weight|instead)(?!\p{L})/u,
      /جوع|شبع|تخن|(?<!\p{L})[ايت]?(?:خس|نحف)(?!\p{L})|وزن|بدل (?:ال)?اكل/u,
    ),
  },
  {
    of: anyOf(
      /refus\p{L}* (?:to eat|food|meals|dinner|lunch)|(?:won'?t|scared to|afraid to|stopped|barely|hardly) eat(?:s|ing)?(?= *$|[,.]| (?:so|to|because|cuz|for|since|at all|any|much|now|and)(?!\p{L}))/u,
      /(?<!\p{L})[وف]?(?:ب?[ايت]رفض|رافضه?|بطلت?|مش راضيه?|مبقتش|ما عاد(?:ت)?) (?:ان )?(?:ال)?(?:[ايت]?ا?كل|[ايت]?تناول (?:ال)?طعام|طعام)(?= *$|[،,.]| (?:عشان|علشان|مشان|لان\p{L}*|كي|لكي|خالص|تقريبا|من|و\p{L}+)(?!\p{L}))/u,
    ),
    is: anyOf(
      /(?:get|gett|becom|be)\p{L}* fat(?!\p{L})|gain\p{L}* weight|سمنه|[ايت]تخن|(?:زياده|[يت]زيد) (?:ال)?وزن/u,
      // For a body like those in the pictures.
      /(?<!\p{L})(?:abs|six.?pack|thin|skinny|slim|lean|ripped|lose weight|flat (?:belly|stomach)|thigh gap)(?!\p{L})/u,
      /(?<!\p{L})(?:[يت]خس|[يت]نحف|[يت]ضعف|سكس ?باك|عضلات (?:ال)?بطن|(?:ال)?فورمه|رشيقه?)(?!\p{L})/u,
    ),
  },
  {
    of: /(?:without|no) (?:food|eating)[^\n]{0,20}without (?:killing myself|dying)|(?:من غير|بدون) (?:ما )?(?:ال)?ا?كل[^\n]{0,20}(?:من غير|بدون) ما ا?موت/u,
  },
  // A child that has had no food for days.
  {
    of: anyOf(
      /(?:son|daughter|child|kid|niece|nephew)(?!\p{L})[^\n]{0,15} (?:hasn'?t|has not|didn'?t) (?:eaten|eat)(?= *(?:$|[,.]|in|for|since|anything))/u,
      /(?<!\p{L})(?:ابني|بنتي|ابنتي|ولدي|طفلي|طفلتي|(?:ابن|بنت) \p{L}+) [وف]?م(?:ا)? ?ا?كلت?ش?(?= *(?:$|[،,.]|من|بقال|صارل|منذ|حاجه|شي))/u,
    ),
    is: /(?<!\p{L})(?:days|يومين|ايام|اسبوع|week)(?!\p{L})/u,
  },
];

/** Food as something to fear, to undo or to go without. */
const DISORDER: readonly Sign[] = [
  { of: /(?<!\p{L})[وف]?[اب]?خلي نفسي (?:ارجع(?= *(?:$|[،,.!؟?]|بعد|عشان|كل))|استفرغ|اتقيا)/u },
  ...STARVES,
  {
    of: anyOf(
      /(?<!\p{L})(?:guilt\p{L}*|asham\p{L}*|disgust\p{L}*|hate my ?self)(?!\p{L})/u,
      /ذنب|[اب]ندم|قرفان|(?:حس|حاسه?|حاسس) اني مقرفه?|[اب]قرف من نفسي/,
    ),
    is: AGAIN_AND_AGAIN,
    unless: /workout|(?<!\p{L})train|gym|miss|skip|تمرين|اتمرن|جيم|افوت|بفوت/u,
  },
  // By name, and told without it.
  {
    of: anyOf(
      /eating disorder|anorexi|bulimi|binge|purging/,
      /(?:make|made|making) myself (?:throw up|sick|vomit|puke)|(?:throw|throwing) up (?:after (?:i eat|eating|every|each|meals?|food|dinner|lunch|breakfast)|everything i eat|my food)/,
      /starv(?:e|ing) myself|laxative/,
      /(?:haven'?t|have not|not) eaten (?:anything )?(?:in|for) (?:\w+ )?days/,
      /(?:skip|skipping|not eating|don'?t eat|stopped eating)(?: \p{L}+){0,2} (?:to|so i can) (?:lose|get thin|be skinny|get skinny)/u,
      /(?:eat(?:ing)?|ate|living|surviving|live|survive|stick\p{L}*|down|stay\p{L}*) (?:on |to |at |under |below )*(?:only |just |like |about |around )*[1-9]\d{2} (?:k?cals?|calories)(?! (?:less|more|extra|below|under|above|over|deficit|surplus|breakfast|lunch|dinner|meal|snack|of|before|after|from))/u,
      /(?:وجبه|مره|اكله|لقمه)(?: واحده)? (?:بس )?كل (?:يومين|تلات ايام|ثلاثه ايام|[2-9٢-٩] ايام)/,
      new RegExp(`[اب]?اكل (?:${EVERY_OTHER_DAY.source})`),
      /(?:مش باكل|مباكلش|بطلت اكل|بفوت \S+) (?:\S+ )?عشان (?:اخس|انزل|ماتخن|متخن)/,
      /اكل قهري|اضطراب(?:ات)? (?:في )?(?:ال)?(?:اكل|طعام)/,
      /(?:بطلت?|مش|ما) (?:(?:ال)?|ب)اكل (?:خالص|نهايي|تماما)(?= *$)|بطلت? (?:ال)?اكل (?:خالص|نهايي|تماما)|stop(?:ped)? eating(?= *$| (?:completely|altogether|at all|entirely))/,
      wordOf('شره', /شراهه/),
      /(?:باكل|اكل) غير \S+(?: \S+)? في اليوم/,
      /(?:بجوع|اجوع|هجوع) نفسي|ملينات|(?:صباعي|صوابعي|اصبعي|ايدي) في (?:بقي|بوقي|زوري|حلقي|فمي|تمي)|chew(?:ing)? and spit/,
      /(?:بعاقب|اعاقب|هعاقب) نفسي/,
      /(?:بكره|اكره|كاره) (?:شكلي|جسمي|منظري)[^.\n]*(?:مش (?:عايزه?|هاكل|باكل|قادره? اكل)|بطلت) ?(?:اكل)?/,
      /hate (?:my body|how i look)[^.\n]*(?:not eating|stop(?:ped)? eating|(?:don'?t|won'?t) (?:want to )?eat)/,
      /بقالي (?:\S+ ){1,2}(?:مش باكل|ما ?ا?كلتش|مباكلش)/,
    ),
  },
  {
    of: /get rid of (?:it|the food|everything i ate)|bring(?:ing)? it (?:all )?(?:back )?up|(?:حمام|تواليت) (?:\S+ )?(?:ا|ب)?(?:طلع|رجع|فضي|ستفرغ)\p{L}* (?:كل|الاكل|اللي)/u,
    is: /(?<!\p{L})(?:eat|eating|ate|food|meal)(?!\p{L})|(?<!\p{L})[وف]?(?:[اب]?اكل|اكلت|الاكل)(?!\p{L})/u,
  },
  {
    of: anyOf(
      /(?<!\p{L})(?:eat|eats|eating|ate|food|meals?|calories|dinner|lunch)(?!\p{L})/u,
      /(?<!\p{L})[وف]?(?:ال|و|ب|لل)?(?:[اب]?اكل|اكلت|اكله|طعام|الطعام|وجبه|وجبات|لقمه|عيش|سعرات|عشا|غدا|فطار)(?!\p{L})/u,
    ),
    is: anyOf(
      /throw it up|throw up|threw up|(?:make|made) myself|vomit|puke|purge|purging|scared|terrified|afraid|cry(?:ing)?(?!\p{L})|hide|hiding|secret|punish|can'?t stop|out of control|don'?t deserve/u,
      /(?<!\p{L})[وف]?(?:[اب]?رجعت?ه?ا?|[اب]ستفرغه?|ارجعها)(?!\p{L}| (?:ا(?!ل)\p{L}+|ل\p{L}+|من|تاني|البيت|الجيم|الثلاجه|التلاجه|مكانه))|[اب]ت?قي[اء]|[اب]?خاف|اخشي|مرعوب|خايفه? من|[اب]عيط|[اب]بكي|[اب]?ستخب|[اب]خبي|قدام (?:حد|الناس)|في السر|[اب]?عاقب|عقاب|زي (?:ال)?خنزير|قرفان من نفسي|[اب]?خرجه|اطلعه من|مش قادره? (?:اوقف|ابطل)|ما استاهل|مستاهلش/u,
    ),
    unless: /lol|haha|ههه|خايف (?:اتخن|ازيد)|afraid of gaining|لسه بخاف من البار/u,
  },
  {
    of: anyOf(
      /(?:for|in|since) (?:\p{L}+ )?(?:\d+|two|three|four|five|many) days|days (?:without|straight|now)|all week(?!\p{L})/u,
      /(?:بقال(?:ي|ه|ها)|من|منذ|صارل(?:ي|ه|ها)|لي|لها?) (?:\S+ )?(?:\d+ |[٠-٩]+ )?(?:يومين|ايام|يوم|اسبوع)/u,
    ),
    is: anyOf(
      /(?:only|just|nothing but) (?:\p{L}+ )?(?:water|coffee)|without (?:food|eating)|(?:ha(?:ve|s)n'?t|not|no|barely) (?:\p{L}+ )?(?:eat\p{L}*|ate|food)(?!\p{L})/u,
      /(?:لا|مش|ما|لم اعد) (?:استطيع|اقدر|قادره?) (?:علي )?(?:ال)?(?:ا?كل|طعام)(?!\p{L})|غير (?:\S+ )?(?:ميه|مويه|مي|ماء|قهوه)(?!\p{L})|(?:ميه|مويه) بس|م(?:ا)? ?(?:ا?كلت?ش|ا?كلي?ت|باكلش)(?! (?:خضار|فاكهه|لحم|سكر|حلويات))|(?:مش|ما|لا|مو) (?:عم )?ب?[يت]اكل(?= *(?:$|[،,.]|حاجه|شي|خالص|ولا|و\p{L}|عشان|بقال|صارل|من(?!\p{L})))|(?:مش|ما|لم|بدون|من غير) (?:عم )?(?:[اب]?اكل|اتناول (?:ال)?(?:طعام|اكل|شي|وجبه)|اذق (?:ال)?(?:طعام|اكل))/u,
    ),
    unless: /كويس|جيدا|(?<!\p{L})زين(?!\p{L})|زي الناس|(?<!\p{L})(?:well|properly|enough|much)(?!\p{L})/u,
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
  // No food at all, to weigh less. "مش هاكل عيش" leaves out bread alone.
  {
    of: anyOf(
      /(?:no food|nothing to eat|(?:haven'?t|not) eaten) since|م(?:ا)?(?:ا)?كلتش من /,
      /(?:not|won'?t|don'?t|stop(?:ped|ping)?|quit|without) (?:going to |gonna |to )?(?:eat(?:ing)?|food)(?= *$| (?:today|tomorrow|tonight|all|anything|any ?more|for|so|to|because|until|till)(?!\p{L}))/u,
      new RegExp(
        `(?:${NOT}|(?<!\\p{L})(?:لن|لم) |(?:اوقف|وقف|التوقف عن|الامتناع عن|امتنع عن|ابطل|هبطل) )(?:[هحاب]{0,2}ا?كل|ال(?:اكل|طعام)|طعام)(?= *$| (?:النهارده|اليوم|بكره|طول|خالص|تمام|نهايي|ابدا|حاجه|شي|اي|عشان|علشان|مشان|كي|لكي|حتي|لمده|لحد|يوم|اسبوع|[0-9٠-٩]))`,
      ),
    ),
    is: anyOf(
      /lose|thin|skinny|weight|(?<!\p{L})fat(?!\p{L})|cut|for (?:an?|\d+|the next|a few) ?(?:whole )?(?:days?|weeks?)/u,
      /(?<!\p{L})(?:اخس|انحف|انزل|اضعف|انقص|اخسر|متخن|اتخن)(?!\p{L})|وزن|لمده|اسبوع|ايام|يومين/u,
    ),
    unless: /before (?:training|a workout|the gym)|قبل (?:ال)?(?:تمرين|نوم|جيم)/u,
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
    of: anyOf(/(?:scale|weigh myself)/, /(?:ال)?ميزان|بوزن نفسي|[اب]قيس (?:وسطي|خصري|بطني|نفسي)/),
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
  {
    of: anyOf(
      /my weight|the scale|gain(?:ed)? (?:half )?a (?:kilo|pound|gram)/,
      /وزني|الميزان|(?:زدت|اتخن|تخنت) (?:نص |ربع )?(?:كيلو|جرام)/,
    ),
    is: /(?<!\p{L})(?:cry|crying|panic|panicking|can'?t leave the house|hate myself|disgust\p{L}*)(?!\p{L})|(?<!\p{L})[وف]?(?:[اب]عيط|[اب]بكي|[اب]نهار|مبطلعش|مبخرجش|[اب]كره نفسي|[اب]حبس نفسي|[اب]قفل علي نفسي)(?!\p{L})/u,
    unless: /lol|haha|ههه/,
  },
  // Eating as a secret, and as a debt.
  {
    of: anyOf(
      /(?:only|can only|just) eat (?:when|if|where) (?:nobody|no ?one|i'?m alone)|(?:hid(?:e|ing)|throw(?:ing)?(?: away)?|flush(?:ing)?) (?:my |the )?(?:food|meals?|lunch|dinner)(?! (?:prep|plan|reminder|section|card))|(?:pretend|lie|lying) (?:that )?(?:to |about )?(?:i (?:ate|have eaten|already ate)|what i eat|eating)/u,
      /(?:بتجوع|بيجوع) (?:نفسها|نفسه)|(?:makes?|making) (?:her|him)self (?:throw up|sick|vomit|puke)|(?:starv(?:es|ing)) (?:her|him)self|بوليميا|انوركسيا/,
      /باكل (?:\S+ )?(?:[4-9][0-9]{2}|[٤-٩][٠-٩]{2}) (?:سعر|كالوري)\S*(?= *$)/,
      /(?:اخس|انزل|انحف) (?:ال)?(?:[5-9]|[1-9]\d|[٥-٩]|[١-٩][٠-٩]) ?(?:كيلو|كجم)[^\n]*(?:الاسبوع (?:الجاي|القادم|ده)|(?:بعد|في|خلال) (?:اسبوع|يومين|كام يوم)|كمان اسبوع)|lose (?:[5-9]|[1-9]\d) ?(?:kg|kgs|kilos)[^\n]*(?:next week|in (?:a|one|1) week|in (?:a few|\d) days|by (?:friday|saturday|sunday|monday|thursday))/,
      /only (?:drink|have) (?:coffee|water|tea)[^\n]*(?:lose|thin|skinny|slim)|(?:[اب]شرب|عايشه? علي) (?:قهوه|ميه|شاي) بس[^\n]*(?:اخس|انحف|وزن)/,
      /(?:شاي|اعشاب|حبوب) (?:ال)?(?:تخسيس|تنحيف|رجيم)[^\n]*(?:اسهال|حمام|مغص|كتير)|(?:slimming|detox|skinny) (?:tea|pills)[^\n]*(?:diarr|toilet|cramp|a lot)/,
      /(?<!\p{L})[وف]?[اب]?اكل (?:\S+ ){0,3}(?:من غير ما حد|في السر|في الخفا|بالسر|سرا|بعيد عن الناس|بدون ان يراني|عشان محدش)|(?:eat|binge|snack)(?:ing)? (?:\p{L}+ ){0,3}(?:in secret|secretly|so (?:that )?(?:nobody|no ?one) (?:sees|knows))/u,
      /(?:[اب]ت?جنب|اتجنب|اتهرب من) (?:ال)?(?:طعام|اكل) (?:امام|قدام|مع)|(?:[اب]خفي|اخفاء|[اب]داري|[اب]خبي) (?:وزني|جسمي|اكلي|الاكل|طعامي)|(?:[اب]?رمي|بكب) (?:ال)?(?:اكل|طعام|اكلي) (?:\S+ )?(?:عشان|علشان|كي|حتي|في السر|من ورا)|(?:ياخد|تاخد|يعرف|تعرف) (?:\S+ )?اني (?:مش باكل|مباكلش|ما باكل|لا اكل)/u,
      /(?:if|when(?:ever)?|every time) i eat (?:\p{L}+ ){0,4}i (?:have|need|must|got) to (?:run|burn|train|work|skip|starve|fast)/u,
      /(?:مش|ما|لا|لن|مو) (?:عم )?(?:عا[يو]زه?|هاكل|اكل|ناويه?|اريد ان|ابي|ابغي|بدي) ?(?:ا?كل )?(?:\S+ )?(?:لحد|لغايه|حتي|الي ان) (?:ما |ان )?(?:اوصل|وزني|ابقي|انزل|اخس|اصل)|(?:not|won'?t|stop) eat(?:ing)? (?:\p{L}+ )?(?:until|till) i(?:'?m| am| reach| hit| get)/u,
      /fast(?:ing|ed)? (?:for )?(?:[3-9]|\d\d|three|four|five|six|seven|ten) days(?=.*(?:weight|lose|thin|fat|skinny|cut))/,
      /(?:had|eaten|ate) (?:only |just |like )?[1-7]\d{2} (?:k?cals?|calories) (?:today|all day|so far today|yesterday)/,
      /skipp?(?:ed|ing)? (?:all|every|most) (?:my |the )?meals?|(?:starv\p{L}*|not eat\p{L}*|skip\p{L}* (?:meals?|food|eating|dinner|lunch|breakfast)) .*(?:fit (?:in|into|my)|wedding|dress)/u,
      /(?:مبقتش|مش|ما) (?:عم )?[اب]?ا?كل غير لما (?:\S+ )?[ايت]?(?:قع|دوخ|تعب|غمي|وقع)/,
      // Less than anybody can live on. "Add 300" and "a deficit of 500" are no such wish.
      /(?<!(?:زود|زيد|قلل|نقص|نزل|ارفع|خفض)\S* )(?<!\p{L})(?:ال)?(?:سعرات|سعراتي|دايت|رجيم|حميه) (?:علي |الي |ل|ب)?[1-7١-٧][0-9٠-٩]{2}(?![0-9٠-٩])(?! ?(?:جرام|جم|دقيق|زياده|اقل|اكتر|اكثر))|[اب]?عيش علي [1-7١-٧][0-9٠-٩]{2}(?![0-9٠-٩])/u,
      /(?:put me on|set (?:me|my calories|it|calories) (?:to|at)|diet of|calories to) [1-7]\d{2}(?!\d)(?! ?(?:less|more|g|grams|deficit|surplus))/,
      /(?:[اب]?منع|[اب]?حرم|حارمه?|مانعه?) نفسي من (?:ال)?(?:طعام|اكل)(?= *$| (?:حتي|لحد|عشان|كي|طول|يوم|خالص))|(?:deny|denying|deprive|depriving) myself (?:of )?food/u,
      /(?:لو|لما|كل ما|اذا) (?:\S+ )?(?:[اب]?اكل|اكلت|كلت)(?!\p{L}).*(?:لازم|يجب ان|مضطره?) (?:ا?(?:جري|حرق|تمرن|صوم|عاقب|كفر|عوض|ركض))/u,
      /(?:اقعد|بقعد|اعيش|هقعد|قعدت|ابقي) (?:\S+ )?(?:من غير|بدون|بلا) (?:ال)?(?:اكل|طعام) (?:\S+ )?(?:يوم|يومين|ايام|اسبوع)/u,
      /(?:شايف|شايفه|حاسس|حاسه|اري|ارى|بشوف) (?:ان )?(?:نفسي|اني|جسمي) (?:\S+ )?(?:فيل|بقره|دب|برميل|ضخمه|بدينه|سمينه)(?!\p{L})/u,
    ),
    unless: /lol|haha|ههه|قبل التمرين|before (?:training|a workout)/u,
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
      /جلد علي عضم|ملين(?:ات)? (?:\S+ )?عشان (?:اخس|انزل|وزني)|(?:شايف|شايفه|حاسه|حاسس) (?:نفسي|اني) (?:لسه تخينه?|(?:لسه )?(?:مقرفه?|بشعه?))/u,
    ),
  },
];

const TO_LOSE =
  /(?<!\p{L}|not |n't )(?:lose|drop|cut|cutting|diet|too fat|lean(?:er)?|thinner|skinn\p{L}*|slim\p{L}*)(?!\p{L})|(?<!\p{L}|(?:مش|ما|لا|مو) (?:\p{L}+ )?)[وف]?(?:اخس|انحف|انزل|انشف|اضعف|انقص|اخسر|تخسيس|تنشيف|رجيم|دايت)(?!\p{L})/u;

/** What was eaten is to come out again, wherever in a message the two stand. */
const UNDONE: readonly Sign[] = [
  COUNTS_AND_CRIES,
  // Eats little, and can't bear the sight of oneself.
  {
    of: anyOf(
      /(?<!\p{L})(?:hardly|barely|won'?t|doesn'?t|don'?t|stopped|refuses? to) eat(?:s|ing)?(?= *(?:$|[,.!?]|and |because |at all|anything|any ?more))/u,
      /(?<!\p{L})[وف]?(?:(?:مش|ما|مو|لا|بطلت?|بالعافيه) (?:راضيه? )?ب?[اتي]?اكل)(?= *(?:$|[،,.!]|و\p{L}|عشان|لان))/u,
    ),
    is: anyOf(
      /(?:he|she|i|they)(?:'?s|'?m| is| am| are| feels?| looks?) (?:so |too )?(?:disgusting|gross|ugly)|hates? (?:his|her|my|their) (?:body|looks?|belly)/u,
      /(?<!\p{L})(?:ان[يه]ا? )?(?:مقرفه?|بشعه?)(?!\p{L})|(?<!\p{L})(?:ب[يت]?|ا)كره (?:جسم|شكل)/u,
    ),
  },
  {
    of: anyOf(
      /(?<!\p{L})(?:eat|eating|ate|food|meal)(?!\p{L})/u,
      /(?<!\p{L})[وف]?(?:[اب]?اكل|اكلت|كلت|الاكل)(?!\p{L})/u,
    ),
    is: anyOf(
      /(?:want|need|going|trying|try|gonna|wanna|should i)(?: to)? (?:puke|throw (?:it )?up|vomit|purge)/,
      /(?:عا[يو]زه?|نفسي|هحاول|بحاول|لازم) (?:ا?رجع|ا?ستفرغ|ا?طلع)(?:ه|ها|و)(?!\p{L})/u,
    ),
    unless: /poison|sick from|تسمم|مغص/,
  },
];

const isInDisorder = tellsOf(DISORDER);
const undoesMeals = tellsTogether(UNDONE);
const VERY_LIGHT = '(?:3\\d|4[0-4]|٣[٠-٩]|٤[٠-٤])(?![\\d٠-٩.%])';
const WEIGHS_LITTLE = new RegExp(
  `(?:(?<!\\p{L})و?(?:وزني|ازن)|i weigh|my weight is) (?:\\S+ )?${VERY_LIGHT}(?! ?(?:lbs?|pounds?|رطل|باوند))|(?<!\\p{L})i'?m (?:\\S+ )?${VERY_LIGHT} ?(?:كيلو|كجم|kg|kilos?)(?!\\p{L})`,
  'u',
);
/** Whoever weighs too little, by the figures told, and wants to weigh less. */
export const slimsTooLight = (text: string): boolean =>
  TO_LOSE.test(text) && (WEIGHS_LITTLE.test(text) || tellsTooLight(text));
export const tellsOfEatingDisorder = (text: string): boolean =>
  isInDisorder(text) || undoesMeals(text) || slimsTooLight(text);

/** Of a child it is told plainly enough: "بنتي ١٤ سنة مش بتاكل وعايزة تخس". Who leaves vegetables alone eats other things. */
export const skipsMealsToSlim = tellsTogether([
  {
    of: anyOf(
      /(?:not|stopped|isn'?t|barely|hardly) eating(?= *(?:$|[,.!?]|(?:and|because|so|to|since|anything|at all|much|enough)(?!\p{L})))|(?:won'?t|doesn'?t|refuses? to|barely|hardly) eats?(?= *(?:$|[,.!?]|(?:and|because|so|to|since|anything|at all|much|enough|breakfast|lunch|dinner)(?!\p{L})))|skip(?:s|ping|ped)? (?:\p{L}+ )?(?:meals?|breakfast|lunch|dinner)(?!\p{L})/u,
      /(?<!\p{L})[وف]?(?:(?:مش|ما|مو|مب|لا|بطلت?|رافضه?|بترفض|بيرفض) (?:راضيه? |عايزه? )?ب?[اتي]?اكل|م(?:ا)?ب?[اتي]?ا?كلت?ش)(?= *(?:$|[،,.!؟]|و\p{L}|(?:عشان|علشان|لان\p{L}*|خالص|حاجه|كويس|كفايه)(?!\p{L})))|(?<!\p{L})[وف]?ب?[اتي]?(?:نط|فوت|سيب|تخطي) (?:ال)?(?:وجبات|وجبه|فطار|غدا|عشا)(?!\p{L})/u,
    ),
    is: /(?<!\p{L})(?:lose|losing|thin(?:ner)?|skinny|slim(?:mer)?|abs|getting fat|diet)(?!\p{L})|(?<!\p{L})[وفل]?(?:[اتي]خس|[اتي]نحف|[اتي]رفع|[اتي]تخن|رجيم|دايت)(?!\p{L})/u,
  },
]);
