import type { LocalizedText } from '@velmo/contracts';
import { type ExerciseRecord, exerciseById } from '@velmo/exercise-catalog';
import { type Matter, matterAsked, OF_PUSH_UPS } from '../asked-of-form';
import { nameOf } from '../exercise-texts';
import { exercisesOf } from '../heard/details';
import { answerAbout } from '../heard/subjects/common-questions';
import { explained } from '../readers/questions';
import { joinTexts, LINES, type Message, readWith } from '../reading';
import { dangersIn } from './dangers';
import type { Way } from './way';

/** "How wide do I grip the bar on bench?": the exercise's own steps and mistakes tell it, or else what holds for all. */
export const formAsked: Way = ({ message }) => {
  const matter = matterAsked(message.text);
  const exercise = matter && exerciseAsked(message);
  if (!exercise || dangersIn(message).readers.length > 0) return undefined;
  const isSquat = exercise.pattern === 'squat' || exercise.pattern === 'lunge';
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

const MOST_TOLD = 3;

/** The steps that speak of the matter, and its mistakes where they do or where those are asked for. */
function toldBy(
  { setup, steps, mistakes }: ExerciseRecord,
  { told, isOfMistakes }: Matter,
): readonly LocalizedText[] {
  if (!told) return [];
  const lines = [...(setup ? [setup] : []), ...pairs(steps)];
  const ofMatter = isOfMistakes ? [] : lines.filter(({ en }) => told.test(en)).slice(0, MOST_TOLD);
  const wrong = pairs(mistakes).filter(({ en }) => told.test(en));
  return [
    ...ofMatter,
    ...wrong.map(({ ar, en }) => ({ ar: `غلطات تبعد عنها: ${ar}`, en: `Mistakes to avoid: ${en}` })),
  ];
}

const pairs = (
  lists: { readonly ar: readonly string[]; readonly en: readonly string[] } = { ar: [], en: [] },
) => (lists.ar.length === lists.en.length ? lists.en.map((en, at) => ({ ar: lists.ar[at] ?? en, en })) : []);
