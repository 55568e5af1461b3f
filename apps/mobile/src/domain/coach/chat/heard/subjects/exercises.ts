import type { AdjustmentKind, LocalizedText, MuscleId } from '@velmo/contracts';
import { describeProgramAdjustment, resolveAdjustmentDraft } from '@velmo/training-engine';
import { broughtBack, FOREVER_PHRASES } from '../../actions/exercise-requests';
import { limitRequest } from '../../actions/limit-requests';
import { interpretAdjustmentRequest, overruledBy } from '../../adjustments/interpret-adjustment-request';
import { UNWANTED_GROWTH } from '../../growth-words';
import { isWellKnown } from '../../likeliest-exercise';
import { othersFor } from '../../readers/exercise-trouble';
import { endTrial } from '../../readers/program';
import type { Message } from '../../reading';
import { THIS_EXERCISE } from '../../this-exercise';
import { type Details, saysBothWays } from '../details';
import { type Done, question, wish } from '../wish';

const whichExercise = question('أنهي تمرين؟ اكتب اسمه.', 'Which exercise? Name it.');

export function adjusted(
  kind: AdjustmentKind,
  { profile, now }: Message,
  given: { muscles?: readonly MuscleId[]; exerciseIds?: readonly string[]; weeks?: number | undefined },
): Done | undefined {
  const { muscles = [], exerciseIds = [], weeks = null } = given;
  const { adjustment } = resolveAdjustmentDraft(
    { kind, muscles: [...muscles], exerciseNames: [], exerciseIds: [...exerciseIds], regions: [], weeks },
    { now, source: 'coach_local' },
  );
  if (!adjustment) return undefined;
  const { ar, en } = describeProgramAdjustment(adjustment);
  const endIds = overruledBy([adjustment], profile, now);
  return {
    patch: { programAdjustments: { add: [adjustment], ...(endIds.length > 0 && { endIds }) } },
    lines: [{ ar: `${ar}.`, en: `${en}.` }],
    adjustsMuscles: muscles.length > 0,
  };
}

const MOST_EXCLUDED = 5;
const MOST_AVOIDED = 10;
const NONE = { add: [], endIds: [], lines: [], nothingToEnd: false };

export function excluded(
  exercises: readonly string[],
  weeks: number | undefined,
  when: Details['when'],
  message: Message,
): Done | undefined {
  const limit = limitRequest(message.text, { ...message, message: message.text });
  if (limit) return { asks: [limit].flat()[0] ?? {} };
  const { add, lines } = interpretAdjustmentRequest(message.text, message.profile, message.now) ?? NONE;
  const named = add.filter(
    ({ kind, exerciseIds: [first = ''] }) => kind === 'avoidExercise' && isWellKnown(first, message.context),
  );
  // "Neither squats nor deadlifts" are two.
  if (named.length > 1) return { patch: { programAdjustments: { add: named } }, lines };
  const exerciseIds =
    exercises.length > 0 ? exercises : THIS_EXERCISE.test(message.text) ? openOne(message) : [];
  if (exerciseIds.length === 0) return undefined;
  const isForever = FOREVER_PHRASES.test(message.text) && weeks === undefined;
  if (isForever && when !== 'today')
    return { asks: { exercises: { exclude: exerciseIds.slice(0, MOST_EXCLUDED) } } };
  return adjusted('avoidExercise', message, {
    exerciseIds: exerciseIds.slice(0, MOST_AVOIDED),
    weeks: weeks ?? (when === 'today' || when === 'thisWeek' ? 1 : undefined),
  });
}

export const EXERCISES = [
  wish({
    ids: ['exclude'],
    name: { ar: 'تمرين مش عايزه في الخطة', en: 'an exercise you no longer want' },
    uses: ['exercises', 'muscles', 'kit', 'weeks', 'when', 'isOfToday'],
    needs: 'exercises',
    does: ({ exercises, weeks, when, isOfToday }, message) =>
      // "The gym is crowded, and no squats": today.
      excluded(exercises, weeks, when ?? (isOfToday ? 'today' : undefined), message),
  }),
  wish({
    ids: ['bringback'],
    name: { ar: 'تمرين يرجع للخطة', en: 'an exercise to have back' },
    uses: ['exercises', 'muscles', 'kit', 'amount', 'when'],
    needs: 'exercises',
    does({ exercises, amount }, message) {
      // "10 squats" tells what was done.
      if (amount !== undefined) return undefined;
      return exercises.length > 0 ? { asks: broughtBack(exercises, message) } : whichExercise;
    },
  }),
  wish({
    ids: ['favourite'],
    name: { ar: 'تمرين بتحبه', en: 'an exercise you love' },
    uses: ['exercises', 'muscles', 'kit', 'change'],
    needs: 'exercises',
    does: ({ exercises: [first] }) => (first ? { asks: { exercises: { favorite: [first] } } } : undefined),
  }),
  wish({
    ids: ['swap'],
    name: { ar: 'بديل لتمرين', en: 'another exercise instead' },
    uses: ['exercises', 'muscles', 'kit', 'when', 'change'],
    does({ exercises }, message) {
      const [exerciseId] = exercises.length > 0 ? exercises : openOne(message);
      return exerciseId ? othersFor(exerciseId, message.profile, message.context) : whichExercise;
    },
  }),
];

const openOne = ({ context: { currentExerciseId } }: Message) =>
  currentExerciseId === undefined ? [] : [currentExerciseId];

const MUSCLES: Readonly<Record<string, readonly MuscleId[]>> = {
  'grow:chest': ['chest'],
  'grow:back': ['lats', 'upper_back'],
  'grow:shoulders': ['deltoid_lateral', 'deltoid_posterior'],
  'grow:arms': ['biceps', 'triceps'],
  'grow:legs': ['quadriceps', 'hamstrings', 'glutes'],
  'grow:glutes': ['glutes'],
  'grow:abs': ['abs'],
};
/** "I don't want bigger thighs" is no wish for them. */
const isLess = (text: string, change: Details['change']): boolean =>
  change === 'less' || UNWANTED_GROWTH.test(text);

/** "More back and a bit less chest", "not so much chest", "end the chest focus". */
export function asWorded(message: Message): Done | undefined {
  const { text, profile, now } = message;
  const { add, endIds, lines, nothingToEnd } = interpretAdjustmentRequest(text, profile, now) ?? NONE;
  if (nothingToEnd) return endTrial(message);
  if (endIds.length === 0 && !add.some(({ kind }) => kind === 'reduceMuscle')) return undefined;
  return {
    patch: {
      programAdjustments: { ...(add.length > 0 && { add }), ...(endIds.length > 0 && { endIds }) },
    },
    lines,
    adjustsMuscles: true,
  };
}

/** Of "more chest and enough legs" he asks which is which, unless the words say it plainly. */
function bothWays(muscles: readonly MuscleId[], message: Message): Done | undefined {
  if (muscles.length < 2 || !saysBothWays(message.text)) return undefined;
  const worded = asWorded(message);
  const kinds = new Set(worded?.patch?.programAdjustments?.add?.map(({ kind }) => kind));
  return kinds.size > 1 || worded?.patch?.programAdjustments?.endIds ? worded : WHICH_WAY;
}
const WHICH_WAY = question(
  'أنهي عضلة نزوّد شغلها، وأنهي نقلّل؟ قول كل واحدة في رسالة.',
  'Which muscle gets more work, and which less? Tell me each in its own message.',
);

const WHICH_MUSCLE: LocalizedText = { ar: 'أنهي عضلة؟', en: 'Which muscle?' };

export const MUSCLE_WORK = [
  wish({
    ids: Object.keys(MUSCLES),
    name: { ar: 'شغل أكتر لعضلة', en: 'more work for a muscle' },
    uses: ['muscles', 'exercises', 'kit', 'weeks', 'change'],
    does: ({ muscles, weeks, change }, message, id) =>
      bothWays(muscles, message) ??
      asWorded(message) ??
      adjusted(isLess(message.text, change) ? 'reduceMuscle' : 'focusMuscle', message, {
        muscles: muscles.length > 0 ? muscles : (MUSCLES[id] ?? []),
        weeks,
      }),
  }),
  wish({
    ids: ['lessmuscle'],
    name: { ar: 'شغل أقل لعضلة', en: 'less work for a muscle' },
    uses: ['muscles', 'exercises', 'kit', 'weeks', 'change'],
    does: ({ muscles, weeks }, message) =>
      bothWays(muscles, message) ??
      asWorded(message) ??
      (muscles.length > 0
        ? adjusted('reduceMuscle', message, { muscles, weeks })
        : { kind: 'clarify', clarification: WHICH_MUSCLE }),
  }),
];
