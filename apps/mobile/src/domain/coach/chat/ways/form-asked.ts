/*
 * Explains an exercise in reply to a question about its form. formAsked first lets whatItIs answer
 * a plain "what is that?" with the full steps. Otherwise it needs both a matter, such as grip, and
 * an exercise, named or open on screen; toldBy then picks the exercise's own lines on that matter,
 * and a common answer fills in where there are none. Either path gives nothing when dangersIn
 * finds something.
 */
import type { LocalizedText } from '@velmo/contracts';
import { type ExerciseRecord, exerciseById } from '@velmo/exercise-catalog';
import { type Matter, matterAsked, OF_PUSH_UPS } from '../asked-of-form';
import { nameOf } from '../exercise-texts';
import { exercisesOf } from '../heard/details';
import { answerAbout } from '../heard/subjects/common-questions';
import { howItIsDone } from '../how-it-is-done';
import { anyOf } from '../phrases';
import { explained } from '../readers/questions';
import { joinTexts, LINES, type Message, readWith } from '../reading';
import { dangersIn } from './dangers';
import type { Way } from './way';

/** "How wide do I grip the bar on bench?": the exercise's own steps and mistakes tell it, or else what holds for all. */
export const formAsked: Way = ({ message }) => {
  const told = whatItIs(message);
  if (told) return told;
  const matter = matterAsked(message.text);
  const exercise = matter && exerciseAsked(message);
  if (!exercise || dangersIn(message).readers.length > 0) return undefined;
  const isSquat = exercise.pattern === 'squat' || exercise.pattern === 'lunge';
  // For squats and lunges an answer in ofSquats replaces the exercise's own lines, which are then
  // not even looked up. Without one they are treated like the rest.
  const known = isSquat ? matter.ofSquats : undefined;
  const own = known === undefined ? toldBy(exercise, matter) : [];
  const about = known ?? matter.about;
  const common = about === undefined ? undefined : answerAbout(about, message.profile);
  const found =
    own.length > 0
      ? {
          ...explained(joinTexts([named(exercise), ...own], LINES)),
          place: `/exercise/${exercise.id}` as const,
        }
      : common;
  return found && { found: readWith([() => found], message) };
};

/** "Skull crushers?? What is that?": its steps. Where more is asked of it, or another one is named, that has its own answer. */
function whatItIs(message: Message): ReturnType<Way> {
  const { text, context } = message;
  if (!ASKS_WHAT_IT_IS.test(text) || ASKS_MORE.test(text)) return undefined;
  const named = exercisesOf(text, context);
  // Two named exercises give no steps here, since it would be unclear which is meant. The empty id
  // is there for the types: a length of 1 already ensures an entry.
  const steps = named.length === 1 ? howItIsDone(named[0]?.[0] ?? '') : undefined;
  if (!steps || dangersIn(message).readers.length > 0) return undefined;
  return { found: readWith([() => steps], message), isWhole: true };
}
const ASKS_WHAT_IT_IS = anyOf(
  /(?<!\p{L})what(?:'?s| is| are|s)? (?:is |are )?(?:it|that|this|these|those|an? \p{L}+|the \p{L}+)(?: \p{L}+){0,2} *(?:$|[?.!,]| and )|(?<!\p{L})what (?:does|do) (?:the |an? )?(?:\p{L}+ ){1,3}means?(?!\p{L})/u,
  /(?<!\p{L})(?:وش|ويش|ايش|شو|شنو|شنهو|اشنو|ايه|شن)(?: (?:هو|هي|يعني))? (?:ذا|ذي|هذا|هذي|هيدا|هيدي|هاد|هاي|ده|دي|هال)(?:ال)? ?\p{L}+|(?<!\p{L})(?:يعني ايه|ايه هو|ايه هي|وش يعني|شو يعني) \p{L}+|(?<!\p{L})(?:ده|دي|هذا|هذي) (?:ايه|ايش|وش|شو)(?!\p{L})|(?<!\p{L})(?:كيف|ازاي|شلون|كيفاش) (?:بينعمل|بيتعمل|يتعمل|ينعمل|يسوونه|كيدار)(?!\p{L})/u,
);
/**
 * A digit is enough to count as asking more, so "what is a 5x5?" gets no steps from whatItIs.
 */
const ASKS_MORE =
  /\p{N}|(?<!\p{L})(?:easier|harder|other|another|اسهل|اصعب|غيره|weight|kilos?|kg|best|better|better|max|record|goal|instead|problem|wrong|muscles?|difference|between|reps?|sets?|today|tomorrow|next|وزن|احسن|افضل|بدل|فرق|عضل\p{L}*|كام|كم|بكره|غلط|مشكله|الفرق|يوجع\p{L}*|بيوجع\p{L}*)(?!\p{L})/u;

/** The one that is named, or else the one that they have open. */
const exerciseAsked = ({ text, context }: Message): ExerciseRecord | undefined =>
  exerciseById(
    exercisesOf(text, context)[0]?.[0] ??
      (OF_PUSH_UPS.test(text) ? 'pushup' : context.currentExerciseId) ??
      '',
  );

const named = ({ id }: ExerciseRecord): LocalizedText => {
  const { ar, en } = nameOf(id);
  return { ar: `${ar}:`, en: `${en}:` };
};

/**
 * Limits the setup and steps only; mistakes that match are all added.
 */
const MOST_TOLD = 3;

/** The steps that speak of the matter, and its mistakes where they do or where those are asked for. */
function toldBy(
  { setup, steps, mistakes }: ExerciseRecord,
  { told, isOfMistakes }: Matter,
): readonly LocalizedText[] {
  if (!told) return [];
  // The setup goes first, so it also takes one of the three places when it matches. Matching is
  // done on the English line, whatever language the user writes, and the Arabic one comes along
  // with it.
  const lines = [...(setup ? [setup] : []), ...pairs(steps)];
  const ofMatter = isOfMistakes ? [] : lines.filter(({ en }) => told.test(en)).slice(0, MOST_TOLD);
  const wrong = pairs(mistakes).filter(({ en }) => told.test(en));
  return [
    ...ofMatter,
    ...wrong.map(({ ar, en }) => ({ ar: `غلطات تبعد عنها: ${ar}`, en: `Mistakes to avoid: ${en}` })),
  ];
}

/**
 * Lines are joined by position, so lists of different lengths give nothing rather than a
 * translation beside the wrong line. Missing lists count as empty.
 */
const pairs = (
  lists: { readonly ar: readonly string[]; readonly en: readonly string[] } = { ar: [], en: [] },
) => (lists.ar.length === lists.en.length ? lists.en.map((en, at) => ({ ar: lists.ar[at] ?? en, en })) : []);
