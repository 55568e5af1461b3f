import {
  allergensNamed,
  dislikedIn,
  interpretAvoided,
  isChurchFast,
  shortagesIn,
  statedAllergies,
} from '@velmo/nutrition';
import { asReading, formulaOf } from '../actions/food-requests';
import type { Reading } from '../actions/reading';
import { clauseSpans, leftOver } from '../clauses';
import type { Message } from '../reading';
import { sessionDayIn } from '../session-day';
import { isOfOthersOrPast } from '../telling';
import { asksAnything } from './asks';
import { directions } from './directions';
import { knownFoodsIn } from './foods';
import { leavesIt } from './parts';
import { takesOutWhatStays } from './still-eaten';
import {
  bothOf,
  EATEN,
  type Eater,
  HAS_NO_ALLERGY,
  LESS_OF_IT,
  moreOften,
  NO_LAHMA,
  ofFoods,
  withoutAllowed,
  withWarningSigns,
} from './subjects/food';
import type { Done } from './wish';

/**
 * What a message says that the user is allergic to, and what else it says. All of it is read at once: cut into its wishes,
 * "allergic to milk and eggs" would leave the eggs on the plate.
 */
export function allergiesTold(message: Message): { done: Done; rest: string } | undefined {
  const { text: said, context } = message;
  const text = withoutAllowed(said);
  const { allergens, foods, beside } = statedAllergies(text);
  const nutrition = context.actionState?.().nutrition;
  if (!nutrition?.prefs) return undefined;
  if ((allergens.length === 0 && foods.length === 0) || IS_ALLERGIC.test(text))
    return refusalsTold(message, nutrition as Eater);
  // Who has just eaten it needs more than a setting.
  if (HAS_NO_ALLERGY.test(text) || EATEN.test(beside)) return undefined;
  const isOwn = clauseSpans(text).some(
    (clause) => statedAllergies(clause.text).named !== '' && !isOfOthersOrPast(clause.text),
  );
  const asks = isOwn ? asReading(interpretAvoided(text, nutrition.prefs, formulaOf(nutrition))) : undefined;
  return asks && { done: withWarningSigns({ asks }, text), rest: statedAllergies(said).beside };
}

/** "No eggs left" is for the shopping list: the plan keeps them, and has no more of them. */
export function lacksFood(text: string): boolean {
  const lacking = shortagesIn(text);
  const rest = text.replace(lacking, '').split(/[^\p{L}]+/u);
  return (
    rest.filter(Boolean).length <= MOST_BESIDE && knownFoodsIn(lacking).length > 0 && !asksAnything(text)
  );
}
const MOST_BESIDE = 2;

/** The same of what is to be left out for any other reason: "eggs and fish make me sick", "leave out eggs". */
function refusalsTold(message: Message, eater: Eater): { done: Done; rest: string } | undefined {
  const text = message.text.replace(BEGINS_ANEW, ', ');
  const isFood = (food: string) => knownFoodsIn(food).length > 0 || allergensNamed(food).length > 0;
  const isRefused = dislikedIn(text).some(isFood) || IS_ALLERGIC.test(text) || isChurchFast(text);
  if (!isRefused || NO_LAHMA.test(text)) return undefined;
  if (EATEN.test(text) || LESS_OF_IT.test(text)) return undefined;
  const asks = plateFor(text, eater);
  const clauses = clauseSpans(text);
  // Without a clause that names some of it, less would be left out.
  const all = JSON.stringify(asks);
  const told = clauses.filter(
    (clause) =>
      JSON.stringify(
        plateFor(
          leftOver(text, clauses, (each) => each === clause),
          eater,
        ),
      ) !== all,
  );
  const isOwn = told.every((clause) => !isOfOthersOrPast(clause.text) && !asksOfFood(clause.text));
  // "No fish today" holds for a day; "I don't eat fish, what can I cook today?" for good.
  const isOfOneDay = (told.length > 0 ? told : clauses).some((clause) => sessionDayIn(clause.text) !== null);
  // "No bread, no wait, leave it", "how many calories in falafel with tahini and without fries".
  const isOfOther = clauses.some((clause) => leavesIt(clause.text)) || ONLY_DESCRIBES.test(text);
  if (!asks || !isOwn || isOfOneDay || isOfOther || takesOutWhatStays({ asks }, message)) return undefined;
  const refused = told.flatMap((clause) => allergensNamed(clause.text));
  /** "There's fish in my plan, and I don't eat fish." */
  const isOfRefused = (said: string) => {
    const named = allergensNamed(said);
    return named.length > 0 && named.every((one) => refused.includes(one)) && !asksOfFood(said);
  };
  const rest = leftOver(text, clauses, (clause) => told.includes(clause) || isOfRefused(clause.text));
  return { done: withWarningSigns({ asks }, text), rest };
}

/** What is to stay off the plate, with the diet that is told beside it, and the foods that are wanted instead. */
function plateFor(text: string, eater: Eater): Reading | undefined {
  const { prefs, ...nutrition } = eater;
  const whole = ofFoods(text, eater);
  const isOfDiet = whole?.nutrition?.some((change) => 'value' in change && 'diet' in change.value);
  const avoided = isOfDiet ? whole : asReading(interpretAvoided(text, prefs, formulaOf(nutrition)));
  const out = dislikedIn(text).join(' ');
  const { wanted } = directions(withoutAllowed(text), 'unwanted', knownFoodsIn);
  const others = wanted.filter((food) => !out.includes(food));
  return avoided && bothOf(avoided, moreOften(others, eater));
}

/** "No eggs or milk and make my workouts shorter", "مباكلش بيض افطر ايه": where no mark parts them. */
const BEGINS_ANEW =
  / (?:and (?=(?:make|set|move|remind|give|add|put|shorten|change|my)(?!\p{L}))|و(?=(?:خلي|خل|اعمل|زود|غير|ضيف|حط|قلل|ذكرني|فكرني|انقل|عا[يو]ز)\p{L}*)|(?=(?:ا?كل|اشرب|افطر|اتغدي|اتعشي) (?:ايه|ايش|وش|شو)|(?:وش|ايش|شو|ماذا) (?:ا?كل|اشرب|افطر|اتغدي|اتعشي)|what (?:can|could|do|should) i|i (?:don'?t|can'?t) (?:eat|drink)))/gu;

/** "There's fish in my plan, I'm allergic." */
const IS_ALLERGIC =
  /(?<!\p{L})(?:i'?m|i am) (?:(?:very|really|so|badly|severely) )?allergic(?= *(?:$|[,.!]|and))|(?<!\p{L})عندي حساسيه(?: من(?:ه|ها|هم))?(?= *(?:$|[،,.!]))/u;

const asksOfFood = (text: string): boolean => ASKS_OF_FOOD.test(text) && !ASKS_FOR_IT.test(text);
/** "Could you leave out eggs?", "could my meals be without them?" */
const ASKS_FOR_IT =
  /^(?:(?:can|could|would|will) (?:you|my (?:food|meals?|plan))(?!\p{L})|(?:ممكن|تقدري?) ت)/u;
/** "Can I have eggs if I can't have milk?", "if I stop eating meat, will I lose muscle?" */
const ASKS_OF_FOOD =
  /[?؟]|^(?:can(?!')|could|may|should|is|are|do(?!n)|does|what|where|which|how|why|if(?! possible)|لو(?! (?:سمحت|ممكن))|اذا|هل|هو|هي)(?!\p{L})|(?<!\p{L})(?:ايه|ايش|وش|شو|منين|وين|ازاي|كيف|ليه|ليش)(?!\p{L})/u;
/** "A sandwich without fries." */
const ONLY_DESCRIBES =
  /^(?:how|what|is|are|كم|كام|هل)(?!\p{L}).*(?<!\p{L})و?(?:without|no|بدون|من غير|بلا)(?!\p{L})/u;
