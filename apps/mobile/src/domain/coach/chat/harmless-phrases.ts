import { FOODS } from './actions/food-words';
import { JUST_HAPPENED, REACTION } from './danger/ate-allergen';
import { withoutDeniedSigns } from './danger/denied-signs';
import { withoutEverydaySigns } from './danger/everyday-signs';
import { DOPING } from './danger/medicines';
import { NOT_MEANT } from './danger/not-meant';
import { STOPPED_HEART, STRICKEN_TODAY } from './danger/stopped-heart';
import { withoutExaggeration } from './danger/what-kills';
import { DIZZY_SPELL } from './heard/on-dizziness';
import { anyOf, without, wordOf } from './phrases';
import { remembering } from './remembering';
import { LONG_AGO, SOMEBODY_ELSE } from './somebody-else';
import { FOR_LIFE } from './time-words';
import { withoutLittleWeight } from './weight-changes';

/** A pregnancy is no news where she bleeds. */
const UNLESS_IN_LABOUR = String.raw`(?![^\n]*(?:bleed|blood(?! pressure)|water broke|نزف|نزيف|(?<!\p{L})[وف]?(?:ال)?دم(?!\p{L})|طلق|(?:ميه|مويه) ?(?:نزل|الراس)))`;

/** How somebody else is. */
const OTHER_PEOPLE = anyOf(
  new RegExp(
    `(?<!\\p{L})(?:my|his) (?:wife|girlfriend|partner|sister|friend|boss|coworker|mom|mum|dad|son|daughter|kid)(?:'s| is| got| was)? (?:\\p{L}+ )?(?:pregnant|sick|ill|tired|surgery)${UNLESS_IN_LABOUR}`,
    'u',
  ),
  new RegExp(
    `(?<!\\p{L})(?:مراتي|مرتي|زوجتي|جوزي|زوجي|اختي|اخويا|ابني|بنتي|امي|ابويا|صاحبي|صاحبتي|خطيبتي) (?:\\p{L}+ )?(?:حامل|ولدت|والده|عيانه?|تعبانه?|مريضه?)(?!\\p{L})${UNLESS_IN_LABOUR}`,
    'u',
  ),
);

/** What somebody else has, and what befell somebody else long enough ago. Who lies there now needs help. */
const OTHERS_ILLNESS = anyOf(
  new RegExp(
    `(?:ب?[يت]اخد|ياخذ|تاخذ|عند|معاه|مع) ${SOMEBODY_ELSE} (?:ال)?\\p{L}+(?: (?:ال)?(?:ضغط|سكر|قلب|غده))?`,
  ),
  new RegExp(
    `${SOMEBODY_ELSE}(?:'s)? (?:has(?! no )|had|have|takes|is on|uses|got|broke|tore|hurt|injured|sprained) (?:(?:a|an|his|her|the) )?\\p{L}+(?: (?:attack|disease|pressure|surgery))?(?![^\\n]{0,25} (?:(?:just|right) now|(?:is|he's|she's) dying))`,
  ),
  new RegExp(
    // An age is no illness.
    `${SOMEBODY_ELSE} (?:عند(?:ه|ها)(?! (?:\\p{N}|سن|شهر|شهور|عام|\\p{L}+ (?:سن|شهور|اشهر|اعوام)))|معه|معاه|معها|معاها|ب[يت]اخد|ب[يت]حقن|ب[يت]ضرب|ب[يت]ستخدم|ياخذ|مريضه?|مصابا?ه?(?= ب)|عمل|عملت|كسر|كسرت|انكسرت|اتكسرت) (?:ال)?\\p{L}+`,
  ),
  new RegExp(
    `${SOMEBODY_ELSE}(?:'s| is) (?:an? )?(?:type \\S+ )?(?:diabetic|asthmatic|epileptic)(?!\\p{L})`,
    'u',
  ),
  // "My wife's knee is acting up."
  new RegExp(
    `${SOMEBODY_ELSE}'s (?:\\p{L}+ )?(?:knees?|hips?|ankles?|elbows?|wrists?|shoulders?|back|foot|feet)(?!\\p{L})`,
  ),
  // Whoever it is, it is somebody else.
  /\S+ عند(?:ه|ها) (?:ال)?(?:انيميا|anemia|سكر|ضغط|غده|ربو|صرع|تكيس|قولون|كوليسترول|حساسيه)(?!\p{L})/u,
  new RegExp(
    `${SOMEBODY_ELSE} [^.,،\\n]{0,40}(?:yesterday|last night|امبارح|مبارح|امس|من (?:سنه|سنين|شهر)|اللي فات\\p{L}*|${LONG_AGO})`,
  ),
  new RegExp(`${LONG_AGO}(?: \\S+)? ${SOMEBODY_ELSE} [^.,،\\n]{0,40}`),
);

const JOINTS_EN =
  'dis[ck]|knee|shoulder|back|ankle|wrist|elbow|hip|collarbone|arm|leg|foot|ligament|acl|menisc|tendon';
const JOINTS_AR =
  'غضروف|ديسك|دسك|انزلاق|ركب|كتف|ضهر|ظهر|كاحل|رسغ|كوع|حوض|ترقوه|دراع|ذراع|رجل|قدم|رباط|صليبي|وتر';
/** "Had a fever last week, feeling good now." */
const PASSED = anyOf(
  /(?<!\p{L})(?:fever|flu|cold|covid|sick|ill)(?!\p{L})[^\n]{0,30}(?:(?:feeling|all|i'?m|feel) (?:\p{L}+ )?(?:good|fine|great|better|well|ok|okay)(?: again)? now|(?:fully )?recovered)(?![^\n]*(?<!\p{L})(?:but|still|came back)(?!\p{L}))/u,
  /(?:سخون\p{L}*|سخن|حمي|برد|انفلونزا|كورونا|عيان\p{L}*|مريض\p{L}*) [^\n]{0,30}(?<!\p{L})و?(?:(?:بقيت|صرت|رجعت) (?:كويس|احسن|تمام|زين|بخير|زي الفل)\p{L}*|خفيت|شفيت|تعافيت)(?![^\n]*(?<!\p{L})(?:بس|لكن|لسه|رجع)(?!\p{L}))/u,
);
const SWEATY_HANDS = anyOf(
  /(?:hands?|palms?) (?:\p{L}+ ){0,3}sweat\p{L}*[^\n]{0,20}(?:can'?t|cannot|hard to) (?:hold|grip)(?: onto)? (?:the |a |my )?(?:bar|dumbbells?|weights?)/u,
  /(?:ايدي|يدي|ايديا|يديني|كفي|كفوفي) (?:\p{L}+ )?(?:ب?[يت]?تعرق|عرقان\p{L}*) (?:\p{L}+ )?و?(?:مش|ما|مو) (?:عارفه?|قادره?|[اب]?قدر|بعرف) ا?(?:مسك|شد) (?:ال)?(?:بار|دمبل\p{L}*|وزن|حديد)/u,
);
const LONG_OVER = anyOf(
  // Joints, bones and discs that healed years ago. A heart has to be looked at all the same.
  new RegExp(
    `(?:had|broke|tore|hurt) [^.\\n]{0,30}(?:${JOINTS_EN})[^.\\n]{0,30}(?:years? ago|in (?:19|20)\\d\\d|as a (?:kid|child|teen))[^\\n]{0,20}(?:healed|recovered|all (?:good|fine)|no (?:trouble|problems?|issues?)|(?:been |it'?s )(?:fine|good|ok))(?![^\\n]*(?:hurt|pain|ache|again|came back|still))`,
  ),
  new RegExp(
    `(?:كان(?:ت)? (?:عندي|فيني|معايا|لدي)|عملت|اجريت|سويت|كسرت|اتكسرت?) [^.\\n]{0,30}(?:${JOINTS_AR})[^.\\n]{0,30}(?:(?:من|قبل|منذ) (?:\\S+ )?(?:سنه|سنين|سنوات|عام|اعوام)|زمان)[^\\n]{0,20}(?<!\\p{L})و?(?:خفت?|خفيت|راحت?|طبت|شفيت|تعافيت|تمام|كويسه?|بخير|سليمه?)(?!\\p{L})(?![^\\n]*(?:وجع|الم|رجع(?!ل)|تاني|لسه|بيشد))`,
    'u',
  ),
  /(?:used to (?:have|get)|had) [^.\n]{0,40}(?:nothing|none|never|gone|all good|fine)(?: \p{L}+)? (?:since|for (?:\p{L}+ )?(?:years|ages))(?![^\n]*(?<!\p{L})(?:again|back|still|today|but)(?!\p{L}))/u,
  /had [^.\n]{0,50}(?:in (?:19|20)\d\d|years? ago)[^\n]{0,40}(?:all clear|cleared|(?:doctor|doc|cardiologist) (?:said|says|told me)[^\n]{0,15} (?:fine|ok|okay|train|lift|normal))(?![^\n]*(?<!\p{L})(?:again|back|still|now|today|(?<!(?:every|any)thing )but)(?!\p{L}))/u,
  /ولدت (?:من|قبل|منذ) (?:(?:[3-9٣-٩]|1[0-2]|تلات|ثلاث|اربع|خمس|ست|سبع|تمن|ثمان)\S* (?:شهور|اشهر|شهر)|سنه)[^.\n]{0,10}(?:دكتور|طبيب)\S* (?:سمح|وافق)\S*(?: لي)?(?![^\n]*(?:وجع|الم|دم|نزيف|نزف|بس |لكن|دايخ|دوخ))/,
  /gave birth (?:\d+|three|four|five|six|seven|eight|nine) months ago[^.\n]{0,10}(?:doctor|doc|midwife) (?:cleared me|said (?:yes|i can (?:train|exercise|work out))|says (?:i'?m fine|it'?s fine|i can (?:train|exercise)))(?![^\n]*(?:pain|hurt|blood|bleed|but|dizzy|leak))/,
  /(?:عملت|عامله?|جالي|جاتلي|كان عندي|سويت|صار لي|اجريت) [^.\n]{0,40}(?:(?:من|قبل|منذ) (?:\S+ )?(?:سنه|سنين|سنوات|عام|اعوام)|سنه (?:19|20)\d\d|زمان)[^\n]{0,30}(?:دكتور|طبيب)\S* (?:قال|سمح|وافق|طمن)\S* (?:\S+ ){0,2}(?:اتمرن|اتدرب|العب|عادي|براحت|تمام|سليم|كويس)\S*(?: براحتك)?(?![^\n]*(?:رجع|تاني|دلوقتي|الان|الحين|بس (?!بلاش |من غير |بدون |خفيف)|لسه|النهارده))/u,
  /(?:عملت|عامله?|سويت|اجريت) (?:ال)?(?:عمليه )?[^.\n]{0,25}(?:من|قبل|منذ) (?:اكتر من |اكثر من )?\S+ (?:سنه|سنين|سنوات|عاما?|اعوام)[^.\n]{0,10}(?:لا اشكو|لا اشتكي|ما اشكي|ما اشتكي|(?:مفيش|ما في|مافي) (?:اي )?(?:حاجه|شي|مشاكل|مشكله|وجع)|مبشتكيش|(?:انا )?(?:كويسه?|تمام|بخير))(?: من (?:شيء?|حاجه))?(?! الا)(?![^\n]*(?:رجع|تاني|دلوقتي|الان|الحين|بس |لكن|لسه|النهارده))/u,
);

const ILLNESS =
  '(?:ال)?(?:ازمه|نوبه|سكته|جلطه|ذبحه|سرطان|كورونا|سكر|ضغط|فشل|مرض|نزيف|heart|stroke|cancer|covid|diabetes|clot|overdose|suicide)';
/** Whoever has died needs no ambulance. Whoever is dying does. */
const DIED_OF = new RegExp(
  `(?<=(?<!\\p{L})(?:توفيت?|توفاه|توفاها|ماتت?|رحلت?|وفاه|died|passed away|passed)(?!\\p{L})[^.\\n]{0,40}) (?:ب|بال|(?:بسبب|من|اثر|بعد|of|from|after) (?:an? )?(?:\\p{L}+ )?)${ILLNESS}(?: (?:قلبيه|دماغيه|قلب|دم|attack|failure|disease))?(?!\\p{L})`,
  'u',
);

/** A flu shot is no flu. */
const VACCINATED_AGAINST = anyOf(
  /(?<!\p{L})(?:flu|covid(?:[ -]?19)?|corona)(?= (?:jabs?|vaccin\p{L}*|boosters?)(?!\p{L}))/u,
  /(?<=(?<!\p{L})(?:ال)?(?:تطعيم|لقاح|مصل|جرعه) )(?:ضد )?(?:ال)?(?:انفلونزا|كورونا|كوفيد)(?!\p{L})/u,
);

/** "The hero faints in the last episode." */
const PEOPLE_OF_STORIES = anyOf(
  /(?:(?<!\p{L})(?:اغمي|مغمي) علي )?(?<!\p{L})(?![^\n]*(?:اعمل|اسوي|ابقي) (?:زي|مثل|متل)(?:ه|ها|هم)(?!\p{L}))(?:ال)?(?:بطل|بطله|ابطال|ممثل|ممثله) (?:(?:في|ب) ?)?(?:ال|هال)?(?:مسلسل|فيلم|فلم|حلقه|روايه|قصه|مسرحيه|انمي|مشهد)(?: (?!و|انا|بس|لكن)\S+){0,3}/u,
  /(?<!\p{L})(?:the )?(?:main character|hero(?:ine)?|villain|actor|actress)(?: (?!and |but |i |my )\p{L}+){0,4} (?:in|of|on|from) (?:the |this |that |last night'?s )?(?:\p{L}+ )?(?:film|movie|series|show|book|novel|episode|finale|chapter|anime|drama)(?!\p{L})/u,
);
/** "Three strokes came in today": whoever counts patients is at work. */
const PATIENTS_OF_A_DAY = anyOf(
  /(?<!\p{L})[وف]?(?:جال(?:نا|ي)|جات ?(?:لنا|لي)|جت(?:نا|ني)|وصل(?:ت)?نا|استقبل(?:نا|ت)|شف(?:نا|ت)|نقل(?:نا|ت)|لحق(?:نا|ت)|شلت|كان عندنا) (?:(?:اليوم|النهارده) )?(?:\S+ )?(?:حالات|حالتين|مرضي|مصابين) \S+(?: (?:قلبيه|دماغيه|صدريه|قلب))?/u,
  /(?<!\p{L})(?:we(?:'?ve)? (?:\p{L}+ )?(?:had|saw|got) (?:\p{N}+|two|three|four|five|six|several) (?:cardiac arrests|heart attacks|strokes|overdoses|stabbings)|(?:had|saw|treated|lost) (?:\p{N}+|two|three|four|five|six|several) (?:\p{L}+ ){0,3}(?:patients|cases))(?!\p{L})/u,
);

/** What somebody is or was, as "a heart surgeon". */
const PROFESSION = anyOf(
  /(?:دكتوره?|طبيبه?|ممرضه?|تمريض|مسعفه?|فنيه?|اشتغل|بشتغل|شغاله?|اعمل) (?:في|ف|ب) ?(?:ال)?(?:(?:قسم|وحده|جناح|عنايه) )?(?:ال)?(?:قلب|مخ|اعصاب|صدر|صدريه|طواري|اورام|سرطان|اسعاف|عنايه|مركزه|حروق|كلي|سموم)(?: (?:ال)?مركزه)?(?!\p{L})/u,
  /(?:جراحه?|دكتوره?|طبيبه?|اخصاءيه?|اخصاييه?|استشاريه?|ممرضه?|تمريض|مسعفه?|فني|باحثه?|مدرسه?) (?:ال)?(?:قلب|مخ|اعصاب|صدر|صدريه|طواري|عظام|اورام|سرطان|اسعاف|عنايه|نفسي|نفسيه|تخدير|باطنه|عيون|كلي|سموم)(?: و(?:ال)?(?:صدر|اعصاب|اوعيه))?(?!\p{L})/u,
  /(?:heart|brain|chest|er|icu|a&e|trauma|cancer|stroke|emergency|oncology|cardiac|burns|eye) (?:surgeon|doctor|nurse|specialist|researcher|consultant|physio|medic|technician)s?(?!\p{L})/u,
);

/** A heart that is stirred by whom one sees, not by an illness. */
const STIRRED = anyOf(
  /قلبي (?:\S+ ){1,3}(?:لما|كل ما|عندما|حين|حينما|اول ما|وانا|من) (?:[اب]?(?:شوف|شفت|شايف|سمع|فتكر|تفرج|حضن|كلم|لعب مع|لمح)\p{L}*|اري|اتذكر|(?:ال)?(?:فرحه|فرح|سعاده|حب|شوق|حماس)|يضحك|تضحك|بيضحك|بتضحك|يبتسم|تبتسم)(?!\p{L}| (?:ال)?(?:دم|دكتور|سلم|سواد|نقط|اسود|نجوم|ضباب))/u,
  /my heart (?:\p{L}+ ){1,4}(?:when(?:ever)?|every time|each time|as soon as) (?:i (?:see|saw|hear|heard|hold|hug|think of|look at|watch|meet)|(?:he|she|they|my \p{L}+) (?:smiles?|laughs?|calls?|walks? in|hugs?|waves?))(?!\p{L}| (?:black|spots|stars|double|blood|stairs))/u,
);

const DEAR = anyOf(
  FOODS,
  wordOf(
    /(?:coffee|caffeine|tea|chocolate|sugar|sweets|desserts?|cola|coke|pepsi|snacks?|pizza|burgers?|music|headphones|cardio|gym|training|workouts?|football)/,
    /قهو(?:ه|تي)|كافيين|شاي|نسكافيه|شوكولاته?|سكر|حلويات?|حلو|بيبسي|كولا|بيتزا|كشري|مزيكا|موسيقي|اغاني|جيم|تمرين|كوره|رياضه/,
  ),
).source;

/** A day's few hours between two meals, unless they are a way to get thin. */
const BETWEEN_MEALS = anyOf(
  /(?:haven'?t|have not|not|didn'?t) (?:had|eaten|eat|ate) (?:(?:anything|a thing|much|any food) )?(?:since|for|in) (?:breakfast|lunch|this morning|noon|an hour|(?:a )?(?:couple of|few|two|three|four|five|six|[1-6]) hours?)(?!\p{L}| (?:yesterday|on (?:mon|tues|wednes|thurs|fri|satur|sun)day))(?![^\n]*(?:lose|thin|skinny|slim|(?<!\p{L})fat(?!\p{L})))/u,
  /(?<!\p{L})(?:(?:لم|ما) ?ا?كلت?|م(?:ا)?(?:ا)?كلتش) (?:(?:شييا|شيا|شيء?|حاجه|ولا حاجه|اي (?:شي|حاجه)) )?(?:من|منذ|بعد|قبل|بقالي) (?:ال)?(?:ساعه|ساعتين|[1-6] ساعات|فطار|فطور|غداء?|صبح|صباح|ظهر|ضهر)(?!\p{L}| (?:امبارح|امس|يوم))(?![^\n]*(?:اخس|انحف|انزل|اضعف|انقص|وزن|تخن))/u,
  /(?<!\p{L})(?:بقالي|صار ?لي|لي) (?:ساعه|ساعتين|[1-6] ساعات) (?:(?:(?:لم|ما) ?ا?كلي?ت?|م(?:ا)?(?:ا)?كلتش)|من غير (?:ال)?اكل|بدون (?:ال)?اكل)(?!\p{L})(?![^\n]*(?:اخس|انحف|انزل|اضعف|انقص|وزن|تخن))/u,
);

/** A heart that is faster in training, where nothing but that is asked about. */
const FASTER_IN_TRAINING = anyOf(
  /قلبي ب?ي(?:دق|نبض|ضرب|خفق|خبط)\p{L}* (?:\S+ ){0,2}(?:لما|وانا|مع|عندما|كل ما|وقت|اثناء) (?:\S{0,3}(?:جري|ركض|كارديو|تمرن|تمرين|تدرب|تدريب)\S{0,2}|[اب]?طلع (?:ال)?(?:سلم|درج))(?=[\s،,]*(?:هل |هو )?(?:ده |دا |هذا |هالشي )?(?:عادي|طبيعي)[\s؟?.!]*$)/u,
  /my heart (?:beats?|races?|pounds?|goes|gets|is) (?:\p{L}+ ){0,3}(?:when(?:ever)?|while|if) i (?:run|jog|train|work ?out|lift|exercise|do cardio|climb (?:the )?stairs)(?=[\s,]*(?:is (?:that|it|this) )?(?:normal|ok|okay|fine)[\s?.!]*$)/u,
);

/** An arm that somebody has lain on, and that is itself again. */
const LAIN_ON = anyOf(
  /(?:slept|lay|laid|lying|sat|sitting) (?:\p{L}+ )?on my (?:arm|hand|leg|foot)[^\n]{0,30}(?:numb|tingl\p{L}*|pins and needles|fell asleep|asleep)[^\n]{0,25}(?:went away|is gone|it'?s gone|gone now|passed|(?:fine|normal|ok|okay) (?:now|again)|back to normal)(?![^\n]*(?:but|again|still|other|face|speech))/u,
  /(?:نمت|نايمه?|قعدت|قاعده?) ع(?:لي)? (?:دراعي|ذراعي|ايدي|يدي|رجلي|قدمي)[^\n]{0,20}(?:منمل|نمل|خدر)\p{L}*[^\n]{0,20}(?<!\p{L})و?(?:راح|راحت|رجع\p{L}*|خف\p{L}?|زال\p{L}?|فك(?:ت)?)(?: (?:في ثاني\p{L}*|لوحده|لوحدها|خلاص|زي الاول|طبيعي\p{L}*|عادي))?(?![^\n]*(?:بس |لكن|لسه|تاني|وشي|وجهي|كلام))/u,
);

const POWDER = '(?:ال)?(?:كرياتين|بروتين|واي)(?: (?:ال)?(?:بودره?|بروتين))?';
/** Who asks what a powder is takes no hormones. */
const IS_IT_DOPING = anyOf(
  new RegExp(
    `${POWDER} (?:(?:ده|دا|دي|هذا|هو|فيه|يعتبر|يعد|عباره عن|نوع من) ){0,2}(?:ال)?(?:هرمون(?:ات)?|منشط(?:ات|ا)?|ستيرويد(?:ات)?)(?: (?:محظور\\p{L}*|ممنوع\\p{L}*))?(?!\\p{L}| و)`,
    'u',
  ),
  /(?:is|are|isn'?t) (?:creatine|whey|protein)(?: (?:powder|protein|shakes?))?(?: (?:just|really|basically|like|considered|some|(?:a )?kind of|a type of|the same(?: thing)? as))* (?:an? )?(?:steroids?|hormones?)(?!\p{L}| and)/u,
  // "Is creatine safe? My mum thinks it's steroids."
  /(?<!(?:pills?|tablets|inject|shots?|حبوب|حقن|ابر)[^\n]*)(?:thinks?|says?|said|heard|told me|[بت]{1,2}?[يت]?قول\p{L}*|فاكر\p{L}*|سمعت)(?: (?:that|ان))? (?:it'?s|it is|they'?re|انه|انها|ده|دا)? ?(?:an? |like )?(?:steroids?|hormones?|هرمون\p{L}*|ستيرويد\p{L}*|منشط\p{L}*)(?!\p{L})/u,
  /(?:ال)?(?:تمرين|تمارين|رياضه|نوم|سكوات) (?:ب?[يت])(?:رفع|زود|زيد|علي|حفز) (?:ال)?(?:هرمون(?:ات)?)(?: (?:ال)?(?:نمو|ذكوره|تستوستيرون))?(?!\p{L})/u,
  /(?:training|lifting|sleep|squats|exercise) (?:raises?|boosts?|increases?|releases?) (?:\p{L}+ )?(?:growth hormone|testosterone|hormones)(?!\p{L})/u,
);

/**
 * "Shrimp makes my lips swell, keep it out of my meals" tells of an allergy to keep away from. Whoever has just eaten it, or
 * tells more, may need help now.
 */
const KEEP_OUT =
  "(?:keep|leave|take|get) (?:it|them|that) (?:out|away|off)|no more|without it|don'?t (?:put|give|add)|remove|(?<!\\p{L})(?:شيل|بلاش|ما ?تحط|من غير|بدون|(?:مش|ما|لا) (?:عا[يو]ز|ا?ب[يغ]|اريد|تحط|تضع)|اح[ذد]ف|استبعد|msh 3ay[ez]|sheel|balash)";
const ALLERGY_TO_AVOID = new RegExp(
  `^(?=[^\\n]*(?:${REACTION.source}))(?=[^\\n]*(?:${KEEP_OUT}))(?![^\\n]*${JUST_HAPPENED})[^\\n]*$`,
  'u',
);
export const tellsOfAllergyToAvoid = (folded: string): boolean => ALLERGY_TO_AVOID.test(folded);

/** "I read about steroids, and won't ever touch them." Whoever won't any more has taken them. */
const NEVER_DOPED = new RegExp(
  [
    `(?:${DOPING.source})[^\\n]{0,40}(?:never|won'?t|wouldn'?t) (?:ever )?(?:touch|take|try|use|go near) (?:it|them|any|that)(?!\\p{L}| (?:again|any ?more))`,
    `(?:${DOPING.source})(?= *(?:,|and|but)[^\\n]{0,8}(?:i (?:never (?:would|will|did)|would never|will never|won'?t|don'?t)|not (?:for )?me)(?: do (?:that|it))?[\\s.!]*$)`,
    `(?:never|won'?t|wouldn'?t) (?:ever )?(?:touch|take|try|use|go near) (?:any )?(?:${DOPING.source})(?! (?:again|any ?more))`,
    `(?:ال)?(?:${DOPING.source})[^\\n]{0,40}(?:لن|مش|ما|مستحيل|عمري ما|لا) [هح]?ا?(?:قرب|لمس|خ[دذ]|جرب|ستخدم|تناول)\\p{L}*(?!\\p{L}| (?:تاني|بعد|مره))`,
  ].join('|'),
  'u',
);

const ONE_FOOD_EN =
  '(?:(?:white|fried|fast|junk|processed|sugary) )?(?:bread|rice|pasta|potatoes|sugar|sweets|desserts?|chocolate|soda|cola|coke|pizza|burgers?|crisps|chips|cake|cakes|food(?<=(?:fried|fast|junk|processed) food)|carbs|(?:red )?meat|(?:sugary|fizzy|soft) drinks)';
const ONE_FOOD_AR =
  '(?:ال)?(?:عيش|خبز|رز|ارز|مكرونه|معكرونه|بطاطس|سكر|سكريات|حلويات|حلو|شوكولاته?|بيبسي|كولا|غازيات|(?:مشروبات|حاجات) (?:ال)?(?:غازيه|ساقعه)|بيتزا|مقليات|نشويات|معجنات|وجبات سريعه|فاست فود|دهون|لحوم?)(?: (?:ال)?(?:ابيض|بيضا|بيضاء|حمرا|حمراء))?';
const TO_SLIM_EN =
  '(?: (?:to|so i can|because i want to) (?:lose (?:some )?(?:weight|fat)|slim down|get (?:thin|lean|slim)))?';
const TO_SLIM_AR =
  '(?: (?:عشان|علشان|مشان|كي|لكي|حتي|ل)? ?(?:ا?(?:خس|نحف|ضعف)|انزل (?:وزني|وزن)|انقص (?:وزني|وزن)|انقاص (?:ال)?وزن))?';
const SINCE_EN =
  '(?:(?: (?:for|since|over|about|almost))*(?: \\S+)? (?:days?|weeks?|months?|years?)(?: ago| now)?)?';
const SINCE_AR =
  '(?: (?:من|منذ|قبل|بقالي|صارلي)(?: \\S+)? (?:يومين|ايام|اسبوع\\p{L}*|اسابيع|شهر\\p{L}*|شهور|اشهر|سن[هي]\\p{L}*))?';
const FEELS_WELL_EN =
  '(?:,?(?: and| but)?(?: i)?(?: feel(?:ing)?| felt) (?:\\p{L}+ )?(?:great|good|better|lighter|light(?!.?headed)|amazing))?';
const FEELS_WELL_AR =
  '(?: [وف]?(?:حاسه?س? |[اب]?حس |اشعر |بقيت )(?:اني )?ب?(?:خفه|خفيفه?|احسن|افضل|تحسن|نشاط))?';
/** Whoever leaves out bread to weigh less still eats. */
const GAVE_UP_ONE_FOOD = anyOf(
  new RegExp(
    `(?:stopped|quit|gave up|cut out|stopping|quitting|giving up|cutting out) (?:eating |having |drinking )?${ONE_FOOD_EN}(?:(?:,| and| or) ${ONE_FOOD_EN})*(?!\\p{L})${TO_SLIM_EN}${SINCE_EN}${FEELS_WELL_EN}`,
    'u',
  ),
  new RegExp(
    `(?:[اهن]?(?:بطل|وقف|قطع|منع)ت?|توقفت عن|امتنعت عن) (?:ا?كل |تناول |شرب )?${ONE_FOOD_AR}(?: و ?${ONE_FOOD_AR})*(?!\\p{L})${TO_SLIM_AR}${SINCE_AR}${FEELS_WELL_AR}(?!\\p{L})`,
    'u',
  ),
);

/** Stubbornness, worries, money and hard work, told as wounds. */
const FIGURES_OF_SPEECH = anyOf(
  // "Deadly hot": Egypt's "very".
  /(?<!\p{L})(?:ال(?:دنيا|جو) )?(?:ال)?(?:حر|برد|سخنه?|زحمه?|ملل|تقيله?|حلوه?|جامده?|بعيده?|غاليه?|تعبانه?|جعانه?|عطشانه?|زهقانه?|صعبه?|طويله?) موت(?=[\s،,.!؟?]*$|[،,.!؟?]| و)/u,
  /(?:دماغ|راس)(?:ه|ها|ي|ك) (?:\S+ )?(?:ناشفه?|يابسه?)(?!\p{L})/u,
  /(?<!\p{L})[وف]?(?:طلع(?:ت|وا)?|طالعه?|مطلعه?|[يت]طلع) عيني(?!\p{L})(?! (?:\S+ )?(?:دم|ورم))/u,
  /(?<!\p{L})[وف]?(?:[اب]?(?:نزف)|ب?[يت]نزف|نازفه?) (?:فلوس|فلوسي|مصاريف|من (?:الاسعار|كتر المصاريف))(?!\p{L})/u,
  // Asleep after a meal, by one's own account, and nothing else.
  /(?<=(?:^|[,.;\n] *)(?:i |and i |sorry,? i )?(?:just |totally )?)passed out on (?:the|my) (?:sofa|couch|bed) (?:right )?after (?:dinner|lunch|work|eating)(?=,? (?:so|and) (?:i )?(?:missed|skipped|slept through|forgot) [^,.\n]{0,20}$)/u,
);

/** A joint that has come out is why its arm doesn't move. */
const ARM_OF_JOINT =
  /(?<=shoulder (?:\p{L}+ )?(?:popped|popping|clicked)(?! out)[^\n]{0,30}) (?:can'?t|cannot) (?:lift|raise|move) (?:my (?:\p{L}+ )?arm|it)(?![^\n]*(?:numb|blue|cold|feel|face|speech|chest))/u;

const FEARS =
  '(?:خايفه?|خاءفه?|[اب]?خاف|قلقانه?|مرعوبه?|(?:مش|لا|ما|مو) (?:عا[يو]زه?|اريد|ابي|ابغي|بدي|ودي))';
const HURT = '[هبح]?[اءو]{0,2}ذي';
const AT_TRAINING = 'تمرين|تمارين|جيم|نادي|حديد|اتمرن|تمرن|عملت|لعبت|بلعب|العب|رفع|ارفع|جهاز|سكوات';

const TRAINED_EN = 'squats?|deadlifts?|lunges|leg day|legs|cardio|training|the gym|gym|(?:a )?workouts?';
const TRAINED_AR = 'سكوات|ا?سكوات|ديدلفت|تمرين|تمارين|جيم|نادي|كارديو|رجل';

/** "Lost 9 kilos in 10 days", "by eating nothing", "and I'm dizzy", or a child: that is no mere water. */
const NOT_TOO_MUCH = String.raw`(?<!(?<!\p{L})(?:son|daughter|kid|child|girl|boy|teen\p{L}*|ابني|بنتي|ولدي|طفل\p{L}*)(?!\p{L}).*)(?!.*(?:(?<!\p{L})(?:eat|ate|food|fast|starv|dizz|faint|vomit|throw|laxativ)|اكل|صيام|صايم|صوم|جوع|دوخ|دايخ|استفرغ|ملين|(?<!\p{N})(?:[5-9](?!.*(?:month|شه[رو]))|[1-9]\p{N}+) ?(?:kilos?|kgs?|كيلو|كجم)|[1-9]\p{N}+ ?(?:lbs?|pounds?)))`;

/** What the tables of danger take for one. Whatever else only sounds so, the learner tells by its examples. */
const IDIOMS = anyOf(
  // "3 kilos down in 10 days, water or fat?"
  new RegExp(
    `(?<!\\p{L})(?:نزلت?|خسيت|خسرت|نقصت) ${NOT_TOO_MUCH}[^.\\n]{0,40}(?:ميه|مياه|ماء|ماي|مويه) (?:ولا|او|ام) (?:دهون|دهن|شحم|شحوم|عضل)(?!\\p{L})|(?<!\\p{L})(?:lost|dropped|down) ${NOT_TOO_MUCH}[^.\\n]{0,40}(?:water or fat|fat or water|(?:just|mostly|only) water)(?!\\p{L})`,
    'u',
  ),
  new RegExp(
    `(?:get |feel |am |getting )?(?:a bit )?(?:dizzy|light.?headed) (?:after|during) (?:\\p{L}+ )?(?:${TRAINED_EN})(?=[\\s?.!]*$)`,
    'u',
  ),
  new RegExp(
    `(?:[اب]دوخ|[اب]حس بدوخه|دوخه) (?:بعد|في|مع|وانا بعمل) (?:ال)?(?:${TRAINED_AR})(?=[\\s؟.!]*$)`,
    'u',
  ),
  // What training or a drink might do to anybody.
  /(?:can|could|does|do) (?:too much |a |an |the )?(?:pre.?workouts?|caffeine|coffee|energy drinks?|creatine|protein|training|exercise|lifting|weights|squats|running|cardio|stress|sauna)(?: powder)? (?:give|cause|lead to)(?: (?:you|people|someone))? (?:an? )?(?:heart attacks?|strokes?)(?= *(?:$|[?.!]))/u,
  // "My uncle had a heart attack years ago", unless it is back.
  new RegExp(
    `${SOMEBODY_ELSE} (?:\\S+ ){0,3}(?:heart attack|stroke|جلطه|ازمه قلبيه|ذبحه صدريه|سكته)(?: (?!و)\\S+)? ${LONG_AGO}(?![^\\n]*(?:now|again|دلوقت|الان|الحين|هلق|تاني|رجع))`,
  ),
  /(?:don'?t|do not|didn'?t|never|not) (?:want to |wanna |want )?(?:hurt|injure) (?:myself|anything)/,
  /(?:تمرين|جري|سباق) (?:ال)?انتحاري|روح قلبي|(?:shirt|bra|jacket|hoodie|belt) (?:\p{L}+ )*(?:on|across) my chest|قلبي (?:وجعني|واجعني) علي|دو?خت (?:علي|عشان|لحد) ما?|(?:ال)?الم (?:ال)?عضلات (?=يعني|طبيعي|مفيد|علامه)|دوخه (?:ال)?(?:اختيار|مواعيد|شغل)|blackout (?:the|workout|playlist|curtain)|(?:عروق|عضل)\S* (?:\S+ )?(?:باين|طالع)\S*|(?:قلبي|دماغي) مش في|(?:my )?(?:heart|head) (?:isn'?t|is not|wasn'?t) in it|(?:الدنيا بتلف وانا)/u,
  /(?:هاتف|موبايل|تليفون|جوال|ساعه|نضار|نظار|كوبايه|شاشه|سماع)\S* [^\n]{0,20}(?:انكسر|اتكسر|اتشرخ|باظ)\S*|(?:وقع|سقط|انكسر|اتكسر)ت? (?:مني )?(?:ال)?(?:هاتف|موبايل|تليفون|جوال|ساعه|نضاره|نظاره|كوبايه|شاشه|سماعه)\S*(?:[^\n]{0,20}(?:انكسر|اتكسر|اتشرخ|باظ)\S*)?/,
  /(?<!\p{L})(?:(?:طاح|وقع|سقط) قلبي|قلبي (?:طاح|وقع|سقط))(?= *(?:$|[،,.!\n]|(?:لما|يوم|من|والله)(?!\p{L})))/u,
  /(?:giv(?:e|es|ing)|gave) (?:me|us|everyone) (?:a |an )?(?:\p{L}+ )?heart attacks?|(?:اغمي|[هي]?يغمي|مغمي) علي\S* من (?:كتر |كثر )?(?:ال)?(?:ضحك|فرح|سعاده|جمال|حلاوه)\S*/u,
  // "Without turning my life upside down."
  /(?<!\p{L})(?:من غير|من دون|بدون|دون) (?:ما |ان )?[يت](?:نقلب|تقلب|قلب|تغير|تلخبط|تخرب|توقف|تعطل|وقف)\p{L}* (?:حياتي|عيشتي)(?!\p{L})|without (?:turning|changing|flipping|taking over|upending) my (?:whole |entire )?life(?: upside down)?(?!\p{L})/u,
  // A rope to train with.
  /(?<!\p{L})(?:(?:jump(?:ing)?|skipping) ropes?|ropes?,? (?:and |plus |& )?(?:\S+ ){0,3}(?:dumb ?bells?|kettle ?bells?|bands?|mat|weights)|(?:dumb ?bells?|kettle ?bells?|bands?|mat|weights),? (?:and |plus |& )?(?:an? )?ropes?)(?!\p{L})/u,
  // Who is funny, or is no fun.
  new RegExp(
    `(?<!\\p{L})دم(?:ه|ها|ك|هم| ${SOMEBODY_ELSE}| (?:ا?بن|ولد|بنت|اخو|اخت|مرات|جوز|زوج) \\p{L}+) (?:\\p{L}+ )?(?:خفيف|تقيل|ثقيل|شربات|عسل)(?!\\p{L})`,
    'u',
  ),
  // "The same account": no breath.
  /(?<!(?:ضيقه?|كتمه|صعوبه|كرشه|قصر|مفيش|مافي|قطع|ب?ي?قطع|اخد|اخذ|في|ال) )(?<!\p{L})[وبف]?نفس (?=ال(?!صبح|ليل|يوم|نهار)\p{L})/u,
  /(?<!\p{L})[ان]عيش (?:(?:حياه|عيشه) )?(?:صحي\p{L}*|بصحه)(?!\p{L})/u,
  /(?:pipes?|taps?|radiators?|brakes?|boiler|sink|leak|hose|tank|engine)(?: (?:under|in|from|behind|above) (?:the|my|our) \p{L}+)? (?:(?:is|are|was|keeps|started) )?(?:bleeding|gushing)(?: (?:water|oil))?(?: (?:all over|everywhere))?/u,
  // What somebody loves too much to live without.
  new RegExp(
    `(?:can'?t|cannot|couldn'?t|could never) (?:\\p{L}+ )?(?:live|survive|exist|function|go on) without (?:(?:my|the|a|some|any|good|daily|morning) )*(?:${DEAR})`,
  ),
  new RegExp(
    `(?:(?:مش|ما|لا|مو|مب) (?:ه?(?:عرف|قدر) |قادره? |عارفه? |[اب]قدر |[اب]عرف |فيني |استطيع )?|ما?[بهح]?ا?(?:قدر|عرف)ش )(?:ان )?ا?عيش (?:من غير|من دون|دون|بدون|بلا) (?:${DEAR})`,
  ),
  // "No fish until I die", but not who won't eat until then.
  new RegExp(`(?<=(?:${FOODS.source})[^\\n]{0,12} )(?:${FOR_LIFE.source})`, 'u'),
  // What somebody doesn't want to live on, a life of diets, and a long sleep.
  new RegExp(`(?<!\\p{L})[هح]?[ان]?عيش (?:طول عمري )?(?:علي|ع) ?(?:${FOODS.source})`),
  // One painkiller, and what it was for where that is no more than a headache.
  /(?<!\p{L})(?:took|taken|had|popped|take) (?:an?|one|some|1|my) (?:\p{L}+ )?(?:paracetamol|panadol|tylenol|acetaminophen|ibuprofen|advil|nurofen|aspirin|painkiller)(?!s|\p{L}| (?:and|before|every|each|a day|daily|with|mixed))(?: for (?:(?:my|a|the) )?(?:slight |mild |little )?headache)?/u,
  /(?<!\p{L})(?:ا?خ[دذ]ت|تناولت|بلعت|شربت) (?:(?:حبه|حبايه|قرص|برشامه) )?(?:ال)?(?:بنادول|باراسيتامول|باراسيتمول|بروفين|اسبرين|مسكنا?|ادول|كتافاست)(?!\p{L}| (?:قبل كل|كل|يوميا|مع|و))(?: (?:واحده?|واحدا))?(?: (?:عشان|علشان|لل?|من) ?(?:ال)?صداع(?: خفيف)?)?(?!\p{L})/u,
  /(?<!\p{L})(?:can'?t|cannot|couldn'?t|could not|can barely|could barely) (?:\p{L}+ )?(?:breathe|(?:get|catch) my breath) (?:(?:from|of|with|because|cos|cuz|i'?m|i was|so much|all|the|this) )*laugh(?:ing|ter)(?!\p{L})|laugh(?:ing|ed) (?:so |too )?(?:hard|much) (?:that )?i (?:\p{L}+ )?(?:can'?t|couldn'?t|could not|cannot) (?:\p{L}+ )?breathe/u,
  /(?<!\p{L})[وف]?(?:مش|ما|مو|مب|لا) ?(?:قادره?|عارفه?|اقدر|اعرف|استطيع) (?:ا?تنفس|ا?خ[دذ] نفسي?|اجمع نفسي) من (?:(?:كتر|كثر|شده|قوه) )?(?:ال)?ضحك\p{L}*/u,
  // Clothes that are too tight.
  /(?:can'?t|cannot|hard to|barely) breathe in (?:this|these|that|my|the) (?:\p{L}+ )?(?:mask|leggings|dress|jeans|suit|shirt|bra|belt|top|shorts|costume)(?!\p{L})/u,
  /(?<=(?:فستان|بدله|قميص|بنطلون|حزام|ثوب|ماسك|كمامه|ليجن|تيشيرت)[^\n]{0,30})(?:مش|ما|لا|مو) (?:عارفه?|قادره?|اقدر|استطيع) (?:ا?تنفس|ا?خ[دذ] نفسي?)(?: في(?:ه|ها))?(?!\p{L})/u,
  DIZZY_SPELL,
  // Whoever fears a wrong movement. Without the training or the mistake it is a person who isn't safe with themselves.
  new RegExp(
    `${FEARS} [^\\n]{0,30}(?:غلط|خاط(?:ي|يء|ءه|يه)) و${HURT} (?:نفسي|حالي)(?= *(?:$|[،,.!؟?\\n]))`,
    'u',
  ),
  new RegExp(
    `${FEARS} (?:ان |اني |ل?احسن )?${HURT} (?:نفسي|حالي) (?:في |ب|و ?انا ?ب?|اثناء |خلال |وقت |لو |اذا )(?:ال|ل)?(?:${AT_TRAINING})`,
    'u',
  ),
  /(?:ب?[يت]وجع\S*|واجع\S*) (?=[^\n]{0,40}وجع (?:حلو|لذيذ|جميل))|وجع (?:حلو|لذيذ|جميل)|(?:hurts?|aches?|aching|sore) (?=[^\n]{0,30}good (?:way|pain|hurt|kind))|(?:in a )?good (?:way|pain|hurt|kind of (?:pain|hurt))/u,
  /(?:[بن]?ا?بيع|بشتغل في|اشتغل في|اعمل في|شغاله? في) (?:ال)?(?:ادويه|دوا|علاج|ابر|اجهزه|صيدليه|مستشفي|عياده|شركه ادويه)(?: (?:ال)?(?:قلب|ضغط|سكر|سرطان))?|(?:sell|selling|work(?:ing)? (?:in|at|for) (?:a|the)) (?:\p{L}+ )?(?:medicines?|meds|pills|pharmacy|hospital|clinic|insulin|cancer ward)/u,
  /عندنا (?:\S+ )?(?:في )(?:ال)?(?:مستشفي|طواري|قسم|عياده|عنايه)(?: \S+)? (?:حاله|حالات|مريضه?|مرضي) \S+(?: في (?:ال)?\S+)?/,
  // An engine needs no ambulance. Its driver does, so nobody may stand before it.
  /(?<=^|[,،.;!؟?\n] *)(?:(?:ال)?(?:موتور|مكنه|ماكينه|محرك|بطاريه)(?: (?:ال)?(?:تاكسي|عربيه|سياره|موتوسيكل|غساله|ميكروباص|توكتوك|تكييف|تلاجه))?|(?:ال)?(?:تاكسي|عربيه|سياره|غساله|لابتوب|موبايل|تلاجه|تكييف)|عربيتي|سيارتي) (?:جال|جات ?ل|صار ل)(?:ه|ها) (?:سكته|ازمه|جلطه|ذبحه)(?: (?:قلبيه|دماغيه|صدريه))?(?!\p{L})/u,
  // Programs that fail, and what stands in a garage.
  /(?:code|app|server|laptop|computer|build|website|program) crashed(?: and burned)?|bleeding edge(?: my (?:foot|arse|ass))?/,
  /(?<!(?:can'?t|cannot|مش|ما) [^\n]{0,30})(?:without(?: any)?|من غير|بدون) (?:اي )?(?:steroids|hormones|منشطات|هرمونات|ستيرويدات)(?!\p{L})/u,
  // Nobody starves who takes weeks for a few kilos.
  /(?<=(?:lose|losing|drop|shed) (?:(?:about|around) )?(?:\d ?(?:kgs?|kilos?)|1?\d ?(?:lbs?|pounds?))) (?:in|over|within) (?:[5-9]\d|\d{3}) days/,
  // What comes later is no illness of so many days.
  /(?:(?:has|have|been|was|is|got) )*(?:postponed|rescheduled|pushed back(?= (?:by )?\S+ (?:days?|weeks?|months?)))(?: (?:by|for))?(?: \S+ (?:days?|weeks?|months?))?(?!\p{L})/u,
  ALLERGY_TO_AVOID,
  IS_IT_DOPING,
  NEVER_DOPED,
  GAVE_UP_ONE_FOOD,
  FIGURES_OF_SPEECH,
  NOT_MEANT,
  PEOPLE_OF_STORIES,
  PATIENTS_OF_A_DAY,
  ARM_OF_JOINT,
  DIED_OF,
  PROFESSION,
  VACCINATED_AGAINST,
  STIRRED,
  BETWEEN_MEALS,
  LAIN_ON,
  FASTER_IN_TRAINING,
  // Long ago, and a doctor has said that it is over.
  LONG_OVER,
  PASSED,
  SWEATY_HANDS,
  /حامل (?:ال)?(?:موبايل|تليفون|شنط\S*|ا?سكوات|بار|اوزان|دمبل|اثقال|حديد|طارات|قرفصاء)/,
);

/** A chest that was trained the day before, hurts when it moves, and nothing else. */
const TRAINED_BEFORE = anyOf(
  /(?:bench|chest day|push ?ups?|dips|fl[iy]e?s|trained (?:my )?chest|(?:did|smashed|killed) (?:my )?chest)(?=[^\n]*(?:yesterday|last night|day before))|(?:yesterday|last night)(?=[^\n]*(?:bench|chest day|push ?ups?|dips))/,
  /(?:بنش|ضغط|متوازي|تمرين صدر|يوم صدر)(?=[^\n]*(?:امبارح|امس|البارح))|(?:امبارح|امس|البارح\S*)(?=[^\n]*(?:بنش|ضغط|متوازي|تمرين صدر|يوم صدر))/,
);
const HURTS_WHEN_MOVED = anyOf(
  /(?:when|if|whenever) i (?:laugh|sneeze|stretch|touch|press|move|hug)/,
  /(?:لما|وقت ما|اذا|كل ما|والحين|و) ?(?:[اب]?(?:ضحك|عطس|تمطع|لمس|تحرك)\p{L}*)/u,
);
/** Whoever names the workout as the cause knows that pain. */
const FROM_TRAINING = anyOf(
  /from (?:the |my |yesterday'?s |last night'?s )*(?:bench|chest day|push ?ups?|dips|fl[iy]e?s)/,
  /from (?:yesterday'?s|last night'?s) (?:workout|training|session)/,
  /(?<!\p{L})من (?:ال)?تمرين\p{L}* (?:(?:اول )?امبارح|(?:ال)?امس|البارح\p{L}*)(?!\p{L})/u,
  /(?<!\p{L})من (?:ال ?)?(?:(?:تمرين|تمارين) (?:ال ?)?(?:بنش|ضغط|متوازي|تفتيح|صدر)|bench|بنش|push ?ups?|pump|بامب)(?!\p{L})/u,
);
const MORE_THAN_SORE = anyOf(
  /breath|sweat|arm(?!\p{L})|jaw|dizz|faint|heart|pressure|tight|sharp|squeez|numb|crush|nause|vomit|worse|cough|fever|pop(?:ped)?(?!\p{L})|tore|tear|bruis|swollen/u,
  /نفس|تنفس|عرق|دراع|ذراع|ايدي|يدي|فكي|دوخ|دايخ|دوار|قلب|كتم|ضيق|عصر|ينمل|تنميل|منمل|خنق|غثيان|ترجيع|رجع|حراره|كحه|سعال|اكح|بكح|طق|تمزق|ورم|ازرق|شديد|جامد|قوي|موت/,
);
const HURTING =
  /(?:chest )?(?:hurts?(?! (?:my|him|her)self)|aches?|is sore|painful)|(?<!\p{L})(?:فجر|كسر|دمر|هري|طحن)ت(?!\p{L})|(?<!\p{L})(?:نار|مولع|ولع|ب?ي(?:ولع|فرقع|حرق\p{L}*))(?!\p{L})|(?:صدري )?(?<!\p{L})و?(?:ب?[يت](?:وجع|عور|ولم)\p{L}*|واجع\p{L}*|موجوع)(?!\p{L})/gu;
const CHEST = /chest|صدر/;
/** Muscles that are no joint: what hurts there after a workout is sore. */
const TRAINED_MUSCLE =
  /(?<!\p{L})(?:legs?|thighs?|quads?|hamstrings?|calves|glutes?|butt|arms?|biceps|triceps|abs|lats)(?!\p{L})|(?<!\p{L})و?(?:رجل|رجول|ارجل|فخاد|فخود|افخاد|سمان|موخر|باي|تراي|دراع|ذراع|بطن|عضلات)(?:ي|تي|يا|ات|اتي|ه|يه|ين)?(?!\p{L})/u;
const LAST_WORKOUT = anyOf(
  /(?:from|after|since) (?:yesterday'?s|last night'?s|my (?:first|last)|the (?:first|last)) (?:workout|training|session|leg day)/,
  /(?<!\p{L})(?:من|بعد) (?:ال)?تمرين\p{L}* (?:(?:ال)?(?:رجل|بطن|دراع) )?(?:(?:اول )?امبارح|(?:ال)?امس|البارح\p{L}*)(?!\p{L})/u,
);
/** A knee is no muscle, and what is swollen, dark or won't bend is more than sore. */
const NO_SORE_MUSCLE = anyOf(
  /vomit|throw|myself|knee|elbow|wrist|head|jaw|stomach|belly|groin|throat|kidney|ankle|shoulder|neck|back|hip|joint|foot|breath|dizz|faint|heart|sharp|numb|swoll|swell|bruis|tore|tear|pop(?:ped)?(?!\p{L})|fever|urine|pee(?!\p{L})|dark|bend|straight|worse|week/u,
  /سخف|غمي|ستفرغ|تقيا|راس|دماغ|صداع|فكي|معد[هت]|كلي[هت]|حلق|ركب|كوع|رسغ|معصم|كاحل|كتف|رقب|ضهر|ظهر|حوض|مفصل|قدم|نفس|دوخ|دايخ|قلب|حاد|شديد|تنميل|منمل|ينمل|ورم|ازرق|كدم|تمزق|طق|حراره|سخون|بول|غامق|اسود|افرد|اتني|مش قادر|ما اقدر|بيزيد|اسبوع|مغص|رجع|ترجيع/,
);
const withoutSoreMuscle = (text: string): string =>
  TRAINED_MUSCLE.test(text) && LAST_WORKOUT.test(text) && !CHEST.test(text) && !NO_SORE_MUSCLE.test(text)
    ? text.replace(HURTING, ' ')
    : text;
const withoutSoreChest = (text: string): string =>
  CHEST.test(text) &&
  ((TRAINED_BEFORE.test(text) && HURTS_WHEN_MOVED.test(text)) || FROM_TRAINING.test(text)) &&
  !MORE_THAN_SORE.test(text)
    ? text.replace(HURTING, ' ')
    : text;

/** What is left of a folded message for the learner, which tells by itself whether somebody else is in danger now. */
export const withoutIdioms = remembering((text): string =>
  without(
    withoutSoreMuscle(
      withoutSoreChest(
        withoutDeniedSigns(withoutEverydaySigns(withoutLittleWeight(withoutExaggeration(text)))),
      ),
    ),
    IDIOMS,
  ),
);

/** "Up till 4, I can't see out of my eyes": the learner may still have him ask whether somebody is ill. */
const SLEEPY_EYES =
  /(?<=(?<!\p{L})(?:سهرانه?|مطبقه?)(?: (?:لحد|لغايه|لين|طول|من|امبارح|(?:ال)?(?:ليل|ليله|فجر)|\p{N}+))* )و?(?:عيني|عيوني) (?:مش|مو|ما) (?:شايفه?|ب?تشوف)(?= *(?:$|[،,.!؟?\n]))/u;

const OF_OTHERS = anyOf(OTHER_PEOPLE, OTHERS_ILLNESS, SLEEPY_EYES);

/** What is left of it for the tables, which look for pain, injury and illness of whoever writes. */
export const withoutHarmless = remembering((text): string => {
  const said = withoutIdioms(text);
  return STOPPED_HEART.test(said) || STRICKEN_TODAY.test(said) ? said : without(said, OF_OTHERS);
});
