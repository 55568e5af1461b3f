import {
  checks,
  type EntityType,
  equipmentSnapshotSchema,
  setEventSnapshotSchema,
  trainingProfileSnapshotSchema,
} from '@velmo/contracts';
import { mealEntrySchema } from '@velmo/nutrition';
import { workoutSessionSchema } from '@velmo/training-engine';
import * as z from 'zod/mini';
import { type AppState, STATE_KEYS, stateKeysWith } from '../../state/app-state';
import { gymProfileSchema } from '../../state/records/gym-profile';
import { setCorrectionSchema } from '../../state/records/set-correction';

const { closedRecord, listOf } = checks;

/** The keys of the state that belong to the person rather than to one workout or meal. */
export const PROFILE_KEYS = stateKeysWith(({ inProfile }) => inProfile !== undefined);

/** A required key of the state is always there. */
export type ProfileSnapshot = Partial<AppState>;

const profileSnapshotSchema = closedRecord(
  Object.fromEntries(
    PROFILE_KEYS.map((key) => {
      const { kind, inProfile = z.unknown } = STATE_KEYS[key];
      return [key, kind.endsWith('?') ? z.optional(inProfile()) : inProfile()];
    }),
  ),
) as z.ZodMiniType<ProfileSnapshot>;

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
} satisfies Record<EntityType, z.ZodMiniType>;

type Snapshots = { readonly [Type in EntityType]: z.infer<(typeof snapshotSchemas)[Type]> };

/** The full local record in a payload. Throws when it isn't one that this device can hold. */
export function snapshotFor<Type extends EntityType>(
  entityType: Type,
  payload: { readonly sourceSnapshot?: unknown },
): Snapshots[Type] {
  const schema: z.ZodMiniType = snapshotSchemas[entityType];
  const { data, error } = schema.safeParse(payload.sourceSnapshot);
  const snapshot = error ? schema.parse(withoutUnknown(payload.sourceSnapshot, error.issues)) : data;
  return snapshot as Snapshots[Type];
}

/** What a newer version has added to a record must not end the syncs of a phone that isn't updated yet. */
function withoutUnknown(snapshot: unknown, issues: readonly z.core.$ZodIssue[]): unknown {
  const known: unknown = JSON.parse(JSON.stringify(snapshot ?? null));
  for (const issue of issues) {
    if (issue.code !== 'unrecognized_keys') continue;
    const owner = issue.path.reduce<unknown>((part, key) => Object(part)[key], known);
    for (const key of issue.keys) Reflect.deleteProperty(Object(owner), key);
  }
  return known;
}
