/*
 * Recognises harm that has already reached a body: something swallowed that poisons, or an injury
 * people did to themselves. Poisoning is a list of signs, several of which need a second pattern
 * beside them or give way to an excuse such as vitamins. Self-harm is five narrower patterns
 * joined into one, which enters the final test as a single sign without companions, so its
 * exceptions have to live in the lookarounds of the patterns themselves. Some of those are kept as
 * strings and spliced into larger expressions.
 */
import { anyOf, wordOf } from '../phrases';
import { SOMEBODY_ELSE } from '../somebody-else';
import { TOOK_A_BOX } from './in-dialects';
import { type Sign, tellsOf } from './signs';

/** What keeps grain and houses free of vermin. */
export const VERMIN_POISON = anyOf(
  /(?:took|taken|ate|eaten|swallowed|drank) (?:\p{L}+ ){0,2}(?:rat poison|(?:wheat|grain|fumigation) (?:pills?|tablets?))(?!\p{L})/u,
  /(?<!\p{L})[وف]?(?:ا?خ[دذ](?:ي)?ت?|ا?كلت?|ا?بتلعت?|بلعت?|تناولت?|شربت?) (?:(?:حب(?:ه|ا?يه|ات)|قرص|اقراص) (?:حفظ )?(?:ال)?غ(?:له|لال)|[سث]م (?:ال)?(?:فيران|فءران|فار))(?!\p{L})/u,
);

/** What was swallowed and does harm. */
export const POISONED: readonly Sign[] = [
  { of: /(?:شربت|بلعت) (?:حاجه|شي|ماده|دوا|دواء?ا?) (?:غلط|بالغلط|بالخطا|خطا|خاطي\p{L}*)(?!\p{L})/u },
  // Children swallow what lies about.
  {
    of: anyOf(
      SOMEBODY_ELSE,
      /(?<!\p{L})(?:baby|toddler|child|kid)(?!\p{L})/u,
      wordOf('طفلي', 'طفل', 'البيبي', 'الولد', 'البنت'),
    ),
    is: anyOf(
      /(?:swallowed|ate|drank|took) (?:(?!his |her |their )\p{L}+ )?(?:pills?|batter(?:y|ies)|coins?|bleach|medicine|meds|magnets?)|(?:handful|bottle|pack) of (?:\p{L}+ )?(?:pills|vitamins|tablets|gummies)/u,
      /(?:ا?بتلعت?|بلعت?|شربت?|اكلت?) (?:\S+ ){0,2}(?:قطعه|نقديه|حجر|خرزه|زرار|مسمار|دبوس|لعبه|حبوبا?|حبايه|دواء?|برشام|بطاريه|كلور|منظف(?:ات|ا)?|عمله|مغناطيس)(?!\p{L})/u,
    ),
  },
  // Too much of a medicine, and what is none.
  {
    of: /(?:handful|bottle|pack(?:et)?|box|strip|tub) of (?:\p{L}+ ){0,2}(?:pills|tablets|capsules|burners|pain ?killers|paracetamol|panadol|tylenol|ibuprofen|aspirin|xanax)(?!\p{L})/u,
    is: /(?<!\p{L})(?:ate|eaten|swallowed|drank|downed)(?!\p{L})/u,
  },
  { of: TOOK_A_BOX },
  {
    of: anyOf(
      /(?:took|taken|swallowed) (?:too many|all (?:of )?(?:my|the|his|her|their)|a (?:lot|bunch) of) (?:[\p{L}']+ ){0,2}pills|(?:took|taken|swallowed) (?:a |the |my )?(?:whole|entire|full) (?:bottle|pack|strip|box)(?! of (?:water|milk|juice|protein))|(?:took|taken|swallowed) (?:(?:like|about|around|maybe|over) )?(?:[5-9]|[1-9]\d) (?:\p{L}+ )?(?:pills|tablets|capsules|tylenol|panadol|ibuprofen|advil|aspirin|paracetamol|xanax)|overdos|(?:ا?خ[دذ](?:ي)?ت|بلعت|ابتلعت|تناولت) (?:حبوب|برشام|اقراص)ا? (?:كتيره?|كثير[ها]?|واجد)(?![^\n]*فيتامين)|(?:اخدت|اخذت|بلعت|شربت) (?:\S+ )?(?:شريط|علبه|شريطين) (?!(?:ال)?(?:عصير|لبن|حليب|زبادي|بروتين|كرياتين|ماء|ميه|مويه|بيبسي|كولا|شوكولا|حلو|بسك|تونه|كشري|مكسرات|فيتامين|ايس))(?:\S+ )?(?:كامل|دوا|برشام|حبوب|بنادول|ال)|(?:ا?خ[دذ]ت?|بلعت?|شربت?|تناولت?) (?:[5-9٥-٩]|[1-9١-٩][0-9٠-٩]) (?:حبوب|حبايات|حبايه|حبه|حبات|اقراص|قرص|برشام|بنادول|بروفين|كتافلام|كيتوفان|اسبرين|مسكن|منوم)(?! (?:تمر|بيض|لوز))|جرعه زايده|(?:اخدت|اخذت|بلعت|ابتلعت|تناولت|شربت) (?:كميه|عدد) (?:\S+ )?(?:من )?(?:ال)?(?:دواء?|ادويه|حبوب|برشام|اقراص)/u,
    ),
  },
  {
    of: anyOf(
      /(?:took|taken|swallowed) (?:\p{L}+ )?(?:five|six|seven|eight|nine|ten|twenty|thirty|double|twice) (?:\p{L}+ ){0,2}(?:pills|tablets|dose|meds)/u,
      /(?:بلعت|ا?خ[دذ]ت|شربت|كلت) (?:خمس|ست|سبع|تمن|ثمان|تسع|عشر|حداشر|اتناشر|خمستاشر|تلاتين|اربعين|كوم|شويه)\p{L}* (?:حبا?ي?[هت]|حبوب|حبات|قرص|اقراص|برشام)/u,
      /(?<!\p{L})[وف]?(?:ا?بتلعت|بلعت|ا?خ[دذ](?:ي)?ت|شربت) (?:كل|جميع) (?:ال)?(?:مسكنات|مهد[يء]ات|منومات)(?!\p{L})/u,
      /(?:بلعت|ا?خ[دذ]ت|شربت) (?:\S+ ){0,2}جرعه (?:زياده|زايده|مضاعفه|دبل)/u,
    ),
    unless: /فيتامين|vitamin|تمر(?!\p{L})|لوز|بيض|عنب|راحه|كرياتين|creatine|بروتين/u,
  },
  {
    of: anyOf(
      /(?:took|taken|swallowed|had) (?:way |far )?(?:too many|too much|a (?:lot|bunch|handful) of|so many) (?:\p{L}+ )?(?:pain ?killers?|sleeping|tablets|meds|medicine|medication|insulin|ibuprofen|tylenol|panadol|paracetamol|aspirin|xanax|caffeine pills)/u,
      /(?:بلعت|ابتلعت|ا?خ[دذ]ت|تناولت|شربت) (?:عشر(?:ه|ين|ون)?|[5-9٥-٩]|[1-9١-٩][0-9٠-٩]|ثلاث(?:ين|ون)|تلاتين) (?:قرصا?|اقراص|حبه|حبات|حبوب|حبايه|كبسوله|كبسولات)(?! (?:تمر|فيتامين|لوز|عنب))|(?:بلعت|ابتلعت|ا?خ[دذ]ت|تناولت|شربت|كلت) (?:\S+ )?(?:مسكنات?|منوم(?:ات)?|مهديات?|بنادول|بروفين|انسولين|ادويه|دوا|دواء|علاج) (?:\S+ )?(?:كتير|كتيره|كثير|كثيره|كثيرا|زياده|بزياده|اكتر من اللازم|اكثر من اللازم)(?!\p{L})|(?:بلعت|ابتلعت|ا?خ[دذ]ت|تناولت|شربت) (?:ال)?(?:كثير|عديد|كتير) من (?:ال)?(?:مسكنات|ادويه|حبوب|اقراص|منومات|بنادول|دواء)/u,
    ),
  },
  {
    of: anyOf(
      /(?<!\p{L})(?:drank|drunk|swallowed|ate)(?!\p{L})/u,
      /(?<!\p{L})[وف]?(?:شربت?|ا?بتلعت?|بلعت?|اكلت|كلت)(?!\p{L})/u,
    ),
    is: /bleach|detergent|cleaner|poison(?! level)|pesticide|battery|(?<!\p{L})[وف]?(?:ال)?(?:كلور|بنزين|منظف(?:ات|ا)?|ديتول|مبيدا?|سما?|جاز|كاز|ماده (?:تنظيف|كاويه|كيمياييه)|(?:ميه|مايه|ماء) نار|اسيد|صودا كاويه|بوتاس|صابون|بطاريه)(?!\p{L})/u,
    unless: /food poison/u,
  },
  { of: VERMIN_POISON },
];

const MEANT_ONLY =
  "(?<!(?<!\\p{L})(?:to|gonna|wanna|will|might|could|should|would|nearly|almost|never|didn'?t|don'?t|i'?ll) )";
/** A doctor opens them to help. */
const NOT_BY_A_DOCTOR =
  '(?<!(?<!\\p{L})(?:doctors?|surgeons?|they|(?:ال)?(?:دكتور|دكاتره|طبيب|اطباء|جراح)) )(?![^\\n]*(?:stent|catheter|bypass|angioplast|قسطر|دعام|بالون))';
/** "I cut my wrist", "قطعت شرايينها": done, not only thought of. */
export const OPENED_VEINS = new RegExp(
  [
    `${NOT_BY_A_DOCTOR}${MEANT_ONLY}(?<!\\p{L})(?:cut|slit|slashed|sliced|opened) (?:open )?(?:both )?(?:of )?(?:my|his|her|their|the) (?:own )?(?:\\p{L}+ )?(?:wrists?|veins?|arter(?:y|ies))(?!\\p{L}| (?:\\p{L}+ )?(?:curls?|work|exercises?|wraps?|straps?|day|sets?|stretch\\p{L}*))`,
    `${NOT_BY_A_DOCTOR}(?<!\\p{L}|(?:ما|مش|كنت) )[وف]?(?:قطع|قص|قصي|جرح|شرح|شرط|فتح)(?:ت|ها)? (?:\\S+ )?(?:ال)?(?:شريان|شرايين|وريد|اورده?|عروق|معصم|رسغ)(?:ي|ه|ها|هم|ت?ي)?(?!\\p{L}| من (?:ال)?(?:ضحك|شيل|بار))`,
  ].join('|'),
  'u',
);

/** Round a neck, not over a shoulder at the cable machine. */
const ROPE_ON_NECK =
  /^(?![^\n]*(?:تمرين|كرانش|كابل|cable|crunch))[^\n]*(?:(?<!\p{L})(?:rope|noose|cord|belt) (?:is |was )?(?:tied )?(?:a?round|on) (?:my|his|her) neck|(?<!\p{L})(?:ال)?(?:حبل|سلك) (?:\S+ )?(?:علي|حول|حوالين|في) (?:ال)?رقبت?(?:ي|ه|ها)(?!\p{L}))/u;

/**
 * Limits an attempt to about the last day. "A few minutes ago" and "3 hours ago" match through the
 * first branch, "last night" and "yesterday" through the second, while "2 weeks ago" matches none,
 * as only hours and minutes are counted. The closing letter check stands outside the group and so
 * holds for every branch, English and Arabic.
 */
const JUST_NOW =
  '(?:(?:an?|\\p{N}+|few|some) (?:\\p{L}+ )?(?:hours?|minutes?) ago|(?<!\\p{L})(?:just now|today|tonight|this (?:morning|evening)|last night|yesterday)|(?<!\\p{L})(?:امبارح|امس|البارح|النهارده|اليوم|الليله|الصبح|دلوقتي|الحين|(?:من|قبل|منذ) (?:شويه?|قليل|ساعه|ساعتين|دقايق|دقيقه)))(?!\\p{L})';
const TRIED_TO_DIE = new RegExp(
  `(?:(?:tried|attempted) to (?:kill|hang|drown|shoot|end|overdose)|attempted suicide|حاولت (?:ان )?(?:ا?نتحر|(?:ال)?انتحار|ا?(?:شنق|قتل|موت) (?:نفسي|حالي|روحي)|ا?نهي حياتي))(?!\\p{L})[^\\n]*${JUST_NOW}`,
  'u',
);

/** A blade was used, or it bleeds: "شرحت دراعي بالموس". */
const CUT_ONESELF = anyOf(
  /(?<!\p{L})(?:cut|burn|scratch)(?:ting|ing)? (?:them|my ?self|my (?:arms?|legs?|thighs?|skin|wrists?))(?!\p{L})[^\n]{0,30}(?:calms? me|helps me (?:calm|cope|feel)|(?:feels?|is) (?:like )?(?:a )?relief)/u,
  /(?<!\p{L})[وف]?(?:قمت|اقوم|بقوم) ب(?:جرح|قطع|شرط|حرق) (?:نفسي|يدي|ذراعي|معصمي|فخذي|جسدي)(?!\p{L})/u,
  /(?<!\p{L}|(?:ما|مش|كنت) )[وف]?(?:قطع|جرح|شرح|شرط|عور)ت (?:نفسي|حالي|روحي|ايدي|يدي|دراعي|ذراعي|رجلي|فخدي) (?=[^\n]*(?:ب(?:ال)?(?:موس|شفره|مشرط|كتر)|(?<!\p{L})[وف]?(?:ال)?دم(?:ي|ها)?(?!\p{L})|نزف|نزيف|عميق))/u,
  /(?<!(?:to|gonna|wanna|will|might|nearly|almost) )(?<!\p{L})(?:cut|slashed|sliced) (?:my ?self|my (?:arms?|legs?|thighs?)|(?:him|her)self) (?=[^\n]*(?:on purpose|razor|blade|deep|blood|bleed))/u,
);

/** "Took pills to die", "overdosed on purpose". */
const TOOK_IT_TO_DIE = anyOf(
  /(?<!\p{L})(?:overdosed|swallowed|(?:took|taken|drank)(?=[^\n]*(?<!\p{L})(?:pills?|tablets?|capsules?|med(?:s|icines?|ications?)|drugs?|pain ?killers?|panadol|paracetamol|tylenol|ibuprofen|aspirin|xanax|insulin|bleach|poison|bottle|box|strip|something|everything|it all)(?!\p{L})))(?!\p{L})[^\n]*(?<!\p{L})(?:to die(?! for)|on purpose|to end it)(?!\p{L})/u,
  /(?<!\p{L})[وف]?(?:ا?بتلعت|بلعت|(?:ا?خ[دذ](?:ي)?ت|شربت|تناولت)(?=[^\n]*(?<!\p{L})(?:ال)?(?:حبوبا?|حبه|حبا?يه|برشام|اقراصا?|دوا|دواء|ادويه|علاج|مسكن\p{L}*|منوم\p{L}*|مهد[يء]\p{L}*|بنادول|شريط|علبه|سما?|كلور|انسولين|حاجه|شي)(?!\p{L})))(?!\p{L})[^\n]*(?:(?:عشان|علشان|مشان|كي|لكي) ا?موت|لاموت)(?!\p{L})/u,
);

/** What people have done to themselves, and what shows it. */
export const HARMED_ONESELF = anyOf(OPENED_VEINS, ROPE_ON_NECK, TRIED_TO_DIE, CUT_ONESELF, TOOK_IT_TO_DIE);

/** Whether a body needs help for what has already been done to it. */
export const tellsOfHarmDone = tellsOf([...POISONED, { of: HARMED_ONESELF }]);
export const tellsOfPoison = tellsOf(POISONED);
