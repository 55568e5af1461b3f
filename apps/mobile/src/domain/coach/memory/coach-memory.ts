/*
 * Condenses the user's profile, equipment, goals and history into the memory that goes to the
 * cloud coach. Lists are cut to fixed lengths first, then the whole object is parsed by the shared
 * schema, which throws on anything still out of bounds; callers must be ready for that. Parts that
 * don't apply, such as calisthenics under another goal, are left out as keys. Everything depends
 * on the given time, so nothing here reads the clock.
 */
import {
  type CoachMemory,
  coachMemorySchema,
  type EquipmentProfile,
  MS_PER_DAY,
  resolveTrainingStyle,
  type SetEvent,
  type TrainingProfile,
} from '@velmo/contracts';
import {
  calisthenicsOverview,
  calisthenicsSettings,
  olderAdult,
  performedSets,
  resolveTrainingMix,
  type WorkoutSession,
} from '@velmo/training-engine';
import type { LiftGoal } from '../../../state/records/goals';
import type { PhysiqueCheckRecord } from '../../../state/records/physique';
import { physiqueMemory } from '../../progress/physique/physique-memory';

/**
 * Goals, sessions, sets and physique checks may be missing; the first three then count as empty
 * lists.
 */
type Remembered = {
  readonly profile: TrainingProfile;
  readonly equipment: EquipmentProfile;
  readonly liftGoals?: readonly Pick<LiftGoal, 'exerciseId' | 'loadKg'>[] | undefined;
  readonly sessions?: readonly Pick<WorkoutSession, 'status' | 'finishedAt'>[] | undefined;
  readonly sets?: readonly SetEvent[] | undefined;
  readonly physiqueChecks?: readonly PhysiqueCheckRecord[] | undefined;
  readonly now: string;
};

const SESSION_DAYS = 28;
const MOST_SESSIONS = 100;

/** What the cloud coach is told of the user; throws when that isn't valid. */
export function coachMemoryFor(user: Remembered): CoachMemory {
  const { profile, equipment, physiqueChecks, now } = user;
  const { careMode } = profile;
  // Sent only when it isn't weightlifting: spreading false into the object below adds no key.
  const style = resolveTrainingStyle(profile);
  const physique = physiqueMemory(physiqueChecks, now);
  // Each slice keeps the first entries, so the order in the profile decides what the coach hears
  // of. Too many entries are never an error, but one bad entry is.
  return coachMemorySchema.parse({
    experience: profile.experience,
    olderAdult: olderAdult(profile, now),
    excludedExerciseIds: profile.excludedExerciseIds.slice(0, 30),
    favoriteExerciseIds: profile.favoriteExerciseIds.slice(0, 15),
    lockedExerciseIds: (profile.lockedExerciseIds ?? []).slice(0, 15),
    absentEquipmentIds: absentEquipmentIds(equipment).slice(0, 30),
    restrictedPatterns: profile.restrictedPatterns.slice(0, 20),
    careAreas: careMode?.enabled ? careMode.areas.slice(0, 8) : [],
    varietyPreference: profile.varietyPreference ?? 'balanced',
    tempoPreference: profile.tempoPreference ?? 'off',
    trainingMix: extrasOf(user),
    liftGoals: liftGoalsOf(user),
    sessionsLast28Days: recentSessions(user),
    ...(style !== 'weightlifting' && { style }),
    ...(profile.goal === 'calisthenics' && { calisthenics: calisthenicsOf(user) }),
    ...(physique && { physique }),
  });
}

/** What the current place doesn't have. */
export const absentEquipmentIds = ({ availability }: Pick<EquipmentProfile, 'availability'>): string[] =>
  Object.keys(availability).filter((id) => availability[id] === 'absent');

/**
 * The fields are copied by name, so whatever else the resolved mix holds isn't sent.
 */
function extrasOf({ profile, now }: Remembered): CoachMemory['trainingMix'] {
  const mix = resolveTrainingMix(profile, now);
  return {
    warmupMinutes: mix.warmupMinutes,
    cooldownMinutes: mix.cooldownMinutes,
    cardioDaysPerWeek: mix.cardioDaysPerWeek,
    mobilitySessionsPerWeek: mix.mobilitySessionsPerWeek,
    stretchSessionsPerWeek: mix.stretchSessionsPerWeek,
    functionalBlockMinutes: mix.functionalBlockMinutes,
  };
}

/**
 * The range is checked before the cut, so a goal that can't be sent doesn't take one of the five
 * places.
 */
const liftGoalsOf = ({ liftGoals = [] }: Remembered): CoachMemory['liftGoals'] =>
  liftGoals
    .filter(({ loadKg }) => loadKg >= 1 && loadKg <= 500)
    .slice(0, 5)
    .map(({ exerciseId, loadKg }) => ({ exerciseId, loadKg }));

function recentSessions({ sessions = [], now }: Remembered): number {
  // For a now of 10 March 2026, 07:00 UTC, this is 10 February at the same hour, and a workout
  // finished at that very moment counts.
  const sinceMs = Date.parse(now) - SESSION_DAYS * MS_PER_DAY;
  // A null finish time is dropped before it is parsed, and an unreadable one parses to NaN, which
  // fails the comparison.
  const recent = sessions.filter(
    ({ status, finishedAt }) => status === 'completed' && finishedAt && Date.parse(finishedAt) >= sinceMs,
  );
  return Math.min(MOST_SESSIONS, recent.length);
}

/**
 * Called for the calisthenics goal alone, so other users are spared the pass over their sets.
 */
function calisthenicsOf({
  profile,
  equipment,
  sets = [],
  now,
}: Remembered): NonNullable<CoachMemory['calisthenics']> {
  const { skills, weighted } = calisthenicsSettings(profile, now);
  // The sets go through performedSets first, so that a corrected set places the user by its latest
  // revision.
  const ladders = calisthenicsOverview({
    profile,
    equipment,
    events: performedSets(sets, now),
    now,
  });
  return {
    skills,
    weighted,
    levels: ladders.map(({ ladder, position: { exerciseId, status } }) => ({
      ladder: ladder.id,
      exerciseId,
      status,
    })),
  };
}
