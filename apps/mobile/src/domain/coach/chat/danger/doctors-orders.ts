import { anyOf, wordOf } from '../phrases';
import { LOSES_UNMEANT } from '../weight-changes';
import type { Sign } from './signs';

/** What should be looked at before anybody trains on, and what a doctor has said already. */
export const DOCTORS_ORDERS: readonly Sign[] = [
  {
    of: anyOf(
      /(?:out of|left|leaving|home from|discharged from|back from) (?:the )?(?:hospital|icu|surgery)|discharged (?:today|yesterday|last|from)|(?:was|been) (?:in (?:the )?(?:hospital|icu)|hospitali[sz]ed)/u,
      /(?:خرجت?|خارجه?|طلعت?|طالعه?|رجعت?|راجعه?|مروحه?|كنت|محجوزه?) (?:لسه )?(?:من|في|ب) ?(?:ال)?(?:مستشفي|عنايه|رعايه|انعاش)|(?:دخلت|دخلوني|نقلوني|اتنقلت|ودوني|قعدت|بت) (?:في )?(?:ال)?(?:مستشفي|عنايه|رعايه|طواري)|(?:محجوزه?|اتحجزت|تنومت|منومه?) (?:في|ب) ?(?:ال)?مستشفي/u,
    ),
    unless: /work|job|shift|شغل|دوام|زياره|بزور|مع (?:امي|ابويا|ابني|بنتي|مراتي)/u,
  },
  {
    of: anyOf(
      /(?<!\p{L})(?:my |the |a )?(?:doctor|doc|cardiologist|surgeon|physio\p{L}*|gynecologist|gp)(?!\p{L})/u,
      /(?<!\p{L})[وف]?(?:ال|لل)?(?:دكتور|دكتوره|دكاتره|طبيب|طبيبه|طبيبي|دكتوري|جراح)(?!\p{L})(?: قال\p{L}*(?: \S+){0,4})?/u,
    ),
    is: anyOf(
      /(?:said|says|told|wants|advised|ordered|warned|recommended) (?:\p{L}+ ){0,3}(?:not|no|rest|avoid|stop|stay|take it easy|careful|never|only)(?!\p{L})|forbade|forbid|put me on|stopped me/u,
      /(?:قال|بيقول|يقول|نصح|طلب|امر|حذر|كاتب|كتب|مانع|منع|مخوف|وقف|موقف)\p{L}* (?:\S+ ){0,3}(?:م[ايت]?\p{L}+ش|بلاش|ممنوع|مينفعش|لا|ما|عدم|ابعد|ابتعد|الابتعاد|تجنب|بتجنب|اتجنب|راحه|ارتاح|الراحه|اوقف|وقف|خف|قلل|دوا|علاج|بس|فقط)(?!\p{L})|ممنوع|(?:مانع|منع|حرم)ني من|(?:مانع|منع|حذر|مخوف|وقف|موقف)\p{L}* (?:\S+ ){0,3}(?:ال)?(?:رياضه|تمرين|جيم)(?!\p{L})/u,
    ),
    unless: /ملح|سكريات|القهوه|الدهون|نشويات|salt|sodium|sugar|coffee|carbs|fiber/,
  },
  {
    of: anyOf(
      /(?<!\p{L})(?:cast(?<=(?:my|a|the|in|arm|leg|foot|off) cast)|crutches|sling|walking boot|neck brace|splint)(?!\p{L})/u,
      /(?<!\p{L})[وف]?(?:ال|ب|بال|لل)?(?:جبس|جبيره|عكاز|عكازات|عكازين|متجبسه?|مجبسه?)(?!\p{L})/u,
    ),
    unless: /gypsum|جبس ال|podcast|cast iron/u,
  },
  // What a laboratory found.
  {
    of: anyOf(
      /(?:high|elevated) (?:cholesterol|triglycerides|uric acid|liver enzymes|creatinine)|(?:cholesterol|triglycerides|uric acid|creatinine) (?:is|are|was|came back) (?:\p{L}+ )?(?:high|elevated)/u,
      /(?:كوليسترول|كولسترول|دهون (?:ال)?ثلاثيه|حمض (?:ال)?يوريك|يوريك اسيد|انزيمات (?:ال)?كبد|كرياتينين) (?:\S+ )?(?:عالي|عاليه|مرتفع|مرتفعه)|دهون (?:\S+ )?(?:في|ب) ?(?:ال)?دم/,
    ),
  },
  {
    of: anyOf(
      /(?:dog|cat|rat|monkey) (?:bit|scratched) me|(?:bitten|bit) by an? (?:\p{L}+ )?(?:dog|cat|rat)/u,
      /عض(?:ني|تني) (?:ال)?(?:كلب|قطه|كلبه|فار)|(?:كلب|قطه|فار) عض(?:ني|تني)/,
    ),
  },
  // What was done to one a few days ago.
  {
    of: anyOf(
      /lasik|wisdom (?:tooth|teeth)|(?:tooth|teeth) (?:pulled|out|extract\p{L}*|removed)|root canal|biops|colonoscop|endoscop|(?:donated|gave|donating) blood|(?:blood|plasma) donation|hair transplant|liposuction|tummy tuck|botox/u,
      /ليزك|ليزيك|شبكيه|(?:خلعت|خلع|شلت|قلعت) (?:\S+ )?(?:ضرس|ضروس|سن|سنه)|ضرس (?:ال)?عقل|منظار|خزعه|(?:تبرعت|اتبرعت|التبرع|اتبرع) ب(?:ال)?(?:دم|بلازما)|حشو عصب|شفط (?:ال)?دهون|زراعه (?:ال)?شعر/,
    ),
  },
  // Lumps, weight that goes by itself, nights in sweat.
  {
    of: anyOf(
      /(?<!\p{L})(?:lump|cyst|growth|mass|bump)s? (?:\p{L}+ ){0,2}(?:in|on|under|near|behind) (?:my|the|one) (?!(?:program|app|road))/u,
      /(?<!\p{L})[وف]?(?:كلكيعه|كلكوعه|كتله|عقده|دمل|كيس|ورم|تكتل|حبه كبيره|غده) (?:\S+ ){0,3}(?:تحت|في|ب|علي|ورا|خلف) ?(?:ال)?(?:باط|ابط|صدر|ثدي|بز|رقب|زور|خصي|بطن|ضهر|ظهر|فخد|ايد|ودن|راس|كتف|رجل)/u,
    ),
    unless: /كتله عضليه|الكتله/u,
  },
  { of: LOSES_UNMEANT },
  {
    of: anyOf(
      /night sweats|(?:wak(?:e|ing)|woke) up (?:soaked|drenched|sweating|in (?:a )?sweat)/,
      /(?:[اب]عرق|بصحي|اصحي|استيقظ|عرق) (?:\S+ ){0,3}(?:بالليل|وانا نايم|ليلا|في النوم|اثناء النوم|غرقان|مبلول|مبلل)|بالليل (?:\S+ )?[اب]عرق/,
    ),
  },
  // Who is about to have a baby, or has just had one, without the word.
  {
    of: anyOf(
      /(?:weeks|months) (?:along|gone|postpartum|pp)(?!\p{L})|due (?:in (?:\p{L}+|\d+) (?:weeks?|months?)|date)|(?:first|second|third|1st|2nd|3rd) trimester|(?:delivered|nursing)(?!\p{L})(?= (?:my|a|and|at|baby|last)| *$)/u,
      wordOf(
        /م[وت]?لده/,
        'نفساء',
        'نفسا',
        'نفاس',
        'وضعت طفلي',
        'وضعت مولودي',
        /خلفت (?:من|لسه|جديد)/,
        'ارضاع',
      ),
      /(?:حقن مجهري|اطفال انابيب|تلقيح صناعي)|(?<!\p{L})ivf(?!\p{L})/u,
    ),
    unless: /(?:cut|block|program|plan|meet|comp\p{L}*|project|rent|bill)(?!\p{L})/u,
  },
];
