/*
 * Lists what nursing mothers ask about milk, feeding times, calories, protein and food, as entries
 * for the everyday worries table, which puts them at its head. Each needs a sign of nursing plus
 * the subject, and each is marked whole, so further words in the message don't make the answer
 * partial. The const assertion keeps '/food' a literal, which the table's type requires.
 */
import { agreedTargets } from '../../../nutrition/targets/special-care';
import { anyOf } from '../phrases';

/**
 * "Nursing" needs "i'm", "am", "while" or "still" before it, so "nursing school" doesn't match.
 */
const NURSES =
  /breast.?f(?:eed|ed)|(?:i'?m|am|while|still) nursing|رضاع|(?<!\p{L})[وف]?(?:ب?[اتن]?|م)رضعه?(?!\p{L})/u;
/**
 * Milk alone is not enough, as it may be a drink: it has to be "breast milk", "my milk" or the
 * like.
 */
const HER_MILK = anyOf(
  /breast ?milk|milk supply|(?<!\p{L})(?:my|less) milk(?!\p{L})/u,
  /(?<!\p{L})(?:حليبي|لبني)(?!\p{L})/u,
  /رض[اع].*(?<!\p{L})(?:ال)?(?:حليب|لبن)(?!\p{L})|(?<!\p{L})(?:ال|ل)?(?:حليب|لبن)(?!\p{L}).*رض[اع]/u,
  // "Does training lower the milk?"
  /(?<!\p{L})[هبحي]{1,2}[يت]?(?:قلل?|نشف) (?:ال)?(?:حليب|لبن)(?!\p{L})/u,
);
/**
 * A pattern of its own, wider than the text of the same name in the everyday worries: "training"
 * matches here.
 */
const TRAINS =
  /(?<!\p{L})(?:train\p{L}*|work(?:ing)? ?out|workouts?|exercis\p{L}*|lift\p{L}*|gym|sports?)(?!\p{L})|تمر[نيّ]|تمارين|تدر[بي]|رياض/u;
/**
 * Includes "safe" and "bad", so a worry that names no effect on the milk still fits.
 */
const CHANGES_IT =
  /affect|reduc|lower|decreas|lose|dry|less|harm|hurt|spoil|safe|bad|(?<!\p{L})[هبحيت]{1,3}(?:[وءؤا]?ثر|قلل?|نشف|ضر|نقص|خرب)(?!\p{L})/u;
/**
 * Leaves out "how long", because its entries answer with amounts of calories or protein.
 */
const HOW_MUCH = /(?<!\p{L})(?:how (?:much|many)|كام|كم|قد ايه|قديش|شحال)(?!\p{L})/u;
/**
 * Wants both words as a choice. "Can i train after feeding?" has just one and doesn't match.
 */
const BEFORE_OR_AFTER =
  /before or after|(?<!\p{L})قبل(?!\p{L}).*(?<!\p{L})(?:ولا|ام|او|والا) بعد|(?<!\p{L})بعد(?!\p{L}).*(?<!\p{L})(?:ولا|ام|او|والا) قبل/u;

/** What a mother who breastfeeds asks besides when she may train again. */
export const NURSING_WORRIES = [
  {
    says: [HER_MILK, TRAINS, CHANGES_IT],
    // Who drinks milk after a workout doesn't nurse.
    unless: /(?<!\p{L})(?:drink\p{L}*|[انب]?شرب)(?!\p{L})/u,
    isWhole: true,
    answer: {
      ar: 'لأ، التمرين المعتدل مش بيقلّل لبنك ولا بيضر البيبي. رضّعي قبل التمرين عشان ترتاحي فيه، واشربي كويس، وما تقلّليش أكلك.',
      en: "No, moderate exercise doesn't reduce your milk or harm your baby. Feed before you train, so that you're comfortable. Drink well, and don't eat less.",
    },
  },
  {
    says: [NURSES, TRAINS, BEFORE_OR_AFTER],
    isWhole: true,
    answer: {
      ar: 'رضّعي الأول وبعدين اتمرني: كده الحركة أريح لصدرك، والبيبي شبعان.',
      en: "Feed first, then train: it's more comfortable for your breasts, and your baby is full.",
    },
  },
  {
    says: [NURSES, HOW_MUCH, /calorie|kcal|سعر/u],
    // Those of a food are known.
    unless: /(?:calories?|kcal) (?:are |is )?(?:there )?in|سعر\p{L}* (?:في|ف)(?!\p{L})/u,
    isWhole: true,
    answer: agreedTargets('lactation'),
    place: '/food',
  },
  {
    says: [NURSES, HOW_MUCH, /protein|بروتين/u],
    unless: /protein (?:is |are )?(?:there )?in|بروتين (?:في|ف)(?!\p{L})/u,
    isWhole: true,
    answer: {
      ar: 'حوالي ١٫٣ جم لكل كيلو من وزنك في اليوم، يعني حاجة فيها بروتين في كل وجبة. ولو اللي بيتابعك قالك رقم تاني، امشي عليه.',
      en: 'About 1.3 g a day for each kg of your weight, so have some protein with every meal. If your doctor or dietitian told you another amount, go by that.',
    },
  },
  {
    says: [
      NURSES,
      /(?<!\p{L})what (?:\p{L}+ ){0,3}eat(?!\p{L})|(?<!\p{L})(?:ماذا|ايه|ايش|وش|شو|شنو) (?:\p{L}+ )?[انبتي]?[اك]?كل(?!\p{L})|(?<!\p{L})[انبتي]?[اك]?كل (?:ايه|ايش|وش|شو|شنو)(?!\p{L})/u,
    ],
    unless: /before|after|قبل|بعد/u,
    isWhole: true,
    answer: {
      ar: 'كُلي لحد ما تشبعي: بروتين وخضار وفاكهة وبقول وحبوب كاملة، وحاجة فيها كالسيوم كل يوم. بلاش سمك القرش وأبو سيف، والقهوة فنجانين بالكتير. سجّلي أكلك هنا وشوفي الفيتامينات:',
      en: "Eat until you're full: protein, vegetables, fruit, beans and whole grains, and something with calcium every day. No shark or swordfish, and 2 coffees a day at most. Log your food here to see its vitamins:",
    },
    place: '/food',
  },
] as const;
