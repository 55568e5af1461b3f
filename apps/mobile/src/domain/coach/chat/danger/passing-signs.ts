import { anyOf, wordOf } from '../phrases';
import { CHEST } from './chest-pain';
import { type Sign, tellsOf } from './signs';

const DIZZY: Sign = {
  of: anyOf(
    /diz+(?:y(?!ing)|ines)|light.?headed|vertigo/,
    /دوخه|دايخ|[اب]دوخ|عم دوخ|دوخان/,
    wordOf('دخت', 'دوخت', 'دوار', /ت?سخفت/),
  ),
};

/** Whoever speaks of the own heart to a coach is worried, in love or a football fan. */
const OWN_HEART: Sign = {
  of: anyOf(
    /my heart(?! (?:rate|op|operation|surgery|surgeon|doctor|pills?|meds?|medicines?|tablets)(?!\p{L}))|heart ?beats?(?!\p{L})/u,
    wordOf('قلبي', /(?:دقات|ضربات|نبضات) (?:ال)?قلبي?/),
  ),
  unless: anyOf(
    /heart (?:healthy|belongs|goes out|is set|is in it|stronger|melts?|desires?)|(?:love|with all|from|break|broke|broken|get|raise|improve|strengthen|good for) (?:\p{L}+ )?my heart|target|should|good|normal|average|song|lol|match|game|heart (?:says|wants|tells|bleeds|is (?:happy|full))/u,
    /يا قلبي|(?:من|كل|عشان|علشان|صحه|مفيده? ل|كويسه? ل) ?قلبي|قلبي (?:مع|عليك|علي (?:ال|ايد)|معاك|معك|حديد|جامد|قوي|طيب|ابيض|بيحب|يحب|حابب|ال)|متعلق|(?:احب|بحب|حبيب|اقوي|تقوي|يقوي|ارفع|يرفع|ازود) (?:\S+ )?قلبي|اغنيه|ماتش|مباراه|هدف|الاهلي|الزمالك|اتكسر|انكسر|ارتاح|كام|ههه?|فرح|حماس|شغف|جمد|مبسوط|(?<!(?:مش|مو|غير|مب) )طبيعي/u,
  ),
};

const RACING_HEART: Sign = {
  of: CHEST,
  is: anyOf(
    /irregular|flutter|skipp?(?:s|ed|ing)? (?:a )?beats?|racing|pounding/,
    /(?:مش|مو|غير) منتظم|بي?رفرف|(?:ب?ي?دق|ضربات|دقات).* (?:سريع|بسرعه|جامد)/,
  ),
};

/** The pulse is also a figure of the watch, and high in training. */
const PULSE: Sign = {
  of: anyOf(/(?<!\p{L})(?:pulse|heart rate|hr)(?!\p{L}| zones?)/u, wordOf('نبضي', 'النبض')),
  is: anyOf(
    /(?<!\p{L})(?:racing|high|slow|fast|weak|jump\p{L}*|spik\p{L}*|irregular|uneven|weird|strange|crazy|stuck|all over|skip\p{L}*|won'?t (?:come|go|slow|drop|settle)|(?:1[3-9]|2\d)\d|3\d)(?!\p{L}|\d)/u,
    /(?<!\p{L})(?:عالي|سريع|بطي|بطيء|واطي|ضعيف|غريب|ب?يعلي|ب?ينط|مش (?:منتظم|طبيعي|راضي)|غير منتظم|(?:1[3-9]|2\d)\d|(?:١[٣-٩]|٢[٠-٩])[٠-٩])(?!\p{L})/u,
  ),
  unless:
    /(?:on|during|in|when|while|after) (?:\p{L}+ )?(?:bike|walks?|runs?|running|cardio|treadmill|rower|sprints?|sets?|squats?|training|workouts?|intervals|hiit)|(?:goes|gets|went|got) (?:up )?to|target|should|good|normal|max|كام|المفروض|(?:في|مع|وانا) (?:ال)?(?:كارديو|جري|بجري|تمرين|بتمرن|عجله|مشايه)/u,
};

const PALPITATIONS: Sign = { of: /palpitation|(?<!\p{L})[وبف]?(?:ال)?خفقان/u };

const PASSING = [[DIZZY], [OWN_HEART, RACING_HEART, PULSE, PALPITATIONS]].map(tellsOf);

/**
 * How many signs a folded text has that may pass by themselves. Whoever is dizzy at times, or whose heart races at times,
 * should see a doctor; both at once need help now.
 */
export const passingSignsIn = (text: string): number => PASSING.filter((tells) => tells(text)).length;
