/*
 * Answers complaints and questions about exercises and their loads: too hard, too easy, boring,
 * stuck, which weight, and why this one. Each entry first settles which exercise is meant, the one
 * named or else the one open on screen, and then picks between changing the load, replacing the
 * exercise, changing the whole program or explaining. Figures come from optional functions on the
 * message's context, so the answers fall back to general texts where there is no figure. An
 * undefined result means the entry doesn't take the text, and a `clarify` result asks which
 * exercise was meant.
 */
import type { LocalizedText } from '@velmo/contracts';
import { exerciseById, isUnloaded } from '@velmo/exercise-catalog';
import { resolveTrainingFormula } from '@velmo/training-engine';
import { hasOneWeight } from '../../../../person/places/own-weights';
import { filledText } from '../../../lines/filled-text';
import { broughtBack } from '../../actions/exercise-requests';
import { nameOf, quoted } from '../../exercise-texts';
import { explainExercise } from '../../explain-exercise';
import { eased, hardened, MANY_REPS } from '../../formula/formula-changes';
import { isQuestion } from '../../questions';
import { foundAt, placeWith } from '../../readers/app-places';
import { reasonIn, replaced, stepsTowards, WANTS_TO_GET_THERE } from '../../readers/exercise-trouble';
import { formulaBecomes } from '../../readers/formula';
import { explained } from '../../readers/questions';
import { joinTexts, type Message } from '../../reading';
import { ASKS_WHY_NOT } from '../../telling';
import { ASKS_WHICH, THIS_EXERCISE } from '../../this-exercise';
import type { Details } from '../details';
import { type Done, wish } from '../wish';
import { howHardCareIs } from './care-program';
import { answerAbout } from './common-questions';
import { settings } from './goals';
import { engineSays } from './program';
import { turnOf } from './questions';
import { isBesideFood } from './time';

const ASKS_LEAVE =
  /^(?:(?:so|hey|and) )*(?:can|may|could|should) i (?:do|try|start)(?!\p{L})|^(?:هو |هل |طب )*(?:ينفع|ممكن|اقدر|يمكنني|يصير) (?:ان )?(?:ا?عمل|ا?جرب|العب|ا?سوي|ابدا)(?!\p{L})/u;

/**
 * The keys are the ids of the first entry below. The values are the reasons passed to `replaced`
 * when the text itself gives none.
 */
const REASONS = { hard: 'tooHard', easy: 'tooEasy', bored: 'bored' } as const;

/**
 * The guards are against letters only, so "40kg" matches as well as "40 kg".
 */
const LOAD = /weight|(?<!\p{L})(?:kgs?|kilos?)(?!\p{L})|وزن|كيلو/u;
/** The one in somebody's hands. */
const ONE_LOAD = /(?:the|this) weight(?!s)|(?<!\p{L})(?:ال|هال)وزن(?!\p{L})/u;
/**
 * Counts as talk of load only when an exercise is named, since "heavy" alone may describe the
 * whole workout.
 */
const HEAVY = /(?<!\p{L})(?:too |so |very )?(?:heavy|light)(?!\p{L})|[تث]قيل|خفيف/u;
const TOO_MUCH = /too (?:much|many|high)|(?<!\p{L})(?:كتيره?|كثيره?|واجد|وايد|بزاف)(?!\p{L})/u;
/**
 * Sends a complaint about load on to a replacement: "squats are too heavy, give me an easier
 * version" asks for another exercise, not another weight.
 */
const WANTS_OTHER = /easier|instead|version|other|alternative|اسهل|ابسط|بديل|غيره/;

const ALL =
  /(?<!\p{L})(?:workouts|exercises|program|plan|routine|training|weights|everything|same|every time|always|نفس|كل مره|(?:ال)?(?:تمارين|برنامج|جدول|خطه|اوزان)|كله)(?!\p{L})/u;

/** Who names no exercise speaks of all. */
function allOf({ profile, now, text }: Message, isEasy: boolean): Done {
  // `howHardCareIs` is asked first, and the formula changes only when it has nothing to say. Too
  // easy makes the formula harder; too hard with a word about weight moves to many reps; any other
  // too hard eases it. The current formula goes along as the second argument, next to the new one.
  const formula = resolveTrainingFormula(profile, now);
  return (
    howHardCareIs(profile, !isEasy) ??
    formulaBecomes(isEasy ? hardened(formula) : LOAD.test(text) ? MANY_REPS : eased(formula), formula)
  );
}

/** With no exercise open, the word stands for the workout as well. */
const WORKOUT = /workout|تمرين/;

const LEARNS_FROM_LOG: LocalizedText = {
  ar: 'الخطة بتعرف مستواك من اللي بتسجّله: سجّل أوزانك وعدّاتك في التمرين، أو اعمل «اختبار لياقة سريع» من الإعدادات.',
  en: 'The plan learns your level from what you log: enter your weights and reps in a workout, or take the “Quick fitness check” in Settings.',
};
/** The next loads follow from what is logged. */
const BY_LOG: Done = { lines: [LEARNS_FROM_LOG], isAboutSession: true };

/** Whose load is to change: it is set where it is lifted, and the plan will go on from there. */
export function loadOf(exerciseId: string): Done {
  // No load is changed here: the answer tells where to enter one, and the next loads follow from
  // that entry.
  const { ar, en } = quoted(nameOf(exerciseId));
  return {
    lines: [
      {
        ar: `وانت بتتمرن، اكتب في ${ar} الوزن اللي يناسبك، والخطة هتكمّل منه المرات الجاية.`,
        en: `In the workout, enter a weight for ${en} that suits you, and the plan will go on from there.`,
      },
    ],
    isAboutSession: true,
  };
}

/** What the plan asks for the next time, what was lifted last time, and what the next load follows from. */
function loadsOf(exercises: Details['exercises'], message: Message): Done {
  const { context } = message;
  const open = context.currentExerciseId;
  // Only the first exercise named is looked at, but it may stand for several ids. With none named,
  // the open one is used, and with none open the list is empty.
  const exerciseIds = exercises[0] ?? (open === undefined ? [] : [open]);
  // The first id with a logged set. It decides below which exercise the "last time" figure and the
  // own-weight check are about.
  const lifted = exerciseIds.find((id) => context.events?.some((set) => set.exerciseId === id));
  const planned =
    exerciseIds.length > 0 ? context.figure?.({ kind: 'loadToCome', exerciseIds }, message.text) : undefined;
  // Passes "last time" in place of the person's words, so this figure is asked for in that sense
  // however the question was put.
  const last =
    lifted === undefined
      ? undefined
      : context.figure?.({ kind: 'bestLift', exerciseIds: [lifted] }, 'last time');
  // "Squats" are many exercises: those with a bar, and the one that was done.
  const done = exerciseById(lifted ?? exerciseIds[0] ?? '');
  // With nothing lifted yet, the first id stands in. An empty string serves when there is no id,
  // and an exercise that isn't found counts as loaded.
  const isOwnWeight = done !== undefined && isUnloaded(done);
  const isOnlyLoad = context.equipment !== undefined && hasOneWeight(context.equipment);
  // Own weight is checked first, because somebody with a single dumbbell still does push-ups by
  // reps, not by load.
  const next = isOwnWeight ? NEXT_REPS : isOnlyLoad ? ONLY_LOAD : NEXT_LOAD;
  const told = [planned, next, last].filter((line) => line !== undefined);
  // `next` is in the list in any case, so a length above 1 means that a figure was found. With no
  // figure and the ordinary load text, there is nothing to go on from, and the text for a first
  // set is told instead. The texts for own weight and for a single weight are told even without a
  // figure.
  return explained(told.length > 1 || next !== NEXT_LOAD ? joinTexts(told) : FIRST_LOAD);
}
const ONLY_LOAD: LocalizedText = {
  ar: 'معاك وزن واحد. لو خفيف، الخطة بتزوّد العدّات، وبعدها تبطّأ الحركة أو تجيب أصعب منها. ولو تقيل، اعمل عدّات أقل. سجّل اللي عملته فعلاً والخطة هتكمّل منه.',
  en: 'You have a single weight. Too light? The plan adds reps, then slows them down or picks a harder exercise. Too heavy? Do fewer reps. Log what you really did, and the plan goes on from there.',
};
const NEXT_REPS: LocalizedText = {
  ar: 'عدّات المرة الجاية بتتحسب من اللي بتسجّله. لو المطلوب كتير عليك، اكتب اللي عملته فعلاً والخطة هتكمّل منه.',
  en: 'Your reps for next time come from what you log. Too many for you? Log what you really did, and the plan will go on from there.',
};
const FIRST_LOAD: LocalizedText = {
  ar: 'ابدأ بالوزن اللي التمرين بيقترحه، ولو مش مقترح حاجة ابدأ بوزن خفيف، وأول مجموعة بتظبطه. المناسب: تكمّل العدّات وتبقى لسه قادر على عدّتين تلاتة. لو خفيف أو تقيل، غيّره في التمرين.',
  en: 'Start with the weight that the workout suggests, or with a light one if it suggests none. Your first set shows whether it fits: you should finish and still be able to do 2 or 3 more reps. Too light or too heavy? Change it in the workout.',
};
const NEXT_LOAD: LocalizedText = {
  ar: 'وزن المرة الجاية بيتحسب من اللي بتسجّله. ولو الخطة طالبة عدّات أكتر، الوزن بيبقى أقل. لو خفيف أو تقيل، غيّره في التمرين والخطة هتكمّل منه.',
  en: 'Your next weights depend on what you log. When the plan asks for more reps, the weight is lower. Too light or too heavy? Change it in the workout, and the plan will go on from there.',
};

const WHY_LOADS_CHANGE: LocalizedText = {
  ar: 'الوزن بيمشي على آخر مجموعاتك: لو كمّلت العدّات بيزيد، ولو وقفت بدري كذا مرة بينزل، ولو بعدت عن التمرين فترة بيبدأ أخف.',
  en: 'The weight follows your last sets: it goes up once you do all the reps, and down after you stop early several times. After a break from training, you start lighter.',
};

const FEWER_REPS =
  /(?<!\p{L})(?:(?:few|fewer|less|low|lower|so little|not many|small number of) (?:\p{L}+ )?(?:reps?|repetitions?)|reps? (?:\p{L}+ ){0,3}(?:few|fewer|less|low|lower|dropped|down)|(?:ال)?(?:عد[هات]{1,2}|تكرارات?) (?:\p{L}+ ){0,2}(?:ا?قل(?:ت|يله?)?|نزلت|نقصت))(?!\p{L})/u;
const WHY_FEWER_REPS: LocalizedText = {
  ar: 'العدّات بتقل لما الوزن بيزيد، وعشان بتوقف وانت لسه تقدر على عدّتين تلاتة كمان. ده كفاية عشان العضل يكبر. سهلة عليك؟ اعمل أكتر واكتبها، والخطة هتكمّل منها.',
  en: 'There are fewer reps when the weight goes up, and because you stop while you could still do 2 or 3 more. That is enough for muscle to grow. Too easy? Do more and log them, and the plan goes on from there.',
};

/** How the load of an exercise went lately, what it is to be next, and why; undefined where it hasn't been lifted twice. */
function whyItChanged(exercises: Details['exercises'], { context, text }: Message): Done | undefined {
  const open = context.currentExerciseId;
  // The caller makes sure that an exercise is named or open before it gets here.
  const exerciseIds = exercises[0] ?? (open === undefined ? [] : [open]);
  // Decides the whole result: without recent loads this gives undefined, and `whyload` falls back
  // to `loadsOf`.
  const lately = context.figure?.({ kind: 'recentLoads', exerciseIds }, text);
  const next = context.figure?.({ kind: 'loadToCome', exerciseIds }, text);
  // What is to come tells where its load is from, and that is what was asked.
  return lately && explained(joinTexts(next ? [next, lately] : [lately, WHY_LOADS_CHANGE]));
}

const asksWhich = (about: keyof typeof ASKS_WHICH): Done => ({
  kind: 'clarify',
  clarification: ASKS_WHICH[about],
});
/**
 * When the name covers several exercises, the first id stands for them. A named one goes before
 * the open one.
 */
const namedOrOpen = (exercises: Details['exercises'], { context }: Message): string | undefined =>
  exercises[0]?.[0] ?? context.currentExerciseId;

/** An exercise that somebody doesn't get on with. */
export const TROUBLE = [
  wish({
    ids: Object.keys(REASONS),
    name: { ar: 'تمرين مش ماشي معاك', en: "an exercise that doesn't suit you" },
    uses: ['exercises', 'muscles', 'kit'],
    // The checks run from the widest reading to the narrowest: not a complaint, about a muscle,
    // about all training, about a load, and at last about one exercise. Moving one up changes who
    // gets an answer, as a text often fits several.
    does({ exercises, muscles }, message, id) {
      // "Can I do pistol squats?" finds nothing too hard.
      if (ASKS_LEAVE.test(message.text) && reasonIn(message.text) === undefined) return undefined;
      // "Can't do legs today" isn't about the exercise that happens to be open.
      if (exercises.length === 0 && muscles.length > 0) return undefined;
      // May be undefined from here on, and each return below has an answer for that case.
      const exerciseId = namedOrOpen(exercises, message);
      // Taken as about all training when no exercise is named, the text doesn't point at "this
      // exercise", and it either has a word from ALL or nothing is open. So "too hard" with an
      // exercise open is about that exercise, and with none open about the program. Boredom needs
      // a word from ALL; without one and with nothing open, the person is asked which exercise it
      // is.
      if (
        exercises.length === 0 &&
        (!THIS_EXERCISE.test(message.text) || (exerciseId === undefined && WORKOUT.test(message.text))) &&
        (ALL.test(message.text) || (exerciseId === undefined && id !== 'bored'))
      ) {
        if (id === 'bored') return settings({ varietyPreference: 'varied' });
        // "The weight is too heavy" is about one load that can't be placed, so it gets the advice
        // on logging. "The weights are too heavy" has a word from ALL and changes the formula.
        return ONE_LOAD.test(message.text) && !ALL.test(message.text)
          ? BY_LOG
          : allOf(message, id === 'easy');
      }
      // "Why 40 kg on squats? That's way too much."
      const { said = '' } = message.context;
      // Three ways to speak of load: a word for weight, "heavy" or "light" beside a named
      // exercise, or "too much" after a `said` that holds both a load word and a number. In the
      // example above, "40 kg" supplies both, although the new text names no weight.
      const isOfLoad =
        LOAD.test(message.text) ||
        (exercises.length > 0 && HEAVY.test(message.text)) ||
        (TOO_MUCH.test(message.text) && LOAD.test(said) && /\p{N}/u.test(said));
      // Must come before the replacement below; otherwise somebody who wants a lighter squat would
      // lose the squat.
      if (id !== 'bored' && isOfLoad && !WANTS_OTHER.test(message.text))
        return exerciseId ? loadOf(exerciseId) : BY_LOG;
      // Somebody who finds an exercise too hard but wants to manage it gets steps towards it, not
      // a substitute. It has to be named: an open exercise isn't enough.
      if (id === 'hard' && exerciseId && exercises.length > 0 && WANTS_TO_GET_THERE.test(message.text))
        return stepsTowards(exerciseId, message);
      // A reason read from the text wins over the one from the id, so "too hard, it hurts" can be
      // passed on with a more exact reason than `tooHard`.
      return exerciseId
        ? replaced(exerciseId, reasonIn(message.text) ?? REASONS[id as keyof typeof REASONS], message)
        : asksWhich('trouble');
    },
  }),
  wish({
    ids: ['loadof'],
    name: { ar: 'وزن تمرين معيّن', en: 'the weight for one exercise' },
    uses: ['exercises', 'muscles', 'kit', 'amount', 'numbers', 'change', 'when'],
    does({ exercises }, message) {
      // A question gets figures and an explanation; a statement gets told where to enter the
      // weight, or the general advice when no exercise is known.
      if (isQuestion(message.text)) return loadsOf(exercises, message);
      const exerciseId = namedOrOpen(exercises, message);
      return exerciseId ? loadOf(exerciseId) : BY_LOG;
    },
  }),
  wish({
    ids: ['whyload'],
    name: { ar: 'ليه الوزن ده', en: 'why this weight was chosen' },
    uses: ['exercises', 'muscles', 'kit', 'amount', 'numbers', 'change', 'when'],
    does({ exercises }, message) {
      const { context, text } = message;
      // Comes first because a question about fewer reps has its own answer, whether or not an
      // exercise is named.
      if (FEWER_REPS.test(text)) return explained(WHY_FEWER_REPS);
      if (exercises.length > 0 || context.currentExerciseId !== undefined)
        return whyItChanged(exercises, message) ?? loadsOf(exercises, message);
      // With no exercise named or open, the loads that changed are told if there are any, and
      // otherwise the general rule.
      const changed = context.figure?.({ kind: 'changedLoads' }, text);
      return explained(changed ?? WHY_LOADS_CHANGE);
    },
  }),
  wish({
    ids: ['mylevel'],
    name: { ar: 'قوتك قد إيه', en: 'how strong you are' },
    uses: ['exercises', 'muscles', 'kit', 'amount', 'numbers', 'minutes', 'change', 'when', 'days'],
    does: () => BY_LOG,
  }),
  wish({
    ids: ['whatweight'],
    name: { ar: 'تشيل وزن كام', en: 'how much to lift' },
    uses: ['exercises', 'muscles', 'kit', 'amount', 'change', 'when'],
    // "What do I put on my plate?"
    does: ({ exercises }, message) =>
      exercises.length === 0 && isBesideFood(message) ? undefined : loadsOf(exercises, message),
  }),
  wish({
    ids: ['stalled'],
    name: { ar: 'أوزان واقفة مكانها', en: "an exercise where you're stuck" },
    uses: ['exercises', 'muscles', 'kit', 'amount', 'numbers', 'weeks', 'change', 'when'],
    does({ exercises }, message) {
      const { context, text } = message;
      // Who lifts no more because they are tired needs that week first.
      const lighterWeek = context.lighterWeek?.();
      const offered = lighterWeek && engineSays('lighter week', message);
      // The lighter week is offered only when `engineSays` gives back an `engine` part. Its lines
      // are replaced by the one from the context, and the rest of the offer stays. Otherwise the
      // answer goes on to the usual advice.
      if (lighterWeek && offered?.engine) return { ...offered, lines: [lighterWeek] };
      // Just the first id is used, since the page opened below belongs to a single exercise.
      // Without recent loads for it, the answer falls through to the page of all lifts.
      const [named] = exercises[0] ?? [];
      // The page of all lifts names only those that clearly rise or stand still.
      if (named && context.figure?.({ kind: 'recentLoads', exerciseIds: [named] }, text))
        return {
          ...explained(filledText(STEPS_BACK_OF_ONE, { name: nameOf(named) })),
          place: `/exercise/${named}`,
        };
      const place = placeWith('ranks');
      // Trends are left out when an exercise was named, as they would answer for other lifts. If
      // the place isn't found, nothing is told at all.
      const lifts = exercises.length === 0 ? context.figure?.({ kind: 'trends' }, text) : undefined;
      return place && foundAt(place, lifts ? joinTexts([lifts, STEPS_BACK]) : STEPS_BACK);
    },
  }),
  wish({
    ids: ['whyexercise'],
    name: { ar: 'ليه التمرين ده', en: 'why this exercise was chosen' },
    uses: ['exercises', 'muscles', 'kit', 'amount'],
    does({ exercises, amount }, message) {
      // "Why is my squat only 90?"
      const exerciseId = namedOrOpen(exercises, message);
      // A number makes it a question about load, not about the choice of exercise, so this comes
      // before all the other readings.
      if (amount !== undefined) return loadsOf(exercises, message);
      const { profile, context } = message;
      if (IS_GOOD_FOR_IT.test(message.text)) return answerAbout('joints', profile);
      const [called = []] = exercises;
      // "Why not squats?" fits only a named exercise; the open one is evidently in the workout.
      // When the context has a plan to come, the question is skipped here and the exercise is
      // explained below.
      if (exerciseId && called.length > 0 && ASKS_WHY_NOT.test(message.text) && !context.planToCome?.()) {
        // `broughtBack` is used as a test: if it would include the exercise again, the person had
        // left it out. Its result isn't passed on, so asking why brings nothing back.
        const isLeftOut = broughtBack(called, message).exercises?.include.includes(exerciseId);
        const place = isLeftOut && placeWith('program');
        // Somebody who left it out is shown where to undo that. Anybody else hears about its turn,
        // and a name that covers several exercises is passed with ANY_KIND.
        return place
          ? foundAt(place, filledText(LEFT_OUT, { name: nameOf(exerciseId) }))
          : explained(turnOf(called, nameOf(exerciseId), context, called.length > 1 ? ANY_KIND : undefined));
      }
      if (exerciseId) {
        // A coming plan goes before the current one, and null stands for having neither.
        const plan = context.comingPlan?.() ?? context.plan ?? null;
        return explained(joinTexts(explainExercise(exerciseId, profile, plan)));
      }
      // Only the Arabic word can mean the workout, so an English "why this exercise?" with nothing
      // open goes straight to asking which. When there are reasons for the session, they are told
      // with a request to name an exercise if one was meant.
      const ofToday = MAY_BE_WORKOUT.test(message.text) ? (context.sessionReasons?.() ?? []) : [];
      return ofToday.length > 0 ? explained(joinTexts([...ofToday, NAME_ONE])) : asksWhich('why');
    },
  }),
];

/** "My knee clicks. Is this exercise good for it?" In Arabic "for it" sounds like "why". */
export const IS_GOOD_FOR_IT =
  /(?<!\p{L})(?:good|ok|okay|safe|fine) for (?:it|them)(?!\p{L})|(?:كويس|مناسب|مفيد|امان|زين|منيح|جيد)\p{L}* (?:ليها|لها|ليهم|لهم)(?!\p{L})/u;
/** In Arabic an exercise and a workout have the same word. */
const MAY_BE_WORKOUT = /تمرين/;
const NAME_ONE: LocalizedText = {
  ar: 'ولو قصدك حركة معيّنة، اكتب اسمها.',
  en: 'If you mean one exercise, tell me its name.',
};
const ANY_KIND: LocalizedText = { ar: 'حركة زي دي', en: 'an exercise like that' };
/**
 * `filledText` is given just the name; `{path}` is still in the text when it goes to `foundAt`.
 */
const LEFT_OUT: LocalizedText = {
  ar: 'انت استبعدت {name} من تمارينك. تقدر ترجّعه من هنا: {path}.',
  en: '{name}: you left it out of your workouts. You can bring it back here: {path}.',
};

/**
 * Has no `{path}`, unlike the text for all lifts, because the answer carries the exercise's page
 * as its `place`.
 */
const STEPS_BACK_OF_ONE: LocalizedText = {
  ar: 'طبيعي إن الوزن يقف شوية في تمرين. سجّل كل مجموعة: لو فضل واقف، الخطة بتنزّل الوزن خطوة وتزوّده من عندها تاني. أرقامك في {name} في صفحته، تحت «تقدّمي»:',
  en: "It's normal to get stuck on an exercise. Log every set: if you stay stuck, the plan takes the weight down a step and builds up again. Your numbers for {name} are on its page, under “My progress”:",
};
const STEPS_BACK: LocalizedText = {
  ar: 'طبيعي إن الوزن يقف شوية في تمرين. سجّل كل مجموعة: لو فضل واقف، الخطة بتنزّل الوزن خطوة وتزوّده من عندها تاني. تقدّمك في كل رفعة هنا: {path}.',
  en: "It's normal to get stuck on an exercise. Log every set: if you stay stuck, the plan takes the weight down a step and builds up again. See how each exercise is going here: {path}.",
};
