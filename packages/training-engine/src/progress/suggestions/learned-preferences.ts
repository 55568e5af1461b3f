/*
 * Turns recent answers and the affinity learned from workouts into suggestions with an id, a
 * message and an action. The log is first cut to its time window and sorted by time; the later
 * steps rely on that order, since a good answer settles the earlier ones and the newest one dates
 * the id. Answers on tempo are then judged across exercises, the others exercise by exercise.
 * Affinity adds a suggestion just where the answers gave none. `now` is passed in, so the clock
 * isn't read here.
 */
import {
  type ExerciseFeedbackEntry,
  groupBy,
  type LocalizedText,
  plainOrder,
  type TrainingProfile,
} from '@velmo/contracts';
import { EXERCISES, type ExerciseRecord } from '@velmo/exercise-catalog';
import { firstById } from '../../basics/catalog-index';
import { DAY_MS } from '../../basics/numbers';
import { avoidedExercises } from '../../profile/program-adjustments';
import type { ExerciseAffinity } from './exercise-affinity';
import { LEARNED_TEXTS, TEMPO_TEXTS } from './learned-preference-texts';

/** Something that the user seems to like or dislike, and what can be done about it. */
export type LearnedPreference = {
  /** New evidence gives it a new id, so that it returns after it was waved off. */
  readonly id: string;
  /**
   * `rotateOut` can come from answers or from affinity, `favorite` from affinity alone.
   */
  readonly kind:
    | 'avoid'
    | 'rotateOut'
    | 'easierVersion'
    | 'progressFaster'
    | 'favorite'
    | 'tempoEase'
    | 'tempoCue';
  /** Null for what concerns every exercise. */
  readonly exerciseId: string | null;
  /** Pieces of evidence. */
  readonly count: number;
  /**
   * With `none` the message is advice and there is nothing to apply.
   */
  readonly action: 'addFavorite' | 'avoidFourWeeks' | 'avoidUntilRemoved' | 'tempoStandard' | 'none';
  readonly message: LocalizedText;
};

type Answer = ExerciseFeedbackEntry['answer'];

type PreferenceProfile = Pick<
  TrainingProfile,
  | 'excludedExerciseIds'
  | 'lockedExerciseIds'
  | 'favoriteExerciseIds'
  | 'programAdjustments'
  | 'tempoPreference'
>;

/** How long an answer teaches something. */
export const LEARN_WINDOW_DAYS = 56;

/** Once may be a bad day. */
const ENOUGH_ANSWERS = 2;
/**
 * How many of the latest tempo answers are looked at; `ENOUGH_ANSWERS` of them must be rushed.
 */
const TEMPO_ANSWERS = 3;

/** What recent answers and choices suggest to change. */
export function learnExercisePreferences({
  log,
  profile,
  now,
  affinity = [],
  catalog = EXERCISES,
}: {
  readonly log: readonly ExerciseFeedbackEntry[];
  readonly profile: PreferenceProfile;
  readonly now: string;
  readonly affinity?: readonly ExerciseAffinity[] | undefined;
  readonly catalog?: readonly ExerciseRecord[] | undefined;
}): LearnedPreference[] {
  const exercises = firstById(catalog);
  const avoided = avoidedExercises(profile, now);
  /** The names of the exercises that something can be suggested for. */
  const nameOf = (exerciseId: string): LocalizedText | undefined =>
    avoided.has(exerciseId) ? undefined : exercises.get(exerciseId)?.name;

  const answers = recentAnswers(log, now);
  // Kept apart because the newest answer on an exercise goes into its id: a tempo answer among
  // them would renew a suggestion that it has nothing to do with.
  const [tempo, others] = [answers.filter(isTempoAnswer), answers.filter((entry) => !isTempoAnswer(entry))];
  // Sorted by exercise id, so the list doesn't depend on which exercise was answered first.
  const fromAnswers = [...groupBy(others, ({ exerciseId }) => exerciseId)]
    .sort(([a], [b]) => plainOrder(a, b))
    .flatMap(([exerciseId, given]) => {
      const name = nameOf(exerciseId);
      return name ? fromExercise(exerciseId, name, given, profile.lockedExerciseIds) : [];
    });
  // An exercise whose answers led to no suggestion can still get one from its affinity.
  const fromChoices = affinity.flatMap((record) => {
    const name = nameOf(record.exerciseId);
    const isKnown = fromAnswers.some(({ exerciseId }) => exerciseId === record.exerciseId);
    return name && !isKnown ? fromAffinity(record, name, profile) : [];
  });
  return [...fromAnswers, ...fromChoices, ...fromTempo(tempo, profile)];
}

const isTempoAnswer = ({ answer }: ExerciseFeedbackEntry): boolean =>
  answer === 'tempoKept' || answer === 'tempoRushed';

/** Oldest first. */
function recentAnswers(log: readonly ExerciseFeedbackEntry[], now: string): readonly ExerciseFeedbackEntry[] {
  // A time that can't be parsed becomes NaN and fails both comparisons, so its entry is dropped.
  // The window is open at its far end: exactly 56 days is out.
  const nowMs = Date.parse(now);
  return log
    .map((entry) => ({ entry, atMs: Date.parse(entry.atUtc) }))
    .filter(({ atMs }) => atMs <= nowMs && nowMs - atMs < LEARN_WINDOW_DAYS * DAY_MS)
    .sort((a, b) => a.atMs - b.atMs)
    .map(({ entry }) => entry);
}

/** What the answers on one exercise suggest; a good one settles all that came before it. */
function fromExercise(
  exerciseId: string,
  name: LocalizedText,
  answers: readonly ExerciseFeedbackEntry[],
  lockedExerciseIds: readonly string[] = [],
): readonly LearnedPreference[] {
  // Without a good answer the index is -1, and the slice from 0 keeps the whole list. With
  // `uncomfortable, justRight, uncomfortable, uncomfortable` it is 1, which leaves the last two
  // open.
  const settled = answers.findLastIndex(({ answer }) => answer === 'justRight' || answer === 'enjoyed');
  const open = answers.slice(settled + 1);
  const countOf = (wanted: Answer) => open.filter(({ answer }) => answer === wanted).length;
  const suggest = (
    kind: 'avoid' | 'rotateOut' | 'easierVersion' | 'progressFaster',
    idPart: string,
    answer: Answer,
    action: LearnedPreference['action'],
  ): LearnedPreference => {
    const count = countOf(answer);
    // Takes the newest open answer of whatever kind, so an answer of another kind renews the id as
    // well.
    const id = `learn:${idPart}:${exerciseId}:${open.at(-1)?.atUtc}`;
    return { id, kind, exerciseId, count, action, message: LEARNED_TEXTS[kind](name, count) };
  };

  const found: LearnedPreference[] = [];
  // At most one of these two, as both would take the exercise out. A lock holds back the one for
  // boredom, not the one for discomfort.
  if (countOf('uncomfortable') >= ENOUGH_ANSWERS) {
    found.push(suggest('avoid', 'avoid', 'uncomfortable', 'avoidUntilRemoved'));
  } else if (countOf('boring') >= ENOUGH_ANSWERS && !lockedExerciseIds.includes(exerciseId)) {
    found.push(suggest('rotateOut', 'rotate', 'boring', 'avoidFourWeeks'));
  }
  // Judged apart from the above, so an exercise can get two suggestions. Hard and easy answers
  // contradict each other: one of the other kind is enough to suggest neither.
  const [hard, easy] = [countOf('tooHard'), countOf('tooEasy')];
  if (hard >= ENOUGH_ANSWERS && easy === 0) {
    found.push(suggest('easierVersion', 'easier', 'tooHard', 'none'));
  } else if (easy >= ENOUGH_ANSWERS && hard === 0) {
    found.push(suggest('progressFaster', 'faster', 'tooEasy', 'none'));
  }
  return found;
}

function fromAffinity(
  { exerciseId, suggestion, positives, negatives }: ExerciseAffinity,
  name: LocalizedText,
  { favoriteExerciseIds, lockedExerciseIds = [] }: PreferenceProfile,
): readonly LearnedPreference[] {
  // Holds the two counts instead of a time, so the suggestion gets a new id when either count
  // changes.
  const id = `learn:affinity-${suggestion}:${exerciseId}:${positives}:${negatives}`;
  if (suggestion === 'favorite' && !favoriteExerciseIds.includes(exerciseId)) {
    const message = LEARNED_TEXTS.favorite(name);
    return [{ id, kind: 'favorite', exerciseId, count: positives, action: 'addFavorite', message }];
  }
  // The count is of negatives here, while `favorite` reports the positives.
  if (suggestion === 'rotateOut' && !lockedExerciseIds.includes(exerciseId)) {
    const message = LEARNED_TEXTS.skipped(name);
    return [{ id, kind: 'rotateOut', exerciseId, count: negatives, action: 'avoidFourWeeks', message }];
  }
  return [];
}

function fromTempo(
  answers: readonly ExerciseFeedbackEntry[],
  { tempoPreference = 'off' }: PreferenceProfile,
): readonly LearnedPreference[] {
  // Taken over all exercises together. `rushed, rushed, kept` counts 2 and is enough; one more
  // `kept` moves the first out, and the count falls to 1.
  const latest = answers.slice(-TEMPO_ANSWERS);
  const count = latest.filter(({ answer }) => answer === 'tempoRushed').length;
  if (tempoPreference === 'off' || count < ENOUGH_ANSWERS) return [];
  // From `slow` there is a step back to the standard tempo to offer; any other setting that is on
  // gets a tip.
  const kind = tempoPreference === 'slow' ? 'tempoEase' : 'tempoCue';
  const action = tempoPreference === 'slow' ? 'tempoStandard' : 'none';
  // The gap between the two colons is where other ids hold the exercise.
  const id = `learn:${kind}::${latest.at(-1)?.atUtc}`;
  return [{ id, kind, exerciseId: null, count, action, message: TEMPO_TEXTS[kind] }];
}
