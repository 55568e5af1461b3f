import type { CoachAction, LocalizedText } from '@velmo/contracts';
import { parsePantryTextLocal, statedAllergies } from '@velmo/nutrition';
import { mentionsCareTopic } from '@velmo/training-engine';
import type { AppState } from '../../../state/app-state';
import type { CoachTone } from '../../basics/mascot-moods';
import type { AppLink } from '../../basics/navigation/paths';
import { isPhysiqueRequest } from '../../progress/physique/is-physique-request';
import { physiqueMemoryLine } from '../../progress/physique/physique-memory';
import { changeOf } from '../actions/coach-changes';
import { filledText } from '../lines/filled-text';
import { notificationPrefsOf } from '../notices/notice-prefs';
import { TO_MEAL_PLAN } from './actions/food-requests';
import { FOOD_SWAP } from './actions/food-words';
import { FOR_EACH_WEEK } from './actions/wished-week';
import { tellsOfInjury } from './body-words';
import { onClosedGym } from './closed-gym';
import { tellsOfIllness } from './danger/illness';
import { daysOff, IS_TO_REST } from './days-off';
import { withAllergiesTold } from './figures/allergies-told';
import { figureInWords } from './figures/figure-in-words';
import {
  asPregnant,
  foodForKidneys,
  foodInPregnancy,
  foodWhenIll,
  goodOfFood,
  insteadOfFood,
  rawFood,
} from './figures/food-advice';
import { ateAllergen, foodADay, foodAsked, foodNotEaten, foodsCompared } from './figures/food-facts';
import { fiberEaten } from './figures/food-figures';
import { foodJudged, foodThatHarms, foodWithGluten } from './figures/food-judged';
import { lighterWeekAsked } from './figures/lighter-week-asked';
import { maxOfSet } from './figures/max-of-set';
import { foodsWithNutrient, supplementsForVegan } from './figures/nutrient-foods';
import { plannedLoadAsked } from './figures/plan-figures';
import { mealAfter } from './figures/used-up';
import { asksWhenWeighed } from './figures/when-weighed';
import { foldMessage, foldSurely } from './fold-message';
import { beginsLine, endLine } from './for-some-time';
import { ofFreeDays, timeOffIn } from './heard/asked';
import { ASKS, asksForNothing, LAUGHS, soundsLikeTalk, soundsLikeWish } from './heard/asks';
import { LEAST_SAID } from './heard/how-sure';
import { ownWordsIn } from './heard/own-words';
import { withoutSaidAround } from './heard/said-around';
import { setByHand } from './heard/set-by-hand';
import { unkept } from './heard/unkept';
import { ON_ITS_OWN_DAY } from './heard/when-meant';
import { wishAndPart } from './heard/wish';
import { howSurely, interpretCoachLocal, unhandledParts } from './interpret-coach-local';
import { localContext } from './local-context';
import { type CoachLocalContext, type CoachLocalResult, isOfPain, type MeantWish } from './local-result';
import { moveOrRest } from './move-or-rest';
import { isNutritionRequest } from './nutrition-words';
import { withoutOrNot } from './or-not';
import { painIn } from './pain-words';
import { anyOf } from './phrases';
import { isQuestion } from './questions';
import { MAY_BE_UNWELL } from './readers/diary-words';
import { isEmergency } from './readers/emergency';
import { askedInDoubt, helpAfterYes, IS_ANYONE_UNWELL, NO_DANGER } from './readers/in-doubt';
import { isLow } from './readers/medical';
import { sorrowIn } from './readers/sorrow';
import { messageOf } from './reading';
import { tellsOfAllergy } from './result-of';
import { type CoachReview, isOpen, NO_REVIEW } from './review';
import { answerToTalk, smallTalkIn } from './small-talk';
import { ASKS_WHY } from './telling';
import { todayHints } from './today-hints';
import { answerToPregnancy } from './told-pregnancy';
import { leavesRoomForWishes } from './ways/dangers';
import {
  AS_HEARD,
  choiceOfHeard,
  choicesBeside,
  choicesFor,
  choicesInstead,
  choicesLeft,
  choicesOfGuess,
} from './which-is-meant';
import { rankedWishes } from './wishes/likeliest-wish';
import { asksWhatToCook, isTalk } from './wishes/meaning';

/** What the coach says to a message, and what he lays before the user. */
export type CoachAnswer = {
  readonly reply: LocalizedText;
  readonly tone: CoachTone;
  readonly review: CoachReview;
};

export type Question = {
  readonly message: string;
  readonly now: string;
  /** The exercise that the talk was opened from. */
  readonly currentExerciseId?: string | undefined;
  /** What the user has written before; the last is empty where the talk has just been opened. */
  readonly earlier?: readonly string[];
  /** What the user has picked when he was asked which wish was meant. */
  readonly meant?: string | undefined;
  /** What stood in the answer before that has been agreed to. */
  readonly isAgreed?: boolean;
  /** The phone has said what it can: the rest is for the AI. */
  readonly forCloud: boolean;
};

/** What is picked where a change is offered for every week. */
const THIS_WEEK: MeantWish = { id: 'this-week', name: { ar: 'الأسبوع ده بس', en: 'This week only' } };

/** What the phone can answer by itself; undefined when only the AI may know. */
export function answerOnPhone(state: AppState, question: Question): CoachAnswer | undefined {
  const said = answerTo(state, question);
  // Whoever has said that nobody is in danger is spoken to like everybody else.
  const isCalm = question.meant === NO_DANGER && said?.tone === 'safety' && !said.review.isEmergency;
  return isCalm ? { ...said, tone: 'ok' } : said;
}

function answerTo(state: AppState, asked: Question): CoachAnswer | undefined {
  if (asked.meant === THIS_WEEK.id) {
    const { ar, en } = THIS_WEEK.name;
    const span = /\p{Script=Arabic}/u.test(asked.message) ? ar : en;
    return answerOnPhone(state, { ...asked, message: `${asked.message} ${span}`, meant: undefined });
  }
  const question = {
    ...asked,
    message: withoutSaidAround(ownWordsIn(withoutOrNot(asked.message))),
    // Whoever is in no danger is answered as if he hadn't been asked.
    meant: asked.meant === NO_DANGER ? undefined : asked.meant,
  };
  const { now, forCloud } = question;
  const help = asked.meant === undefined ? undefined : helpAfterYes(asked.meant, question.message);
  if (help) return answer(paragraphs(...help.lines), { isEmergency: help.isEmergency }, 'safety');
  const picked = question.meant === AS_HEARD ? undefined : question.meant;
  const context = {
    ...localContext(state, now, question.currentExerciseId, question.earlier, question.message),
    meant: picked,
    isAgreed: question.isAgreed,
  };
  const message = forCloud || question.meant ? question.message : withWhatWasAsked(question, state, context);
  // Whoever is in danger doesn't wait for an AI.
  const isForCloud = forCloud && !isEmergency(foldSurely(message));
  const read = isForCloud ? undefined : interpretCoachLocal(message, state.profile, context);
  const isAnswerable = read && read.kind !== 'safety' && !asked.meant;
  const doubt = isAnswerable
    ? (askedInDoubt(message) ?? (ateAllergen(state, message, now) ? IS_ANYONE_UNWELL : undefined))
    : undefined;
  if (doubt) return answer(doubt.question, { choices: doubt.choices }, 'info');
  const ofClosedGym = isAnswerable && onClosedGym(foldMessage(message), state.profile.scheduledWeekdays);
  if (ofClosedGym) return answer(ofClosedGym);
  // Nothing that is asked beside it hides what somebody is allergic to.
  if (isAnswerable && tellsOfAllergy(read)) {
    const folded = foldMessage(message);
    const { beside } = statedAllergies(folded);
    const eater = withAllergiesTold(state, folded);
    const ofFood = isQuestion(beside)
      ? (foodNotEaten(eater, beside, now) ?? foodAdvice(eater, beside, now, false)?.reply)
      : undefined;
    if (!ofFood) return answerOf(read, message, state, context);
    const told = folded.replace(beside, '');
    const said = answerOf(interpretCoachLocal(told, state.profile, context), told, state, context);
    return { ...said, reply: paragraphs(ofFood, said.reply) };
  }
  const ofSoreJoint = isAnswerable && moveOrRest(state, foldMessage(message), now);
  if (ofSoreJoint) return answer(ofSoreJoint, { place: '/care' });
  const ofPlan =
    isAnswerable && !read.safetyFlags.some(isOfPain)
      ? planAsked(state, foldMessage(message), now)
      : undefined;
  if (ofPlan) return ofPlan;
  // A named food goes before what is said of every pregnancy.
  const ofFoodNamed =
    read && !asked.meant && !isEmergency(foldSurely(message))
      ? foodAdvice(state, message, now, read.kind === 'safety')
      : undefined;
  if (ofFoodNamed) return ofFoodNamed;
  const isDoubtful = read && !question.meant && read.kind !== 'unknown';
  const choices = isDoubtful ? choicesFor({ message, state, context }, read) : [];
  // "How many cups of karak a day?" sounds like coffee, water and sugar.
  const isOnlyAsked = read?.kind === 'explain' || read?.kind === 'unknown';
  const folded = foldMessage(message);
  const ofBarred =
    isOnlyAsked && !MAY_BE_UNWELL.test(folded)
      ? (foodThatHarms(state, folded, now) ?? foodNotEaten(state, folded, now))
      : undefined;
  if (ofBarred) return answer(ofBarred, { place: '/food' });
  if (isOnlyAsked && !asked.meant) {
    const ofSet = maxOfSet(folded, state.unit);
    if (ofSet) return answer(ofSet);
    const ofWeight = asksWhenWeighed(state, folded)
      ? figureInWords(state, { kind: 'weightGoal' }, folded, now)
      : undefined;
    if (ofWeight) return answer(ofWeight, { place: '/weight' });
    const ofFoods =
      foodADay(state, folded, now) ??
      foodsCompared(state, folded, now) ??
      (MAY_BE_UNWELL.test(folded) ? undefined : foodJudged(state, foldMessage(asked.message), now));
    if (ofFoods) return answer(ofFoods, { place: '/food' });
  }
  const ofFoodCounted = () =>
    HOW_MANY_OF_IT.test(foldMessage(message)) ? foodAsksAbout(message, state, now) : undefined;
  const counted = choices.length > 0 ? ofFoodCounted() : undefined;
  if (counted) return counted;
  if (choices.length > 0) {
    const { line, place = null } = setByHand(messageOf(message, state.profile, context));
    return nearestOf(choices, state, question) ?? answer(paragraphs(WHICH, line), { choices, place }, 'info');
  }
  const within =
    read && isDoubtful && read.kind !== 'safety'
      ? unkept(read, message, messageOf(message, state.profile, context))
      : undefined;
  if (read && within && within.beside === undefined) {
    const swap = within.isOffered ? (read.swap ?? null) : null;
    const asHeard = within.isOffered && !swap ? choiceOfHeard(read, context) : [];
    const reply = paragraphs(within.line, asHeard.length > 0 || swap ? ANYWAY : undefined);
    return answer(reply, { place: within.place ?? null, choices: asHeard, swap }, 'info');
  }
  const sureness =
    read && isDoubtful && read.kind !== 'safety' ? howSurely(message, state.profile, context) : undefined;
  if (read && sureness && sureness.is !== 'sure') {
    const { heard = AS_HEARD } = sureness;
    const choices = choicesOfGuess(read, { message, state, context }, heard);
    const isGuess = sureness.is === 'guess' && choices.length > 0;
    if (isGuess) {
      const which = choices.length > 1 ? WHICH : THESE;
      return (
        ofFoodCounted() ??
        nearestOf(choices, state, question) ??
        answer(which, { choices, unhandled: [message] }, 'info')
      );
    }
    const asHeard = choices.find(({ id }) => id === heard);
    const said = asHeard && answerOf(read, message, state, context, within?.beside);
    if (said) return onlyNearest(said, asHeard, choices, message);
  }
  // "What's for dinner? I have eggs and spinach."
  const isOfKitchen = read?.kind === 'explain' && KITCHEN.has(read.place) && !question.meant;
  const cooked = isOfKitchen && asksWhatToCook(foldMessage(message)) ? foodAnswer(message) : undefined;
  if (cooked?.review.pantryText) return cooked;
  if (read && read.kind !== 'unknown') return answerOf(read, message, state, context, within?.beside);
  // Photos of one's body are looked at on a screen of their own, never from here.
  if (isPhysiqueRequest(message)) return physiqueAnswer(state, now);
  if (forCloud) return undefined;
  // "Hello coach, I'm retired and want to get my fitness back" greets, and asks for more than a greeting.
  const isMore = folded.split(' ').length > LONGEST_GREETING && ASKS.test(folded);
  const talk = isMore ? undefined : answerToTalk(folded);
  if (talk) return answer(talk);
  const ofFoodAsked = foodAsksAbout(message, state, now);
  if (ofFoodAsked) return ofFoodAsked;
  if (isTalk(folded) || isJoke(folded) || soundsLikeTalk(folded)) return undefined;
  const ofFood = foodAnswer(message);
  // The page of the meal plan knows fewer words than he does.
  const isWish = ofFood && (ofFood.review.mealPlanText || isLikelyWish(foldMessage(message)));
  const meant = isWish ? choicesFor({ message, state, context }) : [];
  if (!ofFood || meant.length === 0) return ofFood;
  const nearest = nearestOf(meant, state, question);
  return nearest ?? answer(WHICH, { ...ofFood.review, choices: meant }, 'info');
}

/** For who says that the phone's answer missed the point: what else he may have meant. */
export function answerInstead(state: AppState, question: Question): CoachAnswer | undefined {
  const { message, now, currentExerciseId, earlier } = question;
  const context = localContext(state, now, currentExerciseId, earlier);
  const missed = interpretCoachLocal(message, state.profile, context);
  const choices = choicesInstead({ message, state, context }, missed, LEAST_SAID);
  return choices.length > 0 ? answer(WHICH, { choices, unhandled: [message] }, 'info') : undefined;
}

/** Whether a lighter week is due, and why a load was planned. */
function planAsked(state: AppState, folded: string, now: string): CoachAnswer | undefined {
  const lighter = lighterWeekAsked(state, folded, now);
  if (lighter) return answer(lighter.line, { engine: lighter.engine });
  const load = plannedLoadAsked(state, folded, now);
  return load && answer(load);
}

function foodAdvice(
  kept: AppState,
  message: string,
  now: string,
  isOfHealth: boolean,
): CoachAnswer | undefined {
  const folded = foldMessage(message);
  const state = withAllergiesTold(kept, folded);
  const ofKidneys = foodForKidneys(folded);
  if (ofKidneys) return answer(ofKidneys, { place: '/food' });
  const ofPregnancy = foodInPregnancy(state, folded, now);
  if (ofPregnancy) {
    const told = answerToPregnancy(folded, state);
    return answer(paragraphs(ofPregnancy, told?.place ? told.line : undefined), {
      place: told?.place ?? '/food',
    });
  }
  const whenIll = foodWhenIll(state, folded, now) ?? foodWithGluten(folded);
  if (whenIll) return answer(whenIll, { place: '/food' });
  // An allergy that is told has to be kept, whatever is asked beside it.
  if (statedAllergies(folded).named) return undefined;
  const eater = asPregnant(state, folded) ?? (isOfHealth ? undefined : state);
  const ofNutrient = eater && foodsWithNutrient(eater, folded, now);
  if (ofNutrient) return answer(ofNutrient, { place: '/nutrition-micros' });
  const said = isOfHealth
    ? undefined
    : (fiberEaten(state, folded, now) ??
      supplementsForVegan(state, folded, now) ??
      rawFood(folded) ??
      mealAfter(state, folded, now) ??
      goodOfFood(state, folded, now) ??
      insteadOfFood(state, folded, now));
  return said && answer(said, { place: '/food' });
}

const KITCHEN: ReadonlySet<AppLink | undefined> = new Set(['/pantry', '/nutrition-plan']);

/** "The dog ate my chicken, lol." */
const isJoke = (folded: string): boolean => LAUGHS.test(folded) && asksForNothing(folded);

/** "I don't like milk or yoghurt" lists no kitchen. */
const isLikelyWish = (folded: string): boolean => !asksWhatToCook(folded) && soundsLikeWish(folded);

const LONGEST_ANSWER = 4;

/** "Which exercise?" "Squats": a short answer belongs to the message that the coach asked about. */
function withWhatWasAsked(
  { message, earlier = [] }: Question,
  { profile }: AppState,
  context: CoachLocalContext,
): string {
  const before = earlier.at(-1);
  const isShort = message.trim().split(/\s+/).length <= LONGEST_ANSWER;
  if (!before || !isShort || smallTalkIn(foldMessage(message))) return message;
  const kindOf = (text: string) => interpretCoachLocal(text, profile, context).kind;
  if (!['unknown', 'clarify'].includes(kindOf(message)) || kindOf(before) !== 'clarify') return message;
  const whole = `${before} ${message}`;
  return ['proposal', 'session'].includes(kindOf(whole)) ? whole : message;
}

/** Wider shoulders are no complaint about one's shoulders, and whoever is back has none about the back. */
export function mayNeedCare(message: string): boolean {
  if (!mentionsCareTopic(message)) return false;
  const folded = foldMessage(message);
  return (
    painIn(folded) !== null || tellsOfInjury(folded) || tellsOfIllness(folded) || STIFF_OR_BENT.test(folded)
  );
}

const STIFF_OR_BENT = anyOf(
  /posture|hunch|slouch|rounded|forward head|stiff|(?:is|are|feels?|gets?) (?:so |too |very |really )?tight/,
  /انحناء|محني|منحني|تقوس|القوام|متيبس|متخشب|مشدود|ناشف/,
);

const answer = (
  reply: LocalizedText,
  review: Partial<CoachReview> = {},
  tone: CoachTone = 'ok',
): CoachAnswer => ({ reply, tone, review: { ...NO_REVIEW, ...review } });

function answerOf(
  read: CoachLocalResult,
  message: string,
  state: AppState,
  context: CoachLocalContext,
  beside?: string,
): CoachAnswer {
  const { kind, clarification, explanation } = read;
  const swap = read.swap ?? null;
  if (kind === 'clarify')
    return answer(clarification ?? explanation, { isRead: true, swap, choices: read.choices ?? [] }, 'info');
  const open = unhandledParts(message, state.profile, context);
  const unhandled = beside === undefined || open.includes(beside) ? open : [...open, beside];
  const asking = { message, state, context };
  const left = context.meant === undefined ? choicesLeft(unhandled, asking) : [];
  const choices = left.length > 0 || context.meant !== undefined ? left : choicesBeside(asking);
  const folded = foldMessage(message);
  // For how long may stand in another part of the message.
  const isOff = kind === 'safety' ? IS_TO_REST.test(folded) : Boolean(read.hints.restDays?.length);
  const { now = new Date().toISOString(), weekend } = context;
  const isGrieving = kind !== 'safety' && sorrowIn(folded) === 'grief';
  const wished = isGrieving ? timeOffIn(folded) : undefined;
  const picked = context.meant === undefined ? undefined : wishAndPart(context.meant).part;
  const off = wished ?? (kind === 'safety' ? folded : ofFreeDays(picked ?? folded));
  const told = isOff ? daysOff(off, { ...state, now, weekend }) : [];
  // "My father died last week" tells of no week off.
  const isMourning = isGrieving && wished === undefined;
  const isFreed = isMourning || (kind === 'safety' && told.length === 0);
  const restDays = isFreed ? [...(read.hints.restDays ?? [])] : told;
  if (kind === 'safety') {
    if (isEmergency(foldSurely(message))) return answer(explanation, { isEmergency: true }, 'safety');
    // Who needs another person is offered nothing else instead.
    const isRead = !read.safetyFlags.includes('eating_disorder') && !isLow(folded);
    const leavesRoom = leavesRoomForWishes(read, folded);
    const beside = { unhandled, choices, isRead, leavesRoom };
    const now = context.now ?? new Date().toISOString();
    const answerAlone = (part: string) => answerOnPhone(state, { message: part, now, forCloud: false });
    return safetyAnswer(read, restDays, beside, answerToPregnancy(folded, state), answerAlone);
  }
  const { hints, proposal, settings = null, plan = null, engine = null, actions = null } = read;
  const { end, begins } = read;
  // Exercises are chosen and left out in many places, all else in one.
  const isOfExercises = Boolean(read.swap ?? proposal?.patch.programAdjustments);
  // One thing at a time: beside a change to agree to, nobody is sent to a page as well.
  const isUnsure = kind === 'session' && left.length === 0 && choices.length > 0 && !isOfExercises;
  const byHand = isUnsure && !read.place ? setByHand(messageOf(message, state.profile, context)) : {};
  const place = read.place ?? byHand.place ?? null;
  const endsInDays = typeof end === 'number' ? end : null;
  const changes = { proposal, settings, plan, engine, actions, endsInDays };
  // What spares a place for weeks spares it today too.
  const spared = (proposal?.patch.programAdjustments?.add ?? []).flatMap(({ regions }) => regions);
  const painRegions = hints.painRegions.filter((region) => !spared.includes(region));
  const session = {
    hints: todayHints({ ...hints, restDays, painRegions }),
    missingEquipment: hints.unavailableEquipmentIds,
  };
  // "Make tomorrow harder": what is for how one feels waits for that day.
  const changesNothing = kind === 'session' && !session.hints && session.missingEquipment.length === 0;
  const lacksMealPlan = place === '/nutrition-plan' && context.hasMealPlan?.() === false;
  const reply = paragraphs(
    spoken(lacksMealPlan ? withoutPointer(explanation) : explanation) ??
      (changesNothing ? ON_ITS_OWN_DAY : UNDERSTOOD),
    begins === undefined ? undefined : beginsLine(begins, now, state.timezone),
    end === undefined
      ? undefined
      : endLine(end, actions?.actions ?? [], tellsLater(state, actions?.actions ?? [])),
    notActedOn(unhandled),
    byHand.line,
    lacksMealPlan ? NO_MEAL_PLAN : undefined,
    left.length > 0 ? THESE : choices.length > 0 ? OR_THESE : undefined,
  );
  const isForEachWeek = explanation.en.includes(FOR_EACH_WEEK.en);
  const review = {
    isRead: true,
    unhandled,
    choices: isForEachWeek ? [THIS_WEEK, ...choices] : choices,
    swap,
    place,
    ...(read.isForMealPlan && { mealPlanText: message }),
    ...(kind === 'proposal' && changes),
    ...(kind !== 'explain' && session),
  };
  // Nobody smiles at a sorrow.
  return answer(reply, review, sorrowIn(folded) ? 'safety' : 'ok');
}

const NO_MEAL_PLAN: LocalizedText = {
  ar: 'لسه مفيش خطة أكل. افتح الصفحة ونعملها.',
  en: "You don't have a meal plan yet. Open the page and we'll make one.",
};

/** Whether he may write to the user some days later, once they have agreed to this. */
function tellsLater(state: AppState, actions: readonly CoachAction[]): boolean {
  const told = actions.filter(({ kind }) => kind === 'notifications');
  const then = told.reduce<AppState>((before, action) => changeOf(action).apply(before, action, ''), state);
  return then.notifications && notificationPrefsOf(then).coach !== false;
}

/** Where the likeliest of what he would ask about is an answer, it is given at once: nothing has to be agreed to. */
export function nearestOf(
  choices: readonly MeantWish[],
  state: AppState,
  question: Question,
): CoachAnswer | undefined {
  const [first] = choices;
  if (!first || question.meant !== undefined || !isNearEnough(choices, question.message)) return undefined;
  const said = answerOnPhone(state, { ...question, meant: first.id });
  const isAnswer =
    said?.tone === 'ok' && !isOpen(said.review) && !said.review.swap && said.review.choices.length === 0;
  if (isAnswer) return onlyNearest(said, first, choices, question.message);
  // "My legs are dead from yesterday, do I train or rest?": a lighter workout is the answer.
  const isOfSoreness = choices.length === 1 && OF_SORENESS.test(first.id) && said?.tone === 'ok';
  return isOfSoreness ? said : undefined;
}
const OF_SORENESS = /^sore(?!\w)/;

/** Of those that were ahead by so much, three in four were right. */
function isNearEnough(choices: readonly MeantWish[], message: string): boolean {
  const ranked = rankedWishes(foldMessage(message));
  const [id = '', ...others] = choices.map((choice) => wishAndPart(choice.id).wish);
  const scoreOf = (wished: string) => ranked.find(({ wish }) => wish === wished)?.score;
  const score = scoreOf(id);
  // A question with one button is no question.
  if (others.length === 0)
    return !id.startsWith('number') && (score ?? 0) >= (LEADS_ELSEWHERE.test(id) ? LEAST_LED : LEAST_ALONE);
  const lead = (score ?? -1) - Math.max(...others.map((other) => scoreOf(other) ?? -1));
  return ANSWERS.test(id) && (score ?? -1) >= LEAST_GIVEN && lead >= LEAD_OF_GIVEN;
}
const ANSWERS = /^(?:talk:ask|place):[\w]+$/;
const LEAST_GIVEN = -0.62;
const LEAST_ALONE = -0.7;
/** Who asked about something else finds nothing on a page. */
const LEADS_ELSEWHERE = /^place:/;
const LEAST_LED = -0.45;
const LEAD_OF_GIVEN = 0.1;

/** An answer that may well be beside the question: named by what it is about, with what else may have been asked. */
function onlyNearest(
  { reply, tone, review }: CoachAnswer,
  heard: MeantWish,
  all: readonly MeantWish[],
  message: string,
): CoachAnswer {
  const choices = all.filter((choice) => choice !== heard);
  const asks = choices.length > 0 && review.choices.length === 0;
  return {
    tone,
    reply: paragraphs(
      filledText(NEAREST, { name: heard.name }),
      asks ? withoutPointer(reply) : reply,
      asks ? OR_THESE : undefined,
    ),
    review: { ...review, choices, unhandled: [message] },
  };
}

/** "Today's food is here:" would point at the question that follows it; the button says itself where it leads. */
const withoutPointer = ({ ar, en }: LocalizedText): LocalizedText => ({
  ar: ar.replace(POINTER, ''),
  en: en.replace(POINTER, ''),
});
const POINTER = /(?<=[.!?؟]) [^.!?؟\n]*:$/u;

/** Pain leaves movements out of today's workout. Beside it nothing is done that adds load. */
function safetyAnswer(
  read: CoachLocalResult,
  restDays: string[],
  {
    unhandled,
    choices,
    isRead,
    leavesRoom,
  }: Pick<CoachReview, 'unhandled' | 'choices' | 'isRead'> & { readonly leavesRoom: boolean },
  pregnancy: ReturnType<typeof answerToPregnancy>,
  answerAlone: (part: string) => CoachAnswer | undefined,
): CoachAnswer {
  const { hints, safetyFlags, actions, proposal, engine = null, clarification, explanation } = read;
  // It hurts today, whichever day the message speaks of.
  const ofPain = todayHints({ ...hints, restDays, sessionDay: null });
  const rests =
    actions && actions.actions.length > 0 ? { actions, safetyFlags: safetyFlags.filter(isOfPain) } : {};
  const isOnlyPain = safetyFlags.every(isOfPain);
  const hasRoom = isOnlyPain || leavesRoom;
  return answer(
    paragraphs(
      spoken(explanation) ?? SEE_A_PROFESSIONAL,
      clarification ?? undefined,
      pregnancy?.line,
      ...(!hasRoom
        ? []
        : choices.length > 0
          ? [stillOpen(unhandled, true, isOnlyPain)]
          : saidOfRest(unhandled, isOnlyPain, answerAlone)),
    ),
    {
      isRead,
      ...(hasRoom && { choices }),
      ...rests,
      proposal,
      engine,
      place: pregnancy?.place ?? read.place ?? null,
      hints: ofPain,
      missingEquipment: hints.unavailableEquipmentIds,
    },
    'safety',
  );
}

function physiqueAnswer({ physiqueChecks }: AppState, now: string): CoachAnswer {
  const line = physiqueMemoryLine(physiqueChecks, now);
  const reply = line && {
    ar: `${line.ar}. افتح «صور المتابعة» عشان تشوف التفاصيل أو تعمل متابعة جديدة.`,
    en: `${line.en}. Open “Physique check-in” for the details or a new check-in.`,
  };
  return answer(reply ?? TAKE_PHOTOS, { asksPhysique: true });
}

/** "Is kabsa ok for dinner?" changes no plan: what it holds, and what is left of the day. */
function foodAsksAbout(message: string, state: AppState, now: string): CoachAnswer | undefined {
  const folded = foldMessage(message);
  if (MAY_BE_UNWELL.test(folded) || !ASKS_OF_FOOD.test(folded) || ASKS_FOR_FOOD.test(folded))
    return undefined;
  // Whose allergy it is, and what has it, no calories tell.
  if (statedAllergies(message).allergens.length > 0) return undefined;
  const namesFood = parsePantryTextLocal(folded).intent.ingredients.length > 0 || isNutritionRequest(message);
  const isAsked = HOW_MANY_OF_IT.test(folded) || (namesFood && !asksWhatToCook(folded));
  const told = isAsked ? foodAsked(state, message, now) : undefined;
  return told && answer(told, { place: '/food' });
}

const LONGEST_GREETING = 8;

/** Food has screens of its own. */
function foodAnswer(message: string): CoachAnswer | undefined {
  const folded = foldMessage(message);
  if (MAY_BE_UNWELL.test(folded)) return undefined;
  const foods = parsePantryTextLocal(folded).intent.ingredients.length;
  const namesFood = foods > 0;
  // A question is no change of the meal plan; "why oats again?" wants one.
  if (isQuestion(folded) && !asksWhatToCook(folded) && !ASKS.test(folded) && !ASKS_WHY.test(folded))
    return undefined;
  const isSwap = FOOD_SWAP.test(folded);
  const isAtHand =
    AT_HOME.test(folded) ||
    (folded.split(' ').length <= MOST_WORDS_A_FOOD * foods && !FOR_THE_PLAN.test(folded));
  if (namesFood && ((isAtHand && !isSwap && !isQuestion(folded)) || asksWhatToCook(folded)))
    return answer(TO_PANTRY, { pantryText: message });
  return namesFood || isNutritionRequest(message)
    ? answer(TO_MEAL_PLAN, { mealPlanText: message })
    : undefined;
}

/** Who names foods without a word of having them wishes something of the meals. */
const AT_HOME =
  /(?<!\p{L})(?:i have|i'?ve got|i got|got|have|left|leftover|fridge|pantry|cook|make|using|with)(?!\p{L})|عند(?:ي|نا)|معا(?:ي|يا|نا)|لد(?:ي|ينا)|فاضل|باقي|التلاجه|الثلاجه|البيت|المطبخ|ا?طبخ|اعمل/u;
const ASKS_OF_FOOD =
  /(?<!\p{L})(?:(?:is|are|can i|could i|may i|should i)(?!\p{L}).*(?:ok|okay|fine|fit|bad|much|many|have|eat|drink|healthy|allowed)|how (?:much|many|bad)|too much|enough|كام|كم|قد ايه|شحال|قديش|ينفع|عادي|مسموح|كفايه|كتير|كثير|[يت]?بوظ\p{L}*|خرب\p{L}*|دايت(?= *[؟?]))(?!\p{L})/u;
/** "What should I eat with chicken?", "can you put fish in?" */
const ASKS_FOR_FOOD =
  /(?<!\p{L})(?:no|without|where|منين|وين|فين|(?:من غير|بدون)(?! ما)|بلاش|give|add|put|remove|swap|replace|suggest|recommend|what (?:\p{L}+ )?(?:can|could|should|do|to|shall) (?:i )?(?:eat|have|cook|make)|[اتن]?(?:خلي|حط|ضيف|زود|قلل|شيل|بدل|(?<!من )غير|اقترح)\p{L}*|(?:ا?كل|اتعشي|اتغدي|افطر) (?:ايه|ايش|وش|شو))(?!\p{L})/u;
const HOW_MANY_OF_IT =
  /(?<!\p{L})(?:how (?:many|much)|كام|كم|شحال|قديش) (?:(?:cups?|glass(?:es)?|pieces?|slices?|spoons?|plates?) of |كوب|كوبايه|فنجان|استكانه|حته|قطعه|صباع|معلقه|ملعقه|طبق|صحن|رغيف)(?!\p{L})(?! (?:water|مي|ميه|ماء?|مويه))|(?:times|cups|spoons) a day(?!\p{L})[^\n]*how bad|(?<!\p{L})(?:معلقه|معلقتين|ملعقه|ملعقتين|حته|حتتين|قطعه|قطعتين|كوب|كوبين) (?:\p{L}+ ){1,4}?[يته]{0,2}(?:بوظ|خرب)\p{L}*/u;
const FOR_THE_PLAN = /(?<!\p{L})(?:خلي|حط|ضيف|زود|قلل|want|give|less|more)/u;
const MOST_WORDS_A_FOOD = 3;

const spoken = (text: LocalizedText): LocalizedText | undefined => (text.ar || text.en ? text : undefined);

export function paragraphs(...texts: readonly (LocalizedText | undefined)[]): LocalizedText {
  const said = texts.filter((text) => text !== undefined);
  return { ar: said.map(({ ar }) => ar).join('\n\n'), en: said.map(({ en }) => en).join('\n\n') };
}

const inArabic = (parts: readonly string[]) => parts.map((part) => `«${part}»`).join('، ');
const inEnglish = (parts: readonly string[]) => parts.map((part) => `“${part}”`).join(', ');

const notActedOn = (parts: readonly string[]): LocalizedText | undefined =>
  parts.length > 0
    ? { ar: `ده ما اتعملش: ${inArabic(parts)}.`, en: `I haven't done this: ${inEnglish(parts)}.` }
    : undefined;

const stillOpen = (
  parts: readonly string[],
  isAsking: boolean,
  isOfPain: boolean,
): LocalizedText | undefined => {
  if (parts.length === 0) return undefined;
  const [about, of] = isOfPain ? ['الألم', 'the pain'] : ['صحتك', 'your health'];
  return isAsking
    ? {
        ar: `ردّيت الأول على كلامك عن ${about}. لسه فاضل: ${inArabic(parts)}. تقصد كده؟`,
        en: `I answered the part about ${of} first. Still to answer: ${inEnglish(parts)}. Is that what you meant?`,
      }
    : {
        ar: `ردّيت الأول على كلامك عن ${about}. لسه فاضل: ${inArabic(parts)}. ابعته تاني ونكمّل.`,
        en: `I answered the part about ${of} first. Not answered yet: ${inEnglish(parts)}. Send that part again, and we'll go on.`,
      };
};

/** What stands beside a word on one's health: answered at once, or to be sent again where he then does something. */
function saidOfRest(
  parts: readonly string[],
  isOfPain: boolean,
  answerAlone: (part: string) => CoachAnswer | undefined,
): readonly (LocalizedText | undefined)[] {
  const said = parts.map((part) => ({ part, answer: answerAlone(part) }));
  const isGuess = ({ review }: CoachAnswer) => review.choices.length > 0 || review.unhandled.length > 0;
  const known = said.flatMap(({ part, answer }) =>
    answer && (answer.tone === 'safety' || !isGuess(answer)) ? { part, answer } : [],
  );
  const isToAgree = ({ review }: CoachAnswer) => isOpen(review) || review.swap !== null;
  const others = known.filter(({ answer }) => answer.tone !== 'safety');
  const unclear = parts.filter((each) => known.every(({ part }) => part !== each));
  return [
    ...others.filter(({ answer }) => !isToAgree(answer)).map(({ answer }) => answer.reply),
    stillOpen(
      others.filter(({ answer }) => isToAgree(answer)).map(({ part }) => part),
      false,
      isOfPain,
    ),
    unclear.length > 0
      ? {
          ar: `مش متأكد إني فهمت ده: ${inArabic(unclear)}. قوله بكلام تاني.`,
          en: `I'm not sure I got this: ${inEnglish(unclear)}. Try it in other words.`,
        }
      : undefined,
  ];
}

const WHICH: LocalizedText = { ar: 'تقصد أنهي فيهم؟', en: 'Which one do you mean?' };
const THESE: LocalizedText = { ar: 'تقصد كده؟', en: 'Do you mean this?' };
const OR_THESE: LocalizedText = { ar: 'ولا قصدك ده؟', en: 'Or did you mean this?' };
const NEAREST: LocalizedText = {
  ar: 'مش متأكد إني فهمتك. أقرب حاجة عندي: {name}.',
  en: "I'm not sure I got that. The closest I know is this: {name}.",
};
const ANYWAY: LocalizedText = { ar: 'أعمله برضه؟', en: 'Shall I do this anyway?' };
export const UNDERSTOOD: LocalizedText = {
  ar: 'ده التعديل اللي فهمته. راجعه ووافق عليه.',
  en: "Here's the change as I understood it. Have a look and confirm it.",
};
const SEE_A_PROFESSIONAL: LocalizedText = {
  ar: 'لو حاجة بتوجعك، روح لدكتور أو أخصائي علاج طبيعي. ومن المكتبة تقدر تشيل الحركة اللي بتوجعك من خطتك، وقواعد الأمان بتفضل زي ما هي.',
  en: 'If something hurts, see a doctor or physiotherapist. To leave out a movement, open it in the library; the safety rules still apply.',
};
const TAKE_PHOTOS: LocalizedText = {
  ar: 'اتصوّر ٣ صور (من قدام ومن الجنب ومن ورا) في «صور المتابعة»، والـAI يقولك العضلات اللي محتاجة شغل، ويقارن صورك بالصور الجاية.',
  en: 'Take 3 photos (front, side, back) in “Physique check-in”. The AI points out the muscles that need work, and next time it compares your new photos with these.',
};
const TO_PANTRY: LocalizedText = {
  ar: 'ده سؤال عن الأكل! افتح «أطبخ إيه؟» وهكتبلك المكونات دي هناك.',
  en: "That's a food question! Open “What can I cook?” and I'll fill in these ingredients.",
};
