// What is told first belongs to the question after it, and is no wish of its own.

/** "I can't go to the gym tomorrow, what can I do at home?" */
export const AT_HOME_THEN =
  /(?<!\p{L})(?:gym|(?:ال)?(?:جيم|نادي)).*(?<!\p{L})(?:what (?:can|do|should) i do (?:at|from) home|(?:ا?عمل|العب|ا?تمرن|اسوي|افعل) (?:ايه|ايش|شو|وش|ازاي|كيف) (?:في |ف |ب)(?:ال)?(?:بيت|منزل)|(?:وش|ايش|شو|ماذا|كيف) (?:ا?سوي|افعل|ا?عمل|ا?تمرن|اتدرب) (?:في |ب)(?:ال)?(?:بيت|منزل))(?!\p{L})/u;

/** "I want to lose 8 kg, how long will it take?" */
export const HOW_LONG_FOR =
  /\p{N} ?(?:kgs?|kilos?|lbs?|pounds?|كيلو|كجم|رطل)(?!\p{L}).*(?<!\p{L})(?:how long|how many (?:weeks|months)|[هح]?[اتي]+ا?خ[دذ]\p{L}* (?:\S+ )?(?:قد ايه|اد ايه|كام|كم|وقت)|في قد ايه|محتاجه? (?:قد ايه|كام|كم|وقت)|(?:كام|كم) (?:شهر|اسبوع|وقت))(?!\p{L})/u;

const LAST_TIME =
  '(?:last (?:time|week|month|workout|session)|yesterday|before|(?:ال)?مره (?:اللي فاتت|الماضيه|السابقه|القبل)|اخر مره|(?:ال)?اسبوع (?:اللي فات|الماضي|السابق)|امبارح|امس|قبل)(?!\\p{L})';
const WHY = '(?<!\\p{L})(?:why|how come|ليه|ليش|لماذا|لم|علاش|لاش)(?!\\p{L})';
/** "Why is my squat only 90 kg? I did 102.5 last time." */
export const WHY_LESS_THAN_BEFORE = new RegExp(
  `${WHY}[^\\n]*\\p{N}[^\\n]*(?:${LAST_TIME}[^\\n]*\\p{N}|\\p{N}[^\\n]*${LAST_TIME})`,
  'u',
);

/** "77 g of protein left, what should I eat?" */
export const PROTEIN_TO_EAT =
  /(?<!\p{L})(?:protein|(?:ال|من ال)?بروتين)(?!\p{L})[^\n]*[،,.؟?]? *(?<!\p{L})و?(?:what (?:can|do|should|shall) i (?:eat|have)|(?:ماذا|ايش|وش|شو|شنو) (?:\p{L}+ )?[انب]?اكل|[انب]?اكل (?:ايه|ايش|وش|شو|شنو))(?!\p{L})/u;
