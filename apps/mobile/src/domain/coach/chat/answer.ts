import type { LocalizedText } from '@velmo/contracts';
import { statedAllergies } from '@velmo/nutrition';
import type { AppState } from '../../../state/app-state';
import type { AppLink } from '../../basics/navigation/paths';
import { hurtLately } from '../../guide/done-today';
import { isPhysiqueRequest } from '../../progress/physique/is-physique-request';
import { physiqueMemoryLine } from '../../progress/physique/physique-memory';
import { withOneMealPlan } from './actions/interpret-action-requests';
import {
  answer,
  type CoachAnswer,
  OR_THESE,
  paragraphs,
  type Question,
  THESE,
  WHICH,
  warn,
} from './answers/coach-answer';
import { foodAdvice, foodAnswer, foodAsksAbout, HOW_MANY_OF_IT } from './answers/food-answers';
import { type Heard, heardIn } from './answers/heard';
import { nearestOf, onlyNearest } from './answers/nearest';
import { answerOf, UNDERSTOOD } from './answers/understood';
import { onClosedGym } from './closed-gym';
import { dropOrKeep } from './drop-or-keep';
import { allergenInFood, foodWithAllergy } from './figures/allergen-in-food';
import { allergyOfAnother, askedBesideRefused } from './figures/allergies-told';
import { eaterToKeep } from './figures/eater-to-keep';
import { tellsOfAnother } from './figures/eater-told';
import { exerciseAdded, exerciseMissed } from './figures/exercise-added';
import { fasterLossAsked } from './figures/faster-loss-asked';
import { figureInWords } from './figures/figure-in-words';
import { foodForKidneys, harmsWhileNursing, NURSES, withoutStones } from './figures/food-advice';
import {
  ateAllergen,
  foodADay,
  foodForEater,
  foodNotEaten,
  foodsCompared,
  ILL_FROM_ALLERGEN,
  longsForFood,
  toldTo,
} from './figures/food-facts';
import { foodForAnother } from './figures/food-for-another';
import { foodJudged, foodThatHarms, foodWithGluten, ownAllergenAsked } from './figures/food-judged';
import { keptExercisesAsked } from './figures/kept-exercises-asked';
import { lighterWeekAsked } from './figures/lighter-week-asked';
import { maxOfSet } from './figures/max-of-set';
import { mealsWithin } from './figures/meals-within';
import { plannedLoadAsked } from './figures/plan-figures';
import { besideDiet } from './figures/told-diet';
import { asksWhenWeighed } from './figures/when-weighed';
import { foldMessage } from './fold-message';
import { ASKS, asksForNothing, LAUGHS, soundsLikeTalk, soundsLikeWish } from './heard/asks';
import { setByHand } from './heard/set-by-hand';
import { interpretCoachLocal } from './interpret-coach-local';
import { localContext } from './local-context';
import { type CoachLocalResult, isOfPain, type MeantWish } from './local-result';
import { moveOrRest } from './move-or-rest';
import { without } from './phrases';
import { isQuestion, wantsAnswer } from './questions';
import { MAY_BE_UNWELL } from './readers/diary-words';
import { FAVISM } from './readers/harmful-food';
import { askedInDoubt, askedOfMan, helpAfterYes, IS_ANYONE_UNWELL, NO_DANGER } from './readers/in-doubt';
import { eatenForSugar } from './readers/low-sugar';
import { joinTexts, LINES, messageOf } from './reading';
import { onlyLeavesOut, tellsOfAllergy, tellsOfDiet } from './result-of';
import { answerToTalk } from './small-talk';
import { AS_HEARD, choiceOfHeard, choicesFor, mayWishForMore } from './which-is-meant';
import { asksWhatToCook, isTalk } from './wishes/meaning';

/** What the phone can answer by itself; undefined when only the AI may know. */
export function answerOnPhone(state: AppState, question: Question): CoachAnswer | undefined {
  const said = answeredBy(state, question)?.said;
  // Whoever has said that nobody is in danger is spoken to like everybody else.
  const isCalm = question.meant === NO_DANGER && said?.tone === 'safety' && !said.review.isEmergency;
  return isCalm ? { ...said, tone: 'ok' } : said;
}

/** The rule that answers a message, and what it says. */
export function answeredBy(state: AppState, question: Question) {
  const heard = heardIn(state, question, (alone) => answerOnPhone(state, alone));
  for (const { name, answers } of RULES) {
    const said = answers(heard);
    if (said) return { name, said: said === NOBODY ? undefined : withEater(withRest(said, heard), heard) };
  }
  return undefined;
}

/** Whichever rule answers, what this leaves of the message stands beside it. */
function withRest(said: CoachAnswer, heard: Heard): CoachAnswer {
  const { calm, folded, question } = heard;
  const { isRead, choices, unhandled } = said.review;
  const isWhole = isRead || said.tone !== 'ok' || choices.length > 0 || question.meant !== undefined;
  const mayWish = calm && !isWhole && mayWishForMore(folded) && !answerToTalk(folded);
  const left = mayWish ? choicesFor(heard, { done: calm, open: unhandled }) : [];
  if (left.length === 0) return said;
  return { ...said, reply: paragraphs(said.reply, OR_THESE), review: { ...said.review, choices: left } };
}

/** What a message tells of how somebody eats is offered to be kept for all their meals, whatever is asked beside it. */
function withEater(said: CoachAnswer, heard: Heard): CoachAnswer {
  const { actions } = said.review;
  // Who is asked what he means tells it by his answer.
  const isAnswered = heard.picked !== undefined && actions !== null;
  const told = said.tone === 'ok' && !isAnswered ? eaterToKeep(heard, actions?.actions) : undefined;
  if (!told) return said;
  const joint = actions && {
    ...actions,
    actions: withOneMealPlan([...actions.actions, ...told.actions]),
    lines: [...actions.lines, ...told.lines],
  };
  const line = joinTexts(told.lines, LINES);
  // What is asked of them stands right above its buttons.
  const isAsking = said.review.choices.length > 0;
  return {
    ...said,
    reply: isAsking ? paragraphs(line, said.reply) : paragraphs(said.reply, line),
    review: { ...said.review, actions: joint ?? told },
  };
}

/** What nobody on the phone answers. */
const NOBODY = 'nobody';
type Said = CoachAnswer | typeof NOBODY | undefined;
type Nothing = undefined | false | '';

/** What a rule hears in a message, and what it answers to that; with no answer it is the next one's turn. */
const rule = <Found>({
  name,
  hears,
  answers,
}: {
  readonly name: string;
  readonly hears: (heard: Heard) => Found | Nothing;
  readonly answers: (found: Found, heard: Heard) => Said;
}) => ({
  name,
  answers(heard: Heard): Said {
    const found = hears(heard);
    return found === undefined || found === false || found === '' ? undefined : answers(found, heard);
  },
});

/** In this order: the first rule that has an answer gives it. */
const RULES = [
  // Danger goes before every wish. Who has said yes to it isn't asked again.
  rule({
    name: 'danger confirmed',
    hears: ({ picked, question }) => picked && helpAfterYes(picked, question.message),
    answers: ({ lines, isEmergency }) => answer(paragraphs(...lines), { isEmergency }, 'safety'),
  }),
  rule({
    name: 'danger in doubt',
    hears: ({ calm, picked, folded, message, state, now }) =>
      (picked === undefined && askedOfMan(folded)) ||
      (calm &&
        (askedInDoubt(withoutStones(message)) ?? (ateAllergen(state, message, now) && IS_ANYONE_UNWELL))),
    answers: ({ question, choices }) => answer(question, { choices }, 'info'),
  }),
  // "I drank milk and my stomach hurts" is more than that for who is allergic to it.
  rule({
    name: 'ill from an allergen',
    hears: ({ read, picked, isEmergency, state, message, now }) =>
      read?.kind === 'safety' && picked === undefined && !isEmergency && ateAllergen(state, message, now),
    answers: () => answer(ILL_FROM_ALLERGEN, {}, 'safety'),
  }),

  // These know their own words, in which the examples hear other wishes: "the gym is closed on Fridays" is no day off.
  rule({
    name: 'closed gym',
    hears: ({ calm, folded, state }) => calm && onClosedGym(folded, state.profile.scheduledWeekdays),
    answers: (line) => answer(line),
  }),
  rule({
    name: 'allergy of another',
    hears: ({ calm, changesNothing, folded }) =>
      calm && (changesNothing || tellsOfAllergy(calm)) && allergyOfAnother(folded),
    answers: (line, { state, folded, now }) =>
      answer(paragraphs(foodWithAllergy(state, folded, now), line), { place: '/food' }),
  }),
  // "Can I eat pad thai with my peanut allergy?", from whose meals peanuts are left out already.
  rule({
    name: 'food for the allergic',
    hears: ({ calm, folded, eater, now }) =>
      calm && !tellsOfAllergy(calm) && foodWithAllergy(eater, folded, now),
    answers: (line) => warn(line, { place: '/food' }),
  }),
  // Nothing that is asked beside it hides what somebody is allergic to.
  rule({
    name: 'allergy',
    hears: ({ calm }) => calm && tellsOfAllergy(calm) && calm,
    answers: keepAllergy,
  }),
  rule({
    name: 'food for the blood sugar',
    hears: ({ picked, isEmergency, read, folded, eater, now }) =>
      read &&
      picked === undefined &&
      !isEmergency &&
      !foodForKidneys(eater, folded, now) &&
      eatenForSugar(folded),
    answers: (line, { eater, now }) => warn(toldTo(eater, line, now)),
  }),
  rule({
    name: 'sore joint',
    hears: ({ calm, state, folded, now }) => calm && moveOrRest(state, folded, now),
    // Today's session is over for who has to rest.
    answers: (line, { state, now }) => warn(line, { place: hurtLately(state, now) ? null : '/care' }),
  }),
  // Whoever is in pain isn't told why the load is right.
  rule({
    name: 'planned load',
    hears: ({ calm, state, folded, now }) =>
      calm && !calm.safetyFlags.some(isOfPain) && planAsked(state, folded, now),
    answers: (said) => said,
  }),
  // "Shall I drop squats?" wants advice, and may still want them dropped.
  rule({
    name: 'drop an exercise',
    hears: ({ calm, state, message }) =>
      calm && !calm.safetyFlags.some(isOfPain) && dropOrKeep(state, message),
    answers: dropAfterAll,
  }),

  // "I have favism, what can I have for breakfast?"
  rule({
    name: 'food with favism',
    hears: ({ read, picked, isEmergency, folded }) => {
      const asked = statedAllergies(folded).beside;
      const isOwn = FAVISM.test(folded) && statedAllergies(folded).named !== '' && !tellsOfAnother(folded);
      return isOwn && picked === undefined && !isEmergency && read && wantsAnswer(asked) && { read, asked };
    },
    answers: ({ read, asked }, heard) => {
      const said = answerOf(read, heard);
      const ofFood = answerOnPhone(heard.eater, { message: asked, now: heard.now, forCloud: false });
      return ofFood?.tone === 'ok' ? { ...said, reply: paragraphs(said.reply, ofFood.reply) } : said;
    },
  }),

  // A named food goes before what is said of every pregnancy or illness, and before any change of the meals.
  rule({
    name: 'food for this body',
    hears: ({ read, picked, isEmergency }) => picked === undefined && !isEmergency && read,
    answers: (read, heard) => {
      const said = foodAdvice(heard, heard.message, read.kind === 'safety');
      return said && withFoodsLeftOut(said, read);
    },
  }),
  rule({
    name: 'food for another',
    hears: ({ read, picked, isEmergency, typed, eater, now }) =>
      read && picked === undefined && !isEmergency && foodForAnother(eater, foldMessage(typed), now),
    answers: (line) => answer(line),
  }),
  // "I don't eat meat, is tuna ok?"
  rule({
    name: 'food for who tells how they eat',
    hears: ({ calm, folded, typed, eater, now }) => {
      const isNursing = NURSES.test(folded) && longsForFood(folded) && !harmsWhileNursing(folded);
      const isOfDiet = calm && besideDiet(typed) !== undefined;
      const asked = isNursing
        ? without(folded, NURSES)
        : isOfDiet
          ? folded
          : calm && askedBesideRefused(folded);
      return (
        asked &&
        (wantsAnswer(asked) || longsForFood(asked)) &&
        (foodForEater(eater, asked, now) ?? foodJudged(eater, asked, now))
      );
    },
    answers: (line, { calm }) => {
      const said = answer(line, { place: '/food' });
      return calm ? withFoodsLeftOut(said, calm) : said;
    },
  }),
  rule({
    name: 'food not eaten',
    hears: ({ changesNothing, read, folded, eater, now }) =>
      (changesNothing || addsFood(read)) &&
      !MAY_BE_UNWELL.test(folded) &&
      (foodThatHarms(eater, folded, now) ??
        allergenInFood(eater, folded, now) ??
        foodNotEaten(eater, folded, now) ??
        ownAllergenAsked(eater, folded, now)),
    answers: (line) => warn(line, { place: '/food' }),
  }),
  // Numbers that were asked for: "how many cups of karak a day?" sounds like coffee, water and sugar.
  rule({
    name: 'most for one repetition',
    hears: ({ asks, folded, state }) => asks && maxOfSet(folded, state.unit),
    answers: (line) => answer(line),
  }),
  rule({
    name: 'weight goal',
    hears: ({ asks, folded, state, now }) =>
      asks && asksWhenWeighed(state, folded) && figureInWords(state, { kind: 'weightGoal' }, folded, now),
    answers: (line) => answer(line, { place: '/weight' }),
  }),
  rule({
    name: 'faster loss',
    hears: ({ calm, folded, state, now }) => calm && fasterLossAsked(state, folded, now),
    answers: ({ line, place }) => answer(line, { place }),
  }),
  rule({
    name: 'foods counted and compared',
    hears: ({ asks, folded, eater, now }) =>
      asks &&
      (foodADay(eater, folded, now) ??
        foodsCompared(eater, folded, now) ??
        (MAY_BE_UNWELL.test(folded) ? undefined : foodJudged(eater, folded, now))),
    answers: (line) => answer(line, { place: '/food' }),
  }),

  rule({
    name: 'meals within calories',
    hears: ({ calm, folded, eater, now }) =>
      calm && !MAY_BE_UNWELL.test(folded) && mealsWithin(eater, folded, now),
    answers: (line) => answer(line, { place: '/food' }),
  }),

  // He asks before he offers what may be refused.
  rule({
    name: 'several meanings',
    hears: ({ choices }) => choices.length > 0 && choices,
    answers: (choices, heard) => nearerThan(choices, heard) ?? askWhich(choices, heard),
  }),
  rule({
    name: 'more than was wished for',
    hears: ({ unkept }) => unkept?.beside === undefined && unkept,
    answers: offerAnyway,
  }),
  rule({
    name: 'guess',
    hears: ({ sureness, doubtful }) => sureness && sureness.is !== 'sure' && doubtful,
    answers: nameGuess,
  }),

  // "What's for dinner? I have eggs and spinach."
  rule({
    name: 'cook from what is there',
    hears: ({ read, question, folded, message }) =>
      read?.kind === 'explain' &&
      KITCHEN.has(read.place) &&
      question.meant === undefined &&
      asksWhatToCook(folded) &&
      foodAnswer(message),
    answers: (said) => (said.review.pantryText ? said : undefined),
  }),
  rule({
    name: 'understood',
    hears: ({ read }) => read?.kind !== 'unknown' && read,
    answers: (read, heard) => answerOf(read, heard, heard.unkept?.beside),
  }),

  // Nothing was understood from here on. "I went vegan last week."
  rule({
    name: 'how somebody eats',
    hears: (heard) => !heard.question.forCloud && eaterToKeep(heard),
    answers: (actions) => answer(joinTexts(actions.lines, LINES), { actions }),
  }),
  // Photos of one's body are looked at on a screen of their own, never by the AI.
  rule({
    name: 'photos',
    hears: ({ message }) => isPhysiqueRequest(message),
    answers: (_, { state, now }) => physiqueAnswer(state, now),
  }),
  rule({ name: 'for the AI', hears: ({ question }) => question.forCloud, answers: () => NOBODY }),
  rule({
    name: 'small talk',
    hears: ({ folded }) => !greetsAndAsks(folded) && answerToTalk(folded),
    answers: (line) => answer(line),
  }),
  rule({
    name: 'whether a food fits',
    hears: ({ message, eater, now }) => foodAsksAbout(message, eater, now),
    answers: (said) => said,
  }),
  rule({
    name: 'nothing asked for',
    hears: ({ folded }) => isTalk(folded) || isJoke(folded) || soundsLikeTalk(folded),
    answers: () => NOBODY,
  }),
  // The page of the meal plan knows fewer words than he does.
  rule({
    name: 'food',
    hears: ({ message }) => foodAnswer(message),
    answers: askOfFood,
  }),
];

/** "Can I have hummus?" is heard as a wish for more of it. */
const addsFood = (read: CoachLocalResult | undefined): boolean =>
  (read?.actions?.actions ?? []).some(
    (action) =>
      action.kind === 'nutrition' &&
      action.changes.some(({ field }) => field === 'preferences' || field === 'formula') &&
      !action.changes.some(
        (change) =>
          change.field === 'dislike' ||
          (change.field === 'preferences' && (change.value.allergies || change.value.intolerances)),
      ),
  );

/** "I don't eat dairy, what has calcium?" is answered, and the dairy left out. A diet may only be asked about. */
function withFoodsLeftOut(said: CoachAnswer, { actions }: CoachLocalResult): CoachAnswer {
  return actions && onlyLeavesOut({ actions }) && !tellsOfDiet({ actions }) ? withOffer(said, actions) : said;
}

const withOffer = (said: CoachAnswer, actions: NonNullable<CoachLocalResult['actions']>): CoachAnswer => ({
  ...said,
  reply: paragraphs(said.reply, joinTexts(actions.lines, LINES)),
  review: { ...said.review, actions },
});

/** What somebody is allergic to is kept, and what he asks about food beside it is answered with that in mind. */
function keepAllergy(read: CoachLocalResult, heard: Heard): CoachAnswer {
  const { folded, state, eater, now, context, answerAlone } = heard;
  const { beside } = statedAllergies(folded);
  const ofFood =
    foodWithGluten(folded) ??
    foodWithAllergy(eater, folded, now) ??
    (isQuestion(beside)
      ? (foodNotEaten(eater, beside, now) ?? foodAdvice(heard, beside, false)?.reply)
      : undefined);
  if (!ofFood) return answerOf(read, heard);
  const message = folded.replace(beside, '');
  const told = interpretCoachLocal(message, state.profile, context);
  const said = answerOf(told, { message, state, now, context, answerAlone });
  return { ...said, reply: paragraphs(ofFood, said.reply) };
}

/** Whether a lighter week is due, which exercises are to stay or to come, and why a load was planned. */
function planAsked(state: AppState, folded: string, now: string): CoachAnswer | undefined {
  const lighter = lighterWeekAsked(state, folded, now);
  if (lighter) return answer(lighter.line, { engine: lighter.engine });
  const kept = keptExercisesAsked(state.profile, folded);
  if (kept) return answer(kept.line, { settings: kept.settings });
  const exercise = exerciseAdded(state, folded, now) ?? exerciseMissed(state, folded, now);
  if (exercise) return answer(exercise.line ?? UNDERSTOOD, { actions: exercise.actions });
  const load = plannedLoadAsked(state, folded, now);
  return load && answer(load);
}

/** "How many cups of tea a day?" */
const countedFood = ({ message, folded, eater, now }: Heard) =>
  HOW_MANY_OF_IT.test(folded) ? foodAsksAbout(message, eater, now) : undefined;

/** Where the question is answered rather than asked: how much there is in a food, or what only has to be told. */
const nearerThan = (choices: readonly MeantWish[], heard: Heard) =>
  countedFood(heard) ?? nearestOf(choices, heard.question, heard.answerAlone);

/** With the page where it is set by hand, as no button may fit. */
function askWhich(
  choices: readonly MeantWish[],
  { message, state, context }: Heard,
  unhandled: string[] = [],
) {
  const { line, place = null } = setByHand(messageOf(message, state.profile, context));
  return answer(paragraphs(choices.length > 1 ? WHICH : THESE, line), { choices, place, unhandled }, 'info');
}

/** The change would do more than was wished for: he says so, and it is made only if it is wanted all the same. */
function offerAnyway(
  { line, place, isOffered }: NonNullable<Heard['unkept']>,
  { read, context }: Heard,
): CoachAnswer {
  const swap = (isOffered && read?.swap) || null;
  const choices = isOffered && read && !swap ? choiceOfHeard(read, context) : [];
  return answer(
    paragraphs(line, choices.length > 0 || swap ? ANYWAY : undefined),
    { place: place ?? null, choices, swap },
    'info',
  );
}

/** He says what he thinks, and drops the exercise only if that is wanted all the same. */
function dropAfterAll(advice: LocalizedText, heard: Heard): CoachAnswer {
  const asHeard = heard.calm ? choiceOfHeard(heard.calm, heard.context) : [];
  const choices = asHeard.length > 0 ? asHeard : choicesFor(heard).slice(0, 1);
  return answer(paragraphs(advice, choices.length > 0 ? ANYWAY : undefined), { choices }, 'info');
}

/** What is only the likeliest is asked about, or named beside its answer. */
function nameGuess(read: CoachLocalResult, heard: Heard): CoachAnswer | undefined {
  const { message, sureness, unkept } = heard;
  const id = sureness?.heard ?? AS_HEARD;
  const choices = choicesFor(heard, { guess: read, id });
  if (sureness?.is === 'guess' && choices.length > 0)
    return nearerThan(choices, heard) ?? askWhich(choices, heard, [message]);
  const asHeard = choices.find((choice) => choice.id === id);
  if (!asHeard) return undefined;
  return countedFood(heard) ?? onlyNearest(answerOf(read, heard, unkept?.beside), asHeard, choices, message);
}

/** "Hello coach, I'm retired and want to get my fitness back" greets, and asks for more than a greeting. */
const greetsAndAsks = (folded: string): boolean =>
  folded.split(' ').length > LONGEST_GREETING && ASKS.test(folded);
const LONGEST_GREETING = 8;

/** "The dog ate my chicken, lol." */
const isJoke = (folded: string): boolean => LAUGHS.test(folded) && asksForNothing(folded);

function askOfFood(said: CoachAnswer, heard: Heard): CoachAnswer {
  const { folded, question, answerAlone } = heard;
  // "I don't like milk or yoghurt" lists no kitchen.
  const isWish = said.review.mealPlanText || (!asksWhatToCook(folded) && soundsLikeWish(folded));
  const choices = isWish ? choicesFor(heard) : [];
  if (choices.length === 0) return said;
  return nearestOf(choices, question, answerAlone) ?? answer(WHICH, { ...said.review, choices }, 'info');
}

function physiqueAnswer({ physiqueChecks }: AppState, now: string): CoachAnswer {
  const line = physiqueMemoryLine(physiqueChecks, now);
  const reply = line && {
    ar: `${line.ar}. افتح «صور المتابعة» عشان تشوف التفاصيل أو تعمل متابعة جديدة.`,
    en: `${line.en}. Open “Physique check-in” for the details or a new check-in.`,
  };
  return answer(reply ?? TAKE_PHOTOS, { asksPhysique: true });
}

/** For who says that the phone's answer missed the point: what else he may have meant. */
export function answerInstead(state: AppState, question: Question): CoachAnswer | undefined {
  const { message, now, currentExerciseId, earlier } = question;
  const context = localContext(state, now, currentExerciseId, earlier);
  const choices = choicesFor({ message, state, context });
  return choices.length > 0 ? answer(WHICH, { choices, unhandled: [message] }, 'info') : undefined;
}

const KITCHEN: ReadonlySet<AppLink | undefined> = new Set(['/pantry', '/nutrition-plan']);

const ANYWAY: LocalizedText = { ar: 'أعمله برضه؟', en: 'Shall I do this anyway?' };
const TAKE_PHOTOS: LocalizedText = {
  ar: 'اتصوّر ٣ صور (من قدام ومن الجنب ومن ورا) في «صور المتابعة»، والـAI يقولك العضلات اللي محتاجة شغل، ويقارن صورك بالصور الجاية.',
  en: 'Take 3 photos (front, side, back) in “Physique check-in”. The AI points out the muscles that need work, and next time it compares your new photos with these.',
};
