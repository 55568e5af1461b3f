import {
  type MuscleId,
  remembered,
  type SetEvent,
  type TrainingProfile,
  type TrainingTuning,
} from '@velmo/contracts';
import { directMuscles, EXERCISES, type ExerciseRecord, MUSCLES } from '@velmo/exercise-catalog';
import { firstById } from '../../basics/catalog-index';
import { DAY_MS } from '../../basics/numbers';
import { resolveTrainingFormula, volumeTier } from '../../profile/formula';
import { USUAL_WEEKLY_TARGET, withCurrentWeeklyTargets } from '../../profile/weekly-targets';
import { DEFAULT_CONFIG } from '../../set-log/engine-config';
import { eventsOfUser, performedSets, setsBetween } from '../../set-log/performed-sets';
import { groupedByExercise } from '../../set-log/sets-by-exercise';
import { isCompletedWork } from '../../set-log/strength-history';
import {
  ASSESSMENT_DAYS,
  type PerformanceContext,
  type PerformanceStatus,
  performanceStatus,
  tellsStrength,
} from '../strength/assessment';

/** What turns a weekly target into the sets that suit a lifter of this volume tier. */
export const EXPERIENCE_VOLUME = Object.freeze({ beginner: 1.5, intermediate: 1.9, advanced: 2.2 });

const EARLY_DAYS = 28;
const USUAL_REVIEW_DAYS = 42;
/** A century of trials; only a broken date asks for more. */
const MOST_REVIEWS = 1304;
const RECOVERY_SHARE = 0.75;
const GROWTH_GOALS: readonly TrainingProfile['goal'][] = ['hypertrophy', 'general', 'strength'];

export type MuscleAdaptation = {
  readonly phase: 'baseline' | 'volume' | 'intensity' | 'recovery';
  /** Working sets a week. */
  readonly weeklyTarget: number;
  readonly reviewAfterDays: number;
  readonly completedReviews: number;
  readonly evidence: MuscleStatus;
};

type MuscleStatus = Exclude<PerformanceStatus, 'notComparable'>;
/** How it went from one moment to another, both included. */
type StatusWithin<T> = (fromMs: number, toMs: number) => T;

type TrainedExercise = {
  readonly targets: readonly MuscleId[];
  /** When the first working set was done. */
  readonly firstMs: number;
  readonly statusWithin: StatusWithin<PerformanceStatus>;
};
type TrainedMuscle = {
  readonly id: MuscleId;
  /** Infinity before the first set. */
  readonly firstMs: number;
  readonly nowMs: number;
  readonly evidence: MuscleStatus;
  readonly statusWithin: StatusWithin<MuscleStatus>;
};

type Question = {
  readonly profile: TrainingProfile;
  readonly events: readonly SetEvent[];
  readonly now: string;
  readonly catalog?: readonly ExerciseRecord[] | undefined;
} & PlannedWork;
/** What the workouts asked for, without which a week of easy sets looks like a weaker one. */
type PlannedWork = Pick<PerformanceContext, 'easySessionIds' | 'plannedEffort'>;

/** How many sets a week one of the profile's weekly targets stands for. */
export const setsPerWeeklyTarget = (
  profile: Parameters<typeof resolveTrainingFormula>[0],
  now: string,
): number =>
  EXPERIENCE_VOLUME[volumeTier(profile, now)] * resolveTrainingFormula(profile, now).weeklyVolumeMultiplier;

/** Each muscle's phase of training and the weekly sets that suit it. */
export function deriveMuscleAdaptation(question: Question): Record<MuscleId, MuscleAdaptation> {
  const { profile, events, now } = question;
  return adaptationOf(question, eventsOfUser(performedSets(events, now), profile.id));
}

/** The same from the folded sets of the profile's owner. */
export const adaptationOf = (
  question: Omit<Question, 'events'>,
  sets: readonly SetEvent[],
): Record<MuscleId, MuscleAdaptation> =>
  Object.fromEntries(adaptations(question, sets)) as Record<MuscleId, MuscleAdaptation>;

/** Judges one muscle after the other, for who can't wait for all at once: how each exercise went is remembered. */
export const judgingMuscles = ({ events, ...question }: Question): Iterable<unknown> =>
  adaptations(question, eventsOfUser(performedSets(events, question.now), question.profile.id));

function* adaptations(
  { profile, now, catalog = EXERCISES, easySessionIds, plannedEffort }: Omit<Question, 'events'>,
  sets: readonly SetEvent[],
): Generator<readonly [MuscleId, MuscleAdaptation]> {
  const { weeklyTargets } = withCurrentWeeklyTargets(profile);
  const setsPerTarget = setsPerWeeklyTarget(profile, now);
  const exercises = trainedExercises(sets, catalog, { easySessionIds, plannedEffort });
  for (const { id } of MUSCLES) {
    const baseSets = (weeklyTargets[id] ?? USUAL_WEEKLY_TARGET) * setsPerTarget;
    yield [id, adaptMuscle(trainedMuscle(id, exercises, Date.parse(now)), baseSets, profile)];
  }
}

function adaptMuscle(muscle: TrainedMuscle, baseSets: number, profile: TrainingProfile): MuscleAdaptation {
  const { evidence, nowMs, statusWithin } = muscle;
  const { trainingTuning: tuning, goal } = profile;
  const reviewAfterDays = tuning?.reviewAfterDays ?? USUAL_REVIEW_DAYS;
  const reviewMs = reviewAfterDays * DAY_MS;
  const trialStartMs = trialStartOf(muscle, profile);
  const completedReviews = trialStartMs === null ? 0 : wholePeriods(nowMs - trialStartMs, reviewMs);

  let phase: MuscleAdaptation['phase'] = 'baseline';
  if (GROWTH_GOALS.includes(goal) && evidence === 'performanceDecline') phase = 'recovery';
  else if (GROWTH_GOALS.includes(goal) && trialStartMs !== null) {
    const wasFlatIn = (review: number) => {
      const startMs = trialStartMs + review * reviewMs;
      return isFlat(statusWithin(startMs, startMs + reviewMs));
    };
    phase = stimulusAfter(completedReviews, wasFlatIn, tuning?.preferredStimulus);
  }
  const weeklySets = weeklySetsOf(phase, baseSets, tuning?.volumeStep);
  const weeklyTarget = Math.min(DEFAULT_CONFIG.maxWeeklyExposure, weeklySets);
  return { phase, weeklyTarget, reviewAfterDays, completedReviews, evidence };
}

/** When the muscle's trial began: as the user accepted it, else after four weeks once it has been flat. */
function trialStartOf(
  { id, firstMs, nowMs, evidence, statusWithin }: TrainedMuscle,
  { trainingTuning, trainingTuningStartedAtUtc }: TrainingProfile,
): number | null {
  if (trainingTuning) {
    if (!trainingTuning.focusMuscles.includes(id)) return null;
    return trainingTuningStartedAtUtc === undefined ? nowMs : Date.parse(trainingTuningStartedAtUtc);
  }
  const earlyEndMs = firstMs + EARLY_DAYS * DAY_MS;
  const wasFlatEarly = () => nowMs >= earlyEndMs && isFlat(statusWithin(firstMs, earlyEndMs));
  return isFlat(evidence) || wasFlatEarly() ? earlyEndMs : null;
}

/** None for a start in the future or one that is no date. */
function wholePeriods(elapsedMs: number, periodMs: number): number {
  const periods = Math.floor(elapsedMs / periodMs);
  return Number.isNaN(periods) ? 0 : Math.max(0, periods);
}

/** More sets and more effort take turns: what brought nothing new in a review gives way to the other. */
function stimulusAfter(
  completedReviews: number,
  wasFlatIn: (review: number) => boolean,
  preferred: TrainingTuning['preferredStimulus'] = 'auto',
): 'volume' | 'intensity' {
  let stimulus: 'volume' | 'intensity' = preferred === 'intensity' ? 'intensity' : 'volume';
  for (let review = 0; review < Math.min(completedReviews, MOST_REVIEWS); review++) {
    if (wasFlatIn(review)) stimulus = stimulus === 'volume' ? 'intensity' : 'volume';
  }
  return stimulus;
}

function weeklySetsOf(phase: MuscleAdaptation['phase'], baseSets: number, volumeStep = 1): number {
  if (phase === 'volume') return baseSets + volumeStep;
  return phase === 'recovery' ? baseSets * RECOVERY_SHARE : baseSets;
}

const isFlat = (status: PerformanceStatus): boolean => status === 'possiblePerformancePlateau';

function trainedMuscle(id: MuscleId, trained: readonly TrainedExercise[], nowMs: number): TrainedMuscle {
  const exercises = trained.filter(({ targets }) => targets.includes(id));
  const statusWithin = (fromMs: number, toMs: number) =>
    muscleStatus(exercises.map((exercise) => exercise.statusWithin(fromMs, toMs)));
  return {
    id,
    firstMs: Math.min(...exercises.map(({ firstMs }) => firstMs)),
    nowMs,
    evidence: statusWithin(nowMs - ASSESSMENT_DAYS * DAY_MS, nowMs),
    statusWithin,
  };
}

/** A muscle's status by those of its exercises: a decline speaks first, then progress. */
function muscleStatus(statuses: readonly PerformanceStatus[]): MuscleStatus {
  const telling = (['performanceDecline', 'improving', 'possiblePerformancePlateau'] as const).find(
    (status) => statuses.includes(status),
  );
  return telling ?? 'insufficientEvidence';
}

/** The exercises that the log holds, each ready to be judged. */
function trainedExercises(
  sets: readonly SetEvent[],
  catalog: readonly ExerciseRecord[],
  { easySessionIds, plannedEffort }: PlannedWork,
): readonly TrainedExercise[] {
  const exercises = firstById(catalog);
  return [...groupedByExercise(sets)].flatMap(([exerciseId, exerciseSets]) => {
    const exercise = exercises.get(exerciseId);
    if (!exercise) return [];
    return [{ targets: directMuscles(exercise), ...judgedSets(exerciseSets, easySessionIds, plannedEffort) }];
  });
}

const MOST_KNOWN = 100;

/** Of each exercise's sets once: a new set leaves the finished reviews of the other exercises as they are. */
const judgedSets = remembered(
  (
    sets: readonly SetEvent[],
    easySessionIds: PlannedWork['easySessionIds'],
    plannedEffort: PlannedWork['plannedEffort'],
  ): Omit<TrainedExercise, 'targets'> => {
    const first = sets.find(isCompletedWork);
    // Muscles that share an exercise ask for the same weeks.
    const known = new Map<string, PerformanceStatus>();
    const statusWithin = (fromMs: number, toMs: number) => {
      const key = `${fromMs} ${toMs}`;
      const status =
        known.get(key) ??
        performanceStatus(tellingSets(sets, fromMs, toMs), { easySessionIds, plannedEffort });
      // The weeks up to now are others each time.
      if (known.size >= MOST_KNOWN) known.clear();
      known.set(key, status);
      return status;
    };
    return {
      firstMs: first ? Date.parse(first.occurredAtUtc) : Number.POSITIVE_INFINITY,
      statusWithin,
    };
  },
);

/** The sets of a time as its end knew them: later corrections don't rewrite a finished review. */
const tellingSets = (sets: readonly SetEvent[], fromMs: number, toMs: number): readonly SetEvent[] =>
  setsBetween(sets, fromMs, toMs)
    .filter(tellsStrength)
    .filter(
      // Most sets are recorded as they are done, and a date is costly to read.
      ({ occurredAtUtc, recordedAtUtc }) =>
        recordedAtUtc === occurredAtUtc || Date.parse(recordedAtUtc) <= toMs,
    );
