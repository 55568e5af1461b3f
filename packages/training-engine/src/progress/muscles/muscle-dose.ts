import { type MuscleId, onceEach, plainOrder, type SetEvent, type TrainingProfile } from '@velmo/contracts';
import { EXERCISES, type ExerciseRecord } from '@velmo/exercise-catalog';
import { firstById } from '../../basics/catalog-index';
import { clamp, mean, round1, WEEK_MS } from '../../basics/numbers';
import { DEFAULT_WEEKLY_TARGETS } from '../../profile/weekly-targets';
import { planningCredit } from '../../set-log/exposure';
import { setsSince } from '../../set-log/performed-sets';
import { isCompletedWork } from '../../set-log/strength-history';
import { ownSets } from '../own-sets';
import { type StimulusLevel, stimulusLevel } from './stimulus';

/** The hard sets that a muscle gets a week: always an estimate. */
export type MuscleDoseTrend = {
  readonly muscle: MuscleId;
  /** Oldest first; the last one is the current week. */
  readonly weekly: readonly number[];
  /** Of the last four weeks. */
  readonly recentAvg: number;
  /** The profile's own weekly target; 0 when the muscle has none. */
  readonly target: number;
  readonly level: StimulusLevel;
  /** The last four weeks against those before. */
  readonly direction: 'up' | 'down' | 'flat';
  readonly isEstimate: true;
};

export type DoseQuestion = {
  readonly events: readonly SetEvent[];
  readonly now: string;
  readonly profile: { readonly weeklyTargets?: TrainingProfile['weeklyTargets'] | undefined };
  /** Without it the sets of every user count. */
  readonly userId?: string | undefined;
  readonly catalog?: readonly ExerciseRecord[] | undefined;
  /** How far the doses look back. */
  readonly weeks?: number | undefined;
};

type WeeklyDose = Pick<MuscleDoseTrend, 'muscle' | 'target'> & { readonly weeks: readonly number[] };

const USUAL_WEEKS = 8;
const RECENT_WEEKS = 4;
/** Sets further from failure than this hardly make a muscle grow. */
const MOST_RIR = 4;

export const muscleDoseTrends = (question: DoseQuestion): MuscleDoseTrend[] =>
  weeklyDoses(question).map(({ muscle, target, weeks }) => {
    const recentAvg = round1(mean(weeks.slice(-RECENT_WEEKS)));
    const before = weeks.slice(-2 * RECENT_WEEKS, -RECENT_WEEKS);
    return {
      muscle,
      weekly: weeks.map(round1),
      recentAvg,
      target,
      level: stimulusLevel(recentAvg),
      direction: directionOf(recentAvg, before.length > 0 ? mean(before) : recentAvg),
      isEstimate: true,
    };
  });

/** The sets of each muscle that was trained or has a target, week by week. */
export function weeklyDoses({
  events,
  now,
  profile,
  userId,
  catalog = EXERCISES,
  weeks = USUAL_WEEKS,
}: DoseQuestion): readonly WeeklyDose[] {
  const count = clamp(weeks, 4, 26);
  const nowMs = Date.parse(now);
  const noWeeks = () => Array.from({ length: count }, () => 0);
  const targets: Readonly<Partial<Record<MuscleId, number>>> = {
    ...DEFAULT_WEEKLY_TARGETS,
    ...profile.weeklyTargets,
  };
  const doses = new Map((Object.keys(targets) as MuscleId[]).map((muscle) => [muscle, noWeeks()]));
  const exercises = firstById(catalog);
  for (const set of setsSince(ownSets(events, userId, now), nowMs - count * WEEK_MS + 1)) {
    const exercise = exercises.get(set.exerciseId);
    if (!exercise || exercise.modality === 'cardio' || !isHard(set)) continue;
    const week = count - 1 - Math.floor((nowMs - Date.parse(set.occurredAtUtc)) / WEEK_MS);
    const share = shareOfSet(set);
    for (const [muscle, credit] of creditsOf(exercise)) {
      const dose = doses.get(muscle) ?? noWeeks();
      doses.set(muscle, dose);
      dose[week] = (dose[week] ?? 0) + credit * share;
    }
  }
  return [...doses]
    .map(([muscle, dose]) => ({ muscle, target: targets[muscle] ?? 0, weeks: dose }))
    .sort((a, b) => plainOrder(a.muscle, b.muscle));
}

/** What a set of an exercise gives to the muscles that it trains. */
const creditsOf = onceEach((exercise: ExerciseRecord): ReadonlyMap<MuscleId, number> => {
  const credits = exercise.muscles.map(
    ({ muscleId }) => [muscleId, planningCredit(exercise, muscleId)] as const,
  );
  return new Map(credits.filter(([, credit]) => credit > 0));
});

/** Left and right together are one set. */
export const shareOfSet = ({ side }: Pick<SetEvent, 'side'>): number =>
  side === 'left' || side === 'right' ? 0.5 : 1;

const isHard = (set: SetEvent): boolean => isCompletedWork(set) && (set.rir ?? 0) <= MOST_RIR;

function directionOf(recentAvg: number, earlierAvg: number): MuscleDoseTrend['direction'] {
  const change = recentAvg - earlierAvg;
  const leastChange = Math.max(1, 0.15 * earlierAvg);
  if (change > leastChange) return 'up';
  return change < -leastChange ? 'down' : 'flat';
}
