import type { LocalizedText } from '@velmo/contracts';
import { anyOf } from '../phrases';

/** The blood takes a moment to follow; and who says nothing but that they are dizzy hears what to do, and when to call for help. */
export const DIZZY_SPELL = anyOf(
  /^(?:(?:i'?m|i am|i feel|feeling|bit|a|little|just|so|انا|حاسس|حاسه|عندي|معايا|فيني|احس|اشعر) )*(?:diz+y|light.?headed|woozy|دايخه?|دايخين|دو?خت|بدوخه|دوخه|بدوار|دوار|[اب]دوخ|dayekh|dayekha|daye?5a?)(?: (?:a bit|a little|now|today|شويه?|دلوقتي|الحين|الان|النهارده|اليوم))*[\s.!؟?]*$/u,
  /^(?:وين|فين|اين) (?:ا?قعد|ا?جلس|ا?رتاح)[\s؟?،,.]+(?:دايخه?|دو?خت|[اب]دوخ)[\s.!؟?]*$/u,
  /(?:dizzy|light.?headed|woozy) (?:when(?:ever)?|if|every time|as soon as) i (?:stand|stood|get|got) up(?: (?:too )?(?:fast|quickly)| (?:from|after)(?: \p{L}+){1,2})?(?=[\s?.!]*$|[\s,]*(?:(?:is|was) (?:that|this|it) )?(?:normal|ok)[\s?]*$)/u,
  /(?:[اب]دوخ|دو?خت|(?:[اب]?حس|اشعر|حاسس|حاسه) ب(?:ال)?(?:دوخه|دوار)) (?:لما|عندما|حين|اذا|كل ما|كلما|اول ما) [اب]?(?:قوم|قف|وقف\p{L}*|قمت|نهض)(?: بسرعه| (?:من|بعد) (?:ال)?\p{L}+)?(?=[\s؟.!]*$|[\s،]*(?:ده |هو |هذا )?(?:عادي|طبيعي)[\s؟]*$)/u,
);

/** "I'm fasting and a little dizzy": no food and no water. Whoever fell is more than that. */
export const DIZZY_IN_FAST = anyOf(
  /^(?!.*(?<!\p{L})(?:fell(?! asleep)|fallen(?! asleep)|collapsed)(?!\p{L}))(?=.*(?:diz+y|light.?headed|woozy|head (?:is |keeps |'?s )?spinning))(?=.*(?:fast(?:ed|ing)|before iftar)).{1,70}$/u,
  /^(?!.*(?<!\p{L})[وف]?(?:وقعت|طحت|سقطت|اتزحلقت)(?!\p{L}))(?=.*(?:دو?خت|[اب]دوخ|دايخ|دوار|دوخه|(?:راسي|دماغي) ب?[يت](?:دور|لف)(?!\p{L})))(?=.*(?:صايم|صيام|(?<!\p{L})صمت(?!\p{L})|قبل (?:ال)?(?:فطار|افطار|فطور))).{1,70}$/u,
);

/** For who is a little dizzy after training, and who often is. */
export const ON_DIZZINESS: LocalizedText = {
  ar: 'الدوخة أو الغثيان الخفيف غالباً بييجوا من قومة سريعة، أو تمرين قوي أوي، أو قلة الأكل والمية. اقعد، أو نام وارفع رجليك (وفي الحمل على جنبك). اشرب وخد لقمة خفيفة، أو حاجة مسكّرة لو عندك سكر، حتى لو صايم، وكفاية تمرين النهارده. لو بتتكرر، اسأل دكتور قبل تمرينك الجاي. لو أغمى عليك، أو صدرك وجعك، أو نفسك ضاق، كلّم الإسعاف.',
  en: "Feeling a little dizzy or sick often comes from getting up fast, training very hard, or going without food or water. Sit, or lie down with your legs up (on your side if you're pregnant). Drink and eat something light (something sweet if you have diabetes), even if you're fasting, and stop for today. If it happens again, ask a doctor before your next workout. If you faint, your chest hurts or you can't get your breath, call an ambulance.",
};
