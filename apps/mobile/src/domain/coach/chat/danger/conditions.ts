import { anyOf, wordOf } from '../phrases';
import type { Sign } from './signs';

/** "I have", "I live with": what comes after it is an illness, or something that everybody has. */
const HAVE =
  '(?:عندي|معايا|لدي|فيني|فيا|معي|جالي|جاني|جتلي|جتني|اجاني|صابني|صابتني|اصابني|اصابتني|(?:مصابه?|اصبت|بعاني|اعاني|عانيت|[اب]?شتكي|اشكو|تعبانه?|عيانه?|مريضه?) ?(?:من |ب|في )?)';

/** Troubles that training or a plain answer can help with, and pains, which are read elsewhere. */
const EVERYDAY = anyOf(
  /وقت|ملل|زحم|كسل|نحاف|سمن|وزن|تخن|دهون|كرش|ثبات|بطء|حافز|تحفيز|التزام|ضعف|قله|عدم|نوم|ارق|ارهاق|تعب|اجهاد|توتر|ضغوط|شغل|عمل|الجيم|النادي|تطبيق|صعوبه|مشكله|جوع|شهيه|الاكل|حساسيه (?!(?:علي |في )?(?:ال)?صدر)/,
  /وجع|الم|صداع|شد(?!\p{L})|اصاب|تيبس|تصلب في/u,
  /lack|bore|motivation|time|weight|plateau|confiden|weak|sore|pain|hunger|craving/,
);

/** Illnesses that last, by the names that people know them by. Whoever has one is trained by a doctor's leave. */
export const CONDITIONS: readonly Sign[] = [
  // Who sees or hears what isn't there.
  {
    of: /(?:see|seeing|hear|hearing) (?:people|things|voices|someone) (?:that|who) (?:aren'?t|isn'?t|are not|is not) (?:really )?there|(?:[اب]شوف|ار[يى]|[اب]سمع) (?:ناس|حاجات|اشياء|اصوات|حد) (?:مش|مو|مب|ما هم|ليسوا|غير) موجود/u,
  },
  // The heart and the vessels.
  {
    of: anyOf(
      /(?<!\p{L})(?:stents?|angioplasty|(?:heart|triple|double) bypass|heart (?:valve|murmur|block|transplant|arrhythmia|patient)|arrhythmia|a-?fib|atrial|angina|aneurysm|cardiomyopathy|myocarditis|blood clots?|clotting disorder|dvt|embolism|thrombosis|defibrillator|mitral)(?!\p{L})|(?:had|after|since|survived) (?:a |my |the )?(?:mini |small )?(?:stroke|heart attack)(?!\p{L})/u,
      /(?:جلطه|ازمه قلبيه|ذبحه صدريه) (?:\S+ )?(?:(?:من|قبل|منذ) (?:\S+ )?(?:سنه|سنتين|سنين|سنوات|عام|عامين)|(?:السنه|العام) (?:اللي فات\p{L}*|الماضي\p{L}*))(?!\p{L})|قسطره|(?:مركبه?|ركبت|عندي|وضع|لدي) (?:\S+ )?دعام(?:ه|ات|تين)|(?:دعام|شبك)\S* (?:في |ب)?(?:ال)?(?:قلب|شريان|شرايين)|صمام|رجفان|منظم (?:ال)?(?:قلب|ضربات)|بطاريه (?:في |لل)?(?:ال)?قلب|(?:تضخم|اعتلال|ضعف|كهربا\S*|ثقب|قصور|فشل) (?:\S+ ){0,2}(?:ال|ب?ال)?قلب|انسداد (?:في )?(?:ال)?شر|تصلب (?:ال)?شر|تمدد (?:في )?(?:ال)?(?:شريان|اورط[يه])/u,
      wordOf('دوالي'),
      /varicose/,
    ),
    unless: /(?:اطاره?|كاوتش|جهاز ال)|bypass the/u,
  },
  // Bones, joints and nerves.
  {
    of: anyOf(
      /osteopor|(?:weak|damaged|torn) pelvic floor|pelvic floor (?:issue|problem|dysfunction|disorder|weak|pain)|prolapsed|osteopeni|brittle bones|spondyl|spinal (?:stenosis|fusion)|(?:hip|knee|shoulder|joint) replacement|multiple sclerosis|parkinson|fibromyalgia|cerebral palsy|muscular dystrophy|rheumatoid|ehlers|hypermobil|(?<!\p{L})gout(?!\p{L})|(?:screws?|metal (?:plates?|rods?)|titanium rod|rods?|pins) in my|(?:spine|back|neck|vertebrae?) (?:is|was) fused|marfan|amput|prosthetic (?:leg|arm|limb)|diastasis|prolapse|myasthenia|neuropathy|guillain/u,
      /هشاشه|لين (?:في )?(?:ال)?ع[ضظ](?:ام|م)|روماتي|روماتويد|نقرس|باركنسون|شلل (?:رعاش|اطفال|دماغي)|الشلل الرعاش|تصلب (?:ال)?(?:متعدد|لويحي)|التصلب (?:ال)?(?:متعدد|لويحي)|فيبروميالجيا|فايبروميالجيا|ضمور|مفصل صناعي|(?:تغيير|عامله?|مركبه?|مغيره?|غيرت|ركبت|عملت) مفصل|(?:شريحه|شرايح|مسامير|مسمار|اسياخ) (?:و\S+ )?(?:في|ب) ?(?:رجل|ايد|يد|ضهر|ظهر|ركبت|كتف|ساق|فخد|عظم|عضم|دراع|ذراع)|طرف صناعي|اعتلال (?:ال)?اعصاب|(?:فقرات|غضروف|دسك|ديسك) (?:\S+ )?(?:ضاغط|ضاغطه|ضغط) (?:\S+ )?(?:ال)?(?:عصب|اعصاب)|ضغط علي (?:ال)?عصب|انفصال (?:عضلات )?(?:ال)?بطن|انفصال العضله/u,
    ),
  },
  // Lungs, kidneys, liver, gut, blood, eyes.
  {
    of: anyOf(
      /(?<!\p{L})(?:copd|emphysema|bronchitis|pneumonia|tuberculosis|sickle cell|haemophilia|hemophilia|thalass?emia|crohn'?s?|colitis|ibs|hepatitis|cirrhosis|dialysis|gallstones?|appendicitis|gastritis|stomach ulcers?|ulcers?|pressure sores?|bed ?sores?|pancreatitis|endometriosis|fibroids|glaucoma|stoma|detached retina|retina (?:is|was) detached|retinal detachment|organ transplant|liver (?:disease|problem)|fatty liver|hiv|immuno\p{L}*|autoimmune|leukemia|tumou?r|long covid|uti|chest infection|chicken ?pox|shingles|stomach (?:bug|flu|virus)|strep|tonsillitis|sinusitis|food poisoning|vertigo)(?!\p{L})/u,
      /(?<!\p{L})[وف]?(?:ال|ب|بال)?(?:قرحه|بهاق|ذيبه|هيموفيليا|ثلاسيميا|تلاسيميا|انيميا|تليف|كرون|زلال|طحال|جلوكوما|صفرا في الدم|ورم (?:حميد|خبيث)|ارتجاع|ايدز|درن|جديري|حصبه|نكاف|سل رءوي|بلهارسيا)(?!\p{L})|غسيل (?:ال)?كل|فشل (?:ال)?كل|فقر (?:ال)?دم|زراعه (?:ال)?(?:كل|كبد|قلب|نخاع)|كبد(?:ي)? دهني|دهون (?:علي|في) (?:ال)?كبد|انفصال (?:ال)?شبكي|مناعه (?:ذاتيه|ضعيفه)|مرض مناعي|التهاب كبدي|(?:انسداد|تليف) ريوي|حص(?:وه|وات|اوي|ي) (?:\S+ )?(?:ال)?(?:كل|مرار|حالب)/u,
    ),
  },
  {
    of: anyOf(
      /h(?:a)?emorrhoids?|(?<!\p{L})piles(?= *$| and|,)|anal fissure|fistula/u,
      /(?<!\p{L})[وف]?(?:ال|ب)?(?:بواسير|ناسور|باسور)(?!\p{L})|شرخ شرجي/u,
    ),
  },
  {
    of: /(?:ميه|مويه|ماء|مياه|سوايل|التهاب) (?:علي|في) (?:ال)?(?:ريه|ريتين|ريتي|صدر|قلب)|علاجا? (?:كيمي|كيماو|اشعاع)\p{L}*|fluid (?:on|in|around) (?:my |the )?(?:lungs?|heart|knee)|radiotherapy/u,
  },
  // The mind.
  {
    of: anyOf(
      /bipolar|schizo|psychosis|ptsd|anxiety (?:disorder|attacks?)|panic (?:disorder|attacks?)|ocd(?!\p{L})/u,
      /ثنايي (?:ال)?قطب|فصام|ذهان|نوب(?:ه|ات) (?:ال)?(?:هلع|قلق|ذعر)|وسواس قهري|اضطراب (?:ال)?(?:قلق|نفسي)/u,
    ),
  },
  // A fever and a cold, by more names than "عندي برد".
  {
    of: anyOf(
      new RegExp(
        `${HAVE} ?(?:دور |نزله |شويه )?(?:ال)?(?:حمي|حراره|سخونه|سخونيه|سخنه|زكام|رشح|سعال|كحه|قحه|كحه شديده|انفلونزا|انفلونزه|فلو|نزله|اسهال|امساك شديد|غثيان|قيء|ترجيع|استفراغ|بلغم|جفاف|قشعريره|تسمم|لوز|احتقان|عدوي|فيروس|ميكروب|جرثومه|دسك|حمل|سرطان|ورم)(?!\\p{L})`,
      ),
      /(?<!\p{L})(?:حرارتي|درجه حرارتي) (?:\S+ )?(?:عاليه|مرتفعه|38|39|4[0-2]|٣[٨٩]|٤[٠-٢])|(?<!\p{L})محمومه?(?!\p{L})|(?<!\p{L})(?:سخنان|مسخنه?|مسخن|سخنه? (?=(?:من|اوي|نار|مولع|3[89]|٣[٨٩]|4[0-2]|٤[٠-٢])(?:\p{L}|(?!\p{L})))\S+)(?!\p{L})(?! كويس| قبل)/u,
      /running a (?:fever|temp\p{L}*)|(?:have|got|with|is) a (?:\p{L}+ )?temperature|temp(?:erature)? (?:is|of) (?:3[89]|4[0-2]|10[0-5])|(?:cough|snee)\p{L}* (?:all|since|for|a lot|nonstop)|(?:bad|nasty|dry|chesty) cough|coming down with|under the weather|(?:caught|have|got|getting|fighting) (?:a |an |some )?(?:\p{L}+ )?(?:bug|virus|infection)(?!\p{L})(?! in the app)/u,
    ),
    unless: /(?<!\p{L})(?:app|plan|screen|timer|button|login|page|phone)(?!\p{L})/u,
  },
  {
    of: /(?<!\p{L})[وف]?[اب](?:كح|سعل)(?!\p{L})|دور (?:ال)?(?:برد|انفلونزا|كورونا|سخونيه|حمي|تعب)(?!\p{L})|coughing/u,
    unless: /خفيت|راح|خلص|better now/,
  },
  // Whatever it is, one suffers from it.
  {
    of: anyOf(
      /(?<!\p{L})[وف]?(?:بعاني|اعاني|يعاني|تعاني|اشكو|مصابه?) (?:من |ب)/u,
      /suffer(?:ing)? from|diagnosed with|(?:rare|chronic|genetic|medical|serious|lung|kidney|blood|skin|autoimmune|nerve|thyroid|bone) (?:disease|disorder|condition|syndrome|illness)/u,
      /(?:شخصوني|اتشخصت|تم تشخيصي|مشخصه?) (?:ب|ان)|متلازمه|(?:مرض|امراض) (?:مزمن|وراثي|نادر|خطير|جلدي|عصبي|مناعي|صدري)|(?:عندي|لدي|معايا) مرض(?!\p{L})/u,
    ),
    unless: EVERYDAY,
  },
];
