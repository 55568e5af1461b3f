import { anyOf } from './phrases';

/** In Arabic, a course, a tournament, a cycle of training and the blood's way round are called the same. */
const OTHER_COURSE =
  '(?! (?:ال)?(?:تدريب|دموي|كور|رمضان|جديد|جاي|اللي|تاني|تالت|اول|تمرين|دي|ده|دا|هذ|كمبيوتر))';
const HAVING_IT =
  '(?:عند(?:ي|ها)|عليا?|معايا|جا?تل?ي|جا?تني|جايا?لي|نزلت(?:لي)?|في|ف|اثناء|خلال|وقت|ايام|فتره|مع|قبل|وجع|مغص|الام|الم|تقلصات)';

/** The monthly one. */
export const PERIOD = anyOf(
  /(?<!\p{L})(?:my|your|her|on|during) (?:menstrual )?period(?! of)(?!\p{L})|(?<!\p{L})period (?:pain|cramps)|(?:^|[.,!] ?|(?:got|just) )period (?:started|came|has started|is here|day)(?!\p{L})|menstruat|time of the month/u,
  /(?<!\p{L})[وف]?(?:دورتي|(?:ال|بال|لل)?(?:بي?ريود|طمث|حيض)|(?:ال|بال)?دوره (?:ال)?شهريه)(?!\p{L})/u,
  new RegExp(`(?<!\\p{L})[وف]?${HAVING_IT} ?الدوره(?!\\p{L})${OTHER_COURSE}`),
  /(?<!\p{L})[وف]?الدوره (?:ب?[يت]وجع|عندي|واجع|تا?عبا?ني|جا?تل?ي|جا?تني|جايا?لي|نزلت)/u,
  /(?<!\p{L})(?:عندي|عليا|جاتلي) دوره(?= *(?:$|[؟?,،]))/u,
);

/** Not only the usual: something to ask a doctor about. */
const UNUSUAL = anyOf(
  /(?:period|it)(?:'s| is| has been)? (?:\p{L}+ )?(?:heavy|heavier|late|long)(?!\p{L})|heavy (?:period|flow|bleeding)|clots|won't stop|twice (?:a|this) month|for (?:\p{L}+|[0-9]+) weeks/u,
  /غزير|كتل دم|متاخره|(?:مش |مب)ب?[يت]قف|مرتين (?:في )?(?:ال)?شهر|(?:من|بقالها?) (?:\S+ )?(?:اسبوع|اسابيع|شهر|شهور)/,
);
export const hasUnusualPeriod = (text: string): boolean => PERIOD.test(text) && UNUSUAL.test(text);
