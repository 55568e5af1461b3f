import type { FoodPlanTextIntent } from '@velmo/contracts';
import {
  type FoodPlanTextResolution,
  type PantryReading,
  pantryReplySchema,
  parsePantryTextLocal,
  resolveFoodPlanTextIntent,
} from '@velmo/nutrition';
import type { RequestApi } from './api-client';

/** What somebody wrote about the food at home, as understood. */
export type PantryInterpretation = {
  readonly schemaVersion: 1;
  readonly source: 'local';
  readonly status: 'unconfirmed';
  readonly textIntent: FoodPlanTextIntent;
  readonly resolution: FoodPlanTextResolution;
};

export type PantryPrompt = {
  /** A new UUID for each request. */
  readonly requestId: string;
  readonly prompt: string;
  readonly now?: string;
  readonly signal?: AbortSignal;
  readonly expectedOwnerId?: string;
};

const TIMEOUT_MS = 55_000;

/** Asks the server's AI. An answer of another form counts as a failed request. */
export async function interpretPantryRemote(
  requestApi: RequestApi,
  { requestId, prompt, now, ...options }: PantryPrompt,
): Promise<PantryReading & { readonly source: string }> {
  const body = { requestId, prompt, ...(now !== undefined && { now }) };
  const answer = await requestApi('/v1/pantry/interpret', {
    method: 'POST',
    body,
    timeoutMs: TIMEOUT_MS,
    ...options,
  });
  return pantryReplySchema.parse(answer);
}

/** Reads the text on the phone. Fails where an amount is beyond what an intent may hold. */
export async function interpretPantryLocally(text: string, now: string): Promise<PantryInterpretation> {
  const { intent: textIntent } = parsePantryTextLocal(text);
  return {
    schemaVersion: 1,
    source: 'local',
    status: 'unconfirmed',
    textIntent,
    resolution: resolveFoodPlanTextIntent(textIntent, { now }),
  };
}
