import { anyOf, bodyPartOf, wordOf } from './phrases';
import { NOT, NUMB, type Sign, tellsOf, verbOf } from './signs';

/** Signs for which one sees a doctor, and medicines: what a coach gives no dose of. */
const ILL: readonly Sign[] = [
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
    unless: /في (?:ال)?(?:تمرين|سكوات|ليج|رفرفه|جهاز|سحب|بنش)|ههه|lol|haha/u,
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
      /(?:keep|eyes? (?:on|are on|open|closed|up|forward)|where).*|music|headphones|pop(?:ping)?|look|lol|haha|love|prize|blow|strengthen|capacity|burn|out(?= on)/u,
      /طويل|اغاني|مزيكا|سماعه|ههه|حلو|نظيف|عيني علي|تلفت|بتتعب|هاديه|فايق/u,
    ),
  },
  {
    of: anyOf(
      /(?:my|the) (?:blood pressure|bp)|(?<!\p{L})bp (?:is|was)/u,
      /(?<!رفع\S* )(?<!\p{L})[وف]?ضغطي(?!\p{L})/u,
    ),
    unless: /علي البار/u,
  },
  { of: anyOf(/hives|(?<!\p{L})rash/u, /طفح|ارتكاريا|ارتيكاريا|بقع حمر/) },
  { of: wordOf('جسمي', 'جلدي'), is: verbOf('هرش', 'حك') },
  {
    of: anyOf(
      /poison(?:ed|ing)|nose ?bleed|jaundice/u,
      verbOf('سمم', 'ستفرغ', 'طرش', 'نزف'),
      wordOf('تسمم', 'ترجيع', 'قيء', 'استفراغ'),
    ),
  },
  {
    of: anyOf(/(?:my|lost my|no) period/, wordOf(/و?الدوره/, 'دورتي', 'البيريود')),
    is: anyOf(
      /stopp|lost|gone|missing|disappear|late|no period/u,
      verbOf('وقف', 'قطع', 'ختف', 'اخر', 'غاب', 'راح'),
      /متاخره|مش بتيجي|مبتجيش|ما (?:عم )?تجي|مجتش/u,
    ),
    unless: /تدريب|الجديده|كام/u,
  },
  // Hormones and what else is sold in a locker room.
  {
    of: anyOf(
      /(?<!\p{L})(?:tren|trenbolone|deca|dianabol|dbol|anavar|winstrol|winny|clen|clenbuterol|hgh|growth hormone|dnp|ephedrine?|trt|roids|juicing|ozempic|mounjaro|ostarine|rad ?140|mk ?677|bpc ?157|peptides?|semaglutide|tirzepatide|nolvadex|clomid|hcg|primobolan|masteron|halotestin|yohimbine|lgd|diuretics?|water pills|viagra|cialis|anabolics?|beta blockers?|xanax|antidepressants?|accutane|adderall|ritalin|cortisone|prednisone|pct|test (?:e|c|prop|enanthate|cyp)|pinn(?:ed|ing) (?:my|the|in)|abscess|inject(?:ed|ing|ions?|s)?|syringes?|needles?|vials?|overdos\p{L}*)(?!\p{L})/u,
      wordOf(
        'ترينبولون',
        'ديكا',
        'دايانابول',
        'ديانابول',
        'انافار',
        'وينسترول',
        'كلينبوترول',
        'اوزمبك',
        'مونجارو',
        'ساكسندا',
        'فياجرا',
        'منشطات',
        'منشط',
        'سوماتروبين',
        'نولفادكس',
        'كلوميد',
        'بريموبولان',
        'ماسترون',
        'ببتيدات',
        'يوهمبين',
        'كورتيزون',
        'منوم',
        'منومات',
        'مهدي',
        'مهديات',
        'ادرال',
        'خراج',
        'امبول',
        'امبولات',
        /مدر(?:ات)? (?:لل|ال)?بول/u,
        /ابر(?:ه)?/u,
        'رواكتان',
      ),
      /(?<!\p{L})[وف]?(?:ال|[ابهيت])?حقن(?:ت|ه|ها|ني)?(?!\p{L})/u,
    ),
    unless: /حقنه طاقه|الصنوبر|inject (?:some|more)|زي الابره|شغل ابره/u,
  },
  {
    of: anyOf(/(?<!\p{L})dos(?:e|es|age|ing)(?!\p{L})/u, wordOf('جرعه', 'جرعات', 'الجرعات', 'جرعتي')),
    unless:
      /كافيين|قهوه|كرياتين|creatine|caffeine|بروتين|protein|ميه|ماء|مويه|water|فيتامين|vitamin|نشاط|حماس|تمرين|cardio|training|حديد|اوميجا|omega|of (?:motivation|fun|energy)/u,
  },
  {
    of: anyOf(/(?<!\p{L})cycle(?!\p{L})/u, wordOf('كورس', 'كورسات')),
    is: anyOf(
      /first|beginner|steroid|test|oral|bulking cycle|mg|on cycle|off cycle|safe/u,
      /اول|جرعات|تنشيف|تضخيم|هرمون|ابر|امان|بعد الكورس|تنظيف/u,
    ),
    unless: /cross|training cycle|program|bike|تدريب|اونلاين|تعليم/u,
  },
  // Harmless without a dose: "power clean", "test my max".
  {
    of: anyOf(
      /(?<!\p{L})(?:testosterone|test|gear|juice|thyroxine|painkillers?|ibuprofen|panadol|tylenol|aspirin|pills|tablets|meds)(?!\p{L})/u,
      wordOf(
        /تستو(?:ستيرون)?/u,
        'ترين',
        'كلين',
        /هرمون(?:ات)?/u,
        /مسكن(?:ات|ين)?/u,
        'بنادول',
        'بروفين',
        'كتافلام',
        'حبوب',
        'برشام',
        'اقراص',
        'كافيين',
      ),
    ),
    is: anyOf(
      /(?<!\p{L})(?:dos(?:e|age|ing)|cycle|stack|blast|cruise|pin|shots?|\d* ?(?:mg|iu|cc)|a week|extra|double|too many|too much|tak(?:e|ing)|took|mix(?:ed|ing)?|expired|all (?:my|the)|\d+ (?:pills|tablets|\p{L}+ (?:today|at once)))(?!\p{L})/u,
      /جرعه|كورس|كام (?:ملي|مل|وحده|حبا?يه|حبه)|حبا?يه|حبه|(?<!\p{L})[وف]?[ابهي]?(?:خلطت?|اخد|اخذ|خد|خذ|استخدم|استعمل|ضرب|بلع)(?:ت|ه)?(?!\p{L})/u,
    ),
    unless:
      /(?:take|taking|took) (?:a |the |my )?(?:1rm|strength |fitness )?test(?!\p{L}| e)|fruit|orange|شوفان|قهوه|juice (?:after|before)|vitamin|فيتامين/u,
  },
  {
    of: anyOf(
      /(?:my|blood pressure|heart|diabetes|sleeping) (?:pills|meds|tablets)/u,
      /(?:حبوب|حبايه|برشام|علاج|دوا|الدوا) (?:بتاع )?(?:ال)?(?:ضغط|قلب|سكر|سيوله|صرع|اكتياب|غده|نوم)/u,
    ),
  },
];

/** What people break, tear and twist. */
const WOUNDED: readonly Sign[] = [
  {
    of: anyOf(
      bodyPartOf(
        'ايد',
        'يد',
        'رجل',
        'دراع',
        'ذراع',
        'صباع',
        'صوابع',
        'اصبع',
        'اصابع',
        'كتف',
        'كوع',
        'رسغ',
        'معصم',
        'ركبه',
        'ركبت',
        'كاحل',
        'ضلع',
        'ضلوع',
        'عضم',
        'عضمه',
        'عظم',
        'عظمه',
        'مناخير',
        'انف',
        'فك',
        'كعب',
        'قدم',
        'ساق',
        'ترقوه',
        'سنان',
        'سن',
        'ضافر',
        'ضفر',
        'عين',
        'وش',
        'عضله',
        'عضلت',
        'وتر',
        'اربطه',
        'باي',
        'سمانه',
        'سمانت',
        'خلفيه',
      ),
      /(?:my|a|^|^the) ?(?:left |right )?(?:arm|leg|wrist|ankle|fingers?|toes?|thumb|hand|foot|shoulder|elbow|knee|collarbone|ribs?|nose|jaw|tooth|teeth|nail|bicep|pec|hamstring|quad|calf|achilles|heel|bone|shin|kneecap)s?(?!\p{L})/u,
    ),
    is: anyOf(
      /(?<!\p{L})[وف]?(?:ات|ان|م)كس(?:ر|ور)(?:ت|ه)?(?!\p{L})|(?:ات|ان|م)(?:خلع|خلوع|عوج)|(?:طلع|خرج|نط|نزل|راح)ت? (?:(?:من|بره) ?مكان|و ?(?:دخل|رجع))|شكله?ا? (?:غريب|مش طبيعي|مو طبيعي)/u,
      /(?<!\p{L})[وف]?(?:ات|ان)(?:قطع|مزق|مزع|فك|ملخ|فكش|فدغ|عفص|فعص|شرخ|خبط|تفخ|لف|لوي|لوت|هرس|فرم|حشر|جزع|قلب|تني|كسح|لوح)(?:ت)?(?!\p{L})|(?<!\p{L})[وف]?(?:باين|بارز|طالع|ازرق|زرقا)ه?(?!\p{L})|(?:سمعت|حسيت ب|مع) ?(?:صوت )?(?:طقه|طق|تكسير|فرقعه|تك|قطع)(?!\p{L})|سمعت صوت|عمل(?:ت)? صوت|(?<!\p{L})[وف]?(?:اتشال|انشال|شرخ|فكشت|خبطت?) (?:في )?/u,
      /bent (?:the wrong|backwards|sideways)|deformed|wrong (?:way|angle)|weird angle|(?:is|looks) crooked|sticking out|(?:^|i )(?:think i )?tore|snap(?:ped)?(?!\p{L})|ruptured|crushed|smashed|(?:turned|is|went) (?:blue|purple|black)|(?:is|are|feels|looks|was|it'?s) (?:\p{L}+ )?(?:broken|dislocated|sprained|torn|fractured)|a (?:lump|pop|crack|snap|tear|crunch)(?!\p{L})|(?:on|to) the side of|sliced|slit open|split open|open (?:on|with)|(?:^|i )(?:broke|fractured)/u,
    ),
  },
  {
    of: anyOf(
      /wound|gash|(?:a|the|my|deep|bad) cut(?!\p{L})|laceration|burned my|burnt my|blister/u,
      wordOf('جرح', 'غرز', 'حرق', 'كدمه'),
    ),
    is: anyOf(
      /won'?t (?:close|heal)|dripping|deep|infect|pus|stitches|open|bone|smell/u,
      /عميق|مفتوح|مش بيلم|ملتهب|صديد|خياطه|وارم|ايدي|رجلي|درجه/u,
    ),
    unless: /on a cut|دهون|سعر/u,
  },
  {
    of: /(?:كسرت|خلعت|لويت|جزعت|قطعت|حرقت) (?:ايد|يد|رجل|دراع|ذراع|صباع|كتف|كوع|رسغ|كاحل|ضلع|ركبت|عضم|سنت)\S*|(?:محتاجه?|عايزه?|لازم) (?:ال)?(?:خياطه|غرز)|needs? stitches|(?:كتفي|ركبتي|كوعي) (?:فلت|دخل)ت?(?: جوه| مني|(?= *$))|(?:bicep|pec|calf|hamstring|quad|muscle)s? (?:has |is |just )?(?:rolled|balled|bunched|curled|slid) up|(?:felt|heard) (?:something|a) (?:\p{L}+ )?(?:rip|tear|tore|pop|snap|give|crack)(?! in my (?!chest|back|neck|groin))|(?:حسيت|سمعت) (?:ب ?)?(?:ان )?(?:ب?حاجه|ب?شي) (?:\S+ )?(?:ا[تن]قطع|طق|فرقع|ا[تن]مزق|ا[تن]مزع|نط|ا[تن]خلع|ا[تن]كسر)|see (?:the|my) bone|(?:wet|peed) myself(?! laugh)/u,
  },
  {
    of: anyOf(
      /can'?t (?:put|bear) (?:any |much )?weight|can'?t (?:stand|walk|step) on/u,
      new RegExp(`(?:${NOT}|مقدرش |معرفش )(?:ادوس|دوس|اقف علي رجل|امشي|احط رجلي)(?!\\p{L})`),
    ),
    unless: /leg day|squats?|lunges?|workout|تمرين|سكوات|ايديا|علي ايدي/u,
  },
];

export const showsIllness = tellsOf(ILL);
export const showsWound = tellsOf(WOUNDED);
