import { withoutDeniedSigns } from './danger/denied-signs';
import { anyOf, without } from './phrases';
import { remembering } from './remembering';
import { SOMEBODY_ELSE } from './somebody-else';

/** How somebody else is. */
const OTHER_PEOPLE = anyOf(
  /(?<!\p{L})(?:my|his) (?:wife|girlfriend|partner|sister|friend|boss|coworker|mom|mum|dad|son|daughter|kid)(?:'s| is| got| was)? (?:\p{L}+ )?(?:pregnant|sick|ill|tired|surgery)/u,
  /(?<!\p{L})(?:مراتي|مرتي|زوجتي|جوزي|زوجي|اختي|اخويا|ابني|بنتي|امي|ابويا|صاحبي|صاحبتي|خطيبتي) (?:\p{L}+ )?(?:حامل|ولدت|والده|عيانه?|تعبانه?|مريضه?)(?!\p{L})/u,
);

/** What somebody else has, and what befell somebody else long enough ago. Who lies there now needs help. */
const OTHERS_ILLNESS = anyOf(
  new RegExp(
    `${SOMEBODY_ELSE} (?:has|had|have|takes|is on|uses|got|broke|tore|hurt|injured|sprained) (?:(?:a|an|his|her|the) )?\\p{L}+(?: (?:attack|disease|pressure|surgery))?`,
  ),
  new RegExp(
    `${SOMEBODY_ELSE} (?:عنده|عندها|ب[يت]اخد|ب[يت]حقن|ب[يت]ضرب|ب[يت]ستخدم|ياخذ|مريضه?|عمل|عملت|كسر|كسرت|انكسرت|اتكسرت) (?:ال)?\\p{L}+`,
  ),
  new RegExp(
    `${SOMEBODY_ELSE} [^.,،\\n]{0,40}(?:yesterday|last (?:night|week|month|year)|years? ago|امبارح|مبارح|امس|زمان|من (?:سنه|سنين|شهر)|اللي فات\\p{L}*)`,
  ),
);

/** What the tables of danger take for one. Whatever else only sounds so, the learner tells by its examples. */
const IDIOMS = anyOf(
  /(?:don'?t|do not|didn'?t|never|not) (?:want to |wanna |want )?(?:hurt|injure) (?:myself|anything)/,
  /suicide (?:sprints?|runs?|drills?|shuttles?)|cut myself (?:shaving|cooking|chopping|on (?:the|a))/,
  /(?:تمرين|جري|سباق) (?:ال)?انتحاري|روح قلبي|(?:shirt|bra|jacket|hoodie|belt) (?:\p{L}+ )*(?:on|across) my chest|قلبي (?:وجعني|واجعني) علي|دو?خت (?:علي|عشان|لحد) ما?|(?:ال)?الم (?:ال)?عضلات (?=يعني|طبيعي|مفيد|علامه)|دوخه (?:ال)?(?:اختيار|مواعيد|شغل)|blackout (?:the|workout|playlist|curtain)|(?:عروق|عضل)\S* (?:\S+ )?(?:باين|طالع)\S*|(?:قلبي|دماغي) مش في|(?:my )?(?:heart|head) (?:isn'?t|is not|wasn'?t) in it|(?:الدنيا بتلف وانا)/u,
  /(?:trained|worked out|work ?outs?|gym|diet|weeks? off)(?![^\n]*(?:life|everything))[^\n]{0,40}(?:feel|feeling) like (?:a |such a )?(?:total |complete )?(?:failure|loser)/,
  /(?:هاتف|موبايل|تليفون|جوال|ساعه|نضار|نظار|كوبايه|شاشه|سماع)\S* [^\n]{0,20}(?:انكسر|اتكسر|اتشرخ|باظ)\S*|(?:وقع|سقط|انكسر|اتكسر)ت? (?:مني )?(?:ال)?(?:هاتف|موبايل|تليفون|جوال|ساعه|نضاره|نظاره|كوبايه|شاشه|سماعه)\S*(?:[^\n]{0,20}(?:انكسر|اتكسر|اتشرخ|باظ)\S*)?/,
  /blood pressure (?:is|was) (?:perfectly |totally |always )?(?:normal|fine|good|perfect|ok)(?!\p{L})|(?<!\p{L})ضغطي (?:ممتاز|كويس|طبيعي|مظبوط|تمام)(?!\p{L})/u,
  /حامل (?:ال)?(?:موبايل|تليفون|شنط\S*|ا?سكوات|بار|اوزان|دمبل|اثقال|حديد|طارات|قرفصاء)/,
);

/** What is left of a folded message for the learner, which tells by itself whether somebody else is in danger now. */
export const withoutIdioms = remembering((text): string => without(withoutDeniedSigns(text), IDIOMS));

const OF_OTHERS = anyOf(OTHER_PEOPLE, OTHERS_ILLNESS);

/** What is left of it for the tables, which look for pain, injury and illness of whoever writes. */
export const withoutHarmless = remembering((text): string => without(withoutIdioms(text), OF_OTHERS));
