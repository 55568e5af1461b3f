/*
 * Answers questions about workouts, exercises, food and the user's own numbers, and takes back the
 * last change. A handler in `QUESTIONS` tries its most specific source first, often an optional
 * function of the message's context, then falls back to a more general one, and in many cases
 * finally to the place in the app where the answer can be found. The order of these steps decides
 * what is said when a message fits several. Undoing is the exception: `changedBackTo` compares the
 * profile with what was stored before the change and turns the difference into a patch and things
 * to ask.
 */
import { canonicalJson, dayOrUtcDay, type LocalizedText, shiftDate, weekdayOf } from '@velmo/contracts';
import {
  directMuscles,
  EXERCISES,
  type ExerciseRecord,
  exerciseById,
  inSentence,
  muscleText,
} from '@velmo/exercise-catalog';
import {
  harmfulTo,
  isEquipmentEligible,
  isExerciseAllowed,
  olderAdult,
  textList,
} from '@velmo/training-engine';
import { plainWhy } from '../../../../guide/why-catalog';
import { HOME_KIT } from '../../../../training/plans/planner-input';
import { filledText } from '../../../lines/filled-text';
import { AT_HOME_PHRASES } from '../../actions/place-requests';
import { exercisesIn } from '../../exercise-names';
import { hasNickname } from '../../exercise-nicknames';
import { nameOf } from '../../exercise-texts';
import { type AskedFigure, askedFigureIn, HEARD_FIGURES } from '../../figures/asked-figure';
import { anyOf } from '../../phrases';
import { isQuestion } from '../../questions';
import { foundAt, placeWith } from '../../readers/app-places';
import { explained, UNDO_IS_BELOW } from '../../readers/questions';
import { COMMAS, joinTexts, LINES, type Message } from '../../reading';
import { BELLY_AFTER_BIRTH, isBellyAfterBirth } from '../after-birth';
import { nearDayIn } from '../day-ways';
import { exercisesOf } from '../details';
import { directions } from '../directions';
import { type Done, wish } from '../wish';
import { answerAbout } from './common-questions';
import { comparedWith } from './gym-terms';
import { NEWCOMERS_QUESTIONS } from './newcomers-questions';

/**
 * The keys are also the ids of the wish for logged numbers, read with `Object.keys` while the
 * module loads, so this must stay above `QUESTIONS`. `HEARD_FIGURES` comes last and wins where it
 * has the same key.
 */
const FIGURES: Readonly<Record<string, AskedFigure>> = {
  'number:workouts': { kind: 'training' },
  'number:lastlift': { kind: 'training' },
  'number:weight': { kind: 'weightChange' },
  ...HEARD_FIGURES,
};

/** Where more is told of a number. */
const MORE_OF_IT: Readonly<Record<string, string>> = {
  'number:streak': 'goals',
  'number:level': 'goals',
};

/**
 * "150 grams of protein" sets a target, but "77 g left" only reports. Words for what is left rule
 * a match out anywhere in the text, words for eating only after the amount. The amount needs at
 * least two digits, so "5 g" is no target.
 */
const SETS_A_TARGET =
  /^(?!.*(?:left|remaining|باقي|فاضل|ناقص|تبقي)).*[0-9]{2,4} ?(?:g|grams?|gm|k?cals?|calories|جرام|جم|غرام|سعر\p{L}*|كالوري)(?!\p{L})(?!.*(?:left|eat|ate|اكلت|باقي|فاضل))/u;
export const SET_THERE: LocalizedText = {
  ar: 'اختار هدفك بنفسك هنا: {path}. خطة الأكل هتمشي عليه.',
  en: 'Set your own target here: {path}. Your meal plan follows it.',
};

const OF_PROTEIN = /protein|بروتين/;
/**
 * In English the question word must come before the eating word, with anything in between. In
 * Arabic either order counts, since the question word often ends the sentence.
 */
const WHAT_TO_EAT =
  /(?<!\p{L})(?:what|which|something|anything)(?!\p{L}).*(?<!\p{L})(?:eat|have|food|foods|snack|dinner|get)(?!\p{L})|(?<!\p{L})و?(?:[انب]?اكل|[انب]?تعشي|[انب]?كمله?|[انب]?جيبه?) (?:ايه|وش|ويش|شو|ايش|شنو)(?!\p{L})|(?<!\p{L})(?:ايش|وش|شو|شنو|ماذا|ما الذي) (?:\p{L}+ )?[انب]?اكل(?!\p{L})/u;

const NO_WORKOUT =
  /(?<!\p{L})(?:no|without|isn'?t|not) (?:a |any )?(?:workout|training|exercise)|(?:مفيش|مافيش|ما في|مافي|لا يوجد|لا توجد|ليس هناك|من غير|بدون) (?:اي )?(?:ال)?تمر[يا]/u;
const REST_DAY: LocalizedText = {
  ar: 'النهارده راحة: عضلك بيقوى فيها.',
  en: "Today is for rest: that's when your muscles get stronger.",
};
/** "Why legs again today?" knows that it is their turn. */
const AGAIN = /(?<!\p{L})(?:again|برضه|برضو|تاني|ثاني|كمان مره|مره (?:تانيه|ثانيه|اخري))(?!\p{L})/u;
/** When muscles or exercises come next: who asks why there are none may only have to wait. */
export const turnOf = (
  wanted: readonly string[],
  names: LocalizedText,
  context: Message['context'],
  planned = names,
): LocalizedText => {
  // The result is a text in either case, so a caller can't use `??` after it to go on; it has to
  // decide beforehand whether a turn is the right answer. `planned` names what the heading
  // announces where that differs from what was asked for.
  const next = context.turnOf?.(wanted);
  return next
    ? joinTexts([filledText(THEIR_TURN, { names: planned }), next])
    : filledText(NO_TURN, { names });
};
export const THEIR_TURN: LocalizedText = {
  ar: 'أقرب تمرين فيه {names}:',
  en: 'The next workout that includes {names}:',
};
const NO_TURN: LocalizedText = {
  ar: 'تمارينك الجاية مفيهاش {names}. لو عايز ده يتغيّر، قولّي.',
  en: "Your next workouts don't include {names}. If you want to change that, tell me.",
};
const isAtHome = (item: string): boolean => HOME_KIT.includes(item);
/**
 * Caps the list of suggestions: of nine fitting exercises, the first four in catalog order are
 * named, and the library holds the rest.
 */
const MOST_NAMED = 4;
const TRY_THESE: LocalizedText = {
  ar: 'جرّب: {names}. وباقي التمارين هنا: {path}.',
  en: "Try these: {names}. You'll find more here: {path}.",
};

const IS_FOR_YOU: LocalizedText = {
  ar: 'من اللي أعرفه عنك، تقدر تعمل {exercise}. ابدأ بالراحة وزوّد لما يبقى سهل. لو حاجة وجعتك، وقّف وقولّي.',
  en: 'From what I know about you, {exercise} is fine. Start gently, and add a little once it feels easy. If anything hurts, stop and tell me.',
};
const IS_LEFT_OUT: LocalizedText = {
  ar: '{exercise} متشال من خطتك دلوقتي، عشان حاجة قلتها عن جسمك أو عن اللي مش بتحبه.',
  en: 'Your plan leaves out {exercise} for now, because of something you told me about your body or what you dislike.',
};
const MAY_FALL: LocalizedText = {
  ar: 'ممكن تقع وانت بتعمل {exercise}، ومن سن ٦٠ الوقعة بتأذي أكتر. لو مش متعوّد عليه، اختار تمرين رجليك فيه ثابتة على الأرض.',
  en: "You could fall doing {exercise}, and from age 60 a fall does more harm. If you aren't used to this exercise, choose one that keeps your feet on the ground.",
};
const TOO_EARLY: LocalizedText = {
  ar: 'لسه بدري على {exercise}: محتاج قوة ومهارة بييجوا مع الوقت. ابدأ بتمارين أسهل لنفس العضل.',
  en: "It's too early for {exercise}: it takes strength and skill that come with time. Start with easier exercises for the same muscles.",
};
const ASK_FIRST: LocalizedText = {
  ar: 'بعد اللي قلته عن جسمك، اسأل الأول دكتورك أو أخصائي العلاج الطبيعي إذا كان ينفع تعمل {exercise}.',
  en: "Because of what you've told me about your body, ask your doctor or physiotherapist first whether {exercise} is right for you.",
};
/** "My spine is fused, can I squat?" Nobody but a doctor knows, unless it has healed. */
const TELLS_OF_BODY = anyOf(
  /(?<!\p{L})my (?!goals?|gym|plan|program|level|weight|height|age|home|time|kit|coach|trainer|friend|form)\p{L}+ (?:\p{L}+ )?(?:is|are|was|were|has|had|got|keeps?)(?!\p{L})/u,
  /(?<!\p{L})i(?:'ve| have| had)(?: got| had)? (?!\p{N}|to |been|no |never|only|just|time|access|(?:an? |the |some )?(?:gym|bench|rack|bar|barbell|dumbbells?|kettlebells?|bands?|weights?|question|goal|coach|trainer|home)(?!\p{L}))/u,
  /(?<!\p{L})(?:عندي|معايا|فيني|لدي|عامله?|مركبه?) (?!\p{N}|وقت|بس|جيم|بنش|راك|بار|دمبل|كيتل|استك|سؤال|سوال|هدف|كوتش|مدرب)/u,
);
const HAS_HEALED =
  /(?<!\p{L})(?:heal(?:ed|s)?|recovered|gone|solid|(?:fine|ok|okay|good|great|better|strong) (?:now|again)|و?(?:خف(?:ت|يت)?|شفيت?|طاب(?:ت)?|طبت|تمام|كويسه?|سليمه?|راح(?:ت)?|زي الفل))(?!\p{L})/u;

/** What is right for most isn't for whoever may not do it, tells of a body that nobody knows, may fall, or has only begun. */
function whetherFor(
  exercise: ExerciseRecord,
  { text, context: { body, said = text }, profile, now }: Message,
): LocalizedText {
  // `body`, where the context has it, stands in for the profile in both checks, while age and
  // experience below still come from the profile.
  const isAllowed =
    isExerciseAllowed(exercise, body ?? profile) && !harmfulTo(body ?? profile, now)(exercise);
  if (!isAllowed) return IS_LEFT_OUT;
  // The checks run from the strictest down and the first that applies is the answer, so their
  // order is part of the rule. A beginner of an older age who asks about an advanced exercise with
  // impact hears `MAY_FALL`, not `TOO_EARLY`. `said` falls back to `text` when the context has
  // none.
  if (TELLS_OF_BODY.test(said) && !HAS_HEALED.test(said)) return ASK_FIRST;
  if (olderAdult(profile, now) && exercise.demands.includes('impact')) return MAY_FALL;
  return profile.experience === 'beginner' && exercise.skillTier === 'advanced' ? TOO_EARLY : IS_FOR_YOU;
}

/** "Front or back squats", "القرفصاء الأمامية والخلفية": both halves share a name. */
const withSharedName = (text: string): string =>
  text
    .replace(THE_USUAL_ONE, (usual) => `${usual.startsWith('و') ? 'و' : ''} ${LIFT.exec(text)?.[0] ?? usual}`)
    .replace(/(?<!\p{L})([a-z]+) (or|and|vs|versus) ([a-z]+) ([a-z]+)/u, '$1 $4 $2 $3 $4')
    .replace(
      /(?<!\p{L})(\p{L}{3,}) (\p{L}{3,}) ((?:ام|او|ولا|و) ?)(?:ال)?(\p{L}{3,})(?!\p{L})/u,
      '$1 $2 $3$1 $4',
    );

/** "A Romanian deadlift and a normal one." */
const THE_USUAL_ONE =
  /(?<!\p{L})(?:(?:an? |the )?(?:normal|regular|usual|standard|conventional) ones?|و?(?:ال)?عاديه?)(?!\p{L})/u;
/**
 * Gives "a normal one" its name: in "a romanian deadlift and a normal one" the first lift found is
 * "deadlift", which takes the place of "a normal one". If no lift is found, the words stay as they
 * are.
 */
const LIFT =
  /(?<!\p{L})(?:deadlifts?|squats?|bench(?: press)?|lunges?|curls?|push ?ups?|pull ?ups?)(?!\p{L})|دي?د ?لي?فت|سكوات|بنش|لانج\p{L}*|كيرل/u;

/** "When's leg day?" rather than "is it legs today?" */
const ASKS_WHEN =
  /(?<!\p{L})(?:when(?:'?s)?|which day|what day|next|ا?متي|ايمتي|يوم ايه|اي يوم|دور)(?!\p{L})/u;

const ASKS_WHY = /(?<!\p{L})(?:why|ليه|لماذا|ليش|علاش)(?!\p{L})/u;

/** "What did I do on Monday?" */
const IS_OVER =
  /(?<!\p{L})(?:did|was|were|trained|lifted|went)(?!\p{L})|(?<!\p{L})(?:عملت|لعبت|ا?تمرنت|ا?تدربت|كان|سويت|خلصت)(?!\p{L})/u;

/** The review is of this week. */
const OF_ANOTHER_TIME =
  /(?<!\p{L})(?:months?|last week)(?!\p{L})|شهر|(?:ال)?اسبوع (?:اللي فات|الماضي|السابق)/u;

/** What to do next follows from this week too. */
const ASKS_AHEAD =
  /(?<!\p{L})(?:focus|work on|improve|should|next)(?!\p{L})|(?<!\p{L})[اب]?(?:ركز|شتغل|حسن)(?!\p{L})/u;

/** "How much can I lose in a month without it being unhealthy?" is the same for everybody. */
const { losefast } = NEWCOMERS_QUESTIONS;
/**
 * Tested before the goal weight is looked up, because a question about what is healthy has the
 * same answer for everybody and needs no log.
 */
const ASKS_WHAT_IS_SAFE =
  /(?<!\p{L})(?:(?:un)?healthy|safe(?:ly)?|صحيا?|امن|امان|[اي]?ضر(?:ني|ر)?)(?!\p{L})/u;

/** What stands in the user's own log, or follows from it. */
/** What hides abs. */
const OF_BELLY_FAT =
  /(?<!\p{L})(?:belly|tummy|love handles|stomach fat|flat stomach|(?:ال|لل)?كرش\p{L}*)(?!\p{L})/u;

/**
 * Functions of the context are called with `?.()`, so undefined stands both for a missing function
 * and for nothing to tell. Either way the handler moves on to its next source.
 */
export const QUESTIONS = [
  wish({
    ids: ['whysession'],
    name: { ar: 'ليه تمرين النهارده كده', en: "why today's workout is like this" },
    uses: ['when', 'muscles', 'minutes', 'exercises', 'change'],
    does({ muscles }, { text, context }) {
      // An empty list means that there is no session to give reasons for; the steps for a plan to
      // come or a day of rest are reached only then.
      const reasons = context.sessionReasons?.() ?? [];
      // "Why no abs today?" wants to know when they have their turn.
      const turn =
        muscles.length > 0 && reasons.length > 0 && !AGAIN.test(text)
          ? turnOf(muscles, textList(muscles.map(muscleText)), context)
          : undefined;
      if (turn) return explained(turn);
      if (reasons.length > 0) return explained(joinTexts(reasons));
      // When the plan itself is still to come, that explains everything else, so it goes before
      // the day of rest. Only in this case does the answer lead to the training page.
      const missing = context.planToCome?.();
      const place = missing && placeWith('train');
      const next = NO_WORKOUT.test(text) ? context.nextWorkout?.() : undefined;
      // The day of rest is told only together with the next workout, and only if the text speaks
      // of no workout. Otherwise the general reason for today's choice remains.
      const told = missing ?? (next && joinTexts([REST_DAY, next])) ?? plainWhy('todayChoice');
      return { ...explained(told), ...(place && { place: place.href }) };
    },
  }),
  wish({
    ids: ['exercisefor'],
    name: { ar: 'تمارين لعضلة معيّنة', en: 'exercises for a muscle' },
    uses: ['muscles', 'exercises', 'kit', 'when', 'change', 'amount'],
    does({ muscles }, { text, context: { body, equipment }, profile, now }) {
      // Comes before any list is made, so that someone asking about the belly after a birth is led
      // to the care page rather than to exercises for the abs.
      if (isBellyAfterBirth(text)) return { ...explained(BELLY_AFTER_BIRTH), place: '/care' };
      const library = placeWith('library');
      const isHarmful = harmfulTo(body ?? profile, now);
      // Exercises named in the text are left out of the suggestions: who asks for something for
      // the chest and mentions the bench press isn't offered the bench press.
      const refused = new Set(exercisesIn(text));
      const isForHome = AT_HOME_PHRASES.test(text);
      // For home, one alternative must consist wholly of home kit; an alternative that needs
      // nothing passes too, as `every` is true for an empty list. The user's own equipment is
      // ignored then. Otherwise it filters the list, and unknown equipment filters nothing.
      const fitting = EXERCISES.filter(
        (exercise) =>
          // No exercise for the abs is a staple.
          (exercise.staple || hasNickname(exercise.id)) &&
          !refused.has(exercise.id) &&
          (isForHome
            ? exercise.equipmentAlternatives.some((kit) => kit.every(isAtHome))
            : !equipment || isEquipmentEligible(exercise, equipment)) &&
          directMuscles(exercise).some((muscle) => muscles.includes(muscle)) &&
          isExerciseAllowed(exercise, body ?? profile) &&
          !isHarmful(exercise),
      );
      // With nothing that fits, the library itself is the answer; without a library page there is
      // none.
      if (!library || fitting.length === 0) return library && foundAt(library);
      const names = joinTexts(
        fitting.slice(0, MOST_NAMED).map(({ id }) => nameOf(id)),
        COMMAS,
      );
      return { ...explained(filledText(TRY_THESE, { names, path: library.path })), place: library.href };
    },
  }),
  wish({
    ids: ['compare'],
    name: { ar: 'مقارنة بين تمرينين', en: 'comparing two exercises' },
    uses: ['exercises', 'muscles', 'kit', 'when', 'change', 'amount'],
    does({ exercises }, { text, context, profile }) {
      // "I don't want squats or deadlifts." Between two "ولا" is "or".
      const said = text.replace(/(?<!\p{L})ولا(?!\p{L})/gu, 'او');
      // "ولا" was turned into "or" first, since as a refusal it would make "squats or deadlifts?"
      // look like two unwanted exercises. Any exercise still unwanted means that the message
      // refuses rather than compares.
      if (directions(said, 'wanted', (part) => exercisesOf(part, context)).unwanted.length > 0)
        return undefined;
      // "Sit-ups or planks for the belly?" No exercise decides that.
      if (OF_BELLY_FAT.test(text)) return answerAbout('belly', profile);
      // Only when fewer than two were found is the text read again with the shared name written
      // out: "front or back squats" becomes "front squats or back squats" and gives two.
      const both = exercises.length > 1 ? exercises : exercisesOf(withSharedName(text), context);
      // Each find is a list of ids, of which the first stands for the exercise. A third exercise
      // isn't compared.
      const told = comparedWith(both[0]?.[0], both[1]?.[0]);
      return told && explained(joinTexts(told, LINES));
    },
  }),
  wish({
    ids: ['rightforme'],
    name: { ar: 'تمرين ينفعك ولا لأ', en: 'whether an exercise is right for you' },
    uses: ['exercises', 'muscles', 'kit', 'when', 'weeks', 'amount', 'change'],
    does({ exercises }, message) {
      const exercise = exerciseById(exercises[0]?.[0] ?? '');
      if (!exercise) return undefined;
      const answer = whetherFor(exercise, message);
      // All five texts that `whetherFor` can give hold `{exercise}`, so a new one can use it as
      // well.
      return explained(filledText(answer, { exercise: inSentence(nameOf(exercise.id)) }));
    },
  }),
  wish({
    ids: ['nextworkout'],
    name: { ar: 'تمرينك الجاي إمتى', en: 'when your next workout is' },
    uses: ['when', 'muscles', 'weekdays', 'exercises', 'minutes'],
    does({ when, weekdays, muscles, exercises: [exerciseIds] }, { text, context, now, profile }) {
      const place = placeWith('train');
      // A weekday with a verb in the past asks about the log, not the plan. If the log has nothing
      // to tell, the message is still answered as a question about what comes next.
      const done = weekdays.length > 0 && IS_OVER.test(text);
      const then = done ? context.figure?.({ kind: 'training' }, text) : undefined;
      if (then) return explained(then);
      // Counted from the user's own calendar day, not from the clock: if it is Thursday for them,
      // this is Saturday.
      const inTwoDays = weekdayOf(shiftDate(dayOrUtcDay(now, profile.timezone), 2));
      // Two or more weekdays name no single day, so they are dropped here, unless 'tomorrow' was
      // said. A day two days ahead, read from the text below, beats both.
      const named = when === 'tomorrow' ? when : weekdays.length === 1 ? weekdays[0] : undefined;
      const day = nearDayIn(text) === 2 ? inTwoDays : named;
      const turn = muscles.length > 0 && ASKS_WHEN.test(text) ? muscles : undefined;
      // "When do I bench next?"
      const turnOfLift = exerciseIds && ASKS_WHEN.test(text) ? context.turnOf?.(exerciseIds) : undefined;
      // The turn of a named lift comes first, then a day, then muscles. Muscles count only if the
      // text asks when; "is it legs today?" simply gets the next workout.
      const told = turnOfLift ?? context.nextWorkout?.(day ?? turn) ?? context.planToCome?.();
      return told ? { ...explained(told), ...(place && { place: place.href }) } : place && foundAt(place);
    },
  }),
  wish({
    ids: ['week'],
    name: { ar: 'أسبوعك كان عامل إزاي', en: 'how your week was' },
    uses: ['when', 'change', 'weekdays'],
    does({ weekdays: [day, ...others] }, { text, context }) {
      // "How's Saturday looking?"
      const planned =
        day !== undefined && others.length === 0 && !IS_OVER.test(text)
          ? context.nextWorkout?.(day)
          : undefined;
      if (planned) return explained(planned);
      const other =
        OF_ANOTHER_TIME.test(text) && !ASKS_AHEAD.test(text)
          ? context.figure?.({ kind: 'training' }, text)
          : undefined;
      if (other) return explained(other);
      const lines = context.weeklyReview?.() ?? [];
      return lines.length > 0 ? explained(joinTexts(lines, LINES)) : undefined;
    },
  }),
  wish({
    ids: Object.keys(FIGURES),
    name: { ar: 'رقم من سجلك', en: 'a number from your log' },
    uses: ['when', 'muscles', 'exercises', 'kit', 'weeks', 'weekdays', 'change'],
    does({ exercises: [exerciseIds] }, { text, context }, id) {
      // "Why is today's workout so short?" wants the plan's reasons, as long as there are any beside what it holds.
      const reasons = id === 'number:size' && ASKS_WHY.test(text) ? (context.sessionReasons?.() ?? []) : [];
      // A single reason isn't enough to explain the size, so the number itself is told instead.
      if (reasons.length > 1) return explained(joinTexts(reasons));
      const ofLift = id === 'number:lastlift' && exerciseIds && ({ kind: 'bestLift', exerciseIds } as const);
      // A figure read from the text beats the one that belongs to the id. `||` is needed because
      // `ofLift` can be false, which `??` would let through.
      const asked = askedFigureIn(text) ?? (ofLift || FIGURES[id]);
      const figure = asked && context.figure?.(asked, text);
      // The plan to come is asked for only when there is no figure. It then also decides the
      // place: the training page rather than the one with more about the number.
      const missing = figure ? undefined : context.planToCome?.();
      const told = figure ?? missing;
      const place = placeWith(missing ? 'train' : (MORE_OF_IT[id] ?? ''));
      return told ? { ...explained(told), ...(place && { place: place.href }) } : place && foundAt(place);
    },
  }),
  wish({
    ids: ['number:goal'],
    name: { ar: 'هدف وزنك، وتوصله إمتى', en: "your goal weight, and when you'll get there" },
    uses: ['when', 'weeks', 'amount', 'change'],
    does(_, { text, context }) {
      if (ASKS_WHAT_IS_SAFE.test(text) && losefast) return explained(losefast.answer);
      const place = placeWith('weight');
      const told = context.figure?.({ kind: 'weightGoal' }, text);
      // Unlike most numbers here, a missing goal figure gives no answer at all, not even the page
      // for the weight.
      return told && { ...explained(told), ...(place && { place: place.href }) };
    },
  }),
  wish({
    ids: ['number:protein', 'number:calories'],
    name: { ar: 'فاضلك أكل قد إيه النهارده', en: 'how much you can still eat today' },
    uses: ['foods', 'when', 'amount'],
    does(_, { text, context }) {
      // "77 g of protein left, what should I eat?"
      const foods = OF_PROTEIN.test(text) && WHAT_TO_EAT.test(text) ? context.proteinFoods?.() : undefined;
      const search = placeWith('foodSearch');
      // Needs both the foods and the page to search them; if either is missing, the message is
      // treated like any other about today's food.
      if (foods && search) return { ...explained(foods), place: search.href };
      // "150 grams of protein" is set on a page of its own.
      const targets = placeWith('targets');
      // A question that holds an amount, such as "is 150 g of protein enough?", isn't meant to set
      // a target, hence the check with `isQuestion`.
      if (targets && SETS_A_TARGET.test(text) && !isQuestion(text)) return foundAt(targets, SET_THERE);
      const place = placeWith('food');
      const told = context.foodToday?.(text);
      return told ? { ...explained(told), ...(place && { place: place.href }) } : place && foundAt(place);
    },
  }),
  wish({
    ids: ['foodfacts'],
    name: { ar: 'سعرات أكلة وبروتينها', en: "a food's calories and protein" },
    uses: ['foods', 'amount', 'numbers', 'when', 'change'],
    isTold: true,
    does(_, { text, context }) {
      const place = placeWith('foodSearch');
      const told = context.foodFacts?.(text);
      return told ? { ...explained(told), ...(place && { place: place.href }) } : place && foundAt(place);
    },
  }),
  wish({
    ids: ['undo'],
    name: { ar: 'تتراجع عن آخر تعديل', en: 'undoing the last change' },
    uses: ['when', 'minutes', 'days'],
    does({ when }, { profile, context: { before } }) {
      // Going back needs a stored earlier state. Without one, or when only today is meant, the
      // user is shown the program page instead.
      if (before && when !== 'today') return changedBackTo(before, profile);
      const place = placeWith('program');
      return place && foundAt(place, UNDO_IS_BELOW);
    },
  }),
];

/** What was changed last goes back, as he promised. */
export function changedBackTo(
  {
    scheduledWeekdays,
    durationMinutes,
    adaptiveLimits,
    restrictedPatterns,
    programAdjustments,
    excludedExerciseIds,
    favoriteExerciseIds,
    lockedExerciseIds,
    ...settings
  }: NonNullable<Message['context']['before']>,
  profile: Message['profile'],
): Done {
  const { restrictedPatterns: now } = profile;
  // The first list holds what was added since, the second what was removed. With [a, b] excluded
  // now and [b, c] before, a is included again and c is excluded again. Favorites and locks work
  // the same way, so the order of the names on the left matters.
  const [include, exclude] = changedBack(profile.excludedExerciseIds, excludedExerciseIds);
  const [unfavorite, favorite] = changedBack(profile.favoriteExerciseIds, favoriteExerciseIds);
  const [unlock, lock] = changedBack(profile.lockedExerciseIds, lockedExerciseIds);
  // An empty list is truthy and counts on purpose here: it says that the list was empty before,
  // while undefined says that the change left it alone.
  const isOfExercises = [excludedExerciseIds, favoriteExerciseIds, lockedExerciseIds].some(Boolean);
  const [ended, again] = changedBack(profile.programAdjustments, programAdjustments);
  // `settings` is whatever wasn't taken out by name in the parameters, and it goes back as it was.
  // A field that needs more than being overwritten must be named there, or it ends up in the patch
  // unchanged.
  const patch = {
    ...settings,
    ...(programAdjustments && {
      programAdjustments: { endIds: ended.map(({ id }) => id), ...(again.length > 0 && { add: again }) },
    }),
  };
  const isOfLimits = adaptiveLimits !== undefined || restrictedPatterns !== undefined;
  const isOfTime = scheduledWeekdays !== undefined || durationMinutes !== undefined;
  const weekdays = scheduledWeekdays === undefined ? null : [...scheduledWeekdays];
  // Patch and asks can both be present, each only if it has something to do. Inside the actions,
  // null marks what the change hadn't touched: with only the duration stored, `weekdays` is null.
  // Patterns go back by difference: those restricted before but not now are avoided, and those
  // restricted now but not before are allowed.
  return {
    ...(Object.keys(patch).length > 0 && { patch }),
    ...((isOfTime || isOfLimits || isOfExercises) && {
      asks: {
        ...(isOfExercises && { exercises: { include, exclude, unfavorite, favorite, unlock, lock } }),
        actions: [
          ...(isOfTime
            ? [
                {
                  kind: 'schedule' as const,
                  daysPerWeek: null,
                  weekdays,
                  durationMinutes: durationMinutes ?? null,
                },
              ]
            : []),
          ...(isOfLimits
            ? [
                {
                  kind: 'limits' as const,
                  noImpact: adaptiveLimits ? adaptiveLimits.noImpact === true : null,
                  noFloor: adaptiveLimits ? adaptiveLimits.noFloor === true : null,
                  avoidPatterns: (restrictedPatterns ?? []).filter((id) => !now.includes(id)),
                  allowPatterns: restrictedPatterns
                    ? now.filter((id) => !restrictedPatterns.includes(id))
                    : [],
                },
              ]
            : []),
        ],
      },
    }),
    lines: [BACK],
  };
}

/** What a list has now and hadn't before, and the other way round; nothing where the change left it alone. */
function changedBack<Each>(now: readonly Each[] = [], before: readonly Each[] | undefined): [Each[], Each[]] {
  // Compares by content, because two equal adjustments are still different objects. One that kept
  // its id but changed otherwise therefore counts as both new and gone: it is ended and the
  // earlier one is added again.
  const isIn = (list: readonly Each[], one: Each) =>
    list.some((other) => canonicalJson(other) === canonicalJson(one));
  // Only undefined means untouched. An empty `before` goes on, and all that the list has now is
  // then returned as added.
  if (!before) return [[], []];
  return [now.filter((each) => !isIn(before, each)), before.filter((each) => !isIn(now, each))];
}
const BACK: LocalizedText = {
  ar: 'نرجّع كل حاجة زي ما كانت قبل آخر تعديل.',
  en: 'Everything goes back to how it was before the last change.',
};
