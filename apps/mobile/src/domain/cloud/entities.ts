import {
  canonicalJson,
  cutText,
  type EntityType,
  type FoodLogPayload,
  groupBy,
  type Profile,
  type SetEvent,
  type SetPayload,
  type SupplementLog,
  type SupplementLogPayload,
  type TrainingPreference,
  type WorkoutPayload,
} from '@velmo/contracts';
import { aggregateNutrients, type MealEntry } from '@velmo/nutrition';
import type { WorkoutSession } from '@velmo/training-engine';
import { type AppState, STATE_KEYS, stateKeysWith } from '../../state/app-state';
import { type CloudEntity, cloudEntitySchema } from '../../state/records/cloud';
import type { SetCorrection } from '../../state/records/set-correction';
import { dayBegun } from '../basics/log/day-begun';
import { toKg } from '../basics/units/load-units';
import { gymsForState } from '../person/places/gyms';
import { answerAs } from './api/answer-as';
import { cloudRecordOf, NO_RECORDS } from './cloud-records';
import { sendableItems } from './sendable-items';
import { PROFILE_KEYS, type ProfileSnapshot } from './snapshots';

/** A part of the state as the cloud keeps it. */
export type LocalEntity = {
  readonly entityId: string;
  readonly entityType: EntityType;
  readonly payload: object;
};

const LONGEST_PLAN_MINUTES = 120;
const LONGEST_TITLE = 120;
/** A set may hold twice as much, such as one typed without its point; its snapshot has it as it was logged. */
const MOST_KG = 1000;
/** The server takes no longer record. */
export const MAX_SNAPSHOT_LENGTH = 524_288;

/** Reads an entity that the server sent. Throws when it isn't one. */
export const parseCloudEntity = (value: unknown): CloudEntity => answerAs(cloudEntitySchema, value);

const keysOf = (type: EntityType) => stateKeysWith(({ entities }) => entities?.includes(type) ?? false);

/** The profile entity changes only when one of these does. */
export const PROFILE_SOURCES = [...keysOf('profile'), ...PROFILE_KEYS];
export const PREFERENCES_SOURCES = keysOf('preferences');

export function profileEntity(state: AppState): LocalEntity {
  const payload: Profile = {
    locale: state.locale,
    country: countryOf(state),
    timezone: state.timezone,
    adultConfirmed: state.profile.adult,
    heightCm: state.bodyFacts?.heightCm ?? null,
    bodyMassKg: null,
    displayName: cutText(state.identity?.firstName ?? '', 80),
    sourceSnapshot: profileSnapshot(state),
  };
  return { entityId: state.id, entityType: 'profile', payload };
}

function countryOf({ region }: AppState): string {
  if (!region) return 'EG';
  return region.country === 'OTHER' ? 'ZZ' : region.country;
}

/** The lists that grow for years, of which the account takes the newest items. */
const GROWING_KEYS = PROFILE_KEYS.filter((key) => STATE_KEYS[key].newest !== undefined);

/** The account's own data. Where it would be too long, the oldest items of its growing lists stay behind. */
export function profileSnapshot(state: AppState): ProfileSnapshot {
  const lists = Object.fromEntries(GROWING_KEYS.map((key) => [key, newestItems(state, key)]));
  const held = PROFILE_KEYS.filter((key) => state[key] !== undefined);
  const whole: Record<string, unknown> = Object.fromEntries(
    held.map((key) => [key, lists[key] ?? sentValue(state, key)]),
  );
  const newer = cloudRecordOf(state.cloudRecords ?? NO_RECORDS, state.id)?.newer;
  const most = MAX_SNAPSHOT_LENGTH - (newer ? lengthOf(newer) : 0);
  if (lengthOf(whole) <= most) return whole;

  const growing = held.filter((key) => lists[key]);
  const without = Object.fromEntries(growing.map((key) => [key, []]));
  let room = most - lengthOf({ ...whole, ...without });
  for (const key of growing) {
    const items = newestWithin(lists[key] ?? [], room);
    room -= lengthOf(items);
    whole[key] = items;
  }
  return whole;
}

function sentValue(state: AppState, key: keyof AppState): unknown {
  const value = state[key];
  return Array.isArray(value) ? sendableItems(key, value) : value;
}

function newestItems(state: AppState, key: keyof AppState): readonly unknown[] {
  const items = sentValue(state, key);
  return Array.isArray(items) ? items.slice(-(STATE_KEYS[key].newest ?? items.length)) : [];
}

/** Of its canonical JSON. */
export const lengthOf = (value: unknown): number => canonicalJson(value).length;

function newestWithin<Item>(items: readonly Item[], room: number): Item[] {
  let left = room;
  const first = items.findLastIndex((item) => {
    left -= lengthOf(item) + 1;
    return left < 0;
  });
  return items.slice(first + 1);
}

export function preferencesEntity(state: AppState): LocalEntity {
  const { profile, equipment } = state;
  const present = Object.keys(equipment.availability).filter(
    (id) => equipment.availability[id] === 'present',
  );
  const payload: TrainingPreference = {
    sessionDurationMinutes: profile.durationMinutes,
    daysPerWeek: profile.daysPerWeek,
    goal: profile.goal,
    split: profile.split,
    equipmentFilter: present.sort().slice(0, 100),
    restrictions: [...profile.restrictedPatterns, ...profile.excludedExerciseIds].slice(0, 50),
    ...(profile.trainingTuning && { trainingTuning: profile.trainingTuning }),
    ...(profile.trainingTuningStartedAtUtc && {
      trainingTuningStartedAtUtc: profile.trainingTuningStartedAtUtc,
    }),
    ...(Object.keys(profile.trainingFormula ?? {}).length > 0 && {
      trainingFormula: profile.trainingFormula,
    }),
    ...(profile.trainingFormulaStartedAtUtc && {
      trainingFormulaStartedAtUtc: profile.trainingFormulaStartedAtUtc,
    }),
    ...(profile.programAdjustments?.length && { programAdjustments: profile.programAdjustments }),
    ...(profile.calisthenics && { calisthenics: profile.calisthenics }),
    ...(profile.style && { style: profile.style }),
    ...(profile.hybridCalisthenics && { hybridCalisthenics: profile.hybridCalisthenics }),
    ...(profile.crossfit && { crossfit: profile.crossfit }),
    ...(profile.powerlifting && { powerlifting: profile.powerlifting }),
    sourceSnapshot: {
      profile,
      equipment,
      ...(state.gymProfiles && { gymProfiles: gymsForState(state) }),
    },
  };
  return { entityId: state.preferencesId, entityType: 'preferences', payload };
}

export function workoutEntity(session: WorkoutSession, zoneNow: string): LocalEntity {
  const { plan, timezone = zoneNow } = session;
  const payload: WorkoutPayload = {
    startedAt: session.startedAt,
    completedAt: session.finishedAt,
    title: cutText(plan.title?.en || plan.focus, LONGEST_TITLE),
    status: session.status,
    localDate: dayBegun(session, zoneNow),
    timezone,
    planVersion: plan.versions.engine,
    sourceSnapshot:
      plan.durationMinutes > LONGEST_PLAN_MINUTES || !plan.title
        ? { ...session, plan: sendablePlan(plan) }
        : session,
  };
  return { entityId: session.id, entityType: 'workout', payload };
}

const sendablePlan = (plan: WorkoutSession['plan']): WorkoutSession['plan'] => ({
  ...plan,
  title: plan.title ?? { ar: plan.focus, en: plan.focus },
  durationMinutes: Math.min(plan.durationMinutes, LONGEST_PLAN_MINUTES),
});

export type CorrectionsBySet = ReadonlyMap<string, readonly SetCorrection[]>;

/** Empty for a damaged one, which must not keep the others from being sent. */
export const correctedId = ({ after }: Partial<SetCorrection>): string => after?.id ?? '';

export const correctionsBySet = (corrections: readonly SetCorrection[] = []): CorrectionsBySet =>
  groupBy(corrections, correctedId);

const LOAD_MODES: Readonly<Record<SetEvent['load']['semantics'], SetPayload['loadMode']>> = {
  perDumbbell: 'per_hand',
  bodyweightOnly: 'bodyweight',
  assistance: 'assistance',
  machineStack: 'machine',
  addedToBodyweight: 'added',
  band: 'none',
  unknown: 'none',
  barTotal: 'total',
  plateLoadedPerSide: 'total',
};

export function setEntity(set: SetEvent, corrections: CorrectionsBySet): LocalEntity {
  const { load, kind } = set;
  // Some may have led to later revisions, before the user took the version of another phone.
  const correctionHistory = corrections.get(set.id)?.filter(({ after }) => after.revision <= set.revision);
  const payload: SetPayload = {
    workoutId: set.sessionId,
    exerciseId: set.exerciseId,
    side: set.side,
    setType: kind === 'dropSegment' ? 'drop' : kind,
    loadMode: LOAD_MODES[load.semantics],
    loadKg: load.value === null ? null : Math.min(MOST_KG, toKg(load.value, load.unit ?? 'kg')),
    reps: set.reps,
    durationSeconds: set.durationSeconds,
    rir: set.rir,
    occurredAt: set.occurredAtUtc,
    ...measured(set),
    sourceSnapshot: correctionHistory?.length ? { ...set, correctionHistory } : set,
  };
  return { entityId: set.id, entityType: 'set', payload };
}

/** What cardio sets alone have. */
function measured({ kind, distanceMeters, avgHeartRate, incline, level, rpe }: SetEvent) {
  return {
    ...(distanceMeters != null && { distanceMeters }),
    ...(avgHeartRate != null && { avgHeartRate }),
    ...(incline != null && { incline }),
    ...(level != null && { level }),
    ...(kind === 'cardio' && rpe !== null && { rpe }),
  };
}

export function mealEntity(meal: MealEntry): LocalEntity {
  const { components } = meal;
  const { nutrients } = aggregateNutrients(components.map(({ nutrientSnapshot }) => nutrientSnapshot));
  const grams = components.reduce((sum, { quantity }) => sum + quantity.resolvedEdibleGrams, 0);
  const payload: FoodLogPayload = {
    foodId: components[0]?.foodId ?? 'unknown',
    meal: 'snack',
    grams: Math.max(1, grams),
    loggedAt: meal.occurredAt,
    kcal: nutrients.energyKcal,
    proteinG: nutrients.proteinG,
    carbsG: nutrients.carbG,
    fatG: nutrients.fatG,
    source: 'catalog',
    notes: '',
    sourceSnapshot: meal,
  };
  return { entityId: meal.id, entityType: 'food_log', payload };
}

export function supplementEntity(log: SupplementLog): LocalEntity {
  const { id, supplementId, localDay, units, takenAtUtc } = log;
  const payload: SupplementLogPayload = {
    supplementId,
    localDay,
    units,
    takenAt: takenAtUtc,
    sourceSnapshot: log,
  };
  return { entityId: id, entityType: 'supplement_log', payload };
}
