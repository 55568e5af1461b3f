import { FAVISM } from '../planning/disliked-words';

/** The words around an allergy, folded as `normalizeFoodSearch` does. */

const list = (words: string): ReadonlySet<string> => new Set(words.split(/\s+/).filter(Boolean));

/** May stand between "allergy" and the food: "عندي حساسية شديدة من كل أنواع المكسرات". */
export const ALLERGY_LEADS = list(`
  to from for of against is are the a an any all most some like such as including mainly severe severely food foods
  products tree raw roasted salted cow cows anything everything with containing when i eat have reaction reactions
  mn men min mel el
  من ل تجاه ضد ناحيه اتجاه بسبب كل اي انواع نوع بعض منتجات مشتقات زي مثل هي وهي عندي شديده شديد قويه قوي جامده خطيره
  كبيره بسيطه خفيفه فظيعه جدا اوي خالص غذاييه طعام الطعام اكل الاكل اكلت حاجه حاجات فيها فيه لما مفرطه زمان
`);

/** Lead on from one food to the next. */
export const ALLERGY_JOINERS = list(`
  and or nor plus also too to both either from
  و او من ومن اومن كمان وكمان برضه وبرضه ايضا وايضا
`);

/** Add nothing to the food before them. */
export const ALLERGY_TRAILERS = list(`
  butter oil flour products whites white yolk yolks protein
  محمصه محمص مملحه مملح كمان برضه شديده شديد قويه خفيفه جامده بسيطه seeds ومشتقاته ومشتقاتها ومنتجاته ومنتجاتها كله كلها بانواعه بانواعها
`);

/** Lead to the allergy that somebody has: "I have a severe". */
export const OWNS_ALLERGY = list(`
  i im am m ve have had got a an also both very really severely severe highly is are
  انا وانا عندي وعندي لدي ولدي معايا فيني كمان
`);

/** Stand for a food that was named before. */
export const WORDS_FOR_IT = list('to it them both منه منها منهم');

/** Begin something new: "I have rice", "معايا رز", "but", "I want". */
export const NEW_CLAUSES = list(`
  i im we my have got only just but however so because since make cook want need please suggest give it them that this
  those these which can cant don dont not no without except at in on under less max quick fast what for with love hate
  healthy any snack snacks breakfast lunch dinner ideas recipe recipes
  is am are was does do did will would could should may how if when where why who ok okay fine safe
  عندي معايا معانا معي عندنا لدي بس فقط لكن لكني عايز عايزه عاوز عاوزه محتاج محتاجه نفسي اريد ممكن اعمل اعملي اطبخ عشان
  علشان لان لاني لو في فيه منه منها منهم ليه ليها ليهم به بها بهم مش من غير بدون بلاش بحب مبحبش مابحبش مباكلش ماباكلش بكره باكل بشرب اقترح اقترحلي هات ياريت
  صحي صحيه سناك فطار فطور غدا عشا وصفه خطه الموجود موجود لا تحت اقل اكتر زود قلل خلي غير ضيف شيل وشيل هل ينفع تنفع اقدر عادي ايه طب طيب منين فين وين ازاي كيف
  وش ايش شو شنو ماذا اقدر
`);

/** What else people are allergic to, and words that name no food. */
export const NO_FOODS = list(`
  something anything everything nothing thing things stuff certain other others dust pollen cat cats dog dogs penicillin
  latex seasonal skin medicine medicines medication drugs sun bad strong mild known serious gives give me causes cause
  stomach teeth
  حاجه حاجات الحاجات تانيه معينه كتير كتيره جلد الجلد جلديه بشره البشره صدر الصدر انف الانف انفيه جيوب الجيوب عين
  العين موسميه ربيع الربيع تراب التراب غبار الغبار قطط القطط كلاب الكلاب بنسلين البنسلين دوا الدوا دواء ادويه الادويه
  الشمس معده المعده معدتي بطن اسنان والله يعني
`);

/** Foods whose first letter is no "for". */
export const FOODS_IN_LAM = list('لوبيا لوبيه لحم لحمه لحوم لانشون ليمون لمون لفت لبان لارنج ليتشي لسان');

const ALLERGY = /alerg|allerg|intoleran|^hives$|حساسي|حسسي|تحسس|ارتكاريا/;
const SENSITIVE = /^(?:و?حساسه?|sensitiv(?:e|ity))$/;
/** In the Gulf a food that does this brings a rash; "بيحسسني إني خفيف" and "بيحسسني بتعب" tell of a feeling. */
const BRINGS_RASH = /حسسني$/;
const FEELING = /^(?:ان|ب(?!لاش))/;

/** Whether a word says that somebody is allergic; "حساس" does so only before "من" or "ل". */
export const isAllergyWord = (word: string, next = ''): boolean =>
  ALLERGY.test(word) ||
  (BRINGS_RASH.test(word) && !FEELING.test(next)) ||
  (SENSITIVE.test(word) && /^(?:to$|من$|ل)/.test(next));

export const speaksOfAllergy = (text: string): boolean => text.split(' ').some((word) => isAllergyWord(word));

/** How people call it, as a pattern of folded text. */
export const FAVISM_NAMES =
  'favism|g6pd(?: deficiency)?|و?(?:ال)?(?:(?:انيميا|anemia|تكسير|حساسيه) (?:من )?(?:ال)?فول(?! (?:ال)?(?:سوداني|صويا))|تفول|فافيزم)';

/** Illnesses that say what not to eat, with the disliked words that they are kept as. */
export const ILLNESSES: readonly (readonly [pattern: RegExp, foods: readonly string[]])[] = [
  [/^(?:و?(?:ال)?سيلياك|co?eliacs?(?: disease)?)(?= |$)/, []],
  [new RegExp(`^(?:${FAVISM_NAMES})(?= |$)`), [FAVISM]],
];

/** Ends in words that deny the allergy after them: "معنديش أي", "not", "I don't have any". */
export const DENIED_ALLERGY =
  /(?:^| )(?:و?ما? ?عنديش|مش عندي|مش|م[اف]?فيش(?: عندي)?|مليش|ليس لدي|ليس عندي|لا يوجد لدي|not|no|no known|(?:don ?t|do not|doesn ?t) have)(?: (?:اي|any|an|a|known|food|really))*$/;

export const EXCEPTIONS = list('غير الا ماعدا عدا سوي بس لكن except but besides apart only');

const SWELLS = 'swell|itch|puff|come out in (?:hives|a rash)|break out(?: in (?:hives|a rash))?';
const FACE = 'lips?|face|tongue|throat|mouth|eyes|skin';
const CAUSED = new RegExp(`\\b(?:makes?|made) (?:me|my (?:${FACE})) (?:${SWELLS})(?: up)?\\b`, 'gi');
const CAUSED_BY = new RegExp(
  `\\b(?:i (?:react|reacted|am reacting) (?:\\w+ )?to|(?:i|my (?:${FACE})) (?:(?:${SWELLS})s?|itches)(?: up)? (?:from|with|when(?:ever)? i (?:eat|have)))\\b`,
  'gi',
);
const CAUSED_ARABIC =
  /(?<![ء-ي])(?:بي|بت|ي|ت)(?:ورم|هرش)(?:(?:و?ني|و?لي)(?: (?:وش|وجه|شفايف|لسان|بق)ي)?| (?:وش|وجه|شفايف|لسان|بق|جلد|جسم)ي)(?![ء-ي])/g;

/** Who swells up from a food is allergic to it, without saying the word. */
export const withAllergiesNamed = (text: string): string =>
  text
    .replace(CAUSED, 'gives me hives')
    .replace(CAUSED_BY, 'allergic to')
    .replace(CAUSED_ARABIC, 'بيعملي حساسيه');

export const CAUSES_ALLERGY = /^[يبت]{1,2}(?:عمل|جي|سبب|دي|طلع|هيج)|^(?:gives?|causes?)$/;
