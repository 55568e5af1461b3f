/*
 * Turns a signed-in user's message into a plan of actions. The session is checked first, then the
 * consent for the coach and its provider, and only then is the body read. A plan that doesn't fit
 * the contract's schema throws instead of reaching the phone.
 */
import { checks, coachActionPlanSchema, coachUserContextSchema } from '@velmo/contracts';
import { Hono } from 'hono';
import * as z from 'zod/mini';
import type { Sessions } from '../accounts/sessions';
import { consented } from '../consents';
import type { Database } from '../database';
import { readBody } from '../read-body';
import { signedIn } from '../signed-in';
import { sampleCoach } from './sample-coach';

/**
 * A key that isn't listed here makes the request fail, since the object is strict.
 */
const request = z.strictObject({
  requestId: z.uuid(),
  prompt: checks.trimmedText(1, 2000),
  context: coachUserContextSchema,
});

/** What the phone can't make of a message to the coach. */
export const coachRoutes = (database: Database, sessions: Sessions, provider: string | undefined) =>
  new Hono().use(signedIn(sessions)).post('/act', consented(database, provider, 'coach'), async (context) => {
    const { prompt, context: user } = await readBody(context, request);
    return context.json({ plan: coachActionPlanSchema.parse(sampleCoach(prompt, user)) });
  });
