import { tellsOfReaction } from '../danger/ate-allergen';
import { tellsOfAllergyToAvoid } from '../harmless-phrases';
import { anyOf } from '../phrases';
import { wantsAnswer } from '../questions';
import { remembering } from '../remembering';
import { ASKS_WHY } from '../telling';
import { likeliestWish } from '../wishes/likeliest-wish';
import { ASKS } from './asks';
import { keepsNamed, leavesAlone } from './left-alone';
import { type Part, partsOf, refersBack } from './parts';

/**
 * The parts that only belong to the question beside them. "I'm bulking, how fast should I gain?" says who asks, "it's hard,
 * is that normal?" what is asked about, and "when do I weigh myself, mornings or evenings?" what to choose from.
 */
export const asidesIn = remembering((text): readonly string[] => {
  const all = partsOf(text);
  const parts = all.map((part) => part.text);
  if (parts.length < 2) return [];
  // "Shrimp makes my lips swell, keep it out of my meals" wishes once.
  if (tellsOfAllergyToAvoid(text)) return parts.filter((part) => !tellsOfReaction(part));
  const asked = parts.filter((part) => wantsAnswer(part));
  const isTold = (part: string) => !asked.includes(part) && !ASKS.test(part);
  const asksWhy = asked.some((part) => ASKS_WHY.test(part));
  const stays = (part: string) => leavesAlone(part) || keepsNamed(part);
  return parts.filter((part, place) => {
    if (stays(part) && parts.some((other) => !stays(other))) return true;
    const before = parts[place - 1];
    const isBeforeSo = all.slice(place + 1).some((later) => follows(text, later));
    if (isBeforeSo && isReason(part, asked.includes(part))) return true;
    if (isOfAddedDay(before, part)) return true;
    if (IS_NORMAL.test(part)) return before !== undefined && isTold(before);
    if (ONE_OF_TWO.test(part))
      return [before, parts[place + 1]].some((beside) => beside !== undefined && asked.includes(beside));
    // "Why is my bench 75, I did 82.5?"
    if (asksWhy && WAS_LIFTED.test(part) && !ASKS.test(part)) return true;
    if (!isTold(part)) return false;
    return (
      IS_NORMAL.test(parts[place + 1] ?? '') || (asked.length > 0 && SAYS_WHO.test(likeliestWish(part).wish))
    );
  });
});

/** "Money is tight, so no fish": whatever the reason sounds like, the wish is what follows from it. */
const follows = (text: string, { start, text: said }: Part): boolean =>
  (ENDS_IN_SO.test(text.slice(0, start)) || BEGINS_WITH_SO.test(text.slice(start))) &&
  (ASKS.test(said) || likeliestWish(said).score >= PLAIN);
const ENDS_IN_SO = /(?<!\p{L})(?:so|therefore|ف|لذلك|لذا|(?:عشان|علشان) كد[ها])[\s،,]*$/u;
const BEGINS_WITH_SO =
  /^[\s،,]*(?:(?:so|therefore|ف|لذلك|لذا|(?:عشان|علشان) كد[ها])(?!\p{L})|ف(?:خلي|عا[يو]ز|بلاش|شيل|زود|قلل|غير|بدل|مش|ابي|اريد))/u;
const PLAIN = 0.2;
/** "I want to look good, so 4 days a week": no aim is named that he could set. */
const isReason = (part: string, isAsked: boolean): boolean => {
  const { wish, score } = likeliestWish(part);
  return !isAsked && (ASKS.test(part) ? IS_AIM.test(wish) && score < NAMED_AIM : !IS_FACT.test(wish));
};
const IS_AIM = /^(?:size|strength|tone|lose|gain|maintain|endurance)$/;
const NAMED_AIM = 0.4;
/** What has to be minded whatever else is wished: where, with what, when and how somebody trains, and what they can't eat. */
export const IS_FACT =
  /^(?:missing|nokit|onlykit|havekit|athome|atgym|machines|freeweights|avoidfood|vegetarian|nodairy|halal|place:allergies|dayoff|minutes|hurry|moretime|days|length|missed|movetomorrow|fasts|sore|tired|energetic|sleepless|hungry|toofull|well|pain)(?!\p{L})/u;

/** "Add one more day, but keep it light." */
export const isOfAddedDay = (before: string | undefined, part: string): boolean =>
  before !== undefined &&
  refersBack(part) &&
  likeliestWish(before).wish === 'days' &&
  likeliestWish(part).wish === 'tired';

/** "Is that normal at first?", "did I do something wrong?", "what do I do?", "do I train today?", "does that affect my training?" */
const IS_NORMAL = anyOf(
  /^(?:(?:is|are) (?:that|this|it|these) (?:normal|ok|okay|fine|usual)|(?:did|have|am) i (?:do|done|doing) (?:some|any)thing wrong) *[?؟]*(?: [^،,.]{1,25})?$/u,
  /^(?:(?:هو|هل|ده|دا|دي|هذا|هاد|هيدا|da|dah) )*(?:امر )?(?:عادي|طبيعي|3ady|tabe3y) *[?؟]*(?: [^،,.]{1,25})?$/u,
  /^(?:so )?(?:is (?:that|this|it) (?:true|right|a myth)|true or (?:not|false)) *[?؟]*$/u,
  /^(?:هو |هل )?(?:(?:ال|هال)كلام )?(?:ده |دا |هذا |هاد )?(?:صح|صحيح|مظبوط|حقيقي)(?: ولا (?:لا|غلط))? *[?؟]*$/u,
  /^(?:هو |هل )?(?:فيه?|هناك) (?:حاجه|شي|شيء) (?:غلط|خطا) *[?؟]*$/u,
  /^(?:so )?(?:does|would) (?:that|this|it) mean(?!\p{L})/u,
  /^(?:ده |دا |هذا |هل )?(?:معناه|معناها|معني (?:كده|هذا)|يعني كده|يبقي كده)(?!\p{L})/u,
  /^(?:so )?what (?:do|should|can) i do(?: now| about it)? *[?؟]*$/u,
  /^(?:طب |طيب )?(?:[اب]?عمل|ا?سوي|افعل|ا3mel|a3mel) (?:ايه|ايش|شو|شنو|eh)(?: دلوقتي| الحين)? *[?؟]*$|^ماذا افعل *[?؟]*$/u,
  /^(?:so )?(?:should|can|do) i (?:still )?(?:train|work ?out)(?: today)? *[?؟]*$/u,
  /^(?:طب |طيب |هل |ينفع )*[اب]?تمرن (?:النهارده|النهاردة|اليوم) *[?؟]*$/u,
  /^(?:does|will|would|can) (?:that|this|it) (?:affect|get in the way of) (?:my |the )?(?:training|workouts?|plan|program|progress) *[?؟]*$/u,
  /^(?:(?:هو|هل|ده|دا|دي|هذا|هاد|هيدا|ممكن) )+[بهح]?[يت][او]ثر (?:علي|ع|في) ?(?:ال)?(?:تمرين|تمارين|خطه|برنامج)(?:ي|ك)? *[?؟]*$/u,
);
const WAS_LIFTED =
  /^(?:and |but |when |though |و|وانا |مع (?:ان|اني) )*(?:i (?:did|was|lifted|used|had|benched|squatted|pressed|pulled)|(?:انا )?(?:كنت|كانت|عملت|شلت|رفعت|لعبت))(?!\p{L}).*\p{N}/u;
const ONE_OF_TWO = /^(?:\S+ ){1,2}(?:or|ولا|او|ام|wala) (?:\S+ ?){1,2}$/u;
/** What somebody aims at, and how long they have trained. */
const SAYS_WHO = /^(?:gain|lose|maintain|strength|size|endurance|experience|mylevel)$/;
