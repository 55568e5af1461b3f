import { type LocalizedText, remembered } from '@velmo/contracts';
import { isCareFirst } from '@velmo/training-engine';
import { clausesOf } from '../clauses';
import { mayBeUnwell } from '../danger/likeliest-danger';
import { usualExercisesIn } from '../exercise-nicknames';
import type { CoachLocalResult } from '../local-result';
import { anyOf } from '../phrases';
import { asksWhether, wantsAnswer } from '../questions';
import { foundAt, placeWith } from '../readers/app-places';
import { erases, erasesUnasked } from '../readers/erasing';
import { explained } from '../readers/questions';
import { COMES_BACK } from '../readers/today';
import { type Message, messageOf } from '../reading';
import { remembering } from '../remembering';
import { resultOf } from '../result-of';
import { hasOwnTime } from '../session-day';
import { SPLIT_WORDS } from '../style-words';
import { ASKS_WHY, isOfOthersOrPast } from '../telling';
import { minutesIn } from '../time-words';
import { isDeniedWish } from '../wishes/denied-wish';
import { likeliestWish, rankedWishes, type Scored } from '../wishes/likeliest-wish';
import { unusedBy } from './account';
import { CONTRARY } from './alike';
import { ASKS, LAUGHS } from './asks';
import { nearDayIn } from './day-ways';
import { type Details, detailsOf } from './details';
import {
  AS_EXAMPLES,
  COST_OF_UNASKED,
  COST_OF_UNUSED,
  LEAST_OFFERED,
  LIKE_EXAMPLES,
  NEAR_ENOUGH,
  PLAINLY_SAID,
  WORTH_OF_BACK,
} from './how-sure';
import { isOfSameTime } from './lent-time';
import { isOpposite } from './opposite';
import { OF_ONE_DAY, partsOf } from './parts';
import { takesOutWhatStays, WHICH_FOODS } from './still-eaten';
import { DISLIKES } from './subjects/exercises';
import { ONE_LENGTH } from './subjects/time';
import { takenBack } from './taken-back';
import { changesForGood, tellsOfWorkout, together } from './together';
import { tellsOfMeal } from './told-meal';
import { type Done, KEPT, wishAndPart } from './wish';
import { subjectOf, wishWith } from './wishes';

/** A wish that a message may speak of, with what would come of it; of several wishes each by itself. */
export type Option = {
  readonly id: string;
  readonly result: CoachLocalResult;
  readonly each?: readonly Option[];
};

export type Wished = Option & {
  readonly done: Done;
  readonly score: number;
  /** It is only told, or asked about: he never offers it unasked. */
  readonly isDoubtful: boolean;
  /** The answer to a question that may well be another one: it is only ever offered. */
  readonly isFar: boolean;
};

/** The wishes that a text may speak of and of which something comes, the likeliest first. */
export const wishesIn = (part: Message, whole = part): readonly Wished[] =>
  fitting(
    part,
    allWishesIn(part, whole).filter(({ isFar }) => !isFar),
  );

/** With the answers to what may have been asked, for who is asked what he means. */
export function offersIn(part: Message, whole = part): readonly Wished[] {
  const all = allWishesIn(part, whole);
  const [near, far] = [
    fitting(
      part,
      all.filter(({ isFar }) => !isFar),
    ),
    all.filter(({ isFar }) => isFar),
  ];
  const offers = [...near, ...far];
  // Who asks nothing wishes for a change rather than for an answer.
  return wantsAnswer(part.text) ? offers.sort((one, other) => other.score - one.score) : offers;
}

function fitting(part: Message, all: readonly Wished[]): readonly Wished[] {
  if (!wantsAnswer(part.text)) return all;
  // "I'm so sore, is that normal?" asks for no lighter workout.
  const asked = all.filter(({ done, score }) => isAnswer(done) || score >= PLAINLY_SAID);
  const [first] = asked;
  const isNear = first !== undefined && first.score >= (all[0]?.score ?? 0) - NEAR_ENOUGH;
  return isNear && !IS_PAGE.test(first.id) ? asked : all;
}
/** Whoever is sent to one has no answer yet. */
const IS_PAGE = /^(?:place:|whattoeat$|mealswap$|wrongset$)/;

export const isAnswer = (done: Done): boolean => done.kind === 'explain' && done !== KEPT;

const allWishesIn = remembered((part: Message, whole: Message): readonly Wished[] =>
  rankedWishes(part.text)
    .filter(({ score }) => score >= LEAST_OFFERED)
    .flatMap((scored) => {
      const wished = wishedAs(scored, part, whole);
      const isGuess = wished?.isDoubtful && wished.done.isGuess;
      const other = isGuess ? wishedAs({ ...scored, wish: CONTRARY + scored.wish }, part, whole) : undefined;
      return [wished, other].filter((one) => one !== undefined);
    })
    .sort((one, other) => other.score - one.score),
);

export function wishedAs({ wish: id, score }: Scored, part: Message, whole: Message): Wished | undefined {
  const done = ofItsDay(doneOf({ wish: id, score }, part, whole), part, whole);
  // "Why the same exercises every day? I'm bored" complains rather than asks: he may be meant to change it.
  const isComplaint = ASKS_WHY.test(part.text) && done && (changesForGood(done) || done.hints || done.swap);
  const [nearest] = rankedWishes(part.text);
  if (!done || (isComplaint && !(nearest?.wish === id && score >= AS_EXAMPLES && part.text === whole.text)))
    return undefined;
  const isPlain = score >= PLAINLY_SAID;
  const isUnsure =
    Boolean(isComplaint) ||
    asksWhether(part.text) ||
    (LAUGHS.test(whole.text) && !ASKS.test(part.text) && !wantsAnswer(part.text)) ||
    (!isPlain &&
      (done.isGuess === true ||
        wantsAnswer(part.text) ||
        isToldInQuestion(id, part, whole) ||
        isOnlyTold(id, part, whole)));
  // A full house or a bad night may come from others; what they eat, and when they train, is theirs.
  const isTold = wishWith(id)?.isTold === true && subjectOf(id) !== 'food' && id !== 'dayoff';
  const isOfOthers = !isTold && clausesOf(part.text).every(isOfOthersOrPast);
  const isDoubtful =
    (changesForGood(done) && (isUnsure || isOfOthers)) ||
    (done.hints !== undefined && (isOfOthers || QUOTES_HIM.test(part.text))) ||
    (erases(id) && score < PLAINLY_SAID);
  const result = resultOf(together([done], part), part);
  // Whoever asks it for a single exercise is told that it holds for all.
  const unused = isOfOne(id, part) ? 0 : Math.min(2, unusedBy(result, part));
  // What is in force may be taken back, and nothing else.
  const isBack = takenBack(id, part) !== undefined;
  const isUnasked =
    !wantsAnswer(part.text) &&
    ((id.startsWith('talk:ask:') && ASKS.test(part.text)) ||
      (id === 'nextworkout' && CANNOT_TRAIN.test(part.text)));
  const worth =
    score - COST_OF_UNUSED * unused - (isUnasked ? COST_OF_UNASKED : 0) + (isBack ? WORTH_OF_BACK : 0);
  const isFar = IS_QUESTION.test(id) && isHardlyAsked(id, score, part, whole);
  return result.kind === 'unknown' ? undefined : { id, score: worth, done, isDoubtful, isFar, result };
}

/** "Squats with 2 sets only": it names an exercise or a muscle, and the wish knows none. */
export function isOfOne(id: string, { text, muscles }: Message): boolean {
  const uses = wishWith(id)?.uses ?? [];
  return (
    subjectOf(id) === 'training' &&
    !SPLIT_WORDS.test(text) &&
    ((!uses.includes('exercises') && usualExercisesIn(text).length > 0) ||
      (!uses.includes('muscles') && muscles.length > 0))
  );
}

/** Whoever can't train on a day doesn't ask what is planned for it. */
const CANNOT_TRAIN =
  /(?<!\p{L})(?:can'?t|cannot|won'?t|(?:ما|مش|لا|مو) (?:[هح]?ا?قدر|استطيع|[هح]عرف)|لن)(?!\p{L})/u;

const IS_QUESTION = /^talk:ask:/;
/** An answer to what nobody asked is worse than none, most of all to who may be unwell. */
function isHardlyAsked(id: string, score: number, { text }: Message, whole: Message): boolean {
  if (score < AS_EXAMPLES && mayBeUnwell(whole.text)) return true;
  // "Do carbs at night make you fat?" asks for no fewer of them, however near that sounds.
  const question = asksWhether(text)
    ? rankedWishes(text).find(({ wish }) => IS_QUESTION.test(wish))
    : undefined;
  const likeliest = question ?? likeliestWish(text);
  return likeliest.score < LIKE_EXAMPLES && likeliest.wish !== id;
}

/** "Lighter today, and tomorrow longer" speaks of two workouts. */
const ofItsDay = (done: Done | undefined, { text, day }: Message, whole: Message): Done | undefined =>
  done && day !== null && text !== whole.text && tellsOfWorkout(done)
    ? { ...done, hints: { ...done.hints, sessionDay: day } }
    : done;

function doneOf({ wish: id, score }: Scored, part: Message, whole: Message): Done | undefined {
  if (id.startsWith(CONTRARY)) return doneWith(id, part, whole);
  // Goals of training have a page, the one of their weight another.
  if (id === 'place:goals' && WEIGHT_NAMED.test(part.text)) return doneWith('number:goal', part, whole);
  const wish = wishWith(id);
  if (!wish || isOpposite(id, part.text) || erasesUnasked(id, whole.text)) return undefined;
  if (OF_AN_EXERCISE.test(id) && COUNTS_SETS.test(part.text)) return undefined;
  // "I can't today or tomorrow, but Friday is free" is for once.
  if (id === 'weekdays' && CANNOT_TRAIN.test(whole.text) && nearDayIn(whole.text) !== undefined)
    return undefined;
  const back = takenBack(id, part);
  if (back) return back;
  if (isDeniedWish(id, part.text)) return wish.turnedDown?.(part, id) ?? KEPT;
  const details = detailsOf(part, whole);
  // "In no mood to cook today" asks for no free day, nor "faster meals" for faster progress.
  if (details.subject === 'food' && OF_WORKOUT.has(id) && score < PLAINLY_SAID) return undefined;
  // "Too many back exercises, take one out."
  if (subjectOf(id) === 'food' && detailsOf(whole).subject === 'training' && details.foods.length === 0)
    return undefined;
  // "Only 15 minutes to make lunch" shortens no workout, nor does "done in 25 minutes".
  if (OF_LENGTH.has(id) && WAS_DONE_IN.test(whole.text) && !ASKS.test(whole.text)) return undefined;
  if (OF_LENGTH.has(id) && MAKES_A_MEAL.test(part.text)) return undefined;
  const done =
    forToday(id, details, part) ??
    forSomeDays(id, details, part) ??
    forOneMeal(id, details, part, whole) ??
    wish.does(details, part, id) ??
    forMuscles(id, details, part);
  // Beside another wish nobody is asked how much was meant: the smallest change is made.
  const [least] = part.text === whole.text ? [] : (done?.choices ?? []);
  if (least) {
    const meant = wishAndPart(least.id);
    const said = partOf(whole, meant.part ?? part.text);
    return doneWith(meant.wish, said, said);
  }
  // A number alone answers a question, and asks for no page.
  if (!done || (done.place && !/\p{L}/u.test(part.text))) return undefined;
  // Who lost weight "and doesn't know why" needs no page of the app.
  const isAllergy = id === 'place:allergies' && done.asks?.nutrition !== undefined;
  const isOfMeal = [part, whole].some(({ text }) => tellsOfMeal(text)) && !ASKS.test(part.text);
  if (isOfMeal && subjectOf(id) === 'food') return undefined;
  const isAside =
    done !== KEPT &&
    !isAllergy &&
    !IS_QUESTION.test(id) &&
    (done.kind === 'explain' || subjectOf(id) === 'food');
  if (isAside && score < AS_EXAMPLES && mayBeUnwell(whole.text)) return undefined;
  if (OF_LENGTH.has(id) && changesForGood(done) && part.isOfMoved)
    return { kind: 'explain', lines: [ONE_LENGTH] };
  const isOfWeek = details.when === 'thisWeek' && typeof whole.span?.end !== 'number';
  const isForNow = details.when === 'today' || details.when === 'tomorrow' || isOfWeek;
  const isLasting = changesForGood(done) && !wish.isTold;
  // One word is too little for more than today, unless it counts, "وجبتين", or is "undo", "deload" or "vegetarian".
  const isEnough = whole.text.includes(' ') || COUNTS.test(whole.text) || ENOUGH_ALONE.test(id);
  if (isLasting && !isEnough) return undefined;
  if (takesOutWhatStays(done, part)) return WHICH_FOODS;
  const isUnclear = isForNow && isLasting && !wish.uses.includes('when');
  return isUnclear ? { ...done, isForOneDay: true } : done;
}

const WEIGHT_NAMED =
  /(?<!\p{L})(?:(?:target|goal) weight|weight (?:goal|target))(?!\p{L})[^\n]*\p{N}|(?:هدف (?:ال)?وزن|وزن\p{L}* (?:ال)?(?:هدف|مستهدف))[^\n]*\p{N}/u;

/** "One less set of squats" neither leaves them out nor loves them. */
const OF_AN_EXERCISE = /^(?:exclude|favourite|addexercise)$/;
export const COUNTS_SETS =
  /(?<!\p{L})(?:(?:less|fewer|more|extra|another|one|\p{N}+) (?:less |more |fewer |extra )?sets?|(?:drop|cut|add|remove|take) (?:off )?(?:an?|one|1) set)(?!\p{L})|مجموع(?:ه|ات|تين) (?:\p{L}+ )?(?:اقل|اك[تث]ر|زياده|واحده|كمان)(?!\p{L})/u;

const OF_LENGTH: ReadonlySet<string> = new Set(['length', 'long', 'longer', 'minutes', 'hurry', 'moretime']);
const WAS_DONE_IN =
  /(?<!\p{L})(?:خلصت|انهيت|كملت)(?!\p{L})[^\n،,.]*(?:في|ف|ب) ?\p{N}+ ?(?:دقي|دقا|min)|(?<!\p{L})(?:finished|done|did it|completed)(?!\p{L})[^\n,.]* in \p{N}+ ?(?:min|h)/u;
const MAKES_A_MEAL =
  /(?<!\p{L})(?:[اتني](?:فطر|تغدي|تعشي)|(?:[اتني]?عمل|[اتني]?حضر|make|prepare|cook)(?: \S+)? (?:ال)?(?:غدا|فطار|فطور|عشا|lunch|dinner|breakfast))(?!\p{L})/u;
const IS_IT =
  /(?<!\p{L})it(?!\p{L})|(?<!\p{L})[وف]?(?:خليه|خله|خليها|خلها|اجعله|اجعلها|قصره|قصرها|طوله|طولها)(?!\p{L})/u;
const MOVES_ONE =
  /(?<!\p{L})(?:move|shift|push|postpone|reschedule|switch) (?:\S+ ){0,3}(?:workout|session|training|day)(?!\p{L})|(?<!\p{L})[وف]?[اتن]?(?:نقل|ا?جل|رحل)\p{L}* (?:لي )?(?:ال)?(?:تمرين|تمرينه|حصه|تدريب)(?!\p{L})/u;

/** "It wants 12 reps, I can only do 8, do I go lighter?" asks for no 12. */
const isToldInQuestion = (id: string, part: Message, whole: Message): boolean =>
  part.text !== whole.text &&
  wantsAnswer(whole.text) &&
  !ASKS.test(part.text) &&
  wishWith(id)?.isTold !== true &&
  subjectOf(id) !== 'food';

/** What somebody else does, and what was, changes nothing. */
const isOnlyTold = (id: string, part: Message, whole: Message): boolean =>
  NAMES_WHY.test(part.text) ||
  QUOTES_HIM.test(part.text) ||
  (!wishWith(id)?.isTold && ![part, whole].every(({ wishes }) => /\p{L}/u.test(wishes)));

/** "47 degrees, and you tell me to walk 40 minutes?" */
const QUOTES_HIM =
  /(?<!\p{L})(?:you(?:'?re)? (?:tell(?:ing)?|want(?:ing)?|ask(?:ing)?) me(?: to)?|(?:انت |وانت )[بت]{1,2}?(?:قول|طلب)\p{L}*(?: لي| مني)?)(?!\p{L})[^،,.!?؟\n]*[?؟!]/u;

const ENOUGH_ALONE = /^(?:undo|lighterweek|vegetarian)$/;

const OF_WORKOUT: ReadonlySet<string> = new Set(
  'dayoff movetomorrow missed hurry tired energetic nomuscletoday muscletoday skipexercise fasterprogress'.split(
    ' ',
  ),
);

/** "Lighter today": how hard all workouts are stays, and so does the work for each muscle. */
function forToday(id: string, { when, change }: Details, part: Message): Done | undefined {
  const alone = OF_TODAY[id];
  const isAlone = when === undefined || (when === 'today' && id === 'lessmuscle');
  if (alone !== undefined && part.day === 'today' && isAlone)
    return wishWith(alone)?.does({ ...detailsOf(part), when: 'today' }, part, alone);
  // "More chest tomorrow", but "I want my chest to grow, starting today".
  if (/^grow(?!\w)/.test(id) && (when === 'today' || when === 'tomorrow') && !GETS_BIGGER.test(part.text))
    return wishWith('muscletoday')?.does(detailsOf(part), part, 'muscletoday');
  const usual = INTENSITY[id];
  const isOfDay = when === 'today' || when === 'tomorrow' || (when === undefined && part.day !== null);
  if (usual === undefined || !isOfDay || usualExercisesIn(part.text).length > 0) return undefined;
  if (id === 'allhard' && IS_OVER.test(part.text)) return undefined;
  const isLess = change === 'less' || (change === undefined && ASKS_LIGHT.test(part.text));
  const energy = isLess ? 'tired' : change === undefined ? usual : 'energetic';
  // There the stages decide, today as well.
  if (energy === 'energetic' && isCareFirst(part.profile)) return undefined;
  return wishWith(energy)?.does(detailsOf(part), part, energy);
}
const GETS_BIGGER = /(?<!\p{L})(?:bigger|grow|build)|كبر|ضخم|تضخيم|نمو|ابني/u;
/** "Today's workout was too hard" is about those to come. */
const IS_OVER = /(?<!\p{L})(?:was|كان|كانت)(?!\p{L})/u;
/** "A light workout?" complains of nothing easy. */
const ASKS_LIGHT =
  /(?<!\p{L})(?:light|lighter|easy|easier|gentle) (?:workout|session|training|one|day)|تمرين\p{L}* (?:خفيف|اخف|سهل)|(?<!\p{L})(?:خفيف|خفيفه|اخف) *[?؟]*$/u;
/** What is wished beside "today" is for today too. */
const OF_TODAY: Readonly<Record<string, string>> = {
  lessmuscle: 'nomuscletoday',
  exclude: 'exclude',
  length: 'minutes',
  longer: 'moretime',
};
const INTENSITY: Readonly<Record<string, 'tired' | 'energetic'>> = {
  hard: 'tired',
  allhard: 'tired',
  lightload: 'tired',
  lighterweek: 'tired',
  alleasy: 'energetic',
  heavyload: 'energetic',
};

/** "No legs until Monday" is for more than one workout. */
function forSomeDays(id: string, details: Details, part: Message): Done | undefined {
  const end = part.span?.end;
  const isForDays = (typeof end === 'number' && end > 1) || details.when === 'thisWeek';
  return id === 'nomuscletoday' && isForDays
    ? wishWith(LESS_OF_IT)?.does(details, part, LESS_OF_IT)
    : undefined;
}
const LESS_OF_IT = 'lessmuscle';

/** "Add something for my shoulders", or leg extensions, asks for more than one workout has. */
function forMuscles(id: string, details: Details, part: Message): Done | undefined {
  const isAsked = id === 'addexercise' && ASKS.test(part.text) && !wantsAnswer(part.text);
  const wished = usualExercisesIn(part.text).length > 0 ? 'favourite' : 'grow';
  if (!isAsked || (wished === 'grow' && part.muscles.length === 0)) return undefined;
  return wishWith(wished)?.does(details, part, wished);
}

/** "A cheap lunch with protein" asks for something to eat; how all meals are stays. */
function forOneMeal(id: string, details: Details, part: Message, whole: Message): Done | undefined {
  if (OF_ONE_FOOD.test(id) && SWAPS_MEAL.test(whole.text) && !hasOwnTime(part.text))
    return wishWith(SWAP_IT)?.does(details, part, SWAP_IT);
  if (
    (id === 'carbs' || id === WHAT_TO_EAT) &&
    NARROWS_MEAL.test(whole.text) &&
    ASKS_FOR_MEAL.test(whole.text)
  ) {
    const { hasMealPlan, proteinFoods } = part.context;
    const place = placeWith('foodPlan');
    // There is nothing to swap yet.
    const foods = hasMealPlan?.() === false ? proteinFoods?.() : undefined;
    if (foods) return explained(foods);
    if (place) return foundAt(place, SWAP_ONE);
  }
  const isOne = OF_ALL_MEALS.test(id) && details.when !== 'always' && ASKS_FOR_MEAL.test(whole.text);
  return isOne ? wishWith(WHAT_TO_EAT)?.does(details, part, WHAT_TO_EAT) : undefined;
}
const WHAT_TO_EAT = 'whattoeat';
/** "I want a dinner without carbs", but not "without getting fat". */
const NARROWS_MEAL =
  /(?<!\p{L})(?:without|with no|no|من غير|بدون|بلا|بلاش) (?!ما(?!\p{L})|\p{L}+ing(?!\p{L}))(?:any |اي )?\p{L}+/u;
const SWAP_ONE: LocalizedText = {
  ar: 'مش هقدر أظبط ده لوجبة واحدة. بدّلها بواحدة تناسبك من خطة وجباتك: {path}.',
  en: "I can't set that for a single meal. In your meal plan, you can swap the meal for one that suits you: {path}.",
};
/** "Swap dinner, I don't feel like fish": they eat it on other days. */
const SWAP_IT = 'mealswap';
const OF_ONE_FOOD = /^(?:avoidfood|wantfood)$/;
const SWAPS_MEAL =
  /(?<!\p{L})(?:swap|change|replace|switch|[اتن]?(?:غير|بدل)(?:ي|لي|يلي|لنا)?) (?:(?:my|the|today'?s|tonight'?s) )*(?:dinner|lunch|breakfast|supper|snack|meal|(?:ال)?(?:غدا|غداء|عشا|عشاء|فطار|فطور|سحور|سناك|وجبه))(?!\p{L})/u;
const OF_ALL_MEALS =
  /^(?:quickfood|cheapfood|protein|kitchen|carbs|diet|mealsize|morefoodvariety|usualcooking|hungry|avoidfood|wantfood)$/;
export const ASKS_FOR_MEAL = anyOf(
  // "A light dinner tonight, no cooking."
  /(?<!\p{L})(?:breakfast|lunch|dinner|supper|snack) (?:\p{L}+ )?(?:tonight|today)(?!\p{L})|(?<!\p{L})(?:غداء?|عشاء?|فطار|فطور|سحور|سناك) (?:\p{L}+ )?(?:(?:ال|ا)?نهارد[هاي]|اليوم|الليله)(?!\p{L})/u,
  /(?<!\p{L})(?:what|something|anything) (?:\p{L}+ ){0,5}?for (?:lunch|dinner|breakfast|supper)(?!\p{L})|(?<!\p{L})(?:اكل|اتغدي|اتعشي|افطر) (?:ايه|وش|شو|ايش)(?!\p{L})/u,
  /(?<!\p{L})(?:suggest|recommend|give me|gimme|want|need|fancy|looking for|any)(?: \p{L}+){0,5}? (?:lunch|dinner|breakfast|snack|meal|dish|recipe|something to eat)(?!s|\p{L}| plan)|(?<!\p{L})(?:lunch|dinner|breakfast|snack|meal) ideas?(?!\p{L})|(?<!\p{L})(?:lunch|dinner|breakfast|snack|meal)(?!s?\p{L})[^\n]*(?<!\p{L})(?:any ideas?|anything|something)[\s.!?]*$/u,
  /(?<!\p{L})(?:عا[يو]زه?|محتاجه?|نفسي في|ا?ب[يغ][يا]?|بدي|ودي|اريد|اود|[اد]{0,2}ديني|ا?عطني|اعطيني|هات\p{L}*|اقترح\p{L}*|قولي|قول لي|فكره|وصفه)(?: \p{L}+){0,2}? (?:غداء?ا?|عشاء?ا?|فطار|فطورا?|سحور|وجبه|سناك|اكله|طبخه)(?!\p{L})/u,
  /(?<!\p{L})(?:شي|حاجه|شيء|شييا)(?: \p{L}+){0,3}? (?:لل?)(?:غداء?|عشاء?|فطار|فطور|سحور)(?!\p{L})/u,
);

const NAMES_WHY = /(?<!\p{L})(?:why|how come|ليه|ليش|لماذا|لم|علاش)(?!\p{L})/u;

/** "Move it to tomorrow, and make it lighter": the other parts speak of tomorrow. */
export const onceMoved = (message: Message): Message =>
  partsOf(message.text).some(({ text }) => likeliestWish(text).wish === 'movetomorrow')
    ? { ...message, day: 'tomorrow' }
    : message;

/** A part of a message is about the day, and for the time, that another part names. */
export const partOf = (whole: Message, text: string): Message =>
  text === whole.text ? whole : partsIn(whole)(text);

/** Many ask for the same part. */
const partsIn = remembered((whole: Message) => remembering((text) => partIn(whole, text)));

function partIn(whole: Message, text: string): Message {
  const { profile, context, day, span } = whole;
  const part = messageOf(text, profile, context);
  const { wish } = likeliestWish(text);
  const isBesideToday =
    (mayBeForToday(text) && part.span === undefined && tellsOfToday(whole.text)) ||
    (wish === 'minutes' && sparesToday(whole.text)) ||
    (/^grow(?!\w)/.test(wish) && !TO_GROW.test(text) && tellsOfToday(whole.text)) ||
    ((wish === 'length' || wish === 'minutes') &&
      span === undefined &&
      isBareTime(text) &&
      (tellsOfKit(whole.text) || leavesOutToday(whole.text)));
  const isLent = (day !== null || span !== undefined) && isOfSameTime(whole, text);
  return {
    ...part,
    // "40 minutes today, and no squats for two weeks."
    day: part.day ?? (isLent && part.span === undefined ? day : null) ?? (isBesideToday ? 'today' : null),
    span: part.span ?? (isLent ? span : undefined),
    isOfMoved: whole.isOfMoved === true || (IS_IT.test(text) && MOVES_ONE.test(whole.text)),
    isOfReturned: whole.isOfReturned === true || COMES_BACK.test(whole.text),
  };
}
/** "Only 20 minutes, and no legs", "slept badly, take it easy on me": how somebody is holds for one workout, as time does. */
const tellsOfToday = (text: string): boolean =>
  partsOf(text).some((part) => OF_ONE_DAY.test(likeliestWish(part.text).wish)) || leavesOutToday(text);
/** "30 minutes and no squats", but neither "40-minute workouts" nor "3 days a week, 40 minutes and no squats". */
function leavesOutToday(text: string): boolean {
  const parts = partsOf(text).map((part) => part.text);
  return parts.length === 2 && parts.some(isOnlyTime) && parts.some(mayBeForToday);
}
const isOnlyTime = (text: string): boolean => isBareTime(text) && !OF_ALL_WORKOUTS.test(text);
const OF_ALL_WORKOUTS = /workout|session|each|every|تمرين|تمارين|حصه|كل/;
/** "Half an hour, and I want to do chest" speaks of today, where "bigger arms" takes weeks. */
const TO_GROW =
  /(?<!\p{L})(?:bigger|grow|build|focus|more|extra|priorit\p{L}*|weak|small|lag\p{L}*)(?!\p{L})|كبر|ركز|تركيز|اك[تث]ر|زود|زيد|ضخم|تضخيم|ضعيف|صغير|نمو|ابني/u;
/** "Half an hour, and I've only a kettlebell." */
const tellsOfKit = (text: string): boolean =>
  partsOf(text).some((part) => /^(?:only|no)kit$/.test(likeliestWish(part.text).wish));
const isBareTime = (text: string): boolean =>
  text.split(' ').length <= LONGEST_TIME && minutesIn(text) !== undefined;
const LONGEST_TIME = 3;
/** "15 minutes and no arms": one workout spares a muscle. */
const sparesToday = (text: string): boolean =>
  partsOf(text).some((part) => part.text !== text && likeliestWish(part.text).wish === 'nomuscletoday');
const BESIDE_TODAY = /^(?:nomuscletoday|allhard|exclude|skipexercise)$/;
/** "No squats" is for today beside "I'm tired", unlike "I hate squats" and "never squats again". */
export const mayBeForToday = (text: string): boolean =>
  BESIDE_TODAY.test(likeliestWish(text).wish) && !hasOwnTime(text) && !DISLIKES.test(text);

/** What comes of a wish that is known by its id. */
export function doneWith(id: string, part: Message, whole: Message): Done | undefined {
  const [meant = '', refused] = id.split(CONTRARY);
  if (refused !== undefined) return wishWith(refused)?.turnedDown?.(part, refused);
  return wishWith(meant)?.does(detailsOf(part, whole), part, meant);
}

const COUNTS = /^(?:وجبتين|يومين|مرتين)$/;
