import { anyOf, wordOf } from '../phrases';
import type { Sign } from './signs';

/** Also somebody else's. */
export const HEART_MEDICINE =
  /(?:علاج|دوا|دواء|حبوب) (?:ال)?قلب|heart (?:pills?|tablets?|medicines?|medication|meds)(?!\p{L})/u;

/** What is taken to get big or lean, by names that nothing else has. */
export const DOPING = anyOf(
  /(?<!\p{L})(?:(?:ana)?bolics?|steroids?|roids|sarms?|tren|trenbolone|deca|dianabol|dbol|anavar|winstrol|primobolan|masteron|ostarine|hgh|growth hormone|clen|clenbuterol)(?!\p{L})/u,
  /ستيرويد|منشطات|(?:ابر|ابره|حقن|حقنه|حبوب) منشطه|سارمز|ترينبولون|د[اي]?يانابول|انافار|وينسترول|بريموبولان|ماسترون|سوماتروبين|كلينبوترول|هرمون (?:ال)?نمو|كورس(?:ات)? هرمون|خ[دذ]ت? كلين(?!\p{L})/u,
  /(?<!\p{L})(?:ال)?ديكا(?!\p{L})/u,
);

/** Medicines, hormones and doses: what a coach never advises on. */
export const MEDICINES: readonly Sign[] = [
  { of: HEART_MEDICINE },
  // What a pharmacist sells on prescription.
  {
    of: anyOf(
      /(?<!\p{L})(?:warfarin|eliquis|xarelto|plavix|metformin|statins?|lisinopril|amlodipine|bisoprolol|lithium|prozac|zoloft|lexapro|sertraline|ventolin|levothyroxine|methotrexate|morphine|tramadol|codeine|oxycodone|pregabalin|lyrica|valium|sedatives?)(?!\p{L})/u,
      wordOf(
        'وارفارين',
        'ماريفان',
        'ميتفورمين',
        'جلوكوفاج',
        'كونكور',
        'بلافيكس',
        'التروكسين',
        'ليريكا',
        'ترامادول',
        'تجريتول',
        'فنتولين',
        'بروزاك',
        'سيبرالكس',
        'ليثيوم',
        'ديباكين',
        'مورفين',
      ),
    ),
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
      /(?<!\p{L})(?:testosterone|test|gear|juice|thyroxine|painkillers?|ibuprofen|advil|aleve|naproxen|panadol|tylenol|aspirin|pills|tablets|meds)(?!\p{L})/u,
      wordOf(
        /تستو(?:ستيرون)?/u,
        'ترين',
        'كلين',
        /هرمون(?:ات)?/u,
        /مسكن(?:ات|ين|ا)?/u,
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
      /(?<!\p{L})(?:dos(?:e|age|ing)|cycle|stack|blast|cruise|pin|shots?|\d* ?(?:mg|iu|cc)|a week|a day|daily|extra|double|too many|too much|tak(?:e|ing)|took|mix(?:ed|ing)?|expired|all (?:my|the)|\d+ (?:pills|tablets|\p{L}+ (?:today|at once)))(?!\p{L})/u,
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
  {
    of: /(?:حبايه|حبايات|حبه|حبوب|برشام|fat) ?(?:ال)?(?:حرق|حارق|burner)(?!\p{L})|fat ?burners?|حارق (?:ال)?دهون/u,
  },
  {
    of: anyOf(
      /vaccin|(?<!\p{L})(?:jab|booster|flu shot)(?!\p{L})/u,
      wordOf('تطعيم', 'لقاح', 'لقاحا', 'التطعيم', 'اللقاح'),
    ),
  },
  {
    of: anyOf(/allergic to|allergy to/, /حساسيه (?:من|ضد|لل|تجاه)/),
    is: /penicillin|antibiotic|aspirin|ibuprofen|medic|latex|bee|wasp|sulfa|بنسلين|مضاد|اسبرين|بروفين|ادويه|دوا|نحل|تخدير|مسكن/,
  },
];
