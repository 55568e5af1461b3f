import {
  checks,
  type EntityType,
  entityPayloadSchemas,
  equipmentSnapshotSchema,
  isRecord,
  type Newer,
  readNewer,
  setEventSnapshotSchema,
  supplementLogSchema,
  trainingProfileSnapshotSchema,
  uuidSchema,
} from '@velmo/contracts';
import { mealEntrySchema } from '@velmo/nutrition';
import { workoutSessionSchema } from '@velmo/training-engine';
import * as z from 'zod/mini';
import { type AppState, STATE_KEYS, stateKeysWith } from '../../state/app-state';
import { gymProfileSchema } from '../../state/records/gym-profile';
import { setCorrectionSchema } from '../../state/records/set-correction';
import { upgradedPart } from '../../state/sound-state';

const { closedRecord, listOf } = checks;

/** The keys of the state that belong to the person rather than to one workout or meal. */
export const PROFILE_KEYS = stateKeysWith(({ inProfile }) => inProfile !== undefined);

/** All that the user's account keeps. */
export const ACCOUNT_KEYS = stateKeysWith(({ inProfile, entities }) => Boolean(inProfile ?? entities));

/** A required key of the state is always there. */
export type ProfileSnapshot = Partial<AppState>;

const profileSnapshotSchema = closedRecord({
  ...Object.fromEntries(
    PROFILE_KEYS.map((key) => {
      const { kind, inProfile = z.unknown } = STATE_KEYS[key];
      return [key, kind.endsWith('?') ? z.optional(inProfile()) : inProfile()];
    }),
  ),
  // Earlier versions send it along, as far as there is room.
  supplementLogs: z.optional(listOf(supplementLogSchema, 0, 3000)),
}) as z.ZodMiniType<ProfileSnapshot>;

const preferencesSnapshotSchema = closedRecord({
  profile: trainingProfileSnapshotSchema,
  equipment: equipmentSnapshotSchema,
  gymProfiles: z.optional(listOf(gymProfileSchema, 1, 10)),
});
export type PreferencesSnapshot = z.infer<typeof preferencesSnapshotSchema>;

/** A set with the corrections that led to it. */
const setSnapshotSchema = z
  .extend(setEventSnapshotSchema, { correctionHistory: z.optional(listOf(setCorrectionSchema, 0, 1000)) })
  .check(
    z.refine(({ id, sessionId, userId, revision, correctionHistory = [] }) =>
      correctionHistory.every(
        (correction) =>
          correction.after.id === id &&
          correction.sessionId === sessionId &&
          correction.ownerId === userId &&
          correction.after.revision <= revision,
      ),
    ),
  );

const snapshotSchemas = {
  profile: profileSnapshotSchema,
  preferences: preferencesSnapshotSchema,
  workout: workoutSessionSchema,
  set: setSnapshotSchema,
  food_log: mealEntrySchema,
  gym_equipment: z.unknown(),
  supplement_log: z.extend(supplementLogSchema, { id: uuidSchema }),
} satisfies Record<EntityType, z.ZodMiniType>;

type PayloadSchema = (typeof entityPayloadSchemas)[EntityType];

/** What a record of the account tells: its payload, and the full local record behind that. */
export type Contents = {
  readonly [Type in EntityType]: {
    readonly payload: z.infer<(typeof entityPayloadSchemas)[Type]>;
    readonly snapshot: z.infer<(typeof snapshotSchemas)[Type]>;
    /** What only a newer version knows of both. */
    readonly newer?: Newer;
  };
};

/** Reads a payload of the account, or one that is to be sent there. Undefined when this device can't hold it. */
export function readContents<Type extends EntityType>(
  entityType: Type,
  value: unknown,
): Contents[Type] | undefined {
  const payload = readNewer<PayloadSchema>(entityPayloadSchemas[entityType], value);
  const stored = upgradedSnapshot(entityType, payload?.data.sourceSnapshot);
  const snapshot = payload && readNewer(snapshotSchemas[entityType], stored);
  if (!snapshot) return undefined;
  const newer: Newer | undefined = snapshot.newer
    ? { ...payload.newer, parts: { ...payload.newer?.parts, sourceSnapshot: snapshot.newer } }
    : payload.newer;
  return { payload: payload.data, snapshot: snapshot.data, ...(newer && { newer }) } as Contents[Type];
}

/** The lists of the state whose items have records of their own. Other snapshots are made of the state's keys. */
export const LISTS = Object.freeze({
  workout: 'sessions',
  set: 'sets',
  food_log: 'meals',
  supplement_log: 'supplementLogs',
} satisfies { readonly [Type in EntityType]?: keyof AppState });

export const isListed = (entityType: EntityType): entityType is keyof typeof LISTS => entityType in LISTS;

const NONE: readonly never[] = Object.freeze([]);

export const listsOf = (state: AppState): readonly (readonly { readonly id: string }[])[] =>
  Object.values(LISTS).map((key) => state[key] ?? NONE);

function upgradedSnapshot(entityType: EntityType, snapshot: unknown): unknown {
  const list = isListed(entityType) && LISTS[entityType];
  if (list) return (upgradedPart(list, [snapshot]) as readonly unknown[])[0];
  if (!isRecord(snapshot)) return snapshot;
  return Object.fromEntries(Object.entries(snapshot).map(([key, part]) => [key, upgradedPart(key, part)]));
}
