import { randomUUID } from 'node:crypto';
import {
  MS_PER_DAY,
  PLAN_BUNDLE_SCHEMA_VERSION,
  PLAN_BUNDLE_VALID_DAYS,
  type PlanBundleRequest,
  planBundleRequestSchema,
  trainingPreferenceSchema,
} from '@velmo/contracts';
import { checkedDays, isForOneDay, planDays, readPlanningRequest, type UsualTraining } from '@velmo/planner';
import { Hono } from 'hono';
import * as z from 'zod/mini';
import type { Sessions } from '../accounts/sessions';
import type { Database } from '../database';
import { readBody } from '../read-body';
import { Refusal } from '../refusal';
import { type SignedIn, signedIn } from '../signed-in';
import type { PlanSigner } from './plan-signer';

/** Plans for the signed-in account, signed so that the phone can trust them. */
export function planRoutes(database: Database, sessions: Sessions, signer: PlanSigner) {
  return new Hono<SignedIn>().use(signedIn(sessions)).post('/bundle', async (context) => {
    const { accountId } = context.var.claims;
    const body = await readBody(context, planBundleRequestSchema);
    refuseOthers(body, accountId);
    const request = readPlanningRequest(body, usualTraining(database, accountId, body.profile));
    const issuedMs = Date.now();
    return context.json(
      signer.signed({
        schemaVersion: PLAN_BUNDLE_SCHEMA_VERSION,
        bundleId: randomUUID(),
        userId: accountId,
        scope: isForOneDay(request) ? 'day' : 'week',
        issuedAt: new Date(issuedMs).toISOString(),
        expiresAt: new Date(issuedMs + PLAN_BUNDLE_VALID_DAYS * MS_PER_DAY).toISOString(),
        days: checkedDays(planDays(request)),
      }),
    );
  });
}

function refuseOthers({ profile, events = [] }: PlanBundleRequest, accountId: string): void {
  const isOthers = (event: unknown) =>
    typeof event === 'object' && event !== null && 'userId' in event && event.userId !== accountId;
  if (profile.id !== accountId)
    throw new Refusal(403, 'INVALID_REQUEST', 'The profile is another account’s.');
  if (events.some(isOthers)) throw new Refusal(403, 'INVALID_REQUEST', 'Some sets are another account’s.');
}

/**
 * The synced preferences: those in a request may be changed for today alone. A plan is asked for as soon as a setting has
 * changed, which is most often before the account gets it: then the request knows better.
 */
function usualTraining(
  database: Database,
  accountId: string,
  { preferenceVersion }: PlanBundleRequest['profile'],
): UsualTraining | undefined {
  const row = database.get<{ entity: string }>(
    "SELECT entity FROM entities WHERE account_id = ? AND type = 'preferences'",
    [accountId],
  );
  const read = trainingPreferenceSchema.safeParse(row && JSON.parse(row.entity).payload);
  if (!read.success) return undefined;
  const { sessionDurationMinutes: durationMinutes, split, sourceSnapshot } = read.data;
  const synced = versionedSnapshot.safeParse(sourceSnapshot);
  const isOld = synced.success && synced.data.profile.preferenceVersion < preferenceVersion;
  return isOld ? undefined : { durationMinutes, split };
}

const versionedSnapshot = z.object({ profile: z.object({ preferenceVersion: z.int() }) });
