/*
 * Answers a signed-in user's wish with changes to their plan: sign-in comes first, then consent
 * for this purpose, and only then is the body read and handed to `coachedWish`.
 */
import { nutritionCoachReplySchema, nutritionCoachRequestSchema } from '@velmo/contracts';
import { Hono } from 'hono';
import type { Sessions } from '../accounts/sessions';
import { consented } from '../consents';
import type { Database } from '../database';
import { readBody } from '../read-body';
import { signedIn } from '../signed-in';
import { coachedWish } from './coached-wish';

/** Wishes for the meal plan in the user's own words. */
export const nutritionCoachRoutes = (database: Database, sessions: Sessions, provider: string | undefined) =>
  new Hono()
    .use(signedIn(sessions))
    .post('/coach', consented(database, provider, 'coach'), async (context) => {
      const request = await readBody(context, nutritionCoachRequestSchema);
      // The reply is checked against its own schema too, so a malformed one fails here and not on
      // the phone.
      return context.json({ reply: nutritionCoachReplySchema.parse(coachedWish(request)) });
    });
