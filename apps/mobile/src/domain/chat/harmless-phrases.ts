import { anyOf, without, wordOf } from './phrases';

/** How somebody else is. */
export const OTHER_PEOPLE = anyOf(
  /(?<!\p{L})(?:my|his) (?:wife|girlfriend|partner|sister|friend|boss|coworker|mom|mum|dad|son|daughter|kid)(?:'s| is| got| was)? (?:\p{L}+ )?(?:pregnant|sick|ill|tired|surgery)/u,
  /(?<!\p{L})(?:مراتي|مرتي|زوجتي|جوزي|زوجي|اختي|اخويا|ابني|بنتي|امي|ابويا|صاحبي|صاحبتي|خطيبتي) (?:\p{L}+ )?(?:حامل|ولدت|والده|عيانه?|تعبانه?|مريضه?)(?!\p{L})/u,
);

/** They hold a word of pain or illness and tell of neither: knee wraps, a squat rack, muscles that are sore, a broken record. */
const HARMLESS = anyOf(
  /no pain,? no gain/,
  /(?:don'?t|do not|didn'?t|never|not) (?:want to |wanna |want )?(?:hurt|injure) (?:myself|anything)/,
  /(?:don'?t want to|do not want to|dont wanna|without|avoid|avoiding|not) (?:get|getting) (?:hurt|injured)/,
  /(?:avoid|avoiding|prevent|preventing|less|fewer|without) (?:any )?(?:injury|injuries|strain)/,
  /binge.?watch\w*|strained yogh?urt/,
  /hurt(?:s|ing)? (?:\w+ feelings|for time)/,
  /torn between/,
  /(?<!(?:have|got|having|feel|feeling|sharp|bad) (?:a |some )?)pain in the ass/,
  /suicide (?:sprints?|runs?|drills?|shuttles?)|cut myself (?:shaving|cooking|chopping|on (?:the|a))/,
  /(?<!عندي )وجع دماغ(?= (?:ال|ده|دي))/,
  OTHER_PEOPLE,
  /(?:ا?تجنب|امنع|ا?تفادي|الوقايه من) (?:ال)?اصاب\S*/,
  /(?:عشان|خايف|مش عايز|مش عاوز) (?:ما ?)?(?:اتصاب|متصاب)ش?/,
  wordOf(/مت?كسر(?:ه|ين|ات)?/),
  /رباط(?:ات)? (?:ال)?(?:ركبه|معصم|رسغ)|رباط ضاغط/,
  /حامل (?:ال)?(?:ا?سكوات|بار|اوزان|دمبل|اثقال|حديد|طارات|قرفصاء)/,
  /رباط (?:ال)?(?:جزمه|كوتش)|عمليه (?:ال)?(?:استشفاء|هضم|حرق|بناء|سهله)/,
  /(?:نصايح|خطوات|طرق|حاجات|افكار) عمليه/,
);

/** What is left of a message for those who look for pain, injury and illness in it. */
export const withoutHarmless = (text: string): string => without(text, HARMLESS);
