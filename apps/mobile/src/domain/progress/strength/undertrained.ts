import {
  type EquipmentProfile,
  groupBy,
  MS_PER_DAY,
  type MuscleId,
  remembered,
  type SetEvent,
  type TrainingProfile,
} from '@velmo/contracts';
import { directMuscles, exerciseById, MUSCLES } from '@velmo/exercise-catalog';
import {
  DEFAULT_WEEKLY_TARGETS,
  isExtraBlock,
  liftingDays,
  muscleDoseTrends,
  setsSince,
  settledMuscles,
  type UndertrainedMuscle,
  undertrainedMuscles,
  type WorkoutSession,
} from '@velmo/training-engine';
import type { AppState } from '../../../state/app-state';
import { isBodySpared, type ToldPregnancy } from '../../person/body/pregnancy';
import { lighterSessions } from '../readiness/easy-sessions';
import { weeklySetTargets } from './muscle-work';

const MOST = 3;
const WEEKS = 3;
const ENOUGH_SHARE = 0.4;
/** However short the workouts are, a muscle is to get this share of what would be enough. */
const LEAST_OF_ENOUGH = 0.375;

/** Whoever trains less than this each week has room for the big muscles alone. */
const MINUTES_FOR_ALL = 120;
const BIG_MUSCLES: readonly MuscleId[] = [
  'chest',
  'lats',
  'upper_back',
  'quadriceps',
  'hamstrings',
  'glutes',
];

/** What decides whether a muscle lacks sets. */
export type TrainedBody = Pick<AppState, 'id' | 'sets' | 'sessions' | 'profile' | 'equipment'> &
  ToldPregnancy;

const NONE: readonly UndertrainedMuscle[] = [];

/**
 * The muscles that lack sets, the same wherever the app tells of them. Nobody is asked to train what hurts, what the
 * program sees to already or what it can't train, and nobody is asked for more in a pregnancy or soon after it. Nor is
 * anybody told of what their own plans leave out.
 */
export function musclesLackingSets(body: TrainedBody, now: string): readonly UndertrainedMuscle[] {
  if (isBodySpared(body) || hadLighterPlans(body, now)) return NONE;
  const lacking = lackingSets(body.sets, body.profile, body.equipment, weeklySetTargets(body, now), now);
  if (lacking.length === 0) return lacking;
  const leftOut = setsLeftOut(body.sets, body.sessions, now);
  return leftOut ? lacking.filter(({ muscle }) => (leftOut.get(muscle) ?? 0) >= WEEKS) : lacking;
}

/** Workouts that the user has put together. */
const OWN_PLANS: readonly string[] = ['custom', 'imported'];

/** The planned sets of each muscle that weren't done in the last weeks; undefined for who mostly makes their own plans. */
const setsLeftOut = remembered(
  (
    events: readonly SetEvent[],
    sessions: readonly WorkoutSession[],
    now: string,
  ): ReadonlyMap<MuscleId, number> | undefined => {
    const done = setsSince(events, Date.parse(now) - WEEKS * 7 * MS_PER_DAY).filter(
      ({ completion }) => completion === 'completed',
    );
    const doneIn = groupBy(done, ({ sessionId }) => sessionId);
    const recent = sessions.filter(({ id, status }) => status === 'completed' && doneIn.has(id));
    const planned = recent.filter(({ plan }) => !OWN_PLANS.includes(plan.focus));
    if (2 * planned.length <= recent.length) return undefined;
    const leftOut = new Map<MuscleId, number>();
    for (const { id, plan } of planned) {
      for (const { exerciseId, sets } of plan.blocks.filter((block) => !isExtraBlock(block))) {
        const exercise = exerciseById(exerciseId);
        const count = (doneIn.get(id) ?? []).filter((set) => set.exerciseId === exerciseId).length;
        for (const muscle of exercise ? directMuscles(exercise) : []) {
          leftOut.set(muscle, (leftOut.get(muscle) ?? 0) + Math.max(0, sets - count));
        }
      }
    }
    return leftOut;
  },
);

/** Whoever did the fewer sets that a lighter week or Ramadan asked for lacks none. */
function hadLighterPlans({ sessions }: TrainedBody, now: string): boolean {
  const sinceMs = Date.parse(now) - WEEKS * 7 * MS_PER_DAY;
  const lighter = lighterSessions(sessions);
  // Years of dates are costly to read, and lighter workouts are few.
  return sessions.some(({ id, startedAt }) => lighter.has(id) && Date.parse(startedAt) > sinceMs);
}

const lackingSets = remembered(
  (
    events: readonly SetEvent[],
    profile: TrainingProfile,
    equipment: EquipmentProfile,
    weeklyTargets: Readonly<Record<MuscleId, number>>,
    now: string,
  ): readonly UndertrainedMuscle[] => {
    const question = { events, userId: profile.id, now, profile: { weeklyTargets } };
    // Nobody is told of muscles that they don't aim at.
    const aimedAt = { ...DEFAULT_WEEKLY_TARGETS, ...profile.weeklyTargets };
    const others = MUSCLES.map(({ id }) => id).filter((id) => !aimedAt[id]);
    const skip = [...others, ...settledMuscles(profile, equipment, now)];
    const lacking = undertrainedMuscles({ ...question, skip, limit: Number.POSITIVE_INFINITY });
    if (lacking.length === 0) return lacking;

    // Short or few workouts can't reach every target: what lacks sets then is a muscle that got less than the others.
    const doses = muscleDoseTrends({ ...question, weeks: 4 }).filter(({ muscle }) => !skip.includes(muscle));
    const done = doses.reduce((sum, { weekly, target }) => sum + Math.min(target, averageOf(weekly)), 0);
    const wanted = doses.reduce((sum, { target }) => sum + target, 0);
    const enough = ENOUGH_SHARE * Math.max(LEAST_OF_ENOUGH, done / wanted);
    const hasTimeForAll =
      liftingDays(profile, profile.daysPerWeek) * profile.durationMinutes >= MINUTES_FOR_ALL;
    return lacking
      .filter(({ muscle }) => hasTimeForAll || BIG_MUSCLES.includes(muscle))
      .filter(({ avgSets, target }) => avgSets < enough * target)
      .sort((a, b) => shareOf(a) - shareOf(b) || b.gap - a.gap)
      .slice(0, MOST);
  },
);

const shareOf = ({ avgSets, target }: UndertrainedMuscle): number => avgSets / target;

const averageOf = (weekly: readonly number[]): number =>
  weekly.slice(-WEEKS).reduce((sum, sets) => sum + sets, 0) / WEEKS;
