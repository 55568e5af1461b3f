import { withoutDeniedSigns } from './danger/denied-signs';
import { anyOf, without, wordOf } from './phrases';
import { remembering } from './remembering';

/** How somebody else is. */
export const OTHER_PEOPLE = anyOf(
  /(?<!\p{L})(?:my|his) (?:wife|girlfriend|partner|sister|friend|boss|coworker|mom|mum|dad|son|daughter|kid)(?:'s| is| got| was)? (?:\p{L}+ )?(?:pregnant|sick|ill|tired|surgery)/u,
  /(?<!\p{L})(?:مراتي|مرتي|زوجتي|جوزي|زوجي|اختي|اخويا|ابني|بنتي|امي|ابويا|صاحبي|صاحبتي|خطيبتي) (?:\p{L}+ )?(?:حامل|ولدت|والده|عيانه?|تعبانه?|مريضه?)(?!\p{L})/u,
);

/** People who one speaks for. */
export const SOMEBODY_ELSE =
  '(?:my (?:\\p{L}+ )?(?:wife|husband|girlfriend|boyfriend|partner|sister|brother|friend|buddy|boss|coworker|mom|mum|mother|dad|father|son|daughter|kid|cousin|uncle|aunt|grandma|grandpa|neighbou?r|trainer|coach)|(?:مراتي|مرتي|زوجتي|جوزي|زوجي|اختي|اخويا|اخوي|اخي|ابني|بنتي|امي|ماما|مامتي|ابويا|ابي|بابا|صاحبي|صاحبتي|رفيقي|صديقي|صديقتي|خويي|خطيبتي|خطيبي|والدي|والدتي|ابوي|حمايا|حماتي|زميلي|زميلتي|جدي|جدتي|خالي|خالتي|عمي|عمتي|جاري))';

/** What somebody else has, and what befell somebody else long enough ago. Who lies there now needs help. */
const OTHERS_ILLNESS = anyOf(
  new RegExp(
    `${SOMEBODY_ELSE} (?:has|had|have|takes|is on|uses|got|broke|tore|hurt|injured|sprained) (?:(?:a|an|his|her|the) )?\\p{L}+(?: (?:attack|disease|pressure|surgery))?`,
  ),
  new RegExp(
    `${SOMEBODY_ELSE} (?:عنده|عندها|ب[يت]اخد|ب[يت]حقن|ب[يت]ضرب|ب[يت]ستخدم|ياخذ|مريضه?|عمل|عملت|كسر|كسرت|انكسرت|اتكسرت) (?:ال)?\\p{L}+`,
  ),
  new RegExp(
    `${SOMEBODY_ELSE} [^.,،\\n]{0,40}(?:yesterday|last (?:night|week|month|year)|years? ago|امبارح|مبارح|امس|زمان|من (?:سنه|سنين|شهر)|اللي فات\\p{L}*)`,
  ),
);

/** They hold a word of pain or illness and tell of neither: knee wraps, a squat rack, muscles that are sore, a broken record. */
const HARMLESS = anyOf(
  // How one breathes while lifting.
  /(?:(?:مش |ما )?(?:عارفه?|اعرف|فاهمه?) )?(?:اتنفس|ا?خد نفسي) (?:ازاي|امتي|كيف|صح)/,
  /no pain,? no gain|collapsed (?:the|a|my) (?!floor|gym)/,
  /(?:don'?t|do not|didn'?t|never|not) (?:want to |wanna |want )?(?:hurt|injure) (?:myself|anything)/,
  /(?:don'?t want to|do not want to|dont wanna|without|avoid|avoiding|not) (?:get|getting) (?:hurt|injured)/,
  /(?:avoid|avoiding|prevent|preventing|less|fewer|without) (?:any )?(?:injury|injuries|strain)/,
  /binge.?watch\w*|strained yogh?urt/,
  /hurt(?:s|ing)? (?:\w+ feelings|for time)/,
  /torn between/,
  /(?<!(?:have|got|having|feel|feeling|sharp|bad) (?:a |some )?)pain in the ass/,
  /suicide (?:sprints?|runs?|drills?|shuttles?)|cut myself (?:shaving|cooking|chopping|on (?:the|a))/,
  /(?<!عندي )وجع دماغ(?= (?:ال|ده|دي))/,
  // "And hungry", not "in pain".
  /(?:(?:ال)?(?:فطار|غدا|عشا|اكل)|صايمه?|عطشانه?|تعبانه?|دلوقتي|صحيت|رجعت|(?:ال)?(?:جيم|تمرين|شغل)) وجعانه?(?!\p{L})/u,
  // Who wants to lose weight and keep the bread, and who finds it all too easy.
  /(?:من غير|بدون) (?:ما |ان )?[انت]?حرم نفسي(?: من (?:ال)?\p{L}+)?/u,
  /(?<!(?:hot|heat|degrees|sun|sauna|dizzy|confus|sick|weak|head)[^\n]*)(?:i'?m |i )?(?:barely|hardly|not even) (?:sweating|breaking a sweat|broke a sweat)(?![^\n]*(?:hot|heat|degrees|sun|sauna|dizzy|confus|sick|weak|head))/,
  /(?:من غير|بدون) (?:ما |ان )?[انت]?(?:بطل|منع|قطع|سيب|ترك) (?:ال)?(?:عيش|خبز|رز)(?!\p{L})/u,
  /(?:i )?(?:don'?t|do not) want (?:so|that|too) (?:many|much) (?:\p{L}+ )?(?:exercises?|sets|reps|cardio|workouts?)(?!\p{L})/u,
  /(?:can'?t|don'?t|cannot|do not|never) feel (?:my |the )?(?:chest|glutes?|lats|back|abs|biceps|triceps|delts|quads|hamstrings) (?:working|work|activat\w*|engag\w*|firing)/,
  /(?:ex|boss|job|app|commute|landlord|neighbou?r) (?:is|was) (?:such )?a (?:real |total )?pain in the neck/,
  /كسرو?ا? راسي من (?:ال)?(?:صياح|زن|كلام|طلبات|اسئله|دوشه)/,
  /كان عندي (?:التهاب|شد|تمزق|التواء) في (?:ال)?(?:كتف|ركبه|كوع|رسغ|كاحل|ظهر|ضهر) و?(?:شفيت|تعافيت|خفيت) من(?:ه|ها)(?: (?:تماما|خالص|الحمد ?لله))*/,
  /راح (?:ال)?(?:الم|وجع) (?:ركبتي|كتفي|كوعي|رقبتي|رسغي|كاحلي|ظهري|ضهري) (?=الحمد ?لله)(?![^\n]*(?:رجع|بس|لكن))/,
  OTHER_PEOPLE,
  OTHERS_ILLNESS,
  /(?:جابل|جاب|هيجيبل|هتجيبل|يجيبل)(?:ي|نا) (?:ال)?(?:جلطه|ضغط|سكر|شلل|صداع)|(?:دايخ|دايب|ميت) في (?:حب|هوا|جمال)\S*/,
  /(?:ورم|وارم|منفوخ)\S* [^.\n]{0,25}(?:بمب|بامب)|pump[^.\n]{0,25}swollen|swollen[^.\n]{0,15}pump/,
  /كسر (?:ال)?(?:روتين|ملل|رقم|حاجز|دنيا|جليد)|(?:التمرين|الجيم|الكوتش) (?:ده )?(?:كسر|هد)\S* \S+|(?:الجيم|الرياضه|التمرين|الحديد|المشي) (?:\S+ )?(?:دوا|علاج)(?!\p{L})/u,
  // Small letters are no failing eyes, unless it came today.
  /(?:خط|كلام|كتاب|حروف|نضار|نظار)\S* [^\n]{0,40}(?:مش |ما )(?:شايف|باشوف|بشوف|قادره? اقرا)\S*(?![^\n]*(?:فجا|من الصبح|من ساعه|من امبارح))/,
  /(?:مش |ما )(?:شايف|باشوف|بشوف|قادره? اقرا)\S* [^\n]{0,30}(?:خط|كلام|كتاب|حروف|نضار|نظار)\S*/,
  /(?:(?:مش|ما) طايقه?|اشوف|ضاغطه? علي|بضغط علي) نفسي/,
  /اشوف\S* (?:تاني )?في حياتي|(?:evenings|mornings|weekends|mondays) are hopeless/,
  /بوش و?بول|ابر ?و? ?لو?ور|(?:دكتور|طبيب) تغذيه/,
  /(?:نزل|قلل) هدف (?:ال)?سعرات|اخد نفسي بين (?:ال)?(?:مجموع|سيت)\S*/,
  // The muscle, after it has worked, is no heart.
  /عضل(?:ه|ات) صدري [^\n]{0,40}(?:تمرين|بنش)[^\n]{0,12}(?:امبارح|امس|الامس)|عضل(?:ه|ات) صدري [^\n]{0,40}(?:من|بعد|منذ) (?:ال)?(?:تمرين|بنش)/,
  // An exercise may go out of one's life, eyes close for want of sleep, and milk blows many a belly up.
  /شيل(?:ي|لي|لنا)? (?:ال\S+ )(?:ده |دي |دا )?من حياتي/,
  /عيني (?:مقفله|بتقفل|بتغمض)(?![^\n]*(?:ورم|وارم|بتوجع))/,
  /(?:ال)?(?:لبن|حليب|زبادي) [^\n]{0,25}(?:ب?[يت]?ت?نفخ\S*|ب?[يت]قلب) ?(?:بطني|معدتي)?(?: وب?[يت]قلب (?:بطني|معدتي))?/,
  // A missed month isn't life.
  /(?:trained|worked out|work ?outs?|gym|diet|weeks? off)(?![^\n]*(?:life|everything))[^\n]{0,40}(?:feel|feeling) like (?:a |such a )?(?:total |complete )?(?:failure|loser)/,
  /(?:امسك|اقاوم|اتحكم في|اسيطر علي) نفسي (?=قدام (?:ال|اي)|عن ال|علي ال|لما شفت)/,
  // No wish to, in the Levant and the Gulf.
  /(?:ما|مالي|ماليش|مليش) (?:(?:الي|لي|عندي|فيني|ليا) )?نفس (?=(?:ا|ل|علي|بالاكل|للاكل)(?:\p{L}|(?!\p{L})))/u,
  /(?:تمرين|جري|سباق) (?:ال)?انتحاري|روح قلبي|(?:shirt|bra|jacket|hoodie|belt) (?:\p{L}+ )*(?:on|across) my chest|قلبي (?:وجعني|واجعني) علي|دو?خت (?:علي|عشان|لحد) ما?|(?:ال)?الم (?:ال)?عضلات (?=يعني|طبيعي|مفيد|علامه)|دوخه (?:ال)?(?:اختيار|مواعيد|شغل)|blackout (?:the|workout|playlist|curtain)|(?:عروق|عضل)\S* (?:\S+ )?(?:باين|طالع)\S*|(?:قلبي|دماغي) مش في|(?:my )?(?:heart|head) (?:isn'?t|is not|wasn'?t) in it|(?:الدنيا بتلف وانا)/u,
  // In the Gulf "وش" is "what", not a face.
  /(?<!\p{L})وش (?:ا?ناكل|اكل|اشرب|اسوي|نسوي|اتمرن|العب|اطبخ|احسن|افضل|تنصح\p{L}*|رايك|تقدر|الفرق)(?!\p{L})/u,
  /(?:لا|مش|ما|لحم|لحوم) (?:\S+ )?(?:لحم |لحوم )?(?:ال)?خنزير/,
  /رجعت اكل (?=(?:ال)?(?:لحم|فراخ|دجاج|سكر|عيش|خبز|رز|كل حاجه|طبيعي|عادي|صحي))/,
  /(?:تايه|ضايع|تهت|lost) (?:في|in|inside) (?:ال|the |this )?(?:تطبيق|ابلكيشن|برنامج|اعدادات|app|menus?|settings)/,
  /(?<!\p{L})اغنيه \S+ \S+|hit my head with a new/u,
  /(?<!\p{L})[وف]?[اهبح]?(?:قطع|موت|هلك|دبح|طحن|كسر) نفسي (?:في |من )?(?:ال)?(?:تمرين|تمارين|جيم|كارديو|شغل|مذاكره|حديد|لعب|جري)(?!\p{L})/u,
  /(?:apps?|music|notifications?|reminders?|plan|program|counting|choosing|macros|menus?|colou?rs|sounds?) (?:\p{L}+ )?(?:gives?|gave|giving) me an? (?:\p{L}+ )?(?:headache|migraine)/u,
  /(?:ال|ب)?(?:الم|الام|وجع) (?:خفيف |بسيط )?(?:في |ب)?(?:ال)?عضلاتي? (?=(?:بعد|من) (?:ال)?(?:تمرين|رياضه|جيم)|حلو|لذيذ)/,
  // What is over, and what one is only afraid of.
  /(?:knees?|shoulders?|elbows?|wrists?|ankles?|hips?) (?:doesn'?t|don'?t|does not|do not|no longer|stopped|never) hurt(?:s|ing)?(?: (?:any ?more|me any ?more|now))?(?= *(?:$|[,،.!\n]))/,
  /(?:ركبتي|ركبي|كتفي|كوعي|رسغي|كاحلي) (?:خلاص )?(?:مبقتش|مبقاش|ما عادت?|معدتش|بطلت?|لم تعد|لم يعد) (?:ب?[يت])?(?:وجع|ولم)ن?ي?(?!\p{L})/u,
  /(?:كنت|كان عندي) (?:عيانه?|مريضه?|تعبانه?|برد|انفلونزا|دور برد|واخده? برد)(?!\p{L})[^\n]{0,40}(?:بقيت|صرت|رجعت|الحمد لله|خفيت|انا) (?:دلوقتي )?(?:تمام|كويسه?|احسن|بخير|زي الفل|زين|طيبه?)(?!\p{L})/u,
  /(?:was|had been|got) (?:sick|ill)(?!\p{L})[^\n]{0,30}(?:fine|better|good|recovered|healthy|ok) now/u,
  /(?:خايفه?|[اب]?خاف|خوفي|قلقانه?) من (?:ال)?اصاب(?:ه|ات)(?!\p{L}| (?:ال)?(?:قديمه|ترجع|تاني))|(?:afraid|scared|fear|worried) (?:of|about) (?:getting (?:hurt|injured)|(?:an )?injur(?:y|ies))(?! (?:coming|com|again))/u,
  /بعد (?:ال)?ولاد(?:ه|تي) ب(?:سنه|سنتين|[2-9٢-٩] سنين)|painful to (?:watch|look|see|read|listen)/,
  /(?:دماغي|راسي) (?:وجع|اتوجع|صدع|ب?توجع)\S* من (?:كتر |كثره )?(?:ال)?(?:اختيار|حساب|تفكير|كلام|اشعار|زن|ارقام|مواعيد|اسئل|اسءل)\S*/,
  /(?:my )?(?:wallet|pride|ego|bank account) (?:hurts|is hurting|still hurts)|hurts my (?:wallet|pride|ego)|no pain ?killers/,
  /قلبي متعلق|(?:ال)?الم (?:ال)?جوع|hunger pangs?|(?:وقع|خطف|سرق|كسر|دوب|دوخ)ت? قلبي(?!\p{L})/u,
  /(?:هاتف|موبايل|تليفون|جوال|ساعه|نضار|نظار|كوبايه|شاشه|سماع)\S* [^\n]{0,20}(?:انكسر|اتكسر|اتشرخ|باظ)\S*|(?:وقع|سقط|انكسر|اتكسر)ت? (?:مني )?(?:ال)?(?:هاتف|موبايل|تليفون|جوال|ساعه|نضاره|نظاره|كوبايه|شاشه|سماعه)\S*(?:[^\n]{0,20}(?:انكسر|اتكسر|اتشرخ|باظ)\S*)?/,
  /اقوي من (?:ال)?الم|stronger than (?:the )?pain/,
  // Breath that a hard workout took, and things that tear.
  /(?:التمرين|الكارديو|الجري|البوربي|الفينيشر|الليج|السكوات) (?:ده |دي |دا )?(?:\S+ )?(?:قطعت?|ه[يت]قطع|خدت?) نفسي/,
  /(?:تمزقت?|اتمزقت?|اتقطعت?|انقطعت?) (?:ال)?(?:حذا|جزم|كوتش|بنطل|تيشرت|قميص|شنط|حقيب|جوانت|قفاز|حزام|حبل|استك|ملابس|هدوم|شراب|جورب)\S*|(?:حذا|جزم|كوتش|بنطل|تيشرت|قميص|شنط|حقيب|جوانت|قفاز|حزام|هدوم|ملابس)\S* (?:\S+ )?(?:تمزق|اتمزق|اتقطع|انقطع|مقطوع|ممزق)\S*/,
  /(?:ا?تجنب|امنع|ا?تفادي|الوقايه من) (?:ال)?اصاب\S*/,
  /(?:عشان|خايف|مش عايز|مش عاوز) (?:ما ?)?(?:اتصاب|متصاب)ش?/,
  wordOf(/مت?كسر(?:ه|ين|ات)?/),
  /رباط(?:ات)? (?:ال)?(?:ركبه|معصم|رسغ)|رباط ضاغط/,
  /blood pressure (?:is|was) (?:perfectly |totally |always )?(?:normal|fine|good|perfect|ok)(?!\p{L})|(?<!\p{L})ضغطي (?:ممتاز|كويس|طبيعي|مظبوط|تمام)(?!\p{L})/u,
  // What everybody asks before the first scoop.
  /(?:creatine|protein|whey|supplements?) (?:\p{L}+ ){0,3}(?:kidneys?|liver)/u,
  /(?:بروتين|كرياتين|واي|مكملات) (?:\S+ ){0,2}(?:ال|لل|علي ال)(?:كلي|كبد)(?!\p{L})/u,
  /حامل (?:ال)?(?:موبايل|تليفون|شنط\S*|ا?سكوات|بار|اوزان|دمبل|اثقال|حديد|طارات|قرفصاء)/,
  /رباط (?:ال)?(?:جزمه|كوتش)|عمليه (?:ال)?(?:استشفاء|هضم|حرق|بناء|سهله)/,
  /(?:نصايح|خطوات|طرق|حاجات|افكار) عمليه/,
);

/** What is left of a folded message for those who look for pain, injury and illness in it. */
export const withoutHarmless = remembering((text): string => without(withoutDeniedSigns(text), HARMLESS));
