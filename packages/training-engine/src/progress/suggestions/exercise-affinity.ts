/*
 * Estimates how much a user likes an exercise from two sources: what was done, skipped or added in
 * completed workouts, and the answers given about exercises. Both pass through `note`, which
 * weighs a piece of evidence by its age and adds it to the tally of its exercise. The tallies then
 * become scores, and a clear score with enough evidence behind it becomes a suggestion with a
 * text.
 */
import {
  type ExerciseFeedbackEntry,
  type LocalizedText,
  plainOrder,
  type SetEvent,
  type TrainingProfile,
} from '@velmo/contracts';
import { DAY_MS, round2 } from '../../basics/numbers';
import { performedSets, setsSince } from '../../set-log/performed-sets';
import { isWorkSet } from '../../set-log/set-log';

/** Whether the user seems to like an exercise. */
export type ExerciseAffinity = {
  readonly exerciseId: string;
  /** Above 0 for an exercise that is liked. */
  readonly score: number;
  /** The workouts in which it was planned or done. */
  readonly exposures: number;
  /** Pieces of evidence for it and against it. */
  readonly positives: number;
  readonly negatives: number;
  readonly suggestion: 'favorite' | 'rotateOut' | null;
  readonly message: LocalizedText | null;
};

/** What a workout had planned. */
export type AffinitySession = {
  readonly id: string;
  readonly startedAtUtc: string;
  readonly status: string;
  readonly plannedExerciseIds: readonly string[];
  /** Drills before and after the work, which many leave out, whichever they are: that says nothing of one of them. */
  readonly extraExerciseIds?: readonly string[] | undefined;
};

type AffinityProfile = Pick<
  TrainingProfile,
  'excludedExerciseIds' | 'lockedExerciseIds' | 'favoriteExerciseIds'
>;

type Evidence = { exposures: number; positives: number; negatives: number; weighted: number };

/** Evidence counts half after six weeks, and not at all after twelve. */
const HALF_LIFE_DAYS = 42;
/**
 * At exactly 84 days evidence still has a quarter of its weight; after that it drops straight to
 * nothing.
 */
const HORIZON_DAYS = 84;
const CLEAR_SCORE = 0.4;

const ANSWER_VALUES: Readonly<Partial<Record<ExerciseFeedbackEntry['answer'], number>>> = {
  enjoyed: 2,
  boring: -2,
  uncomfortable: -1,
};

const THIS_EXERCISE: LocalizedText = { ar: 'التمرين ده', en: 'this exercise' };

/** What the user's choices in workouts and answers after them say of each exercise, the clearest first. */
export function learnExerciseAffinity({
  sessions,
  events,
  log = [],
  profile,
  now,
  names = () => THIS_EXERCISE,
}: {
  readonly sessions: readonly AffinitySession[];
  readonly events: readonly SetEvent[];
  readonly log?: readonly ExerciseFeedbackEntry[] | undefined;
  readonly profile: AffinityProfile;
  readonly now: string;
  readonly names?: ((exerciseId: string) => LocalizedText) | undefined;
}): ExerciseAffinity[] {
  const nowMs = Date.parse(now);
  const evidence = new Map<string, Evidence>();
  const note = (exerciseId: string, atUtc: string, value: number, isExposure: boolean) => {
    const weight = weightOf((nowMs - Date.parse(atUtc)) / DAY_MS);
    // This comes before the tally is made, so an exercise with only outdated evidence is missing
    // from the result instead of having a score of 0.
    if (weight === 0) return;
    const known = evidence.get(exerciseId) ?? { exposures: 0, positives: 0, negatives: 0, weighted: 0 };
    evidence.set(exerciseId, known);
    // Only this sum fades with age. The counts below go up by whole ones, so three skips from 42
    // days ago are still three negatives, but weigh -1.5 together.
    known.weighted += value * weight;
    if (isExposure) known.exposures += 1;
    if (value > 0) known.positives += 1;
    if (value < 0) known.negatives += 1;
  };

  const doneIn = doneExercises(events, now);
  for (const { id, startedAtUtc, status, plannedExerciseIds, extraExerciseIds = [] } of sessions) {
    const done = doneIn.get(id);
    // A workout that wasn't completed, or has no finished work set, says nothing: otherwise all
    // that it had planned would count as skipped.
    if (status !== 'completed' || !done) continue;
    const planned = new Set(plannedExerciseIds);
    // Doing what was planned adds 0, yet it counts as an exposure and so pulls the score towards
    // 0. The set keeps an exercise that was planned twice from counting twice.
    for (const exerciseId of planned) note(exerciseId, startedAtUtc, done.has(exerciseId) ? 0 : -1, true);
    const known = new Set([...planned, ...extraExerciseIds]);
    // An exercise that was done without being planned was the user's own choice and counts for it.
    // The extra drills are taken out first, since the workout had offered them.
    for (const exerciseId of done) if (!known.has(exerciseId)) note(exerciseId, startedAtUtc, 1, true);
  }
  for (const { exerciseId, answer, atUtc } of log) {
    const value = ANSWER_VALUES[answer];
    // Answers without a value in the table are passed over. The others add no exposure, so they
    // move the score without raising what it is divided by.
    if (value !== undefined) note(exerciseId, atUtc, value, false);
  }

  return [...evidence]
    .filter(([exerciseId]) => !profile.excludedExerciseIds.includes(exerciseId))
    .map(([exerciseId, { weighted, ...counts }]) => {
      // The 2 added below keeps thin evidence from looking clear: one skip today gives -1 / 3 =
      // -0.33, short of the threshold, while three give -3 / 5 = -0.6. It also avoids a division
      // by zero where there are only answers.
      const score = round2(weighted / (counts.exposures + 2));
      const suggestion = suggestionFor(exerciseId, { score, ...counts }, profile);
      const message = suggestion && AFFINITY_TEXTS[suggestion](names(exerciseId));
      return { exerciseId, score, ...counts, suggestion, message };
    })
    .sort((a, b) => Math.abs(b.score) - Math.abs(a.score) || plainOrder(a.exerciseId, b.exerciseId));
}

/** 0 for what is too old, still to come, or of no known time. */
const weightOf = (ageDays: number): number =>
  ageDays >= 0 && ageDays <= HORIZON_DAYS ? 0.5 ** (ageDays / HALF_LIFE_DAYS) : 0;

/** By session; those without an exercise done are missing. */
function doneExercises(events: readonly SetEvent[], now: string): ReadonlyMap<string, ReadonlySet<string>> {
  const done = new Map<string, Set<string>>();
  // The window is the same as for the weights, as older workouts would count for nothing anyway.
  for (const set of setsSince(performedSets(events, now), Date.parse(now) - HORIZON_DAYS * DAY_MS)) {
    if (set.completion !== 'completed' || !isWorkSet(set)) continue;
    const exercises = done.get(set.sessionId) ?? new Set();
    done.set(set.sessionId, exercises.add(set.exerciseId));
  }
  return done;
}

function suggestionFor(
  exerciseId: string,
  { score, exposures, positives, negatives }: Omit<ExerciseAffinity, 'exerciseId' | 'suggestion' | 'message'>,
  { lockedExerciseIds = [], favoriteExerciseIds }: AffinityProfile,
): ExerciseAffinity['suggestion'] {
  // What is already a favourite gets no suggestion at all, not even to rotate it out when it is
  // often skipped.
  if (favoriteExerciseIds.includes(exerciseId)) return null;
  if (score >= CLEAR_SCORE && positives >= 2) return 'favorite';
  // Answers count as negatives but not as exposures, so dull answers alone can't lead to a
  // replacement: the exercise must also have come up in three workouts. A locked exercise keeps
  // its low score, but is not suggested for replacement.
  const isSkipped = score <= -CLEAR_SCORE && negatives >= 2 && exposures >= 3;
  return isSkipped && !lockedExerciseIds.includes(exerciseId) ? 'rotateOut' : null;
}

export const favouriteText = ({ ar, en }: LocalizedText): LocalizedText => ({
  ar: `باين إنك بتحب ${ar}. نضيف التمرين للمفضلة عشان يظهر أكتر؟`,
  en: `You seem to like ${en}. Add this exercise to your favourites, so that you get it more often?`,
});

/**
 * The suggestion itself is the key, so a new kind of suggestion needs its text here under the same
 * name.
 */
const AFFINITY_TEXTS = {
  favorite: favouriteText,
  rotateOut: ({ ar, en }: LocalizedText): LocalizedText => ({
    ar: `بتتخطى ${ar} كتير. نشيل التمرين كام أسبوع ونجيب بديل بنفس الهدف؟`,
    en: `You often skip ${en}. Shall we replace it for a few weeks with another exercise that does the same job?`,
  }),
} as const;
