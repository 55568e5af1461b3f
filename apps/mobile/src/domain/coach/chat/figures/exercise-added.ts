import type { LocalizedText } from '@velmo/contracts';
import { EXERCISES, exerciseById } from '@velmo/exercise-catalog';
import {
  activeProgramAdjustments,
  isEquipmentEligible,
  isExerciseAllowed,
  mainMuscle,
  textList,
} from '@velmo/training-engine';
import type { AppState } from '../../../../state/app-state';
import { exerciseNames, muscleNames } from '../../actions/named-lines';
import { filledText } from '../../lines/filled-text';
import { actionSetOf } from '../actions/interpret-action-requests';
import { musclesMeantIn } from '../body-words';
import { exercisesNamedIn } from '../exercise-names';
import { hasNickname, usualExercisesIn } from '../exercise-nicknames';
import { THEIR_TURN } from '../heard/subjects/questions';
import { likeliestFirst } from '../likeliest-exercise';
import type { CoachActionSet } from '../local-result';
import { joinTexts } from '../reading';
import { comingWorkout, nextWorkoutFor } from './plan-figures';

/** Without a line of its own it only lays the change before the user. */
type Answer = { readonly line?: LocalizedText; readonly actions: CoachActionSet | null };

/** "Add a biceps exercise to my upper-body day." What comes beside it, or is for one workout, is another wish. */
const ADDS = [
  /^(?:(?:can|could|would|will|please|you|i|i'd|i'll|we|want|wanna|like|love|need|to|ok|coach|hey) )*(?:add|put|include) (?<what>[^،,.;!؟?\n]+?) (?:to|in|into|on) (?!this|today)(?:(?:my |the |our )?(?:plan|program)|my workouts|(?:each|every) (?:workout|session)|(?:\p{L}+[- ]){1,3}days?)[ .!]*$/u,
  /^(?:(?:يا|كابتن|كوتش|ممكن|عا[يو]زه?|محتاجه?|نفسي|حابه?|ابي|ابغي|بدي|اريد|اود|ان|لو|سمحت) )*(?:[اتن]?زود|[اتن]?ضيف|[اتن]?حط|اضف|ضف)(?:لي)? (?:لي )?(?<what>[^،,.;!؟?\n]+?) (?:(?:في|ف|الي|علي|ل) ?|[بل])(?:ال|ل)?(?:(?:خط[هت]|برنامج|تماريني)\p{L}*|(?:يوم|ايام) (?!النهارده|اليوم|بكره)(?:\p{L}+ ?){1,3})[ .!]*$/u,
];
const TO_ITS_DAY = /(?<!\p{L})(?:days?|يوم|ايام)(?!\p{L})/u;
/** More work for a muscle is no exercise, nor is a favourite in each workout. */
const IS_MORE =
  /(?<!\p{L})(?:more|extra|less|work|back(?! day)|first|last|sets?|reps?|minutes?|اكتر|اكثر|زياده|شغل|تاني|الاول|مجموع\p{L}*|عد[هات]+|دقيق\p{L}*|دقايق)(?!\p{L})|favou?rite|مفضل|\p{N}/u;
const IS_EXERCISE = /(?<!\p{L})(?:exercise|move|تمرين|تمرينا|حركه)(?!\p{L})/u;

/** An exercise that somebody wants in their plan, in a folded message: it's kept in each workout for its muscle. */
export function exerciseAdded(state: AppState, folded: string, now: string): Answer | undefined {
  const what = foundIn(ADDS, folded);
  if (what === undefined || IS_MORE.test(folded)) return undefined;
  const isOne = IS_EXERCISE.test(what) || TO_ITS_DAY.test(folded);
  const meant = exercisesMeant(state, what, now, isOne);
  if (!meant) return undefined;
  return isKept(state, meant) ? whenItComes(state, meant, now) : { actions: kept(meant) };
}

const NOT_THERE = [
  // "Where is the biceps exercise that I added?"
  /(?:where|what happened to|(?:can'?t|cannot|don'?t|didn'?t) (?:see|find|get)) (?<what>[^،,.;!؟?\n]*?) (?:that )?(?:i|we|you) (?:\p{L}+ )?(?:added|asked|put|agreed|wanted)(?!\p{L})/u,
  /(?<!\p{L})(?:فين|وين|اين|مش (?:لاقيه?|شايفه?)) (?<what>[^،,.;!؟?\n]*?) ?(?:ال?لي|الذي) (?:\p{L}+ )?(?:[اتن]?ضفت|ضيفت|زودت|طلبت|حطيت|حطيناه?|اتفقنا|قلت)\p{L}*/u,
  /(?<what>[^،,.;!؟?\n]*?) ?(?:ال?لي|الذي) (?:[اتن]?ضفت|ضيفت|زودت|طلبت|حطيت)\p{L}* (?:\p{L}+ )?(?:مش (?:موجود|باين|ظاهر)|مجاش|ما ?جاش|ما ?ظهرش|مظهرش|فين|راح فين)\p{L}*/u,
  // "There are still no curls today."
  /(?<!\p{L})still (?:\p{L}+ ){0,2}?(?:no|missing) (?<what>[^،,.;!؟?\n]+)/u,
  /(?<!\p{L})(?:برضه|برضو|لسه|لسا) (?:م(?:ا )?فيش|ما ?في|من غير|مش شايفه?|مش لاقيه?) (?<what>[^،,.;!؟?\n]+)/u,
];
/** "Still no progress in my chest." */
const IS_OTHER =
  /(?<!\p{L})(?:visible|results?|progress|growth|gains?|pump|pain|energy|difference|change|weights?|loads?|(?:ال)?(?:نتيجه|نتايج|تقدم|فرق|تحسن|وجع|الم|تغيير|طاقه|وزن|اوزان|احساس))(?!\p{L})/u;

/** "Still no biceps in today's workout", in a folded message: when they come, and what brings them each time. */
export function exerciseMissed(state: AppState, folded: string, now: string): Answer | undefined {
  const what = foundIn(NOT_THERE, folded);
  if (what === undefined || IS_OTHER.test(what)) return undefined;
  const { lockedExerciseIds = [], favoriteExerciseIds } = state.profile;
  const last = IS_ADDED_ONE.test(what) ? (lockedExerciseIds.at(-1) ?? favoriteExerciseIds.at(-1)) : undefined;
  const meant = last === undefined ? exercisesMeant(state, what, now) : byName([last]);
  return meant && whenItComes(state, meant, now);
}
const IS_ADDED_ONE = /^(?:the |my )?(?:new )?exercises?$|^(?:ال)?(?:تمرين|تمارين|حركه)$/u;

const foundIn = (phrases: readonly RegExp[], folded: string): string | undefined =>
  phrases.map((phrase) => phrase.exec(folded)?.groups?.what).find((what) => what !== undefined);

type Meant = {
  /** Those that the plan may keep. */
  readonly ids: readonly string[];
  /** Any of these in a workout will do. */
  readonly wanted: readonly string[];
  readonly names: LocalizedText;
};

const byName = (ids: readonly string[]): Meant => ({ ids, wanted: ids, names: textList(exerciseNames(ids)) });

/** Those that are named, or for a muscle the one that the user does for it, or else a usual one. */
function exercisesMeant(state: AppState, what: string, now: string, mayBeMuscle = true): Meant | undefined {
  const mayDo = (id: string) => !isLeftOut(state, id, now);
  const named = what.replace(AROUND_NAMES, ' ').replace(/ +/g, ' ').trim();
  if (usualExercisesIn(named).length > 0) {
    const ids = exercisesNamedIn(named).flatMap((called) =>
      likeliestFirst(called, { plan: null, events: state.sets }).slice(0, 1),
    );
    const areMeant = ids.every((id) => mayDo(id) && exerciseById(id)?.modality !== 'cardio');
    return areMeant ? byName(ids.slice(0, MOST_ADDED)) : undefined;
  }
  const [muscle] = mayBeMuscle && named.split(' ').length <= LONGEST_MUSCLE ? musclesMeantIn(named) : [];
  if (!muscle) return undefined;
  const wanted = EXERCISES.filter((each) => mainMuscle(each) === muscle).map(({ id }) => id);
  const id = likeliestOf(wanted.filter(mayDo), state);
  return id === undefined ? undefined : { ids: [id], wanted, names: textList(muscleNames([muscle])) };
}
/** In words: "rear delts". */
const LONGEST_MUSCLE = 2;
const MOST_ADDED = 3;
/** Of "a biceps exercise" and "biceps in today's workout". */
const AROUND_NAMES =
  /(?<!\p{L})(?:an?|any|the|my|some|new|exercises?|moves?|for|in|on|today(?:'?s)?|workouts?|(?:ال)?(?:تمرين|تمارين|حركه|حركات)|في|ف|النهارده|اليوم)(?!\p{L})/gu;

function likeliestOf(ids: readonly string[], { sets, equipment, profile }: AppState): string | undefined {
  const done = sets.findLast(({ exerciseId }) => ids.includes(exerciseId));
  const isUsual = (id: string) => {
    const exercise = exerciseById(id);
    return (
      exercise !== undefined &&
      hasNickname(id) &&
      isExerciseAllowed(exercise, profile) &&
      isEquipmentEligible(exercise, equipment)
    );
  };
  return done?.exerciseId ?? ids.find(isUsual);
}

function whenItComes(state: AppState, meant: Meant, now: string): Answer {
  const { ids, names, wanted } = meant;
  const next = nextWorkoutFor(state, wanted, now);
  const isNext = comingWorkout(state, now)?.plan.blocks.some(({ exerciseId }) => wanted.includes(exerciseId));
  const told = next && joinTexts([filledText(THEIR_TURN, { names }), next]);
  if (told && isNext) return { line: told, actions: null };
  if (isKept(state, meant))
    return {
      line: joinTexts([told ?? filledText(COMES_IN_TURN, { names: textList(exerciseNames(ids)) }), BY_HAND]),
      actions: null,
    };
  return {
    line: joinTexts([told ?? filledText(NOT_IN_NEXT, { names }), BY_HAND, TO_KEEP_IT]),
    actions: kept(meant),
  };
}

const isKept = ({ profile }: AppState, { ids }: Meant): boolean =>
  ids.every((id) => profile.lockedExerciseIds?.includes(id));

const kept = ({ ids }: Meant) => actionSetOf([{ exercises: { lock: [...ids] } }]);

/** What the user keeps out of their plan has a reason that is told elsewhere. */
const isLeftOut = ({ profile }: AppState, id: string, now: string): boolean =>
  profile.excludedExerciseIds.includes(id) ||
  activeProgramAdjustments(profile, now).some(({ exerciseIds }) => exerciseIds.includes(id));

const COMES_IN_TURN: LocalizedText = {
  ar: 'ثابت في خطتك: {names}. هييجي مع أول تمرين لنفس العضلات.',
  en: 'Your plan keeps {names} for the next workout with the same muscles.',
};
const NOT_IN_NEXT: LocalizedText = {
  ar: 'مش في تمرينك الجاي: {names}.',
  en: 'Not in your next workout: {names}.',
};
const BY_HAND: LocalizedText = {
  ar: 'للنهارده: دوس «ضيف تمرين» في آخر صفحة التمرين.',
  en: 'For today, tap “Add exercise” at the end of the workout page.',
};
const TO_KEEP_IT: LocalizedText = {
  ar: 'ولكل مرة، وافق على ده:',
  en: 'For every time, confirm this:',
};
